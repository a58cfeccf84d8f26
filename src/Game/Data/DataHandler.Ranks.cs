namespace SpiltInk;

/// <summary>Mail, rankings, duels and the bridge.</summary>
public static partial class DataHandler
{
    public static void SetMailCount(int icnt)
    {
    }

    public static dMail[] GetMails() => Mails;

    public static int GetMailIndex(string key) => 0;

    public static dMail? GetMailByIndex(int index) => null;

    public static dMail? GetMail(string key) => null;

    /// <summary>True when the mail is held and carries goods.</summary>
    public static bool ReceiveMailItem(string key) => false;

    public static void LoadRank(eRankType type, pRankListReturn? ranking)
    {
    }

    public static pRankListReturn? GetRankInfo(eRankType type) => null;

    public static dRank[] GetRanks(eRankType type) => [];

    public static dRank? GetRankByIndex(eRankType type, int index) => null;

    public static void UpdateMyPvpRank(int totalrank, int myrank, int mytier, int mypoint, int weaponview, int costumeview)
    {
    }

    public static void LoadPvp(dPvpData data)
    {
    }

    public static void UpdatePvpRecord(cPvpRecord? data)
    {
    }

    public static void UpdatePvpMatch(dPvpMatchList? data)
    {
    }

    public static void UpdatePvpSpec(cPvpSpec? spec)
    {
    }

    public static dPvpTier GetPvpTier(int key) => null!;

    public static cGoods? GetPvpReward(int irank, int itier) => null;

    public static void LoadBridge(dBridgeData data)
    {
    }

    public static void UpdateBridgeRecord(cBridgeRecord? data)
    {
    }
}
