using System.Net;
using System.Net.Sockets;

namespace SpiltInk.Server;

/// <summary>Where requests come from, as far as it tells one connection to the network from another.</summary>
internal static class Place
{
    /// <summary>Of the newer addresses each connection has as many as it likes, which share their first half.</summary>
    const int NetworkBytes = 8;

    public static string Of(IPAddress? address) => address switch
    {
        null => "",
        { IsIPv4MappedToIPv6: true } => address.MapToIPv4().ToString(),
        { AddressFamily: AddressFamily.InterNetworkV6 } => Convert.ToHexString(address.GetAddressBytes(), 0, NetworkBytes),
        _ => address.ToString(),
    };
}
