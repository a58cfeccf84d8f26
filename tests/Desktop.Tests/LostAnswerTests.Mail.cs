/*
 * Claims letters while the line is broken and checks that their contents arrive one time. A letter
 * is sent straight into the server, the mailbox is opened, and the fault is set only before the
 * claim, so the opening itself is undisturbed. The later claim or restart then meets whatever the
 * broken one left behind, and the totals are compared with those from before.
 */
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>
    /// The second claim after Mend has two jobs: where the first never reached the server and the
    /// game was cut off, it fetches the goods; in the other cases it must add nothing.
    /// </summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_letter_is_opened_once_and_all_of_it_arrives(LineFault fault, bool isCutOff)
    {
        const int weapon = IdPreset.Weapon + 31;
        StartFar();
        server.Server.Send(new Letter("", "", weapon, 2), new Letter("", "", (int)eGoods.Gold, 1_000_000), new Letter("", "", (int)eGoods.Dia, 50));
        MailManager.Instance.AddMailCount();
        MailManager.Instance.OpenMail();
        PlayedGame.Run(1);
        var (gold, diamonds) = (DataHandler.Gold, DataHandler.Dia);
        line.Fault = fault;
        MailManager.Instance.BtnGetAll();
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        MailManager.Instance.AddMailCount();
        MailManager.Instance.OpenMail();
        PlayedGame.Run(1);
        MailManager.Instance.BtnGetAll();
        PlayedGame.Run(1);

        Assert.Equal((gold + 1_000_000, diamonds + 50, 1), (DataHandler.Gold, DataHandler.Dia, DataHandler.GetWeaponCount(weapon)));
        // AskServer goes past the broken line, so this is the server's own count and not the
        // device's belief.
        var kept = await AskServer();
        Assert.Equal((DataHandler.Dia, 1), (kept.playCurrency!.diaFree + kept.playCurrency.diaPaid, kept.playWeapon!.Single(play => play.weaponId == weapon).count));
        Assert.Empty((await Client.Get<pMailRefreshReturn>(UrlApi.MailRefresh)).playMail!);
    }

    /// <summary>A claim that is repeated tells the server of the gold that there was at first; the device knows better.</summary>
    [Fact]
    public void Gold_earned_between_two_tries_of_a_claim_outlives_the_end_of_the_game()
    {
        StartFar();
        server.Server.Send(new Letter("", "", (int)eGoods.Dia, 50));
        MailManager.Instance.AddMailCount();
        MailManager.Instance.OpenMail();
        PlayedGame.Run(1);
        line.Fault = LineFault.Refused;
        MailManager.Instance.BtnGetAll();
        PlayedGame.Run(AllTries);

        line.Fault = LineFault.None;
        DataHandler.AddGold(eGoodsGet.None, 1_000_000);
        // Read after the gold is added, so an older amount carried by the repeated claim would
        // show as a loss.
        var gold = DataHandler.Gold;
        PlayedGame.Run(3);
        SingleManager.CheckSaveData();
        PlayedGame.Run(3);
        line.Fault = LineFault.Lost;
        MailManager.Instance.BtnGetAll();
        PlayedGame.Run(2);
        game.End(isCutOff: true);
        line.Fault = LineFault.None;
        Start();
        Assert.Equal(gold, DataHandler.Gold);
    }
}
