namespace SpiltInk;

/// <summary>The tabs. Muscles and awakening open in later areas.</summary>
public partial class ReinforceUIManager
{
    /// <summary>What marks the chosen tab.</summary>
    [Scene] readonly SceneObject[] goChoiceReinforcePanel = [];

    /// <summary>Marks of muscles and awakening: closed, and newly open.</summary>
    [Scene] readonly SceneObject[] goLockReinforcePanel = [];
    [Scene] readonly SceneObject[] goLockOffReinforcePanel = [];

    [Scene] readonly SceneObject goReinforcePanel = null!;
    [Scene] readonly SceneObject goMuscleReinforcePanel = null!;
    [Scene] readonly SceneObject goAwakenPanel = null!;

    static bool IsMuscleReached => DataHandler.IsOpenAwakeMuscleRein();

    static bool IsAwakeReached => DataHandler.IsEnterAreaStage(DataHandler.Const.awakeOpenArea, DataHandler.Const.awakeOpenStage);

    public void OpenReinforceUI()
    {
        SetReinforceItem();
        ShowTab(goReinforcePanel, 0);
        SetLocks();
    }

    public void OpenMuscleReinforceUI()
    {
        if (MayOpen(IsMuscleReached))
        {
            ShowTab(goMuscleReinforcePanel, 1);
            goLockOffReinforcePanel[0].SetActive(false);
            TutorialManager.Instance.StartMuscleReinTuto();
        }
    }

    public void OpenAwakenUI()
    {
        if (MayOpen(IsAwakeReached))
        {
            ShowTab(goAwakenPanel, 2);
            goLockOffReinforcePanel[1].SetActive(false);
            TutorialManager.Instance.StartAwakeTuto();
        }
    }

    public void SetLocks()
    {
        LockMuscleReinforceUI();
        LockAwakenUI();
    }

    public void LockMuscleReinforceUI() => SetLock(0, IsMuscleReached, Global.SAVE_TutoMuscleRein);

    public void LockAwakenUI() => SetLock(1, IsAwakeReached, Global.SAVE_TutoAwake);

    /// <summary>An open tab is marked as new until its tutorial was seen.</summary>
    void SetLock(int mark, bool isOpen, string tutorial)
    {
        goLockReinforcePanel[mark].SetActive(!isOpen);
        goLockOffReinforcePanel[mark].SetActive(isOpen && !Storage.Saves.Get(tutorial, false));
    }

    static bool MayOpen(bool isReached)
    {
        if (!isReached)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("rein_muscleawakelock"));
        }
        return isReached;
    }

    void ShowTab(SceneObject panel, int tab)
    {
        foreach (var other in new[] { goReinforcePanel, goMuscleReinforcePanel, goAwakenPanel })
        {
            other.SetActive(other == panel);
        }
        goChoiceReinforcePanel.ShowOnly(tab);
        UpdateTabs();
    }
}
