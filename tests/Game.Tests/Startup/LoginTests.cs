namespace SpiltInk.Tests;

/// <summary>From the tap on a login button to the loaded game scene.</summary>
public sealed class LoginTests : IntroTest
{
    static string Scene => Scenes.Current!.Name;

    [Fact]
    public void A_first_login_signs_in_twice_but_enters_the_game_server_once()
    {
        Open();
        Assert.True(IsShown("goBtnLoginGuest"));
        Intro.LoginGuest();
        Run(2);

        Assert.Equal((2, 1), (Server.Count(PlatformApi.Login), Server.Count(UrlApi.Login)));
        Assert.Equal("t1", RecordJson.Read<pLoginData>(Server.Requests.Single(request => request.Path == UrlApi.Login).Body)!.accessToken);
    }

    /// <summary>His ways in are lost, but he is still on the game's own server: he goes on, begins anew, or types his password.</summary>
    [Theory]
    [InlineData(SignInKind.Guest, true)]
    [InlineData(SignInKind.Guest, false)]
    [InlineData(SignInKind.Google, true)]
    public void No_new_player_begins_over_the_head_of_one_who_is_here(SignInKind kind, bool goesOn)
    {
        DesktopPlatform.FindOwnPlayer = () => new OwnPlayer("Ann", 3, 12, kind, kind == SignInKind.Guest ? "key" : "");
        try
        {
            Server.Reply(PlatformApi.Link, new LinkList());
            Open();
            Intro.LoginGuest();
            Run(1);
            Assert.Equal(("Ann  3-12", 0), (Find<Text>("txtPlayer").Value, Server.Count(PlatformApi.Login)));

            var box = Find<FoundBox>("found");
            (goesOn ? (Action)box.GoOn : box.Begin)();
            Run(2);

            Assert.Equal(kind == SignInKind.Google, IsShown("account"));
            Assert.Equal(kind == SignInKind.Guest ? 1 : 0, Server.Count(UrlApi.Login));
            Assert.Equal(kind == SignInKind.Guest && goesOn ? 1 : 0, Server.Count(PlatformApi.Link));
        }
        finally
        {
            DesktopPlatform.FindOwnPlayer = () => null;
        }
    }

    [Fact]
    public void The_player_is_asked_for_34_frames_after_the_tables_came()
    {
        Open();
        Intro.LoginGuest();
        var frames = 0;
        for (var tries = 0; tries < 1000 && Server.Count(UrlApi.Play) == 0; tries++)
        {
            frames += Server.Count(UrlApi.System);
            Run(0.01, 0.01f);
        }
        Assert.InRange(frames, 34, 38);
    }

    [Theory]
    [InlineData(UrlApi.GameVer)]
    [InlineData(UrlApi.Login)]
    [InlineData(UrlApi.System)]
    [InlineData(UrlApi.Play)]
    public void A_start_that_gets_stuck_says_so_and_can_be_taken_up_again(string path)
    {
        Server.Anew(path).Refuse(path, eErrorCode.DEFAULT_INTERNAL_ERROR);
        if (path == UrlApi.Play)
        {
            Server.Reply(path, new dPlayData());
            Server.Reply(path, Player("Ann"));
        }
        else
        {
            Server.Reply(path, new dGame { aosMin = 109, aosMax = 109 });
        }
        Open();
        for (var tries = 0; tries < 2; tries++)
        {
            if (IsShown("goPpLogin"))
            {
                Intro.LoginGuest();
                Run(6);
            }
            Assert.Equal(("error_version", Color.White), (Message, Find<Text>("txtMessage").Color));
            Assert.False(CoverCamera.IsCoverOn());
            foreach (var box in Boxes())
            {
                box.BtnYesPressed();
            }
            Run(20);
            if (path != UrlApi.Play)
            {
                break;
            }
        }
        Assert.True(path == UrlApi.GameVer ? IsShown("goPpLogin") : Scene == "ZEL Scene");
    }

    [Fact]
    public void A_returning_player_plays_on_and_a_new_one_is_asked_for_a_name()
    {
        Open();
        Intro.LoginGuest();
        Run(14);
        Assert.Equal("ZEL Scene", Scene);

        SingleManager.Instance.ResetAll();
        DataHandler.ResetAll();
        Server.Anew(UrlApi.Play).Reply(UrlApi.Play, Player(""));
        Open();
        Assert.True(IsShown("goStart"));
        Input.Type(EditKey.Enter);
        Run(14);
        Assert.Equal(("Intro Scene", true), (Scene, IsShown("goPnName")));
    }

    [Fact]
    public void What_is_to_be_downloaded_waits_for_the_player_and_a_failure_leads_back_to_the_button()
    {
        Server.Anew(Bundle).Reply(Bundle, new string('x', 1536));
        Open();
        Intro.LoginGuest();
        Run(14);
        Assert.Equal(("Intro Scene", true), (Scene, IsShown("goBundle")));

        Server.Anew(Bundle).Lose(Bundle);
        Intro.StartDownload();
        Run(1);
        Assert.Equal(["error_checknetwork"], Messages());
        Assert.Equal(("Intro Scene", true), (Scene, IsShown("goBundle")));

        Server.Anew(Bundle).Reply(Bundle, new string('x', 1536));
        Intro.StartDownload();
        Run(4);
        Assert.Equal("ZEL Scene", Scene);
    }

    [Fact]
    public void A_download_whose_size_nobody_tells_is_offered_only_when_it_fails()
    {
        Server.Anew(Bundle).Lose(Bundle);
        Open();
        Intro.LoginGuest();
        Run(14);
        Assert.Equal(("error_checknetwork", "error_unstablenetwork"), (Messages().Single(), Find<Text>("txtBundleInfo").Value));

        Server.Anew(Bundle).Reply(Bundle, "");
        Intro.StartDownload();
        Run(4);
        Assert.Equal("ZEL Scene", Scene);
    }

    /// <summary>It was given back on another device, or has another password since. The guest who was here before is found again.</summary>
    [Theory]
    [InlineData(PlatformCode.UnknownName)]
    [InlineData(PlatformCode.WrongSecret)]
    public void A_name_that_no_longer_opens_the_book_begins_no_new_one(PlatformCode code)
    {
        Open();
        Intro.LoginGuest();
        Run(1);
        Server.Reply(PlatformApi.Link, new LinkList { links = [new SignIn { kind = SignInKind.Google, name = "ann" }] });
        Service.Platform.CreateLink(SignInKind.Google);
        foreach (var _ in (int[])[1, 2])
        {
            (Find<InputField>("inputName").Value, Find<InputField>("inputPassword").Value) = ("ann", "blue door");
            Find<AccountBox>("account").Confirm();
        }
        Run(1);
        Assert.Equal(SignInKind.Google, Service.Platform.LastLogin);

        Server.Anew(PlatformApi.Login).Refuse(PlatformApi.Login, (eErrorCode)code);
        Open();
        Intro.NextScene();
        Run(1);
        Assert.Equal(("service_gone", true, false), (Messages().Single(), IsShown("goBtnLoginGuest"), CoverCamera.IsCoverOn()));
        Assert.True(Sent<SignIn>(PlatformApi.Login)[^1].mustExist);

        Server.Anew(PlatformApi.Login).Reply(PlatformApi.Login, new Member { id = "m1", token = "t2" });
        Intro.LoginGuest();
        Run(14);
        var ways = Sent<SignIn>(PlatformApi.Login);
        Assert.Equal((ways[0].secret, false, "ZEL Scene"), (ways[^1].secret, ways[^1].mustExist, Scene));
    }

    [Fact]
    public void The_game_scene_waits_for_the_end_of_the_prologue()
    {
        Open();
        var story = Find<PrologueUI>("IntroUIManager.prologueUI");
        story.PrologueStart();
        Intro.LoginGuest();
        Run(20);
        Assert.Equal("Intro Scene", Scene);

        story.SkipPrologue();
        Run(4);
        Assert.Equal("ZEL Scene", Scene);
    }

    [Fact]
    public void A_blocked_account_can_log_out_and_another_one_plays()
    {
        Server.Anew(UrlApi.Play).Refuse(UrlApi.Play, eErrorCode.FORBIDDEN_BAN_USER);
        Server.Reply(UrlApi.Play, Player("Bob"));
        Open();
        Intro.LoginGuest();
        Run(6);
        Boxes().Single(box => MessageOf(box) == "error_block").BtnYesPressed();
        Run(1);
        Assert.True(IsShown("goPpLogin"));

        foreach (var box in Boxes())
        {
            box.Object.SetActive(false);
        }
        Intro.LoginGuest();
        Run(14);
        Assert.Equal(("ZEL Scene", "Bob"), (Scene, DataHandler.PlayData.playerName));
    }

    [Theory]
    [InlineData(0, "error_unstablenetwork")]
    [InlineData((int)eErrorCode.TOO_FAST, "error_unstablenetwork")]
    [InlineData((int)PlatformCode.TooManyTries, "service_later")]
    public void Whoever_does_not_get_in_is_offered_the_same_login_again_and_hears_of_a_bad_line_or_a_full_server(int refusal, string told)
    {
        Open();
        Intro.LoginGoogle();
        Find<AccountBox>("account").Leave();
        Assert.Equal((true, false, 0), (IsShown("goPpLogin"), IsShown("goStart"), Messages().Length));

        Server.Anew(PlatformApi.Login);
        if (refusal != 0)
        {
            Server.Refuse(PlatformApi.Login, (eErrorCode)refusal);
        }
        else
        {
            Server.Lose(PlatformApi.Login);
        }
        Intro.LoginGuest();
        Run(1);
        Assert.Equal((true, false, told), (IsShown("goPpLogin"), IsShown("goStart"), Messages().Single()));
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Theory]
    [InlineData("until May", "error_block\nuntil May")]
    [InlineData("", "error_block")]
    public void An_account_that_the_platform_blocks_is_told_and_the_game_ends(string reason, string told)
    {
        Server.Anew(PlatformApi.Login).Reply(PlatformApi.Login, RecordJson.WriteText(new SvError { status = 402, code = (eErrorCode)PlatformCode.Blocked, message = reason }), 402);
        Open();
        Intro.LoginGuest();
        Run(1);
        Assert.Equal([told], Messages());
        Assert.False(CoverCamera.IsCoverOn());
        Boxes()[0].BtnYesPressed();
        Run(1);
        Assert.True(Engine.QuitAsked);
    }
}
