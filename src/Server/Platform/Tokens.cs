using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace SpiltInk.Server;

/// <summary>Access tokens. Their first part finds them, and only a hash of the whole is kept. They are good until they are ended.</summary>
internal static class Tokens
{
    const int IdLength = 16;
    const int Bytes = 36;

    /// <summary>Each start of the game takes a new one, and only the latest can still be in use.</summary>
    const int MostKept = 100;

    public static string Make(Transaction work, string account)
    {
        // They begin with the time, so that the oldest ones go first.
        var token = $"~{DateTimeOffset.UtcNow.ToUnixTimeMilliseconds():x}{Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(Bytes))}";
        work.Run($"delete from token where account = {account} and id not in (select id from token where account = {account} order by id desc limit {MostKept - 1})");
        work.Run($"insert into token (id, hash, account) values ({token[..IdLength]}, {Hash(token)}, {account})");
        return token;
    }

    /// <summary>The account that the token was given to; refuses an unknown or an ended one.</summary>
    public static string Check(Transaction work, string token)
    {
        var found = token.Length > IdLength
            ? work.First($"select hash, account, ended from token where id = {token[..IdLength]}",
                row => new Kept(row.GetFieldValue<byte[]>(0), row.GetString(1), row.GetBoolean(2)))
            : null;
        var isGenuine = found != null && CryptographicOperations.FixedTimeEquals(found.Hash, Hash(token));
        Refusal.Unless(isGenuine, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN, "unknown token");
        Refusal.Unless(!found!.IsEnded, eErrorCode.FORBIDDEN_ACCESS_TOKEN, "ended token");
        return found.Account;
    }

    public static void End(Transaction work, string token)
    {
        work.Run($"update token set ended = 1 where id = {token[..IdLength]}");
        work.ChangeAccess(work.First($"select account from token where id = {token[..IdLength]}", row => row.GetString(0)));
    }

    static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));

    sealed record Kept(byte[] Hash, string Account, bool IsEnded);
}
