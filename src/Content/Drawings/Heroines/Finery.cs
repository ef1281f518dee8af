namespace Nivra.Content;

/// <summary>The small work of rich clothes: beads, frills, fur, stitches and stones. Lines run from left to right.</summary>
static class Finery
{
    public static readonly Ramp Pearl = new("#ffffff", "#fbf6ff", "#d3c6f0", "#8574b8"), Steel = Ramp.Of("#d5def5");

    extension(Sketch s)
    {
        /// <summary>Draws so many times on a line, with x along it.</summary>
        public void Along(string line, int count, Action<int> draw)
        {
            var spots = Curve.Spread(line, (count - 1) * 4 + 1);
            for (var i = 0; i < count; i++)
            {
                var way = spots[Math.Min(i * 4 + 1, spots.Length - 1)] - spots[Math.Max(i * 4 - 1, 0)];
                s.At(spots[i * 4].X, spots[i * 4].Y, 1, double.RadiansToDegrees(Math.Atan2(way.Y, way.X)), () => draw(i));
            }
        }

        public void Beads(string line, double r, Ramp ramp)
        {
            var spots = Every(line, r * 2.1);
            s.Fill(Many(spots, at => Disc(at.X, at.Y, r + 1.3)), ramp.Line)
                .Fill(Many(spots, at => Disc(at.X, at.Y, r)), ramp.Ground)
                .Fill(Many(spots, at => Disc(at.X - r * 0.3, at.Y - r * 0.3, r * 0.4)), ramp.Light);
        }

        /// <summary>A round stone in a setting.</summary>
        public void Jewel(double x, double y, double r, Ramp stone)
        {
            new Pieces(Palette.Metal).Add(Disc(x, y, r * 1.2 + 1.4), 2).Draw(s, 3.6);
            s.Oval(x, y, r + 0.8, r + 0.8, stone.Line)
                .Oval(x, y, r, r, s.Down(y - r, y + r, stone.Shade, stone.Ground, stone.Light))
                .Oval(x - r * 0.34, y - r * 0.38, r * 0.3, r * 0.24, "#ffffff", 0.95, -30);
        }

        /// <summary>A drop that hangs on a thread from a point.</summary>
        public void Drop(double x, double y, double thread, double r, Ramp ramp) => s.At(x, y + thread, () =>
        {
            s.Line($"M0 0V{N(-thread)}", Palette.Metal.Line, 3).Line($"M0 0V{N(-thread)}", Palette.Metal.Ground, 1.4);
            new Pieces(ramp).Even($"0,-2! {P((r, r * 1.7))} 0,{N(r * 2.8)}", r * 0.4).Draw(s, 3);
            s.Oval(-r * 0.3, r * 1.5, r * 0.24, r * 0.4, "#ffffff", 0.9);
        });

        public void Tassel(double x, double y, double length, Ramp ramp) => s.At(x, y, length / 60, () =>
        {
            new Pieces(ramp).Even("0,4 5,8 9,36 11,60! 0,63", 3).Folds("-3,16,0 -4,40,1.4 -4,62,1", "3,16,0 4,40,1.4 4,62,1")
                .Draw(s, 4);
            new Pieces(Palette.Metal).Even("0,-2 6,3 7,14! 0,15", 2).Draw(s, 3.6);
        });

        /// <summary>A pointed stone with facets that grows upwards from a point.</summary>
        public void Crystal(double x, double y, double length, double turn, Ramp ramp, double width = 0.17) =>
            s.At(x, y, 1, turn, () =>
        {
            Spot tip = (0, -length), right = (length * width, -length * 0.62), left = (-right.X, right.Y),
                ridge = (0, -length * 0.56);
            var whole = Polygon(tip, right, (right.X * 0.4, 0), (left.X * 0.4, 0), left);
            s.Outline([whole], 3.6, Mix(Ink, "#4a5aa8", 0.3)).Again(whole, ramp.Ground)
                .Fill(Polygon(ridge, right, (right.X * 0.4, 0), (0, 0)), ramp.Shade).Fill(Polygon(tip, ridge, left), ramp.Light)
                .Line(Polyline(tip, (0, 0)), ramp.Light, 1, 0.8);
        });

        /// <summary>A leaf, a petal or a feather that hangs from a point.</summary>
        public void Leaf(double x, double y, double length, double turn, Ramp root, Ramp? tip = null, double width = 0.2) =>
            s.At(x, y, 1, turn, () => new Pieces(new Material(root, tip, 0, length))
                .Even($"0,0! {P((length * width, length * 0.5))} 0,{N(length)}!", Math.Min(6, length * 0.06))
                .Folds($"0,0,0 0,{N(length * 0.4)},1.6 0,{N(length * 0.86)},0").Draw(s, 3.6));

        /// <summary>Gathered cloth that hangs from a line.</summary>
        public void Frill(string line, double depth, Material cloth, Ramp? edge = null)
        {
            var top = Every(line, depth * 0.5 + 6);
            var hem = top.Select((at, i) =>
            {
                var way = top[Math.Min(i + 1, top.Length - 1)] - top[Math.Max(i - 1, 0)];
                return at + (-way.Y, way.X) * (depth * (i % 2 == 0 ? 1 : 0.9) / Distance(way, default));
            }).ToArray();
            var waves = Curve.Scallops(string.Join(' ', hem.Reverse().Select(P)), 0.24);
            var frill = new Pieces(cloth).Shape($"{P(top[0])}! {string.Join(' ', top[1..].Select(P))}! {waves}", 3)
                .Shadow([.. top.Zip(hem, (a, b) => $"{P(a)}! {P(Lerp(a, b, 1.2))}! {P(Lerp(a, b, 1.2) + (depth * 0.2, 0))}!")]);
            (edge is null ? frill : frill.Border(waves, 5, edge)).Draw(s, 4);
        }

        /// <summary>Fur, foam or cloud along a line: soft balls in one contour.</summary>
        public void Fur(string line, double r, Ramp ramp)
        {
            var balls = Every(line, r * 1.05)
                .Select((at, i) => (At: at + (0, (i * 7 % 3 - 1) * r * 0.2), R: r * (0.8 + i * 3 % 5 * 0.08))).ToArray();
            string All(double size, double up) =>
                Many(balls, ball => Disc(ball.At.X - r * up * 0.5, ball.At.Y - r * up, ball.R * size));
            s.Outline([All(1, 0)], 4.2).Again(All(1, 0), ramp.Shade).Fill(All(0.82, 0.14), ramp.Ground)
                .Fill(All(0.3, 0.44), ramp.Light, 0.7);
            s.Line(Many(balls.Where((_, i) => i % 3 == 1), ball =>
                $"M{N(ball.At + (-r * 0.4, 0))}q{N(r * 0.3)} {N(r * 0.5)} {N(r * 0.8)} {N(r * 0.1)}"), ramp.Shade, 1.8);
        }

        /// <summary>A stitched tendril that curls upwards and to the right; a negative size mirrors it.</summary>
        public void Scroll(double x, double y, double size, double turn, string thread) => s.At(x, y, size, turn, () => s.Fill(
            Curve.Strand("0,0,0 3,-16,3 14,-32,3.6 28,-32,3.4 31,-20,3 22,-15,2.6 18,-22,0") +
            Curve.Strand("3,-14,0 -4,-26,6 -3,-40,0") + Curve.Strand("2,-6,0 12,-8,5 22,-3,0"), thread));

        /// <summary>Cloth that one sees through, with a fine hem.</summary>
        public void Sheer(string points, string paint, string hem, params string[] folds)
        {
            var path = Curve.Closed(points);
            s.Again(path, paint).Within(path, () => s.Fill(Many(folds, Curve.Strand), hem, 0.3)).Trace(path, hem, 2.2);
        }

        /// <summary>A circle of light around 0,0.</summary>
        public void Hoop(double r, string colour, double width = 3) =>
            s.Line(Disc(0, 0, r), colour, width + 8, 0.18).Line(Disc(0, 0, r), colour, width);

        /// <summary>
        /// A disc around 0,0 that glows towards its rim. It hides the ground, with which its colours would turn muddy.
        /// </summary>
        public void Pane(double r, string heart, string rim) =>
            s.Oval(0, 0, r, r, s.Glow(0, 0, r, $"0.45 {heart}", $"1 {rim}"), 0.94);
    }

    extension(Pieces pieces)
    {
        /// <summary>The same stitch so many times along a line.</summary>
        public Pieces Stitched(string line, int count, Action<int> stitch) =>
            pieces.Within((s, _) => s.Along(line, count, stitch));

        /// <summary>Rows of scales over all of the shape between two heights.</summary>
        public Pieces Scaled(double top, double bottom, double r, double reach = 110) => pieces.Within((s, cloth) =>
        {
            var scales = (from row in Enumerable.Range(0, (int)((bottom - top) / r))
                          from column in Enumerable.Range(0, (int)(reach / r) + 1)
                          select (X: -reach + (column * 2 + row % 2) * r, Y: top + row * r,
                              Bright: (row * 5 + column * 3) % 7 == 0))
                .ToArray();
            string Arc((double X, double Y, bool _) at) => $"M{N(at.X - r)} {N(at.Y)}a{N(r)} {N(r)} 0 0 0 {N(r * 2)} 0";
            s.Fill(Many(scales.Where(at => at.Bright), at => Arc(at)), cloth.Tone(s, ramp => ramp.Light), 0.6)
                .Line(Many(scales, at => Arc(at)), cloth.Tone(s, ramp => ramp.Line), 1.2, 0.55);
        });

        /// <summary>Stars, thicker towards the lower of two heights.</summary>
        public Pieces Starry(double top, double bottom, int count, string colour = "#fff6cf") => pieces.Within((s, _) =>
        {
            var random = new Random(count);
            for (var i = 0; i < count; i++)
                s.Spark(random.Between(-240, 240), double.Lerp(bottom, top, Math.Pow(random.NextDouble(), 1.5)),
                    i % 5 == 0 ? 9 : 3.6, colour);
        });

        /// <summary>A harlequin's lozenges over all of the shape between two heights.</summary>
        public Pieces Chequered(double top, double bottom, double half, string colour, double opacity) => pieces.Within((s, _) =>
            s.Fill(Many(from row in Enumerable.Range(0, (int)((bottom - top) / half / 3.2) + 1)
                        from column in Enumerable.Range((int)(-150 / half), (int)(300 / half) + 1)
                        select (X: column * half * 2, Y: top + row * half * 3.2),
                at => Polygon(at + (0, -half * 1.6), at + (half, 0), at + (0, half * 1.6), at + (-half, 0))), colour, opacity));
    }

    static Spot[] Every(string line, double step) =>
        Curve.Spread(line, Math.Max(2, (int)Math.Round(Curve.Length(line) / step) + 1));
}
