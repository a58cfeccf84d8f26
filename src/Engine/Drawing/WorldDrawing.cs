namespace Inkwell;

/// <summary>Draws what stands in the world: by layer, by order, then the farther before the nearer.</summary>
static class WorldDrawing
{
    static readonly List<Item> Items = [];
    static readonly Comparison<Item> ByPlace = (a, b) => a.CompareTo(b);

    public static void Draw(Batch batch)
    {
        Items.Clear();
        Collect(Scenes.Current);
        Collect(Scenes.Kept);
        Items.Sort(ByPlace);
        for (var i = 0; i < Items.Count; i++)
        {
            batch.Alpha = Items[i].Alpha;
            Stage.Draw(batch, Items[i].Visual);
        }
        batch.Alpha = 1;
        Items.Clear();
    }

    static void Collect(Scene? scene)
    {
        for (var i = 0; i < (scene?.Roots.Count ?? 0); i++)
        {
            Collect(scene!.Roots[i], null, 1);
        }
    }

    static void Collect(SceneObject thing, Place? group, float alpha)
    {
        if (!thing.ActiveInScene)
        {
            return;
        }
        var components = thing.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Canvas:
                    return;
                case CanvasGroup { Enabled: true } fade:
                    alpha *= fade.Alpha;
                    break;
                case SortingGroup { Enabled: true } sorting when group == null:
                    group = new Place(sorting.Layer, sorting.Order, thing.WorldZ, Items.Count);
                    break;
            }
        }
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Visual { Enabled: true } visual)
            {
                var own = new Place(visual.Layer, visual.Order, thing.WorldZ, Items.Count);
                Items.Add(new Item(visual, group ?? own, own, alpha));
            }
        }
        var children = thing.ChildList;
        for (var i = 0; i < children.Count; i++)
        {
            Collect(children[i], group, alpha);
        }
    }

    readonly record struct Place(int Layer, int Order, float Z, int Index)
    {
        public int CompareTo(in Place other) =>
            Layer != other.Layer ? Layer.CompareTo(other.Layer)
            : Order != other.Order ? Order.CompareTo(other.Order)
            : Z != other.Z ? other.Z.CompareTo(Z)
            : Index.CompareTo(other.Index);
    }

    readonly record struct Item(Visual Visual, Place Group, Place Own, float Alpha)
    {
        public int CompareTo(in Item other)
        {
            var groups = Group.CompareTo(other.Group);
            return groups != 0 ? groups : Own.CompareTo(other.Own);
        }
    }
}
