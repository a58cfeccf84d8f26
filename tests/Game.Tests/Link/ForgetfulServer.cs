/*
 * Plays a server that remembers its verdict for each request key, so a repeated request gets the
 * same verdict and is not done again. SendAsync draws the faults, and Do decides and records. Both
 * the lost requests that arrive later and the ordinary ones go through Do.
 */
namespace SpiltInk.Tests;

/// <summary>Does what each key asks for once, behind a line that loses requests, answers, or the moment in which a request arrives.</summary>
sealed class ForgetfulServer(Random dice) : HttpMessageHandler
{
    readonly Dictionary<string, eErrorCode> known = [];
    readonly List<HttpRequestMessage> late = [];

    /// <summary>How many of ten requests or answers get lost.</summary>
    public int Badness { get; set; }

    /// <summary>The paths that were done, in that order.</summary>
    public List<string> Done { get; } = [];

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (!request.Headers.Contains(RequestKey.Header))
        {
            return Task.FromResult(FakeServer.Make("{\"body\":\"\"}", 200));
        }
        // An older request may arrive just before this one, even after its sender has given it up.
        if (late.Count > 0 && dice.Next(3) == 0)
        {
            Do(late[0]);
            late.RemoveAt(0);
        }
        // 0 loses the request until later, 1 for good, and 2 turns it away undone. With 3 and 4 it
        // is done, but the answer is lost or cut short.
        var fault = dice.Next(10) < Badness ? dice.Next(5) : -1;
        if (fault == 0)
        {
            late.Add(request);
        }
        if (fault is 0 or 1)
        {
            throw new HttpRequestException("nobody there");
        }
        if (fault == 2)
        {
            return Refuse(eErrorCode.TOO_FAST);
        }
        var code = Do(request);
        return fault == 3 ? throw new HttpRequestException("the answer got lost")
            : fault == 4 ? Task.FromResult(FakeServer.Make("{\"body\":\"do", 200))
            : code != eErrorCode.NONE ? Refuse(code)
            : Task.FromResult(FakeServer.Make("{\"body\":\"done\"}", 200));
    }

    static Task<HttpResponseMessage> Refuse(eErrorCode code) =>
        Task.FromResult(FakeServer.Make(RecordJson.WriteText(new SvError { status = 402, code = code }), 402));

    eErrorCode Do(HttpRequestMessage request)
    {
        var (key, path) = (request.Headers.GetValues(RequestKey.Header).Single(), request.RequestUri!.AbsolutePath);
        // The first arrival decides. A repeat with LateHeader still gets NONE if the request was
        // done before; if it comes first, an older copy arriving afterwards gets TOO_LATE too.
        if (!known.TryGetValue(key, out var code))
        {
            code = request.Headers.Contains(RequestKey.LateHeader) ? eErrorCode.TOO_LATE : path.Contains("wrong") ? eErrorCode.NOT_MATCHED_USERDATA : eErrorCode.NONE;
            known[key] = code;
            if (code == eErrorCode.NONE)
            {
                Done.Add(path);
            }
        }
        return code;
    }
}
