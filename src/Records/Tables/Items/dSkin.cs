namespace XemDataFormat;

/// <summary>A skin of the hero.</summary>
public class dSkin : SerializationBase
{
    public int id;
    public int nextId;
    public string path = "";
    public string name = "";
    public int sortOrder;

    public static dSkin[] LocalDatas() =>
        [.. Enumerable.Range(1, 10).Select(n => new dSkin
        {
            id = IdPreset.Skin + n,
            path = $"s{n:000}",
            name = $"s{n:000}",
            sortOrder = n - 1,
        })];
}
