namespace SpiltInk;

/// <summary>The shop's window: a tab for each kind of row, one list, and the catalogue, which is fetched anew with each day.</summary>
public partial class ShopManager : Singleton<ShopManager>
{
    [Scene] readonly ShopList svShop = null!;
    [Scene] readonly SceneObject goEmpty = null!;
    [Scene] readonly SceneObject goScroll = null!;
    [Scene] readonly Text txtShopDia = null!;
    [Scene] readonly Text txtShopCrystal = null!;
    [Scene] readonly Text txtShopBattleCoin = null!;

    /// <summary>What marks the chosen tab.</summary>
    [Scene] readonly Dictionary<eShopType, SceneObject> goChosen = [];

    eShopType curShopType = eShopType.Package;
    bool bUpdateShop;
    bool bLoadingShop;

    /// <summary>Opens at the tab that was chosen last.</summary>
    public void OpenShop()
    {
        SetShopGoods();
        ShowTab(curShopType);
    }

    public void OpenShopForce(eShopType shoptype) => ShowTab(shoptype);

    /// <summary>A click on the tab in view leaves the list where it is.</summary>
    public void TabShopType(eShopType shoptype)
    {
        if (shoptype != curShopType)
        {
            ShowTab(shoptype);
        }
        else
        {
            FetchCatalogue();
        }
    }

    /// <summary>Shows the list from its start. A catalogue that is out of date stays in use until the new one is there.</summary>
    public void CheckList(bool bforce)
    {
        bUpdateShop |= bforce;
        if (MainUIManager.Instance.IsShopOpen())
        {
            svShop.Show(curShopType);
            goEmpty.SetActive(svShop.IsEmpty);
            goScroll.SetActive(svShop.IsLong);
            FetchCatalogue();
        }
    }

    /// <summary>Lets balances and cards follow what has changed.</summary>
    public void RefreshShop()
    {
        SetShopGoods();
        svShop.Refresh();
    }

    void ShowTab(eShopType shoptype)
    {
        curShopType = shoptype;
        goChosen.ShowOnly(shoptype);
        CheckList(false);
    }

    void FetchCatalogue()
    {
        if (!bUpdateShop || bLoadingShop)
        {
            return;
        }
        bLoadingShop = true;
        SvConnectManager.Instance.RequestSvGet<dShopData>(true, 0, UrlApi.GetUrl(UrlApi.ShopRefresh), ActionShopRefresh, ActionShopRefreshFail, bdatasave: false, blogin: true);
    }

    void SetShopGoods()
    {
        txtShopDia.Value = FormatString.Fill("{0:#,0}", DataHandler.Dia);
        txtShopCrystal.Value = FormatString.Fill("{0:#,0}", DataHandler.Crystal);
        txtShopBattleCoin.Value = FormatString.Fill("{0:#,0}", DataHandler.BattleCoin);
    }

    /// <summary>A count chosen in the old catalogue counts no more.</summary>
    void ActionShopRefresh(dShopData result)
    {
        bLoadingShop = false;
        if (result is { sysShop: not null, playShop: not null })
        {
            bUpdateShop = false;
            DataHandler.UpdateShop(result.sysShop, result.playShop, result.playShopLimit);
            goPnBuy.Drop();
            CheckList(false);
        }
    }

    void ActionShopRefreshFail(SvError error) => bLoadingShop = false;
}
