namespace Inkwell;

/// <summary>Text shared with other programs; without a window it stays within this one.</summary>
public static class Clipboard
{
    static string own = "";

    public static string Text
    {
        get => Sdl.GetClipboard() ?? own;
        set
        {
            own = value;
            Sdl.SetClipboard(value);
        }
    }
}
