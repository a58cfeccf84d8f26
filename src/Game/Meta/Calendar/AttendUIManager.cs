using System.Collections;

namespace SpiltInk;

/// <summary>The calendar: a little door for each day of the cycle. The server has paid the day already; here the player learns of it.</summary>
public class AttendUIManager : Singleton<AttendUIManager>
{
    /// <summary>The news that the player was shown last without asking.</summary>
    const string ReadNewsKey = "newsread";

    [Scene] readonly Overlay goPnAttend = null!;
    [Scene] readonly AttendItem[] attendItems = [];
    [Scene] readonly Text txtAttendDay = null!;
    [Scene] readonly GoodsSimpleItem goodsToday = null!;

    bool isOpening;

    /// <summary>Shows what is new, and the calendar of a new day.</summary>
    public void CheckNoticeAttendOpen()
    {
        if (TutorialManager.IsAttendAvail() && !Storage.Saves.Get(Global.SAVE_Notice, false))
        {
            Storage.Saves.Set(Global.SAVE_Notice, true);
            ShowUnreadNews();
        }
        CheckAttendOpen();
    }

    /// <summary>Opens the calendar when a new day's door has not been seen. The reward of an absence waits behind it.</summary>
    public void CheckAttendOpen()
    {
        if (SingleManager.B_AttendShow && TutorialManager.IsAttendAvail() && !isOpening)
        {
            isOpening = true;
            StartRoutine(OpenOnQuietRoad());
        }
    }

    public void OpenAttend() => goPnAttend.Open();

    public void CloseAttend() => goPnAttend.Close();

    public bool IsOpenAttend() => goPnAttend.IsOpen;

    /// <summary>Marks the days of the cycle that have come. The stamp of a day that has just begun falls before the player's eyes.</summary>
    public void UpdateAttendList()
    {
        var isNew = SingleManager.B_AttendShow;
        SingleManager.B_AttendShow = false;
        var day = DataHandler.PlayAttend.day;
        for (var i = 0; i < attendItems.Length; i++)
        {
            attendItems[i].SetData(DataHandler.GetAttendByIndex(i), i < day, isToday: i + 1 == day);
        }
        txtAttendDay.Value = FormatString.Text("intro_attend_03", day);
        goodsToday.SetGoods(DataHandler.GetAttend(day) is { } today ? new cGoods(today.rewardType, today.rewardValue) : null);
        if (isNew && attendItems.At(day - 1) is { } door)
        {
            door.ShowGet();
        }
    }

    /// <summary>However the calendar goes, also by a boss who comes, the reward of an absence follows.</summary>
    public void OfferAbsence() => OfflineManager.Present?.CheckOfflineOpen();

    static void ShowUnreadNews()
    {
        var news = Service.Platform.News;
        if (news != Storage.Saves.Get(ReadNewsKey, ""))
        {
            Storage.Saves.Set(ReadNewsKey, news);
            MainUIManager.Instance.ShowNotice();
        }
    }

    IEnumerator OpenOnQuietRoad()
    {
        // The player sees the road first.
        yield return YieldInstructionCache.WaitForSeconds(0.5f);
        while (!MainUIManager.Instance.IsRoadQuiet)
        {
            yield return null;
        }
        isOpening = false;
        if (SingleManager.B_AttendShow)
        {
            goPnAttend.OpenUnasked();
        }
    }
}
