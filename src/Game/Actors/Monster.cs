namespace SpiltInk;

/// <summary>A monster, its labels for each battle mode, and how it takes hits.</summary>
public partial class Monster : Creature
{
    /// <summary>The mode that the monster was placed for.</summary>
    public BattleType battleType { get; set; }
    public BigInteger dropGold { get; set; }

    /// <summary>Gold dungeon: this one is the level's boss.</summary>
    public bool bBossCheck { get; set; }

    /// <summary>Soul dungeon: the enemy's place in the party.</summary>
    public int iMobIndex { get; set; }

    /// <summary>Soul dungeon: hit points left, from 0 to 1.</summary>
    public float fMobRemainHp { get; set; } = 1;

    /// <summary>How far the diamond dungeon's stone is broken.</summary>
    public StoneStep DIaStoneStep { get; set; }

    /// <summary>How far the relic dungeon's stone is broken.</summary>
    public RelicStoneStep RelicStoneStep { get; set; }

    /// <summary>Effects of a boss that charges, breaks and dies; transitions and results play them, too.</summary>
    public ParticleSystem? psChageEffect { get; set; }
    public ParticleSystem? psExplosionEffect { get; set; }
    public ParticleSystem? psDieEffect { get; set; }

    /// <summary>Labels the monster for a mode other than the stage road.</summary>
    public void SetDataInfo(BattleType type, string strname, BigInteger hp, int index)
    {
    }

    public void ChangeAnimState(MobAnimState animState, int comradeskill)
    {
    }

    public virtual void PlayAttackedEffect(int comradeskill)
    {
    }

    public Vector3 BoneGoldDgPosition(bool random) => Vector3.Zero;

    public Vector3 BoneDiaDgPosition(bool random) => Vector3.Zero;

    public Vector3 BoneProteinDgPosition(bool random) => Vector3.Zero;

    public Vector3 BoneRelicDgPosition(bool random) => Vector3.Zero;

    public void ObjectOff()
    {
    }
}
