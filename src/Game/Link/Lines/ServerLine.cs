using System.Net.WebSockets;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace SpiltInk;

/// <summary>
/// A line to the server that stays open. All that happens on it is told in order, where the game wants it, until the game
/// closes it.
/// </summary>
public sealed class ServerLine
{
    readonly HubConnection connection;
    readonly Action<Action> post;
    Task opening = Task.CompletedTask;
    TaskCompletionSource answer = new();
    int question;
    bool isClosed;

    /// <param name="request">Address and headers, which tell the server whose line it is.</param>
    /// <param name="post">Takes what happens to the thread on which the game wants to hear it.</param>
    /// <param name="comesBack">Whether a broken line is opened again by itself.</param>
    public ServerLine(HttpRequestMessage request, Action<Action> post, bool comesBack)
    {
        this.post = post;
        var builder = new HubConnectionBuilder()
            .WithUrl(request.RequestUri!, options =>
            {
                options.Transports = HttpTransportType.WebSockets;
                options.SkipNegotiation = true;
                options.Proxy = Transfer.Proxy;
                options.CloseTimeout = TimeSpan.FromSeconds(1);
                foreach (var (name, values) in request.Headers)
                {
                    options.Headers[name] = string.Join(' ', values);
                }
            })
            .AddJsonProtocol(json => json.PayloadSerializerOptions = RecordJson.Options)
            .WithServerTimeout(LineApi.Patience)
            .WithKeepAliveInterval(LineApi.SignOfLife);
        connection = (comesBack ? builder.WithAutomaticReconnect(new Retries(error => Tell(() => Lost(error)))) : builder).Build();
        connection.Closed += error => Tell(() => Closed(error));
        connection.Reconnecting += error => Tell(() => Lost(error));
        connection.Reconnected += _ => Tell(Opened);
        connection.On<int>(nameof(ILineEvents.Answered), number => _ = number == question && answer.TrySetResult());
    }

    /// <summary>Hears that the line is open, for the first time or again.</summary>
    public Action Opened { get; init; } = () => { };

    /// <summary>Hears that the line broke and is going to come back, and each time that the server refuses that.</summary>
    public Action<Exception?> Lost { get; init; } = _ => { };

    /// <summary>Hears that the line has ended or could not be opened.</summary>
    public Action<Exception?> Closed { get; init; } = _ => { };

    /// <summary>Something may still come of what the game sent, or of opening the line.</summary>
    public bool IsAwaited { get; private set; } = true;

    public void On(string name, Action hear) => connection.On(name, () => Post(hear));

    public void On<T>(string name, Action<T> hear) => connection.On<T>(name, value => Post(() => hear(value)));

    public void On<T1, T2>(string name, Action<T1, T2> hear) => connection.On<T1, T2>(name, (one, two) => Post(() => hear(one, two)));

    public void Open() => opening = Task.Run(async () =>
    {
        try
        {
            using var patience = new CancellationTokenSource(LineApi.Patience);
            await connection.StartAsync(patience.Token);
            Post(Opened);
        }
        catch (Exception error)
        {
            // Whatever went wrong, the game waits for the line.
            Post(() => Closed(new LineFailedException(error)));
        }
    });

    /// <summary>Sends a message; they arrive in the order of the calls. On a broken line it is lost.</summary>
    public void Send(string name, params object[] arguments) => _ = TrySend(() => connection.SendCoreAsync(name, arguments));

    /// <summary>Sends a message and hears whether the server has dealt with it.</summary>
    public async void Send(Action<bool> done, string name, params object[] arguments)
    {
        var isDone = await TrySend(() => connection.InvokeCoreAsync(name, arguments));
        Post(() => done(isDone));
    }

    public void Close()
    {
        isClosed = true;
        _ = Task.Run(connection.DisposeAsync);
    }

    /// <summary>Waits until all is told that had happened before.</summary>
    public void Settle()
    {
        opening.Wait();
        // An end that comes from now on counts as the answer.
        answer = new TaskCompletionSource();
        if (connection.State == HubConnectionState.Connected)
        {
            Send(nameof(IRoomCommands.Ask), ++question);
            answer.Task.Wait(LineApi.Patience);
        }
        IsAwaited = false;
    }

    async Task<bool> TrySend(Func<Task> send)
    {
        IsAwaited = true;
        try
        {
            await send();
            return true;
        }
        catch (Exception)
        {
            // Whoever speaks on a broken line hears of it by its end.
            return false;
        }
    }

    Task Tell(Action happened)
    {
        Post(happened);
        answer.TrySetResult();
        return Task.CompletedTask;
    }

    void Post(Action happened) => post(() =>
    {
        if (!isClosed)
        {
            happened();
        }
    });

    /// <summary>Tries again at once, then every few seconds.</summary>
    sealed class Retries(Action<LineFailedException> refused) : IRetryPolicy
    {
        const long Longest = 5;

        public TimeSpan? NextRetryDelay(RetryContext retryContext)
        {
            if (retryContext.RetryReason is { } reason && new LineFailedException(reason) is { IsRefused: true } error)
            {
                refused(error);
            }
            return TimeSpan.FromSeconds(Math.Min(retryContext.PreviousRetryCount, Longest));
        }
    }
}

/// <summary>The line could not be opened.</summary>
public sealed class LineFailedException(Exception reason) : Exception(reason.Message, reason)
{
    /// <summary>The server has answered, but with no line.</summary>
    public bool IsRefused => InnerException is WebSocketException { WebSocketErrorCode: WebSocketError.NotAWebSocket };
}
