using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>What the program may know of the machine that it runs on.</summary>
public static class Device
{
    const string IdKey = "device id";

    public static string Model => $"PC {RuntimeInformation.OSArchitecture}";

    /// <summary>The operating system in words.</summary>
    public static string SystemText => RuntimeInformation.OSDescription;

    /// <summary>The system's language as it is set there, like "ko" or "zh-Hant".</summary>
    public static CultureInfo Language => CultureInfo.InstalledUICulture;

    /// <summary>Tells this installation from others; it lives in the data folder and says nothing of the machine.</summary>
    public static string Id
    {
        get
        {
            var id = Storage.Preferences.Get(IdKey, "");
            if (id.Length == 0)
            {
                id = Guid.NewGuid().ToString("N");
                Storage.Preferences.Set(IdKey, id);
            }
            return id;
        }
    }

    /// <summary>The battery's charge from 0 to 1, or -1 without a battery.</summary>
    public static float Battery
    {
        get
        {
            const string supplies = "/sys/class/power_supply";
            if (!Directory.Exists(supplies))
            {
                return -1;
            }
            foreach (var supply in Directory.EnumerateDirectories(supplies, "BAT*"))
            {
                if (Charge(Path.Combine(supply, "capacity")) is { } charge)
                {
                    return charge;
                }
            }
            return -1;
        }
    }

    /// <summary>A server in this machine is always reachable; the system's own check leaves that out.</summary>
    public static bool Reaches(Uri server) => server.IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>True for an absolute web address: nothing else is opened.</summary>
    public static bool IsPage(string address) => PageAt(address) != null;

    /// <summary>Opens a page in the player's browser.</summary>
    public static bool OpenPage(string address)
    {
        if (PageAt(address) is not { } page)
        {
            Log.Warning("a page that is no web address isn't opened");
            return false;
        }
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception error) when (error is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            Log.Warning($"no browser opens {page.Host}: {error.Message}");
            return false;
        }
    }

    static Uri? PageAt(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps) ? page : null;

    /// <summary>Some batteries have the file and refuse to read it.</summary>
    static float? Charge(string file)
    {
        try
        {
            return File.Exists(file) && float.TryParse(File.ReadAllText(file), CultureInfo.InvariantCulture, out var percent) ? Math.Clamp(percent / 100, 0, 1) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
