using SpiltInk.Server;

namespace Server.Tests.Once;

/// <summary>A request that a path which counts once takes from a player who has come to the first stage of area 8.</summary>
/// <param name="Path">The path as the server declares it.</param>
/// <param name="Body">What is posted; nothing for a GET.</param>
/// <param name="Part">What stands in the path for its id.</param>
/// <param name="Before">Makes the player fit for it.</param>
/// <param name="Ask">Makes the body when it takes more than the player's state.</param>
internal sealed record Example(string Path, object? Body = null, string Part = "", Action<PlayerState>? Before = null, Func<GameServer, object?>? Ask = null);

/// <summary>The examples for one family of paths. Every class of this kind is found by itself.</summary>
internal interface IExamples
{
    IEnumerable<Example> All { get; }
}
