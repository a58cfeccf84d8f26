/*
 * Decides which features are open by comparing the player's progress with a place, meaning an area
 * and a stage. PlaceOf maps an Opening to its place, IsReached hands that place to
 * IsEnterAreaStage, and the button methods mostly name one Opening each. Some gates ask for more,
 * such as a mission level, a tutorial step, a switch in Const or a peerage. Nothing is stored
 * here, so new progress or new Const values count from the next call.
 */
namespace SpiltInk;

/// <summary>What the player has unlocked, worked out anew on every call.</summary>
public static partial class DataHandler
{
    /// <summary>
    /// Compared with a strict greater-than: step 20 is not enough, 21 is.
    /// </summary>
    const int OfflineTutorial = 20;

    /// <summary>Area and stage. Gates, the words on the locks and the gold of the next one go by it.</summary>
    public static (int Area, int Stage) PlaceOf(Opening opening) => opening switch
    {
        Opening.Switches => (1, 2),
        Opening.Weapons or Opening.Draws => (1, 3),
        Opening.Costumes or Opening.Shop => (1, 5),
        Opening.Dungeons => (2, 1),
        Opening.Storm => (Const.feverOpenArea, Const.feverOpenStage),
        Opening.Themes => (Const.themeDgOpenArea, Const.themeDgOpenStage),
        Opening.Buffs => (Const.buffOpenArea, Const.buffOpenStage),
        Opening.Comrades => (Const.autoComradeOpenArea, Const.autoComradeOpenStage),
        Opening.Duels => (Const.pvpOpenArea, Const.pvpOpenStage),
        Opening.Relics => (Const.gachaAreaRelic, 1),
        Opening.Raid => (Const.raidOpenArea, Const.raidOpenStage),
        _ => throw new ArgumentOutOfRangeException(nameof(opening), opening, null),
    };

    /// <summary>
    /// The var pattern only unpacks the pair and always matches, so IsEnterAreaStage alone decides.
    /// Opening.Shop, for example, asks for area 1, stage 5. An Opening that PlaceOf doesn't list
    /// throws.
    /// </summary>
    public static bool IsReached(Opening opening) => PlaceOf(opening) is var (area, stage) && IsEnterAreaStage(area, stage);

    public static bool IsOpenMonsterBtn() => IsEnterAreaStage(1, 1);

    public static bool IsOpenMenuBtn() => IsEnterAreaStage(1, 1);

    /// <summary>Opens with the first mission's reward.</summary>
    public static bool IsOpenReinforceBtn() => GetMissonLv() > 0;

    public static bool IsOpenAutoBattleBtn() => IsReached(Opening.Switches);

    /// <summary>
    /// Shares Opening.Switches with the auto battle button, so moving that place moves both.
    /// </summary>
    public static bool IsOpenAutoBossChallangeBtn() => IsReached(Opening.Switches);

    public static bool IsOpenWeaponBtn() => IsReached(Opening.Weapons);

    public static bool IsOpenGachaBtn() => IsReached(Opening.Draws);

    public static bool IsOpenCostumeBtn() => IsReached(Opening.Costumes);

    public static bool IsOpenShopBtn() => IsReached(Opening.Shop);

    /// <summary>
    /// Needs both the place and the tutorial step; either alone leaves it closed.
    /// </summary>
    public static bool IsOpenOfflineReward() => IsEnterAreaStage(1, 10) && PlayData.tutorial > OfflineTutorial;

    public static bool IsOpenDungeonBtn() => IsReached(Opening.Dungeons);

    public static bool IsOpenPassBtn() => true;

    /// <summary>
    /// With isThemeDgOn false this stays closed however far the player is, while IsOpenJustThemeDg
    /// may still be true.
    /// </summary>
    public static bool IsOpenThemeDgBtn() => Const.isThemeDgOn && IsOpenJustThemeDg();

    /// <summary>The player has come far enough, whether theme dungeons are on or not.</summary>
    public static bool IsOpenJustThemeDg() => IsReached(Opening.Themes);

    public static bool IsOpenFeverBtn() => IsReached(Opening.Storm);

    public static bool IsOpenComradeBtn() => IsReached(Opening.Comrades);

    /// <summary>
    /// Follows the companion button, so the two open together.
    /// </summary>
    public static bool IsOpenAutoComradeBattleBtn() => IsOpenComradeBtn();

    public static bool IsOpenRelicBtn() => IsReached(Opening.Relics);

    public static bool IsOpenRaidBtn() => IsReached(Opening.Raid);

    public static bool IsOpenPvpBtn() => IsReached(Opening.Duels);

    /// <summary>
    /// Takes its place straight from Const; no Opening stands for it, so PlaceOf can't supply it to
    /// a lock's text.
    /// </summary>
    public static bool IsOpenBridgeBtn() => IsEnterAreaStage(Const.bridgeOpenAreaPrac, Const.bridgeOpenStagePrac);

    public static bool IsOpenAwakeMuscleRein() => IsEnterAreaStage(Const.muscleOpenArea, Const.muscleOpenStage);

    /// <summary>
    /// A battle type that DungeonOf doesn't know gives null, the pattern fails and the answer is
    /// false. Otherwise the player needs stage 1 of the opening area and at least the required
    /// peerage. The tower is judged here too.
    /// </summary>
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
