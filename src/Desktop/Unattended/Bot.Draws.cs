using System.Collections;
using System.Collections.Immutable;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Draws: whatever a video pays for, and all diamonds, so that each kind gets its share of them.</summary>
sealed partial class Bot
{
    const float VideoTime = 8;
    const float RevealTime = 4;

    /// <summary>Parts of the diamonds for weapons, costumes, friends and relics.</summary>
    static readonly int[] shares = [3, 3, 2, 2];

    /// <summary>Diamonds that have gone to each kind.</summary>
    static readonly long[] spent = new long[shares.Length];

    static ImmutableArray<DrawKind> Kinds => DrawKind.All;

    static int? FindFreeDraw() => Enumerable.Range(0, Kinds.Length).Cast<int?>().FirstOrDefault(kind => SubUIManager.IsFreeDrawReady(kind!.Value));

    /// <summary>Eleven or more at once of the kind that has had the least for its share.</summary>
    static (int Kind, int Count)? FindPaidDraw()
    {
        var open = Enumerable.Range(0, Kinds.Length).Where(DataHandler.IsOpenGacha).ToArray();
        if (open.Length == 0)
        {
            return null;
        }
        var kind = open.MinBy(kind => (double)spent[kind] / shares[kind]);
        var count = DrawKind.Counts.LastOrDefault(count => count > 1 && Terms(kind).Price(count) <= DataHandler.Dia);
        return count > 0 ? (kind, count) : null;
    }

    static DrawTerms Terms(int kind) => Kinds[kind].Terms(DataHandler.Const);

    /// <summary>Draws some items for diamonds, or what a video pays for.</summary>
    static IEnumerator Draw(int kind, int count)
    {
        var gacha = GachaUIManager.Instance;
        Main.GachaOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        if (count > 0)
        {
            spent[kind] += Terms(kind).Price(count);
            gacha.Draw(kind, count);
            yield return new WaitForSeconds(AnswerTime);
        }
        else
        {
            SubUIManager.Instance.AskFreeDraw(kind);
            yield return new WaitForSeconds(VideoTime);
        }
        gacha.TouchDirectingGacha();
        yield return new WaitForSeconds(RevealTime);
        gacha.CheckGachaLevel();
        yield return new WaitForSeconds(OpeningTime);
        yield return CloseAll();
    }
}
