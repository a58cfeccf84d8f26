namespace SpiltInk;

/// <summary>Fills the results before they are shown.</summary>
public partial class DungeonManager
{
    /// <summary>Seconds in which the bar of the waves fills, and the cards come with it.</summary>
    const float CardsTime = 1;

    [Scene] readonly Dictionary<BattleType, DungeonFace> wonFaces = [];
    [Scene] readonly Dictionary<BattleType, DungeonFace> lostFaces = [];
    [Scene] readonly GetGoodsUIItem[] goodsEquipDgResRewards = null!;

    void ShowNote(Dungeon dungeon, DungeonNote note)
    {
        wonFaces.GetValueOrDefault(dungeon.Mode)?.Show(note);
        lostFaces.GetValueOrDefault(dungeon.Mode)?.Show(note);
    }

    /// <summary>A card for each item, one after another: weapons first, then costumes.</summary>
    void ShowGear(pDgFinishReturn reply)
    {
        GearRow[] items = [.. reply.resultWeapon!.Select(DataHandler.GetWeapon).OfType<GearRow>(), .. reply.resultCostume!.Select(DataHandler.GetCostume).OfType<GearRow>()];
        for (var i = 0; i < goodsEquipDgResRewards.Length; i++)
        {
            var card = goodsEquipDgResRewards[i];
            card.Object.SetActive(false);
            if (i < items.Length)
            {
                card.SetData(items[i].id, items[i].grade, items[i].star, IdPreset.KindOf(items[i].id), false);
                CallIn(i * CardsTime / items.Length, () => Pop(card));
            }
        }
    }

    static void Pop(GetGoodsUIItem card)
    {
        card.Object.SetActive(true);
        card.TweeningItem();
    }
}
