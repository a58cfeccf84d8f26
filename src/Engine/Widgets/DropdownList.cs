/*
 * Builds a dropdown's open list as a canvas of its own: a transparent full-size shade that closes
 * it, and over that a panel with one button per option. The constructor does all the building, and
 * the rows reach back to the owner through Close and Value. The owner drops its reference when it
 * closes, so a list is used once and built anew on the next opening.
 */
namespace Inkwell;

/// <summary>The open list of a dropdown: above its own canvas, closed by a touch anywhere else.</summary>
sealed class DropdownList
{
    const float RowHeight = 56;
    const float Padding = 8;

    static readonly Color Ink = new(0.11f, 0.07f, 0.2f);
    static readonly Color Chosen = new(0.52f, 0.34f, 0.9f);

    readonly SceneObject root;

    public DropdownList(Dropdown owner)
    {
        var canvas = Canvas.Create("dropdown list", owner.Object.GetAbove<Canvas>()?.Order ?? 0);
        root = canvas.Object;
        var shade = root.Add<Image>();
        // Clear but still a touch target, as Image switches that on in its constructor; without it
        // nothing would catch the touches beside the list.
        shade.Color = Color.Clear;
        root.Add<PressArea>().Pressed = owner.Close;

        var box = owner.Object.UseRect();
        var (width, height) = (box.Width, owner.Options.Count * RowHeight + 2 * Padding);
        var place = Vector2.Transform(new Vector2((box.Min.X + box.Max.X) / 2, box.Min.Y), owner.Object.World);
        // Place is the middle of the dropdown's lower edge, with y growing upwards. If the list
        // would reach below the reference canvas, it starts from the upper edge instead and grows
        // up.
        var isAbove = place.Y - height < -Canvas.Reference.Y / 2;
        if (isAbove)
        {
            place.Y += box.Height;
        }
        // The panel is placed by its middle, so half its height plus a gap of 4 separates it from
        // the dropdown's edge.
        var panel = Child(root, "panel", new Vector2(width, height), place + new Vector2(0, (isAbove ? 1 : -1) * (height / 2 + 4)));
        var back = panel.Add<Image>();
        back.Sprite = Assets.Find<Sprite>(Skin.List);
        back.Color = back.Sprite == null ? Ink : Color.White;
        for (var i = 0; i < owner.Options.Count; i++)
        {
            // Rows are placed from the panel's middle: three options make a height of 184, so
            // their y values are 56, 0 and -56.
            AddRow(owner, panel, i, width, height / 2 - Padding - (i + 0.5f) * RowHeight);
        }
    }

    public void Remove()
    {
        root.SetActive(false);
        root.Destroy();
    }

    static void AddRow(Dropdown owner, SceneObject panel, int index, float width, float y)
    {
        var option = owner.Options[index];
        var row = Child(panel, "row", new Vector2(width - 2 * Padding, RowHeight - 4), new Vector2(0, y));
        var back = row.Add<Image>();
        back.Color = index == owner.Value ? Chosen : Color.Clear;
        row.Add<Button>().Clicked = () =>
        {
            // Closes before setting the value, so that whatever the new value sets off finds the
            // list already gone.
            owner.Close();
            owner.Value = index;
        };
        var indent = 18f;
        if (option.Sprite is { } sprite)
        {
            // The icon is no touch target, so a touch on it reaches the row's button beneath.
            var icon = Child(row, "icon", new Vector2(40, 40), new Vector2(-width / 2 + Padding + 32, 0)).Add<Image>();
            (icon.Sprite, icon.KeepAspect, icon.TouchTarget) = (sprite, true, false);
            indent = 62;
        }
        var label = Child(row, "label", Vector2.One, Vector2.Zero);
        // Stretched over the row from the indent, which leaves room for the icon if there is one.
        label.Rect!.Stretch(indent, 0, 12, 0);
        var text = label.Add<Text>();
        (text.Value, text.Size, text.AutoFit, text.Wrap, text.Align) = (option.Text, 26, true, false, TextAlign.Left);
        text.Color = index == owner.Value ? Skin.Cream : Skin.Soft;
    }

    static SceneObject Child(SceneObject parent, string name, Vector2 size, Vector2 place)
    {
        var child = SceneObject.Make(name, parent);
        var rect = child.UseRect();
        (rect.Size, rect.AnchoredPosition) = (size, place);
        return child;
    }
}
