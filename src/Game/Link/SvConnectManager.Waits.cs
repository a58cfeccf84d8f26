using System.Collections;

namespace SpiltInk;

/// <summary>What a player waits for who wants something while an answer is overdue.</summary>
public partial class SvConnectManager
{
    const float ToastTime = 3;

    /// <summary>The player waits for the overdue answer.</summary>
    bool isAwaited;

    /// <summary>
    /// Asked by every press that costs or claims something. While an answer is overdue the player waits for it and then
    /// reads how that went; his press isn't repeated for him, since its price may be another one now.
    /// </summary>
    public bool MayBegin()
    {
        if (IsOverdue && !StopConnect && !isAwaited)
        {
            StartRoutine(CatchUp(static () => SingleManager.OpenToast(LocalizationText.GetText("line_back"), ToastTime)));
        }
        return !IsOverdue && !StopConnect;
    }

    /// <summary>Tries at once, until nothing is overdue, a try that began after the press was in vain, or the player has waited long enough.</summary>
    IEnumerator CatchUp(Action? caughtUp = null)
    {
        var (since, pressed) = (Time.UnscaledNow, begunTry);
        isAwaited = true;
        CoverCamera.HoldForAnswer();
        try
        {
            while (IsOverdue && vainTry <= pressed && !HasWaited(since))
            {
                yield return null;
            }
        }
        finally
        {
            isAwaited = false;
            CoverCamera.ReleaseForAnswer();
        }
        TellOfSilence(IsOverdue);
        if (!IsOverdue)
        {
            caughtUp?.Invoke();
        }
    }

    /// <summary>What the player had asked for never goes out behind an overdue answer; other things may go on when it has come.</summary>
    IEnumerator CatchUpFor(SvRequest request)
    {
        yield return null;
        if (!IsOverdue)
        {
            yield break;
        }
        if (request is { WantsCover: true, Errand: Errand.Ask })
        {
            MayBegin();
        }
        else if (request.WantsCover && !isAwaited)
        {
            yield return CatchUp();
        }
        if (IsOverdue)
        {
            GiveUp(request);
        }
    }
}
