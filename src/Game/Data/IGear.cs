namespace SpiltInk;

/// <summary>The weapons or the costumes, for whoever treats both alike. A level below 1 means the present one.</summary>
public interface IGear
{
    IReadOnlyList<GearRow> Table { get; }
    GearKind Kind { get; }

    /// <summary>Place in the table of the best item owned.</summary>
    int BestIndex { get; }

    /// <summary>Badge: a new best item has not been seen yet.</summary>
    bool HasNewBest { get; set; }

    /// <summary>Compositions that the spare copies of all items allow together.</summary>
    int Compositions { get; }

    /// <summary>The item that gives the stats.</summary>
    int Worn { get; }

    /// <summary>The item drawn on the hero.</summary>
    int Shown { get; }

    GearRow? Row(int key);

    GearPlaySub? Play(int key);

    bool Has(int key);

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    int Rate(int key);

    long Attack(int key, int level);

    /// <summary>What the item adds to the gold earned, in millionths.</summary>
    long GoldBonus(int key, int level);

    BigInteger Price1(int key, int level);

    int Price2(int key, int level);

    /// <summary>One try that may fail. The caller pays for it and minds the highest level.</summary>
    bool TryLevelUp(int key);

    /// <summary>Sets what the server answered, or what was before a request that failed.</summary>
    bool SetLevel(int key, int level, int failCount);

    /// <summary>Makes one copy of the next item from spare copies of this one.</summary>
    bool Compose(int key, int nextKey);

    /// <summary>Takes such compositions back.</summary>
    void Uncompose(int key, int nextKey, int times);

    /// <summary>Takes over what the server made of all spare copies.</summary>
    void SetAllComposed(dHaveCount[]? items);

    /// <summary>Puts an owned item on, or none; the look follows while it shows the item worn.</summary>
    bool Wear(int key);

    /// <summary>Chooses the owned item drawn on the hero, or none.</summary>
    bool Show(int key);
}
