using System.Security.Cryptography;
using System.Text;

namespace SpiltInk.Server;

/// <summary>A way into an account as it is kept: the name, and a key that was made of the secret.</summary>
internal sealed record SignInKey(SignInKind Kind, string Name, byte[] Key, bool MustExist);

/// <summary>Makes the keys of sign-ins. That takes time on purpose, so it happens before the request's transaction.</summary>
internal sealed class SignInKeys(byte[] salt, Func<DateTime> clock)
{
    /// <summary>Typed secrets must be slow to try out; those that a device draws are too long for that anyway.</summary>
    const int RoundsForTyped = 200_000;
    const int KeyBytes = 32;
    const int MostCharacters = 100;
    const int LeastDrawn = 16;

    /// <summary>After ten tries at once, a name can be tried every five seconds.</summary>
    readonly TryRates tries = new(() => new RequestRate(clock, perSecond: 0.2, atOnce: 10));

    public SignInKey Make(SignIn signIn)
    {
        var name = signIn.name.Trim().ToUpperInvariant();
        Refusal.Unless(signIn.kind > SignInKind.None && Enum.IsDefined(signIn.kind), "no such way to sign in");
        Refusal.Unless(name.Length is > 0 and <= MostCharacters && signIn.secret.Length is > 0 and <= MostCharacters, "name or secret missing or too long");
        Refusal.Unless(signIn.kind != SignInKind.Guest || signIn.secret.Length >= LeastDrawn, "a device draws longer secrets");
        var place = $"{signIn.kind} {name}";
        Refusal.Unless(tries.Take(place), (eErrorCode)PlatformCode.TooManyTries, "too many tries");
        var rounds = signIn.kind == SignInKind.Guest ? 1 : RoundsForTyped;
        var key = Rfc2898DeriveBytes.Pbkdf2(signIn.secret, HMACSHA256.HashData(salt, Encoding.UTF8.GetBytes(place)), rounds, HashAlgorithmName.SHA256, KeyBytes);
        return new SignInKey(signIn.kind, name, key, signIn.mustExist);
    }
}
