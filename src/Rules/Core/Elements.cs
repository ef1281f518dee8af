namespace Nivra.Rules;

public enum PROPERTY_RESULT { NONE, COUNTER, COUNTER_LIGHT, WEAK }

/// <summary>Which element beats which: fire wind, wind water, water fire, dark light, and light all but dark.</summary>
public static class Elements
{
    public static bool CheckProperty(PROPERTY attacker, PROPERTY target) => attacker switch
    {
        PROPERTY.FIRE => target == PROPERTY.WIND,
        PROPERTY.WATER => target == PROPERTY.FIRE,
        PROPERTY.WIND => target == PROPERTY.WATER,
        PROPERTY.LIGHT => target != PROPERTY.DARK,
        PROPERTY.DARK => target == PROPERTY.LIGHT,
        _ => false,
    };

    /// <summary>Only fire, water and wind have a weakness.</summary>
    public static bool CheckWeakProperty(PROPERTY element, PROPERTY other) =>
        other is PROPERTY.FIRE or PROPERTY.WATER or PROPERTY.WIND && CheckProperty(other, element);

    /// <summary>As it would be if light beat nothing but dark.</summary>
    public static bool CheckCounterProperty(PROPERTY element, PROPERTY other) =>
        element == PROPERTY.LIGHT ? other == PROPERTY.DARK : CheckProperty(element, other);

    public static float CalcDamageByProperty(PROPERTY attacker, PROPERTY target, float damage) =>
        CheckProperty(attacker, target) ? damage * DefaultDataTBL.GetValue(DefaultData.property_count_rate) : damage;
}
