namespace SpiltInk;

/// <summary>The cover that keeps taps and the back key away while something must not be disturbed. Holds are counted.</summary>
public class CoverCamera : Singleton<CoverCamera>
{
    /// <summary>Most answers come sooner: a mark for each of them would only flicker.</summary>
    const float SilentWait = 0.8f;

    [Scene(Optional = true)] readonly SceneObject? goCover = null;
    [Scene(Optional = true)] readonly Spinner? spinner = null;

    int CoverCnt;

    /// <summary>Holds for which the player waits, and how long he has.</summary>
    int waits;
    float waited;

    /// <summary>The cover; its first use makes one that outlives scenes.</summary>
    public static new CoverCamera Instance => Present ?? LastingScreen.Make<CoverCamera>();

    public static void Init() => _ = Instance;

    public static void CoverHold() => Instance.SetHolds(Instance.CoverCnt + 1);

    public static void CoverRelease() => Instance.SetHolds(Instance.CoverCnt - 1);

    public static void CoverReset()
    {
        Instance.SetHolds(0);
        Instance.SetWaits(0);
    }

    /// <summary>Holds the cover while the player waits for an answer; if it takes long, he sees that something goes on.</summary>
    public static void HoldForAnswer()
    {
        CoverHold();
        Instance.SetWaits(Instance.waits + 1);
    }

    public static void ReleaseForAnswer()
    {
        CoverRelease();
        Instance.SetWaits(Instance.waits - 1);
    }

    public static bool IsCoverOn() => Instance.CoverCnt > 0;

    protected override void EveryFrame()
    {
        if (waits > 0 && (waited += Time.UnscaledDelta) >= SilentWait)
        {
            spinner?.SpinnerOn();
        }
    }

    void SetWaits(int count)
    {
        waits = Math.Max(0, count);
        if (waits == 0)
        {
            waited = 0;
            spinner?.SpinnerOff();
        }
    }

    void SetHolds(int count)
    {
        CoverCnt = Math.Max(0, count);
        goCover?.SetActive(CoverCnt > 0);
    }
}
