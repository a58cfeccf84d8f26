/*
 * Receives the blows that the other figure's clips deal through NormalAttack and SkillAttack, and
 * ignores them outside a PVP battle. Attacked and FakeAttacked both put up a number, but only
 * Attacked passes the damage on to be counted. The look of a hit isn't handed over: it is read
 * from the attacker's present clip, and the attacker is taken to be this figure's own target.
 */
namespace SpiltInk;

/// <summary>How the hero takes the hits of a duel: he shows them and has them counted, but doesn't fall.</summary>
public partial class Ostrel
{
    const float NumberHeight = 2;

    /// <summary>Hit effects of skills lie this much nearer than the figures.</summary>
    const float EffectNearness = -5;

    public override void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType)
    {
        if (BattleHandler.type != BattleType.PVP)
        {
            return;
        }
        ShowNumber(damage, bcritical, skillid);
        BattleHandler.SetPvpDamage(team, damage);
        skeleton.Flash();
        if (GetMonoTarget() is Ostrel attacker)
        {
            PlayAttackedEffect(attacker);
        }
    }

    public override void FakeAttacked(BigInteger damage, bool bcritical, int skillid)
    {
        if (BattleHandler.type != BattleType.PVP)
        {
            return;
        }
        ShowNumber(damage, bcritical, skillid);
        // SkillAttack sends 11, 12, 14 and 15 here; during the clips of skills 1 and 2 only the
        // number appears.
        if (GetMonoTarget() is Ostrel attacker && (attacker.GetAnimState("Skill_4") || attacker.GetAnimState("Skill_5")))
        {
            PlayAttackedEffect(attacker);
        }
    }

    void ShowNumber(BigInteger damage, bool isCritical, int skill) => BattleUIManager.Present?.GetDamageText(
        damage, isCritical, Object.Position + new Vector3(Time.Random.NextSingle() - 0.5f, NumberHeight, 0), skill, -1);

    void PlayAttackedEffect(Ostrel attacker)
    {
        var place = GetBoneWorldPosByBoneName("damage");
        // HitEffect is null for Skill3, for instance. The effect is fetched last, so none is taken
        // when bone or kind is missing.
        if (!place.onSucces || attacker.HitEffect is not var (kind, spread)
            || EffectHandler.GetEffectObj(kind, new Vector2(place.vec.X, place.vec.Y)) is not { } effect)
        {
            return;
        }
        // Only Skill4 (1) and Skill5 (1.4) have a spread.
        if (spread > 0)
        {
            effect.Position += new Vector3(EffectHandler.Scatter(spread), EffectHandler.Scatter(spread), EffectNearness);
        }
        else if (attacker.GetAnimNum() == (int)OstAnimState.NormalAttack)
        {
            effect.Angles = new Vector3(0, team == eTeam.Friendly ? 180 : 0, 0);
        }
        EffectHandler.Start(effect);
    }
}
