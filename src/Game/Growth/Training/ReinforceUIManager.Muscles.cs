namespace SpiltInk;

/// <summary>The levels of muscles, paid in protein, which the server keeps.</summary>
public partial class ReinforceUIManager
{
    [Scene] readonly OstrelMuscleUIItem[] muscleCards = [];

    /// <summary>Where protein comes from, until the player has had any.</summary>
    [Scene] readonly SceneObject goNoProtein = null!;

    /// <summary>The next awakening, which all muscles together lead to.</summary>
    [Scene] readonly SceneObject goNextAwaken = null!;
    [Scene] readonly MuscleBar barNextAwaken = null!;

    public PaidSteps<pMuscleReinData, pMuscleReinReturn> MuscleLevels { get; private set; } = null!;

    public IReadOnlyList<OstrelMuscleUIItem> MuscleCards => muscleCards;

    /// <summary>Sends a batch of levels; false when there was nothing left to raise.</summary>
    public bool LevelUpMuscle(OstrelMuscleUIItem item, pMuscleReinData reindata)
    {
        if (reindata.befLevel >= item.MaxLevel)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_maxlevel"));
            return false;
        }
        MuscleLevels.Send(reindata);
        return true;
    }

    public void UpdateMuscleReinforceItem()
    {
        if (!goMuscleReinforcePanel.ActiveInScene)
        {
            return;
        }
        foreach (var card in muscleCards)
        {
            card.RefreshCellView();
        }
        var next = DataHandler.GetAwanken(DataHandler.GetAwakeMaxAwaken() + 1);
        var hadProtein = DataHandler.Protein + DataHandler.ProteinUsed > 0;
        goNoProtein.SetActive(!hadProtein);
        goNextAwaken.SetActive(hadProtein && next != null);
        barNextAwaken.Show(next?.muscleValue ?? 0);
    }

    PaidSteps<pMuscleReinData, pMuscleReinReturn> MakeMuscleLevels() => new(UrlApi.MuscleRein)
    {
        TryJoin = static (earlier, later) =>
        {
            if ((later.id, later.befLevel) != (earlier.id, earlier.aftLevel))
            {
                return false;
            }
            (earlier.aftLevel, earlier.proteinUsed) = (later.aftLevel, earlier.proteinUsed + later.proteinUsed);
            return true;
        },
        TakeOver = ActionMuscleRein,
        Back = static levels =>
        {
            DataHandler.SetProtein(DataHandler.Protein + levels.proteinUsed, DataHandler.ProteinUsed - levels.proteinUsed);
            DataHandler.LevelUpMuscle(levels.id, DataHandler.GetMuscleReinLevel(levels.id) - (levels.aftLevel - levels.befLevel));
        },
    };

    static void ActionMuscleRein(pMuscleReinReturn result)
    {
        if (result.playCurrency is { } wallet)
        {
            DataHandler.SetGoods(wallet, true);
        }
        if (result.playMuscle is { } muscle)
        {
            DataHandler.LevelUpMuscle(muscle.muscleId, muscle.level);
        }
    }
}
