namespace SpiltInk.Server;

/// <summary>The mailbox: what waits in it, and the opening of one mail or of all that bring something.</summary>
internal static class MailPaths
{
    public static void Add(GameApi api)
    {
        api.Read(UrlApi.MailRefresh, Show);
        api.Once<pMailGetData, pMailGetReturn>(UrlApi.MailGet, Open, AddMails);
        api.Once<pMailGetData, pMailGetReturn>(UrlApi.MailGetAll, OpenAll, AddMails);
    }

    /// <summary>Expired letters stay in the database: the clock that calls them so may be wrong.</summary>
    static pMailRefreshReturn Show(PlayerCall call)
    {
        var waiting = Waiting(call);
        return new pMailRefreshReturn { playMail = waiting, mailCount = waiting.Length };
    }

    /// <summary>A mail that was opened before brings nothing more.</summary>
    static pMailGetReturn Open(PlayerCall call, pMailGetData body)
    {
        var mail = Mails.Of(call.Work, call.Player.Id).Find(mail => mail.id == body.id);
        Refusal.Unless(mail != null || Mails.IsGone(call.Work, body.id), "no such mail");
        Refusal.Unless(mail == null || IsWaiting(call, mail), eErrorCode.EMPTY_DATA, "the mail has expired");
        return mail == null ? new pMailGetReturn { result = [] } : Open(call, body, [mail]);
    }

    /// <summary>Gold that came after the game's last look into the box isn't in its count, and stays until the next one.</summary>
    static pMailGetReturn OpenAll(PlayerCall call, pMailGetData body)
    {
        var mails = Waiting(call).Where(static mail => mail.rewardType is not (eGoods.None or eGoods.Empty)).ToList();
        var uncounted = mails.Where(IsGold).Aggregate(BigInteger.Zero, static (sum, mail) => sum + mail.rewardValue) - body.goldGet;
        while (uncounted > 0 && mails.Find(IsGold) is { } latest)
        {
            uncounted -= latest.rewardValue;
            mails.Remove(latest);
        }

        return Open(call, body, [.. mails]);
    }

    static bool IsGold(dMail mail) => mail.rewardType is eGoods.Gold or eGoods.GoldRate;

    /// <summary>Gold comes with the game's own count, and may be more than other rewards can say.</summary>
    static pMailGetReturn Open(PlayerCall call, pMailGetData body, dMail[] mails)
    {
        Goods.TakeGain(call, body.befGold, body.aftGold);
        Array.ForEach(mails, mail => Mails.Remove(call.Work, mail));
        var rewards = mails.Where(static mail => !IsGold(mail));
        return new pMailGetReturn { result = Rewards.Give(call, rewards.Select(static mail => new dItemCount(mail.rewardType, mail.rewardValue))) };
    }

    static void AddMails(PlayerCall call, pMailGetData body, pMailGetReturn reply)
    {
        reply.playMail = Waiting(call);
        reply.mailCount = reply.playMail.Length;
    }

    static dMail[] Waiting(PlayerCall call) => [.. Mails.Of(call.Work, call.Player.Id).Where(mail => IsWaiting(call, mail))];

    static bool IsWaiting(PlayerCall call, dMail mail) => mail.expiredAt > call.Now;
}
