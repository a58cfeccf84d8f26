namespace SpiltInk;

/// <summary>Story cartoons: the list of all that the player may see again, and the viewer.</summary>
public partial class CartoonManager : Singleton<CartoonManager>
{
    [Scene] readonly Overlay goPnList = null!;
    [Scene] readonly SceneObject goListEmpty = null!;
    [Scene] readonly SceneObject[] btnListAreas = [];
    [Scene] readonly SceneObject[] goListAreas = [];
    [Scene] readonly SceneObject[] goListLocks = [];
    [Scene] readonly CartoonList recycleList = null!;

    public void OpenList() => goPnList.Open();

    /// <summary>The list is there: a tab for each theme that the player has reached.</summary>
    public void ShowList()
    {
        for (var i = 0; i < btnListAreas.Length; i++)
        {
            var isEntered = DataHandler.IsEnterTheme(i + 1);
            btnListAreas[i].SetActive(isEntered);
            goListLocks[i].SetActive(!isEntered);
        }
        if (recycleList.iTheme < 0)
        {
            ShowTheme(1);
        }
        else
        {
            recycleList.Refresh();
        }
    }

    public void BtnTabTheme(int itheme) => ShowTheme(itheme);

    void ShowTheme(int itheme)
    {
        for (var i = 0; i < goListAreas.Length; i++)
        {
            goListAreas[i].SetActive(i + 1 == itheme);
        }
        recycleList.SetTheme(itheme);
        goListEmpty.SetActive(DataHandler.GetCartoonCount(itheme) == 0);
    }
}
