/*
 * Opens the table of chances for a kind of draw. Rates that DataHandler already holds are shown at
 * once; otherwise they are requested, and the table opens when the answer comes.
 */
namespace SpiltInk;

/// <summary>The published chances: asked for once, when the player first wants to see them.</summary>
public partial class GachaUIManager
{
    [Scene] readonly GachaChances chances = null!;

    public void OpenHelpGachaRate(int gachaNumber)
    {
        var kind = DrawKind.All[gachaNumber];
        if (DataHandler.GachaRate != null)
        {
            chances.Open(kind);
            return;
        }
        SvConnectManager.Instance.RequestSvGet<dGachaRateReturn>(true, 0, UrlApi.GetUrl(UrlApi.GachaRate), TakeRates, null, bdatasave: false, blogin: true);

        void TakeRates(dGachaRateReturn rates)
        {
            // An answer that lacks one of the four tables is dropped: nothing is stored or opened,
            // and the next try asks again.
            if (rates is { weaponRateLevels.Length: > 0, costumeRateLevels.Length: > 0, comradeRateLevels.Length: > 0, relicRate: not null })
            {
                DataHandler.LoadGachaRates(rates);
                chances.Open(kind);
            }
        }
    }
}
