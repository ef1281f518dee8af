/*
 * Compares the power of both teams as numbers and as a bar in two colours. The constructor builds
 * the parts once and keeps those that change in fields. Show fills them and can be called again
 * after each change, as the bar slides on from where it stands.
 */
namespace Nivra.Game;

/// <summary>The line between both sides: who they are, how strong, and the buffs that their elements earn.</summary>
sealed class PowerBar : Component
{
    public const float Height = 72;

    /// <summary>What each side takes for its buff, its name and its number.</summary>
    const float Side = 232;

    static readonly Color blue = Colors.Read("5cb4ff"), red = Colors.Read("ff6a7c");

    readonly Label myName, theirName, mine, theirs;
    readonly Image myBuff, theirBuff;
    /// <summary>
    /// The blue part, lying over a red one of full width. Only blue is resized; the red left
    /// uncovered is the other side's part.
    /// </summary>
    readonly Node share;

    public PowerBar(Action explain) => Node.Add(
        new Box { Color = Style.Night.Fade(.92f), Lower = Style.Shade.Fade(.92f) }.At(Place.Fill()),
        new Box { Color = red.Fade(.7f) }.At(Place.Top(2)),
        new Box { Color = blue.Fade(.7f) }.At(Place.Bottom(2)),
        Group(Place.Bottom(14, up: 12, side: Side),
            new Box { Color = red, Lower = Colors.Read("b8283f"), Radius = 7 }.At(Place.Fill()),
            share = new Box { Color = blue, Lower = Colors.Read("2a5fd0"), Radius = 7 }.At(Place.Fill())),
        new Label("VS", Style.Large) { Color = Style.Gold, OutlineWidth = 3, Outline = Style.Dark }.At(Place.Top(40, down: 4)),
        Pressable(Place.MiddleLeft(16, 0, 60, 60), explain, myBuff = Picture("", Place.Fill(), Fit.Contain)),
        myName = Text("", Place.TopLeft(84, 5, 200, 26), 18, Align.Left, blue),
        mine = Text("", Place.BottomLeft(84, 4, Side - 92, 40), Style.Large, Align.Left),
        theirBuff = Picture("", Place.MiddleRight(16, 0, 60, 60), Fit.Contain),
        theirName = Text("", Place.TopRight(84, 5, 200, 26), 18, Align.Right, red),
        theirs = Text("", Place.BottomRight(84, 4, Side - 92, 40), Style.Large, Align.Right));

    public void Show(string ownName, DeckPowerInfo own, string otherName, DeckPowerInfo other)
    {
        (myName.Text, theirName.Text) = (ownName, otherName);
        mine.Text = UIUtil.GetValueToString(own.totalOverall);
        theirs.Text = UIUtil.GetValueToString(other.totalOverall);
        // Warns only if the other side is stronger; equal numbers keep the plain colour.
        theirs.Color = other.totalOverall > own.totalOverall ? Style.Bad : Style.Ink;
        (myBuff.Sprite, theirBuff.Sprite) = (Form(own), Form(other));

        // At least 1, so two teams without power don't divide by zero.
        var all = Math.Max(1, own.totalOverall + other.totalOverall);
        // 3000 against 1000 gives .75. An empty team would give 0 but gets .12, so both colours
        // stay in sight.
        var part = Math.Clamp((float)own.totalOverall / all, .12f, .88f);
        // The right edge as it is now, where the slide to the new part begins.
        var from = share.Place.AnchorMax.X;
        share.Number(from, part, .3, to => share.Place = new(Vector2.Zero, new(to, 1), new(0, .5f), default, default));
    }

    /// <summary>
    /// A team without a buff yields the bare prefix, since null adds nothing to the string.
    /// </summary>
    static string Form(DeckPowerInfo side) => $"elementForm_{side.teamBuff?.ConditionStr}";
}
