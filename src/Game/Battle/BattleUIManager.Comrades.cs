namespace SpiltInk;

/// <summary>Where companions stand in the battle, and how large.</summary>
public partial class BattleUIManager
{
    /// <summary>What the view shows of the road from side to side, in world units.</summary>
    const float ViewWidth = 2 * RoadView * 16 / 9;

    /// <summary>Whoever has a place of his own is larger in a dungeon that shows more than this.</summary>
    const float WideView = 24;

    /// <summary>The slots' places: for those who fight near the monsters, and for all others.</summary>
    static readonly Vector3[] nearPlaces = [new(-5.3f, -1.5f, -2), new(-7.5f, -3, 0), new(-5.5f, -4.8f, 2)];
    static readonly Vector3[] farPlaces = [new(-9.8f, -1.5f, -2), new(-8, -3.3f, 0), new(-9.5f, -4.8f, 2)];
    static readonly float[] slotScales = [0.97f, 1, 1.05f];

    /// <summary>The slots' places and sizes in dungeons.</summary>
    static readonly (Vector3 Place, float Scale)[] dungeonSlots = [(new(-6.6f, 1.5f, -2), 0.7f), (new(-5.9f, 0, 0), 0.8f), (new(-7, -1.5f, 2), 0.6f)];

    /// <summary>The companions who have places of their own, whatever their slot.</summary>
    static readonly Dictionary<int, (Vector3 Place, float Scale)> ownPlaces = new()
    {
        [340005] = (new(ViewWidth * -0.35f, -5.7f, 0), 1),
        [340020] = (new(0, -2, 0), 1),
        [340027] = (new(ViewWidth * -0.4f, -1.6f, 0), 1),
        [340028] = (new(ViewWidth * -0.35f, -5.7f, 0), 1),
        [340029] = (new(ViewWidth * -0.05f, -4.2f, 0), 0.8f),
    };

    float DungeonWidth => 2 * mainCamera.HalfHeight * 16 / 9;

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

    /// <summary>A companion's place in a dungeon, by what the camera shows there.</summary>
    public Vector3 SetSoulDgPosition(int comradeId, int index)
    {
        var (width, height) = (DungeonWidth, 2 * mainCamera.HalfHeight);
        return comradeId switch
        {
            340005 or 340028 => new(width * -0.35f, height * -0.4f, 0),
            340020 => Vector3.Zero,
            340027 => width > WideView ? new(width * -0.4f, height * -0.05f, 0) : new(-8, 0, 0),
            340029 => new(width * -0.05f, height * 0.4f, 0),
            _ => dungeonSlots.ElementAtOrDefault(index).Place,
        };
    }

    public Vector3 SetComradeDgScale(int comradeId, int index)
    {
        var isWide = DungeonWidth > WideView;
        return new(comradeId switch
        {
            340005 or 340020 => isWide ? 1 : 0.9f,
            340027 => isWide ? 1 : 0.8f,
            340028 => isWide ? 1.3f : 1.1f,
            340029 => 0.8f,
            _ => dungeonSlots.ElementAtOrDefault(index).Scale,
        });
    }
}
