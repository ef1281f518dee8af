using static Nivra.Game.StampPlace;

namespace Nivra.Game;

/// <summary>
/// All looks of blows and spells. The tables name them with their element: <c>fx_slash_fire</c>. Normal attacks look like the
/// class of who strikes.
/// </summary>
public static class Effects
{
    // What many looks share.
    static readonly Stamp
        flash = new(Target, "effects/spark", .13f) { Opacity = .85f, Size = 420, From = .5f, To = 1.1f, Turn = (0, 90), Ink = Ink.Bright },
        burst = new(Target, "effects/burst", .2f) { Size = 230, From = .5f, To = 1.1f, Turn = (0, 360), Ink = Ink.Bright },
        shock = new(Target, "effects/ring", .34f) { Size = 260, From = .2f, To = 1 },
        sparks = new(Target, "effects/streak", .3f) { Count = 9, Size = (7, 13), Wide = 2.5f, From = 1, To = .3f, Speed = (300, 760), Drag = .97f, Stretch = .05f, Ink = Ink.Bright },
        gather = new(Caster, "shine/glow", .34f) { Size = 220, From = 1.1f, To = .5f },
        circle = new(Caster, "effects/rune", .8f) { Size = 330, From = .6f, To = 1, Spin = 60, Below = true },
        glow = new(Target, "shine/glow", .7f) { Size = 330, From = .6f, To = 1, Opacity = .8f },
        orb = new(Flying, "shine/glow", 1) { Size = 210, From = .9f, To = 1, Ink = Ink.Element },
        core = new(Flying, "effects/spark", 1) { Size = 130, From = .8f, To = 1, Spin = 500, Ink = Ink.White },
        tail = new(Along, "shine/glow", .36f) { Count = 22, Size = (56, 96), From = 1, To = .15f, Spread = 10 };

    static readonly Dictionary<string, Effect> all = new()
    {
        // Normal attacks only.
        ["claw"] = new(.3f, 0, flash, sparks,
            new(Target, "effects/claw", .3f) { Size = 250, From = .85f, To = 1.1f, Turn = (-12, 12), Upright = true, Ink = Ink.Bright })
            { Leaps = true, Weight = 1, FireSound = "slash" },
        ["bash"] = new(.34f, 0, flash, burst with { Size = 290 }, shock, sparks,
            new(Target, "effects/crack", .45f) { Size = 330, From = .7f, To = 1, Turn = (0, 360), Ink = Ink.Bright })
            { Leaps = true, Weight = 1.25f, HitSound = "hit" },

        ["slash"] = new(.3f, 0, flash, sparks,
            new(Target, "effects/slash", .3f) { Size = 380, Wide = .6f, From = .8f, To = 1.15f, Shift = new(-74, 0), Turn = 40, Upright = true },
            new(Target, "effects/slash", .22f) { Size = 360, Wide = .6f, From = .8f, To = 1.05f, Shift = new(-70, 0), Turn = 40, Upright = true, Ink = Ink.White },
            new(Target, "effects/streak", .16f) { Size = 34, Wide = 12, From = .7f, To = 1.2f, Turn = 130, Upright = true, Ink = Ink.White })
            { Leaps = true, Weight = 1, FireSound = "slash" },
        ["stab"] = new(.28f, 0, flash, sparks, burst with { Size = 170 },
            new(Target, "effects/streak", .2f) { Size = 52, Wide = 8, From = .8f, To = 1.1f, Ink = Ink.Bright },
            new(Target, "effects/streak", .26f) { Count = 2, Size = 26, Wide = 9, Delay = .02f, Turn = (-16, 16), From = .8f, To = 1.2f })
            { Leaps = true, Weight = 1, FireSound = "slash" },

        ["shot"] = new(.2f, .24f, gather, orb, core, tail, flash, burst, sparks) { Weight = .8f, FireSound = "arrow" },
        ["beam"] = new(.4f, 0, gather with { Life = .5f, Size = 300 }, circle, flash, shock, sparks,
            new(Beam, "effects/beam", .5f) { Size = 150, From = 1, To = .2f },
            new(Beam, "effects/beam", .4f) { Size = 60, From = 1, To = .3f, Ink = Ink.White })
            { Weight = 1.4f, Rest = .5f, CastSound = "cast" },
        ["wave"] = new(.3f, .3f, gather, circle, flash, sparks, shock,
            new(Flying, "effects/slash", 1) { Size = 300, Wide = .6f, From = .6f, To = 1.1f, Ink = Ink.Bright },
            new(Flying, "effects/slash", 1) { Size = 330, Wide = .6f, From = .6f, To = 1.1f, Shift = new(-34, 0) },
            new(Along, "shine/glow", .3f) { Count = 12, Size = (60, 110), From = 1, To = .2f, Spread = 60, Opacity = .6f })
            { Weight = 1.2f, Rest = .45f, CastSound = "cast", FireSound = "slash" },
        ["burst"] = new(.3f, .26f, gather, circle, orb with { Size = 190 }, core with { Size = 130 }, tail, flash with { Size = 460, Life = .22f },
            burst with { Size = 380, Life = .26f }, shock with { Size = 460, Life = .45f }, sparks with { Count = 16 },
            new(Target, "effects/smoke", .7f) { Count = 6, Size = (70, 120), From = .5f, To = 1.1f, Spread = 60, Speed = (40, 160), Drag = .9f, Solid = true, Opacity = .5f })
            { Weight = 1.5f, Rest = .5f, CastSound = "cast" },
        ["rain"] = new(.35f, .22f, gather, circle, burst with { Size = 170, Opacity = .7f }, sparks with { Count = 5 },
            new(Flying, "effects/streak", 1) { Size = 44, Wide = 6, From = 1, To = 1, Ink = Ink.Bright },
            tail with { Count = 8 })
            { Falls = true, Shots = 3, Weight = .9f, Rest = .45f, CastSound = "cast" },
        ["hex"] = new(.4f, 0, gather, circle, glow with { Ink = Ink.Deep },
            new(Target, "effects/rune", .9f) { Size = 250, From = 1.2f, To = .8f, Spin = -120 },
            new(Target, "effects/wisp", .8f) { Count = 5, Size = (30, 54), Spread = 80, Speed = (20, 90), Spin = -300, Solid = true, Ink = Ink.White, Delay = (0, .15f) })
            { Weight = .5f, Rest = .5f, CastSound = "cast", HitSound = "debuff" },

        ["heal"] = new(.35f, 0, gather, circle, glow,
            new(Target, "effects/ray", .8f) { Size = 420, Wide = .5f, From = .9f, To = 1, Upright = true, Opacity = .7f },
            new(Target, "effects/plus", .9f) { Count = 7, Size = (20, 42), Spread = 90, Speed = (70, 170), Angle = (-8, 8), Upright = true, Delay = (0, .3f), Ink = Ink.Bright },
            new(Target, "effects/heart", 1) { Count = 4, Size = (28, 48), Spread = 90, Speed = (60, 140), Angle = (-12, 12), Upright = true, Delay = (0, .35f), Ink = Ink.White, Solid = true })
            { Rest = .55f, CastSound = "cast", HitSound = "heal" },
        ["buff"] = new(.3f, 0, gather, circle, glow,
            new(Target, "effects/ring", .5f) { Size = 290, From = 1, To = .4f },
            new(Target, "effects/arrow", .7f) { Count = 5, Size = (26, 46), Spread = 90, Speed = (120, 260), Angle = 0, Upright = true, Delay = (0, .25f), Ink = Ink.Bright })
            { Rest = .45f, CastSound = "cast", HitSound = "buff" },
        ["charge"] = new(.3f, .3f, gather, circle, orb with { Size = 90 }, core with { Size = 60 }, tail, glow,
            new(Target, "effects/spark", .6f) { Count = 8, Size = (24, 56), Spread = 90, Spin = 200, Delay = (0, .25f), Ink = Ink.Bright })
            { Rest = .4f, CastSound = "cast", HitSound = "buff" },
        ["revive"] = new(.5f, 0, gather, circle, glow with { Size = 460, Life = 1.1f },
            new(Target, "effects/ray", 1.2f) { Count = 3, Size = (460, 620), Wide = .35f, Spread = 40, From = .8f, To = 1, Upright = true },
            new(Target, "effects/spark", 1) { Count = 12, Size = (20, 50), Spread = 110, Speed = (60, 200), Angle = 0, Upright = true, Delay = (0, .5f), Ink = Ink.Bright },
            new(Target, "effects/feather", 1.4f) { Count = 4, Size = (56, 92), Wide = .55f, Spread = 110, Speed = (20, 90), Upright = true, Turn = (-50, 50), Spin = (-60, 60), Delay = (0, .5f), Ink = Ink.White, Solid = true })
            { Rest = .9f, CastSound = "cast", HitSound = "revive" },
    };

    /// <summary>What a skill with a picture of its own adds to each blow.</summary>
    public static readonly Stamp[] Great =
    [
        new(Target, "effects/ring", .55f) { Size = 760, From = .1f, To = 1 },
        new(Target, "effects/ring", .4f) { Delay = .07f, Size = 560, From = .1f, To = 1, Ink = Ink.Bright },
        new(Target, "shine/rays", .5f) { Size = 700, From = .6f, To = 1.1f, Turn = (0, 90), Spin = 50, Opacity = .8f },
        new(Target, "effects/streak", .5f) { Count = 16, Size = (8, 18), Wide = 3, From = 1, To = .2f, Speed = (500, 1300), Drag = .96f, Stretch = .05f, Ink = Ink.Bright },
    ];

    static readonly Dictionary<string, Effect> known = [];

    /// <summary>The effect that the tables name.</summary>
    public static Effect Of(string name)
    {
        if (known.TryGetValue(name, out var effect)) return effect;
        if (name.Split('_') is not ["fx", var look, _] || !all.TryGetValue(look, out effect))
        {
            Logger.W($"Not Exist Skill Prefab : {name}");
            effect = all["shot"];
        }
        return known[name] = effect;
    }

    /// <summary>How a card strikes when it uses no skill.</summary>
    public static Effect Of(CharacterReferenceData who) => all[who.Class switch
    {
        CLASS.SUPPORTER or CLASS.HEALER => "shot",
        CLASS.DEFENDER => "bash",
        _ when who.CardType == CARD_TYPE.MON => "claw",
        CLASS.ASSASSIN => "stab",
        _ => "slash",
    }];
}
