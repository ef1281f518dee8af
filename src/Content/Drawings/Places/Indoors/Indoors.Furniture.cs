/*
 * Draws shelves of books, a table, a rug and lamps as layers of flat shapes. Nothing is sorted by
 * depth afterwards: what is drawn later covers what came before, so the order of the calls is part
 * of the picture. Planes turn room coordinates into picture points, while line widths come from
 * Scale or Contour. Bookcase hands one Random on to Books shelf by shelf, and Pile and Table
 * return where the next thing can stand. Shining swaps the shared Shade for as long as a lit thing
 * is being drawn.
 */
using static Nivra.Content.Outlines;

namespace Nivra.Content;

// What stands in many rooms. A piece of furniture stands before its plane, from w = 0 at its back towards the room.
sealed partial class Indoors
{
    public const string Brass = "#e8b04e", Oak = "#a8714e", Walnut = "#7c4f45", Paper = "#fff3dc", Flame = "#ffcf7a";

    /// <summary>
    /// Books picks from the whole array, but Pile leaves out the last, pale colour through its
    /// modulus, so a new binding belongs before the last entry.
    /// </summary>
    static readonly string[] Covers = ["#b8506a", "#4f62b0", "#d09a50", "#4a8f88", "#7d58a8", "#b8684c", "#3f4a8c", "#e2cfae"];

    public void Bookcase(Plane wall, double left, double right, double top, int seed, string wood = Walnut, double foot = 0)
    {
        const double Deep = 28;
        var (front, random) = (wall.Moved(0, 0, Deep), new Random(seed));
        // The hollow keeps 10 free at the foot and 10 at the top, hence the 20. A case from 0 to
        // 210 has 190 left, which makes 190 / 38 = 5 rows, each 38 high; a very low case still
        // gets one.
        var rows = Math.Max(1, (int)Math.Round((top - foot - 20) / 38));
        var (inside, high) = (Oblong(left + 6, right - 6, foot + 10, top - 10), (top - foot - 20) / rows);
        Box(wall, (left, right), (foot, top), (0, Deep), wood);
        Flat(front, inside, Mix(wood, Ink, 0.68), 0);
        s.Within(Path(front, inside), () =>
        {
            // Shelves farthest from eye level come first, so that those nearer to it cover them. A
            // shelf out of sight takes no numbers from the shared Random, so the books on later
            // shelves depend on which ones are in view.
            foreach (var v in Enumerable.Range(0, rows).Select(row => foot + 13 + row * high).Where(v => Shows(front[left, v])
                || Shows(front[right, v])).OrderByDescending(v => Math.Abs(v - Eye.Y)))
            {
                // The upper side of a board can be seen only from above, so shelves over the eye
                // get none.
                if (v < Eye.Y) Flat(wall.Top(v), Oblong(left, right, -Deep, 0), Ramp.Of(wood).Shade, 0);
                Books(front.Moved(0, v, -3), left + 7, right - 7, random, high - 7);
                Flat(front, Oblong(left, right, v - 3.5, v), Mix(wood, "#ffe9cf", 0.12));
            }
        });
        s.Line(Path(front, inside), InkAt(front[left, foot]), Contour(front[left, foot]) * 0.5);
        // The cornice comes last and juts out 3 at the sides and 4 in front, which covers the
        // upper edge of the case.
        Box(wall, (left - 3, right + 3), (top - 5, top + 3), (0, Deep + 4), wood);
    }

    /// <summary>A row of spines that stand on v = 0: sets in one binding, single ones, gaps with one that leans.</summary>
    public void Books(Plane on, double left, double right, Random random, double tallest = 30)
    {
        // Lines, shades and gilding of the whole row are gathered here and drawn once after the
        // loop, in the light of the row's middle; the covers are filled at once, each in its own
        // light.
        var (edges, shades, gilt) = ("", "", "");
        for (var u = left; u < right - 5;)
        {
            var (cover, high) = (Covers[random.Next(Covers.Length)], tallest * (0.62 + random.NextDouble() * 0.36));
            // Far books are stouter, or they would be noise.
            var (wide, leans) = (random.Between(4.5, 8) * Math.Max(1, 1.15 / Scale(on[u, 0])), random.Next(7) == 0);
            // A set is cut to what still fits. With 6 left and books 7.5 wide the count is 0, and
            // the Math.Max below still moves u on by one width, so that the loop ends.
            var (count, gilded) = (leans ? 1 : Math.Min(1 + random.Next(4), (int)((right - u) / wide)), random.Next(3) > 0);
            // A tilt of 17 degrees shifts the top of a book by about 0.29 of its height, for which
            // this gap makes room.
            if (leans) u += high * 0.3;
            var set = leans ? on.Moved(u, 0).Tilted(17) : on.Moved(u, 0);
            u += Math.Max(1, count) * wide + (leans ? random.Next(9) : 0);
            // The test stands after all the random numbers are taken and u has moved on, so a book
            // outside the picture doesn't change the ones that follow.
            if (See(set.Origin).X is < -40 or > 760) continue;
            s.Fill(Path(set, Oblong(0, count * wide, 0, high)), Tone(cover, set.Origin));
            for (var i = 0; i <= count; i++)
            {
                edges += Line(set, (i * wide, 0), (i * wide, high));
                if (i < count && Scale(set.Origin) > 1.5) shades += Path(set, Oblong((i + 0.7) * wide, (i + 1) * wide, 0, high));
            }
            if (gilded)
                gilt += Line(set, (0, high * 0.8), (count * wide, high * 0.8)) + Line(set, (0, 4), (count * wide, 4));
        }
        var middle = on[(left + right) / 2, 0];
        s.Line(gilt, Tone("#ffe2a0", middle), Scale(middle) * 1.2, 0.7);
        s.Fill(shades, Ink, 0.2);
        s.Line(edges, InkAt(middle), Contour(middle) * 0.35, 0.75);
    }

    /// <summary>Books that lie on each other, none quite straight. Tells where the top is.</summary>
    public Point3 Pile(Point3 at, int count, int seed, double size = 1)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var on = Plane.Upright(at.X + random.Next(-2, 3), at.Z, random.Next(-22, 23)).Moved(0, at.Y);
            // Half the width is 12 to 16 and the thickness 4 to 6.5, both before size is applied.
            var (half, thick) = ((12 + random.NextDouble() * 4) * size, (4 + random.NextDouble() * 2.5) * size);
            var front = on.Moved(0, 0, half * 0.7);
            // Steps of 3 through seven covers repeat only after seven books: seed 1 gives 1, 4, 0,
            // 3 and so on. The seed must not be negative, or the index would be too.
            Box(on, (-half, half), (0, thick), (-half * 0.7, half * 0.7), Covers[(seed + i * 3) % (Covers.Length - 1)]);
            if (random.Next(2) == 0)
                Flat(front, Oblong(-half + 1.5, half - 0.3, thick * 0.2, thick * 0.8), Paper, 0);
            else
                s.Line(Many([-0.7, -0.55, 0.7], u => Line(front, (half * u, 0.6), (half * u, thick - 0.6))),
                    Tone("#ffe2a0", at), Scale(at), 0.85);
            // The next book starts on this one, and after the last the same point is the result;
            // with a count of 0 it is where the pile would have stood.
            at += (0, thick, 0);
        }
        return at;
    }

    /// <summary>A top on four turned legs, around the origin of its plane. Tells where things can be put.</summary>
    public Plane Table(Plane on, double wide, double deep, string wood = Oak, double high = 76)
    {
        var (u, w) = (wide / 2 - 8, deep / 2 - 8);
        // Three see-through shapes, each 5 larger than the last, make a shadow with a soft edge:
        // where all overlap, 1 - 0.89³ or about 0.3 of the light is gone.
        foreach (var beyond in (double[])[0, 5, 10])
            s.Fill(Path(on.Top(0), Oblong(-u - beyond, u + beyond + 6, -w - beyond - 4, w + beyond)), Ink, 0.11);
        // Z grows away from the eye, so the far legs are drawn first and the near ones cover them.
        // Frame and top follow and hide the upper ends of all four.
        foreach (var leg in new[] { on[-u, 0, -w], on[u, 0, -w], on[-u, 0, w], on[u, 0, w] }.OrderByDescending(at => at.Z))
        {
            Shadow(leg, 7);
            Turned(leg, "2.4,0 3,20 4.6,46 2.8,56! 4.2,58! 4.2,70", wood, size: high / 76);
        }
        Box(on, (-u - 4, u + 4), (high - 16, high - 5), (-w - 4, w + 4), Ramp.Of(wood).Shade);
        Box(on, (-wide / 2, wide / 2), (high - 5, high), (-deep / 2, deep / 2), wood);
        return on.Top(high);
    }

    /// <summary>A round rug with a border and a compass star.</summary>
    public void Rug(Point3 middle, double radius, string colour, string trim)
    {
        var on = Plane.Floor(middle);
        var thread = Tone(trim, middle);
        s.Line(Path(on, Arc(0, 0, radius, steps: 64)), InkAt(middle), Contour(middle));
        Surface(on, Arc(0, 0, radius, steps: 64), colour);
        // The even-odd rule leaves the inner circle out, so that just the ring between 0.76 and
        // 0.94 of the radius is darkened.
        s.Fill(Path(on, Arc(0, 0, radius * 0.94)) + Path(on, Arc(0, 0, radius * 0.76)), Ink, 0.25, "evenodd");
        s.Line(Many([0.94, 0.76, 0.4], r => Path(on, Arc(0, 0, radius * r, steps: 64))), thread, Scale(middle) * 1.3, 0.8);
        s.Fill(Many(Arc(0, 0, radius * 0.85, steps: 20)[1..], at => Path(on, StarPoints(at.U, at.V, radius * 0.06, 4, 0.4)))
            + Path(on, StarPoints(0, 0, radius * 0.68, 8, 0.34)), thread, 0.6);
    }

    /// <summary>A lamp with a shade on a brass foot. Its light on other things is one of the <see cref="Lights"/>.</summary>
    public void Lamp(Point3 foot, string shade = "#ffd9a0", bool lit = true, double size = 1)
    {
        if (lit) Pool(Plane.Floor(foot), 55 * size, "#ffe2a0", 0.55);
        Turned(foot, "9,0 8,2 2,5! 1.6,6 4,13 1.4,21 1.2,34", Brass, size: size);
        // The shade starts at 30 while the foot reaches up to 34, so the rod ends inside it. The
        // glow comes last, to lie over both.
        Shining(lit, () => Turned(foot + (0, 30 * size, 0), "18,0 15,9 9,16 3,18", shade, size: size));
        Ball(foot + (0, 50 * size, 0), 1.8 * size, Brass);
        if (lit) Glow(foot + (0, 31 * size, 0), 75 * size, Flame, 0.5);
    }

    /// <summary>A lantern of brass and glass, standing or on a chain of some length.</summary>
    public void Lantern(Point3 foot, bool lit = true, double chain = 0, double size = 1)
    {
        var heart = foot + (0, 15 * size, 0);
        // The chain is measured from the heart, 15 above the foot, and is drawn before the body,
        // which hides its lower end.
        if (chain > 0) Wire(Line(heart, heart + (0, chain, 0)), foot, 0.8, Brass);
        if (lit) Glow(heart, 80 * size, Flame, 0.6);
        Stand(foot, contour =>
        {
            var (brass, glass) = (Tones(Brass, foot), "M-7-3L-10-26H10L7-3Z");
            const string Frame = "M-8 0L-9-3.5H9L8 0ZM-13-25Q-5-29-2.5-36H2.5Q5-29 13-25Z";
            s.Line(glass + Frame + "M0-36a2.5 2.5 0 1 1 .1 0", InkAt(foot), contour);
            // Lit glass takes its colours as they are, without Tone, and so stays bright in a dark
            // room.
            s.Fill(glass, lit ? s.Glow(0, -13, 15, "0 #ffffff", "0.4 #ffeab0", "1 #ffae52") : Tone("#cfe4f4", foot));
            s.Line("M-3.5-3L-5-26M3.5-3L5-26" + glass, brass.Line, 0.9);
            s.Fill(Frame, brass.Ground);
            s.Fill("M13-25Q5-29 2.5-36H.5Q2-29 5-25Z", brass.Shade);
        }, size);
    }

    /// <summary>What gives light itself isn't darkened by the room.</summary>
    public void Shining(bool lit, Action draw)
    {
        // The old value is put back, not a fixed one, so calls can be nested. What is drawn must
        // take its tones inside the callback, while Shade is still white.
        var shade = Shade;
        if (lit) Shade = "#ffffff";
        draw();
        Shade = shade;
    }
}
