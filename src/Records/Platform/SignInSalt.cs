using System.Security.Cryptography;

namespace XemDataFormat;

/// <summary>What a typed secret is mixed with before it is sent, different on each server and for each name.</summary>
public class SignInSalt
{
    const int Rounds = 200_000;
    const int KeyBytes = 32;

    public string salt = "";

    /// <summary>Length of a stretched secret.</summary>
    public const int Characters = 2 * KeyBytes;

    /// <summary>Makes a secret slow to try out for whoever gets hold of the server's data.</summary>
    public string Stretch(string secret) =>
        Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(secret, Convert.FromHexString(salt), Rounds, HashAlgorithmName.SHA256, KeyBytes));
}
