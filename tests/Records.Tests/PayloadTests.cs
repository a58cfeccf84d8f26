/*
 * Checks the records that travel as requests and answers: the order of their keys, the values a
 * fresh one starts with, and that writing and reading give the same content. Most tests send a
 * record through RecordJson.WriteText and Read; the key order is taken from TableTests.Keys. Where
 * an answer leaves out the player's own items, the record asks RecordHost.OwnLooks.
 */
using XemDataFormat;

namespace Records.Tests;

public class PayloadTests
{
    /// <summary>
    /// The exact order matters, since the tests compare whole key lists. A field that is added or
    /// moved in the goods report must be changed here as well.
    /// </summary>
    const string GoodsKeys =
        "_goldGet _befGold _aftGold diaGet befDiaPaid befDiaFree aftDiaPaid aftDiaFree soulStoneGet befSoulStone aftSoulStone " +
        "relicStoneGet befRelicStone aftRelicStone proteinGet befProtein aftProtein dgTicketGet befDgTicket aftDgTicket " +
        "battleTicketGet befBattleTicket aftBattleTicket battleCoinGet befBattleCoin aftBattleCoin ringGet befRing aftRing " +
        "crystalGet befCrystal aftCrystal";

    [Fact]
    public void GoodsReportStandsBeforeAClaimAndBehindAQuests()
    {
        // The goods keys lead the record's own keys here, while the quest request below has its
        // own keys first.
        Assert.Equal($"{GoodsKeys} id count _aftGoldUsed".Split(' '), TableTests.Keys(new pShopBuyData()));
        Assert.Equal(
            $"questType ids befLevels aftLevels befValues aftValues befConds aftConds {GoodsKeys}".Split(' '),
            TableTests.Keys(new pQuestRewardData()));
    }

    [Fact]
    public void DerivedRequestConvertsItsBaseToo()
    {
        var json = RecordJson.WriteText(new pPassRewardData { aftGold = 500, condValue = 20 });
        // Both values must return from the text, whichever class of the record declares them.
        var back = RecordJson.Read<pPassRewardData>(json)!;

        Assert.Equal((500, 20), ((int)back.aftGold, (int)back.condValue));
    }

    [Fact]
    public void FreshPresetHasThreeEmptyPlaces() =>
        Assert.Equal("""{"name":"","order":0,"isEnabled":false,"party":[-1,-1,-1]}""", RecordJson.WriteText(new pComradePresetSave()));

    [Fact]
    public void LoginTokenReadsBack() =>
        Assert.Equal("t", RecordJson.Read<pLoginData>(RecordJson.WriteText(new pLoginData("t")))!.accessToken);

    [Fact]
    public void RankingShowsThePlayersOwnItemsWhereItNamesNone()
    {
        // OwnLooks is static, so the finally block clears it even when an assertion fails.
        RecordHost.OwnLooks = () => (310005, 320006);
        try
        {
            var own = RecordJson.Read<pRankListReturn>("""{"weaponView":-1,"costumeView":0,"_myBattlePower":"12"}""")!;
            // Only -1 stands for "none named" and is replaced by the player's own weapon; the
            // costume's 0 is a real value and stays.
            Assert.Equal((310005, 0, 12), (own.weaponView, own.costumeView, (int)own.myBattlePower));
        }
        finally
        {
            RecordHost.OwnLooks = null;
        }
    }

    [Fact]
    public void ChatListsReadBack()
    {
        var until = new DateTime(2024, 5, 1, 12, 0, 0);
        var blocked = new Dictionary<string, string> { ["c"] = "Cara", ["a"] = "Ann", ["b"] = "Bo" };

        var blocks = RecordJson.Read<BlockUsers>(RecordJson.WriteText(new BlockUsers(blocked)))!;
        var reports = RecordJson.Read<ReportUsers>(RecordJson.WriteText(new ReportUsers(new() { ["a"] = until })))!;

        // Compared as dictionaries, so the order of the users does not count, only each id with
        // its name.
        Assert.Equal(blocked, blocks.items.ToDictionary(user => user.UserId, user => user.PlayerName));
        Assert.Equal(("a", until), (reports.items[0].UserId, reports.items[0].LimitTime));
    }

    [Theory]
    [InlineData("spring.png", true)]
    [InlineData("", false)]
    [InlineData("../pd", false)]
    [InlineData("..", false)]
    [InlineData("a/b.png", false)]
    [InlineData("a\\b.png", false)]
    public void OnlyPlainFileNamesCount(string name, bool plain) => Assert.Equal(plain, new ABInfo { Name = name }.HasPlainName);
}
