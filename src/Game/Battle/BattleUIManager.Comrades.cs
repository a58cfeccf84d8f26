namespace SpiltInk;

/// <summary>Where companions stand in the battle, and how large.</summary>
public partial class BattleUIManager
{
    /// <summary>What the view shows of the road from side to side, in world units.</summary>
    const float ViewWidth = 2 * RoadView * 16 / 9;

    /// <summary>The slots' places: for those who fight near the monsters, and for all others.</summary>
    static readonly Vector3[] nearPlaces = [new(-5.3f, -1.5f, -2), new(-7.5f, -3, 0), new(-5.5f, -4.8f, 2)];
    static readonly Vector3[] farPlaces = [new(-9.8f, -1.5f, -2), new(-8, -3.3f, 0), new(-9.5f, -4.8f, 2)];
    static readonly float[] slotScales = [0.97f, 1, 1.05f];

    /// <summary>The companions who have places of their own, whatever their slot.</summary>
    static readonly Dictionary<int, (Vector3 Place, float Scale)> ownPlaces = new()
    {
        [340005] = (new(ViewWidth * -0.35f, -5.7f, 0), 1),
        [340020] = (new(0, -2, 0), 1),
        [340027] = (new(ViewWidth * -0.4f, -1.6f, 0), 1),
        [340028] = (new(ViewWidth * -0.35f, -5.7f, 0), 1),
        [340029] = (new(ViewWidth * -0.05f, -4.2f, 0), 0.8f),
    };

    /// <summary>The place of a companion's feet, from the middle of the view.</summary>
    public Vector3 SetComradePosition(int comradeId, int index)
    {
        if (ownPlaces.TryGetValue(comradeId, out var own))
        {
            return own.Place;
        }
        var isNear = Main.GetComradeGameObject(index)?.Get<Comrade>() is { isClose: true };
        return (isNear ? nearPlaces : farPlaces).ElementAtOrDefault(index);
    }

    public Vector3 SetComradeScale(int comradeId, int index) =>
        new(ownPlaces.TryGetValue(comradeId, out var own) ? own.Scale : slotScales.ElementAtOrDefault(index));
}
