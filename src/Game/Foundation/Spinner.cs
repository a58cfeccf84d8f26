namespace SpiltInk;

/// <summary>The turning mark shown while the player waits.</summary>
public class Spinner : Singleton<Spinner>
{
    public void SpinnerOn()
    {
    }

    public void SpinnerOff()
    {
    }
}
