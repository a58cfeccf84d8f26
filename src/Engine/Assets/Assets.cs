using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>Everything that content brings, by address: sprites as "Sheet[sprite]", figures, texts and the game's own tables.</summary>
public static partial class Assets
{
    /// <summary>Changes an address before it is looked up, so that a game can have names of its own for drawings.</summary>
    public static Func<string, string> Rename { get; set; } = address => address;

    /// <summary>Reads the index of a baked folder; without an uploader everything works except textures.</summary>
    public static void Open(string bakedFolder, ITextureUploader? uploader) => throw new NotImplementedException();

    /// <summary>The thing at an address at once, or none; a missing one is asked for again next time.</summary>
    public static T? Get<T>(string address)
        where T : class => throw new NotImplementedException();

    /// <summary>The sprite "Sheet[name]", or none.</summary>
    public static Sprite? Sprite(string address) => Get<Sprite>(address);

    /// <summary>Loads in the background; completions arrive at the start of a frame, in the order asked for.</summary>
    public static AssetHandle<T> Load<T>(string address, Action<AssetHandle<T>>? done = null)
        where T : class => throw new NotImplementedException();

    /// <summary>Teaches the look-ups another type: the resolver returns none for an unknown address.</summary>
    public static void Provide<T>(Func<string, T?> resolver)
        where T : class => throw new NotImplementedException();

    /// <summary>A sprite of its own page from PNG or JPEG bytes; none when they can't be read.</summary>
    public static Sprite? FromBytes(string name, byte[] bytes) => throw new NotImplementedException();

    /// <summary>Frees the pages that neither a handle holds nor a recent frame has drawn.</summary>
    public static void Trim() => throw new NotImplementedException();

    internal static Texture2D? Use(AtlasPage page) => throw new NotImplementedException();
}
