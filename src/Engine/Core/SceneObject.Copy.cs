/*
 * Copying takes two passes over one shared CopyMap: CopyTree makes the objects, rectangles and
 * components and records each pair, then Link redirects references among the copies. Only after
 * that is the copy hung under its parent or added to its scene's roots. Activity is worked out
 * last, so creation and show hooks meet a linked branch in its final place.
 */
namespace Inkwell;

/// <summary>Copies of templates.</summary>
public sealed partial class SceneObject
{
    /// <summary>Copies the object with all below it. Fields that refer to parts of the template refer to the copy's own parts.</summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var map = new CopyMap();
        var copy = CopyTree(map);
        copy.Link(map);
        if (parent != null)
        {
            copy.Parent = parent;
            parent.children.Add(copy);
            // CopyTree put every part in the current scene, but the parent may belong to another,
            // such as the kept one.
            copy.SetScene(parent.Scene);
        }
        else
        {
            copy.Scene?.Add(copy);
        }
        copy.UpdateActivity();
        return copy;
    }

    SceneObject CopyTree(CopyMap map)
    {
        var copy = new SceneObject(Name, Scenes.Current)
        {
            ActiveSelf = ActiveSelf,
            localPosition = localPosition,
            localAngles = localAngles,
            localScale = localScale,
        };
        map.Add(this, copy);
        if (Rect != null)
        {
            copy.Rect = new UiRect(copy);
            copy.Rect.CopyFrom(Rect);
            map.Add(Rect, copy.Rect);
        }
        foreach (var component in components)
        {
            var twin = component.Twin();
            twin.Object = copy;
            copy.components.Add(twin);
            map.Add(component, twin);
        }
        foreach (var child in children)
        {
            var part = child.CopyTree(map);
            part.Parent = copy;
            copy.children.Add(part);
        }
        return copy;
    }

    /// <summary>
    /// Needs the finished map, as a component may refer to a part that CopyTree reaches later.
    /// </summary>
    void Link(CopyMap map)
    {
        foreach (var component in components)
        {
            map.Relink(component);
            component.Copied(map);
        }
        foreach (var child in children)
        {
            child.Link(map);
        }
    }
}
