using System.Text;

namespace SpiltInk;

/// <summary>A request for something that only this device knows to be paid for.</summary>
public sealed class PaidRequest
{
    public string path = "";
    public string key = "";

    /// <summary>What is posted; none for a GET.</summary>
    public string? body;

    /// <summary>The gold that it brings: the device counts its gold by itself.</summary>
    public BigInteger Gold => body == null ? 0 : RecordJson.Read<pGetGoodsData>(body)?.goldGet ?? 0;
}

/// <summary>Rewards of watched videos, gold and ended fights that the server hasn't answered. They outlast the game's end.</summary>
static class PaidRequests
{
    static readonly KeptList<PaidRequest> list = new("paid", static request => request.key);

    public static PaidRequest[] All => list.All;

    public static void Add(string path, Parcel parcel) =>
        list.Add(new PaidRequest { path = path, key = parcel.Key, body = parcel.Body == null ? null : Encoding.UTF8.GetString(parcel.Body) });

    public static void Remove(string key) => list.Remove(key);
}
