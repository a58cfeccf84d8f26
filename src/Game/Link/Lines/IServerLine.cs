namespace SpiltInk;

/// <summary>A service that is reached over a line of its own.</summary>
public interface IServerLine
{
    /// <summary>Something may still come of what the game sent.</summary>
    bool IsAwaited { get; }

    /// <summary>Waits until all is told that had happened before: for runs whose time passes faster than the server's.</summary>
    void Settle();

    /// <summary>Ends the line and forgets all that belongs to it; nobody hears of it.</summary>
    void End();
}
