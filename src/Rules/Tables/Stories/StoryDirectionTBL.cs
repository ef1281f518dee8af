namespace Nivra.Rules;

/// <summary>Movements of the stage before and after a line.</summary>
public sealed class StoryDirectionTBL() : AbstactReferenceContainer<StoryDirectionTBL, StoryDirectionRef>(row => new(row));

public sealed class StoryDirectionRef(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly STORY_DIRECTION_TYPE eType = (STORY_DIRECTION_TYPE)row.Int(2);

    /// <summary>Seconds; the file counts in thousandths.</summary>
    public readonly float durationTime = row.Int(3) * 0.001f;

    public readonly float delayTime = row.Int(4) * 0.001f;
    public readonly int startValue = row.Int(5);
    public readonly int endValue = row.Int(6);
}
