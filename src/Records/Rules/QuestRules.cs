namespace XemDataFormat;

/// <summary>Targets and rewards of quests; those of achievements rise with their level.</summary>
public static class QuestRules
{
    /// <summary>Count that completes the achievement's level; every level adds one increase more than the one before.</summary>
    public static int AchieveTarget(dQuest achievement, int level) =>
        achievement.condValue + achievement.incCond * (level * (level + 1) / 2 - 1);

    public static BigInteger AchieveReward(dQuest achievement, int level) =>
        achievement.rewardValue + (level - 1) * achievement.incReward;

    /// <summary>Levels of a quest whose reward was taken; a quest that is done has taken that of its last level, too.</summary>
    public static int LevelsPaid(int level, eQuestRes state) => state == eQuestRes.Done ? level : level - 1;
}
