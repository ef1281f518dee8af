namespace Nivra.Game;

public sealed partial class AttributeDungeonListUI
{
    readonly AttributeElement[] elements = new AttributeElement[5];
    readonly BossView boss = new();
    Scenery ground = null!;
    Node unable = null!;
    Label unableText = null!;
    TimeLeft playTime = null!;
    Grid<AttributeDungeonStageReferenceData, StepCell> levels = null!;
    readonly RewardRow rewards = new(5);
    InstantBattleUI battle = null!, clear = null!;
    UI_Button pastClear = null!;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < elements.Length; i++)
        {
            var property = (PROPERTY)(i + 1);
            elements[i] = new(property, () => OnClickAttribute(property));
        }
        var page = Page(Texts.Dungeons, Leave, scene: "places/dungeon_fire", guide: Texts.AboutDungeons, parts: [
            Row(Place.Top(100), gap: 20, parts: [.. elements.Select(element => element.Node)]),
            playTime = new TimeLeft(() => Dungeons.DayTimer).At(Place.Top(28, down: 104)),
            boss.At(Place.Fill(60, 136, 60, 424)),
            Dusk(432),
            levels = new Grid<AttributeDungeonStageReferenceData, StepCell>(Axes.Horizontal)
                { CellSize = new(104, 0), Gap = new(12), Before = 16, After = 16 }.At(Place.Bottom(80, up: 316)),
            rewards.At(Place.Bottom(112, up: 184)),
            clear = new InstantBattleUI(OnClickClear, Texts.ClearNow, "items/ticket_skip").At(Place.BottomLeft(16, 32, 336, 104)),
            pastClear = Button(Texts.ClearTheLevelBefore, Look.Secondary, Place.BottomLeft(16, 44, 336, Style.ButtonHeight), () => OnClickStepSell(step - 1)),
            battle = new InstantBattleUI(OnClickBattle).At(Place.BottomRight(16, 32, 336, 104)),
            unable = Group(Place.Fill(0, 136, 0, 424), new Box { Color = Style.Shade.Fade(.6f) }.At(Place.Fill()),
                Picture("marks/lock", Place.At(0, 64, 96, 96), Fit.Contain), unableText = Text("", Place.At(0, -48, 600, 96), wrap: true))]);
        root.Add(page);
        ground = page.GetBelow<Scenery>()!;
        levels.Chosen = OnClickStepSell;
    }

    public override void Sample()
    {
        for (var element = PROPERTY.FIRE; element <= PROPERTY.DARK; element++)
            AttributeDungeonManager.I.AddAttributeDungeonClearInfo(element, 1, 0, AttributeDungeonStageTBL.GetAttDungeonStageList(element).ElementAtOrDefault(3)?.ReferenceID ?? -1);
        Apply();
    }
}
