namespace Nivra.Game;

/// <summary>
/// The face of a card, the same picture wherever a heroine, an aide or a monster is shown: her bust in her frame,
/// element and class, level and stars. Grey until she is activated. It fills its place at any size.
/// </summary>
public sealed class CardInfoUI : Component
{
    public const float Width = 160, Height = 200;

    /// <summary>On a small card, level and stars shrink no further than to this share, as far as its width allows.</summary>
    const float Legible = .75f;

    readonly Node face, empty, affection;
    readonly CardFrame frame = new();
    readonly Image portrait, element, type;
    readonly Label level, name, affectionLevel;
    readonly UI_StarInfo stars;
    int index;

    /// <param name="nobody">Stands in an empty place.</param>
    public CardInfoUI(string nobody = "menu/cards")
    {
        Node.Place = Place.At(0, 0, Width, Height);
        Node.Add(
            empty = Group(Place.At(0, 0, Width, Height), Picture("panels/slot_empty", Place.Fill()),
                Picture(nobody, Place.At(0, 0, 88, 88), Fit.Contain).Faded(.4f)),
            face = Group(Place.At(0, 0, Width, Height),
                frame.Back,
                portrait = Picture("", Place.Fill(10, 10, 10, 10), Fit.Cover),
                Foot(),
                frame.At(Place.Fill()),
                element = Picture("", Place.TopLeft(-3, -3, 42, 42), Fit.Contain),
                type = Picture("", Place.TopLeft(-1, 36, 34, 34), Fit.Contain),
                level = Count(Place.BottomMiddle(0, 34, 104, 32), Style.Body, Align.Bottom),
                name = Count(Place.Bottom(32, up: 14, side: 24), Style.Small, Align.Middle),
                stars = new UI_StarInfo(24).At(Place.BottomMiddle(0, 13, 124, 24)),
                affection = Group(Place.BottomRight(12, 12, 52, 48), Picture("marks/favourite", Place.Fill(), Fit.Contain),
                    affectionLevel = Count(Place.Fill(bottom: 4), align: Align.Middle))));
        (level.Outline, level.OutlineWidth) = (Style.Shade, 3.5f);
        SetUp((CardData?)null);
    }

    /// <summary>Words and stars on it stay readable whoever stands there.</summary>
    static Box Foot() => new Box { Color = Style.Shade.Fade(0),
        Lower = Style.Shade.Fade(.6f) }.At(Place.Bottom(48, up: 10, side: 10));

    /// <summary>Anybody by her id, with her name: not one of the player's cards.</summary>
    public void SetUp(int id, bool named = true)
    {
        var (heroine, aide) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        if (heroine != null) Fill(heroine);
        else Fill(aide);
        if (named && Filled) name.Text = StringTBL.GetData(heroine?.NameIndex ?? aide!.NameIndex);
        SetStar(1);
        stars.SetStar(0, 0);
    }

    public void SetUp(CardData? card)
    {
        Fill(card?.BaseData);
        if (card == null) return;
        SetLevel(card.LEVEL, card.isLevelSync);
        SetStar(card.Star);
    }

    public void SetUp(AideData? aide)
    {
        Fill(aide?.BaseData);
        if (aide == null) return;
        SetLevel(aide.Level, synchronised: false);
        SetStar(aide.Star);
    }

    /// <summary>With the frame that her stars have earned, and no more than six of them.</summary>
    public void SetFramed(CardData? card)
    {
        SetUp(card);
        if (card == null) return;
        frame.Show(card.BaseData.Property, card.FRAME_STAR, monster: card.BaseData.CardType == CARD_TYPE.MON);
        SetStar(Math.Min(card.Star, CardFrame.Highest));
        if (card.Star == 0) level.Text = "";
    }

    public void SetElement(PROPERTY property) => element.Sprite = Icons.Element(property);

    /// <summary>In the album: whom one knows, and how well.</summary>
    public void SetCardAlbum(CardData? card)
    {
        Fill(card?.BaseData);
        if (card == null) return;
        SetStar(card.Star);
        stars.SetStar(0, 0);
        affectionLevel.Text = Memo.Of("{0}", card.affectData.level);
        affection.On = card.Star > 0;
    }

    public void SetAideAlbum(AideData? aide)
    {
        SetUp(aide);
        level.Text = "";
    }

    /// <summary>Another player's card, whose levels are her own.</summary>
    public void SetAnotherCard(CardData? card)
    {
        SetUp(card);
        if (card != null) SetLevel(card.LEVEL, synchronised: false);
    }

    /// <summary>Somebody is there.</summary>
    public bool Filled => face.On;

    /// <summary>Id of who is shown.</summary>
    public int GetIndex() => index;

    void Fill(CharacterReferenceData? row) =>
        Fill(row?.ReferenceID, row == null ? "" : Icons.Bust(row.ReferenceID), row?.BoneStar ?? 0, row?.Property ?? 0,
            row?.Class ?? 0, monster: row?.CardType == CARD_TYPE.MON);

    void Fill(AideRefData? row)
    {
        Fill(row?.ReferenceID, row == null ? "" : Icons.Bust(row.ReferenceID, ofAide: true), row?.BoneStar ?? 0,
            row?.Property ?? 0, row?.Class ?? 0);
        // Aides are small and sit low: their faces would be behind the level.
        portrait.Node.Position = new(0, 24);
    }

    void Fill(int? id, string picture, int grade, PROPERTY property, CLASS kind, bool monster = false)
    {
        (face.On, empty.On) = (id != null, id == null);
        affection.Hide();
        level.Text = name.Text = "";
        if (id is not { } shown) return;
        (index, portrait.Sprite) = (shown, picture);
        (portrait.Fit, portrait.Node.Position) = monster ? (Fit.Contain, new Vector2(0, 16)) : (Fit.Cover, default);
        frame.Show(property, grade, monster);
        (element.Sprite, type.Sprite) = (Icons.Element(property), Icons.AideClass(kind));
    }

    void SetLevel(int value, bool synchronised) =>
        level.Text = value <= 0 ? "" : Memo.Of(synchronised ? "<color=#17CBD6>Lv.{0}</color>"
            : "<color=#8CF8FF>Lv.</color>{0}", value);

    void SetStar(int star)
    {
        stars.SetStar(star, star);
        portrait.Grey = frame.Grey = element.Grey = type.Grey = star == 0;
    }

    protected override void Resized()
    {
        var size = Math.Min(Node.Size.X / Width, Node.Size.Y / Height);
        // A little smaller than its place, so that the ornaments of neighbours don't touch.
        face.Scale = empty.Scale = new(size * .97f);
        var larger = Math.Clamp(Legible / size, 1, 1.6f);
        (level.Node.Scale, stars.Node.Scale) = (new(larger), new(Math.Min(larger, 1.25f)));
        level.Node.Position = new(0, 10 + 24 * stars.Node.Scale.Y);
    }
}
