/*
 * Checks the texts that UIUtil makes for amounts, skills and remaining time; the last two take
 * their patterns from rows of a SmallWorld.
 */
namespace Nivra.Rules.Tests;

public class WordingTests
{
    /// <summary>
    /// A unit starts only above its limit: 100,000 is still written out, and one more gives 100K.
    /// </summary>
    [Theory]
    [InlineData(-1234, "-1,234")]
    [InlineData(100_000, "100,000")]
    [InlineData(100_001, "100K")]
    [InlineData(10_000_000, "10000K")]
    [InlineData(10_000_001, "10M")]
    [InlineData(10_000_000_000, "10000M")]
    [InlineData(10_000_000_001, "10B")]
    public void LargeAmountsStayShort(long amount, string text) => Assert.Equal(text, UIUtil.GetValueToString(amount));

    [Theory]
    [InlineData(1, "2 foes: 10%")]
    [InlineData(2, "2 foes: 15%")]
    [InlineData(3, "2 foes: 21%")]
    public void SkillsSayWhatTheyDoAtTheirLevel(int level, string text)
    {
        // The second number runs from 10 at level 1 to 21 at level 3. Halfway lies 15.5, which is
        // shown as 15.
        new SmallWorld().Row("table_ui_string", 1, (3, "{0} foes: {1}%")).Row("table_skill_list", 5, (5, 1), (10, 2), (14, 10), (15, 21));
        Assert.Equal(text, UIUtil.GetSkillDesc(SkillTBL.GetData(5)!, level));
    }

    /// <summary>On a Wednesday at 21:30.</summary>
    [Theory]
    [InlineData(DayOfWeek.Wednesday, "2:30")]
    [InlineData(DayOfWeek.Sunday, "4 days 2:30")]
    [InlineData(DayOfWeek.Tuesday, "6 days 2:30")]
    public void AWeekdayLastsUntilItsMidnight(DayOfWeek last, string left)
    {
        new SmallWorld().Row("table_ui_string", 902231, (3, "{1}:{2}")).Row("table_ui_string", 902232, (3, "{0} days {1}:{2}"));
        // This must follow the SmallWorld, whose constructor sets a clock of its own.
        World.Clock = new ManualClock(new(2026, 3, 4, 21, 30, 0));
        Assert.Equal(left, UIUtil.GetTime(last));
    }
}
