using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Draws: whatever a video pays for.</summary>
sealed partial class Bot
{
    const float VideoTime = 8;
    const float RevealTime = 4;

    /// <summary>The kind that has a free draw ready.</summary>
    static int? FindDraw() => Enumerable.Range(0, DrawKind.All.Length).Where(DataHandler.IsOpenGacha).Cast<int?>().FirstOrDefault(number => IsFree(number!.Value));

    static bool IsFree(int number) => SubUIManager.FreeDrawsLeft(DrawKind.All[number]) > 0 && !SubUIManager.IsFreeDrawWaiting(DrawKind.All[number]);

    static IEnumerator Draw(int number)
    {
        var gacha = GachaUIManager.Instance;
        MainUIManager.Instance.GachaOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        SubUIManager.Instance.AskFreeDraw(number);
        yield return new WaitForSeconds(VideoTime);
        gacha.TouchDirectingGacha();
        yield return new WaitForSeconds(RevealTime);
        gacha.CheckGachaLevel();
        yield return new WaitForSeconds(OpeningTime);
        yield return CloseAll();
    }
}
