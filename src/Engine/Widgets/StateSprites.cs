using System.Runtime.CompilerServices;

namespace Inkwell;

/// <summary>Finds the drawings of a control's states by name: "kit[button]" is pressed as "kit[button-down]" and disabled as "kit[button-off]".</summary>
static class StateSprites
{
    static readonly ConditionalWeakTable<Sprite, Variants> Known = [];

    public static Sprite? Find(Sprite sprite, ControlState state)
    {
        var variants = Known.GetValue(sprite, static own => new Variants(Variant(own, "-down"), Variant(own, "-off")));
        return state == ControlState.Pressed ? variants.Down : variants.Off;
    }

    static Sprite? Variant(Sprite sprite, string ending)
    {
        var address = sprite.Address;
        return address.EndsWith(']') && Assets.Has<Sprite>(address[..^1] + ending + "]") ? Assets.Sprite(address[..^1] + ending + "]") : null;
    }

    sealed record Variants(Sprite? Down, Sprite? Off);
}
