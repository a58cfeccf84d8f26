/*
 * Lists the screens of the tour, so that a tool can walk through them or fetch one by its name. An
 * entry pairs a name and a ground with a wait and, where the ground alone is not the picture, an
 * action that opens the screen. The actions use the managers and openers that the class shares,
 * and they run only when a screen is shown. Several entries share an action and differ only in the
 * wait, which then decides what moment is seen: storm-begins is taken at 0.7 seconds and storm at
 * 3.5.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Every screen of the game, in the order of the tour. A new screen is one more line: its name, its ground, the seconds until its picture, how it opens.</summary>
static partial class GameScreens
{
    /// <summary>
    /// Built once, when the class is initialised, and kept. Managers, texts and game data must
    /// therefore be read inside the lambdas and not beside them, since they may not be there yet;
    /// read inside, a text also follows the language at the time of opening. The gallery files are
    /// the exception: their folder is searched at once, so a missing folder makes the
    /// initialisation throw, and a file added later is not seen until the next start. They are
    /// sorted because GetFiles promises no order. The file name without .xml becomes the screen's
    /// name.
    /// </summary>
    public static IReadOnlyList<GameScreen> All { get; } =
    [
        new("gallery", Ground.Alone, 2.2f),

        new("start-login", Ground.Start, 0.5f),
        new("start-touch", Ground.Start, 1.8f, () => Start.SetLoginBtn(false)),
        new("start-found", Ground.Start, 0.5f, () => FoundBox.Open(new OwnPlayer("Ostrella", 3, 12, SignInKind.Guest, ""), () => { }, () => { }, () => { })),
        new("start-account", Ground.Start, 0.5f, () => AccountBox.Open("service_login", (_, _, _) => { }, () => { })),
        new("start-download", Ground.Start, 0.5f, OpenDownload),
        new("start-name", Ground.Start, 0.5f, () => Start.OpenPlayerName()),
        new("start-loading", Ground.Start, 0.1f, ShowLoading),
        new("start-maintenance", Ground.Start, 0.5f, () => Start.OpenInspectPopup(TimeUtils.DT_Now.AddHours(-1), TimeUtils.DT_Now.AddHours(2))),
        new("restart", Ground.Start, 2.5f, () => Scenes.Load("RestartScene")),
        new("prologue-title", Ground.Start, 1, OpenPrologue),
        new("prologue-page", Ground.Start, 3, OpenPrologue),

        new("battle", Ground.Road, 3.2f),
        new("menu", Ground.Road, 0.5f, () => Main.MenuPanelOnOff(true)),
        new("training-first", Ground.Road, 2, () => Main.ReinforceOnOff(true)),
        new("weapons-first", Ground.Road, 2, () => Main.WeaponOnOff(true)),
        new("draws-first", Ground.Road, 0.6f, () => Main.GachaOnOff(true)),
        new("settings", Ground.Road, 0.6f, () => Main.SettingOnOff(true)),
        new("rename", Ground.Road, 0.6f, () => OpenSettings(settings => settings.OpenPlayerName())),
        new("languages", Ground.Road, 0.6f, () => OpenSettings(settings => settings.OpenLanguageChangePopup())),
        new("unlink", Ground.Road, 0.6f, () => OpenSettings(settings => settings.OpenDeleteLink())),
        new("chat", Ground.Road, 1, OpenChat),
        new("chat-channels", Ground.Road, 1, () => OpenChat(chat => chat.OpenSelectChannel())),
        new("chat-player", Ground.Road, 1, () => OpenChat(chat => chat.OpenUser("x", "Mirabella", "Who takes the toad in 1-8? He has jumped on my hat!"))),
        new("chat-blocked", Ground.Road, 1, () => OpenChat(ShowBlocked)),
        new("locked", Ground.Road, 0.6f, () => Main.LockPopupShowPanel(6)),
        new("message", Ground.Road, 0.6f, () => Main.OpenPopup1Button(Text("msg_notuse"))),
        new("question", Ground.Road, 0.6f, () => Main.OpenPopup2Button(Text("msg_gameclose"), null, null)),
        new("notice", Ground.Road, 0.6f, () => Main.OpenPopup2ButtonNotice(Text("msg_confirmgiveup"), Text("msg_subgiveup"), null, null, Text("all_giveup"), bgrave: true)),
        new("goods", Ground.Road, 1, () => Main.OpenPopupGoodsGet([new(eGoods.Gold, 1234567), new(eGoods.Dia, 150), new(eGoods.SoulStone, 24)], Text("all_rewardget"))),
        new("items", Ground.Road, 1, () => Main.OpenPopupItemsInfo([new((int)eGoods.Dia, 1000), new((int)eGoods.Gold, 50000), new((int)eGoods.DgTicket, 3)])),
        new("toasts", Ground.Road, 0.6f, ShowToasts),
        new("boss-card", Ground.Road, 1.5f, () => Battle.BossStageChange()),
        new("boss-battle", Ground.Road, 5f, () => Battle.BossStageChange()),
        new("boss-won", Ground.Road, 1.4f, () => End(BattleType.EpicStage, () => Screen.SetEpicStageResultUISet(true, false))),
        new("boss-lost", Ground.Road, 6.6f, RunOutOfTime),
        new("next-stage", Ground.Road, 0.75f, () => Battle.StageChange()),

        new("far-battle", Ground.FarRoad, 3.6f),
        new("far-training", Ground.FarRoad, 2, () => Main.ReinforceOnOff(true)),
        new("weapons", Ground.FarRoad, 2, () => Main.WeaponOnOff(true)),
        new("costumes", Ground.FarRoad, 2, () => Main.ClothesOnOff(true)),
        new("rank", Ground.FarRoad, 1, () => Main.OpenPeerageInfo()),
        new("rank-up", Ground.FarRoad, 1.6f, () => Main.ShowPeerageLvUp(DataHandler.PlayData.peerage - 1, DataHandler.PlayData.peerage)),
        new("buffs", Ground.FarRoad, 0.6f, () => Side.OpenBuff()),
        new("gold-box", Ground.FarRoad, 0.6f, OpenGoldBox),
        new("draws", Ground.FarRoad, 0.6f, () => Main.GachaOnOff(true)),
        new("draw-punch", Ground.FarRoad, 2, () => Draw(0, 11, isPunched: false)),
        new("draw-burst", Ground.FarRoad, 2.05f, () => Draw(0, 11)),
        new("draw-result", Ground.FarRoad, 4, () => Draw(0, 11)),
        new("draw-friends", Ground.FarRoad, 4, () => Draw(2, 11)),
        new("draw-55", Ground.FarRoad, 6, () => Draw(1, 55)),
        new("draw-level-up", Ground.FarRoad, 4.2f, OpenDrawLevel),
        new("draw-chances", Ground.FarRoad, 1.2f, () => OpenChances(0)),
        new("relic-chances", Ground.FarRoad, 1.2f, () => OpenChances(3)),
        new("video", Ground.FarRoad, 2.3f, () => Side.BtnBuffAtkAds()),
        new("buff-runs", Ground.FarRoad, 8, () => Side.BtnBuffAtkAds()),
        new("store", Ground.FarRoad, 0.6f, () => StoreBox.Open(DataHandler.Shops.First(row => row.productId.Length > 0).productId, () => { }, () => { })),
        .. Shop(),
        .. Raids(),
        new("away", Ground.FarRoad, 2.2f, OpenAbsence),
        new("sleep", Ground.FarRoad, 1, () => SleepUIManager.Instance.OpenSleepUI()),
        new("terms", Ground.FarRoad, 0.6f, () => PageBox.Open("service_terms", "service_terms_text")),
        new("storm-opens", Ground.FarRoad, 1, OpenStorm),
        new("storm-begins", Ground.FarRoad, 0.7f, StartStorm),
        new("storm", Ground.FarRoad, 3.5f, StartStorm),
        new("last-stage", Ground.AreaEnd, 1.5f, () => Battle.ReturnStage()),
        new("area-boss-card", Ground.AreaEnd, 2, () => Battle.BossStageChange()),
        new("area-boss-battle", Ground.AreaEnd, 10, () => Battle.BossStageChange()),
        new("area-boss-won", Ground.AreaEnd, 1.6f, WinAreaBoss),
        new("area-arrival", Ground.AreaEnd, 3, () => Battle.StageChange()),

        .. Dungeon("tower", BattleType.Tower, () => CreatureHandler.SetTowerMonsterPool(30), () => Battle.TowerStageChange(), isWon => Screen.SetTowerResultUISet(isWon)),
        .. Dungeon("gold", BattleType.GoldDg, () => CreatureHandler.SetGoldDgMonsterPool(6, true), () => Battle.GoldDgStageChange(6), isWon => Screen.SetGoldDgResultUISet(isWon, false)),
        .. Dungeon("diamonds", BattleType.DiaDg, () => CreatureHandler.SetDiaDgMonsterPool(5), () => Battle.DiaDgStageChange(), isWon => Screen.SetDiaDgResultUISet(isWon ? dConst.RateMax : 0, false)),
        .. Dungeon("gear", BattleType.EquipDg, () => CreatureHandler.SetEquipDgMonsterPool(5, 6, 1, 3, true), () => Battle.EquipDgStageChange(), isWon => Screen.SetEquipDgResultUISet(isWon ? 12 : 0, false)),
        .. Dungeon("souls", BattleType.SoulDg, () => CreatureHandler.SetSoulDgMonsterPool(true, 1, [.. DataHandler.Comrades.Take(5).Select(comrade => comrade.id)]), () => Battle.SoulDgStageChange(5), isWon => Screen.SetSoulDgResultUISet(false, isWon)),
        .. Dungeon("protein", BattleType.ProteinDg, () => CreatureHandler.SetProteinDgMonsterPool(1), () => Battle.ProteinDgStageChange(), _ => Screen.SetProteinDgResultUISet(0, false)),
        .. Dungeon("relics", BattleType.RelicDg, () => CreatureHandler.SetRelicDgMonsterPool(1), () => Battle.RelicDgStageChange(), isWon => Screen.SetRelicDgResultUISet(isWon ? dConst.RateMax : 0, false)),
        new("duel-rivals", Ground.FarRoad, 3.6f, StartDuel),
        new("duel-ready", Ground.FarRoad, 6, StartDuel),
        new("duel", Ground.FarRoad, 9, StartDuel),

        new("kit", Ground.Alone, 2.2f),
        new("boxes", Ground.Alone, 2.2f),
        .. from file in Directory.GetFiles(Path.Combine(Tools.FindRoot(), "content", "scenes"), "gallery-*.xml").Order()
           select new GameScreen(Path.GetFileNameWithoutExtension(file), Ground.Alone, 2.2f),
    ];

    /// <summary>
    /// Compares names exactly, with upper and lower case distinct, and gives null for an unknown
    /// one, which the caller has to handle. If a name occurs twice, the earlier entry in the tour
    /// wins and the later one cannot be reached from here, so a new screen needs a name of its own,
    /// and so does a new gallery file.
    /// </summary>
    public static GameScreen? Find(string name) => All.FirstOrDefault(screen => screen.Name == name);
}
