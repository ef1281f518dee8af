namespace Nivra.Game;

/// <summary>
/// The light of a grade: a heart, and a ring that turns around it. The player learns it in the sky, and meets it again behind the
/// card, behind who steps out of it, and among the answers.
/// </summary>
public sealed class SummonLight : Component, IUpdate
{
    /// <summary>Of each grade's heart and ring, as shares of the whole: the highest fills it.</summary>
    static readonly (float Heart, float Ring)[] sizes = [(.2f, .3f), (.4f, .54f), (.46f, .78f), (.5f, 1)];

    readonly Image glow = Picture("shine/glow", Place.Fill());
    readonly Image ring = Picture("", Place.Fill()), heart = Picture("", Place.Fill());
    readonly bool even;
    (float Heart, float Ring) size;
    double since;

    /// <param name="even">Every grade fills the place.</param>
    public SummonLight(bool even = false)
    {
        (this.even, glow.Glow, Node.Touchable) = (even, true, false);
        Node.Add(glow, ring, heart);
    }

    /// <summary>It unfolds from nothing.</summary>
    public void Show(int grade, bool withHeart = true)
    {
        grade = Math.Clamp(grade, 1, sizes.Length);
        (ring.Sprite, heart.Sprite) = (Memo.Of("summon/ring_{0}", grade), withHeart ? Memo.Of("summon/heart_{0}", grade) : "");
        (glow.Color, size, since) = (Tints.Grade(grade).Fade(.6f), even ? sizes[^1] : sizes[grade - 1], Time.Now);
        Update();
    }

    public void Update()
    {
        var age = (float)(Time.Now - since);
        var (open, beat) = (Ease.OutQuart.At(Math.Min(age / .8f, 1)), MathF.Sin(age * 4));
        (ring.Node.Scale, ring.Node.Rotation) = (new(size.Ring * open), -70 * open - 9 * age);
        heart.Node.Scale = new(size.Heart * Ease.OutBack.At(Math.Min(age / .35f, 1)) * (1 + .05f * beat));
        glow.Node.Scale = new(size.Ring * open * (1.35f + .05f * beat));
    }
}
