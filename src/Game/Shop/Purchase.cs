namespace SpiltInk;

/// <summary>What the player is buying, from his click until the server or the store has said its last word.</summary>
/// <param name="type">The page or window that sells it.</param>
/// <param name="row">What it is.</param>
public sealed class Purchase(eShopType type, dShop row)
{
    bool holdsCover;

    public eShopType Type { get; } = type;

    public dShop Row { get; } = row;

    /// <summary>A video, the server or the store is at work: the player can't take it back any more.</summary>
    public bool IsUnderWay { get; set; }

    /// <summary>The server's id of a purchase with money.</summary>
    public string Attempt { get; set; } = "";

    /// <summary>Keeps taps away from the game while the store has the word.</summary>
    public void HoldCover()
    {
        holdsCover = true;
        CoverCamera.HoldForAnswer();
    }

    public void End()
    {
        if (holdsCover)
        {
            holdsCover = false;
            CoverCamera.ReleaseForAnswer();
        }
    }
}
