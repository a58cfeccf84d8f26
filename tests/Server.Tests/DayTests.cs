using XemDataFormat;

namespace Server.Tests;

public class DayTests
{
    /// <summary>The game's Saturday ends at 15:00 UTC.</summary>
    static readonly DateTime SaturdayNight = new(2024, 5, 18, 14, 58, 0, DateTimeKind.Utc);

    [Fact]
    public async Task EachGameDayPaysOnceAndBeginsAnew()
    {
        await using var server = new TestServer { Now = SaturdayNight };
        var player = await server.LogIn();
        Assert.Equal((true, false, 200L), await Refresh(player));
        await player.Post<pSaveReturn>(UrlApi.SaveData, await Counted(player, server.Now, kills: 7));

        server.Now = SaturdayNight.AddMinutes(2);
        Assert.Equal((true, true, 400L), await Refresh(player));
        Assert.Equal((false, false, 400L), await Refresh(player));

        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((0, 0, 7), (play.playRecordDaily!.killMonster, play.playRecordWeekly!.killMonster, play.playRecordTotal!.killMonster));
        Assert.Equal((2, server.Now), (play.playAttend!.day, play.playAttend.lastAttend));
    }

    [Fact]
    public async Task GameWhoseClockRunsAheadGetsTheNextDay()
    {
        await using var server = new TestServer { Now = SaturdayNight };
        var player = await server.LogIn();
        await Refresh(player);

        server.Now = SaturdayNight.AddSeconds(59);
        Assert.False((await Refresh(player)).isNewDay);
        server.Now = SaturdayNight.AddSeconds(61);
        Assert.Equal((true, true, 400L), await Refresh(player));
        server.Now = SaturdayNight.AddHours(1);
        Assert.Equal((false, false, 400L), await Refresh(player));
        Assert.Equal(SaturdayNight.AddMinutes(2), (await player.Get<dPlayData>(UrlApi.Play)).playAttend!.lastAttend);
    }

    /// <summary>Within the game the server goes by the player's own clock, which may have been wrong for a while.</summary>
    [Fact]
    public async Task DaysGoOnAfterAClockThatRanAhead()
    {
        await using var server = new TestServer { Now = SaturdayNight.AddYears(1) };
        var player = await server.LogIn();
        await Refresh(player);

        server.Now = SaturdayNight;
        Assert.Equal((true, true, 400L), await Refresh(player));
        await player.Post<pSaveReturn>(UrlApi.SaveData, await Counted(player, server.Now, kills: 7));
        Assert.False((await Refresh(player)).isNewDay);

        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((7, 7), (play.playRecordDaily!.killMonster, play.playRecordWeekly!.killMonster));
    }

    /// <summary>A save that was made before midnight may arrive after it.</summary>
    [Fact]
    public async Task SaveOfYesterdayLeavesTodaysCountsAlone()
    {
        await using var server = new TestServer { Now = SaturdayNight };
        var player = await server.LogIn();
        await Refresh(player);
        var late = await Counted(player, server.Now, kills: 7);
        server.Now = SaturdayNight.AddMinutes(5);
        await Refresh(player);

        await player.Post<pSaveReturn>(UrlApi.SaveData, late);

        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((0, 0, 7), (play.playRecordDaily!.killMonster, play.playRecordWeekly!.killMonster, play.playRecordTotal!.killMonster));
    }

    static async Task<(bool isNewDay, bool isNewWeek, long diamonds)> Refresh(GameClient player)
    {
        var reply = await player.Get<pAttendReturn>(UrlApi.Attend);
        Assert.True(reply is { playRaid.join: 3, playDgPisa.join: 3, sysEvent: not null, playAd: not null });
        return (reply.playRecordDaily, reply.playRecordWeekly, reply.playCurrency!.diaFree);
    }

    /// <summary>The save that the game would make, with so many monsters killed in each period.</summary>
    static async Task<pSaveData> Counted(GameClient player, DateTime now, int kills)
    {
        var play = await player.Get<dPlayData>(UrlApi.Play);
        var save = new pSaveData
        {
            playUser = play.playUser,
            playCurrency = play.playCurrency,
            playRecordDaily = play.playRecordDaily,
            playRecordWeekly = play.playRecordWeekly,
            playRecordTotal = play.playRecordTotal,
        };
        foreach (var record in new cPlayRecord[] { save.playRecordDaily!, save.playRecordWeekly!, save.playRecordTotal! })
        {
            record.killMonster = kills;
            record.lastTime = now;
        }

        return save;
    }
}
