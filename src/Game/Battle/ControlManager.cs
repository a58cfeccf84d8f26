namespace SpiltInk;

/// <summary>Turns touches of the battlefield into blows of the hero.</summary>
public static class ControlManager
{
    public static void ControlMyCharacter()
    {
        if (Input.Phase == TouchPhase.Began && !IsPointerOverUIObject(Input.Position))
        {
            CreatureHandler.TouchOstAttack();
        }
    }

    public static bool IsPointerOverUIObject(Vector2 touchPos) => Input.IsOverInterface(touchPos);
}
