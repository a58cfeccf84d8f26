/*
 * Builds the chat's lines by filling localized texts with a message, a name, a rank and a peerage.
 * Lines from players go the same way: the words are filtered first, then wrapped into a link where
 * the line can be tapped, and the text's key is chosen by whether the rank is worth showing. The
 * dark window changes the name's colour, and for promotions and official messages the text's key
 * as well. Nothing is stored between calls.
 */
namespace SpiltInk;

/// <summary>Lines of the chat, as rich text. Players' words lose their power over it first.</summary>
public static partial class Global
{
    const int LongestPreview = 50;

    /// <summary>What a tapped line says of itself: a message or an invitation to a raid room.</summary>
    const int MessageLink = 0;
    /// <summary>
    /// This number travels inside the link, so whatever reads a tapped line has to know the same
    /// values.
    /// </summary>
    const int RaidLink = 1;

    /// <summary>Colours of names from a rank on: on the dark window of the main channel, and on the others.</summary>
    static readonly (int From, string Main, string Other)[] ChatColors =
    [
        (30, "#D74C4CFF", "#8B1212FF"),
        (28, "#D259E6FF", "#8A128BFF"),
        (25, "#FFF284FF", "#7E6502FF"),
        (21, "#8271FFFF", "#4313B0FF"),
        (16, "#4F9CD5FF", "#0B5B98FF"),
        (10, "#A5E95BFF", "#31620AFF"),
        (int.MinValue, "#EDEDEDFF", "#1D1D1DFF"),
    ];

    public static string GetChatColor(int ipeerageid, bool bdark)
    {
        // The first match wins, so the table must run from the highest From to the lowest. An id
        // 26 above IdPreset.Peerage fails 30 and 28 and takes the row of 25. The last row's
        // int.MinValue matches the rest; without it, Find would give a row of null colours.
        var color = Array.Find(ChatColors, color => ipeerageid - IdPreset.Peerage >= color.From);
        return bdark ? color.Main : color.Other;
    }

    public static string GetChatMessage(string strmsg, string userid, string username, int peerageid, int irank, bool bdark)
    {
        // Filtered before use, because both words go into the link and into the visible line.
        var (message, name) = (BanWordFilter.FilterSpChar(strmsg), BanWordFilter.FilterSpChar(username));
        var link = Link(MessageLink, userid, name, message);
        var (peerage, color) = (DataHandler.GetPeerageName(peerageid), GetChatColor(peerageid, bdark));
        // The rank pushes the peerage and colour one place on, so the placeholders of the two
        // texts are numbered differently.
        return IsRanked(irank)
            ? FormatString.Text("chat_msgr", link, message, name, irank, peerage, color)
            : FormatString.Text("chat_msgs", link, message, name, peerage, color);
    }

    public static string GetChatMessageSmall(string strmsg, string userid, string username, int peerageid, int irank)
    {
        var (message, name) = (BanWordFilter.FilterSpChar(strmsg), BanWordFilter.FilterSpChar(username));
        var peerage = DataHandler.GetPeerageName(peerageid);
        var line = IsRanked(irank)
            ? FormatString.Text("chat_msgmainr", message, name, irank, peerage)
            : FormatString.Text("chat_msgmains", message, name, peerage);
        // The cut is made on the finished line, so name, rank and peerage use up the length as
        // well as the message.
        return FormatString.CutEllipsis(line, LongestPreview);
    }

    public static string GetChatPromotePve(string strcode, string userid, string username, int peerageid, int irank, int idiff, int icnt, bool bdark)
    {
        var (code, name) = (BanWordFilter.FilterSpChar(strcode), BanWordFilter.FilterSpChar(username));
        var link = Link(RaidLink, userid, name, code);
        var (peerage, color) = (DataHandler.GetPeerageName(peerageid), GetChatColor(peerageid, bdark));
        // The difficulty serves twice: as the level shown and as the key to the raid's boss.
        var boss = $"[Lv {idiff}] {DataHandler.GetMonsterName(DataHandler.GetRaidBoss(idiff))}";
        var most = DataHandler.Const.joinUserMax;
        return IsRanked(irank)
            ? FormatString.Text("chat_raidpromotionr", link, code, name, irank, peerage, color, boss, icnt, most)
            : FormatString.Text("chat_raidpromotions", link, code, name, peerage, color, boss, icnt, most);
    }

    public static string GetChatPromoted(string username, int peerageid, int irank, bool bdark)
    {
        var name = BanWordFilter.FilterSpChar(username);
        var (peerage, color) = (DataHandler.GetPeerageName(peerageid), GetChatColor(peerageid, bdark));
        // Here the window picks the text as well as the colour, which makes four keys in all.
        return IsRanked(irank)
            ? FormatString.Text(bdark ? "chat_promotedrmain" : "chat_promotedr", name, irank, peerage, color)
            : FormatString.Text(bdark ? "chat_promotedsmain" : "chat_promoteds", name, peerage, color);
    }

    /// <summary>
    /// Despite its name, strmsg is the key of a text, which the three numbers fill.
    /// </summary>
    public static string GetChatMessageFormat(string strmsg, int inum1, int inum2, int inum3) => FormatString.Text(strmsg, inum1, inum2, inum3);

    public static string GetChatGmMessage(string strlocalizedmsg, bool bdark) => FormatString.Text(bdark ? "chat_msggmmain" : "chat_msggm", strlocalizedmsg);

    public static string GetChatNotice(string strlocalizedmsg, bool bdark) => FormatString.Text(bdark ? "chat_msgnoticemain" : "chat_msgnotice", strlocalizedmsg);

    /// <summary>What the chat window splits again when the line is tapped.</summary>
    static string Link(int kind, string userid, string name, string payload) =>
        BanWordFilter.FilterSpChar(FormatString.CombineAllWithSharp(kind, userid, name, payload));

    /// <summary>
    /// A rank of 0, a negative one or one from 10000 on counts as unranked and is left out of the
    /// line.
    /// </summary>
    static bool IsRanked(int rank) => rank is >= 1 and <= 9999;
}
