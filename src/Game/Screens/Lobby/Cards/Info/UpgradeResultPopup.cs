/*
 * Shows the outcome of a star upgrade: the figure, a ribbon with the stars, and four rows that set
 * old values against new. Both Apply overloads expect somebody who already has the new star; they
 * derive the former state, fill the rows and hand over to Celebrate, which starts the movements. A
 * heroine appears as the Live2D model and an aide as a still picture, so either overload clears
 * away the other's figure. The opacity of results doubles as the state by which Stays decides
 * whether a touch may close the popup.
 */
namespace Nivra.Game;

/// <summary>A heroine or an aide shines with one star more.</summary>
public sealed class UpgradeResultPopup : baseUI
{
    readonly Live2DModel charModel = new(Place.Fill(), withGround: false);
    readonly StateDetailListItem[] changes = [new(), new(), new(), new()];
    readonly Particles stars = new(Bursts.Stars(48, 760, 60));
    Image aideModel = null!;
    Node rays = null!, figure = null!, results = null!;
    UI_StarInfo UP_Star = null!;

    protected override void Layout(Node root)
    {
        root.Add(Over(
            Pressable(Place.Fill(), Leave),
            rays = Shine(Place.At(0, 200, 1100, 1100), Color.White),
            figure = Group(Place.Fill(0, 40, 0, -40), charModel.At(Place.Fill()),
                // An aide fills only the lower half of her picture.
                aideModel = Picture("", Place.BottomMiddle(0, 552, 680, 1208), Fit.Contain)),
            new Box { Color = Style.Night.Fade(0), Lower = Style.Night }.At(Place.Bottom(280, up: 400)),
            new Box { Color = Style.Night }.At(Place.Bottom(400)),
            stars.At(Place.BottomMiddle(0, 520, 200, 40)),
            results = Group(Place.Bottom(440, up: 88),
                Ribbon(Texts.StarAdded, Place.TopMiddle(0, -64, 560, 160), out _),
                UP_Star = new UI_StarInfo(56, big: true).At(Place.TopMiddle(0, 76, 336, 60)),
                Column(Place.Top(256, down: 156, side: 80), gap: 8,
                    parts: [.. changes.Select(row => row.At(Place.Top(56)).Node)])),
            CloseHint(40)));
        // The layer that leads to Leave lies at the bottom of the stack, so what covers it must
        // let touches through.
        figure.Touchable = results.Touchable = false;
    }

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 3));

    public void Apply(CardData card)
    {
        charModel.Apply(card.SkinID);
        aideModel.Sprite = "";
        var before = InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!;
        // Lowering the star here gives Compare the same heroine one star poorer: 5 becomes 4.
        before.Star--;
        // Row 0 is kept for the level cap; the span from 1 hands Compare the other three rows.
        changes[0].SetUp(Say(Texts.MostLevel), $"{card.GetStarMaxLevel(-1)}", $"{card.MAX_LEVEL}");
        StateDetailListItem.Compare(changes.AsSpan(1), before, card);
        Celebrate(card.BaseData.BoneStar, card.Star, card.MAX_STAR);
        charModel.SetMouseAudio(SoundManager.Play(Channel.Voice, $"char_voice_{SkinTBL.GetData(card.SkinID)?.Main_Dialogue_ID}"));
    }

    public void Apply(AideData aide)
    {
        charModel.Node.Hide();
        aideModel.Sprite = $"aide_full_{aide.BaseData.ReferenceID}";
        changes[0].SetUp(Say(Texts.MostLevel), $"{aide.GetStarMaxLevel(-1)}", $"{aide.MAX_LEVEL}");
        // No lowered copy is needed for an aide: the same one is compared at -1 and at 0 stars'
        // distance.
        StateDetailListItem.Compare(changes.AsSpan(1), aide, -1, 0);
        Celebrate(aide.BaseData.BoneStar, aide.Star, aide.MAX_STAR);
    }

    void Celebrate(int grade, int star, int most)
    {
        foreach (var part in rays.Children) part.Get<Image>()!.Color = Tints.Grade(grade).Fade(.7f);
        UP_Star.SetStar(star, most);
        OnEnter();
        // The starting scale and the zero opacity must be set before the movements begin, since
        // these name just their goal. The particles wait until .75, shortly after the figure has
        // settled at .7.
        figure.Scale = new(1.25f);
        figure.ScaleTo(1, .7).Ease(Ease.OutCubic);
        (results.Opacity, UP_Star.Node.Scale) = (0, new(2.2f));
        stars.Node.Hide();
        this.Later(.75, stars.Node.Show);
        Tell(.6);
    }

    /// <summary>
    /// With a delay of .6 the results fade in from .6 to .9, and the stars shrink into place from
    /// .7 to 1.05.
    /// </summary>
    void Tell(double delay)
    {
        results.FadeTo(1, .3).Delay(delay);
        UP_Star.Node.ScaleTo(1, .35).Ease(Ease.OutBack).Delay(delay + .1);
    }

    /// <summary>Nobody leaves before he has seen what it has brought; a touch only brings that up at once.</summary>
    protected override bool Stays()
    {
        // At exactly 0 the fade has not begun, so it is started now; between 0 and 1 it is running
        // and the touch does nothing more; at 1 leaving is allowed.
        if (results.Opacity == 0) Tell(0);
        return results.Opacity < 1;
    }
}
