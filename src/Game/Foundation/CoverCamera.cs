namespace SpiltInk;

/// <summary>The cover that keeps taps and the back key away while something must not be disturbed. Holds are counted.</summary>
public class CoverCamera : Component
{
    public static CoverCamera Instance => null!;

    public static bool IsNull() => true;

    public static void RemoveInstance()
    {
    }

    /// <summary>Finds the cover, or makes one that outlives scenes.</summary>
    public static void Init()
    {
    }

    public static void CoverHold()
    {
    }

    public static void CoverRelease()
    {
    }

    public static void CoverReset()
    {
    }

    public static bool IsCoverOn() => false;
}
