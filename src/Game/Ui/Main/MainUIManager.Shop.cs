namespace SpiltInk;

/// <summary>The ways to the shop, and back to the screen that sent the player there.</summary>
public partial class MainUIManager
{
    bool bShopReturnPve;
    bool bShopReturnPvp;
    bool bShopReturnEvent;

    public void ShopOnOff(bool onoff)
    {
        SfxManager.Instance.BtnAllSFXStart();
        if (!MayTurn(goShopMainUI, alsoInRaidLobby: true))
        {
            return;
        }
        AllOffCanvasEnable();
        UICamMove(onoff);
        if (onoff)
        {
            ShowWindow(goShopMainUI!);
            ShopManager.Instance.OpenShop();
            BattleUIManager.Instance.PauseBossAuto();
            return;
        }
        ShopManager.Instance.CloseShop();
        OnAllGoodsPanel();
        LeaveShop();
    }

    public void SkinOnOff(bool onoff)
    {
        if (!Turn(goSkinMainUI, onoff))
        {
            return;
        }
        if (onoff)
        {
            ShowWindow(goSkinMainUI!);
            ShopManager.Instance.OpenSkin();
        }
        else
        {
            ShopManager.Instance.CloseSkin();
            OnAllGoodsPanel();
        }
        HoldBossAuto(onoff);
    }

    /// <summary>Opens a page of the shop, and remembers the screen that follows it; false when there is no such page.</summary>
    public bool GoToShop(eShopType shoptype, eMoveType returntype)
    {
        var isSkins = shoptype == eShopType.VelmoraSkin;
        var root = isSkins ? goSkinMainUI : shoptype == eShopType.Pass ? PassUI : goShopMainUI;
        if (!MayTurn(root, alsoInRaidLobby: true))
        {
            return false;
        }
        bShopReturnEvent |= returntype == eMoveType.Event;
        bShopReturnPvp |= returntype == eMoveType.Pvp;
        bShopReturnPve |= returntype == eMoveType.Raid;
        if (!isSkins && shoptype is < eShopType.Dia or > eShopType.Relic)
        {
            return false;
        }
        if (shoptype == eShopType.Pass)
        {
            PassManager.Instance.OpenReward();
        }
        else
        {
            AllOffCanvasEnable();
            UICamMove(true);
            ShowWindow(root!);
            if (isSkins)
            {
                ShopManager.Instance.OpenSkin();
            }
            else
            {
                ShopManager.Instance.OpenShopForce(shoptype);
            }
        }
        BattleUIManager.Instance.PauseBossAuto();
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
        else if (bShopReturnEvent && EventUIManager.Instance.CheckOpen())
        {
            bShopReturnEvent = false;
        }
        else
        {
            bShopReturnEvent = false;
            BattleUIManager.Instance.RestoreBossAuto();
            OnOffCanvas_5(true);
        }
    }
}
