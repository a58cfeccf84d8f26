using XemDataFormat;

namespace Server.Tests;

public class NameTests
{
    [Theory]
    [InlineData("A")]
    [InlineData("Elevenchars")]
    [InlineData("two words")]
    [InlineData("x'; --")]
    [InlineData("Admin7")]
    [InlineData("Merde")] // counts only where a word begins
    public async Task ForbiddenNamesAreRefused(string name)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();

        Assert.Equal(eErrorCode.FORBIDDEN_NAME, await Refusals.CodeOf(player.Post<jBody>(UrlApi.NameCheck, new pNameData(name))));
        Assert.Equal(eErrorCode.FORBIDDEN_NAME, await Refusals.CodeOf(player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData(name))));
    }

    [Fact]
    public async Task FirstNameIsFreeAndOldNamesAreFreeAgain()
    {
        await using var server = new TestServer();
        var (ann, bob) = (await server.LogIn("G1"), await server.LogIn("G2"));

        Assert.Equal(100, (await ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ostrel"))).gold);
        Assert.Equal(100, (await ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ostrel"))).gold);
        Assert.Equal(eErrorCode.DUPLICATED_NAME, await Refusals.CodeOf(bob.Post<jBody>(UrlApi.NameCheck, new pNameData("OSTREL"))));
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Orel"))));
        Assert.Equal("Ostrel", (await ann.Get<dPlayData>(UrlApi.Play)).playUser!.playerName);

        // Fifteen days bring the 3000 diamonds that a new name costs, and some over.
        for (var day = 0; day < 15; day++)
        {
            await ann.Get<pAttendReturn>(UrlApi.Attend);
            server.Now = server.Now.AddDays(1);
        }

        await ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Orel"));
        var wallet = await ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Orel"));
        Assert.Equal((600L, 3000L), (wallet.diaFree, wallet.diaFreeUsed));
        await bob.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("ostrel"));
    }
}
