namespace SpiltInk.Server;

/// <summary>A mail to be sent: its texts are keys or plain texts, and it brings one reward or none.</summary>
internal sealed record Letter(string Header, string Title, int RewardType = 0, BigInteger RewardValue = default, int Days = 30);

/// <summary>The players' mailboxes.</summary>
internal static class Mails
{
    public static void Send(Transaction work, string player, Letter letter, DateTime now) => work.Run($"""
        insert into mail (player, header, title, reward_type, reward_value, expires_at)
        values ({player}, {letter.Header}, {letter.Title}, {letter.RewardType}, {Twin.Write(letter.RewardValue)}, {now.AddDays(letter.Days)})
        """);

    /// <summary>Number of mails that wait for the player.</summary>
    public static int Count(Transaction work, string player, DateTime now) =>
        (int)work.Number($"select count(*) from mail where player = {player} and expires_at > {now}");
}
