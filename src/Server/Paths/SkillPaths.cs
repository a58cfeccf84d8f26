namespace SpiltInk.Server;

/// <summary>Growth of the hero's attack and skills, paid in gold on the device.</summary>
internal static class SkillPaths
{
    public static void Add(GameApi api)
    {
        api.Once<pSkillReinData, pSkillReinReturn>(UrlApi.SkillRein, Raise, AddSkill);
        api.Again<pSkillOpenData>(UrlApi.SkillOpen, Open);
    }

    /// <summary>
    /// Takes the levels gained in one hold of the button. A level before that lies below the stored one comes from a
    /// game that missed an earlier reply, or from another device: only what lies beyond the stored level counts and costs.
    /// </summary>
    static pSkillReinReturn Raise(PlayerCall call, pSkillReinData body)
    {
        var player = call.Player;
        var row = Row(call, body.id);
        var skill = player.playSkill.datas.GetValueOrDefault(body.id);
        Refusal.Unless(skill is { have: true }, "the skill is not owned");
        Refusal.UnlessMatched(body.befLevel >= 1 && body.befLevel <= skill.level, "the stored level is lower");
        Refusal.UnlessMatched(body.aftLevel >= body.befLevel && body.aftLevel <= row.maxLv, "impossible level");
        Refusal.UnlessMatched(body.goldUsed == Price(call.Tables, row, body.befLevel, body.aftLevel), "the levels cost another sum");

        Goods.TakeGold(call, body.aftGold, body.aftGoldUsed);
        Goods.ChargeLevels(call, Price(call.Tables, row, skill.level, body.aftLevel));
        var gained = Math.Max(0, body.aftLevel - skill.level);
        skill.level += gained;
        player.Count(record => ref Counter(record, row.id), gained);

        var ranks = call.Tables.System.sysPeerage!;
        player.playUser.peerageExp += gained;
        player.playUser.peerage = ranks[PeerageRules.IndexOf(ranks, player.playUser.peerageExp)].id;
        return new pSkillReinReturn { id = row.id };
    }

    static void AddSkill(PlayerCall call, pSkillReinData body, pSkillReinReturn reply)
    {
        reply.level = call.Player.playSkill.datas[body.id].level;
        (reply.peerage, reply.peerageExp) = (call.Player.playUser.peerage, call.Player.playUser.peerageExp);
    }

    /// <summary>A game that missed the answer may open a skill again.</summary>
    static pSkillOpenReturn Open(PlayerCall call, pSkillOpenData body)
    {
        var skills = call.Player.playSkill.datas;
        var row = Row(call, body.skillId);
        if (skills.ContainsKey(row.id))
        {
            return new pSkillOpenReturn();
        }

        Refusal.Unless(Level(row.openSkill1) >= row.openSkillLv1 && Level(row.openSkill2) >= row.openSkillLv2, "the skill can't be opened yet");
        skills[row.id] = new cSkillPlaySub(row.id, have: true, level: 1);
        return new pSkillOpenReturn();

        int Level(int id) => skills.TryGetValue(id, out var skill) ? skill.level : 1;
    }

    static dSkill Row(PlayerCall call, int id)
    {
        var row = Array.Find(call.Tables.System.sysSkill!, row => row.id == id);
        Refusal.Unless(row != null, "no such skill");
        return row;
    }

    static BigInteger Price(Tables tables, dSkill row, int from, int to)
    {
        var sum = BigInteger.Zero;
        for (var level = from; level < to; level++)
        {
            sum += row.id == IdPreset.Skill_CharAtk
                ? SkillRules.Attack(tables.System.sysCharacter!, level).costValue1
                : SkillRules.Price(row, level);
        }

        return sum;
    }

    /// <summary>Counts the levels of a skill that were bought.</summary>
    public static ref int Counter(cPlayRecord record, int skill)
    {
        switch (skill)
        {
            case IdPreset.Skill_CharAtk: return ref record.reinCharacter;
            case IdPreset.Skill_Skill1Rate: return ref record.reinSkill1Rate;
            case IdPreset.Skill_Skill1Atk: return ref record.reinSkill1Power;
            case IdPreset.Skill_Skill2Rate: return ref record.reinSkill2Rate;
            case IdPreset.Skill_Skill2Atk: return ref record.reinSkill2Power;
            case IdPreset.Skill_Skill3Rate: return ref record.reinSkill3Rate;
            case IdPreset.Skill_Skill3Atk: return ref record.reinSkill3Power;
            case IdPreset.Skill_Skill4Rate: return ref record.reinSkill4Rate;
            case IdPreset.Skill_Skill4Atk: return ref record.reinSkill4Power;
            case IdPreset.Skill_Skill5Rate: return ref record.reinSkill5Rate;
            case IdPreset.Skill_Skill5Atk: return ref record.reinSkill5Power;
            default: throw new ArgumentOutOfRangeException(nameof(skill), skill, "no counter");
        }
    }
}
