namespace SpiltInk;

/// <summary>Locks of the buttons: without an argument a button follows what the player has unlocked.</summary>
public partial class MainUIManager
{
    public void OnOffAllBottomBtn(bool onoff)
    {
    }

    public void OnOffAllTopBtn(bool onoff)
    {
    }

    public void OnOffRankPeerage(bool onoff)
    {
    }

    public void ReinforceBtnOnOff()
    {
    }

    public void WeaponBtnOnOff()
    {
    }

    public void GachaBtnOnOff()
    {
    }

    public void CostumeBtnOnOff()
    {
    }

    public void PassBtnOnOff()
    {
    }

    public void DungeonBtnOnOff()
    {
    }

    public void ThemeDgBtnOnOff()
    {
    }

    public void ComradeBtnOnOff()
    {
    }

    public void RelicBtnOnOff()
    {
    }

    public void RaidBtnOnOff()
    {
    }

    public void PvpBtnOnOff()
    {
    }

    public void AutoBattleBtnOnOff()
    {
    }

    public void AutoBossChallengeBtnOnOff()
    {
    }

    public void AutoComradeBattleBtnOnOff()
    {
    }

    public void FeverBtnOnOff()
    {
    }

    public void ShopBtnOnOff()
    {
    }

    public void ShopBtnOnOff(bool onoff)
    {
    }

    /// <summary>The buttons of the companions' skills.</summary>
    public void ComradeBtnOnOff(bool onoff)
    {
    }

    public void BossStageBtnOnOff(bool onoff)
    {
    }

    public void MenuBtnOnOff()
    {
    }

    /// <summary>Tells why a button is locked.</summary>
    public void LockPopupShowPanel(int num)
    {
    }
}
