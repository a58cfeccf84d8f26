namespace SpiltInk;

/// <summary>How a monster takes hits and shows them, mode by mode.</summary>
public partial class Monster
{
    /// <summary>Farther right it hasn't reached the field yet, and nothing can hurt it.</summary>
    const float FieldEdge = 15;

    static readonly Vector3 BelowBone = new(0, -2, 0);

    public override void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType)
    {
        if (bDead || battleType != BattleHandler.type || !BelongsTo(battleType))
        {
            return;
        }

        if (IsRaid(battleType))
        {
            ChangeAnimState(MobAnimState.Damage, comradeskill);
            return;
        }

        if (trfCreature.LocalPosition.X > FieldEdge)
        {
            return;
        }

        base.Attacked(damage, bcritical, skillid, comradeskill, battleType);
        if (battleType != BattleType.DiaDg)
        {
            ChangeAnimState(MobAnimState.Damage, comradeskill);
        }

        if (battleType == BattleType.ProteinDg)
        {
            BattleHandler.Present?.GetDamage(damage, bcritical);
        }

        ShowDamage(damage, bcritical, skillid, comradeskill, battleType is BattleType.EpicStage or BattleType.BossStage or BattleType.Tower);
        if (battleType is BattleType.DiaDg or BattleType.ProteinDg)
        {
            PlayAttackedEffect(-1);
        }

        ShowHitPoints(comradeskill);
    }

    public override void FakeAttacked(BigInteger damage, bool bcritical, int skillid)
    {
        if (battleType != BattleHandler.type)
        {
            return;
        }

        if (battleType != BattleType.DiaDg)
        {
            ChangeAnimState(MobAnimState.Damage, -1);
        }

        if (IsRaid(battleType))
        {
            return;
        }

        var shown = BuffManager.Instance.CalcAllGetDamage(battleType, damage);
        ShowDamage(shown, bcritical, skillid, -1, battleType is BattleType.BossStage or BattleType.Tower or BattleType.GoldDg);
        if (CreatureHandler.ost is { } hero && (hero.GetAnimState("Skill_4") || hero.GetAnimState("Skill_5")))
        {
            PlayAttackedEffect(-1);
        }
    }

    public override void SetCurHp(BigInteger bihp, BattleType battleType)
    {
        base.SetCurHp(bihp, battleType);
        if (battleType != BattleType.DiaDg)
        {
            ChangeAnimState(MobAnimState.Damage, -1);
        }

        ShowHitPoints(-1);
    }

    static bool IsRaid(BattleType type) => type is BattleType.PVE or BattleType.PVEBattle;

    /// <summary>A raid's boss stands in the room and in the fight alike.</summary>
    bool BelongsTo(BattleType type) => battleType == type || (IsRaid(battleType) && IsRaid(type));

    /// <summary>Hit points left in whole thousandths, from 0 to 1.</summary>
    float HpShare() => healthPoint <= 0 ? 0 : (int)(healthPoint * 1000 / maxHealthPoint) / 1000f;

    void ShowDamage(BigInteger damage, bool bcritical, int skillid, int comradeskill, bool isLow)
    {
        if (BattleUIManager.Present is not { } screen)
        {
            return;
        }

        var bone = GetBoneWorldPosByBoneName("damage");
        Vector3? place = battleType switch
        {
            BattleType.DiaDg => BoneDiaDgPosition(false),
            BattleType.ProteinDg => BoneProteinDgPosition(false),
            BattleType.RelicDg => BoneRelicDgPosition(false),
            _ when bone.onSucces => isLow ? bone.vec + BelowBone : bone.vec,
            BattleType.SoulDg => trfCreature.Position + new Vector3(EffectHandler.Scatter(0.5f), 2, 0),
            _ => null,
        };
        if (place is { } found)
        {
            screen.GetDamageText(damage, bcritical, found, skillid, comradeskill);
        }
    }

    /// <summary>Shows the hit points in the bar of the mode; stones break by them.</summary>
    void ShowHitPoints(int comradeskill)
    {
        var screen = BattleUIManager.Present;
        var share = HpShare();
        switch (battleType)
        {
            case BattleType.Stage or BattleType.ThemeDg:
                ShowOwnBar(share);
                break;
            case BattleType.EpicStage or BattleType.BossStage or BattleType.Tower:
                screen?.SetMonHPBarValue(share);
                break;
            case BattleType.GoldDg when bBossCheck:
                screen?.SetMonHPBarValue(share);
                break;
            case BattleType.GoldDg:
                ShowOwnBar(share);
                break;
            case BattleType.SoulDg:
                fMobRemainHp = share;
                ShowOwnBar(share);
                break;
            case BattleType.DiaDg:
                screen?.SetMonHPBarValue((float)healthPoint);
                BreakDiamond(share, comradeskill);
                break;
            case BattleType.RelicDg:
                screen?.SetMonHPBarValue(share);
                BreakRelic(share);
                break;
        }
    }

    void ShowOwnBar(float share)
    {
        // A death has emptied the bar and given it back.
        if (!bDead)
        {
            BattleUIManager.Present?.SetHPBarValue(this, share);
        }
    }

    void BreakDiamond(float share, int comradeskill)
    {
        var step = share switch
        {
            <= 0.25f => StoneStep.Step3,
            <= 0.5f => StoneStep.Step2,
            <= 0.75f => StoneStep.Step1,
            _ => StoneStep.Step0,
        };
        if (step == DIaStoneStep && healthPoint > 0)
        {
            ChangeAnimState(MobAnimState.Damage, comradeskill);
            return;
        }

        if (healthPoint > 0)
        {
            psExplosionEffect?.Play();
        }

        DIaStoneStep = step;
        ChangeAnimState((int)MobAnimState.Change);
    }

    void BreakRelic(float share)
    {
        if (healthPoint <= 0)
        {
            RelicStoneStep = RelicStoneStep.Step3;
            return;
        }

        var step = share switch
        {
            <= 0.34f => RelicStoneStep.Step2,
            <= 0.67f => RelicStoneStep.Step1,
            _ => RelicStoneStep.Step0,
        };
        if (step != RelicStoneStep)
        {
            psExplosionEffect?.Play();
            RelicStoneStep = step;
        }

        ChangeAnimState((int)MobAnimState.Damage);
    }
}
