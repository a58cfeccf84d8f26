namespace SpiltInk;

/// <summary>Awakening, the hero's steps beyond his muscles.</summary>
public static partial class DataHandler
{
    public static dAwaken[] GetAwankens() => Awakens;

    public static dAwaken? GetAwakenByIndex(int index) => null;

    public static dAwaken? GetAwanken(int key) => null;

    /// <summary>Place of the awakening in the table, from 1.</summary>
    public static int GetAwakenIndex(int key) => 0;

    public static dAwaken? GetNextAwaken(int key) => null;

    public static string? GetAwakenName(int key) => null;

    public static int GetAwankenWantMuscleValue(int key) => 0;

    public static eEffectType GetAwankenAbilityType(int key) => default;

    public static BigInteger GetAwankenAbilityValue(int key) => 0;

    public static int GetAwankenOpenArea(int key) => 0;

    public static int GetAwakeMaxAwaken() => 0;

    public static void SetAwaken(int awaken)
    {
    }
}
