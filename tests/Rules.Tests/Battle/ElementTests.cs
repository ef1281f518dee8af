/*
 * Writes down the element rules as lists of names: each test asks a rule of Elements about every
 * PROPERTY value and joins those that pass. The names come in the order of the enum's values, so
 * an element too many or too few fails.
 */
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

    [Theory]
    [InlineData(PROPERTY.FIRE, "WATER", "WIND")]
    [InlineData(PROPERTY.LIGHT, "", "DARK")]
    [InlineData(PROPERTY.DARK, "", "LIGHT")]
    public void WeaknessesAndCountersLeaveLightItsOneFoe(PROPERTY element, string weakTo, string counters)
    {
        // The element of the row is the first argument in both rules; LIGHT counters only DARK
        // here, though CheckProperty lets it beat all others.
        Assert.Equal((weakTo, counters), (Those(Elements.CheckWeakProperty), Those(Elements.CheckCounterProperty)));

        string Those(Func<PROPERTY, PROPERTY, bool> rule) =>
            string.Join(' ', Enum.GetValues<PROPERTY>().Where(other => rule(element, other)));
    }
}
