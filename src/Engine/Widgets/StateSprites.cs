using System.Runtime.CompilerServices;

namespace Inkwell;

/// <summary>Finds the drawings of a control's states by name: "kit[button]" is pressed as "kit[button-down]" and disabled as "kit[button-off]"; the colours of "kit[button-gold]" share "kit[button-grey]".</summary>
static class StateSprites
{
    static readonly ConditionalWeakTable<Sprite, Variants> Known = [];

    public static Sprite? Find(Sprite sprite, ControlState state)
    {
        var variants = Known.GetValue(sprite, static own => new Variants(Variant(own, "-down"), Variant(own, "-off") ?? Grey(own)));
        return state == ControlState.Pressed ? variants.Down : variants.Off;
    }

    static Sprite? Variant(Sprite sprite, string ending) => Assets.Find<Sprite>(sprite.Address.TrimEnd(']') + ending + "]");

    static Sprite? Grey(Sprite sprite)
    {
        var colour = sprite.Address.LastIndexOf('-');
        return colour < 0 ? null : Assets.Find<Sprite>(sprite.Address[..colour] + "-grey]");
    }

    sealed record Variants(Sprite? Down, Sprite? Off);
}
