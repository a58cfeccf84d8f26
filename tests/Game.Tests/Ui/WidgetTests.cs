/*
 * Checks small widgets made from markup: a button with more than one styled graphic, a pulsing
 * gauge light, a waiting mark, named events and a level picker. Most of them run over time, so the
 * tests step the engine and read colour, angle or level between the steps. Several call the same
 * switch twice, since the game may do so while an effect is running.
 */
namespace SpiltInk.Tests;

public sealed class WidgetTests : KitTest
{
    [Fact]
    public void AButtonRestylesItsOtherGraphics()
    {
        var button = Make<ButtonXem>("""
            <ButtonXem size="100 100" color="white" transition2="ColorTint" targetGraphic2="dot" transition3="SpriteSwap" targetGraphic3="lamp">
              <image name="dot" size="9 9"/><image name="lamp" size="9 9"/>
            </ButtonXem>
            """);
        var (dot, lamp) = ((Image)button.targetGraphic2!, (Image)button.targetGraphic3!);
        var (on, down) = (Picture("on"), Picture("down"));
        button.normalSprite3 = on;
        // Only the pressed sprite is given. When the button is disabled, the lamp therefore falls
        // back to normalSprite3, while the dot still takes its disabled colour.
        button.spriteState3 = new SpriteState(null, down, null, null);
        var place = button.Object.Position;

        Input.Press(place.X, place.Y);
        Engine.Step(0.02f);
        Assert.Equal((button.colors2.Pressed, down), (dot.Color, lamp.Sprite));
        Input.Release();
        Engine.Step(0.02f);
        Assert.Equal((button.colors2.Normal, on), (dot.Color, lamp.Sprite));

        button.Interactable = false;
        // Read without a step: the setter restyles the graphics at once.
        Assert.Equal((button.colors2.Disabled, on), (dot.Color, lamp.Sprite));
    }

    [Fact]
    public void AFullGaugePulsesUntilItIsSwitchedOff()
    {
        var light = Make<UIGaugeFull>("""<image add="UIGaugeFull" size="10 10" active="false"/>""");
        var image = light.Get<Image>()!;
        image.Alpha = 0;
        light.SetLightTurnOn();
        Run(0.5f);
        Assert.InRange(image.Alpha, 0.99f, 1.05f);
        var seen = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            // Switching on again in every frame must not start the pulse over, or the alpha might
            // never sink to its low near 0.38.
            light.SetLightTurnOn();
            Engine.Step(0.02f);
            seen.Add(image.Alpha);
        }
        Assert.InRange(seen.Min(), 0.35f, 0.41f);
        Assert.InRange(seen.Max(), 0.99f, 1.05f);

        light.SetLightTurnOff();
        // The object was inactive in the markup, was switched on with the light, and must be
        // inactive again.
        Assert.Equal((0, false), (image.Alpha, light.Object.ActiveSelf));
    }

    [Fact]
    public void AMarkTurnsWhileThePlayerWaits()
    {
        var spinner = Make<Spinner>("""<group add="Spinner" size="9 9"><image id="spinImage" size="9 9" active="false"/></group>""");
        spinner.SpinnerOn();
        Run(0.5f);
        spinner.SpinnerOn();
        Assert.NotEqual(0, spinner.Object.LocalAngles.Z);
        // One call ends the turning although it was switched on twice, so the calls are not
        // counted.
        spinner.SpinnerOff();
        Run(0.2f);
        Assert.Equal((0, false), (spinner.Object.LocalAngles.Z, spinner.Object.Child(0).ActiveSelf));
    }

    [Fact]
    public void ListenersHearANameInTheOrderInWhichTheyCame()
    {
        var told = new List<int>();
        var hub = new SceneObject("hub").Add<StringEvent>();
        // ToArray runs the lazy Select once and here, so both listeners exist, in the order 0 and
        // 1, before anything is raised.
        var listeners = Enumerable.Range(0, 2).Select(i =>
        {
            var listener = new StringEventListener { id = "opened", ev = hub, OnRaise = () => told.Add(i) };
            new SceneObject($"{i}").Add(listener);
            return listener;
        }).ToArray();

        hub.Raise("opened");
        hub.Raise("closed");
        listeners[0].Object.SetActive(false);
        hub.Raise("opened");
        // The first raise reaches both, "closed" matches neither id, and the last finds only
        // listener 1 switched on.
        Assert.Equal([0, 1, 1], told);
    }

    [Fact]
    public void AHeldArrowRunsOnToTheLastLevel()
    {
        var picker = Make<LevelPicker>("<levelPicker/>");
        var heard = new List<int>();
        // The levels run from 1 to 9 and start at 7; the starting level is told to the listener
        // too.
        picker.Open(1, 9, 7, heard.Add);
        var arrow = picker.Object.GetAllBelow<Button>().Single(button => button.Object.Name == "btnHigher");
        Run(0.1f);
        Input.Press(arrow.Object);
        Run(2);
        Input.Release();
        // Two seconds of holding would allow more steps, but the run ends at 9 and the arrow goes
        // dead there.
        Assert.Equal([7, 8, 9], heard);
        Assert.False(arrow.Interactable);

        // Run makes one step down at once, from 9 to 8, and Stop keeps the next second from adding
        // more.
        picker.Run(-1);
        picker.Stop();
        Run(1);
        Assert.Equal((8, true), (picker.Level, arrow.Interactable));
    }
}
