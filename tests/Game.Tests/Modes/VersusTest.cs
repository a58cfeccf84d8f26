namespace SpiltInk.Tests;

/// <summary>The screens of duels and rankings in the running game scene, for a player to whom they are open.</summary>
public abstract class VersusTest : LinkTest
{
    protected VersusTest()
    {
        LocalizationText.CreateContent("<a><b><TextKey name=\"all_rankadd\"><EN>{0} up {1}</EN></TextKey><TextKey name=\"all_serverrank\"><EN>place {0}</EN></TextKey><TextKey name=\"all_pvprank\"><EN>duels {0}</EN></TextKey></b></a>");
        DataHandler.Const.isOpenPvp = true;
        (DataHandler.Const.pvpOpenArea, DataHandler.Const.pvpOpenStage) = (1, 1);
        DataHandler.PlayData.playerName = "Ann";
    }

    protected static PvpManager Duels => PvpManager.Instance;

    /// <summary>A season that runs for another day, with as many rivals.</summary>
    protected static dPvpData Season(int rivals = 5, int id = 7) => new()
    {
        sysPvp = new dPvpSystem
        {
            id = id,
            battleTime = 30,
            matchPrice = 50,
            baseBattlePrice = 1,
            joinIncBattleTicket = 1,
            rewardCoinLose = 300,
            rewardPraise = [3, 2, 1],
            startAt = TimeUtils.DT_Now.AddDays(-1),
            endAt = TimeUtils.DT_Now.AddDays(1),
            tier = [new dPvpTier { rewardBonus = 30000 }],
        },
        playPvpRecord = new cPvpRecord { joinFree = 5, praiseStatus = [true, true, true] },
        playPvpMatch = new dPvpMatchList { pvpId = id, matches = [.. Enumerable.Range(1, rivals).Select(i => new dPvpMatch { battleResult = eBattleResult.None, vsUserId = $"rival {i}", playerName = $"R{i}" })] },
    };

    protected static string Written(string name) => Find<Text>(name).Value;

    protected static void Click(string button, double seconds = 1)
    {
        Find<Button>(button).Click();
        Run(seconds);
    }
}
