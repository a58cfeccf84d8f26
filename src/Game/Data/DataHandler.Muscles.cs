namespace SpiltInk;

/// <summary>Muscles. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    const int UnknownMuscleCost = 99999999;

    public static void LoadMuscle(dMuscle[]? muscledatas) => Muscles = muscledatas ?? [];

    public static dMuscle[] GetMuscles() => Muscles;

    public static dMuscle? GetMuscleByIndex(int index) => Muscles.At(index);

    public static dMuscle? GetMuscle(int key) => Muscles.Of(MuscleIds, key);

    public static string? GetMuscleName(int key) => GetMuscle(key)?.name;

    public static string? GetMusclePath(int key) => GetMuscle(key)?.path;

    public static cMusclePlaySub? GetMusclePlay(int key) => MusclePlay?.datas.GetValueOrDefault(key);

    public static int GetMuscleReinLevel(int key) => GetMusclePlay(key)?.level ?? 1;

    public static long GetMuscleValue(int key, int ilevel) =>
        GetMuscle(key) is { } row ? MuscleRules.Value(row, MuscleLevelOr(key, ilevel)) : 0;

    /// <summary>Protein that raises the muscle from the level.</summary>
    public static int GetMuscleCost(int key, int ilevel) =>
        GetMuscle(key) is { } row ? MuscleRules.Price(row, MuscleLevelOr(key, ilevel)) : UnknownMuscleCost;

    public static int GetAllMuscleLevel()
    {
        var sum = 0;
        foreach (var row in Muscles)
        {
            sum += GetMusclePlay(row.id)?.level ?? 0;
        }

        return sum;
    }

    /// <summary>One press on the device, which the hero feels at once. The caller pays and minds the highest level.</summary>
    public static bool LevelUpMuscle(int key)
    {
        if (GetMusclePlay(key) is not { } play)
        {
            return false;
        }

        LevelUpMuscle(key, play.level + 1);
        return true;
    }

    /// <summary>Sets the level that the server gave, or the one from before a failed request.</summary>
    public static void LevelUpMuscle(int key, int level)
    {
        if (GetMusclePlay(key) is { } play)
        {
            play.level = level;
            SaveMusclePlay();
            PushMuscleValue(key);
        }
    }

    /// <summary>Mends the muscle records and, once muscles are open, hands every value to the buff manager.</summary>
    public static void SetOpenMuscleReinforceBuff()
    {
        var isOpen = IsEnterAreaStage(Const.muscleOpenArea, Const.muscleOpenStage);
        IndexRows(Muscles, MuscleIds, row => row.id);
        foreach (var row in Muscles)
        {
            var play = GetOrAdd(MusclePlay.datas, row.id, new cMusclePlaySub(row.id));
            play.level = Within(play.level, row.maxLv);
            if (isOpen)
            {
                PushMuscleValue(row.id);
            }
        }

        SaveMusclePlay();
    }

    public static void SaveMusclePlay()
    {
        MusclePlay?.Save();
        News.Tell(Topic.Muscles);
    }

    static void PushMuscleValue(int key)
    {
        if (GetMuscle(key) is { } row)
        {
            BuffManager.Instance.SetMuscleReinforceBuffValue(key, row.abilityId, GetMuscleValue(key, 0));
        }
    }

    static int MuscleLevelOr(int key, int level) => level < 1 ? GetMuscleReinLevel(key) : level;
}
