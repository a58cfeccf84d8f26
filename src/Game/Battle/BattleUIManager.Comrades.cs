namespace SpiltInk;

/// <summary>Where companions stand in the battle, and how large. A few have places of their own, which follow the window's width.</summary>
public partial class BattleUIManager
{
    /// <summary>Wider than this the view has room for the great figures.</summary>
    const float WideView = 24;

    static readonly float[] comradeScales = [0.63f, 0.65f, 0.68f];
    static readonly Vector3[] closePlaces = [new(-5.3f, 1.8f, -2), new(-7.5f, 0.3f, 0), new(-5.5f, -1.5f, 2)];
    static readonly Vector3[] farPlaces = [new(-9.8f, 1.8f, -2), new(-8, 0, 0), new(-9.5f, -1.5f, 2)];
}
