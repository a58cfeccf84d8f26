using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>A weapon of his with copies to merge, near the best one, at which the list opens.</summary>
    const int Glove = IdPreset.Weapon + 11;

    static (int Level, int Fails, int Copies, long Diamonds, System.Numerics.BigInteger GoldUsed) Gear =>
        (DataHandler.GetWeaponLevel(Glove), DataHandler.GetWeaponPlay(Glove)!.failCount, DataHandler.GetWeaponCount(Glove), DataHandler.Dia, DataHandler.GoldUsed);

    /// <summary>Gold is paid on the device, so its levels outlast a cut. What diamonds and copies have bought is there if they are gone.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task Levels_and_merges_of_weapons_are_paid_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(2, 1);
        Start();
        MainUIManager.Instance.WeaponOnOff(true);
        PlayedGame.Run(1);
        var before = Gear;
        line.Fault = fault;
        Press(card => card.PressGold());
        var tried = Gear;
        Press(card => card.PressDiamonds());
        Press(card => card.PressMerge());
        var pressed = Gear;
        Assert.True(tried.GoldUsed > before.GoldUsed && pressed.Diamonds < tried.Diamonds && pressed.Copies < tried.Copies);
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        SingleManager.CheckSaveData();
        PlayedGame.Run(2);

        // What isn't paid in gold waits for the answer to what is, so a cut leaves it untold.
        Assert.True(SvConnectManager.Instance.IsSettled);
        Assert.Equal(isCutOff ? tried : pressed, Gear);
        var kept = await AskServer();
        var weapon = kept.playWeapon!.Single(weapon => weapon.weaponId == Glove);
        Assert.Equal(Gear, (weapon.level, weapon.failCount, weapon.count, kept.playCurrency!.diaFree + kept.playCurrency.diaPaid, kept.playCurrency.goldUsed));
    }

    static void Press(Action<GearCard> press)
    {
        var card = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<GearCard>()).Single(card => card.Key == Glove);
        press(card);
        card.Release();
    }
}
