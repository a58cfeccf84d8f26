namespace SpiltInk;

/// <summary>The levels of companions: each press is paid and counted at once, and the server hears of each hold as a whole.</summary>
public partial class ComradeUIManager
{
    public PaidSteps<pComradeReinData, pComradeReinReturn> Levels { get; private set; } = null!;

    /// <summary>The hero gets what the companion lends him at his new level.</summary>
    public static void SetLevel(int id, int level, int exp)
    {
        var isNew = level != DataHandler.GetComradeLevel(id);
        DataHandler.LevelUpComrade(id, level, exp);
        if (isNew)
        {
            TakeOverLevels();
        }
    }

    public static void TakeOverLevels()
    {
        CreatureHandler.GiveComradePassives();
        BuffManager.Instance.CalcBattlePower();
    }

    protected override void Created()
    {
        Levels = new(UrlApi.ComradeRein) { TryJoin = TryJoin, TakeOver = TakeOver, Confirmed = Confirm, Back = GiveBack };
    }

    static bool TryJoin(pComradeReinData earlier, pComradeReinData later)
    {
        if ((later.id, later.befLevel, later.befExp) != (earlier.id, earlier.aftLevel, earlier.aftExp))
        {
            return false;
        }
        (earlier.aftLevel, earlier.aftExp, earlier.soulUsed) = (later.aftLevel, later.aftExp, earlier.soulUsed + later.soulUsed);
        return true;
    }

    static void GiveBack(pComradeReinData levels)
    {
        DataHandler.SetSoulStone(DataHandler.SoulStone + levels.soulUsed, DataHandler.SoulStoneUsed - levels.soulUsed);
        var (level, exp) = (DataHandler.GetComradeLevel(levels.id), DataHandler.GetComradeCurExp(levels.id));
        if ((level, exp).CompareTo((levels.befLevel, levels.befExp)) > 0)
        {
            SetLevel(levels.id, levels.befLevel, levels.befExp);
        }
    }

    static void TakeOver(pComradeReinReturn result)
    {
        if (result.playCurrency is { } wallet)
        {
            DataHandler.SetGoods(wallet, true);
            SetLevel(result.id, result.level, result.curExp);
        }
    }

    static void Confirm(pComradeReinReturn result, pComradeReinData levels)
    {
        if (result.playCurrency == null)
        {
            GiveBack(levels);
            return;
        }
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(eCondition.ComradeReinSucc, result.level - levels.befLevel);
    }
}
