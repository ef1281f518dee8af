namespace Nivra.Game;

/// <summary>
/// What comes before the cards: the letter flies up to the star, and the star answers, the brighter the better who is coming.
/// Each answer falls on a bar of its music.
/// </summary>
sealed class SummonOpening : Component
{
    const double Bar = 1.82;
    const string Music = "snd_ui_summon_progress";

    /// <summary>Where the altar and its star are in the picture.</summary>
    static readonly Vector2 altar = new(0, -300), star = new(0, 164);

    static readonly Color[] lights = [Colors.Read("8fd0ff"), Colors.Read("c58bff"), Colors.Read("ffcf5c")];

    static readonly ParticleStyle gathering = new()
    {
        Sprite = "shine/glow", Rate = 46, Life = (.7f, 1.1f), Speed = (-620, -420), Outward = true, Shape = SpawnShape.Ring, Size = (10, 30),
        Growth = [0, 1, .5f], Colors = [Color.Transparent, Color.White, Color.White],
    };

    static readonly ParticleStyle dust = new()
    {
        Sprite = "shine/glow", Rate = 60, Life = (.4f, .9f), Speed = (10, 60), Size = (8, 26), Growth = [1, 0],
    };

    readonly Node view, letter, dusk, flash;
    readonly Image light, rays, ring;
    readonly Particles dusted = new(dust), gathered = new(gathering);

    public SummonOpening()
    {
        Image Shining(string sprite, float size)
        {
            var image = Picture(sprite, Place.At(star.X, star.Y, size, size));
            image.Glow = true;
            return image;
        }

        Node.Clips = true;
        Node.Add(
            view = Group(Place.Fill(),
                Picture("ui_bg_summon_1", Place.Fill(), Fit.Cover), dusk = new Box { Color = Style.Shade }.At(Place.Fill(-200, -200, -200, -200)),
                rays = Shining("shine/rays", 1500), light = Shining("shine/glow", 900), ring = Shining("shine/ring", 600),
                gathered.At(Place.At(star.X, star.Y, 900, 900)),
                letter = Group(Place.At(0, 0, 130, 130), dusted.At(Place.At(0, 0, 60, 60)), Picture("items/letter", Place.Fill(), Fit.Contain))),
            flash = new Box().At(Place.Fill()));
        rays.Node.Attach(new Turning());
    }

    /// <param name="grade">Of the best who is coming.</param>
    public IEnumerable<Wait> Play(int grade)
    {
        var music = SoundManager.Play(Channel.Effect, Music);
        (light.Node.Opacity, rays.Node.Opacity, ring.Node.Opacity, dusk.Opacity, flash.Opacity) = (0, 0, 0, 0, 0);
        (view.Scale, view.Position, letter.Position, letter.Scale, letter.Rotation) = (Vector2.One, default, altar, Vector2.Zero, 0);
        gathered.Node.Hide();

        // The letter rises, hesitates, and is off.
        letter.Show();
        letter.ScaleTo(1, .35).Ease(Ease.OutBack);
        letter.MoveTo(altar + new Vector2(0, 70), .8).Ease(Ease.InOutQuad);
        yield return Wait.For(.85);
        letter.MoveTo(star, Bar - .9).Ease(Ease.InCubic);
        letter.ScaleTo(.25f, Bar - .9).Ease(Ease.InCubic);
        letter.Animate(Bar - .9, t => letter.Rotation = -360 * t, "turn").Ease(Ease.InQuad);
        yield return Wait.For(Bar - .85);
        letter.Hide();

        // Every answer is stronger than the last, and the view is drawn towards the star.
        gathered.Node.Show();
        dusk.FadeTo(.72f, Bar);
        var answers = Math.Clamp(grade - 1, 1, 3);
        view.ScaleTo(1 + .12f * answers, Bar * answers).Ease(Ease.InQuad);
        view.MoveTo(-star * .16f * answers, Bar * answers).Ease(Ease.InQuad);
        for (var answer = 0; answer < answers; answer++)
        {
            Answer(answer);
            yield return Wait.For(answer < answers - 1 ? Bar : Bar - .3);
        }
        flash.FadeTo(1, .3).Ease(Ease.InQuad);
        yield return Wait.For(.3);
        music?.Stop(.4);
    }

    void Answer(int number)
    {
        light.Color = rays.Color = ring.Color = lights[number];
        light.Node.Opacity = 1;
        light.Node.Scale = new(.4f);
        light.Node.ScaleTo(.7f + .2f * number, .5).Ease(Ease.OutBack);
        rays.Node.FadeTo(.45f + .12f * number, .4);
        ring.Node.Opacity = 1;
        ring.Node.Scale = new(.1f);
        ring.Node.ScaleTo(3, .9);
        ring.Node.FadeTo(0, .9);
        Node.Shake(4 + 6 * number, .4);
    }

    public void Stop() => SoundManager.Stop(Channel.Effect);
}
