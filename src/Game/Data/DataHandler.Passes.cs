namespace SpiltInk;

/// <summary>Passes, the player's records of them and the counters that they measure.</summary>
public static partial class DataHandler
{
    public static void UpdatePass(dPass[]? datas, cPassPlay[]? playdatas)
    {
        if (datas == null)
        {
            return;
        }

        foreach (var pass in datas)
        {
            Passes[pass.id] = pass;
            PassPlays.TryAdd(pass.id, new cPassPlay(pass.id));
        }

        foreach (var play in playdatas ?? [])
        {
            PassPlays[play.passId] = play;
        }
    }

    public static void UpdatePassPlay(cPassPlay playdata)
    {
        if (PassPlays.ContainsKey(playdata.passId))
        {
            PassPlays[playdata.passId] = playdata;
        }
    }

    public static Dictionary<int, dPass> GetPasses() => Passes;

    public static dPass? GetPass(int key) => Passes.GetValueOrDefault(key);

    public static Dictionary<int, cPassPlay> GetPassesPlay() => PassPlays;

    public static cPassPlay? GetPassPlay(int key) => PassPlays.GetValueOrDefault(key);

    /// <summary>The counter that a pass measures, over everything or over the day.</summary>
    public static BigInteger GetPassCondValue(eCondition cond, bool istotal) => cond switch
    {
        eCondition.StageGold => istotal ? PlayRecordTotal.stageGold : PlayRecordDaily.stageGold,
        eCondition.MonsterKill or eCondition.DgSucc => istotal ? GetAchieveCondCur(cond) : GetDailyQuestCondCur(cond),
        eCondition.PveWin => (istotal ? PlayRaid?.clearCount : PlayRaid?.dailyClear) ?? 0,
        eCondition.PvpWin => (istotal ? PvpRecord?.winCount : PvpRecord?.dailyWin) ?? 0,
        _ => 0,
    };
}
