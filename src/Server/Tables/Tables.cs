using System.Text.Json;

namespace SpiltInk.Server;

/// <summary>All static tables, made once when the first game asks for them.</summary>
internal sealed class Tables
{
    readonly Lazy<dSystemData> system = new(Make);
    readonly Lazy<byte[]> reply;

    public Tables() => reply = new(WriteReply);

    public dSystemData System => system.Value;

    public dConst Constants => System.constValues!;

    public dPass[] Passes { get; } = SpiltInk.Server.Passes.All();

    /// <summary>The tables as they are sent.</summary>
    public byte[] Reply => reply.Value;

    /// <summary>The tower and the six dungeons, in the order of <see cref="PlayerState.Dungeons"/>.</summary>
    public IEnumerable<DungeonHeader> DungeonHeaders =>
        [System.sysDgPisa!, System.sysDgGold!, System.sysDgDia!, System.sysDgGear!, System.sysDgSoulStone!, System.sysDgProtein!, System.sysDgRelic!];

    public dStage Stage(int area, int stage) => System.sysStage![Curve.Step(area, stage)];

    public dShop? ShopRow(int id) => Array.Find(System.sysShop!, row => row.id == id);

    /// <summary>The shop row that the store sells as the product.</summary>
    public dShop? Product(string productId) =>
        productId.Length > 0 ? Array.Find(System.sysShop!, row => row.productId == productId) : null;

    /// <summary>Written piece by piece: the serializer would keep buffers of this size for ever.</summary>
    byte[] WriteReply()
    {
        using var reply = new MemoryStream();
        JsonSerializer.Serialize(reply, System, RecordJson.Options);
        return reply.ToArray();
    }

    static dSystemData Make() => new()
    {
        constValues = SpiltInk.Server.Constants.Make(),
        sysBg = World.Backgrounds(),
        sysMonster = Monsters.All(),
        sysArea = World.Areas(),
        sysStage = World.Stages(),
        sysCartoon = World.Cartoons(),
        sysGachaGearCount = Draws.GearLevels(),
        sysGachaComradeCount = Draws.ComradeLevels(),
        sysWeapon = Gear.Weapons(),
        sysCostume = Gear.Costumes(),
        sysComrade = Comrades.All(),
        sysComradeSkill = Comrades.Skills(),
        sysRelic = Relics.All(),
        sysCharacter = Hero.Attacks(),
        sysSkill = Hero.Skills(),
        sysMuscle = Hero.Muscles(),
        sysAwake = Hero.Awakenings(),
        sysSkin = Hero.Skins(),
        sysDgPisa = Dungeons.Tower(),
        sysDgGold = Dungeons.Gold(),
        sysDgDia = Dungeons.Diamond(),
        sysDgGear = Dungeons.Equipment(),
        sysDgSoulStone = Dungeons.Soul(),
        sysDgProtein = Dungeons.Protein(),
        sysDgRelic = Dungeons.Relic(),
        sysAttend = Quests.Attendance(),
        sysPeerage = Hero.Peerages(),
        sysQuestDaily = Quests.Daily(),
        sysQuestWeekly = Quests.Weekly(),
        sysQuestAchieve = Quests.Achievements(),
        sysQuestMission = Quests.Missions(),
        sysShop = Shop.Rows(),
        sysShopPop = Shop.Offers(),
        sysEvent = Events.All(),
        sysRaidStage = Dungeons.Raid(),
    };
}
