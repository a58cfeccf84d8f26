namespace SpiltInk;

/// <summary>A tile of the main screen. It is dark while it can't be used.</summary>
public class MenuTile : Button
{
    static readonly Color DarkTile = new(0.36f, 0.32f, 0.5f);

    const float DarkIconAlpha = 0.5f;
    const float DarkLabelAlpha = 0.75f;

    public Image? Tile { get; set; }

    public Image? Icon { get; set; }

    public Text? Label { get; set; }

    protected override void DoStateTransition(ControlState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (Tile == null || Icon == null || Label == null)
        {
            return;
        }
        var isDark = state == ControlState.Disabled;
        Tile.Color = isDark ? DarkTile : Color.White;
        Icon.Alpha = isDark ? DarkIconAlpha : 1;
        Label.Alpha = isDark ? DarkLabelAlpha : 1;
    }
}
