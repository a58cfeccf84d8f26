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

    /// <summary>What a level gives to everybody, or to those who bought the pass.</summary>
    public static dItemCount Reward(dPassReward level, bool isPaid) => isPaid
        ? new dItemCount(level.paidRewardType, level.paidRewardValue)
        : new dItemCount(level.freeRewardType, level.freeRewardValue);

    /// <summary>Whether a reward can be claimed: the level is reached, the reward not taken, and the pass bought if it must be.</summary>
    public static bool IsWaiting(dPass pass, cPassPlay? play, int index, bool isPaid, BigInteger count)
    {
        var marks = play?.rewards?.ElementAtOrDefault(index);
        return count >= pass.rewards[index].condValue
            && (isPaid ? marks?.paidPass : marks?.freePass) != Taken
            && (!isPaid || play is { isPaidPass: true });
    }

    /// <summary>All rewards that can be claimed, from the first level on.</summary>
    public static IEnumerable<(int Index, bool IsPaid)> Waiting(dPass pass, cPassPlay? play, BigInteger count) =>
        from index in Enumerable.Range(0, pass.rewards.Length)
        from isPaid in (bool[])[false, true]
        where IsWaiting(pass, play, index, isPaid, count)
        select (index, isPaid);
}
