namespace SpiltInk;

/// <summary>The cover that keeps taps and the back key away while something must not be disturbed. Holds are counted.</summary>
public class CoverCamera : Singleton<CoverCamera>
{
    [Scene(Optional = true)] readonly SceneObject? goCover = null;

    int CoverCnt;

    /// <summary>The cover; its first use makes one that outlives scenes.</summary>
    public static new CoverCamera Instance => Present ?? LastingScreen.Make<CoverCamera>();

    public static void Init() => _ = Instance;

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
