namespace Inkwell;

/// <summary>Where the touch stands in its life, this frame.</summary>
public enum TouchPhase
{
    None,
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

/// <summary>The pointer (mouse or finger), the back key and the wheel. Points are those of the canvases: the middle is 0, 0, y is up.</summary>
public static partial class Input
{
    /// <summary>True while a touch is down, and in the frame in which it ends.</summary>
    public static bool IsTouching => Phase != TouchPhase.None;

    public static TouchPhase Phase { get; private set; }

    /// <summary>The pointer, also while nothing is pressed.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>True in the frame in which the back key went down.</summary>
    public static bool BackPressed { get; private set; }

    /// <summary>A press and release at a canvas point, for bots and tests: begun in the next frame, ended in the one after.</summary>
    public static void Tap(float x, float y) => throw new NotImplementedException();

    public static void Press(float x, float y) => throw new NotImplementedException();

    public static void Move(float x, float y) => throw new NotImplementedException();

    public static void Release() => throw new NotImplementedException();

    public static void PressBack() => throw new NotImplementedException();

    /// <summary>Types characters into the focused field.</summary>
    public static void Type(string text) => throw new NotImplementedException();

    /// <summary>The topmost graphic that would catch a touch at a canvas point.</summary>
    public static Graphic? Pick(Vector2 point) => throw new NotImplementedException();

    public static bool IsOverInterface(Vector2 point) => Pick(point) != null;

    /// <summary>Gives every pressed control on or below an object its release: for lists that put a cell to another use.</summary>
    public static void ReleaseUnder(SceneObject thing) => throw new NotImplementedException();
}
