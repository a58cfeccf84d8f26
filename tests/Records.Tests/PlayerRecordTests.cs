/*
 * Checks the behaviour that player records have beyond holding values: resetting counts, sorting
 * quests, reading advert times, skill chances and the kinds of ids. The records are built
 * directly, without JSON, except that the advert test calls the two string conversions itself.
 */
using XemDataFormat;

namespace Records.Tests;

public class PlayerRecordTests
{
    [Fact]
    public void ResetClearsEveryCount()
    {
        // Finds the counts by reflection, so that none is forgotten. Constants are left out
        // because they cannot be set.
        var counts = typeof(cPlayRecord).GetFields().Where(field => field.FieldType == typeof(int) && !field.IsLiteral).ToArray();
        var record = new cPlayRecordDaily { stageGold = 5, lastTime = DateTime.MaxValue, Version = 3 };
        foreach (var count in counts)
        {
            count.SetValue(record, 7);
        }

        record.Reset();

        // A new int field in cPlayRecord changes this number, which has to be raised along with
        // it.
        Assert.Equal(36, counts.Length);
        Assert.All(counts, count => Assert.Equal(0, count.GetValue(record)));
        // Reset also clears the derived record's gold but leaves the time and the version alone.
        Assert.Equal((0, DateTime.MaxValue, 3), (record.stageGold, record.lastTime, record.Version));
    }

    [Fact]
    public void QuestsWithAWaitingRewardComeFirst()
    {
        var quests = new[] { new cSortQuest(2, eQuestRes.Done), new cSortQuest(4, eQuestRes.Continue), new cSortQuest(3, eQuestRes.Done), new cSortQuest(9, eQuestRes.Attain) };
        // Quest 3 moves from Done to Continue, so it must sort before 4 and no longer beside 2;
        // within one state the lower key comes first.
        quests[2].ChangeCond(eQuestRes.Continue);

        Assert.Equal([9, 3, 4, 2], quests.OrderBy(quest => quest.SortOrder).Select(quest => quest.Key));
    }

    [Fact]
    public void EmptyAdvertTimeOffersTheDrawAtOnce()
    {
        var later = new DateTime(2030, 1, 1);
        var ads = new cPlayAd { gachaAdsRelicTime = later, gachaAdsWeaponTime = later };
        // Fills the text twins from the times, so that only the one emptied next differs when they
        // are read back.
        ads.SerializeString();
        ads._gachaAdsRelicTime = "";

        ads.DeserializeString();

        Assert.Equal((DateTime.MinValue, later), (ads.gachaAdsRelicTime, ads.gachaAdsWeaponTime));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1000000, 1000)]
    public void SkillTriggersByItsRate(int rate, int hits)
    {
        var skill = new cSkillInfo(OstAnimState.Skill1, IdPreset.Skill_Skill1, 1, 10L, rate);

        // The two rates are the ends of the range, never and always, so the result does not depend
        // on chance.
        Assert.Equal(hits, Enumerable.Range(0, 1000).Count(_ => skill.IsWithInBound()));
    }

    [Fact]
    public void KindsTellItemsFromGoods() => Assert.Equal(
        [IdPreset.Weapon, IdPreset.Skin, 100000],
        new[] { 310001, 220001, (int)eGoods.Gold }.Select(IdPreset.KindOf));
}
