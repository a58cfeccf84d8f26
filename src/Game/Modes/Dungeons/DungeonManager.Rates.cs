namespace SpiltInk;

/// <summary>The page that tells what each broken share of the coach pays.</summary>
public partial class DungeonManager
{
    [Scene] readonly Overlay goRates = null!;
    [Scene] readonly SceneObject[] goRateLines = null!;
    [Scene] readonly Text[] txtShares = null!;
    [Scene] readonly Text[] txtRates = null!;

    public void OpenRates()
    {
        goRates.Open();
        var (steps, rates) = (DataHandler.DiaDg.rewardSteps, DataHandler.DiaDg.rewardRates);
        for (var i = 0; i < goRateLines.Length; i++)
        {
            var isStep = i < Math.Min(steps.Length, rates.Length);
            goRateLines[i].SetActive(isStep);
            if (isStep)
            {
                var from = i == 0 ? 0 : steps[i - 1];
                txtShares[i].Value = FormatString.Fill(from >= 1 ? "{0:0%}" : "{0:0%} - {1:0%}", from, steps[i]);
                txtRates[i].Value = FormatString.Fill("{0:0%}", rates[i]);
            }
        }
    }
}
