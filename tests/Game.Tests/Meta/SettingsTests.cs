namespace SpiltInk.Tests;

public sealed class SettingsTests : LinkTest
{
    static readonly string[] Options = ["tgCharVoice", "tgDamageShow", "tgChatShow", "tgLowSystemMode"];

    static readonly string[] Volumes = ["BackgroundVolume", "ComradeBGMVolume", "EffectVolume", "CharVoiceVolume"];

    public override void Dispose()
    {
        Renderer.Resolution = 1;
        Array.ForEach(Volumes, static volume => Mixer.SetVolume(volume, 0));
        base.Dispose();
    }

    [Fact]
    public void Everything_set_is_in_force_again_at_the_next_start()
    {
        Open();
        Assert.Equal([true, true, true, false], Options.Select(name => Find<Toggle>(name).IsOn));
        Assert.Equal(("100", 0, 0), (Find<Text>("txtBackgroundSoundValue").Value, Mixer.GetVolume("BackgroundVolume"), Mixer.GetVolume("CharVoiceVolume")));

        Find<Slider>("sdBackgroundSound").Value = -40;
        Find<Slider>("sdEffectSound").Value = -10;
        Array.ForEach(Options, static name => Find<Toggle>(name).IsOn ^= true);
        Array.ForEach(Volumes, static volume => Mixer.SetVolume(volume, 0));
        Renderer.Resolution = 1;

        Open();
        Assert.Equal([false, false, false, true], Options.Select(name => Find<Toggle>(name).IsOn));
        Assert.Equal([-80, -88, -10, -80], Volumes.Select(Mixer.GetVolume));
        Assert.Equal((true, false, "75"), (IsShown("goBackgroundSoundZero"), IsShown("txtBackgroundSoundValue"), Find<Text>("txtEffectSoundValue").Value));
        Assert.Equal((false, true), (BattleUIManager.Instance.bDamageTextShow, Renderer.Resolution < 1));
    }

    [Fact]
    public void Another_language_is_stored_and_ends_the_game()
    {
        Storage.Saves.Set(Global.SAVE_Language, TextLanguage.Korean);
        Open();
        Give(SettingManager.Instance, "sprSelectLangauage", Picture("on"));
        Give(SettingManager.Instance, "sprUnselectLangauage", Picture("off"));
        SettingManager.Instance.OpenLanguageChangePopup();
        Assert.Equal(("on", "off"), (Face(TextLanguage.Korean), Face(TextLanguage.German)));

        Find<Button>($"btnLangauges[{TextLanguage.German}]").Click();
        Assert.Equal(("off", "on"), (Face(TextLanguage.Korean), Face(TextLanguage.German)));
        Assert.Equal(TextLanguage.Korean, SingleManager.GetSavedLanguage());

        SettingManager.Instance.ChangeLanguage();
        Run(0.4);
        Assert.Equal((TextLanguage.German, false), (SingleManager.GetSavedLanguage(), Engine.QuitAsked));
        Run(0.2);
        Assert.True(Engine.QuitAsked);
    }

    [Fact]
    public void A_new_name_costs_diamonds_and_only_its_server_takes_them()
    {
        Open();
        DataHandler.Const.playerNamePrice = 300;
        (DataHandler.PlayGoods.diaFree, DataHandler.PlayGoods.diaPaid) = (200, 99);
        SettingManager.Instance.OpenPlayerName();
        Find<InputField>("inputName").Value = "Ann";
        Find<Button>("btnNameCheck").Click();
        Run(0.5);
        Change();
        Assert.Equal((0, "msg_nogood", true), (Server.Count(UrlApi.NameSave), Messages().Single(), Find<Button>("btnNameChange").Interactable));

        DataHandler.PlayGoods.diaPaid = 100;
        DataHandler.PlayGoods.gold = 4711;
        Server.Refuse(UrlApi.NameSave, eErrorCode.DUPLICATED_NAME);
        Server.Reply(UrlApi.NameSave, new cPlayGoods { gold = 1, soulStone = 5 });
        Change();
        Assert.Equal("namemsg_duplicate", Find<Text>("txtNameHelp1").Value);
        Change();
        Assert.False(IsShown("goPnName"));
        Assert.Equal(("Ann", "Ann"), (DataHandler.PlayData.playerName, Find<Text>("txtUserNickName").Value));
        Assert.Equal((0, 5), (DataHandler.Dia, DataHandler.SoulStone));
        Assert.True(DataHandler.Gold >= 4711);
    }

    [Fact]
    public void Whether_to_delete_the_account_is_asked_with_no_as_the_golden_answer_and_other_questions_with_yes()
    {
        Open();
        var box = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp2Button>()).First();
        Give(box, "sprAnswers", new[] { Picture("gold"), Picture("dark"), Picture("red") });
        SettingManager.Instance.DeleteAccount();
        Assert.Equal(("red", "gold"), Answers());
        box.BtnNoPressed();
        SettingManager.Instance.LogoutGame();
        Assert.Equal(("gold", "dark"), Answers());

        static (string Yes, string No) Answers() => (Find<Image>("imgYes").Sprite!.Address, Find<Image>("imgNo").Sprite!.Address);
    }

    [Fact]
    public void A_guest_who_links_the_account_can_log_out_and_unlink_it_again()
    {
        Server.Reply(PlatformApi.Login, new Member { id = "m1", token = "t1" });
        Server.Reply(PlatformApi.Link, new LinkList { links = [new SignIn { kind = SignInKind.Google, name = "ann" }] });
        Server.Reply(PlatformApi.Unlink, new LinkList());
        OpenGame();
        SingleManager.Instance.LoginGuest();
        Run(1);
        Open();
        Assert.Equal((true, false, false), Ways());

        Find<Button>("btnUserIDLink").Click();
        Find<InputField>("inputName").Value = "ann";
        foreach (var _ in (int[])[1, 2])
        {
            Find<InputField>("inputPassword").Value = "blue door";
            Find<AccountBox>("account").Confirm();
        }
        Run(1);
        Assert.Equal((false, true, true), Ways());

        Find<Button>("btnUserIDUnlink").Click();
        SettingManager.Instance.DeleteLink();
        Run(1);
        Assert.Equal((true, false, false), Ways());
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void Coupons_can_be_entered_where_the_server_takes_them()
    {
        Open();
        Assert.False(IsShown("coupon"));
        var room = Height();

        SingleManager.B_CCheck = true;
        Open();
        SingleManager.B_CCheck = false;
        Assert.Equal(room - 216, Height());
        Server.Refuse(PlatformApi.Coupon, eErrorCode.EMPTY_DATA);
        Server.Reply(PlatformApi.Coupon, new jBody());
        foreach (var answer in (string[])["setting_couponuncorrect", "setting_couponcorrect"])
        {
            Find<InputField>("ifCuponCode").Value = "CLOVER";
            SettingManager.Instance.CheckCouponNumber();
            Run(0.5);
            Assert.Equal((answer, ""), (Messages().Last(), Find<InputField>("ifCuponCode").Value));
        }

        static float Height() => Scenes.Find("otherCards")!.UseRect().Height;
    }

    /// <summary>The saves may be of a game that spoke more languages.</summary>
    [Fact]
    public void What_the_game_doesnt_have_is_not_offered()
    {
        Storage.Saves.Set(Global.SAVE_Language, 99);
        Open();
        Assert.Equal(("setting_languageenglish", false), (Find<Text>("txtLanguage").Value, IsShown("btnWebSite")));
    }

    /// <summary>Starts the game scene anew and opens the settings there.</summary>
    void Open()
    {
        OpenGame();
        MainUIManager.Instance.SettingOnOff(true);
    }

    static (bool Link, bool Logout, bool Unlink) Ways() => (IsShown("btnUserIDLink"), IsShown("btnUserIDLogout"), IsShown("btnUserIDUnlink"));

    static string Face(int language) => Find<Image>($"btnLangauges[{language}]").Sprite!.Address;

    static void Change()
    {
        Find<Button>("btnNameChange").Click();
        Boxes().OfType<XemPp2Button>().Single().BtnYesPressed();
        Run(0.5);
    }
}
