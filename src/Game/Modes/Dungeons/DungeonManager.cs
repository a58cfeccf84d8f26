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

    /// <summary>Gives the road its music and sounds back once the player has left the dungeons, neither for another of their screens nor for a fight.</summary>
    public void CheckMusic() => CallIn(0, () =>
    {
        if (BattleHandler.TypeChange == BattleType.Stage && !goDgPanel.IsOpen && !MainUIManager.Instance.IsDungeonOpen())
        {
            BgmManager.Present?.AreaBGMStart();
        }
    });

    /// <summary>What the equipment dungeon's battle asks at every wave.</summary>
    public int GetSelectedEquipDgLevel() => gear.IsChosen ? gear.Level : 1;

    public int GetSelectedEquipDgArea() => ChosenGear?.monsterArea ?? 1;

    public int GetSelectedEquipDgCount() => ChosenGear?.monsterCount ?? 3;

    dEquipDgDiff? ChosenGear => gear.IsChosen ? DataHandler.GetEquipDgDiff(gear.Level) : null;
}
