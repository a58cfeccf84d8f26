using System.Globalization;
using System.Net;
using System.Text;

namespace SpiltInk;

/// <summary>A request to a server that is under way. It ends on the main thread, at the start of a frame.</summary>
public sealed class Transfer : IPending
{
    const int PieceBytes = 16 * 1024;

    /// <summary>What a server announces is taken at its word up to here.</summary>
    const int MostRoomAhead = 16 * 1024 * 1024;

    /// <summary>A server that is switched off says nothing at all: the player needn't wait for it as long as for a slow one.</summary>
    static readonly TimeSpan LongestGreeting = TimeSpan.FromSeconds(10);

    static readonly Lock Gate = new();
    static readonly HashSet<Transfer> Running = [];

    readonly Action<Transfer>? done;
    readonly TimeSpan? limit;
    readonly TaskCompletionSource end = new();
    long length;
    long received;

    Transfer(Action<Transfer>? done, TimeSpan? limit) => (this.done, this.limit) = (done, limit);

    /// <summary>The way out of this machine.</summary>
    public static IWebProxy Proxy { get; } = new OutsideProxy();

    /// <summary>Sends everything that the game sends; tests put a server of their own behind it.</summary>
    public static HttpClient Http { get; set; } = new(new SocketsHttpHandler { Proxy = Proxy, ConnectTimeout = LongestGreeting, AutomaticDecompression = DecompressionMethods.All }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>A transfer in which nothing has moved for so long is lost.</summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Transfers under way.</summary>
    public static int Count
    {
        get
        {
            lock (Gate)
            {
                return Running.Count;
            }
        }
    }

    public bool IsDone { get; private set; }

    /// <summary>HTTP status of the reply; 0 when there was none.</summary>
    public int Status { get; private set; }

    /// <summary>The server answered, but with an error.</summary>
    public bool IsRefused => Status >= (int)HttpStatusCode.BadRequest;

    public byte[] Body { get; private set; } = [];

    /// <summary>The body as text, without blanks around it.</summary>
    public string Text => Encoding.UTF8.GetString(Body).Trim('\uFEFF').Trim();

    /// <summary>Why there was no reply.</summary>
    public string Fault { get; private set; } = "";

    /// <summary>Bytes that the server announced.</summary>
    public long Length => Interlocked.Read(ref length);

    /// <summary>The share that has arrived; 0 while the length is unknown.</summary>
    public float Progress => Length > 0 ? (float)Interlocked.Read(ref received) / Length : 0;

    public static Transfer Get(string address, Action<Transfer>? done = null) => Start(new HttpRequestMessage(HttpMethod.Get, address), done);

    /// <summary>Sends the request; its end is told once, with a reply or without. After the limit it is lost, however much has come.</summary>
    public static Transfer Start(HttpRequestMessage request, Action<Transfer>? done = null, TimeSpan? limit = null)
    {
        var transfer = new Transfer(done, limit);
        lock (Gate)
        {
            Running.Add(transfer);
        }
        _ = Task.Run(() => transfer.Run(request));
        return transfer;
    }

    /// <summary>Waits until every reply under way is there: for runs whose time passes faster than the server's.</summary>
    public static void Settle()
    {
        Task[] ends;
        lock (Gate)
        {
            ends = [.. Running.Select(transfer => transfer.end.Task)];
        }
        Task.WaitAll(ends);
    }

    async Task Run(HttpRequestMessage request)
    {
        Action finish;
        try
        {
            var (status, body) = await Exchange(request);
            finish = () => (Status, Body, IsDone) = (status, body, true);
        }
        catch (Exception error)
        {
            // Whatever went wrong, somebody waits for the end.
            finish = () => (Fault, IsDone) = (error.Message, true);
        }
        Engine.Post(() =>
        {
            finish();
            done?.Invoke(this);
        });
        lock (Gate)
        {
            Running.Remove(this);
        }
        end.SetResult();
    }

    async Task<(int Status, byte[] Body)> Exchange(HttpRequestMessage request)
    {
        using var whole = new CancellationTokenSource(limit ?? Timeout.InfiniteTimeSpan);
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(whole.Token);
        patience.CancelAfter(Patience);
        if (request.RequestUri!.IsLoopback)
        {
            // Within this machine it would only cost time.
            request.Headers.AcceptEncoding.ParseAdd("identity");
        }
        using var reply = await Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        Interlocked.Exchange(ref length, reply.Content.Headers.ContentLength ?? FullLengthOf(reply));
        using var stream = await reply.Content.ReadAsStreamAsync(patience.Token);
        using var body = new MemoryStream((int)Math.Min(Length, MostRoomAhead));
        var piece = new byte[PieceBytes];
        while (await stream.ReadAsync(piece, patience.Token) is var count and > 0)
        {
            body.Write(piece, 0, count);
            Interlocked.Exchange(ref received, body.Length);
            patience.CancelAfter(Patience);
        }
        return ((int)reply.StatusCode, body.Length == body.Capacity ? body.GetBuffer() : body.ToArray());
    }

    /// <summary>What the server says of a compressed reply; 0 when it says nothing.</summary>
    static long FullLengthOf(HttpResponseMessage reply) =>
        reply.Headers.TryGetValues(FullLength.Header, out var values) && long.TryParse(values.First(), CultureInfo.InvariantCulture, out var full) ? full : 0;

    /// <summary>The system's proxy, but never on the way to a server in this machine.</summary>
    sealed class OutsideProxy : IWebProxy
    {
        public ICredentials? Credentials { get; set; }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
