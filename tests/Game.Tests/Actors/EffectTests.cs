/*
 * Checks how effects are handed out and taken back: the supply of each kind, their place and turn,
 * restarts and memory use. The constructor gives EffectHandler two hidden templates; Play asks for
 * an effect and starts it, and Pass runs the engine together with the handler's update, which
 * makes finished effects available again. Handler and factory keep static state, so Dispose clears
 * both.
 */
namespace SpiltInk.Tests;

public class EffectTests : GameTest
{
    public EffectTests()
    {
        var templates = new Dictionary<EffectTemplateKey, SceneObject>();
        foreach (var (key, name) in new[] { (EffectTemplateKey.OstPunchHit, "hit-punch"), (EffectTemplateKey.MobDie, "fall-monster") })
        {
            templates[key] = new SceneObject(name);
            templates[key].Add<ParticleSystem>().Source = name;
            // A template must not play by itself, so it stays inactive.
            templates[key].SetActive(false);
        }
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        EffectHandler.SetEffectFactory(templates);
    }

    public override void Dispose()
    {
        // Both are cleared before the base class is disposed, so that no effect of this test's
        // scene reaches the next test.
        EffectHandler.ResetAll();
        EffectFactory.ResetAll();
        base.Dispose();
    }

    [Fact]
    public void EveryKindHasSeventyAndAFinishedOneServesAgain()
    {
        for (var i = 0; i < 70; i++)
        {
            Assert.True(Play(EffectTemplateKey.OstPunchHit));
        }
        // The 71st effect of one kind is refused while all 70 run, yet another kind still has its
        // own supply.
        Assert.False(Play(EffectTemplateKey.OstPunchHit));
        Assert.True(Play(EffectTemplateKey.MobDie));
        // No template was given for this key, so the answer is null and not an exception.
        Assert.Null(EffectHandler.GetEffectObj(EffectTemplateKey.SoulDrop, default));

        // After 0.1 seconds the effects still run; after 0.5 in all they have ended and one can be
        // given out again.
        Pass(0.1f);
        Assert.False(Play(EffectTemplateKey.OstPunchHit));
        Pass(0.4f);
        Assert.True(Play(EffectTemplateKey.OstPunchHit));
    }

    [Fact]
    public void EffectAppearsNearItsPlaceAndTurnedAsUsual()
    {
        // Fifty rounds stay within the supply of 70. The place varies by up to 0.15, so one round
        // would prove little.
        for (var i = 0; i < 50; i++)
        {
            var effect = EffectHandler.GetEffectObj(EffectTemplateKey.OstPunchHit, new Vector2(3, 17))!;
            Assert.False(effect.ActiveSelf);
            Assert.InRange(Vector3.Distance(effect.Position, new Vector3(3, 17, 0)), 0, 0.15f);
            Assert.Equal(Vector3.Zero, effect.Angles);
            // A turn set by the caller must not show on the effects given out later.
            effect.Angles = new Vector3(0, 180, 0);
        }
    }

    [Fact]
    public void NothingOfAnOldSceneIsWatchedOrGivenOutAfterARestart()
    {
        // Leaves one effect running when everything is reset. The update at the end must cope with
        // that, and the test passes if it does not throw.
        Play(EffectTemplateKey.OstPunchHit);
        EffectFactory.ResetAll();
        EffectHandler.ResetAll();

        Assert.False(Play(EffectTemplateKey.OstPunchHit));
        EffectHandler.UpdateFunc();
    }

    [Fact]
    public void SteadyFightWithEffectsAllocatesNothing()
    {
        // A play every 0.05 seconds for 5 seconds, with effects that end within half a second,
        // keeps about ten running at once, so the loop covers reuse and not just first use.
        Assert.Equal(0, GarbageOf(Fight));

        static void Fight()
        {
            for (var i = 0; i < 100; i++)
            {
                Play(EffectTemplateKey.OstPunchHit);
                Pass(0.05f);
            }
        }
    }

    static bool Play(EffectTemplateKey key)
    {
        // Null means that the supply is used up or the kind is unknown. An effect comes out
        // inactive and plays only after Start.
        if (EffectHandler.GetEffectObj(key, new Vector2(3, 17)) is not { } effect)
        {
            return false;
        }
        EffectHandler.Start(effect);
        return true;
    }

    static void Pass(float seconds)
    {
        // Rounding keeps a product such as 9.999 from losing a step.
        for (var i = 0; i < (int)MathF.Round(seconds * 100); i++)
        {
            Engine.Step(0.01f);
            EffectHandler.UpdateFunc();
        }
    }
}
