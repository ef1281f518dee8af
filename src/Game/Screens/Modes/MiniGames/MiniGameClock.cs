/*
 * Draws the time left as a bar, a number and a row of stars set along the bar where each is lost.
 * It keeps no time itself: the scene counts down and calls SetTime with the seconds left, and Take
 * shows what a wrong touch has cost.
 */
namespace Nivra.Game;

/// <summary>The time left, with the stars that it is still worth.</summary>
sealed class MiniGameClock : Component
{
    readonly UI_ProgressBar bar;
    readonly Label seconds, penalty;
    readonly List<(float From, Image Star)> stars = [];
    readonly float duration;

    public MiniGameClock(float duration, IEnumerable<float> starTimes)
    {
        this.duration = duration;
        Node.Add(
            bar = Bar("sky", Place.Fill(left: 88, top: 12, right: 24, bottom: 12), text: false),
            seconds = Count(Place.Left(76), Style.Large, Align.Middle),
            penalty = Count(Place.TopLeft(104, -36, 96, 48), Style.Large, Align.Left));
        (penalty.Color, penalty.Node.Opacity) = (Style.Bad, 0);
        // The 0 adds the star that any win earns, so two star times give three stars.
        foreach (var time in starTimes.Prepend(0))
        {
            // A star worth 30 seconds of 60 sits at .5, halfway along the bar.
            var share = time / duration;
            var place = new Place(new(share, .5f), new(share, .5f), new(.5f, .5f), new(time == 0 ? 12 : 0, 0), new(44, 44));
            var star = Picture("", place, Fit.Contain);
            stars.Add((time, star));
            bar.Node.Add(star);
        }
    }

    public void SetTime(float left)
    {
        bar.Bar.Value = left / duration;
        // Cut off, not rounded: 9.8 seconds show as 9.
        seconds.Text = Memo.Of("{0}", (int)left);
        seconds.Color = left < 10 ? Style.Bad : Style.Ink;
        foreach (var (from, star) in stars) star.Sprite = left >= from ? "cards/star_gold" : "cards/star_off";
    }

    public void Take(float lost)
    {
        penalty.Text = $"-{lost}";
        // Fades in, then out. Only the look is handled here; the scene takes the seconds off.
        penalty.Node.FadeTo(1, .5).Delay(.3).Ease(Ease.OutQuart).Then(() => penalty.Node.FadeTo(0, .5).Ease(Ease.InCubic));
    }
}
