namespace SpiltInk;

/// <summary>The player's own card, the season's best, and the values against which others fight.</summary>
public partial class PvpManager
{
    [Scene] readonly OstSimple ostrelMy = null!;
    [Scene] readonly Image imgMainMyGrade = null!;
    [Scene] readonly Text txtMainMyName = null!;
    [Scene] readonly Text txtMainMyGrade = null!;
    [Scene] readonly Text txtMainMyPoint = null!;
    [Scene] readonly Text txtMainMyRank = null!;
    [Scene] readonly Text txtMainMyRecord = null!;
    [Scene] readonly Text txtMainTicket = null!;
    [Scene] readonly Text txtMainCoin = null!;
    [Scene] readonly RecycleRankListViewController recycleSvTop = null!;
    [Scene] readonly SceneObject goMainListEmpty = null!;

    /// <summary>The card follows the player's looks.</summary>
    public void SetRefreshMyInfo()
    {
        if (IsOpenPvpMain())
        {
            RefreshMyInfo();
        }
    }

    /// <summary>Shows the whole screen anew.</summary>
    public void RefreshMain()
    {
        if (!IsOpenPvpMain())
        {
            return;
        }
        txtMainTicket.Value = FormatString.Fill("{0:#,0}", DataHandler.BattleTicket);
        txtMainCoin.Value = FormatString.Fill("{0:#,0}", DataHandler.BattleCoin);
        ShowTime();
        SetRewardGetBtn();
        RefreshMyInfo();
        recycleSvTop.Show(eRankType.PVP);
        goMainListEmpty.SetActive(!goMainLoading.ActiveSelf && !goMainFailed.ActiveSelf && DataHandler.GetRanks(eRankType.PVP).Length == 0);
    }

    void RefreshMyInfo()
    {
        var player = DataHandler.PlayData;
        var (point, rank, tier) = MyPlace();
        ostrelMy.ClothesSet(player.costumeView);
        ostrelMy.WeaponSet(player.weaponView);
        imgMainMyGrade.Sprite = Global.GetTierImage(tier.path);
        txtMainMyName.Value = player.playerName;
        txtMainMyGrade.Value = LocalizationText.GetText(tier.name);
        txtMainMyPoint.Value = point;
        txtMainMyRank.Value = rank;
        txtMainMyRecord.Value = MyRecord();
    }

    /// <summary>The player's points, place and league as far as they are known.</summary>
    static (string Point, string Rank, dPvpTier Tier) MyPlace()
    {
        var mine = DataHandler.RankPVP;
        return (
            FormatString.Text("all_formatrp", mine is { myTier: > 0, myPoint: >= 0 } ? mine.myPoint : "-"),
            FormatString.Text("all_formatrank", mine is { myRank: > 0 } ? mine.myRank : "-"),
            DataHandler.GetPvpTier(mine?.myTier ?? IdPreset.None));
    }

    static string MyRecord() => DataHandler.PvpRecord is { } record
        ? Record(record.winCount, record.drawCount, record.loseCount)
        : Record(0, 0, 0);

    static string Record(int wins, int draws, int losses) =>
        FormatString.Text("all_formatrecord", wins, draws, losses, (float)wins / Math.Max(1, wins + draws + losses));

    /// <summary>Sends the player's values when they have changed, at most once an hour.</summary>
    static void CheckSpec()
    {
        if (DataHandler.pvpSpec is { } known && TimeUtils.DT_Now < known.refreshAt)
        {
            return;
        }
        if (BuffManager.Instance.GetPvpSpecBest(DataHandler.pvpSpec) is { } spec)
        {
            SvConnectManager.Instance.RequestSvPost<jBody, cPvpSpec>(
                true, 0, UrlApi.GetUrl(UrlApi.PvpSpec), (_, sent) => DataHandler.UpdatePvpSpec(sent), null, spec, bdatasave: false, blogin: true);
        }
    }
}
