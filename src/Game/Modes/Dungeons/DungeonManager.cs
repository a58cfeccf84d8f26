namespace SpiltInk;

/// <summary>The tower and the six dungeons. This file holds what their screens share; the dungeons themselves are in Kinds.</summary>
public partial class DungeonManager : Singleton<DungeonManager>
{
    readonly TowerDungeon tower = new();
    readonly GoldDungeon gold = new();
    readonly DiamondDungeon diamonds = new();
    readonly GearDungeon gear = new();
    readonly SoulDungeon souls = new();
    readonly ProteinDungeon protein = new();
    readonly RelicDungeon relics = new();

    IReadOnlyList<Dungeon> All => [tower, gold, diamonds, gear, souls, protein, relics];

    public void Init() => CheckBadge();

    public Dungeon Of(BattleType mode) => All.First(dungeon => dungeon.Mode == mode);

    /// <summary>What the equipment dungeon's battle asks at every wave.</summary>
    public int GetSelectedEquipDgLevel() => gear.IsChosen ? gear.Level : 1;

    public int GetSelectedEquipDgArea() => ChosenGear?.monsterArea ?? 1;

    public int GetSelectedEquipDgCount() => ChosenGear?.monsterCount ?? 3;

    dEquipDgDiff? ChosenGear => gear.IsChosen ? DataHandler.GetEquipDgDiff(gear.Level) : null;
}
