namespace SpiltInk;

/// <summary>What an entry into the tower or a dungeon costs, and the values of open events.</summary>
public static partial class DataHandler
{
    public static int NeedDgJoin(BattleType type) => 0;

    /// <summary>Below 0: no entry is left; 1: a free one; else one for tickets.</summary>
    public static int AvailDgJoin(BattleType type) => 0;

    public static bool UseDgJoin(BattleType type) => false;

    public static int GetOpenEventValue(eEventType type) => 0;
}
