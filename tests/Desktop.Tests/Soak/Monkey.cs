/*
 * Plays the game at random, driven by repeated calls of Act, which lifts a line fault that has run
 * its time, waits for the next moment to act, and then taps, restarts the game or picks a named
 * whim. While the guide leads, whims come from the short table, later from the long one, which
 * contains the short one. The times are measured by the game's clock, and what is done goes into a
 * short trail for reports. Some whims are public, since Checkup asks for them one by one once the
 * player is at rest.
 */
using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>A player who presses anything at any time, on a bad line.</summary>
sealed class Monkey(Random dice, PlayedGame game, BadLine line, Action restartServer)
{
    const int Remembered = 60;

    readonly Queue<string> trail = new();
    /// <summary>
    /// Starts at the earliest possible time, so the first Act doesn't wait.
    /// </summary>
    DateTime next;
    DateTime lineHeals;

    /// <summary>The last things done, each with its time.</summary>
    public IEnumerable<string> Trail => trail;

    static BattleUIManager Screen => BattleUIManager.Instance;

    static MainUIManager Main => MainUIManager.Instance;

    static ComradeUIManager Friends => ComradeUIManager.Instance;

    /// <summary>Does something when it is time to.</summary>
    public void Act()
    {
        // Comes before the wait below, so that a fault ends on time even when no action is due.
        if (lineHeals <= game.Now)
        {
            line.Fault = LineFault.None;
        }
        if (next > game.Now)
        {
            return;
        }
        // Two factors below 1 make short pauses common and keep all under 6 seconds: 0.5 and 0.5
        // give 1.5 s. It is set before the work, so the early return below waits as well.
        next = game.Now.AddSeconds(dice.NextDouble() * dice.NextDouble() * 6);
        // Without the main screen the whims have nothing to work on; only a page or a message can
        // be answered.
        if (MainUIManager.IsNull())
        {
            AnswerBox();
            return;
        }
        // Under a cover nothing but taps is tried. Otherwise 40 of 100 turns tap, 3 of 100 of the
        // remaining ones restart the game, and the rest follow a whim.
        if (CoverCamera.IsCoverOn() || dice.Next(100) < 40)
        {
            Tap();
        }
        else if (dice.Next(100) < 3)
        {
            Note("end and start");
            game.End(isCutOff: dice.Next(2) == 0);
            game.Start();
        }
        else
        {
            // The table is built anew each turn, so it refers to the managers of the game that
            // runs now. A name that stands there several times is picked that much more often.
            var whims = IsLed ? FirstWhims : Whims;
            var (name, work) = whims[dice.Next(whims.Length)];
            // Noted before the work, so the trail names the action even if it throws.
            Note(name);
            work();
        }
    }

    /// <summary>Closes a page or a message, or says no to a question; false when there is none.</summary>
    public static bool AnswerBox()
    {
        // A page is left even under a cover, as this comes before the check for one. A VideoBox is
        // passed over here.
        if (Scenes.Find<ServiceBox>() is { } page and not VideoBox)
        {
            page.Leave();
            return true;
        }
        // A box with two buttons gets a no, one with a single button its yes.
        if (CoverCamera.IsCoverOn() || Scenes.Find<XemPp1Button>() is not { } box)
        {
            return false;
        }
        (box is XemPp2Button question ? (Action)question.BtnNoPressed : box.BtnYesPressed)();
        return true;
    }

    /// <summary>
    /// Lifts the fault at once and drops the rest of the pause, so the next Act does something
    /// without waiting.
    /// </summary>
    public void Rest()
    {
        line.Fault = LineFault.None;
        next = game.Now;
    }

    /// <summary>The guide leads him: most of the game is still closed.</summary>
    public static bool IsLed => DataHandler.PlayData?.tutorial < TutorialManager.TutorialForce;

    (string Name, Action Work)[] FirstWhims =>
    [
        ("back key", Input.PressBack),
        ("a button", PressSomething),
        ("a button", PressSomething),
        ("a button", PressSomething),
        ("a button", PressSomething),
        ("mighty blow", StrikeDown),
        ("mighty blow", StrikeDown),
        ("bad line", SpoilLine),
        ("the server restarts", restartServer),
        ("the machine goes off", CutOff),
        ("sleep", () => game.Sleep(TimeSpan.FromSeconds(Math.Exp(dice.NextDouble() * 9)))),
    ];

    (string Name, Action Work)[] Whims =>
    [
        .. FirstWhims,
        ("boss", BattleHandler.Instance.BossStageChange),
        ("full charge", () => Repeat(10, Screen.AddAutoBossCount)),
        ("fever", StartFever),
        ("companions", UseCompanions),
        ("friends", MeetFriends),
        ("friends", MeetFriends),
        ("friends", MeetFriends),
        ("another battle", ChangeMode),
        ("leave the battle", () => BattleHandler.Instance.ExitBattleTry()),
        ("leave the raid", OtherBattles.LeaveRaid),
        ("cut the raid's line", OtherBattles.CutRaidLine),
        ("skip", () => Screen.LoadingSkip()),
        ("next line", () => TapOn(Scenes.Find("imgBossInfoPanel"))),
        ("jump", Jump),
        ("training", () => Main.ReinforceOnOff(dice.Next(2) == 0)),
        ("another screen", OpenScreen),
        ("shopping", GoShopping),
        ("a draw", Draw),
        ("gear", RaiseGear),
        ("gear", RaiseGear),
        ("gear", RaiseGear),
        ("muscles", TrainMuscles),
        ("relics", RaiseRelics),
        ("relics", RaiseRelics),
        ("video", WatchVideo),
        ("a word in the chat", () => ChatManager.Instance.SendChatMessage(eChatChannel.Stage, $"{dice.Next()}")),
    ];

    /// <summary>
    /// Always cuts the game off, where the restart in Act does so only half of the time.
    /// </summary>
    void CutOff()
    {
        game.End(isCutOff: true);
        game.Start();
    }

    void Tap()
    {
        // The upper ends are excluded: x runs from -960 to 959 and y from -540 to 539, around a
        // centre at zero.
        var (x, y) = (dice.Next(-960, 960), dice.Next(-540, 540));
        Note($"tap {x} {y}");
        Input.Tap(x, y);
    }

    public void StartFever()
    {
        // The gauge is filled first, so that the start doesn't hang on how long the hero has
        // fought.
        CreatureHandler.ost?.MaxFeverGauge();
        BattleHandler.Instance.StartFeverMode();
    }

    /// <summary>Fells whom the hero fights, so that bosses and dungeons are won as well as lost.</summary>
    static void StrikeDown()
    {
        // Does nothing when the hero has no target or one that isn't a Monster.
        if (CreatureHandler.ost?.GetMonoTarget() is Monster target)
        {
            target.Attacked(target.maxHealthPoint, true, 0, -1, BattleHandler.type);
        }
    }

    public void UseCompanions()
    {
        for (var slot = 0; slot < 3; slot++)
        {
            // An empty place in the party is skipped; the skill needs both the friend's id and the
            // slot.
            if (CreatureHandler.comradeList[slot] is { } friend)
            {
                Main.UseActiveSkill(friend.id, slot);
            }
        }
    }

    /// <summary>Changes that aren't saved are asked about first.</summary>
    public void ShowMainParty() => Friends.OnDropdownComradeUIEvent(DataHandler.PlayData.comradePresetOrder - 1);

    /// <summary>Puts any of his friends into the first place, and saves it.</summary>
    public void BringCompanions()
    {
        // The order matters: a friend is selected, then put into the first place, then the party
        // is saved. Checkup looks for him at index 0 afterwards.
        Friends.SelectComrade(AnyFriend());
        Friends.ChangeParty(0);
        Friends.SaveComradeParty();
    }

    /// <summary>Does anything that can be done on the friends' screen, whose way out may ask a question.</summary>
    void MeetFriends()
    {
        // Opening takes a turn of its own, so the panel sought below is there on a later one.
        if (!Friends.IsOpen)
        {
            Main.ComradeOnOff(true);
            return;
        }
        var panel = Scenes.Find<ComradePanel>()!;
        // Pressing and letting go are separate entries, so a button may be held over many turns.
        // The lambdas throw their dice only when they are chosen.
        Action[] works =
        [
            () => Friends.SelectComrade(AnyFriend()),
            () => Friends.SelectComrade(AnyFriend()),
            () => Friends.ChangeParty(dice.Next(3)),
            () => Friends.ChangeParty(dice.Next(3)),
            () => Friends.ResetPartyOfOne(dice.Next(3)),
            () => Friends.OnDropdownComradeUIEvent(dice.Next(5)),
            () => Friends.OnInputFieldEvent($"no. {dice.Next(100)}"),
            () => Friends.SortComradeList(true),
            Friends.SaveComradeParty,
            Friends.ComradeOff,
            panel.PointDownComradeReinBtn,
            panel.PointDownComradeReinBtn,
            panel.PointUpComradeReinBtn,
        ];
        works[dice.Next(works.Length)]();
    }

    /// <summary>
    /// Needs at least one friend who is owned; with an empty list the index 0 would lie outside it.
    /// </summary>
    int AnyFriend()
    {
        var friends = DataHandler.Comrades.Where(friend => DataHandler.GetComradeHave(friend.id)).ToArray();
        return friends[dice.Next(friends.Length)].id;
    }

    /// <summary>The screens of other battles can be reached from the quiet road alone.</summary>
    void ChangeMode()
    {
        if (BattleHandler.IsOnRoad && !BattleHandler.Instance.onChangeStage)
        {
            var (name, start) = OtherBattles.All[dice.Next(OtherBattles.All.Length)];
            // Follows the whim's own name in the trail and tells which battle it was.
            Note(name);
            start();
        }
    }

    void Jump()
    {
        if (BattleHandler.IsOnRoad)
        {
            var player = DataHandler.PlayData;
            // Counts stages through all areas: with 10 to an area, area 3 and stage 4 make 24.
            var cleared = ((player.clearArea - 1) * DataHandler.Const.maxStage) + player.clearStage;
            // A first throw of 0 stays at the furthest stage, 1 goes back by less than half of the
            // way, and 2 by anything short of all of it.
            var stage = cleared - (dice.Next(3) * dice.Next(cleared) / 2);
            Main.MapMoveOnOff(true);
            // Leads to the stage after the counted one: 24 gives area 3, stage 5, and 30 gives
            // area 4, stage 1.
            MapUIManager.Instance.GoToStage(stage / DataHandler.Const.maxStage + 1, stage % DataHandler.Const.maxStage + 1);
        }
    }

    void OpenScreen()
    {
        // Letters and the pass have no closing call here, so they ignore the flag and open either
        // way.
        Action<bool>[] screens =
        [
            Main.WeaponOnOff, Main.ClothesOnOff, Main.RelicOnOff, Main.ComradeOnOff, Main.DungeonOnOff, Main.GachaOnOff, Main.ShopOnOff, Main.SkinOnOff,
            _ => OpenLetters(), Main.QuestOnOff, _ => PassManager.Instance.OpenReward(), Main.MapMoveOnOff, Main.MonsterOnOff, on => (on ? (Action)Main.OpenPeerageInfo : Main.ClosePeerageInfo)(),
        ];
        screens[dice.Next(screens.Length)](dice.Next(2) == 0);
    }

    static void OpenLetters()
    {
        Main.OpenMail();
        MailManager.Instance.BtnGetAll();
    }

    /// <summary>Looks at a page of the shop and buys something, perhaps from another one.</summary>
    void GoShopping()
    {
        var row = DataHandler.Shops[dice.Next(DataHandler.Shops.Length)];
        Note($"shop row {row.id}");
        // The page is thrown apart from the row, so the two needn't belong together. The 1 is
        // added because Next leaves out its upper end.
        Main.GoToShop((eShopType)dice.Next((int)eShopType.Dia, (int)eShopType.Relic + 1), eMoveType.None);
        ShopManager.Instance.BuyShopItem(row.shopType, row.id);
        if (dice.Next(2) == 0)
        {
            ShopManager.Instance.BtnBuyMax();
        }
    }

    void Draw()
    {
        Main.GachaOnOff(true);
        GachaUIManager.Instance.Draw(dice.Next(DrawKind.All.Length), DrawKind.Counts[dice.Next(DrawKind.Counts.Length)]);
    }

    /// <summary>Presses a button of a row, and lets it go at once or much later.</summary>
    void RaiseGear()
    {
        // Only active cards with an index of 0 or more count. When there are none, a screen that
        // has them is opened, and a later turn can press.
        var cards = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<GearCard>(withInactive: false)).Where(card => card.DataIndex >= 0).ToArray();
        if (cards.Length == 0)
        {
            (dice.Next(2) == 0 ? (Action<bool>)Main.WeaponOnOff : Main.ClothesOnOff)(true);
            return;
        }
        var card = cards[dice.Next(cards.Length)];
        Action[] presses = [card.PressGold, card.PressDiamonds, card.PressMerge, card.PointClickApplyBtn, card.PointClickViewBtn];
        presses[dice.Next(presses.Length)]();
        // Without the release the press goes on into later turns.
        if (dice.Next(2) == 0)
        {
            card.Release();
        }
    }

    void TrainMuscles()
    {
        var training = ReinforceUIManager.Instance;
        Main.ReinforceOnOff(true);
        // The training may refuse to open, and then its cards aren't touched.
        if (!Main.IsReinforceOpen())
        {
            return;
        }
        training.OpenMuscleReinforceUI();
        var card = training.MuscleCards[dice.Next(training.MuscleCards.Count)];
        card.PointDownMuscleReinforceBtn();
        // Awakening is tried only after the muscle's button has been let go.
        if (dice.Next(2) == 0)
        {
            card.PointUpMuscleReinforceBtn();
            training.OpenAwakenUI();
            training.AwakenCards[dice.Next(training.AwakenCards.Count)].PointClickAwakenOnBtn();
        }
    }

    void RaiseRelics()
    {
        var cards = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<RelicUIItem>(withInactive: false)).Where(card => card.DataIndex >= 0).ToArray();
        if (cards.Length == 0)
        {
            Main.RelicOnOff(true);
            return;
        }
        var card = cards[dice.Next(cards.Length)];
        // Decomposing takes two picks: one asks for it, and a later one confirms if the
        // RelicDecompose is there by then.
        Action[] presses = [card.PointDownRelicReinBtn, card.PointDownRelicRein2Btn, card.DecomposeRelic, () => Scenes.Find<RelicDecompose>()?.Confirm()];
        presses[dice.Next(presses.Length)]();
        if (dice.Next(2) == 0)
        {
            card.Release();
        }
    }

    void WatchVideo()
    {
        Action[] videos = [SubUIManager.Instance.BtnBuffAtkAds, SubUIManager.Instance.BtnBuffGoldAds, SubUIManager.Instance.BtnBuffCrtPowAds, SubUIManager.Instance.BtnGoldBoxAds];
        videos[dice.Next(videos.Length)]();
    }

    void SpoilLine()
    {
        // Gives one of the values 1 to 5. A new fault replaces one that still lasts, together with
        // its end.
        line.Fault = (LineFault)dice.Next(1, 6);
        // Stays under 90 seconds and is mostly much shorter: 0.5 and 0.5 give 22.5. Act lifts the
        // fault on its first call after that.
        var seconds = dice.NextDouble() * dice.NextDouble() * 90;
        lineHeals = game.Now.AddSeconds(seconds);
        Note($"line: {line.Fault} for {seconds:0} s");
    }

    /// <summary>Taps a control that can be used, wherever it is; what lies above it takes the tap.</summary>
    void PressSomething()
    {
        var controls = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<Control>(withInactive: false)).Where(control => control.IsUsable).ToArray();
        if (controls.Length > 0)
        {
            var control = controls[dice.Next(controls.Length)];
            // The whim itself is noted only as a button; this adds which one.
            Note(control.Object.Name);
            TapOn(control.Object);
        }
    }

    static void TapOn(SceneObject? thing)
    {
        // A thing that was sought and isn't on the scene comes as null, and the whim then passes
        // without a tap.
        if (thing != null)
        {
            Input.Tap(thing);
        }
    }

    static void Repeat(int times, Action work)
    {
        for (var i = 0; i < times; i++)
        {
            work();
        }
    }

    void Note(string what)
    {
        trail.Enqueue($"{game.Now:HH:mm:ss.f} {what}");
        // Each call adds one entry, so taking out one is enough to keep the limit.
        if (trail.Count > Remembered)
        {
            trail.Dequeue();
        }
    }
}
