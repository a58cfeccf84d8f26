namespace SpiltInk.Tests;

public sealed class PrologueTests : IntroTest
{
    readonly PrologueUI story;

    public PrologueTests()
    {
        Open();
        story = Find<PrologueUI>("IntroUIManager.prologueUI");
        story.PrologueStart();
    }

    static float PageX => Scenes.Find("imgCartoon")!.Rect!.AnchoredPosition.X;

    [Fact]
    public void By_itself_the_story_turns_a_page_every_four_seconds()
    {
        Run(2.5, 0.05f);
        Assert.Equal(1, story.page);
        for (var page = 2; page <= 36; page++)
        {
            Run(page == 2 ? 1.4 : 3.9, 0.05f);
            Assert.Equal(page - 1, story.page);
            Run(0.1, 0.05f);
            Assert.Equal(page, story.page);
        }
        Run(3.9, 0.05f);
        Assert.True(story.IsPlaying());
        Run(0.7, 0.05f);
        Assert.False(story.IsPlaying());
    }

    [Fact]
    public void A_tap_turns_the_page_but_not_under_the_title_nor_while_the_page_is_thrown_about()
    {
        story.Next();
        Run(3, 0.05f);
        Assert.Equal(1, story.page);
        Turn(8);
        story.Next();
        Assert.Equal(8, story.page);
        Run(0.3, 0.05f);
        story.Next();
        Assert.Equal(9, story.page);
    }

    [Fact]
    public void A_page_that_moves_shows_no_edge_and_offers_the_next_one_when_it_can_be_turned()
    {
        Run(2.4, 0.05f);
        Assert.False(IsShown("goNext"));
        Run(0.6, 0.05f);
        foreach (var page in (int[])[8, 15, 17, 18, 19, 32])
        {
            Turn(page);
            Assert.Equal(page is 17 or 18 or 19, IsShown("goNext"));
            for (var i = 0; i < 15; i++)
            {
                Run(0.02, 0.02f);
                var spare = (Scenes.Find("imgCartoon")!.LocalScale.X - 1) * Canvas.Reference.X / 2;
                Assert.InRange(MathF.Abs(PageX), 0, spare + 0.01f);
            }
            Assert.True(IsShown("goNext"));
        }
    }

    [Fact]
    public void A_trembling_page_leaves_the_next_one_at_rest()
    {
        Run(3, 0.05f);
        Turn(15);
        Run(0.3, 0.05f);
        Turn(19);
        Run(0.1, 0.02f);
        Assert.NotEqual(0, PageX);
        Turn(20);
        Assert.Equal(0, PageX);
    }

    [Theory]
    [InlineData(0.3)]
    [InlineData(2.3)]
    [InlineData(9)]
    public void A_skip_at_any_moment_ends_it_for_good(double after)
    {
        Run(after);
        story.SkipPrologue();
        Run(8);
        Assert.Equal((false, false), (story.IsPlaying(), IsShown("goPnCartoon")));
    }

    void Turn(int page)
    {
        while (story.page < page)
        {
            var before = story.page;
            story.Next();
            if (story.page == before)
            {
                Run(0.3, 0.05f);
            }
        }
    }
}
