namespace SpiltInk;

/// <summary>The main screen. This file switches its canvases and bars, and turns between the battle and the menus.</summary>
public partial class MainUIManager : Singleton<MainUIManager>
{
    const int FirstOfScreens = 1;
    const int LastOfScreens = 9;
    const int MainCanvas = 5;

    /// <summary>Canvases from the bottom to the top.</summary>
    [Scene] readonly Canvas[] cUICanvas = [];
    [Scene] readonly Camera camDefault = null!;
    [Scene] readonly SceneObject goObjectPoolParent = null!;
    [Scene] readonly SceneObject goLeftTopBar = null!;
    [Scene] readonly SceneObject goRightTopBar = null!;
    [Scene] readonly SceneObject goLeftBottomBar = null!;
    [Scene] readonly SceneObject goRightBottomBar = null!;
    [Scene] readonly SceneObject goAutoAndBuff = null!;

    /// <summary>Parts of the bars that only the battle's view shows, so that menus may open under the bars.</summary>
    [Scene] readonly SceneObject[] goBattleParts = [];

    /// <summary>Switches off every canvas above the battle and below the sleep screen, and closes what lies on them.</summary>
    public void AllOffCanvasEnable()
    {
        for (var i = FirstOfScreens; i <= LastOfScreens; i++)
        {
            cUICanvas[i].Enabled = false;
            foreach (var screen in cUICanvas[i].Object.Children)
            {
                screen.SetActive(false);
            }
        }
    }

    /// <summary>Switches the same canvases off; what lies on them stays open.</summary>
    public void HideCanvases()
    {
        for (var i = FirstOfScreens; i <= LastOfScreens; i++)
        {
            OnOffCanvas(i, false);
        }
    }

    /// <summary>The bare battle of the stage road.</summary>
    public void OpenMainUI()
    {
        ShowBattleCanvases();
        SetBars(leftTop: true, rightTop: true, leftBottom: true, rightBottom: true);
        goAutoAndBuff.SetActive(true);
        MenuPanelOnOff(false);
    }

    /// <summary>Takes the battle out of view for a screen, and what else is open unless it stays. Under the main screen's canvas the currency bar stays, too.</summary>
    public void MakeRoom(Canvas? canvas, bool isAlone)
    {
        if (isAlone)
        {
            AllOffCanvasEnable();
        }
        UICamMove(true);
        if (canvas?.Order < cUICanvas[MainCanvas].Order)
        {
            OpenMainUIBottomTopOne();
        }
    }

    /// <summary>The battle again, with nothing over it.</summary>
    public void ShowBattle()
    {
        AllOffCanvasEnable();
        UICamMove(false);
    }

    /// <summary>The bars that a growth screen leaves standing.</summary>
    public void OpenMainUIBottomTopOne()
    {
        ShowBattleCanvases();
        SetBars(leftTop: true, rightTop: false, leftBottom: false, rightBottom: true);
        goAutoAndBuff.SetActive(false);
        MenuPanelOnOff(false);
    }

    /// <summary>The battle of any other mode, with that mode's gauges and way out.</summary>
    public void OpenMainUINotStage()
    {
        ShowBattleCanvases();
        LeftTopPanel(true);
        LeftBottomPanel(true);
        RightBottomPanel(true);
        AutoAndBuffPanel(BattleHandler.type != BattleType.PVP);
        MenuPanelOnOff(false);
        var (gauges, wayOut) = BattleHandler.type switch
        {
            BattleType.ProteinDg => (groupProteinDg, btnDgExit),
            BattleType.BossStage or BattleType.EpicStage => (BossUI, BossSurrenderBtn),
            BattleType.PVE => (null, null),
            _ => (BossUI, btnDgExit),
        };
        gauges?.SetActive(true);
        wayOut?.SetActive(true);
    }

    public void OpenRaidUI()
    {
        ShowBattleCanvases();
        SetBars(leftTop: false, rightTop: false, leftBottom: false, rightBottom: false);
        goAutoAndBuff.SetActive(false);
    }

    public void CloseRaidUI()
    {
        SetBars(leftTop: true, rightTop: true, leftBottom: true, rightBottom: true);
        goAutoAndBuff.SetActive(true);
    }

    /// <summary>Looks at the menus (true) or at the battle.</summary>
    public void UICamMove(bool onoff)
    {
        camDefault.Enabled = !onoff;
        goAutoAndBuff.SetActive(!onoff);
        foreach (var part in goBattleParts)
        {
            part.SetActive(!onoff);
        }
        if (onoff)
        {
            return;
        }
        if (BattleHandler.type == BattleType.Stage)
        {
            OpenMainUI();
        }
        else
        {
            OpenMainUINotStage();
            OnOffCanvas_7(true);
        }
    }

    public void LeftTopPanel(bool onoff) => goLeftTopBar.SetActive(onoff);

    public void RightTopPanel(bool onoff) => goRightTopBar.SetActive(onoff);

    public void LeftBottomPanel(bool onoff) => goLeftBottomBar.SetActive(onoff);

    public void RightBottomPanel(bool onoff) => goRightBottomBar.SetActive(onoff);

    /// <summary>The gauges of storm, companions and automatics, and the offers.</summary>
    public void AutoAndBuffPanel(bool onoff) => goAutoAndBuff.SetActive(onoff);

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

    void OnOffCanvas(int index, bool onoff) => cUICanvas[index].Enabled = onoff;

    bool GetEnableCanvas(int index) => cUICanvas[index].Enabled;

    void ShowBattleCanvases()
    {
        OnOffCanvas(0, true);
        goObjectPoolParent.SetActive(true);
        OnOffCanvas(5, true);
    }

    void SetBars(bool leftTop, bool rightTop, bool leftBottom, bool rightBottom)
    {
        LeftTopPanel(leftTop);
        RightTopPanel(rightTop);
        LeftBottomPanel(leftBottom);
        RightBottomPanel(rightBottom);
    }
}
