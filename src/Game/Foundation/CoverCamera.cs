namespace SpiltInk;

/// <summary>The cover that keeps taps and the back key away while something must not be disturbed. Holds are counted.</summary>
public class CoverCamera : Component
{
    static CoverCamera? instance;

    [Scene(Optional = true)] readonly SceneObject? goCover = null;

    int CoverCnt;

    public static CoverCamera Instance
    {
        get
        {
            Init();
            return instance!;
        }
    }

    public static bool IsNull()
    {
        if (!Exists(instance))
        {
            instance = Scenes.Find<CoverCamera>();
        }
        return instance == null;
    }

    public static void RemoveInstance() => instance = null;

    /// <summary>Finds the cover, or makes one that outlives scenes.</summary>
    public static void Init()
    {
        if (IsNull())
        {
            instance = LastingScreen.Make<CoverCamera>();
        }
    }

    public static void CoverHold() => Instance.SetHolds(Instance.CoverCnt + 1);

    public static void CoverRelease() => Instance.SetHolds(Instance.CoverCnt - 1);

    public static void CoverReset() => Instance.SetHolds(0);

    public static bool IsCoverOn() => Instance.CoverCnt > 0;

    void SetHolds(int count)
    {
        CoverCnt = Math.Max(0, count);
        goCover?.SetActive(CoverCnt > 0);
    }
}
