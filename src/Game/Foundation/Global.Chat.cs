namespace SpiltInk;

/// <summary>Lines of the chat, as rich text.</summary>
public static partial class Global
{
    public static string GetChatColor(int ipeerageid, bool bdark) => "";

    public static string GetChatMessage(string strmsg, string userid, string username, int peerageid, int irank, bool bdark) => "";

    public static string GetChatMessageSmall(string strmsg, string userid, string username, int peerageid, int irank) => "";

    public static string GetChatPromotePve(string strcode, string userid, string username, int peerageid, int irank, int idiff, int icnt, bool bdark) => "";

    public static string GetChatPromoted(string username, int peerageid, int irank, bool bdark) => "";

    public static string GetChatMessageFormat(string strmsg, int inum1, int inum2, int inum3) => "";

    public static string GetChatGmMessage(string strlocalizedmsg, bool bdark) => "";

    public static string GetChatNotice(string strlocalizedmsg, bool bdark) => "";
}
