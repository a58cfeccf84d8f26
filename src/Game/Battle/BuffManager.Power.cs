namespace SpiltInk;

/// <summary>Battle power, and what the skills are worth in it.</summary>
public partial class BuffManager
{
    public BigInteger CalcBattlePower(BigInteger biatk, long peerageadd, long weapon, long costume, long relic, long criticalratetotal, long muscleadd, long muscle, BigInteger awaken, BigInteger skillexpect, int comradeleveltotal) => 0;

    public void CalcBattlePower()
    {
    }

    public BigInteger GetBattlePower() => biBattlePower;

    public BigInteger CalcSkillExpectValue(IReadOnlyList<cSkillInfo> sortedlist) => 0;

    public BigInteger CalcAllSkillPowerExpect(int iskilltype, BigInteger bivalue) => 0;

    public void CalcCurSkillExpectValue()
    {
    }

    public BigInteger GetSkillExpectValue() => biSkillExpect;
}
