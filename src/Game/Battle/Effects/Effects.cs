/*
 * Turns a skill's name, or the class of a fighter who uses no skill, into an Effect: the stamps,
 * timings and sounds of one blow or spell. The shared stamps are templates which the table of
 * looks copies and alters. Of(name) asks the cache first, then Find, and ends at the shot look;
 * Of(who) reads the table directly. There the class is tested before the card type: a MON healer
 * shoots, while a MON assassin claws. Elements aren't resolved here: a stamp only carries an Ink,
 * which ElementLook.Of turns into a colour. Aim, Gathering, Great, Blessing and Fall lie outside
 * the table.
 */
using static Nivra.Game.StampPlace;

namespace Nivra.Game;

/// <summary>
/// All looks of blows and spells. The tables name them with their element: <c>fx_slash_fire</c>. Normal attacks look like the
/// class of who strikes.
/// </summary>
public static class Effects
{
    // What many looks share. The large and bright part of a blow lies behind its target, who is still seen to take it.
    static readonly Stamp
        flash = new(Target, "effects/spark", .1f)
        {
            Size = 120, From = .8f, To = 1.2f, Turn = (0, 90), Ink = Ink.White, Solid = true,
        },
        burst = new(Target, "effects/burst", .14f)
        {
            Size = 500, From = .85f, To = 1.05f, Turn = (0, 360), Solid = true, Below = true,
        },
        heart = burst with { Size = 410, Ink = Ink.Bright },
        shock = new(Target, "effects/ring", .34f) { Size = 440, From = .4f, To = 1, Below = true },
        sparks = new(Target, "effects/streak", .3f)
        {
            Count = 9, Size = (7, 13), Wide = 2.5f, Spread = 110, Delay = .02f, From = 1, To = .3f, Speed = (300, 760),
            Drag = .97f, Stretch = .05f, Ink = Ink.Bright,
        },
        gather = new(Caster, "shine/glow", .6f) { Size = 560, From = .7f, To = 1, Below = true },
        circle = new(Caster, "effects/rune", .9f) { Size = 420, From = .6f, To = 1, Spin = 60, Below = true, Ink = Ink.Bright },
        glow = new(Target, "shine/glow", .7f) { Size = 560, From = .6f, To = 1, Below = true },
        orb = new(Flying, "effects/comet", 1) { Size = 76, Wide = 2.6f, From = .7f, To = 1, Shift = new(-60, 0), Solid = true },
        core = orb with { Size = 48, Shift = new(-30, 0), Ink = Ink.White },
        tail = new(Along, "shine/glow", .36f) { Count = 18, Size = (70, 110), From = 1, To = .15f, Spread = 10 },
        dash = new(Beam, "effects/beam", .24f) { Size = 190, From = 1, To = .5f, Below = true, Opacity = .8f },
        blade = new(Target, "effects/slash", .22f)
        {
            Size = 420, Wide = .6f, From = .9f, To = 1.1f, Shift = new(-84, 0), Turn = 40, Upright = true, Solid = true,
        },
        claws = new(Target, "effects/claw", .26f) { Size = 290, From = .9f, To = 1.1f, Turn = -14, Upright = true, Solid = true },
        arrows = new(Target, "effects/arrow", .6f)
        {
            Count = 3, Size = (36, 56), Spread = 80, Speed = (120, 240), Angle = 0, Upright = true,
            Ink = Ink.Bright, Solid = true,
        },
        spear = new(Target, "effects/comet", .18f) { Size = 54, Wide = 7, From = .9f, To = 1.1f, Turn = 180, Solid = true };

    /// <summary>
    /// Must stand below the shared stamps: static fields are set in written order, and copying one
    /// that is still null would throw. Each with-expression makes a new stamp, so burst stays 500
    /// high though bash asks for 560. A key with an underscore could never be reached, because Find
    /// wants exactly three parts. Both Of methods index some keys without a test (shot, bash, claw,
    /// stab, slash), so these must stay. The second argument of charge is GaugeEffect.journeyTime,
    /// .75 seconds, which ties it to the longest life of the gauge's sparks.
    /// </summary>
    static readonly Dictionary<string, Effect> all = new()
    {
        // Normal attacks only.
        ["claw"] = new(.34f, 0, dash, burst, heart, sparks,
            claws with { Shift = new(7, -5), Ink = Ink.Deep }, claws with { Ink = Ink.Bright })
            { Leaps = true, Weight = 1, FireSound = "slash" },
        ["bash"] = new(.38f, 0, dash, burst with { Size = 560 }, heart, shock, sparks,
            new(Target, "effects/crack", .3f)
            {
                Size = 270, From = .85f, To = 1, Turn = (0, 360), Ink = Ink.Bright, Solid = true,
            })
            { Leaps = true, Weight = 1.25f, HitSound = "hit" },

        ["slash"] = new(.34f, 0, dash, burst, heart, sparks, blade,
            blade with { Size = 390, Wide = .45f, Shift = new(-60, 0), Ink = Ink.White })
            { Leaps = true, Weight = 1, FireSound = "slash" },
        ["stab"] = new(.32f, 0, dash, burst, heart, sparks, spear, spear with { Size = 26, Wide = 12, Ink = Ink.White }, flash)
            { Leaps = true, Weight = 1, FireSound = "slash" },

        ["shot"] = new(.24f, .24f, gather, orb, core, tail, burst, heart, flash, sparks) { Weight = .8f, FireSound = "arrow" },
        ["beam"] = new(.4f, 0, gather, circle, burst, heart, shock, sparks,
            new(Beam, "effects/beam", .45f) { Size = 150, From = 1, To = .3f, Shift = new(40, 0), Solid = true },
            new(Beam, "effects/beam", .4f) { Size = 56, From = 1, To = .4f, Shift = new(40, 0), Ink = Ink.White, Solid = true })
            { Weight = 1.4f, CastSound = "cast" },
        ["wave"] = new(.3f, .3f, gather, circle, burst, heart, flash, sparks, shock,
            new(Flying, "effects/slash", 1) { Size = 270, Wide = .6f, From = .6f, To = 1.1f, Shift = new(-20, 0), Solid = true },
            new(Flying, "effects/slash", 1) { Size = 240, Wide = .45f, From = .6f, To = 1.1f, Ink = Ink.Bright, Solid = true },
            new(Along, "shine/glow", .3f) { Count = 12, Size = (60, 110), From = 1, To = .2f, Spread = 60, Opacity = .6f })
            { Weight = 1.2f, CastSound = "cast", FireSound = "slash" },
        ["burst"] = new(.3f, .26f, gather, circle, orb with { Size = 100 }, core with { Size = 68 }, tail,
            new(Target, "effects/smoke", .7f)
            {
                Count = 7, Size = (110, 170), From = .5f, To = 1.1f, Spread = 70, Speed = (160, 380), Drag = .95f, Solid = true,
                Below = true, Ink = Ink.Deep,
            },
            burst with { Size = 580 }, heart with { Size = 470 }, flash, shock, sparks with { Count = 16 })
            { Weight = 1.5f, CastSound = "cast" },
        ["rain"] = new(.35f, .22f, gather, circle, heart with { Size = 340, Ink = Ink.Element },
            flash with { Size = 120, Spread = 50 }, sparks with { Count = 4 },
            orb with { Size = 60, Wide = 4 },
            new(Flying, "effects/dart", 1) { Size = 52, Wide = 4, From = 1, Shift = new(-30, 0), Ink = Ink.Bright, Solid = true })
            { Falls = true, Shots = 3, Weight = .9f, CastSound = "cast" },
        ["hex"] = new(.25f, .45f, gather, circle, orb with { Size = 56 }, core with { Size = 34 }, tail with { Count = 32 },
            glow with { Ink = Ink.Deep },
            new(Target, "effects/rune", .9f) { Size = 250, From = 1.2f, To = .8f, Spin = -120 },
            new(Target, "effects/wisp", .8f)
            {
                Count = 5, Size = (30, 54), Spread = 80, Speed = (20, 90),
                Spin = -300, Solid = true, Ink = Ink.White, Delay = (0, .15f),
            })
            { m_TrailType = TRAIL_EFFECT_TYPE.CURVEED, Weight = .5f, CastSound = "cast", HitSound = "debuff" },

        ["heal"] = new(.35f, 0, gather, circle, glow,
            new(Target, "effects/ray", .8f) { Size = 420, Wide = .5f, From = .9f, To = 1, Upright = true, Opacity = .35f },
            new(Target, "effects/plus", .9f)
            {
                Count = 7, Size = (20, 42), Spread = 90, Speed = (70, 170),
                Angle = (-8, 8), Upright = true, Delay = (0, .3f), Ink = Ink.Bright,
            },
            new(Target, "effects/heart", 1)
            {
                Count = 4, Size = (28, 48), Spread = 90, Speed = (60, 140), Angle = (-12, 12), Upright = true, Delay = (0, .35f),
                Ink = Ink.White, Solid = true,
            })
            { LifeTime = .15f, CastSound = "cast", HitSound = "heal" },
        ["buff"] = new(.3f, 0, gather, circle, glow,
            new(Target, "effects/ring", .5f) { Size = 290, From = 1, To = .4f },
            new(Target, "effects/arrow", .7f)
            {
                Count = 5, Size = (40, 64), Spread = 90, Speed = (120, 260), Angle = 0, Upright = true, Delay = (0, .25f),
                Ink = Ink.Bright, Solid = true,
            })
            { CastSound = "cast", HitSound = "buff" },
        ["charge"] = new(.2f, GaugeEffect.journeyTime, gather, circle, glow,
            new(Target, "effects/spark", .6f)
            {
                Count = 8, Size = (24, 56), Spread = 90, Spin = 200, Delay = (0, .25f), Ink = Ink.Bright,
            })
            { Charges = true, CastSound = "cast", HitSound = "buff" },
        ["revive"] = new(.5f, 0, gather, circle, glow with { Size = 640, Life = 1.1f },
            new(Target, "effects/ray", 1.2f)
            {
                Count = 3, Size = (460, 620), Wide = .35f, Spread = 40, From = .8f, To = 1, Upright = true,
            },
            new(Target, "effects/spark", 1)
            {
                Count = 12, Size = (20, 50), Spread = 110, Speed = (60, 200),
                Angle = 0, Upright = true, Delay = (0, .5f), Ink = Ink.Bright,
            },
            new(Target, "effects/feather", 1.4f)
            {
                Count = 4, Size = (56, 92), Wide = .55f, Spread = 110, Speed = (20, 90), Upright = true, Turn = (-50, 50),
                Spin = (-60, 60), Delay = (0, .5f), Ink = Ink.White, Solid = true,
            })
            { LifeTime = .2f, Rest = .6f, CastSound = "cast", HitSound = "revive" },

        // Passive skills. A dozen of them open a battle, all in the same wave: their lights together would hide the cards.
        ["boon"] = new(0, 0, arrows) { Step = 0, Wave = .4f },
        ["bane"] = new(0, 0, arrows with { Angle = 180, Turn = 180, Ink = Ink.Element }) { Step = 0, Wave = .4f },
    };

    /// <summary>
    /// Closes in on its target: To keeps its default of 1, so at size factor 1 the picture shrinks
    /// from 282 * 1.4 = 395 pixels high to 282, and its final width is 282 * .83 = 234. Being
    /// Upright with no Turn, it stands straight whatever the direction of the blow. As a Solid
    /// stamp it is there at once and fades only after 82% of its life.
    /// </summary>
    public static readonly Stamp Aim = new(Target, "effects/aim", 1)
    {
        Size = 282, Wide = .83f, From = 1.4f, Upright = true, Solid = true,
    };

    /// <summary>Before a great skill, light rushes to who uses it.</summary>
    public static readonly Stamp[] Gathering =
    [
        new(Caster, "shine/rays", 1) { Size = 900, From = .5f, Spin = 70, Below = true },
        new(Caster, "effects/ring", .4f) { Size = 760, From = 1, To = .3f, Ink = Ink.Bright, Below = true, Opacity = .55f },
    ];

    /// <summary>What a great skill adds to each blow, and to what doesn't hurt.</summary>
    public static readonly Stamp[] Great =
    [
        new(Target, "effects/ring", .5f) { Size = 900, From = .25f, To = 1, Below = true, Opacity = .7f },
        new(Target, "effects/streak", .5f)
        {
            Count = 16, Size = (8, 18), Wide = 3, Below = true, From = 1, To = .2f, Speed = (500, 1300), Drag = .96f,
            Stretch = .05f, Ink = Ink.Bright,
        },
    ], Blessing =
    [
        new(Target, "effects/rune", 1) { Size = 400, From = .5f, Spin = -70, Below = true },
        new(Target, "effects/spark", .9f)
        {
            Count = 8, Size = (30, 70), Spread = 170, Below = true, Speed = (80, 260),
            Angle = 0, Upright = true, Delay = (0, .3f), Ink = Ink.Bright,
        },
    ];

    /// <summary>
    /// Sparks that drift up from the target, a few at a time. The longest delay of .8 and the life
    /// of .9 add up to 1.7 seconds, so whoever clears the layer or removes the target earlier cuts
    /// the last of them off.
    /// </summary>
    public static readonly Stamp[] Fall =
    [
        new(Target, "effects/spark", .9f)
        {
            // Upright makes angle 0 point up, so these leave within 20 degrees of straight up, and
            // the positive Lift quickens them instead of pulling them back. One that starts
            // straight up at 100 pixels a second has 100 + 200 * .9 = 280 at its end and has risen
            // about 90 + 81 = 171 pixels. The random delay keeps each mark at a negative age,
            // unmoved and undrawn, until its turn comes. A size factor scales Speed and Spread but
            // not Lift.
            Count = 14, Size = (20, 52), Spread = 100, Speed = (40, 200), Angle = (-20, 20), Lift = 200, Upright = true,
            Delay = (.2f, .8f), Ink = Ink.Bright,
        },
    ];

    /// <summary>All pictures of these looks.</summary>
    public static string[] Sprites =>
        [.. all.Values.SelectMany(effect => effect.Stamps).Concat(Gathering).Select(stamp => stamp.Sprite).Distinct()];

    /// <summary>
    /// Answers of Of by full name, fallbacks included, so a name is split and looked up once. Names
    /// that differ only in their element share one Effect object. It has no lock, so Of(name)
    /// belongs on a single thread.
    /// </summary>
    static readonly Dictionary<string, Effect> known = [];

    /// <summary>
    /// Asks Find rather than the cache, where a wrong name would seem known once Of had stored shot
    /// for it. It neither logs nor stores anything, so it can be used to test a name before Of.
    /// </summary>
    public static bool Knows(string name) => Find(name) != null;

    /// <summary>
    /// Splits at each underscore and wants exactly three parts, the first being fx. So
    /// fx_slash_fire gives slash, while fx_slash (two parts) and fx_big_slash_fire (four) give
    /// null, as does a look that the table lacks. The last part is not checked here:
    /// fx_slash_anything also finds slash. Upper and lower case matter, and a null name throws.
    /// </summary>
    static Effect? Find(string name) => name.Split('_') is ["fx", var look, _] ? all.GetValueOrDefault(look) : null;

    /// <summary>The effect that the tables name.</summary>
    public static Effect Of(string name)
    {
        // A name met before ends here, also one that fell back to shot, so its warning is not
        // repeated.
        if (known.TryGetValue(name, out var effect)) return effect;
        // Null means either a name of the wrong form or an unknown look; both are treated alike
        // below.
        effect = Find(name);
        if (effect == null)
        {
            // A wrong name in the tables must not stop a battle, so it is reported and the skill
            // still gets a look.
            Logger.W($"Not Exist Skill Prefab : {name}");
            effect = all["shot"];
        }
        // Stores and returns in one step. The key is the name as asked for, not the look, so each
        // misspelt name warns once on its own.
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
