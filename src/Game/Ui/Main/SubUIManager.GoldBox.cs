namespace SpiltInk;

/// <summary>The gold box that a beaten monster may leave: some gold at once, or more after a video.</summary>
public partial class SubUIManager
{
    [Scene] readonly SceneObject goMainGoldBox = null!;
    [Scene] readonly Text txtMainGoldBox = null!;
    [Scene] readonly Overlay goPnGoldBox = null!;
    [Scene] readonly Text txtGoldBoxValue = null!;
    [Scene] readonly Text txtGoldBoxRew = null!;
    [Scene] readonly Text txtGoldBoxTime = null!;

    /// <summary>What the box holds before its factors.</summary>
    BigInteger biGoldBox;
    DateTime dtGoldBox;

    /// <summary>A monster of the stage road has died: a gold box may be offered.</summary>
    public void CheckGoldBox()
    {
        var level = DataHandler.GoldDgPlay.clearDiff;
        if (goMainGoldBox.ActiveSelf || level < 1 || Time.Random.Next(dConst.RateMax) >= DataHandler.Const.goldBoxRate)
        {
            return;
        }
        dtGoldBox = TimeUtils.DT_Now.AddMinutes(DataHandler.Const.goldBoxTime);
        biGoldBox = DataHandler.GetBestStageGoldIncludeBuff(false, DataHandler.GetGoldDgDiff(level)?.rewardScale ?? 1);
        if (DataHandler.GetOpenEventValue(eEventType.GoldDgReward) is var factor and > 0)
        {
            biGoldBox = EventRules.Times(biGoldBox, factor);
        }
        goMainGoldBox.SetActive(true);
        ShowBoxTime();
        txtGoldBoxRew.Value = Global.BigIntString1(Payout(DataHandler.Const.goldBoxReward));
    }

    public void OpenGoldBox() => goPnGoldBox.Open();

    public void CloseGoldBox()
    {
        if (goPnGoldBox.IsOpen)
        {
            goPnGoldBox.Close();
        }
    }

    public void BtnGoldBox()
    {
        if (iLoading == 0 && dtGoldBox > TimeUtils.DT_Now)
        {
            Collect(DataHandler.Const.goldBoxReward);
        }
    }

    public void BtnGoldBoxAds()
    {
        if (dtGoldBox > TimeUtils.DT_Now)
        {
            AskVideo(eGoodsGet.GoldBox, () => Collect(DataHandler.Const.goldBoxRewardAds));
        }
    }

    /// <summary>What the box pays with one of its factors.</summary>
    public BigInteger Payout(int factor) => biGoldBox * factor / dConst.RateMax;

    void CheckGoldBoxTime()
    {
        if (!goMainGoldBox.ActiveSelf)
        {
            return;
        }
        if (dtGoldBox <= TimeUtils.DT_Now)
        {
            HideBox();
        }
        else
        {
            ShowBoxTime();
        }
    }

    void Collect(int factor)
    {
        var gold = Payout(factor);
        DataHandler.AddGold(eGoodsGet.GoldBox, gold);
        HideBox();
        biGoldBox = 0;
        MainUIManager.Instance.OpenPopupGoodsGet([new cGoods(eGoods.Gold, gold)], LocalizationText.GetText("all_rewardget"));
    }

    void HideBox()
    {
        dtGoldBox = DateTime.MinValue;
        goMainGoldBox.SetActive(false);
        CloseGoldBox();
    }

    void ShowBoxTime()
    {
        var left = FormatString.GetTimeStringSec(dtGoldBox);
        txtMainGoldBox.Value = left;
        txtGoldBoxTime.Value = left;
    }
}
