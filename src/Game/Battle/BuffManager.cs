namespace SpiltInk;

/// <summary>
/// Every bonus that the player's things give, in millionths: 1000000 is once. This file stores them and tells
/// those who computed with them.
/// </summary>
public partial class BuffManager : LastingSingleton<BuffManager>
{
    public BigInteger biBattlePower { get; set; } = 1;

    /// <summary>What the hero's skills add to an average blow.</summary>
    public BigInteger biSkillExpect { get; set; } = 1000000;

    /// <summary>Points of a full fever gauge.</summary>
    public int FeverStepMax { get; set; }

    /// <summary>Points that one step adds to it.</summary>
    public int FeverStepUp { get; set; }
    public long ComradePowerUp { get; set; }
    public long iWeaponAtk { get; set; } = 1000000;
    public long iCostumeAtk { get; set; } = 1000000;
    public long iCostumeGold { get; set; }

    public void Init()
    {
    }

    public void ResetAll()
    {
    }

    public void SetWeaponAtk(long ivalue) => iWeaponAtk = ivalue;

    public void SetCostumeAtk(long ivalue) => iCostumeAtk = ivalue;

    public void SetCostumeGold(long ivalue) => iCostumeGold = ivalue;

    public void SetAwakenBuff(int key)
    {
    }

    /// <summary>Sets what one relic adds to an effect; its earlier value is taken back.</summary>
    public void SetRelicBuff(int key, eEffectType bufftype, long value)
    {
    }

    public void SetPeerageBuff(int key, eEffectType bufftype, long value)
    {
    }

    public void SetMuscleReinforceBuffValue(int key, eEffectType bufftype, long value)
    {
    }

    public void ResetComradePassive()
    {
    }

    public void AddComradePassive(eEffectType bufftype, long value)
    {
    }

    /// <summary>Starts a companion's buff for so many seconds.</summary>
    public void AddComradeBuff(eEffectType bufftype, int skillid, long value, float duration)
    {
    }

    public void ResetComradeBuffActive()
    {
    }

    public void SetAdsBuff(eEffectType bufftype, int value)
    {
    }

    public void ResetAdsBuff(eEffectType bufftype)
    {
    }

    public long GetRelicBuffValue(eEffectType bufftype) => 0;

    public long GetPeerageBuffValue(eEffectType bufftype) => 0;

    /// <summary>Lets the companions' buffs run down; run every frame.</summary>
    public void ControlBuffTime()
    {
    }
}
