/*
 * Draws one tower in the list: its picture in the element's colours, its opening days and the
 * floor that comes next. Show works out from the clock, the player's progress and the last cleared
 * floor whether the tower is locked or finished. OnClickTower later relies on those results,
 * either choosing the tower or saying why it is closed.
 */
namespace Nivra.Game;

/// <summary>A tower, with the floor that comes next.</summary>
sealed class TowerKind : Cell<TowerTypeReferenceData>
{
    readonly Image place, element;
    readonly Box tint = new();
    readonly Label title, stepText, conditionText;
    readonly Node shade, unable, allClear;
    bool isOpenToday, isReached, isDone;

    public TowerKind()
    {
        Node.Add(Pressable(Place.Fill(), OnClickTower,
            Glimpse(Place.Fill(), "masks/journey", out place, tint.At(Place.Fill()), Picture("masks/side", Place.Fill()),
                shade = new Box { Color = Style.Shade.Fade(.45f) }.At(Place.Fill())),
            element = Picture("", Place.MiddleLeft(24, 0, 96, 96), Fit.Contain),
            title = Heading("", Place.Fill()),
            conditionText = Count(Place.Fill(left: 140, top: 88, right: 200, bottom: 36), Style.Small, Align.Left),
            stepText = Heading("", Place.Fill()),
            unable = Picture("marks/lock", Place.MiddleRight(88, 28, 64, 64), Fit.Contain),
            allClear = Picture("marks/cleared", Place.MiddleRight(36, 28, 168, 72), Fit.Contain)));
        title.Align = Align.Left;
    }

    public override void Show(TowerTypeReferenceData tower)
    {
        var type = tower.towerType;
        isOpenToday = tower.IsOpenOn(World.Clock.Now.DayOfWeek);
        isReached = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= tower.ConditionStage;

        var property = (PROPERTY)(type - TOWER_TYPE.BASIC_TOWER);
        element.Sprite = property == PROPERTY.NONE ? "menu/tower" : Icons.Element(property);
        TowerLook.Dye(place, tint, property);
        // Read downwards, the rows show the tower from its top to its gate.
        (place.Sprite, place.Part) = ("places/tower", new(0, .76f - .075f * (int)property, 1, .125f));
        // A tower with opening days lifts its title by 18 to make room for the line about them.
        title.Node.Place = Place.MiddleLeft(140, tower.ConditionOpenDay == 0 ? 0 : 18, 340, 48);
        title.Text = TowerTypeTBL.GetTypeName(type);
        // The pair of days picks the text; any pair other than these two gets the Monday one.
        conditionText.Text = tower.ConditionOpenDay == 0 ? "" : Say((tower.OpenDay1, tower.OpenDay2) switch
        {
            (3, 6) => Texts.TowerOnWednesday, (2, 5) => Texts.TowerOnTuesday, _ => Texts.TowerOnMonday,
        });

        var last = TowerStageTBL.GetData(TowerManager.I.GetLastStageID(type));
        isDone = last != null && TowerManager.IsClearTower(type, last.ReferenceID);
        // Nothing cleared gives floor 1, and a last floor 7 gives 8. A finished tower stays at its
        // top floor, as there is no next one.
        stepText.Text = Say(Texts.Floor, isDone ? last!.StageNum : (last?.StageNum ?? 0) + 1);
        shade.On = unable.On = !isReached || !isOpenToday;
        // The lock wins: a finished tower on a closed day shows the lock and not the cleared mark,
        // which sits in the same corner.
        allClear.On = isDone && !unable.On;
        var isBelowMark = unable.On || allClear.On;
        stepText.Node.Place = Place.MiddleRight(32, isBelowMark ? -32 : 0, 176, 56);
        (stepText.Size, stepText.Color) = (isBelowMark ? 28 : 40, unable.On ? Style.Faint : Style.Gold);
    }

    void OnClickTower()
    {
        if (allClear.On) return;
        // Hands over the tower's type instead of its row; the list's Chosen handler casts it back.
        // If the tower is both closed today and not yet reached, the message about the day comes
        // first.
        if (!unable.On) Grid.Choose((int)Item.towerType);
        else if (!isOpenToday) GlobalUI.ShowShortMessage(Say(Texts.ClosedToday));
        else if (StageTBL.GetData(Item.ConditionStage) is { } stage)
            GlobalUI.ShowShortMessage(Say(Texts.OpenedByStage, StageManager.CovertTitle(stage)));
    }
}
