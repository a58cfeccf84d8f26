using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>Rewards are claimed by clicks alone, in the whole game against the real server.</summary>
public sealed class ClaimTests() : PlayedGameTest(Evening)
{
    const int KillsToday = IdPreset.QuestDaily + 2;
    const int Kills = IdPreset.QuestAchieve + 1;

    [Fact]
    public void Claimed_rewards_stay_claimed_and_those_of_the_day_begin_anew_at_midnight()
    {
        server.Options.Begin = new RoadPoint(6, 1);
        Start();
        game.End();
        server.Server.Change(player => player.playDgGold.dailyClear = 1);
        Start();
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 300);
        var diamonds = DataHandler.Dia;

        Click("all_achieve");
        Claim();
        Assert.Equal(eQuestRes.Done, DataHandler.GetQuestPlay(KillsToday)!.cond);
        Click("quest_achieve");
        Claim();
        Assert.Equal((2, diamonds + 150), (DataHandler.GetAchieveLevel(Kills), DataHandler.Dia));
        Input.PressBack();
        PlayedGame.Run(1);

        Click("all_pass");
        Claim();
        Assert.Equal((PassRules.Taken, diamonds + 200), (Marks().freePass, DataHandler.Dia));
        Tap(Scenes.Find("txtRewardPrice")!);
        ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0].Confirm();
        PlayedGame.Run(2);
        Click("all_getall");
        Click("all_ok");
        Click("pass_dungeon");
        Claim();
        Assert.Equal((PassRules.Taken, PassRules.Taken), (Marks().paidPass, Marks(ePassType.Dungeon).freePass));

        PlayedGame.Run(3600, 0.5f);
        Assert.Equal((2, PassRules.Taken, 0, eQuestRes.Continue), (DataHandler.PlayAttend.day, Marks().paidPass, Marks(ePassType.Dungeon).freePass, DataHandler.GetQuestPlay(KillsToday)!.cond));
        var kept = (DataHandler.Dia, DataHandler.GetAchieveLevel(Kills));
        game.End();
        Start();
        Assert.Equal(kept, (DataHandler.Dia, DataHandler.GetAchieveLevel(Kills)));
    }

    /// <summary>He fights by himself; only the training is done for him.</summary>
    [Fact]
    public void The_line_leads_a_newcomer_from_his_first_kills_to_his_first_draw()
    {
        server.Options.FirstMission = 0;
        game.Start();
        PlayedGame.Run(20);
        Assert.False(DataHandler.IsOpenReinforceBtn());
        var claimed = new List<int>();
        for (var i = 0; i < 150 && DataHandler.GetMissonLv() < 5; i++)
        {
            PlayedGame.Run(2);
            if (Scenes.Find("goPnMission")?.Get<Button>() is { Interactable: true } line)
            {
                var mission = DataHandler.GetMissonLv();
                Tap(line.Object);
                if (DataHandler.GetMissonLv() > mission)
                {
                    claimed.Add(mission);
                    Click("all_ok");
                }
            }
            else if (DataHandler.GetMissonLv() == 1)
            {
                MainUIManager.Instance.ReinforceOnOff(true);
                PlayedGame.Run(1);
                Scenes.Find<OstrelReinforceItem>()?.PointClickReinforceBtn();
                PlayedGame.Run(1);
                MainUIManager.Instance.ReinforceOnOff(false);
            }
        }
        Assert.Equal([0, 1, 2, 3, 4], claimed);
        Assert.Equal(eCondition.GachaWeapon, DataHandler.GetMissionCondTypeByIndex(DataHandler.GetMissonLv()));
    }

    static cPassPlaySub Marks(ePassType pass = ePassType.Monster) => DataHandler.GetPassPlay((int)pass)!.rewards![0];

    /// <summary>Takes the first reward in sight and closes the box that tells of it.</summary>
    static void Claim()
    {
        Click("all_get");
        Click("all_ok");
    }

    /// <summary>Taps the first thing in sight with these words on it.</summary>
    static void Click(string key) =>
        Tap(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<Text>(withInactive: false)).First(text => text.Value == LocalizationText.GetText(key)).Object);

    static void Tap(SceneObject thing)
    {
        Input.Tap(thing);
        PlayedGame.Run(1.5);
    }

    /// <summary>Nobody fights by himself, so that screens stay open.</summary>
    void Start()
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
    }
}
