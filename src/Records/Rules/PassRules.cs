namespace XemDataFormat;

/// <summary>What passes count, and which of their rewards wait.</summary>
public static class PassRules
{
    /// <summary>The value of a mark whose reward was taken.</summary>
    public const int Taken = 2;

    /// <summary>The kind of pass that counts over its whole run; every other one counts the day.</summary>
    public const int WholeRun = 1;

    /// <summary>
    /// The count that a pass asks for, given the play record of its period and the plays of the tower and the six dungeons
    /// as <see cref="ConditionRules"/> wants them.
    /// </summary>
    public static BigInteger Count(eCondition condition, bool isWholeRun, cPlayRecord record, cPvePlay? raid, cPvpRecord? duels, params ReadOnlySpan<cDgPlay> dungeons) => condition switch
    {
        eCondition.StageGold => record.stageGold,
        eCondition.MonsterKill or eCondition.DgSucc => ConditionRules.Count(condition, isWholeRun ? eQuestType.Achieve : eQuestType.Daily, record, dungeons),
        eCondition.PveWin => (isWholeRun ? raid?.clearCount : raid?.dailyClear) ?? 0,
        eCondition.PvpWin => (isWholeRun ? duels?.winCount : duels?.dailyWin) ?? 0,
        _ => 0,
    };

    /// <summary>The rewards of a level that can be claimed: the free one, the paid one.</summary>
    public static (bool free, bool paid) Waiting(dPass pass, cPassPlay? play, int index, BigInteger count)
    {
        var isReached = count >= pass.rewards[index].condValue;
        var marks = play?.rewards?.ElementAtOrDefault(index);
        return (isReached && marks?.freePass != Taken, isReached && play is { isPaidPass: true } && marks?.paidPass != Taken);
    }
}
