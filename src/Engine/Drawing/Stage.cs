namespace Inkwell;

/// <summary>Walks what is shown: the world through its camera, then the canvases from the lowest to the highest.</summary>
static class Stage
{
    static readonly List<Canvas> Canvases = [];
    static readonly HashSet<Visual> Broken = [];

    public static Camera? FindCamera()
    {
        Camera? best = null;
        Walk((SceneObject thing, ref Camera? best) =>
        {
            foreach (var component in thing.ComponentList)
            {
                if (component is Camera { ShowsWorld: true, Enabled: true } camera && (best == null || camera.Rank > best.Rank))
                {
                    best = camera;
                }
            }
        }, ref best);
        return best;
    }

    /// <summary>The nearest box at a world point.</summary>
    public static TouchBox? FindBox(Vector2 worldPoint)
    {
        var search = new BoxSearch(worldPoint, null);
        Walk((SceneObject thing, ref BoxSearch search) =>
        {
            foreach (var component in thing.ComponentList)
            {
                if (component is TouchBox { Enabled: true } box && box.Contains(search.Point)
                    && (search.Best == null || thing.WorldZ < search.Best.Object.WorldZ))
                {
                    search = search with { Best = box };
                }
            }
        }, ref search);
        return search.Best;
    }

    public static bool IsInteractable(SceneObject thing)
    {
        for (var at = thing; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is { Interactable: false })
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The shown canvases, lowest first; valid until the next call.</summary>
    public static List<Canvas> ShownCanvases()
    {
        Canvases.Clear();
        var found = Canvases;
        Walk((SceneObject thing, ref List<Canvas> found) =>
        {
            if (thing.Get<Canvas>() is { Enabled: true } canvas && !IsNested(canvas))
            {
                found.Add(canvas);
            }
        }, ref found);
        // An insertion sort keeps canvases of one order in the order of the scene, and there are few.
        for (var i = 1; i < found.Count; i++)
        {
            for (var j = i; j > 0 && found[j - 1].Order > found[j].Order; j--)
            {
                (found[j - 1], found[j]) = (found[j], found[j - 1]);
            }
        }
        return found;
    }

    /// <summary>Draws everything; the matrix leads from canvas points to target pixels.</summary>
    public static void Draw(Batch batch, Matrix3x2 toTarget, float scale)
    {
        DrawWorld(batch, toTarget, scale);
        DrawCanvases(batch, toTarget, scale);
    }

    public static void DrawWorld(Batch batch, Matrix3x2 toTarget, float scale)
    {
        batch.CanvasScale = scale;
        if (FindCamera() is { } camera)
        {
            batch.View = camera.View * toTarget;
            batch.PixelSize = 1 / Batch.PixelsPerUnit;
            WorldDrawing.Draw(batch);
        }
    }

    public static void DrawCanvases(Batch batch, Matrix3x2 toTarget, float scale)
    {
        batch.CanvasScale = scale;
        batch.View = toTarget;
        batch.PixelSize = 1;
        var canvases = ShownCanvases();
        for (var i = 0; i < canvases.Count; i++)
        {
            DrawBranch(batch, canvases[i].Object);
        }
    }

    /// <summary>Draws one thing; a failing one is reported once and left out from then on.</summary>
    public static void Draw(Batch batch, Visual visual)
    {
        if (Broken.Count > 0 && Broken.Contains(visual))
        {
            return;
        }
        try
        {
            visual.Draw(batch);
        }
        catch (Exception error)
        {
            Broken.Add(visual);
            Log.Error($"{visual.GetType().Name} on '{visual.Object}' can't be drawn", error);
        }
    }

    static void DrawBranch(Batch batch, SceneObject thing)
    {
        var alpha = batch.Alpha;
        var view = batch.View;
        Mask? mask = null;
        var components = thing.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case CanvasGroup { Enabled: true } group:
                    batch.Alpha *= group.Alpha;
                    break;
                case Canvas { Enabled: false }:
                    batch.Alpha = alpha;
                    return;
                case Mask { Enabled: true } found:
                    mask = found;
                    break;
            }
        }
        if (batch.Alpha > 0.001f)
        {
            var sink = 0f;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is Visual { Enabled: true } visual)
                {
                    Draw(batch, visual);
                }
                else if (components[i] is Control { State: ControlState.Pressed } control)
                {
                    sink = control.Sink;
                }
            }
            if (sink != 0)
            {
                batch.View = Matrix3x2.CreateTranslation(0, -sink) * view;
            }
            if (mask != null && thing.Rect is { } rect)
            {
                var bleed = new Vector2(mask.Bleed);
                var clip = batch.Clip(rect.Min - bleed, rect.Max + bleed, thing.World);
                if (!batch.ShowsNothing)
                {
                    DrawChildren(batch, thing);
                }
                batch.Unclip(clip);
            }
            else
            {
                DrawChildren(batch, thing);
            }
        }
        batch.Alpha = alpha;
        batch.View = view;
    }

    static void DrawChildren(Batch batch, SceneObject thing)
    {
        var children = thing.ChildList;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].ActiveSelf)
            {
                DrawBranch(batch, children[i]);
            }
        }
    }

    static bool IsNested(Canvas canvas) => canvas.Object.Parent?.GetAbove<Canvas>() != null;

    internal delegate void Visit<T>(SceneObject thing, ref T state);

    /// <summary>Visits every active object of the running scene and of those kept over all.</summary>
    internal static void Walk<T>(Visit<T> visit, ref T state)
    {
        Walk(Scenes.Current, visit, ref state);
        Walk(Scenes.Kept, visit, ref state);
    }

    static void Walk<T>(Scene? scene, Visit<T> visit, ref T state)
    {
        for (var i = 0; i < (scene?.Roots.Count ?? 0); i++)
        {
            if (scene!.Roots[i].ActiveInScene)
            {
                Walk(scene.Roots[i], visit, ref state);
            }
        }
    }

    static void Walk<T>(SceneObject thing, Visit<T> visit, ref T state)
    {
        visit(thing, ref state);
        var children = thing.ChildList;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].ActiveInScene)
            {
                Walk(children[i], visit, ref state);
            }
        }
    }

    readonly record struct BoxSearch(Vector2 Point, TouchBox? Best);
}
