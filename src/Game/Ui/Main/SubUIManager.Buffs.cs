namespace SpiltInk;

/// <summary>Three buffs that run for some minutes, also while the game is closed.</summary>
public partial class SubUIManager
{
    [Scene] readonly Button btnMainBuff = null!;
    [Scene] readonly Overlay goPnBuff = null!;

    /// <summary>A running buff's icon on the main screen, and the time it has left.</summary>
    [Scene] readonly Dictionary<eEffectType, SceneObject> goMainBuff = [];
    [Scene] readonly Dictionary<eEffectType, Text> txtMainBuff = [];

    /// <summary>A buff's line in the panel.</summary>
    [Scene] readonly Dictionary<eEffectType, Text> txtBuff = [];
    [Scene] readonly Dictionary<eEffectType, Button> btnBuff = [];
    [Scene] readonly Dictionary<eEffectType, Text> txtBtnBuff = [];

    readonly AdBuff[] buffs =
    [
        new(eEffectType.AtkBuff, Global.SAVE_BuffAtk, "ad_buffef_01"),
        new(eEffectType.GoldBuff, Global.SAVE_BuffGold, "ad_buffef_02"),
        new(eEffectType.CriticalPower, Global.SAVE_BuffCrtPow, "ad_buffef_03"),
    ];

    /// <summary>Players who bought the package get their buffs without videos, one after another.</summary>
    static bool HasFreeBuffs => DataHandler.PlayData.ad || DataHandler.PlayData.adA;

    public void CheckBuffOpen()
    {
        var isOpen = DataHandler.IsReached(Opening.Buffs);
        btnMainBuff.Interactable = isOpen;
        btnMainBuff.Get<ContentLock>()?.Show(!isOpen);
    }

    public void OpenBuff() => goPnBuff.Open();

    public void CloseBuff() => goPnBuff.Close();

    public void BtnBuffAtkAds() => AskVideo(eGoodsGet.Buff, () => Start(buffs[0]));

    public void BtnBuffGoldAds() => AskVideo(eGoodsGet.Buff, () => Start(buffs[1]));

    public void BtnBuffCrtPowAds() => AskVideo(eGoodsGet.Buff, () => Start(buffs[2]));

    void RestoreBuffs()
    {
        foreach (var buff in buffs)
        {
            txtBuff[buff.Effect].Value = buff.Describe();
            buff.End = Storage.Saves.Get(buff.SaveKey, DateTime.MinValue);
            if (buff.End > TimeUtils.DT_Now)
            {
                ShowRunning(buff);
            }
            else if (!RenewFree(buff))
            {
                ShowOver(buff);
            }
        }
    }

    void CheckBuffs()
    {
        foreach (var buff in buffs)
        {
            if (!goMainBuff[buff.Effect].ActiveSelf)
            {
                continue;
            }
            if (buff.End > TimeUtils.DT_Now)
            {
                ShowTimeLeft(buff);
            }
            else if (!RenewFree(buff))
            {
                buff.End = DateTime.MinValue;
                Storage.Saves.Set(buff.SaveKey, buff.End);
                ShowOver(buff);
            }
        }
    }

    bool RenewFree(AdBuff buff)
    {
        if (HasFreeBuffs)
        {
            AdsMgr.Instance.AddRewardAdsCountOnly();
            Start(buff);
        }
        return HasFreeBuffs;
    }

    void Start(AdBuff buff)
    {
        buff.End = TimeUtils.DT_Now.AddMinutes(buff.Minutes);
        Storage.Saves.Set(buff.SaveKey, buff.End);
        ShowRunning(buff);
    }

    void ShowRunning(AdBuff buff)
    {
        goMainBuff[buff.Effect].SetActive(true);
        btnBuff[buff.Effect].Interactable = false;
        ShowTimeLeft(buff);
        BuffManager.Instance.SetAdsBuff(buff.Effect, buff.Value);
    }

    void ShowOver(AdBuff buff)
    {
        goMainBuff[buff.Effect].SetActive(false);
        btnBuff[buff.Effect].Interactable = true;
        txtBtnBuff[buff.Effect].Value = LocalizationText.GetText("all_ads");
        BuffManager.Instance.ResetAdsBuff(buff.Effect);
    }

    void ShowTimeLeft(AdBuff buff)
    {
        var left = FormatString.GetTimeStringSec(buff.End);
        txtMainBuff[buff.Effect].Value = left;
        txtBtnBuff[buff.Effect].Value = left;
    }

    sealed class AdBuff(eEffectType effect, string saveKey, string textKey)
    {
        public eEffectType Effect => effect;

        public string SaveKey => saveKey;

        public DateTime End { get; set; }

        public int Minutes => Rules.Minutes;

        public int Value => Rules.Value;

        (int Minutes, int Value) Rules => effect switch
        {
            eEffectType.AtkBuff => (DataHandler.Const.buffAtkMin, DataHandler.Const.buffAtkValue),
            eEffectType.GoldBuff => (DataHandler.Const.buffGoldMin, DataHandler.Const.buffGoldValue),
            _ => (DataHandler.Const.buffCrtPowMin, DataHandler.Const.buffCrtPowValue),
        };

        /// <summary>The attack is told as a factor, the others in percent.</summary>
        public string Describe() => effect == eEffectType.AtkBuff
            ? FormatString.Text(textKey, Minutes, Value / (float)dConst.RateMax)
            : FormatString.Text(textKey, Minutes, Value / dConst.RateDivideInt);
    }
}
