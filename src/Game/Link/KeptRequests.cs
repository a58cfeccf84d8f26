using System.Globalization;
using System.Text;
using System.Text.Json;

namespace SpiltInk;

/// <summary>A request that outlasts the game's end: only this device knows of it.</summary>
public sealed class KeptRequest
{
    public string path = "";
    public string key = "";

    /// <summary>What is posted; none for a GET.</summary>
    public string? body;

    /// <summary>The player had asked for it, so now it is only asked about.</summary>
    public bool isAsk;

    /// <summary>The gold that it brings: the device counts its gold by itself. Bodies of all kinds name it alike.</summary>
    public BigInteger Gold
    {
        get
        {
            using var record = JsonDocument.Parse(body ?? "{}");
            return record.RootElement.TryGetProperty("_goldGet", out var value) && BigInteger.TryParse(value.ToString(), CultureInfo.InvariantCulture, out var gold) ? gold : 0;
        }
    }
}

/// <summary>What only this device knows until the server has answered: levels for gold, ended fights, rewards of watched videos, claimed gold.</summary>
static class KeptRequests
{
    static readonly KeptList<KeptRequest> list = new("paid", static request => request.key);

    public static KeptRequest[] All => list.All;

    /// <summary>Writes the request down, or anew when it is known.</summary>
    public static void Set(SvRequest request) => list.Set(new KeptRequest
    {
        path = request.Path,
        key = request.Key,
        isAsk = request.Errand == Errand.Ask,
        body = request.Record switch
        {
            null => null,
            byte[] bytes => Encoding.UTF8.GetString(bytes),
            var record => RecordJson.WriteText(record),
        },
    });

    public static void Remove(string key) => list.Remove(key);
}
