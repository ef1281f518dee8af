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

    readonly Node body, window, shade, turnFrame, warning;
    readonly Mask? edge;
    readonly CardFrame frame = new();
    readonly Box light, dusk;
    readonly InGameLive2DModel model;
    readonly CardPlate plate;

    public PlayCard(SimulationCard card, eGameMode mode, CARD_FORMATION_TYPE formation, Vector2 home, BattleField field)
    {
        (Card, Home, FormationType, this.field) = (card, home, formation, field);
        (Bulk, isBoss) = (Formation.Of(formation).Scale, formation == CARD_FORMATION_TYPE.Boss);
        motion = new CardMotion { IsGiant = isBoss };
        motion.Arrive(new(0, home.Y < 0 ? -800 : 800), .05f * card.SLOT_INDEX);
        card.Watcher = this;
        var data = card.CARD_DATA;
        BattleSounds.Prepare(data);
        frame.Show(data.BaseData.Property, data.BaseData.BoneStar, monster: !data.IsHeroine);

        Node.Place = Place.At(home.X, home.Y, Width, Height);
        Node.Scale = new(Bulk);
        window = new Node("Figure", model = new InGameLive2DModel(data, isBoss).At(Standing(data)));
        if (!isBoss) window.Attach(edge = new Mask("masks/figure"));
        shade = new Box { Color = Color.Transparent, Lower = Style.Shade.Fade(.85f) }
            .At(Place.Bottom(72, up: Rim, side: Rim));
        Node.Add(body = Group(Place.Fill(),
            frame.Back,
            turnFrame = Frame(Style.Good), warning = Frame(Colors.Read("ff4050")),
            window,
            shade,
            frame.At(Place.Fill()),
            dusk = new Box { Radius = Corner, Color = Color.Transparent }.At(Place.Fill()),
            plate = new CardPlate(card, mode, isBoss).At(Place.Fill()),
            light = new Box { Radius = Corner, Glow = true, Color = Color.Transparent }.At(Place.Fill(4, 4, 4, 4))));
        Focus(0);
        turnFrame.Hide();
        warning.Opacity = 0;
        if (!isBoss) return;
        frame.Node.On = frame.Back.Node.On = shade.On = dusk.Node.On = light.Node.On = false;
        // Its splendour, its ground and its plate stand still while the boss moves.
        var splendour = new EffectBG().At(Place.Fill(-16, 40, -16, 56));
        splendour.Show(SkinTBL.GetData(data.SkinID)?.EffectNum ?? 0);
        Node.Add(splendour, Picture("battle/dais", Place.BottomMiddle(0, -8, 680 / Bulk, 176 / Bulk)));
        body.ToFront();
        Node.Add(plate);
        (plate.Node.Place, plate.Node.Scale) = (Place.BottomMiddle(0, -4, 640, 104), new(1 / Bulk));
    }

    static Node Frame(Color color)
    {
        var frame = Picture("cards/turn", Place.Fill(-10, -10, -10, -10));
        frame.Color = color;
        return frame;
    }

    /// <summary>Heroines are seen down to the hip, monsters whole.</summary>
    Place Standing(CardData card) => card.IsHeroine
        ? Place.BottomMiddle(0, -486, 440, 782)
        : isBoss ? Place.BottomMiddle(0, 26, 222, 222) : Place.BottomMiddle(0, 42, 192, 192);

    /// <summary>An acting figure leans out of its frame; whatever is too long for that fades at the edges.</summary>
    void Focus(float share)
    {
        window.Place = Place.Fill(Rim - Aside * share, Rim - Above * share, Rim - Aside * share, Rim);
        var leans = share > .05f;
        if (leans == frame.Node.Index < window.Index) return;
        window.Index = leans ? frame.Node.Index : shade.Index;
        edge?.Shape = leans ? "masks/leaning" : "masks/figure";
    }
}
