using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>Accounts, the ways into them, and whether they are blocked.</summary>
internal static class Accounts
{
    /// <summary>Each way in takes its name from all others, and the ways are read as a whole.</summary>
    const int MostWays = 100;

    /// <summary>The account that the key opens; null for an unknown name, unless it must exist.</summary>
    public static string? Open(Transaction work, SignInKey key)
    {
        var kept = Find(work, key);
        Refuse(PlatformCode.UnknownName, unless: kept != null || !key.MustExist, "unknown name");
        if (kept != null)
        {
            Refuse(PlatformCode.WrongSecret, unless: CryptographicOperations.FixedTimeEquals(kept.Key, key.Key), "wrong secret");

            // The player reads the reason below the game's own words.
            Refuse(PlatformCode.Blocked, unless: !IsBanned(work, kept.Account), reason: "");
        }

        return kept?.Account;
    }

    /// <summary>Makes an account that the key opens.</summary>
    public static string Make(Transaction work, SignInKey key)
    {
        var account = Guid.NewGuid().ToString("N");
        work.Run($"insert into account (id) values ({account})");
        Add(work, key, account);
        return account;
    }

    /// <summary>Adds a way into the account. A name that it has already gets the new key: the answer to the first one may have got lost.</summary>
    public static void Link(Transaction work, string account, SignInKey key)
    {
        var kept = Find(work, key);
        Refuse(PlatformCode.LinkRefused, unless: kept == null || kept.Account == account, "the name is another account's");
        Refuse(PlatformCode.TooManyTries, unless: kept != null || work.Number($"select count(*) from sign_in where account = {account}") < MostWays, "too many ways into the account");
        Add(work, key, account);
    }

    /// <summary>Removes the ways of a kind, but never the last one of all.</summary>
    public static void Unlink(Transaction work, string account, SignInKind kind)
    {
        var others = work.Number($"select count(*) from sign_in where account = {account} and kind <> {(int)kind}");
        Refuse(PlatformCode.LinkRefused, unless: others > 0, "the last way into the account");
        work.Run($"delete from sign_in where account = {account} and kind = {(int)kind}");
    }

    public static SignIn[] Links(Transaction work, string account) =>
    [
        .. work.All($"select kind, name from sign_in where account = {account} and kind <> {(int)SignInKind.Guest} order by kind",
            row => new SignIn { kind = (SignInKind)row.GetInt32(0), name = row.GetString(1) }),
    ];

    /// <summary>Blocks the account or opens it again.</summary>
    public static void SetBanned(Transaction work, string account, bool isBanned)
    {
        work.Run($"update account set banned = {(isBanned ? 1 : 0)} where id = {account}");
        work.ChangeAccess(account);
    }

    public static bool IsBanned(Transaction work, string account) =>
        work.Number($"select banned from account where id = {account}") != 0;

    /// <summary>Removes the account, its player and all that belongs to them.</summary>
    public static void Delete(Transaction work, string account)
    {
        Players.Remove(work, account);
        work.Run($"delete from token where account = {account}");
        work.Run($"delete from sign_in where account = {account}");
        work.Run($"delete from account where id = {account}");
        work.ChangeAccess(account);
    }

    static Kept? Find(Transaction work, SignInKey key) => work.First(
        $"select key, account from sign_in where kind = {(int)key.Kind} and name = {key.Name}",
        row => new Kept(row.GetFieldValue<byte[]>(0), row.GetString(1)));

    static void Add(Transaction work, SignInKey key, string account) =>
        work.Run($"insert or replace into sign_in (kind, name, key, account) values ({(int)key.Kind}, {key.Name}, {key.Key}, {account})");

    static void Refuse(PlatformCode code, bool unless, string reason) => Refusal.Unless(unless, (eErrorCode)code, reason);

    sealed record Kept(byte[] Key, string Account);
}
