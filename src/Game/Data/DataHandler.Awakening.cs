namespace SpiltInk;

/// <summary>Awakening, the hero's steps beyond his muscles.</summary>
public static partial class DataHandler
{
    const int UnreachableMuscles = 9999;
    const int UnreachableArea = 99;

    public static void LoadAwaken(dAwaken[]? datas)
    {
        Awakens = datas ?? Awakens;
        IndexRows(Awakens, AwakenIds, row => row.id);
    }

    public static dAwaken[] GetAwankens() => Awakens;

    /// <summary>The row at a place, or the first one.</summary>
    public static dAwaken? GetAwakenByIndex(int index) => Awakens.At(index) ?? Awakens.At(0);

    public static dAwaken? GetAwanken(int key) => Awakens.Of(AwakenIds, key);

    /// <summary>Place of the awakening in the table, from 1.</summary>
    public static int GetAwakenIndex(int key) => AwakenIds.TryGetValue(key, out var index) ? index + 1 : 1;

    public static dAwaken? GetNextAwaken(int key) => AwakenIds.TryGetValue(key, out var index) ? Awakens.At(index + 1) : null;

    public static string? GetAwakenName(int key) => GetAwanken(key)?.name;

    /// <summary>Muscle levels that the awakening asks for in all.</summary>
    public static int GetAwankenWantMuscleValue(int key) => GetAwanken(key)?.muscleValue ?? UnreachableMuscles;

    public static eEffectType GetAwankenAbilityType(int key) => GetAwanken(key)?.abilityId ?? eEffectType.AtkBuff;

    public static BigInteger GetAwankenAbilityValue(int key) => GetAwanken(key)?.abilityValue ?? NeutralEffect;

    public static int GetAwankenOpenArea(int key) => GetAwanken(key)?.openArea ?? UnreachableArea;

    /// <summary>The highest awakening reached.</summary>
    public static int GetAwakeMaxAwaken() => PlayData.awake;

    public static void SetAwaken(int awaken)
    {
        var isNew = awaken != PlayData.awake;
        PlayData.awake = awaken;
        SavePlayData();
        if (isNew)
        {
            SingleManager.Instance.SetUserData();
            SetPeerageBuff();
        }
    }
}
