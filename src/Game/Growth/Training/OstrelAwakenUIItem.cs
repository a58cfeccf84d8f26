namespace SpiltInk;

/// <summary>The row of one awakening: what it gives, and what it still takes.</summary>
public class OstrelAwakenUIItem : Component
{
    [Scene] readonly Text txtAwakenTitle = null!;
    [Scene] readonly Text txtAwakenValue = null!;
    [Scene] readonly Text txtUnlockNeed = null!;
    [Scene] readonly Image imgOstrel = null!;
    [Scene] readonly MuscleBar barMuscles = null!;

    /// <summary>Each state has its own part at the right: awakened, next, or muscles missing.</summary>
    [Scene] readonly SceneObject goAwakened = null!;
    [Scene] readonly SceneObject goAwakenBtn = null!;
    [Scene] readonly SceneObject goWaiting = null!;
    [Scene] readonly SceneObject goLockFrame = null!;
    [Scene] readonly SceneObject goLocked = null!;

    /// <summary>The light on the way from the awakening before to this one.</summary>
    [Scene(Optional = true)] readonly SceneObject? goWay = null;

    /// <summary>The awakening's row in its table.</summary>
    public int Index { get; set; }

    /// <summary>The awakening's id.</summary>
    public int Key => IdPreset.Awaken_Awaken1 + Index;

    public bool IsReached => DataHandler.GetAwakeMaxAwaken() >= Key;

    public bool IsLocked => DataHandler.GetClearArea() < DataHandler.GetAwankenOpenArea(Key) && DataHandler.GetArea() != DataHandler.GetAwankenOpenArea(Key);

    /// <summary>Nothing is missing for it, and it is the next one.</summary>
    public bool IsAvailable =>
        !IsLocked && DataHandler.GetAwakeMaxAwaken() + 1 == Key && DataHandler.GetAllMuscleLevel() >= DataHandler.GetAwankenWantMuscleValue(Key);

    public void PointClickAwakenOnBtn()
    {
        if (IsAvailable)
        {
            ReinforceUIManager.Instance.DoAwaken(this);
        }
    }

    public void RefreshCellView()
    {
        var isLocked = IsLocked && !IsReached;
        txtAwakenTitle.Value = LocalizationText.GetText(DataHandler.GetAwakenName(Key) ?? "");
        txtAwakenValue.Value = FormatString.GetAwakenMuscleEffectColor(Key);
        txtUnlockNeed.Value = isLocked ? FormatString.GetAwakenOpenColor(Key) : "";
        txtUnlockNeed.Object.SetActive(isLocked);
        imgOstrel.Color = isLocked ? ItemFace.HalfLight : Color.White;
        barMuscles.Object.SetActive(!isLocked);
        barMuscles.Show(DataHandler.GetAwankenWantMuscleValue(Key));
        goLockFrame.SetActive(isLocked);
        goLocked.SetActive(isLocked);
        goAwakened.SetActive(IsReached);
        goAwakenBtn.SetActive(IsAvailable);
        goWaiting.SetActive(!IsReached && !IsAvailable && !isLocked);
        goWay?.SetActive(IsReached);
    }

    protected override void Shown() => RefreshCellView();
}
