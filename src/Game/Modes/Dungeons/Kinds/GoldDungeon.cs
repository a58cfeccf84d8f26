namespace SpiltInk;

/// <summary>The gold dungeon: a boss and his guards pay a multiple of a stage's gold, which the game reckons itself.</summary>
public sealed class GoldDungeon() : Dungeon(BattleType.GoldDg, "gold", eCondition.DgGoldTry)
{
    public override DungeonHeader Table => DataHandler.GoldDg;

    public override cDgPlay Play => DataHandler.GoldDgPlay;

    public override string PartyKey => Global.SAVE_GoldDgPreset;

    public override (int, BigInteger) Opponent => (Row.monsterBoss, Row.hpBoss);

    /// <summary>The boss himself is one of the monsters that are counted.</summary>
    public override (int, BigInteger, int) Guards => (Row.monsterNormal, Row.hpNormal, Row.monsterCount - 1);

    public override (eGoods, BigInteger) Reward => (Row.rewardType, GoldOf(isSkip: false));

    public override (string, string) Fact =>
        (LocalizationText.GetText("dungeon_goldbuff"), FormatString.ToIntPer0((BuffManager.Instance.GetAllGoldAdd(Mode) + dConst.RateMax) * Row.rewardScale));

    /// <summary>Who has gone back on the map reads that a skip brings less than the reward above.</summary>
    public override string SkipName => GoldOf(isSkip: true) is var gold && gold < GoldOf(isSkip: false) ? $"{LevelName} · {Global.BigIntString1(gold)}" : LevelName;

    public override string ClearPath => UrlApi.GoldDgClear;

    public override string FailPath => UrlApi.GoldDgFail;

    dGoldDgDiff Row => DataHandler.GetGoldDgDiff(Level)!;

    public override void Begin()
    {
        CreatureHandler.SetGoldDgMonsterPool(Level, true);
        BattleHandler.Instance.GoldDgStageChange(Level);
    }

    public override pDgJoinFinishData Skip() => new() { isSkip = true, isClear = true, diff = Level };

    public override BigInteger GoldFor(pDgJoinFinishData run) => run.isClear ? EventRules.Times(GoldOf(run.isSkip), Factor(eEventType.GoldDgReward)) : 0;

    public override DungeonNote Tell(pDgJoinFinishData run) => new()
    {
        Lines = [(Title, LevelName)],
        Explanation = Sentences("dungeon_bossfail", "all_result_dungeon_fail"),
        Reward = (Row.rewardType, GoldOf(run.isSkip)),
        Times = Factor(eEventType.GoldDgReward),
    };

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadGoldDgPlay(reply.playDgGold);
        DataHandler.SaveGoldDgPlay();
        return reply.playDgGold != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetGoldDgResultUISet(run.isClear, run.isSkip);

    /// <summary>A run pays by the player's best stage, a skip by the one he is on.</summary>
    BigInteger GoldOf(bool isSkip) => isSkip
        ? BuffManager.Instance.CalcAllGold(DataHandler.GetMonsterGold(false) * Row.rewardScale)
        : DataHandler.GetBestStageGoldIncludeBuff(false, Row.rewardScale);
}
