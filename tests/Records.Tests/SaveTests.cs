/*
 * Checks what survives a save and a load, and how damaged, old or unknown bytes are treated. The
 * records' own Save and Load go through the static RecordHost, which the constructor points to a
 * store in memory and a fixed clock. Other tests build bytes with SaveWriter, put them in that
 * store and call Load, or hand them to a save type through SaveReader. This lets them use names
 * and values that the current records would not write.
 */
using System.Numerics;
using System.Text;
using SaveTypes;
using XemDataFormat;

namespace Records.Tests;

/// <summary>
/// RecordHost is static and shared by the process. xUnit does not run the classes of one collection
/// side by side, so another class that sets the host must carry the same collection name.
/// </summary>
[Collection(nameof(RecordHost))]
public class SaveTests
{
    static readonly DateTime Now = new(2024, 2, 29, 23, 59, 59);
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so the store starts empty each
    /// time.
    /// </summary>
    readonly MemorySaves saves = new();

    /// <summary>
    /// Must run before any Save or Load, since those take the store and the time from RecordHost.
    /// </summary>
    public SaveTests()
    {
        RecordHost.Saves = saves;
        RecordHost.Clock = () => Now;
    }

    [Fact]
    public void GoodsKeepWhatOnlyTheDeviceCounts()
    {
        // With nothing stored, Load returns a record with default values, not null.
        Assert.Equal(BigInteger.Zero, cPlayGoods.Load().gold);

        var gold = BigInteger.Pow(10, 30) + 7;
        new cPlayGoods { gold = gold, goldUsed = -5, diaFree = long.MaxValue, dgTicketUsed = 3, protein = 9, crystal = 9 }.Save();
        var back = cPlayGoods.Load();

        // lastTime was not set above: Save stamps it with the host's clock. The gold is beyond 64
        // bits and must come back exact.
        Assert.Equal((gold, -5, Now), (back.gold, back.goldUsed, back.lastTime));
        // protein and crystal were set to 9 but are not among the stored names, so they come back
        // as 0.
        Assert.Equal((long.MaxValue, 3, 0, 0), (back.diaFree, back.dgTicketUsed, back.protein, back.crystal));
    }

    [Fact]
    public void PlayerKeepsNameAndGearButNotProgress()
    {
        new cPlay { playerName = "오스트렐", weapon = 310007, area = 9 }.Save();
        var back = cPlay.Load();

        // area was saved as 9 and comes back as its default of 1, because progress is not stored
        // with the player.
        Assert.Equal(("오스트렐", 310007, 1, Now), (back.playerName, back.weapon, back.area, back.lastTime));
    }

    [Fact]
    public void PlayRecordKeepsItsLocalCounts()
    {
        new cPlayRecordTotal { missionLv = 5, killBoss = int.MinValue, playTime = 2, stageGold = 77, showAds = 3 }.Save();
        var back = cPlayRecordTotal.Load();

        Assert.Equal((5, int.MinValue, 2, 77, 0, Now), (back.missionLv, back.killBoss, back.playTime, back.stageGold, back.showAds, back.lastTime));
        // No daily record was saved, and loading alone does not stamp the time, so lastTime keeps
        // its lowest value.
        Assert.Equal(DateTime.MinValue, cPlayRecordDaily.Load().lastTime);
    }

    [Fact]
    public void RecordsShareAFile()
    {
        // The id 310001 is given twice with different counts. The first entry wins, so 2 and 3 are
        // expected below, not 9 and 9.
        new cWeaponPlay([new(310001, true, 2, 3), new(310001, true, 9, 9), new(310002)]).Save();
        new cSkinPlay([new(220001)]).Save();
        // The quest 410001 stands in the first and the third list. It is kept once, with the state
        // of the first, which makes two quests in all.
        new cQuestPlay([new(410001) { cond = eQuestRes.Attain }], [], [new(410001), new(430001)]).Save();
        new cDiaDgPlay { clearRate = 6, failCount = 7 }.Save();
        new cTowerPlay { clearDiff = 8 }.Save();

        var weapons = cWeaponPlay.Load().datas;
        Assert.Equal([310001, 310002], weapons.Keys);
        Assert.Equal((true, 2, 3), (weapons[310001].have, weapons[310001].count, weapons[310001].level));
        Assert.Equal([220001], cSkinPlay.Load().datas.Keys);
        Assert.Equal((2, eQuestRes.Attain), (cQuestPlay.Load().datas.Count, cQuestPlay.Load().datas[410001].cond));
        Assert.Equal((1, 6, 7), (cDiaDgPlay.Load().join, cDiaDgPlay.Load().clearRate, cDiaDgPlay.Load().failCount));
        Assert.Equal(8, cTowerPlay.Load().clearDiff);
    }

    [Fact]
    public void PlayerOfTheFirstVersionKeepsHisName()
    {
        var writer = new SaveWriter();
        // Names in this older form end in an exclamation mark and must still reach the fields
        // without it. No Version is written either.
        writer.Name("playerID!"u8);
        writer.Value("p7");
        writer.Name("playerName!"u8);
        writer.Value("Ann");
        writer.EndRecord();
        // Goes straight to the store, as Save would write the current names.
        saves.Store(cPlay.FilePath, cPlay.PrefsKey, writer.Written);

        var back = cPlay.Load();

        Assert.Equal(("p7", "Ann"), (back.playerID, back.playerName));
    }

    /// <summary>Bytes of a game that was saved before save types registered themselves.</summary>
    [Theory]
    [InlineData(typeof(cPlay), "B1ZlcnNpb24BAQAAAAhwbGF5ZXJJRAQQAAAAMDEyMzQ1Njc4OUFCQ0RFRgpwbGF5ZXJOYW1lBAwAAADsmKTsiqTtirjroJAGd2VhcG9uAfe6BAAHY29zdHVtZQEB4gQACndlYXBvblZpZXcB8boEAAtjb3N0dW1lVmlldwEB4gQACGxhc3RUaW1lBYApMYmCOdwIAA==")]
    [InlineData(typeof(cPlayGoods), "B1ZlcnNpb24BAQAAAARnb2xkBg0AAAAHAABA6u10RtCcLJ8MBV9nb2xkBB8AAAAxMDAwMDAwMDAwMDAwMDAwMDAwMDAwMDAwMDAwMDA3CGdvbGRVc2VkBgEAAAAACV9nb2xkVXNlZAQBAAAAMAdkaWFQYWlkAgAAAAAAAAAAB2RpYUZyZWUC/////////38LZGlhUGFpZFVzZWQCAAAAAAAAAAALZGlhRnJlZVVzZWQCAAAAAAAAAAAJc291bFN0b25lAgAAAAAAAAAADXNvdWxTdG9uZVVzZWQCAAAAAAAAAAAKcmVsaWNTdG9uZQIAAAAAAAAAAA5yZWxpY1N0b25lVXNlZAIAAAAAAAAAAAhkZ1RpY2tldAIAAAAAAAAAAAxkZ1RpY2tldFVzZWQCAAAAAAAAAAAIbGFzdFRpbWUFgCkxiYI53AgA")]
    [InlineData(typeof(cWeaponPlay), "B1ZlcnNpb24BAQAAAAVkYXRhcwd+AAAA8boEAAh3ZWFwb25JZAHxugQABGhhdmUDAQVjb3VudAECAAAABWxldmVsAQMAAAAJZmFpbENvdW50AQAAAAAA8roEAAh3ZWFwb25JZAHyugQABGhhdmUDAAVjb3VudAEAAAAABWxldmVsAQEAAAAJZmFpbENvdW50AQAAAAAAAA==")]
    public void AnEarlierGameLoadsAndIsStoredAsItWas(Type type, string stored)
    {
        // Uses the save type directly instead of Load and Save, since Save would stamp a new
        // lastTime and change the bytes.
        var record = RecordSaveType.Of(type).ReadObject(new SaveReader(Convert.FromBase64String(stored)))!;
        var writer = new SaveWriter();
        RecordSaveType.Of(type).WriteObject(record, writer);

        // Equal bytes mean that names, their order and the kind of each value are unchanged. The
        // next check makes sure that values were really read.
        Assert.Equal(stored, Convert.ToBase64String(writer.Written));
        Assert.True(record is cPlay { playerName: "오스트렐" } or cPlayGoods { diaFree: long.MaxValue } or cWeaponPlay { datas.Count: 2 });
    }

    [Fact]
    public void ARecordIsReadIntoOneThatExists()
    {
        var writer = new SaveWriter();
        writer.Name("clearDiff"u8);
        writer.Value(4);
        writer.EndRecord();
        var tower = new cTowerPlay { clearDiff = 9, failCount = 7 };

        // Reading into an existing record sets just the names that are stored: clearDiff goes from
        // 9 to 4, while failCount keeps its 7.
        Assert.True(UserType_cTowerPlay.Instance.ReadObject(new SaveReader(writer.Written.ToArray()), tower));

        Assert.Equal((4, 7), (tower.clearDiff, tower.failCount));
    }

    [Fact]
    public void AnArrayKeepsItsRecordsInTheirOrder()
    {
        var writer = new SaveWriter();
        SaveType_cSkillPlaySubArray.Instance.WriteObject(new cSkillPlaySub[] { new() { skillId = 8, have = true }, new() { skillId = 3, level = 5 } }, writer);

        var back = (cSkillPlaySub[])SaveType_cSkillPlaySubArray.Instance.ReadObject(new SaveReader(writer.Written.ToArray()))!;

        // The ids come back as 8 and 3, so the array is not sorted. A level that was not set keeps
        // its default of 1.
        Assert.Equal([(8, true, 1), (3, false, 5)], back.Select(skill => (skill.skillId, skill.have, skill.level)));
    }

    [Fact]
    public void StoredNamesAreTakenInAnyOrderAndUnknownOnesSkipped()
    {
        var writer = new SaveWriter();
        Write("clearStage", w => w.Value(4));
        Write("retired", w => w.Value("text"));
        // An unknown name may hold a nested value, and the reader has to pass over the whole of it
        // to find the next name.
        Write("retiredEntries", w => w.Value(new Dictionary<int, cTowerPlay> { [1] = new() }));
        // Names are matched by exact case, so this is an unknown name and Version stays 1.
        Write("version", w => w.Value(9));
        Write("clearDiff", w => w.Value(1));
        // A name stored twice takes its last value, so clearDiff ends as 2.
        Write("clearDiff", w => w.Value(2));
        writer.EndRecord();
        saves.Store(cEquipDgPlay.FilePath, cEquipDgPlay.PrefsKey, writer.Written);

        var back = cEquipDgPlay.Load();

        Assert.Equal((4, 1, 2, 1), (back.clearStage, back.Version, back.clearDiff, back.join));

        void Write(string name, Action<SaveWriter> value)
        {
            writer.Name(Encoding.UTF8.GetBytes(name));
            value(writer);
        }
    }

    /// <summary>
    /// Two ways to be unreadable: a value of the wrong kind, and text of the right kind that is not
    /// a number.
    /// </summary>
    [Theory]
    [InlineData("diaPaid", "text where a number is due")]
    [InlineData("_gold", "abc")]
    public void UnreadableEntryIsSetAsideAndCountsAsMissing(string name, string text)
    {
        var writer = new SaveWriter();
        writer.Name(Encoding.UTF8.GetBytes(name));
        writer.Value(text);
        writer.EndRecord();
        var broken = writer.Written.ToArray();
        // The path and key must be those that cPlayGoods loads from, or Load would find nothing
        // and no warning would come.
        saves.Store("pg", "PlayGoods", broken);
        var warnings = new List<string>();
        RecordHost.Warn = warnings.Add;

        Assert.Equal((BigInteger.Zero, 0L), (cPlayGoods.Load().gold, cPlayGoods.Load().diaPaid));

        // Two loads give one warning: the first moves the entry aside, so the second finds nothing
        // to complain about. The bytes are kept under another key, not thrown away.
        Assert.Single(warnings);
        Assert.Contains(saves.Entries.Values, kept => kept.SequenceEqual(broken));
    }

    [Fact]
    public void EveryCutOfAnEntryIsHandled()
    {
        new cWeaponPlay([new(310001, true, 2, 3)]).Save();
        // Taken before the loop, because each pass stores a shorter entry under the same key.
        var whole = saves.Entries[("wp", "PlayWeapon")];

        for (var length = 0; length < whole.Length; length++)
        {
            saves.Store("wp", "PlayWeapon", whole.AsSpan(0, length));
            // A cut entry gives an empty record without throwing, from no bytes at all up to one
            // byte short. A weapon that was read before the cut is dropped too, so no half-read
            // record gets through.
            Assert.Empty(cWeaponPlay.Load().datas);
        }
    }
}
