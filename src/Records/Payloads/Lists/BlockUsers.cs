namespace XemDataFormat;

/// <summary>The players whose chat messages the player hides.</summary>
public class BlockUsers
{
    public BlockUser[] items = [];

    public BlockUsers()
    {
    }

    /// <summary>Takes the blocked players' names by chat id.</summary>
    public BlockUsers(Dictionary<string, string> names) =>
        items = [.. names.Select(entry => new BlockUser(entry.Key, entry.Value))];
}

/// <summary>A player whose chat messages are hidden.</summary>
public class BlockUser
{
    public string UserId = "";
    public string PlayerName = "";

    public BlockUser()
    {
    }

    public BlockUser(string userId, string playerName)
    {
        UserId = userId;
        PlayerName = playerName;
    }
}
