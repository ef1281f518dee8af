/*
 * Lays marks over a CardInfoUI face and hands a press anywhere on it to OnClick. ApplyData binds a
 * card and sets picture, stars, lock and team, then calls Apply, which refreshes what growth
 * changes and clears passing marks such as selection and arrows. Callers therefore set those marks
 * after either call. Mask and heart are left alone by both, and stay until their own setters
 * change them.
 */
namespace Nivra.Game;

/// <summary>An owned card with all her marks: the stars of her birth, "+N" for those added, her team, and more.</summary>
public sealed class Card : Component
{
    /// <summary>
    /// Teams 1 to 5 are shown with their number, 6 with the arena mark, 7 and up with the bare team
    /// word; 0 hides the group.
    /// </summary>
    const int Stars = 7, ArenaTeam = 6;

    readonly CardInfoUI face = new();
    readonly Node[] StarGroup = new Node[Stars];
    readonly Node Mask, Lock, SkinLock, NewCard, teamGroup, Select, SelectCheck, counter, weak;
    readonly Label level, Limit, teamText, heart;

    public Card()
    {
        // The row below takes these pictures as its parts, so they must exist before it is built.
        for (var i = 0; i < Stars; i++) StarGroup[i] = Picture("star_small_on_1", Place.At(0, 0, 22, 22), Fit.Contain);
        Node.Place = Place.At(0, 0, CardInfoUI.Width, CardInfoUI.Height);
        Node.Add(Pressable(Place.Fill(), () => OnClick?.Invoke(this),
            face.At(Place.Fill()),
            Row(Place.Bottom(22, up: 14), gap: -4, parts: StarGroup),
            level = Count(Place.Bottom(36, up: 34, side: 16), 28, Align.Bottom),
            Limit = Count(Place.TopRight(12, 10, 56, 32), Style.Body, Align.Right),
            heart = Count(Place.TopRight(12, 40, 56, 28), Style.Small, Align.Right),
            teamGroup = Group(Place.BottomMiddle(0, -12, 96, 26),
                new Box { Color = Style.Contour, Radius = 13 }.At(Place.Fill()),
                teamText = Strong("", Place.Fill(6, 0, 6, 0), Style.Small, color: Style.Cream)),
            Lock = Picture("marks/lock", Place.BottomLeft(-2, 36, 36, 36), Fit.Contain),
            SkinLock = Picture("menu/wardrobe", Place.BottomRight(-2, 36, 36, 36), Fit.Contain),
            counter = Picture("buttons/arrow_up", Place.MiddleRight(0, 14, 32, 32), Fit.Contain),
            weak = Picture("buttons/arrow_down", Place.MiddleRight(0, -14, 32, 32), Fit.Contain),
            NewCard = Picture("marks/new", Place.TopMiddle(0, -12, 48, 48), Fit.Contain),
            Mask = new Box { Color = Style.Shade.Fade(.6f), Radius = 16 }.At(Place.Fill(4, 4, 4, 4)),
            Select = Picture("panels/list_row_selected", Place.Fill()).Faded(.5f),
            SelectCheck = Picture("marks/done", Place.At(0, 0, 80, 80), Fit.Contain)));
        (Limit.Color, heart.Color) = (Style.Gold, Style.Bad);
        // Neither ApplyData nor Apply switches these two, so they need their hidden start here.
        Mask.On = heart.Node.On = false;
    }

    public CardData? cardData { get; set; }
    public Action<Card>? OnClick { get; set; }

    /// <summary>She has taken the place of another while a team is being chosen.</summary>
    public bool bCheck { get; set; }

    public void ApplyData(CardData card)
    {
        cardData = card;
        // Set up by id, the face stays in colour and leaves its own level, name and stars empty;
        // the labels and star row of this class show them instead.
        face.SetUp(card.BaseData.ReferenceID, named: false);
        // With 3 stars of birth, pictures 0 to 2 are on and the other four off, which also clears
        // those of the card before.
        for (var i = 0; i < Stars; i++) StarGroup[i].On = i < card.BaseData.BoneStar;
        SetLock(card.Lock);
        SetTeam(card.GetTeamIndex());
        Apply();
    }

    /// <summary>After she has grown; her picture, her lock and her team stay as they are.</summary>
    public void Apply()
    {
        // Needs a card from ApplyData; without one, the first read below throws.
        var card = cardData!;
        // Brings the level back after SetRewardMode; lock and team return only through ApplyData
        // or, for the lock, SetLock.
        Node.On = level.Node.On = true;
        Select.On = SelectCheck.On = SkinLock.On = false;
        SetWeakProperty(false);
        level.Text = Memo.Of("<size=24>Lv.</size>{0}", card.LEVEL);
        SetLimit(card.Star);
        NewCard.On = card.bNewCard;
        face.SetElement(card.BaseData.Property);
    }

    public void SetLimit(int added) => (Limit.Node.On, Limit.Text) = (added > 0, Memo.Of("+{0}", added));

    /// <summary>The teams of the later modes have no name, only the mark.</summary>
    void SetTeam(int team) => (teamGroup.On, teamText.Text) = (team > 0, team switch
    {
        < ArenaTeam => $"{Say(Texts.TeamNumber)} {team}",
        ArenaTeam => Say(Texts.ArenaTeamMark),
        _ => Say(Texts.TeamNumber),
    });

    public void SetSelect(bool on) => Select.On = on;
    public void SetSelectCheck(bool on) => SelectCheck.On = on;
    public void SetLock(bool on) => Lock.On = on;
    public void SetMask(bool on) => Mask.On = on;
    public void SetSkinLock(bool on) => SkinLock.On = on;
    public void SetWeakProperty(bool on) => counter.On = weak.On = on;

    /// <summary>
    /// Lights one arrow at most: any other result turns both off.
    /// </summary>
    public void SetProperty(PROPERTY_RESULT result) =>
        (counter.On, weak.On) = (result == PROPERTY_RESULT.COUNTER, result == PROPERTY_RESULT.WEAK);

    /// <summary>
    /// The new mark goes as well, until Apply reads it from the card again.
    /// </summary>
    public void HideTeamGroup() => teamGroup.On = NewCard.On = false;

    /// <summary>Nobody owns her yet.</summary>
    public void SetRewardMode() => level.Node.On = Lock.On = teamGroup.On = false;

    /// <summary>
    /// Shown even at 0, unlike the added stars, so only HideHeart takes it away.
    /// </summary>
    public void SetHeart(int affection) => (heart.Node.On, heart.Text) = (true, Memo.Of("♥{0}", affection));
    public void HideHeart() => heart.Node.Hide();
}
