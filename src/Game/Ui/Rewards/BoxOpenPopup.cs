/*
 * Plays a chest opening as one timed run and then closes itself. Apply puts the chest, light and
 * stars back to their closed look and starts Opening, which trembles, swaps the picture, lets the
 * light grow and ends in Close. The full-screen Pressable leads to the same Close, so a touch only
 * gets there sooner.
 */
namespace Nivra.Game;

/// <summary>A chest trembles, bursts open and shines, before its contents are shown. A touch spares the rest.</summary>
public sealed class BoxOpenPopup : baseUI
{
    const double Whole = 3, Burst = .5;

    Node chest = null!, light = null!;
    Image picture = null!;
    Particles stars = null!;
    Sequence? opening;

    protected override void Layout(Node root) => root.Add(Over(
        Pressable(Place.Fill(), Close),
        light = Glory(Place.At(0, 0, 880, 880)),
        chest = Group(Place.At(0, 0, 256, 256), picture = Picture("items/chest_gold", Place.Fill(), Fit.Contain)),
        stars = new Particles(new()
        {
            Sprite = "cards/star_gold", Burst = 24, Rate = 14, Duration = 2, Life = (.8f, 1.6f),
            Speed = (160, 520), Angle = (40, 140), Gravity = new(0, -420), Size = (20, 52), Growth = [.5f, 1, .6f],
            Spin = (-200, 200), Colors = [Color.White, Color.White, Color.Transparent], Glow = false,
        }).At(Place.At(0, 24, 160, 40))));

    public override void Sample() => Apply(null);

    public void Apply(Action? closed)
    {
        // A run left over from an earlier call would swap the picture or close the popup in the
        // middle of the new one.
        opening?.Stop();
        SetExitFunc(closed);
        picture.Sprite = "items/chest_gold";
        light.Opacity = 0;
        light.Scale = new(.3f);
        stars.Node.Hide();
        OnEnter();
        opening = this.Run(Opening());
    }

    IEnumerable<Wait> Opening()
    {
        chest.Shake(10, Burst);
        yield return Wait.For(Burst);
        SoundManager.Play(Channel.Effect, "sfx_ui_box_open");
        picture.Sprite = "items/chest_gold_open";
        chest.Scale = new(1.25f);
        chest.ScaleTo(1, .4).Ease(Ease.OutBack);
        light.FadeTo(1, .2);
        light.ScaleTo(1, .5).Ease(Ease.OutBack);
        stars.Node.Show();
        // Whole counts from the first tremble: .5 s have passed, so 2.5 s remain.
        yield return Wait.For(Whole - Burst);
        Close();
    }
}
