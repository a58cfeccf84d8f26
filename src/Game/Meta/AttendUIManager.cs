namespace SpiltInk;

/// <summary>The attendance board.</summary>
public class AttendUIManager : Singleton<AttendUIManager>
{
    public void Init()
    {
    }

    public void CheckNoticeAttendOpen()
    {
    }

    public void CheckAttendOpen()
    {
    }

    public void OpenAttend() => MainUIManager.NotOpenYet();

    public bool CheckBackBtn() => false;

    public bool IsOpenAttend() => false;

    public bool ActiveSelf() => false;

    public void SetUpdate()
    {
    }
}
