/*
 * Writes the player's balances, area and stage into the main screen and chooses which currency
 * cells are visible. Init needs the player's data, since it reads them to fill everything at once;
 * later the Update methods refresh single values. Cells and numbers lie in two dictionaries under
 * the same eGoods keys. Both stage updates go through ShowStage, which also decides whether duels
 * and raids can be entered.
 */
namespace SpiltInk;

/// <summary>Counters, stage texts and the currency bar.</summary>
public partial class MainUIManager
{
    /// <summary>The stage of every area that its boss holds.</summary>
    static bool IsBossStage => DataHandler.GetStage() == DataHandler.Const.maxStage;

    /// <summary>Letters and their ink: the ribbon of a boss's stage is gold.</summary>
    static readonly (Color, Color) BossStageColors = (new(1, 0.96f, 0.88f), new(0.42f, 0.2f, 0.07f));
    /// <summary>
    /// The f suffix keeps the division fractional: 58 / 255f is about 0.23, where whole numbers
    /// would give 0.
    /// </summary>
    static readonly (Color, Color) StageColors = (new(254 / 255f, 238 / 255f, 58 / 255f), new(0.43f, 0.09f, 0.2f));

    [Scene] readonly Camera UICamera = null!;
    [Scene] readonly Text txtVersion = null!;

    /// <summary>The currency bar: the cells, which are buttons to the shop, and their numbers.</summary>
    [Scene] readonly Dictionary<eGoods, Button> btnGoods = [];
    /// <summary>
    /// Needs an entry for each of the six currencies that UpdateBalances writes, as the indexer
    /// throws on a missing key.
    /// </summary>
    [Scene] readonly Dictionary<eGoods, Text> txtGoods = [];

    /// <summary>Each place that names the area and the stage.</summary>
    [Scene] readonly Text[] txtAreaNum = [];
    [Scene] readonly Text[] txtStageNum = [];
    [Scene] readonly SceneObject[] goBossStagePanel = [];

    /// <summary>Brings everything in line with the player's data, once they are loaded.</summary>
    public void Init()
    {
        (TouchViewer.Present ?? LastingScreen.Make<TouchViewer>()).SetCamera(UICamera);
        txtVersion.Value = Global.AppVersion();
        UpdateStageNumText();
        UpdateBalances();
        SetPeerage(DataHandler.PlayData.peerage);
        SetPeerageExp();
        // Comes after UpdateStageNumText, which also sets the duel and raid buttons, so the state
        // given here is the one that stays.
        RefreshAllLocks();
    }

    public void UpdateBalances()
    {
        UpdateGold(DataHandler.Gold);
        UpdateDia(DataHandler.Dia);
        UpdateSoulStone(DataHandler.SoulStone);
        UpdateRelicStone(DataHandler.RelicStone);
        UpdateProtein(DataHandler.Protein);
        UpdateDgTicket(DataHandler.DgTicket);
    }

    /// <summary>
    /// Gold is a BigInteger and has its own formatter; the other currencies fit a long and share
    /// ShowAmount.
    /// </summary>
    public void UpdateGold(BigInteger val) => txtGoods[eGoods.Gold].Value = Global.BigIntString1(val);

    public void UpdateDia(long val) => ShowAmount(eGoods.Dia, val);

    public void UpdateSoulStone(long val) => ShowAmount(eGoods.SoulStone, val);

    public void UpdateRelicStone(long val) => ShowAmount(eGoods.RelicStone, val);

    public void UpdateProtein(long val) => ShowAmount(eGoods.Protein, val);

    public void UpdateDgTicket(long val) => ShowAmount(eGoods.DgTicket, val);

    public void UpdateStageNumText()
    {
        ShowStage(isBoss: false);
        foreach (var panel in goBossStagePanel)
        {
            panel.SetActive(IsBossStage);
        }
        foreach (var text in txtStageNum)
        {
            (text.Color, text.OutlineColor) = IsBossStage ? BossStageColors : StageColors;
        }
    }

    /// <summary>
    /// Changes the texts but neither the panels nor the colours, which keep what UpdateStageNumText
    /// last gave them.
    /// </summary>
    public void UpdateBossStageNumText() => ShowStage(isBoss: true);

    public void OnAllGoodsPanel() =>
        ShowGoods(shown: [eGoods.Gold, eGoods.Dia], hidden: [eGoods.SoulStone, eGoods.RelicStone, eGoods.Protein, eGoods.DgTicket]);

    /// <summary>
    /// The ticket cell is in neither list, here and in the next two methods, so it keeps its state;
    /// PanelDgTicketOnOff switches it alone.
    /// </summary>
    public void OnProteinGoodsPanel() =>
        ShowGoods(shown: [eGoods.Gold, eGoods.Dia, eGoods.Protein], hidden: [eGoods.SoulStone, eGoods.RelicStone]);

    public void OnRelicStoneGoodsPanel() =>
        ShowGoods(shown: [eGoods.Gold, eGoods.Dia, eGoods.RelicStone], hidden: [eGoods.SoulStone, eGoods.Protein]);

    public void OnSoulStoneGoodsPanel() =>
        ShowGoods(shown: [eGoods.Gold, eGoods.Dia, eGoods.SoulStone], hidden: [eGoods.RelicStone, eGoods.Protein]);

    public void OnlyDiaGoodsPanel() =>
        ShowGoods(shown: [eGoods.Dia], hidden: [eGoods.Gold, eGoods.SoulStone, eGoods.Protein, eGoods.DgTicket]);

    public void PanelDgTicketOnOff(bool bonoff) => btnGoods[eGoods.DgTicket].Object.SetActive(bonoff);

    /// <summary>The cell of the currency bar for what flies there.</summary>
    public SceneObject BalanceOf(eGoods goods) => btnGoods[goods].Object;

    /// <summary>The currency bar with these cells and no others.</summary>
    public void ShowGoods(eGoods[] shown)
    {
        // Walks the whole bar rather than the argument, so a cell that isn't named is hidden, and
        // an empty array hides them all.
        foreach (var (goods, cell) in btnGoods)
        {
            cell.Object.SetActive(shown.Contains(goods));
        }
    }

    /// <summary>
    /// Groups the digits by thousands and still prints a zero: 1234567 becomes 1,234,567 and 0
    /// stays 0.
    /// </summary>
    void ShowAmount(eGoods goods, long amount) => txtGoods[goods].Value = FormatString.Fill("{0:#,0}", amount);

    /// <summary>Cells that are neither shown nor hidden stay as they are.</summary>
    void ShowGoods(ReadOnlySpan<eGoods> shown, ReadOnlySpan<eGoods> hidden)
    {
        foreach (var goods in shown)
        {
            btnGoods[goods].Object.SetActive(true);
        }
        foreach (var goods in hidden)
        {
            btnGoods[goods].Object.SetActive(false);
        }
    }

    void ShowStage(bool isBoss)
    {
        var area = DataHandler.GetAreaName(DataHandler.GetArea());
        var stage = DataHandler.GetStageName(DataHandler.GetAreaOnTheme(), DataHandler.GetStage(), isBoss);
        foreach (var text in txtAreaNum)
        {
            text.Value = area;
        }
        foreach (var text in txtStageNum)
        {
            text.Value = stage;
        }
        var isAtRest = BattleHandler.TypeChange == BattleType.Stage;
        // Three conditions have to hold: the mode is enabled in the constants, TypeChange is the
        // ordinary stage, and the player has unlocked it. Only Interactable is set, so the padlock
        // doesn't appear merely because a fight is on.
        btnPvp.Interactable = DataHandler.Const.isOpenPvp && isAtRest && DataHandler.IsOpenPvpBtn();
        btnRaid.Interactable = DataHandler.Const.raidEnable && isAtRest && DataHandler.IsOpenRaidBtn();
        SleepUIManager.Instance.StageTextUpdate();
    }
}
