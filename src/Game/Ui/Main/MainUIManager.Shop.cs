namespace SpiltInk;

/// <summary>The ways to the shop, and back to the screen that sent the player there.</summary>
public partial class MainUIManager
{
    [Scene] readonly Overlay goShopMainUI = null!;
    [Scene] readonly Overlay goSkinMainUI = null!;
    [Scene] readonly Overlay PassUI = null!;

    bool bShopReturnPve;
    bool bShopReturnPvp;

    public void ShopOnOff(bool onoff)
    {
        if (Turn(goShopMainUI, onoff) && !onoff)
        {
            LeaveShop();
        }
    }

    public void SkinOnOff(bool onoff) => Turn(goSkinMainUI, onoff);

    public bool IsShopOpen() => goShopMainUI.IsOpen;

    /// <summary>Opens a page of the shop, and remembers the screen that follows it; false when there is no such page.</summary>
    public bool GoToShop(eShopType shoptype, eMoveType returntype)
    {
        var root = shoptype switch
        {
            eShopType.VelmoraSkin => goSkinMainUI,
            eShopType.Pass => PassUI,
            _ => goShopMainUI,
        };
        if (!root.MayTurn())
        {
            return false;
        }
        bShopReturnPvp |= returntype == eMoveType.Pvp;
        bShopReturnPve |= returntype == eMoveType.Raid;
        if (root == goShopMainUI && shoptype is < eShopType.Dia or > eShopType.Relic)
        {
            return false;
        }
        if (root == PassUI)
        {
            PassManager.Instance.OpenReward();
            return true;
        }
        root.Open();
        if (root == goShopMainUI)
        {
            ShopManager.Instance.OpenShopForce(shoptype);
        }
        return true;
    }

    public void GoToShopType(int ishoptype) => GoToShop((eShopType)ishoptype, eMoveType.None);

    /// <summary>The page that sells a kind of goods.</summary>
    public void GoToGoods(eGoods goods) => GoToShop(goods == eGoods.Dia ? eShopType.Dia : eShopType.Item, eMoveType.None);

    /// <summary>One closing uses one of the remembered ways back.</summary>
    void LeaveShop()
    {
        if (bShopReturnPve)
        {
            bShopReturnPve = false;
            PveManager.Instance.OpenMain();
        }
        else if (bShopReturnPvp)
        {
            bShopReturnPvp = false;
            PvpManager.Instance.OpenMain();
        }
    }
}
