namespace SpiltInk;

/// <summary>Sends what the cards did to the server, and takes over its answers.</summary>
public partial class ReinforceUIManager
{
    /// <summary>The tutorial's first reinforcement, and where it goes on.</summary>
    const int TutorialOfReinforcement = 2;
    const int TutorialAfterReinforcement = 4;

    /// <summary>Sends a batch of levels; false when there was nothing left to raise.</summary>
    public bool LevelUpSkill1(OstrelReinforceItem item, pSkillReinData reindata)
    {
        if (reindata.befLevel >= DataHandler.GetMaxLevel(reindata.id))
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_maxlevel"));
            return false;
        }
        Keep(reindata);
        SendLevels(reindata);
        return true;
    }

    /// <summary>Tells the server of a skill that the card has opened already.</summary>
    public bool OpenSkill(OstrelReinforceItem item, pSkillOpenData opendata)
    {
        SendLostLevels();
        Post<pSkillOpenReturn, pSkillOpenData>(UrlApi.SkillOpen, opendata, static (_, _) => { }, ActionSkillOpenFail);
        return true;
    }

    /// <summary>Gives the hero, and the power that the player sees, the skills as they are now.</summary>
    public static void TakeOverSkills()
    {
        CreatureHandler.ost?.ResetSkillData();
        BuffManager.Instance.CalcCurSkillExpectValue();
    }

    static void Post<TReply, TBody>(string path, TBody body, Action<TReply, TBody> succeed, Action<SvError, TBody> fail)
        where TReply : class, new()
        where TBody : class =>
        SvConnectManager.Instance.RequestSvPost(true, 0, UrlApi.GetUrl(path), succeed, fail, body, bdatasave: true, blogin: true);

    /// <summary>The card has paid the gold already; everything else is as the server says.</summary>
    void ActionSkillRein1(pSkillReinReturn result, pSkillReinData request)
    {
        Forget(request);
        if (result.playCurrency is { } goods)
        {
            DataHandler.SetProtein(goods.protein, goods.proteinUsed);
        }
        DataHandler.LevelUpSkill(result.id, WithLaterLevels(result.id, result.level));
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        CreatureHandler.ost?.SetReinforceData(result.id);
        AnalyticsMgr.EventSkillUp(result.id, request.befLevel, result.level);
        CountLevels(result.id, result.level - request.befLevel);
        UpdateReinforceItem();
        TakePeerage(result.peerage, result.peerageExp);
        if (DataHandler.GetClearArea() == 1 && DataHandler.GetClearStage() == 0 && DataHandler.PlayData.tutorial <= TutorialOfReinforcement)
        {
            TutorialManager.Instance.ClearTutorial(TutorialAfterReinforcement);
        }
    }

    /// <summary>Takes refused levels back and returns what they cost; gold earned meanwhile stays.</summary>
    void ActionSkillRein1Fail(SvError error, pSkillReinData request)
    {
        Log.Warning($"the levels of skill {request.id} were not confirmed: {error.code}");
        if (!error.IsFromServer)
        {
            lost.Add(request);
            return;
        }
        Forget(request);
        DataHandler.LevelUpSkill(request.id, DataHandler.GetReinLevel(request.id) - (request.aftLevel - request.befLevel));
        DataHandler.SetGold(DataHandler.Gold + request.goldUsed, DataHandler.GoldUsed - request.goldUsed);
        TakeOverSkills();
    }

    void ActionSkillOpenFail(SvError error, pSkillOpenData request)
    {
        Log.Warning($"the opening of skill {request.skillId} was refused: {error.code}");
        DataHandler.UnlockSkill(request.skillId, false);
        TakeOverSkills();
        UpdateReinforceItem();
    }

    static void CountLevels(int skill, int gain)
    {
        DataHandler.AddPlayRecord(eCondition.CharAllReinSucc, gain);
        if (skill == IdPreset.Skill_CharAtk)
        {
            DataHandler.AddPlayRecord(eCondition.CharReinSucc, gain);
            BuffManager.Instance.CalcBattlePower();
            return;
        }
        DataHandler.AddPlayRecord(eCondition.Skill1RateReinSucc + (skill - IdPreset.Skill_Skill1Rate), gain);
        BuffManager.Instance.CalcCurSkillExpectValue();
    }

    static void TakePeerage(int peerage, long exp)
    {
        var screen = MainUIManager.Instance;
        if (peerage != DataHandler.PlayData.peerage)
        {
            screen.ShowPeerageLvUp(DataHandler.PlayData.peerage, peerage);
            screen.SetPeerage(peerage);
        }
        DataHandler.SetPeerage(peerage, exp);
        screen.SetPeerageExp();
    }
}
