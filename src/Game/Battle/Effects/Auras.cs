/*
 * Describes the look of lasting buffs and finds it by the effect name in a buff's row. An Aura
 * joins stamps with an element, which picks their colours, and a rate. BattleEffects.Carry looks
 * up each buff of a card and shows the stamps again whenever the game time multiplied by the rate
 * passes a whole number. SizeIn then scales them to the card's formation.
 */
using static Nivra.Game.StampPlace;

namespace Nivra.Game;

/// <summary>What a lasting effect looks like on its card: the same stamps again and again.</summary>
/// <param name="Rate">Times a second. What only takes other effects away is seen once, and has none.</param>
public sealed record Aura(float Rate, PROPERTY Element, params Stamp[] Stamps)
{
    /// <summary>For who stands alone, among three, among six.</summary>
    static readonly float[] sizes = [1.8f, 1.06f, 1];

    /// <summary>
    /// Default_3p gives index 1 and so 1.06. The table needs an entry for every index that
    /// ConvertIndex can return.
    /// </summary>
    public static float SizeIn(CARD_FORMATION_TYPE formation) => sizes[ConvertIndex(formation)];

    /// <summary>
    /// Any formation not named here counts as standing alone and gets the largest size, 1.8.
    /// </summary>
    public static int ConvertIndex(CARD_FORMATION_TYPE formation) => formation switch
    {
        CARD_FORMATION_TYPE.Default_6p => 2,
        CARD_FORMATION_TYPE.Default_3p => 1,
        _ => 0,
    };
}

/// <summary>Auras by the names that the table of buffs gives them.</summary>
static class Auras
{
    /// <summary>
    /// Burn, at a rate of 5, is renewed every .2 seconds: between .19 and .21 the product goes from
    /// .95 to 1.05, so that frame shows it. The beat comes from the common clock, so equal buffs
    /// pulse together, and at most once a frame. A rate of 0 always gives 0, so cleanse and dispel
    /// appear only through a direct call of BattleEffects.Show.
    /// </summary>
    static readonly Dictionary<string, Aura> all = new()
    {
        ["burn"] = new(5, PROPERTY.FIRE, new Stamp(Target, "effects/flame", .8f)
        {
            Size = (22, 44), Shift = new(0, -60), Spread = 76, Speed = (50, 130), Angle = 0, Upright = true,
            From = .4f, To = .9f, Ink = Ink.White, Solid = true,
        }),
        ["bleed"] = new(3, PROPERTY.FIRE, new Stamp(Target, "effects/streak", .6f)
            { Size = (8, 14), Wide = 2.5f, Spread = 70, Lift = -700, Upright = true, Stretch = .05f, From = 1, Opacity = .9f }),
        ["poison"] = new(6, PROPERTY.DARK, new Stamp(Target, "shine/glow", 1)
            { Size = (44, 84), Shift = new(0, -50), Spread = 80, Speed = (30, 90), Angle = 0, Upright = true, From = .3f }),
        ["freeze"] = new(2.5f, PROPERTY.WATER, new Stamp(Target, "effects/shard", 1.4f)
        {
            Size = (40, 84), Shift = new(0, -40), Spread = 96, Turn = (-30, 30), Upright = true,
            From = .7f, To = 1, Ink = Ink.White, Solid = true, Opacity = .85f,
        }),
        ["stun"] = new(4, PROPERTY.LIGHT, new Stamp(Target, "effects/star", .8f)
        {
            Size = (20, 32), Shift = new(0, 84), Spread = 56, Spin = 260, Upright = true, Speed = (20, 60),
            Ink = Ink.White, Solid = true,
        }),
        ["shield"] = new(1.4f, PROPERTY.WATER, new Stamp(Target, "effects/shield", 1.5f)
            { Size = 280, Wide = .9f, Upright = true, From = .97f, To = 1.02f, Opacity = .5f }),
        ["regen"] = new(2.5f, PROPERTY.WIND, new Stamp(Target, "effects/plus", 1)
            { Size = (16, 28), Spread = 84, Speed = (40, 90), Angle = 0, Upright = true }),
        ["curse"] = new(2.5f, PROPERTY.DARK, new Stamp(Target, "effects/wisp", 1.1f)
            { Size = (26, 46), Spread = 84, Speed = (10, 50), Spin = -260, Ink = Ink.White, Solid = true, Opacity = .8f }),

        // What harms is washed off; what helps breaks.
        ["cleanse"] = new(0, PROPERTY.WATER,
            new(Target, "effects/ring", .6f) { Count = 2, Delay = (0, .2f), Size = 300, From = .3f, Ink = Ink.Bright },
            new(Target, "effects/drop", .8f)
            {
                Count = 9, Size = (22, 40), Spread = 80, Speed = (160, 360), Angle = (-60, 60), Lift = -700, Upright = true,
                Ink = Ink.White, Solid = true,
            }),
        ["dispel"] = new(0, PROPERTY.DARK,
            new(Target, "effects/crack", .45f) { Size = 260, From = .8f, Turn = (0, 360), Ink = Ink.Bright, Solid = true },
            new(Target, "effects/shard", .7f)
            {
                Count = 9, Size = (26, 52), Spread = 70, Speed = (140, 380), Lift = -900, Spin = (-400, 400), From = 1, To = .5f,
                Ink = Ink.Bright, Solid = true,
            }),
    };

    /// <summary>
    /// Names must match a key exactly, case included. An empty or unknown name gives null, which
    /// BattleEffects takes as a buff without a look and passes over.
    /// </summary>
    public static Aura? Of(SkillBuffRefData buff) => buff.m_Effect == "" ? null : all.GetValueOrDefault(buff.m_Effect);
}
