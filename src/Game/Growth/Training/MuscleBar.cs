namespace SpiltInk;

/// <summary>A bar of all muscle levels together, as a share of those that an awakening asks for.</summary>
public class MuscleBar : Component
{
    [Scene] readonly Text txtLevels = null!;

    Seen<(int Reached, int Wanted)> levels;

    public void Show(int wanted)
    {
        var reached = Math.Min(wanted, DataHandler.GetAllMuscleLevel());
        if (levels.Renews((reached, wanted)))
        {
            txtLevels.Value = FormatString.Fill("Lv. {0:#,0}/{1:#,0}", reached, wanted);
            Get<Slider>()!.Value = wanted > 0 ? (float)reached / wanted : 0;
        }
    }
}
