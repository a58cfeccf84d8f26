using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>Single values that the server keeps over restarts.</summary>
internal static class Settings
{
    const int SecretBytes = 32;

    public static string? Find(Transaction work, string name) =>
        work.First($"select value from setting where name = {name}", row => row.GetString(0));

    public static void Keep(Transaction work, string name, string value) =>
        work.Run($"insert or replace into setting values ({name}, {value})");

    /// <summary>Random bytes that are drawn once for each database.</summary>
    public static byte[] Secret(Transaction work, string name)
    {
        var secret = Find(work, name);
        if (secret == null)
        {
            secret = Convert.ToHexString(RandomNumberGenerator.GetBytes(SecretBytes));
            Keep(work, name, secret);
        }

        return Convert.FromHexString(secret);
    }
}
