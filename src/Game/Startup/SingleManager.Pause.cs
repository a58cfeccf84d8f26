using System.Collections;
using System.Diagnostics;

namespace SpiltInk;

/// <summary>The program goes away, comes back, and ends.</summary>
public partial class SingleManager
{
    const int FramesToEnd = 5;
    const float PauseOffDelay = 0.2f;

    /// <summary>Seconds for which a closed window may stay for the server's sake.</summary>
    const double LongestFarewell = 1;

    /// <summary>Minimised, asleep or about to close: whatever comes, what was earned is kept.</summary>
    protected override void Paused(bool paused)
    {
        if (paused)
        {
            GoAway();
        }
        else
        {
            ComeBack();
        }
    }

    void GoAway()
    {
        CancelCalls(PauseOff);
        bPause = true;
        TimeUtils.SaveDeviceTime();
        if (B_PLAY)
        {
            DataHandler.SavePlayRecord();
            DataHandler.SavePlayGoods();
            DataHandler.SavePlayData();
        }
    }

    void ComeBack()
    {
        B_CheckTime = B_PLAY;
        var away = TimeUtils.ReCalcNow();
        if (!B_PLAY)
        {
            PauseOff();
            return;
        }
        if (MainUIManager.Present is { } screen && away is <= Global.RestartCheckMin or >= Global.RestartCheckMax)
        {
            OfflineManager.RememberAbsence(DataHandler.PlayData.lastTime);
            OpenPopup1Button(LocalizationText.GetText("msg_gointro"), LocalizationText.GetText(Global.STR_OK), screen.GoToRestartScene);
            return;
        }
        News.Tell(Topic.Second);
        News.Tell(Topic.Minute);
        B_CheckTime = false;
        CheckAttendRefresh();
        CallIn(PauseOffDelay, PauseOff);
    }

    /// <summary>Ends the program; its records are saved when the window goes.</summary>
    public static void GameFinishOnly()
    {
        CoverCamera.CoverHold();
        Instance.StartRoutine(GameFinish());
    }

    public static void GameFinishWithSave() => GameFinishOnly();

    static IEnumerator GameFinish()
    {
        for (var i = 0; i < FramesToEnd; i++)
        {
            yield return null;
        }
        Engine.Quit();
    }

    /// <summary>What stands on the button for <see cref="GameUpdate"/>.</summary>
    public static string UpdateText => LocalizationText.GetText(HasStorePage ? "all_update" : "all_quitdo");

    static bool HasStorePage => Device.IsPage(LocalizationText.GetText("update_google"));

    /// <summary>Sends the player to the game's page in the store; a game that has none can only end.</summary>
    public static void GameUpdate()
    {
        if (!HasStorePage)
        {
            GameFinishOnly();
            return;
        }

        // The cover keeps a second press away, but a player who comes back from the page must find the button alive.
        CoverCamera.CoverHold();
        Instance.CallIn(1, CoverCamera.CoverRelease);
        Device.OpenPage(LocalizationText.GetText("update_google"));
    }

    /// <summary>
    /// The player may go on with another device, which knows only what the server does: it gets a last save. The queue
    /// works on meanwhile, in frames in which no time passes. An absence is paid from the last save on: while one is still
    /// to be reckoned, a new save would take it from him there.
    /// </summary>
    public static void SaveAtEnd()
    {
        if (!B_PLAY || SvConnectManager.Instance.StopConnect || OfflineManager.HasAbsence)
        {
            return;
        }
        if (OfflineManager.Present is { biGoldGet.IsZero: false } due)
        {
            // Only this device knows of it.
            due.GetNormalReward();
        }
        SendSave(static (_, _) => { }, static (_, _) => { });
        for (var clock = Stopwatch.StartNew(); !SvConnectManager.Instance.IsSettled && clock.Elapsed.TotalSeconds < LongestFarewell;)
        {
            Engine.Step(0);
            Thread.Sleep(5);
        }
    }

    public void onAppClose()
    {
        Log.Info("the platform closes the game");
        GameFinishOnly();
    }
}
