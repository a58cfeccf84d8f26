namespace SpiltInk;

/// <summary>The clock that ticks every second, and the jobs that hang on it.</summary>
public partial class SingleManager
{
    const int MinuteJob = 60;
    const int SaveJob = 300;

    bool bPause;
    bool bNotAdsPause = true;
    int iTimeCount;
    int iMinCount;
    float fTick;
    bool isDiskTold;

    /// <summary>Lets the clock tick again, from a whole second.</summary>
    public void PauseOff() => (bPause, fTick) = (false, 0);

    /// <summary>Holds the periodic jobs while a video plays.</summary>
    public void SetAdsPause(bool paused) => bNotAdsPause = !paused;

    protected override void EveryFrame()
    {
        if (bPause)
        {
            return;
        }
        fTick += Time.UnscaledDelta;
        if (fTick >= 1)
        {
            var seconds = (int)fTick;
            fTick -= seconds;
            Tick(seconds);
        }
    }

    /// <summary>Jobs that fall due while a video plays or outside the game scene are left out, not made up for.</summary>
    void Tick(int seconds)
    {
        TimeUtils.AddNowSec(seconds);
        iTimeCount += seconds;
        iMinCount += seconds;
        CheckDisk();
        if (IsJobTime)
        {
            News.Tell(Topic.Second);
        }
        if (iMinCount >= MinuteJob)
        {
            iMinCount = 0;
            if (IsJobTime)
            {
                DoMinuteJob();
            }
        }
        if (iTimeCount >= SaveJob)
        {
            iTimeCount = 0;
            if (IsJobTime)
            {
                CheckAppStatus();
                CheckSaveData();
            }
        }
    }

    bool IsJobTime => bNotAdsPause && B_PLAY;

    /// <summary>Tries again what the disk didn't take, and says once that it doesn't.</summary>
    void CheckDisk()
    {
        var isGood = Storage.Saves.TryWriteAll();
        var canTell = MainUIManager.Present != null || IntroUIManager.Present != null;
        if (!isGood && !isDiskTold && canTell)
        {
            OpenPopup1ButtonOnce(LocalizationText.GetText("error_fulldisk"), LocalizationText.GetText(Global.STR_OK));
        }
        isDiskTold = !isGood && (isDiskTold || canTell);
    }

    static void DoMinuteJob()
    {
        DataHandler.AddPlayRecord(eCondition.PlayTime, 1);
        DataHandler.SavePlayRecord();
        DataHandler.SavePlayData();
        News.Tell(Topic.Minute);
    }
}
