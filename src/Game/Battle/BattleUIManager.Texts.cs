namespace SpiltInk;

/// <summary>Numbers and words that float over the battle.</summary>
public partial class BattleUIManager
{
    public bool bDamageTextShow { get; set; } = true;

    public void GetDamageText(BigInteger damage, bool bcritical, Vector3 pos, int skillid, int comradeskill)
    {
    }

    public void GetBuffText(eEffectType buffType)
    {
    }

    public void GetGoldText(BigInteger getgold)
    {
    }

    /// <summary>A point of the world as a place on the canvas of the floating texts.</summary>
    public Vector2 ConvertWorldPosToFrontUIPos(Vector2 pos) => Vector2.Zero;

    public void SetDamageTextShow(bool onoff) => bDamageTextShow = onoff;
}
