/*
 * Dims the field behind a character model, then shows either a coloured picture strip or a
 * full-screen clip before handing control back. Apply fills the panel, shows it and starts one of
 * two coroutines. The strip ends after a fixed wait, the clip when the player raises Ended, and
 * both meet in EndSkillAction, which hides the panel and calls the callback kept from Apply.
 */
namespace Nivra.Game;

/// <summary>Somebody steps out for a moment, with her face on a strip in the light of her element, or with a clip.</summary>
public sealed class CharacterSkillAction : baseUI
{
    const float PictureLength = 1, VideoDelay = .1f;

    /// <summary>Her picture stands in for those who have none.</summary>
    const int StandIn = 3101;

    readonly Puppet model = new() { Expression = "angry" };
    readonly VideoPlayer SkillVideo = new();
    Node subSkill = null!;
    Box light = null!;
    Image charImage = null!;
    Action? EndAction;

    public bool IsPlayingAction => isActiveUI;

    protected override void Layout(Node root)
    {
        root.Add(new Box { Color = Style.Shade.Fade(.78f) }.At(Place.Fill()),
            model.At(Place.BottomMiddle(0, -560, 1008, 1792)), SkillVideo.At(Place.Fill()),
            subSkill = Group(Place.At(0, -400, Stage.Width, 160), light = new Box().At(Place.Fill()),
                charImage = Picture("", Place.Fill(), Fit.Contain), Edge(Place.Top(8, -4)), Edge(Place.Bottom(8, -4))));
        SkillVideo.Ended = EndSkillAction;
    }

    static Box Edge(Place at) => new Box { Color = Style.Gold }.At(at);

    public override void Sample() => Apply(true, InventoryManager.I.Invenlist[0].SkinID, null);

    /// <param name="isSkill">Her picture; else the clip that all her costumes share.</param>
    public void Apply(bool isSkill, int skin, Action? ended)
    {
        Node.Hide();
        EndAction = ended;
        if (SkinTBL.GetData(skin) is not { } row) return;
        (model.Figure, subSkill.On, SkillVideo.Node.On) = (Icons.Model(skin), isSkill, false);
        Node.Show();
        // Integer division drops the last two digits, so skins 310101 and 310102 both ask for
        // video_tearClothes_3101. Where no clip loads, the action ends at once and the callback
        // still runs.
        if (isSkill) this.Run(coPicture(row.BaseCharID));
        else if (VideoPlayer.LoadVideoClip($"video_tearClothes_{skin / 100}") is { } clip) this.Run(coVideo(clip));
        else EndSkillAction();
    }

    IEnumerable<Wait> coPicture(int character)
    {
        charImage.Sprite = $"skill_char_img_{(Assets.HasSprite($"skill_char_img_{character}") ? character : StandIn)}";
        var colors = ElementLook.Of(CharacterTBL.GetData(character)?.Property ?? PROPERTY.NONE);
        (light.Color, light.Lower, subSkill.Scale) = (colors.Of(Ink.Element), colors.Of(Ink.Deep), new(1, 0));
        // Opens from no height in .2 seconds. Nothing waits for that, so it stands fully open for
        // about .8 of PictureLength.
        subSkill.ScaleTo(1, .2).Ease(Ease.OutCubic);
        yield return Wait.For(PictureLength);
        EndSkillAction();
    }

    IEnumerable<Wait> coVideo(string[] clip)
    {
        yield return Wait.For(VideoDelay);
        SkillVideo.Node.Show();
        SkillVideo.Play(clip);
    }

    void EndSkillAction()
    {
        // Hidden before the callback, or a callback that calls Apply again would have its new
        // panel hidden.
        Node.Hide();
        EndAction?.Invoke();
    }
}
