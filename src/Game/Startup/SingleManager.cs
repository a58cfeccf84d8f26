namespace SpiltInk;

/// <summary>The core of the running game: its start, the clock that ticks every second, and the jobs that hang on it.</summary>
public partial class SingleManager : LastingSingleton<SingleManager>
{
    /// <summary>Member id of the platform login.</summary>
    public static string? UserID { get; set; }

    /// <summary>Token of the platform login, kept in memory alone.</summary>
    public static string? UserToken { get; set; }
    public static eUserState UserState { get; set; }

    /// <summary>No login has succeeded on this device before.</summary>
    public static bool B_LOGIN_FIRST { get; set; }

    /// <summary>The account is a guest's.</summary>
    public static bool IsGuest { get; set; }

    /// <summary>The game scene runs; without it no job and no save does.</summary>
    public static bool B_PLAY { get; set; }

    /// <summary>A new day waits for its refresh.</summary>
    public static bool B_NewDay { get; set; }

    /// <summary>The refresh of a new day is under way.</summary>
    public static bool B_Attending { get; set; }

    /// <summary>A refresh is wanted as soon as no other request changes the player's data.</summary>
    public static bool IsNeedAttend { get; set; }

    /// <summary>A save is wanted as soon as no other request changes the player's data.</summary>
    public static bool IsNeedSave { get; set; }
    public static bool B_DataSaving { get; set; }
    public static bool B_CheckTime { get; set; }

    /// <summary>A new attendance day was granted, and its board waits to be opened.</summary>
    public static bool B_AttendShow { get; set; }

    /// <summary>The coupon entry of the settings is shown.</summary>
    public static bool B_CCheck { get; set; }

    public void Init()
    {
    }

    public void ResetAll()
    {
    }

    /// <summary>Number of the chosen language.</summary>
    public static int GetSavedLanguage() => 0;

    public static void SetPlay(bool play) => B_PLAY = play;

    /// <summary>Lets the clock tick again, from a whole second.</summary>
    public void PauseOff()
    {
    }

    /// <summary>Holds the periodic jobs while a video plays.</summary>
    public void SetAdsPause(bool paused)
    {
    }

    public void CheckAppStatus()
    {
    }

    /// <summary>Counts a resource load or unload; after many of them what nobody uses is dropped.</summary>
    public void UnloadResourcesCount()
    {
    }
}
