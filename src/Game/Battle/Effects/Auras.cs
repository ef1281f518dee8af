using static Nivra.Game.StampPlace;

namespace Nivra.Game;

/// <summary>What a lasting effect looks like on its card: the same stamp again and again.</summary>
/// <param name="Rate">Stamps a second.</param>
public sealed record Aura(float Rate, PROPERTY Element, Stamp Stamp);

/// <summary>Auras by the names that the table of buffs gives them.</summary>
static class Auras
{
    static readonly Dictionary<string, Aura> all = new()
    {
        ["burn"] = new(5, PROPERTY.FIRE, new(Target, "effects/flame", .8f)
            { Size = (22, 44), Shift = new(0, -60), Spread = 76, Speed = (50, 130), Angle = 0, Upright = true, From = .4f, To = .9f, Ink = Ink.White, Solid = true }),
        ["bleed"] = new(3, PROPERTY.FIRE, new(Target, "effects/streak", .6f)
            { Size = (8, 14), Wide = 2.5f, Spread = 70, Lift = -700, Upright = true, Stretch = .05f, From = 1, Opacity = .9f }),
        ["poison"] = new(6, PROPERTY.DARK, new(Target, "shine/glow", 1)
            { Size = (44, 84), Shift = new(0, -50), Spread = 80, Speed = (30, 90), Angle = 0, Upright = true, From = .3f }),
        ["freeze"] = new(2.5f, PROPERTY.WATER, new(Target, "effects/shard", 1.4f)
            { Size = (40, 84), Shift = new(0, -40), Spread = 96, Turn = (-30, 30), Upright = true, From = .7f, To = 1, Ink = Ink.White, Solid = true, Opacity = .85f }),
        ["stun"] = new(4, PROPERTY.LIGHT, new(Target, "effects/star", .8f)
            { Size = (20, 32), Shift = new(0, 84), Spread = 56, Spin = 260, Upright = true, Speed = (20, 60), Ink = Ink.White, Solid = true }),
        ["shield"] = new(1.4f, PROPERTY.WATER, new(Target, "effects/shield", 1.5f) { Size = 280, Wide = .9f, Upright = true, From = .97f, To = 1.02f, Opacity = .5f }),
        ["regen"] = new(2.5f, PROPERTY.WIND, new(Target, "effects/plus", 1)
            { Size = (16, 28), Spread = 84, Speed = (40, 90), Angle = 0, Upright = true }),
        ["curse"] = new(2.5f, PROPERTY.DARK, new(Target, "effects/wisp", 1.1f)
            { Size = (26, 46), Spread = 84, Speed = (10, 50), Spin = -260, Ink = Ink.White, Solid = true, Opacity = .8f }),
    };

    public static Aura? Of(SkillBuffRefData buff) => buff.m_Effect == "" ? null : all.GetValueOrDefault(buff.m_Effect);
}
