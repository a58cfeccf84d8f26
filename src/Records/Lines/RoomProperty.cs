namespace XemDataFormat;

/// <summary>A property of a room or of a player in it: a key and a value in one of five forms.</summary>
public class RoomProperty
{
    public string key = "";
    public int? number;
    public bool? flag;
    public string? text;

    /// <summary>A place in the world: x, y, z.</summary>
    public float[]? place;

    /// <summary>A big integer, little-endian.</summary>
    public byte[]? big;

    public static RoomProperty Of(string key, int value) => new() { key = key, number = value };

    public static RoomProperty Of(string key, bool value) => new() { key = key, flag = value };

    public static RoomProperty Of(string key, string value) => new() { key = key, text = value };

    public static RoomProperty Of(string key, Vector3 value) => new() { key = key, place = [value.X, value.Y, value.Z] };

    public static RoomProperty Of(string key, BigInteger value) => new() { key = key, big = value.ToByteArray() };
}
