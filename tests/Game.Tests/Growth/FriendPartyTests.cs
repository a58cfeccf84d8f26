namespace SpiltInk.Tests;

public sealed class FriendPartyTests : FriendsTest
{
    [Fact]
    public void A_friend_is_put_into_the_party_and_saved_with_three_touches()
    {
        Server.Reply(UrlApi.ComradePresetSave, new pComradePresetSaveReturn { playComradePreset = Parties(3, Ann, Bob, None) });
        TouchFriend(Bob);
        TouchPlace(1);
        Assert.Equal([Ann, None, None], Fighting);
        Click("btnSave");

        Assert.Equal([Ann, Bob, None], Assert.Single(Sent<pComradePresetSave>(UrlApi.ComradePresetSave)).party);
        Assert.Equal([Ann, Bob, None], Fighting);
        Assert.Equal((false, Bob), (Friends.IsChanged, DataHandler.CurComrade(2)));
        Assert.Equal(["msg_saved"], Messages());
    }

    [Fact]
    public void He_leaves_his_old_place_and_a_closed_one_takes_nobody()
    {
        TouchFriend(Ann);
        TouchPlace(2);
        Assert.Equal(["party_open"], Messages());
        Boxes()[0].BtnYesPressed();
        Run(1);
        TouchPlace(1);
        Assert.Equal((-1, 1), (Friends.PlaceOf(Bob), Friends.PlaceOf(Ann)));
        Assert.True(Friends.IsChanged);
        Friends.ResetPartyOfOne(1);
        Assert.Equal(-1, Friends.PlaceOf(Ann));

        // A second touch on the same card puts him down, and nobody lifts a stranger.
        TouchFriend(Ann);
        TouchFriend(Ann);
        Assert.False(Friends.IsJoining);
        TouchFriend(Stranger);
        Assert.Equal((Stranger, false), (Friends.Chosen, Friends.IsJoining));
    }

    [Fact]
    public void Who_trains_a_friend_throws_nobody_out_of_the_party()
    {
        DataHandler.SetSoulStone(100, 0);
        TouchFriend(Bob);
        Click("btnTrain");
        TouchPlace(0);
        Assert.Equal((Ann, 0, -1), (Friends.Chosen, Friends.PlaceOf(Ann), Friends.PlaceOf(Bob)));
    }

    [Fact]
    public void An_empty_place_takes_the_friend_in_view_who_is_at_home()
    {
        TouchFriend(Stranger);
        TouchPlace(1);
        Assert.Equal(-1, Friends.PlaceOf(Stranger));
        TouchFriend(Bob);
        TouchFriend(Bob);
        TouchPlace(1);
        Assert.Equal(1, Friends.PlaceOf(Bob));
    }

    /// <summary>Whatever becomes of the save, the player can try again, give his changes up, and leave.</summary>
    [Theory]
    [InlineData("saved", true)]
    [InlineData("saved", false)]
    [InlineData("refused", true)]
    [InlineData("refused", false)]
    [InlineData("given up", true)]
    [InlineData("given up", false)]
    public void Unsaved_changes_are_asked_about_before_the_player_goes_on(string end, bool isLeaving)
    {
        if (end == "refused")
        {
            Server.Refuse(UrlApi.ComradePresetSave, eErrorCode.BAD_REQUEST_VALIDATION);
        }
        Server.Reply(UrlApi.ComradePresetSave, new pComradePresetSaveReturn { playComradePreset = Parties(3, Ann, Bob, None) });
        TouchFriend(Bob);
        TouchPlace(1);
        GoOn(isLeaving);
        GoOn(isLeaving);
        Assert.Equal(["msg_presetnotsave"], Messages());
        Assert.Equal((true, 0), (Friends.IsOpen, Friends.PresetComradeUIIndex));
        Answer(end != "given up");

        if (end == "refused")
        {
            Assert.Equal((true, 0, 1), (Friends.IsOpen, Friends.PresetComradeUIIndex, Friends.PlaceOf(Bob)));
            Assert.Equal([Ann, None, None], Fighting);
            foreach (var box in Boxes())
            {
                box.BtnYesPressed();
            }
            GoOn(isLeaving);
            Answer(true);
        }
        Assert.Equal((!isLeaving, isLeaving ? 0 : 1), (Friends.IsOpen, Friends.PresetComradeUIIndex));
        Assert.Equal([Ann, end == "given up" ? None : Bob, None], Fighting);
        Assert.False(Friends.IsChanged);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_way_back_leads_to_where_the_player_came_from_also_when_he_was_asked_about_changes(bool isSaving)
    {
        Main.ComradeOnOff(false);
        Main.ReinforceOnOff(true);
        Main.ComradeOnOff(true);
        Run(1);
        Server.Reply(UrlApi.ComradePresetSave, new pComradePresetSaveReturn { playComradePreset = Parties(3, Ann, Bob, None) });
        TouchFriend(Bob);
        TouchPlace(1);
        Overlay.LeaveTopMost();
        Run(0.2);
        Answer(isSaving);
        Assert.Equal((false, true), (Friends.IsOpen, Main.IsReinforceOpen()));
    }

    [Fact]
    public void A_party_that_is_saved_late_leads_nowhere()
    {
        Server.Lose(UrlApi.ComradePresetSave);
        TouchFriend(Bob);
        TouchPlace(1);
        GoOn(isLeaving: true);
        Answer(true);
        Run(12);
        Server.Anew(UrlApi.ComradePresetSave).Reply(UrlApi.ComradePresetSave, new pComradePresetSaveReturn { playComradePreset = Parties(3, Ann, Bob, None) });
        Run(6);

        Assert.Equal((true, false), (Friends.IsOpen, Friends.IsChanged));
        Assert.Equal([Ann, Bob, None], Fighting);
    }

    [Fact]
    public void A_dungeons_party_comes_and_goes_without_becoming_the_main_one()
    {
        Friends.ChangeMainPresetSettingOnly(1, false);
        Assert.Equal([Cia, None, None], Fighting);
        Friends.ChangeMainPresetSettingOnly(0, true);
        Assert.Equal([Ann, None, None], Fighting);
        Assert.Equal(1, DataHandler.PlayData.comradePresetOrder);
    }

    [Fact]
    public void The_main_party_is_chosen_at_once_and_saved_but_not_while_somebody_is_out()
    {
        Main.ComradeOnOff(false);
        Run(0.5);
        var choice = Find<Dropdown>("ComradeUIManager.drdComradePresetMain");
        Main.UseActiveSkill(Ann, 0);
        choice.Value = 1;
        Assert.Equal((0, "msg_presetbattlenow"), (choice.Value, Messages().Single()));
        Boxes()[0].BtnYesPressed();
        Main.StopAllActiveSkill();
        for (var wait = 0; wait < 50 && Main.IsActiveAllComrade(); wait++)
        {
            Run(0.2);
        }
        choice.Value = 1;
        Run(1);
        Assert.Equal([Cia, None, None], Fighting);
        Assert.Equal(2, Sent<pSaveData>(UrlApi.SaveData).Last().playUser!.comradePresetOrder);
    }

    /// <summary>Somebody who is out couldn't be exchanged.</summary>
    [Fact]
    public void Automatic_friends_stay_at_home_while_the_player_looks_at_them()
    {
        BattleUIManager.Instance.OnAutoComradeBattle();
        CreatureHandler.FullComradeCooltime();
        Run(1);
        Assert.False(Main.IsActiveAllComrade());
        Friends.ComradeOff();
        Run(0.2);
        Assert.True(Main.IsActiveComrade(0));
    }

    [Fact]
    public void Only_typing_changes_the_name()
    {
        Friends.InputFieldOn();
        var field = Find<InputField>("ipfdComradePresetName");
        Assert.Equal(("all_pres", false), (field.Value, Friends.IsChanged));
        field.Value = "Kettles and more";
        Assert.Equal(("Kettles ", true), (field.Value, Friends.IsChanged));
        Input.PressBack();
        Run(0.5);
        Assert.Equal((true, false), (Friends.IsOpen, field.IsActive));
        Click("btnSave");
        Assert.Equal("Kettles", Assert.Single(Sent<pComradePresetSave>(UrlApi.ComradePresetSave)).name);
    }

    [Fact]
    public void The_fourth_party_is_bought_before_the_fifth()
    {
        Server.Reply(UrlApi.ComradePresetBuy, new cPlayGoods { diaFree = 7, diaFreeUsed = 1000 });
        DataHandler.SetDia(0, 999, 0, 0);
        Friends.OnDropdownComradeUIEvent(4);
        Assert.Empty(Messages());
        Friends.OnDropdownComradeUIEvent(3);
        Answer(true);
        Assert.Equal(("msg_nogood", 0), (Messages().Single(), Server.Count(UrlApi.ComradePresetBuy)));
        Run(4);

        DataHandler.SetDia(0, 1007, 0, 0);
        Friends.OnDropdownComradeUIEvent(3);
        Answer(true);
        Assert.Equal(("all_buyed", 7, true, false), (Messages().Single(), DataHandler.Dia, DataHandler.ComradePresetPlay[3].isEnabled, DataHandler.ComradePresetPlay[4].isEnabled));
    }

    static void GoOn(bool isLeaving)
    {
        if (isLeaving)
        {
            Friends.ComradeOff();
        }
        else
        {
            Find<Dropdown>("drdComradePreset").Value = 1;
        }
        Run(0.2);
    }

    static void Answer(bool isYes)
    {
        var question = Assert.IsType<XemPp2Button>(Boxes().Single());
        (isYes ? (Action)question.BtnYesPressed : question.BtnNoPressed)();
        Run(2);
    }
}
