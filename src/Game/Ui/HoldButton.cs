namespace SpiltInk;

/// <summary>A button in a list that is held for one step after another. It tells what a step costs, and its chance.</summary>
/// <remarks>The button stays where it is while its picture pops: a finger at its edge must not fall off.</remarks>
public class HoldButton : Component
{
    [Scene] readonly SceneObject goPicture = null!;
    [Scene(Optional = true)] readonly Text? txtHint = null;
    [Scene(Optional = true)] readonly Text? txtPrice = null;
    [Scene(Optional = true)] readonly SceneObject? goPriceIcon = null;

    /// <summary>What a step costs beside its price.</summary>
    [Scene(Optional = true)] readonly Text? txtAlso = null;
    [Scene(Optional = true)] readonly SceneObject? goAlsoIcon = null;

    Seen<BigInteger> price;
    Seen<long?> chance;

    public Action? Held { get; set; }

    /// <summary>Called whenever no hand can be on the button any more.</summary>
    public Action? Released { get; set; }

    /// <summary>Shows a price, or "END" when there is no further step.</summary>
    public void Show(eGoods kind, BigInteger? next, bool isPayable, bool isUsable)
    {
        if (txtPrice != null && price.Renews(next ?? -1))
        {
            txtPrice.Value = next is { } value ? Price.Write(kind, value) : "END";
            goPriceIcon?.SetActive(next != null);
        }
        txtPrice?.Color = Price.ColorOf(isPayable);
        Show(isUsable && isPayable && next != null);
    }

    /// <summary>Shows what a step costs beside its price; nothing when there is no further step.</summary>
    public void ShowAlso(int? next, bool isPayable)
    {
        goAlsoIcon?.SetActive(next != null);
        txtAlso?.Object.SetActive(next != null);
        txtAlso?.Value = FormatString.Fill("{0}", next ?? 0);
        txtAlso?.Color = Price.ColorOf(isPayable);
    }

    public void Show(bool isUsable)
    {
        Get<Button>()!.Interactable = isUsable;
        Get<Image>()!.TouchTarget = isUsable;
    }

    /// <summary>The chance that a step succeeds, in millionths; none when there is no further step.</summary>
    public void ShowChance(long? rate)
    {
        if (txtHint != null && chance.Renews(rate))
        {
            txtHint.Value = rate is { } known ? FormatString.ToIntPer0(known) : "";
        }
    }

    public void Pop() => MainUIManager.Present?.PointerClickButtonVer_2(goPicture);

    protected override void Created()
    {
        var hold = Get<AnyReinforceUIItem>()!;
        hold.onLongClick = () => Held?.Invoke();
        hold.offLongClock = () => Released?.Invoke();
    }

    /// <summary>A window that goes away takes the hand off the button; it may never come back.</summary>
    protected override void Paused(bool paused) => Released?.Invoke();
}
