namespace SpiltInk;

/// <summary>Awakenings: the server decides, and the result is shown as the moment that it is.</summary>
public partial class ReinforceUIManager
{
    [Scene] readonly OstrelAwakenUIItem[] awakenCards = [];
    [Scene] readonly AwakeningResult awakenResult = null!;

    BigInteger befBattlePower;

    public IReadOnlyList<OstrelAwakenUIItem> AwakenCards => awakenCards;

    /// <summary>Asks for the next awakening. The muscles for it may not have reached the server yet.</summary>
    public bool DoAwaken(OstrelAwakenUIItem item)
    {
        befBattlePower = BuffManager.Instance.GetBattlePower();
        outbox.SendAgain();
        SvConnectManager.Instance.RequestSvGet<cPlay>(
            true, 0, UrlApi.GetUrl(UrlApi.Awaken), ActionAwakeOn, null, bdatasave: true, blogin: true);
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
