namespace Inkwell;

/// <summary>Keys that move and change what stands in an input field.</summary>
public enum EditKey
{
    None,
    Left,
    Right,
    Home,
    End,
    Backspace,
    Delete,
    Enter,
    Tab,
    SelectAll,
    Copy,
    Cut,
    Paste,
}
