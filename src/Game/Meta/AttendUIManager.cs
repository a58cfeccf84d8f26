namespace SpiltInk;

/// <summary>The attendance board.</summary>
public class AttendUIManager : Singleton<AttendUIManager>
{
    public void Init()
    {
    }

    public void CheckNoticeAttendOpen() => CheckAttendOpen();

    /// <summary>A new day's board stands before the offline reward; as long as there is none, nothing waits for it.</summary>
    public void CheckAttendOpen()
    {
        SingleManager.B_AttendShow = false;
        OfflineManager.Present?.CheckOfflineOpen();
    }

    public void OpenAttend() => MainUIManager.NotOpenYet();

    public void SetUpdate()
    {
    }
}
