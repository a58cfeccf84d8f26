namespace SpiltInk;

/// <summary>The tutorial.</summary>
public class TutorialManager : Singleton<TutorialManager>
{
    /// <summary>The last step: nothing is left to be shown.</summary>
    public const int TutorialMax = 31;

    public int nowTutoGrade { get; set; } = TutorialMax;

    /// <summary>The guide no longer needs the whole screen.</summary>
    public static bool IsAttendAvail() => DataHandler.PlayData.tutorial > 20;

    /// <summary>The fever's tutorial is running.</summary>
    public bool bFeverTutoIng { get; set; }

    /// <summary>The card that the first reinforcement taps.</summary>
    public OstrelReinforceItem? firstreinforce { get; set; }
    public GearCard? firstweaponreinforce { get; set; }

    /// <summary>What is unlocked when the game starts counts as known.</summary>
    public void Init()
    {
        if (DataHandler.IsOpenFeverBtn())
        {
            Storage.Saves.Set(Global.SAVE_TutoFever, true);
        }
    }

    public void BlackOff()
    {
    }

    public void StartTutorial(int grade)
    {
    }

    public void ClearTutorial(int clearnum)
    {
    }

    public void AutoCloseTuto()
    {
    }

    public void StartAdventureTuto()
    {
    }

    public void StartTowerTuto()
    {
    }

    public void StartComradeOpenTuto()
    {
    }

    public void StartGoldDgTuto()
    {
    }

    public void StartDiaDgTuto()
    {
    }

    public void StartAwakeOpenTuto()
    {
    }

    public void StartProteinDgTuto()
    {
    }

    public void StartPvpOpenTuto()
    {
    }

    public void StartRelicOpenTuto()
    {
    }

    public void StartRaidOpenTuto()
    {
    }

    public void CheckSoulDgTuto()
    {
    }

    public void CheckRelicDgTuto()
    {
    }

    /// <summary>Tells once of the fever, when it has been unlocked.</summary>
    public void CheckFeverTuto()
    {
        Storage.Saves.Set(Global.SAVE_TutoFever, true);
        MainUIManager.Instance.ShowFeverOpen();
    }

    public void NextFeverTuto(int num)
    {
    }

    public void CheckComradeTuto()
    {
    }

    public void CheckRaidTuto()
    {
    }

    public void CheckPvpTuto()
    {
    }

    /// <summary>Whoever has opened the tab knows of it.</summary>
    public void StartMuscleReinTuto() => Storage.Saves.Set(Global.SAVE_TutoMuscleRein, true);

    public void StartAwakeTuto() => Storage.Saves.Set(Global.SAVE_TutoAwake, true);
}
