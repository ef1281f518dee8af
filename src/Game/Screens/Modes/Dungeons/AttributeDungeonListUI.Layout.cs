/*
 * Builds the dungeon screen: the elements at the left, the boss in the middle, and below it the
 * levels, their prizes and the buttons to fight or clear. Layout makes nodes and ties them to the
 * handlers in the other half of the class. Select and ShowStep fill them afterwards, once an
 * element and a level are known.
 */
namespace Nivra.Game;

public sealed partial class AttributeDungeonListUI
{
    readonly AttributeElement[] elements = new AttributeElement[5];
    readonly BossView boss = new();
    Scenery ground = null!;
    Node unable = null!, playTime = null!;
    Label unableText = null!;
    Grid<AttributeDungeonStageReferenceData, StepCell> levels = null!;
    readonly RewardRow rewards = new(5);
    readonly Label[] chances = new Label[5];
    QuickClear quickClear = null!;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < elements.Length; i++)
        {
            // Index 0 stands for PROPERTY value 1, and Select counts the same way. The local gives
            // each button its own element to pass on.
            var property = (PROPERTY)(i + 1);
            elements[i] = new(property, () => OnClickAttribute(property));
        }
        // The prizes sit 40 above the quick clear buttons, which leaves room for the chances
        // hanging below them. The callbacks read step when they are called, so they follow the
        // level chosen last.
        var page = Page(Texts.Dungeons, this, scene: "places/dungeon_fire", guide: Texts.AboutDungeons, parts: [
            Dusk(480),
            boss.At(Place.Bottom(400, up: 440, side: 60)),
            playTime = Group(Place.TopMiddle(0, -8, 288, 32),
                new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.Fill()),
                new TimeLeft(() => Dungeons.DayTimer).At(Place.Fill())),
            levels = new Grid<AttributeDungeonStageReferenceData, StepCell>(Axes.Horizontal)
                { CellSize = new(120, 0), Gap = new(12), Before = 16, After = 16 }.At(Place.Bottom(80, up: 344)),
            rewards.At(Place.Bottom(112, up: QuickClear.Height + 40)),
            quickClear = new QuickClear("ATT_DUNGEON_OPTION", OnClickBattle, OnClickClear, () => ShowStep(step),
                chooseFloorBefore: () => OnClickStepSell(step - 1)),
            unable = Group(Place.TopMiddle(0, 16, 480, 112), Picture("panels/dark_panel", Place.Fill()),
                Picture("marks/lock", Place.MiddleLeft(20, 0, 72, 72), Fit.Contain),
                unableText = Text("", Place.Fill(100, 8, 20, 8), wrap: true)),
            Group(Place.TopLeft(8, 16, 88, 440), new Box { Color = Style.Night.Fade(.7f), Radius = 44 }.At(Place.Fill()),
                Column(Place.Fill(), gap: 12, align: .5f, parts: [.. elements.Select(element => element.Node)]))]);
        root.Add(page);
        // Page makes the scenery itself from the scene it is given, so it is looked up afterwards;
        // Select changes its sprite with the element.
        ground = page.GetBelow<Scenery>()!;
        levels.Chosen = OnClickStepSell;
        for (var i = 0; i < chances.Length; i++)
        {
            // Each label is a child of its prize and lies below its edge: 28 high and moved down
            // by 32, it keeps a gap of 4.
            rewards.Items[i].Node.Add(chances[i] = Count(Place.Bottom(28, up: -32), align: Align.Middle));
            chances[i].Color = Style.Gold;
        }
    }

    public override void Sample() => Apply();
}
