namespace XemDataFormat;

/// <summary>A story cartoon of a map theme.</summary>
public class dCartoon
{
    public int theme;
    public int num;
    public string name = "";
    public int count;
}
