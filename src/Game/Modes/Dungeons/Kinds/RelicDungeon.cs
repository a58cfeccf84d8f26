namespace SpiltInk;

/// <summary>The relic dungeon: a rock to be broken for relic stones.</summary>
public sealed class RelicDungeon() : Dungeon(BattleType.RelicDg, "relic", eCondition.DgRelicTry)
{
    public override DungeonHeader Table => DataHandler.RelicDg;

    public override cDgPlay Play => DataHandler.RelicDgPlay;

    public override string PartyKey => Global.SAVE_RelicDgPreset;

    public override string About => Sentences("dungeoncon_relic", "dungeoncon_relic2");

    public override eGoods Pays => eGoods.RelicStone;

    public override (int, BigInteger) Opponent => (Row.monsterBoss, Row.hpBoss);

    public override (eGoods, BigInteger) Reward => (Row.rewardType, Row.rewardValue);

    public override (string, string) Fact => (LocalizationText.GetText("dungeon_relicinfo"), FormatString.Fill("Lv.{0:#,0}", DataHandler.GetRelicLevelSum()));

    public override string ClearPath => UrlApi.RelicDgClear;

    public override string FailPath => UrlApi.RelicDgFail;

    dRelicDgDiff Row => DataHandler.GetRelicDgDiff(Level)!;

    public override void Begin()
    {
        CreatureHandler.SetRelicDgMonsterPool(Level);
        BattleHandler.Instance.RelicDgStageChange();
    }

    public override pDgJoinFinishData Skip() => new() { isSkip = true, isClear = true, diff = Play.clearDiff };

    public override DungeonNote Tell(pDgJoinFinishData run)
    {
        var level = DataHandler.GetRelicDgDiff(run.diff)!;
        return new()
        {
            Lines = [(Title, NameOf(run.diff))],
            Share = run.isClear ? null : (float)run.rate / dConst.RateMax,
            Explanation = Sentences("dungeon_destroyfail", "dungeoncon_relicfail"),
            Reward = (level.rewardType, level.rewardValue),
            Times = Factor(eEventType.RelicDgReward),
            Picture = $"{DataHandler.GetMonsterPath(level.monsterBoss)}[step-{(run.rate <= 330000 ? 0 : run.rate <= 660000 ? 1 : 2)}]",
        };
    }

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadRelicDgPlay(reply.playDgRelic);
        DataHandler.SaveRelicDgPlay();
        return reply.playDgRelic != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetRelicDgResultUISet(run.rate, run.isSkip);
}
