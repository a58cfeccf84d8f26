namespace SpiltInk;

/// <summary>The mail list as it was last fetched.</summary>
public static partial class DataHandler
{
    public static void LoadMail(dMail[]? mails, bool bserver)
    {
        Mails = mails ?? [];
        MailCount = Mails.Length;
        News.Tell(Topic.Mails);
        MailIds.Clear();
        for (var i = 0; i < Mails.Length; i++)
        {
            MailIds.TryAdd(Mails[i].id, i);
        }

        if (bserver)
        {
            MailRefreshTime = TimeUtils.DT_Now.AddMinutes(5);
        }
    }

    /// <summary>Takes the number of mails that the server reports; another one than held makes the list due for fetching.</summary>
    public static void SetMailCount(int icnt)
    {
        MailCount = icnt;
        News.Tell(Topic.Mails);
        if (icnt != Mails.Length)
        {
            MailRefreshTime = TimeUtils.DT_Now;
        }
    }

    public static dMail[] GetMails() => Mails;

    public static int GetMailIndex(string key) => MailIds.GetValueOrDefault(key, -1);

    public static dMail? GetMailByIndex(int index) => Mails.At(index);

    public static dMail? GetMail(string key) => Mails.At(GetMailIndex(key));

    /// <summary>True when the mail is held and carries goods.</summary>
    public static bool ReceiveMailItem(string key) =>
        GetMail(key) is { rewardType: not (eGoods.None or eGoods.Empty) };
}
