namespace SpiltInk;

/// <summary>Turns touches of the battlefield into blows of the hero.</summary>
public static class ControlManager
{
    public static void ControlMyCharacter()
    {
    }

    public static bool IsPointerOverUIObject(Vector2 touchPos) => false;
}
