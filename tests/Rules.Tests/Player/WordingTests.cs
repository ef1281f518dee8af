namespace Nivra.Rules.Tests;

public class WordingTests
{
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
        new SmallWorld().Row("table_ui_string", 1, (3, "{0} foes: {1}%")).Row("table_skill_list", 5, (5, 1), (10, 2), (14, 10), (15, 21));
        Assert.Equal(text, UIUtil.GetSkillDesc(SkillTBL.GetData(5)!, level));
    }
}
