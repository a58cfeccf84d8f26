namespace SpiltInk;

/// <summary>The bar of a duel: both players' shares of the damage, and the swords that clash between them.</summary>
public partial class BattleUIManager
{
    static readonly Shake clash = new(40, 0);

    [Scene] readonly SceneObject goBattleDamageRate = null!;
    [Scene] readonly ParticleSystem ptcBattleHpBarSpark = null!;

    Sequence? seqBattleHp;

    /// <summary>The player's share of a duel's damage, from 0 to 1 and in percent.</summary>
    public void SetPvpDamage(float frate, int irate)
    {
        var mine = (int)MathF.Round(frate * 100);
        txtMyOstPercent.Value = FormatString.Percent(mine);
        txtEnemyOstPercent.Value = FormatString.Percent(MathF.Round((1 - frate) * 100));
        seqBattleHp?.Kill();
        seqBattleHp = new Sequence(this)
            .Append(sldBattleDamageRate.SlideTo(frate, 0.2f))
            .Call(() => goBattleDamageRate.SetActive(irate == 50), "even")
            .Call(() => PvpBattleSwordSpark(mine), "sparks")
            .Append(rtrfBattleDamageSword.ShakeAnchored(new Vector2(10, 0), 0.2f, clash));
    }

    /// <summary>Sparks fly while neither is far ahead.</summary>
    public void PvpBattleSwordSpark(float value)
    {
        if (value is <= 40 or >= 60)
        {
            ptcBattleHpBarSpark.Stop();
        }
        else if (!ptcBattleHpBarSpark.IsPlaying)
        {
            ptcBattleHpBarSpark.Play();
        }
    }
}
