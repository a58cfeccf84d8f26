namespace SpiltInk;

/// <summary>What the player has unlocked, worked out anew on every call.</summary>
public static partial class DataHandler
{
    public static bool IsOpenMonsterBtn() => false;

    public static bool IsOpenMenuBtn() => false;

    public static bool IsOpenReinforceBtn() => false;

    public static bool IsOpenAutoBattleBtn() => false;

    public static bool IsOpenAutoBossChallangeBtn() => false;

    public static bool IsOpenWeaponBtn() => false;

    public static bool IsOpenGachaBtn() => false;

    public static bool IsOpenCostumeBtn() => false;

    public static bool IsOpenShopBtn() => false;

    public static bool IsOpenOfflineReward() => false;

    public static bool IsOpenDungeonBtn() => false;

    public static bool IsOpenPassBtn() => false;

    public static bool IsOpenThemeDgBtn() => false;

    public static bool IsOpenJustThemeDg() => false;

    public static bool IsOpenFeverBtn() => false;

    public static bool IsOpenComradeBtn() => false;

    public static bool IsOpenAutoComradeBattleBtn() => false;

    public static bool IsOpenRelicBtn() => false;

    public static bool IsOpenRaidBtn() => false;

    public static bool IsOpenPvpBtn() => false;

    public static bool IsOpenBridgeBtn() => false;

    public static bool IsOpenAwakeMuscleRein() => false;

    public static bool IsOpenDungeon(BattleType battleType) => false;

    public static bool IsOpenComrade(int partyindex) => false;

    /// <summary>0 weapons, 1 costumes, 2 companions, 3 relics.</summary>
    public static bool IsOpenGacha(int gachaNumber) => false;
}
