/*
 * Compares the old and new elements level by level, keeps the objects of those that match, builds
 * the new ones and drops the rest. PatchAll pairs the elements of one level, and Update carries a
 * pair over and goes down to its children through PatchAll. The made table links elements to
 * objects by reference, so the old list must hold the very elements this builder worked on. Finish
 * comes last and ties and shows what was added.
 */
namespace Inkwell;

/// <summary>Brings a running scene in line with its changed files; what the change doesn't touch keeps its state.</summary>
sealed partial class SceneBuilder
{
    public void Patch(List<SceneElement> before, List<SceneElement> after, SceneObject? parent, SceneFaults found)
    {
        faults = found;
        isLive = true;
        PatchAll(before, after, parent, null);
        Finish();
    }

    void PatchAll(List<SceneElement> before, List<SceneElement> after, SceneObject? parent, SceneRegion? region)
    {
        var next = 0;
        SceneObject? last = null;
        foreach (var element in after)
        {
            // The search starts behind the last match, so matches keep their order. From A, B, C
            // to C, A: C is kept, A and B are dropped, and A is built anew.
            var kept = before.FindIndex(next, old => made.TryGetValue(old, out var here) && IsSame(old, element, here.Thing));
            if (kept >= 0)
            {
                for (; next < kept; next++)
                {
                    Drop(before[next]);
                }
                next = kept + 1;
                Update(before[kept], element);
            }
            else
            {
                // Make hides new objects directly under root while the scene is live, so root must
                // be the parent at this level.
                root = parent;
                Build(element, parent, region);
            }
            if (made.TryGetValue(element, out var now) && now is { IsObject: true, Thing: { } thing })
            {
                if (kept < 0)
                {
                    // A new object moves right behind the one before it in the file, or to the
                    // front. Elements without an object of their own don't count.
                    thing.SetChildIndex(last == null ? 0 : last.ChildIndex + 1);
                }
                last = thing;
            }
        }
        for (; next < before.Count; next++)
        {
            Drop(before[next]);
        }
    }

    void Update(SceneElement before, SceneElement after)
    {
        made.Remove(before, out var here);
        made[after] = here;
        if (here is { IsObject: true, Thing: { } thing })
        {
            var components = thing.Components.ToList();
            var isMoved = false;
            foreach (var attribute in after.Attributes)
            {
                if (before[attribute.Name] == attribute.Value || attribute.Name == "active")
                {
                    continue;
                }
                if (ScenePlacement.IsPlacement(attribute.Name))
                {
                    isMoved = true;
                }
                else
                {
                    // Ids, owners and event texts can't have changed here, since IsSame compares
                    // their values; only plain values and references are left.
                    Set(after, attribute, thing, components);
                }
            }
            // A placement attribute that was taken out also moves the object, though the loop over
            // the new attributes can't see it.
            if (isMoved || before.Attributes.Any(old => ScenePlacement.IsPlacement(old.Name) && after[old.Name] == null))
            {
                Place(after, thing);
            }
            // Only a change in the file switches the object, so what the running game has shown or
            // hidden stays otherwise.
            if (before["active"] != after["active"])
            {
                thing.SetActive(after["active"] != "false");
            }
        }
        PatchAll(before.Children, after.Children, here.Thing, here.Region);
    }

    void Drop(SceneElement element)
    {
        if (!made.Remove(element, out var here))
        {
            return;
        }
        // Scenes, screens and intos record the parent they build under, which must survive, so
        // only their children are dropped, one by one.
        if (here.IsObject)
        {
            here.Thing?.Destroy();
            return;
        }
        foreach (var child in element.Children)
        {
            Drop(child);
        }
    }

    /// <summary>True when the old element's object can become the new one's by setting values.</summary>
    static bool IsSame(SceneElement before, SceneElement after, SceneObject? thing) =>
        before.Name == after.Name && Fixed(before, thing).SequenceEqual(Fixed(after, thing));

    /// <summary>
    /// Tied attributes count with their value, others only by name. A changed color keeps the
    /// object, while a removed one means building it anew, as there is no value to set back.
    /// Sorting makes the written order irrelevant.
    /// </summary>
    static IEnumerable<(string, string)> Fixed(SceneElement element, SceneObject? thing) => element.Attributes
        .Where(attribute => !ScenePlacement.IsPlacement(attribute.Name) && attribute.Name != "active")
        .Select(attribute => (attribute.Name, IsTied(attribute.Name, thing) ? attribute.Value : ""))
        .Order();

    static bool IsTied(string name, SceneObject? thing) =>
        name is "id" or "name" or "owner" or "add" || Events.ContainsKey(name) || thing?.Components.Any(component => ListenersOf(component, name) != null) == true;
}
