namespace SpiltInk;

/// <summary>Lies on a control that the player has still to unlock; its mark covers the control and tells why it is closed.</summary>
public class ContentLock : Component
{
    public SceneObject? Mark { get; set; }

    public void Show(bool isLocked) => Mark?.SetActive(isLocked);
}
