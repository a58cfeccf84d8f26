/*
 * Drives the background changes and the scrolling ground of a battle against a stub asset source.
 * The stub notes the addresses asked for in loads and the sprites handed out in pictures. A change
 * is asked for on Battle, Engine.Step lets the load arrive, and Shown then reads the address of
 * the sprite in the scene.
 */
namespace SpiltInk.Tests;

public sealed class BackgroundTests : BattleTest
{
    readonly List<string> loads = [];
    readonly List<Sprite> pictures = [];

    public BackgroundTests()
    {
        DataHandler.LoadBg([.. Enumerable.Range(1, 3).Select(id => new dBackground { id = id, path = $"{id}" })]);
        Assets.Provide(address =>
        {
            loads.Add(address);
            // Background 3 fails to load: its address is noted, but no picture is made for it.
            if (address == "BG/3")
            {
                return null;
            }
            pictures.Add(Picture(address));
            return new BackgroundSTO { mid = pictures[^1] };
        });
    }

    static string Shown => Scenes.Find<SpriteRenderer>()!.Object.Parent!.GetAllBelow<SpriteRenderer>()[1].Sprite?.Address ?? "";

    public override void Dispose()
    {
        PictureTables.Provide();
        base.Dispose();
    }

    [Fact]
    public void The_background_asked_for_last_is_shown()
    {
        Battle.ChangeBackground(1);
        Engine.Step(0.02f);
        // Asking again for the background on show must not load it twice, so loads stays at 1.
        Battle.ChangeBackground(1);
        Assert.Equal(("BG/1", 1), (Shown, loads.Count));

        Battle.ChangeBackground(2);
        Battle.ChangeBackground(1);
        Engine.Step(0.02f);
        Assert.Equal("BG/1", Shown);

        Battle.ChangeBackground(3);
        Engine.Step(0.02f);
        // The failed load of 3 must not block the change after it.
        Battle.ChangeBackground(2);
        Engine.Step(0.02f);
        Assert.Equal("BG/2", Shown);
    }

    [Fact]
    public void The_end_of_the_scene_gives_the_background_back()
    {
        Battle.ChangeBackground(1);
        Engine.Step(0.02f);
        // No step follows this request, so the scene ends while the load is still under way; its
        // picture must be let go as well.
        Battle.ChangeBackground(2);
        Scenes.StartEmpty();
        Engine.Step(0.02f);
        Assert.Equal([0, 0], pictures.Select(picture => picture.Page.Holds));
    }

    [Fact]
    public void The_ground_scrolls_on_without_end()
    {
        var ground = Scenes.Find("trfBG")!;
        var places = new List<float>();
        for (var i = 0; i < 6; i++)
        {
            Battle.PlayWholeBGBeltAction();
            Engine.Step(0.4f);
            places.Add(MathF.Round(ground.LocalPosition.X, 2));
        }
        // A belt action moves the ground 10 to the left. The fifth would reach -50 but lands on
        // -4.6, a jump back of 45.4, and scrolling goes on from there.
        Assert.Equal([-10, -20, -30, -40, -4.6f, -14.6f], places);

        Battle.PlayWholeBgReset();
        Assert.Equal(new Vector3(0, 20, 0), ground.LocalPosition);
    }
}
