namespace Nivra.Game;

/// <summary>A tower, with the floor that comes next.</summary>
sealed class TowerKind : Cell<TowerTypeReferenceData>
{
    static readonly Color plain = Colors.Read("9a8cff");

    readonly Box tint = new() { Radius = 24 };
    readonly Image element;
    readonly Label title, stepText, conditionText;
    readonly Node unable, allClear;
    bool isOpenToday, isReached, isDone;

    public TowerKind()
    {
        var place = Picture("places/tower", Place.Fill(), Fit.Cover);
        place.Part = new(0, .6f, 1, .2f);
        var view = Group(Place.Fill(), place, tint.At(Place.Fill()), Picture("masks/dusk", Place.Fill()));
        view.Attach(new Mask("masks/journey"));
        Node.Add(Pressable(Place.Fill(), OnClickTower, view, Picture("panels/picture_rim", Place.Fill()),
            element = Picture("", Place.MiddleLeft(24, 0, 88, 88), Fit.Contain),
            title = Heading("", Place.Fill(left: 132, top: 24, right: 200, bottom: 64)),
            conditionText = Text("", Place.Fill(left: 132, top: 84, right: 200, bottom: 24), Style.Small, Align.Left),
            stepText = Heading("", Place.Right(176, from: 24)),
            allClear = Picture("marks/cleared", Place.MiddleRight(24, 0, 168, 80), Fit.Contain),
            unable = Group(Place.Fill(), new Box { Color = Style.Shade.Fade(.6f), Radius = 24 }.At(Place.Fill(4, 4, 4, 4)), Picture("marks/lock", Place.MiddleRight(56, 0, 72, 72), Fit.Contain))));
        title.Align = Align.Left;
        (stepText.Size, stepText.Color) = (40, Style.Gold);
    }

    public override void Show(TowerTypeReferenceData tower)
    {
        var type = tower.towerType;
        var today = (int)World.Clock.Now.DayOfWeek;
        isOpenToday = tower.ConditionOpenDay == 0 || today == tower.OpenDay1 || today == tower.OpenDay2 || today == tower.OpenDay3;
        isReached = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= tower.ConditionStage;

        var property = (PROPERTY)(type - TOWER_TYPE.BASIC_TOWER);
        element.Sprite = property == PROPERTY.NONE ? "menu/tower" : Icons.Element(property);
        tint.Color = (property == PROPERTY.NONE ? plain : Tints.Element(property)).Fade(.35f);
        title.Text = TowerTypeTBL.GetTypeName(type);
        conditionText.Text = tower.ConditionOpenDay == 0 ? "" : Say((tower.OpenDay1, tower.OpenDay2) switch { (3, 6) => 113022, (2, 5) => 113021, _ => 113020 });

        var last = TowerStageTBL.GetData(TowerManager.I.GetLastStageID(type));
        isDone = last != null && TowerManager.IsClearTower(type, last.ReferenceID);
        stepText.Text = Say(Texts.Floor, isDone ? last!.StageNum : (last?.StageNum ?? 0) + 1);
        unable.On = !isReached || !isOpenToday;
        allClear.On = isDone && !unable.On;
        stepText.Node.On = !allClear.On && !unable.On;
    }

    void OnClickTower()
    {
        if (allClear.On) return;
        if (!unable.On) Grid.Choose((int)Item.towerType);
        else if (!isOpenToday) GlobalUI.ShowShortMessage(Say(Texts.ClosedToday));
        else if (StageTBL.GetData(Item.ConditionStage) is { } stage) GlobalUI.ShowShortMessage(Say(Texts.OpenedByStage, StageManager.CovertTitle(stage)));
    }
}
