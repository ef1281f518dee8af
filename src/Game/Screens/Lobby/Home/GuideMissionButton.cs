/*
 * Shows the current guide mission with one of two buttons, chosen by its state. The mission is not
 * kept here: SetUp and both presses ask MissionManager for it anew, so they work on what is
 * current then. The lobby calls SetUp whenever it shows its news, and a reward that was given
 * calls it again. A press on the strip itself runs the action handed to the constructor.
 */
namespace Nivra.Game;

/// <summary>
/// The next thing to do, for whoever doesn't know where to go: leads there, or gives the reward for what is done.
/// </summary>
sealed class GuideMissionButton : Component
{
    readonly Label descText;
    readonly Node highLightObj;
    readonly UI_Button moveBtn, rewardBtn;

    public GuideMissionButton(Action open)
    {
        // Both buttons take this place, so SetUp may show only one of them at a time.
        var at = Place.MiddleRight(12, 0, 112, 60);
        Node.Add(
            Whole = Pressable(Place.Fill(), open,
                Picture("panels/tooltip", Place.Fill()),
                Picture("items/scroll", Place.MiddleLeft(10, 2, 60, 60), Fit.Contain),
                descText = Text("", Place.Fill(left: 78, top: 10, right: 132, bottom: 10), align: Align.Left, wrap: true)),
            highLightObj = Picture("shine/glow", Place.MiddleRight(-24, 0, 192, 96)),
            moveBtn = Button(Texts.Go, Verb.Go, at, OnClickMove),
            rewardBtn = Button(Texts.Claim, Verb.Claim, at, OnClickReward),
            new IssueMark(() => MissionManager.I.GetMissionRewardCheck(MissionCategory.Guide))
                .At(Place.TopRight(-8, -8, 32, 32)));
        descText.Shrink = descText.Heavy = true;
        highLightObj.Get<Image>()!.Glow = true;
        highLightObj.FadeTo(.3f, .8).Ease(Ease.InOutQuad).Loop();
    }

    /// <summary>The strip, and its button: it leads on, or gives what is earned.</summary>
    public Node Whole { get; }
    /// <summary>
    /// Depends on the last SetUp: the move button while the mission is Ready, otherwise the reward
    /// button, even if that is hidden.
    /// </summary>
    public Node Way => moveBtn.Node.On ? moveBtn : rewardBtn;

    public void SetUp()
    {
        var mission = MissionManager.I.GetCurrentGuideMission();
        Node.On = mission != null;
        // Without a mission the whole strip is off, and its old text and buttons stay as they were
        // until the next one comes.
        if (mission == null) return;
        // The strip has no bar that shows how far he is.
        descText.Text = mission is { state: MissionState.Ready, needCount: > 1 }
            ? $"{mission.titleText} ({mission.count:N0}/{mission.needCount:N0})"
            : mission.titleText;
        moveBtn.Node.On = mission.state == MissionState.Ready;
        rewardBtn.Node.On = mission.state == MissionState.Reward;
        // Only a Ready mission of guide level 1 glows; the light goes when its reward is due.
        highLightObj.On = moveBtn.Node.On && mission.guideLevel == 1;
    }

    static void OnClickMove()
    {
        World.Platform.Note("MAIN_GUAID");
        if (MissionManager.I.GetCurrentGuideMission() is not { } mission) return;
        // The lock is asked first, so that a closed content gives its reason instead of a page.
        if (!ContentsManager.CheckUnLockContent(mission.missionType, out var closed)) GlobalUI.ShowShortMessage(closed);
        else if (mission.missionType == MISSION_TYPE.Level_Synchronization) GlobalUI.ShowSeats();
        else GlobalUI.MissionMovePage(mission);
    }

    void OnClickReward()
    {
        World.Platform.Note("MAIN_GUAID");
        // Nothing changes before the server agrees; SetUp then shows whichever mission is current,
        // and a refusal leaves the strip as it is.
        if (MissionManager.I.GetCurrentGuideMission() is { } mission)
            NetManager.MissionReward(MissionCategory.Guide, mission.index, worked => { if (worked) SetUp(); });
    }
}
