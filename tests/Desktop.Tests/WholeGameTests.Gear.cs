using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class WholeGameTests
{
    const int Glove = IdPreset.Weapon + 2;

    [Fact]
    public async Task Gear_drawn_worn_merged_and_raised_by_clicks_is_there_after_a_restart()
    {
        server.Options.Begin = new RoadPoint(1, 3);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        var copies = Copies();

        Click("btnGacha");
        Click("btnFree", seconds: 8);
        Input.Tap(0, 0);
        PlayedGame.Run(4);
        Assert.Equal(copies + 11, Copies());
        Click("btnOk");
        while (Overlay.IsAnyOpen)
        {
            Input.PressBack();
            PlayedGame.Run(1);
        }

        Assert.True(Scenes.Find("EquipUIManager.goBadgeWeapon") != null);
        Click("btnWeapon");
        Assert.Equal(LocalizationText.GetText("tutorial_weapon_synthesis_02"), TutorialManager.Instance.Asked?.Words);
        Input.Tap(0, 0);
        PlayedGame.Run(1);
        var best = DataHandler.GetBestWeaponID();
        Click("btnApply", best);
        Assert.Equal((best, best), (DataHandler.CurWeapon(), DataHandler.CurWeaponView()));
        Scenes.Find<GearList>()!.Show(1);
        PlayedGame.Run(0.5);
        Click("btnMerge", Glove);
        Click("btnGold", Glove);
        Click("btnDiamonds", Glove);
        Assert.Equal(1, DataHandler.PlayRecordTotal.composeWeapon);
        Click("btnMergeAll");
        Assert.Equal(0, EquipUIManager.Instance.Weapons.MergesPossible);
        var owned = Tell(DataHandler.WeaponPlay!.datas.Values);
        var (gold, diamonds, level) = (DataHandler.GoldUsed, DataHandler.Dia, DataHandler.GetWeaponLevel(Glove));

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((owned, gold, diamonds, best), (Tell(DataHandler.WeaponPlay!.datas.Values), DataHandler.GoldUsed, DataHandler.Dia, DataHandler.CurWeapon()));
        Assert.True(level > 2);
        var kept = await Player.Get<dPlayData>(UrlApi.Play);
        Assert.Null(Holdings.FindDifference(kept));
    }

    static int Copies() => DataHandler.WeaponPlay!.datas.Values.Sum(weapon => weapon.have ? weapon.count + 1 : 0);

    static string Tell(IEnumerable<cWeaponPlaySub> weapons) =>
        string.Join(' ', weapons.Where(weapon => weapon.have).OrderBy(weapon => weapon.weaponId).Select(weapon => $"{weapon.weaponId}:{weapon.level}:{weapon.failCount}:{weapon.count}"));

    /// <summary>Presses the middle of a button, that of an item's row if one is named; what lies above it takes the press.</summary>
    static void Click(string button, int item = 0, double seconds = 1.5)
    {
        var root = item == 0 ? null : Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<GearCard>(withInactive: false)).Single(card => card.Key == item).Object;
        Click(root == null ? Scenes.Find(button)! : root.GetAllBelow<Button>(withInactive: false).First(control => control.Object.Name == button).Object, seconds);
    }

    static void Click(SceneObject place, double seconds = 1.5)
    {
        Input.Press(place);
        PlayedGame.Run(0.1);
        Input.Release();
        PlayedGame.Run(seconds);
    }
}
