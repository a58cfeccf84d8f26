namespace SpiltInk;

/// <summary>A monster of any battle mode. This file labels it for its mode and moves its figure.</summary>
public partial class Monster : Creature
{
    const string AnimNum = "AnimNum";
    const string StepNum = "StepNum";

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

    /// <summary>Draws the monster as one thing among the others.</summary>
    public SortingGroup? sortSkeleton { get; set; }

    /// <summary>A second figure that does whatever the first one does.</summary>
    public FigureController? secondAnimator { get; set; }

    public bool bHaveSecondSkeleton => secondAnimator != null;

    public Sprite? sprMonster => skeleton.Figure is { } figure ? Assets.Sprite($"MonsterPicture[{figure.Name}]") : null;

    /// <summary>Labels the monster for the stage road.</summary>
    public override void SetData()
    {
        var data = CreatureHandler.data;
        (creatureName, maxHealthPoint, dropGold) = (data.name, data.hp, data.dropGold);
        base.SetData();
        battleType = BattleType.Stage;
        GiveHpBar();
    }

    /// <summary>Labels the monster for a mode other than the stage road.</summary>
    public void SetDataInfo(BattleType type, string strname, BigInteger hp, int index)
    {
        bDead = false;
        battleType = type;
        creatureName = strname;
        maxHealthPoint = healthPoint = hp;
        switch (type)
        {
            case BattleType.EpicStage or BattleType.BossStage:
                dropGold = CreatureHandler.bossdata.dropGold;
                break;
            case BattleType.GoldDg:
                bBossCheck = index == 0;
                if (!bBossCheck)
                {
                    GiveHpBar();
                }

                break;
            case BattleType.EquipDg or BattleType.ThemeDg:
                GiveHpBar();
                break;
            case BattleType.SoulDg:
                GiveHpBar();
                iMobIndex = index;
                fMobRemainHp = HpShare();
                break;
            case BattleType.DiaDg:
                DIaStoneStep = StoneStep.Step0;
                break;
            case BattleType.RelicDg:
                RelicStoneStep = RelicStoneStep.Step0;
                break;
        }
    }

    /// <summary>Changes the animation and shows what belongs to it.</summary>
    public void ChangeAnimState(MobAnimState animState, int comradeskill)
    {
        if (!Object.ActiveSelf || !Animate((int)animState))
        {
            return;
        }

        if (animState != MobAnimState.Idle)
        {
            PlayAttackedEffect(comradeskill);
        }

        if (animState == MobAnimState.Death)
        {
            PlayDeathEffect();
        }

        onChangeAnim = false;
    }

    public override void ChangeAnimState(int nextAnimNum)
    {
        if (!Animate(nextAnimNum))
        {
            return;
        }

        if (nextAnimNum is (int)MobAnimState.Damage or (int)MobAnimState.Change)
        {
            PlayAttackedEffect(-1);
        }
        else if (nextAnimNum == (int)MobAnimState.Death)
        {
            PlayDeathEffect();
        }

        onChangeAnim = false;
    }

    public Sprite? GetBossSprte() => sprMonster;

    public void SetLayer(int order) => skeleton.Order = order;

    public void ChangeImage(RelicStoneStep step) => RelicStoneStep = step;

    public void Test() => CallIn(2, SceneObjectOff);

    /// <summary>Gives the monster back to its pool.</summary>
    public void ObjectOff() => Object.SetActive(false);

    /// <summary>Called by the clip in which a monster is knocked out of the page.</summary>
    public void SceneObjectOff()
    {
        if (bDead)
        {
            CreatureHandler.DeactiveStageMonster(this);
            ObjectOff();
        }
    }

    /// <summary>Asks the controller for an animation; false when it stays as it is. The guard is set afterwards.</summary>
    bool Animate(int animation)
    {
        var current = animator.GetInt(AnimNum);
        if (current == animation || onChangeAnim)
        {
            return false;
        }

        // The guard stays: the dead are moved no more until they are labelled anew.
        onChangeAnim = true;
        if (current == (int)MobAnimState.Death)
        {
            return false;
        }

        if (battleType == BattleType.RelicDg)
        {
            animator.SetInt(StepNum, (int)RelicStoneStep);
        }
        else if (battleType == BattleType.DiaDg)
        {
            animator.SetInt(StepNum, (int)DIaStoneStep);
        }

        animator.SetInt(AnimNum, animation);
        secondAnimator?.SetInt(AnimNum, animation);
        return true;
    }

    void GiveHpBar()
    {
        BattleUIManager.Present?.SetNewHPBar(this);
        RepositionHpBar();
    }
}
