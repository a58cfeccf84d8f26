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
    static readonly Queue<Happening> Coming = new();
    static double restsUntil;

    static Input()
    {
        Engine.AddSystem(Inkwell.Phase.Input, _ => RunFrame());
    }

    enum HappeningKind
    {
        Move,
        Press,
        Release,
        Cancel,
        Back,
        Wheel,
        Letter,
        Key,
    }

    /// <summary>True while a touch is down, and in the frame in which it ends.</summary>
    public static bool IsTouching => Phase != TouchPhase.None;

    public static TouchPhase Phase { get; private set; }

    /// <summary>The pointer, also while nothing is pressed.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>True in the frame in which the back key went down.</summary>
    public static bool BackPressed { get; private set; }

    /// <summary>True in the frame in which Enter was pressed and no field took it.</summary>
    public static bool EnterPressed { get; private set; }

    /// <summary>True in the frame in which a click met a control that had something to do.</summary>
    public static bool WasAnswered { get; internal set; }

    /// <summary>When somebody was last there: he pressed or held something, moved the pointer, turned the wheel or typed.</summary>
    public static double LastUsed { get; private set; }

    /// <summary>Lets presses of the next seconds go nowhere: the second half of a double click isn't meant for what came to light.</summary>
    public static void Rest(float seconds) => restsUntil = Time.UnscaledNow + seconds;

    /// <summary>A press and release at a canvas point, for bots and tests: begun in the next frame, ended in the one after.</summary>
    public static void Tap(float x, float y)
    {
        Press(x, y);
        Release();
    }

    /// <summary>Taps the middle of something; what lies above it takes the tap.</summary>
    public static void Tap(SceneObject thing) => Tap(thing.Middle.X, thing.Middle.Y);

    /// <summary>Presses the middle of something, and holds it.</summary>
    public static void Press(SceneObject thing) => Press(thing.Middle.X, thing.Middle.Y);

    public static void Press(float x, float y)
    {
        Move(x, y);
        Coming.Enqueue(new Happening(HappeningKind.Press, new Vector2(x, y)));
    }

    public static void Move(float x, float y) => Coming.Enqueue(new Happening(HappeningKind.Move, new Vector2(x, y)));

    public static void Release() => Coming.Enqueue(new Happening(HappeningKind.Release));

    /// <summary>Ends the touch without a click: the window lost it.</summary>
    public static void Cancel() => Coming.Enqueue(new Happening(HappeningKind.Cancel));

    public static void PressBack() => Coming.Enqueue(new Happening(HappeningKind.Back));

    /// <summary>Turns the wheel over the pointer, up is positive.</summary>
    public static void Wheel(float notches) => Coming.Enqueue(new Happening(HappeningKind.Wheel, new Vector2(0, notches)));

    /// <summary>Types characters into the focused field.</summary>
    public static void Type(string text)
    {
        // Whole letters: one that is made of two units goes in as one, or not at all.
        foreach (var letter in text.EnumerateRunes())
        {
            Coming.Enqueue(new Happening(HappeningKind.Letter, Letter: letter.ToString()));
        }
    }

    /// <summary>Presses a key that edits the focused field.</summary>
    public static void Type(EditKey key, bool shift = false) =>
        Coming.Enqueue(new Happening(HappeningKind.Key, Key: key, Shift: shift));

    /// <summary>Forgets the running touch and everything that was to come.</summary>
    internal static void Clear()
    {
        Coming.Clear();
        Pressed.Clear();
        pressedObject = null;
        dragged = null;
        Phase = TouchPhase.None;
        BackPressed = EnterPressed = WasAnswered = false;
        LastUsed = restsUntil = 0;
        InputField.Focused = null;
    }

    /// <summary>Takes what happened since the last frame; a touch begins or ends at most once a frame, the rest waits.</summary>
    static void RunFrame()
    {
        BackPressed = EnterPressed = WasAnswered = false;
        var before = Position;
        var isDown = Phase is not (TouchPhase.None or TouchPhase.Ended or TouchPhase.Cancelled);
        Phase = isDown ? TouchPhase.Stationary : TouchPhase.None;
        if (isDown || Coming.Count > 0)
        {
            LastUsed = Time.UnscaledNow;
        }
        var changed = false;
        while (Coming.TryPeek(out var next))
        {
            if (changed && next.Kind <= HappeningKind.Cancel)
            {
                break;
            }
            Coming.Dequeue();
            switch (next.Kind)
            {
                case HappeningKind.Move:
                    Position = next.Point;
                    break;
                case HappeningKind.Press when !isDown && Time.UnscaledNow >= restsUntil:
                    (isDown, changed) = (true, true);
                    Phase = TouchPhase.Began;
                    Begin(Position);
                    break;
                case HappeningKind.Release when isDown:
                    FollowTouch(before);
                    (isDown, changed) = (false, true);
                    Phase = TouchPhase.Ended;
                    End(isClick: true);
                    break;
                case HappeningKind.Cancel when isDown:
                    (isDown, changed) = (false, true);
                    Phase = TouchPhase.Cancelled;
                    End(isClick: false);
                    break;
                case HappeningKind.Back:
                    BackPressed |= InputField.Focused is not { KeepsBack: true };
                    InputField.Focused?.Unfocus();
                    break;
                case HappeningKind.Wheel:
                    SendWheel(next.Point.Y);
                    break;
                case HappeningKind.Letter:
                    InputField.Focused?.Write(next.Letter);
                    break;
                case HappeningKind.Key when InputField.Focused == null:
                    EnterPressed |= next.Key == EditKey.Enter;
                    break;
                case HappeningKind.Key:
                    InputField.Focused?.Edit(next.Key, next.Shift);
                    break;
            }
        }
        if (isDown && Phase != TouchPhase.Began)
        {
            if (Position != before)
            {
                Phase = TouchPhase.Moved;
            }
            FollowTouch(before);
        }
    }

    readonly record struct Happening(HappeningKind Kind, Vector2 Point = default, string Letter = "", EditKey Key = default, bool Shift = false);
}
