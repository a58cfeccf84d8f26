namespace SpiltInk;

/// <summary>Companions: their levels and soul stones. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    const int UnknownSouls = 99999999;

    public static void LoadComrade(dComrade[]? datas) => Comrades = datas ?? [];

    public static dComrade[] GetComrades() => Comrades;

    public static dComrade? GetComradeByIndex(int index) => Comrades.At(index);

    public static dComrade? GetComrade(int key) => Comrades.Of(ComradeIds, key);

    public static string? GetComradePath(int key) => GetComrade(key)?.path;

    public static int GetComradeGrade(int key) => GetComrade(key)?.grade ?? 1;

    public static cComradePlaySub? GetComradePlay(int key) => ComradePlay?.datas.GetValueOrDefault(key);

    public static bool GetComradeHave(int key) => GetComradePlay(key) is { have: true };

    public static int GetComradeLevel(int key) => GetComradePlay(key)?.level ?? 0;

    public static int GetComradeCurExp(int key) => GetComradePlay(key)?.curExp ?? 0;

    public static int GetComradeTotalLevel() => ComradeTotalLevel;

    public static void SaveComradePlay()
    {
        ComradePlay?.Save();
        News.Tell(Topic.Companions);
    }

    /// <summary>Soul stones that a level needs in all.</summary>
    public static int GetComradeTotalExp(int key, int level) =>
        GetComrade(key) is { } row ? ComradeRules.Need(row, level) : UnknownSouls;

    /// <summary>Soul stones that one press puts in.</summary>
    public static int GetComradeTotalPutSoul(int key, int level) =>
        GetComrade(key) is { } row ? ComradeRules.Press(row, level, GetComradeCurExp(key)) : UnknownSouls;

    public static int GetSellSoul(int key, int sellcount) => sellcount * (GetComrade(key)?.decomposeSoul ?? 0);

    /// <summary>One press on the device: what was left over and the state after it; none when refused. The caller pays.</summary>
    public static (int rest, int level, int curExp)? LevelUpComrade(int key, int souluse)
    {
        if (GetComrade(key) is not { } row || GetComradePlay(key) is not { have: true } play || play.level >= row.maxLv)
        {
            return null;
        }

        var (level, curExp, rest) = ComradeRules.PutIn(row, play.level, play.curExp, souluse);
        LevelUpComrade(key, level, curExp);
        AddPlayRecord(eCondition.ComradeReinTry, 1);
        return (rest, level, curExp);
    }

    /// <summary>Sets the level and progress that the server gave, or those from before a failed request.</summary>
    public static bool LevelUpComrade(int key, int level, int curexp)
    {
        if (GetComradePlay(key) is not { have: true } play)
        {
            return false;
        }

        ComradeTotalLevel += level - play.level;
        play.level = level;
        play.curExp = curexp;
        SaveComradePlay();
        return true;
    }

    /// <summary>Adds gained companions, one for each entry; further copies become soul stones.</summary>
    public static void AddComrade(int[] keys)
    {
        long souls = 0;
        foreach (var key in keys)
        {
            if (GetComrade(key) is not { } row || GetComradePlay(key) is not { } play)
            {
                continue;
            }

            if (play.have)
            {
                souls += row.decomposeSoul;
                continue;
            }

            play.have = true;
            bComradeNew = true;
            ComradeTotalLevel += play.level;
        }

        if (souls > 0)
        {
            AddSoulStone(eGoodsGet.Comrade, souls, SoulStone + souls);
        }

        SaveComradePlay();
    }
}
