namespace SpiltInk;

/// <summary>The creatures' hit-point bars, and the great one at the top.</summary>
public partial class BattleUIManager
{
    readonly Dictionary<Creature, HPBar> dicHpBarByMonster = [];

    /// <summary>Gives a creature a bar, unless it has one or all are in use.</summary>
    public void SetNewHPBar(Creature target)
    {
        if (BarOf(target) == null && UIPoolFactory.PlayHPBarUI()?.Get<HPBar>() is { } bar)
        {
            bar.target = target;
            dicHpBarByMonster[target] = bar;
        }
    }

    /// <summary>Shows hit points from 0 to 1 for a moment.</summary>
    public void SetHPBarValue(Creature target, float value)
    {
        SetNewHPBar(target);
        BarOf(target)?.Show(value);
    }

    /// <summary>Takes the creature's bar away; a bar that leaves already isn't asked twice.</summary>
    public void OffHpBar(Creature target) => BarOf(target)?.Leave();

    public void AllResetHPBar()
    {
        foreach (var creature in dicHpBarByMonster.Keys)
        {
            OffHpBar(creature);
        }
    }

    public void RepositionHPBar(Creature target, Vector3 pos)
    {
        if (dicHpBarByMonster.TryGetValue(target, out var bar))
        {
            bar.Object.Rect!.AnchoredPosition = ConvertWorldPosToFrontUIPos(Flat(pos));
        }
    }

    /// <summary>The great bar at the top: from 0 to 1, in the diamond dungeon the hit points themselves.</summary>
    public void SetMonHPBarValue(float value)
    {
        var battle = BattleHandler.Present;
        switch (BattleHandler.type)
        {
            case BattleType.DiaDg or BattleType.ProteinDg:
                bars[BattleType.DiaDg].Get<BossHpBar>()!.SetCurHp(value);
                return;
            case BattleType.EquipDg or BattleType.SoulDg when battle != null:
                value = WaveLeft(battle.iBattleCount, battle.iBattleCountTotal, value);
                break;
        }
        Glide(bars[BattleType.BossStage].HitPoints!, value, 0.1f);
    }

    /// <summary>A bar has gone back to the pool.</summary>
    internal void ForgetHpBar(HPBar bar)
    {
        if (bar.target is { } owner && dicHpBarByMonster.GetValueOrDefault(owner) == bar)
        {
            dicHpBarByMonster.Remove(owner);
        }
    }

    /// <summary>What is left of a wave when so many stand and the one in front has that share of its hit points.</summary>
    static float WaveLeft(int count, int total, float share) =>
        count < 1 ? 0 : (share <= 0 ? count : count - 1 + share) / total;

    /// <summary>The bar that serves a creature.</summary>
    HPBar? BarOf(Creature target) => dicHpBarByMonster.GetValueOrDefault(target) is { IsLeaving: false } bar ? bar : null;
}
