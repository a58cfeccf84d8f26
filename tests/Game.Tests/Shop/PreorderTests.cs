/*
 * Checks the question to the server that follows the store's preorder gift, and the test helper
 * that empties a balance. PlayData.preorder decides whether to ask: at 0 the question is repeated,
 * and any other answer ends it.
 */
namespace SpiltInk.Tests;

/// <summary>The store's gift for early registration.</summary>
public sealed class PreorderTests : SellingTest
{
    [Theory]
    [InlineData(0, 2, 1, 1)]
    [InlineData(0, 1, 1, 0)]
    [InlineData(1, 2, 0, 0)]
    public void What_the_store_delivers_is_asked_for_until_the_server_has_looked_at_it(int before, int answer, int asked, int letters)
    {
        DataHandler.SetMailCount(0);
        DataHandler.PlayData.preorder = before;
        Server.Refuse(UrlApi.PreorderGoogle, eErrorCode.DB_ROLLBACK);
        SingleManager.Instance.onPurchaseSuccess(new StoreReceipt { productId = StoreOrder.Preorder });
        Run(1);
        Assert.Equal((asked, before), (Server.Count(UrlApi.PreorderGoogle), DataHandler.PlayData.preorder));

        Server.Anew(UrlApi.PreorderGoogle).Reply(UrlApi.PreorderGoogle, new pPreorderReturn { preorder = answer });
        PreorderMgr.CheckPreorder();
        Run(1);
        PreorderMgr.CheckPreorder();
        Run(1);
        // The refusal leaves 0, so the first check asks again and the second doesn't: two
        // requests. Answer 2 brings a letter, answer 1 none.
        Assert.Equal((2 * asked, letters), (Server.Count(UrlApi.PreorderGoogle), DataHandler.MailCount));
        Assert.Equal(letters == 1, Messages().Contains("msg_preorderget"));
    }

    [Fact]
    public void A_balance_is_emptied_by_what_it_holds()
    {
        DataHandler.PlayGoods.crystal = 250;
        // The amount is part of the address, so the reply is found just when exactly the 250 held
        // are taken off.
        Server.Reply("/api/test/crystal/-250", new cPlayGoods { crystal = 0, diaFree = 5 });
        Shop.TestReset(eGoods.Crystal);
        Run(1);
        Assert.Equal(0, DataHandler.Crystal);
    }
}
