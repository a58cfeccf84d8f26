namespace XemDataFormat;

/// <summary>What the tower and the six fixed dungeons have in common: name, entry rules, where they open and their background.</summary>
public abstract class DungeonHeader
{
    public string name = "";
    public int joinMax;
    public int joinFree;
    public int joinIncTicket;
    public int openArea;
    public int openPeerage;
    public int bgId;

    /// <summary>How many difficulties there are.</summary>
    public abstract int Levels { get; }
}
