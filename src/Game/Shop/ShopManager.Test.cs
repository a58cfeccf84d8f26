namespace SpiltInk;

/// <summary>Fills and empties the balances, for those who build and test the game. Nothing in the game leads here, and the server must be told to allow it.</summary>
public partial class ShopManager
{
    static readonly BigInteger TestGold = BigInteger.Pow(10, 18);

    [Scene] readonly Overlay goPnTest = null!;

    public void OpenTest() => goPnTest.Open();

    public void TestAddGold() => DataHandler.AddGold(eGoodsGet.Test, TestGold);

    public void TestResetGold() => DataHandler.SetGold(0, DataHandler.GoldUsed);

    public void TestAdd(eGoods kind, int amount) => ChangeBalance(kind, amount);

    public void TestReset(eGoods kind) => ChangeBalance(kind, -DataHandler.GetGoods(kind));

    static void ChangeBalance(eGoods kind, BigInteger amount) =>
        SvConnectManager.Instance.Send<cPlayGoods>(Errand.Ask, UrlApi.TestOf(kind, amount), static wallet => DataHandler.SetGoods(wallet, true));
}
