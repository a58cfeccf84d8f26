/*
 * Puts the battle and main screens on a bare game scene for a test and takes them down afterwards.
 * The constructor sets the mode and builds the scene before the pool, whose parent is read from a
 * field of the main screen. Tests then move time on with Pass() and read private scene fields
 * through Part().
 */
using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>Gives each test the battle and main screens as the player sees them.</summary>
public abstract class ScreenTest : HubTest
{
    readonly BareGameScene scene;

    protected ScreenTest()
    {
        DataHandler.SkillPlay = new cSkillPlay();
        BuffManager.Instance.Init();
        SetMode(BattleType.Stage);
        scene = new BareGameScene();
        UIPoolFactory.InitPool(Part<SceneObject>("goObjectPoolParent", Main));
    }

    protected static BattleUIManager Screen => BattleUIManager.Instance;

    protected static MainUIManager Main => MainUIManager.Instance;

    public override void Dispose()
    {
        SetMode(BattleType.Stage);
        CreatureHandler.ResetAll();
        UIPoolFactory.ResetAll();
        scene.Dispose();
        base.Dispose();
    }

    protected static void SetMode(BattleType mode) => BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = mode;

    protected static void Pass(float seconds)
    {
        // Rounding keeps a float quotient just under a whole number from losing a step: 0.15
        // seconds gives 15 steps.
        for (var i = 0; i < (int)MathF.Round(seconds / 0.01f); i++)
        {
            HeldReplies.Settle();
            Engine.Step(0.01f);
        }
    }

    /// <summary>What a scene field of a manager holds: what the player sees of it.</summary>
    protected static T Part<T>(string field, object? owner = null) =>
        (T)(owner ?? Screen).GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.GetValue(owner ?? Screen)!;
}
