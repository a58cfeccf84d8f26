namespace SpiltInk.Tests;

/// <summary>A button held in a list, and the batch of steps that it runs.</summary>
public sealed class HeldBatchTests : KitTest
{
    readonly List<int> stepTimes = [];
    readonly List<int> sent = [];
    readonly Scroller list;
    readonly AnyReinforceUIItem button;
    readonly HeldBatch<List<int>> batch;
    int stepsLeft = int.MaxValue;
    int frame;

    public HeldBatchTests()
    {
        list = Make<Scroller>("""
            <scroller anchor="middle" size="600 600" content="content">
              <group name="content"><button color="#FFFFFF" anchor="middle" size="200 100" add="AnyReinforceUIItem"/></group>
            </scroller>
            """);
        button = list.Object.GetBelow<AnyReinforceUIItem>()!;
        batch = new HeldBatch<List<int>>(button)
        {
            Begin = () => [],
            CanStep = _ => stepsLeft > 0,
            Step = steps =>
            {
                stepsLeft--;
                steps.Add(frame);
                stepTimes.Add(frame);
            },
            Send = steps => sent.Add(steps.Count),
        };
        button.onLongClick = batch.Press;
        button.offLongClock = batch.Release;
    }

    [Fact]
    public void Steps_follow_each_other_faster_and_faster_and_are_sent_together()
    {
        Hold(hundredths: 90);
        Assert.Equal([0, 20, 35, 50, 60, 70, 76, 82, 88], stepTimes.Select(time => time - stepTimes[0]));
        Assert.Empty(sent);

        Input.Release();
        Pass(30);
        Assert.Equal([9], sent);
    }

    [Fact]
    public void What_runs_out_is_sent_at_once_and_the_release_sends_nothing_more()
    {
        stepsLeft = 3;
        Hold(hundredths: 40);
        Assert.Equal([3], sent);
        stepsLeft = 1;
        Input.Release();
        Pass(5);
        Assert.Equal([3], sent);
    }

    public enum End
    {
        Hidden,
        LeftByTheFinger,
        Disabled,
        Destroyed,
    }

    [Theory]
    [InlineData(End.Hidden)]
    [InlineData(End.LeftByTheFinger)]
    [InlineData(End.Disabled)]
    [InlineData(End.Destroyed)]
    public void However_a_hold_ends_it_is_sent_once_and_the_list_can_be_moved_again(End end)
    {
        Hold(hundredths: 30);
        Assert.False(list.Draggable);
        switch (end)
        {
            case End.Hidden: list.Object.Parent!.SetActive(false); break;
            case End.LeftByTheFinger: Input.Move(250, 0); break;
            case End.Disabled: button.Enabled = false; break;
            case End.Destroyed: button.Object.Destroy(); break;
        }
        Pass(50);
        Input.Release();
        Pass(5);
        Assert.Equal([2], sent);
        Assert.True(list.Draggable);
        if (end == End.Hidden)
        {
            list.Object.Parent!.SetActive(true);
            Hold(hundredths: 5);
            Input.Release();
            Pass(5);
            Assert.Equal([2, 1], sent);
        }
    }

    [Fact]
    public void A_press_counts_only_once_it_lasts_longer_than_asked_for()
    {
        button.fRequireHoldTime = 0.5f;
        for (var i = 0; i < 3; i++)
        {
            Input.Press(0, 0);
            Engine.Step(0.25f);
            Engine.Step(0.25f);
            Assert.Empty(stepTimes);
            Input.Release();
            Engine.Step(0.25f);
        }
        Assert.Empty(sent);

        Hold(hundredths: 52);
        Assert.Single(stepTimes);
    }

    void Hold(int hundredths)
    {
        Input.Press(0, 0);
        Pass(hundredths);
    }

    void Pass(int hundredths)
    {
        for (var i = 0; i < hundredths; i++)
        {
            frame++;
            Engine.Step(0.01f);
        }
    }
}
