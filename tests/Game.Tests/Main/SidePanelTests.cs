namespace SpiltInk.Tests;

public sealed class SidePanelTests : MainScreenTest
{
    readonly Videos videos;

    public SidePanelTests()
    {
        AdsMgr.RemoveInstance();
        videos = new SceneObject("videos").Add<Videos>();
        DataHandler.Gold = 0;
        DataHandler.GoldDgPlay = new cGoldDgPlay { clearDiff = 1 };
        DataHandler.LoadStage([new() { area = 1, stage = 1, rewardsNormal = [new() { value = 7 }] }]);
        DataHandler.LoadGoldDg(new() { diffs = [new() { rewardScale = 10 }] });
        Side.Init();
    }

    static SubUIManager Side => SubUIManager.Instance;

    public override void Dispose()
    {
        AdsMgr.RemoveInstance();
        base.Dispose();
    }

    [Fact]
    public void A_buff_runs_its_time_even_through_a_restart()
    {
        Side.BtnBuffAtkAds();
        videos.End(isWatched: true);
        Wait(minutes: 14);
        Side.Init();
        Assert.Equal(("1:00", false), (TimeLeft(), CanWatch()));

        Wait(minutes: 2);
        Side.CheckTime();
        Assert.True(CanWatch());
        Assert.Equal(DateTime.MinValue, Storage.Saves.Get(Global.SAVE_BuffAtk, Noon));
    }

    [Fact]
    public void Owners_of_the_package_never_run_out_of_buffs()
    {
        DataHandler.PlayData.adA = true;
        Side.Init();
        Wait(minutes: 20);
        Side.CheckTime();
        Assert.Equal(("15:00", false), (TimeLeft(), CanWatch()));
        Assert.Empty(videos.Asked);
        Assert.Equal(6, videos.Counted);
    }

    [Fact]
    public void One_video_at_a_time_and_a_failed_one_changes_nothing()
    {
        Side.BtnBuffAtkAds();
        Side.BtnBuffGoldAds();
        videos.End(isWatched: false);
        Assert.True(CanWatch());
        Side.BtnBuffGoldAds();
        videos.End(isWatched: true);
        Assert.Equal([eGoodsGet.Buff, eGoodsGet.Buff], videos.Asked);
        Assert.True(CanWatch());
        Assert.False(Part<Dictionary<eEffectType, Button>>("btnBuff", Side)[eEffectType.GoldBuff].Interactable);
    }

    /// <summary>A request that is neither refused nor answered would hold the panel for good.</summary>
    [Fact]
    public void A_video_asked_for_during_another_is_refused()
    {
        var refused = 0;
        var ads = new SceneObject("ads").Add<AdsMgr>();
        ads.ShowRewardAds(eGoodsGet.Buff, null, () => refused += 10);
        ads.ShowRewardAds(eGoodsGet.GoldBox, null, () => refused++);
        Assert.Equal(1, refused);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void The_gold_box_pays_once_and_more_for_a_video(bool withVideo, int factor)
    {
        Offer();
        var worth = DataHandler.GetBestStageGoldIncludeBuff(false, 10);
        Assert.True(worth > 0);
        Side.OpenGoldBox();
        if (withVideo)
        {
            Side.BtnGoldBoxAds();
            Side.BtnGoldBox();
            videos.End(isWatched: true);
        }
        Side.BtnGoldBox();
        Side.BtnGoldBox();
        Assert.Equal(worth * factor, DataHandler.Gold);
        Assert.False(Main.AnyUIOpenCheck() || IsOffered());
    }

    [Fact]
    public void A_gold_box_is_gone_when_its_time_is_over()
    {
        Offer();
        Side.OpenGoldBox();
        Wait(minutes: 5);
        Side.BtnGoldBox();
        Assert.Equal(0, DataHandler.Gold);
        Side.CheckTime();
        Assert.False(Main.AnyUIOpenCheck() || IsOffered());
    }

    [Fact]
    public void Without_a_cleared_gold_dungeon_no_box_comes()
    {
        DataHandler.GoldDgPlay.clearDiff = 0;
        Draw(0);
        Side.CheckGoldBox();
        Assert.False(IsOffered());
    }

    [Fact]
    public void A_free_draw_asks_for_a_video_once_its_kind_is_open()
    {
        (DataHandler.Const.gachaAreaRelic, DataHandler.Const.gachaStageRelic) = (7, 2);
        DataHandler.PlayAd = new cPlayAd { gachaAdsWeapon = 0, gachaAdsRelic = 0 };
        Side.AskFreeDraw(3);
        Assert.Empty(videos.Asked);
        Side.AskFreeDraw(0);
        Assert.Equal([eGoodsGet.Gacha], videos.Asked);
    }

    static void Offer()
    {
        Draw(DataHandler.Const.goldBoxRate);
        Side.CheckGoldBox();
        Assert.False(IsOffered());
        Draw(DataHandler.Const.goldBoxRate - 1);
        Side.CheckGoldBox();
        Assert.True(IsOffered());
    }

    static bool IsOffered() => Part<SceneObject>("goMainGoldBox", Side).ActiveSelf;

    static bool CanWatch() => Part<Dictionary<eEffectType, Button>>("btnBuff", Side)[eEffectType.AtkBuff].Interactable;

    static string TimeLeft() => Part<Dictionary<eEffectType, Text>>("txtMainBuff", Side)[eEffectType.AtkBuff].Value;

    static void Wait(int minutes) => TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddMinutes(minutes), true);

    sealed class Videos : AdsMgr
    {
        Action? watched;
        Action? failed;

        public List<eGoodsGet> Asked { get; } = [];

        public int Counted { get; private set; }

        public override void ShowRewardAds(eGoodsGet gettype, Action? actionsucc, Action? actionfail)
        {
            Asked.Add(gettype);
            (watched, failed) = (actionsucc, actionfail);
        }

        public override void AddRewardAdsCountOnly() => Counted++;

        public void End(bool isWatched) => (isWatched ? watched : failed)!();
    }
}
