namespace SpiltInk;

/// <summary>What the heroine brings along for the fever, behind all who fight: a dark place under clouds, rain and lightning.</summary>
public class StormSky : Component
{
    const float TurnTime = 0.8f;

    /// <summary>How far above their place the clouds wait, in world units.</summary>
    const float CloudsAway = 3;

    [Scene] readonly SpriteRenderer[] ground = [];
    [Scene] readonly CanvasGroup sky = null!;
    [Scene] readonly SceneObject clouds = null!;
    [Scene] readonly ParticleSystem weather = null!;

    Sequence? turn;

    /// <summary>The light in which the place lies during the storm. A dark veil over it would cost a weak machine much more.</summary>
    public Color Dusk { get; set; } = Color.White;

    public void Gather()
    {
        sky.Object.SetActive(true);
        MainUIManager.UseActiveSkillEffect(weather);
        Turn(Dusk, 1, 0);
    }

    public void Clear()
    {
        if (sky.Object.ActiveSelf)
        {
            weather.Stop();
            Turn(Color.White, 0, CloudsAway).Call(() => sky.Object.SetActive(false), "end of the storm's sky");
        }
    }

    protected override void Created() => (sky.Alpha, clouds.LocalPosition) = (0, clouds.LocalPosition with { Y = CloudsAway });

    /// <summary>From wherever the last turn has come.</summary>
    Sequence Turn(Color light, float strength, float height)
    {
        turn?.Kill();
        turn = new Sequence(this).Append(sky.Fade(strength, TurnTime)).Join(clouds.MoveLocalY(height, TurnTime));
        foreach (var strip in ground)
        {
            turn.Join(strip.Tint(light, TurnTime));
        }
        return turn;
    }
}
