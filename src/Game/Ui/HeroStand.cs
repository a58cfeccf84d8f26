namespace SpiltInk;

/// <summary>The hero on a podium, dressed as he is, with his power and what it is made of.</summary>
public class HeroStand : Component
{
    /// <summary>Seconds between two pops of a power that rises all the time.</summary>
    const float PopPause = 0.25f;

    [Scene] readonly OstSimple ostrel = null!;
    [Scene] readonly FigureAnimation figure = null!;
    [Scene] readonly Text txtPower = null!;
    [Scene] readonly SceneObject goGain = null!;
    [Scene] readonly Text txtGain = null!;
    [Scene] readonly Text txtAttack = null!;
    [Scene] readonly Text txtCriticalRate = null!;
    [Scene] readonly Text txtSpeed = null!;

    float popWait;
    BigInteger powerAtFirst;
    BigInteger powerShown;
    (int Costume, int Weapon, int Awake) worn;

    protected override void Shown()
    {
        worn = default;
        Dress();
        figure.SetAnimation(0, "idle", true);
        powerAtFirst = BuffManager.Instance.GetBattlePower();
        Show(powerAtFirst);
    }

    protected override void EveryFrame()
    {
        Dress();
        var power = BuffManager.Instance.GetBattlePower();
        popWait -= Time.UnscaledDelta;
        if (power == powerShown)
        {
            return;
        }
        Show(power);
        if (popWait <= 0)
        {
            popWait = PopPause;
            MainUIManager.Present?.PointerClickButton(txtPower.Object);
        }
    }

    /// <summary>He changes his clothes under the player's eyes.</summary>
    void Dress()
    {
        if (DataHandler.PlayData is not { } player || worn == (player.costumeView, player.weaponView, player.awake))
        {
            return;
        }
        worn = (player.costumeView, player.weaponView, player.awake);
        ostrel.ClothesSet(worn.Costume);
        ostrel.WeaponSet(worn.Weapon);
        ostrel.AwakenEffectSet(worn.Awake);
    }

    void Show(BigInteger power)
    {
        powerShown = power;
        var buffs = BuffManager.Instance;
        txtPower.Value = Global.BigIntString1(power);
        txtAttack.Value = Global.BigIntString1(buffs.CalcAllAtk(DataHandler.GetCharAtk()));
        txtCriticalRate.Value = FormatString.ToFloatPer1(buffs.CalcAllCriticalRate());
        txtSpeed.Value = FormatString.Fill("{0:0.00}", buffs.CalcAllSpeed());

        // In percent of the power with which the player came here.
        var gain = (power - powerAtFirst) * 1000 / BigInteger.Max(1, powerAtFirst);
        goGain.SetActive(gain > 0);
        txtGain.Value = FormatString.Fill("+{0:0.0%}", (double)gain / 1000);
    }
}
