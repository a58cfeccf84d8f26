namespace XemDataFormat;

/// <summary>An area of the stage road with the chances of its wave sizes.</summary>
public class dArea : SerializationBase
{
    public int area;
    public int themeArea;
    public int bgId;
    public int[] counts = [];
    public int[] rates = [];

    public static dArea[] LocalDatas() => [.. Enumerable.Range(1, 10).Select(Local)];

    static dArea Local(int area)
    {
        var first = Math.Max(1, area - 5);
        int[] counts = [.. Enumerable.Range(first, Math.Min(area, 5) - first + 1)];
        var rate = (dConst.RateMax + counts.Length - 1) / counts.Length;
        return new dArea
        {
            area = area,
            themeArea = 1,
            counts = counts,
            rates = [.. counts.Select(_ => rate)],
        };
    }
}
