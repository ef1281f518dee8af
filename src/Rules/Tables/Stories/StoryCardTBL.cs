namespace Nivra.Rules;

/// <summary>Stories of a heroine or an aide. Each opens once the reward of the one before it was taken.</summary>
public abstract class StoryCardTBL<TTable>(Func<TableRow, StoryCardRef> read, Guard? guard = null)
    : StoryTBL<TTable, StoryCardRef>(read, story => story.CharacterID, guard)
    where TTable : StoryCardTBL<TTable>, new()
{
    public static StoryCardRef? GetStoryData(int owner, int index) => I.Group(owner)?[index];
}

public sealed class StoryCharacterTBL() : StoryCardTBL<StoryCharacterTBL>(row => new()
{
    ReferenceID = row.Int(0),
    CharacterID = row.Int(1),
    OpenLv = row.Byte(2),
    NameID = row.Int(3),
    RewardType = (REWARD_ITEM_TYPE)row.Int(5),
    RewardID = row.Int(6),
    RewardCount = row.Int(7),
    ThumbnailPosY = row.Int(9),
});

public sealed class StoryAideTBL() : StoryCardTBL<StoryAideTBL>(row => new()
{
    ReferenceID = row.Int(0),
    CharacterID = row.Int(1),
    OpenGrade = row.Int(2),
    Connect_SkinID = row.Int(3),
    NameID = row.Int(4),
    RewardType = (REWARD_ITEM_TYPE)row.Int(6),
    RewardID = row.Int(7),
    RewardCount = row.Int(8),
    ThumbnailPosY = row.Int(10),
}, Guard.NamingTheRow);

public sealed class StoryCardRef : IStory
{
    /// <summary>Also the number of its picture.</summary>
    public required int ReferenceID { get; init; }

    public required int CharacterID { get; init; }
    public int Connect_SkinID { get; init; }

    /// <summary>The affection that opens a heroine's story.</summary>
    public byte OpenLv { get; init; }

    /// <summary>The stars that open an aide's story.</summary>
    public int OpenGrade { get; init; }

    public int NameID { get; init; }
    public REWARD_ITEM_TYPE RewardType { get; init; }
    public int RewardID { get; init; }
    public int RewardCount { get; init; }
    public int ThumbnailPosY { get; init; }
}
