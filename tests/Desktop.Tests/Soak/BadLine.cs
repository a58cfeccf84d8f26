using System.Net;
using Inkwell;

namespace SpiltInk.Desktop.Tests;

/// <summary>What goes wrong on the way to the server and back.</summary>
enum LineFault
{
    None,

    /// <summary>Nobody answers.</summary>
    Refused,

    /// <summary>The server does what it was asked for, but its reply gets lost.</summary>
    Lost,

    /// <summary>Only the first half of the reply comes.</summary>
    CutOff,

    /// <summary>A reply takes seconds.</summary>
    Slow,

    /// <summary>A gateway between is in trouble and says so in words of its own.</summary>
    Busy,
}

/// <summary>The line to the server, as bad as it is told to be. Slow replies take their time by the game's clock.</summary>
sealed class BadLine() : DelegatingHandler(new SocketsHttpHandler())
{
    public double SlowSeconds { get; set; } = 7;

    readonly Lock gate = new();
    readonly List<(DateTime Due, TaskCompletionSource Arrival)> held = [];

    public LineFault Fault { get; set; }

    /// <summary>Only requests whose address holds this suffer.</summary>
    public string Part { get; init; } = "";

    /// <summary>Lets the replies arrive whose time has come, and waits for everything else that is under way.</summary>
    public void Settle()
    {
        lock (gate)
        {
            foreach (var (_, arrival) in held.FindAll(reply => reply.Due <= Time.Device()))
            {
                arrival.SetResult();
            }
            held.RemoveAll(reply => reply.Due <= Time.Device());
        }
        SpinWait.SpinUntil(() => Transfer.Count <= HeldCount());
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var fault = request.RequestUri!.AbsolutePath.Contains(Part, StringComparison.Ordinal) ? Fault : LineFault.None;
        if (fault == LineFault.Refused)
        {
            throw new HttpRequestException("nobody answers");
        }
        if (fault == LineFault.Busy)
        {
            return new HttpResponseMessage(HttpStatusCode.BadGateway) { Content = new StringContent("<html>Bad gateway</html>") };
        }
        var reply = await base.SendAsync(request, cancellationToken);
        var body = await reply.Content.ReadAsByteArrayAsync(cancellationToken);
        switch (fault)
        {
            case LineFault.Lost:
                throw new HttpRequestException("the reply got lost");
            case LineFault.CutOff:
                reply.Content = new ByteArrayContent(body, 0, body.Length / 2);
                break;
            case LineFault.Slow:
                await Hold();
                break;
        }
        return reply;
    }

    Task Hold()
    {
        var arrival = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (gate)
        {
            held.Add((Time.Device().AddSeconds(SlowSeconds), arrival));
        }
        return arrival.Task;
    }

    int HeldCount()
    {
        lock (gate)
        {
            return held.Count;
        }
    }
}
