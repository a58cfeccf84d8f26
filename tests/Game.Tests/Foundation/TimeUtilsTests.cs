namespace SpiltInk.Tests;

public sealed class TimeUtilsTests : IDisposable
{
    static readonly DateTime Midnight = new(2031, 3, 4, 15, 0, 0, DateTimeKind.Utc);

    readonly Func<DateTime> device = Time.Device;
    readonly Action newDay = TimeUtils.NewDay;
    int newDays;

    public TimeUtilsTests() => TimeUtils.NewDay = () => newDays++;

    public void Dispose()
    {
        Time.Device = device;
        TimeUtils.NewDay = newDay;
        TimeUtils.NextDayRandDelay = 0;
        TimeUtils.SetNetworkTime(DateTime.UtcNow, false);
    }

    /// <summary>Whatever the device's clock says, the day turns once, at midnight of UTC+9 and the delay.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-3600)]
    [InlineData(400)]
    public void The_day_turns_once_even_when_the_server_corrects_the_clock_within_the_delay(int deviceIsAhead)
    {
        Time.Device = () => TimeUtils.DT_Now.AddSeconds(deviceIsAhead);
        StartAt(Midnight.AddSeconds(-30), delay: 120);
        Assert.Equal(150, TimeUtils.NextDaySec);

        Tick(60);
        Assert.Equal(fDays.Wednesday, TimeUtils.GetCurDays());
        TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddSeconds(0.7), false);
        Tick(88);
        Assert.Equal(0, newDays);
        Tick(2);
        Assert.Equal(1, newDays);

        TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddSeconds(-5), false);
        Tick(10);
        Assert.Equal(1, newDays);
        Tick(TimeUtils.DAY1);
        Assert.Equal(2, newDays);
    }

    [Fact]
    public void A_correction_that_skips_the_boundary_still_brings_the_new_day()
    {
        StartAt(Midnight.AddSeconds(-3), delay: 0);
        TimeUtils.SetNetworkTime(Midnight.AddSeconds(4), false);
        Tick(5);
        Assert.Equal(1, newDays);

        TimeUtils.SetNetworkTime(Midnight.AddDays(9).AddHours(1), true);
        TimeUtils.SetNetworkTime(default, true);
        Tick(5);
        Assert.Equal(1, newDays);
        Assert.InRange(TimeUtils.NextDaySec, 0, TimeUtils.DAY1);
    }

    [Theory]
    [InlineData(60, 0)]
    [InlineData(-60, 1)]
    public void A_day_that_a_refresh_began_after_midnight_is_not_reported_again(int startsAfter, int reports)
    {
        StartAt(Midnight.AddSeconds(startsAfter), delay: 120);
        TimeUtils.SetDayBegun();
        Tick(600);
        Assert.Equal(reports, newDays);
        Tick(TimeUtils.DAY1);
        Assert.Equal(reports + 1, newDays);
    }

    [Fact]
    public void An_absence_moves_the_clock_on_but_never_back()
    {
        var now = Midnight.AddMinutes(-5);
        Time.Device = () => now;
        StartAt(now, delay: 0);
        TimeUtils.SaveDeviceTime();

        now = now.AddMinutes(10);
        Assert.Equal(600, TimeUtils.ReCalcNow());
        Assert.Equal(now, TimeUtils.DT_Now);
        Assert.Equal(1, newDays);

        now = now.AddMinutes(-5);
        Assert.Equal(-300, TimeUtils.ReCalcNow());
        Assert.Equal(Midnight.AddMinutes(5), TimeUtils.DT_Now);
    }

    [Theory]
    [InlineData("2031-03-08 12:00", "2031-03-09", "2031-04-01")]
    [InlineData("2031-03-09 12:00", "2031-03-16", "2031-04-01")]
    [InlineData("2031-03-09 00:01", "2031-03-09", "2031-04-01")]
    [InlineData("2031-01-30 10:00", "2031-02-02", "2031-02-01")]
    [InlineData("2031-01-31 10:00", "2031-02-02", "2031-02-01")]
    [InlineData("2031-02-01 00:01", "2031-02-02", "2031-02-01")]
    public void Weeks_and_months_turn_with_their_first_day(string local, string week, string month)
    {
        const int delay = 120;
        var now = DateTime.Parse(local);
        StartAt(TimeUtils.ToUTCTime(now), delay);
        Assert.Equal(DateTime.Parse(week).AddSeconds(delay), now + TimeUtils.ToNextWeekRemain());
        Assert.Equal(DateTime.Parse(month).AddSeconds(delay), now + TimeUtils.ToNextMonthRemain());
    }

    [Fact]
    public void Foreign_times_are_converted()
    {
        Assert.Equal(DateTime.UnixEpoch.AddDays(1), TimeUtils.ConvertUNIX2CsTime(TimeUtils.DAY1));
        Assert.Equal(90, TimeUtils.ConvertTS2UNIX(TimeSpan.FromSeconds(90.9)));
        Assert.Equal(0x78563412u, TimeUtils.SwapEndianness(0xFF_12345678));
    }

    static void StartAt(DateTime utc, int delay)
    {
        TimeUtils.SetNetworkTime(utc, true);
        TimeUtils.NextDayRandDelay = delay;
        TimeUtils.SetNetworkTime(utc, false);
    }

    static void Tick(int seconds)
    {
        for (var i = 0; i < seconds; i++)
        {
            TimeUtils.AddNowSec1();
        }
    }
}
