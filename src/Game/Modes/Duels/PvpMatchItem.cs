namespace SpiltInk;

/// <summary>A rival with his dressed hero, what came of the duel with him, and the button that begins it.</summary>
public class PvpMatchItem : Component
{
    [Scene] readonly FighterCard card = null!;
    [Scene] readonly SceneObject goBeaten = null!;
    [Scene] readonly Image imgResult = null!;
    [Scene] readonly Text txtRetry = null!;
    [Scene] readonly Button btnJoin = null!;
    [Scene] readonly SceneObject goJoin = null!;
    [Scene] readonly Text txtJoin = null!;

    /// <summary>Whom the hero is dressed as.</summary>
    dPvpMatch? shown;

    public int Index { get; private set; } = -1;

    public void SetInfo(int index, dPvpMatch rival)
    {
        Index = index;
        if (shown != rival)
        {
            shown = rival;
            card.Dress(rival.costumeView, rival.weaponView, IdPreset.None);
        }
        var power = PvpManager.PowerOf(rival);
        card.Write(rival.playerName, power, FormatString.Text("all_formatrp", rival.point), rival.tier);
        card.PowerColor = power <= BuffManager.Instance.GetBattlePower() ? Tints.Next : Tints.Short;
    }

    /// <summary>Shows the result so far, and the price of a duel: a free entry, or tickets.</summary>
    public void SetJoin(eBattleResult result)
    {
        var (season, record) = (DataHandler.PvpSys!, DataHandler.PvpRecord!);
        var price = PvpManager.Instance.IsDuelPaid ? 0 : DuelRules.TicketPrice(season, record, DataHandler.Const);
        var isPayable = price <= DataHandler.BattleTicket;
        goJoin.SetActive(price > 0);
        txtJoin.Value = price > 0 ? FormatString.Fill("x {0:#,0}", price) : FormatString.Text("all_freecnt", Math.Max(1, record.joinFree));
        txtJoin.Color = Price.ColorOf(isPayable);
        btnJoin.Interactable = isPayable && result != eBattleResult.Win;
        btnJoin.Object.SetActive(result != eBattleResult.Win);
        goBeaten.SetActive(result == eBattleResult.Win);
        imgResult.Object.SetActive(result != eBattleResult.None);
        imgResult.Sprite = Global.GetMatchPanel(result);
        txtRetry.Value = LocalizationText.GetText(result == eBattleResult.Win ? "all_win" : "all_retry");
    }

    public void BtnSelect() => PvpManager.Instance.SelectMatchItem(Index);

    public void BtnInfo() => PvpManager.Instance.ShowMatchInfo(Index);
}
