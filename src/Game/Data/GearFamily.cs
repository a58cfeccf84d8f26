/*
 * Carries out the level-ups, compositions, gains and changes of dress of one family of gear, on
 * state that the derived class reaches through its abstract members. Table rows and the player's
 * records are found by the same id; a missing record makes a change answer false or do nothing.
 * Changes to records write the fields, run FindBest where ownership may have changed, then Save,
 * which stores the file and tells the family's topic. Counts of copies change through SetCount,
 * which keeps Compositions in step. Wear and Show store the player data instead.
 */
namespace SpiltInk;

/// <summary>
/// Everything that weapons and costumes do alike. The hub holds the state, and each of the two families says where;
/// the formulas are those of <see cref="GearRules"/>. A level below 1 means the present one.
/// </summary>
internal abstract class GearFamily<TRow, TPlay> : IGear
    where TRow : GearRow
    where TPlay : GearPlaySub
{
    public const long NeutralFactor = 1000000;
    /// <summary>
    /// Answers for an item without a record or a row: so high that an unknown item doesn't look
    /// cheap.
    /// </summary>
    const long UnknownPrice1 = 999999999999;
    const int UnknownPrice2 = 99999;

    readonly LevelPrices<TRow> prices;

    /// <summary>
    /// Kind is read when a price is worked out, not here, where the derived constructor hasn't run
    /// yet.
    /// </summary>
    protected GearFamily() => prices = new((row, level) => GearRules.Price1(row, Kind, level));

    protected abstract TRow[] Rows { get; }
    protected abstract Dictionary<int, int> Ids { get; }
    protected abstract Dictionary<int, TPlay>? Plays { get; }
    protected abstract GearConditions Conditions { get; }
    protected abstract Topic Topic { get; }

    public abstract GearKind Kind { get; }
    public abstract int BestIndex { get; protected set; }
    public abstract bool HasNewBest { get; set; }
    public abstract int Compositions { get; protected set; }
    public abstract int Worn { get; protected set; }
    public abstract int Shown { get; protected set; }

    IReadOnlyList<GearRow> IGear.Table => Rows;

    GearRow? IGear.Row(int key) => Row(key);

    GearPlaySub? IGear.Play(int key) => Play(key);

    public TRow? Row(int key) => Rows.Of(Ids, key);

    public TPlay? Play(int key) => Plays?.GetValueOrDefault(key);

    /// <summary>
    /// A record may exist for an item that isn't owned, so a non-null Play isn't enough.
    /// </summary>
    public bool Has(int key) => Play(key) is { have: true };

    /// <summary>
    /// BestIndex is a place, not an id. With nothing owned FindBest sets it to 0, so this gives the
    /// first row's id; None is for a place outside the table.
    /// </summary>
    public int BestId => Rows.At(BestIndex)?.id ?? IdPreset.None;

    public string? WornPath => Has(Worn) ? Row(Worn)?.path : null;

    public int Rate(int key) => Play(key) is { } play ? GearRules.Rate(Kind, play.level, play.failCount) : 0;

    public long Attack(int key, int level) =>
        Row(key) is { } row ? GearRules.Attack(row, Kind, LevelOr(key, level)) : NeutralFactor;

    public virtual long GoldBonus(int key, int level) => 0;

    public BigInteger Price1(int key, int level) =>
        Play(key) != null && Row(key) is { } row ? prices.Of(key, row, LevelOr(key, level)) : UnknownPrice1;

    public int Price2(int key, int level) =>
        Play(key) != null && Row(key) is { } row ? GearRules.Price2(row, Kind, LevelOr(key, level)) : UnknownPrice2;

    /// <summary>The highest attack factor among the owned items; 0 when none is owned.</summary>
    public long BestAttack()
    {
        long best = 0;
        foreach (var row in Rows)
        {
            // Every owned row is measured, since the one at BestIndex is picked by its place and
            // not by its level.
            if (Play(row.id) is { have: true } play)
            {
                best = Math.Max(best, GearRules.Attack(row, Kind, play.level));
            }
        }

        return best;
    }

    /// <summary>
    /// False means a failed throw as well as an unknown item; only the failed throw counts as a try
    /// and raises failCount.
    /// </summary>
    public bool TryLevelUp(int key)
    {
        if (Play(key) is not { } play)
        {
            return false;
        }

        DataHandler.AddPlayRecord(Conditions.Try, 1);
        // Next gives 0 to RateMax - 1, so a rate of 0 can't succeed and one of RateMax can't fail.
        if (Time.Random.Next(dConst.RateMax) < GearRules.Rate(Kind, play.level, play.failCount))
        {
            return SetLevel(key, play.level + 1, 0);
        }

        play.failCount++;
        Save();
        DataHandler.AddPlayRecord(Conditions.Fail, 1);
        return false;
    }

    public bool SetLevel(int key, int level, int failCount)
    {
        if (Play(key) is not { } play)
        {
            return false;
        }

        play.level = level;
        play.failCount = failCount;
        Save();
        if (key == Worn && Row(key) != null)
        {
            PushStats(key, level);
        }

        return true;
    }

    public bool Compose(int key, int nextKey)
    {
        var price = Math.Max(1, Kind.ComposePrice);
        if (Play(key) is not { } play || Play(nextKey) is not { } next || play.count < price)
        {
            return false;
        }

        // The checks come first, so a refusal changes nothing. With a price of 5, 7 spares leave
        // 2.
        SetCount(play, play.count - price);
        AddCopy(next);
        FindBest();
        Save();
        return true;
    }

    /// <summary>Puts an item, and the one that it was made into, back to what is known of them.</summary>
    public bool SetComposed(int key, int count, int nextKey, bool nextHave, int nextCount)
    {
        if (Play(key) is not { } play || Play(nextKey) is not { } next)
        {
            return false;
        }

        SetCount(play, count);
        next.have = nextHave;
        SetCount(next, nextCount);
        FindBest();
        Save();
        return true;
    }

    public void Uncompose(int key, int nextKey, int times)
    {
        if (Play(key) is not { } play || Play(nextKey) is not { } next)
        {
            return;
        }

        // An owned item is one copy beyond its spares. Owned with 2 spares, less 1: left is 2, so
        // it stays owned with 1 spare; less 3 leaves 0, and it is no longer owned.
        var left = (next.have ? next.count + 1 : 0) - times;
        next.have = left > 0;
        SetCount(next, Math.Max(0, left - 1));
        SetCount(play, play.count + times * Math.Max(1, Kind.ComposePrice));
        FindBest();
        Save();
    }

    public void SetAllComposed(dHaveCount[]? items)
    {
        if (items == null || Plays == null)
        {
            return;
        }

        foreach (var item in items)
        {
            if (Play(item.id) is not { } play)
            {
                continue;
            }

            play.have = item.have;
            SetCount(play, item.count);
        }

        FindBest();
        Save();
    }

    /// <summary>Adds gained items, one for each entry.</summary>
    public void Gain(int[] keys)
    {
        foreach (var key in keys)
        {
            if (Play(key) is { } play)
            {
                AddCopy(play);
            }
        }

        var isBest = FindBest();
        // A badge already lit stays lit when this gain brings nothing better.
        HasNewBest |= isBest;
        Save();
        if (isBest)
        {
            SingleManager.Instance.SetUserData();
        }
    }

    public bool Wear(int key)
    {
        if (key >= 0 && !Has(key))
        {
            return false;
        }

        // Must come before Worn changes. If Worn and Shown are both 3, wearing 5 moves both; a
        // Shown of 7 differs from Worn and stays.
        if (Shown == Worn)
        {
            Shown = key;
        }

        Worn = key;
        DataHandler.SavePlayData();
        if (Row(key) != null)
        {
            PushStats(key, LevelOr(key, 0));
        }

        News.Tell(Topic);
        DataHandler.AddPlayRecord(Conditions.Wear, 1);
        return true;
    }

    public bool Show(int key)
    {
        if (key >= 0 && !Has(key))
        {
            return false;
        }

        Shown = key;
        DataHandler.SavePlayData();
        News.Tell(Topic);
        DataHandler.AddPlayRecord(Conditions.Show, 1);
        return true;
    }

    public void Save()
    {
        SaveFile();
        News.Tell(Topic);
    }

    protected abstract void SaveFile();

    /// <summary>Hands what the worn item gives at a level to the buff manager.</summary>
    protected abstract void PushStats(int key, int level);

    /// <summary>
    /// Level 0 for an item at level 12 gives 12; without a record it gives 1.
    /// </summary>
    protected int LevelOr(int key, int level) => level < 1 ? Play(key)?.level ?? 1 : level;

    void AddCopy(TPlay play)
    {
        // A local takes the new count, because SetCount still needs the old one in play.count to
        // work out the difference.
        var count = play.count;
        GearRules.AddCopies(ref play.have, ref count, 1);
        SetCount(play, count);
    }

    /// <summary>The best is the last one owned in the table. True when it is better than before.</summary>
    bool FindBest()
    {
        var before = BestIndex;
        // FindLastIndex gives -1 when nothing is owned, which becomes 0, the same as owning only
        // the first row.
        BestIndex = Math.Max(0, Array.FindLastIndex(Rows, row => Has(row.id)));
        return BestIndex > before;
    }

    /// <summary>Every change of a count goes through here, so that the compositions never need a recount.</summary>
    void SetCount(TPlay play, int count)
    {
        // Moves the total by this item's share alone, so the total must have been right before.
        Compositions += GearRules.Compositions(Kind, count) - GearRules.Compositions(Kind, play.count);
        play.count = count;
    }
}

/// <summary>The conditions that a family's changes are recorded under.</summary>
internal readonly record struct GearConditions(eCondition Try, eCondition Fail, eCondition Wear, eCondition Show);
