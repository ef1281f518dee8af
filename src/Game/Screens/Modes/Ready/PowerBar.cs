namespace Nivra.Game;

/// <summary>How strong both sides are, side by side, with the buffs that their elements earn.</summary>
sealed class PowerBar : Component
{
    readonly Label mine, theirs;
    readonly Image myBuff, theirBuff;
    readonly Node share;

    public PowerBar(Action explain)
    {
        share = new Box { Color = Colors.Read("4aa8ff"), Lower = Colors.Read("2a5fd0"), Radius = 10 }.At(Place.Fill());
        Node.Add(
            new Box { Color = Colors.Read("ff6a7c"), Lower = Colors.Read("b8283f"), Radius = 10 }.At(Place.Fill(64, 10, 64, 10)),
            Group(Place.Fill(64, 10, 64, 10), share),
            Pressable(Place.MiddleLeft(0, 0, 60, 60), explain, myBuff = Picture("", Place.Fill(), Fit.Contain)),
            theirBuff = Picture("", Place.MiddleRight(0, 0, 60, 60), Fit.Contain),
            mine = Number(Place.Fill(76, right: 380), Align.Left),
            theirs = Number(Place.Fill(380, right: 76), Align.Right),
            new Label("VS", 32) { Color = Style.Gold, OutlineWidth = 4, Outline = Style.Dark }.At(Place.At(0, 0, 80, 48)));
    }

    static Label Number(Place at, Align align) => new Label("", 28) { Align = align, OutlineWidth = 3, Outline = Style.Dark, Shrink = true }.At(at);

    public void Show(DeckPowerInfo own, DeckPowerInfo other)
    {
        mine.Text = UIUtil.GetValueToString(own.totalOverall);
        theirs.Text = UIUtil.GetValueToString(other.totalOverall);
        theirs.Color = other.totalOverall > own.totalOverall ? Style.Bad : Style.Ink;
        (myBuff.Sprite, theirBuff.Sprite) = (Form(own), Form(other));

        var all = Math.Max(1, own.totalOverall + other.totalOverall);
        var part = Math.Clamp((float)own.totalOverall / all, .12f, .88f);
        var from = share.Place.AnchorMax.X;
        share.Number(from, part, .3, to => share.Place = new(Vector2.Zero, new(to, 1), new(0, .5f), default, default));
    }

    static string Form(DeckPowerInfo side) => $"elementForm_{side.teamBuff?.ConditionStr}";
}
