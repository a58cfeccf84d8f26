/*
 * Builds the screens that show a new player's guide and the later lessons. In Guide, LeadTo sets
 * the stage, the mission quest and the tutorial step, and then runs an optional action that opens
 * a panel or charges the boss. In Lessons, Teach clears the saved flag of a lesson and then runs
 * what starts it. The work sits in lambdas, so building the lists touches no game state; that
 * changes only when a screen opens.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>What the guide asks of a new player. Each picture takes him back to one of its steps.</summary>
static partial class GameScreens
{
    static IEnumerable<GameScreen> Guide() =>
    [
        new("guide-begin", Ground.Road, 1, () => LeadTo(0, 0, 0)),
        new("guide-reward", Ground.Road, 1, () => LeadTo(4, 1, 0)),
        new("guide-train", Ground.Road, 1, () => LeadTo(2, 1, 0)),
        new("guide-card", Ground.Road, 2.5f, () => LeadTo(2, 1, 0, () => Main.ReinforceOnOff(true))),
        new("guide-boss", Ground.Road, 1, () => LeadTo(6, 3, 0, ChargeBoss)),
        new("guide-switch", Ground.Road, 1, () => LeadTo(8, 4, 1)),
        new("guide-draw", Ground.Road, 1.5f, () => LeadTo(11, 5, 2, () => Main.GachaOnOff(true))),
        new("guide-wear", Ground.Road, 2.5f, () => LeadTo(14, 6, 2, WearNew)),
        new("guide-costumes", Ground.Road, 1, () => LeadTo(20, 8, 4)),
    ];

    /// <summary>
    /// The stage he stands on is one past the last cleared: with cleared = 4, as for the costumes,
    /// GoToStage gets 5 and 4.
    /// </summary>
    static void LeadTo(int step, int missions, int cleared, Action? open = null)
    {
        Screen.OffAutoBattle();
        DataHandler.GoToStage(1, cleared + 1, 1, cleared);
        DataHandler.SetPlayQuest(eQuestType.Mission, 0, eQuestRes.Continue, missions, 0);
        DataHandler.PlayData.tutorial = step;
        // Both choices are saved as off before the button calls below, so that those find false in
        // the save.
        foreach (var choice in new[] { Global.SAVE_AutoBattle, Global.SAVE_AutoBoss })
        {
            Storage.Saves.Set(choice, false);
        }
        Main.GachaBtnOnOff();
        Main.AutoBattleBtnOnOff();
        Main.AutoBossChallengeBtnOnOff();
        // Comes last, so that the panel opens on the step set above. Without an action the road
        // itself is the picture.
        open?.Invoke();
    }

    static void WearNew()
    {
        // The weapon is added first, so that the panel already has it when it opens.
        DataHandler.AddWeapon([DrawRules.FirstDrawn]);
        Main.WeaponOnOff(true);
    }

    /// <summary>As if the tower had just opened.</summary>
    static void AnnounceTower()
    {
        // One past TutorialForce, and set before Arrive, which has to find the new step.
        DataHandler.PlayData.tutorial = TutorialManager.TutorialForce + 1;
        TutorialManager.Instance.Arrive();
    }

    static void ChargeBoss()
    {
        Screen.OffBossAutoToggle();
        // The loop relies on AddAutoBossCount to raise the count. If the count is 10 or more
        // already, nothing is added.
        while (Screen.iAutoBossCount < 10)
        {
            Screen.AddAutoBossCount();
        }
    }

    static IEnumerable<GameScreen> Lessons() =>
    [
        new("announcement", Ground.FarRoad, 1, AnnounceTower),
        new("storm-lesson", Ground.FarRoad, 1, () => Teach(Global.SAVE_TutoFever, TutorialManager.Instance.CheckFeverTuto)),
        new("merge-lesson", Ground.FarRoad, 2, () => Teach(Global.SAVE_TutoMerge, () => Main.WeaponOnOff(true))),
        new("friends-lesson", Ground.FarRoad, 1.5f, () => Teach(Global.SAVE_TutoComrade, () => Main.ComradeOnOff(true))),
        new("muscles-lesson", Ground.FarRoad, 2, () => Teach(Global.SAVE_TutoMuscleRein, OpenMuscles)),
        new("duels-lesson", Ground.FarRoad, 2, () => Teach(Global.SAVE_TutoPvp, () => PvpManager.Instance.OpenMain())),
        new("raid-lesson", Ground.FarRoad, 3, () => Teach(Global.SAVE_TutoRaid, () => PveManager.Instance.OpenMain())),
    ];

    static void OpenMuscles()
    {
        Main.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
    }

    static void Teach(string lesson, Action begin)
    {
        // Cleared before the start, so that a lesson which the save marks as seen can be shown
        // again.
        Storage.Saves.Set(lesson, false);
        begin();
    }
}
