namespace SpiltInk;

/// <summary>Tells the analytics services what players do: the engine's, the app's once it is ready, and the attribution.</summary>
public static partial class AnalyticsMgr
{
    const string D_PLATFORM = "Android";

    static Dictionary<string, object>? dicEventDevice;

    static bool AppAnalyticsReady { get; set; }

    public static void Init() => dicEventDevice ??= new Dictionary<string, object>
    {
        ["platform"] = D_PLATFORM,
        ["game_ver"] = Global.AppVersion(),
        ["os_ver"] = Device.SystemText,
        ["device_type"] = Device.Model,
    };

    /// <summary>From now on the app analytics get their events too.</summary>
    public static void OnAppAnalyticsReady() => AppAnalyticsReady = true;

    public static void EventOpenApp() => ToEngine("EventOpenApp", dicEventDevice);

    public static void EventCheckGameVer() => ToEngine("EventCheckGameVer", dicEventDevice);

    public static void EventOpenAppFirst()
    {
        ToEngine("EventOpenAppFirst", dicEventDevice);
        ToAttribution("af_first_open");
    }

    public static void EventTryLoginGuest() => ToEngine("EventTryLoginGuest", dicEventDevice);

    public static void EventTryLoginApple() => ToEngine("EventTryLoginApple", dicEventDevice);

    public static void EventTryLoginGoogle() => ToEngine("EventTryLoginGoogle", dicEventDevice);

    public static void EventFinishLoginGuest() => ToEngine("EventFinishLoginGuest", dicEventDevice);

    public static void EventFinishLoginApple() => ToEngine("EventFinishLoginApple", dicEventDevice);

    public static void EventFinishLoginGoogle() => ToEngine("EventFinishLoginGoogle", dicEventDevice);

    public static void EventCheckUserID(string userid)
    {
        ToApp("CheckUserId", With("uid", userid));
        Service.Attribution.SetCustomer(userid);
    }

    static void ToEngine(string name, IReadOnlyDictionary<string, object>? parameters = null) => Service.EngineAnalytics.Send(name, parameters);

    static void ToApp(string name, IReadOnlyDictionary<string, object>? parameters = null)
    {
        if (AppAnalyticsReady)
        {
            Service.AppAnalytics.Send(name, parameters);
        }
    }

    static void ToAttribution(string name, IReadOnlyDictionary<string, object>? parameters = null) => Service.Attribution.Send(name, parameters);

    static Dictionary<string, object> With(string key, object value) => new() { [key] = value };
}
