/*
 * Holds the shared openers of the tour: short names for the managers, and methods that put sample
 * values into the game's data and then open a panel on them. Where a panel or a server answer
 * needs time, a second step is delayed with a Sequence or CallIn, and that delay has to be shorter
 * than the screen's own wait before the picture. Battle results go through End, which names the
 * kind of battle before the result opens. Dungeon builds a whole group of screens from one name
 * and one kind of battle.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>What it takes to open the screens that no single operation opens.</summary>
static partial class GameScreens
{
    /// <summary>
    /// 96 MiB, which is 100,663,296 bytes. The product is worked out in int before it becomes a
    /// long, so a factor of 2048 or more in place of 96 would not compile.
    /// </summary>
    const long DownloadBytes = 96 * 1024 * 1024;

    /// <summary>
    /// These managers are properties and not fields, so Instance is read when a screen opens and
    /// not when the list of screens is built.
    /// </summary>
    static IntroUIManager Start => IntroUIManager.Instance;

    static MainUIManager Main => MainUIManager.Instance;

    static SubUIManager Side => SubUIManager.Instance;

    static BattleHandler Battle => BattleHandler.Instance;

    static BattleUIManager Screen => BattleUIManager.Instance;

    static DungeonManager Dungeons => DungeonManager.Instance;

    static string Text(string key) => LocalizationText.GetText(key);

    /// <summary>A dungeon's panel, its title, its battle, and both its ends.</summary>
    static IEnumerable<GameScreen> Dungeon(string name, BattleType mode, Action<bool> end)
    {
        yield return new($"{name}-choice", Ground.FarRoad, 1.5f, () => Dungeons.OpenPanel(mode));
        yield return new(name, Ground.FarRoad, 1.5f, Enter);
        // Same opener as the line before; only the wait differs. At 1.5 seconds the picture shows
        // the entry, at 5.5 the battle.
        yield return new($"{name}-battle", Ground.FarRoad, 5.5f, Enter);
        // The relic dungeon waits a second longer than the others before its picture.
        yield return new($"{name}-won", Ground.FarRoad, mode == BattleType.RelicDg ? 3.2f : 2.2f, () => End(mode, () => end(true)));
        // The protein dungeon gets no lost screen, so it yields four screens where the others
        // yield five.
        if (mode != BattleType.ProteinDg)
        {
            yield return new($"{name}-lost", Ground.FarRoad, 1.2f, () => End(mode, () => end(false)));
        }

        // Try acts on the dungeon whose panel is open, so the panel has to come first.
        void Enter()
        {
            Dungeons.OpenPanel(mode);
            Dungeons.Try();
        }
    }

    /// <summary>After a long day, without a ticket left.</summary>
    static void OpenSpent(BattleType mode)
    {
        // Tickets and the day's counts are set before the panel opens, so that it shows them.
        DataHandler.DgTicket = 0;
        (Dungeons.Of(mode).Play.join, Dungeons.Of(mode).Play.dailyClear) = (0, 4);
        Dungeons.OpenPanel(mode);
    }

    static void OpenNightMap()
    {
        Main.MapMoveOnOff(true);
        MapUIManager.Instance.ChangeTheme(2);
    }

    static void OpenMapStages()
    {
        Main.MapMoveOnOff(true);
        MapUIManager.Instance.OpenMonsterUIOfMap(DataHandler.GetArea());
    }

    static void OpenRates()
    {
        Dungeons.OpenPanel(BattleType.DiaDg);
        Dungeons.OpenRates();
    }

    /// <summary>Ends a battle that was never fought.</summary>
    static void End(BattleType mode, Action end)
    {
        // All three fields get the same mode before the result opens, so that no code that reads
        // one of them still sees the battle on the road.
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = mode;
        end();
    }

    static void ShowLocked()
    {
        // The name and the icon are set first, since the popup is shown by the next call.
        Main.NameLocked("icons[raid]", "pve_title");
        Main.LockPopupShowPanel(6);
    }

    static void RunOutOfTime()
    {
        Battle.BossStageChange();
        // The boss stage runs for 6 seconds, and then 0.01 seconds are left on the clock. The
        // picture of the lost boss is taken at 6.6, which leaves 0.6 seconds for the end to
        // appear.
        new Sequence().Wait(6).Call(() => BattleHandler.SetBattleTime(0.01f, true));
    }

    /// <summary>Draws for diamonds. The server has answered when the chest is punched.</summary>
    static void Draw(int kind, int count, bool isPunched = true)
    {
        // The punch at 1.5 seconds sets the pace of the draw screens: draw-burst is taken at 2.05,
        // so 0.55 seconds after it, and draw-result at 4, so 2.5 seconds after it. A draw without
        // a punch stays at the closed chest.
        const float AnswerTime = 1.5f;
        var gacha = GachaUIManager.Instance;
        Main.GachaOnOff(true);
        gacha.Draw(kind, count);
        if (isPunched)
        {
            gacha.CallIn(AnswerTime, gacha.TouchDirectingGacha);
        }
    }

    /// <summary>Whoever has come so far is near the next level of the friends' draws.</summary>
    static void OpenDrawLevel()
    {
        // Later than the punch at 1.5 seconds, so that the result is there before the level is
        // checked, and earlier than the picture at 4.2.
        const float ResultTime = 3;
        Draw(2, 11);
        GachaUIManager.Instance.CallIn(ResultTime, GachaUIManager.Instance.CheckGachaLevel);
    }

    static void OpenChances(int kind)
    {
        Main.GachaOnOff(true);
        GachaUIManager.Instance.OpenHelpGachaRate(kind);
    }

    /// <summary>The first friend whom a player meets, on the evening of stage 2-10.</summary>
    static void MeetFriend()
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (2, 9);
        // The friend joins the player's data before the panel is told to show itself.
        DataHandler.AddComrade([DataHandler.Comrades[0].id]);
        ComradeUIManager.Instance.SetComradeOpen();
        Main.ComradeOnOff(true);
    }

    /// <summary>A friend is lifted, and the party that he is about to join was changed already.</summary>
    static void LiftFriend()
    {
        var friends = ComradeUIManager.Instance;
        Main.ComradeOnOff(true);
        // The party is changed before the friend is selected, so that the selection meets a party
        // already altered.
        friends.ResetPartyOfOne(1);
        friends.SelectComrade(DataHandler.Comrades[2].id);
    }

    static void OpenDownload()
    {
        Start.SetDownloadSize(DownloadBytes);
        Start.OpOffBundleDownload(true);
    }

    static void ShowLoading()
    {
        // The login panel may be missing from the scene; then there is nothing to hide and the bar
        // is still shown.
        Scenes.Find("goPpLogin")?.SetActive(false);
        Start.SetLoadingBar(true);
        Start.UpdateLoadingBar(0.62f);
    }

    static void OpenStory(int page)
    {
        CartoonManager.Instance.OpenCartoon(DataHandler.GetCartoonByThemeNum(1, 4), false);
        // The page only decides whether to turn on: above 0, NextCartoon is called once, 0.8
        // seconds after the story opens.
        if (page > 0)
        {
            new Sequence().Wait(0.8).Call(CartoonManager.Instance.NextCartoon);
        }
    }

    static void OpenPrologue()
    {
        // Needs a scene that holds a PrologueUI; without one the call throws. The title and the
        // page screens share this opener and differ only in their wait, 1 and 3 seconds.
        Scenes.Find<PrologueUI>()!.PrologueStart();
    }

    static void ShowToasts()
    {
        Main.OpenToastTop(Text("msg_saved"), 3);
        Main.OpenToastCenter(Text("msg_notopencon_01"), 3);
        Main.OpenToastBottom(Text("msg_notuse"), 3);
    }

    static void OpenSettings(Action<SettingManager> open)
    {
        // The panel opens before the action gets the manager, since the action opens a box on top
        // of it.
        Main.SettingOnOff(true);
        open(SettingManager.Instance);
    }

    /// <summary>Nobody takes the gold, and later screens must not offer it again.</summary>
    static void OpenAbsence()
    {
        // 187 minutes make an absence of 3 hours and 7 minutes, counted from AwaySince and not
        // from the clock, so the picture is the same at any hour.
        OfflineManager.Instance.ActionCheckTime(new dTime { serverTime = DataHandler.AwaySince.AddMinutes(187) });
        // Deleted after the check, so that a key written during it is removed too.
        Storage.Saves.DeleteKey(OfflineManager.UnpaidKey);
    }

    /// <summary>One reward of the day waits, another one was taken.</summary>
    static void OpenQuests(eQuestType list)
    {
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 300);
        // The quest is set to Done before the panel opens. The 300 kills above give the other
        // quests their progress.
        DataHandler.SetPlayQuest(eQuestType.Daily, DataHandler.DailyQuests[2].id, eQuestRes.Done, 1, 0);
        Main.QuestOnOff(true);
        QuestManager.Instance.BtnTab(list);
    }

    static void OpenPass(ePassType pass, bool isBought)
    {
        PassManager.Instance.OpenReward();
        // The pass is changed half a second after the panel opens, and the panel is then drawn
        // anew by the last two calls in this block.
        new Sequence().Wait(0.5).Call(() =>
        {
            DataHandler.GoldDgPlay.dailyClear = 8;
            var play = DataHandler.GetPassPlay((int)pass)!;
            (play.isPaidPass, play.endAt) = (isBought, TimeUtils.DT_Now.AddDays(12));
            // The range takes the first two rewards and throws if the pass has fewer.
            Array.ForEach(play.rewards![..2], marks => marks.freePass = PassRules.Taken);
            PassManager.Instance.TabPassType(pass);
            PassManager.Instance.SetPass();
        });
    }

    static void ReachMission()
    {
        DataHandler.SetPlayQuest(eQuestType.Mission, 0, eQuestRes.Continue, 2, 0);
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 10);
    }

    static void OpenGoldBox()
    {
        DataHandler.GoldDgPlay.clearDiff = 4;
        // With the rate at its maximum the check does not depend on luck, so the box can be opened
        // right after it.
        DataHandler.Const.goldBoxRate = dConst.RateMax;
        Side.CheckGoldBox();
        Side.OpenGoldBox();
    }

    static void StartStorm()
    {
        // The gauge is filled before the storm starts. This needs a hero in CreatureHandler.ost;
        // without one it throws.
        CreatureHandler.ost!.MaxFeverGauge();
        Battle.StartFeverMode();
    }

    /// <summary>
    /// The goods for the boss are added before the result fades in, and both run after End has set
    /// the kind of battle.
    /// </summary>
    static void WinAreaBoss() => End(BattleType.BossStage, () =>
    {
        DataHandler.AddBossGoodsP();
        Screen.SetBossStageResultUIFade(true, false);
    });
}
