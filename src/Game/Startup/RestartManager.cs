using System.Collections;

namespace SpiltInk;

/// <summary>The scene between two runs: puts everything that outlives scenes back to its start.</summary>
public class RestartManager : Component
{
    const float Rest = 10;
    const float MayActivateFrom = 0.8f;

    /// <summary>What the game scene leaves behind, one piece a frame; an empty step waits for the engine to let go of it.</summary>
    static readonly Action[] Steps =
    [
        () => Time.Scale = 0,
        Spinner.RemoveInstance,
        IntroUIManager.RemoveInstance,
        PvpManager.RemoveInstance,
        MailManager.RemoveInstance,
        QuestManager.RemoveInstance,
        GachaUIManager.RemoveInstance,
        MainUIManager.RemoveInstance,
        ShopManager.RemoveInstance,
        MapUIManager.RemoveInstance,
        ComradeUIManager.RemoveInstance,
        RelicUIManager.RemoveInstance,
        EquipUIManager.RemoveInstance,
        ReinforceUIManager.RemoveInstance,
        BattleUIManager.RemoveInstance,
        DungeonManager.RemoveInstance,
        BattleHandler.RemoveInstance,
        () => SvConnectManager.Instance.ResetAll(),
        () => BuffManager.Instance.ResetAll(),
        MonsterFactory.ResetAll,
        CreatureHandler.ResetAll,
        EffectHandler.ResetAll,
        UIPoolFactory.ResetAll,
        DataHandler.ResetAll,
        () => SingleManager.Instance.ResetAll(),
        Assets.Trim,
        () => Time.Scale = 1,
        CoverCamera.CoverRelease,
    ];

    [Scene] readonly Text txtVersion = null!;
    [Scene] readonly Camera mainCamera = null!;

    protected override void Started()
    {
        SingleManager.SetPlay(false);
        TouchViewer.Present?.SetCamera(mainCamera);
        txtVersion.Value = Global.AppVersion();
        StartRoutine(Restart());
    }

    static IEnumerator Restart()
    {
        yield return null;
        foreach (var step in Steps)
        {
            step();
            yield return null;
        }
        yield return YieldInstructionCache.WaitForSeconds(Rest);
        Scenes.Load("Intro Scene");
    }
}
