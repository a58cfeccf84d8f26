using System.Runtime.InteropServices;
using SkiaSharp;

namespace Inkwell;

/// <summary>What the window library can do beyond what the framework passes on. Everything does nothing while no window is open.</summary>
static unsafe class Sdl
{
    const uint Minimised = 0x40;

    static readonly string[] Names = ["libSDL2-2.0.so.0", "SDL2.dll", "SDL2", "libSDL2-2.0.0.dylib"];
    static nint library;
    static nint window;

    /// <summary>Binds to the library that the framework has loaded.</summary>
    public static void Attach(nint handle)
    {
        window = handle;
        foreach (var name in Names)
        {
            if (library == 0)
            {
                NativeLibrary.TryLoad(name, typeof(Sdl).Assembly, null, out library);
            }
        }
    }

    public static void Detach() => window = 0;

    public static bool IsMinimised()
    {
        var call = (delegate* unmanaged<nint, uint>)Find("SDL_GetWindowFlags");
        return call != null && (call(window) & Minimised) != 0;
    }

    public static string? GetClipboard()
    {
        var call = (delegate* unmanaged<nint>)Find("SDL_GetClipboardText");
        return call == null ? null : Marshal.PtrToStringUTF8(call());
    }

    public static void SetClipboard(string text)
    {
        var call = (delegate* unmanaged<nint, int>)Find("SDL_SetClipboardText");
        if (call != null)
        {
            var bytes = Marshal.StringToCoTaskMemUTF8(text);
            call(bytes);
            Marshal.FreeCoTaskMem(bytes);
        }
    }

    /// <summary>Tells the system's input method where the field lies, in window pixels.</summary>
    public static void SetTextPlace(int x, int y, int width, int height)
    {
        var call = (delegate* unmanaged<int*, void>)Find("SDL_SetTextInputRect");
        if (call != null)
        {
            var box = stackalloc int[] { x, y, width, height };
            call(box);
        }
    }

    public static void SetIcon(string path)
    {
        var make = (delegate* unmanaged<nint, int, int, int, int, uint, uint, uint, uint, nint>)Find("SDL_CreateRGBSurfaceFrom");
        var set = (delegate* unmanaged<nint, nint, void>)Find("SDL_SetWindowIcon");
        var free = (delegate* unmanaged<nint, void>)Find("SDL_FreeSurface");
        using var bitmap = SKBitmap.Decode(path);
        if (make == null || set == null || free == null || bitmap == null)
        {
            return;
        }
        using var pixels = new SKBitmap(new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.CopyTo(pixels, SKColorType.Rgba8888);
        var surface = make(pixels.GetPixels(), pixels.Width, pixels.Height, 32, pixels.RowBytes, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
        if (surface != 0)
        {
            set(window, surface);
            free(surface);
        }
    }

    static void* Find(string name) =>
        window != 0 && library != 0 && NativeLibrary.TryGetExport(library, name, out var call) ? (void*)call : null;
}
