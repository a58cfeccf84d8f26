namespace SpiltInk;

/// <summary>The mailbox: it shows what waits for the player, and lets him open one letter or all.</summary>
public class MailManager : Singleton<MailManager>
{
    [Scene] readonly RecycleMailListViewController list = null!;
    [Scene] readonly SceneObject goBadgeMail = null!;
    [Scene] readonly SceneObject goEmpty = null!;
    [Scene] readonly Text txtUnreadCnt = null!;
    [Scene] readonly Button btnGetAll = null!;

    bool isAsking;

    public void Init() => SetBadge();

    /// <summary>Opens the mailbox; the way back leads to the screen from which the player came.</summary>
    public void OpenMail() => MainUIManager.Instance.OpenMail();

    /// <summary>Fetches the letters when they may have changed since the last time.</summary>
    public void LookIntoBox()
    {
        list.Init();
        if (isAsking)
        {
            return;
        }
        if (DataHandler.MailRefreshTime <= TimeUtils.DT_Now)
        {
            isAsking = true;
            SvConnectManager.Instance.RequestSvGet<pMailRefreshReturn>(
                true, 0, UrlApi.GetUrl(UrlApi.MailRefresh), ActionMailRefresh, _ => isAsking = false, bdatasave: false, blogin: true);
        }
        else
        {
            RemoveLimitOverMail();
        }
    }

    public void RefreshCurMailList()
    {
        var count = DataHandler.GetMails().Length;
        txtUnreadCnt.Value = FormatString.Text("mail_count", count);
        goEmpty.SetActive(count == 0 && DataHandler.MailCount == 0 && !isAsking);
        btnGetAll.Interactable = DataHandler.MailCount > 0;
        list.Reload();
    }

    public void SetBadge() => goBadgeMail.SetActive(DataHandler.MailCount > 0);

    /// <summary>Another letter is on its way: the next look into the box fetches it.</summary>
    public void AddMailCount() => DataHandler.SetMailCount(DataHandler.MailCount + 1);

    public void GetMailItem(string key)
    {
        if (DataHandler.GetMail(key) is { } mail && !IsOver(mail))
        {
            Claim(key, [mail]);
        }
        else
        {
            RemoveLimitOverMail();
        }
    }

    /// <summary>Opens all letters that bring something.</summary>
    public void BtnGetAll()
    {
        var mails = Array.FindAll(DataHandler.GetMails(), mail => !IsOver(mail) && DataHandler.ReceiveMailItem(mail.id));
        if (mails.Length > 0)
        {
            Claim("", mails);
        }
        else
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_nomail"));
        }
    }

    static bool IsOver(dMail mail) => mail.expiredAt <= TimeUtils.DT_Now;

    static void RemoveLimitOverMail()
    {
        if (Array.Exists(DataHandler.GetMails(), IsOver))
        {
            DataHandler.LoadMail(Array.FindAll(DataHandler.GetMails(), static mail => !IsOver(mail)), false);
        }
    }

    /// <summary>Letters bring gold as it is, and more of it than other rewards can say.</summary>
    void Claim(string id, dMail[] mails)
    {
        if (!SvConnectManager.Instance.MayBegin() || isAsking)
        {
            return;
        }
        var gold = mails.ToLookup(static mail => mail.rewardType is eGoods.Gold or eGoods.GoldRate);
        var claim = new pMailGetData { id = id }.WithGoods(gold[false].Select(static mail => new dItemCount(mail.rewardType, mail.rewardValue)));
        claim.goldGet = gold[true].Aggregate(BigInteger.Zero, static (sum, mail) => sum + mail.rewardValue);
        isAsking = true;
        SvConnectManager.Instance.Send<pMailGetReturn, pMailGetData>(
            Errand.Ask, id.Length > 0 ? UrlApi.MailGet : UrlApi.MailGetAll, claim, ActionMailGet, (_, _) => isAsking = false);
    }

    void ActionMailRefresh(pMailRefreshReturn reply)
    {
        isAsking = false;
        if (reply.playMail != null)
        {
            DataHandler.LoadMail(reply.playMail, true);
            DataHandler.SetMailCount(reply.mailCount);
        }
    }

    void ActionMailGet(pMailGetReturn reply, pMailGetData claim)
    {
        isAsking = false;
        if (reply is not { playMail: { } mails, playCurrency: { } wallet })
        {
            return;
        }
        DataHandler.LoadMail(mails, true);
        DataHandler.SetMailCount(reply.mailCount);
        var goods = DataHandler.AddGoods(eGoodsGet.Mail, true, true, reply.result, claim, wallet, true);
        if (goods.Count > 0)
        {
            MainUIManager.Instance.OpenPopupGoodsGet(goods, LocalizationText.GetText("mail_get"));
        }
    }
}
