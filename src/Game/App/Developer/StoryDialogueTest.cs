/*
 * Lists the stories of the chosen tab and plays one, either the selected row or a number typed in.
 * A tab's index picks an entry of kinds, whose function supplies the story numbers, and Titled
 * turns each into a row. Both ways of starting end in Play, which hands the number to
 * StoryDialoguePopup.
 */
namespace Nivra.Game;

/// <summary>
/// Any story at once, by its kind or by its number: <c>./play --screen StoryDialogueTest</c>. Volumes are only tried out.
/// </summary>
public sealed class StoryDialogueTest : baseUI
{
    /// <summary>
    /// The order is that of the tabs, as OnClickCategory takes a tab's index for a place in here.
    /// The functions are stored uncalled, so a table is asked only when its tab opens or a typed
    /// number is checked.
    /// </summary>
    static readonly (string Name, Func<IReadOnlyList<int>> Stories)[] kinds =
    [
        ("Stages", StoryStageTBL.GetAllStoryKeyList), ("Heroines", StoryCharacterTBL.GetAllStoryKeyList),
        ("Dates", StoryDateTBL.GetAllStoryKeyList), ("Aides", StoryAideTBL.GetAllStoryKeyList),
        ("Talks", StoryDailytalkTBL.GetAllStoryKeyList), ("Events", StoryEventTBL.GetAllStoryKeyList),
    ];

    Grid<DialogueCellData, DialogueCell> list = null!;
    TextField number = null!;
    UI_Button quickStart = null!;
    SoundPanel sound = null!;

    public override Above Above => Above.Nothing;

    protected override void Layout(Node root) => root.Add(Page("Stories", this, parts: [
        Tabs(Place.Top(64, down: 8, side: 16), OnClickCategory, [.. kinds.Select(kind => (Words)kind.Name)]),
        Panel(Place.Fill(16, 80, 16, SoundPanel.Height + 208),
            list = List<DialogueCellData, DialogueCell>(Place.Fill(8, 8, 8, 8), 72)),
        Button("Play", Look.Primary, Place.BottomMiddle(0, SoundPanel.Height + 120, 320, Style.ButtonHeight),
            () => Play(list.Items[list.Selected].stroyId)),
        number = Field("Number", Place.BottomLeft(16, SoundPanel.Height + 32, 472, Style.ButtonHeight), 9),
        quickStart = Button("Start", Look.Secondary,
            Place.BottomRight(16, SoundPanel.Height + 32, 200, Style.ButtonHeight), QuickStart).Sends(number)
            .WhenGrey(() => GlobalUI.ShowShortMessage("Enter a story's number")),
        sound = new SoundPanel().At(Place.Bottom(SoundPanel.Height, up: 16, side: 16))]));

    protected override void Created()
    {
        list.Chosen = index => list.Selected = index;
        number.Changed = _ => ButtonActive();
    }

    protected override void Init()
    {
        GlobalUI.Get<TopbarUI>().HideMode(true);
        OnClickCategory(0);
        ButtonActive();
        sound.Show();
    }

    protected override void OnClosed() => GlobalUI.Get<TopbarUI>().HideMode(false);

    void OnClickCategory(int kind)
    {
        // Titled names a story by text story * 1000 + 999, so story 12 gets text 12999.
        list.Show([.. kinds[kind].Stories().Select(Titled)]);
        // An index kept from a longer list could lie past the end of this one, and the Play button
        // reads Items at it.
        list.Selected = 0;
        list.GoTo(0);
    }

    void ButtonActive() => quickStart.SetButtonActive(int.TryParse(number.Text, out _));

    void QuickStart()
    {
        // Parse throws on text that is no number; ButtonActive puts the same text through TryParse
        // and sets the button accordingly.
        var story = int.Parse(number.Text);
        if (kinds.Any(kind => kind.Stories().Contains(story))) Play(story);
        else GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NoSuchStory));
    }

    static void Play(int story) => GlobalUI.Get<StoryDialoguePopup>().ApplyData(story);

    /// <summary>A story by its number and its name, which is the last of its texts.</summary>
    static DialogueCellData Titled(int story) => new($"[ID] {story} : {StringTBL.GetData(story * 1000 + 999)}", story);
}
