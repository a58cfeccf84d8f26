namespace SpiltInk;

/// <summary>Claims. The quests move on at once and go back when the server refuses; goods come with its answer.</summary>
public partial class QuestManager
{
    /// <summary>Seconds after the end of a claim in which nothing can be pressed yet.</summary>
    const float RewardPause = 0.5f;

    bool isRewardGetting;

    public bool IsRewardGetting() => isRewardGetting;

    /// <summary>Begins a claim; false while another one runs or is still shown.</summary>
    public bool OnStartReward()
    {
        if (!SvConnectManager.Instance.MayBegin() || isRewardGetting || bMissionShow)
        {
            return false;
        }
        isRewardGetting = true;
        return true;
    }

    public void OnFinishReward()
    {
        isRewardGetting = false;
        CoverCamera.CoverHold();
        CallIn(RewardPause, CoverCamera.CoverRelease);
    }

    /// <summary>Claims the level that a quest has reached.</summary>
    public void GetQuestReward(eQuestType questtype, int key) => Claim(questtype, [key], everyLevel: false);

    /// <summary>Claims all that waits in the list shown, and every level of it.</summary>
    public void BtnGetAll() => Claim(questType, DataHandler.GetQuests(questType)!.Select(static row => row.id), everyLevel: true);

    void Claim(eQuestType type, IEnumerable<int> quests, bool everyLevel)
    {
        if (!OnStartReward())
        {
            return;
        }
        var rewards = new List<dItemCount>();
        var before = new List<int>();
        var taken = new List<cQuestPlaySub>();
        foreach (var key in quests)
        {
            if (DataHandler.GetQuestPlay(key) is { cond: eQuestRes.Attain } play)
            {
                taken.Add(play);
                before.Add(play.level);
                do
                {
                    rewards.Add(new dItemCount(DataHandler.GetQuest(type, key)!.rewardType, DataHandler.GetQuestRewardCur(type, key)));
                    DataHandler.ReceiveQuestReward(type, key);
                }
                while (everyLevel && play.cond == eQuestRes.Attain);
            }
        }
        if (taken.Count == 0)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_noreward"));
            OnFinishReward();
            return;
        }
        Post(ActionQuestReward, ActionQuestRewardFail, new pQuestRewardData
        {
            questType = type,
            ids = [.. taken.Select(static play => play.questId)],
            befLevels = [.. before],
            aftLevels = [.. taken.Select(static play => play.level)],
            befConds = [.. taken.Select(static _ => eQuestRes.Attain)],
            aftConds = [.. taken.Select(static play => play.cond)],
        }.WithGoods(rewards));
    }

    static void Post(Action<pQuestRewardReturn, pQuestRewardData> succeed, Action<SvError, pQuestRewardData> fail, pQuestRewardData claim) =>
        SvConnectManager.Instance.Send(Errand.Ask, UrlApi.QuestReward, claim, succeed, fail);

    void ActionQuestReward(pQuestRewardReturn reply, pQuestRewardData claim)
    {
        if (reply.playCurrency == null || reply is { playQuestDaily: null, playQuestWeekly: null, playQuestAchieve: null })
        {
            ActionQuestRewardFail(new SvError(eErrorCode.NULL_OR_EMPTY), claim);
            return;
        }
        if (claim.questType == eQuestType.Daily)
        {
            DataHandler.ReloadPlayRecord(null, reply.playRecordWeekly, reply.playRecordTotal);
            DataHandler.AddPlayRecord(eCondition.CompDailyQuest, 1);
        }
        else if (claim.questType == eQuestType.Weekly)
        {
            DataHandler.ReloadPlayRecord(null, null, reply.playRecordTotal);
            DataHandler.AddPlayRecord(eCondition.CompWeeklyQuest, 1);
        }
        ShowRewards(TakeRewards(reply, claim));
        OnFinishReward();
    }

    /// <summary>Puts the levels back. Whether a reward waits is asked anew: a day may have begun meanwhile.</summary>
    void ActionQuestRewardFail(SvError error, pQuestRewardData claim)
    {
        foreach (var (key, level) in claim.ids.Zip(claim.befLevels))
        {
            DataHandler.SetPlayQuest(claim.questType, key, eQuestRes.Continue, level, 0);
            if (DataHandler.GetQuest(claim.questType, key) is { } quest)
            {
                DataHandler.CheckQuestCondStatus(quest.condType);
            }
        }
        OnFinishReward();
    }

    static List<cGoods> TakeRewards(pQuestRewardReturn reply, pQuestRewardData claim) =>
        DataHandler.AddGoods(eGoodsGet.None, true, false, null, claim, reply.playCurrency, true);

    static void ShowRewards(List<cGoods> rewards) =>
        MainUIManager.Instance.OpenPopupGoodsGet(rewards, LocalizationText.GetText("all_rewardget"));
}
