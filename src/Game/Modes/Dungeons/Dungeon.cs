namespace SpiltInk;

/// <summary>The tower or one of the six dungeons: what its panel shows, how its battle begins, and what a run brings.</summary>
public abstract class Dungeon(BattleType mode, string name, eCondition tried)
{
    int chosen;

    public BattleType Mode { get; } = mode;

    /// <summary>The level that the panel shows: the last cleared one until the player chooses.</summary>
    public int Level { get => IsChosen ? chosen : UsualLevel; set => chosen = value; }

    public bool IsChosen => chosen > 0;

    public abstract DungeonHeader Table { get; }

    public abstract cDgPlay Play { get; }

    public string Title => LocalizationText.GetText($"dungeon_{name}");

    public virtual string About => LocalizationText.GetText($"dungeoncon_{name}");

    public string Place => $"{DataHandler.GetBgPath(Table.bgId)}[wide]";

    public string PlaceBehindMenu => $"{DataHandler.GetBgPath(Table.bgId)}[menu]";

    /// <summary>Where the device remembers the party that comes along; empty where the hero fights alone.</summary>
    public virtual string PartyKey => "";

    /// <summary>What the panel's currency bar shows beside gold, diamonds and tickets.</summary>
    public virtual eGoods Pays => eGoods.None;

    /// <summary>Levels that can be looked at, from 1.</summary>
    public virtual int Highest => DungeonRules.LastAvailable(Play.clearDiff, Table.Levels);

    public virtual string LevelName => NameOf(Level);

    /// <summary>What stands below the level.</summary>
    public virtual string LevelLine => FormatString.Text("dungeon_bestline", BestName);

    /// <summary>Whether the level shown can be fought, entries aside.</summary>
    public virtual bool MayFight => true;

    /// <summary>How far the player has come.</summary>
    public virtual string BestName => Play.clearDiff > 0 ? NameOf(Play.clearDiff) : "-";

    public virtual bool HasSkip => true;

    public virtual bool CanSkip => Play.clearDiff >= Level;

    /// <summary>What a skip repeats.</summary>
    public virtual string SkipName => BestName;

    /// <summary>The monster or friend who waits, and his hit points.</summary>
    public abstract (int Id, BigInteger Hp) Opponent { get; }

    /// <summary>Who fights beside him.</summary>
    public virtual (int Id, BigInteger Hp, int Count) Guards => default;

    public abstract (eGoods Kind, BigInteger Amount) Reward { get; }

    /// <summary>What is to be won here, in a word.</summary>
    public string Prize => Reward.Kind == eGoods.None ? LocalizationText.GetText("all_weapon") : Global.GetGoodsName(Reward.Kind);

    /// <summary>What else there is to know about the reward.</summary>
    public virtual (string Name, string Value) Fact => ("", "");

    public abstract string ClearPath { get; }

    /// <summary>Where lost runs are reported; where all runs count as won, the same.</summary>
    public virtual string FailPath => ClearPath;

    /// <summary>A free entry waits: a red dot leads here.</summary>
    public virtual bool IsFree => DataHandler.IsOpenDungeon(Mode) && DataHandler.AvailDgJoin(Mode) == (int)DungeonEntry.Free;

    /// <summary>Whether there is anybody to fight.</summary>
    public virtual bool CanBegin => true;

    /// <summary>Prepares the opponents and changes into the battle.</summary>
    public abstract void Begin();

    public virtual bool IsWon(pDgJoinFinishData run) => run.isClear || run.isSkip;

    /// <summary>Gold that the game itself pays for the run, events included.</summary>
    public virtual BigInteger GoldFor(pDgJoinFinishData run) => 0;

    /// <summary>The report of a skip.</summary>
    public virtual pDgJoinFinishData Skip() => new() { isSkip = true, diff = Play.clearDiff };

    /// <summary>What the result says. The record is still the one from before the run.</summary>
    public abstract DungeonNote Tell(pDgJoinFinishData run);

    /// <summary>Takes over the player's record; false when the reply has none.</summary>
    public abstract bool Take(pDgFinishReturn reply);

    public abstract void ShowResult(BattleUIManager screen, pDgJoinFinishData run);

    /// <summary>Counts the run for quests and missions.</summary>
    public void Count(bool isWon)
    {
        var outcome = isWon ? eCondition.DgSucc : eCondition.DgFail;
        DataHandler.AddPlayRecord(eCondition.DgTry, 1);
        DataHandler.AddPlayRecord(outcome, 1);
        DataHandler.AddPlayRecord(tried, 1);
        DataHandler.AddPlayRecord(tried + (outcome - eCondition.DgTry), 1);
    }

    protected virtual int UsualLevel => DungeonRules.LastCleared(Play.clearDiff, Table.Levels);

    /// <summary>One below the other.</summary>
    protected static string Sentences(params string[] keys) => string.Join('\n', keys.Select(LocalizationText.GetText));

    protected static string NameOf(int level) => $"{LocalizationText.GetText("dungeon_level")} {level}";

    /// <summary>What an event multiplies the reward by.</summary>
    protected static double Factor(eEventType type) => Math.Max(1, DataHandler.GetOpenEventValue(type));
}
