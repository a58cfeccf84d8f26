namespace SpiltInk;

/// <summary>The story that a new player sees while the game loads.</summary>
public class PrologueUI : Component
{
    public void PrologueStart()
    {
    }

    public void Next()
    {
    }

    public void SkipPrologue()
    {
    }

    public bool IsPlaying() => false;
}
