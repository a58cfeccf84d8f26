namespace SpiltInk;

/// <summary>A button whose state changes the look of up to four more graphics.</summary>
public class ButtonXem : Button
{
}
