namespace SpiltInk;

/// <summary>The turning mark shown while the player waits.</summary>
public class Spinner : Singleton<Spinner>
{
    [Scene] readonly SceneObject spinImage = null!;

    Sequence? sequence;
    bool isSpin;

    public void SpinnerOn()
    {
        if (isSpin)
        {
            return;
        }
        isSpin = true;
        spinImage.SetActive(true);
        sequence = new Sequence(this).Append(Object.TurnLocal(new Vector3(0, 0, 180), 0.9f).Ease(Ease.InSine)).Loops(-1);
    }

    public void SpinnerOff()
    {
        if (!isSpin)
        {
            return;
        }
        isSpin = false;
        sequence?.Kill();
        spinImage.SetActive(false);
        Object.LocalAngles = Vector3.Zero;
    }
}
