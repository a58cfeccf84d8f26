namespace XemDataFormat;

/// <summary>A monster's name and art.</summary>
public class dMonster : SerializationBase
{
    public int id;
    public string name = "";
    public string path = "";

    public static dMonster[] LocalDatas() =>
        [.. Enumerable.Range(1, 15).Select(n => new dMonster
        {
            id = IdPreset.Monster + n,
            name = $"m{n:000}_name",
            path = $"m{n:000}",
        })];
}
