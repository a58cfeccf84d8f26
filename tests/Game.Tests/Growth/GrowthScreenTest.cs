namespace SpiltInk.Tests;

/// <summary>Looks into the cards of the growth screens, presses their buttons, and answers what they ask.</summary>
public abstract class GrowthScreenTest : LinkTest
{
    protected static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(Below).Prepend(thing);

    protected static SceneObject Part(Component card, string name) => Below(card.Object).First(part => part.Name == name);

    /// <summary>Presses a button for so long, after the frame in which it follows the balances.</summary>
    protected static void HoldPart(Component card, string button, double seconds)
    {
        Run(0.1);
        var place = Part(card, button);
        var middle = Vector2.Transform((place.Rect!.Min + place.Rect.Max) / 2, place.World);
        Input.Press(middle.X, middle.Y);
        Run(seconds, 0.01f);
    }

    protected IEnumerable<T> Sent<T>(string path)
        where T : class, new() =>
        Server.Requests.Where(request => request.Path == path).Select(request => RecordJson.Read<T>(request.Body)!);
}
