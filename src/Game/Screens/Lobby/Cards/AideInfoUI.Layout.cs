/*
 * Builds the aide screen and keeps in fields the parts that change from aide to aide. Nothing here
 * draws a particular aide: texts and pictures start empty and are filled by OnReveal and ShowBond,
 * the figure and scenery by Show. Buttons are wired to the handlers of the other half, which read
 * the current aide when pressed.
 */
namespace Nivra.Game;

public sealed partial class AideInfoUI
{
    /// <summary>Aides are small and stand low in their pictures.</summary>
    readonly Live2DModel model = new(Place.Fill(16, -376, 16, 494), withGround: false);
    readonly GameObjectPool levelupObjPool = Bursts.Pool(Bursts.Stars(20, 460, 44));
    readonly NamePlate plate = new();
    /// <summary>
    /// The order is fixed by OnReveal, which fills box i with the AIDE_STAT_TYPE of value i + 1.
    /// </summary>
    readonly StatBox[] stats = [new("skills/attack_up", 146), new("skills/defence_up", 146), new("skills/heal", 146)];
    GrowthPanel growth = null!;
    StarQuestion upgradePopup = null!;
    readonly Scenery ground = new();
    Image slot_link_obj = null!, bondIcon = null!;
    Label text_Level = null!, bondTitle = null!, bondText = null!, buff = null!, useBuffText = null!;
    CardInfoUI equipCard = null!;
    /// <summary>
    /// Arrows to the neighbours in the list; OnReveal hides the one that would lead past an end.
    /// </summary>
    Node LeftCard = null!, RightCard = null!;

    protected override void Layout(Node root)
    {
        var shade = new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.95f) }
            .At(Place.Bottom(300, up: PlayerInfoUI.Foot - 40));
        // The shade lies over the figure and must let touches through to it.
        shade.Node.Touchable = false;
        // The star question is created further down, so it is reached through a lambda that looks
        // it up when pressed. The same goes for aide, which is null until Show has run.
        growth = new GrowthPanel([10], RaiseTo, () => upgradePopup!.Ask(aide), OnClickActiveCard);
        // Added from back to front: scenery, figure and shade first, then the controls, and last
        // the burst of stars and the star question, which must lie above the rest.
        root.Add(ground, model.At(Place.Fill()), shade,
            new Ways(Leave),
            LeftCard = IconButton("buttons/arrow_left", Place.MiddleLeft(8, 180, 64, 64), () => OnNextCard(false)),
            RightCard = IconButton("buttons/arrow_right", Place.MiddleRight(8, 180, 64, 64), () => OnNextCard(true)),
            Column(Place.TopRight(8, 88, UI_RoundButton.Width, 200),
                parts: [new UI_RoundButton("menu/story", Texts.Stories, OnClickAideStory)
                    .Marked(() => aide?.isStoryReward() == true)]),
            plate.At(Place.Bottom(112, up: PlayerInfoUI.Foot + 12, side: 16)),
            new Box { Color = Style.Night }.At(Place.Bottom(PlayerInfoUI.Foot)),
            Panel(Place.Bottom(PlayerInfoUI.Foot, side: 8) with { Position = new(0, 4) },
                Group(Place.Fill(16, 12, 16, 12),
                    Text("Lv.", Place.TopLeft(4, 8, 48, 40), Style.Body, Align.Left, Style.Faint),
                    text_Level = Text("", Place.TopLeft(48, 2, 140, 48), 36, Align.Left),
                    Row(Place.TopRight(0, 6, 456, 44), gap: 8, align: 1, parts: [stats[0], stats[1], stats[2]]),
                    Pressable(Place.TopLeft(0, 60, 120, 150), OnClickEquipButton,
                        equipCard = new CardInfoUI().At(Place.Fill()),
                        slot_link_obj = Picture("menu/companion", Place.TopRight(-12, -4, 48, 48), Fit.Contain)),
                    Group(Place.TopRight(0, 60, 536, 150), Picture("panels/dark_panel", Place.Fill()),
                        bondIcon = Picture("", Place.TopLeft(20, 12, 32, 32), Fit.Contain),
                        bondTitle = Strong("", Place.TopLeft(60, 12, 464, 32), align: Align.Left),
                        bondText = Text("", Place.Top(28, down: 48, side: 24), Style.Small, Align.Left),
                        buff = Strong("", Place.Top(32, down: 76, side: 24), 22, Align.Left, Style.Gold),
                        useBuffText = Text("", Place.Top(28, down: 110, side: 24), Style.Small, Align.Left)),
                    growth.At(Place.Bottom(164)))),
            levelupObjPool.At(Place.At(0, 160, 200, 200)),
            upgradePopup = new StarQuestion(OnClick_UpgradeOk));
        // Lets the figure itself ask for the next aide, with the same stop at both ends of the
        // list as the arrows.
        model.NextCard = OnNextCard;
    }
}
