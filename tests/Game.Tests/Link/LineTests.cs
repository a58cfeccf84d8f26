namespace SpiltInk.Tests;

/// <summary>What becomes of requests that change the player, whatever the line to the server does.</summary>
public sealed class LineTests : LinkTest
{
    const string Path = "/api/test";
    const string Other = "/api/other";

    readonly List<string> told = [];

    public LineTests() => OpenGame();

    static SvConnectManager Line => SvConnectManager.Instance;

    [Fact]
    public void Requests_go_out_in_their_order_each_after_the_answer_to_the_one_before()
    {
        var first = Server.Hold(Path);
        Send(Errand.Tell, Path);
        Send(Errand.Ask, Other);
        Run(2);
        Assert.Equal((0, true), (Server.Count(Other), CoverCamera.IsCoverOn()));

        first.Answer(new jBody("done"));
        Run(0.3);
        Assert.Equal([Path, Other], told);
        Assert.Equal((true, false), (Line.IsSettled, CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void After_ten_seconds_the_player_is_told_once_and_plays_on_until_all_is_answered_in_order()
    {
        Server.Lose(Path);
        Send(Errand.Tell, Path);
        Send(Errand.Keep, Other);
        Send(Errand.Ask, $"{Other}/draw");
        Run(12);

        Assert.Equal([$"{Path} late", $"{Other}/draw INVALID_USER", $"{Other} late"], told);
        Assert.Equal(["error_unstablenetwork"], Messages());
        Assert.Equal((false, true), (CoverCamera.IsCoverOn(), Line.IsOverdue));
        Boxes()[0].BtnYesPressed();

        Run(60);
        Assert.Empty(Messages());
        Server.Anew(Path);
        Run(6);
        Assert.Equal([Path, Other], told[3..]);
        Assert.True(Line.IsSettled);
        Assert.Single(KeysOf(Path).Distinct());
        Assert.Equal(0, Server.Count($"{Other}/draw"));
    }

    [Fact]
    public void What_was_asked_for_is_only_asked_about_once_the_player_has_gone_on()
    {
        Server.Lose(Path);
        Send(Errand.Ask, Path);
        Run(12);
        Assert.Equal([false, false, false, true], Server.Requests.Where(request => request.Path == Path).Select(request => request.Message.Headers.Contains(RequestKey.LateHeader)).Take(4));

        Server.Anew(Path).Refuse(Path, eErrorCode.TOO_LATE);
        Run(6);
        Assert.Equal([$"{Path} late", $"{Path} TOO_LATE"], told);
        Assert.True(Line.MayBegin());
    }

    [Fact]
    public void A_press_in_vain_waits_for_the_overdue_answer_and_says_how_that_went()
    {
        Server.Lose(Path);
        Send(Errand.Tell, Path);
        Run(12);
        Boxes()[0].BtnYesPressed();

        Assert.Equal((false, true), (Line.MayBegin(), CoverCamera.IsCoverOn()));
        Run(1);
        Assert.Equal(["error_unstablenetwork"], Messages());
        Assert.False(CoverCamera.IsCoverOn());
        Boxes()[0].BtnYesPressed();

        Server.Anew(Path);
        Send(Errand.Ask, Other);
        Run(1);
        Assert.Equal([$"{Path} late", $"{Other} INVALID_USER", Path], told);
        Assert.Empty(Messages());
        Assert.Contains(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<Text>()), text => text is { Value: "line_back", Object.ActiveInScene: true });
        Assert.True(Line.MayBegin());
    }

    [Fact]
    public void Behind_an_overdue_answer_the_player_waits_again_for_what_comes_next()
    {
        Server.Lose(Path);
        Send(Errand.Tell, Path);
        Run(4);
        Boxes()[0].BtnYesPressed();
        var next = Server.Hold(Other);
        Send(Errand.Tell, Other);
        Run(0.2);
        Assert.False(CoverCamera.IsCoverOn());

        Server.Anew(Path);
        Run(5);
        Assert.Equal((1, true), (next.Count, CoverCamera.IsCoverOn()));
        next.Answer(new jBody("done"));
        Run(0.2);
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void A_press_waits_for_a_login_that_is_renewed_as_for_the_answer()
    {
        Server.Reply(PlatformApi.Login, new Member { id = "m1", token = "t1" });
        SingleManager.Instance.LoginGuest();
        Run(1);
        Server.Lose(Path);
        Send(Errand.Tell, Path);
        Run(4);
        Boxes()[0].BtnYesPressed();

        SingleManager.UserState = eUserState.Logout;
        var login = Server.Anew(Path).Anew(PlatformApi.Login).Hold(PlatformApi.Login);
        Line.MayBegin();
        Run(2);
        Assert.Equal((true, 0), (CoverCamera.IsCoverOn(), Boxes().Count));
        login.Answer(new Member { id = "m1", token = "t2" });
        Run(1);
        Assert.Equal((Path, 0), (told[^1], Boxes().Count));
    }

    [Fact]
    public void What_nobody_pressed_neither_hurries_the_overdue_answer_nor_opens_a_message()
    {
        Server.Lose(Path);
        Send(Errand.Tell, Path, cover: false);
        Run(12);
        var tries = Server.Count(Path);
        Send(Errand.Ask, Other, cover: false);
        Send(Errand.Try, Other, cover: false);
        Run(1);

        Assert.Equal([$"{Path} late", $"{Other} INVALID_USER", $"{Other} INVALID_USER"], told);
        Assert.Empty(Messages());
        Assert.InRange(Server.Count(Path) - tries, 0, 1);
    }

    [Fact]
    public void Without_a_network_the_player_reads_it_once_and_the_request_goes_out_when_it_is_back()
    {
        SvConnectManager.Reaches = _ => false;
        Send(Errand.Tell, Path);
        Run(3);
        Assert.Equal(["error_checknetwork"], Messages());
        Assert.False(CoverCamera.IsCoverOn());
        Boxes()[0].BtnYesPressed();
        Run(3);
        Assert.Empty(Messages());

        SvConnectManager.Reaches = _ => true;
        Run(0.5);
        Assert.Equal([$"{Path} late", Path], told);
    }

    [Fact]
    public void Only_the_servers_own_word_is_an_answer()
    {
        (string Name, Action Reply)[] replies =
        [
            ("a gateway", () => Server.Reply(Path, "<html>Bad gateway</html>", 502)),
            ("an error without a code", () => Server.Reply(Path, "{\"error\":\"bad gateway\"}", 502)),
            ("a login page", () => Server.Reply(Path, "<html>Room number?</html>")),
            ("half a record", () => Server.Reply(Path, "{\"body\":\"do")),
            ("nothing", () => Server.Reply(Path, "")),
            ("in a hurry", () => Server.Refuse(Path, eErrorCode.TOO_FAST)),
        ];
        foreach (var (name, reply) in replies)
        {
            told.Clear();
            Server.Anew(Path);
            reply();
            Send(Errand.Tell, Path, cover: false);
            Run(150);
            Assert.True(Line.IsOverdue, name);
            Server.Anew(Path);
            Run(6);
            Assert.Equal([$"{Path} late", Path], told);
        }
    }

    [Fact]
    public void A_server_that_answers_something_else_again_and_again_does_not_block_the_line_for_ever()
    {
        Server.Reply(Path, "{}");
        Send(Errand.Tell, Path);
        Run(130);
        Assert.Equal([$"{Path} late", $"{Path} DATA_ERROR"], told);
        Assert.True(Line.IsSettled);
    }

    [Fact]
    public void What_only_the_device_knows_is_told_at_the_next_start_with_the_gold_that_it_brings()
    {
        Server.Lose(Path);
        Line.Send<jBody, pSkillReinData>(Errand.Keep, Path, new pSkillReinData { id = 1, goldUsed = 70 }, (_, _) => { });
        Line.Send<jBody, pShopBuyData>(Errand.Ask, Other, new pShopBuyData { id = 2, goldGet = 500 }, (_, _) => { });
        Send(Errand.Tell, $"{Path}/save");
        Run(1);
        SvConnectManager.Instance.ResetAll();
        Server.Anew(Path).Refuse(Path, eErrorCode.NOT_MATCHED_USERDATA);
        Server.Requests.Clear();
        DataHandler.GoldOfLostAnswers = 0;

        Line.RequestKept(() => told.Add($"{DataHandler.GoldOfLostAnswers} gold"));
        Run(2);
        Assert.Equal(["500 gold"], told);
        Assert.Equal([(Path, false), (Other, true)], Server.Requests.Select(request => (request.Path, request.Message.Headers.Contains(RequestKey.LateHeader))));
        Line.RequestKept(() => told.Add("nothing left"));
        Assert.Equal("nothing left", told[^1]);
    }

    [Fact]
    public void The_start_waits_for_an_answer_to_what_an_earlier_run_left()
    {
        Server.Lose(Path);
        Send(Errand.Keep, Path);
        Run(1);
        SvConnectManager.Instance.ResetAll();
        Line.RequestKept(() => told.Add("play"));
        Run(20);
        Assert.Empty(told);
        Assert.Equal(["error_unstablenetwork"], Messages());

        Server.Anew(Path).Reply(Path, "<html>Room number?</html>");
        Run(20);
        Assert.Empty(told);
        Server.Anew(Path);
        Run(6);
        Assert.Equal(["play"], told);
    }

    [Fact]
    public void What_was_still_waiting_when_the_game_ended_is_told_with_the_gold_of_then()
    {
        DataHandler.SetGold(100, 5);
        Server.Lose(Path);
        Send(Errand.Tell, Path);
        Line.Send<jBody, pDgJoinFinishData>(Errand.Keep, Other, new pDgJoinFinishData { goldGet = 70 }, (_, _) => { });
        Run(1);
        Line.ResetAll();
        Line.RequestKept(() => { });
        Run(1);

        var sent = Sent<pDgJoinFinishData>(Other).Single();
        Assert.Equal((100, 170, 5), ((int)sent.befGold, (int)sent.aftGold, (int)sent.aftGoldUsed));
    }

    [Fact]
    public void A_report_tells_the_gold_of_the_moment_in_which_it_goes_out()
    {
        var first = Server.Hold(Path);
        Send(Errand.Tell, Path);
        DataHandler.SetGold(100, 5);
        Line.Send<jBody, pShopBuyData>(Errand.Ask, Other, new pShopBuyData { goldGet = 30, aftGold = 130 }, (_, _) => { });
        Run(1);
        DataHandler.SetGold(1000, 7);
        first.Answer(new jBody("done"));
        Run(0.5);

        var sent = Sent<pShopBuyData>(Other).Single();
        Assert.Equal((1000, 1030, 7), ((int)sent.befGold, (int)sent.aftGold, (int)sent.aftGoldUsed));
    }

    [Fact]
    public void After_a_fatal_stop_nothing_goes_out_until_a_restart_and_nothing_that_must_last_is_forgotten()
    {
        Server.Refuse(Path, eErrorCode.MULTI_CONNECTION);
        Send(Errand.Tell, Path);
        Send(Errand.Tell, Other);
        Run(2);
        Send(Errand.Keep, Other);
        Run(2);
        Assert.Equal((0, 0, false), (Server.Count(Other), told.Count, Line.MayBegin()));

        Line.ResetAll();
        Line.RequestKept(() => told.Add("play"));
        Run(2);
        Assert.Equal(["play"], told);
        Assert.Equal((1, false), (Server.Count(Other), CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void A_callback_that_throws_keeps_neither_the_cover_nor_the_turn()
    {
        Line.Send<jBody>(Errand.Ask, Path, _ => throw new InvalidOperationException());
        Send(Errand.Ask, Other);
        Run(2);

        Assert.Equal([Other], told);
        Assert.Equal((0, false), (SvConnectManager.DataSavingCount, CoverCamera.IsCoverOn()));
    }

    IEnumerable<string> KeysOf(string path) =>
        Server.Requests.Where(request => request.Path == path).Select(request => request.Message.Headers.GetValues(RequestKey.Header).Single());

    void Send(Errand errand, string path, bool cover = true) =>
        Line.Send<jBody>(errand, path, _ => told.Add(path), error => told.Add($"{path} {error.code}"), () => told.Add($"{path} late"), cover);
}
