namespace Nivra.Game;

public sealed partial class PlayCard
{
    /// <summary>Of a card in a deck of six.</summary>
    public const float Width = 208, Height = 256;

    const float Rim = 12, Corner = 22;

    /// <summary>How far the figure of an acting card breaks out of its frame, to the sides and upwards.</summary>
    const float Aside = 44, Above = 96;

    /// <summary>Frame of a card that has already acted.</summary>
    static readonly Color Spent = new(100, 100, 100);

    static readonly Color Frost = new(140, 190, 255);

    readonly Node body, window, turnFrame, warning, gaugeShine;
    readonly CardFrame frame = new();
    readonly Image gaugeFill;
    readonly Box light;
    readonly Puppet figure;
    readonly HpBar hp;
    readonly BuffIcons buffs;

    public PlayCard(SimulationCard card, eGameMode mode, Formation formation, Vector2 home, bool isBoss, BattleField field)
    {
        (Card, Home, Bulk, this.isBoss, this.field) = (card, home, formation.Scale, isBoss, field);
        motion.Arrive(new(0, home.Y < 0 ? -800 : 800), .05f * card.SLOT_INDEX);
        card.Watcher = this;
        var data = card.CARD_DATA;
        frame.Show(data.BaseData.Property, data.BaseData.BoneStar, monster: !data.IsHeroine);

        var level = Count(Place.TopRight(16, 12, 90, 24), 20, Align.Right);
        level.Text = $"Lv.{data.LEVEL}";
        Node.Place = Place.At(home.X, home.Y, Width, Height);
        Node.Scale = new(Bulk);
        figure = new Puppet($"model_{data.SkinID}") { Phase = Time.Random.NextSingle() * 5 }.At(Standing(data));
        window = new Node("Figure", figure);
        if (!isBoss) window.Attach(new Mask("masks/figure"));
        Node shade = new Box { Color = Color.Transparent, Lower = Style.Shade.Fade(.85f) }.At(Place.Bottom(72, up: Rim, side: Rim));
        Node.Add(body = Group(Place.Fill(),
            frame.Back,
            turnFrame = Frame(Colors.Read("7dffb0")), warning = Frame(Colors.Read("ff4050")),
            window,
            shade,
            frame.At(Place.Fill()),
            hp = new HpBar(card, mode, 20, isBoss).At(Place.Bottom(22, up: 25, side: 14)),
            Picture("panels/bar_back", Place.Bottom(13, up: 12, side: 14)),
            gaugeFill = Picture("panels/bar_fill_violet", Place.Bottom(9, up: 14, side: 16)),
            gaugeShine = Picture("panels/bar_fill_gold", Place.Bottom(9, up: 14, side: 16)),
            buffs = new BuffIcons(26).At(Place.Bottom(26, up: 50, side: 14)),
            Picture(Icons.Element(data.BaseData.Property), Place.TopLeft(2, 2, 40, 40)),
            level,
            light = new Box { Radius = Corner, Glow = true, Color = Color.Transparent }.At(Place.Fill(4, 4, 4, 4))));
        Focus(0);
        turnFrame.Hide();
        (warning.Opacity, gaugeShine.Opacity) = (0, 0);
        if (isBoss) frame.Node.On = frame.Back.Node.On = shade.On = light.Node.On = false;
    }

    static Node Frame(Color color)
    {
        var frame = Picture("cards/edge", Place.Fill(-7, -7, -7, -7));
        frame.Color = color;
        return frame;
    }

    /// <summary>Heroines are seen down to the hip, monsters whole.</summary>
    Place Standing(CardData card) => card.IsHeroine
        ? Place.BottomMiddle(0, -486, 440, 782)
        : isBoss ? Place.BottomMiddle(0, 30, 262, 262) : Place.BottomMiddle(0, 34, 196, 196);

    /// <summary>An acting figure leans out of its frame.</summary>
    void Focus(float share)
    {
        window.Place = Place.Fill(Rim - Aside * share, Rim - Above * share, Rim - Aside * share, Rim);
        if (share > .05f != frame.Node.Index < window.Index) frame.Node.Index = window.Index + (share > .05f ? 0 : 1);
    }
}
