namespace Nivra.Game;

/// <summary>
/// The face of a card, the same picture wherever a heroine, an aide or a monster is shown: her bust in the frame of her grade,
/// element and class, level and stars. Grey until she is activated. It fills its place at any size.
/// </summary>
public sealed class CardInfoUI : Component
{
    public const float Width = 160, Height = 200;

    readonly Node face, empty, affection;
    readonly Image back, portrait, frame, element, type;
    readonly Label level, name, affectionLevel;
    readonly UI_StarInfo stars;
    int index;

    /// <param name="nobody">Stands in an empty place.</param>
    public CardInfoUI(string nobody = "menu/cards")
    {
        Node.Place = Place.At(0, 0, Width, Height);
        Node.Add(
            empty = Group(Place.At(0, 0, Width, Height), Picture("panels/slot_empty", Place.Fill()),
                Picture(nobody, Place.At(0, 0, 88, 88), Fit.Contain)),
            face = Group(Place.At(0, 0, Width, Height),
                back = Picture("", Place.Fill(6, 6, 6, 6)),
                portrait = Picture("", Place.Fill(11, 11, 11, 11), Fit.Cover),
                Foot(),
                frame = Picture("", Place.Fill()),
                element = Picture("", Place.TopLeft(0, 0, 44, 44), Fit.Contain),
                type = Picture("", Place.TopLeft(2, 42, 38, 38), Fit.Contain),
                level = Count(Place.BottomLeft(16, 38, 128, 32), Style.Body, Align.BottomLeft),
                name = Count(Place.Bottom(32, up: 14, side: 16), Style.Small, Align.Middle),
                stars = new UI_StarInfo(26).At(Place.BottomMiddle(0, 12, 140, 26)),
                affection = Group(Place.BottomRight(12, 12, 52, 48), Picture("marks/favourite", Place.Fill(), Fit.Contain),
                    affectionLevel = Count(Place.Fill(bottom: 4), align: Align.Middle))));
        empty.Children[1].Opacity = .4f;
        SetUp((CardData?)null);
    }

    /// <summary>Words and stars on it stay readable whoever stands there.</summary>
    static Box Foot() => new Box { Color = Style.Shade.Fade(0),
        Lower = Style.Shade.Fade(.85f) }.At(Place.Bottom(84, up: 11, side: 11));

    /// <summary>Anybody by her id, with her name: not one of the player's cards.</summary>
    public void SetUp(int id)
    {
        if (CharacterTBL.GetData(id) is { } heroine)
        {
            Fill(heroine);
            name.Text = StringTBL.GetData(heroine.NameIndex);
        }
        else if (AideTBL.GetData(id) is { } aide)
        {
            Fill(aide);
            name.Text = StringTBL.GetData(aide.NameIndex);
        }
        else Fill((AideRefData?)null);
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
            row?.Class ?? 0);

    void Fill(AideRefData? row) =>
        Fill(row?.ReferenceID, row == null ? "" : Icons.Bust(row.ReferenceID, ofAide: true), row?.BoneStar ?? 0,
            row?.Property ?? 0, row?.Class ?? 0);

    void Fill(int? id, string picture, int grade, PROPERTY property, CLASS kind)
    {
        (face.On, empty.On) = (id != null, id == null);
        affection.Hide();
        level.Text = name.Text = "";
        if (id is not { } shown) return;
        index = shown;
        (portrait.Sprite, back.Sprite, frame.Sprite) = (picture, Icons.CardBack(grade), Icons.CardFrame(grade));
        (element.Sprite, type.Sprite) = (Icons.Element(property), Icons.AideClass(kind));
    }

    void SetLevel(int value, bool synchronised) =>
        level.Text = value <= 0 ? "" : Memo.Of(synchronised ? "<color=#17CBD6>Lv.{0}</color>"
            : "<color=#8CF8FF><size=18>Lv.</size></color>{0}", value);

    void SetStar(int star)
    {
        stars.SetStar(star, star);
        portrait.Grey = back.Grey = element.Grey = type.Grey = star == 0;
    }

    protected override void Resized()
    {
        var size = Math.Min(Node.Size.X / Width, Node.Size.Y / Height);
        face.Scale = empty.Scale = new(size);
    }
}
