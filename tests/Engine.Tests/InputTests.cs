using System.Numerics;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class InputTests : IDisposable
{
    readonly SceneObject canvas;

    public InputTests()
    {
        Inkwell.Engine.Reset();
        Scenes.StartEmpty();
        canvas = Canvas.Create("screen", 1).Object;
    }

    public void Dispose() => Inkwell.Engine.Reset();

    [Theory]
    [InlineData("hidden", "press release")]
    [InlineData("disabled", "press release")]
    [InlineData("destroyed", "press release")]
    [InlineData("rebound", "press release")]
    [InlineData("covered", "press leave release")]
    [InlineData("minimised", "press release")]
    [InlineData("left alone", "press release click")]
    public void Whoever_heard_of_a_press_hears_of_its_end(string fate, string expected)
    {
        var area = Box(canvas, 0, 0).Add<PressArea>();
        var heard = Listen(area);
        Input.Press(0, 0);
        Step();
        switch (fate)
        {
            case "hidden":
                canvas.SetActive(false);
                break;
            case "disabled":
                area.Enabled = false;
                break;
            case "destroyed":
                area.Object.Destroy();
                break;
            case "rebound":
                Input.ReleaseUnder(canvas);
                break;
            case "covered":
                Box(Canvas.Create("cover", 9).Object, 0, 0);
                break;
            case "minimised":
                Inkwell.Engine.SetPaused(true);
                Inkwell.Engine.SetPaused(false);
                break;
        }
        Step();
        Input.Release();
        Step();
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void Sliding_off_and_back_still_clicks_but_lifting_elsewhere_does_not()
    {
        var heard = Listen(Box(canvas, 0, 0).Add<PressArea>());
        Input.Press(0, 0);
        Step();
        Input.Move(300, 0);
        Step();
        Input.Move(0, 0);
        Input.Release();
        Step();
        Input.Press(0, 0);
        Step();
        Input.Move(300, 0);
        Input.Release();
        Step();
        Assert.Equal("press leave release click press leave release", string.Join(' ', heard));
    }

    [Fact]
    public void A_list_that_is_hidden_by_the_release_of_its_button_is_not_dragged()
    {
        var list = Box(canvas, 0, 0, 300);
        list.Add<Scroller>();
        Box(list, 0, 0).Add<PressArea>().Released = () => list.SetActive(false);
        var errors = Log.Errors;
        Input.Press(0, 0);
        Step();
        Input.Move(40, 0);
        Step();
        Assert.Equal((false, errors), (list.ActiveSelf, Log.Errors));
    }

    [Fact]
    public void Drawn_above_means_touched_first_and_the_world_gets_what_nothing_catches()
    {
        var low = Box(canvas, 0, 0);
        var high = Box(Canvas.Create("higher", 5).Object, 0, 0);
        Assert.Same(high, Input.Pick(default)!.Object);
        high.Parent!.Get<Canvas>()!.Enabled = false;
        Assert.Same(low, Input.Pick(default)!.Object);
        low.Get<Image>()!.TouchTarget = false;
        Assert.False(Input.IsOverInterface(default));

        var camera = new SceneObject("camera").Add<Camera>();
        camera.Object.Position = new Vector3(3, 2, 0);
        camera.HalfHeight = 4;
        var (near, far) = (new SceneObject("near").Add<TouchBox>(), new SceneObject("far").Add<TouchBox>());
        near.Object.Position = new Vector3(3, 2, 1);
        far.Object.Position = new Vector3(3.4f, 2, 5);
        Assert.Same(near, TouchBox.Hit(camera, default));
        Assert.Same(far, TouchBox.Hit(camera, camera.WorldToScreen(new Vector3(3.8f, 2, 0))));
        Assert.Null(TouchBox.Hit(camera, new Vector2(-900, 0)));
    }

    [Fact]
    public void A_disabled_button_hears_code_but_no_finger_and_leaves_its_child_alone()
    {
        var (outer, inner) = (0, 0);
        var button = Box(canvas, 0, 0).Add<Button>();
        button.Clicked += () => outer++;
        button.Clicked += () => throw new InvalidOperationException("a failing listener");
        button.Clicked += () => outer++;
        var mark = Box(button.Object, 0, 0, 20).Add<Button>();
        mark.Clicked += () => inner++;
        button.Interactable = false;

        Tap(0, 0);
        Tap(40, 0);
        Assert.Equal((0, 1), (outer, inner));
        button.Click();
        Assert.Equal(2, outer);

        button.Interactable = true;
        canvas.Add<CanvasGroup>().Interactable = false;
        Tap(40, 0);
        Assert.Equal(2, outer);

        button.Object.Destroy();
        Step();
        button.Click();
        Assert.Equal(2, outer);
    }

    [Fact]
    public void Masks_holes_and_groups_decide_where_touches_pass()
    {
        var window = Box(canvas, 0, 0);
        window.Add<Mask>();
        var row = Box(window, 60, 0);
        Assert.Same(row, Input.Pick(new Vector2(45, 0))!.Object);
        Assert.Null(Input.Pick(new Vector2(80, 0)));

        var dark = Canvas.Create("dark", 8).Object.Add<CutoutMask>();
        dark.Hole = row;
        Assert.Same(row, Input.Pick(new Vector2(45, 0))!.Object);
        Assert.Same(dark, Input.Pick(new Vector2(0, 0)));
        dark.Object.Add<CanvasGroup>().BlocksTouch = false;
        Assert.Same(window, Input.Pick(new Vector2(0, 0))!.Object);
    }

    [Fact]
    public void Values_tell_of_real_changes_only()
    {
        var heard = new List<string>();
        var toggle = Box(canvas, 0, 0).Add<Toggle>();
        toggle.Changed += on => heard.Add($"toggle {on}");
        toggle.IsOn = false;
        toggle.IsOn = true;
        Tap(0, 0);

        var slider = Box(canvas, 0, 200).Add<Slider>();
        slider.Pressed += () => heard.Add("hold");
        slider.Released += () => heard.Add("let go");
        slider.Changed += value => heard.Add($"slider {value:0.0}");
        slider.SetWithoutEvent(0.3f);
        slider.Value = 0.3f;
        Tap(50, 200);

        var choice = Box(canvas, 0, -200).Add<Dropdown>();
        choice.Changed += value => heard.Add($"choice {value}");
        choice.SetOptions([new("a"), new("b"), new("c")]);
        choice.Value = 2;
        choice.SetOptions([new("a"), new("b")]);
        Assert.Equal(1, choice.Value);
        slider.Interactable = false;
        Tap(0, 200);
        Assert.Equal(["toggle True", "toggle False", "hold", "slider 1.0", "let go", "choice 2"], heard);
    }

    [Fact]
    public void A_field_takes_typing_up_to_its_limit_and_submits_on_enter()
    {
        var heard = new List<string>();
        var field = Box(canvas, 0, 0).Add<InputField>();
        field.Limit = 5;
        field.Changed += text => heard.Add(text);
        field.Submitted += text => heard.Add($"sent {text}");
        Tap(0, 0);
        Input.Type("잉크가");
        Input.Type(EditKey.Backspace);
        Input.Type("1234");
        Input.Type(EditKey.Home);
        Input.Type(EditKey.Delete);
        Input.Type("😀");
        Input.Type(EditKey.Enter);
        Step();
        Input.Type("x");
        Step();
        Assert.Equal(["잉", "잉크", "잉크가", "잉크", "잉크1", "잉크12", "잉크123", "크123", "sent 크123"], heard);
        field.Value = "😀😀😀";
        Assert.Equal("😀😀", field.Value);

        field.Value = "ab";
        field.Focus();
        Input.Type(EditKey.End);
        Step();
        field.Value = "x😀";
        Input.Type("y");
        Step();
        Assert.Equal("xy😀", field.Value);
    }

    [Fact]
    public void A_press_finds_its_letter_also_in_a_line_longer_than_its_field()
    {
        var field = Box(canvas, 0, 0).Add<InputField>();
        var text = Box(field.Object, 0, 0).Add<Text>();
        (text.Align, field.TextWidget) = (TextAlign.Left, text);
        field.Value = new string('a', 60);
        field.Focus();
        Step();
        Tap(45, 0);
        Input.Type("x");
        Step();
        Assert.InRange(field.Value.IndexOf('x'), 57, 60);
    }

    [Fact]
    public void Tab_leads_on_to_the_next_field()
    {
        var (name, password) = (Box(canvas, 0, 0).Add<InputField>(), Box(canvas, 0, 200).Add<InputField>());
        (name.Next, password.Next) = (password, name);
        name.Focus();
        foreach (var text in new[] { "a", "b", "c" })
        {
            Input.Type(text);
            Input.Type(EditKey.Tab);
        }
        Step();
        Assert.Equal(("c", "b"), (name.Value, password.Value));
    }

    static List<string> Listen(PressArea area)
    {
        var heard = new List<string>();
        area.Pressed = () => heard.Add("press");
        area.Released = () => heard.Add("release");
        area.Left = () => heard.Add("leave");
        area.Clicked = () => heard.Add("click");
        return heard;
    }

    static SceneObject Box(SceneObject parent, float x, float y, float size = 100)
    {
        var thing = new SceneObject("box");
        thing.SetParent(parent, keepWorld: false);
        thing.UseRect().Size = new Vector2(size, size);
        thing.Rect!.AnchoredPosition = new Vector2(x, y);
        thing.Add<Image>();
        return thing;
    }

    static void Tap(float x, float y)
    {
        Input.Tap(x, y);
        Step();
        Step();
    }

    static void Step() => Inkwell.Engine.Step(1 / 30f);
}
