using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <content>Spends the day's free entries into the dungeons.</content>
sealed partial class Bot
{
    static readonly BattleType[] dungeons =
        [BattleType.Tower, BattleType.GoldDg, BattleType.DiaDg, BattleType.EquipDg, BattleType.SoulDg, BattleType.ProteinDg, BattleType.RelicDg];

    /// <summary>Each is tried as often as it is free, won or lost.</summary>
    static Dungeon? FindDungeon() => dungeons.Select(DungeonManager.Instance.Of).FirstOrDefault(dungeon =>
        DataHandler.IsOpenDungeon(dungeon.Mode)
        && DataHandler.AvailDgJoin(dungeon.Mode) == (int)DungeonEntry.Free
        && dungeon.Play.dailyTry < dungeon.Table.joinFree);

    static IEnumerator Fight(Dungeon dungeon)
    {
        var rest = new WaitForSeconds(Rest);
        MainUIManager.Instance.DungeonOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        DungeonManager.Instance.OpenPanel(dungeon.Mode);
        yield return new WaitForSeconds(OpeningTime);
        DungeonManager.Instance.Try();
        do
        {
            yield return rest;
            CloseBox();
        }
        while (!BattleHandler.IsOnRoad || DungeonManager.Instance.IsReporting || BattleUIManager.Instance.IsDgResultOpen());
        while (Overlay.LeaveTopMost())
        {
            yield return rest;
        }
    }
}
