namespace SpiltInk.Tests;

public sealed class NameEntryTests : IntroTest
{
    public NameEntryTests()
    {
        Open();
        (SingleManager.UserState, SingleManager.UserToken) = (eUserState.Login, "t1");
        Intro.OpenPlayerName();
        BanWordFilter.CreateContent("<a><b>rude</b></a>");
    }

    static InputField Name => Find<InputField>("inputName");

    static bool CanCheck => Find<Button>("btnNameCheck").Interactable;

    static bool CanStart => Find<Button>("btnNameStart").Interactable;

    static string Help => Find<Text>("txtNameHelp1").Value;

    [Theory]
    [InlineData("", "namemsg_input")]
    [InlineData("a", "namemsg_short")]
    [InlineData("ab", null)]
    [InlineData("abcdefghij", null)]
    [InlineData("abcdefghijk", "namemsg_long")]
    [InlineData("abcdefghij!", "namemsg_long")]
    [InlineData("abcdefghi😀", "namemsg_long")]
    [InlineData("a b", "namemsg_invalid")]
    public void A_name_has_2_to_10_letters_or_digits(string name, string? fault) => Assert.Equal(fault, NameEntry.FaultOf(name));

    [Fact]
    public void Only_a_checked_name_with_both_agreements_can_start_and_any_edit_asks_for_a_new_check()
    {
        Assert.Equal((false, false), (CanCheck, CanStart));
        Name.Value = "Ann";
        Agree(true);
        Assert.Equal((true, false), (CanCheck, CanStart));

        Intro.CheckPlayerName();
        Intro.CheckPlayerName();
        Run(1);
        Assert.Equal((1, false, true), (Server.Count(UrlApi.NameCheck), CanCheck, CanStart));

        Agree(false);
        Assert.False(CanStart);
        Agree(true);
        Assert.True(CanStart);
        Name.Value = "Anna";
        Assert.Equal((true, false), (CanCheck, CanStart));
    }

    [Theory]
    [InlineData(eErrorCode.DUPLICATED_NAME, "namemsg_duplicate", "Ann")]
    [InlineData(eErrorCode.DUPLICATED_NAME_UPDATE, "namemsg_duplicate", "Ann")]
    [InlineData(eErrorCode.FORBIDDEN_NAME, "namemsg_invalid", "Ann")]
    [InlineData(eErrorCode.DEFAULT_INTERNAL_ERROR, "namemsg_input", "")]
    public void A_refused_name_can_be_mended_any_other_failure_starts_over(eErrorCode code, string help, string left)
    {
        Server.Refuse(UrlApi.NameCheck, code);
        Name.Value = "Ann";
        Input.Type(EditKey.Enter);
        Run(1);
        Assert.Equal((help, left, false, true), (Help, Name.Value, CanStart, Name.IsFocused));
    }

    /// <summary>The server may know him by the name already: then he begins with it, whatever he has typed since.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_name_whose_answer_got_lost_is_his_or_he_types_on(bool isHis)
    {
        DataHandler.PlayData = new cPlay();
        Server.Lose(UrlApi.NameSave);
        Name.Value = "Ann";
        Agree(true);
        Intro.CheckPlayerName();
        Run(1);
        Intro.StartPlayerName();
        Run(3);
        Boxes()[0].BtnYesPressed();
        Name.Value = "Anna";
        Intro.CheckPlayerName();
        Run(1);
        Assert.Equal(1, Server.Count(UrlApi.NameCheck));

        Server.Anew(UrlApi.NameSave);
        if (!isHis)
        {
            Server.Refuse(UrlApi.NameSave, eErrorCode.TOO_LATE);
        }
        Run(6);
        Assert.Equal((!isHis, isHis), (IsShown("goPnName"), DataHandler.PlayData.playerName == "Ann"));
    }

    [Fact]
    public void Whoever_has_read_the_terms_goes_on_typing_the_name()
    {
        Name.Unfocus();
        Intro.ShowTerms();
        Run(0.1);
        Assert.Equal((true, false), (IsShown("txtPage"), Name.IsFocused));
        Input.PressBack();
        Run(0.1);
        Assert.Equal((false, true), (IsShown("txtPage"), Name.IsFocused));
    }

    static void Agree(bool on) => (Find<Toggle>("tglNameTerms").IsOn, Find<Toggle>("tglNamePrivacy").IsOn) = (on, on);
}
