using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_draw_is_paid_and_shown_or_neither(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(1, 3);
        Start();
        var diamonds = DataHandler.Dia;
        line.Fault = fault;
        Draw(gacha => gacha.Draw(0, 11));
        PlayedGame.Run(AllTries);
        Mend(isCutOff);

        var isDrawn = fault == LineFault.Lost;
        Assert.Equal(isDrawn && !isCutOff, Scenes.Find("intro") != null);
        Agree(await AskServer(), isDrawn ? 11 : 0);
        Assert.Equal(diamonds - (isDrawn ? DataHandler.Const.gachaPriceWeapon11 : 0), DataHandler.Dia);
    }

    /// <summary>Only the device knows of the video.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_watched_video_brings_its_draw(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(1, 3);
        Start();
        line.Fault = fault;
        Draw(gacha => gacha.DrawFree(0));
        PlayedGame.Run(AllTries);
        Mend(isCutOff);

        var kept = await AskServer();
        Agree(kept, 11);
        Assert.Equal((1, 1), (kept.playAd!.gachaAdsWeapon, DataHandler.PlayAd.gachaAdsWeapon));
    }

    static void Draw(Action<GachaUIManager> draw)
    {
        MainUIManager.Instance.GachaOnOff(true);
        draw(GachaUIManager.Instance);
        PlayedGame.Run(1);
    }

    /// <summary>Game and server hold the same weapons, and so many of them were drawn.</summary>
    static void Agree(dPlayData kept, int drawn)
    {
        Assert.Equal(drawn, kept.playRecordDaily!.gachaWeapon);
        Assert.Equal(drawn, DataHandler.PlayRecordDaily.gachaWeapon);
        var held = kept.playWeapon!.Where(weapon => weapon.have).ToDictionary(weapon => weapon.weaponId, weapon => weapon.count);
        Assert.Equal(held.OrderBy(pair => pair.Key), DataHandler.WeaponPlay.datas.Values.Where(weapon => weapon.have).ToDictionary(weapon => weapon.weaponId, weapon => weapon.count).OrderBy(pair => pair.Key));
    }
}
