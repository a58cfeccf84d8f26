namespace SpiltInk;

/// <summary>The tower: a boss on each floor. All floors can be looked at, only the next one is open.</summary>
public sealed class TowerDungeon() : Dungeon(BattleType.Tower, "tower", eCondition.DgTowerTry)
{
    public override DungeonHeader Table => DataHandler.Tower;

    public override cDgPlay Play => DataHandler.TowerPlay;

    public override string PartyKey => Global.SAVE_TowerPreset;

    public override int Highest => Table.Levels;

    public override string LevelName => FormatString.Text("dungeon_towerinfo", Level);

    public override bool MayFight => Level == DataHandler.TowerMaxPlay;

    public override string About => Level.CompareTo(DataHandler.TowerMaxPlay) switch
    {
        < 0 => FormatString.Text("all_comp"),
        > 0 => FormatString.Text("dungeon_towerbelow", DataHandler.TowerMaxPlay),
        _ => base.About,
    };

    public override string BestName => Play.clearDiff > 0 ? FormatString.Text("dungeon_towerinfo", Play.clearDiff) : "-";

    public override bool HasSkip => false;

    /// <summary>He calls once a day, until his last floor is cleared.</summary>
    public override bool IsFree => base.IsFree && Play.dailyTry == 0 && Play.clearDiff < Table.Levels;

    public override (int, BigInteger) Opponent => (DataHandler.GetTowerMonsterKey(Level), DataHandler.GetTowerHp(Level));

    public override (eGoods, BigInteger) Reward => (DataHandler.GetTowerRewardType(Level), DataHandler.GetTowerReward(Level));

    public override string ClearPath => UrlApi.TowerClear;

    public override string FailPath => UrlApi.TowerFail;

    public override void Begin()
    {
        CreatureHandler.SetTowerMonsterPool(Level);
        BattleHandler.Instance.TowerStageChange();
    }

    public override BigInteger GoldFor(pDgJoinFinishData run) => run.isClear && Reward is (eGoods.Gold, var gold) ? gold : 0;

    protected override int UsualLevel => DataHandler.TowerMaxPlay;

    public override DungeonNote Tell(pDgJoinFinishData run) => new()
    {
        Lines = run.isClear ? [] : [(Title, LevelName)],
        Explanation = Sentences("all_bosslose", "all_result_dungeon_fail"),
        Reward = Reward,
    };

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadTowerPlay(reply.playDgPisa);
        DataHandler.SaveTowerPlay();

        // The panel may be open already when the answer comes.
        Level = DataHandler.TowerMaxPlay;
        return reply.playDgPisa != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetTowerResultUISet(run.isClear);
}
