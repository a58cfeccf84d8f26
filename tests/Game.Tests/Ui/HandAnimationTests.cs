namespace SpiltInk.Tests;

public sealed class HandAnimationTests : KitTest, IListSource
{
    readonly SceneObject panel;
    readonly RecycledList list;
    readonly HandAnimation hand;

    public HandAnimationTests()
    {
        HandAnimation.isPlaying = false;
        var canvas = Make<Canvas>("""
            <group name="panel" active="false">
              <recycledList size="600 600" direction="Down" add="HandAnimation" parentUI="panel" handRect="hand" handBlind="handBlind"/>
              <HandCard id="card" active="false" size="* 100"><image id="frame" size="9 9"/></HandCard>
            </group>
            <handSweep/>
            """).Object;
        panel = canvas.Find("panel")!;
        list = panel.GetBelow<RecycledList>()!;
        hand = list.Get<HandAnimation>()!;
        list.Source = this;
    }

    [Fact]
    public void OpeningLaysOutTheCardsFromTheLastToTheFirst()
    {
        panel.SetActive(true);
        Steps(6);
        Assert.True(HandAnimation.isPlaying);
        Assert.InRange(Shown(), 1, 5);
        Assert.True(Frame(5).ActiveSelf);
        Assert.False(Frame(0).ActiveSelf);

        Run(0.4f);
        Assert.Equal((6, false), (Shown(), HandAnimation.isPlaying));
        Assert.All(list.Cells, cell => Assert.Equal(list.Cells[0].Object.Position.X, cell.Object.Position.X));
    }

    [Fact]
    public void ClosingSwitchesThePanelOffAtItsEnd()
    {
        panel.SetActive(true);
        Run(0.5f);
        hand.Close();
        Steps(9);
        Assert.True(panel.ActiveSelf);
        Assert.InRange(Shown(), 0, 5);
        Run(0.4f);
        Assert.Equal((false, false, 6), (panel.ActiveSelf, HandAnimation.isPlaying, Shown()));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(8)]
    public void APanelSwitchedOffHalfWayHidesNothing(int steps)
    {
        panel.SetActive(true);
        Steps(steps);
        Assert.True(HandAnimation.isPlaying);
        panel.SetActive(false);
        Assert.Equal((false, 6), (HandAnimation.isPlaying, Shown()));
        Run(0.5f);
        Assert.Equal((false, 6), (HandAnimation.isPlaying, Shown()));
    }

    int IListSource.GetNumberOfCells(RecycledList list) => 6;

    float IListSource.GetCellViewSize(RecycledList list, int dataIndex) => 100;

    ListCell IListSource.GetCellView(RecycledList list, int dataIndex, int cellIndex) => list.GetCell(panel.GetBelow<HandCard>()!);

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Engine.Step(0.016f);
        }
    }

    SceneObject Frame(int index) => ((IHandCard)list.Cells[index]).MainFrame;

    int Shown() => list.Cells.Count(cell => ((IHandCard)cell).MainFrame.ActiveSelf);
}

public sealed class HandCard : ListCell, IHandCard
{
    [Scene] readonly SceneObject frame = null!;

    public SceneObject MainFrame => frame;
}
