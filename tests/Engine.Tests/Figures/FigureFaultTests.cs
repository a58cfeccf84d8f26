using Inkwell;

namespace Engine.Tests.Figures;

[Collection("engine")]
public sealed class FigureFaultTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("figures").FullName;
    readonly List<string> told = [];

    public FigureFaultTests() => Log.Written += told.Add;

    public void Dispose()
    {
        Log.Written -= told.Add;
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("""<figure base="broken"/>""", "broken.xml(1): it builds on itself")]
    [InlineData("""<figure clips="broken"/>""", "broken.xml(1): it borrows from itself")]
    [InlineData("""<figure><clip name="idle" length="0" loop="true"/></figure>""", "broken.xml(1): a clip takes time")]
    [InlineData("""<figure><clip name="idle" length="1"><call at="0" do="Hit(99999999999)"/></clip></figure>""", "is no call like")]
    [InlineData("""<figures><figure/></figures>""", "broken.xml(1): a figure needs a name")]
    [InlineData("""<effects><effect/></effects>""", "broken.xml(1): an effect needs a name")]
    [InlineData("""<effects><effect name="broken"/></effects>""", "broken.xml: broken: it emits nothing")]
    [InlineData("""<effects><effect name="broken"><emit life=""/></effect></effects>""", "broken.xml: broken: line 1: life: a number is missing")]
    [InlineData("""<effects><effect name="broken"><emit colours="pink"/></effect></effects>""", "'pink' is no colour")]
    public void A_fault_is_told_with_its_place_and_spares_the_others(string text, string fault)
    {
        File.WriteAllText(Path.Combine(folder, "broken.xml"), text);
        File.WriteAllText(Path.Combine(folder, "whole.xml"), "<figure/>");
        Inkwell.Figures.Open(folder);
        Assert.Null(Inkwell.Figures.Find("broken"));
        Assert.Null(Effects.Find("broken"));
        Assert.Contains(fault, Assert.Single(told));
        Assert.NotNull(Inkwell.Figures.Find("whole"));
    }
}
