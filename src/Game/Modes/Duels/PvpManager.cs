namespace SpiltInk;

/// <summary>Duels against other players' heroes. This file opens and leaves their screens.</summary>
public partial class PvpManager : Singleton<PvpManager>
{
    [Scene] readonly Overlay goPnMain = null!;
    [Scene] readonly Overlay goPnMatch = null!;
    [Scene] readonly SceneObject goBadge = null!;

    static bool IsReached => DataHandler.Const.isOpenPvp && DataHandler.IsOpenPvpBtn();

    public void Init()
    {
        SetRewardGetBtn();
        CallIn(PassManager.FirstRefresh, LoadPvpSimple);
    }

    public void OpenMain()
    {
        if (IsReached && !goPnMain.IsOpen)
        {
            goPnMain.Open();
        }
    }

    /// <summary>The screen is open: the battle behind it rests.</summary>
    public void EnterMain()
    {
        BgmManager.Present?.PvpBGMStart();
        BattleHandler.Present?.StopFeverMode();
        BattleUIManager.Present?.OffAutoBattle();
        BattleUIManager.Present?.OffAutoComradeBattle();
        MainUIManager.Present?.StopAllActiveSkill();
        CheckMain(false);
        TutorialManager.Present?.CheckPvpTuto();
    }

    /// <summary>The battle goes on as the player had chosen, unless he leaves for a duel.</summary>
    public void LeaveMain()
    {
        ostrelMy.ClearResources();
        matchLook.Release();
        if (opponentId != null)
        {
            return;
        }
        BgmManager.Present?.AreaBGMStart();
        GameManager.Present?.DoCoverFadeIn(2);
        CreatureHandler.ost?.SetDataOnly();
        BattleUIManager.Present?.RestoreAutoBattle();
        BattleUIManager.Present?.RestoreAutoComradeBattle();
    }

    public bool IsOpenPvpMain() => goPnMain is { IsOpen: true };

    public bool IsOpenPvpMatch() => goPnMatch is { IsOpen: true };

    public void ShopBattleTicket() => MainUIManager.Instance.GoToShop(eShopType.Item, eMoveType.Pvp);

    public void ShopBattleCoin() => MainUIManager.Instance.GoToShop(eShopType.Pvp, eMoveType.Pvp);

    /// <summary>Takes over the wallet that came with an answer.</summary>
    static void TakeWallet(cPlayGoods? wallet)
    {
        if (wallet != null)
        {
            DataHandler.SetGoods(wallet, true);
        }
    }
}
