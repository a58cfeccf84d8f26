namespace SpiltInk;

/// <summary>The passes: ladders of levels, each with a reward for everybody and one for those who bought the pass.</summary>
public partial class PassManager : Singleton<PassManager>
{
    [Scene] readonly Overlay goPnReward = null!;
    [Scene] readonly SceneObject goBadge = null!;
    [Scene] readonly Dictionary<ePassType, SceneObject> goTabs = [];
    [Scene] readonly Dictionary<ePassType, SceneObject> goBadges = [];
    [Scene] readonly SceneObject goPass = null!;
    [Scene] readonly PassLadder ladder = null!;
    [Scene] readonly Image imgRewardCond = null!;
    [Scene] readonly Text txtRewardCond = null!;
    [Scene] readonly Text txtRewardInfo = null!;
    [Scene] readonly Slider sldRewardRate = null!;
    [Scene] readonly Text txtRewardRate = null!;
    [Scene] readonly Button btnRewardGet = null!;
    [Scene] readonly SceneObject goRewardPaidBuy = null!;
    [Scene] readonly SceneObject goRewardPaidBuyed = null!;
    [Scene] readonly Text txtRewardPrice = null!;
    [Scene] readonly Text txtRewardLimit = null!;

    ePassType curPassType = ePassType.Monster;

    dPass? Pass => DataHandler.GetPass((int)curPassType);

    public void Init()
    {
        SetBadge();
        CallIn(FirstRefresh, PassRefreshSimple);
    }

    public void OpenReward() => goPnReward.Open();

    public bool IsPassOpen() => goPnReward.IsOpen;

    /// <summary>The window is there.</summary>
    public void ShowPass()
    {
        ShowTab(curPassType);
        CheckList(false, false);
    }

    /// <summary>A click on the tab in view leaves the ladder where it is.</summary>
    public void TabPassType(ePassType passtype)
    {
        if (passtype != curPassType)
        {
            ShowTab(passtype);
        }
        CheckList(false, false);
    }

    /// <summary>Shows how far the player is. What no server has told yet stays empty.</summary>
    public void SetPass()
    {
        goPass.SetActive(Pass != null);
        SetPassPaid();
        SetBadge();
        if (Pass is not { } pass)
        {
            return;
        }
        var count = DataHandler.GetPassCount(pass);
        var next = pass.rewards.FirstOrDefault(row => row.condValue > count) ?? pass.rewards[^1];
        imgRewardCond.Sprite = Assets.Sprite(PictureNames.Condition(pass.condType));
        txtRewardCond.Value = LocalizationText.GetText(CondText(pass.condType));
        txtRewardInfo.Value = LocalizationText.GetText(pass.passType == PassRules.WholeRun ? "pass_info_total" : "pass_info_daily");
        txtRewardRate.Value = $"{CountText(pass, count)} / {CountText(pass, next.condValue)}";
        sldRewardRate.Value = count >= next.condValue ? 1 : (float)((double)count / (double)next.condValue);
        btnRewardGet.Interactable = Waiting(pass).Any();
        ladder.Refresh();
    }

    /// <summary>Offers the paid rewards, or tells how long they last.</summary>
    public void SetPassPaid()
    {
        var play = DataHandler.GetPassPlay((int)curPassType);
        var isBought = play is { isPaidPass: true } && play.endAt > TimeUtils.DT_Now;
        goRewardPaidBuy.SetActive(Pass != null && !isBought);
        goRewardPaidBuyed.SetActive(isBought);
        txtRewardPrice.Value = PriceText(DataHandler.GetShop((int)curPassType));
        txtRewardLimit.Value = isBought && Pass is { passType: not PassRules.WholeRun } ? FormatString.GetTimeStringLeft(play!.endAt) : "";
    }

    public void BtnBuyPass()
    {
        if (Pass != null)
        {
            ShopManager.Instance.BuyShopItem(eShopType.Pass, (int)curPassType);
        }
    }

    /// <summary>Each dot tells of rewards that wait.</summary>
    public void SetBadge()
    {
        foreach (var (type, badge) in goBadges)
        {
            badge.SetActive(DataHandler.GetPass((int)type) is { } pass && Waiting(pass).Any());
        }
        goBadge.SetActive(goBadges.Values.Any(static badge => badge.ActiveSelf));
    }

    /// <summary>A count of the pass; gold grows beyond what can be written out.</summary>
    public static string CountText(dPass pass, BigInteger count) =>
        pass.condType == eCondition.StageGold ? Global.BigIntString1(count) : FormatString.Fill("{0:#,0}", count);

    /// <summary>Beside the price stand the days after which a pass ends.</summary>
    static string PriceText(dShop? row) =>
        row == null ? ""
        : row.limitCond == eLimitCond.Times ? DataHandler.GetShopPriceCash(row.id)
        : $"{DataHandler.GetShopPriceCash(row.id)} · {FormatString.Text("all_daycount", row.limitValue)}";

    static string CondText(eCondition condition) => condition switch
    {
        eCondition.StageGold => "pass_cond_gold",
        eCondition.MonsterKill => "pass_cond_monster",
        eCondition.DgSucc => "pass_cond_dungeon",
        eCondition.PveWin => "pass_cond_pve",
        _ => "pass_cond_pvp",
    };

    static IEnumerable<(int Index, bool IsPaid)> Waiting(dPass pass) =>
        PassRules.Waiting(pass, DataHandler.GetPassPlay(pass.id), DataHandler.GetPassCount(pass));

    /// <summary>The ladder begins at the first reward that waits, else at the next one to be reached.</summary>
    void ShowTab(ePassType type)
    {
        curPassType = type;
        goTabs.ShowOnly(type);
        ladder.Show(Pass);
        SetPass();
        if (Pass is { } pass)
        {
            var count = DataHandler.GetPassCount(pass);
            ladder.JumpTo(Waiting(pass).Select(static reward => reward.Index).FirstOrDefault(Array.FindIndex(pass.rewards, row => row.condValue > count)));
        }
    }
}
