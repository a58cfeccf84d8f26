namespace SpiltInk;

/// <summary>The hero's values as another player's game meets them.</summary>
public partial class BuffManager
{
    /// <summary>The values with the best gear; none when they equal the given ones.</summary>
    public cPvpSpec? GetPvpSpecBest(cPvpSpec? spec) => null;

    public cPvpSpec? GetPvpSpecCur(cPvpSpec? spec) => null;

    public BigInteger CalcAllCriticalPowerPvp(BigInteger bivalue, BigInteger bipowerrate) => 0;

    public bool IsCriticalPvp(long criticalrate) => false;

    public BigInteger CalcAllSkillPowerPvp(BigInteger bivalue, BigInteger skillpower) => 0;
}
