using System.Collections;
using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Training: gold goes where it makes the most of itself, into the hero's moves or into his gear.</summary>
sealed partial class Bot
{
    /// <summary>No boss comes while he trains, so it has to be worth it.</summary>
    const int LevelsAtOnce = 6;

    /// <summary>Seconds of a plain blow and of a skill, with the pause after it.</summary>
    const double PlainTime = 0.55;
    const double SkillTime = 1.1;

    /// <summary>The place of the move that is opened or raised next; none while he saves up for something better.</summary>
    static int? FindMove()
    {
        if (!DataHandler.bSkillRein || !DataHandler.IsOpenReinforceBtn())
        {
            return null;
        }
        var locked = Array.FindIndex(DataHandler.Skills, row => !DataHandler.GetSkillUnlock(row.id) && DataHandler.GetSkillUnlockAvail(row.id) == eQuestRes.Attain);
        return locked >= 0 ? locked
            : BestMove() is var best && Worth(best) >= OpenGear().Select(requests => Worth(requests.Gear)).DefaultIfEmpty().Max() && DataHandler.Gold >= LevelsAtOnce * Price(best) ? best
            : null;
    }

    static int BestMove() => Enumerable.Range(0, DataHandler.Skills.Length).MaxBy(Worth);

    static BigInteger Price(int move) => DataHandler.GetCharSkillCost(DataHandler.Skills[move].id, DataHandler.GetReinLevel(DataHandler.Skills[move].id));

    /// <summary>What the next level adds to the damage of the same time, by the gold that it costs.</summary>
    static double Worth(int move)
    {
        var row = DataHandler.Skills[move];
        var level = DataHandler.GetReinLevel(row.id);
        return !DataHandler.GetSkillUnlock(row.id) || level >= row.maxLv ? 0
            : (move == 0 ? Gain((double)DataHandler.GetCharAtk(level), (double)DataHandler.GetCharAtk(level + 1)) : Gain(Blow(0), Blow(move))) / (double)Price(move);
    }

    static double Gain(double now, double next) => next / now - 1;

    /// <summary>Damage of an average blow by its time, with one more level in a move. The strongest skill tries its chance first.</summary>
    static double Blow(int raised)
    {
        var (left, damage, time) = (1.0, 0.0, 0.0);
        for (var power = DataHandler.Skills.Length - 2; power > 0; power -= 2)
        {
            var share = left * Value(power + 1);
            left -= share;
            damage += share * Value(power);
            time += share * SkillTime;
        }
        return (damage + left) / (time + left * PlainTime);

        double Value(int move) => DataHandler.Skills[move].id is var id && DataHandler.GetSkillUnlock(id)
            ? (double)DataHandler.GetSkillValue(id, DataHandler.GetReinLevel(id) + (move == raised ? 1 : 0)) / dConst.RateMax
            : 0;
    }

    /// <summary>Opens the training, and holds one button after another as long as there is gold for the best of them.</summary>
    static IEnumerator Train(int move)
    {
        Main.ReinforceOnOff(true);
        Training.OpenReinforceUI();
        yield return new WaitForSeconds(OpeningTime);
        int? next = move;
        for (var holds = 0; holds < MostHolds && next is { } place; holds++, next = FindMove())
        {
            Scenes.Find<RecycleReinListViewController>()?.JumpTo(place);
            yield return null;
            if (Cards<OstrelReinforceItem>().FirstOrDefault(card => card.Index == place) is not { } card)
            {
                break;
            }
            if (DataHandler.GetSkillUnlock(card.Key))
            {
                yield return Hold(card.PointDownReinforceBtn, card.PointUpReinforceBtn);
            }
            else
            {
                card.UnlockFrame();
                yield return new WaitForSeconds(HoldTime);
            }
        }
        yield return CloseAll();
    }
}
