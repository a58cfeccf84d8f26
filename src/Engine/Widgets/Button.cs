namespace Inkwell;

/// <summary>Runs its listeners when clicked.</summary>
public class Button : Control
{
    /// <summary>The listeners; setting none removes them all.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Runs the listeners, whatever <see cref="Control.Interactable"/> says.</summary>
    public void Click() => Call.All(Clicked, this);

    protected internal override void OnClick()
    {
        if (IsUsable && Clicked != null)
        {
            Click();
            Input.WasAnswered = true;
        }
    }
}
