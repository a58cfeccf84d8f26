using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>A new player clicks his way through the guide, on the real server.</summary>
public sealed class GuideTests() : PlayedGameTest(Morning, options => (options.FirstTutorialStep, options.FirstMission) = (0, 0), badPart: UrlApi.TutorialSave)
{
    [Fact]
    public void Who_clicks_two_seconds_after_each_hand_is_through_within_five_minutes()
    {
        Start();
        var steps = new List<int>();
        var seconds = 0;
        for (; DataHandler.PlayData.tutorial < 22 && seconds < 300; seconds++)
        {
            Play(1);
            steps.Add(DataHandler.PlayData.tutorial);
        }
        Assert.InRange(seconds, 90, 299);
        Assert.Equal(steps.Order(), steps);
        Assert.Equal((DrawRules.FirstDrawn, 8), (DataHandler.CurWeapon(), DataHandler.GetMissonLv()));

        var taught = new List<string>();
        for (; !Storage.Saves.Get(Global.SAVE_TutoFever, false) && seconds < 400; seconds++)
        {
            Play(1);
            taught.Add(TutorialManager.Instance.Asked?.Words ?? "");
        }
        Assert.Equal(Enumerable.Range(1, 6).Select(page => LocalizationText.GetText($"tutorial_fever_0{page}")), taught.Where(words => words.Length > 0).Distinct());
        PlayedGame.Run(10);
        Assert.True(BattleUIManager.Instance.GetAutoBattleSetting());
    }

    /// <summary>The machine goes off as soon as a step is reached, and with a bad line the server hasn't heard of the step.</summary>
    [Theory]
    [InlineData(LineFault.None)]
    [InlineData(LineFault.Lost)]
    [InlineData(LineFault.Refused)]
    internal void A_new_player_who_is_cut_off_at_any_step_finds_his_way(LineFault fault)
    {
        Start();
        var seen = new List<int> { 0 };
        for (var seconds = 0; seen[^1] < 22 && seconds < 900; seconds++)
        {
            line.Fault = fault;
            Play(1);
            if (DataHandler.PlayData.tutorial > seen[^1])
            {
                seen.Add(DataHandler.PlayData.tutorial);
                game.End(isCutOff: true);
                line.Fault = LineFault.None;
                Start();
            }
        }
        Assert.Equal(22, seen[^1]);
        Assert.True(seen.Count > 14, string.Join(' ', seen));
    }

    [Fact]
    public void Who_comes_back_after_a_while_clicks_only_once()
    {
        game.Start();
        PlayedGame.Run(45);
        Assert.Null(TutorialManager.Instance.Asked);
        Assert.True(Scenes.Find("goTouch")!.ActiveInScene, "nobody shows him where to punch");
        Input.Tap(Scenes.Find("goTouch")!);
        PlayedGame.Run(3);
        Assert.Equal(1, DataHandler.PlayData.tutorial);
        for (var i = 0; i < 60 && TutorialManager.Instance.Asked?.Place != GuidePlace.Mission; i++)
        {
            Tap(GuidePlace.Hero);
        }
        Assert.Equal(GuidePlace.Mission, TutorialManager.Instance.Asked?.Place);
        PlayedGame.Run(30);
        Assert.Null(TutorialManager.Instance.Asked);

        Tap(GuidePlace.Mission);
        PlayedGame.Run(3);
        Assert.Equal(1, DataHandler.GetMissonLv());
    }

    [Fact]
    public void The_guide_ends_with_the_first_day_also_for_who_has_started_anew()
    {
        server.Options.Begin = new RoadPoint(1, 5);
        game.Start();
        PlayedGame.Run(15);
        game.End(isCutOff: true);
        game.Start();
        PlayedGame.Run(15);
        DataHandler.PlayData.tutorial = TutorialManager.TutorialForce - 1;
        Assert.False(AttendUIManager.Instance.IsOpenAttend());
        OpenOnRoad(static main => main.GachaOnOff(true), static main => main.IsGachaOpen());
        PlayedGame.Run(1);
        Overlay.LeaveTopMost();
        PlayedGame.Run(3);
        Assert.Equal((TutorialManager.TutorialForce + 1, true), (DataHandler.PlayData.tutorial, AttendUIManager.Instance.IsOpenAttend()));
    }

    /// <summary>A page whose thing can't be seen would hold back all later lessons.</summary>
    [Fact]
    public void Lessons_are_read_to_their_end_by_clicks()
    {
        (server.Options.Begin, server.Options.FirstTutorialStep, server.Options.FirstMission) = (new RoadPoint(8, 1), TutorialManager.TutorialMax, 8);
        Start();
        Play(5);

        // The line breaks in the middle of a lesson.
        Storage.Saves.Set(Global.SAVE_TutoRaid, false);
        PveManager.Instance.OpenMain();
        PlayedGame.Run(3);
        PveManager.Instance.CloseMain();
        PlayedGame.Run(3);
        Learn(Global.SAVE_TutoComrade, () => MainUIManager.Instance.ComradeOnOff(true));
        Learn(Global.SAVE_TutoMuscleRein, () => OpenTraining(static training => training.OpenMuscleReinforceUI()));
        Learn(Global.SAVE_TutoAwake, () => OpenTraining(static training => training.OpenAwakenUI()));
        Learn(Global.SAVE_TutoPvp, () => PvpManager.Instance.OpenMain());
        Learn(Global.SAVE_TutoRaid, () => PveManager.Instance.OpenMain());

        // Nothing is said of merging before there is something to merge.
        Storage.Saves.Set(Global.SAVE_TutoMerge, false);
        SetSpareWeapons(0);
        OpenOnRoad(static main => main.WeaponOnOff(true), static main => main.IsWeaponOpen());
        PlayedGame.Run(3);
        Assert.Equal((true, null), (MainUIManager.Instance.IsWeaponOpen(), TutorialManager.Instance.Asked));
        SetSpareWeapons(5);
        Learn(Global.SAVE_TutoMerge, () => MainUIManager.Instance.WeaponOnOff(true));
        Assert.Equal(0, EquipUIManager.Instance.Weapons.MergesPossible);
    }

    /// <summary>Not while a boss is there, who may have come by himself.</summary>
    static void OpenOnRoad(Action<MainUIManager> open, Predicate<MainUIManager> isOpen)
    {
        for (var i = 0; i < 60 && !isOpen(MainUIManager.Instance); i++)
        {
            PlayedGame.Run(1);
            if (BattleHandler.IsOnRoad)
            {
                open(MainUIManager.Instance);
            }
        }
    }

    static void SetSpareWeapons(int count)
    {
        var gear = DataHandler.GearOf(IdPreset.Weapon);
        gear.SetAllComposed([.. gear.Table.Select(row => new dHaveCount { id = row.id, have = gear.Has(row.id), count = count })]);
    }

    static void OpenTraining(Action<ReinforceUIManager> turn)
    {
        MainUIManager.Instance.ReinforceOnOff(true);
        turn(ReinforceUIManager.Instance);
    }

    /// <summary>Whoever has left the game on his way into area 3 hears of it a stage later, and of all else at its place.</summary>
    [Fact]
    public void Each_new_area_announces_what_opens_there()
    {
        server.Options.Begin = new RoadPoint(2, 1);
        game.Start();
        PlayedGame.Run(25);
        BattleUIManager.Instance.OffAutoBattle();
        (DataHandler.PlayData.tutorial, DataHandler.PlayData.peerage) = (TutorialManager.TutorialForce + 1, IdPreset.Peerage + 20);
        string[] things =
        [
            "all_themedg", "dungeon_tower", "all_comrade", "dungeon_gold", "dungeon_dia", "rein_musclereinforce", "dungeon_protein",
            "pvp_title", "dungeon_soul", "all_relic", "pve_title", "dungeon_relic",
        ];
        Assert.Equal(
            things.Select(LocalizationText.GetText),
            new[] { (2, 1), (2, 10), (3, 2), (4, 1), (5, 1), (6, 1), (7, 1) }.SelectMany(place => Announced(place.Item1, place.Item2)));
    }

    static void Tap(GuidePlace place)
    {
        Input.Tap(TutorialManager.Instance.Find(place)!);
        PlayedGame.Run(0.5);
    }

    static List<string> Announced(int area, int stage)
    {
        DataHandler.GoToStage(area, stage, stage > 1 ? area : area - 1, stage > 1 ? stage - 1 : 20);
        TutorialManager.Instance.Arrive();
        var names = new List<string>();
        for (var i = 0; i < 8; i++)
        {
            PlayedGame.Run(1);
            names.AddRange(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<GuideNote>()).Where(note => note.Overlay.IsOpen).Select(note => note.Object.GetAllBelow<Text>()[0].Value));
            Input.PressBack();
        }
        return names;
    }

    static void Learn(string lesson, Action open)
    {
        Storage.Saves.Set(lesson, false);
        var read = new List<string>();
        for (var seconds = 0; !Storage.Saves.Get(lesson, false); seconds++)
        {
            Assert.True(seconds < 150, $"{lesson} stops after {string.Join(" | ", read.Distinct())}");
            if (!Overlay.IsAnyOpen)
            {
                // Not while the stage changes.
                open();
            }
            PlayedGame.Run(1);
            read.Add(TutorialManager.Instance.Asked?.Words ?? "");
        }
        Overlay.LeaveTopMost();
        PlayedGame.Run(3);
    }

    void Start()
    {
        game.Start();
        PlayedGame.Run(15);
        Newcomer.Start();
    }

    /// <summary>What opens by itself is closed again; the rest are the newcomer's clicks.</summary>
    static void Play(double seconds)
    {
        PlayedGame.Run(seconds);
        if (TutorialManager.Instance.Asked == null && (Overlay.IsAnyOpen || MainUIManager.Instance.IsBoxHeld()))
        {
            Input.PressBack();
        }
    }
}
