/*
 * Shows how many stars of a place are won, as a number and a bar, with the rewards placed along
 * that bar. Show stores the goals and calls SetStars, which redraws everything from one number.
 * Fly starts the Flying sequence: it first takes the new stars off the counter, then has Launch
 * send them over from their stages, and each one adds itself on landing.
 */
namespace Nivra.Game;

/// <summary>The stars won in a place, and the three rewards on the way to all of them.</summary>
sealed class ThemaStars : Component
{
    /// <summary>How long a new star flies, and how long after the one before it.</summary>
    const double Flight = .5, Delay = .15;

    readonly Label count;
    readonly Node icon;
    readonly UI_ProgressBar bar;
    readonly Node flying = Group(Place.Fill());
    readonly RewardStep[] steps = new RewardStep[StarRewards.Count];
    StarGoals? goals;
    /// <summary>
    /// The number on show, not always the number won: during a flight it lags behind.
    /// </summary>
    int stars;
    Sequence? flight;

    public ThemaStars()
    {
        Node.Add(
            bar = Bar("gold", Place.Top(28, down: 36, side: 64), text: false),
            icon = Picture("cards/star_gold", Place.TopLeft(8, 12, 72, 72), Fit.Contain),
            count = Count(Place.TopLeft(0, 76, 88, 32), Style.Body, Align.Middle));
        bar.Node.Place = Place.Fill(56, 36, 40, 60);
        for (var i = 0; i < steps.Length; i++)
        {
            // A copy for the closure; i itself would have run to the end by the time of a touch.
            // Steps count from 1, so three rewards sit at 1/3, 2/3 and the full length.
            var step = i + 1;
            var end = new Vector2(step / (float)steps.Length, .5f);
            bar.Node.Add((steps[i] = new(() => OnReward(step))).At(new(end, end, new(.5f, .5f), default, new(84, 84))));
        }
        Node.Add(flying);
    }

    public void Show(StarGoals? place)
    {
        goals = place;
        SetStars(place?.Stars ?? 0);
    }

    void SetStars(int now)
    {
        stars = now;
        var stages = goals?.Stages ?? 0;
        var all = StarRewards.StarsFor(steps.Length, stages);
        count.Text = $"{now}/{all}";
        // The cast keeps the fraction: 12 of 30 gives .4, where whole numbers would give 0. No
        // goal at all leaves the bar empty.
        bar.Bar.Value = all > 0 ? now / (float)all : 0;
        for (var step = 1; step <= steps.Length; step++)
            steps[step - 1].Show(
                goals?.Rewards[step - 1] ?? new(), StarRewards.StarsFor(step, stages), IsTaken(step), IsDue(step));
    }

    bool IsTaken(int step) => goals != null && goals.IsTaken(step - 1);
    /// <summary>
    /// Measured by the stars on show, so a reward becomes due as the landing stars reach it.
    /// </summary>
    bool IsDue(int step) => goals != null && StarRewards.IsEarned(step, goals.Stages, stars) && !IsTaken(step);

    /// <summary>Where a new player is led.</summary>
    public Node? GetTutoRewardRect(int step) => IsDue(step + 1) ? steps[step].Due : null;

    /// <summary>
    /// The count stays the same; the redraw is there to ask IsTaken again once the answer has come.
    /// </summary>
    void OnReward(int step) => goals?.Claim(step, _ => SetStars(stars));

    // ---- new stars fly here from their stages ----

    public void Fly(IReadOnlyList<(FxStarInfo Star, Node Stage)> won) => flight = this.Run(Flying(won));

    /// <summary>
    /// A stopped sequence never reaches its own Clear, so the stars in the air are removed here.
    /// </summary>
    public void FxStop()
    {
        flight?.Stop();
        flying.Clear();
    }

    IEnumerable<Wait> Flying(IReadOnlyList<(FxStarInfo Star, Node Stage)> won)
    {
        var total = stars;
        // With 12 stars in all and one stage that went from 1 to 3, the counter drops to 10 and
        // two landings bring it back.
        SetStars(Math.Max(0, total - won.Sum(one => one.Star.fxEndCnt - one.Star.fxStartCnt)));
        yield return Wait.For(.2);
        foreach (var (star, _) in won) goals?.Forget(star.referenceID);
        yield return Wait.For(.3);
        foreach (var (star, stage) in won)
        {
            yield return Wait.For(.05);
            for (var i = star.fxStartCnt; i < star.fxEndCnt; i++) Launch(stage, Delay * i, total);
        }
        // Long enough for a third star: .3 delay, .5 flight and .4 fading light make 1.2 seconds.
        yield return Wait.For(1.25);
        SetStars(total);
        flying.Clear();
    }

    void Launch(Node from, double delay, int total)
    {
        Node image = Picture("cards/star_gold", Place.Fill(), Fit.Contain);
        Node light = Picture("shine/glow", Place.Fill(-40, -40, -40, -40));
        var star = Group(Place.At(0, 0, 40, 40), image, light);
        flying.Add(star);
        light.Hide();
        star.MoveToCanvas(from.Center);
        // Unseen until its turn has come: a whole place's stars would hide the stages that they wait on.
        image.Scale = Vector2.Zero;
        image.ScaleTo(1, Flight / 2).Delay(delay).Ease(Ease.OutBack);
        // Read after the move, so the curve begins at the stage. Its extra height peaks at 40
        // halfway, from 160 * .5 * .5.
        var start = star.Center;
        star.Animate(Flight, t =>
        {
            // A curve: first up, then down to the counter.
            star.MoveToCanvas(Vector2.Lerp(start, icon.Center, t) + new Vector2(0, 160 * t * (1 - t)));
        }).Delay(delay).Ease(Ease.InQuad).Then(() =>
        {
            image.Hide();
            light.Show();
            light.FadeTo(0, .4);
            Sounds.PlayOften("snd_ui_stage_area_star");
            icon.Scale = new(1.35f);
            icon.ScaleTo(1, .25).Ease(Ease.OutBack);
            // The guard keeps late landings from counting past the total.
            if (stars < total) SetStars(stars + 1);
        });
    }
}
