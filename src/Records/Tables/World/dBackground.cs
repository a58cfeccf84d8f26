namespace XemDataFormat;

/// <summary>A background's art.</summary>
public class dBackground
{
    static readonly string[] ModePaths =
        ["pisa1", "pisa2", "golddg", "diadg", "equipdg", "souldg", "proteindg", "relicdg"];

    public int id;
    public string name = "";
    public string path = "";

    public static dBackground[] LocalDatas()
    {
        const int areas = 13;
        return [.. Enumerable.Range(0, areas + ModePaths.Length).Select(i => new dBackground
        {
            id = IdPreset.Bg + i + 1,
            name = $"area{i + 1:000}",
            path = i < areas ? $"area{i + 1:000}" : ModePaths[i - areas],
        })];
    }
}
