namespace SpiltInk.Server;

/// <summary>What the game asks on its way from the first screen into play.</summary>
internal static class StartPaths
{
    /// <summary>Characters that a coupon code may have; the game offers coupons from 10 on.</summary>
    const int CouponLength = 16;

    const int LongestDevice = 64;

    public static void Add(GameApi api)
    {
        api.Get(UrlApi.GameVer, Audience.Anybody, Info);
        api.Post<pLoginData>(UrlApi.Login, Audience.Games, LogIn);
        api.Read(UrlApi.System, call => call.Tables.Reply);
        api.Read(UrlApi.Play, Play);
        api.Read(UrlApi.GetTime, call => new dTime { serverTime = call.Now });
    }

    static dGame Info(Call call)
    {
        var maintenance = call.Server.Maintenance;
        return new dGame
        {
            aosMin = GameHeaders.CurrentVersion,
            aosMax = GameHeaders.CurrentVersion,
            aosCouponMax = Coupons.IsAnyOpen(call.Work, call.Now) ? CouponLength : 0,
            isUpdate = maintenance?.Holds(call.Now) ?? false,
            updateStartAt = maintenance?.Start ?? default,
            updateEndAt = maintenance?.End ?? default,
            serverTime = call.Now,
        };
    }

    static dPlayData Play(PlayerCall call)
    {
        Purchases.Renew(call);
        return new dPlayData();
    }

    /// <summary>Makes the device the player's current one, and the player himself when he is new.</summary>
    static pLoginReturn LogIn(Call call, pLoginData body)
    {
        var account = Tokens.Check(call.Work, body.accessToken);
        Refusal.Unless(!Accounts.IsBanned(call.Work, account), eErrorCode.FORBIDDEN_BAN_USER, "blocked account");
        Refusal.Unless(call.Caller.Device.Length <= LongestDevice, "no device has such an id");
        call.Server.SignIns.CountLogin(account);
        var player = Players.Find(call.Work, account) ?? Add(call, account);
        if (Players.TakeDevice(call.Work, player.State.Id, call.Caller.Device))
        {
            // What the device holds is somebody else's by now.
            player.State.savedBy = PlayerState.NoDevice;
        }

        Stamps.PutRight(player.State, call.Tables, call.Now);
        KnownTime.Note(call.Work, call.Now);
        Boards.ShowPlayer(call.Work, call.Tables, player.State, call.Now);
        player.Keep(call.Work);
        return new pLoginReturn { isPlayedElsewhere = player.State.IsSavedElsewhere(call.Caller.Device) };
    }

    static StoredPlayer Add(Call call, string account)
    {
        Players.Add(call.Work, account, NewPlayer.Make(call.Tables, call.Server.Options, call.Now));
        return Players.Get(call.Work, account);
    }
}
