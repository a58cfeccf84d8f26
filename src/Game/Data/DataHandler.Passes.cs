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
    public static BigInteger GetPassCondValue(eCondition cond, bool istotal) => PassRules.Count(
        cond, istotal, istotal ? PlayRecordTotal : PlayRecordDaily, PlayRaid, PvpRecord,
        TowerPlay, GoldDgPlay, DiaDgPlay, EquipDgPlay, SoulDgPlay, ProteinDgPlay, RelicDgPlay);

    /// <summary>How far the player is in a pass.</summary>
    public static BigInteger GetPassCount(dPass pass) => GetPassCondValue(pass.condType, pass.passType == PassRules.WholeRun);
}
