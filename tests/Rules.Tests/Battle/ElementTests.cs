namespace Nivra.Rules.Tests;

public class ElementTests
{
    [Theory]
    [InlineData(PROPERTY.FIRE, "WIND")]
    [InlineData(PROPERTY.WIND, "WATER")]
    [InlineData(PROPERTY.WATER, "FIRE")]
    [InlineData(PROPERTY.LIGHT, "NONE FIRE WATER WIND LIGHT")]
    [InlineData(PROPERTY.DARK, "LIGHT")]
    [InlineData(PROPERTY.NONE, "")]
    public void WhoBeatsWhom(PROPERTY attacker, string beaten) =>
        Assert.Equal(beaten, string.Join(' ', Enum.GetValues<PROPERTY>().Where(target => Elements.CheckProperty(attacker, target))));
}
