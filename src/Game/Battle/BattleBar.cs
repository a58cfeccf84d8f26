using System.Globalization;

namespace SpiltInk;

/// <summary>A bar at the top of a battle: whom it is against, and how much of him and of the time is left.</summary>
public class BattleBar : Component
{
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Slider sldTime = null!;
    [Scene] readonly Text txtSeconds = null!;

    int seconds = -1;

    public string Name
    {
        set => txtName.Value = value;
    }

    /// <summary>Seconds left, in whole numbers.</summary>
    public int Seconds
    {
        set
        {
            if (seconds != value)
            {
                seconds = value;
                txtSeconds.Value = value.ToString(CultureInfo.InvariantCulture);
            }
        }
    }

    public Slider TimeLeft => sldTime;

    /// <summary>None where many small opponents are fought, or where the hit points lie in layers.</summary>
    [Scene(Optional = true)] public readonly Slider? HitPoints = null;
}
