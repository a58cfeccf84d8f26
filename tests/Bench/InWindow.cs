using Inkwell;

namespace Bench;

/// <summary>What is measured in a real window. A process can open only one, so all of it is measured at once.</summary>
sealed record InWindow(DrawRows.Crowd Crowd, BattleRows.Picture Battle, Dictionary<string, double> AgainstBare)
{
    static readonly Lazy<InWindow?> Measured = new(MeasureAll);

    /// <summary>None where there is no display.</summary>
    public static InWindow? Figures => Measured.Value;

    static InWindow? MeasureAll()
    {
        InWindow? figures = null;
        Engine.Reset();
        WindowHost.Run(new WindowOptions { Title = "Bench", Size = (1920, 1080) }, () =>
        {
            figures = new InWindow(DrawRows.MeasureCrowd(WindowHost.Device!, WindowHost.Renderer!), BattleRows.MeasurePicture(), ScreenRows.MeasurePictures());
            Engine.Quit();
        });
        Engine.Reset();
        return figures;
    }
}
