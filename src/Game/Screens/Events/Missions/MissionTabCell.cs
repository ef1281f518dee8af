/*
 * Draws one tab of the guide, whose item is the level itself, counted from 1. A press sends that
 * level to MissionUI.SelectGuide, also when it is locked, so that the player can be told why.
 */
namespace Nivra.Game;

/// <summary>A page of the guide.</summary>
sealed class MissionTabCell : Cell<int>
{
    readonly Image bgImage;
    readonly Label titleText;
    readonly Node lockObj, issueObj;

    public MissionTabCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item),
        bgImage = Picture("", Place.Fill()),
        titleText = Text("", Place.Fill(8, 4, 8, 8)),
        lockObj = Picture("marks/lock", Place.TopRight(-4, -6, 34, 34), Fit.Contain),
        issueObj = Badge(Place.TopRight(-4, -4, 28, 28))));

    public override void Show(int level)
    {
        // Pages up to guideMaxLevel are open; with 3, page 3 is open and page 4 has the lock.
        var open = level <= MissionManager.I.guideMaxLevel;
        bgImage.Sprite = Selected ? "panels/list_row_selected" : open ? "panels/list_row" : "panels/list_row_disabled";
        titleText.Text = Say(Texts.GuidePage, level);
        titleText.Node.Opacity = open ? 1 : .4f;
        lockObj.On = !open;
        // A locked page gets no badge, which would also lie over the lock in the same corner.
        issueObj.On = open && MissionManager.I.GetGuideMissionList(level).Exists(mission => mission.state == MissionState.Reward);
    }
}
