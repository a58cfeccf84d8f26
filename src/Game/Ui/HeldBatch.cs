using System.Collections;

namespace SpiltInk;

/// <summary>What a held button does.</summary>
public abstract class HeldBatch(Component owner)
{
    Routine? hold;

    public bool IsRunning => hold is { IsDone: false };

    public void Press()
    {
        if (!IsRunning)
        {
            hold = owner.StartRoutine(Hold());
        }
    }

    public void Release() => hold?.Stop();

    private protected abstract IEnumerator Hold();
}

/// <summary>A step at once, more of them in ever shorter pauses, and in the end one report of them all.</summary>
/// <typeparam name="TBody">Describes the steps done so far; one is made for each hold.</typeparam>
/// <remarks>The hold also ends when nothing more can be done, and when its owner is hidden.</remarks>
public sealed class HeldBatch<TBody>(Component owner) : HeldBatch(owner)
{
    public required Func<TBody> Begin { get; init; }

    public required Func<TBody, bool> CanStep { get; init; }

    public required Action<TBody> Step { get; init; }

    /// <summary>Seconds after so many steps.</summary>
    public Func<int, float> Pause { get; init; } = Global.GetWaitSecond;

    /// <summary>Hears of every hold exactly once, also of one that had nothing to do.</summary>
    public Action<TBody>? Send { get; init; }

    private protected override IEnumerator Hold()
    {
        var body = Begin();
        try
        {
            for (var steps = 1; CanStep(body); steps++)
            {
                Step(body);
                if (!CanStep(body))
                {
                    break;
                }
                yield return YieldInstructionCache.WaitForSeconds(Pause(steps));
            }
        }
        finally
        {
            Send?.Invoke(body);
        }
    }
}
