namespace SpiltInk;

/// <summary>The row of something that grows, such as a weapon or a relic: picture, name, star, level and copies.</summary>
/// <remarks>What the player doesn't own yet lies under a cover, which burns away when he finds it under his eyes.</remarks>
public abstract partial class GrowRow : ListCell, IHandCard
{
    [Scene] readonly SceneObject rtrfMainFrame = null!;
    [Scene] readonly ItemFace face = null!;
    [Scene] readonly ItemFace faceCovered = null!;
    [Scene] readonly Text[] txtName = [];
    [Scene(Optional = true)] readonly Text? txtStar = null;
    [Scene] readonly Text txtLevel = null!;
    [Scene] readonly Text txtCopies = null!;
    [Scene] readonly Slider barCopies = null!;

    Seen<int> level;
    Seen<(int Count, int Price)> copies;
    bool? isOwned;
    HeldBatch? held;

    /// <summary>The thing's id.</summary>
    public int Key { get; private set; } = -1;

    public SceneObject MainFrame => rtrfMainFrame;

    /// <summary>Takes the hand off whichever button is held.</summary>
    public void Release() => held?.Release();

    /// <summary>Shows another thing. Nothing of the former one may stay.</summary>
    protected void ShowItem(int key, string name, int star = 0)
    {
        Key = key;
        isOwned = null;
        StopMotions();
        foreach (var text in txtName)
        {
            text.Value = LocalizationText.GetText(name);
        }
        txtStar?.Value = FormatString.Fill("{0}", star);
    }

    protected void ShowOwned(bool isOwnedNow)
    {
        if (isOwned == isOwnedNow)
        {
            return;
        }
        var isFound = isOwned == false;
        isOwned = isOwnedNow;
        (isOwnedNow ? face : faceCovered).Show(Key, isOwnedNow);
        ShowCover(!isOwnedNow);
        if (isFound)
        {
            BurnCover();
        }
    }

    protected void ShowLevel(int now)
    {
        if (level.Renews(now))
        {
            txtLevel.Value = FormatString.Fill("Lv.{0:#,0}", now);
        }
    }

    /// <summary>Spare copies, as a share of those that are needed; a price of 0 only counts them.</summary>
    protected void ShowCopies(int count, int price)
    {
        if (copies.Renews((count, price)))
        {
            txtCopies.Value = price > 0 ? FormatString.Fill("{0:#,0}/{1}", count, price) : FormatString.Fill("{0:#,0}", count);
            barCopies.Value = price > 0 ? (float)count / price : 0;
        }
    }

    /// <summary>Lets the row be seen, unless the hand is still laying out the list.</summary>
    protected void ShowFrame()
    {
        if (!HandAnimation.isPlaying)
        {
            rtrfMainFrame.SetActive(true);
        }
    }

    /// <summary>Lets a button make steps as long as it is held.</summary>
    protected void Hold(HoldButton button, HeldBatch steps) => (button.Held, button.Released) = (() => Press(steps), Release);

    /// <summary>One press at a time: a second button does nothing.</summary>
    protected void Press(HeldBatch steps)
    {
        if (isOwned == true && held is not { IsRunning: true })
        {
            held = steps;
            steps.Press();
        }
    }

    protected override void Shown() => RefreshCellView();

    protected override void Hidden() => StopMotions();
}
