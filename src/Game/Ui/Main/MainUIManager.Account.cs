using System.Collections;

namespace SpiltInk;

/// <summary>Notices, the restart, and what the account's operations cover the screen with.</summary>
public partial class MainUIManager
{
    /// <summary>Kinds of news that the platform may have, shown from the last to the first.</summary>
    const int NoticeTypes = 10;

    const int FramesForNotice = 3;

    /// <summary>Seconds that a restart waits at most for what the server hasn't heard yet.</summary>
    const float LongestWait = 30;

    bool bOpenNotice;

    /// <summary>Nothing asks for the player, neither a screen nor a box nor news, open or about to open: what comes by itself may come.</summary>
    public bool IsRoadQuiet => BattleHandler.IsOnRoad && !AnyUIOpenCheck() && !IsBoxHeld() && !bOpenNotice && !CoverCamera.IsCoverOn();

    public void ShowNoticeType(int itype)
    {
        if (!bOpenNotice)
        {
            Service.Platform.ShowNews(itype);
        }
    }

    public void ShowNotice()
    {
        if (!bOpenNotice)
        {
            bOpenNotice = true;
            StartRoutine(ShowNotices());
        }
    }

    /// <summary>Leads a player who was away for long back to the start.</summary>
    public void GoToRestartScene()
    {
        if (!CoverCamera.IsCoverOn())
        {
            CoverCamera.CoverHold();
            StartRoutine(Restart());
        }
    }

    public void Login() => Ask(SingleManager.Instance.LoginAuto);

    public void Logout()
    {
        if (SvConnectManager.Instance.MayBegin())
        {
            Ask(SingleManager.Instance.LogoutAuto);
        }
    }

    public void DeleteMember() => Ask(SingleManager.Instance.DeleteMember);

    public void LoginSuccFail() => CoverCamera.ReleaseForAnswer();

    public void LogoutSucc() => CoverCamera.ReleaseForAnswer();

    public void LogoutFail() => CoverCamera.ReleaseForAnswer();

    public void DeleteMemberSucc() => CoverCamera.ReleaseForAnswer();

    public void DeleteMemberFail() => CoverCamera.ReleaseForAnswer();

    /// <summary>The cover stays until the platform answers.</summary>
    static void Ask(Action request)
    {
        CoverCamera.HoldForAnswer();
        request();
    }

    IEnumerator ShowNotices()
    {
        for (var type = NoticeTypes; type > 0; type--)
        {
            Service.Platform.ShowNews(type);
            for (var frame = 0; frame < FramesForNotice; frame++)
            {
                yield return null;
            }
        }
        yield return null;
        yield return null;
        bOpenNotice = false;
    }

    static IEnumerator Restart()
    {
        yield return null;
        Time.Scale = 0;
        yield return null;
        for (var end = Time.UnscaledNow + LongestWait; !SvConnectManager.Instance.IsSettled && Time.UnscaledNow < end;)
        {
            // Bosses beaten on a train would be lost at home.
            yield return null;
        }
        Scenes.Load("RestartScene");
    }
}
