using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>A start by a click in Windows: it opens a console that nobody has asked for.</summary>
public static partial class ClickedStart
{
    const uint ErrorSign = 0x10;

    /// <summary>No other program shares the console, so this one wasn't started from it.</summary>
    static readonly bool isClicked = OperatingSystem.IsWindows() && !Console.IsOutputRedirected && GetConsoleProcessList(new uint[1], 1) == 1;

    /// <summary>Closes that console, and leaves any other open.</summary>
    public static void CloseConsole()
    {
        if (isClicked && FreeConsole())
        {
            Console.SetOut(TextWriter.Null);
            Console.SetError(TextWriter.Null);
        }
    }

    /// <summary>Shows why the game ends: the console would close before anybody has read it.</summary>
    public static void Tell(string title, string fault)
    {
        if (isClicked)
        {
            _ = MessageBox(0, fault, title, ErrorSign);
        }
    }

    [LibraryImport("kernel32")]
    private static partial uint GetConsoleProcessList([Out] uint[] processes, uint room);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool FreeConsole();

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}
