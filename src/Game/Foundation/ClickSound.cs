namespace SpiltInk;

/// <summary>Lets every click tick that has no sound of its own. It stands on the source that does so outside the game scene.</summary>
public class ClickSound : Component
{
    protected override void EveryFrame()
    {
        if (!Input.WasAnswered || AudioSource.LastBegin == Time.Frame)
        {
            return;
        }
        if (SfxManager.Present is { } sounds)
        {
            sounds.BtnAllSFXStart();
        }
        else
        {
            Get<AudioSource>()!.Play();
        }
    }
}
