namespace Nivra.Rules;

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

    public static float CalcDamageByProperty(PROPERTY attacker, PROPERTY target, float damage) =>
        CheckProperty(attacker, target) ? damage * DefaultDataTBL.GetValue(DefaultData.property_count_rate) : damage;
}
