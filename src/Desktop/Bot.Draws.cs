using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Draws: whatever a video or the diamonds pay for.</summary>
sealed partial class Bot
{
    const int DrawnAtOnce = 11;
    const float VideoTime = 8;
    const float RevealTime = 4;

    /// <summary>Weapons and costumes: what makes the hero strong. Friends and relics come with their free draws.</summary>
    const int KindsToBuy = 2;

    /// <summary>The next draw: its kind, and whether a video pays.</summary>
    static (int Number, bool IsFree)? FindDraw()
    {
        var open = Enumerable.Range(0, DrawKind.All.Length).Where(DataHandler.IsOpenGacha).ToArray();
        if (Array.Exists(open, IsFree))
        {
            return (Array.Find(open, IsFree), true);
        }

        // The kind that was drawn less often.
        var bought = open.Where(number => number < KindsToBuy && DrawKind.All[number].Terms(DataHandler.Const).Price(DrawnAtOnce) <= DataHandler.Dia).ToArray();
        return bought.Length > 0 ? (bought.MinBy(number => DrawKind.All[number].Drawn(DataHandler.PlayRecordTotal)), false) : null;
    }

    static bool IsFree(int number) => SubUIManager.FreeDrawsLeft(DrawKind.All[number]) > 0 && !SubUIManager.IsFreeDrawWaiting(DrawKind.All[number]);

    static IEnumerator Draw((int Number, bool IsFree) draw)
    {
        var gacha = GachaUIManager.Instance;
        MainUIManager.Instance.GachaOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        if (draw.IsFree)
        {
            SubUIManager.Instance.AskFreeDraw(draw.Number);
            yield return new WaitForSeconds(VideoTime);
        }
        else
        {
            gacha.Draw(draw.Number, DrawnAtOnce);
            yield return new WaitForSeconds(OpeningTime);
        }
        gacha.TouchDirectingGacha();
        yield return new WaitForSeconds(RevealTime);
        gacha.CheckGachaLevel();
        yield return new WaitForSeconds(OpeningTime);
        while (Overlay.IsAnyOpen && Overlay.LeaveTopMost())
        {
            yield return new WaitForSeconds(OpeningTime);
        }
    }
}
