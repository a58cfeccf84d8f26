namespace SpiltInk;

/// <summary>Awakenings: the server decides, and the result is shown as the moment that it is.</summary>
public partial class ReinforceUIManager
{
    [Scene] readonly OstrelAwakenUIItem[] awakenCards = [];
    [Scene] readonly AwakeningResult awakenResult = null!;

    BigInteger befBattlePower;

    public IReadOnlyList<OstrelAwakenUIItem> AwakenCards => awakenCards;

    /// <summary>Asks for the next awakening.</summary>
    public bool DoAwaken(OstrelAwakenUIItem item)
    {
        befBattlePower = BuffManager.Instance.GetBattlePower();
        SvConnectManager.Instance.Send<cPlay>(Errand.Ask, UrlApi.Awaken, ActionAwakeOn);
        return true;
    }

    public void SetAwakenLevelUpResultPanel(int level) => awakenResult.Open(level, befBattlePower);

    public void UpdateAwakenItem()
    {
        if (goAwakenPanel.ActiveInScene)
        {
            foreach (var card in awakenCards)
            {
                card.RefreshCellView();
            }
        }
    }

    void ActionAwakeOn(cPlay result)
    {
        DataHandler.SetAwaken(result.awake);
        BuffManager.Instance.SetAwakenBuff(result.awake);
        BuffManager.Instance.CalcBattlePower();
        CreatureHandler.SetOstAwakenEffect(result.awake);
        UpdateAwakenItem();
        SetAwakenLevelUpResultPanel(result.awake);
    }
}
