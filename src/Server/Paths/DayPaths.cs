namespace SpiltInk.Server;

/// <summary>The day change: attendance, its reward, and everything that begins anew.</summary>
internal static class DayPaths
{
    /// <summary>The game's clock may run ahead: so long before midnight its request is for the next day.</summary>
    static readonly TimeSpan Early = TimeSpan.FromSeconds(60);

    public static void Add(GameApi api) => api.Once<pAttendReturn>(UrlApi.Attend, Refresh, AddEvents);

    static pAttendReturn Refresh(PlayerCall call)
    {
        var (last, midnight) = (call.Player.playAttend.lastAttend, GameDay.NextAfter(call.Now));
        if (GameDay.Of(last) < GameDay.Of(call.Now) || last > midnight)
        {
            return BeginDay(call, call.Now);
        }

        return last < midnight && midnight - call.Now <= Early
            ? BeginDay(call, midnight)
            : new pAttendReturn();
    }

    /// <summary>A last day that lies ahead was counted by a wrong clock: nothing of its day or week is worth keeping.</summary>
    static pAttendReturn BeginDay(PlayerCall call, DateTime attendAt)
    {
        var (player, last) = (call.Player, call.Player.playAttend.lastAttend);
        var isNewWeek = last != default && (last > attendAt || GameDay.IsNewWeek(last, attendAt));
        GameDay.BeginDay(player, call.Tables, call.Now);
        if (isNewWeek)
        {
            GameDay.BeginWeek(player, call.Now);
        }

        AttendRules.AddDay(player.playAttend, attendAt);
        Pay(call, call.Tables.System.sysAttend![player.playAttend.day - 1]);
        return new pAttendReturn { playRecordDaily = true, playRecordWeekly = isNewWeek };
    }

    /// <summary>What no wallet holds comes by mail.</summary>
    static void Pay(PlayerCall call, dAttend reward)
    {
        if (Purse.Has(reward.rewardType))
        {
            Rewards.Give(call, reward.rewardType, reward.rewardValue);
        }
        else
        {
            call.Send(new Letter("mail_header_attend", "mail_title_attend", (int)reward.rewardType, reward.rewardValue));
        }
    }

    static void AddEvents(PlayerCall call, pAttendReturn reply) => reply.sysEvent = call.Tables.System.sysEvent;
}
