/*
 * Bakes small SVG drawings into sprites inside a temporary folder and checks what Assets then
 * serves from it. xUnit makes a new instance for each test case, so the constructor lays out fresh
 * drawings with a list of variants, and Dispose deletes them. A test may alter the drawings, runs
 * Bake or Update, reads the messages gathered in words, and opens the baked folder afterwards to
 * look at the sprites. The engine and Assets are static, so the "engine" collection keeps these
 * tests from running in parallel with the others in it.
 */
using System.Numerics;
using Inkwell;
using SkiaSharp;

namespace Engine.Tests.Baking;

[Collection("engine")]
public sealed class BakeryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("bakery").FullName;
    readonly List<string> words = [];

    public BakeryTests()
    {
        // The full name is needed: inside Engine.Tests.Baking a bare Engine means the namespace,
        // not the class.
        Inkwell.Engine.Reset();
        Directory.CreateDirectory(Path.Combine(folder, "content", "art"));
        // The red rectangle runs from -2 to 22 across and 0 to 14 down, so it spills over its
        // stated 20 by 10 box on three sides.
        Draw("box", """<g id="red" data-size="20 10" data-slice="3 3 3 3"><rect class="skin" x="-2" y="0" width="24" height="14"/></g><g id="_hidden"><rect width="5" height="5"/></g>""");
        // The part "worn" only points at the empty "_glove", so it has nothing to show until a
        // variant swaps in "_mitten".
        Draw("hand", """
            <g id="fist"><rect class="skin" x="-4" y="-10" width="8" height="12"/></g><g id="worn"><use xlink:href="#_glove"/></g>
            <g id="_glove"/><g id="_mitten"><rect class="skin" width="6" height="6"/></g>
            """);
        File.WriteAllText(Path.Combine(folder, "content", "art", "variants.xml"), """
            <variants><variant sheet="hand" name="green-hand"><slot name="skin" colour="#00FF00"/><swap part="_glove" for="_mitten"/></variant></variants>
            """);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Sprites_keep_their_box_pivot_and_colours()
    {
        Assert.True(Bake());
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);

        var box = Assets.Sprite("box[red]")!;
        Assert.Equal(new Vector2(20, 10), box.Size);
        // Without a pivot in the drawing, the middle of the 20 by 10 box is expected.
        Assert.Equal(new Vector2(10, 5), box.Pivot);
        // What is painted beyond the box is kept, with a pixel to fade.
        Assert.Equal(new Edges(3, 1, 3, 5), box.Bleed);
        // The spill is 2 left, 0 above, 2 right and 4 below; one more pixel on each side gives 3,
        // 1, 3, 5.
        Assert.Equal(new Edges(3, 3, 3, 3), box.Slice);
        Assert.False(Assets.Has<Sprite>("box[_hidden]"));

        var fist = Assets.Sprite("hand[fist]")!;
        // With no data-size the painted area sets the box. The drawing's origin lies 4 from its
        // left and 10 from its top, and the fading pixel makes that 5 and 11.
        Assert.Equal(new Vector2(5, 11), fist.Pivot);
        Assert.Equal((255, 0), Middle(fist));
        Assert.Equal((0, 255), Middle(Assets.Sprite("green-hand[fist]")!));
        Assert.False(Assets.Has<Sprite>("hand[worn]"));
        Assert.Equal((0, 255), Middle(Assets.Sprite("green-hand[worn]")!));
    }

    [Fact]
    public void Only_what_changed_is_baked_again()
    {
        Bake();
        Assert.Contains(words, word => word.StartsWith("baked 3 of 3", StringComparison.Ordinal));
        words.Clear();
        Bake();
        // A run with nothing to do must be silent, not merely report zero.
        Assert.Empty(words);

        Draw("box", """<g id="blue"><rect width="9" height="9"/></g>""");
        Bake();
        Assert.Contains(words, word => word.StartsWith("baked 1 of 3", StringComparison.Ordinal));
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        // The part "red" is gone from the new drawing, so its sprite must go too, while those of
        // the untouched hand remain.
        Assert.Null(Assets.Sprite("box[red]"));
        Assert.NotNull(Assets.Sprite("box[blue]"));
        Assert.NotNull(Assets.Sprite("hand[fist]"));
    }

    [Fact]
    public void A_game_bakes_when_it_starts_only_what_its_folder_lacks()
    {
        var drawing = """<g id="red"><rect width="9" height="9"/></g>""";
        Assert.True(Update());
        Assert.NotEmpty(words);
        words.Clear();
        Assert.True(Update());
        Assert.Empty(words);

        Draw("box", drawing);
        Draw("hand", "<g id=");
        Assert.False(Update());
        // The second failure matters: a failed update must not count as done, or the next start
        // would pass over the broken drawing.
        Assert.False(Update());
        // The two underscored parts must be there because variants.xml still names them in its
        // swap.
        Draw("hand", """<g id="fist"><rect width="9" height="9"/></g><g id="_glove"/><g id="_mitten"/>""");
        Assert.True(Update());
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        Assert.NotNull(Assets.Sprite("box[red]"));
        Assert.NotNull(Assets.Sprite("hand[fist]"));

        // Only the output goes; the cache folder beside it stays. Update must notice the missing
        // output and restore it all the same.
        Directory.Delete(Path.Combine(folder, "baked"), recursive: true);
        Assert.True(Update());
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        Assert.NotNull(Assets.Sprite("hand[fist]"));
    }

    [Fact]
    public void A_broken_drawing_is_named_and_the_others_are_baked()
    {
        Draw("torn", """<g id="a"><use href="#nothing"/></g>""");
        File.WriteAllText(Path.Combine(folder, "content", "art", "cut.svg"), "<svg");
        Assert.False(Bake());
        // The message has to name both the file and the reference that leads nowhere.
        Assert.Contains(words, word => word.Contains("torn.svg", StringComparison.Ordinal) && word.Contains("nothing", StringComparison.Ordinal));
        Assert.Contains(words, word => word.Contains("cut.svg", StringComparison.Ordinal));
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        Assert.NotNull(Assets.Sprite("hand[fist]"));
    }

    [Theory]
    [InlineData("<variants><variant", "variants.xml")]
    [InlineData("""<variants><variant sheet="hand" name="blue-hand"><slot name="skin"/></variant></variants>""", "variants.xml(1): ")]
    [InlineData("""<variants><variant sheet="hand" name="blue-hand"><swap part="_glove"/></variant></variants>""", "variants.xml(1): ")]
    public void A_broken_list_of_variants_is_told_with_its_place_and_spares_the_drawings(string variants, string fault)
    {
        File.WriteAllText(Path.Combine(folder, "content", "art", "variants.xml"), variants);
        Assert.False(Bake());
        Assert.Contains(words, word => word.Contains(fault, StringComparison.Ordinal));
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        Assert.NotNull(Assets.Sprite("hand[fist]"));
    }

    [Fact]
    public void Bytes_of_a_picture_give_a_sprite_and_others_none()
    {
        using var paint = new SKBitmap(new SKImageInfo(90, 90, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        paint.Erase(new SKColor(255, 0, 0, 128));
        var png = paint.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        // Pixels are read back premultiplied: red 255 at alpha 128 becomes 255 * 128 / 255 = 128.
        Assert.Equal([128, 0, 0, 128], Assets.FromBytes("red", png)!.Page.ReadPixels()[..4]);

        Assert.Null(Assets.FromBytes("empty", []));
        // A PNG's signature and header chunk take 33 bytes, so 30 end within the header; the next
        // case keeps the header and loses the end of the file.
        Assert.Null(Assets.FromBytes("torn", png[..30]));
        Assert.Null(Assets.FromBytes("half", png[..(png.Length * 2 / 3)]));
    }

    [Fact]
    public void Loads_complete_in_the_order_asked_for_and_a_missing_one_gives_no_result()
    {
        Bake();
        Assets.Open(Path.Combine(folder, "baked"), uploader: null);
        var order = new List<string>();
        var first = Assets.Load<Sprite>("hand[fist]", handle => order.Add(handle.Address));
        var missing = Assets.Load<Sprite>("hand[foot]", handle => order.Add(handle.Address));
        var dropped = Assets.Load<Sprite>("box[red]", handle => order.Add(handle.Address));
        // Released before the step that would complete it, this load must not call back at all,
        // whereas the missing address does call back, without a valid result.
        dropped.Release();
        Assert.False(first.IsDone);

        Inkwell.Engine.Step(0.02f);
        Assert.Equal(["hand[fist]", "hand[foot]"], order);
        Assert.True(first.IsValid);
        Assert.False(missing.IsValid);
        Assert.False(dropped.IsValid);
        first.Release();
        // The second release must change nothing, or the page's count of holds would fall below
        // zero.
        first.Release();
        Assert.Equal(0, Assets.Sprite("hand[fist]")!.Page.Holds);
        Assert.Equal(0, Assets.Sprite("box[red]")!.Page.Holds);
    }

    /// <summary>
    /// The cache lies in the test's own folder, so no result of another test can be reused here.
    /// </summary>
    bool Bake() => Bakery.Run(
        Path.Combine(folder, "content"), Path.Combine(folder, "baked"), words.Add, processes: 1, cacheFolder: Path.Combine(folder, "cache"));

    bool Update() => BakedFolder.Update(
        Path.Combine(folder, "content"), Path.Combine(folder, "baked"), words.Add, processes: 1, cacheFolder: Path.Combine(folder, "cache"));

    /// <summary>
    /// With two dollar signs only doubled braces insert a value, so the single braces of the style
    /// stay as text. The class "skin" is what the variant's slot recolours.
    /// </summary>
    void Draw(string name, string parts) => File.WriteAllText(
        Path.Combine(folder, "content", "art", name + ".svg"),
        $$"""<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"><style>.skin{fill:#FF0000}</style><defs>{{parts}}</defs></svg>""");

    static (int Red, int Green) Middle(Sprite sprite)
    {
        var pixels = sprite.Page.ReadPixels();
        // Turns the centre of the sprite's area on its page into a byte offset: full rows above
        // plus the column, times four bytes a pixel.
        var at = ((sprite.Source.Center.Y * sprite.Page.Width) + sprite.Source.Center.X) * 4;
        return (pixels[at], pixels[at + 1]);
    }
}
