using System.Runtime.CompilerServices;

namespace SpiltInk;

/// <summary>
/// A transition or a result of the battle screen: covers that come and go, and steps that change the battle behind them.
/// When another change of mode overtakes it, its covers still go, but it no longer touches the battle.
/// </summary>
public sealed class BattleTimeline(BattleUIManager screen)
{
    readonly int change = BattleHandler.ChangeNumber;

    public Sequence Sequence { get; } = new(screen);

    public BattleTimeline Wait(float seconds)
    {
        Sequence.Wait(seconds);
        return this;
    }

    /// <summary>Adds a step that always runs.</summary>
    public BattleTimeline Step(Action work, [CallerArgumentExpression(nameof(work))] string name = "")
    {
        Sequence.Call(work, name);
        return this;
    }

    /// <summary>Adds a step that is left out once another change of mode has begun.</summary>
    public BattleTimeline Change(Action work, [CallerArgumentExpression(nameof(work))] string name = "") =>
        Step(() =>
        {
            if (change == BattleHandler.ChangeNumber)
            {
                work();
            }
        }, name);

    /// <summary>Puts a mode in force, and then does what goes with it; both are left out once another change has begun.</summary>
    public BattleTimeline Arrive(BattleType mode, Action work, [CallerArgumentExpression(nameof(work))] string name = "") =>
        Step(() =>
        {
            if (BattleHandler.Arrive(mode, change))
            {
                if (mode != BattleType.PVP)
                {
                    // In a duel the hero's numbers come from the record that he fights with.
                    CreatureHandler.CalcOstAttack();
                    CreatureHandler.CalcOstSpeed();
                }
                work();
            }
        }, name);

    /// <summary>Adds motions that start together, when everything before them has ended.</summary>
    public BattleTimeline Then(params ReadOnlySpan<Tween> motions) => At(Sequence.Length, motions);

    /// <summary>Adds motions that start at a time of their own.</summary>
    public BattleTimeline At(double time, params ReadOnlySpan<Tween> motions)
    {
        foreach (var motion in motions)
        {
            Sequence.Insert(time, motion);
        }
        return this;
    }
}
