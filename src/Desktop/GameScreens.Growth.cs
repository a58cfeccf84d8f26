using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Muscles, awakenings and relics.</summary>
static partial class GameScreens
{
    static ReinforceUIManager Training => ReinforceUIManager.Instance;

    static IEnumerable<GameScreen> Growth() =>
    [
        new("muscles", Ground.FarRoad, 2, () => OpenTraining(Training.OpenMuscleReinforceUI)),
        new("muscles-first", Ground.FarRoad, 2, () => OpenTraining(OpenWithoutProtein)),
        new("awakening", Ground.FarRoad, 2, () => OpenTraining(OpenAwakenings)),
        new("awakened", Ground.FarRoad, 2.8f, () => OpenTraining(Awaken)),
        new("relic-shelf", Ground.FarRoad, 2, () => Main.RelicOnOff(true)),
        new("relic-break", Ground.FarRoad, 2, BreakRelic),
        new("relic-broken", Ground.FarRoad, 1.7f, TakeStones),
    ];

    static void OpenTraining(Action tab)
    {
        Main.ReinforceOnOff(true);
        tab();
    }

    static void OpenWithoutProtein()
    {
        DataHandler.SetProtein(0, 0);
        Training.OpenMuscleReinforceUI();
    }

    /// <summary>One is reached, one can be taken, one waits for muscles, and two for their areas.</summary>
    static void OpenAwakenings()
    {
        const int Trained = 50;
        DataHandler.PlayData.clearArea = DataHandler.GetAwakenByIndex(2)!.openArea;
        foreach (var row in DataHandler.Muscles)
        {
            DataHandler.LevelUpMuscle(row.id, Trained);
        }
        Training.OpenAwakenUI();
    }

    static void Awaken()
    {
        Training.OpenAwakenUI();
        Training.SetAwakenLevelUpResultPanel(DataHandler.PlayData.awake);
    }

    static void BreakRelic()
    {
        Main.RelicOnOff(true);
        RelicUIManager.Instance.OpenDecomposeRelic(DataHandler.Relics.MaxBy(row => DataHandler.GetRelicCount(row.id))!.id);
        PickTen();
    }

    /// <summary>Breaks the copies and looks at the stones on their way.</summary>
    static void TakeStones()
    {
        const float OpeningTime = 0.8f;
        BreakRelic();
        RelicUIManager.Instance.CallIn(OpeningTime, Scenes.Find<RelicDecompose>()!.Confirm);
    }

    /// <summary>Ten more in the window that asks how many.</summary>
    static void PickTen()
    {
        var picker = Scenes.Find<CountPicker>()!;
        picker.Hold(10);
        picker.Release();
    }
}
