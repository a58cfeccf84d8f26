/*
 * Carries each change of the button's state on to four further slots, after the base has dealt
 * with its own look. A slot holds a graphic, a kind of transition and the colours or sprites for
 * it, and works independently of the others. One without a graphic, or with a transition other
 * than a sprite swap or a colour tint, changes nothing.
 */
namespace SpiltInk;

/// <summary>A button whose state changes the look of up to four more graphics.</summary>
public class ButtonXem : Button
{
    public Transition transition2 { get; set; }
    public Graphic? targetGraphic2 { get; set; }
    public ColorBlock colors2 { get; set; } = ColorBlock.Usual;
    public Sprite? normalSprite2 { get; set; }
    public SpriteState spriteState2 { get; set; }

    public Transition transition3 { get; set; }
    public Graphic? targetGraphic3 { get; set; }
    public ColorBlock colors3 { get; set; } = ColorBlock.Usual;
    public Sprite? normalSprite3 { get; set; }
    public SpriteState spriteState3 { get; set; }

    public Transition transition4 { get; set; }
    public Graphic? targetGraphic4 { get; set; }
    public ColorBlock colors4 { get; set; } = ColorBlock.Usual;
    public Sprite? normalSprite4 { get; set; }
    public SpriteState spriteState4 { get; set; }

    public Transition transition5 { get; set; }
    public Graphic? targetGraphic5 { get; set; }
    public ColorBlock colors5 { get; set; } = ColorBlock.Usual;
    public Sprite? normalSprite5 { get; set; }
    public SpriteState spriteState5 { get; set; }

    /// <summary>
    /// Only the base is given the instant flag; the further graphics take their new look at once in
    /// either case.
    /// </summary>
    protected override void DoStateTransition(ControlState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        Restyle(state, transition2, targetGraphic2, colors2, normalSprite2, spriteState2);
        Restyle(state, transition3, targetGraphic3, colors3, normalSprite3, spriteState3);
        Restyle(state, transition4, targetGraphic4, colors4, normalSprite4, spriteState4);
        Restyle(state, transition5, targetGraphic5, colors5, normalSprite5, spriteState5);
    }

    /// <summary>
    /// A sprite swap needs an Image; with another kind of graphic it does nothing and does not fall
    /// back to a tint.
    /// </summary>
    static void Restyle(ControlState state, Transition transition, Graphic? graphic, ColorBlock colors, Sprite? normal, SpriteState sprites)
    {
        // Highlighted and selected look like normal here.
        var shown = state is ControlState.Pressed or ControlState.Disabled ? state : ControlState.Normal;
        if (transition == Transition.SpriteSwap && graphic is Image image)
        {
            // The normal sprite is kept apart from the other states' sprites. Where the wanted one
            // is missing, the image keeps what it shows: a disabled state without a sprite leaves
            // the present picture.
            image.Sprite = (shown == ControlState.Normal ? normal : sprites.Of(shown)) ?? image.Sprite;
        }
        else if (transition == Transition.ColorTint && graphic != null)
        {
            graphic.Color = colors.Of(shown);
        }
    }
}
