using System.IO.Pipelines;
using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http.Features;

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

            return new Guest(connection, places);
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

    /// <summary>A connection that gives its place back when its file is closed: that is later than its other end has left.</summary>
    sealed class Guest(ConnectionContext connection, SemaphoreSlim places) : ConnectionContext
    {
        public override string ConnectionId { get => connection.ConnectionId; set => connection.ConnectionId = value; }

        public override IFeatureCollection Features => connection.Features;

        public override IDictionary<object, object?> Items { get => connection.Items; set => connection.Items = value; }

        public override IDuplexPipe Transport { get => connection.Transport; set => connection.Transport = value; }

        public override CancellationToken ConnectionClosed { get => connection.ConnectionClosed; set => connection.ConnectionClosed = value; }

        public override EndPoint? LocalEndPoint { get => connection.LocalEndPoint; set => connection.LocalEndPoint = value; }

        public override EndPoint? RemoteEndPoint { get => connection.RemoteEndPoint; set => connection.RemoteEndPoint = value; }

        public override void Abort(ConnectionAbortedException abortReason) => connection.Abort(abortReason);

        public override async ValueTask DisposeAsync()
        {
            await connection.DisposeAsync();
            places.Release();
        }
    }
}
