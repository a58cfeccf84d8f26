/*
 * Follows a ComradeBullet on its straight and its arched way. The constructor hangs three particle
 * effects, for start, flight and end, under one object at (-5, 18). UpdateBullet gives the target
 * and must come before Shoot; after that Pass moves time on, and the flight effect's place and the
 * playing flags tell how far the shot has come.
 */
namespace SpiltInk.Tests;

public class ShotTests : GameTest
{
    readonly ComradeBullet shot;

    public ShotTests()
    {
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        var root = new SceneObject("shot");
        shot = new ComradeBullet { bulletStart = Effect(root), bullet = Effect(root), bulletEnd = Effect(root) };
        root.Add(shot);
        root.Position = new Vector3(-5, 18, 0);
    }

    Vector3 Flight => shot.bullet!.Object.Position;

    [Fact]
    public void StraightShotArrivesAfterATenthOfASecond()
    {
        shot.UpdateBullet(new Vector3(5, 17, 0));
        shot.Shoot();
        Pass(0.05f);
        // Half the time is half the way: from -5 to 5 the middle is 0.
        Assert.Equal(0, Flight.X, 0.01f);
        Assert.Equal((true, false), (shot.bullet!.IsPlaying, shot.bulletEnd!.IsPlaying));

        Pass(0.05f);
        Assert.Equal(new Vector3(5, 17, 0), Flight);
        Assert.Equal((false, true), (shot.bullet.IsPlaying, shot.bulletEnd.IsPlaying));
    }

    [Fact]
    public void NothingFliesForThoseWhoWantFewerEffects()
    {
        Storage.Saves.Set(Global.SAVE_LowSystemMode, true);
        shot.UpdateBullet(new Vector3(5, 17, 0));
        shot.Shoot();
        Assert.Equal((false, false), (shot.bulletStart!.IsPlaying, shot.bullet!.IsPlaying));
        // The time of arrival has come, but the end effect is left out too.
        Pass(0.1f);
        Assert.False(shot.bulletEnd!.IsPlaying);
        Storage.Saves.Set(Global.SAVE_LowSystemMode, false);
    }

    [Fact]
    public void SecondShotFliesThoughTheFirstWasUnderWay()
    {
        shot.UpdateBullet(new Vector3(5, 17, 0));
        shot.Shoot();
        Pass(0.05f);
        shot.UpdateBullet(new Vector3(15, 18, 0));
        shot.Shoot();
        Pass(0.05f);

        // The second shot starts from -5 again, not from where the first one was: half-way to 15
        // is 5.
        Assert.Equal(5, Flight.X, 0.01f);
    }

    /// <summary>The arc is highest half-way, above the higher one of its ends.</summary>
    [Theory]
    [InlineData(17, -2, 20)]
    [InlineData(19, -2, 21)]
    public void ArcRisesOverItsEnds(float targetHeight, float peakX, float peakY)
    {
        shot.isParabola = true;
        shot.UpdateBullet(new Vector3(1, targetHeight, 0));
        shot.Shoot();
        Assert.False(shot.bulletEnd!.IsPlaying);
        // An arc takes 0.2 seconds, so this is its middle. X is half-way between -5 and 1, which
        // is -2; Y is 2 above the higher end, so 18 and 17 give 20, and 18 and 19 give 21.
        Pass(0.1f);
        Assert.Equal(peakX, Flight.X, 0.05f);
        Assert.Equal(peakY, Flight.Y, 0.05f);
        // The end effect already plays at the top of the arc, before the shot lands.
        Assert.True(shot.bulletEnd.IsPlaying);

        Pass(0.1f);
        Assert.Equal(new Vector3(1, targetHeight, 0), Flight);
    }

    static ParticleSystem Effect(SceneObject root)
    {
        var thing = new SceneObject("effect");
        thing.SetParent(root);
        thing.Add(new ParticleSystem { Source = "shot-flight" });
        return thing.Get<ParticleSystem>()!;
    }

    static void Pass(float seconds)
    {
        // Rounded before the cast, as a product just below 5 would otherwise lose a step.
        for (var i = 0; i < (int)MathF.Round(seconds * 100); i++)
        {
            Engine.Step(0.01f);
        }
    }
}
