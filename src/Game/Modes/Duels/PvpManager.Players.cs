using System.Collections;

namespace SpiltInk;

/// <summary>Other players: their cards, and applause for the first three of the season.</summary>
public partial class PvpManager
{
    [Scene] readonly Overlay goPnInfo = null!;
    [Scene] readonly Text txtInfoName = null!;
    [Scene] readonly FighterCard infoCard = null!;
    [Scene] readonly Text txtInfoTier = null!;
    [Scene] readonly Text txtInfoRank = null!;
    [Scene] readonly Text txtInfoWin = null!;
    [Scene] readonly Text txtInfoLose = null!;

    [Scene] readonly Overlay goPnPraise = null!;
    [Scene] readonly FighterCard[] praiseCards = [];
    [Scene] readonly SceneObject[] goPraiseFree = [];
    [Scene] readonly Button[] arBtnPraise = [];
    [Scene] readonly Text[] arTxtPraisePrice = [];

    Routine? dressing;

    public void ShowRankInfo(int index)
    {
        if (DataHandler.GetRankByIndex(eRankType.PVP, index) is { } row)
        {
            OpenRankInfo(row.rank, row.playerName, row.tier, row.point, row.battlePower, row.winCount, row.loseCount, row.weaponView, row.costumeView);
        }
    }

    public void ShowMatchInfo(int index)
    {
        if (DataHandler.PvpMatches?.matches.At(index) is { } rival)
        {
            OpenRankInfo(rival.rank, rival.playerName, rival.tier, rival.point, PowerOf(rival), rival.winCount, rival.loseCount, rival.weaponView, rival.costumeView);
        }
    }

    public void OpenRankInfo(int irank, string strname, int itier, int ipoint, BigInteger battlepower, int iwin, int ilose, int iweapon, int icostume)
    {
        goPnInfo.Open();
        txtInfoName.Value = strname;
        infoCard.Dress(icostume, iweapon, IdPreset.None);
        infoCard.Write(strname, battlepower, FormatString.Text("all_formatrp", ipoint), itier);
        txtInfoTier.Value = LocalizationText.GetText(DataHandler.GetPvpTier(itier).name);
        txtInfoRank.Value = irank < 1 ? "-" : FormatString.Text("all_formatrank", irank);
        txtInfoWin.Value = FormatString.Text("all_formatwin", iwin);
        txtInfoLose.Value = FormatString.Text("all_formatlose", ilose);
    }

    public void CloseRankInfo() => infoCard.Undress();

    public void OpenPraise()
    {
        if (goPnPraise.Open())
        {
            dressing = StartRoutine(SetPraise());
        }
    }

    public void ClosePraise()
    {
        StopRoutine(dressing);
        Array.ForEach(praiseCards, static card => card.Undress());
    }

    public void BtnPraise(int index)
    {
        if (MayPraise(index) && SvConnectManager.Instance.MayBegin())
        {
            SvConnectManager.Instance.Send<pPvpPraiseReturn>(Errand.Ask, FormatString.Fill(UrlApi.PvpPraise, index + 1), reply => ActionPraise(reply, index));
        }
    }

    static bool MayPraise(int index) => DataHandler.PvpRecord?.praiseStatus?.ElementAtOrDefault(index) == true;

    void ActionPraise(pPvpPraiseReturn reply, int index)
    {
        if (reply.playCurrency == null || DataHandler.PvpRecord?.praiseStatus is not { } praises || DataHandler.PvpSys is not { } season)
        {
            return;
        }
        praises[index] = arBtnPraise[index].Interactable = false;
        TakeWallet(reply.playCurrency);
        MainUIManager.Instance.OpenPopupGoodsGet([new cGoods(eGoods.Dia, season.rewardPraise[index])], LocalizationText.GetText("pvp_praise"), actionyes: () =>
        {
            if (DataHandler.GetRankByIndex(eRankType.PVP, index)?.playerName == DataHandler.PlayData.playerName)
            {
                MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText($"msg_praiseself{Time.Random.Next(2)}"));
            }
        });
    }

    /// <summary>Dresses one hero a frame, while nobody can press anything.</summary>
    IEnumerator SetPraise()
    {
        var rows = DataHandler.GetRanks(eRankType.PVP);
        for (var i = 0; i < praiseCards.Length; i++)
        {
            var isTaken = i < rows.Length;
            praiseCards[i].Object.SetActive(isTaken);
            goPraiseFree[i].SetActive(!isTaken);
            arBtnPraise[i].Interactable = isTaken && MayPraise(i);
            arTxtPraisePrice[i].Value = FormatString.Fill("+{0:#,0}", DataHandler.PvpSys?.rewardPraise.ElementAtOrDefault(i) ?? 0);
        }
        CoverCamera.CoverHold();
        try
        {
            for (var i = 0; i < praiseCards.Length && i < rows.Length; i++)
            {
                praiseCards[i].Write(rows[i].playerName, rows[i].battlePower, FormatString.Text("all_formatrp", rows[i].point), rows[i].tier);
                praiseCards[i].Dress(rows[i].costumeView, rows[i].weaponView, IdPreset.None);
                yield return null;
            }
        }
        finally
        {
            CoverCamera.CoverRelease();
        }
    }
}
