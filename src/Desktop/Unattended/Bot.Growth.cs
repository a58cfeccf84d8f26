/*
 * Spends upgrade materials through the game's screens when Grow finds something to raise. The
 * checks read cards and player data without opening anything, and the loops ask them again after
 * each hold, so what was just spent counts at once. Both routines close their screens at the end,
 * or Play would spend its next rounds on closing them.
 */
using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Muscles, awakenings and relics: spends protein, copies and relic stones.</summary>
sealed partial class Bot
{
    static ReinforceUIManager Training => ReinforceUIManager.Instance;

    static OstrelMuscleUIItem WeakestMuscle => Training.MuscleCards.MinBy(card => card.Level)!;

    /// <summary>
    /// The weakest card alone decides, by its own cap and its own cost in protein.
    /// </summary>
    static bool IsMuscleTrainable =>
        DataHandler.IsOpenAwakeMuscleRein() && WeakestMuscle is var card && card.Level < card.MaxLevel && DataHandler.Protein >= DataHandler.GetMuscleCost(card.Key, 0);

    static bool IsAwakeningReady => DataHandler.IsOpenAwakeMuscleRein() && Training.AwakenCards.Any(card => card.IsAvailable);

    /// <summary>The place of a relic with copies that can still be raised.</summary>
    static int? FindRelic() => DataHandler.IsOpenRelicBtn()
        ? Enumerable.Range(0, DataHandler.Relics.Length).Cast<int?>().FirstOrDefault(index => IsRaisable(DataHandler.Relics[index!.Value]))
        : null;

    static bool IsRaisable(dRelic row) =>
        DataHandler.GetRelicPlay(row.id) is { have: true } relic && relic.level < row.maxLv && relic.count >= DataHandler.Const.relicLevelUpPrice1;

    static IEnumerator Strengthen()
    {
        Main.ReinforceOnOff(true);
        if (!Main.IsReinforceOpen())
        {
            // Nothing opens while the stage changes.
            yield break;
        }
        Training.OpenMuscleReinforceUI();
        yield return new WaitForSeconds(OpeningTime);
        for (var holds = 0; holds < MostHolds && IsMuscleTrainable; holds++)
        {
            // Chosen anew for each hold, which keeps the levels close: of 7, 5 and 6 the second
            // card goes first.
            var card = WeakestMuscle;
            yield return Hold(card.PointDownMuscleReinforceBtn, card.PointUpMuscleReinforceBtn);
        }
        Training.OpenAwakenUI();
        // One awakening a visit; while another is ready, IsAwakeningReady leads Grow back here.
        if (Training.AwakenCards.FirstOrDefault(card => card.IsAvailable) is { } next)
        {
            next.PointClickAwakenOnBtn();
            yield return new WaitForSeconds(RevealTime);
        }
        yield return CloseAll();
    }

    /// <summary>One relic after another. Stones make the levels certain as long as there are any.</summary>
    static IEnumerator RaiseRelics()
    {
        Main.RelicOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        // Place 0 is a relic too, so only null means none. One that is still raisable after its
        // holds is found again: this counts passes, not different relics.
        for (var relics = 0; relics < MostHolds && FindRelic() is { } index && Scenes.Find<RecycleRelicListViewController>() is { } list; relics++)
        {
            list.Show(index);
            yield return new WaitForSeconds(OpeningTime);
            var row = DataHandler.Relics[index];
            if (Cards<RelicUIItem>().FirstOrDefault(card => card.Key == row.id) is not { } card)
            {
                // Without its card on screen, the next pass would find the same place again.
                break;
            }
            for (var holds = 0; holds < MostHolds && IsRaisable(row); holds++)
            {
                // Decided before each hold, so he changes to the plain button once the stones no
                // longer cover the price.
                yield return Hold(DataHandler.RelicStone >= DataHandler.GetRelicLvUpPrice3(row.id, 0) ? card.PointDownRelicRein2Btn : card.PointDownRelicReinBtn, card.Release);
            }
        }
        yield return CloseAll();
    }
}
