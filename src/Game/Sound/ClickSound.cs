namespace SpiltInk;

/// <summary>Lets every click tick that has no sound of its own, and the back key. It stands on the source that does so outside the game scene.</summary>
public class ClickSound : Component
{
    protected override void EveryFrame()
    {
        var isHeard = Input.WasAnswered || (Input.BackPressed && !CoverCamera.IsCoverOn());
        if (!isHeard || AudioSource.LastBegin == Time.Frame)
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
