namespace SpiltInk.Server;

/// <summary>The platform's side of accounts: signing in and out, linking, deleting.</summary>
internal static class AccountPaths
{
    public static void Add(GameApi api, SignInKeys keys)
    {
        api.Post<SignIn, SignInKey>(PlatformApi.Login, Audience.Anybody, keys.Make, LogIn);
        api.Post<SignIn, SignInSalt>(PlatformApi.Salt, Audience.Anybody, keys.MakeSalt, (_, salt) => salt);
        api.Get(PlatformApi.Status, Audience.Anybody, Status);
        api.Post<jBody, jBody>(PlatformApi.Logout, Audience.Accounts, body => body, LogOut);
        api.Post<jBody, jBody>(PlatformApi.Delete, Audience.Accounts, body => body, Delete);
        api.Post<SignIn, SignInKey>(PlatformApi.Link, Audience.Accounts, keys.Make, Link);
        api.Post<SignIn, SignIn>(PlatformApi.Unlink, Audience.Accounts, body => body, Unlink);
        api.Get(PlatformApi.Links, Audience.Accounts, Links);
    }

    static Member LogIn(Call call, SignInKey key)
    {
        var account = call.Server.SignIns.Enter(call, key);
        return new Member { id = account, token = Tokens.Make(call.Work, account) };
    }

    static AppStatus Status(Call call) => call.Server.Maintenance is { } maintenance && maintenance.Holds(call.Now)
        ? new AppStatus { status = eAppStatus.Maintenance, start = Unix(maintenance.Start), end = Unix(maintenance.End) }
        : new AppStatus { status = eAppStatus.Success };

    static jBody LogOut(Call call, jBody body)
    {
        Tokens.End(call.Work, call.Caller.Token);
        return new jBody("");
    }

    static jBody Delete(Call call, jBody body)
    {
        Accounts.Delete(call.Work, call.Caller.Account);
        return new jBody("");
    }

    static LinkList Link(Call call, SignInKey key)
    {
        Accounts.Link(call.Work, call.Caller.Account, key);
        return Links(call);
    }

    static LinkList Unlink(Call call, SignIn body)
    {
        Accounts.Unlink(call.Work, call.Caller.Account, body.kind);
        return Links(call);
    }

    static LinkList Links(Call call) => new() { links = Accounts.Links(call.Work, call.Caller.Account) };

    static long Unix(DateTime utc) => new DateTimeOffset(utc, TimeSpan.Zero).ToUnixTimeSeconds();
}
