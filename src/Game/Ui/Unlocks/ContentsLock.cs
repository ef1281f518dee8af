namespace Nivra.Game;

/// <summary>
/// Lies over the entry of a mode until the campaign has reached the stage that opens it; a touch names that stage.
/// </summary>
public sealed class ContentsLock : Component
{
    readonly CONTENT_OPEN_STAGE_TYPE content;
    readonly Node cover;

    /// <param name="small">On an icon, which has no ground to be dimmed.</param>
    public ContentsLock(CONTENT_OPEN_STAGE_TYPE content, int text = Texts.OpenedByStage, bool small = false)
    {
        this.content = content;
        Node.Place = Place.Fill();
        Node.Add(cover = Pressable(Place.Fill(), () => Explain(content, text)));
        if (!small) cover.Add(new Box { Color = Style.Night.Fade(.3f), Radius = 24 }.At(Place.Fill(4, 4, 4, 4)));
        cover.Add(Picture("marks/lock", small ? Place.At(20, 6, 40, 40) : Place.TopRight(10, 10, 52, 52), Fit.Contain));
    }

    public bool isOpen => ContentsManager.IsReached(content);

    protected override void Activated() => cover.On = !isOpen;

    /// <summary>Names the stage that opens it.</summary>
    public static void Explain(CONTENT_OPEN_STAGE_TYPE content, int text = Texts.OpenedByStage) => GlobalUI.ShowShortMessage(
        ContentsManager.GetStageReferenceData(content) is { } stage
            ? Say(text, StageManager.CovertTitle(stage)) : Say(Texts.NotOpenYet));
}
