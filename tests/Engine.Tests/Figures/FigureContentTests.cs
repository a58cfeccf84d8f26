using Inkwell;

namespace Engine.Tests.Figures;

[Collection("engine")]
public sealed class FigureContentTests
{
    [Fact]
    public void Every_figure_and_effect_of_the_content_folder_can_be_read()
    {
        var faults = new List<string>();
        void Listen(string line)
        {
            if (line.Contains("ERROR", StringComparison.Ordinal))
            {
                faults.Add(line);
            }
        }
        Log.Written += Listen;
        Inkwell.Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        foreach (var name in Inkwell.Figures.Names)
        {
            Assets.Get<Figure>(name);
        }
        foreach (var name in Effects.Names)
        {
            Assets.Get<Effect>(name);
        }
        Log.Written -= Listen;
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.Contains("hero", Inkwell.Figures.Names);
    }
}
