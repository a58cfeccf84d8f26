namespace SpiltInk;

/// <summary>What the row shows.</summary>
public partial class GearCard
{
    /// <summary>What the bar counts to, whatever a merge costs.</summary>
    const int CopiesShown = 5;
    const int MostDigits = 100_000;

    [Scene] readonly Text txtAttack = null!;
    [Scene(Optional = true)] readonly Text? txtGold = null;
    [Scene] readonly Text txtChange = null!;
    [Scene] readonly HoldButton btnGold = null!;
    [Scene] readonly HoldButton btnDiamonds = null!;
    [Scene] readonly HoldButton btnMerge = null!;
    [Scene] readonly Button btnApply = null!;
    [Scene] readonly Button btnView = null!;

    /// <summary>Tags in place of the buttons: the item is worn, or shown.</summary>
    [Scene] readonly SceneObject goApplied = null!;
    [Scene] readonly SceneObject goViewed = null!;

    Seen<(long Attack, long Gold)> values;
    Seen<long> change;

    public override void RefreshCellView()
    {
        if (Key < 0 || Gear.Play(Key) is not { } item)
        {
            return;
        }
        ShowOwned(item.have);
        if (item.have)
        {
            ShowLevel(item.level);
            ShowValues();
            ShowPrices(item);
            ShowMerge(item);
            Switch(btnApply, goApplied, Gear.Worn == Key);
            Switch(btnView, goViewed, Gear.Shown == Key);
        }
        ShowFrame();
    }

    static void Switch(Button button, SceneObject tag, bool isDone)
    {
        button.Object.SetActive(!isDone);
        tag.SetActive(isDone);
    }

    void ShowValues()
    {
        var (attack, gold) = (Gear.Attack(Key, 0), Gear.GoldBonus(Key, 0));
        if (values.Renews((attack, gold)))
        {
            txtAttack.Value = $"x{Percent(attack)}";
            txtGold?.Value = $"+{Percent(gold)}";
        }

        // As a share of the attack that the worn item gives.
        var worn = Math.Max(1, Gear.Attack(Gear.Worn, 0));
        var more = Gear.Worn == Key ? 0 : (long)((attack - worn) * (decimal)dConst.RateMax / worn);
        if (change.Renews(more))
        {
            txtChange.Object.SetActive(Math.Abs(more) >= dConst.RateDivideInt);
            txtChange.Value = $"{(more > 0 ? '▲' : '▼')} {Percent(Math.Abs(more))}";
            txtChange.Color = more > 0 ? Tints.Next : Tints.Short;
        }
    }

    /// <summary>Percent, in letters only where digits would fill the row.</summary>
    static string Percent(long millionths)
    {
        var percent = millionths / dConst.RateDivideInt;
        return percent < MostDigits ? FormatString.Percent(percent) : FormatString.Percent(Global.BigIntString1(percent));
    }

    void ShowPrices(GearPlaySub item)
    {
        var isLast = item.level >= Gear.Kind.MaxLevel;
        var (gold, diamonds) = (Gear.Price1(Key, item.level), Gear.Price2(Key, item.level));
        btnGold.Show(eGoods.Gold, isLast ? null : gold, isLast || DataHandler.Gold >= gold, isUsable: true);
        btnDiamonds.Show(eGoods.Dia, isLast ? null : diamonds, isLast || DataHandler.Dia >= diamonds, isUsable: true);
        btnGold.ShowChance(isLast ? null : Gear.Rate(Key));
        btnDiamonds.ShowChance(isLast ? null : dConst.RateMax);
    }

    void ShowMerge(GearPlaySub item)
    {
        ShowCopies(item.count, row.nextId != IdPreset.None ? CopiesShown : 0);
        btnMerge.Show(item.count >= Gear.Kind.ComposePrice);
    }
}
