namespace SpiltInk;

/// <summary>Rings at the hero's feet while a companion's buff lasts, and effects that follow his hands.</summary>
public partial class Ostrel
{
    [Scene] readonly ParticleSystem psAtkBuff = null!;
    [Scene] readonly ParticleSystem psGoldBuff = null!;
    [Scene] readonly ParticleSystem psBossBuff = null!;

    public void TurnOnBuff(eEffectType bufftype)
    {
        if (AuraOf(bufftype) is { IsPlaying: false } aura)
        {
            aura.Play();
        }
    }

    public void TurnOffComradeBuff(eEffectType bufftype) => AuraOf(bufftype)?.Stop();

    /// <summary>Moves an effect onto the bone that a skill is done with.</summary>
    public void SkillEffect(SceneObject skilleffect, int skillnum)
    {
        var (figure, bone) = skillnum switch
        {
            0 => (skeleton, "weaponeffect2"),
            1 => (skeleton, "weaponeffect1"),
            2 => (velmoraSkill.Get<Skeleton>(), "effect2"),
            3 => (skeleton, "weaponeffect3"),
            _ => default,
        };
        if (figure != null && figure.TryGetBoneInWorld(bone, out var place))
        {
            skilleffect.Position = place;
        }
    }

    ParticleSystem? AuraOf(eEffectType buff) => IsFighting
        ? buff switch
        {
            eEffectType.AtkBuff => psAtkBuff,
            eEffectType.GoldBuff => psGoldBuff,
            eEffectType.BossDamage => psBossBuff,
            _ => null,
        }
        : null;
}
