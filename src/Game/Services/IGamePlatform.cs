namespace SpiltInk;

/// <summary>
/// Accounts, purchases, coupons, notices and pages of the platform that sells the game. Answers come later, on the main
/// thread, to the listener.
/// </summary>
public interface IGamePlatform
{
    /// <summary>The way in of the last login on this device; none after a logout.</summary>
    SignInKind LastLogin { get; }

    /// <summary>The accounts by which the player can enter besides the device's own.</summary>
    IReadOnlyList<SignInKind> Links { get; }

    void Initialize(IPlatformListener listener);

    void Login(SignInKind kind);

    void Logout();

    void DeleteMember();

    /// <summary>Gives the account another way in.</summary>
    void CreateLink(SignInKind kind);

    void DeleteLink(SignInKind kind);

    /// <summary>Asks whether the game may be played now.</summary>
    void CheckAppStatus(Action<eAppStatus, AppStatus?> answer);

    /// <summary>Shows the platform's own words on a needed update or a maintenance.</summary>
    void ShowAppStatus(AppStatus status);

    /// <summary>Sells a product; the unique id leads back to the game's own purchase attempt.</summary>
    void Purchase(string productId, string uniqueId, string playerId);

    /// <summary>Reports what was paid for again, as long as the game hasn't finished it.</summary>
    void RestorePurchases();

    /// <summary>The game server knows of the purchase with this unique id.</summary>
    void FinishPurchase(string uniqueId);

    /// <summary>Asks for the store's names and prices.</summary>
    void LoadProducts();

    void UseCoupon(string code);

    void SetPush(PushKind kind, bool on);

    /// <summary>Plans a notice at a device time; returns its id.</summary>
    int AddNotice(DateTime at, string title, string body);

    void CancelNotice(string id);

    /// <summary>What the news say now; nothing when there are none.</summary>
    string News { get; }

    /// <summary>Shows the news of a kind, if there are any.</summary>
    void ShowNews(int kind);

    /// <summary>Takes the player's summary, as JSON.</summary>
    void SetUserData(string profile);

    void ShowPage(PlatformPage page, Action? closed = null);

    /// <summary>Opens a web address outside the game.</summary>
    void OpenWebView(string address);
}

/// <summary>Kinds of messages that reach the player while the game is closed.</summary>
public enum PushKind
{
    Usual,
    Night,
    Advertising,
}

/// <summary>Pages that the platform keeps for the game.</summary>
public enum PlatformPage
{
    Terms,
    Privacy,
    Faq,
    CustomerService,
}

/// <summary>Why the platform did not do as asked.</summary>
public readonly record struct PlatformError(int Code, string Message)
{
    /// <summary>There was no answer, so nobody knows whether it did.</summary>
    public bool IsLost => Code == (int)eErrorCode.INVALID_USER;

    /// <summary>The name leads into no account, or not with this secret.</summary>
    public bool IsNoWay => (PlatformCode)Code is PlatformCode.UnknownName or PlatformCode.WrongSecret;
}

/// <summary>A product as the store sells it, its price in the player's currency.</summary>
public sealed record StoreProduct(string Id, string Price);
