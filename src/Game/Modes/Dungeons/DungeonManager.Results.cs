namespace SpiltInk;

/// <summary>Fills the results before they are shown.</summary>
public partial class DungeonManager
{
    [Scene] readonly Dictionary<BattleType, DungeonFace> wonFaces = [];
    [Scene] readonly Dictionary<BattleType, DungeonFace> lostFaces = [];
    [Scene] readonly GetGoodsUIItem[] goodsEquipDgResRewards = null!;

    void ShowNote(Dungeon dungeon, DungeonNote note)
    {
        wonFaces.GetValueOrDefault(dungeon.Mode)?.Show(note);
        lostFaces.GetValueOrDefault(dungeon.Mode)?.Show(note);
    }

    /// <summary>A card for each item: weapons first, then costumes.</summary>
    void ShowGear(pDgFinishReturn reply)
    {
        GearRow[] items = [.. reply.resultWeapon!.Select(DataHandler.GetWeapon).OfType<GearRow>(), .. reply.resultCostume!.Select(DataHandler.GetCostume).OfType<GearRow>()];
        for (var i = 0; i < goodsEquipDgResRewards.Length; i++)
        {
            var card = goodsEquipDgResRewards[i];
            card.Object.SetActive(i < items.Length);
            if (i < items.Length)
            {
                card.SetData(items[i].id, items[i].grade, items[i].star, IdPreset.KindOf(items[i].id), false);
                card.TweeningItem();
            }
        }
    }
}
