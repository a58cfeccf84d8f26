using System.Security.Cryptography;
using System.Text;

namespace SpiltInk;

/// <summary>
/// The ways into accounts that this device knows. They are kept apart from the game's own data, which a logout wipes.
/// </summary>
sealed class SignInMemory
{
    const string File = "platform";
    const string Key = "signins";
    const int KeyRounds = 100_000;
    const int KeyBytes = 32;

    readonly Kept kept;

    public SignInMemory()
    {
        // A guest's secret is the only way to his player.
        Storage.Saves.KeepTwice(File);
        kept = Read();
    }

    /// <summary>The way in of the last login; none after a logout.</summary>
    public SignInKind Last
    {
        get => kept.last;
        set
        {
            kept.last = value;
            Write();
        }
    }

    /// <summary>A guest's account that no other device knows.</summary>
    public static SignIn DrawGuest() => new()
    {
        kind = SignInKind.Guest,
        name = Guid.NewGuid().ToString("N"),
        secret = Convert.ToHexString(RandomNumberGenerator.GetBytes(KeyBytes)),
    };

    /// <summary>A typed password neither leaves the device nor stays on it: only a key made of it does.</summary>
    public static SignIn Named(SignInKind kind, string name, string password)
    {
        var salt = SHA256.HashData(Encoding.UTF8.GetBytes($"{kind} {name.Trim().ToUpperInvariant()}"));
        var key = Rfc2898DeriveBytes.Pbkdf2(password, salt, KeyRounds, HashAlgorithmName.SHA256, KeyBytes);
        return new SignIn { kind = kind, name = name.Trim(), secret = Convert.ToHexString(key) };
    }

    /// <summary>The way in as the server takes it.</summary>
    public static SignIn Stretch(SignIn way, SignInSalt salt) =>
        new() { kind = way.kind, name = way.name, secret = salt.Stretch(way.secret), mustExist = way.mustExist };

    public SignIn? Find(SignInKind kind) => Array.Find(kept.ways, way => way.kind == kind);

    public void Keep(SignIn way)
    {
        kept.ways = [.. kept.ways.Where(other => other.kind != way.kind), way];
        Write();
    }

    public void Forget(Func<SignIn, bool> isOver)
    {
        kept.ways = [.. kept.ways.Where(way => !isOver(way))];
        Write();
    }

    static Kept Read() => Storage.Saves.Load(File, Key) is { } bytes && RecordJson.Read<Kept>(bytes) is { } kept ? kept : new Kept();

    void Write() => Storage.Saves.Store(File, Key, RecordJson.Write(kept));

    sealed class Kept
    {
        public SignInKind last;
        public SignIn[] ways = [];
    }
}
