namespace SpiltInk;

/// <summary>What an entry into the tower or a dungeon costs.</summary>
public static partial class DataHandler
{
    const int NoEntry = -1;

    /// <summary>Below 0: no entry is left; 0: entries are free without limit; 1 with a free entry left; else tickets.</summary>
    public static int NeedDgJoin(BattleType type)
    {
        if (DungeonOf(type) is not var (dungeon, play) || DungeonRules.IsDailyLimitReached(dungeon, play))
        {
            return NoEntry;
        }

        if (dungeon.joinFree < 0)
        {
            return 0;
        }

        return play.join > 0 ? 1 : DungeonRules.TicketPrice(dungeon, play);
    }

    /// <summary>A <see cref="DungeonEntry"/>: below 0 no entry is left, 0 too few tickets, 1 a free entry, 2 one for tickets.</summary>
    public static int AvailDgJoin(BattleType type) =>
        DungeonOf(type) is var (dungeon, play) ? (int)DungeonRules.NextEntry(dungeon, play, DgTicket) : NoEntry;

    /// <summary>Takes the price of an entry that the device settles itself.</summary>
    public static bool UseDgJoin(BattleType type)
    {
        if (DungeonOf(type) is not var (dungeon, play) || DungeonRules.IsDailyLimitReached(dungeon, play))
        {
            return false;
        }

        var tickets = DungeonRules.TakeEntry(dungeon, play);
        AddDgTicket(eGoodsGet.Dungeon, -tickets, DgTicket - tickets);
        SavePlayData();
        return true;
    }

    static (DungeonHeader dungeon, cDgPlay play)? DungeonOf(BattleType type) => type switch
    {
        BattleType.Tower => (Tower, TowerPlay),
        BattleType.GoldDg => (GoldDg, GoldDgPlay),
        BattleType.DiaDg => (DiaDg, DiaDgPlay),
        BattleType.EquipDg => (EquipDg, EquipDgPlay),
        BattleType.SoulDg => (SoulDg, SoulDgPlay),
        BattleType.ProteinDg => (ProteinDg, ProteinDgPlay),
        BattleType.RelicDg => (RelicDg, RelicDgPlay),
        _ => null,
    };
}
