namespace SpiltInk;

/// <summary>Story cartoons of the map themes and of the areas they belong to.</summary>
public static partial class DataHandler
{
    /// <summary>Sorts the cartoons by theme; the themes of the areas must be known.</summary>
    public static void LoadCartoon(dCartoon[]? datas)
    {
        foreach (var row in datas ?? [])
        {
            if (row.theme < 0)
            {
                continue;
            }

            var cartoons = GetOrAdd(Cartoons, row.theme, []);
            var area = GetAreaByThemeNum(row.theme, row.num);
            if (area > 0)
            {
                CartoonAreaIndex[area] = cartoons.Count;
            }

            cartoons.Add(row);
        }
    }

    public static int GetCartoonCount(int itheme) => Cartoons.GetValueOrDefault(itheme)?.Count ?? 0;

    public static dCartoon? GetCartoonByThemeIndex(int itheme, int index) =>
        index >= 0 && index < GetCartoonCount(itheme) ? Cartoons[itheme][index] : null;

    public static dCartoon? GetCartoonByThemeNum(int itheme, int inum) =>
        Cartoons.GetValueOrDefault(itheme)?.Find(row => row.num == inum);

    public static dCartoon? GetCartoonByArea(int iarea) =>
        CartoonAreaIndex.TryGetValue(iarea, out var index) ? GetCartoonByThemeIndex(GetThemeArea(iarea).theme, index) : null;
}
