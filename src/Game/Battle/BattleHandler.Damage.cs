namespace SpiltInk;

/// <summary>The protein dungeon's damage goals, and both sides' share in a duel.</summary>
public partial class BattleHandler
{
    public static BigInteger biFriendlyDamage { get; set; }
    public static BigInteger biEnemyDamage { get; set; }

    /// <summary>The target of the protein dungeon was hit.</summary>
    public void GetDamage(BigInteger bidam, bool bcritical)
    {
    }

    public void ProteinDgPunch()
    {
    }

    public void ShowEffect(BattleType type, EffectTemplateKey key, Vector2 startpos)
    {
    }

    /// <summary>A hero of the duel was hit: the player's is <see cref="eTeam.Friendly"/>.</summary>
    public static void SetPvpDamage(eTeam team, BigInteger bidamage)
    {
    }

    public void ActionExitPvpBattle()
    {
    }
}
