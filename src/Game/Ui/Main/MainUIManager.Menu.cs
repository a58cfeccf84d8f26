namespace SpiltInk;

/// <summary>The pop-up menu.</summary>
public partial class MainUIManager
{
    [Scene] readonly SceneObject goMenuPanel = null!;

    /// <summary>The offers stand where the menu opens.</summary>
    [Scene] readonly SceneObject goOffers = null!;

    /// <summary>The marks of automatic battle and automatic skills, which would shine through the menu.</summary>
    [Scene] readonly SceneObject goAutoBattleMark = null!;
    [Scene] readonly SceneObject goAutoComradeMark = null!;

    public void MenuPanelOnOff(bool onoff)
    {
        goMenuPanel.SetActive(onoff);
        goOffers.SetActive(!onoff);
        if (onoff)
        {
            goAutoBattleMark.SetActive(false);
            goAutoComradeMark.SetActive(false);
            return;
        }
        if (BattleUIManager.Instance.bAutoBattle)
        {
            goAutoBattleMark.SetActive(true);
        }
        if (BattleUIManager.Instance.bAutoComradeBattle)
        {
            goAutoComradeMark.SetActive(true);
        }
    }

    /// <summary>The menu button.</summary>
    public void MenuPanelOnoff() => MenuPanelOnOff(!goMenuPanel.ActiveSelf);

    public void JustMenuPanelOff()
    {
        goMenuPanel.SetActive(false);
        goOffers.SetActive(true);
    }
}
