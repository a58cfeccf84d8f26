namespace SpiltInk;

/// <summary>The services outside the game, and the keys of its accounts there. What stands here is made for a desktop player.</summary>
public static class Service
{
    public static IGamePlatform Platform { get; set; } = new DesktopPlatform();

    public static IRewardedVideos Videos { get; set; } = new DesktopVideos();

    public static IAssetBundles Bundles { get; set; } = new DesktopBundles();

    public static IEventSink EngineAnalytics { get; set; } = new EventFile("engine");

    public static IAppAnalytics AppAnalytics { get; set; } = new EventFile("app");

    public static IAttribution Attribution { get; set; } = new EventFile("attribution");

    public static IRoomService Rooms { get; set; } = new ServerRooms(SvConnectManager.MakeLineRequest, Engine.Post);

    public static IChatService Chat { get; set; } = new ServerChat(SvConnectManager.MakeLineRequest, Engine.Post);

    /// <summary>Key of the game's account at the attribution service; a setting.</summary>
    public static string AttributionKey { get; set; } = "";

    /// <summary>Key of the game's account at the video service; a setting.</summary>
    public static string VideoKey { get; set; } = "";
}
