namespace SpiltInk.Server;

/// <summary>The passes.</summary>
internal static class PassPaths
{
    public static void Add(GameApi api) => api.Read(UrlApi.PassRefresh, _ => new dPassData { sysPass = [], playPass = [] });
}
