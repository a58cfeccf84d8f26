using System.Collections;

namespace SpiltInk;

/// <summary>What a request waits for: its turn, a network, and a reply that takes its time.</summary>
public partial class SvConnectManager
{
    /// <summary>A bar that is gone sooner would only flicker.</summary>
    const float BarDelay = 1;

    /// <summary>Requests that change the player's data and wait for their turn, the earliest first.</summary>
    readonly List<SvRequest> waiting = [];

    IEnumerator WaitForTurn(SvRequest request)
    {
        waiting.Add(request);
        try
        {
            while (DataSavingCount > 0 || waiting[0] != request)
            {
                if (!HasNetwork)
                {
                    // The turn is held by one that waits for the network, too: the player must reach the message.
                    request.ReleaseCover();
                }
                yield return null;
            }
            request.TakeTurn();
        }
        finally
        {
            waiting.Remove(request);
        }
    }

    IEnumerator WaitForNetwork(SvRequest? request = null)
    {
        CheckNetwork();
        while (!HasNetwork)
        {
            // The player must reach the message.
            request?.ReleaseCover();
            yield return YieldInstructionCache.WaitForSeconds(ShortPoll);
        }
        request?.HoldCover();
    }

    /// <summary>The tables are the one long reply: when they take their time, the start screen shows how much has come.</summary>
    static IEnumerator ShowProgress(Transfer transfer)
    {
        var start = Time.UnscaledNow;
        var isShown = false;
        while (!transfer.IsDone)
        {
            if (!isShown && Time.UnscaledNow - start > BarDelay)
            {
                isShown = true;
                IntroUIManager.Present?.SetLoadingBar(true);
            }
            if (isShown && transfer.Progress > 0)
            {
                IntroUIManager.Present?.UpdateLoadingBar(transfer.Progress);
            }
            yield return null;
        }
        IntroUIManager.Present?.SetLoadingBar(false);
    }
}
