namespace Inkwell;

/// <summary>Builds every scene of the content without letting it run, and gathers all that is wrong.</summary>
public static class SceneCheck
{
    /// <summary>How far a thing may reach over its canvas's edge, for shadows and ink.</summary>
    const float Overhang = 8;

    /// <summary>Every fault of every scene and screen file.</summary>
    public static IReadOnlyList<SceneFault> Run()
    {
        var faults = new SceneFaults();
        faults.Add(SceneFiles.SharedFaults);
        faults.Add(SceneFiles.Unreadable());
        foreach (var name in SceneFiles.RegisterAll())
        {
            Check(name, faults);
        }
        foreach (var file in SceneFiles.Unused().ToList())
        {
            faults.Add($"scenes/{file}.xml", 1, "no scene includes this screen");
            Scenes.Register(file, () => SceneFiles.Preview(file, null));
            Check(file, faults);
        }
        return faults.All;
    }

    static void Check(string name, SceneFaults faults)
    {
        var scene = Scenes.Build(name);
        faults.Add(SceneFiles.Faults);
        foreach (var root in scene.Roots)
        {
            FindOutside(root, faults);
            FindStill(root, faults);
        }
        scene.End();
    }

    /// <summary>Names figures that are to play a clip which they don't have: they would stand still.</summary>
    static void FindStill(SceneObject root, SceneFaults faults)
    {
        foreach (var animation in root.GetAllBelow<FigureAnimation>())
        {
            var figure = animation.Get<Skeleton>()?.Figure;
            if (animation.Clip.Length > 0 && figure?.Clips.ContainsKey(animation.Clip) == false && SceneFiles.OriginOf(animation.Object) is { } origin)
            {
                faults.Add(origin.Source.File, origin.Source.Line, $"the figure '{figure.Name}' has no clip '{animation.Clip}'");
            }
        }
    }

    /// <summary>Names what is drawn beyond its canvas; masks cut, and elements that say outside="true" may.</summary>
    static void FindOutside(SceneObject thing, SceneFaults faults)
    {
        if (thing.Get<Mask>() != null || thing.Get<Scroller>() != null || SceneFiles.OriginOf(thing) is { IsOutside: true })
        {
            return;
        }
        if (thing.Get<Graphic>() is { Color.A: > 0 } && thing.Rect is { } rect && SceneFiles.OriginOf(thing) is { } origin)
        {
            var a = Vector2.Transform(rect.Min, thing.World);
            var b = Vector2.Transform(rect.Max, thing.World);
            var edge = Canvas.Reference / 2 + new Vector2(Overhang);
            var reach = Vector2.Max(Vector2.Abs(a), Vector2.Abs(b));
            if (reach.X > edge.X || reach.Y > edge.Y)
            {
                faults.Add(origin.Source.File, origin.Source.Line, $"'{thing.Name}' is drawn outside its canvas; say outside=\"true\" if it shall be");
            }
        }
        foreach (var child in thing.Children)
        {
            FindOutside(child, faults);
        }
    }
}
