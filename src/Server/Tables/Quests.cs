using static XemDataFormat.eCondition;

namespace SpiltInk.Server;

/// <summary>The mission line, the quests of the day and the week, the achievements and the attendance rewards.</summary>
internal static class Quests
{
    const int FirstMission = 214001;

    /// <summary>The first eight carry the guided start; each asks only for what is open by then.</summary>
    static readonly (eCondition condition, int target, eGoods goods, int reward)[] GuidedMissions =
    [
        (MonsterKill, 5, eGoods.Gold, 50),
        (CharReinSucc, 1, eGoods.Dia, 100),
        (MonsterKill, 10, eGoods.Gold, 100),
        (StageClear, 101, eGoods.Dia, 200),
        (StageClear, 102, eGoods.Dia, 200),
        (GachaWeapon, 1, eGoods.Dia, 100),
        (WeaponSet, 1, eGoods.Gold, 200), // what the first upgrade costs, for whoever has trained with all he had
        (WeaponReinTry, 1, eGoods.Dia, 100),
    ];

    /// <summary>A stage is its area times 100 plus its number.</summary>
    static readonly (eCondition condition, int target)[] EarlyMissions =
    [
        (GachaCostume, 1), (CostumeSet, 1), (StageClear, 105), (StageClear, 110), (CharReinSucc, 30), (WeaponCompose, 1),
        (StageClear, 120), (DgTowerTry, 1), (StageClear, 205), (Skill1PowerReinSucc, 10), (StageClear, 210), (GachaComrade, 1),
        (ComradeSet, 1), (StageClear, 220), (DgGoldTry, 1), (CostumeReinTry, 20), (StageClear, 310), (ComradeReinTry, 10),
        (StageClear, 320), (DgDiaTry, 1), (DgEquipTry, 1), (StageClear, 410), (StageClear, 420), (DgProteinTry, 1),
        (StageClear, 520), (DgSoulTry, 1), (StageClear, 620), (GachaRelic, 1), (RelicReinTry, 5), (DgRelicTry, 1),
    ];

    /// <summary>From this area on the line asks for the middle and the end of each area, and now and then for a rank.</summary>
    const int FirstLateArea = 7;

    static readonly Dictionary<int, int> RankAfterArea = new() { [7] = 20, [10] = 24, [13] = 28, [18] = 32, [22] = 36 };

    static readonly (eCondition condition, int target)[] DailyRows =
    [
        (PlayTime, 30), (MonsterKill, 300), (EpicTry, 5), (CharAllReinSucc, 50), (WeaponReinTry, 10), (GachaWeapon, 11), (DgTry, 2), (AdsShow, 3),
    ];

    static readonly (eCondition condition, int target)[] WeeklyRows =
    [
        (CompDailyQuest, 30), (PlayTime, 300), (MonsterKill, 3000), (EpicTry, 40), (DgSucc, 15), (GachaWeapon, 100), (GachaCostume, 100), (CostumeReinTry, 100),
    ];

    static readonly (eCondition condition, int target)[] AchievementRows =
    [
        (MonsterKill, 1000), (PlayTime, 60), (EpicSucc, 5), (CharReinSucc, 100), (Skill1PowerReinSucc, 20), (WeaponReinSucc, 20),
        (CostumeReinSucc, 20), (WeaponCompose, 10), (CostumeCompose, 10), (GachaWeapon, 55), (GachaCostume, 55), (GachaComrade, 11),
        (GachaRelic, 11), (ComradeReinSucc, 5), (RelicReinSucc, 10), (DgTowerSucc, 2), (DgGoldSucc, 5), (CompDailyQuest, 20), (AdsShow, 20),
    ];

    /// <summary>How many missions belong to the guide.</summary>
    public static int Guided => GuidedMissions.Length;

    public static dQuest[] Missions()
    {
        var late = from area in Enumerable.Range(FirstLateArea, Curve.Areas - FirstLateArea + 1)
                   from mission in LateMissions(area)
                   select mission;
        var later = EarlyMissions.Concat(late).Select(row => (row.condition, row.target, eGoods.Dia, MissionReward(row)));
        return [.. GuidedMissions.Concat(later).Select((row, i) => Row(FirstMission + i, row))];
    }

    public static dQuest[] Daily() => [.. DailyRows.Select((row, i) => Row(IdPreset.QuestDaily + i + 1, (row.condition, row.target, eGoods.Dia, 50)))];

    public static dQuest[] Weekly() => [.. WeeklyRows.Select((row, i) => Row(IdPreset.QuestWeekly + i + 1, (row.condition, row.target, eGoods.Dia, 200)))];

    public static dQuest[] Achievements() => [.. AchievementRows.Select((row, i) =>
    {
        var quest = Row(IdPreset.QuestAchieve + i + 1, (row.condition, row.target, eGoods.Dia, 100));
        quest.maxLv = 10;
        quest.incCond = row.target;
        quest.incReward = 50;
        return quest;
    })];

    public static dAttend[] Attendance() => [.. Enumerable.Range(1, AttendRules.CycleDays).Select(day => new dAttend
    {
        day = day,
        rewardType = eGoods.Dia,
        rewardValue = day == AttendRules.CycleDays ? 2000 : day % 7 == 0 ? 500 : 200,
    })];

    static IEnumerable<(eCondition condition, int target)> LateMissions(int area)
    {
        yield return (StageClear, area * 100 + Curve.StagesPerArea / 2);
        yield return (StageClear, area * 100 + Curve.StagesPerArea);
        if (RankAfterArea.TryGetValue(area, out var rank))
        {
            yield return (Peerage, Hero.Rank(rank));
        }
    }

    static int MissionReward((eCondition condition, int target) row) =>
        row.condition == StageClear && row.target % 100 == Curve.StagesPerArea ? 300 : 100;

    static dQuest Row(int id, (eCondition condition, int target, eGoods goods, int reward) row) => new()
    {
        id = id,
        maxLv = 1,
        condType = row.condition,
        condValue = row.target,
        rewardType = row.goods,
        rewardValue = row.reward,
    };
}
