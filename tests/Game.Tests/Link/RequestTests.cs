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
        Get(path);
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
        Assert.False(CoverCamera.IsCoverOn());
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
            ("", 200, ["error_unstablenetwork"], eErrorCode.INVALID_USER),
        ];
        foreach (var reply in replies)
        {
            told.Clear();
            var path = $"{Path}/{reply.Code}/{reply.Body.Length}";
            Server.Reply(path, reply.Body, reply.Status);
            Get(path);
            Run(0.4);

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
    public void A_compressed_reply_fills_its_bar_too()
    {
        var reply = new HttpResponseMessage { Content = new Unmeasured() };
        reply.Headers.Add(FullLength.Header, $"{2 * Unmeasured.Length}");
        Server.Reply(Path, reply);
        var transfer = Transfer.Get("http://game" + Path);
        Run(0.2);
        Assert.Equal((true, 0.5f), (transfer.IsDone, transfer.Progress));
    }

    [Fact]
    public void Without_a_network_the_player_reads_it_until_there_is_one_and_the_request_goes_on()
    {
        SvConnectManager.Reaches = _ => false;
        Get(Path);
        Run(1);
        Assert.Equal(["error_checknetwork"], Messages());
        Assert.False(CoverCamera.IsCoverOn());
        Boxes()[0].BtnYesPressed();
        Assert.Equal(["error_checknetwork"], Messages());

        SvConnectManager.Reaches = _ => true;
        Boxes()[0].BtnYesPressed();
        Run(1);
        Assert.Equal([Path], told);
        Assert.Empty(Messages());
    }

    [Fact]
    public void What_nobody_waits_for_fails_without_a_message()
    {
        Server.Lose(Path);
        Server.Refuse(Other, eErrorCode.DB_ROLLBACK);
        Get(Path, bcover: false);
        Get(Other, bcover: false);
        Run(1);

        Assert.Equal(2, told.Count);
        Assert.Empty(Messages());
    }

    void Get(string path, bool blogin = true, int retries = 0, bool bcover = true) =>
        SvConnectManager.Instance.RequestSvGet<jBody>(
            bcover, retries, UrlApi.GetUrl(path), _ => told.Add(path), error => told.Add($"{path} {error.code}"), bdatasave: false, blogin);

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
