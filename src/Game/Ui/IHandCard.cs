namespace SpiltInk;

/// <summary>A card of a list over which the hand sweeps. Its frame starts hidden, and it shows it by itself only while <see cref="HandAnimation.isPlaying"/> is false.</summary>
public interface IHandCard
{
    SceneObject MainFrame { get; }
}
