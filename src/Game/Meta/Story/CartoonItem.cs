/*
 * Shows a cartoon's first page, its title and, while it is locked, what opens it. SetData stores
 * the row and loads the picture; RefreshCellView renews only the texts and the lock, so it can run
 * again when progress changes.
 */
namespace SpiltInk;

/// <summary>A cartoon in its list. It can be seen again once its area is cleared, the opening of a theme always.</summary>
public class CartoonItem : ListCell
{
    [Scene] readonly Image imgPage = null!;
    [Scene] readonly SceneObject goLock = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtLine = null!;
    [Scene] readonly Button btnShow = null!;

    LoadedPicture picture = new();
    dCartoon? cartoon;

    public void SetData(dCartoon row)
    {
        cartoon = row;
        picture.Load(StoryPage.AddressOf(row.theme, row.num, 1), imgPage);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (cartoon is not { } row)
        {
            return;
        }
        var area = DataHandler.GetAreaByThemeNum(row.theme, row.num);
        var isOpen = DataHandler.IsClearAreaStage(area, DataHandler.Const.maxStage);
        txtTitle.Value = LocalizationText.GetText(row.name);
        // Area and stage are packed into one number: with a maxStage of 20, area 3 gives 320.
        txtLine.Value = FormatString.ConditionMissionText(eCondition.StageClear, area * 100 + DataHandler.Const.maxStage, 0);
        txtLine.Object.SetActive(!isOpen);
        goLock.SetActive(!isOpen);
        btnShow.Interactable = isOpen;
    }

    /// <summary>
    /// False means that the pages wait for a tap instead of turning by themselves.
    /// </summary>
    public void BtnShow() => CartoonManager.Instance.OpenCartoon(cartoon, false);

    /// <summary>
    /// A copied card gets a loader of its own instead of sharing the one it was copied from.
    /// </summary>
    protected override void Copied(CopyMap map) => picture = new LoadedPicture();
}
