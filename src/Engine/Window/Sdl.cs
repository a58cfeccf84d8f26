/*
 * Calls SDL functions through pointers looked up by name. Attach has to run first: it stores the
 * window and library handles, and Find returns null until both are set, which turns the other
 * calls into no-ops or a false or null answer. Detach clears the window handle alone, and that is
 * enough to switch the lookups off again. Mouse events travel the other way: SDL calls Hear, which
 * turns the raw event into a MouseStep for the one listener.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Inkwell;

/// <summary>What the window library can do beyond what the framework passes on. Everything does nothing while no window is open.</summary>
static unsafe class Sdl
{
    const uint Minimised = 0x40;
    const uint MouseMoved = 0x400;
    const uint MouseDown = 0x401;
    const uint MouseUp = 0x402;

    /// <summary>
    /// Tried in this order; the first one that loads is kept, and a second Attach doesn't search
    /// again.
    /// </summary>
    static readonly string[] Names = ["libSDL2-2.0.so.0", "SDL2.dll", "SDL2", "libSDL2-2.0.0.dylib"];
    static nint library;
    static nint window;
    static Action<MouseStep>? listener;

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

    /// <summary>Reports every step of the mouse: a press and release within one frame would otherwise go unseen. False when that can't be had.</summary>
    public static bool ListenToMouse(Action<MouseStep> heard)
    {
        var call = (delegate* unmanaged<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint, void>)Find("SDL_AddEventWatch");
        if (call == null)
        {
            return false;
        }
        // A set listener means the watch is already registered. Later calls only replace the
        // listener, because a second watch would make Hear report each event twice.
        if (listener == null)
        {
            call(&Hear, 0);
        }
        listener = heard;
        return true;
    }

    public static bool IsMinimised()
    {
        var call = (delegate* unmanaged<nint, uint>)Find("SDL_GetWindowFlags");
        return call != null && (call(window) & Minimised) != 0;
    }

    public static string? GetClipboard()
    {
        var call = (delegate* unmanaged<nint>)Find("SDL_GetClipboardText");
        // SDL allocates the text and wants it back through its own free, so both functions must be
        // found before the text is asked for.
        var free = (delegate* unmanaged<nint, void>)Find("SDL_free");
        if (call == null || free == null)
        {
            return null;
        }
        var bytes = call();
        // Copies the text into a managed string, which has to happen before the bytes are freed.
        var text = Marshal.PtrToStringUTF8(bytes);
        free(bytes);
        return text;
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
            // Matches the layout of SDL_Rect: four ints in the order x, y, width, height.
            var box = stackalloc int[] { x, y, width, height };
            call(box);
        }
    }

    public static void SetIcon(Sprite icon)
    {
        var make = (delegate* unmanaged<nint, int, int, int, int, uint, uint, uint, uint, nint>)Find("SDL_CreateRGBSurfaceFrom");
        var set = (delegate* unmanaged<nint, nint, void>)Find("SDL_SetWindowIcon");
        var free = (delegate* unmanaged<nint, void>)Find("SDL_FreeSurface");
        // Checked together up front, so that no surface is made that couldn't be set or freed.
        if (make == null || set == null || free == null)
        {
            return;
        }
        using var pixels = new SKBitmap(new SKImageInfo(icon.Source.Width, icon.Source.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        fixed (byte* sheet = icon.Page.ReadPixels())
        {
            using var page = new SKPixmap(new SKImageInfo(icon.Page.Width, icon.Page.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)sheet);
            // Cuts the icon's rectangle out of its page and, on the way, turns premultiplied
            // colour into the straight alpha of the target bitmap.
            page.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, icon.Source.X, icon.Source.Y);
        }
        // The surface borrows the bitmap's memory instead of copying it, so the bitmap must
        // outlive it; it is disposed only when the method ends, after the free. The masks name the
        // bytes in the order red, green, blue, alpha.
        var surface = make(pixels.GetPixels(), pixels.Width, pixels.Height, 32, pixels.RowBytes, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
        if (surface != 0)
        {
            set(window, surface);
            free(surface);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint data, byte* happened)
    {
        var kind = *(uint*)happened;
        // Byte 16 holds the button in press and release events only, so a move skips that test. A
        // right click (0x401 with button 3) is dropped. X and y lie at bytes 20 and 24 in all
        // three kinds.
        if (kind is >= MouseMoved and <= MouseUp && (kind == MouseMoved || happened[16] == 1))
        {
            listener?.Invoke(new MouseStep(*(int*)(happened + 20), *(int*)(happened + 24), kind == MouseDown, kind == MouseUp));
        }
        // SDL ignores what an event watch returns.
        return 0;
    }

    /// <summary>
    /// Looks the name up anew on each call, so Detach takes effect at once. Null also when the
    /// library doesn't export the name.
    /// </summary>
    static void* Find(string name) =>
        window != 0 && library != 0 && NativeLibrary.TryGetExport(library, name, out var call) ? (void*)call : null;
}

/// <summary>The mouse moved, or its first button went down or up, at a point of the window.</summary>
readonly record struct MouseStep(int X, int Y, bool IsPress, bool IsRelease);
