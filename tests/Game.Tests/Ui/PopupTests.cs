/*
 * Builds single popups from their markup with Make and checks them apart from the main screen:
 * message box, question, reward box, contents box and toast. One popup object is opened again and
 * again, so much of this is about what an Open must clear from the one before: its action, its
 * timer, its icon and its fade. Run moves the time on, and the texts, sizes and switched-on items
 * are read from the popup's objects.
 */
namespace SpiltInk.Tests;

public sealed class PopupTests : KitTest
{
    readonly List<string> told = [];

    [Fact]
    public void ABoxHidesBeforeItsActionWhichMayOpenItAgain()
    {
        var box = Make<XemPp1Button>("<messageBox/>");
        // The action opens the very box that was answered. If the box hid itself after running the
        // action, it would close "second" at once.
        box.Open("first", "OK", () => box.Open("second", "OK", null, true, 0), true, 0);
        box.BtnYesPressed();
        Assert.True(box.IsOpen());
        Assert.Equal("second", TextOf(box, "txtMsg").Value);

        // A click beside the button will do, once it can be meant for the box.
        var beside = box.Object.GetBelow<Button>()!;
        // This click comes in the same moment as the opening and is ignored; after a second the
        // same click closes the box.
        beside.Click();
        Assert.True(box.IsOpen());
        Run(1);
        beside.Click();
        Assert.False(box.IsOpen());
    }

    [Fact]
    public void ATimedMessageHasNeitherTheActionNorTheTimerOfAnother()
    {
        var box = Make<XemPp1Button>("<messageBox/>");
        box.Open("question", "OK", () => told.Add("asked"), false, 0);
        // The second Open replaces the question whole, so pressing the button closes the box
        // without running the first action.
        box.Open("gone in 2", "", null, true, 2);
        box.BtnYesPressed();
        Assert.Empty(told);
        Assert.False(box.IsOpen());

        box.Open("stays", "OK", () => told.Add("stayed"), true, 0);
        // Three seconds outlast the timer of 2 that the earlier message had set; were it still
        // running, this box would vanish.
        Run(3);
        Assert.True(box.IsOpen());
        box.BtnYesPressed();
        Assert.Equal(["stayed"], told);

        box.Open("gone in 1", "", null, true, 1);
        // 0.9 seconds lie before the end and 1.1 in total lie behind it, so the message goes at
        // about 1.
        Run(0.9f);
        Assert.True(box.IsOpen());
        Run(0.2f);
        Assert.False(box.IsOpen());
    }

    [Fact]
    public void AQuestionShowsThePricesKindAndAnswersNo()
    {
        var box = Make<XemPp2ButtonNotice>("<noticeBox/>");
        var icon = box.Object.GetAllBelow<Image>().Single(image => image.Object.Name == "goGoods[0]").Object;
        // With false as the flag an answer runs its action but leaves the box open; the true below
        // lets the answer close it.
        box.Open("buy?", "costs", "Yes", "No", () => told.Add("yes"), () => told.Add("no"), false, 0);
        Assert.True(icon.ActiveSelf);
        box.BtnNoPressed();
        Assert.True(box.IsOpen());

        // The last argument is now -1, which must switch off the icon that 0 had shown in the same
        // box.
        box.Open("leave?", "sure", "Yes", "No", () => told.Add("yes"), null, true, -1);
        Assert.False(icon.ActiveSelf);
        Assert.Equal("sure", TextOf(box, "txtNotice").Value);
        box.BtnYesPressed();
        Assert.False(box.IsOpen());
        Assert.Equal(["no", "yes"], told);
    }

    [Theory]
    [InlineData(10, 400)]
    [InlineData(11, 740)]
    [InlineData(25, 740)]
    public void ARewardBoxGrowsBeyondTenGoods(int count, float height)
    {
        var box = Make<XemPpGoodsGet>("<goodsBox/>");
        box.Open([.. Enumerable.Repeat(new cGoods(eGoods.Dia, 5), count)], "got", "", "OK", null);

        // The height has two steps only: up to ten goods give 400, and eleven or more give 740.
        Assert.Equal(height, box.Object.GetAllBelow<Image>().Single(image => image.Object.Name == "rtrfBg").Rect.Height);
        // Twenty items are the most that are shown, so 25 goods leave five without a cell.
        Assert.Equal(Math.Min(count, 20), box.Object.GetAllBelow<GoodsSimpleItem>(withInactive: false).Count);
        Assert.False(TextOf(box, "txtDesc").Object.ActiveSelf);
    }

    [Theory]
    [InlineData(2, 300)]
    [InlineData(3, 400)]
    [InlineData(7, 800)]
    [InlineData(8, 900)]
    [InlineData(9, 900)]
    public void AContentsBoxGrowsWithItsLines(int count, float height)
    {
        var box = Make<XemPpItemsInfo>("<itemsBox/>");
        box.Open([.. Enumerable.Repeat(new dItemCount((int)eGoods.Gold, 5), count)], "inside");

        // The height is 100 plus 100 for each line, with eight lines at most: 3 give 400, 8 give
        // 900, and 9 stay at 900.
        Assert.Equal(height, box.Object.GetAllBelow<Image>().Single(image => image.Object.Name == "rtrfBg").Rect.Height);
        Assert.Equal(Math.Min(count, 8), box.Object.GetAllBelow<GoodsSimpleItem>(withInactive: false).Count);
    }

    [Fact]
    public void AToastOpenedWhileItFadesStartsOver()
    {
        var toast = Make<XemPpToast>("<toastBox/>");
        var group = toast.Object.GetBelow<CanvasGroup>()!;
        toast.Open("one", 1.5f);
        Run(1.65f);
        // At 1.65 seconds the toast of 1.5 is in the middle of its fade.
        Assert.InRange(group.Alpha, 0.1f, 0.9f);

        toast.Open("two", 1);
        Run(0.95f);
        // At 0.95 of its one second the new toast must be fully visible, so nothing of the old
        // fade may go on.
        Assert.Equal(1, group.Alpha);
        Run(0.5f);
        Assert.False(toast.IsOpen());
    }
}
