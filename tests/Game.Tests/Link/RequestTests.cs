using System.Net;

namespace SpiltInk.Tests;

public sealed class RequestTests : LinkTest
{
    const string Path = "/api/test";
    const string Other = "/api/other";

    readonly List<string> told = [];

    public RequestTests() => OpenGame();

    [Fact]
    public void A_refusal_tells_the_player_fails_the_caller_and_stops_what_must_stop()
    {
        string[] expected =
        [
            "402 BAD_REQUEST_VALIDATION: error_request, failed",
            "402 NOT_ENOUGH_CURRENCY: msg_nogood, failed",
            "402 NOT_MATCHED_USERDATA: error_data, failed",
            "402 NOT_MATCHED_QUEST: error_quest, failed",
            "402 NOT_MATCHED_STAGE: error_stage, failed",
            "402 NOT_MATCHED_PEERAGE: error_peerage, failed",
            "402 DUPLICATED_NAME: failed",
            "402 NOT_MATCHED_SPEC: error_spec, failed",
            "402 NOT_ENOUGH_DG_JOIN: error_nodgjoin, failed",
            "402 NOT_MATCHED_DG_DIFF: error_dgdiff, failed",
            "402 UNAUTHORIZED_ACCESS_TOKEN: error_user, stopped",
            "402 FORBIDDEN_OS: error_os, stopped",
            "402 FORBIDDEN_GAME_VERSION_FORMAT: error_ver, stopped",
            "402 FORBIDDEN_GAME_VERSION: error_gamever, stopped",
            "402 FORBIDDEN_GAME_MAINTENANCE: msg_inspect, stopped",
            "402 FORBIDDEN_BAN_USER: error_block, failed, stopped",
            "402 FORBIDDEN_ACCESS_TOKEN: error_usertoken, stopped",
            "402 MULTI_CONNECTION: error_multiconnect, stopped",
            "402 FORBIDDEN_NOT_ALLOWED: error_notallowed, stopped",
            "402 EMPTY_DATA: error_nodata, failed",
            "402 DB_ROLLBACK: error_db, failed",
            "402 DEFAULT_INTERNAL_ERROR: error_sv, failed",
            "402 FORBIDDEN_NAME: failed",
            "500 NOT_OPEN_PVP: error_aws, failed",
            "503 NONE: error_api, failed",
            "404 NONE: error_nofile, failed",
            "400 NONE: error_requestformat, failed",
            "401 NONE: error_token, stopped",
            "403 NONE: error_authority, stopped",
            "418 NONE: failed",
        ];

        Assert.Equal(expected, expected.Select(line => OutcomeOf(line[..line.IndexOf(':')])).ToArray());
    }

    string OutcomeOf(string refusal)
    {
        var (status, code) = refusal.Split(' ') is [var first, var second] ? (int.Parse(first), Enum.Parse<eErrorCode>(second)) : default;
        told.Clear();
        var path = $"{Path}/{refusal.Replace(' ', '/')}";
        Server.Refuse(path, code, status);
        Get(path, bdatasave: true);
        Run(0.4);

        List<string> outcome = [.. Messages()];
        foreach (var box in Boxes())
        {
            box.Object.SetActive(false);
        }
        if (told.Contains($"{path} {(code == eErrorCode.NONE ? eErrorCode.UNKNOWN : code)}"))
        {
            outcome.Add("failed");
        }
        if (SvConnectManager.Instance.StopConnect)
        {
            outcome.Add("stopped");
            SvConnectManager.Instance.StopConnect = false;
        }
        Assert.Equal((0, false), (SvConnectManager.DataSavingCount, CoverCamera.IsCoverOn()));
        return $"{refusal}: {string.Join(", ", outcome)}";
    }

    [Fact]
    public void Garbage_is_never_a_success()
    {
        (string Body, int Status, string[] Messages, eErrorCode Code)[] replies =
        [
            ("<html>", 502, [], eErrorCode.UNKNOWN),
            ("{\"error\":\"bad gateway\"}", 502, [], eErrorCode.UNKNOWN),
            ("<html>", 200, ["error_json"], eErrorCode.PARSE_ERROR),
            ("null", 200, ["error_emptydata"], eErrorCode.DATA_ERROR),
            ("{}", 200, ["error_emptydata"], eErrorCode.DATA_ERROR),
            ("", 200, ["error_unstablenetwork"], eErrorCode.INVALID_USER),
        ];
        foreach (var reply in replies)
        {
            told.Clear();
            var path = $"{Path}/{reply.Code}/{reply.Body.Length}";
            Server.Reply(path, reply.Body, reply.Status);
            var isPaid = reply.Body == "{}";
            Get(path, bdatasave: isPaid);
            Run(isPaid ? 15 : 0.4);

            Assert.Equal([$"{path} {reply.Code}"], told);
            Assert.Equal(reply.Messages, Messages());
            Assert.False(CoverCamera.IsCoverOn());
            Boxes().FirstOrDefault()?.BtnYesPressed();
        }
    }

    [Fact]
    public void A_lost_or_silent_server_is_asked_again_with_the_same_bytes_and_then_given_up()
    {
        Transfer.Patience = TimeSpan.FromMilliseconds(50);
        Server.Lose(Path);
        Server.Hang(Path);
        Server.Lose(Path);
        var sent = new pNameData("Ann");

        SvConnectManager.Instance.RequestSvPost<jBody, pNameData>(true, 2, UrlApi.GetUrl(Path), (_, _) => told.Add("done"), (error, back) => told.Add($"{error.code} {back.playerName}"), sent, false, true);
        Run(1);
        sent.playerName = "Bob";
        Run(8);
        Assert.Equal((1, true), (Server.Count(Path), CoverCamera.IsCoverOn()));
        Run(12);

        Assert.Equal(["INVALID_USER Bob"], told);
        Assert.Equal([3, 1], [Server.Requests.Count(r => r.Path == Path), Server.Requests.Where(r => r.Path == Path).Select(r => r.Body).Distinct().Count()]);
        Assert.Contains("Ann", Server.Requests.Last(r => r.Path == Path).Body);
        Assert.Equal(["error_unstablenetwork"], Messages());
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void A_line_that_stays_bad_is_told_of_once_and_leaves_room_for_graver_news()
    {
        Server.Lose(Path);
        Server.Refuse(Other, eErrorCode.MULTI_CONNECTION);
        for (var i = 0; i < 5; i++)
        {
            Get(Path);
        }
        Run(1);
        Get(Other);
        Run(1);
        Assert.Equal(["error_unstablenetwork", "error_multiconnect"], Messages());
    }

    [Fact]
    public void The_token_goes_only_with_requests_that_need_a_login()
    {
        SvConnectManager.DeviceID = "G7";
        Get(Path);
        Get(Other, blogin: false);
        Run(1);

        var headers = Server.Requests.Where(request => request.Path is Path or Other).ToDictionary(request => request.Path, request => request.Message.Headers);
        Assert.Equal(["secret"], headers[Path].GetValues("Access-Token"));
        Assert.False(headers[Other].Contains("Access-Token"));
        Assert.Equal("Google 109 G7", string.Join(' ', new[] { "OS-Type", "Game-Version", "Device-ID" }.Select(name => headers[Other].GetValues(name).Single())));
    }

    [Fact]
    public void Requests_that_change_the_players_data_go_one_after_another()
    {
        Get(Path, bdatasave: true, done: () => told.Add($"first done, second asked {Server.Count(Other)} times"));
        Get(Other, bdatasave: true);
        Run(0.8);

        Assert.Equal(["first done, second asked 0 times", Other], told);
    }

    [Fact]
    public void They_go_in_their_order_also_when_a_later_one_would_be_the_first_to_see_its_chance()
    {
        SvConnectManager.DataSavingCount = 1;
        Get(Path, bdatasave: true);
        Run(0.7);
        Get(Other, bdatasave: true);
        SvConnectManager.DataSavingCount = 0;
        Run(3);

        Assert.Equal([Path, Other], told);
    }

    [Fact]
    public void A_change_of_the_players_data_is_given_up_before_he_has_waited_for_long()
    {
        Server.Lose(Path);
        Get(Path, bdatasave: true);
        Run(2);
        Assert.Equal($"{Path} {eErrorCode.INVALID_USER}", Assert.Single(told));
        Assert.Equal(3, Server.Count(Path));

        Server.Hang(Other);
        var transfer = Transfer.Start(new HttpRequestMessage(HttpMethod.Get, UrlApi.GetUrl(Other)), limit: TimeSpan.FromMilliseconds(50));
        Run(0.1);
        Assert.Equal((true, 0), (transfer.IsDone, transfer.Status));
    }

    [Fact]
    public void What_was_bought_without_an_answer_is_asked_for_again_by_the_next_press_on_it()
    {
        Server.Lose(Path);
        Buy(id: 7, count: 1);
        Run(11);
        Buy(id: 8, count: 1);
        Run(11);
        Server.Anew(Path);
        Buy(id: 7, count: 2);
        Buy(id: 7, count: 3);
        Run(1);

        Assert.Equal(["7 x 1 INVALID_USER", "8 x 1 INVALID_USER", "7 x 1", "7 x 3"], told);
        var sent = Server.Requests.Where(request => request.Path == Path).Select(request => request.Message.Headers.GetValues(RequestKey.Header).Single()).ToArray();
        Assert.Equal([sent[0], sent[0], sent[0], sent[3], sent[3], sent[3], sent[0], sent[7]], sent);
        Assert.Equal(3, sent.Distinct().Count());
    }

    [Fact]
    public void What_a_watched_video_has_paid_for_is_asked_for_at_the_next_start()
    {
        Server.Lose(Path);
        SvConnectManager.Instance.RequestSvGet<jBody>(true, 0, UrlApi.GetUrl(Path), _ => told.Add("drawn"), null, bdatasave: true, blogin: true, bvideo: true);
        Run(11);
        Assert.True(SvConnectManager.Instance.IsPaid(UrlApi.GetUrl(Path)));

        SvConnectManager.Instance.ResetAll();
        Server.Anew(Path);
        UrlApi.PreUrl = "http://other";
        SvConnectManager.Instance.RequestKept(() => told.Add($"play after {Server.Count(Path)}"));
        Run(1);
        SvConnectManager.Instance.RequestKept(() => told.Add($"play after {Server.Count(Path)}"));

        Assert.Equal(["play after 4", "play after 4"], told);
        Assert.Single(Server.Requests.Where(request => request.Path == Path).SelectMany(request => request.Message.Headers.GetValues(RequestKey.Header)).Distinct());
    }

    [Fact]
    public void Without_a_login_a_request_fails_at_once_or_logs_in_again_while_it_has_tries_left()
    {
        SingleManager.Instance.Init();
        SingleManager.UserState = eUserState.Logout;
        Get(Path);
        Run(1);
        Assert.Equal([$"{Path} {eErrorCode.INVALID_USER}"], told);
        Assert.Equal(["error_user"], Messages());

        Get(Other, retries: 2);
        Run(9);
        SingleManager.UserState = eUserState.Login;
        Run(3);
        Assert.Equal(Other, told[^1]);
    }

    [Fact]
    public void A_request_during_a_logout_does_not_log_the_player_in_again()
    {
        Server.Reply(PlatformApi.Login, new Member { id = "m1", token = "t1" });
        SingleManager.Instance.LoginGuest();
        Run(1);
        SingleManager.UserState = eUserState.Loading;
        Get(Path, retries: 2);
        Run(1);
        Assert.Equal(eUserState.Loading, SingleManager.UserState);
    }

    [Fact]
    public void After_a_fatal_stop_and_a_restart_the_next_save_goes_out()
    {
        Server.Refuse(Path, eErrorCode.MULTI_CONNECTION);
        Get(Path, bdatasave: true);
        Get(Other, bdatasave: true);
        Run(2);
        Get(Other, bdatasave: true);
        Run(2);
        Assert.Equal((0, 0), (Server.Count(Other), told.Count));

        SvConnectManager.Instance.ResetAll();
        Get(Other, bdatasave: true);
        Run(2);

        Assert.Equal([Other], told);
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void A_callback_that_throws_keeps_neither_the_cover_nor_the_turn()
    {
        Get(Path, bdatasave: true, done: () => throw new InvalidOperationException());
        Get(Other, bdatasave: true);
        Run(2);

        Assert.Equal([Other], told);
        Assert.Equal((0, false), (SvConnectManager.DataSavingCount, CoverCamera.IsCoverOn()));
    }

    [Fact]
    public void Without_a_network_the_player_can_answer_the_message_and_the_requests_go_on_afterwards()
    {
        SvConnectManager.Reaches = _ => false;
        Get(Path, bdatasave: true);
        Get(Other, bdatasave: true);
        Run(1);
        Assert.Equal(["error_checknetwork"], Messages());
        Assert.False(CoverCamera.IsCoverOn());

        Boxes()[0].BtnYesPressed();
        Assert.Equal(["error_checknetwork"], Messages());

        SvConnectManager.Reaches = _ => true;
        Boxes()[0].BtnYesPressed();
        Run(1);
        Assert.Equal([Path, Other], told);
        Assert.Empty(Messages());
        Assert.False(CoverCamera.IsCoverOn());
    }

    void Buy(int id, int count) => SvConnectManager.Instance.RequestSvPost<jBody, pShopBuyData>(
        true, 0, UrlApi.GetUrl(Path), (_, bought) => told.Add($"{bought.id} x {bought.count}"), (error, bought) => told.Add($"{bought.id} x {bought.count} {error.code}"), new pShopBuyData { id = id, count = count }, bdatasave: true, blogin: true);

    [Fact]
    public void A_compressed_reply_fills_its_bar_too()
    {
        var reply = new HttpResponseMessage { Content = new Unmeasured() };
        reply.Headers.Add(FullLength.Header, $"{2 * Unmeasured.Length}");
        Server.Reply(Path, reply);
        var transfer = Transfer.Get("http://game" + Path);
        Run(0.2);
        Assert.Equal((true, 0.5f), (transfer.IsDone, transfer.Progress));
    }

    void Get(string path, bool bdatasave = false, bool blogin = true, int retries = 0, Action? done = null) =>
        SvConnectManager.Instance.RequestSvGet<jBody>(
            true, retries, UrlApi.GetUrl(path), _ => (done ?? (() => told.Add(path)))(), error => told.Add($"{path} {error.code}"), bdatasave, blogin);

    /// <summary>A body whose length nobody knows before its end.</summary>
    sealed class Unmeasured : HttpContent
    {
        public const int Length = 100;

        protected override Task SerializeToStreamAsync(Stream stream, TransportContext? context) => stream.WriteAsync(new byte[Length]).AsTask();

        protected override bool TryComputeLength(out long length)
        {
            length = 0;
            return false;
        }
    }
}
