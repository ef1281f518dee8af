/*
 * Covers the wait with a random picture, a caption for the character on it, a tip and a progress
 * bar. Apply chooses picture and tip, empties the bar and opens the screen; after that,
 * SetProgress moves the bar. Show finds the caption by going from the picture's row to its story
 * and from there to a heroine or an aide.
 */
namespace Nivra.Game;

/// <summary>Fills the time before a battle with a picture from the stories, who is on it, and a tip.</summary>
public sealed class LoadingUI : baseUI
{
    Image picture = null!, mark = null!;
    Label name = null!, tip = null!;
    Node who = null!;
    UI_ProgressBar progress = null!;

    /// <summary>The pictures that the player chose for this screen, if he did.</summary>
    public static Func<IReadOnlyList<int>> Chosen { get; set; } = () => [];

    protected override void Layout(Node root)
    {
        root.Attach(new Blocker());
        // Later nodes lie over earlier ones, so the night ground shows where there is no picture.
        // The two boxes darken the lowest 400 units for the text: the upper goes from clear to .85
        // and the lower from .85 to full, so they meet without an edge.
        root.Add(
            Picture("grounds/night", Place.Fill()),
            picture = Picture("", Place.Fill(), Fit.Cover),
            new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.85f) }.At(Place.Bottom(200, up: 200)),
            new Box { Color = Style.Night.Fade(.85f), Lower = Style.Night }.At(Place.Bottom(200)),
            who = Row(Place.Bottom(48, up: 216), gap: 8, parts: [
                mark = Picture("", Place.At(0, 0, 48, 48), Fit.Contain),
                name = new Label("", Style.Large) { FitWidth = true, OutlineWidth = 3, Outline = Style.Contour }]),
            tip = Text("", Place.Bottom(96, up: 104, side: 48), wrap: true),
            progress = Bar("gold", Place.Bottom(24, up: 64, side: 48), text: false));
    }

    public override void Sample()
    {
        Apply();
        SetProgress(.6f);
    }

    public void Apply()
    {
        IReadOnlyList<int> chosen = Chosen();
        // Without a choice, the draw is among the rows marked random_Default, except those that
        // are always there.
        if (chosen.Count == 0)
            chosen = [.. IllustBGTBL.GetAllData()
                .Where(row => row is { IsAlwaysThere: false, random_Default: true })
                .Select(row => row.ReferenceID)];
        // Next gives 0 to Count - 1. An empty list has no element to take, so it becomes null, and
        // Show then leaves picture and caption out.
        Show(chosen.Count > 0 ? IllustBGTBL.GetData(chosen[World.Random.Next(chosen.Count)]) : null);
        tip.Text = LoadingStringTBL.GetRandomData();
        SetProgress(0);
        OnEnter();
    }

    public void SetProgress(float share) => progress.Bar.Value = share;

    void Show(IllustBGReferenceData? row)
    {
        picture.Sprite = row?.Picture ?? "";
        // 0 stands for nobody: no row, or a story that the table doesn't have.
        var character = row == null ? 0
            : row.IsOfAide ? StoryAideTBL.GetData(row.illust_id)?.CharacterID ?? 0
            : StoryCharacterTBL.GetData(row.illust_id)?.CharacterID ?? 0;
        // Undoes what an earlier call may have left: a hidden caption, or the element's tint on an
        // aide's class mark, which would otherwise colour a heroine's mark too.
        who.On = true;
        mark.Color = Color.White;
        if (CharacterTBL.GetData(character) is { } heroine)
            (mark.Sprite, name.Text) = (Icons.Element(heroine.Property), StringTBL.GetData(heroine.NameIndex));
        else if (AideTBL.GetData(character) is { } aide)
            (mark.Sprite, mark.Color, name.Text) =
                (Icons.AideClass(aide.Class), Tints.Element(aide.Property), StringTBL.GetData(aide.NameIndex));
        else who.Hide();
    }
}
