/*
 * Looks up OpenAL extension functions by name at run time and calls them through raw pointers, so
 * that a library without them can still be used. SoundDevice.Open calls Hush before it initializes
 * the sound, then Start, which registers Tell and switches the event on. Tell only passes the news
 * to the action in the static field; moving the sound is a separate step, Reopen, which
 * SoundDevice.Reset takes.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>Tells when the system's default sound output changes, and moves the sound there.</summary>
/// <remarks>The framework has no such thing; its sound library has, as extensions that may be missing.</remarks>
static unsafe partial class OutputWatch
{
    const string Library = "openal";
    const int DefaultDeviceChanged = 0x19D6;
    const int Playback = 0x19D4;

    static Action? changed;

    public static void Start(Action onChange)
    {
        // Set before the callback is registered, as an event may come as soon as it is switched
        // on.
        changed = onChange;
        try
        {
            // The library is bound at this first call: if it is missing that throws, while a
            // missing extension gives a null pointer.
            var setCallback = (delegate* unmanaged[Cdecl]<void*, void*, void>)Find(0, "alcEventCallbackSOFT");
            var control = (delegate* unmanaged[Cdecl]<int, int*, byte, byte>)Find(0, "alcEventControlSOFT");
            if (setCallback != null && control != null)
            {
                var kind = DefaultDeviceChanged;
                setCallback((delegate* unmanaged[Cdecl]<int, int, nint, int, byte*, void*, void>)&Tell, null);
                control(1, &kind, 1);
            }
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info("a change of the sound device won't be noticed");
        }
    }

    /// <summary>Keeps the system's sound library from printing a page of errors on machines without a device.</summary>
    public static void Hush()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var set))
        {
            ((delegate* unmanaged[Cdecl]<void*, int>)set)((delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>)&Ignore);
        }
    }

    public static void Reopen()
    {
        try
        {
            var device = DeviceOf(CurrentContext());
            var reopen = (delegate* unmanaged[Cdecl]<nint, byte*, int*, byte>)Find(device, "alcReopenDeviceSOFT");
            // Without a current context the device is 0 and nothing is reopened. The null name
            // asks for the default device; a result of 0 means failure.
            if (device != 0 && reopen != null && reopen(device, null, null) == 0)
            {
                Log.Warning("the new sound device can't be opened");
            }
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info("the sound stays on its device");
        }
    }

    /// <summary>
    /// Runs on a thread of the sound library's choosing, so the action should only hand work over,
    /// as SoundDevice does with Engine.Post. An exception that escaped into native code would end
    /// the process.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Tell(int kind, int deviceKind, nint device, int length, byte* message, void* user)
    {
        // Microphones are devices too.
        if (deviceKind == Playback)
        {
            changed?.Invoke();
        }
    }

    /// <summary>
    /// The native handler type is variadic; under Cdecl the caller clears the arguments, so the
    /// further ones can be left out here.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial void* Find(nint device, string name);

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint CurrentContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint DeviceOf(nint context);
}
