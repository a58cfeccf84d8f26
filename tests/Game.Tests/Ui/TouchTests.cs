/*
 * Checks what a finger meets on the screen: the cover that blocks touches, the sparks at the
 * touched point, the click sound and the hero who can be dragged in the room. Input holds the
 * state of the finger and Engine.Step lets the components see it, so each press, move or release
 * needs a step before its effect can be read. The first two tests copy real scene files into the
 * test folder, from which the lasting screens are built. The drag tests share a field made by
 * MakeField and give places in world units.
 */
namespace SpiltInk.Tests;

public sealed class TouchTests : KitTest
{
    [Fact]
    public void TheCoverStaysUntilEveryHoldIsReleased()
    {
        File.Copy(Path.Combine(Tools.FindRoot(), "content", "scenes", "CoverCamera.xml"), Path.Combine(SceneFiles.Folder, "CoverCamera.xml"));
        // Any cover left from before is removed, so that the first hold has to build it from the
        // copied scene file.
        CoverCamera.RemoveInstance();
        Assert.True(CoverCamera.IsNull());
        CoverCamera.CoverHold();
        CoverCamera.CoverHold();
        // While the cover is on, any point counts as lying over the interface.
        Assert.True(ControlManager.IsPointerOverUIObject(Vector2.Zero));
        // The two holds must outlive a change of scene, as the cover does.
        Scenes.StartEmpty();
        CoverCamera.CoverRelease();
        Assert.True(CoverCamera.IsCoverOn());
        CoverCamera.CoverRelease();
        // One release more than there were holds does no harm: the cover is simply off.
        CoverCamera.CoverRelease();
        Assert.False(CoverCamera.IsCoverOn());
        Assert.False(ControlManager.IsPointerOverUIObject(Vector2.Zero));

        CoverCamera.CoverHold();
        CoverCamera.CoverHold();
        // A reset drops both holds at once, without a release for each.
        CoverCamera.CoverReset();
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void SparksFollowTheFingerWhileThereIsACamera()
    {
        File.Copy(Path.Combine(Tools.FindRoot(), "content", "scenes", "TouchViewer.xml"), Path.Combine(SceneFiles.Folder, "TouchViewer.xml"));
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        var viewer = LastingScreen.Make<TouchViewer>();
        var bursts = viewer.Object.Children.Where(child => child.Get<AutoDestroyParticle>() != null).ToArray();
        Scenes.StartEmpty();
        Assert.Same(viewer, TouchViewer.Instance);
        // A second viewer does not take the place of the first as Instance.
        new SceneObject("second").Add<TouchViewer>();
        Assert.Same(viewer, TouchViewer.Instance);

        Input.Press(100, -50);
        Engine.Step(0.02f);
        // Without a camera the press has no place in the world, so no burst may appear.
        Assert.DoesNotContain(bursts, burst => burst.ActiveSelf);
        Input.Release();
        Engine.Step(0.02f);

        viewer.SetCamera(new SceneObject("camera").Add<Camera>());
        Input.Press(100, -50);
        Engine.Step(0.02f);
        Assert.Equal(new Vector3(100, -50, 0), Assert.Single(bursts, burst => burst.ActiveSelf).Position);
        // Waits until the burst has played out and switched itself off.
        Run(1.5f);
        Assert.DoesNotContain(bursts, burst => burst.ActiveSelf);
    }

    [Fact]
    public void AClickTicksUnlessItHasASoundOfItsOwn()
    {
        using var clips = new Clips("BtnAllSFX", "PageSFX");
        var button = Make<Button>("""<button color="white" size="100 100"><AudioSource name="tick" add="ClickSound" clip="BtnAllSFX"/><AudioSource name="page" clip="PageSFX"/></button>""");
        var page = button.Object.GetAllBelow<AudioSource>().First(source => source.Object.Name == "page");
        var place = button.Object.Position;

        // Taps the button with the given work and returns the clips heard shortly after. They are
        // copied before the further two seconds, which let every sound end so that it is not
        // counted for the next tap.
        string[] Click(Action? work)
        {
            button.Clicked = work;
            Input.Tap(place.X, place.Y);
            Run(0.2f);
            var heard = Clips.Heard().ToArray();
            Run(2);
            return heard;
        }

        Assert.Empty(Click(null));
        Assert.Equal(["BtnAllSFX"], Click(() => { }));
        // The work plays a sound of its own, so the tick is left out; a button without work is
        // silent as well.
        Assert.Equal(["PageSFX"], Click(() => page.Play()));
    }

    [Fact]
    public void TheHeroFollowsTheFingerWithinTheField()
    {
        var (drag, hero) = MakeField();
        Press(0, 16);
        // A grabbed hero moves to -1 in depth, and returns to 0 when he is let go.
        Assert.Equal(-1, hero.Position.Z);
        Drag(5, 20);
        // The finger at (5, 20) is beyond the field, so the hero stops at its corner (2.1, 18.2).
        Near(2.1f, 18.2f, -1, hero.Position);
        Run(0.5f);
        // The flag tells of movement and not of a held finger: half a second of rest clears it,
        // and the eight small moves set it again.
        Assert.False(drag.bDrag);
        for (var i = 0; i < 8; i++)
        {
            Drag(1, 15 + 0.1f * i);
        }
        Assert.True(drag.bDrag);

        // Nobody is there who could tell the room, so he goes back.
        Input.Release();
        Engine.Step(0.05f);
        Near(0.5f, 16, 0, hero.Position);
        Assert.False(drag.bDrag);
    }

    [Fact]
    public void ACancelledDragAndTouchesElsewhereLeaveTheHeroInPeace()
    {
        var (drag, hero) = MakeField();
        // The hero's box reaches from -0.5 to 1.5 across, so this press misses it, and sliding
        // onto the box afterwards does not grab him.
        Press(-4, 15);
        Drag(0, 15);
        Near(0.5f, 16, 0, hero.Position);
        Input.Release();
        Engine.Step(0.05f);

        Press(0.5f, 16);
        Drag(1, 17);
        drag.TouchCancel();
        Near(0.5f, 16, 0, hero.Position);
        // The finger is still down after the cancel, but moving it must not take the hero up
        // again.
        Drag(2, 17);
        Near(0.5f, 16, 0, hero.Position);
        Input.Release();
        Engine.Step(0.05f);

        // A window's image now lies over the hero and takes the press.
        Canvas.Create("window", 1).Object.Add<Image>();
        Press(0.5f, 16);
        Drag(1, 17);
        Near(0.5f, 16, 0, hero.Position);
    }

    [Fact]
    public void PlacesInTheRoomLieInTheField()
    {
        // The depth of 3 that was passed in is not kept; the method sets its own.
        Assert.Equal(0.017f, ObjectDrag.ClampWorldPos(new Vector3(5, 20, 3)).Z, 4);
        for (var i = 0; i < 50; i++)
        {
            var place = ObjectDrag.RandomWorldPos();
            // Clamping changes nothing, so the random place already lay inside and had the right
            // depth.
            Assert.Equal(place, ObjectDrag.ClampWorldPos(place));
        }
    }

    static (ObjectDrag Drag, SceneObject Hero) MakeField()
    {
        var camera = new SceneObject("camera") { Position = new Vector3(0, 20, 0) }.Add<Camera>();
        camera.HalfHeight = 9;
        var hero = new SceneObject("hero") { Position = new Vector3(0.5f, 16, 0) };
        hero.Add<TouchBox>().Size = new Vector2(2, 2);
        var drag = new ObjectDrag();
        // The fields are set before the component is added, so that it finds them as soon as it
        // starts to work.
        Set(drag, "camMain", camera);
        Set(drag, "trfDragWrapper", hero);
        hero.Add(drag);
        return (drag, hero);
    }

    /// <summary>
    /// Reaches private fields by name. Renaming one in ObjectDrag still compiles, but then GetField
    /// returns null and the test fails here.
    /// </summary>
    static void Set(ObjectDrag drag, string field, object value) =>
        typeof(ObjectDrag).GetField(field, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.SetValue(drag, value);

    /// <summary>
    /// Turns a place in the room into a screen point by the showing camera, so a camera must exist
    /// before the call.
    /// </summary>
    static void Press(float x, float y)
    {
        var point = Camera.Showing!.WorldToScreen(new Vector3(x, y, 0));
        Input.Press(point.X, point.Y);
        Engine.Step(0.05f);
    }

    static void Drag(float x, float y)
    {
        var point = Camera.Showing!.WorldToScreen(new Vector3(x, y, 0));
        Input.Move(point.X, point.Y);
        Engine.Step(0.05f);
    }

    static void Near(float x, float y, float z, Vector3 place) => Assert.True(Vector3.Distance(new Vector3(x, y, z), place) < 0.001f, $"{place}");
}
