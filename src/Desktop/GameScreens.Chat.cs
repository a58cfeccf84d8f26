using XemDataFormat;

namespace SpiltInk.Desktop;

/// <content>A chat in which somebody has talked.</content>
static partial class GameScreens
{
    static readonly (string Name, int Rank, int Place, string Message)[] Talk =
    [
        ("Quill11074", 4, 0, "Hello from the meadow!"),
        ("Mirabella", 12, 231, "Who takes the toad in 1-8? He has jumped on my hat!"),
        ("Бубликс", 17, 58, "Ударьте его два раза, потом ещё раз. И не забудьте про бурю: она заряжается, пока вы спите."),
        ("모모", 22, 12, "안녕하세요! 오늘도 힘내요"),
        ("Inkpaw", 26, 4, "Thanks, <b>that</b> worked :)"),
        ("ゆき", 30, 1, "ボスはあとひとつ！"),
    ];

    static void OpenChat() => OpenChat(_ => { });

    static void OpenChat(Action<ChatUIManager> open)
    {
        var chat = ChatUIManager.Instance;
        foreach (var (name, rank, place, message) in Talk)
        {
            chat.AppendChatSmall(Global.GetChatMessageSmall(message, name, name, IdPreset.Peerage + rank, place));
            chat.AppendChat(Global.GetChatMessage(message, name, name, IdPreset.Peerage + rank, place, true));
        }
        chat.BtnMainChatOpen();
        open(chat);
    }

    static void ShowBlocked(ChatUIManager chat)
    {
        foreach (var (name, _, _, _) in Talk)
        {
            ChatManager.Instance.BlockUser(name, name);
        }
        chat.BtnBlockListOpen();
    }
}
