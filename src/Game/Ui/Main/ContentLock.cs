namespace SpiltInk;

/// <summary>Lies on a control that the player has still to unlock; its mark covers the control and tells why it is closed.</summary>
public class ContentLock : Component
{
    static readonly Color Quiet = new(0.56f, 0.5f, 0.77f, 0.7f);

    public SceneObject? Mark { get; set; }

    public bool IsLocked => Mark is { ActiveSelf: true };

    public void Show(bool isLocked) => Mark?.SetActive(isLocked);

    /// <summary>Only the padlock that opens next is gold: eighteen of them would outshine what can be pressed.</summary>
    public void Shine(bool isNext) => Mark?.GetAllBelow<Image>().LastOrDefault()?.Color = isNext ? Color.White : Quiet;
}
