namespace SpiltInk.Server;

/// <summary>The platform's side of accounts: signing in and out, linking, deleting.</summary>
internal static class AccountPaths
{
    public static void Add(GameApi api)
    {
        api.Post<SignIn>(PlatformApi.Login, Audience.Anybody, LogIn);
        api.Post<SignIn>(PlatformApi.Salt, Audience.Anybody, (call, body) => call.Server.SignInKeys.MakeSalt(body));
        api.Get(PlatformApi.Status, Audience.Anybody, Status);
        api.Post<jBody>(PlatformApi.Logout, Audience.Accounts, LogOut);
        api.Post<jBody>(PlatformApi.Delete, Audience.Accounts, Delete);
        api.Post<SignIn>(PlatformApi.Link, Audience.Accounts, Link);
        api.Post<SignIn>(PlatformApi.Unlink, Audience.Accounts, Unlink);
        api.Get(PlatformApi.Links, Audience.Accounts, Links);
    }

    static Member LogIn(Call call, SignIn body)
    {
        var account = call.Server.SignIns.Enter(call, call.Server.SignInKeys.Make(body));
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

    static LinkList Link(Call call, SignIn body)
    {
        Accounts.Link(call.Work, call.Caller.Account, call.Server.SignInKeys.Make(body));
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
