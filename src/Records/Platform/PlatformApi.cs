namespace XemDataFormat;

/// <summary>Paths of the game platform's stand-in, which the game server runs beside its own. All but the first three need the access token.</summary>
public static class PlatformApi
{
    /// <summary>Takes a <see cref="SignIn"/>, gives a <see cref="Member"/>. An unknown name makes a new account, unless it must exist.</summary>
    public const string Login = "/platform/login";

    /// <summary>Takes a <see cref="SignIn"/> without its secret, gives the <see cref="SignInSalt"/> for it.</summary>
    public const string Salt = "/platform/salt";

    /// <summary>Gives an <see cref="AppStatus"/>.</summary>
    public const string Status = "/platform/status";

    /// <summary>Ends the token that asks; the account stays.</summary>
    public const string Logout = "/platform/logout";

    /// <summary>Deletes the account with everything that belongs to it.</summary>
    public const string Delete = "/platform/delete";

    /// <summary>Gives the account another way in: takes a <see cref="SignIn"/>.</summary>
    public const string Link = "/platform/link";

    /// <summary>Takes a <see cref="SignIn"/> of which only the kind counts, and removes the account's ways in of that kind.</summary>
    public const string Unlink = "/platform/unlink";

    /// <summary>Gives a <see cref="LinkList"/>.</summary>
    public const string Links = "/platform/links";

    /// <summary>Redeems a <see cref="CouponCode"/>; its rewards come by mail.</summary>
    public const string Coupon = "/platform/coupon";

    /// <summary>Takes a <see cref="StoreOrder"/> that the player has confirmed, gives a <see cref="StoreReceipt"/>. Each attempt is paid for once.</summary>
    public const string Order = "/platform/order";

    /// <summary>Gives the <see cref="StoreReceipt"/> of what the store has for the player without his asking, or an empty one.</summary>
    public const string Gift = "/platform/gift";
}

/// <summary>Codes of the platform's refusals, carried by <see cref="SvError"/>.</summary>
public enum PlatformCode
{
    /// <summary>The token is unknown or was ended.</summary>
    NotSignedIn = 401,

    /// <summary>The name is known, but not with this secret.</summary>
    WrongSecret = 403,

    /// <summary>Nobody has the name.</summary>
    UnknownName = 404,

    /// <summary>The account is blocked for good.</summary>
    Blocked = 407,

    /// <summary>The name belongs to another account, or it is the last way into this one.</summary>
    LinkRefused = 409,

    /// <summary>The coupon is unknown, over, or was used before.</summary>
    CouponRefused = 410,

    /// <summary>Too many tries with this name.</summary>
    TooManyTries = 429,

    /// <summary>The store doesn't sell the product.</summary>
    UnknownProduct = 5000,
}

/// <summary>Ways to sign in.</summary>
public enum SignInKind
{
    None = 0,

    /// <summary>An account that only this device can enter.</summary>
    Guest = 1,
    Google = 2,
    Apple = 3,
    Facebook = 4,
    Twitter = 5,
}

/// <summary>
/// A way into an account. A guest's name and secret are drawn by the device, at least 16 random characters each, and kept
/// there; the others are typed, and what is sent of their secrets is a <see cref="SignInSalt.Stretch"/>.
/// </summary>
public class SignIn
{
    public SignInKind kind;
    public string name = "";
    public string secret = "";

    /// <summary>An unknown name is refused instead of opening an account.</summary>
    public bool mustExist;
}

/// <summary>An account that is signed in, and the token that proves it.</summary>
public class Member
{
    public string id = "";
    public string token = "";
}

/// <summary>The ways into an account, without their secrets.</summary>
public class LinkList
{
    public SignIn[] links = [];
}

/// <summary>Whether the game may be played now.</summary>
public class AppStatus
{
    public eAppStatus status;

    /// <summary>Start and end of the maintenance in UNIX seconds.</summary>
    public long start;
    public long end;
}

/// <summary>A coupon's code as it was typed.</summary>
public class CouponCode
{
    public string code = "";
}

/// <summary>A product to be paid for, with the id of the purchase attempt that the game server gave.</summary>
public class StoreOrder
{
    /// <summary>The gift for those who registered before the game came out.</summary>
    public const string Preorder = "qz_pre_registration";

    public string productId = "";
    public string attemptId = "";

    /// <summary>Only the receipt of an earlier order is wanted.</summary>
    public bool mustExist;
}

/// <summary>What the store says of a paid order. The game server accepts the text only with its signature.</summary>
public class StoreReceipt
{
    public string orderId = "";
    public string productId = "";
    public string attemptId = "";
    public string currency = "";
    public long price;
    public string json = "";
    public string signature = "";
}
