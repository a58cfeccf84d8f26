using System.Security.Cryptography;
using System.Text;

namespace SpiltInk.Server;

/// <summary>A coupon: what it brings, on which days of the game, and to how many players.</summary>
public sealed record Coupon(string Code, dItemCount[] Rewards, DateTime FirstDay, DateTime LastDay, int Uses);

/// <summary>The coupons. Only hashes of their codes are kept.</summary>
internal static class Coupons
{
    const int IdLength = 8;
    const int MailDays = 365;

    public static void Add(Transaction work, Coupon coupon)
    {
        var hash = Hash(coupon.Code);
        work.Run($"""
            insert or replace into coupon (id, hash, first_day, last_day, uses_left, rewards)
            values ({Id(hash)}, {hash}, {coupon.FirstDay}, {coupon.LastDay}, {coupon.Uses}, {RecordJson.Write(coupon.Rewards)})
            """);
    }

    /// <summary>True while any coupon can be redeemed.</summary>
    public static bool IsAnyOpen(Transaction work, DateTime now)
    {
        var today = GameDay.Of(now);
        return work.Number($"select exists (select 1 from coupon where first_day <= {today} and last_day >= {today} and uses_left > 0)") == 1;
    }

    /// <summary>Sends the rewards, once to each player.</summary>
    public static void Redeem(Transaction work, string player, string code, DateTime now)
    {
        var hash = Hash(code);
        var today = GameDay.Of(now);
        var coupon = work.First(
            $"select hash, rewards from coupon where id = {Id(hash)} and first_day <= {today} and last_day >= {today} and uses_left > 0",
            row => new Kept(row.GetFieldValue<byte[]>(0), row.GetFieldValue<byte[]>(1)));
        var isGenuine = coupon != null && CryptographicOperations.FixedTimeEquals(coupon.Hash, hash);
        Refusal.Unless(isGenuine && work.Run($"insert or ignore into coupon_use values ({Id(hash)}, {player})") == 1,
            (eErrorCode)PlatformCode.CouponRefused, "no such coupon for this player");
        work.Run($"update coupon set uses_left = uses_left - 1 where id = {Id(hash)}");
        foreach (var reward in RecordJson.Read<dItemCount[]>(coupon!.Rewards)!)
        {
            Mails.Send(work, player, new Letter("mail_header_coupon", "mail_title_coupon", reward.rewardType, reward.rewardValue, MailDays), now);
        }
    }

    static string Id(byte[] hash) => Convert.ToHexString(hash, 0, IdLength);

    /// <summary>Upper and lower case and blanks make no difference.</summary>
    static byte[] Hash(string code) =>
        SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(code.Where(letter => !char.IsWhiteSpace(letter))).ToUpperInvariant()));

    sealed record Kept(byte[] Hash, byte[] Rewards);
}
