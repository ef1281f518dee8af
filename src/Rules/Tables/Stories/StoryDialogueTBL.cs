/*
 * Holds the lines of dialogue, grouped by the story they belong to. GetDialogueKeyList gives the
 * numbers of the groups and GetDialogueList the lines of one; within a story NextStep leads from
 * line to line.
 */
namespace Nivra.Rules;

/// <summary>The lines of all stories.</summary>
public sealed class StoryDialogueTBL() : AbstactReferenceContainer<StoryDialogueTBL, StoryDialogueRef>(
    row => new(row), group: line => line.StoryGroupID,
    guard: new((row, _) => [$"StoryDialogueTBL error id = {row.Id}, Error {row.Fault}"]))
{
    public static IReadOnlyList<StoryDialogueRef>? GetDialogueList(int story) => I.Group(story);

    /// <summary>
    /// Copies the keys at each call, so the list doesn't follow a later reload.
    /// </summary>
    public static IReadOnlyList<int> GetDialogueKeyList() => [.. I.Groups.Keys];
}

/// <summary>
/// A choice is spread over two arrays that share their index: choice 0 takes its next line from
/// column 5 and its text from column 9, choice 3 from columns 8 and 12.
/// </summary>
public sealed class StoryDialogueRef(TableRow row)
{
    /// <summary>Also names the voice clip.</summary>
    public readonly int ReferenceID = row.Int(0);

    public readonly int StoryGroupID = row.Int(1);
    public readonly byte Step = row.Byte(2);
    public readonly eDialogueType DialogueType = (eDialogueType)row.Int(4);

    /// <summary>The next line, for each choice; 0 ends the story.</summary>
    public readonly int[] NextStep = row.Ints(5, 4);

    /// <summary>The texts of the choices; below 1: no such choice.</summary>
    public readonly int[] NextStepNameID = row.Ints(9, 4);

    /// <summary>
    /// Any number from 1 to 255 counts as true; 256 doesn't fit a byte and marks the row as wrong.
    /// </summary>
    public readonly bool bImPossibleSkip = row.Byte(13) != 0;
    public readonly int AffectionPoint = row.Int(14);
    public readonly int CharNameStrID = row.Int(15);
    public readonly int DialogueStrID = row.Int(17);
    public readonly int BgNo = row.Int(19);
    public readonly int IllustNo = row.Int(20);
    public readonly int VideoNo = row.Int(21);
    public readonly int AideID = row.Int(22);
    public readonly int MiniCharID = row.Int(23);
    public readonly int MainCharID = row.Int(24);
    public readonly int StartDirectionID1 = row.Int(25);
    public readonly int StartDirectionID2 = row.Int(26);
    public readonly int EndDirectionID = row.Int(27);

    /// <summary>"0" for none, like the music.</summary>
    public readonly string EffectSoundID = row.Text(31);

    public readonly string BGMSoundID = row.Text(32);
    /// <summary>
    /// Only 1 counts as true here, unlike the skip cell above.
    /// </summary>
    public readonly bool isSellectRandom = row.Flag(33);
    /// <summary>
    /// A missing or unknown mood gives None without marking the row as wrong: "happy" and "1" are
    /// both Happy, "99" is None.
    /// </summary>
    public readonly Mood Mood = row.Optional<Mood>(34);
}
