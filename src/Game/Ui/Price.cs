namespace SpiltInk;

/// <summary>How prices look, so that each can be compared with the balance that pays it.</summary>
public static class Price
{
    /// <summary>In short form as gold is counted, everything else to the last digit.</summary>
    public static string Write(eGoods kind, BigInteger price) =>
        kind == eGoods.Gold ? Global.BigIntString1(price) : FormatString.Fill("{0:#,0}", price);

    public static Color ColorOf(bool isPayable) => isPayable ? Color.White : Tints.Short;
}
