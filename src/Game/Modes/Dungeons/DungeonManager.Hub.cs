namespace SpiltInk;

/// <summary>The way in: a card for each dungeon, and Ilvane, who guards the tickets.</summary>
public partial class DungeonManager
{
    const int Sayings = 5;
    const string Greeting = "ilvanetalk_6";

    [Scene] readonly SceneObject goBadge = null!;
    [Scene] readonly Dictionary<BattleType, DungeonCard> cards = [];
    [Scene] readonly ParticleSystem psDgMenuList = null!;
    [Scene] readonly Image imgTalkBallon = null!;
    [Scene] readonly Text txtIlvaneTalk = null!;

    Sequence? talk;

    /// <summary>Tells whether there is a free entry anywhere.</summary>
    public void CheckBadge()
    {
        DataHandler.bDgNew = All.Any(static dungeon => dungeon.IsFree);
        goBadge.SetActive(DataHandler.bDgNew);
    }

    public void OnBadge() => goBadge.SetActive(true);

    public void OffBadge() => goBadge.SetActive(false);

    public void ShowHub()
    {
        foreach (var dungeon in All)
        {
            cards[dungeon.Mode].Show(dungeon);
        }
    }

    public void Greet()
    {
        if (BattleUIManager.Present is not { } screen || !screen.IsDgResultOpen())
        {
            GameManager.Present?.DoCoverFadeIn(1);
        }
        Say(Greeting);
    }

    /// <summary>Dust in the light of the hall.</summary>
    public void OnOffMainMenuPaticle(bool onoff)
    {
        if (onoff)
        {
            psDgMenuList.Play();
        }
        else
        {
            psDgMenuList.Stop();
        }
    }

    public void TouchIlvane() => Say($"ilvanetalk_{Time.Random.Next(Sayings) + 1}");

    void Say(string key)
    {
        talk?.Kill();
        txtIlvaneTalk.Value = LocalizationText.GetText(key);
        (imgTalkBallon.Alpha, txtIlvaneTalk.Alpha) = (1, 1);
        imgTalkBallon.Object.LocalScale = Vector3.Zero;
        talk = new Sequence(this)
            .Append(imgTalkBallon.Object.ScaleTo(1.1f, 0.1f))
            .Append(imgTalkBallon.Object.ScaleTo(0.8f, 0.07f))
            .Append(imgTalkBallon.Object.ScaleTo(1, 0.07f))
            .Wait(3)
            .Append(imgTalkBallon.Fade(0, 0.2f))
            .Join(txtIlvaneTalk.Fade(0, 0.2f));
    }
}
