namespace Inkwell;

/// <summary>Which sprite stands for an attachment of a slot; whatever a skin doesn't hold comes from the figure's default skin.</summary>
public sealed class FigureSkin
{
    readonly Dictionary<(string Slot, string Attachment), Sprite> sprites = [];
    readonly Dictionary<string, Sprite> shared = [];

    public IEnumerable<Sprite> Sprites => sprites.Values;

    public void Set(string slot, string attachment, Sprite sprite)
    {
        sprites[(slot, attachment)] = sprite;
        shared[attachment] = sprite;
    }

    /// <summary>The slot's own picture, or else that of any slot which shows the same attachment.</summary>
    public Sprite? Find(string slot, string attachment) => sprites.GetValueOrDefault((slot, attachment)) ?? shared.GetValueOrDefault(attachment);
}
