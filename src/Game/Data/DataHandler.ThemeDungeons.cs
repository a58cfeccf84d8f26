namespace SpiltInk;

/// <summary>Theme dungeons, and the player's records of them.</summary>
public static partial class DataHandler
{
    public static void LoadThemeDg(dThemeDg[]? datas, cThemeDgPlay[]? playdatas)
    {
        ThemeDgs = datas ?? [];
        ThemeDgPlays = playdatas ?? [];
        News.Tell(Topic.Themes);
    }

    public static void UpdateThemeDgPlay(cThemeDgPlay playdata)
    {
        var index = Array.FindIndex(ThemeDgPlays, play => play.dungeonId == playdata.dungeonId);
        if (index >= 0)
        {
            ThemeDgPlays[index] = playdata;
            News.Tell(Topic.Themes);
        }
    }

    public static dThemeDg[] GetThemeDgs() => ThemeDgs;

    public static dThemeDg? GetThemeDg(int key) => Array.Find(ThemeDgs, row => row.id == key);

    public static dThemeDg? GetThemeDgByIndex(int index) => ThemeDgs.At(index);

    public static cThemeDgPlay? GetThemeDgPlay(int key) => Array.Find(ThemeDgPlays, play => play.dungeonId == key);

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
