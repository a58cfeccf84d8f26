using static XemDataFormat.eCondition;

namespace XemDataFormat;

/// <summary>How often a condition was met, read from the records of a day, a week or the whole time.</summary>
public static class ConditionRules
{
    /// <summary>Runs that a dungeon condition asks for; its last digit says which.</summary>
    enum Outcome
    {
        Try = 0,
        Clear = 1,
        Fail = 2,
    }

    /// <summary>The record of somebody of whom only the game has counted something.</summary>
    static readonly cPlayRecord GameCounts = CountAllByGame();

    /// <summary>
    /// The count for quests of a kind, given that kind's play record and the plays of the tower and the gold, diamond,
    /// equipment, soul stone, protein and relic dungeons. Conditions that such quests can't ask for count 0.
    /// </summary>
    public static int Count(eCondition condition, eQuestType kind, cPlayRecord record, params ReadOnlySpan<cDgPlay> dungeons) => condition switch
    {
        CompDailyQuest => kind == eQuestType.Daily ? 0 : record.compDailyQuest,
        CompWeeklyQuest => kind == eQuestType.Achieve ? record.compWeeklyQuest : 0,
        >= DgTry and <= DgRelicFail => CountRuns(condition, kind, dungeons),
        _ => Count(condition, record),
    };

    /// <summary>What achievements read from the player's place on the road and rank; null for other conditions.</summary>
    public static int? Reached(eCondition condition, cPlay player, dConst constants) => condition switch
    {
        AreaClear => player.clearStage < constants.maxStage ? player.clearArea - 1 : player.clearArea,
        StageClear => StageNumber(player),
        Peerage => player.peerage,
        _ => null,
    };

    /// <summary>A stage as one number, by which goals name it.</summary>
    public static int StageNumber(cPlay player) => player.clearArea * 100 + player.clearStage;

    /// <summary>The condition that is met as well, if any: bosses are epic, too.</summary>
    public static eCondition? AlsoMet(eCondition condition) => condition switch
    {
        BossTry => EpicTry,
        BossSucc => EpicSucc,
        BossFail => EpicFail,
        _ => null,
    };

    /// <summary>Adds to the counter of a condition that the game counts by itself; the server counts the others.</summary>
    public static void Add(cPlayRecord record, eCondition condition, int count)
    {
        switch (condition)
        {
            case AdsShow: record.showAds += count; break;
            case PlayTime: record.playTime += count; break;
            case WeaponReinFail: record.failWeapon += count; break;
            case CostumeReinFail: record.failCostume += count; break;
            case RelicReinFail: record.failRelic += count; break;
            case MonsterKill: record.killMonster += count; break;
            case EpicTry: record.tryEpic += count; break;
            case BossTry: record.tryBoss += count; break;
        }
    }

    /// <summary>Whether the count rests on what the game counts by itself, of which the server only knows the last save.</summary>
    public static bool IsCountedByGame(eCondition condition) => Count(condition, GameCounts) > 0;

    /// <summary>
    /// Puts what the game counts by itself into a record that arrived from the server, whose copy of it is minutes old.
    /// The server raises the tries, too, and knows best which mission is the current one.
    /// </summary>
    public static void KeepOwn(cPlayRecord received, cPlayRecord own)
    {
        received.showAds = Math.Max(received.showAds, own.showAds); // the save files leave it out
        received.playTime = own.playTime;
        received.killMonster = own.killMonster;
        received.failWeapon = own.failWeapon;
        received.failCostume = own.failCostume;
        received.failRelic = own.failRelic;
        received.tryEpic = Math.Max(received.tryEpic, own.tryEpic);
        received.tryBoss = Math.Max(received.tryBoss, own.tryBoss);
        received.stageGold = BigInteger.Max(received.stageGold, own.stageGold);
        if (received.missionLv == own.missionLv)
        {
            received.missionValue = own.missionValue;
        }
    }

    static cPlayRecord CountAllByGame()
    {
        var record = new cPlayRecordTotal();
        foreach (var condition in Enum.GetValues<eCondition>())
        {
            Add(record, condition, 1);
        }

        return record;
    }

    static int Count(eCondition condition, cPlayRecord record) => condition switch
    {
        AdsShow => record.showAds,
        PlayTime => record.playTime,
        CharReinSucc => record.reinCharacter,
        Skill1RateReinSucc => record.reinSkill1Rate,
        Skill1PowerReinSucc => record.reinSkill1Power,
        Skill2RateReinSucc => record.reinSkill2Rate,
        Skill2PowerReinSucc => record.reinSkill2Power,
        Skill3RateReinSucc => record.reinSkill3Rate,
        Skill3PowerReinSucc => record.reinSkill3Power,
        Skill4RateReinSucc => record.reinSkill4Rate,
        Skill4PowerReinSucc => record.reinSkill4Power,
        Skill5RateReinSucc => record.reinSkill5Rate,
        Skill5PowerReinSucc => record.reinSkill5Power,
        CharAllReinSucc => record.reinCharacter
            + record.reinSkill1Rate + record.reinSkill2Rate + record.reinSkill3Rate + record.reinSkill4Rate + record.reinSkill5Rate
            + record.reinSkill1Power + record.reinSkill2Power + record.reinSkill3Power + record.reinSkill4Power + record.reinSkill5Power,
        WeaponReinTry => record.failWeapon + record.reinWeapon,
        WeaponReinSucc => record.reinWeapon,
        WeaponReinFail => record.failWeapon,
        WeaponCompose => record.composeWeapon,
        CostumeReinTry => record.failCostume + record.reinCostume,
        CostumeReinSucc => record.reinCostume,
        CostumeReinFail => record.failCostume,
        CostumeCompose => record.composeCostume,
        RelicReinTry => record.failRelic + record.reinRelic,
        RelicReinSucc => record.reinRelic,
        RelicReinFail => record.failRelic,
        ComradeReinTry => record.reinComrade,
        ComradeReinSucc => record.reinComradeLv,
        GachaWeapon => record.gachaWeapon,
        GachaCostume => record.gachaCostume,
        GachaRelic => record.gachaRelic,
        GachaComrade => record.gachaComrade,
        MonsterKill => record.killMonster,
        EpicTry => record.tryEpic + record.tryBoss,
        EpicSucc => record.killEpic + record.killBoss,
        EpicFail => record.tryEpic + record.tryBoss - record.killEpic - record.killBoss,
        BossTry => record.tryBoss,
        BossSucc => record.killBoss,
        BossFail => record.tryBoss - record.killBoss,
        _ => 0,
    };

    /// <summary>The tens of a dungeon condition name the dungeon, 0 all of them.</summary>
    static int CountRuns(eCondition condition, eQuestType kind, ReadOnlySpan<cDgPlay> dungeons)
    {
        var (dungeon, outcome) = Math.DivRem(condition - DgTry, 10);
        if (dungeon > 0)
        {
            return CountRuns(dungeons[dungeon - 1], kind, (Outcome)outcome);
        }

        var count = 0;
        foreach (var play in dungeons)
        {
            count += CountRuns(play, kind, (Outcome)outcome);
        }

        return count;
    }

    static int CountRuns(cDgPlay play, eQuestType kind, Outcome outcome) => (kind, outcome) switch
    {
        (eQuestType.Daily, Outcome.Try) => play.dailyTry,
        (eQuestType.Daily, Outcome.Clear) => play.dailyClear,
        (eQuestType.Daily, Outcome.Fail) => play.dailyFail,
        (eQuestType.Weekly, Outcome.Try) => play.weeklyTry,
        (eQuestType.Weekly, Outcome.Clear) => play.weeklyClear,
        (eQuestType.Weekly, Outcome.Fail) => play.weeklyFail,
        (_, Outcome.Try) => play.tryCount,
        (_, Outcome.Clear) => play.clearCount,
        (_, Outcome.Fail) => play.failCount,
        _ => 0,
    };
}
