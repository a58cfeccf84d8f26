namespace SpiltInk;

/// <summary>What the passes ask the server for: their state, and rewards.</summary>
public partial class PassManager
{
    /// <summary>Seconds of the game after which the dots of lists that nobody has opened yet ask for them.</summary>
    public const float FirstRefresh = 5;

    /// <summary>What is known is out of date, or nothing is known yet.</summary>
    bool bUpdateList = true;
    bool bLoadingList;
    bool isClaiming;

    /// <summary>Asks for the passes while the window is open; otherwise they are asked for at the next look.</summary>
    public void CheckList(bool bforce, bool breset)
    {
        bUpdateList |= bforce;
        if (IsPassOpen())
        {
            Fetch();
        }
    }

    /// <summary>The same while it is closed, for the dot.</summary>
    public void PassRefreshSimple()
    {
        if (!IsPassOpen())
        {
            Fetch();
        }
    }

    /// <summary>Claims one reward of a level.</summary>
    public void GetReward(int index, bool bpaid)
    {
        if (Pass is { } pass && pass.rewards.At(index) is { } level)
        {
            Claim(pass, level.level, bpaid, [PassRules.Reward(level, bpaid)]);
        }
    }

    /// <summary>Claims all that waits in the pass shown.</summary>
    public void BtnGetRewardAll()
    {
        if (Pass is { } pass)
        {
            Claim(pass, 0, false, Waiting(pass).Select(reward => PassRules.Reward(pass.rewards[reward.Index], reward.IsPaid)));
        }
    }

    void Fetch()
    {
        if (bUpdateList && !bLoadingList)
        {
            bLoadingList = true;
            SvConnectManager.Instance.RequestSvGet<dPassData>(
                true, 0, UrlApi.GetUrl(UrlApi.PassRefresh), ActionPassRefresh, _ => bLoadingList = false, bdatasave: false, blogin: true);
        }
    }

    void ActionPassRefresh(dPassData reply)
    {
        bLoadingList = false;
        if (reply is not { sysPass: { } passes, playPass: { } plays })
        {
            return;
        }
        bUpdateList = false;
        DataHandler.UpdatePass(passes, plays);
        SetBadge();
        if (IsPassOpen())
        {
            ShowTab(curPassType);
        }
    }

    void Claim(dPass pass, int level, bool isPaid, IEnumerable<dItemCount> rewards)
    {
        if (!SvConnectManager.Instance.MayBegin() || isClaiming)
        {
            return;
        }
        isClaiming = true;
        var claim = new pPassRewardData { passId = pass.id, level = level, isPaid = isPaid, condValue = DataHandler.GetPassCount(pass) };
        SvConnectManager.Instance.Send<pPassRewardReturn, pPassRewardData>(
            Errand.Ask, UrlApi.PassReward, claim.WithGoods(rewards), ActionPassReward, (_, _) => isClaiming = false);
    }

    void ActionPassReward(pPassRewardReturn reply, pPassRewardData claim)
    {
        isClaiming = false;
        if (reply is { playPass: { } play, playCurrency: { } wallet })
        {
            DataHandler.UpdatePassPlay(play);
            var goods = DataHandler.AddGoods(eGoodsGet.Pass, true, true, reply.result, claim, wallet, true);
            MainUIManager.Instance.OpenPopupGoodsGet(goods, LocalizationText.GetText("all_rewardget"));
            SetPass();
        }
    }
}
