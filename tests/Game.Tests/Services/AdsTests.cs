namespace SpiltInk.Tests;

public sealed class AdsTests : LinkTest
{
    readonly Videos videos = new();
    readonly IRewardedVideos before = Service.Videos;
    readonly List<string> told = [];

    public AdsTests()
    {
        OpenGame();
        Service.Videos = videos;
        AdsMgr.Instance.Object.Destroy();
        RewardVideoMgr.Instance.Object.Destroy();
        Engine.Step(0.1f);
        AdsMgr.Instance.Init();
    }

    public override void Dispose()
    {
        Service.Videos = before;
        base.Dispose();
    }

    [Theory]
    [InlineData("open reward close", "won")]
    [InlineData("open close 0.2 reward", "won")]
    [InlineData("open close 0.4 reward", "lost")]
    [InlineData("open close", "lost")]
    [InlineData("fail", "lost", "msg_failads")]
    public void Every_showing_ends_in_one_outcome_and_frees_everything(string happens, string outcome, string? message = null)
    {
        Watch(eGoodsGet.Shop);
        AdsMgr.Instance.ShowRewardAds(eGoodsGet.Shop, () => told.Add("second won"), () => told.Add("second lost"));
        Assert.Equal((1, true), (videos.Shown, CoverCamera.IsCoverOn()));
        Assert.Equal(["second lost"], told);
        told.Clear();
        foreach (var step in happens.Split(' '))
        {
            videos.Do(step);
        }
        Run(1);

        Assert.Equal([outcome], told);
        Assert.Equal(message == null ? [] : [message], Messages());
        Assert.False(CoverCamera.IsCoverOn());
        Assert.Equal(outcome == "won" ? 1 : 0, DataHandler.PlayRecordTotal.showAds);
        Assert.Equal(outcome == "won" ? [1] : [], Sent<pSaveData>(UrlApi.SaveData).Select(save => save.playRecordTotal!.showAds));
        Run(60);
        Assert.True(DataHandler.PlayRecordTotal.playTime > 0);
    }

    [Fact]
    public void Those_who_paid_see_no_videos_of_the_kind()
    {
        (bool, bool, bool)[] owned = [(true, false, false), (false, true, false), (false, false, true)];
        eGoodsGet[] kinds = [eGoodsGet.Shop, eGoodsGet.Offline, eGoodsGet.Gacha, eGoodsGet.GoldBox, eGoodsGet.Buff, eGoodsGet.Mail];
        var free = owned.Select(flags => string.Join(' ', kinds.Where(kind => IsFree(flags, kind)).Select(kind => (int)kind)));
        Assert.Equal(["11 13 1030 2000 2010 " + (int)eGoodsGet.Mail, "2010", "11 13 1030 2000"], free);
    }

    [Fact]
    public void Without_a_video_the_player_is_told()
    {
        videos.Do("none");
        Watch(eGoodsGet.Shop);
        Run(1);
        Assert.Equal(["lost"], told);
        Assert.Equal(["msg_failads"], Messages());
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void A_video_that_ends_after_a_restart_of_the_game_pays_nobody_and_others_can_be_watched()
    {
        Watch(eGoodsGet.Shop);
        videos.Do("open");
        RestartManager.ResetAll();
        videos.Do("reward");
        videos.Do("close");
        Run(1);
        Assert.Equal((0, false), (told.Count, CoverCamera.IsCoverOn()));

        OpenGame();
        Watch(eGoodsGet.Shop);
        videos.Do("open");
        videos.Do("reward");
        videos.Do("close");
        Run(1);
        Assert.Equal((2, "won"), (videos.Shown, told.Single()));
    }

    bool IsFree((bool All, bool Buffs, bool Rewards) owned, eGoodsGet kind)
    {
        var player = DataHandler.PlayData;
        (player.ad, player.adA, player.adB) = owned;
        var shown = videos.Shown;
        Watch(kind);
        videos.Do("close");
        Run(1);
        return videos.Shown == shown;
    }

    void Watch(eGoodsGet kind) => AdsMgr.Instance.ShowRewardAds(kind, () => told.Add("won"), () => told.Add("lost"));

    sealed class Videos : IRewardedVideos
    {
        public event Action? Initialized;

        public event Action<bool>? AvailabilityChanged;

        public event Action? Opened;

        public event Action? Clicked;

        public event Action? Rewarded;

        public event Action? Closed;

        public event Action? ShowFailed;

        public int Shown { get; private set; }

        public void Do(string step)
        {
            switch (step)
            {
                case "open":
                    Opened?.Invoke();
                    break;
                case "reward":
                    Rewarded?.Invoke();
                    Clicked?.Invoke();
                    break;
                case "close":
                    Closed?.Invoke();
                    break;
                case "fail":
                    ShowFailed?.Invoke();
                    break;
                case "none":
                    AvailabilityChanged?.Invoke(false);
                    break;
                default:
                    Run(double.Parse(step, System.Globalization.CultureInfo.InvariantCulture), 0.05f);
                    break;
            }
        }

        public void Start(string appKey)
        {
            Initialized?.Invoke();
            AvailabilityChanged?.Invoke(true);
        }

        public void Show() => Shown++;

        public void ValidateIntegration()
        {
        }

        public void SetPaused(bool paused)
        {
        }
    }
}
