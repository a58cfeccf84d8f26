namespace SpiltInk.Tests;

/// <summary>The mailbox in the running game scene, against a server that the test plays.</summary>
public sealed class MailTests : LinkTest
{
    static readonly int Weapon = IdPreset.Weapon + 5;

    readonly dMail diamonds = Letter("1", eGoods.Dia, 50, 10);
    readonly dMail weapon = Letter("2", (eGoods)Weapon, 2, 10);
    readonly dMail gold = Letter("3", eGoods.Gold, BigInteger.Pow(10, 30), 10);
    readonly dMail words = Letter("4", eGoods.None, 0, 10);

    public MailTests()
    {
        DataHandler.LoadWeapon([new() { id = Weapon - 1, grade = 1, star = 1 }, new() { id = Weapon, grade = 1, star = 5 }]);
        DataHandler.LoadWeaponPlay([new(Weapon - 1, have: true, count: 0, level: 1)]);
        OpenGame();
        DataHandler.SetMailCount(0);
        Bring(diamonds, weapon, gold, words);
        DataHandler.SetMailCount(4);
    }

    static MailManager Box => MailManager.Instance;

    [Fact]
    public void The_box_is_fetched_when_it_is_old_or_its_count_has_changed()
    {
        Look();
        var shown = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<MailUIItem>()).Where(card => card.Object.ActiveInScene).OrderBy(card => card.DataIndex);
        Assert.Equal((1, "1 2 3 4"), (Server.Count(UrlApi.MailRefresh), string.Join(' ', shown.Select(card => card.Key))));
        Wait(minutes: 4.8);
        Look();
        Assert.Equal(1, Server.Count(UrlApi.MailRefresh));
        Wait(minutes: 0.3);
        Look();
        Assert.Equal(2, Server.Count(UrlApi.MailRefresh));
        Box.AddMailCount();
        Look();
        Assert.Equal(3, Server.Count(UrlApi.MailRefresh));
    }

    [Fact]
    public void Only_a_box_without_letters_is_called_empty()
    {
        DataHandler.LoadMail([], false);
        DataHandler.SetMailCount(2);
        Server.Anew(UrlApi.MailRefresh).Refuse(UrlApi.MailRefresh, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Look();
        Assert.False(IsShown("goEmpty"));
        DataHandler.SetMailCount(0);
        Run(0.2);
        Assert.True(IsShown("goEmpty"));
    }

    /// <summary>Everything is claimed at once but the letter without a reward and the one that expires at this moment.</summary>
    [Fact]
    public void All_letters_that_bring_something_are_opened_at_once()
    {
        Look();
        var before = DataHandler.Gold;
        DataHandler.GetMail("2")!.expiredAt = TimeUtils.DT_Now;
        Server.Reply(UrlApi.MailGetAll, new pMailGetReturn { playMail = [words], mailCount = 1, playCurrency = new cPlayGoods { diaFree = 57 }, result = [] });
        Box.BtnGetAll();
        Run(1);
        Assert.Equal((before + gold.rewardValue, 57L, 1), (DataHandler.Gold, DataHandler.Dia, DataHandler.MailCount));
        Assert.Equal(["mail_get"], Messages());

        Box.BtnGetAll();
        Assert.Equal(1, Server.Count(UrlApi.MailGetAll));
        Assert.Contains("msg_nomail", Messages());
    }

    [Fact]
    public void What_has_expired_is_taken_away_instead_of_asked_for()
    {
        Look();
        DataHandler.GetMail("1")!.expiredAt = TimeUtils.DT_Now;
        Box.GetMailItem("1");
        Run(1);
        Assert.Equal((0, 3), (Server.Count(UrlApi.MailGet), DataHandler.GetMails().Length));
    }

    [Fact]
    public void A_letter_whose_answer_got_lost_arrives_by_itself_and_nothing_else_is_opened_before()
    {
        Look();
        Server.Lose(UrlApi.MailGet);
        Box.GetMailItem("2");
        Run(3);
        Boxes()[0].BtnYesPressed();
        Look();
        Box.BtnGetAll();
        Run(1);
        Assert.Equal((0, false), (Server.Count(UrlApi.MailGetAll), DataHandler.GetWeaponHave(Weapon)));

        Server.Anew(UrlApi.MailGet).Reply(UrlApi.MailGet, new pMailGetReturn { playMail = [diamonds], mailCount = 1, playCurrency = new cPlayGoods(), result = [new dItemCount(Weapon, 2)] });
        Run(6);
        Assert.Equal((true, 1), (DataHandler.GetWeaponHave(Weapon), DataHandler.GetWeaponCount(Weapon)));
        Box.BtnGetAll();
        Run(1);
        Assert.Equal(1, Server.Count(UrlApi.MailGetAll));
    }

    static dMail Letter(string id, eGoods kind, BigInteger amount, int days) =>
        new() { id = id, header = "from", title = "words", rewardType = kind, rewardValue = amount, expiredAt = Noon.AddDays(days) };

    void Bring(params dMail[] mails) => Server.Reply(UrlApi.MailRefresh, new pMailRefreshReturn { playMail = mails, mailCount = mails.Length });

    static void Wait(double minutes) => TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddMinutes(minutes), true);

    static void Look()
    {
        Input.PressBack();
        Run(0.5);
        Box.OpenMail();
        Run(0.5);
    }
}
