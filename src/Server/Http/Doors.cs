using System.Net;
using Microsoft.AspNetCore.Connections;

namespace SpiltInk.Server;

/// <summary>
/// Lets in as many connections as there is room for; the others wait outside. The web server's own limit lets everybody
/// in and then sends some away, too late for a process that has no file left to open.
/// </summary>
internal sealed class Doors(IConnectionListenerFactory transport, int room) : IConnectionListenerFactory
{
    readonly SemaphoreSlim places = new(room);

    public async ValueTask<IConnectionListener> BindAsync(EndPoint endpoint, CancellationToken cancellationToken = default) =>
        new Door(await transport.BindAsync(endpoint, cancellationToken), places);

    sealed class Door(IConnectionListener listener, SemaphoreSlim places) : IConnectionListener
    {
        readonly CancellationTokenSource closing = new();

        public EndPoint EndPoint => listener.EndPoint;

        /// <summary>The next connection; null once the door is closed.</summary>
        public async ValueTask<ConnectionContext?> AcceptAsync(CancellationToken cancellationToken = default)
        {
            try
            {
                await places.WaitAsync(closing.Token);
            }
            catch (OperationCanceledException)
            {
                return null;
            }

            var connection = await listener.AcceptAsync(cancellationToken);
            if (connection == null)
            {
                places.Release();
                return null;
            }

            connection.ConnectionClosed.Register(() => places.Release());
            return connection;
        }

        public async ValueTask UnbindAsync(CancellationToken cancellationToken = default)
        {
            await closing.CancelAsync();
            await listener.UnbindAsync(cancellationToken);
        }

        public async ValueTask DisposeAsync()
        {
            await listener.DisposeAsync();
            closing.Dispose();
        }
    }
}
