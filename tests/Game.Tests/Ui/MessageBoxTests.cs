/*
 * Drives the main screen's boxes, toasts, reward window and panel pop-in through Main, and checks
 * which one answers the back key and when the canvas that holds them goes dark. The answers write
 * their names into told, so its order is the order in which windows were answered. Time moves only
 * by Pass or Engine.Step, so a wait in a test must cover the window's own duration and its fade.
 */
namespace SpiltInk.Tests;

public sealed class MessageBoxTests : MainScreenTest
{
    /// <summary>
    /// xUnit builds a new instance for each test, so the list starts empty every time.
    /// </summary>
    readonly List<string> told = [];

    [Fact]
    public void The_lowest_free_box_opens_and_the_back_key_answers_the_highest()
    {
        for (var i = 0; i < 5; i++)
        {
            var name = $"{i}";
            Main.OpenPopup1Button(name, actionyes: () => told.Add(name));
        }
        // Five requests leave 3 as the highest open index, and that box still answers "3" below,
        // so the fifth request took the place of neither upper box.
        Assert.Equal(3, Main.GetOpenPopup1Button());
        PressBack();
        PressBack();
        Main.OpenPopup1Button("again", actionyes: () => told.Add("again"));
        // The two back keys freed boxes 3 and 2, and the lower of them is used again.
        Assert.Equal(2, Main.GetOpenPopup1Button());
        PressBack();
        Assert.Equal(["3", "2", "again"], told);
    }

    [Fact]
    public void A_question_goes_before_rewards_and_is_answered_no()
    {
        Main.OpenPopupGoodsGet([new cGoods(eGoods.Gold, 5)], "got", actionyes: () => told.Add("taken"));
        Main.OpenPopup2Button("sure?", () => told.Add("yes"), () => told.Add("no"));
        PressBack();
        PressBack();
        Assert.Equal(["no", "taken"], told);
    }

    [Fact]
    public void The_layer_of_messages_stays_as_long_as_any_is_shown()
    {
        Main.OpenPopup1Button("box");
        Main.OpenToastTop("toast", 1);
        PressBack();
        Assert.True(Part<Canvas[]>("cUICanvas", Main)[9].Enabled);
        // Covers the toast's one second and its fade; until then the toast alone keeps the canvas
        // on.
        Pass(1.4f);
        Assert.False(Part<Canvas[]>("cUICanvas", Main)[9].Enabled);
    }

    [Fact]
    public void A_box_ends_the_toast_that_would_lie_on_it()
    {
        Main.OpenToastCenter("no", 2);
        Main.OpenToastTop("mail has come", 2);
        Main.OpenPopup1Button("box");
        Assert.Equal((false, true), (Part<XemPpToast>("toastCenter", Main).IsOpen(), Part<XemPpToast>("toastTop", Main).IsOpen()));
        Assert.True(Part<Canvas[]>("cUICanvas", Main)[9].Enabled);
    }

    [Fact]
    public void The_way_back_to_the_start_is_taken_once()
    {
        Scenes.Register("RestartScene", () => told.Add("restart"));
        Main.GoToRestartScene();
        Main.GoToRestartScene();
        // Several frames give a second change of scene time to show itself as a second "restart".
        for (var i = 0; i < 6; i++)
        {
            Engine.Step(0.02f);
        }
        Assert.Equal(["restart"], told);
    }

    [Fact]
    public void A_panel_pops_in_from_nothing_beyond_its_size()
    {
        var panel = new SceneObject("panel");
        Main.PointerClickButtonVer_4(panel);
        var sizes = new List<float> { panel.LocalScale.X };
        for (var i = 0; i < 22; i++)
        {
            Engine.Step(0.01f);
            sizes.Add(panel.LocalScale.X);
        }
        // The first size is read before any step; 22 steps of 0.01 must bring the panel to rest at
        // exactly 1, after a peak near 1.1.
        Assert.Equal((0, 1), (sizes[0], sizes[^1]));
        Assert.InRange(sizes.Max(), 1.09f, 1.11f);
    }
}
