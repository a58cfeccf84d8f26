using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>A request that counts once, with what makes it the same when it arrives again.</summary>
internal sealed record RequestMark(string Key, string Device, string Path, byte[] Body, bool IsLate)
{
    const int LongestKey = 64;

    public static RequestMark Of(HttpRequest request, byte[] body)
    {
        var key = request.Headers[RequestKey.Header].ToString();
        Refusal.Unless(key.Length is > 0 and <= LongestKey, "the request needs a key");
        return new RequestMark(key, request.Headers[GameHeaders.Device].ToString(), $"{request.Method} {request.Path}", SHA256.HashData(body), request.Headers.ContainsKey(RequestKey.LateHeader));
    }
}

/// <summary>
/// What players were answered last. It is kept in the transaction of the change itself: what happened is remembered,
/// and what was taken back is not.
/// </summary>
internal static class AnsweredRequests
{
    const int Remembered = 200;

    /// <summary>Nobody shall fill the disk with devices.</summary>
    const int MostDevices = 10;

    /// <summary>Is kept in place of a reply for what came too late: no reply is empty.</summary>
    static readonly byte[] Never = [];

    /// <summary>The reply that the request got before; none when it is new.</summary>
    public static byte[]? Find(Transaction work, string player, RequestMark request)
    {
        var known = work.First(
            $"select path, body, reply from answered where player = {player} and id = {request.Key}",
            row => (Path: row.GetString(0), Body: row.GetFieldValue<byte[]>(1), Reply: row.GetFieldValue<byte[]>(2)));
        var isSame = known.Reply == null || (known.Path == request.Path && known.Body.AsSpan().SequenceEqual(request.Body));
        Refusal.Unless(isSame, "the key of another request");
        Refusal.Unless(known.Reply is not { Length: 0 }, eErrorCode.TOO_LATE, "never done");
        return known.Reply;
    }

    /// <summary>Refuses a new request for good: an earlier try that is still on its way finds nothing to do then.</summary>
    public static void RefuseForGood(Transaction work, string player, RequestMark request)
    {
        Keep(work, player, request, Never);
        work.Commit();
        throw new Refusal(eErrorCode.TOO_LATE, "never done");
    }

    /// <summary>Remembers a reply, and forgets the oldest one on the same device.</summary>
    public static void Keep(Transaction work, string player, RequestMark request, byte[] reply)
    {
        var number = work.Number($"""
            insert into answered (player, number, id, device, path, body, reply)
            select {player}, 1 + coalesce(max(number), 0), {request.Key}, {request.Device}, {request.Path}, {request.Body}, {reply} from answered where player = {player}
            returning number
            """);
        if (number > Remembered)
        {
            work.Run($"delete from answered where player = {player} and number <= {number - Remembered} and device = {request.Device}");
        }
    }

    /// <summary>
    /// The player goes on with another device. The one that he leaves may come back after weeks and ask for its last answer
    /// again, but for no other: it waited for each before it sent the next request.
    /// </summary>
    public static void ChangeDevice(Transaction work, string player) => work.Run($"""
        delete from answered where player = {player} and number not in (
            select max(number) from answered where player = {player} group by device order by 1 desc limit {MostDevices})
        """);
}
