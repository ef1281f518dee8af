namespace Nivra.Game;

/// <summary>A story as a list offers it.</summary>
/// <param name="Lock">What opens it; nothing for an open one.</param>
/// <param name="Waits">It can be read and hasn't been.</param>
public sealed record StoryEntry(int Id, string Title, string Picture, DropItem_Info? Reward, bool Read, string Lock, bool Waits)
{
    /// <summary>Pixels by which its picture is moved up in a list.</summary>
    public float PictureY { get; init; }

    /// <summary>People stand lower in the pictures of the journey than in those of one heroine.</summary>
    const float Lower = 110;

    /// <summary>Where a picture is missing.</summary>
    const string Otherwise = "aide_full_630201";

    /// <summary>
    /// A heroine's or an aide's stories, each opened by the one before it and by what she feels or how she shines.
    /// </summary>
    public static List<StoryEntry> OfCard(int id)
    {
        var (heroine, aide) = (InventoryManager.I.GetCardByIdx(id), AideInventoryManager.I.GetCardByIdx(id));
        var rows = (heroine != null ? StoryCharacterTBL.GetStoryList(id) : StoryAideTBL.GetStoryList(id)) ?? [];
        List<StoryEntry> entries = [];
        foreach (var row in rows)
        {
            var reached = heroine != null ? heroine.affectData.level >= row.OpenLv : aide?.Star >= row.OpenGrade;
            var after = entries is [] or [.., { Read: true }];
            var locked = !reached ? heroine != null ? Say(Texts.OpensByAffection, row.OpenLv)
                : Say(Texts.OpensByStars, row.OpenGrade)
                : after ? "" : Say(Texts.OpensAfterEarlier);
            var (read, reward) = (IsRead(row.ReferenceID), Paid(row.RewardType, row.RewardID, row.RewardCount));
            entries.Add(new(row.ReferenceID, StringTBL.GetData(row.NameID),
                Shown(heroine != null ? $"story_illust_{row.ReferenceID}" : $"aide_full_{row.ReferenceID}"),
                reward, read, locked, Waits: locked == "" && !(read && reward != null)) { PictureY = row.ThumbnailPosY });
        }
        return entries;
    }

    /// <summary>A chapter of the campaign.</summary>
    public static List<StoryEntry> OfChapter(int chapter) => [.. (StoryStageTBL.GetStoryList(chapter) ?? []).Select(row =>
    {
        var stage = StageTBL.GetData(row.type_value);
        var open = stage == null || StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= row.type_value;
        return Of(row, $"story_stage_list_{row.ReferenceID}",
            open ? "" : Say(Texts.OpensAfterStage, $"STAGE {stage!.ThemaIndex}-{stage.SubIndex}"));
    })];

    /// <summary>A chapter of an event.</summary>
    public static List<StoryEntry> OfEvent(int chapter) => [.. (StoryEventTBL.GetStoryList(chapter) ?? []).Select(row =>
    {
        var stage = EventStageTBL.GetData(row.type_value);
        var open = IsRead(row.ReferenceID) || stage != null && EventManager.I.GetEventStageData(row.type_value) != null;
        return Of(row, $"story_illust_{row.ReferenceID}",
            open ? "" : Say(Texts.OpensAfterStage, Say(Texts.EventStage, stage?.SubIndex)));
    })];

    static StoryEntry Of(StoryStageReferenceData row, string picture, string locked)
    {
        var (read, reward) = (IsRead(row.ReferenceID), Paid(row.reward_type, row.reward_item_id, row.reward_item_count));
        return new(row.ReferenceID, StringTBL.GetData(row.story_name), Shown(picture), reward, read, locked,
            Waits: locked == "" && !read && reward != null) { PictureY = Lower };
    }

    static bool IsRead(int story) => PlayerData.I.RewardStoryList.Contains(story);
    static DropItem_Info? Paid(REWARD_ITEM_TYPE type, int id, long count) =>
        type == REWARD_ITEM_TYPE.NONE ? null : new(type, id, count);
    static string Shown(string picture) => Assets.HasSprite(picture) ? picture : Otherwise;
}
