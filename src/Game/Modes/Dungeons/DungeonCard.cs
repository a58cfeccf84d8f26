namespace SpiltInk;

/// <summary>A dungeon on the way in: its place, how far the player has come, and the entries left; or what it pays, and what opens it.</summary>
public class DungeonCard : Component
{
    [Scene] readonly Image imgPlace = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtBest = null!;
    [Scene] readonly Text txtJoin = null!;
    [Scene] readonly SceneObject goOpen = null!;
    [Scene] readonly SceneObject goNotOpen = null!;
    [Scene] readonly Text txtOpen = null!;
    [Scene] readonly SceneObject goFree = null!;

    public void Show(Dungeon dungeon)
    {
        var isOpen = DataHandler.IsOpenDungeon(dungeon.Mode);
        Get<Button>()!.Interactable = isOpen;
        imgPlace.Sprite = Assets.Sprite(dungeon.Place);
        txtName.Value = dungeon.Title;
        txtBest.Value = isOpen && dungeon.Play.clearDiff > 0 ? dungeon.BestName : dungeon.Prize;
        txtJoin.Value = isOpen ? EntriesOf(dungeon) : "";
        goOpen.SetActive(isOpen);
        goNotOpen.SetActive(!isOpen);
        goFree.SetActive(dungeon.IsFree);
        txtOpen.Value = FormatString.GetOpenConditionDg(dungeon.Table.openArea, dungeon.Table.openPeerage);
    }

    static string EntriesOf(Dungeon dungeon) => dungeon.Table.joinMax < 1
        ? LocalizationText.GetText("dungeontry_unlimited")
        : $"({Math.Max(dungeon.Table.joinMax - dungeon.Play.dailyClear, 0)}/{dungeon.Table.joinMax})";
}
