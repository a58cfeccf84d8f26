using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>The first claim is asked about, and nothing else is claimed before it is answered.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_mission_a_feat_and_a_pass_level_are_paid_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(6, 1);
        Start();
        var (diamonds, mission) = (DataHandler.Dia, DataHandler.GetMissonLv());
        var feat = DataHandler.Achieves[0].id;
        line.Fault = fault;
        Claim();
        Mend(isCutOff);
        Claim();

        var kept = await AskServer();
        var missions = kept.playRecordTotal!.missionLv - mission;
        var levels = kept.playQuestAchieve!.Single(quest => quest.questId == feat).level - 1;
        Assert.Equal((fault == LineFault.Lost ? 2 : 1, 1), (missions, levels));
        Assert.Equal(diamonds + DataHandler.Missions.Skip(mission).Take(missions).Sum(row => (long)row.rewardValue) + 100 + 50, kept.playCurrency!.diaFree + kept.playCurrency.diaPaid);
        Assert.Equal((mission + missions, levels + 1, kept.playCurrency.diaFree), (DataHandler.GetMissonLv(), DataHandler.GetAchieveLevel(feat), DataHandler.DiaF));

        void Claim()
        {
            Action[] claims = [QuestManager.Instance.BtnGetMission, () => QuestManager.Instance.GetQuestReward(eQuestType.Achieve, feat), () => PassManager.Instance.GetReward(0, false)];
            foreach (var claim in claims)
            {
                claim();
                PlayedGame.Run(AllTries);
            }
        }
    }

    /// <summary>The dark would hold him before a thing that nobody can give him now.</summary>
    [Theory]
    [InlineData(LineFault.Lost, 1)]
    [InlineData(LineFault.Refused, 0)]
    internal void A_newcomer_without_a_line_fights_on_and_the_guide_goes_on_with_the_answer(LineFault fault, int missions)
    {
        (server.Options.FirstTutorialStep, server.Options.FirstMission) = (0, 0);
        game.Start();
        PlayedGame.Run(15);
        for (var i = 0; i < 60 && TutorialManager.Instance.Asked?.Place != GuidePlace.Mission; i++)
        {
            Tap(GuidePlace.Hero);
        }
        line.Fault = fault;
        Tap(GuidePlace.Mission);
        PlayedGame.Run(AllTries);
        Monkey.AnswerBox();
        var kills = DataHandler.PlayRecordTotal.killMonster;
        for (var i = 0; i < 30; i++)
        {
            Tap(GuidePlace.Hero);
        }
        Assert.Equal((null, true), (TutorialManager.Instance.Asked, DataHandler.PlayRecordTotal.killMonster > kills));

        line.Fault = LineFault.None;
        PlayedGame.Run(6);
        Assert.Equal(missions, DataHandler.GetMissonLv());
        PlayedGame.Run(10);
        Assert.NotNull(TutorialManager.Instance.Asked);

        static void Tap(GuidePlace place)
        {
            Input.Tap(TutorialManager.Instance.Find(place)!);
            PlayedGame.Run(0.5);
        }
    }
}
