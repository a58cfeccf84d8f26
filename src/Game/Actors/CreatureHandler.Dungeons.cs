/*
 * Prepares dungeon monsters, sends them onto the field and forgets them when they go. The pool
 * setters gather names and hit points into records, empty the mode's list or field and have
 * MonsterFactory make the pool; they must run before the Active methods, which draw on both. Those
 * return while the monster is still coming in: a sequence enters it into the list or field later.
 * For groups and souls, onSpawnStageMonster stays true until the first arrival. The Deactive
 * methods undo the entry but do not hide the object.
 */
namespace SpiltInk;

/// <summary>Monsters of the dungeons. Levels count from 1.</summary>
public static partial class CreatureHandler
{
    /// <summary>
    /// Twenty units to the right of the resting place; ActiveSoulDgMonster covers them in 0.2
    /// seconds.
    /// </summary>
    static readonly Vector3 SoulWayIn = new(20, 0, 0);

    /// <summary>The gold dungeon's boss stands behind his two guards.</summary>
    static readonly Vector3[] GoldPlaces = [new(7.7f, 16.5f, 0), new(4.7f, 15.5f, 0), new(3.3f, 18.2f, 0)];

    /// <summary>
    /// Holds those who have arrived, not those still on their way; Join leaves out one that died
    /// before arriving.
    /// </summary>
    public static List<Creature> goldDgMonsterList { get; } = [];
    /// <summary>
    /// Index 0 is the boss's record, the others are his guards'.
    /// </summary>
    public static List<MonsterData> golddgdatas { get; } = [new(), new(), new()];
    /// <summary>
    /// Null until the sequence of PlaceSingle has run, even though ActiveDiaDgMonster has already
    /// returned the monster.
    /// </summary>
    public static Creature? diaDgMonster { get; set; }
    public static MonsterData diadgdata { get; set; } = new();
    public static List<Creature> equipDgMonsterList { get; } = [];
    public static List<MonsterData> equipdgdatas { get; } = [new(), new(), new()];
    public static List<Creature> soulDgMonsterList { get; } = [];
    public static List<MonsterData> souldgdatas { get; } = [new(), new(), new(), new(), new()];
    public static Monster? proteinDgMonster { get; set; }
    public static MonsterData proteindata { get; set; } = new();
    public static Creature? relicDgMonster { get; set; }
    public static MonsterData relicdgdata { get; set; } = new();
    public static List<Creature> themeDgMonsterList { get; } = [];
    public static List<MonsterData> themedgdatas { get; } = [new(), new(), new(), new(), new()];

    /// <summary>
    /// An unknown level changes nothing: records, list and pool of the last one stay. With bshow
    /// false the monsters are only prepared.
    /// </summary>
    public static void SetGoldDgMonsterPool(int diff, bool bshow)
    {
        if (DataHandler.GetGoldDgDiff(diff) is not { } level)
        {
            return;
        }

        var name = FormatString.Text("dungeonlevel_gold", level.diff);
        Fill(golddgdatas, level.monsterCount, index => new(name, index == 0 ? level.hpBoss : level.hpNormal));
        goldDgMonsterList.Clear();
        MonsterFactory.SetGoldDgMonsterPool(level.monsterCount, level.monsterBoss, level.monsterNormal);
        if (bshow)
        {
            // The boss was made last and has to be taken last.
            var last = Math.Min(level.monsterCount, GoldPlaces.Length) - 1;
            // With three monsters last is 2, so i = 0 sends the guard of index 2 to (3.3, 18.2)
            // and i = 2 the boss of index 0 to (7.7, 16.5). The hero therefore aims at a guard
            // first. A count of 0 gives last = -1 and sends nobody.
            SendGroup(last + 1, i => ActiveGoldDgMonster(GoldPlaces[last - i], last - i));
        }
    }

    public static void SetDiaDgMonsterPool(int diff)
    {
        if (DataHandler.GetDiaDgDiff(diff) is { } level)
        {
            diadgdata = new(FormatString.Text("dungeonlevel_dia", level.diff), level.hpBoss);
            diaDgMonster = null;
            MonsterFactory.SetDiaDgMonsterPool(DataHandler.GetDiaMonsterPath(level.monsterBoss));
        }
    }

    public static Monster? ActiveDiaDgMonster(Vector3 endPos) => PlaceSingle(
        MonsterFactory.PlayDiaDgMonster(), endPos, BattleType.DiaDg, diadgdata.name, diadgdata.hp, target => diaDgMonster = target);

    public static void SetEquipDgMonsterPool(int diff, int iarea, int istage, int icount, bool bshow)
    {
        var key = DataHandler.GetMonsterKey(iarea, istage, false);
        // Made once, outside the lambda, so the lookups run a single time and the whole group
        // shares one name and strength.
        var record = new MonsterData(FormatString.Text("dungeonlevel_equip", diff), DataHandler.GetMonsterHp(iarea, istage, false));
        Fill(equipdgdatas, icount, _ => record);
        equipDgMonsterList.Clear();
        MonsterFactory.SetEquipDgMonsterPool(icount, DataHandler.GetMonsterPath(key));
        if (bshow)
        {
            var places = PlacesOf(icount);
            // Start and end differ by WayIn, so these walk in, while gold and theme monsters
            // appear on their places.
            SendGroup(places.Length, i => ActiveEquipDgMonster(places[i] + WayIn, places[i], i));
        }
    }

    /// <summary>Prepares companions as enemies. Keys that no companion has become -1.</summary>
    public static void SetSoulDgMonsterPool(bool bshow, int diff, int[] partykey)
    {
        var hp = DataHandler.GetSoulDgBaseHp(diff);
        // A null path keeps the slot of an unknown key, so that pool, records and party go by the
        // same index.
        var paths = new string?[partykey.Length];
        souldgdatas.Clear();
        for (var i = 0; i < partykey.Length; i++)
        {
            if (DataHandler.GetComrade(partykey[i]) is { } comrade)
            {
                paths[i] = comrade.path;
                // Strength grows with the slot: on a base of 100 the first has 100, the second
                // 200, the third 300.
                souldgdatas.Add(new(LocalizationText.GetText(comrade.name), hp * (i + 1)));
            }
            else
            {
                // Written into the caller's own array, which then shows the empty slots too.
                partykey[i] = -1;
                souldgdatas.Add(new());
            }
        }

        soulDgMonsterList.Clear();
        MonsterFactory.SetSoulDgMonsterPool(paths);
        if (bshow)
        {
            ShowNextSoulDgMonster(0);
        }
    }

    /// <summary>Souls come one by one, each when the one before it has flown off.</summary>
    public static void ShowNextSoulDgMonster(int index) =>
        onSpawnStageMonster = ActiveSoulDgMonster(SinglePos + SoulWayIn, SinglePos, index) != null;

    /// <summary>
    /// Only the figure is chosen here. Name and hit points come from SetProteinDgMonsterStep, which
    /// has to run before ActiveProteinDgMonster, or the target appears with whatever proteindata
    /// held before.
    /// </summary>
    public static void SetProteinDgMonsterPool(int diff)
    {
        if (DataHandler.GetProteinDgDiff(diff) is { } level)
        {
            proteinDgMonster = null;
            MonsterFactory.SetProteinDgMonsterPool(DataHandler.GetProteinMonsterPath(level.monsterBoss));
        }
    }

    /// <summary>The same target stands for the next level.</summary>
    public static void SetProteinDgMonsterStep(int diff)
    {
        if (DataHandler.GetProteinDgDiff(diff) is { } level)
        {
            proteindata = new(FormatString.Text("dungeonlevel_protein", level.diff), level.hpBoss);
            // A standing target takes the new values at once; with none registered only the record
            // changes.
            proteinDgMonster?.SetDataInfo(BattleType.ProteinDg, proteindata.name, proteindata.hp, 0);
        }
    }

    public static Monster? ActiveProteinDgMonster(Vector3 endPos) => PlaceSingle(
        MonsterFactory.PlayProteinDgMonster(), endPos, BattleType.ProteinDg, proteindata.name, proteindata.hp, target => proteinDgMonster = target);

    public static void SetRelicDgMonsterPool(int diff)
    {
        if (DataHandler.GetRelicDgDiff(diff) is { } level)
        {
            relicdgdata = new(FormatString.Text("dungeonlevel_relic", level.diff), level.hpBoss);
            relicDgMonster = null;
            MonsterFactory.SetRelicDgMonsterPool(DataHandler.GetRelicMonsterPath(level.monsterBoss));
        }
    }

    public static Monster? ActiveRelicDgMonster(Vector3 endPos) => PlaceSingle(
        MonsterFactory.PlayRelicDgMonster(), endPos, BattleType.RelicDg, relicdgdata.name, relicdgdata.hp, target => relicDgMonster = target);

    /// <summary>
    /// There is no switch to hold these back: they are sent in at once, all with the hit points the
    /// caller gives.
    /// </summary>
    public static void SetThemeDgMonsterPool(int icount, int key, BigInteger bihp)
    {
        Fill(themedgdatas, icount, _ => new("", bihp));
        themeDgMonsterList.Clear();
        MonsterFactory.SetThemeDgMonsterPool(icount, key);
        var places = PlacesOf(icount);
        SendGroup(places.Length, i => ActiveThemeDgMonster(places[i], i));
    }

    /// <summary>
    /// Even if target is not in the list, the hero loses his aim, unless he is in fever.
    /// </summary>
    public static void DeactiveGoldDgMonster(Creature target) => Leave(goldDgMonsterList, target);

    public static void DeactiveEquipDgMonster(Creature target) => Leave(equipDgMonsterList, target);

    public static void DeactiveSoulDgMonster(Creature target) => Leave(soulDgMonsterList, target);

    /// <summary>
    /// Empties the field whichever creature is passed. Unlike the bosses of stage and tower, this
    /// one does not stay in its field after its fall.
    /// </summary>
    public static void DeactiveDiaDgMonster(Creature target)
    {
        diaDgMonster = null;
        Forget(target);
    }

    public static void DeactiveProteinDgMonster(Creature target)
    {
        proteinDgMonster = null;
        Forget(target);
    }

    public static void DeactiveRelicDgMonster(Creature target)
    {
        relicDgMonster = null;
        Forget(target);
    }

    public static void DeactiveThemeDgMonster(Creature target) => Leave(themeDgMonsterList, target);

    /// <summary>Puts the first theme monster's bar in its place when the camera has moved.</summary>
    public static void RepositionHpBar()
    {
        // The list fills on arrival, so there may be no first monster yet although the mode is
        // running.
        if (BattleHandler.TypeChange == BattleType.ThemeDg && BattleHandler.Present is { onChangeStage: false } && themeDgMonsterList.Count > 0)
        {
            themeDgMonsterList[0].RepositionHpBar();
        }
    }

    static Monster? ActiveGoldDgMonster(Vector3 endPos, int index) =>
        PlaceInGroup(MonsterFactory.PlayGoldDgMonster(), endPos, endPos, BattleType.GoldDg, golddgdatas[index], index);

    static Monster? ActiveThemeDgMonster(Vector3 endPos, int index) =>
        PlaceInGroup(MonsterFactory.PlayThemeDgMonster(), endPos, endPos, BattleType.ThemeDg, themedgdatas[index], index);

    /// <summary>
    /// The index only picks the record here; the monster itself is given 0, where gold and theme
    /// pass the index on.
    /// </summary>
    static Monster? ActiveEquipDgMonster(Vector3 startPos, Vector3 endPos, int index) =>
        PlaceInGroup(MonsterFactory.PlayEquipDgMonster(), startPos, endPos, BattleType.EquipDg, equipdgdatas[index], 0);

    static Monster? ActiveSoulDgMonster(Vector3 startPos, Vector3 endPos, int index)
    {
        if (Place(MonsterFactory.PlaySoulDgMonster(index), startPos) is not { } monster)
        {
            return null;
        }

        // Companions are drawn facing the monsters; this one faces the hero.
        monster.trfCreature.LocalAngles = new Vector3(0, 180, 0);
        monster.SetDataInfo(BattleType.SoulDg, souldgdatas[index].name, souldgdatas[index].hp, index);
        // Registration comes after 0.4 seconds. Register sets onSpawnStageMonster to false in any
        // case, but lists the soul and aims the hero at it only if it is still alive.
        new Sequence(monster)
            .Append(monster.trfCreature.Move(endPos, 0.2f))
            .Wait(0.2)
            .Call(() => Register(monster, soulDgMonsterList.Add));
        dicMonsterEndPos.TryAdd(monster, endPos);
        return monster;
    }

    /// <summary>
    /// The mode must be one for which GroupOf has a list, since the arrival adds to it. Null means
    /// that the pool had nothing to give.
    /// </summary>
    static Monster? PlaceInGroup(SceneObject? free, Vector3 startPos, Vector3 endPos, BattleType mode, MonsterData record, int index)
    {
        if (Place(free, startPos) is not { } monster)
        {
            return null;
        }

        monster.SetDataInfo(mode, record.name, record.hp, index);
        var arrival = new Sequence(monster);
        if (startPos != endPos)
        {
            arrival.Append(monster.trfCreature.Move(endPos, 0.5f));
        }

        arrival.Call(() => Join(GroupOf(mode)!, monster, true));
        // Noted at the start, not on arrival; a place already noted for this monster is kept.
        dicMonsterEndPos.TryAdd(monster, endPos);
        // Sorted by where it will stand, not by where it starts: height 15.5 gives 1000 - 1550 =
        // -550 and is drawn above height 16.5 with -650.
        Sort(monster, endPos.Y);
        return monster;
    }

    /// <summary>Sends several in at once; the hero turns to the first.</summary>
    static void SendGroup(int count, Func<int, Monster?> send)
    {
        // Cleared first, so that the flag speaks for this group alone.
        onSpawnStageMonster = false;
        for (var i = 0; i < count; i++)
        {
            var monster = send(i);
            // One monster on its way is enough to raise the flag; if the pool gives none, it stays
            // false and nobody is waited for.
            onSpawnStageMonster |= monster != null;
            if (i == 0)
            {
                SetOstMonoTarget(monster);
            }
        }
    }

    /// <summary>
    /// A count of 3 takes entry 2. Counts beyond the table take the last entry, and 0 takes the
    /// first.
    /// </summary>
    static Vector3[] PlacesOf(int count) => arwV3MonPos[Math.Clamp(count, 1, arwV3MonPos.Length) - 1];

    /// <summary>
    /// Replaces the old records; make receives the indexes 0 to count - 1. A count of 0 leaves the
    /// list empty.
    /// </summary>
    static void Fill(List<MonsterData> records, int count, Func<int, MonsterData> make)
    {
        records.Clear();
        records.AddRange(Enumerable.Range(0, count).Select(make));
    }
}
