/*
 * Builds the screens of the adventures from a chain of timed steps. WithAdventures opens the list,
 * waits for the answer, writes sample progress into the first adventure and then runs the next
 * step. OpenAdventure uses it to open that adventure's details, and the screens for help, rewards,
 * battle and result start their own timer beside it. That timer is not linked to the first, so its
 * delay has to stay longer than Answered.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Adventures.</summary>
static partial class GameScreens
{
    static ThemeDgManager Adventures => ThemeDgManager.Instance;

    /// <summary>
    /// Help, rewards and battle follow 1.4 seconds after the opening, from 0.8 + 0.6, so the
    /// details have been open for 0.6 seconds. The empty list is loaded in the next step and not
    /// earlier, because WithAdventures first needs a play at index 0.
    /// </summary>
    static GameScreen[] Themes() =>
    [
        new("adventures", Ground.FarRoad, 1.6f, () => WithAdventures(() => { })),
        new("adventures-none", Ground.FarRoad, 1.6f, () => WithAdventures(() => DataHandler.LoadThemeDg([], []))),
        new("adventure", Ground.FarRoad, 2.5f, OpenAdventure),
        new("adventure-spent", Ground.FarRoad, 2.5f, () => WithAdventures(() => { DataHandler.ThemeDgPlays[0].join = 0; OpenFirst(); })),
        new("adventure-help", Ground.FarRoad, 2.5f, () => { OpenAdventure(); In(Answered + 0.6f, Adventures.OpenHelp); }),
        new("adventure-rewards", Ground.FarRoad, 2.5f, () => { OpenAdventure(); In(Answered + 0.6f, Adventures.OpenReward); }),
        new("adventure-battle", Ground.FarRoad, 8.5f, () => { OpenAdventure(); In(Answered + 0.6f, Adventures.BtnThemeDgTry); }),
        new("adventure-won", Ground.FarRoad, 4.2f, () => EndAdventure(isWon: true)),
        new("adventure-lost", Ground.FarRoad, 5.2f, () => EndAdventure(isWon: false)),
    ];

    /// <summary>The player has come far in it, and has taken some rewards.</summary>
    static void WithAdventures(Action next)
    {
        Adventures.OpenList();
        In(Answered, () =>
        {
            var play = DataHandler.ThemeDgPlays[0];
            (play.point, play.clearDiff) = (1240, 7);
            // Marks the first nine rewards as taken and throws if there are fewer.
            Array.Fill(play.rewardGet!, true, 0, 9);
            // The news goes out after the changes and before the next step, so that listeners read
            // the new progress.
            News.Tell(Topic.Themes);
            next();
        });
    }

    static void OpenFirst() => Adventures.OpenThemeDgDetail(DataHandler.ThemeDgs[0].id);

    static void OpenAdventure() => WithAdventures(OpenFirst);

    static void EndAdventure(bool isWon)
    {
        OpenAdventure();
        In(Answered + 0.6f, () =>
        {
            // The battle view comes back before End sets the kind of battle and the result opens
            // over it.
            Main.ShowBattle();
            End(BattleType.ThemeDg, () => Adventures.FinishBattle(isWon));
        });
    }
}
