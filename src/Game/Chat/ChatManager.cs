namespace SpiltInk;

/// <summary>The link to the chat.</summary>
public class ChatManager : Singleton<ChatManager>
{
    public void UpdateNickname()
    {
    }

    public bool IsConnected(eChatChannel channel) => false;

    public void SendChatMessage(eChatChannel channel, string text)
    {
    }

    public void ConnectChannelPve()
    {
    }

    public void DisconnectChannelPve()
    {
    }

    public void PromotePveCode(string code, int level, int count)
    {
    }

    public bool IsBlockedUser(string id) => false;
}
