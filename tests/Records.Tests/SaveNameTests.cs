/*
 * Guards the names under which players' values are stored, and the registry that finds a save type
 * for a record type. Both tests create the concrete save types by reflection, so a new one is
 * covered without being listed in the tests. One compares the names with a fixed text; the other
 * looks up the new instance's record type and checks which instance the registry returns. Creating
 * a save type also registers it, which is the effect the second test relies on.
 */
using SaveTypes;

namespace Records.Tests;

public class SaveNameTests
{
    /// <summary>The players' files hold these names: one that changes loses its value.</summary>
    const string Names = """
        cComradePlay: Version datas
        cComradePlaySub: comradeId have level curExp
        cCostumePlay: Version datas
        cCostumePlaySub: costumeId have count level failCount
        cDiaDgPlay: Version clearDiff clearRate clearRewardMax join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cEquipDgPlay: Version clearDiff clearStage join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cGoldDgPlay: Version clearDiff join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cMusclePlay: Version datas
        cMusclePlaySub: muscleId level
        cPlay: Version playerID playerName weapon costume weaponView costumeView lastTime
        cPlayGoods: Version gold _gold goldUsed _goldUsed diaPaid diaFree diaPaidUsed diaFreeUsed soulStone soulStoneUsed relicStone relicStoneUsed dgTicket dgTicketUsed lastTime
        cPlayRecord: missionLv missionValue tryEpic tryBoss killMonster killEpic killBoss failWeapon failCostume failRelic reinCharacter reinWeapon reinCostume reinRelic reinComrade reinComradeLv composeWeapon composeCostume gachaWeapon gachaCostume gachaRelic gachaComrade showAds playTime lastTime
        cPlayRecordDaily: Version tryEpic tryBoss killMonster killEpic killBoss failWeapon failCostume failRelic playTime _stageGold _lastTime
        cPlayRecordTotal: Version missionLv missionValue tryEpic tryBoss killMonster killEpic killBoss failWeapon failCostume failRelic playTime _stageGold _lastTime
        cPlayRecordWeekly: Version tryEpic tryBoss killMonster killEpic killBoss failWeapon failCostume failRelic playTime _stageGold _lastTime
        cProteinDgPlay: Version clearDiff clearRate join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cQuestPlay: Version datas
        cQuestPlaySub: questId cond level
        cRelicDgPlay: Version clearDiff join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cRelicPlay: Version datas
        cRelicPlaySub: relicId have count level failCount
        cSetting: Version bgmOn seOn voiceOn pushOn
        cSkillPlay: datas
        cSkillPlaySub: skillId have level
        cSkinPlay: Version datas
        cSkinPlaySub: skinId
        cSoulDgPlay: Version join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cTowerPlay: Version clearDiff join dailyTry weeklyTry tryCount dailyClear weeklyClear clearCount dailySkip weeklySkip skipCount dailyFail weeklyFail failCount
        cWeaponPlay: Version datas
        cWeaponPlaySub: weaponId have count level failCount
        """;

    /// <summary>
    /// Yields a new instance of each concrete save type, made as the sequence is walked. Activator
    /// needs a public constructor without parameters, so a save type lacking one makes both tests
    /// throw.
    /// </summary>
    static IEnumerable<RecordSaveType> MakeAll() =>
        typeof(RecordSaveType).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(RecordSaveType)) && !type.IsAbstract).Select(type => (RecordSaveType)Activator.CreateInstance(type)!);

    [Fact]
    public void NamesInThePlayersFilesStay()
    {
        // Types without names of their own, as for arrays, add no line. Distinct merges save types
        // that give the same line for a record; if their names differ, two lines remain and the
        // comparison fails.
        var lines = MakeAll().Where(type => type.Names.Any()).Select(type => $"{type.RecordType.Name}: {string.Join(' ', type.Names)}").Distinct();

        // Reflection promises no order, so the lines are sorted by ordinal value, the same on any
        // culture. The names within a line are not sorted, so a change in their order fails too.
        // Line endings are made equal because those of a raw string follow the source file.
        Assert.Equal(Names.ReplaceLineEndings("\n"), string.Join('\n', lines.Order(StringComparer.Ordinal)));
    }

    [Fact]
    public void EachSaveTypeIsFoundByItsTypeAndARecordsFirstOneStays()
    {
        foreach (var later in MakeAll())
        {
            var found = RecordSaveType.Of(later.RecordType);

            // The instance found must be of the new one's class or derived from it, so the lookup
            // may not lead to a save type for something else.
            Assert.IsAssignableFrom(later.GetType(), found);
            // For an array the newest instance replaces the registered one, so the lookup returns
            // this very object. For any other record the first stays, and the lookup returns an
            // older instance.
            Assert.Equal(later.RecordType.IsArray, found == later);
        }
    }
}
