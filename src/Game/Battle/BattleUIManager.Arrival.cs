namespace SpiltInk;

/// <summary>The first arrival in an area: the map shows the way, and a book opens at the new page.</summary>
public partial class BattleUIManager
{
    const float CatPeeks = 210;
    static readonly Vector2 catHides = new(0, -100);

    /// <summary>What the book lies on, the closed book, the open one with its words, who looks out from behind it, and the dark before it.</summary>
    [Scene] readonly Image imgAreaChangeGround = null!;
    [Scene] readonly Image imgAreaChangeClose = null!;
    [Scene] readonly CanvasGroup imgAreaChangeOpen = null!;
    [Scene] readonly SceneObject imgAreaChangeCat = null!;
    [Scene] readonly Image imgAreaChangeFade = null!;
    [Scene] readonly Image imgAreaChangePlace = null!;
    [Scene] readonly Text txtAreaChangeMiddle = null!;
    [Scene] readonly Text txtAreaChangeSmall = null!;

    void ShowArrival(BattleTimeline change)
    {
        txtAreaChangeMiddle.Value = DataHandler.GetAreaName(DataHandler.GetArea());
        txtAreaChangeSmall.Value = $"{DataHandler.GetStageName(DataHandler.GetAreaOnTheme(), DataHandler.GetStage(), false)}\n{DataHandler.GetMonsterName(DataHandler.GetMonsterKey(false))}";
        imgAreaChangeOpen.Alpha = imgAreaChangeFade.Alpha = 0;
        Show(true, imgAreaChangeFade);
        imgAreaChangeGround.Alpha = 1;
        Show(false, imgAreaChangeGround, imgAreaChangeClose, imgAreaChangeOpen);
        imgAreaChangeCat.Rect!.AnchoredPosition = catHides;
        change
            .Step(HideGauges)
            .Then(imgStageFade.Fade(1, 0.4f))
            .Step(HideBossResult)
            .Change(LoadNewPlace)
            .Step(() => Main.OnOffCanvas_7(false))
            .Step(Main.MapAreaChange)
            .Wait(3.5f)
            // The map stays in sight until the dark has come.
            .Step(() => imgStageFade.Alpha = 0)
            .Step(() => Main.OnOffCanvas_7(true))
            .Then(imgAreaChangeFade.Fade(1, 0.5f))
            .Step(() => imgStageFade.Alpha = 1)
            .Wait(1)
            .Step(() => imgAreaChangeFade.Alpha = 1)
            .Step(() => Show(true, imgAreaChangeGround, imgAreaChangeClose))
            .Then(imgAreaChangeFade.Fade(0, 0.5f))
            .Step(SfxManager.Instance.AreaChangeSFXStart)
            .Wait(0.1f)
            .Step(() => imgAreaChangePlace.Sprite = Battle.Place)
            .Step(() => Show(true, imgAreaChangeOpen))
            .Then(imgAreaChangeOpen.Fade(1, 1), imgAreaChangeCat.MoveAnchoredY(CatPeeks, 1))
            .Step(() => Show(false, imgAreaChangeClose))
            .Wait(1.5f)
            .Change(Battle.StageChangeFunc)
            .Wait(0.2f)
            .Change(SetRoad)
            .Change(OpenThemeCartoon)
            .Then(
                imgStageFade.Fade(0, 0.4f),
                imgAreaChangeGround.Fade(0, 0.4f),
                imgAreaChangeOpen.Fade(0, 0.4f),
                imgAreaChangeCat.MoveAnchoredY(-CatPeeks, 0.4f))
            .Step(() => Show(false, imgStageFade, imgAreaChangeFade, imgAreaChangeGround, imgAreaChangeOpen))
            .Step(Main.CloseMap)
            .Step(() => EndSkip(change))
            .Step(() => maxArea++)
            .Arrive(BattleType.Stage, () =>
            {
                CheckRoadGates();
                if (!bCartoonStart)
                {
                    ResumeRoad();
                }
                TutorialManager.Instance.Arrive();
                Battle.CheckShopPopStage(-1);
            }, "in the new area");
    }

    /// <summary>The background takes a moment to load, and must be there when the book goes.</summary>
    static void LoadNewPlace() => Battle.ChangeBackground(DataHandler.GetAreaBg(0));

    /// <summary>A theme begins with a cartoon; what runs by itself waits for its end.</summary>
    void OpenThemeCartoon()
    {
        var area = DataHandler.GetArea();
        var theme = DataHandler.GetAreaMapTheme(area);
        var cartoon = DataHandler.GetCartoonByThemeNum(theme, 0);
        bCartoonClear = false;
        bCartoonStart = cartoon != null && area == DataHandler.GetAreaByThemeNum(theme, 1);
        if (bCartoonStart)
        {
            CartoonManager.Instance.OpenCartoon(cartoon, true);
        }
    }

    void ResumeRoad()
    {
        Main.FeverBtnOnOff();
        RestoreAutomatics();
        RestoreBossAuto();
    }
}
