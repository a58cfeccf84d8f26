namespace SpiltInk;

/// <summary>Shows what a reward or package holds.</summary>
public class XemPpItemsInfo : XemPp1Button
{
    public void Open(dItemCount[] items, string strtitle)
    {
    }
}
