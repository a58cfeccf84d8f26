using System.Globalization;

namespace SpiltInk;

/// <summary>The protein dungeon's goal: how much of it is reached, and what the level pays.</summary>
public partial class BattleUIManager
{
    [Scene] readonly Slider sldProteinDgRate = null!;
    [Scene] readonly Text txtProteinDgRate = null!;
    [Scene] readonly Text txtProteinDgRew = null!;
    [Scene] readonly Image imgProteinDgRateBg = null!;
    [Scene] readonly Image imgProteinDgRateFg = null!;
    [Scene] readonly Image imgProteinDgRateIcon = null!;
    [Scene] readonly ParticleSystem psProteinUp = null!;

    /// <summary>The bar's colours and the icons, from the first level on; the colours go round.</summary>
    [Scene] readonly Color[] clrProteinDgRates = [];
    [Scene] readonly Sprite[] sprProteinDgRates = [];

    /// <summary>The share of the level's goal in millionths.</summary>
    public void SetProteinDgBar(int irate)
    {
        sldProteinDgRate.Value = irate / 1000000f;
        txtProteinDgRate.Value = FormatString.ToFloatPer1(irate);
    }

    /// <summary>Shows a level, from 1.</summary>
    public void ResetProteinDgStep(int diff)
    {
        var levels = DataHandler.ProteinDg.diffs;
        txtDgInfoName.Value = bars[BattleType.ProteinDg].Name = FormatString.Text("dungeonlevel_protein", diff);
        txtProteinDgRew.Value = levels[diff - 1].rewardValue.ToString(CultureInfo.InvariantCulture);

        // What lies behind one level's bar comes to the front with the next.
        imgProteinDgRateBg.Color = clrProteinDgRates[(diff - 1) % clrProteinDgRates.Length];
        imgProteinDgRateFg.Color = clrProteinDgRates[diff % clrProteinDgRates.Length];
        var icons = sprProteinDgRates.Length;
        var perIcon = Math.Max(levels.Length / Math.Max(icons, 1), 1);
        imgProteinDgRateIcon.Sprite = sprProteinDgRates.ElementAtOrDefault(Math.Min((diff - 1) / perIcon, icons - 1));

        psProteinUp.Play();
        Main.PointerClickButtonVer_5(txtProteinDgRew.Object);
        Main.PointerClickButtonVer_5(imgProteinDgRateIcon.Object);
    }
}
