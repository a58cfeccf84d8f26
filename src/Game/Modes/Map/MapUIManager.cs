/*
 * Shows the map page of one theme and unrolls it at an area's place. OpenMapUI and ChangeTheme
 * both first pick the page with ShowTheme, which sets nowTheme, and then play Unroll, which reads
 * that page through Land. CloseMapUI puts the parts back into the folded pose from which Unroll
 * starts, so ChangeTheme calls it between two pages. The opening carries the id of map, by which
 * StopMotions can end it at any moment.
 */
namespace SpiltInk;

/// <summary>The stage map: a picture for each theme, on which the little hero stands over his area.</summary>
public partial class MapUIManager : Singleton<MapUIManager>
{
    const float UnrollTime = 0.2f;
    const float PopTime = 0.1f;
    const float RollersApart = 895;
    const float RollersTogether = 230;
    const float Folded = 0.01f;

    [Scene] readonly Overlay map = null!;
    [Scene] readonly SceneObject trsMap = null!;
    [Scene] readonly SceneObject trsTitle = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly SceneObject trsLeftHand = null!;
    [Scene] readonly SceneObject trsRightHand = null!;
    [Scene] readonly SceneObject trsChangeMap = null!;
    [Scene] readonly SceneObject[] goThemesOn = null!;
    [Scene] readonly Scroller trscontent = null!;
    [Scene] readonly MapTheme[] themes = null!;
    [Scene] readonly SceneObject goExitBtn = null!;
    [Scene] readonly SceneObject goDontTouch = null!;

    /// <summary>
    /// Counts from 1, while themes counts from 0, hence the subtraction in Land. ShowTheme keeps it
    /// between 1 and themes.Length.
    /// </summary>
    int nowTheme = 1;

    MapTheme Land => themes[nowTheme - 1];

    /// <summary>
    /// Turns an area of the whole game into its number within its own theme, from 1. If 10 areas
    /// lie before the theme, area 13 is number 3.
    /// </summary>
    static int NumberOf(int area) => area - DataHandler.GetMapThemePreviousStageCount(DataHandler.GetAreaMapTheme(area));

    public void OpenMapUI()
    {
        var area = DataHandler.GetArea();
        ShowTheme(DataHandler.GetAreaMapTheme(area));
        trsMiniOst.SetActive(true);
        MoveOstPos(area);
        LetTouch(true);
        Unroll(NumberOf(area));
    }

    /// <summary>Folds the map, so that it can unroll the next time. A journey ends with it.</summary>
    public void CloseMapUI()
    {
        // Running motions end first; otherwise they would go on changing the scales and places
        // that are set below.
        StopMotions();
        trsMap.LocalScale = new Vector3(Folded, 1, 1);
        trsTitle.LocalScale = trsChangeMap.LocalScale = Vector3.Zero;
        trsLeftHand.Rect!.AnchoredPosition = trsLeftHand.Rect.AnchoredPosition with { X = -RollersTogether };
        trsRightHand.Rect!.AnchoredPosition = trsRightHand.Rect.AnchoredPosition with { X = RollersTogether };
        StageChangePopupOnOff(false);
    }

    public void LeaveMap()
    {
        // During a journey the request is dropped without a word.
        if (!IsOnJourney)
        {
            map.Close();
        }
    }

    public void ChangeTheme(int theme)
    {
        if (theme == nowTheme)
        {
            return;
        }
        CloseMapUI();
        ShowTheme(theme);
        var area = DataHandler.GetArea();
        var isHome = theme == DataHandler.GetAreaMapTheme(area);
        trsMiniOst.SetActive(isHome);
        if (isHome)
        {
            MoveOstPos(area);
        }
        // The number is counted in the theme of the player's area, also when another theme is
        // shown.
        Unroll(NumberOf(area));
    }

    /// <summary>There is nothing behind the last page.</summary>
    public void LockAreaStageMonsterTab() => MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("monster_text"));

    void ShowTheme(int theme)
    {
        nowTheme = Math.Clamp(theme, 1, themes.Length);
        txtTitle.Value = LocalizationText.GetText(Land.Title);
        // Both arrays run in step, so goThemesOn needs an entry for each theme.
        for (var i = 0; i < themes.Length; i++)
        {
            themes[i].Object.SetActive(themes[i] == Land);
            goThemesOn[i].SetActive(themes[i] == Land);
        }
        Land.SetAreaBtn(DataHandler.GetMapThemePreviousStageCount(nowTheme));
    }

    void LetTouch(bool isAllowed)
    {
        // The two are opposites: either the way out is shown or the cover that takes the touches.
        goExitBtn.SetActive(isAllowed);
        goDontTouch.SetActive(!isAllowed);
    }

    /// <summary>Unrolls the map with an area of the shown theme in view.</summary>
    Sequence Unroll(int number)
    {
        var opening = new Sequence(this);
        opening.Id(map);
        // Set before the first motion, so the map already unrolls at the right place. With a
        // content of 3000 and a view of 1000, a place at X -1200 gives -200, which is held at 0.
        trscontent.Position = ViewOf(number);
        opening.Insert(0, trsMap.ScaleTo(Vector3.One, UnrollTime).Ease(Ease.InExpo));
        opening.Insert(0, trsLeftHand.MoveAnchoredX(-RollersApart, UnrollTime).Ease(Ease.InExpo));
        opening.Insert(0, trsRightHand.MoveAnchoredX(RollersApart, UnrollTime).Ease(Ease.InExpo));
        Pop(opening, trsTitle, 0.25f);
        Pop(opening, trsChangeMap, 0.3f);
        return opening;
    }

    static void Pop(Sequence opening, SceneObject thing, float at)
    {
        // Three steps follow each other without a gap: from 0.25 the title grows to 1.2 until
        // 0.35, shrinks to 0.8 until 0.45 and rests at 1 from 0.55.
        foreach (var size in (ReadOnlySpan<float>)[1.2f, 0.8f, 1])
        {
            opening.Insert(at, thing.ScaleTo(size, PopTime));
            at += PopTime;
        }
    }

    void StopMotions()
    {
        Tweens.Kill(map);
        Tweens.Kill(trsMiniOst);
        IsOnJourney = false;
    }

    /// <summary>How far the map has to be moved to show an area in its middle.</summary>
    float ViewOf(int number) => Math.Clamp(Land.PlaceOf(number).X + (trscontent.Length - trscontent.ViewLength) / 2, 0, trscontent.MaxPosition);
}
