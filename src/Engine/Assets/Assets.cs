using SkiaSharp;

namespace Inkwell;

/// <summary>Everything that content brings, by address: sprites as "Sheet[sprite]", figures, and the game's own tables.</summary>
public static class Assets
{
    /// <summary>A page that nothing has drawn for so many seconds, and no handle holds, is freed.</summary>
    const double IdleLife = 45;

    const float TrimEvery = 5;

    static readonly Dictionary<Type, Func<string, object?>> Resolvers = [];
    static readonly HashSet<string> Missed = [];
    static readonly Queue<Pending> Loading = new();
    static AtlasIndex? index;
    static float sinceTrim;

    /// <summary>Changes an address before it is looked up, so that a game can have names of its own for drawings.</summary>
    public static Func<string, string> Rename { get; set; } = address => address;

    /// <summary>Graphics memory that the baked pages take now, with the smaller copies that textures keep of themselves.</summary>
    public static long TextureBytes => index?.Pages.Where(page => page.IsLoaded).Sum(page => page.Width * page.Height * 16L / 3) ?? 0;

    internal static ITextureUploader? Uploader { get; set; }

    /// <summary>Reads the index of a baked folder; without an uploader everything works except textures.</summary>
    public static void Open(string bakedFolder, ITextureUploader? uploader)
    {
        if (index != null)
        {
            foreach (var page in index.Pages)
            {
                page.Free();
            }
        }
        Uploader = uploader;
        index = new AtlasIndex(bakedFolder);
        Sounds.Open(Path.Combine(bakedFolder, "sounds"));
        Missed.Clear();
        Engine.AddSystem(Phase.Layout, TrimNowAndThen);
    }

    /// <summary>The thing at an address at once, or none; a missing one is logged once and asked for again next time.</summary>
    public static T? Get<T>(string address)
        where T : class
    {
        var found = Find<T>(address);
        if (found == null && Missed.Add(address))
        {
            Log.Warning($"there is no {typeof(T).Name.ToLowerInvariant()} '{address}'");
        }
        return found;
    }

    /// <summary>The sprite "Sheet[name]", or none.</summary>
    public static Sprite? Sprite(string address) => Get<Sprite>(address);

    /// <summary>The thing at an address, or none without a word: for what may be missing.</summary>
    public static T? Find<T>(string address)
        where T : class
    {
        address = Rename(address);
        return typeof(T) == typeof(Sprite) ? index?.Find(address) as T : Resolvers.GetValueOrDefault(typeof(T))?.Invoke(address) as T;
    }

    /// <summary>True when the address leads to something; for checks that want to say it in their own words.</summary>
    public static bool Has<T>(string address)
        where T : class => Find<T>(address) != null;

    /// <summary>Loads in the background; completions arrive at the start of a frame, in the order asked for.</summary>
    public static AssetHandle<T> Load<T>(string address, Action<AssetHandle<T>>? done = null)
        where T : class
    {
        var handle = new AssetHandle<T>(address);
        var result = Get<T>(address);
        var pages = result switch
        {
            Sprite sprite => [sprite.Page],
            IPaged paged => paged.Pages,
            _ => [],
        };
        foreach (var page in pages)
        {
            page.Holds++;
        }
        var reading = Task.WhenAll(pages.Select(page => page.ReadAhead()));
        Loading.Enqueue(new Pending(reading, () =>
        {
            foreach (var page in pages)
            {
                _ = page.Texture;
            }
            handle.Complete(result, () =>
            {
                foreach (var page in pages)
                {
                    page.Holds--;
                }
            });
            if (!handle.IsReleased)
            {
                done?.Invoke(handle);
            }
        }));
        if (reading.IsCompleted)
        {
            Engine.Post(CompleteInOrder);
        }
        else
        {
            reading.ContinueWith(_ => Engine.Post(CompleteInOrder), TaskScheduler.Default);
        }
        return handle;
    }

    /// <summary>Waits for all that loads: for pictures of a game whose time runs ahead of the disk.</summary>
    internal static void FinishLoading()
    {
        while (Loading.TryPeek(out var first))
        {
            Task.WaitAny(first.Reading);
            CompleteInOrder();
        }
    }

    /// <summary>Teaches the look-ups another type: the resolver returns none for an unknown address.</summary>
    public static void Provide<T>(Func<string, T?> resolver)
        where T : class => Resolvers[typeof(T)] = resolver;

    /// <summary>A sprite of its own page from PNG or JPEG bytes; none when they can't be read.</summary>
    public static Sprite? FromBytes(string name, byte[] bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        var (width, height) = (codec?.Info.Width ?? 0, codec?.Info.Height ?? 0);
        var pixels = Array.Empty<byte>();
        if (codec?.GetPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), out pixels) != SKCodecResult.Success)
        {
            Log.Warning($"{name} is no picture that can be read");
            return null;
        }
        var size = new Vector2(width, height);
        return new Sprite
        {
            Address = name,
            Page = new AtlasPage(name, width, height, () => pixels),
            Source = new Microsoft.Xna.Framework.Rectangle(0, 0, width, height),
            Size = size,
            Pivot = size / 2,
        };
    }

    /// <summary>Frees the pages that neither a handle holds nor anything has drawn for a while.</summary>
    public static void Trim()
    {
        if (index == null)
        {
            return;
        }
        for (var i = 0; i < index.Pages.Count; i++)
        {
            var page = index.Pages[i];
            if (page.IsLoaded && page.Holds == 0 && Time.UnscaledNow - page.LastUse > IdleLife)
            {
                page.Free();
            }
        }
    }

    static void CompleteInOrder()
    {
        while (Loading.TryPeek(out var first) && first.Reading.IsCompleted)
        {
            Loading.Dequeue();
            Engine.Guard(first.Complete, "load completion");
        }
    }

    static void TrimNowAndThen(float seconds)
    {
        sinceTrim += seconds;
        if (sinceTrim > TrimEvery)
        {
            sinceTrim = 0;
            Trim();
        }
    }

    sealed record Pending(Task Reading, Action Complete);
}

/// <summary>Something whose pictures lie on atlas pages that can be loaded ahead.</summary>
public interface IPaged
{
    AtlasPage[] Pages { get; }
}
