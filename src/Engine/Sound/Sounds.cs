namespace Inkwell;

/// <summary>The baked sounds by name.</summary>
public static class Sounds
{
    /// <summary>Lets <see cref="Assets"/> find the clips of a baked folder.</summary>
    public static void Open(string bakedFolder)
    {
        var clips = new Dictionary<string, SoundClip>();
        Assets.Provide(name =>
        {
            if (!clips.TryGetValue(name, out var clip) && SoundClip.Open(bakedFolder, name) is { } found)
            {
                clips[name] = clip = found;
            }
            return clip;
        });
    }
}
