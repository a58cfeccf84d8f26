/*
 * Sets out how RecordJson turns records into text and back. Values that JSON cannot hold well,
 * such as big integers and times, travel as text in a twin field whose name starts with an
 * underscore. Reading fills the real field from the twin, and writing fills the twin again. The
 * tests also fix the order of keys, what missing, null or doubled entries do, and that bad input
 * fails with RecordFormatException rather than giving a half-read record.
 */
using System.Numerics;
using System.Text;
using XemDataFormat;

namespace Records.Tests;

public class RecordJsonTests
{
    [Theory]
    [InlineData("", "0")]
    [InlineData("-42", "-42")]
    [InlineData("123456789012345678901234567890", "123456789012345678901234567890")]
    public void BigIntegerTravelsInItsTwin(string twin, string value)
    {
        // The twin decides: the plain "gold":5 is ignored, as is the unknown key with its nested
        // content.
        var goods = RecordJson.Read<cPlayGoods>($$"""{"unknown":{"a":[1]},"gold":5,"_gold":"{{twin}}" }""")!;

        Assert.Equal(BigInteger.Parse(value), goods.gold);
        // The twin is emptied after the read and filled afresh at the next write.
        Assert.Null(goods._gold);
        Assert.Contains($"\"_gold\":\"{value}\"", RecordJson.WriteText(goods));
    }

    [Theory]
    [InlineData("""{"_gold":"12a"}""", "_gold")]
    [InlineData("""{"_gold":" 12"}""", "_gold")]
    [InlineData("""{"_gold":"+12"}""", "_gold")]
    [InlineData("""{"_lastTime":"2024-02-30 00:00:00"}""", "_lastTime")]
    [InlineData("""{"_lastTime":"2024-2-3 00:00:00"}""", "_lastTime")]
    [InlineData("""{"diaFree":"many"}""", "diaFree")]
    [InlineData("""{"diaFree":9223372036854775808}""", "diaFree")]
    public void BadValueFailsTheReadAndIsNamed(string json, string field)
    {
        // The reader is strict: no blank, no plus sign, no 30 February and no one-digit month. The
        // last number is one more than a long can hold.
        var error = Assert.Throws<RecordFormatException>(() => RecordJson.Read<cPlayGoods>(json));

        Assert.Equal(("cPlayGoods", field), (error.Record, error.Field));
    }

    [Theory]
    [InlineData("""{"_datas":[{"weaponId":1}""")]
    [InlineData("""{"_datas":[{"weaponId":1},null]}""")]
    [InlineData("""{"_datas":{}}""")]
    [InlineData("[]")]
    [InlineData("")]
    public void TextOfAnotherFormFailsTheRead(string json) =>
        Assert.Throws<RecordFormatException>(() => RecordJson.Read<cWeaponPlay>(json));

    [Fact]
    public void MissingAndNullKeysKeepTheConstructedValues()
    {
        var play = RecordJson.Read<cPlay>("""{"playerName":null,"area":7,"_lastTime":""}""")!;

        // Null counts as missing, so the name made by the constructor stays: "Player" and one to
        // four digits.
        Assert.Matches("^Player[0-9]{1,4}$", play.playerName);
        // An empty time text is no error but gives DateTime.MinValue.
        Assert.Equal((7, 310001, DateTime.MinValue), (play.area, play.weapon, play.lastTime));
        // An empty string, unlike null, is a value and replaces the constructed name.
        Assert.Equal("", RecordJson.Read<cPlay>("""{"playerName":""}""")!.playerName);
    }

    [Fact]
    public void KeysStandInDeclarationOrderWithTheBaseFirst()
    {
        // The order is part of the format: moving a field in a class changes the written text and
        // fails here.
        Assert.EndsWith(
            """
            "playTime":0,"_stageGold":"0","_lastTime":"0001-01-01 00:00:00","Version":1}
            """,
            RecordJson.WriteText(new cPlayRecordDaily()));
        Assert.Equal(
            """
            {"join":1,"dailyTry":0,"weeklyTry":0,"tryCount":0,"dailyClear":0,"weeklyClear":0,"clearCount":0,"dailySkip":0,"weeklySkip":0,"skipCount":0,"dailyFail":0,"weeklyFail":0,"failCount":0,"clearDiff":0,"Version":1,"clearRate":0,"clearRewardMax":0}
            """,
            RecordJson.WriteText(new cDiaDgPlay()));
    }

    [Fact]
    public void CollectionTravelsAsItsEntriesAndTheFirstOfAnIdWins()
    {
        var weapons = RecordJson.Read<cWeaponPlay>("""{"_datas":[{"weaponId":310002,"level":3},{"weaponId":310001},{"weaponId":310002,"level":9}]}""")!;

        // The entry with level 9 repeats an id and is dropped, so the text below has two entries;
        // keys that were missing appear with their constructed values.
        Assert.Equal(3, weapons.datas[310002].level);
        Assert.Equal(
            """
            {"Version":1,"_datas":[{"weaponId":310002,"have":false,"count":0,"level":3,"failCount":0},{"weaponId":310001,"have":false,"count":0,"level":1,"failCount":0}]}
            """,
            RecordJson.WriteText(weapons));
    }

    [Fact]
    public void NestedRecordsAreConvertedToo()
    {
        var list = new Serialization<cPassPlay>(new[] { new cPassPlay(3) { endAt = new DateTime(2024, 2, 29, 23, 59, 59) }, new cPassPlay() });

        var json = RecordJson.WriteText(list);
        var back = RecordJson.Read<Serialization<cPassPlay>>(json)!.ToList();

        // The twin of a record inside the list is filled too, not only those of the outer one.
        Assert.Contains("\"_endAt\":\"2024-02-29 23:59:59\"", json);
        Assert.Equal((3, new DateTime(2024, 2, 29, 23, 59, 59)), (back[0].passId, back[0].endAt));
        // A list that was never set comes back as null and not as an empty one.
        Assert.Null(back[0].rewards);
    }

    [Fact]
    public void DictionaryTravelsAsPairs()
    {
        var surplus = RecordJson.Read<Serialization<int, string>>("""{"keys":[5,5,6],"values":["a","b"]}""")!;
        // The second 5 is a double and loses to "a", and the 6 has no value beside it, so a single
        // pair is left.
        Assert.Equal([new(5, "a")], surplus.ToDictionary());

        var written = RecordJson.WriteText(new Serialization<int, string>(new Dictionary<int, string> { [2] = "b", [1] = "a" }));
        // Pairs are written in the order in which they were added, without sorting by key.
        Assert.Equal("""{"keys":[2,1],"values":["b","a"]}""", written);
    }

    [Fact]
    public void RecordWithoutPublicDefaultsReadsFromNothing()
    {
        var theme = RecordJson.Read<cThemeDgPlay>("""{"dungeonId":5,"rewardGet":[true,false]}""")!;

        // The missing join stays 0 here, whereas a fresh cDiaDgPlay writes 1.
        Assert.Equal((5, 0), (theme.dungeonId, theme.join));
        Assert.Equal([true, false], theme.rewardGet!);
    }

    [Fact]
    public void SkillPowersTravelAsTexts()
    {
        // 10 to the 25th is beyond a long, so it would be lost if the powers went as plain
        // numbers.
        var spec = new cPvpSpec { skillPowers = [1, BigInteger.Pow(10, 25), 3], speed = 1.25f };

        var json = Encoding.UTF8.GetString(RecordJson.Write(spec));
        var back = RecordJson.Read<cPvpSpec>(Encoding.UTF8.GetBytes(json))!;

        // Each power is a quoted text within the twin list, while speed stays a plain number.
        Assert.Contains("""
            "speed":1.25,"_criticalPower":"0","criticalRate":0,"_skillPowers":["1","10000000000000000000000000","3"]
            """, json);
        Assert.Equal(spec.skillPowers, back.skillPowers);
        Assert.Null(back.skillRates);
    }
}
