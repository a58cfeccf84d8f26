namespace SpiltInk;

/// <summary>
/// Talks to the game server. Each request ends in exactly one of its two callbacks, unless a fatal stop comes first.
/// </summary>
public partial class SvConnectManager : LastingSingleton<SvConnectManager>
{
    static bool B_INIT;

    public static string DeviceID { get; set; } = "";
    public static string UserAgent { get; set; } = "";

    /// <summary>Requests under way that change the player's data.</summary>
    public static int DataSavingCount { get; set; }

    /// <summary>Whether the network leads to a server; tests replace it.</summary>
    public static Func<Uri, bool> Reaches { get; set; } = Device.Reaches;

    /// <summary>False while the machine has no network that could lead to the game server.</summary>
    public static bool HasNetwork => !Uri.TryCreate(UrlApi.PreUrl, UriKind.Absolute, out var server) || Reaches(server);

    /// <summary>A fatal stop has come: every new request is ignored.</summary>
    public bool StopConnect { get; set; }

    public void Init()
    {
        if (!B_INIT)
        {
            B_INIT = true;
            Log.Info("Init SvConnectManager");
        }
    }

    /// <summary>Forgets the run that ends; its requests go unanswered.</summary>
    public void ResetAll()
    {
        StopAllRoutines();
        Held.Clear();
        (DeviceID, UserAgent, DataSavingCount) = ("", "", 0);
        (StopConnect, B_INIT, UpdateImgList) = (false, false, false);
    }

    public string GetUserAgent() => UserAgent.Length > 0 ? UserAgent : UserAgent = $"{Device.Model} / {Device.SystemText}";

    public string GetGameVersion() => Global.AppVersionBuild();

    /// <summary>Tells the player when there is no network, again and again until there is one.</summary>
    public void CheckNetwork()
    {
        if (!HasNetwork)
        {
            Log.Warning("INTERNET NOT AVAIL AT CHECK_NETWORK");
            SingleManager.OpenPopup1ButtonOnce(LocalizationText.GetText("error_checknetwork"), LocalizationText.GetText(Global.STR_OK), CheckNetwork);
        }
    }

    /// <summary>Ends every request and frees the input; only a restart or a logout lets new ones through.</summary>
    public void StopConnection()
    {
        StopConnect = true;
        StopAllRoutines();
        DataSavingCount = 0;
        CoverCamera.CoverReset();
    }
}
