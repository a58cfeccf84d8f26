namespace SpiltInk;

/// <summary>The equipment dungeon: an item for each wave of an area's monsters. Every run counts as won.</summary>
public sealed class GearDungeon() : Dungeon(BattleType.EquipDg, "equip", eCondition.DgEquipTry)
{
    public override DungeonHeader Table => DataHandler.EquipDg;

    public override cDgPlay Play => DataHandler.EquipDgPlay;

    public override bool HasSkip => false;

    public override (int, BigInteger) Opponent =>
        (DataHandler.GetMonsterKey(Row.monsterArea, 1, false), DataHandler.GetMonsterHp(Row.monsterArea, 1, false));

    public override (eGoods, BigInteger) Reward => (eGoods.None, 0);

    public override (string, string) Fact => (FormatString.Text("dungeon_equipreward", LocalizationText.GetText($"tier_{Row.rewardGrade}"), Row.maxStar), "");

    public int Grade => Row.rewardGrade;

    /// <summary>Whose monsters come.</summary>
    public string Area => DataHandler.GetAreaName(Row.monsterArea);

    public string Time => FormatString.Text("dungeon_time", DataHandler.EquipDg.timeOut);

    public override string ClearPath => UrlApi.EquipDgClear;

    dEquipDgDiff Row => DataHandler.GetEquipDgDiff(Level)!;

    public override bool IsWon(pDgJoinFinishData run) => true;

    public override void Begin()
    {
        BattleHandler.Instance.EquipDgStageChange();
        CreatureHandler.SetEquipDgMonsterPool(Row.diff, Row.monsterArea, 1, Row.monsterCount, true);
    }

    public override DungeonNote Tell(pDgJoinFinishData run) => new()
    {
        Lines = [(LevelName, $"{run.stage}/{DataHandler.Const.maxStage}")],
        Explanation = LocalizationText.GetText("all_result_dungeon_fail"),
    };

    public override bool Take(pDgFinishReturn reply)
    {
        if (reply is not { resultWeapon: { } weapons, resultCostume: { } costumes, playDgGear: { } play })
        {
            return false;
        }
        DataHandler.AddWeapon(weapons);
        DataHandler.AddCostume(costumes);
        DataHandler.LoadEquipDgPlay(play);
        DataHandler.SaveEquipDgPlay();
        return true;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetEquipDgResultUISet(run.stage, false);
}
