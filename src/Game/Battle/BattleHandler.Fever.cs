/*
 * Runs fever as a routine that spawns monsters and drives the hero's attacks at a fixed beat.
 * StartFeverMode starts it on the stage road only, one at a time; StopFeverMode cuts it short, as
 * each change of mode does.
 */
using System.Collections;

namespace SpiltInk;

/// <summary>Fever: for some seconds the hero fights all that come, and many come.</summary>
public partial class BattleHandler
{
    const int FeverLock = 8;
    const float FeverTick = 0.25f;

    [Scene] readonly StormSky storm = null!;

    Routine? fever;

    public void StartFeverMode()
    {
        if (!DataHandler.IsOpenFeverBtn())
        {
            Main?.LockPopupShowPanel(FeverLock);
            return;
        }
        if (Main?.bFeverOn == false)
        {
            return;
        }
        // A full gauge asks again until the fever empties it.
        if (TypeNow == BattleType.Stage && fever is not { IsDone: false })
        {
            // An open overlay only suppresses the fade and the canvas; the fever itself starts all
            // the same.
            if (!Overlay.IsAnyOpen)
            {
                Screen?.SetFeverFade();
                Main?.OnOffCanvas_7(true);
            }
            fever = StartRoutine(RunFever());
        }
        if (TutorialManager.Present is { bFeverTutoIng: true } tutorial)
        {
            tutorial.NextFeverTuto(5);
        }
        Screen?.PauseBossAuto();
    }

    public void StopFeverMode()
    {
        // A stopped routine never reaches its last lines, so the storm and the hero's fever are
        // ended here as well.
        fever?.Stop();
        storm.Clear();
        CreatureHandler.ost?.EndFeverMode();
    }

    IEnumerator RunFever()
    {
        var left = BuffManager.Instance.CalcAllFeverTime();
        Main?.InitFeverUI();
        storm.Gather();
        CreatureHandler.SpawnFeverMonster();
        yield return YieldInstructionCache.WaitForSeconds(1);
        CreatureHandler.ost?.PlayFeverMode();
        yield return YieldInstructionCache.WaitForSeconds(0.3f);
        // The 1.3 seconds of lead-in aren't taken from the fever time. A time of 10 gives 40
        // rounds, and a remainder still gets a full one: 1.1 gives 5.
        for (; left > 0; left -= FeverTick)
        {
            CreatureHandler.SpawnFeverMonster();
            CreatureHandler.ost?.FeverModeAnimStart();
            yield return YieldInstructionCache.WaitForSeconds(FeverTick);
        }
        storm.Clear();
        CreatureHandler.ost?.EndFeverMode();
        VoiceManager.Present?.VoiceVelmoraStart();
    }
}
