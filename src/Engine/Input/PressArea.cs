namespace Inkwell;

/// <summary>Tells others of presses, releases, leaves and clicks, each on its own.</summary>
public class PressArea : TouchControl
{
    public Action? Pressed { get; set; }

    public Action? Released { get; set; }

    public Action? Left { get; set; }

    public Action? Clicked { get; set; }

    protected internal override void OnPress() => Call.All(Pressed, this);

    protected internal override void OnRelease() => Call.All(Released, this);

    protected internal override void OnLeave() => Call.All(Left, this);

    protected internal override void OnClick() => Call.All(Clicked, this);
}
