namespace SpiltInk;

/// <summary>Lessons about things that open later: a few pages each, given once on a device.</summary>
public partial class TutorialManager
{
    /// <summary>Page of the storm's lesson: what is said while it rages.</summary>
    const int StormRages = 6;

    /// <summary>Seconds in which the last words can be read.</summary>
    const float ReadTime = 7;

    /// <summary>What is open when the game starts counts as known.</summary>
    static readonly (string Lesson, Func<bool> IsKnown)[] lessons =
    [
        (Global.SAVE_TutoMuscleRein, DataHandler.IsOpenAwakeMuscleRein),
        (Global.SAVE_TutoAwake, static () => DataHandler.IsEnterAreaStage(DataHandler.Const.awakeOpenArea, DataHandler.Const.awakeOpenStage)),
        (Global.SAVE_TutoSoulDG, static () => DataHandler.IsOpenDungeon(BattleType.SoulDg) && DataHandler.PlayData.tutorial > 28),
        (Global.SAVE_TutoComrade, DataHandler.IsOpenComradeBtn),
        (Global.SAVE_TutoRelicDG, static () => DataHandler.IsOpenDungeon(BattleType.RelicDg) && DataHandler.PlayData.tutorial > 29),
        (Global.SAVE_TutoRaid, DataHandler.IsOpenRaidBtn),
        (Global.SAVE_TutoPvp, DataHandler.IsOpenPvpBtn),
        (Global.SAVE_TutoFever, DataHandler.IsOpenFeverBtn),
        (Global.SAVE_TutoMerge, static () => DataHandler.PlayRecordTotal.composeWeapon + DataHandler.PlayRecordTotal.composeCostume > 0),
    ];

    /// <summary>The save of the lesson that is given now; empty on the guide's own way.</summary>
    string lesson = "";
    int page;

    /// <summary>The storm's lesson leads the hero.</summary>
    public bool bFeverTutoIng { get; set; }

    public void CheckFeverTuto() => Give(Global.SAVE_TutoFever);

    public void CheckComradeTuto() => Give(Global.SAVE_TutoComrade);

    public void CheckRaidTuto() => Give(Global.SAVE_TutoRaid);

    public void CheckPvpTuto() => Give(Global.SAVE_TutoPvp);

    /// <summary>The player sees a button that merges, and there is something to merge.</summary>
    public void CheckMergeTuto(SceneObject button)
    {
        if (nowTutoGrade > TutorialForce)
        {
            places[GuidePlace.MergeAll] = button;
            Give(Global.SAVE_TutoMerge);
        }
    }

    public void StartMuscleReinTuto() => Give(Global.SAVE_TutoMuscleRein);

    public void StartAwakeTuto() => Give(Global.SAVE_TutoAwake);

    /// <summary>From a page of the storm's lesson to the next one.</summary>
    public void NextFeverTuto(int num)
    {
        if (lesson == Global.SAVE_TutoFever)
        {
            page = num + 1;
            if (page == StormRages)
            {
                CallIn(ReadTime, FinishLesson);
            }
        }
    }

    /// <summary>One blow fells the grump and fills the gauge.</summary>
    public void CloseFeverTuto()
    {
        bFeverTutoIng = true;
        if (CreatureHandler.ost is { } hero)
        {
            CreatureHandler.TouchOstAttack();
            hero.FindTarget()?.Death(-1);
            hero.MaxFeverGauge();
        }
    }

    /// <summary>A page that only tells has been read.</summary>
    public void TurnPage()
    {
        page++;
        if (!Array.Exists(steps, step => step.Lesson == lesson && step.Steps.Contains(page)))
        {
            FinishLesson();
        }
    }

    /// <summary>Gives all lessons again, and the calendar's notice.</summary>
    public static void ResetTutorialLocal()
    {
        foreach (var save in lessons.Select(static entry => entry.Lesson).Append(Global.SAVE_Notice))
        {
            Storage.Saves.Set(save, false);
        }
    }

    void FinishLesson()
    {
        Storage.Saves.Set(lesson, true);
        (lesson, page, bFeverTutoIng) = ("", 0, false);
        ReinforceUIManager.Present?.LockMuscleReinforceUI();
        ReinforceUIManager.Present?.LockAwakenUI();
        BattleUIManager.Present?.RestoreBossAuto();
    }

    void KnowLessons()
    {
        foreach (var (save, isKnown) in lessons)
        {
            if (isKnown())
            {
                Storage.Saves.Set(save, true);
            }
        }
    }

    /// <summary>One lesson at a time. One whose screen has gone makes way for another.</summary>
    void Give(string save)
    {
        var isBusy = lesson.Length > 0 && (Asked != null || bFeverTutoIng);
        if (isReady && !isBusy && lesson != save && !Storage.Saves.Get(save, false) && Array.Exists(steps, step => step.Lesson == save))
        {
            (lesson, page) = (save, 0);
        }
    }
}
