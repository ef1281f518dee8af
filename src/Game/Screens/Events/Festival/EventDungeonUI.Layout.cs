/*
 * Lays out the dungeon's screen: the boss, the ladder, the chosen floor's rewards and skills, and
 * the buttons for battle and quick clear. OnReveal fills it for the floor in step. The ladder and
 * the quick clear's step back both go through OnClickStepSell, so the same checks hold for both.
 * The shade for an ended event is added last, to lie over everything else.
 */
namespace Nivra.Game;

public sealed partial class EventDungeonUI
{
    readonly BossView boss = new();
    readonly SkillSlots skills = new() { HidesLocked = true };
    readonly RewardRow rewards = new(3, align: 0);
    Grid<DungeonStep, EventDungeonStepCell> levels = null!;
    /// <summary>
    /// Made in Layout; bWait writes to it whenever it is set, so that must not happen earlier.
    /// </summary>
    QuickClear quickClear = null!;
    Label titleText = null!, unableText = null!;
    Node receivedObj = null!, unableObj = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, this, scene: "places/dungeon_dark", parts: [
            Dusk(520),
            RemainTime(Place.TopMiddle(0, 0, 280, 36)),
            boss.At(Place.Bottom(400, up: 440, side: 60)),
            levels = new Grid<DungeonStep, EventDungeonStepCell>(Axes.Horizontal)
                { CellSize = new(120, 0), Gap = new(12), Before = 16, After = 16 }.At(Place.Bottom(80, up: 348)),
            Panel(Place.BottomLeft(16, 192, 336, 144),
                Text(Texts.FloorRewards, Place.Top(32, down: 8, side: 20), Style.Small, Align.Left, Style.Faint),
                rewards.At(Place.BottomLeft(16, 12, 352, 112)),
                receivedObj = Picture("marks/done", Place.BottomLeft(72, 24, 56, 56), Fit.Contain),
                IconButton("items/chest_gold", Place.BottomRight(16, 16, 80, 80), OnClickRandomBoxItemButton)),
            Panel(Place.BottomRight(16, 192, 336, 144),
                Text(Texts.BossSkills, Place.Top(32, down: 8, side: 20), Style.Small, Align.Left, Style.Faint),
                skills.At(Place.At(0, -16, 448, 104))),
            quickClear = new QuickClear("EVENT_DUNGEON_OPTION", OnClickBattle, OnClickClear, OnReveal,
                () => OnClickStepSell(step - 1)),
            unableObj = Group(Place.Fill(),
                new Box { Color = Style.Shade.Fade(.75f) }.At(Place.Fill()),
                unableText = Heading("", Place.Fill(32, 0, 32, 0)))]));
        rewards.Scale = .75f;
        // At this scale the row, 448 wide, takes about 314 of its panel's 336.
        skills.Node.Scale = new(.7f);
        levels.Chosen = OnClickStepSell;
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.DUNGEON);
}
