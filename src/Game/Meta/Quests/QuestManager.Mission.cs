namespace SpiltInk;

/// <summary>The mission line on the main screen: it always names the next thing to do.</summary>
public partial class QuestManager
{
    [Scene] readonly SceneObject goPnMission = null!;
    [Scene] readonly SceneObject goPnMissionDone = null!;
    [Scene] readonly SceneObject imgPnMissionComp = null!;
    [Scene] readonly Image imgMissionReward = null!;
    [Scene] readonly Button btnGetMission = null!;
    [Scene] readonly Slider sldMission = null!;
    [Scene] readonly Text txtMissionCond = null!;
    [Scene] readonly Text txtMissionReward = null!;

    /// <summary>A claimed mission stays in sight until the banner has told that it is done.</summary>
    bool bMissionShow;

    /// <summary>Kills come several a second: what is written already isn't written again.</summary>
    (int Mission, int Count, bool IsClear) written;

    static dQuest? Mission => DataHandler.GetQuestByIndex(eQuestType.Mission, DataHandler.GetMissonLv());

    public void UpdateMissionUI()
    {
        if (bMissionShow)
        {
            return;
        }
        var mission = BattleHandler.TypeChange is BattleType.Stage or BattleType.EpicStage or BattleType.BossStage ? Mission : null;
        goPnMission.SetActive(mission != null);
        goPnMissionDone.SetActive(false);
        if (mission != null)
        {
            WriteMission(mission, TutorialManager.Present?.IsGivingReward == true || DataHandler.GetQuestCond(eQuestType.Mission, mission.id) == eQuestRes.Attain);
        }
    }

    public void BtnGetMission()
    {
        if (Mission is not { } mission || !OnStartReward())
        {
            return;
        }
        bMissionShow = true;
        var level = DataHandler.GetMissonLv();
        var claim = new pQuestRewardData
        {
            questType = eQuestType.Mission,
            befLevels = [level],
            aftLevels = [level + 1],
            befValues = [DataHandler.GetMissionCondCur(mission.condType)],
            aftValues = [0],
            befConds = [eQuestRes.Attain],
            aftConds = [eQuestRes.Continue],
        }.WithGoods([new dItemCount(mission.rewardType, mission.rewardValue)]);
        DataHandler.ReceiveQuestReward(eQuestType.Mission, mission.id);
        Post(ActionMissionReward, ActionMissionRewardFail, claim);
    }

    void ActionMissionReward(pQuestRewardReturn reply, pQuestRewardData claim)
    {
        if (reply.playCurrency == null)
        {
            ActionMissionRewardFail(new SvError(eErrorCode.NULL_OR_EMPTY), claim);
            return;
        }
        var rewards = TakeRewards(reply, claim);
        if (reply.missionLevel != DataHandler.GetMissonLv())
        {
            DataHandler.SetPlayQuest(eQuestType.Mission, reply.missionLevel, eQuestRes.Continue, reply.missionLevel, 0);
        }
        if (TutorialManager.Present?.TakesReward(claim.befLevels[0]) != true)
        {
            ShowRewards(rewards);
        }
        if (BattleHandler.IsOnRoad)
        {
            // In a fight it stays dark like its neighbours, which open when the road is back.
            MainUIManager.Instance.ReinforceBtnOnOff();
        }
        imgPnMissionComp.SetActive(false); // else the line goes on beating behind what covers it
        goPnMissionDone.LocalScale = new Vector3(1, 0.01f, 1);
        goPnMissionDone.SetActive(true);
        new Sequence(this).Append(goPnMissionDone.ScaleTo(1, 0.3f)).Wait(0.5).Call(ShowNextMission);
        OnFinishReward();
    }

    void ActionMissionRewardFail(SvError error, pQuestRewardData claim)
    {
        DataHandler.SetPlayQuest(eQuestType.Mission, claim.befLevels[0], claim.befConds[0], claim.befLevels[0], claim.befValues[0]);
        bMissionShow = false;
        UpdateMissionUI();
        OnFinishReward();
    }

    void ShowNextMission()
    {
        bMissionShow = false;
        var next = Mission?.condType ?? eCondition.None;
        var done = next switch
        {
            // Nobody takes off what he wears, or sends his friends home, only to do as he is asked.
            eCondition.CostumeSet => DataHandler.CurCostume() > IdPreset.Costume + 1 ? 1 : 0,
            eCondition.ComradeSet => DataHandler.GetComradeParty().Count(static friend => friend > 0),

            // Whoever followed a dungeon's red dot first may have no run left today, and whoever merged all that he had has nothing to merge.
            (>= eCondition.DgTry and <= eCondition.DgRelicFail) or eCondition.WeaponCompose or eCondition.CostumeCompose => DataHandler.GetDailyQuestCondCur(next),
            _ => 0,
        };
        if (done > 0)
        {
            DataHandler.SetPlayRecordMissionOnly(next, done);
            DataHandler.SavePlayRecord();
        }
        UpdateMissionUI();
    }

    void WriteMission(dQuest mission, bool isClear)
    {
        var target = DataHandler.GetQuestCondValue(eQuestType.Mission, mission.id);
        var count = isClear ? target : Math.Min(target, DataHandler.GetMissionCondCur(mission.condType));
        if (written == (mission.id, count, isClear))
        {
            return;
        }
        written = (mission.id, count, isClear);
        btnGetMission.Interactable = isClear;
        imgPnMissionComp.SetActive(isClear);
        txtMissionCond.Value = FormatString.ConditionMissionText(mission.condType, target, count);
        sldMission.Object.SetActive(mission.condType is not (eCondition.StageClear or eCondition.Peerage));
        sldMission.Value = (float)count / target;
        txtMissionReward.Value = mission.rewardType == eGoods.Gold ? Global.BigIntString1(mission.rewardValue) : FormatString.Fill("{0:#,0}", mission.rewardValue);
        imgMissionReward.Sprite = Global.GetGoodIcon(mission.rewardType);
    }
}
