using System.Net;

namespace SpiltInk.Tests;

/// <summary>Answers the game's requests as a test wants. What a test doesn't care about is answered with an empty record.</summary>
public sealed class FakeServer : HttpMessageHandler
{
    readonly Dictionary<string, Queue<Func<CancellationToken, Task<HttpResponseMessage>>>> replies = [];

    /// <summary>What was asked for, in order: path, headers and body.</summary>
    public List<(string Path, HttpRequestMessage Message, string Body)> Requests { get; } = [];

    /// <summary>Forgets the replies set for the path.</summary>
    public FakeServer Anew(string path)
    {
        replies.Remove(path);
        return this;
    }

    /// <summary>The next request for the path gets this reply; the last one set is given again and again.</summary>
    public void Reply(string path, string body, int status = 200) => Add(path, _ => Task.FromResult(Make(body, status)));

    public void Reply(string path, byte[] file) => Add(path, _ => Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(file) }));

    public void Reply(string path, HttpResponseMessage reply) => Add(path, _ => Task.FromResult(reply));

    public void Reply(string path, object record) => Reply(path, RecordJson.WriteText(record));

    public void Refuse(string path, eErrorCode code, int status = 402) =>
        Reply(path, RecordJson.WriteText(new SvError { status = status, code = code, message = "no" }), status);

    /// <summary>The next request for the path finds nobody.</summary>
    public void Lose(string path) => Add(path, _ => throw new HttpRequestException("nobody there"));

    /// <summary>The next request for the path is never answered.</summary>
    public void Hang(string path) => Add(path, async end =>
    {
        await Task.Delay(Timeout.Infinite, end);
        throw new InvalidOperationException();
    });

    /// <summary>Requests for the path wait until the test answers them.</summary>
    public HeldReplies Hold(string path)
    {
        var held = new HeldReplies();
        Add(path, held.Add);
        return held;
    }

    public int Count(string path) => Requests.Count(request => request.Path == path);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var path = request.RequestUri!.AbsolutePath;
        var body = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        Func<CancellationToken, Task<HttpResponseMessage>>? reply = null;
        lock (Requests)
        {
            Requests.Add((path, request, body));
            if (replies.TryGetValue(path, out var queue))
            {
                reply = queue.Count > 1 ? queue.Dequeue() : queue.Peek();
            }
        }
        return reply == null ? Make("{\"body\":\"\"}", 200) : await reply(cancellationToken);
    }

    internal static HttpResponseMessage Make(string body, int status) => new((HttpStatusCode)status) { Content = new StringContent(body) };

    void Add(string path, Func<CancellationToken, Task<HttpResponseMessage>> reply)
    {
        if (!replies.TryGetValue(path, out var queue))
        {
            replies[path] = queue = new();
        }
        queue.Enqueue(reply);
    }
}
