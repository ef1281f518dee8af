/*
 * Drives everything that depends on time with the clock of SmallWorld, so no test waits: timers,
 * the server's time, the idle reward and events. A test sets a start, moves the clock with Pass
 * and reads the state again, which must follow from the clock without another update call. The
 * last test needs no clock and checks how seconds are put into words.
 */
namespace Nivra.Rules.Tests;

public class CountdownTests
{
    readonly SmallWorld world = new();

    [Theory]
    [InlineData(0, 5, false)]
    [InlineData(4.5, 0, false)]
    [InlineData(5.9, 0, false)] // the end itself is still "0 seconds left"
    [InlineData(6, -1, true)]
    public void ACountdownEndsASecondLate(double passed, int left, bool isOver)
    {
        // Moves the clock off its start, so that the timer has to count from StartTimer.
        world.Clock.Pass(10);
        var timer = new CustomTimer();
        timer.StartTimer(5);
        world.Clock.Pass(passed);
        // Fractions are cut towards zero: after 5.9 of 5 seconds -0.9 reads as 0 and the timer
        // still runs; at 6 it reads -1 and is over.
        Assert.Equal((left, isOver, !isOver), (timer.REMAIN_TIME, timer.IsEndTime(), timer.IsActive));
        // Despite its name the rate is the share that has passed, 0.9 after 4.5 of 5 seconds, and
        // it stops at 1.
        Assert.Equal(Math.Min(1, passed / 5), timer.GetRemainTimeRate(), precision: 6);
    }

    [Fact]
    public void TicksComeAfterMoreThanTheInterval()
    {
        var timer = new CustomTimer();
        world.Clock.Pass(100);
        // The first call starts the interval, so the 100 seconds before it don't count. Exactly 60
        // is not enough, and a call that returns true starts the next interval.
        Assert.False(timer.CheckTime(60));
        world.Clock.Pass(60);
        Assert.False(timer.CheckTime(60));
        world.Clock.Pass(0.1);
        Assert.True(timer.CheckTime(60));
        Assert.False(timer.CheckTime(60));
    }

    [Fact]
    public void TheServersClockGoesOnPastMidnight()
    {
        Assert.Equal(86_400, UnixTimeStamp.ConvertToUnixTimeStamp(UnixTimeStamp.ConvertFromUnixTimeStamp(3600)));
        // The two conversions don't undo each other, as the line above shows, so AsSent makes the
        // number that reads back as 23:59.
        PlayerData.I.ServerTime = UnixTimeStamp.ConvertFromUnixTimeStamp(UnixTimeStamp.AsSent(new DateTime(2026, 3, 2, 23, 59, 0)));
        Assert.Equal(2, PlayerData.I.ServerTime.Day);
        world.Clock.Pass(60);
        Assert.Equal(new DateTime(2026, 3, 3), PlayerData.I.ServerTime);
    }

    [Fact]
    public void TheIdleRewardStopsAtItsCapWhichAPassRaises()
    {
        world.Default(DefaultData.ah_max_hour_basic, 12)
            .Row("table_cash_shop_product", 20001, (1, 2), (2, 1))
            .Row("table_monthly_option", 1, (2, 2), (3, 4));
        PlayerData.I.SetAhTime(11 * 3600);
        world.Clock.Pass(1800);
        Assert.Equal(11.5f * 3600, PlayerData.I.GetARElapsedTimeSec());
        world.Clock.Pass(7200);
        Assert.Equal((12 * 3600, 1f), (PlayerData.I.GetARElapsedTimeSec(), PlayerData.I.GetARRemainTimeRate()));

        PackageManager.I.AddPackageList(CashShopType.Monthly, 20001, 30);
        PackageManager.I.AddPackageList(CashShopType.Monthly, 20001, 29); // renewed, not doubled
        // The cap limits what is read, not what is counted: 11 + 0.5 + 2 hours were there all
        // along and show once the pass lifts the cap above 13.5.
        Assert.Equal(13.5f * 3600, PlayerData.I.GetARElapsedTimeSec());
    }

    [Fact]
    public void AnEventOpensAndEndsWhileTheGameRuns()
    {
        world.Event(1, 11);
        EventManager.I.AddEventData(11, 1, 9999, 9999, 9999);
        EventManager.I.AddEventData(11, 1, subRemain: 100, mainRemain: 100, subStartRemain: 50); // the newer times hold
        var part = EventManager.I.GetEventSubDatas(1).Single();
        Assert.True(part.m_bIngWaitEvent);
        // At 60 the part is past its start at 50 and before its end at 100; by the first times it
        // would still be waiting.
        world.Clock.Pass(60);
        Assert.True(part is { m_bIngWaitEvent: false, m_bIngEvent: true });
        world.Clock.Pass(60);
        Assert.False(part.m_bIngEvent);
        Assert.Empty(EventManager.I.GetIngEventMainDatas());
    }

    [Theory]
    [InlineData(0, "00:00:00", "1m")]
    [InlineData(3599, "00:59:59", "59m")]
    [InlineData(3600, "01:00:00", "1h 1m")]
    [InlineData(89999, "24:59:59", "1d 0h 59m")]
    [InlineData(90000, "1 days", "1d 1h 1m")]
    public void TimesLeftAreReadable(long seconds, string clock, string minutes)
    {
        // GetTimeEx changes to days at 25 hours (90000 seconds), not at 24. GetTimeMin shows at
        // least one minute, so 3600 becomes "1h 1m".
        world.Row("table_ui_string", 100012, (3, "{0} days")).Row("table_ui_string", 100053, (3, "{0}m"))
            .Row("table_ui_string", 100052, (3, "{0}h {1}m")).Row("table_ui_string", 100051, (3, "{0}d {1}h {2}m"));
        Assert.Equal((clock, minutes), (UIUtil.GetTimeEx(seconds), UIUtil.GetTimeMin(seconds)));
    }
}
