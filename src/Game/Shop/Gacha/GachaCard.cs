namespace SpiltInk;

/// <summary>A kind of draw on the draws' screen: its level, its free draws and its prices, or what opens it.</summary>
public class GachaCard : Component
{
    /// <summary>What stands there before and after the stage that opens it.</summary>
    [Scene] readonly SceneObject[] goLocked = [];
    [Scene] readonly SceneObject goOpen = null!;
    [Scene] readonly Text txtOpens = null!;

    /// <summary>Relics have no level.</summary>
    [Scene(Optional = true)] readonly Slider? sldLevel = null;
    [Scene(Optional = true)] readonly Text? txtLevel = null;

    [Scene] readonly Button btnFree = null!;
    [Scene] readonly Text txtFree = null!;
    [Scene] readonly Text txtFreeLeft = null!;
    [Scene] readonly Text[] txtDraws = [];
    [Scene] readonly Text[] txtPrices = [];

    /// <summary>Place in <see cref="DrawKind.All"/>.</summary>
    public int Number { get; set; }

    public void Show()
    {
        var kind = DrawKind.All[Number];
        var (terms, isOpen) = (kind.Terms(DataHandler.Const), DataHandler.IsOpenGacha(Number));
        Array.ForEach(goLocked, part => part.SetActive(!isOpen));
        goOpen.SetActive(isOpen);
        if (!isOpen)
        {
            txtOpens.Value = FormatString.GetOpenCondition(terms.Area, terms.Stage, 0);
            return;
        }
        for (var i = 0; i < txtDraws.Length; i++)
        {
            var price = GachaUIManager.IsGift(Number, DrawKind.Counts[i]) ? 0 : terms.Price(DrawKind.Counts[i]);
            txtDraws[i].Value = FormatString.Text("gacha_much", DrawKind.Counts[i]);
            txtPrices[i].Value = Price.Write(eGoods.Dia, price);
            txtPrices[i].Color = Price.ColorOf(price <= DataHandler.Dia);
        }
        ShowFree(kind, terms.FreeDraws);
        if (sldLevel != null)
        {
            sldLevel.Value = GachaLevel.Progress(kind);
            txtLevel!.Value = FormatString.Text("gacha_level", GachaLevel.Of(kind));
        }
    }

    /// <summary>The button says what the video brings, or how long the next one takes.</summary>
    void ShowFree(DrawKind kind, int limit)
    {
        var left = SubUIManager.FreeDrawsLeft(kind);
        btnFree.Interactable = SubUIManager.IsFreeDrawReady(Number);
        var isWaiting = left > 0 && !btnFree.Interactable;
        txtFree.Value = isWaiting ? FormatString.GetTimeStringSec(kind.ReadyAt(DataHandler.PlayAd)) : FormatString.Text("gacha_much", kind.FreeCount);
        txtFreeLeft.Value = FormatString.Text("all_freecnt2", left, limit);
    }
}
