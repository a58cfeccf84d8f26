namespace SpiltInk;

/// <summary>The diamond dungeon: a coach that pays for whatever share of it is broken. Every run counts as won.</summary>
public sealed class DiamondDungeon() : Dungeon(BattleType.DiaDg, "dia", eCondition.DgDiaTry)
{
    public override DungeonHeader Table => DataHandler.DiaDg;

    public override cDgPlay Play => DataHandler.DiaDgPlay;

    public override string PartyKey => Global.SAVE_DiaDgPreset;

    public override string BestName => CanSkip ? $"{base.BestName}, {FormatString.ToIntPer0(DataHandler.DiaDgPlay.clearRate)}" : "-";

    public override bool CanSkip => DataHandler.DiaDgPlay.clearRewardMax > 0;

    public override (int, BigInteger) Opponent => (Row.monsterBoss, Row.hpBoss);

    public override (eGoods, BigInteger) Reward => (Row.rewardType, Row.rewardValue);

    public override (string, string) Fact => (LocalizationText.GetText("dungeon_diarate"), "");

    public override string ClearPath => UrlApi.DiaDgClear;

    dDiaDgDiff Row => DataHandler.GetDiaDgDiff(Level)!;

    public override bool IsWon(pDgJoinFinishData run) => true;

    public override void Begin()
    {
        CreatureHandler.SetDiaDgMonsterPool(Level);
        BattleHandler.Instance.DiaDgStageChange();
    }

    public override pDgJoinFinishData Skip() => new() { isSkip = true, diff = Play.clearDiff, rate = DataHandler.DiaDgPlay.clearRate };

    public override DungeonNote Tell(pDgJoinFinishData run)
    {
        var level = DataHandler.GetDiaDgDiff(run.diff)!;
        var share = (float)run.rate / dConst.RateMax;
        return new()
        {
            Lines = [(LocalizationText.GetText("dungeon_rate"), FormatString.ToIntPer0(run.rate))],
            Share = share,
            Explanation = Sentences("dungeon_destroyfail", "dungeoncon_diafail"),
            Reward = (level.rewardType, run.isSkip ? DataHandler.DiaDgPlay.clearRewardMax : DungeonRules.DiamondReward(DataHandler.DiaDg, level, share)),
        };
    }

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadDiaDgPlay(reply.playDgDia);
        DataHandler.SaveDiaDgPlay();
        return reply.playDgDia != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetDiaDgResultUISet(run.rate, run.isSkip);
}
