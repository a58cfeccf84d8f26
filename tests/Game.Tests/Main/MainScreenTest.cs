namespace SpiltInk.Tests;

/// <summary>The main screen of a player who is on his own, with all that opens over it.</summary>
public abstract class MainScreenTest : ScreenTest
{
    protected MainScreenTest()
    {
        DataHandler.PlayData.tutorial = 30;
        Pass(1.1f);
    }

    public override void Dispose()
    {
        CoverCamera.CoverReset();
        base.Dispose();
    }

    /// <summary>Presses the back key, after the time in which it isn't heard.</summary>
    protected static void PressBack()
    {
        Pass(0.2f);
        Input.PressBack();
        Pass(0.02f);
    }

    protected static void Tap(float x, float y)
    {
        Input.Tap(x, y);
        Pass(0.1f);
    }

    /// <summary>Taps the middle of something; what lies above it takes the tap.</summary>
    protected static void Tap(SceneObject thing)
    {
        var middle = Vector2.Transform((thing.Rect!.Min + thing.Rect.Max) / 2, thing.World);
        Tap(middle.X, middle.Y);
    }

    protected static string? TopMessage()
    {
        var open = Main.GetOpenPopup1Button();
        return open < 0 ? null : Written(Part<XemPp1Button[]>("arPopup1Button", Main)[open], "txtMsg");
    }

    protected static string Written(Component box, string name) => box.Object.GetAllBelow<Text>().First(text => text.Object.Name == name).Value;

    protected static SceneObject Window(string field) => Part<Overlay>(field, Main).Object;
}
