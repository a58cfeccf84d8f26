namespace SpiltInk;

/// <summary>The player's rank and the experience that raises it.</summary>
public static partial class DataHandler
{
    public static void LoadPeerage(dPeerage[]? datas)
    {
        Peerages = datas ?? Peerages;
        IndexRows(Peerages, PeerageIds, row => row.id);
    }

    public static dPeerage[] GetPeerages() => Peerages;

    public static int GetPeerageLevel(int key) =>
        PeerageIds.TryGetValue(key, out var index) ? Math.Min(index + 1, Peerages.Length) : 1;

    public static dPeerage? GetPeerageByIndex(int index) => Peerages.At(index) ?? Peerages.At(0);

    public static dPeerage? GetPeerage(int key) => Peerages.Of(PeerageIds, key);

    public static dPeerage? GetNextPeerage(int key) =>
        PeerageIds.TryGetValue(key, out var index) ? Peerages.At(index + 1) : null;

    public static string? GetPeerageName(int key) => GetPeerage(key) is { } row ? LocalizationText.GetText(row.name) : null;

    /// <summary>Experience gained within the player's rank; -1 at the last one.</summary>
    public static long GetCurPeerageExp() => PeerageRules.Gained(Peerages, PeerageIndex(PlayData.peerage), PlayData.peerageExp);

    /// <summary>Experience still missing to the next rank; -1 at the last one.</summary>
    public static long GetUpPeerageExp() => PeerageRules.Missing(Peerages, PeerageIndex(PlayData.peerage), PlayData.peerageExp);

    /// <summary>Experience from a rank to the next; -1 at the last one.</summary>
    public static long GetNextPeerageExp(int key) => PeerageRules.Span(Peerages, PeerageIndex(key));

    /// <summary>The effects of all ranks from the first one up to this.</summary>
    public static Dictionary<eEffectType, long> GetPeerageEffect(int key) => PeerageRules.Effects(Peerages, PeerageIndex(key));

    public static void SetPeerage(int peerage, long exp)
    {
        var isNew = peerage != PlayData.peerage;
        PlayData.peerage = peerage;
        PlayData.peerageExp = exp;
        News.Tell(Topic.Rank);
        SavePlayData();
        if (isNew)
        {
            AddPlayRecord(eCondition.Peerage, peerage);
            SingleManager.Instance.SetUserData();
            SetPeerageBuff();
            AnalyticsMgr.EventPeerage(peerage - IdPreset.Peerage);
        }
    }

    /// <summary>Hands the effects of all ranks up to the player's to the buff manager.</summary>
    public static void SetPeerageBuff()
    {
        if (Peerages.Length == 0)
        {
            return;
        }

        var last = Math.Min(PeerageIndex(PlayData.peerage), Peerages.Length - 1);
        for (var i = 0; i <= last; i++)
        {
            BuffManager.Instance.SetPeerageBuff(Peerages[i].id, Peerages[i].abilityId, Peerages[i].value);
        }

        BuffManager.Instance.CalcBattlePower();
    }

    /// <summary>A rank's place in the table; -1 for an unknown one.</summary>
    static int PeerageIndex(int key) => PeerageIds.TryGetValue(key, out var index) ? index : -1;
}
