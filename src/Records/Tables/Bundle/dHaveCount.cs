namespace XemDataFormat;

/// <summary>What the player holds of one weapon or costume after composing everything.</summary>
public class dHaveCount
{
    public int id;
    public bool have;
    public int count;
}
