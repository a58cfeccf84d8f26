namespace SpiltInk;

/// <summary>The music of the start screen and the story. It outlives them, so that the road's begins without a silence between.</summary>
public class TitleMusic : Component
{
    static TitleMusic? playing;

    public static void End()
    {
        if (Exists(playing))
        {
            playing.Object.Destroy();
        }
        playing = null;
    }

    protected override void Started()
    {
        if (Exists(playing))
        {
            // The start screen came back: its music still plays.
            Object.Destroy();
            return;
        }
        playing = this;
        Scenes.Keep(Object);
        Get<AudioSource>()!.Play();
    }
}
