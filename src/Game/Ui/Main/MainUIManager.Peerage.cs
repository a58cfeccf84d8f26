namespace SpiltInk;

/// <summary>The player's rank: on the main screen, in the banner of a new one, and in its panel.</summary>
public partial class MainUIManager
{
    public void SetPeerage(int peerage)
    {
    }

    public void SetPeerageExp()
    {
    }

    public void ShowPeerageLvUp(int befpeerage, int aftpeerage)
    {
    }

    public void ClosePeerageLvUp()
    {
    }

    public void BtnPeerageShop()
    {
    }

    public void OpenPeerageInfo()
    {
    }

    public bool IsOpenPeerageInfo() => false;

    public void RefreshPeerageInfo()
    {
    }

    public void PrevPeerageInfo()
    {
    }

    public void NextPeerageInfo()
    {
    }

    public void ClosePeerageInfo()
    {
    }
}
