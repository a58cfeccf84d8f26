using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class SceneFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("scenes").FullName;

    public SceneFileTests()
    {
        Inkwell.Engine.Reset();
        SceneFiles.Folder = folder;
        SceneFiles.TextOf = key => key.StartsWith("no_", StringComparison.Ordinal) ? null : $"<{key}>";
        Scenes.StartEmpty();
    }

    public void Dispose()
    {
        Inkwell.Engine.Reset();
        SceneFiles.TextOf = key => key;
        SceneFiles.FollowsChanges = false;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Templates_styles_and_repeats_make_bound_and_connected_objects()
    {
        Write("styles/look", """
            <styles>
              <color name="gold" value="#FFCC00"/>
              <style for="text" bold="false"/>
              <style name="small" fontSize="20"/>
              <style name="price" style="small" color="gold/0.5"/>
              <template name="priceButton" text="*" label="" icon="">
                <button size="200 80" color="gold">
                  <text id="{label}" text="{text}" style="price"/>
                  <image if="{icon}" name="{icon}" size="10 10"/>
                  <group name="place"><slot/></group>
                </button>
              </template>
            </styles>
            """);
        Write("shop", """
            <screen owner="CounterManager">
              <into name="windows">
                <group id="goWindow">
                  <priceButton id="btnBuy btnSame" label="txtBuy" text="all_buy" at="10 20" click="Buy(Rare, 3); Counted">
                    <text id="counts[1]" literal="one"/>
                  </priceButton>
                  <text id="counts[0]" literal="none"/>
                  <text repeat="Common Rare" id="tabs[{it}]" literal="{i+1}. {it}"/>
                  <toggle change="Switched"/>
                  <CounterCell id="cell" size="50 50" active="false"><button id="btnCell" click="Press" /></CounterCell>
                </group>
              </into>
            </screen>
            """);
        Write("all", """
            <scene name="all">
              <canvas name="windows" order="6"/>
              <include file="shop"/>
            </scene>
            """);
        SceneFiles.RegisterAll();
        Scenes.LoadNow("all");

        Assert.Empty(SceneFiles.Faults);
        var manager = Scenes.Find<CounterManager>()!;
        Assert.Same(manager.btnBuy, manager.btnSame);
        Assert.Equal(["none", "one"], manager.counts.Select(text => text.Value));
        Assert.Equal("2. Rare", manager.tabs[Grade.Rare].Value);
        Assert.Equal(("<all_buy>", 20, false, 0.5f), (manager.txtBuy.Value, manager.txtBuy.Size, manager.txtBuy.Bold, manager.txtBuy.Alpha));
        Assert.Equal(["txtBuy", "place"], manager.btnBuy.Object.Children.Select(child => child.Name));
        Assert.Equal(new(-850, 480, 0), manager.btnBuy.Object.Position);

        manager.btnBuy.Click();
        Assert.Equal((Grade.Rare, 4), (manager.Bought, manager.Count));
        manager.goWindow.GetBelow<Toggle>()!.IsOn = true;
        Assert.True(manager.IsOn);

        var copy = manager.cell.Object.Copy(manager.goWindow).Get<CounterCell>()!;
        copy.btnCell.Click();
        Assert.Equal((1, 0), (copy.Presses, manager.cell.Presses));
    }

    [Fact]
    public void Every_fault_is_told_at_once_with_its_line_and_the_rest_is_built()
    {
        Write("bad", """
            <scene name="bad" owner="CounterManager">
              <canvas>
                <text id="txtBuuy" fontsize="12"/>
                <text id="txtBuy" colour="#FFFFFF" text="no_text"/>
                <button id="btnBuy btnSame" at="1" size="10 10" click="Bye" style="nice"/>
                <button click="Buy(Purple, 1)"/>
                <image sprite="kit[none]"/>
                <picture/>
                <toggle id="tabs[Purple]"/>
                <include file="gone"/>
                <CounterCell Price="-1"><button id="btnCell"/></CounterCell>
              </canvas>
            </scene>
            """);
        SceneFiles.RegisterAll();
        Scenes.LoadNow("bad");

        Assert.NotNull(Scenes.Find<CounterManager>()!.btnBuy);
        var faults = SceneFiles.Faults.Select(fault => fault.ToString()).ToArray();
        string[] expected =
        [
            "bad.xml:3: <text> has no 'fontsize' (did you mean 'fontSize'?)",
            "bad.xml:3: CounterManager has no scene field 'txtBuuy' (did you mean 'txtBuy'?)",
            "bad.xml:4: <text> has no 'colour' (did you mean 'Color'?)",
            "bad.xml:4: there is no text 'no_text'",
            "bad.xml:5: there is no style 'nice'",
            "bad.xml:5: at wants two numbers, not '1'",
            "bad.xml:5: CounterManager has no operation 'Bye'",
            "bad.xml:6: CounterManager.Buy doesn't take (Purple, 1)",
            "bad.xml:7: sprite: there is no sprite 'kit[none]'",
            "bad.xml:8: there is no component 'picture'",
            "bad.xml:9: CounterManager.tabs: 'Purple' is none of Common, Rare",
            "bad.xml:10: there is no file 'gone.xml'",
            "bad.xml:11: Price: nothing costs less than nothing",
            "bad.xml:1: CounterManager.goWindow is filled by no id",
        ];
        foreach (var line in expected)
        {
            Assert.Contains(faults, fault => fault.Contains(line, StringComparison.Ordinal));
        }
    }

    [Fact]
    public void A_changed_file_shows_in_the_running_scene_and_leaves_the_rest_alone()
    {
        Write("live", """
            <scene name="live" owner="CounterCell">
              <canvas name="canvas">
                <group name="old"/>
                <text name="title" literal="before" at="0 0" size="100 20"/>
                <toggle name="kept"/>
                <Bell/>
                <Bell name="bell" rung="Press"/>
                <group name="hidden" active="false"/>
              </canvas>
            </scene>
            """);
        SceneFiles.RegisterAll();
        Scenes.LoadNow("live");
        SceneFiles.FollowsChanges = true;
        var (title, kept) = (Scenes.Find("title")!, Scenes.Find("kept")!.Get<Toggle>()!);
        kept.IsOn = true;

        Write("live", """
            <scene name="live" owner="CounterCell">
              <canvas name="canvas">
                <text name="title" literal="after" at="50 0" size="100 20"/>
                <button name="new" id="btnCell" click="Press"/>
                <toggle name="kept"/>
                <Bell/>
                <Bell name="bell" rung="Press; Bell.Hear"><button name="rope" click="Bell.Hear"/></Bell>
                <group name="hidden"/>
              </canvas>
            </scene>
            """);
        Inkwell.Engine.Step(1);
        Inkwell.Engine.Step(0.01f);

        Assert.Empty(SceneFiles.Faults);
        Assert.NotNull(Scenes.Find("hidden"));
        Assert.Equal(["title", "new", "kept", "Bell", "bell", "hidden"], title.Parent!.Children.Select(child => child.Name));
        Assert.Equal(("after", 100), (title.Get<Text>()!.Value, title.Rect!.AnchoredPosition.X));
        Assert.True(kept is { IsDestroyed: false, IsOn: true });
        var owner = Scenes.Find<CounterCell>()!;
        owner.btnCell.Click();
        Assert.Equal(1, owner.Presses);

        // A component's own event; of several bells the nearest hears.
        var bell = Scenes.Find("bell")!.Get<Bell>()!;
        bell.Rung!();
        Scenes.Find("rope")!.Get<Button>()!.Click();
        Assert.Equal((2, 2), (owner.Presses, bell.Heard));
    }

    [Fact]
    public void The_check_names_what_is_drawn_outside_torn_files_and_screens_that_nobody_shows()
    {
        Write("one", """
            <scene name="one">
              <canvas>
                <image color="#FFFFFF" at="1900 0" size="100 100"/>
                <image color="#FFFFFF" at="1900 0" size="100 100" outside="true"/>
              </canvas>
            </scene>
            """);
        Write("lost", "<screen/>");
        Write("ring", "<scene>\n<include file='link'/></scene>");
        Write("link", "<screen>\n\n<include file='ring'/></screen>");
        Write("torn", "<scene>\n<canvas>");
        Assert.Equal(["scenes/torn.xml:2", "scenes/one.xml:3", "scenes/link.xml:3", "scenes/lost.xml:1"], SceneCheck.Run().Select(fault => $"{fault.File}:{fault.Line}"));
    }

    [Theory]
    [InlineData("""at="10 20" size="100 50" """, -900, 495, 100, 50)]
    [InlineData("""anchor="bottom-right" at="10 20" size="100 50" """, 900, -495, 100, 50)]
    [InlineData("""anchor="middle" at="10 20" size="100 50" """, 10, -20, 100, 50)]
    [InlineData("""anchor="top" at="30 0" size="* 100" """, 0, 490, 1860, 100)]
    [InlineData("""stretch="10 20 30 40" """, -10, 10, 1880, 1020)]
    [InlineData("", 0, 0, 1920, 1080)]
    public void Places_are_measured_inwards_from_the_anchor(string attributes, float x, float y, float width, float height)
    {
        Write("place", $"<scene name='place'><canvas><group name='it' {attributes}/></canvas></scene>");
        SceneFiles.RegisterAll();
        Scenes.LoadNow("place");
        var it = Scenes.Find("it")!;
        Assert.Empty(SceneFiles.Faults);
        Assert.Equal(new(x, y, 0), it.Position);
        Assert.Equal(new(width, height), it.Rect!.Size);
    }

    void Write(string file, string text)
    {
        var path = Path.Combine(folder, file + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}

public enum Grade
{
    Common,
    Rare,
}

public sealed class CounterManager : Component
{
    [Scene] public SceneObject goWindow = null!;
    [Scene] public Button btnBuy = null!;
    [Scene] public Button btnSame = null!;
    [Scene] public Text txtBuy = null!;
    [Scene] public Text[] counts = null!;
    [Scene] public Dictionary<Grade, Text> tabs = null!;
    [Scene(Optional = true)] public CounterCell cell = null!;

    public Grade Bought { get; private set; }

    public int Count { get; private set; }

    public bool IsOn { get; private set; }

    public void Buy(Grade grade, int count) => (Bought, Count) = (grade, count);

    public void Counted() => Count++;

    public void Switched(bool isOn) => IsOn = isOn;
}

public sealed class CounterCell : Component
{
    [Scene] public Button btnCell = null!;

    public int Presses { get; private set; }

    public int Price
    {
        get => 0;
        set => throw new ArgumentException("nothing costs less than nothing");
    }

    public void Press() => Presses++;
}

public sealed class Bell : Component
{
    public Action? Rung { get; set; }

    public int Heard { get; private set; }

    public void Hear() => Heard++;
}
