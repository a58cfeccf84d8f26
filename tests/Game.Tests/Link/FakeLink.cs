/*
 * Puts a client that ends in FakeServer, and made-up addresses, into the static fields through
 * which the game reaches its server; Dispose restores them. As these fields are shared, two links
 * must not be alive at once.
 */
namespace SpiltInk.Tests;

/// <summary>Logs a player in to a server that the test plays.</summary>
public sealed class FakeLink : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so these three still catch the earlier
    /// values.
    /// </summary>
    readonly HttpClient http = Transfer.Http;
    readonly TimeSpan patience = Transfer.Patience;
    readonly (string Api, string Assets) addresses = (UrlApi.PreUrl, UrlAsset.PreUrl);

    public FakeLink()
    {
        Transfer.Http = new HttpClient(Server);
        (UrlApi.PreUrl, UrlAsset.PreUrl) = ("http://game", "http://game/assets/");
        SvConnectManager.Reaches = _ => true;
        LogIn();
    }

    public FakeServer Server { get; } = new();

    /// <summary>The game's start forgets who was logged in.</summary>
    public static void LogIn() => (SingleManager.UserState, SingleManager.UserToken) = (eUserState.Login, "secret");

    public void Dispose()
    {
        Transfer.Http = http;
        Transfer.Patience = patience;
        (UrlApi.PreUrl, UrlAsset.PreUrl) = addresses;
        SvConnectManager.Reaches = Device.Reaches;
        (SingleManager.UserState, SingleManager.UserToken) = (default, null);
    }
}
