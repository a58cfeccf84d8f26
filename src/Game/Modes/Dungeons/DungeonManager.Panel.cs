namespace SpiltInk;

/// <summary>The panel of the dungeon that the player has chosen: its levels, what they pay, and the way into the fight.</summary>
public partial class DungeonManager
{
    [Scene] readonly Overlay goDgPanel = null!;
    [Scene] readonly Image imgDgDetailBg = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly OpponentStand opponent = null!;
    [Scene] readonly LevelPicker levels = null!;
    [Scene] readonly Text txtAbout = null!;
    [Scene] readonly SceneObject goWhere = null!;
    [Scene] readonly Text txtArea = null!;
    [Scene] readonly Text txtTime = null!;

    /// <summary>The reward above a party, and the one that stands alone.</summary>
    [Scene] readonly SceneObject[] goRewards = [];
    [Scene] readonly GoodsSimpleItem[] goodsInfo = [];
    [Scene] readonly Text[] txtFacts = [];
    [Scene] readonly GetGoodsUIItem gearInfo = null!;
    [Scene] readonly Text txtFactValue = null!;
    [Scene] readonly Button btnRates = null!;
    [Scene] readonly PartyBar party = null!;
    [Scene] readonly Button btnTry = null!;
    [Scene] readonly SceneObject goTryIcon = null!;
    [Scene] readonly Text txtTry = null!;
    [Scene] readonly Button btnSkip = null!;
    [Scene] readonly Text txtSkip = null!;
    [Scene] readonly SceneObject goSkipNote = null!;

    Dungeon? shown;

    /// <summary>Opens a dungeon's panel from the way in.</summary>
    public void OpenPanel(BattleType mode)
    {
        if (goDgPanel.MayTurn())
        {
            Choose(mode);
            goDgPanel.Open();
            GameManager.Present?.DoCoverFadeIn(1);
        }
    }

    /// <summary>Opens the panel of one dungeon again, behind the result of its battle.</summary>
    public void Open(BattleType mode)
    {
        Choose(mode);
        goDgPanel.OpenBehind();
    }

    /// <summary>Back to the way in.</summary>
    public void CloseDgType() => MainUIManager.Instance.DungeonOnOff(true);

    public void ShowPanel()
    {
        if (shown is not { } dungeon)
        {
            return;
        }
        levels.CanChoose = dungeon != protein;
        levels.Open(1, dungeon.Highest, dungeon.Level, Take, dungeon == tower ? (0.1f, 0.1f) : null);

        void Take(int level)
        {
            dungeon.Level = level;
            ShowLevel(dungeon);
        }
    }

    void Choose(BattleType mode)
    {
        shown = Of(mode);
        if (shown == tower)
        {
            tower.Level = DataHandler.TowerMaxPlay;
        }
        imgDgDetailBg.Sprite = Assets.Sprite(shown.PlaceBehindMenu);
        goDgPanel.Goods = shown.Pays == eGoods.None ? [eGoods.Gold, eGoods.Dia, eGoods.DgTicket] : [shown.Pays, eGoods.Dia, eGoods.DgTicket];
        party.Object.SetActive(shown.PartyKey.Length > 0);
        if (shown.PartyKey is { Length: > 0 } key)
        {
            party.Open(PartyOf(shown) - 1, preset => Storage.Saves.Set(key, preset + 1));
        }
    }

    void ShowLevel(Dungeon dungeon)
    {
        txtTitle.Value = dungeon.Title;
        levels.Title = dungeon.LevelName;
        levels.Line = dungeon.LevelLine;
        txtAbout.Value = dungeon.About;
        opponent.Show(dungeon.Opponent.Id, dungeon.Opponent.Hp, dungeon.Guards);
        ShowReward(dungeon);
        ShowEntry(dungeon);
    }

    void ShowReward(Dungeon dungeon)
    {
        var (kind, amount) = dungeon.Reward;
        var (fact, value) = dungeon.Fact;
        var place = dungeon.PartyKey.Length > 0 ? 0 : 1;
        for (var i = 0; i < goRewards.Length; i++)
        {
            goRewards[i].SetActive(i == place);
            goodsInfo[i].SetGoods(kind, amount);
            txtFacts[i].Value = fact;
        }
        txtFactValue.Value = value;
        btnRates.Object.SetActive(dungeon == diamonds);
        goWhere.SetActive(dungeon == gear);
        gearInfo.Object.SetActive(dungeon == gear);
        if (dungeon == gear)
        {
            (txtArea.Value, txtTime.Value) = (gear.Area, gear.Time);
            gearInfo.SetGrade(gear.Grade);
        }
    }

    /// <summary>What the next entry costs stands in the button, also when there is none or the tickets don't suffice.</summary>
    void ShowEntry(Dungeon dungeon)
    {
        var (need, entry) = (DataHandler.NeedDgJoin(dungeon.Mode), (DungeonEntry)DataHandler.AvailDgJoin(dungeon.Mode));
        var isPaid = need > 0 && entry is DungeonEntry.Paid or DungeonEntry.TooFewTickets;
        txtTry.Value = need == 0 && entry == DungeonEntry.Free ? LocalizationText.GetText("dungeontry_free")
            : entry == DungeonEntry.Closed ? LocalizationText.GetText("dungeontry_no")
            : isPaid ? FormatString.Fill("x{0:#,0}", need)
            : FormatString.Text("all_freecnt2", dungeon.Play.join, dungeon.Table.joinFree);
        txtTry.Color = Price.ColorOf(entry != DungeonEntry.TooFewTickets);
        goTryIcon.SetActive(isPaid);
        btnTry.Interactable = entry > 0 && dungeon.MayFight;
        btnSkip.Object.SetActive(dungeon.HasSkip);
        goSkipNote.SetActive(dungeon.HasSkip);
        btnSkip.Interactable = entry > 0 && dungeon.CanSkip;
        txtSkip.Value = !dungeon.CanSkip ? "-" : isPaid ? FormatString.Fill("{0} · x{1:#,0}", dungeon.SkipName, need) : dungeon.SkipName;
    }

    /// <summary>The number of the party that goes along: the first one unless the player has chosen another that he still has.</summary>
    static int PartyOf(Dungeon dungeon)
    {
        var order = dungeon.PartyKey.Length > 0 ? Storage.Saves.Get(dungeon.PartyKey, 1) : 1;
        return DataHandler.ComradePresetPlay.At(order - 1) is { isEnabled: true } ? order : 1;
    }
}
