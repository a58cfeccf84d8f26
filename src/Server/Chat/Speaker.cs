namespace SpiltInk.Server;

/// <summary>Who says something, as the server knows him: nobody speaks in another's name, or with a rank that isn't his.</summary>
internal sealed record Speaker(string Id, string Name, int Peerage, int Place)
{
    public static Speaker Of(Transaction work, cPlay player) =>
        new(player.playerID, player.playerName, player.peerage, Boards.PlaceOf(work, eRankType.BattlePower, 0, player.playerID));

    /// <summary>A player's words in a single line, whatever he typed; null when there is nothing to pass on.</summary>
    public static string? LineOf(string text)
    {
        var line = string.Concat(text.Select(letter => char.IsControl(letter) ? ' ' : letter));
        return line.Length > cChatMessage.LongestText || string.IsNullOrWhiteSpace(line) ? null : line;
    }

    public ChatLine Say(string channel, cChatMessage message)
    {
        (message.peerageId, message.rank) = (Peerage, Place);
        return new ChatLine { channel = channel, senderId = Id, senderName = Name, message = message };
    }
}
