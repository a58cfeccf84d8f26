namespace SpiltInk;

/// <summary>Sends what the cards did to the server, and takes over its answers.</summary>
public partial class ReinforceUIManager
{
    /// <summary>Sends a batch of levels; false when there was nothing left to raise.</summary>
    public bool LevelUpSkill1(OstrelReinforceItem item, pSkillReinData reindata)
    {
        if (reindata.befLevel >= DataHandler.GetMaxLevel(reindata.id))
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_maxlevel"));
            return false;
        }
        SkillLevels.Send(reindata);
        return true;
    }

    /// <summary>Tells the server of a skill that the card has opened already.</summary>
    public bool OpenSkill(OstrelReinforceItem item, pSkillOpenData opendata)
    {
        SvConnectManager.Instance.Send<pSkillOpenReturn, pSkillOpenData>(Errand.Tell, UrlApi.SkillOpen, opendata, static (_, _) => { }, ActionSkillOpenFail);
        return true;
    }

    /// <summary>Gives the hero, and the power that the player sees, the skills as they are now.</summary>
    public static void TakeOverSkills()
    {
        CreatureHandler.ost?.ResetSkillData();
        BuffManager.Instance.CalcCurSkillExpectValue();
    }

    void ActionSkillRein1(pSkillReinReturn result, pSkillReinData request)
    {
        DataHandler.LevelUpSkill(result.id, Math.Max(result.level, DataHandler.GetReinLevel(result.id)));
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        CreatureHandler.ost?.SetReinforceData(result.id);
        AnalyticsMgr.EventSkillUp(result.id, request.befLevel, result.level);
        CountLevels(result.id, result.level - request.befLevel);
        UpdateReinforceItem();
        DataHandler.SetPeerage(result.peerage, result.peerageExp);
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
}
