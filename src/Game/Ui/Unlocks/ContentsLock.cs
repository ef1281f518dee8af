namespace Nivra.Game;

/// <summary>
/// Lies over the entry of a mode until the campaign has reached the stage that opens it; a touch names that stage.
/// </summary>
public sealed class ContentsLock : Component
{
    readonly int opener;
    readonly Node cover;

    /// <param name="small">On an icon, which has no ground to be dimmed.</param>
    public ContentsLock(int opener, int text = Texts.OpenedByStage, bool small = false)
    {
        this.opener = opener;
        Node.Place = Place.Fill();
        Node.Add(cover = Pressable(Place.Fill(), () => Explain(opener, text)));
        if (!small) cover.Add(new Box { Color = Style.Night.Fade(.3f), Radius = 24 }.At(Place.Fill(4, 4, 4, 4)));
        cover.Add(Picture("marks/lock", small ? Place.At(20, 6, 40, 40) : Place.TopRight(10, 10, 52, 52), Fit.Contain));
    }

    public bool isOpen => ContentsManager.IsReached(opener);

    protected override void Activated() => cover.On = !isOpen;

    /// <summary>Names the stage that opens it.</summary>
    public static void Explain(int opener, int text = Texts.OpenedByStage) => GlobalUI.ShowShortMessage(
        StageTBL.GetData(opener) is { } stage ? Say(text, StageManager.CovertTitle(stage)) : Say(Texts.NotOpenYet));
}
