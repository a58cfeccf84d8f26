namespace SpiltInk;

/// <summary>The main screen. This file switches between its screens and canvases, and hears the back key.</summary>
public partial class MainUIManager : Singleton<MainUIManager>
{
    /// <summary>Switches off every canvas above the battle and below the sleep screen, and closes what lies on them.</summary>
    public void AllOffCanvasEnable()
    {
    }

    public void OpenMainUI()
    {
    }

    public void OpenMainUIBottomTopOne()
    {
    }

    public void OpenMainUINotStage()
    {
    }

    public void OpenRaidUI()
    {
    }

    public void CloseRaidUI()
    {
    }

    /// <summary>Looks at the menus (true) or at the battle.</summary>
    public void UICamMove(bool onoff)
    {
    }

    public void OnOffCanvas_1(bool onoff) => OnOffCanvas(1, onoff);

    public void OnOffCanvas_2(bool onoff) => OnOffCanvas(2, onoff);

    public void OnOffCanvas_3(bool onoff) => OnOffCanvas(3, onoff);

    public void OnOffCanvas_4(bool onoff) => OnOffCanvas(4, onoff);

    public void OnOffCanvas_5(bool onoff) => OnOffCanvas(5, onoff);

    public void OnOffCanvas_6(bool onoff) => OnOffCanvas(6, onoff);

    public void OnOffCanvas_7(bool onoff) => OnOffCanvas(7, onoff);

    public void OnOffCanvas_8(bool onoff) => OnOffCanvas(8, onoff);

    public void OnOffCanvas_9(bool onoff) => OnOffCanvas(9, onoff);

    public void OnOffCanvas_10(bool onoff) => OnOffCanvas(10, onoff);

    public bool GetEnableCanvas_1() => GetEnableCanvas(1);

    public bool GetEnableCanvas_2() => GetEnableCanvas(2);

    public bool GetEnableCanvas_3() => GetEnableCanvas(3);

    public bool GetEnableCanvas_4() => GetEnableCanvas(4);

    public bool GetEnableCanvas_5() => GetEnableCanvas(5);

    public bool GetEnableCanvas_6() => GetEnableCanvas(6);

    public bool GetEnableCanvas_7() => GetEnableCanvas(7);

    void OnOffCanvas(int index, bool onoff)
    {
    }

    bool GetEnableCanvas(int index) => false;

    public void MenuPanelOnOff(bool onoff)
    {
    }

    /// <summary>The menu button.</summary>
    public void MenuPanelOnoff()
    {
    }

    public void JustMenuPanelOff()
    {
    }

    public void GachaPunchOnOff(bool onoff)
    {
    }

    public void MapAreaChange()
    {
    }

    public void CloseMap()
    {
    }

    public bool IsReinforceOpen() => false;

    public bool IsClothesOpen() => false;

    public bool IsWeaponOpen() => false;

    public bool IsRelicOpen() => false;

    public bool IsShopOpen() => false;

    public bool IsGachaOpen() => false;

    /// <summary>True while anything but the bare battle is open.</summary>
    public bool AnyUIOpenCheck() => false;
}
