namespace SpiltInk;

/// <summary>A letter in the mailbox: who sent it, what it says and brings, and how long it waits.</summary>
public class MailUIItem : ListCell
{
    [Scene] readonly Text txtHeader = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtLimit = null!;
    [Scene] readonly GoodsSimpleItem goodsItem = null!;
    [Scene] readonly Button btnGet = null!;

    /// <summary>The letter's id.</summary>
    public string Key { get; private set; } = "-1";

    public void SetData(dMail mail)
    {
        Key = mail.id;
        txtHeader.Value = LocalizationText.GetText(mail.header);
        txtTitle.Value = LocalizationText.GetText(mail.title);
        txtLimit.Value = FormatString.LeftTimeDH2Line(mail.expiredAt);
        goodsItem.SetGoods(mail.rewardType == eGoods.Empty ? eGoods.None : mail.rewardType, mail.rewardValue);
    }

    public void BtnGet()
    {
        MainUIManager.Present?.PointerClickButtonVer_2(btnGet.Object);
        MailManager.Instance.GetMailItem(Key);
    }
}
