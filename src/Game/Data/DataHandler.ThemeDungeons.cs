namespace SpiltInk;

/// <summary>Theme dungeons. An id that isn't there answers with the first row: callers compare the id.</summary>
public static partial class DataHandler
{
    public static void LoadThemeDg(dThemeDg[]? datas, cThemeDgPlay[]? playdatas)
    {
        ThemeDgs = datas ?? [];
        ThemeDgPlays = playdatas ?? [];
    }

    public static void UpdateThemeDgPlay(cThemeDgPlay playdata)
    {
        var index = Array.FindIndex(ThemeDgPlays, play => play.dungeonId == playdata.dungeonId);
        if (index >= 0)
        {
            ThemeDgPlays[index] = playdata;
        }
    }

    public static dThemeDg[] GetThemeDgs() => ThemeDgs;

    public static dThemeDg? GetThemeDg(int key) => Array.Find(ThemeDgs, row => row.id == key) ?? ThemeDgs.At(0);

    public static dThemeDg? GetThemeDgByIndex(int index) => ThemeDgs.At(index);

    public static cThemeDgPlay? GetThemeDgPlay(int key) =>
        Array.Find(ThemeDgPlays, play => play.dungeonId == key) ?? ThemeDgPlays.At(0);

    public static cThemeDgPlay? GetThemeDgPlayByIndex(int index) => ThemeDgPlays.At(index);

    public static void SetThemeDgRewardGet(int key, int rewindex, bool bget)
    {
        var taken = Array.Find(ThemeDgPlays, play => play.dungeonId == key)?.rewardGet;
        if (taken != null && rewindex >= 0 && rewindex < taken.Length)
        {
            taken[rewindex] = bget;
        }
    }
}
