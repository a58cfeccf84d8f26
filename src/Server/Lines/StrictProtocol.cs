using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.SignalR;
using Microsoft.AspNetCore.SignalR.Protocol;

namespace SpiltInk.Server;

/// <summary>Ends a line whose game sends what no unchanged game would: foreign words, or too many.</summary>
internal sealed class StrictProtocol(IHubProtocol protocol, RequestRate rate) : IHubProtocol
{
    public string Name => protocol.Name;

    public int Version => protocol.Version;

    public TransferFormat TransferFormat => protocol.TransferFormat;

    public bool IsVersionSupported(int version) => protocol.IsVersionSupported(version);

    public ReadOnlyMemory<byte> GetMessageBytes(HubMessage message) => protocol.GetMessageBytes(message);

    public void WriteMessage(HubMessage message, IBufferWriter<byte> output) => protocol.WriteMessage(message, output);

    public bool TryParseMessage(ref ReadOnlySequence<byte> input, IInvocationBinder binder, [NotNullWhen(true)] out HubMessage? message)
    {
        if (!protocol.TryParseMessage(ref input, binder, out message))
        {
            return false;
        }

        return IsOfTheGame(message) && rate.Take() ? true : throw new InvalidDataException("no message of the game, or too many");
    }

    static bool IsOfTheGame(HubMessage message) =>
        message is not InvocationBindingFailureMessage && (message as InvocationMessage)?.Arguments.Contains(null) != true;
}

/// <summary>Gives each line a strict protocol of its own.</summary>
internal sealed class StrictProtocols(IEnumerable<IHubProtocol> protocols, GameServer server) : IHubProtocolResolver
{
    /// <summary>Seconds' worth of messages that may come at once.</summary>
    const double Burst = 2;

    public IReadOnlyList<IHubProtocol> AllProtocols { get; } = [.. protocols];

    public IHubProtocol? GetProtocol(string protocolName, IReadOnlyList<string>? supportedProtocols) =>
        AllProtocols.FirstOrDefault(protocol => protocol.Name.Equals(protocolName, StringComparison.OrdinalIgnoreCase)) is { } found
            ? new StrictProtocol(found, new RequestRate(server.Options.Clock, LineApi.MostMessages, LineApi.MostMessages * Burst))
            : null;
}
