namespace Inkwell;

/// <summary>Which controls a touch reaches, and that whoever heard of a press hears of its end.</summary>
public static partial class Input
{
    /// <summary>A finger may tremble this far, in canvas pixels, before its press becomes a drag.</summary>
    const float DragStart = 14;

    static readonly List<TouchControl> Pressed = [];
    static readonly List<TouchControl> Called = [];
    static SceneObject? pressedObject;
    static TouchControl? dragged;
    static Vector2 pressPoint;
    static bool isOver;

    /// <summary>The topmost graphic that would catch a touch at a canvas point.</summary>
    public static Graphic? Pick(Vector2 point)
    {
        var canvases = Stage.ShownCanvases();
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            if (Pick(canvases[i].Object, point) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    public static bool IsOverInterface(Vector2 point) => Pick(point) != null;

    /// <summary>Gives every pressed control on or below an object its release: for lists that put a cell to another use.</summary>
    public static void ReleaseUnder(SceneObject thing)
    {
        for (var i = Pressed.Count - 1; i >= 0; i--)
        {
            if (i < Pressed.Count && Pressed[i].Object.IsUnder(thing))
            {
                Release(Pressed[i]);
            }
        }
    }

    /// <summary>Called when a component is hidden or disabled: a press that it heard of ends now.</summary>
    internal static void Release(TouchControl control)
    {
        if (Pressed.Remove(control))
        {
            Tell(control, static c => c.OnRelease());
        }
        if (dragged == control)
        {
            dragged = null;
            Tell(control, static c => c.OnDragEnd());
        }
        if (Pressed.Count == 0)
        {
            pressedObject = null;
        }
    }

    static Graphic? Pick(SceneObject thing, Vector2 point)
    {
        var components = thing.ComponentList;
        Graphic? own = null;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case CanvasGroup { Enabled: true, BlocksTouch: false }:
                case Canvas { Enabled: false }:
                    return null;
                case Mask { Enabled: true } when thing.Rect?.Contains(point) == false:
                    return null;
                case Graphic { Enabled: true, TouchTarget: true } graphic when graphic.Catches(point):
                    own = graphic;
                    break;
            }
        }
        var children = thing.ChildList;
        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (children[i].ActiveSelf && Pick(children[i], point) is { } found)
            {
                return found;
            }
        }
        return own;
    }

    static void Begin(Vector2 point)
    {
        pressPoint = point;
        isOver = true;
        var hit = Pick(point);

        // A dead button takes nothing: it may be dead since the first half of a double click.
        if (InputField.Focused is { } field && hit?.Object.IsUnder(field.Object) != true && FindTaker(hit?.Object, Touches.Press) is not Control { IsUsable: false })
        {
            field.Unfocus();
        }
        if (FindTaker(hit?.Object, Touches.Drag) is { } held)
        {
            Tell(held, static c => c.OnHold());
        }
        pressedObject = FindTaker(hit?.Object, Touches.Press)?.Object;
        if (pressedObject == null)
        {
            return;
        }
        Pressed.Clear();
        foreach (var component in pressedObject.ComponentList)
        {
            if (component is TouchControl { Enabled: true } control && (control.Takes & Touches.Press) != 0)
            {
                Pressed.Add(control);
            }
        }
        Called.Clear();
        Called.AddRange(Pressed);
        foreach (var control in Called)
        {
            if (Pressed.Contains(control))
            {
                Tell(control, static c => c.OnPress());
            }
        }
    }

    static void FollowTouch(Vector2 before)
    {
        if (dragged != null)
        {
            if (Position != before)
            {
                Tell(dragged, Position - before, static (c, delta) => c.OnDrag(Position, delta));
            }
            return;
        }
        var hit = Pick(Position);
        if (pressedObject != null && Pressed.Count > 0)
        {
            var over = hit != null && hit.Object.IsUnder(pressedObject);
            if (over != isOver)
            {
                isOver = over;
                TellPressed(over ? static c => c.OnReturn() : static c => c.OnLeave());
            }
        }
        if (Vector2.Distance(Position, pressPoint) > DragStart)
        {
            StartDrag();
        }
    }

    /// <summary>Drags go to what lay under the press, and end the press of anything else, without a click.</summary>
    static void StartDrag()
    {
        dragged = FindTaker(pressedObject ?? Pick(pressPoint)?.Object, Touches.Drag);
        if (dragged == null)
        {
            return;
        }
        if (dragged.Object != pressedObject)
        {
            ReleaseAll();
        }
        // Each of those told may hide what is dragged, which ends the drag.
        if (dragged != null)
        {
            Tell(dragged, pressPoint, static (c, start) => c.OnDragStart(start));
        }
        if (dragged != null)
        {
            Tell(dragged, Position - pressPoint, static (c, delta) => c.OnDrag(Position, delta));
        }
    }

    static void End(bool isClick)
    {
        if (dragged is { } control)
        {
            dragged = null;
            Tell(control, static c => c.OnDragEnd());
            isClick = false;
        }
        var clicked = isClick && pressedObject != null && Pick(Position) is { } hit && hit.Object.IsUnder(pressedObject);
        Called.Clear();
        if (clicked)
        {
            Called.AddRange(Pressed);
        }
        ReleaseAll();
        foreach (var each in Called.ToArray())
        {
            if (each.IsActive)
            {
                Tell(each, static c => c.OnClick());
            }
        }
    }

    static void ReleaseAll()
    {
        while (Pressed.Count > 0)
        {
            Release(Pressed[0]);
        }
        pressedObject = null;
    }

    static void SendWheel(float notches)
    {
        if (FindTaker(Pick(Position)?.Object, Touches.Wheel) is not { } taker)
        {
            return;
        }
        foreach (var component in taker.Object.ComponentList.ToArray())
        {
            if (component is TouchControl { Enabled: true } control && (control.Takes & Touches.Wheel) != 0)
            {
                Tell(control, notches, static (c, n) => c.OnWheel(n));
            }
        }
    }

    /// <summary>The nearest control that takes a kind of touch, on an object or above it.</summary>
    static TouchControl? FindTaker(SceneObject? from, Touches kind)
    {
        for (var at = from; at != null; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                if (component is TouchControl { Enabled: true } control && (control.Takes & kind) != 0)
                {
                    return control;
                }
            }
        }
        return null;
    }

    static void TellPressed(Action<TouchControl> what)
    {
        Called.Clear();
        Called.AddRange(Pressed);
        foreach (var control in Called.ToArray())
        {
            Tell(control, what);
        }
    }

    static void Tell(TouchControl control, Action<TouchControl> what)
    {
        try
        {
            what(control);
        }
        catch (Exception error)
        {
            Log.Error($"touch on '{control.Object}'", error);
        }
    }

    static void Tell<T>(TouchControl control, T value, Action<TouchControl, T> what)
    {
        try
        {
            what(control, value);
        }
        catch (Exception error)
        {
            Log.Error($"touch on '{control.Object}'", error);
        }
    }
}
