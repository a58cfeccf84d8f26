/*
 * Plays the panel of a newly earned level. Open puts picture, words and bar back to their
 * beginnings and then runs a single sequence over them, which is kept in a field so that a new
 * opening or the hiding of the panel can end it.
 */
namespace SpiltInk;

/// <summary>Tells that drawing has earned better chances.</summary>
public class GachaLevelUp : Component
{
    [Scene] readonly SceneObject[] goKinds = [];
    [Scene] readonly SceneObject picture = null!;
    [Scene] readonly SceneObject words = null!;
    [Scene] readonly Text txtLevels = null!;
    [Scene] readonly Slider sldLevel = null!;
    [Scene] readonly ParticleSystem psLevelUp = null!;

    Sequence? show;

    public void Open(int gachaNumber, int before, int after)
    {
        goKinds.ShowOnly(gachaNumber);
        txtLevels.Value = $"Lv. {before} → {after}";
        sldLevel.Value = 0;
        (picture.LocalScale, words.LocalScale) = (new Vector3(0.01f), new Vector3(0.01f));
        SfxManager.Instance.ContentOpenSFXStart();
        Get<Overlay>()!.Open();
        // Two sequences at once would pull at the same scales and the same slider.
        show?.Kill();
        show = new Sequence(this)
            .Wait(0.25)
            .Append(picture.ScaleTo(1.2f, 0.12f))
            .Append(picture.ScaleTo(0.8f, 0.12f))
            .Append(picture.ScaleTo(1, 0.06f))
            .Join(words.ScaleTo(1, 0.3f))
            .Wait(0.2)
            .Call(() => psLevelUp.Play())
            .Append(sldLevel.SlideTo(1, 0.5f));
    }

    protected override void Hidden() => show?.Kill();
}
