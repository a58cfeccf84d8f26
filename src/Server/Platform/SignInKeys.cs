using System.Security.Cryptography;
using System.Text;

namespace SpiltInk.Server;

/// <summary>A way into an account as it is kept: the name, and a key that was made of the secret.</summary>
internal sealed record SignInKey(SignInKind Kind, string Name, byte[] Key, bool MustExist);

/// <summary>
/// Makes the keys of sign-ins. One round is enough: devices draw long secrets, and stretch typed ones before they send them.
/// </summary>
internal sealed class SignInKeys(byte[] secret)
{
    const int KeyBytes = 32;
    const int MostCharacters = 100;
    const int LeastDrawn = 16;

    /// <summary>The keys of one database.</summary>
    public static SignInKeys Of(Transaction work) => new(Settings.Secret(work, "sign-in salt"));

    public SignInKey Make(SignIn signIn)
    {
        var name = Name(signIn);
        var isLongEnough = signIn.kind == SignInKind.Guest
            ? signIn.secret.Length is >= LeastDrawn and <= MostCharacters
            : signIn.secret.Length == SignInSalt.Characters && signIn.secret.All(char.IsAsciiHexDigit);
        Refusal.Unless(isLongEnough, "a device sends another kind of secret");
        return new SignInKey(signIn.kind, name, Key(signIn.kind, name, signIn.secret), signIn.mustExist);
    }

    /// <summary>Any name has a salt, so that it doesn't tell which ones are known.</summary>
    public SignInSalt MakeSalt(SignIn signIn) => new() { salt = Convert.ToHexString(Salt(signIn.kind, Name(signIn))) };

    public byte[] Key(SignInKind kind, string name, string secret) =>
        Rfc2898DeriveBytes.Pbkdf2(secret, Salt(kind, name), iterations: 1, HashAlgorithmName.SHA256, KeyBytes);

    static string Name(SignIn signIn)
    {
        var name = signIn.name.Trim().ToUpperInvariant();
        Refusal.Unless(signIn.kind > SignInKind.None && Enum.IsDefined(signIn.kind), "no such way to sign in");
        Refusal.Unless(name.Length is > 0 and <= MostCharacters, "name missing or too long");
        return name;
    }

    byte[] Salt(SignInKind kind, string name) => HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes($"{kind} {name}"));
}
