/*
 * Decides what a press on the talk button leads to, and plays the talk of the server's date.
 * StartDailyDailogue looks at the stage reached first, then at the day's count, and ends in a
 * message, the advert popup or the talk itself. The story popup hands its points to the server.
 */
namespace Nivra.Game;

/// <summary>Once a day somebody wants to talk; who listens to more of it watches an advert for each.</summary>
public sealed partial class MainSceneUI
{
    static int TalkStage => DefaultDataTBL.GetData(DefaultData.daily_talk_stage);

    static StoryDailyTalkRef? Talk => StoryDailytalkTBL.GetTodayData(PlayerData.I.ServerTime.Date);

    void StartDailyDailogue()
    {
        // With an add count of 2, a count of 0 plays freely, 1 and 2 go by way of the advert, and
        // 3 is refused.
        var talks = PlayerData.I.dailyTalkCount;
        if (Reached < TalkStage && StageTBL.GetData(TalkStage) is { } stage)
            GlobalUI.ShowShortMessage(Say(Texts.OpenedByStage, StageManager.CovertTitle(stage)));
        else if (talks > DefaultDataTBL.GetData(DefaultData.daily_talk_add_count))
            GlobalUI.ShowShortMessage(Say(Texts.NoMoreTalks));
        else if (talks == 0) PlayDailyTalkStory(forAdvert: false);
        else GlobalUI.Get<DailyTalkGuidePopup>().Apply(() => PlayDailyTalkStory(forAdvert: true));
    }

    void PlayDailyTalkStory(bool forAdvert)
    {
        if (Talk is not { } talk) GlobalUI.ShowShortMessage(Say(Texts.NoTalkToday));
        else
            GlobalUI.Get<StoryDialoguePopup>().ApplyData(talk.ReferenceID,
                points => NetManager.StoryDailyTalkResult(talk.ReferenceID, points, forAdvert: forAdvert));
    }
}
