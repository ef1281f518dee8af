/*
 * Builds the lab screen once and keeps hold of the parts that change. Layout sets out one page for
 * both labs and leaves most of its texts and the flask's picture empty, for OnReveal to fill
 * whenever the lab or its level changes. The popup that tells of a raised level is made here too,
 * and ReceiveLevelUpResult fills and shows it. The nodes and labels marked null! have no value
 * until Layout has run, so nothing may touch them earlier.
 */
namespace Nivra.Game;

public sealed partial class LabUI
{
    /// <summary>
    /// One row per bonus. Its length drives the loops in OnReveal and ReceiveLevelUpResult, so each
    /// lab in labs needs a name, and each table row a value, for every entry.
    /// </summary>
    readonly LabStat[] stats = [new(), new(), new()];
    /// <summary>
    /// One more than stats: the first tells of the level, the others of the bonuses.
    /// </summary>
    readonly StateDetailListItem[] changes = [new(), new(), new(), new()];
    readonly Particles stars = new(Bursts.Stars(36, 620, 48));
    readonly UI_ItemInfo cost = new();
    Tabs tabs = null!;
    Label title = null!, about = null!, level = null!, owned = null!;
    Image flask = null!;
    Node result = null!, price = null!, topLevel = null!;

    protected override void Layout(Node root)
    {
        // Heights are worked out by hand: three rows of 80 with two gaps of 12 fill the column of
        // 264. The panel at the bottom holds both topLevel and price, of which OnReveal shows one
        // at a time.
        root.Add(Page(out title, this, scene: "places/lab", guide: Texts.AboutLab, parts: [
            new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.6f) }.At(Place.Fill()),
            tabs = Tabs(Place.Top(72, side: 16), SelectGroup, [.. labs.Select(lab => (Words)lab.Title)])
                .Marked(eIssueMarkMenuType.LabEnchance, eIssueMarkMenuType.LabResource),
            Shine(Place.TopMiddle(0, 72, 480, 480), Style.Gold.Fade(.6f)),
            flask = Picture("", Place.TopMiddle(0, 108, 280, 360), Fit.Contain),
            level = Heading("", Place.Top(56, down: 512)),
            about = Text("", Place.Top(36, down: 568), color: Style.Ink),
            Column(Place.Top(264, down: 632, side: 56), gap: 12, parts: [.. stats.Select(stat => stat.At(Place.Top(80)).Node)]),
            Group(Place.Bottom(128, up: 40, side: 56), Picture("panels/dark_panel", Place.Fill()),
                topLevel = Text(Texts.TopLabLevel, Place.Fill(), color: Style.Gold),
                price = Group(Place.Fill(),
                    cost.At(Place.MiddleLeft(12, 0, 104, 104)), owned = Text("", Place.Fill(left: 128, right: 296)),
                    Button(Texts.RaiseLevel, Verb.LevelUp, Place.MiddleRight(16, 0, 264, 88), OnClickLevelUp)
                        .Marked(eIssueMarkMenuType.LabLevelUp)))]),
            result = Popup(out var box, Texts.LevelUp, 600, 440, null,
                Column(Place.Fill(), gap: 8, parts: [.. changes.Select(change => change.At(Place.Top(72)).Node)])));
        // A press anywhere on the popup closes it, as it has no button of its own.
        result.Add(stars.At(Place.TopMiddle(0, 436, 120, 120)), Pressable(Place.Fill(), () => result.Hide()), CloseHint(104));
        // Below the band that tells of the gain in power.
        box.Position = new(0, -256);
        result.Hide();
        stars.Node.Hide();
    }

    /// <summary>A bonus of the lab, in tenths of a percent.</summary>
    sealed class LabStat : Component
    {
        readonly Label type, number;

        public LabStat() => Node.Add(
            Picture("panels/list_row", Place.Fill()),
            type = Text("", Place.Fill(left: 32, right: 200), align: Align.Left),
            number = Text("", Place.Right(176, from: 32), Style.Large, Align.Right, Style.Gold));

        public void SetUp(string name, float tenths) => (type.Text, number.Text) = (name, Percent(tenths));

        /// <summary>
        /// The table counts in tenths, so 125 is shown as 12.5%.
        /// </summary>
        public static string Percent(float tenths) => $"{tenths * .1f:f1}%";
    }
}
