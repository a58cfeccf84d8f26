using System.Collections;

namespace SpiltInk;

/// <summary>The scene between two runs: puts everything that outlives scenes back to its start.</summary>
public class RestartManager : StartScreen<RestartManager>
{
    const float Rest = 10;
    const int LastStep = 36;

    /// <summary>
    /// What outlives scenes, by the frame in which it is put back: each piece has time to let go of the ones before it.
    /// The managers of the old scene need nothing, they ended with it.
    /// </summary>
    static readonly Dictionary<int, Action> Steps = new()
    {
        [1] = () => Time.Scale = 0,
        [18] = EndLines,
        [19] = () => SvConnectManager.Instance.ResetAll(),
        [20] = () => BuffManager.Instance.ResetAll(),
        [21] = MonsterFactory.ResetAll,
        [22] = CreatureHandler.ResetAll,
        [23] = EffectHandler.ResetAll,
        [24] = EffectFactory.ResetAll,
        [25] = UIPoolFactory.ResetAll,
        [26] = DataHandler.ResetAll,
        [27] = BattleHandler.ResetAll,
        [28] = () => AdsMgr.Instance.ResetAll(),
        [29] = () => SingleManager.Instance.ResetAll(),
        [32] = Assets.Trim,
        [35] = () => Time.Scale = 1,
        [LastStep] = CoverCamera.CoverReset,
    };

    [Scene] readonly Text txtVersion = null!;
    [Scene] readonly Camera mainCamera = null!;

    /// <summary>Tells how much of the rest is over.</summary>
    [Scene] readonly Slider sldRest = null!;

    /// <summary>Puts everything back at once: for tests and tools that start the game again in one process.</summary>
    public static void ResetAll()
    {
        for (var frame = 1; frame <= LastStep; frame++)
        {
            Steps.GetValueOrDefault(frame)?.Invoke();
        }
    }

    static void EndLines()
    {
        Service.Rooms.End();
        Service.Chat.End();
    }

    protected override void Started()
    {
        SingleManager.SetPlay(false);
        TouchViewer.Present?.SetCamera(mainCamera);
        txtVersion.Value = Global.AppVersion();
        StartRoutine(Restart());
    }

    IEnumerator Restart()
    {
        yield return null;
        for (var frame = 1; frame <= LastStep; frame++)
        {
            Steps.GetValueOrDefault(frame)?.Invoke();
            yield return null;
        }
        sldRest.SlideTo(1, Rest).Ease(Ease.Linear);
        yield return YieldInstructionCache.WaitForSeconds(Rest);
        Scenes.Load("Intro Scene");
    }
}
