using System.Globalization;
using Inkwell;

namespace Engine.Tests;

/// <summary>Some systems put an invisible sign before each minus, and would not take content without it.</summary>
[Collection("engine")]
public sealed class CultureTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("culture").FullName;
    readonly CultureInfo before = CultureInfo.CurrentCulture;

    public CultureTests() => CultureInfo.CurrentCulture = new CultureInfo("he-IL");

    public void Dispose()
    {
        CultureInfo.CurrentCulture = before;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Numbers_below_zero_are_read_on_every_system()
    {
        File.WriteAllText(Path.Combine(folder, "actor.xml"), """<figure><clip name="idle" length="1"><call at="0" do="Hit(-1)"/></clip></figure>""");
        Inkwell.Figures.Open(folder);
        Assert.Equal(-1, Inkwell.Figures.Find("actor")!.Clips["idle"].Events.Single().Argument);

        var sounds = Directory.CreateDirectory(Path.Combine(folder, "sounds")).FullName;
        File.WriteAllText(Path.Combine(sounds, "instruments.txt"), "instrument flute\nsine level=0.5\n");
        File.WriteAllText(Path.Combine(sounds, "Tune.txt"), "track flute\n| c5:4 |\nagain 1 -12\n");
        Assert.True(SoundBakery.Run(folder, Path.Combine(folder, "baked"), _ => { }));
    }
}
