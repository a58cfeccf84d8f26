namespace SpiltInk;

/// <summary>Relics, each of which adds its effect while it is owned. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    const long NeutralEffect = 1000000;

    public static void LoadRelic(dRelic[]? datas) => Relics = datas ?? [];

    public static dRelic[] GetRelics() => Relics;

    public static dRelic? GetRelicByIndex(int index) => Relics.At(index);

    public static dRelic? GetRelic(int key) => Relics.Of(RelicIds, key);

    public static string? GetRelicPath(int key) => GetRelic(key)?.path;

    public static cRelicPlaySub? GetRelicPlay(int key) => RelicPlay?.datas.GetValueOrDefault(key);

    public static int GetRelicGrade(int key) => GetRelic(key)?.group ?? 1;

    public static int GetRelicMaxLevel(int key) => GetRelic(key)?.maxLv ?? 1;

    public static int GetRelicLevel(int key) => GetRelicPlay(key)?.level ?? 0;

    public static int GetRelicCount(int key) => GetRelicPlay(key)?.count ?? 0;

    public static bool GetRelicHave(int key) => GetRelicPlay(key) is { have: true };

    /// <summary>The levels of all owned relics together.</summary>
    public static int GetRelicLevelSum()
    {
        var sum = 0;
        foreach (var play in RelicPlay.datas.Values)
        {
            sum += play.have ? play.level : 0;
        }

        return sum;
    }

    public static long GetRelicEffect(int key, int ilevel) =>
        GetRelic(key) is { } row && GetRelicPlay(key) is { have: true } play
            ? RelicRules.Effect(row, ilevel < 1 ? play.level : ilevel)
            : NeutralEffect;

    /// <summary>Chance of the next level-up, in millionths.</summary>
    public static int GetRelicLvUpRate(int key) =>
        GetRelicPlay(key) is { } play ? GearRules.Rate(GearKind.Relic(Const), play.level, play.failCount) : 0;

    /// <summary>Relic stones that raise the relic from the level.</summary>
    public static int GetRelicLvUpPrice3(int key, int ilevel) =>
        GetRelic(key) is { } row && GetRelicPlay(key) is { } play
            ? RelicRules.StonePrice(Const, row, ilevel < 1 ? play.level : ilevel)
            : Const.relicLevelUpPrice3Max;

    /// <summary>One try that may fail, paid with copies. The caller minds that there are enough and the highest level.</summary>
    public static bool LevelUpRelic1(int key)
    {
        if (GetRelicPlay(key) is not { } play)
        {
            return false;
        }

        AddPlayRecord(eCondition.RelicReinTry, 1);
        var count = play.count - Const.relicLevelUpPrice1;
        if (Time.Random.Next(dConst.RateMax) < GetRelicLvUpRate(key))
        {
            return LevelUpRelic(key, play.level + 1, 0, count);
        }

        play.count = count;
        play.failCount++;
        SaveRelicPlay();
        AddPlayRecord(eCondition.RelicReinFail, 1);
        return false;
    }

    /// <summary>Sets the values that the server gave, or those from before a failed request.</summary>
    public static bool LevelUpRelic(int key, int level, int failcount, int count)
    {
        if (GetRelicPlay(key) is not { } play)
        {
            return false;
        }

        play.level = level;
        play.failCount = failcount;
        play.count = count;
        SaveRelicPlay();
        PushRelicEffect(key);
        return true;
    }

    /// <summary>Adds gained relics, one for each entry.</summary>
    public static void AddRelic(int[] keys)
    {
        bRelicNew = true;
        foreach (var key in keys)
        {
            if (GetRelicPlay(key) is not { } play)
            {
                continue;
            }

            var isNew = !play.have;
            GearRules.AddCopies(ref play.have, ref play.count, 1);
            if (isNew)
            {
                PushRelicEffect(key);
            }
        }

        SaveRelicPlay();
    }

    /// <summary>Takes over how many copies the server left.</summary>
    public static bool DecomposeRelic(int key, int count)
    {
        if (GetRelicPlay(key) is not { } play || play.count < count)
        {
            return false;
        }

        play.count = count;
        SaveRelicPlay();
        return true;
    }

    public static void SaveRelicPlay()
    {
        RelicPlay?.Save();
        News.Tell(Topic.Relics);
    }

    static void PushRelicEffect(int key)
    {
        if (GetRelic(key) is { } row)
        {
            BuffManager.Instance.SetRelicBuff(key, row.abilityId, GetRelicEffect(key, 0));
        }
    }
}
