namespace SpiltInk;

/// <summary>The moment of an awakening: it is dark, the new light breaks out of the hero, and his power rises.</summary>
public class AwakeningResult : Component
{
    /// <summary>Seconds until the light breaks out, and of the power that counts up after it.</summary>
    const float DarkTime = 0.8f;
    const float CountTime = 1.4f;

    [Scene] readonly OstSimple lsMyOstrel = null!;
    [Scene] readonly FigureAnimation figure = null!;
    [Scene] readonly Text txtBefAwakenLevel = null!;
    [Scene] readonly Text txtAftAwakenLevel = null!;
    [Scene] readonly Text txtGetAwakeEffect = null!;
    [Scene] readonly Text txtAftBattlePower = null!;

    /// <summary>What comes with the light: rays, and the news at both sides of the hero.</summary>
    [Scene] readonly SceneObject goLight = null!;
    [Scene] readonly SceneObject[] goNews = [];
    [Scene] readonly ParticleSystem psBurst = null!;

    Sequence? show;
    BigInteger powerBefore;
    BigInteger powerAfter;
    float counted;

    /// <summary>Shows the awakening with that id, after the hero had that power.</summary>
    public void Open(int level, BigInteger befpower)
    {
        (powerBefore, powerAfter) = (befpower, BuffManager.Instance.GetBattlePower());
        txtBefAwakenLevel.Value = FormatString.Fill("{0}", level - IdPreset.Awaken_Awaken1);
        txtAftAwakenLevel.Value = FormatString.Fill("{0}", level - IdPreset.Awaken);
        txtGetAwakeEffect.Value = FormatString.Text("awake_popupatk", FormatString.AwakenTimes(level));
        Get<Overlay>()!.Open();
        Dress(level - 1);
        figure.SetAnimation(0, "idle", true);
        Count(0);
        goLight.SetActive(false);
        Array.ForEach(goNews, static news => news.LocalScale = new Vector3(0.01f));
        show?.Kill();
        show = new Sequence(this).Wait(DarkTime).Call(() => BreakOut(level));
        foreach (var news in goNews)
        {
            show.Insert(DarkTime, news.ScaleTo(1.15f, 0.16f)).Insert(DarkTime + 0.16, news.ScaleTo(1, 0.1f));
        }
    }

    protected override void EveryFrame()
    {
        if (goLight.ActiveSelf && counted < 1)
        {
            Count(Math.Min(1, counted + (Time.UnscaledDelta / CountTime)));
        }
    }

    protected override void Hidden() => show?.Kill();

    void Dress(int awake)
    {
        lsMyOstrel.ClothesSet(DataHandler.PlayData.costumeView);
        lsMyOstrel.WeaponSet(DataHandler.PlayData.weaponView);
        lsMyOstrel.AwakenEffectSet(awake);
    }

    void BreakOut(int level)
    {
        SfxManager.Present?.ContentOpenSFXStart();
        psBurst.Play();
        goLight.SetActive(true);
        lsMyOstrel.AwakenEffectSet(level);
        figure.SetAnimation(0, "win-1", true);
    }

    void Count(float share)
    {
        counted = share;
        txtAftBattlePower.Value = Global.BigIntString1(powerBefore + ((powerAfter - powerBefore) * (int)(share * 1000) / 1000));
    }
}
