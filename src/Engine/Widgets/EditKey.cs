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
    SelectAll,
    Copy,
    Cut,
    Paste,
}
