namespace SpiltInk;

/// <summary>Constants of the whole game: its version, keys of texts and of stored values, and look-ups of pictures.</summary>
public static partial class Global
{
    public const int MajorVer = 1;
    public const int MinorVer = 9;
    public const int DetailVer = 0;
    public const int SubVer = 2;
    public const string ServerType = "";
    public const char Platform = 'G';

    /// <summary>Store named in purchases with real money.</summary>
    public const string Store = "google";

    /// <summary>Version that every request to the game server states.</summary>
    public const int GameVer = 109;

    /// <summary>Version of the coupon entry; the server says up to which one it is shown.</summary>
    public const int CCheck = 10;

    /// <summary>States of a reward: not earned, earned, taken.</summary>
    public const int GetNot = 0;
    public const int GetAvail = 1;
    public const int GetDone = 2;

    /// <summary>A device clock moved back so many seconds, or an absence as long as the next value, restarts the game.</summary>
    public const double RestartCheckMin = -60;
    public const double RestartCheckMax = 3600;

    /// <summary>Bands of battle power, each with its own frame colour in the rankings.</summary>
    public static readonly BigInteger Bi10_6 = BigInteger.Pow(10, 6);
    public static readonly BigInteger Bi10_12 = BigInteger.Pow(10, 12);
    public static readonly BigInteger Bi10_18 = BigInteger.Pow(10, 18);
    public static readonly BigInteger Bi10_24 = BigInteger.Pow(10, 24);
    public static readonly BigInteger Bi10_30 = BigInteger.Pow(10, 30);

    /// <summary>The store's public key, handed to the attribution service with purchases; a setting.</summary>
    public static string GooglePublicKey { get; set; } = "";

    public static string AppVersion() => $"{MajorVer}.{MinorVer}.{DetailVer}{SubVer}{ServerType}{Platform}";

    public static string AppVersionBuild() => $"{MajorVer}.{MinorVer}.{DetailVer}";
}
