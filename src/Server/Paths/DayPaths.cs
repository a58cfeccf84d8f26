namespace SpiltInk.Server;

/// <summary>The day change: attendance, its reward, and everything that begins anew.</summary>
internal static class DayPaths
{
    /// <summary>How often the day's first answer is given again to a game that didn't get it.</summary>
    private const int Repeats = 3;

    /// <summary>The game's clock may run ahead: so long before midnight its request is for the next day.</summary>
    private static readonly TimeSpan Early = TimeSpan.FromSeconds(60);

    public static void Add(GameApi api) => api.Get(UrlApi.Attend, Refresh);

    private static pAttendReturn Refresh(PlayerCall call)
    {
        var player = call.Player;
        var last = player.playAttend.lastAttend;
        var midnight = GameDay.NextAfter(call.Now);
        var isEarly = GameDay.Of(last) == GameDay.Of(call.Now) && midnight - call.Now <= Early;
        var attendAt = isEarly ? midnight : call.Now;
        if (GameDay.Of(last) < GameDay.Of(attendAt))
        {
            call.Session.RefreshRepeats = Repeats;
            var isNewWeek = last != default && GameDay.IsNewWeek(last, attendAt);
            BeginDay(call, attendAt, isNewWeek);
            return Reply(call, isNewDay: true, isNewWeek);
        }

        var isRepeated = call.Session.RefreshRepeats-- > 0;
        return Reply(call, isRepeated, isRepeated && player.resets.weekly == player.resets.daily);
    }

    private static void BeginDay(PlayerCall call, DateTime attendAt, bool isNewWeek)
    {
        var player = call.Player;
        GameDay.BeginDay(player, call.Tables, call.Now);
        if (isNewWeek)
        {
            GameDay.BeginWeek(player, call.Now);
        }

        AttendRules.AddDay(player.playAttend, attendAt);
        var reward = call.Tables.System.sysAttend![player.playAttend.day - 1];
        if (Purse.Has(reward.rewardType))
        {
            Goods.Grant(call.Wallet, reward.rewardType, (long)reward.rewardValue);
        }
        else
        {
            call.Send(new Letter("mail_header_attend", "mail_title_attend", (int)reward.rewardType, reward.rewardValue));
        }
    }

    private static pAttendReturn Reply(PlayerCall call, bool isNewDay, bool isNewWeek)
    {
        var player = call.Player;
        return new pAttendReturn
        {
            playRecordDaily = isNewDay,
            playRecordWeekly = isNewWeek,
            playCurrency = player.playCurrency,
            playAd = player.playAd,
            playDgPisa = player.playDgPisa,
            playDgGold = player.playDgGold,
            playDgDia = player.playDgDia,
            playDgGear = player.playDgGear,
            playDgSoulStone = player.playDgSoulStone,
            playDgProtein = player.playDgProtein,
            playDgRelic = player.playDgRelic,
            playRaid = player.playRaid,
            sysEvent = call.Tables.System.sysEvent,
        };
    }
}
