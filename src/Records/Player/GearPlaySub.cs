namespace XemDataFormat;

/// <summary>What the player holds of one weapon, costume or relic.</summary>
public abstract class GearPlaySub
{
    /// <summary>The item is owned.</summary>
    public bool have;

    /// <summary>Spare copies, beyond the one owned.</summary>
    public int count;
    public int level = 1;

    /// <summary>Failed reinforcements since the last success, which raise the next one's rate.</summary>
    public int failCount;

    protected GearPlaySub()
    {
    }

    protected GearPlaySub(bool have, int count, int level)
    {
        this.have = have;
        this.count = count;
        this.level = level;
    }
}
