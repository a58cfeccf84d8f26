namespace SpiltInk;

/// <summary>
/// Everything that weapons and costumes do alike. The hub holds the state, and each of the two families says where;
/// the formulas are those of <see cref="GearRules"/>. A level below 1 means the present one.
/// </summary>
internal abstract class GearFamily<TRow, TPlay>
    where TRow : GearRow
    where TPlay : GearPlaySub
{
    public const long NeutralFactor = 1000000;
    const long UnknownPrice1 = 999999999999;
    const int UnknownPrice2 = 99999;

    readonly LevelPrices<TRow> prices;

    protected GearFamily() => prices = new((row, level) => GearRules.Price1(row, Kind, level));

    protected abstract TRow[] Rows { get; }
    protected abstract Dictionary<int, int> Ids { get; }
    protected abstract Dictionary<int, TPlay>? Plays { get; }
    protected abstract GearKind Kind { get; }

    /// <summary>Place in the table of the best item owned.</summary>
    protected abstract int BestIndex { get; set; }

    /// <summary>Badge: a new best item has not been seen yet.</summary>
    protected abstract bool HasNewBest { get; set; }

    /// <summary>Compositions that the spare copies of all items allow together.</summary>
    protected abstract int Compositions { get; set; }

    /// <summary>The item that gives the stats.</summary>
    protected abstract int Worn { get; set; }

    /// <summary>The item drawn on the hero.</summary>
    protected abstract int Shown { get; set; }
    protected abstract GearConditions Conditions { get; }

    public TRow? Row(int key) => Rows.Of(Ids, key);

    public TPlay? Play(int key) => Plays?.GetValueOrDefault(key);

    public bool Has(int key) => Play(key) is { have: true };

    public int BestId => Rows.At(BestIndex)?.id ?? IdPreset.None;

    public string? WornPath => Has(Worn) ? Row(Worn)?.path : null;

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    public int Rate(int key) => Play(key) is { } play ? GearRules.Rate(Kind, play.level, play.failCount) : 0;

    public long Attack(int key, int level) =>
        Row(key) is { } row ? GearRules.Attack(row, Kind, LevelOr(key, level)) : NeutralFactor;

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
            if (Play(row.id) is { have: true } play)
            {
                best = Math.Max(best, GearRules.Attack(row, Kind, play.level));
            }
        }

        return best;
    }

    /// <summary>One try that may fail. The caller pays for it and minds the highest level.</summary>
    public bool TryLevelUp(int key)
    {
        if (Play(key) is not { } play)
        {
            return false;
        }

        DataHandler.AddPlayRecord(Conditions.Try, 1);
        if (Time.Random.Next(dConst.RateMax) < GearRules.Rate(Kind, play.level, play.failCount))
        {
            return SetLevel(key, play.level + 1, 0);
        }

        play.failCount++;
        Save();
        DataHandler.AddPlayRecord(Conditions.Fail, 1);
        return false;
    }

    /// <summary>Sets what the server answered, or what was before a request that failed.</summary>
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

    /// <summary>Makes one copy of the next item from spare copies of this one.</summary>
    public bool Compose(int key, int nextKey)
    {
        var price = Math.Max(1, Kind.ComposePrice);
        if (Play(key) is not { } play || Play(nextKey) is not { } next || play.count < price)
        {
            return false;
        }

        SetCount(play, play.count - price);
        AddCopy(next);
        Save();
        return true;
    }

    /// <summary>Sets both items of a composition to known values.</summary>
    public void SetComposed(int key, int count, int nextKey, bool nextHave, int nextCount)
    {
        if (Play(key) is { } play)
        {
            SetCount(play, count);
        }

        if (Play(nextKey) is { } next)
        {
            next.have = nextHave;
            SetCount(next, nextCount);
        }

        Save();
    }

    /// <summary>Takes over what the server made of all spare copies.</summary>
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
            if (play.have && Ids.TryGetValue(item.id, out var index))
            {
                BestIndex = Math.Max(BestIndex, index);
            }
        }

        Save();
    }

    /// <summary>Adds gained items, one for each entry.</summary>
    public void Gain(int[] keys)
    {
        var isBest = false;
        foreach (var key in keys)
        {
            if (Play(key) is { } play)
            {
                var isNew = !play.have;
                AddCopy(play);
                isBest |= isNew && RaiseBest(key);
            }
        }

        Save();
        if (isBest)
        {
            SingleManager.Instance.SetUserData();
        }
    }

    /// <summary>Puts an owned item on, or none; the look follows while it shows the item worn.</summary>
    public bool Wear(int key)
    {
        if (key >= 0 && !Has(key))
        {
            return false;
        }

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

        DataHandler.AddPlayRecord(Conditions.Wear, 1);
        return true;
    }

    /// <summary>Chooses the owned item drawn on the hero, or none.</summary>
    public bool Show(int key)
    {
        if (key >= 0 && !Has(key))
        {
            return false;
        }

        Shown = key;
        DataHandler.SavePlayData();
        DataHandler.AddPlayRecord(Conditions.Show, 1);
        return true;
    }

    public abstract void Save();

    /// <summary>Hands what the worn item gives at a level to the buff manager.</summary>
    protected abstract void PushStats(int key, int level);

    protected int LevelOr(int key, int level) => level < 1 ? Play(key)?.level ?? 1 : level;

    void AddCopy(TPlay play)
    {
        var count = play.count;
        GearRules.AddCopies(ref play.have, ref count, 1);
        SetCount(play, count);
    }

    /// <summary>While the badge is up, further new items leave the best one as it is.</summary>
    bool RaiseBest(int key)
    {
        if (HasNewBest || !Ids.TryGetValue(key, out var index) || !GearRules.IsBetter(Rows[index], Rows[BestIndex]))
        {
            return false;
        }

        BestIndex = index;
        HasNewBest = true;
        return true;
    }

    /// <summary>Every change of a count goes through here, so that the compositions never need a recount.</summary>
    void SetCount(TPlay play, int count)
    {
        Compositions += GearRules.Compositions(Kind, count) - GearRules.Compositions(Kind, play.count);
        play.count = count;
    }
}

/// <summary>The conditions that a family's changes are recorded under.</summary>
internal readonly record struct GearConditions(eCondition Try, eCondition Fail, eCondition Wear, eCondition Show);
