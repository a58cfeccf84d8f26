namespace SpiltInk;

/// <summary>What the player has unlocked, worked out anew on every call.</summary>
public static partial class DataHandler
{
    const int OfflineTutorial = 20;

    public static bool IsOpenMonsterBtn() => IsEnterAreaStage(1, 1);

    public static bool IsOpenMenuBtn() => IsEnterAreaStage(1, 1);

    /// <summary>Opens with the first mission's reward.</summary>
    public static bool IsOpenReinforceBtn() => GetMissonLv() > 0;

    public static bool IsOpenAutoBattleBtn() => IsEnterAreaStage(1, 2);

    public static bool IsOpenAutoBossChallangeBtn() => IsEnterAreaStage(1, 2);

    public static bool IsOpenWeaponBtn() => IsEnterAreaStage(1, 3);

    public static bool IsOpenGachaBtn() => IsEnterAreaStage(1, 3);

    public static bool IsOpenCostumeBtn() => IsEnterAreaStage(1, 5);

    public static bool IsOpenShopBtn() => IsEnterAreaStage(1, 5);

    public static bool IsOpenOfflineReward() => IsEnterAreaStage(1, 10) && PlayData.tutorial > OfflineTutorial;

    public static bool IsOpenDungeonBtn() => IsEnterAreaStage(2, 1);

    public static bool IsOpenPassBtn() => true;

    public static bool IsOpenThemeDgBtn() => Const.isThemeDgOn && IsOpenJustThemeDg();

    /// <summary>The player has come far enough, whether theme dungeons are on or not.</summary>
    public static bool IsOpenJustThemeDg() => IsEnterAreaStage(Const.themeDgOpenArea, Const.themeDgOpenStage);

    public static bool IsOpenFeverBtn() => IsEnterAreaStage(Const.feverOpenArea, Const.feverOpenStage);

    public static bool IsOpenComradeBtn() => IsEnterAreaStage(Const.autoComradeOpenArea, Const.autoComradeOpenStage);

    public static bool IsOpenAutoComradeBattleBtn() => IsOpenComradeBtn();

    public static bool IsOpenRelicBtn() => IsEnterAreaStage(Const.gachaAreaRelic, 1);

    public static bool IsOpenRaidBtn() => IsEnterAreaStage(Const.raidOpenArea, Const.raidOpenStage);

    public static bool IsOpenPvpBtn() => IsEnterAreaStage(Const.pvpOpenArea, Const.pvpOpenStage);

    public static bool IsOpenBridgeBtn() => IsEnterAreaStage(Const.bridgeOpenAreaPrac, Const.bridgeOpenStagePrac);

    public static bool IsOpenAwakeMuscleRein() => IsEnterAreaStage(Const.muscleOpenArea, Const.muscleOpenStage);

    public static bool IsOpenDungeon(BattleType battleType) =>
        DungeonOf(battleType) is var (dungeon, _)
        && IsEnterAreaStage(dungeon.openArea, 1)
        && PlayData.peerage >= dungeon.openPeerage;

    /// <summary>Whether a place of the companion party is open, from 0.</summary>
    public static bool IsOpenComrade(int partyindex) => partyindex switch
    {
        0 => IsEnterAreaStage(Const.partyOpenAreas[0], 10),
        1 or 2 => IsEnterAreaStage(Const.partyOpenAreas[partyindex], 1) && PlayData.peerage >= Const.partyOpenPeerages[partyindex],
        _ => false,
    };

    /// <summary>0 weapons, 1 costumes, 2 companions, 3 relics.</summary>
    public static bool IsOpenGacha(int gachaNumber) =>
        DrawKind.All.ElementAtOrDefault(gachaNumber)?.Terms(Const) is { } terms && IsEnterAreaStage(terms.Area, terms.Stage);
}
