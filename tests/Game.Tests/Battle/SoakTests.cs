/*
 * Runs the real game scene under random taps and checks at the end that nothing is left hanging.
 * The constructor wires content, a fake link and a log listener, then loads the scene; the test
 * alternates Play() and Tap(), while stage reports wait in a queue until AnswerReport() deals with
 * them. Once the time is up it lets everything come to rest before it compares road, overlays,
 * hero, camera, gold and kills. Errors from the log gather in one list, which must stay empty.
 */
using System.Globalization;
using System.Reflection;
using SpiltInk.Desktop.Tests;

namespace SpiltInk.Tests;

/// <summary>
/// Plays the whole game scene for hours of its own time, with a player who taps at random and a server that is slow,
/// refuses or stays silent. SOAK_HOURS sets for how long, SOAK_SEED the player.
/// </summary>
public sealed class SoakTests : HubTest
{
    const float Frame = 1 / 30f;
    /// <summary>
    /// The seed is fixed unless the environment sets one, so a failing run can be played again with
    /// the same taps. The game draws from a generator of its own, seeded with 11 below.
    /// </summary>
    readonly Random random = new((int)Setting("SOAK_SEED", 7));
    readonly double hours = Setting("SOAK_HOURS", 0.5);
    readonly List<string> faults = [];
    readonly FakeLink link = new();

    /// <summary>Reports of stages that the server has yet to answer.</summary>
    readonly HeldReplies reports;

    public SoakTests()
    {
        Assembly.Load("Game");
        var content = Path.Combine(Tools.FindRoot(), "content");
        Figures.Open(Path.Combine(content, "figures"));
        SceneFiles.Folder = Path.Combine(content, "scenes");
        PictureTables.Provide();
        Time.Random = new Random(11);
        // Stage reports are held back for AnswerReport(), while regular saves get their answer
        // without the test's help.
        reports = link.Server.Hold(UrlApi.StageSave);
        link.Server.Reply(UrlApi.SaveData, new pSaveReturn { serverTime = DateTime.UtcNow });
        Storage.Saves.Set(Global.SAVE_AutoBattle, true);
        // Listening starts before the scenes are registered and loaded, so errors during the start
        // count as faults too.
        Log.Written += Listen;
        SceneFiles.RegisterAll();
        SingleManager.Instance.Init();
        FakeLink.LogIn();
        Scenes.LoadNow("ZEL Scene");
        DataHandler.PlayData.tutorial = TutorialManager.TutorialMax;
        Storage.Saves.Set(Global.SAVE_TutoFever, true);

        // He has read the news: nobody here closes their page.
        Storage.Saves.Set(Global.SAVE_Notice, true);
        Play(5);
        (DataHandler.Const.battleTimeBoss, DataHandler.Const.battleTimeAreaBoss, DataHandler.Const.themeDgBattleTime) = (30, 60, 60);
        DataHandler.PvpSys = new dPvpSystem { battleTime = 30 };
    }

    /// <summary>What other modes, transitions and results show, and the quiet road doesn't.</summary>
    static readonly string[] Overlays =
    [
        "skipScreen", "imgStageFade", "imgAreaChangeFade", "imgAreaChangeOpen", "goBossStagePanel", "goBossStage", "goBossRetire", "imgBossStageSuccessBg",
        "groupBossFail", "groupEpicSuccess", "groupBossSuccess", "goBossSuccessEffect", "goDgStart", "goDgResult", "goDgSuccessEffect", "btnDgExit",
        "groupProteinDg", "groupThemeDg", "goPanelPvp", "goPnPvpWait", "imgTowerChallengePanel",
    ];

    /// <summary>
    /// An unset or unreadable variable gives the usual value. The invariant culture reads "0.5"
    /// alike on every machine, also where a comma marks decimals.
    /// </summary>
    static double Setting(string name, double usual) =>
        double.TryParse(Environment.GetEnvironmentVariable(name), CultureInfo.InvariantCulture, out var value) ? value : usual;

    static BattleHandler Battle => BattleHandler.Instance;

    static BattleUIManager Screen => BattleUIManager.Instance;

    public override void Dispose()
    {
        // The event outlives the test, so the listener has to go, or later tests would write into
        // this one's list.
        Log.Written -= Listen;
        SvConnectManager.Instance.ResetAll();
        link.Dispose();
        CreatureHandler.ResetAll();
        MonsterFactory.ResetAll();
        EffectHandler.ResetAll();
        EffectFactory.ResetAll();
        UIPoolFactory.ResetAll();
        CoverCamera.CoverReset();
        base.Dispose();
    }

    [Fact]
    public void Nothing_is_stuck_after_hours_of_play()
    {
        // Gold that did not come from stages: with 500 in hand and 200 of it earned there, this is
        // 300. At the end the purse must again be this plus the stage total, so a drop counted
        // twice or lost shows up.
        var ownGold = DataHandler.Gold - DataHandler.PlayRecordTotal.stageGold;
        for (var left = hours * 3600; left > 0;)
        {
            // Pauses last from 0.2 to 8.2 seconds, 4.2 on average, so the usual half hour holds
            // about 430 taps.
            var pause = 0.2f + random.NextSingle() * 8;
            Play(pause);
            left -= pause;
            Tap();
        }
        // With the automatic boss off, two minutes of prompt, accepting answers let the battles
        // and reports still under way come to their end.
        Part<Toggle>("tgBossAuto").IsOn = false;
        for (var i = 0; i < 12; i++)
        {
            AnswerReport(isPatient: true);
            Play(10);
        }

        // A regular save covers the input until it is answered.
        for (var i = 0; i < 10 && CoverCamera.IsCoverOn(); i++)
        {
            // Ten seconds at most; a cover that is still there then fails the check below.
            Play(1);
        }

        Assert.Empty(faults);
        Assert.True(BattleHandler.IsOnRoad && !Battle.onChangeStage, $"{BattleHandler.type} {BattleHandler.TypeNow} {Battle.onChangeStage} {BattleHandler.fBattleTick} of {BattleHandler.fBattleTime}");
        Assert.False(CoverCamera.IsCoverOn());
        // Joining the names makes a failure tell which overlays were left on.
        Assert.Equal("", string.Join(", ", Overlays.Where(IsShown)));
        Assert.Equal((CreatureHandler.OstPos, Vector3.One, 7.14f), (CreatureHandler.ost!.trfCreature.Position, CreatureHandler.ost.trfCreature.LocalScale, Part<Camera>("mainCamera").HalfHeight));
        Assert.Equal(ownGold + DataHandler.PlayRecordTotal.stageGold, DataHandler.Gold);

        // Random taps may have left automatic battle off, and without it the kills counted next
        // might not come.
        if (!Storage.Saves.Get(Global.SAVE_AutoBattle, false))
        {
            Screen.OnOffAutoBattle();
        }
        var kills = DataHandler.PlayRecordTotal.killMonster;
        Play(30);
        Assert.NotEqual(kills, DataHandler.PlayRecordTotal.killMonster);

        // Ends the fighting and holds the stage in its change, so that no new battle texts should
        // appear; five seconds are enough for the old ones to vanish.
        Screen.OffAutoBattle();
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        Battle.onChangeStage = true;
        Play(5);
        Assert.DoesNotContain(Scenes.Find("battleTexts")!.Children, text => text.ActiveSelf);
    }

    void Play(float seconds)
    {
        // Time is rounded up to whole frames: 0.05 seconds takes two steps of 1/30.
        for (var passed = 0f; passed < seconds; passed += Frame)
        {
            HeldReplies.Settle();
            Engine.Step(Frame);
        }
    }

    void Tap()
    {
        AnswerReport(isPatient: false);
        OtherBattles.LeaveRaid();
        // Fifteen equal chances: a boss gets three of them, another kind of battle two. Where a
        // guard fails, as for a jump away from the road, this tap does nothing.
        switch (random.Next(15))
        {
            case 0 or 1 or 2:
                Battle.BossStageChange();
                break;
            case 3:
                Battle.StartFeverMode();
                break;
            case 4:
                Screen.OnOffAutoFever();
                break;
            case 5:
                Screen.OnOffAutoBattle();
                break;
            case 6 or 7:
                Screen.LoadingSkip();
                break;
            case 8:
                Battle.ExitBattleTry();
                break;
            case 9:
                Battle.ExitBattleNow();
                break;
            case 10 when BattleHandler.IsOnRoad:
                // The upper bound is exclusive: with stage 2 cleared, the draw gives 1 to 3, so
                // the first stage not yet cleared can be chosen as well.
                Battle.GoToWantArea(1, random.Next(1, DataHandler.GetClearStage() + 2), 1, DataHandler.GetClearStage());
                break;
            case 11:
                Screen.NextBossTextClear();
                Screen.NextBossText();
                break;
            case 12:
                Part<Toggle>("tgBossAuto").IsOn ^= true;
                break;
            case > 12 when BattleHandler.IsOnRoad && !Battle.onChangeStage && !CoverCamera.IsCoverOn():
                OtherBattles.All[random.Next(OtherBattles.All.Length)].Start();
                break;
        }
    }

    /// <summary>Answers what the game has reported of its stages: mostly late, sometimes with a refusal.</summary>
    void AnswerReport(bool isPatient)
    {
        // The "and" binds before the "or": nothing happens if no report waits, or in two of three
        // impatient calls. Of the rest one in five is refused, so a tap with a report waiting
        // refuses it in 1 of 15 cases and accepts it in 4 of 15.
        if (!isPatient && random.Next(3) > 0 || reports.Count == 0)
        {
            return;
        }
        if (!isPatient && random.Next(5) == 0)
        {
            reports.Refuse(eErrorCode.NOT_MATCHED_STAGE);
            return;
        }
        // The game gets its own records back, so an accepted report doesn't replace the totals
        // that the gold and kill checks read.
        reports.Answer(new pStageClearReturn
        {
            playRecordDaily = DataHandler.PlayRecordDaily,
            playRecordWeekly = DataHandler.PlayRecordWeekly,
            playRecordTotal = DataHandler.PlayRecordTotal,
        });
    }

    void Listen(string line)
    {
        // The first 13 characters are skipped, so a line must have at least that many. Comparing
        // only the rest lists an error once, even if it comes back every frame.
        if (line[13..].StartsWith("ERROR ", StringComparison.Ordinal) && !faults.Contains(line[13..]))
        {
            faults.Add(line[13..]);
        }
    }

    /// <summary>
    /// A field may hold a component or the scene object itself. ActiveInScene also counts the
    /// parents, so an overlay under a hidden panel isn't shown.
    /// </summary>
    static bool IsShown(string field) => (Part<object>(field) switch { Component part => part.Object, var thing => (SceneObject)thing }).ActiveInScene;

    /// <summary>
    /// The lookup goes by name in the owner's own type: a renamed field fails only when the test
    /// runs, and a private field of a base class isn't found.
    /// </summary>
    static T Part<T>(string field, object? owner = null) =>
        (T)(owner ?? Screen).GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.GetValue(owner ?? Screen)!;
}
