using System.Diagnostics.CodeAnalysis;

namespace Inkwell;

/// <summary>Screens shown without their game: for those who write them.</summary>
sealed partial class SceneBuilder
{
    /// <summary>Canvases and managers that the file only names are made up, and nothing but widgets lives.</summary>
    public bool IsPreview { get; init; }

    /// <summary>The name or id of the one part that a preview shows; none shows the first.</summary>
    public string? ShownPart { get; init; }

    bool TryStandIn(string? name, [NotNullWhen(true)] out SceneObject? canvas)
    {
        canvas = null;
        if (!IsPreview || string.IsNullOrEmpty(name))
        {
            return false;
        }
        canvas = named[name] = Make(name, null);
        canvas.UseRect().Size = Canvas.Reference;
        canvas.Add(new Canvas { Order = int.TryParse(name.AsSpan(name.Length - 1), out var order) ? order : 0 });
        return true;
    }

    Component? StandIn(Type type) => IsPreview ? MakeManager(type, new SceneElement(new SceneNode("manager", "", 0), new SceneLibrary(), null)) : null;

    void PutToSleep(Component component)
    {
        if (IsPreview && component is not (Visual or TouchControl) && component.GetType().Assembly != typeof(SceneBuilder).Assembly)
        {
            component.WasCreated = component.WasStarted = true;
            component.Enabled = false;
        }
    }

    /// <summary>Most parts of a screen start hidden: a preview opens one of them, and shows what lists would make copies of.</summary>
    void ChooseShown()
    {
        if (!IsPreview)
        {
            return;
        }
        foreach (var (_, here) in made)
        {
            if (here is { IsObject: true, Thing: { } thing } && thing.Get<ListCell>() != null)
            {
                thing.SetActive(true);
            }
        }
        var parts = made
            .Where(pair => pair.Value is { IsObject: true, Thing.Parent: { } parent } && parent.Get<Canvas>() != null)
            .Select(pair => pair.Value.Thing!)
            .ToList();
        if (ShownPart != null)
        {
            foreach (var part in parts)
            {
                part.SetActive(part.Name == ShownPart);
            }
        }
        else if (parts.Count > 0 && !parts.Exists(part => part.ActiveSelf))
        {
            parts[0].SetActive(true);
        }
    }
}
