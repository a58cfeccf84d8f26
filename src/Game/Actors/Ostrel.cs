namespace SpiltInk;

/// <summary>
/// The hero: his numbers, his skills and the cycle of his attacks. The opponent of a duel and the other players of a
/// raid are the same, told apart by their team. This file sets him up.
/// </summary>
public partial class Ostrel : Creature
{
    const string HeroName = "오스트렐";
    const int HeroHealth = 10000;

    /// <summary>No player's hero is nearly as fast: a snapshot that says so is broken.</summary>
    const float MaxDuelSpeed = 100;

    public eTeam team { get; set; }

    /// <summary>What a duel adds to the base chance of a critical hit.</summary>
    public long criticalRate { get; set; }

    /// <summary>The skills in the order in which they are tried.</summary>
    public List<cSkillInfo> skillList { get; } = [];
    public List<Creature> targetList { get; } = [];

    /// <summary>Makes this the player's hero, from the player's own data.</summary>
    public override void SetData()
    {
        ComeAlive();
        SetDataOnly();
        ForgetBattle();
        DressAsPlayer();
    }

    /// <summary>Recomputes the player's numbers alone.</summary>
    public void SetDataOnly()
    {
        CalcBaseDamage();
        ResetSkillData();
        CalcSkillDamages();
        CalcAttackSpeed();
    }

    /// <summary>Makes this a duel's hero.</summary>
    public void SetData(cPvpSpec spec)
    {
        ComeAlive();
        SetDuelDamage(spec);
        ForgetBattle();
        SetSpeed(spec.speed is > 0 and < MaxDuelSpeed ? spec.speed : 1);
        Dress(spec.weaponView, spec.costumeView);
    }

    /// <summary>Dresses a figure of the raid room.</summary>
    public void SetData(int weaponView, int costumeView) => Dress(weaponView, costumeView);

    public void SetTeam(eTeam dteam) => team = dteam;

    public List<cSkillInfo> SkillSortedList() => skillList;

    void ComeAlive()
    {
        onChangeAnim = false;
        bDead = false;
        creatureName = HeroName;
        maxHealthPoint = healthPoint = HeroHealth;
    }

    void ForgetBattle()
    {
        monoTarget = null;
        maxFeverGauge = BuffManager.Instance.FeverStepMax;
        feverGauge = feverVibeNum = 0;
        onFeverMode = false;
        targetList.Clear();
    }

    void DressAsPlayer()
    {
        var player = DataHandler.PlayData;
        Dress(player.weaponView, player.costumeView);
        VelmoraSkinSet(player.skin, Global.GetVelmoraSkinSTO(player.skin));
    }

    /// <summary>The awakening shown is always the player's own.</summary>
    void Dress(int weaponView, int costumeView)
    {
        ClothesSet(Math.Max(IdPreset.None, costumeView));
        WeaponSet(Math.Max(IdPreset.None, weaponView));
        AwakenEffectSet(DataHandler.PlayData.awake);
    }
}
