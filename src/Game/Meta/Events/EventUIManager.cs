namespace SpiltInk;

/// <summary>Events.</summary>
public class EventUIManager : Singleton<EventUIManager>
{
    public void Init()
    {
    }

    public void UpdateEvent()
    {
    }

    public void OpenEvent() => MainUIManager.NotOpenYet();

    public void CloseEvent()
    {
    }

    /// <summary>Opens the list again when the screen being closed was opened from it.</summary>
    public bool CheckOpen() => false;
}
