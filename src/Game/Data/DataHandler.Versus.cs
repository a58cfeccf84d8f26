namespace SpiltInk;

/// <summary>Duels and the bridge: the season, its tiers and rewards, and the player's records.</summary>
public static partial class DataHandler
{
    public static void LoadPvp(dPvpData data)
    {
        (PvpSys, PvpRecord, PvpMatches) = (data.sysPvp, data.playPvpRecord, data.playPvpMatch);
        PvpRefreshTime = TimeUtils.DT_Now;
        News.Tell(Topic.Versus);
    }

    public static void UpdatePvpRecord(cPvpRecord? data)
    {
        PvpRecord = data;
        News.Tell(Topic.Versus);
    }

    public static void UpdatePvpMatch(dPvpMatchList? data) => PvpMatches = data;

    public static void UpdatePvpSpec(cPvpSpec? spec) => pvpSpec = spec ?? pvpSpec;

    /// <summary>The tier of an id, or the first one. Who may not duel yet holds no season, but sees others on their board.</summary>
    public static dPvpTier GetPvpTier(int key)
    {
        var tiers = PvpTiers ?? [];
        return Array.Find(tiers, tier => tier.id == key) ?? tiers.At(0) ?? new dPvpTier(Math.Max(IdPreset.Tier_Stone, key));
    }

    /// <summary>The season's reward for a place in a tier: a row for the place itself or for the whole tier, whichever comes first.</summary>
    public static cGoods? GetPvpReward(int irank, int itier)
    {
        var row = Array.Find(PvpRewards ?? [], row => row.tierId == itier && (row.rank <= 0 || row.rank == irank));
        return row == null ? null : new cGoods(row.rewardType, row.rewardValue);
    }

    public static void LoadBridge(dBridgeData data)
    {
        (BridgeSys, BridgeRecord) = (data.sysBridge, data.playBridge);
        BridgeRefreshTime = TimeUtils.DT_Now;
    }

    public static void UpdateBridgeRecord(cBridgeRecord? data) => BridgeRecord = data;
}
