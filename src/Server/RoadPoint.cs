namespace SpiltInk.Server;

/// <summary>A stage of the road, written as "6-1".</summary>
public readonly record struct RoadPoint(int Area, int Stage)
{
    /// <summary>Number of stages before this one.</summary>
    internal int Step => Curve.Step(Area, Stage);

    /// <summary>Reads a stage; null when the road has none of that name.</summary>
    public static RoadPoint? Read(string text) =>
        text.Split('-') is [var first, var second]
        && int.TryParse(first, NumberStyles.None, CultureInfo.InvariantCulture, out var area)
        && int.TryParse(second, NumberStyles.None, CultureInfo.InvariantCulture, out var stage)
        && area is >= 1 and <= Curve.Areas
        && stage is >= 1 and <= Curve.StagesPerArea
            ? new RoadPoint(area, stage)
            : null;
}
