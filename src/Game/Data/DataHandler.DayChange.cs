namespace SpiltInk;

/// <summary>New days, and the wipe of the device's records.</summary>
public static partial class DataHandler
{
    public static void DateUpdateProcess(bool bresetdaily, bool bresetweekly)
    {
    }

    public static void ResetQuest(bool resetdaily, bool resetweekly)
    {
    }

    /// <summary>Deletes the player's records on the device; nothing is saved after it until the program ends.</summary>
    public static void DeleteAllData()
    {
    }
}
