using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class WholeGameTests
{
    /// <summary>One skin is bought for diamonds, the other one comes in a letter.</summary>
    [Fact]
    public async Task A_free_box_a_letter_and_skins_taken_by_clicks_are_there_after_a_restart()
    {
        const int bought = IdPreset.Skin + 3;
        const int sent = IdPreset.Skin + 5;
        server.Options.Begin = new RoadPoint(6, 1);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        GoBack();
        var diamonds = DataHandler.Dia;

        Click("btnPeerage");
        Click("ShopManager.btnPeerageTaxBox");
        Assert.True(DataHandler.Dia > diamonds);
        GoBack();
        Assert.False(Scenes.Find("ShopManager.goBadgePeerage[1]") is { ActiveInScene: true });

        diamonds = DataHandler.Dia;
        MainUIManager.Instance.SkinOnOff(true);
        PlayedGame.Run(1);
        Click(ButtonOf(2));
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp2Button>()).Single(box => box.IsOpen()).BtnYesPressed();
        PlayedGame.Run(1.5);
        Input.PressBack();
        PlayedGame.Run(1);
        Click(ButtonOf(2));
        Assert.Equal((diamonds - 4000, bought, bought), (DataHandler.Dia, DataHandler.CurSkin(), CreatureHandler.ost!.curVelmoraSkinKey));
        Assert.False(ButtonOf(2).ActiveInScene, "what she wears can't be put on");
        GoBack();

        server.Server.Send(new Letter("", "", sent, 1));
        SingleManager.CheckSaveData();
        PlayedGame.Run(2);
        Assert.True(Scenes.Find("MailManager.goBadgeMail") is { ActiveInScene: true });
        MainUIManager.Instance.OpenMail();
        PlayedGame.Run(1);
        Click(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<MailUIItem>(withInactive: false)).Single().Object.GetAllBelow<Button>()[0].Object);
        diamonds = DataHandler.Dia;

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((diamonds, bought, 0), (DataHandler.Dia, DataHandler.CurSkin(), DataHandler.MailCount));
        Assert.NotNull(DataHandler.GetSkinPlay(sent));
        Assert.False(DataHandler.MayBuy(DataHandler.GetShop(DataHandler.GetShopKey(eShopType.TaxBox, DataHandler.GetPeerageLevel(DataHandler.PlayData.peerage) - 1))!));
        Assert.Null(Holdings.FindDifference(await Player.Get<dPlayData>(UrlApi.Play)));
    }

    /// <summary>Leaves every box and screen.</summary>
    static void GoBack()
    {
        while (Overlay.IsAnyOpen || Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp1Button>()).Any(box => box.IsOpen()))
        {
            Input.PressBack();
            PlayedGame.Run(1);
        }
    }

    static SceneObject ButtonOf(int skin) =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<VelmoraSkinUIItem>(withInactive: false)).Single(card => card.DataIndex == skin).Object.GetAllBelow<Button>()[0].Object;
}
