namespace SpiltInk;

/// <summary>The rivals among whom the player chooses, and new ones.</summary>
public partial class PvpManager
{
    const float RestSeconds = 5;

    [Scene] readonly PvpMatchItem[] arMatchItem = [];
    [Scene] readonly Image imgMatchMyChar = null!;
    [Scene] readonly Image imgMatchMyGrade = null!;
    [Scene] readonly Text txtMatchMyName = null!;
    [Scene] readonly Text txtMatchMyRank = null!;
    [Scene] readonly Text txtMatchMyPoint = null!;
    [Scene] readonly Text txtMatchMyPower = null!;
    [Scene] readonly Text txtMatchBattleTicket = null!;
    [Scene] readonly Text txtMatchDia = null!;
    [Scene] readonly Button btnMatchRefresh = null!;
    [Scene] readonly SceneObject goMatchRefreshPrice = null!;
    [Scene] readonly Text txtMatchRefreshPrice = null!;

    readonly LoadedPicture matchLook = new();

    /// <summary>New rivals are on their way, or have just come.</summary>
    bool isResting;

    /// <summary>Whether the season's rivals can be shown now.</summary>
    bool HasRivals => bInitMain && !bLoadingMain && IsRunning && DataHandler.PvpMatches?.pvpId == DataHandler.PvpSys?.id;

    public void MainStart()
    {
        if (HasRivals)
        {
            goPnMatch.Open();
            return;
        }
        MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_noseason"));
        ShowTime();
    }

    public void CloseMatch()
    {
        if (goPnMatch.Close())
        {
            CheckMain(false);
        }
    }

    /// <summary>With this he fights: who keeps up with the player does so while the list is held, too.</summary>
    public static BigInteger PowerOf(dPvpMatch rival) =>
        rival.strength > 0 ? BuffManager.Instance.GetBattlePower() * rival.strength / 100 : rival.battlePower;

    /// <summary>Shows all rivals, and what a duel costs now.</summary>
    public void SetMatchList()
    {
        var (point, rank, tier) = MyPlace();
        matchLook.Load(DataHandler.GetCostumePath(DataHandler.PlayData.costumeView) is { } path ? $"CoustumeItemIcon[{path}]" : null, imgMatchMyChar);
        imgMatchMyGrade.Sprite = Global.GetTierImage(tier.path);
        txtMatchMyName.Value = DataHandler.PlayData.playerName;
        txtMatchMyRank.Value = rank;
        txtMatchMyPoint.Value = point;
        txtMatchMyPower.Value = Global.BigIntString1(BuffManager.Instance.GetBattlePower());
        txtMatchBattleTicket.Value = FormatString.Fill("{0:#,0}", DataHandler.BattleTicket);
        txtMatchDia.Value = FormatString.Fill("{0:#,0}", DataHandler.Dia);
        var matches = DataHandler.PvpMatches?.matches ?? [];
        for (var i = 0; i < arMatchItem.Length; i++)
        {
            arMatchItem[i].Object.SetActive(i < matches.Length);
            if (i < matches.Length)
            {
                arMatchItem[i].SetInfo(i, matches[i]);
                arMatchItem[i].SetJoin(matches[i].battleResult);
            }
        }
        SetMatchRefreshBtn();
    }

    /// <summary>Free for a few times a day, then for diamonds.</summary>
    public void MatchRefresh()
    {
        if (isResting || !SvConnectManager.Instance.MayBegin())
        {
            return;
        }
        if (DataHandler.PvpMatches is { refreshFree: > 0 })
        {
            RequestRivals(Errand.Ask, UrlApi.PvpMatchRefreshFree);
            return;
        }
        MainUIManager.Instance.OpenPopup2Button(
            FormatString.Text("pvp_refresh", DataHandler.PvpSys!.matchPrice), ActionMatchRefreshPaid, null);
    }

    public void ActionMatchRefreshPaid() => RequestRivals(Errand.Ask, UrlApi.PvpMatchRefreshPaid);

    /// <summary>Whoever has fought all of them gets new ones.</summary>
    void CheckMatchRefresh(bool isAwaited)
    {
        if (DataHandler.PvpMatches is { matches.Length: > 0 } list && !Array.Exists(list.matches, match => match.battleResult == eBattleResult.None))
        {
            RequestRivals(Errand.Tell, UrlApi.PvpMatchRefreshBattle, isAwaited);
        }
    }

    void RequestRivals(Errand errand, string path, bool isAwaited = true)
    {
        isResting = true;
        SetMatchRefreshBtn();
        SvConnectManager.Instance.Send<pPvpMatchListReturn>(errand, path, ActionMatchRefresh, _ => Rest(), Rest, isAwaited);
    }

    void ActionMatchRefresh(pPvpMatchListReturn reply)
    {
        if (reply.playPvpMatch is { matches: not null })
        {
            DataHandler.UpdatePvpMatch(reply.playPvpMatch);
            TakeWallet(reply.playCurrency);
        }
        Rest();
    }

    void Rest()
    {
        CallIn(RestSeconds, EndRest);
        if (IsOpenPvpMatch())
        {
            SetMatchList();
        }
    }

    void EndRest()
    {
        isResting = false;
        SetMatchRefreshBtn();
    }

    void SetMatchRefreshBtn()
    {
        var (free, price) = (DataHandler.PvpMatches?.refreshFree ?? 0, DataHandler.PvpSys?.matchPrice ?? 0);
        goMatchRefreshPrice.SetActive(free < 1);
        txtMatchRefreshPrice.Value = free < 1 ? FormatString.Fill("{0:#,0}", price) : FormatString.Text("all_freecnt", free);
        btnMatchRefresh.Interactable = !isResting && (free > 0 || DataHandler.Dia >= price);
    }
}
