namespace SpiltInk;

/// <summary>What the bonuses make of the hero's numbers, the gold and the times.</summary>
public partial class BuffManager
{
    public BigInteger CalcAllAtk(BigInteger bivalue) => bivalue;

    public float CalcAllSpeed() => 1;

    public long GetAllGoldAdd(BattleType type) => 0;

    public BigInteger CalcAllGold(BigInteger bivalue) => bivalue;

    public BigInteger CalcAllCriticalPower(BigInteger bivalue) => bivalue;

    public long CalcAllCriticalRate() => 0;

    public bool IsCritical() => false;

    public float CalcAllBossTime(float fvalue) => fvalue;

    public float CalcAllFeverTime() => 0;

    public BigInteger CalcAllFeverPower(BigInteger bivalue) => bivalue;

    public void CalcAllFeverMax()
    {
    }

    public void CalcAllFeverUp()
    {
    }

    public BigInteger CalcAllSkillPower(int iskilltype, BigInteger bivalue) => bivalue;

    public void CalcComradePower()
    {
    }

    public BigInteger CalcComradeDamage(long damrate) => 0;

    public BigInteger CalcAllGetDamage(BattleType battletype, BigInteger bivalue) => bivalue;

    public long CalcOfflineRewardBuff(long bivalue) => bivalue;
}
