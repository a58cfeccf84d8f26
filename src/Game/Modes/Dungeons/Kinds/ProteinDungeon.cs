namespace SpiltInk;

/// <summary>The protein dungeon: a post to punch, from goal to goal until the time is up. Every run counts as won.</summary>
public sealed class ProteinDungeon() : Dungeon(BattleType.ProteinDg, "protein", eCondition.DgProteinTry)
{
    public override DungeonHeader Table => DataHandler.ProteinDg;

    public override cDgPlay Play => DataHandler.ProteinDgPlay;

    public override eGoods Pays => eGoods.Protein;

    /// <summary>There is nothing to choose: every run begins at the first level.</summary>
    public override int Highest => 1;

    public override string LevelName => BestName;

    public override string LevelLine => FormatString.Text("dungeon_maxresult", DataHandler.PlayData.playerName);

    public override string BestName => Play.clearDiff > 0 ? Record(Play.clearDiff, BestRate) : "-";

    public override bool CanSkip => BestReward > 0;

    public override (int, BigInteger) Opponent => (Row(1).monsterBoss, Row(1).hpBoss);

    public override (eGoods, BigInteger) Reward => (Row(1).rewardType, Math.Max(BestReward, Row(1).rewardValue));

    public override (string, string) Fact => (BestReward > 0 ? FormatString.Text("dungeon_maxreward", BestReward) : "", "");

    public override string ClearPath => UrlApi.ProteinDgClear;

    static int BestRate => DataHandler.ProteinDgPlay.clearRate;

    long BestReward => DungeonRules.ProteinReward(DataHandler.ProteinDg, Play.clearDiff, BestRate);

    public override bool IsWon(pDgJoinFinishData run) => true;

    public override void Begin()
    {
        CreatureHandler.SetProteinDgMonsterPool(1);
        BattleHandler.Instance.ProteinDgStageChange();
    }

    public override pDgJoinFinishData Skip() => new() { isSkip = true, diff = Play.clearDiff, rate = BestRate };

    public override DungeonNote Tell(pDgJoinFinishData run)
    {
        var best = (run.diff, run.rate).CompareTo((Play.clearDiff, BestRate)) > 0 ? (run.diff, run.rate) : (Play.clearDiff, BestRate);
        return new()
        {
            Lines = [(LocalizationText.GetText("dungeon_todayrec"), Record(run.diff, run.rate)), (LocalizationText.GetText("dungeon_bestrec"), Record(best.Item1, best.Item2))],
            Reward = (Row(1).rewardType, DungeonRules.ProteinReward(DataHandler.ProteinDg, run.diff, run.rate)),
            Times = Factor(eEventType.ProteinDgReward),
        };
    }

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadProteinDgPlay(reply.playDgProtein);
        DataHandler.SaveProteinDgPlay();
        return reply.playDgProtein != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetProteinDgResultUISet(run.rate, run.isSkip);

    static dProteinDgDiff Row(int level) => DataHandler.GetProteinDgDiff(level)!;

    static string Record(int level, int rate) => $"Lv.{level} {FormatString.ToFloatPer0(rate)}";
}
