namespace SpiltInk.Server;

/// <summary>A mail to be sent: its texts are keys or plain texts, and it brings one reward or none.</summary>
internal sealed record Letter(string Header, string Title, int RewardType = 0, BigInteger RewardValue = default, int Days = 30);

/// <summary>The players' mailboxes.</summary>
internal static class Mails
{
    public static void Send(Transaction work, string player, Letter letter, DateTime now) => work.Run($"""
        insert into mail (player, header, title, reward_type, reward_value, expires_at)
        values ({player}, {letter.Header}, {letter.Title}, {letter.RewardType}, {Twin.Write(letter.RewardValue)}, {KnownTime.Latest(work, now).AddDays(letter.Days)})
        """);

    /// <summary>The player's mails that have not been opened, the latest first; some may have expired.</summary>
    public static List<dMail> Of(Transaction work, string player) => work.All(
        $"select id, header, title, reward_type, reward_value, expires_at from mail where player = {player} order by id desc",
        row => new dMail
        {
            id = row.GetInt64(0).ToString(CultureInfo.InvariantCulture),
            header = row.GetString(1),
            title = row.GetString(2),
            rewardType = (eGoods)row.GetInt32(3),
            rewardValue = BigInteger.Parse(row.GetString(4), CultureInfo.InvariantCulture),
            expiredAt = new DateTime(row.GetInt64(5), DateTimeKind.Utc),
        });

    /// <summary>Whether a mail with that id was once sent to somebody, and has left his box. No id is used twice.</summary>
    public static bool IsGone(Transaction work, string id) =>
        long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0
        && work.Number($"select count(*) from sqlite_sequence where name = 'mail' and seq >= {number}") == 1
        && work.Number($"select count(*) from mail where id = {number}") == 0;

    public static void Remove(Transaction work, dMail mail) =>
        work.Run($"delete from mail where id = {long.Parse(mail.id, CultureInfo.InvariantCulture)}");

    /// <summary>Number of mails that wait for the player.</summary>
    public static int Count(Transaction work, string player, DateTime now) =>
        (int)work.Number($"select count(*) from mail where player = {player} and expires_at > {now}");
}
