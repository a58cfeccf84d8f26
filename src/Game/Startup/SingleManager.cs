namespace SpiltInk;

/// <summary>The core of the running game: its start, the login's state, and the marks that all screens ask for.</summary>
public partial class SingleManager : LastingSingleton<SingleManager>, IPlatformListener, IAttributionListener
{
    const int FrameRate = 30;

    /// <summary>Loads after which assets without users are dropped.</summary>
    const int ManyLoads = 20;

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

    static bool B_INIT { get; set; }

    static int I_UnloadCount { get; set; }

    public void Init()
    {
        if (B_INIT)
        {
            return;
        }
        B_INIT = true;
        Log.Info("Init SingleManager");
        WindowHost.FrameRate = FrameRate;
        UserState = eUserState.Logout;
        SvConnectManager.DeviceID = "G" + Device.Id;
        Service.Platform.Initialize(this);
        LocalizationText.SetLanguage(TextLanguage.CodeOf(GetSavedLanguage()));
        InitAppAnalytics();
    }

    /// <summary>Puts the marks of a run back; what the end of a request would have cleared is cleared here too.</summary>
    public void ResetAll()
    {
        (UserID, UserToken, UserState) = (null, null, eUserState.Logout);
        (B_PLAY, B_INIT, B_NewDay, B_Attending) = (false, false, false, false);
        (B_CheckTime, B_AttendShow) = (false, false);
        (B_DataSaving, IsNeedSave, IsNeedAttend) = (false, false, false);

        // A run that ends with a long absence has stopped the clock.
        PauseOff();
    }

    /// <summary>Number of the chosen language; until one is chosen, that of the system.</summary>
    public static int GetSavedLanguage()
    {
        var number = Storage.Saves.Get(Global.SAVE_Language, -1);
        if (number < 0)
        {
            number = TextLanguage.NumberOf(Device.Language);
            Storage.Saves.Set(Global.SAVE_Language, number);
        }
        return number;
    }

    public static void SetPlay(bool play) => B_PLAY = play;

    public void CheckAppStatus()
    {
        Log.Info("CheckAppStatus");
        Service.Platform.CheckAppStatus(onCheckAppStatus);
    }

    /// <summary>Counts a resource load or unload; after many of them what nobody uses is dropped.</summary>
    public void UnloadResourcesCount()
    {
        I_UnloadCount++;
        CallIn(1, CheckUnloadResources);
    }

    public void CheckUnloadResources()
    {
        if (I_UnloadCount > ManyLoads)
        {
            UnloadResources();
        }
    }

    public void UnloadResources()
    {
        I_UnloadCount = 0;
        Assets.Trim();
    }
}
