using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class WholeGameTests
{
    /// <summary>The draws of friends stand third.</summary>
    const int FriendDraws = 2;

    /// <summary>Who wears a drawn costume, or has a friend with him, needn't do it over when the mission comes.</summary>
    [Theory]
    [InlineData(eCondition.CostumeSet)]
    [InlineData(eCondition.ComradeSet)]
    public void A_mission_counts_what_the_player_has_on_and_who_is_with_him(eCondition asked)
    {
        server.Options.FirstMission = Array.FindIndex(new Tables().System.sysQuestMission!, row => row.condType == asked) - 1;
        game.Start();
        PlayedGame.Run(20);
        DataHandler.PlayData.costume = DataHandler.Costumes[1].id;
        DataHandler.ComradePresetPlay[0].party[0] = DataHandler.Comrades[0].id;
        QuestManager.Instance.BtnGetMission();
        PlayedGame.Run(5);
        var mission = DataHandler.Missions[DataHandler.GetMissonLv()];
        Assert.Equal((asked, eQuestRes.Attain), (mission.condType, DataHandler.GetQuestCond(eQuestType.Mission, mission.id)));
    }

    [Fact]
    public async Task A_friend_drawn_trained_and_taken_along_by_clicks_fights_after_a_restart()
    {
        server.Options.Begin = new RoadPoint(2, 10);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        var (met, stones) = (CountFriends(), DataHandler.SoulStone);
        Click("btnGacha");
        Click(Part<GachaCard>("btnFree", FriendDraws), seconds: 8);
        Click("goPunch", seconds: 3);
        Click("btnOk");
        while (Overlay.IsAnyOpen)
        {
            Input.PressBack();
            PlayedGame.Run(1);
        }
        Assert.True(CountFriends() > met || DataHandler.SoulStone > stones);

        // Whoever is new stands first.
        Click("btnComradeUI");
        var card = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<ComradeItem>(withInactive: false)).First(card => ComradeUIManager.Instance.PlaceOf(card.Key) < 0);
        var (friend, level) = (card.Key, DataHandler.GetComradeLevel(card.Key));
        Click(card.Object, seconds: 0.5);
        Click(Part<JoinPlace>("goWaiting"), seconds: 0.5);
        Click("btnSave", seconds: 5);
        Click("btnTrain");
        var (exp, left) = (DataHandler.GetComradeCurExp(friend), DataHandler.SoulStone);
        Assert.Equal((friend, level, true), (CreatureHandler.comradeList[0]?.id, DataHandler.GetComradeLevel(friend), exp > 0));

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((friend, exp, left), (CreatureHandler.comradeList[0]?.id, DataHandler.GetComradeCurExp(friend), DataHandler.SoulStone));
        CreatureHandler.FullComradeCooltime();
        Click("MainUIManager.btnComrades[0]", seconds: 0.2);
        Assert.True(MainUIManager.Instance.IsActiveComrade(0));
        Assert.Null(Holdings.FindDifference(await Player.Get<dPlayData>(UrlApi.Play)));
    }

    static int CountFriends() => DataHandler.Comrades.Count(row => DataHandler.GetComradeHave(row.id));

    static SceneObject Part<T>(string name, int index = 0)
        where T : Component => Below(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<T>(withInactive: false)).ElementAt(index).Object).First(part => part.Name == name);

    static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(Below).Prepend(thing);
}
