namespace SpiltInk;

/// <summary>Pause and resume, new days, saves to the server, and the end of the program.</summary>
public partial class SingleManager
{
    /// <summary>Marks that the player's last attendance lies before today.</summary>
    public static void SetNewDay()
    {
    }

    /// <summary>The day may have turned: its refresh is sent, or marked for later.</summary>
    public static void CheckAttend()
    {
    }

    /// <summary>Sends the refresh of a day that turned while it could not be sent.</summary>
    public static void CheckAttendRefresh()
    {
    }

    /// <summary>After a request that changed the player's data: runs what waited for it.</summary>
    public static void CheckSaveDataAttend()
    {
    }

    /// <summary>Asks for a save to the server.</summary>
    public static void CheckSaveData()
    {
    }

    public static void GameFinishOnly()
    {
    }

    public static void GameFinishWithSave()
    {
    }

    /// <summary>Sends the player to the game's page in the store.</summary>
    public static void GameUpdate()
    {
    }

    public void onAppClose()
    {
    }
}
