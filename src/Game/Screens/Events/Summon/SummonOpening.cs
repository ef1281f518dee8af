/*
 * Plays the opening as a chain of timed steps: Send, then one answer for each grade up to the
 * best, then Descend. Play builds the scene anew and yields the waits, so the caller must keep
 * drawing from it for anything to move. The steps share the layers made by Build, and each leaves
 * the scene as the next expects it. Their waits add up so that Answer falls at 1, 1.5, 2 and 3
 * times Bar after the start; changing one wait shifts whatever follows.
 */
namespace Nivra.Game;

/// <summary>
/// What comes before the cards: the letter flies through the crescent, and the sky answers. It always begins with a glimmer, and
/// outdoes itself only when somebody epic or legendary is coming. The answers fall on the beats of the music.
/// </summary>
sealed class SummonOpening : Component
{
    /// <summary>
    /// In seconds. The waits are shares of it, so that the answers stay with the music.
    /// </summary>
    const double Bar = 1.82;
    const string Music = "snd_ui_summon_progress";

    /// <summary>Where the bowl and the middle of the crescent are in the picture.</summary>
    static readonly Vector2 bowl = new(0, -220), star = new(0, 168);

    static readonly Color backlit = Colors.Read("7a5890");

    Image far = null!, altar = null!, near = null!;
    Node view = null!, sky = null!, ground = null!, front = null!, veil = null!;
    SummonLight light = null!;

    /// <summary>
    /// The layers reach past the frame, and view grows and shakes; clipping hides what sticks out.
    /// </summary>
    public SummonOpening() => Node.Clips = true;

    /// <param name="grade">Of the best who is coming.</param>
    public IEnumerable<Wait> Play(int grade)
    {
        // A rare card doesn't give itself away.
        grade = grade < 3 ? 1 : Math.Min(grade, 4);
        // Answer changes the ring's sprite on the beat, so the rings are asked for beforehand,
        // that of grade 2 included, since Comets is passed on the way to 3.
        for (var shown = 1; shown <= grade; shown++) Assets.Prepare($"summon/ring_{shown}");
        var music = SoundManager.Play(Channel.Effect, Music);
        Build();
        IEnumerable<Wait>[] answers = [Glimmer(), Comets(), Sunrise(), Heavens()];
        // The steps are iterators and do nothing until their turn comes, so listing all four is
        // harmless. Grade 3 gives Send, Glimmer, Comets, Sunrise, Descend.
        foreach (var wait in answers.Take(grade).Prepend(Send()).Append(Descend(grade)).SelectMany(step => step))
            yield return wait;
        music?.Stop(.4);
    }

    /// <summary>
    /// For an opening cut short, where the end of Play isn't reached. It silences the whole effect
    /// channel.
    /// </summary>
    public void Stop()
    {
        SoundManager.Stop(Channel.Effect);
        Node.Clear();
    }

    /// <summary>Anew each time: it may have been cut short anywhere.</summary>
    void Build()
    {
        static Image Layer(string name) => Picture($"places/altar/{name}", Place.Fill(-16, -16, -16, -16), Fit.Cover);

        Node.Clear();
        // Later children lie over earlier ones: veil darkens far, sky and ground, while front and
        // light stay bright above it.
        Node.Add(
            view = Group(Place.Fill(),
                far = Layer("far"),
                sky = Group(Place.Fill()),
                ground = Group(Place.Fill(),
                    altar = Layer("middle"),
                    near = Layer("near")),
                veil = new Box { Color = Style.Shade }.At(Place.Fill(-80, -80, -80, -80)),
                front = Group(Place.Fill()),
                light = new SummonLight().At(AtStar(1000))));
        (veil.Opacity, light.Node.On) = (0, false);
    }

    static Place AtStar(float size) => Place.At(star.X, star.Y, size, size);

    static Node Glowing(Node parent, string sprite, Place at, Color color)
    {
        var picture = Picture(sprite, at);
        (picture.Glow, picture.Color) = (true, color);
        parent.Add(picture);
        return picture;
    }

    /// <summary>The letter rises, hesitates, and is off.</summary>
    IEnumerable<Wait> Send()
    {
        var letter = Group(Place.At(bowl.X, bowl.Y, 130, 130),
            new Particles(SummonSparks.Trail).At(Place.At(0, 0, 110, 110)), Picture("items/letter", Place.Fill(), Fit.Contain));
        front.Add(letter);
        letter.Scale = Vector2.Zero;
        letter.ScaleTo(1, .35).Ease(Ease.OutBack);
        letter.MoveBy(new(0, 90), .8).Ease(Ease.InOutQuad);
        view.ScaleTo(1.06f, Bar).Ease(Ease.InOutQuad);
        // Outlasts the .8 of MoveBy, so from is read at rest, at (0, -130), and the two movements
        // don't both write Position.
        yield return Wait.For(.85);
        var from = letter.Position;
        letter.Animate(Bar - 1, t =>
        {
            // The sway is zero at both ends, so the letter still meets the star: at t = .25 it is
            // 97.5 to the right, at .75 it is 32.5 to the left.
            letter.Position = Vector2.Lerp(from, star, t) + new Vector2(130 * MathF.Sin(t * MathF.Tau) * (1 - t), 0);
            (letter.Scale, letter.Rotation) = (new(1 - t), -360 * t);
        }, "move").Ease(Ease.InQuad);
        veil.FadeTo(.3f, Bar - .85);
        // With the .85 before, this makes exactly one Bar, and the first answer falls on 1.82.
        yield return Wait.For(Bar - .85);
        letter.Hide();
    }

    IEnumerable<Wait> Glimmer()
    {
        Answer(1, "heal");
        // The .25 left out is the comet's flight in Comets, so that its strike falls on one and a
        // half Bar, 2.73 seconds.
        yield return Wait.For(Bar / 2 - .25);
    }

    /// <summary>Stars begin to fall, and one of them strikes the glimmer.</summary>
    IEnumerable<Wait> Comets()
    {
        // Up and to the right at about 35 degrees; flying back along it means 35 + 180 = 215, the
        // comet's rotation. The pivot at .9 puts the front of the picture on the star.
        var way = new Vector2(520, 364);
        var comet = Glowing(front, "summon/comet", AtStar(0) with { Size = new(720, 130), Pivot = new(.9f, .5f) }, Color.White);
        (comet.Position, comet.Rotation) = (star + way, 215);
        comet.MoveTo(star, .25).Ease(Ease.Linear).Then(() => comet.FadeTo(0, .2));
        sky.Add(new Particles(SummonSparks.Comets).At(Place.At(200, 460, 1000, 800)));
        yield return Wait.For(.25);
        Answer(2, "hit_light");
        yield return Wait.For(Bar / 2);
    }

    /// <summary>Day breaks in the middle of the night, and stands on the altar as a pillar.</summary>
    IEnumerable<Wait> Sunrise()
    {
        sky.Clear();
        var dawn = new Box { Color = Colors.Read("2c1858"), Lower = Colors.Read("ffa848") }
            .At(Place.Fill(-80, -80, -80, -80)).Node;
        sky.Add(dawn);
        dawn.Opacity = 0;
        dawn.FadeTo(.8f, .3);
        Glowing(sky, "shine/rays", AtStar(2000), Colors.Read("ffd070").Fade(.55f)).Attach(new Turning());
        var pillar = Glowing(front, "effects/ray", Place.At(0, 320, 260, 1400), Colors.Read("ffd890").Fade(.7f));
        pillar.Scale = new(2.6f, 1);
        pillar.ScaleTo(1, .6);
        front.Add(new Particles(SummonSparks.Rising(3)).At(Place.Fill()));
        (veil.Opacity, altar.Color, near.Color) = (0, backlit, backlit);
        Answer(3, "revive");
        // The other .4 of this Bar is the gathering in Heavens. For grade 3 Descend follows here
        // instead.
        yield return Wait.For(Bar * .6);
    }

    /// <summary>All light is drawn into one point. Then the ground falls away, and the whole sky opens.</summary>
    IEnumerable<Wait> Heavens()
    {
        // Asked for now, because Spread needs it when the gathering ends.
        Assets.Prepare("summon/wing");
        front.Clear();
        front.Add(new Particles(SummonSparks.Gathering).At(AtStar(1100)));
        veil.FadeTo(.96f, .3);
        light.Node.ScaleTo(.05f, .45).Ease(Ease.InCubic);
        Sounds.Play("cast");
        yield return Wait.For(Bar * .4);

        // Swapped while veil stands at .96, so the change of scenery is hardly seen.
        sky.Clear();
        veil.FadeTo(0, .2);
        (far.Color, near.Node.On) = (Colors.Read("6858b0"), false);
        // The far layer sinks less than a third as far as the ground in the same time, which gives
        // the depth.
        ground.MoveTo(new(0, -1150), 1.4).Ease(Ease.OutCubic);
        ground.ScaleTo(1.25f, 1.4).Ease(Ease.OutCubic);
        far.Node.MoveTo(new(0, -330), 1.4).Ease(Ease.OutCubic);
        far.Node.ScaleTo(1.55f, 1.4).Ease(Ease.OutCubic);
        foreach (var (y, way) in (ReadOnlySpan<(float, float)>)[(440, 1), (-330, -1)])
            Glowing(sky, "summon/aurora", Place.At(-90 * way, y, 1300, 800), Color.White.Fade(.6f))
                .MoveBy(new(180 * way, 0), 3).Ease(Ease.Linear);
        front.Add(new Particles(SummonSparks.Feathers).At(Place.Fill()), new Particles(SummonSparks.Rising(4)).At(Place.Fill()));
        light.Node.ScaleTo(.44f, .1);
        light.Node.MoveTo(default, 1.4).Ease(Ease.OutCubic);
        foreach (var side in (int[])[-1, 1]) Spread(side);
        Answer(4, "ultimate");
        yield return Wait.For(Bar * .65);
        // Wave starts from where the light is now, by this time almost in the middle.
        Wave(4);
        light.Node.ScaleTo(.74f, Bar * .5).Ease(Ease.OutBack);
        yield return Wait.For(Bar * .3);
    }

    void Spread(int side)
    {
        // The pivot is near the wing's root, so it unfolds and turns from there. A side of -1
        // mirrors it through the negative scale and turns it the other way: from 40 to -10 instead
        // of -40 to 10.
        var wing = Picture("summon/wing", Place.At(star.X, star.Y, 520, 594) with { Pivot = new(.04f, .25f) }).Node;
        front.Add(wing);
        (wing.Scale, wing.Rotation) = (new(.2f * side, .2f), -40 * side);
        wing.ScaleTo(new Vector2(side, 1), .7).Ease(Ease.OutCubic);
        wing.TurnTo(10 * side, 1.4).Ease(Ease.OutBack);
        wing.MoveTo(new(70 * side, 40), 1.4).Ease(Ease.OutCubic);
    }

    /// <summary>
    /// The light is off until the first answer, and light.Show makes it unfold anew. Strength grows
    /// with the grade: no shake for 1, 10 for 2, and from 3 on a flash as well.
    /// </summary>
    void Answer(int grade, string sound)
    {
        Sounds.Play(sound);
        light.Node.Show();
        light.Show(grade);
        Wave(grade);
        if (grade > 1) view.Shake(5 * grade, .4);
        if (grade > 2) Flash(Tints.Grade(grade), from: .9f).FadeTo(0, .35);
    }

    void Wave(int grade)
    {
        var at = Place.At(light.Node.Position.X, light.Node.Position.Y, 460 * grade, 460 * grade);
        var wave = Glowing(view, "shine/ring", at, Tints.Grade(grade));
        wave.Scale = Vector2.Zero;
        wave.ScaleTo(1, .8).Ease(Ease.OutCubic);
        wave.FadeTo(0, .8);
        view.Add(new Particles(SummonSparks.Burst(grade)).At(at));
    }

    /// <summary>A small light sinks into the bowl; a great one comes straight at the player.</summary>
    IEnumerable<Wait> Descend(int grade)
    {
        yield return Wait.For(.3);
        if (grade == 1)
        {
            light.Node.Add(new Particles(SummonSparks.Trail).At(Place.At(0, 0, 120, 120)));
            light.Node.MoveTo(bowl, .7).Ease(Ease.InOutQuad);
            light.Node.ScaleTo(.6f, .7);
            // Shorter than the .7 of the descent, so the flash begins while the light still sinks.
            yield return Wait.For(.45);
        }
        else light.Node.ScaleTo(3, .4).Ease(Ease.InCubic);
        // This flash stays at full, so the scene ends covered in light until Stop or Build clears
        // it.
        Flash(Color.Lerp(Tints.Grade(grade), Color.White, .8f), from: 0).FadeTo(1, .35).Ease(Ease.InCubic);
        yield return Wait.For(.35);
    }

    /// <summary>
    /// Added to Node and not to view, so it covers everything and neither shakes nor grows with the
    /// scene.
    /// </summary>
    Node Flash(Color color, float from)
    {
        var flash = new Box { Color = color }.At(Place.Fill()).Node;
        flash.Opacity = from;
        Node.Add(flash);
        return flash;
    }
}
