namespace SpiltInk;

/// <summary>Saves parties and buys the last two of them.</summary>
public partial class ComradeUIManager
{
    const int FirstToBuy = 4;
    const float MessageTime = 3;

    static int PriceOf(int order) => order == FirstToBuy ? DataHandler.Const.openPricePreset4 : DataHandler.Const.openPricePreset5;

    public void SaveComradeParty() => Save(static () => { });

    void Save(Action next)
    {
        if (IsBossThere)
        {
            Tell(FormatString.Text("msg_presetbossnow"));
            return;
        }
        CloseNameField();
        var isLate = false;
        SvConnectManager.Instance.Send<pComradePresetSaveReturn, pComradePresetSave>(
            Errand.Ask, UrlApi.ComradePresetSave, presetData, (reply, saved) => TakeSaved(reply, saved, isLate ? static () => { } : next), late: () => isLate = true);
    }

    void TakeSaved(pComradePresetSaveReturn reply, pComradePresetSave saved, Action next)
    {
        if (reply.playComradePreset is not { Length: > 0 } parties)
        {
            return;
        }
        TakeParties(parties);
        if (saved.order == DataHandler.PlayData.comradePresetOrder)
        {
            PutIntoBattle(MainParty, change: true);
        }
        DataHandler.AddPlayRecord(eCondition.ComradeSet, 1);
        Edit(PresetComradeUIIndex);
        Main.OpenPopup1Button(FormatString.Text("msg_saved"), time: MessageTime);
        next();
    }

    void OfferParty(int order) => Main.OpenPopup2Button(
        FormatString.Text("msg_presetbuy", FormatString.Fill("{0:#,0}", PriceOf(order))), () => Buy(order), null, FormatString.Text("all_buy"), FormatString.Text("all_cancel"), igoods: 0);

    void Buy(int order)
    {
        if (DataHandler.Dia < PriceOf(order))
        {
            Main.OpenPopup1Button(FormatString.Text("msg_nogood"), time: MessageTime);
            return;
        }
        SvConnectManager.Instance.Send<cPlayGoods>(Errand.Ask, UrlApi.ComradePresetBuy, wallet => TakeBought(wallet, order));
    }

    void TakeBought(cPlayGoods wallet, int order)
    {
        DataHandler.SetDia(wallet.diaPaid, wallet.diaFree, wallet.diaPaidUsed, wallet.diaFreeUsed);
        DataHandler.ComradePresetPlay[order - 1].isEnabled = true;
        TakeParties(DataHandler.ComradePresetPlay);
        ShowParties();
        Tell(FormatString.Text("all_buyed"));
    }

    static void TakeParties(pComradePresetPlay[] parties)
    {
        DataHandler.LoadComradePresetPlay(parties);
        DataHandler.LoadComradePresetPlaySub();
        News.Tell(Topic.Companions);
    }
}
