namespace SpiltInk;

/// <summary>The free draws of the draws' screen: each kind has a few, with a wait after each.</summary>
public partial class SubUIManager
{
    /// <summary>By kind: weapons, costumes, companions, relics.</summary>
    [Scene] readonly Button[] btnGachaAds = [];
    [Scene] readonly Text[] txtGachaAds = [];
    [Scene] readonly Text[] txtGachaAdsCount = [];

    static readonly FreeDraw[] Draws =
    [
        new(11, ad => ad.gachaAdsWeapon, ad => ref ad.gachaAdsWeaponTime, rules => (rules.gachaAdsWeapon, rules.gachaAreaWeapon, rules.gachaStageWeapon)),
        new(11, ad => ad.gachaAdsCostume, ad => ref ad.gachaAdsCostumeTime, rules => (rules.gachaAdsCostume, rules.gachaAreaCostume, rules.gachaStageCostume)),
        new(1, ad => ad.gachaAdsComrade, ad => ref ad.gachaAdsComradeTime, rules => (rules.gachaAdsComrade, rules.gachaAreaComrade, rules.gachaStageComrade)),
        new(1, ad => ad.gachaAdsRelic, ad => ref ad.gachaAdsRelicTime, rules => (rules.gachaAdsRelic, rules.gachaAreaRelic, rules.gachaStageRelic)),
    ];

    delegate ref DateTime EndOfWait(cPlayAd ad);

    public void SetGachaBtn()
    {
        if (MainUIManager.Present?.IsGachaOpen() != true)
        {
            return;
        }
        for (var kind = 0; kind < btnGachaAds.Length; kind++)
        {
            var (used, limit) = (Draws[kind].Used(DataHandler.PlayAd), Draws[kind].Rules(DataHandler.Const).Limit);
            var isWaiting = Draws[kind].Wait(DataHandler.PlayAd) > TimeUtils.DT_Now;
            ShowDraw(kind, DataHandler.IsOpenGacha(kind) && used < limit && !isWaiting, used < limit && isWaiting);
            txtGachaAdsCount[kind].Value = FormatString.Text("all_countxy", used, limit);
            txtGachaAdsCount[kind].Color = used < limit ? Color.White : Color.Red;
        }
    }

    public void BtnGachaWeaponAds() => AskDraw(0, static gacha => gacha.GachaWeaponAds());

    public void BtnGachaCostumeAds() => AskDraw(1, static gacha => gacha.GachaCostumeAds());

    public void BtnGachaComradeAds() => AskDraw(2, static gacha => gacha.GachaComradeAds());

    public void BtnGachaRelicAds() => AskDraw(3, static gacha => gacha.GachaRelicAds());

    void AskDraw(int kind, Action<GachaUIManager> draw)
    {
        if (iLoading > 0)
        {
            return;
        }
        if (DataHandler.IsOpenGacha(kind))
        {
            AskVideo(eGoodsGet.Gacha, () => draw(GachaUIManager.Instance));
            return;
        }
        var (_, area, stage) = Draws[kind].Rules(DataHandler.Const);
        MainUIManager.Instance.OpenPopup1Button(stage >= 1
            ? FormatString.Text("msg_notopencon_03", area, stage)
            : FormatString.Text("msg_notopencon_02", area));
    }

    void CheckGachaTimes()
    {
        if (MainUIManager.Present?.IsGachaOpen() != true)
        {
            return;
        }
        for (var kind = 0; kind < btnGachaAds.Length; kind++)
        {
            if (btnGachaAds[kind].Interactable)
            {
                continue;
            }
            ref var wait = ref Draws[kind].Wait(DataHandler.PlayAd);
            var isUsedUp = Draws[kind].Used(DataHandler.PlayAd) >= Draws[kind].Rules(DataHandler.Const).Limit;
            var isOver = isUsedUp || wait <= TimeUtils.DT_Now;
            if (isOver)
            {
                wait = DateTime.MinValue;
            }
            ShowDraw(kind, isOver && !isUsedUp && DataHandler.IsOpenGacha(kind), !isOver);
        }
    }

    /// <summary>The button tells the time to wait, else what it draws.</summary>
    void ShowDraw(int kind, bool isReady, bool isWaiting)
    {
        btnGachaAds[kind].Interactable = isReady;
        btnGachaAds[kind].Get<ContentLock>()?.Show(!DataHandler.IsOpenGacha(kind));
        txtGachaAds[kind].Value = isWaiting
            ? FormatString.GetTimeStringSec(Draws[kind].Wait(DataHandler.PlayAd))
            : FormatString.Text("gacha_much", Draws[kind].Count);
    }

    sealed record FreeDraw(int Count, Func<cPlayAd, int> Used, EndOfWait Wait, Func<dConst, (int Limit, int Area, int Stage)> Rules);
}
