namespace SpiltInk;

/// <summary>The stages and monsters of one area after the other.</summary>
public class StageBook : Component
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtArea = null!;
    [Scene] readonly SceneObject[] goThemesOn = null!;
    [Scene] readonly RecycleStageListViewController list = null!;

    public int Area { get; private set; } = 1;

    int Theme => DataHandler.GetAreaMapTheme(Area);

    int Number => Area - DataHandler.GetMapThemePreviousStageCount(Theme);

    public void Init() => list.Init();

    public void Show(int area)
    {
        Area = area;
        txtTitle.Value = DataHandler.GetAreaName(area);
        txtArea.Value = FormatString.Text("map_area", Number);
        for (var i = 0; i < goThemesOn.Length; i++)
        {
            goThemesOn[i].SetActive(i + 1 == Theme);
        }
        list.Refresh();
    }

    public void ShowTheme(int theme)
    {
        if (theme != Theme)
        {
            Show(DataHandler.GetMapThemePreviousStageCount(theme) + 1);
        }
    }

    /// <summary>Stops at the end of the theme; behind the last area of all there is a word about it.</summary>
    public void ShowNext()
    {
        if (Area >= DataHandler.Const.maxArea)
        {
            MapUIManager.Instance.LockAreaStageMonsterTab();
        }
        else if (Number < DataHandler.GetAreaMapThemeStageCount(Area))
        {
            Show(Area + 1);
        }
    }

    public void ShowPrevious()
    {
        if (Number > 1)
        {
            Show(Area - 1);
        }
    }
}
