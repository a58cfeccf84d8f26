using System.Collections;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Plays on when nobody does: takes what waits, spends what he has on what makes him strongest, and fights wherever he can win, through the operations of the game's buttons.</summary>
sealed partial class Bot : Component
{
    const float Rest = 2;
    const float OpeningTime = 0.8f;
    const float HoldTime = 1;

    /// <summary>Presses after which he does something else, whatever there is left to raise.</summary>
    const int MostHolds = 20;

    /// <summary>Till the server has answered, and the player has seen what it brings.</summary>
    const float AnswerTime = 1;

    /// <summary>He has nothing open and looks at the road: a good moment to leave.</summary>
    public static bool IsIdle { get; private set; }

    /// <summary>He does what each day asks, and leaves achievements, passes, duels and raids to those who want everything.</summary>
    static bool hasLittleTime;

    static MainUIManager Main => MainUIManager.Instance;

    public static void Start(bool hasLittleTime)
    {
        Bot.hasLittleTime = hasLittleTime;
        var thing = new SceneObject(nameof(Bot));
        Scenes.Keep(thing);
        thing.Add<Bot>();
        Newcomer.Start();
    }

    public static void End() => Array.ForEach([nameof(Bot), nameof(Newcomer)], name => Scenes.Find(name)?.Destroy());

    protected override void Started() => StartRoutine(Play());

    static IEnumerator Play()
    {
        var rest = new WaitForSeconds(Rest);
        while (true)
        {
            IsIdle = BattleHandler.IsOnRoad && !Overlay.IsAnyOpen;
            yield return rest;
            IsIdle = false;
            if (MainUIManager.IsNull() || CoverCamera.IsCoverOn() || TutorialManager.Instance.Asked != null || CloseBox())
            {
                continue;
            }
            if (BattleHandler.IsOnRoad && !Overlay.LeaveTopMost())
            {
                CallHelp();
                ChooseBosses();

                // A boss may have come at once.
                if (BattleHandler.IsOnRoad)
                {
                    yield return Grow();
                }
            }
        }
    }

    /// <summary>What there is to do, the first thing first: he uses what he has before he goes for more.</summary>
    static IEnumerator Grow() =>
        FindGear() is { } gear ? Dress(gear)
        : HasFriends ? MeetFriends()
        : IsMuscleTrainable || IsAwakeningReady ? Strengthen()
        : FindRelic() != null ? RaiseRelics()
        : FindMove() is { } move ? Train(move)
        : FindGift() is { } gift ? Take(gift)
        : FindFreeDraw() is { } free ? Draw(free, 0)
        : FindExchange() is { } exchange ? Exchange(exchange)
        : FindPaidDraw() is { } paid ? Draw(paid.Kind, paid.Count)
        : FindDungeon() is { } dungeon ? Fight(dungeon)
        : IsTimeFor(ref nextAdventure) ? Adventure()
        : !hasLittleTime && IsTimeFor(ref nextDuel) ? Duel()
        : !hasLittleTime && HasRaid ? Raid()
        : Enumerable.Empty<object>().GetEnumerator();

    static bool CloseBox()
    {
        switch (Scenes.Find<XemPp1Button>())
        {
            case XemPp2Button question:
                question.BtnNoPressed();
                return true;
            case { } message:
                message.BtnYesPressed();
                return true;
            default:
                return false;
        }
    }

    static IEnumerator CloseAll()
    {
        while (CloseBox() || (Overlay.IsAnyOpen && Overlay.LeaveTopMost()))
        {
            yield return new WaitForSeconds(OpeningTime);
        }
    }

    /// <summary>Waits for the end of a battle away from the road, with its result.</summary>
    static IEnumerator ComeHome(Func<bool> isReporting)
    {
        do
        {
            yield return new WaitForSeconds(Rest);
            if (!CloseBox())
            {
                Overlay.LeaveTopMost();
            }
        }
        while (!BattleHandler.IsOnRoad || isReporting() || BattleUIManager.Instance.IsDgResultOpen());
        yield return CloseAll();
    }

    /// <summary>Holds a button for a while. Like any player he can press nothing more until the server has answered.</summary>
    static IEnumerator Hold(Action press, Action release)
    {
        press();
        yield return new WaitForSeconds(HoldTime);
        release();
        while (CoverCamera.IsCoverOn())
        {
            yield return null;
        }
    }

    /// <summary>Presses a button by its name in the scene file; one that is dark or out of sight does nothing.</summary>
    static void Press(string name)
    {
        if (Scenes.Find(name)?.Get<Button>() is { IsUsable: true } button)
        {
            button.Click();
        }
    }

    static IEnumerable<T> Cards<T>()
        where T : ListCell =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<T>(withInactive: false)).Where(card => card.DataIndex >= 0);
}
