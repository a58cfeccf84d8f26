/*
 * Feeds Inkwell.Input from the window. Keys and text arrive through window events, while the wheel
 * is compared once per Read. Mouse steps come from SDL as they happen or, where that can't be had,
 * from Poll within Read; both ways end in Take, which turns pixels into canvas points with the
 * scale and corner of the latest Read. Read also reports the place of the focused field to the
 * input method.
 */
using Microsoft.Xna.Framework.Input;
using GameWindow = Microsoft.Xna.Framework.GameWindow;

namespace Inkwell;

/// <summary>Turns the window's mouse and keys into touches, the back key and typing.</summary>
sealed class WindowInput
{
    readonly Action toggleFullScreen;
    /// <summary>
    /// Decides whether Read polls the mouse; doing both would deliver each press twice.
    /// </summary>
    readonly bool hearsSteps;
    readonly HashSet<Keys> held = [];
    float scale = 1;
    Vector2 corner;
    bool wasDown;
    /// <summary>
    /// The wheel total seen last. The framework's value only adds up, so the difference is what
    /// counts.
    /// </summary>
    int wheel;

    public WindowInput(GameWindow window, Action toggleFullScreen)
    {
        this.toggleFullScreen = toggleFullScreen;
        window.TextInput += (_, args) =>
        {
            // Keys such as Backspace can arrive as control characters too; Press handles those as
            // edit keys.
            if (!char.IsControl(args.Character))
            {
                Inkwell.Input.Type(args.Character.ToString());
            }
        };
        // Add returns false for a key that is already held, which marks the event as a repeat.
        window.KeyDown += (_, args) => Press(args.Key, isRepeat: !held.Add(args.Key));
        window.KeyUp += (_, args) => held.Remove(args.Key);
        wheel = Mouse.GetState().ScrollWheelValue;
        hearsSteps = Sdl.ListenToMouse(Take);
    }

    public void Read(int width, int height)
    {
        (scale, corner) = Renderer.Fit(width, height);
        var mouse = Mouse.GetState();
        if (!hearsSteps)
        {
            Poll(mouse);
        }
        if (mouse.ScrollWheelValue != wheel)
        {
            // One notch is 120 units: a total that went from 120 to 360 gives 2.
            Inkwell.Input.Wheel((mouse.ScrollWheelValue - wheel) / 120f);
            wheel = mouse.ScrollWheelValue;
        }
        if (InputField.Focused?.Object is { Rect: { } field } thing)
        {
            var low = Vector2.Transform(field.Min, thing.World);
            // Reverses the sum in Take: flips y, moves the origin from the canvas's middle to its
            // corner, then scales and shifts into the window. The result is the field's lower
            // left, so its height is taken off below to reach the top.
            var place = (new Vector2(low.X, -low.Y) + Canvas.Reference / 2) * scale + corner;
            Sdl.SetTextPlace((int)place.X, (int)(place.Y - field.Height * scale), (int)(field.Width * scale), (int)(field.Height * scale));
        }
    }

    void Poll(MouseState mouse)
    {
        var isDown = mouse.LeftButton == ButtonState.Pressed;
        // Press and release are the changes since the last poll; a button that stays down gives a
        // plain move.
        Take(new MouseStep(mouse.X, mouse.Y, isDown && !wasDown, !isDown && wasDown));
        wasDown = isDown;
    }

    void Take(MouseStep step)
    {
        // With scale 2 and corner x 100, pixel 500 lies 200 units from the canvas's left edge;
        // half the reference size is then taken off to count from the middle.
        var point = (new Vector2(step.X, step.Y) - corner) / scale - Canvas.Reference / 2;
        if (step.IsPress)
        {
            Inkwell.Input.Press(point.X, -point.Y);
        }
        else
        {
            // Release carries no point, so a release moves the pointer to its place first.
            Inkwell.Input.Move(point.X, -point.Y);
        }
        if (step.IsRelease)
        {
            Inkwell.Input.Release();
        }
    }

    void Press(Keys key, bool isRepeat)
    {
        var keys = Keyboard.GetState();
        var isFullScreenKey = key == Keys.F11 || (key == Keys.Enter && (keys.IsKeyDown(Keys.LeftAlt) || keys.IsKeyDown(Keys.RightAlt)));
        // A held key repeats as in writing, and would close one window after the other.
        if (isFullScreenKey || key == Keys.Escape)
        {
            if (!isRepeat)
            {
                (isFullScreenKey ? toggleFullScreen : Inkwell.Input.PressBack)();
            }
            // Leaves on repeats too, so that Alt+Enter never reaches the switch below as Enter.
            return;
        }
        var shift = keys.IsKeyDown(Keys.LeftShift) || keys.IsKeyDown(Keys.RightShift);
        var control = keys.IsKeyDown(Keys.LeftControl) || keys.IsKeyDown(Keys.RightControl) || keys.IsKeyDown(Keys.LeftWindows);
        // Letters count only with control; without it they give None and arrive through TextInput.
        var edit = key switch
        {
            Keys.Left => EditKey.Left,
            Keys.Right => EditKey.Right,
            Keys.Home => EditKey.Home,
            Keys.End => EditKey.End,
            Keys.Back => EditKey.Backspace,
            Keys.Delete => EditKey.Delete,
            Keys.Enter => EditKey.Enter,
            Keys.Tab => EditKey.Tab,
            Keys.A when control => EditKey.SelectAll,
            Keys.C when control => EditKey.Copy,
            Keys.X when control => EditKey.Cut,
            Keys.V when control => EditKey.Paste,
            _ => EditKey.None,
        };
        // Held, Enter would answer one box after the other.
        if (edit != EditKey.None && !(isRepeat && edit == EditKey.Enter))
        {
            Inkwell.Input.Type(edit, shift);
        }
    }
}
