using static Nivra.Game.Kit;

namespace Nivra.Game;

public sealed partial class TutorialUI
{
    const int Script = 1;

    /// <summary>Room between a control and the edge of the light on it.</summary>
    const float Margin = 8;

    readonly TellingBox box = new();
    readonly Box[] shades = new Box[4];
    Node talk = null!, bust = null!, wall = null!, ring = null!, finger = null!;
    Image frame = null!;
    Puppet guide = null!;
    Button hole = null!;
    TypeWriter writer = null!;

    protected override void Layout(Node root)
    {
        wall = Group(Place.Fill());
        wall.Attach(new Blocker());
        root.Add(wall);
        for (var i = 0; i < shades.Length; i++) root.Add(shades[i] = new Box { Color = Style.Shade.Fade(.72f) });

        var character = CharacterTBL.GetData(DefaultDataTBL.GetData(DefaultData.tutorial_char));
        writer = box.Writer;
        writer.DoTellingEnd = () => box.NextMark.Show();
        box.Speaker = character == null ? "" : StringTBL.GetData(character.NameIndex);
        root.Add(
            ring = Group(Place.At(0, 0, 0, 0), frame = Picture("panels/picture_rim", Place.Fill())),
            hole = new Button { Give = 1, Sound = "" }.OnClick(OnClickHighLightButton),
            finger = Group(Place.At(0, 0, 72, 72), Picture("buttons/arrow_down", Place.Fill())),
            talk = Pressable(Place.Fill(), OnClickDialogueButton,
                new Box { Color = Style.Shade.Fade(.72f) }.At(Place.Fill()),
                // She stands where the lobby's heroine does, or she would be seen twice.
                bust = Group(Place.Fill(bottom: 330),
                    guide = new Puppet(character == null ? "" : $"model_{character.SkinID}").At(Place.BottomMiddle(16, -466, 783, 1392))),
                box.At(Place.Bottom(216, up: 150, side: Style.Gap))));
        (ring.Touchable, finger.Touchable, bust.Clips) = (false, false, true);
        ring.ScaleTo(1.06f, .6).Ease(Ease.InOutQuad).Loop();
    }

    /// <summary>Shown while she speaks.</summary>
    public Node Talk => talk;

    /// <summary>What a touch on the light would press.</summary>
    public Node? Target => hole.Node.Active ? target : null;

    void Say(int text, Mood mood)
    {
        ShowHole(null);
        wall.Hide();
        talk.Show();
        box.NextMark.Hide();
        guide.Face = Faces.Of(mood);
        writer.DoPlay(StringTBL.GetData(text));
    }

    void HideTalk()
    {
        talk.Hide();
        ShowHole(null);
    }

    /// <summary>Light on one control, and a finger that points at it from where there is room. Without one, touches wait.</summary>
    void ShowHole(Node? control)
    {
        var shown = control != null;
        foreach (var shade in shades) shade.Node.On = shown;
        hole.Node.On = shown;
        // A new level is celebrated in front of it.
        ring.On = finger.On = shown && !GlobalUI.IsShown(UI_TYPE.UserLevelUpPopup);
        wall.On = !waitsForPopup;
        if (control == null) return;

        var area = control.CanvasBounds;
        area = new(area.X - Margin, area.Y - Margin, area.Width + 2 * Margin, area.Height + 2 * Margin);
        Cover(0, new(-Stage.Width / 2, area.Top, Stage.Width, Stage.Height / 2 - area.Top));
        Cover(1, new(-Stage.Width / 2, -Stage.Height / 2, Stage.Width, area.Y + Stage.Height / 2));
        Cover(2, new(-Stage.Width / 2, area.Y, area.X + Stage.Width / 2, area.Height));
        Cover(3, new(area.Right, area.Y, Stage.Width / 2 - area.Right, area.Height));
        ring.Place = hole.Node.Place = At(area);
        frame.Sprite = lesson is { IsRound: true } ? "shine/ring" : "panels/picture_rim";

        var above = area.Top < Stage.Height / 2 - 160;
        var bounce = 10 * MathF.Sin((float)(Time.Real * 6));
        finger.Place = Place.At(area.Center.X, above ? area.Top + 56 + bounce : area.Y - 56 - bounce, 72, 72);
        finger.Rotation = above ? 0 : 180;
    }

    void Cover(int side, Rect area)
    {
        shades[side].Node.Place = At(area with { Width = Math.Max(0, area.Width), Height = Math.Max(0, area.Height) });
    }

    static Place At(Rect area) => Place.At(area.Center.X, area.Center.Y, area.Width, area.Height);
}
