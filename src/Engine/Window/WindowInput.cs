using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;

namespace Inkwell;

/// <summary>Turns the window's mouse and keys into touches, the back key and typing.</summary>
sealed class WindowInput
{
    readonly Action toggleFullScreen;
    bool wasDown;
    int wheel;
    Point place;

    public WindowInput(GameWindow window, Action toggleFullScreen)
    {
        this.toggleFullScreen = toggleFullScreen;
        window.TextInput += (_, args) =>
        {
            if (!char.IsControl(args.Character))
            {
                Inkwell.Input.Type(args.Character.ToString());
            }
        };
        window.KeyDown += (_, args) => Press(args.Key);
        wheel = Mouse.GetState().ScrollWheelValue;
    }

    public void Read(int width, int height)
    {
        var mouse = Mouse.GetState();
        var (scale, corner) = Renderer.Fit(width, height);
        var point = (new System.Numerics.Vector2(mouse.X, mouse.Y) - corner) / scale - Canvas.Reference / 2;
        if (mouse.Position != place)
        {
            place = mouse.Position;
            Inkwell.Input.Move(point.X, -point.Y);
        }
        var isDown = mouse.LeftButton == ButtonState.Pressed;
        if (isDown != wasDown)
        {
            wasDown = isDown;
            if (isDown)
            {
                Inkwell.Input.Press(point.X, -point.Y);
            }
            else
            {
                Inkwell.Input.Release();
            }
        }
        if (mouse.ScrollWheelValue != wheel)
        {
            Inkwell.Input.Wheel((mouse.ScrollWheelValue - wheel) / 120f);
            wheel = mouse.ScrollWheelValue;
        }
        if (InputField.Focused?.Object.Rect is { } field)
        {
            var low = System.Numerics.Vector2.Transform(field.Min, InputField.Focused.Object.World);
            var screen = (new System.Numerics.Vector2(low.X, -low.Y) + Canvas.Reference / 2) * scale + corner;
            Sdl.SetTextPlace((int)screen.X, (int)(screen.Y - field.Height * scale), (int)(field.Width * scale), (int)(field.Height * scale));
        }
    }

    void Press(Keys key)
    {
        var keys = Keyboard.GetState();
        var shift = keys.IsKeyDown(Keys.LeftShift) || keys.IsKeyDown(Keys.RightShift);
        var control = keys.IsKeyDown(Keys.LeftControl) || keys.IsKeyDown(Keys.RightControl) || keys.IsKeyDown(Keys.LeftWindows);
        if (key == Keys.F11)
        {
            toggleFullScreen();
            return;
        }
        if (key == Keys.Escape)
        {
            Inkwell.Input.PressBack();
            return;
        }
        var edit = key switch
        {
            Keys.Left => EditKey.Left,
            Keys.Right => EditKey.Right,
            Keys.Home => EditKey.Home,
            Keys.End => EditKey.End,
            Keys.Back => EditKey.Backspace,
            Keys.Delete => EditKey.Delete,
            Keys.Enter => EditKey.Enter,
            Keys.A when control => EditKey.SelectAll,
            Keys.C when control => EditKey.Copy,
            Keys.X when control => EditKey.Cut,
            Keys.V when control => EditKey.Paste,
            _ => EditKey.None,
        };
        if (edit != EditKey.None)
        {
            Inkwell.Input.Type(edit, shift);
        }
    }
}
