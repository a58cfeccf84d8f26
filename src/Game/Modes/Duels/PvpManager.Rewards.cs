namespace SpiltInk;

/// <summary>The last season's reward, and the table of what duels and seasons bring.</summary>
public partial class PvpManager
{
    [Scene] readonly Button btnMainRewardGet = null!;
    [Scene] readonly Overlay ppRewardGet = null!;
    [Scene] readonly Image imgRewardGetMyGrade = null!;
    [Scene] readonly Text txtRewardGetMyRank = null!;
    [Scene] readonly Text txtRewardGetValue = null!;
    [Scene] readonly Overlay goPnHelp = null!;
    [Scene] readonly Overlay goPnReward = null!;
    [Scene] readonly Text txtRewardWin = null!;
    [Scene] readonly Text txtRewardDraw = null!;
    [Scene] readonly Text txtRewardLose = null!;
    [Scene] readonly PvpRewardItem[] arRewardItem = [];

    /// <summary>The button says that a season's reward waits; the red dot of the main screen tells of free duels, too.</summary>
    public void SetRewardGetBtn()
    {
        var isWaiting = IsReached && DataHandler.PvpRecord is { prevRewardAvail: true };
        btnMainRewardGet.Object.SetActive(isWaiting);
        btnMainRewardGet.Interactable = isWaiting;
        goBadge.SetActive(isWaiting || (IsReached && IsRunning && DataHandler.PvpRecord is { joinFree: > 0 }));
    }

    public void TryRewardGet()
    {
        if (SvConnectManager.Instance.MayBegin())
        {
            SvConnectManager.Instance.Send<pPvpRewardReturn>(Errand.Ask, UrlApi.PvpReward, ActionRewardGet);
        }
    }

    public void OpenHelp() => goPnHelp.Open();

    public void OpenReward()
    {
        var season = DataHandler.PvpSys;
        if (season == null || !goPnReward.Open())
        {
            return;
        }
        txtRewardWin.Value = FormatString.Fill("{0:#,0}", season.rewardCoinWin);
        txtRewardDraw.Value = FormatString.Fill("{0:#,0}", season.rewardCoinDraw);
        txtRewardLose.Value = FormatString.Fill("{0:#,0}", season.rewardCoinLose);
        var mine = MyPlace().Tier.id;
        for (var i = 0; i < arRewardItem.Length; i++)
        {
            var tier = season.tier.At(season.tier.Length - 1 - i);
            arRewardItem[i].Object.SetActive(tier != null);
            if (tier != null)
            {
                arRewardItem[i].SetData(tier, Array.FindAll(season.rankRewards, row => row.tierId == tier.id), tier.id == mine);
            }
        }
    }

    /// <summary>The box of a reward that has just been paid.</summary>
    public void ShowSeasonReward(cPvpRecord record)
    {
        imgRewardGetMyGrade.Sprite = Global.GetTierImage(record.prevMyTier);
        txtRewardGetMyRank.Value = record.prevMyRank is >= 1 and <= 3
            ? FormatString.Text("all_formatrank", record.prevMyRank)
            : FormatString.Text("all_formatrankrate", record.prevMyRank, (float)record.prevMyRank / Math.Max(1, record.prevTotalRank));
        txtRewardGetValue.Value = FormatString.Fill("{0:#,0}", record.prevRewardValue);
        SfxManager.Present?.RewardSuccessSFXStart();
        ppRewardGet.Open();
    }

    void ActionRewardGet(pPvpRewardReturn reply)
    {
        if (reply.playCurrency != null && DataHandler.PvpRecord is { } record)
        {
            record.prevRewardAvail = false;
            TakeWallet(reply.playCurrency);
            ShowSeasonReward(record);
        }
        SetRewardGetBtn();
    }
}
