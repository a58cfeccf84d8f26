namespace SpiltInk.Tests;

/// <summary>Looks into the cards of the growth screens and presses their buttons.</summary>
public abstract class GrowthScreenTest : LinkTest
{
    protected static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(Below).Prepend(thing);

    protected static SceneObject Part(Component card, string name) => Below(card.Object).First(part => part.Name == name);

    /// <summary>Presses a button for so long, after the frame in which it follows the balances.</summary>
    protected static void HoldPart(Component card, string button, double seconds)
    {
        Run(0.1);
        Input.Press(Part(card, button));
        Run(seconds, 0.01f);
    }
}
