namespace XemDataFormat;

/// <summary>Addresses of the lines that stay open between game and server, and what the server bears on them.</summary>
public static class LineApi
{
    public const string Rooms = "/lines/rooms";
    public const string Chat = "/lines/chat/" + ChatIds.Project;

    /// <summary>Bytes of the longest message that a game may send.</summary>
    public const int LongestMessage = 8 * 1024;

    /// <summary>Messages a second that a game may send.</summary>
    public const int MostMessages = 50;

    /// <summary>Each side says so often that it is still there.</summary>
    public static readonly TimeSpan SignOfLife = TimeSpan.FromSeconds(3);

    /// <summary>A line on which nothing was heard for so long is dead.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(8);
}
