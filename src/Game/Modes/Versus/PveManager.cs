namespace SpiltInk;

/// <summary>The raid: lobby, room and fight together with other players.</summary>
public class PveManager : Singleton<PveManager>
{
    public void Init()
    {
    }

    public virtual void OpenMain() => MainUIManager.NotOpenYet();

    /// <summary>Shows the lobby again after another screen.</summary>
    public void ShowMain()
    {
    }

    public void CloseMain()
    {
    }

    public bool CheckBackBtnBattle() => false;

    public bool IsOpenPveMain() => false;

    public void OnBadge()
    {
    }

    public void CheckPriceButton()
    {
    }

    public void CheckApplicationPause(bool bpause)
    {
    }

    /// <summary>Tells the room where the player's hero stands; false when there is no room to tell.</summary>
    public bool UpdateCharPosition(Vector3 v3worldpos) => false;

    public void SetRoomTime(int itime)
    {
    }

    public void AppendPveChat(string strtext)
    {
    }

    public void ResetChatMessagePve()
    {
    }

    public void AutoFillCode(string code)
    {
    }
}
