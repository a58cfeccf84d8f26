namespace SpiltInk.Tests;

/// <summary>A press puts 10 soul stones in at level 1, 12 at level 2; the levels need 20 and 30.</summary>
public sealed class FriendGrowthTests : FriendsTest
{
    [Fact]
    public void All_presses_of_a_hold_are_paid_at_once_and_confirmed_by_one_request()
    {
        Server.Reply(UrlApi.ComradeRein, new pComradeReinReturn { id = Ann, level = 2, curExp = 24, playCurrency = new() { soulStone = 3, soulStoneUsed = 44 } });
        DataHandler.SetSoulStone(47, 0);
        Hold(2);
        Assert.Equal((2, 24, 3), State(Ann));
        Input.Release();
        Run(1);

        var sent = Assert.Single(Sent<pComradeReinData>(UrlApi.ComradeRein));
        Assert.Equal((1, 2, 0, 24, 44, 3), (sent.befLevel, sent.aftLevel, sent.befExp, sent.aftExp, sent.soulUsed, sent.aftSoulStone));
        Assert.Equal((2, 24, 3), State(Ann));
        Assert.False(Find<HoldButton>("btnTrain").Get<Button>()!.Interactable);
    }

    [Fact]
    public void Refused_presses_return_what_they_cost_and_leave_what_came_meanwhile()
    {
        Server.Refuse(UrlApi.ComradeRein, eErrorCode.NOT_MATCHED_USERDATA);
        DataHandler.SetSoulStone(100, 100);
        var attack = CreatureHandler.ost!.attackDamage;
        Hold(0.3);
        Assert.Equal((2, 0, 80), State(Ann));
        Assert.True(CreatureHandler.ost.attackDamage >= attack);
        Input.Release();
        Engine.Step(0.01f);
        DataHandler.AddSoulStone(eGoodsGet.Comrade, 50, DataHandler.SoulStone + 50);
        Run(1);
        Assert.Equal((1, 0, 150), State(Ann));
        Assert.Equal((100, attack), (DataHandler.SoulStoneUsed, CreatureHandler.ost.attackDamage));
    }

    /// <summary>Such a balance lacks what the hold has cost so far, and would pay for it twice.</summary>
    [Fact]
    public void A_balance_that_comes_during_a_hold_pays_for_no_more_presses()
    {
        DataHandler.SetSoulStone(47, 0);
        Hold(0.3);
        DataHandler.SetGoods(new cPlayGoods { soulStone = 47 }, true);
        Run(2, 0.01f);
        Input.Release();
        Run(1);
        Assert.Equal(44, Assert.Single(Sent<pComradeReinData>(UrlApi.ComradeRein)).soulUsed);
    }

    [Fact]
    public void New_friends_come_first_in_every_order_until_they_are_looked_at()
    {
        var joined = IdPreset.Comrade + 7;
        Main.ComradeOnOff(false);
        Run(0.5);
        DataHandler.AddComrade([joined]);
        Run(0.1);
        Main.ComradeOnOff(true);
        Run(0.5);
        Assert.Equal(11, Cards.Count());
        for (var order = 0; order < 4; order++)
        {
            Assert.Equal(joined, Cards.First().Key);
            Assert.Equal([Ann, Bob, Cia], Cards.Skip(1).Take(3).Select(card => card.Key).Order());
            Friends.SortComradeList(true);
            Run(0.2);
        }
        TouchFriend(joined);
        Friends.SortComradeList(false);
        Run(0.2);

        // The highest grade first; friends of the same one stand as in the table.
        Assert.Equal([Bob, Ann, joined, Cia], Cards.Take(4).Select(card => card.Key));
    }

    [Fact]
    public void The_first_friend_at_home_is_chosen_and_strangers_show_what_they_could_do()
    {
        Assert.Equal(Ann, Friends.Chosen);
        TouchFriend(Stranger);
        Assert.Equal("comrade_ability_passive_01", Find<Text>("txtPassive").Value);
        Assert.False(IsShown("btnTrain"));
    }

    static (int Level, int Exp, long Souls) State(int id) => (DataHandler.GetComradeLevel(id), DataHandler.GetComradeCurExp(id), DataHandler.SoulStone);

    static void Hold(double seconds)
    {
        Run(0.1);
        Input.Press(Scenes.Find("btnTrain")!);
        Run(seconds, 0.01f);
    }
}
