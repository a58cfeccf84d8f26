namespace SpiltInk.Tests;

/// <summary>Accounts of the desktop's platform, in the running game.</summary>
public sealed class AccountTests : LinkTest
{
    public AccountTests()
    {
        Server.Reply(PlatformApi.Login, new Member { id = "m1", token = "t1" });
        OpenGame();
        SingleManager.Instance.LoginGuest();
        Run(1);
    }

    [Fact]
    public void A_login_that_fails_behind_the_game_leaves_the_old_token_in_use()
    {
        Server.Anew(PlatformApi.Login).Lose(PlatformApi.Login);
        SingleManager.Instance.LoginRefresh();
        Assert.Equal(eUserState.Refreshing, SingleManager.UserState);
        Run(1);
        Assert.Equal((eUserState.Login, "t1"), (SingleManager.UserState, SingleManager.UserToken));
    }

    [Fact]
    public void A_logout_saves_first_then_wipes_the_device_and_nothing_comes_back()
    {
        DataHandler.PlayGoods.gold = 4711;
        SingleManager.Instance.LogoutAuto();
        Run(2);

        var sent = Server.Requests.Select(request => request.Path).Where(path => path is UrlApi.SaveData or PlatformApi.Logout);
        Assert.Equal([UrlApi.SaveData, PlatformApi.Logout], sent);
        Assert.Equal(["msg_logout"], Messages());
        DataHandler.AddGold(eGoodsGet.None, 1);
        Service.Chat.Disconnect();
        Service.Chat.Listener!.OnDisconnected("the server ends his line", isRefused: false);
        Run(70);
        Assert.Equal((0, false, false), (cPlayGoods.Load().gold, SingleManager.B_PLAY, Service.Chat.IsConnected));
    }

    [Fact]
    public void A_deletion_whose_answer_got_lost_is_found_done_at_the_next_press()
    {
        Server.Refuse(PlatformApi.Delete, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN);
        Server.Lose(PlatformApi.Delete);
        Server.Refuse(PlatformApi.Delete, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN);
        for (var i = 0; i < 3; i++)
        {
            SingleManager.Instance.DeleteMember();
            Run(1);
        }
        Assert.Equal(["DeleteMemberFail - 401 : no", "DeleteMemberFail - -189 : error_unstablenetwork", "msg_deletemember"], Messages());
        Assert.Equal(SignInKind.None, Service.Platform.LastLogin);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_save_nobody_is_logged_out_not_even_when_it_comes_later(bool isRefused)
    {
        if (isRefused)
        {
            Server.Refuse(UrlApi.SaveData, eErrorCode.DEFAULT_INTERNAL_ERROR);
        }
        else
        {
            Server.Lose(UrlApi.SaveData);
        }
        MainUIManager.Instance.Logout();
        Run(3);
        Assert.False(CoverCamera.IsCoverOn());
        Server.Anew(UrlApi.SaveData);
        Run(6);
        Assert.Equal((0, eUserState.Login), (Server.Count(PlatformApi.Logout), SingleManager.UserState));
    }

    [Fact]
    public void What_was_won_during_the_save_is_known_before_the_player_is_logged_out()
    {
        var save = Server.Hold(UrlApi.SaveData);
        MainUIManager.Instance.Logout();
        Run(1);
        var won = Server.Hold(UrlApi.StageSave);
        SvConnectManager.Instance.Send<jBody>(Errand.Tell, UrlApi.StageSave, static _ => { }, cover: false);
        save.Answer(new pSaveReturn());
        Run(1);
        Assert.Equal(0, Server.Count(PlatformApi.Logout));

        won.Answer(new jBody("done"));
        Run(1);
        save.Answer(new pSaveReturn());
        Run(1);
        Assert.Equal(1, Server.Count(PlatformApi.Logout));
    }

    [Fact]
    public void A_maintenance_that_begins_in_play_ends_all_requests_and_is_told_on_a_page_that_holds_the_game()
    {
        Server.Reply(PlatformApi.Status, new AppStatus { status = eAppStatus.Maintenance });
        SingleManager.Instance.CheckAppStatus();
        Run(1);
        Assert.Equal((true, true, true), (SvConnectManager.Instance.StopConnect, IsShown("txtPage"), CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void A_lost_answer_is_not_taken_for_a_no()
    {
        Server.Lose(PlatformApi.Link);
        Server.Lose(PlatformApi.Coupon);
        SettingManager.Instance.LinkGoogle();
        Type("ann", "blue door");
        Type("ann", "blue door");
        Run(1);
        Assert.Equal(("error_unstablenetwork", false), (Messages().Single(), CoverCamera.IsCoverOn()));

        Boxes()[0].BtnYesPressed();
        SettingManager.Instance.CheckCouponNumber();
        Run(1);
        Assert.Equal("error_unstablenetwork", Messages().Single());
        SettingManager.Instance.CheckCouponNumber();
        Run(1);
        var coupons = Server.Requests.Where(request => request.Path == PlatformApi.Coupon).ToArray();
        Assert.Equal((6, 1), (coupons.Length, coupons.Select(request => request.Message.Headers.GetValues(RequestKey.Header).Single()).Distinct().Count()));
    }

    [Fact]
    public void A_double_click_leaves_the_keyboard_with_the_password_that_is_to_be_repeated()
    {
        SettingManager.Instance.LinkGoogle();
        (Find<InputField>("inputName").Value, Find<InputField>("inputPassword").Value) = ("ann", "blue door");
        Run(0.1);
        var confirm = Find<Button>("btnConfirm").Object;
        Input.Tap(confirm);
        Input.Tap(confirm);
        Run(0.5);
        Input.Type("blue door");
        Run(0.2);
        Assert.Equal(("service_repeat", "blue door"), (Find<Text>("txtHelp").Value, Find<InputField>("inputPassword").Value));
    }

    [Fact]
    public void A_guest_gets_a_name_keeps_the_account_and_can_give_the_name_back()
    {
        Server.Reply(PlatformApi.Link, new LinkList { links = [new SignIn { kind = SignInKind.Google, name = "ann" }] });
        Server.Reply(PlatformApi.Unlink, new LinkList());
        CoverCamera.CoverHold();
        SingleManager.Instance.GoogleCreateLink();
        Type("ann", "blue door");
        Type("ann", "blue door");
        Run(1);
        Assert.Equal((SignInKind.Google, false), (Service.Platform.LastLogin, CoverCamera.IsCoverOn()));
        Assert.DoesNotContain("blue door", Server.Requests.Last(request => request.Path == PlatformApi.Link).Body);

        SingleManager.Instance.GoogleDeleteLink();
        Run(1);
        Assert.Equal((SignInKind.Guest, false), (Service.Platform.LastLogin, CoverCamera.IsCoverOn()));
        Assert.Equal([PlatformApi.Link, PlatformApi.Unlink], Server.Requests.Select(request => request.Path).TakeLast(2));
        Assert.Empty(Service.Platform.Links);
    }

    [Fact]
    public void A_name_whose_return_gets_no_answer_can_be_given_back_again_and_the_account_still_be_entered()
    {
        Server.Reply(PlatformApi.Link, new LinkList { links = [new SignIn { kind = SignInKind.Google, name = "ann" }] });
        Server.Lose(PlatformApi.Unlink);
        SettingManager.Instance.LinkGoogle();
        Type("ann", "blue door");
        Type("ann", "blue door");
        Run(1);
        SingleManager.Instance.GoogleDeleteLink();
        Run(1);
        SingleManager.Instance.GoogleDeleteLink();
        Run(1);
        Assert.Equal(2, Server.Count(PlatformApi.Unlink));

        SingleManager.Instance.LogoutAuto();
        Run(2);
        SingleManager.Instance.LoginGuest();
        Run(1);

        var (own, used) = (Sent(PlatformApi.Link), Sent(PlatformApi.Login));
        Assert.Equal((SignInKind.Guest, own.secret), (used.kind, used.secret));

        SignIn Sent(string path) => RecordJson.Read<SignIn>(Server.Requests.Last(request => request.Path == path).Body)!;
    }

    [Fact]
    public void A_wrong_password_can_be_typed_again_and_a_cancel_ends_the_login()
    {
        Server.Anew(PlatformApi.Login).Refuse(PlatformApi.Login, (eErrorCode)PlatformCode.WrongSecret);
        SingleManager.Instance.LoginGoogle();
        Type("ann", "red door");
        Run(1);
        Assert.Equal("service_wrong", Scenes.Find("account")!.GetAllBelow<Text>().First(text => text.Object.Name == "txtHelp").Value);
        Assert.Equal(eUserState.Loading, SingleManager.UserState);

        Input.PressBack();
        Run(0.2);
        Assert.Equal((eUserState.Logout, false, false), (SingleManager.UserState, IsShown("account"), CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void A_purchase_is_confirmed_or_cancelled_by_the_player_and_charges_nothing()
    {
        Server.Reply(PlatformApi.Order, new StoreReceipt { productId = "qz_110002", orderId = "o1", attemptId = "7", json = "{}", signature = "s" });
        using var events = new EventList();
        SingleManager.Instance.Purchase("qz_110002", "7");
        Assert.True(IsShown("store"));
        ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0].Confirm();
        Run(1);
        Assert.Contains("engine UseCash use_name=qz_110002", events);

        SingleManager.Instance.Purchase("qz_110002", "8");
        ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0].Leave();
        Run(1);
        Assert.Equal((1, false), (Server.Count(PlatformApi.Order), CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void Reminders_are_planned_once_until_they_are_cancelled()
    {
        SingleManager.Instance.AddLocalPush();
        var (first, last) = (NoticeIn(1), NoticeIn(120));
        SingleManager.Instance.AddLocalPush();
        Assert.Equal((first, last, first + 20), (NoticeIn(1), NoticeIn(120), last));
        SingleManager.Instance.RemoveLocalPush();
        Assert.Equal((-1, -1), (NoticeIn(1), NoticeIn(120)));
        SingleManager.Instance.AddLocalPush();
        Assert.Equal((last + 1, last + 21), (NoticeIn(1), NoticeIn(120)));

        static int NoticeIn(int days) => Storage.Saves.Get($"localpush{days}", -1);
    }

    [Fact]
    public void A_new_account_wants_its_password_twice()
    {
        Server.Anew(PlatformApi.Login).Refuse(PlatformApi.Login, (eErrorCode)PlatformCode.UnknownName);
        Server.Refuse(PlatformApi.Login, (eErrorCode)PlatformCode.UnknownName);
        Server.Reply(PlatformApi.Login, new Member { id = "m2", token = "t2" });
        Server.Requests.Clear();
        SingleManager.Instance.LoginGoogle();
        Assert.Equal(("service_newname", 1), Enter("blue door"));
        Assert.Equal(("service_differs", 1), Enter("blue dor"));
        Assert.Equal(("service_newname", 2), Enter("red door"));
        Type("ann", "red door");
        Run(1);
        Assert.Equal((false, "t2"), (IsShown("account"), SingleManager.UserToken));
        var sent = Server.Requests.Where(request => request.Path == PlatformApi.Login).Select(request => RecordJson.Read<SignIn>(request.Body)!.mustExist);
        Assert.Equal([true, true, false], sent.Take(3));

        (string, int) Enter(string password)
        {
            Find<InputField>("inputName").Value = "ann";
            Find<InputField>("inputPassword").Focus();
            Input.Type(password);
            Input.Type(EditKey.Enter);
            Run(1);
            Assert.True(Find<InputField>("inputPassword").IsFocused);
            return (Find<Text>("txtHelp").Value, Server.Count(PlatformApi.Login));
        }
    }

    static void Type(string name, string password)
    {
        (Find<InputField>("inputName").Value, Find<InputField>("inputPassword").Value) = (name, password);
        Find<AccountBox>("account").Confirm();
    }
}
