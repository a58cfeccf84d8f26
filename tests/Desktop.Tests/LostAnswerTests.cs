/*
 * Trains a skill while the line breaks or the machine goes off, and holds the helpers that the
 * other tests build on. Start brings the game to a quiet main screen, Train buys one level through
 * the panel, and AskServer reads the server's record over a connection that the fault doesn't
 * touch. Game time passes only in PlayedGame.Run, so each action is followed by a run that lets it
 * take effect.
 */
using Server.Tests;

namespace SpiltInk.Desktop.Tests;

/// <summary>The whole game while the line to the real server breaks: what is paid for happens once, and both sides agree on it.</summary>
public sealed partial class LostAnswerTests() : PlayedGameTest(Morning)
{
    const int Attack = IdPreset.Skill_CharAtk;

    /// <summary>
    /// Training goes from level 1 to 2 on a good line, to 4 on the broken one and to 5 after it.
    /// Levels bought without an answer must survive even when the game is cut off.
    /// </summary>
    [Theory]
    [InlineData(LineFault.Lost, false)]
    [InlineData(LineFault.Lost, true)]
    [InlineData(LineFault.Refused, false)]
    [InlineData(LineFault.Refused, true)]
    internal async Task Every_level_is_paid_once_and_every_payment_has_its_level(LineFault fault, bool isCutOff)
    {
        Start();
        DataHandler.AddGold(eGoodsGet.None, 10_000);
        Train();
        Assert.Equal(2, DataHandler.GetReinLevel(Attack));

        line.Fault = fault;
        Train();
        Train();
        if (isCutOff)
        {
            game.End(isCutOff: true);
            line.Fault = LineFault.None;
            Start();
        }
        line.Fault = LineFault.None;
        Train();
        // Has the device save now, so that the server knows the last level before it is asked.
        SingleManager.CheckSaveData();
        PlayedGame.Run(2);

        Assert.Equal(5, DataHandler.GetReinLevel(Attack));
        // Reaching level 5 takes the payments at levels 1, 2, 3 and 4; a level paid twice or not
        // at all changes the sum.
        Assert.Equal(Enumerable.Range(1, 4).Aggregate(System.Numerics.BigInteger.Zero, (sum, level) => sum + DataHandler.GetCharSkillCost(Attack, level)), DataHandler.GoldUsed);
        var kept = await AskServer();
        Assert.Equal((5, DataHandler.GoldUsed), (kept.playSkill!.Single(skill => skill.skillId == Attack).level, kept.playCurrency!.goldUsed));
    }

    [Fact]
    public void Levels_of_a_hold_outlive_a_machine_that_goes_off()
    {
        Start();
        DataHandler.AddGold(eGoodsGet.None, 10_000);
        MainUIManager.Instance.ReinforceOnOff(true);
        PlayedGame.Run(1);
        Card().PointDownReinforceBtn();
        PlayedGame.Run(2);
        var trained = (DataHandler.GetReinLevel(Attack), DataHandler.GoldUsed);
        // Makes sure that the hold bought several levels, or there would be little to lose.
        Assert.True(trained.Item1 > 3);

        // The saves are copied before the game ends and put back after it, so whatever the end
        // itself still writes doesn't count. The next start finds the disk as it was in the middle
        // of the hold.
        var moment = Directory.GetFiles(Path.Combine(data, "saves")).ToDictionary(file => file, File.ReadAllBytes);
        game.End(isCutOff: true);
        foreach (var (file, content) in moment)
        {
            File.WriteAllBytes(file, content);
        }
        Start();
        Assert.Equal(trained, (DataHandler.GetReinLevel(Attack), DataHandler.GoldUsed));
    }

    void Start(TimeSpan after = default)
    {
        game.Start(after: after);

        // Nobody fights by himself, so that the training can always be opened.
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);

        // The calendar opens by itself once a day.
        while (Overlay.LeaveTopMost())
        {
            PlayedGame.Run(1);
        }
    }

    /// <summary>A line to the server that never breaks.</summary>
    GameClient Client => new(server.Http, server.Server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };

    /// <summary>What the server holds of the player.</summary>
    Task<dPlayData> AskServer() => Client.Get<dPlayData>(UrlApi.Play);

    /// <summary>
    /// Looked up each time, because a card kept from before a restart would belong to a scene that
    /// is gone.
    /// </summary>
    static OstrelReinforceItem Card() =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<OstrelReinforceItem>()).Single(card => card.Key == Attack);

    /// <summary>Buys one level.</summary>
    static void Train()
    {
        MainUIManager.Instance.ReinforceOnOff(true);
        PlayedGame.Run(1);
        Card().PointClickReinforceBtn();
        PlayedGame.Run(2);
        MainUIManager.Instance.ReinforceOnOff(false);
        PlayedGame.Run(1);
    }
}
