using System.Diagnostics;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.DependencyInjection.Extensions;
using Microsoft.Extensions.Hosting;

namespace SpiltInk.Server;

/// <summary>
/// The framework's real-time part with the server's own hubs. It is made for the first line: it takes longer to set up
/// than all the rest of the server, and a player waits for that.
/// </summary>
internal sealed class LineServices : IAsyncDisposable
{
    readonly ServiceProvider services;

    public LineServices(GameServer server, IHostApplicationLifetime lifetime)
    {
        services = Make(server, lifetime);
        var hubs = new ApplicationBuilder(services);
        hubs.UseRouting().UseEndpoints(paths =>
        {
            paths.MapHub<RoomHub>(LineApi.Rooms, Configure);
            paths.MapHub<ChatHub>(LineApi.Chat, Configure);
        });
        var handle = hubs.Build();
        Handle = http =>
        {
            // Only so does the routing of this part look for the path once more.
            http.SetEndpoint(null);
            return handle(http);
        };
    }

    /// <summary>Speaks on a line until it ends.</summary>
    public RequestDelegate Handle { get; }

    public Rooms Rooms => services.GetRequiredService<Rooms>();

    public Chat Chat => services.GetRequiredService<Chat>();

    public ValueTask DisposeAsync() => services.DisposeAsync();

    static ServiceProvider Make(GameServer server, IHostApplicationLifetime lifetime)
    {
        var services = new ServiceCollection();
        services.AddLogging().AddRouting();
        services.AddSingleton(new DiagnosticListener(nameof(Lines)));
        services.AddSingleton(lifetime);
        services.AddSingleton(server);
        services.AddSignalR(hub =>
        {
            hub.MaximumReceiveMessageSize = LineApi.LongestMessage;
            hub.KeepAliveInterval = LineApi.SignOfLife;
            hub.ClientTimeoutInterval = hub.HandshakeTimeout = LineApi.Patience;
        }).AddJsonProtocol(json => json.PayloadSerializerOptions = RecordJson.Options);
        services.Replace(ServiceDescriptor.Singleton<IHubProtocolResolver, StrictProtocols>());
        services.AddSingleton<Rooms>();
        services.AddSingleton<Chat>();
        return services.BuildServiceProvider();
    }

    /// <summary>A game that doesn't take what it is sent is cut off before it fills the memory.</summary>
    static void Configure(HttpConnectionDispatcherOptions line)
    {
        line.Transports = HttpTransportType.WebSockets;
        line.TransportSendTimeout = LineApi.Patience;
        line.WebSockets.CloseTimeout = TimeSpan.FromSeconds(0.2);
    }
}
