namespace Nivra.Content;

/// <summary>A ramp, or the flow from one to another between two heights: hair with coloured tips, cloth that fades.</summary>
sealed record Material(Ramp Ramp, Ramp? End = null, double Top = 0, double Bottom = 0)
{
    public static implicit operator Material(Ramp ramp) => new(ramp);

    public string Tone(Sketch s, Func<Ramp, string> tone) => End is null
        ? tone(Ramp)
        : s.Down(Top, Bottom, "0 " + tone(Ramp), "0.3 " + tone(Ramp), "1 " + tone(End));
}

/// <summary>
/// Shapes that share one contour, each with an edge of shade on the right and a thin rim of light on the left.
/// What follows a shape (folds, shadows, lights, borders) lies within it.
/// </summary>
sealed class Pieces(Material material)
{
    sealed record Piece(string Path, Material Material, double Shade)
    {
        public readonly List<Action<Sketch>> Details = [];
    }

    readonly List<Piece> pieces = [];

    /// <summary>The material of the shapes that follow.</summary>
    public Pieces In(Material next)
    {
        material = next;
        return this;
    }

    public Pieces Shape(string points, double shade = 4) => Add(Curve.Closed(points), shade);

    public Pieces Even(string half, double shade) => Add(Curve.Even(half), shade);

    /// <summary>A tapering strand; its light lies between two fractions of its length.</summary>
    public Pieces Lock(string spine, double from = 0, double to = 0, double shade = 4)
    {
        Add(Curve.Strand(spine), shade);
        return to > from ? Light(Curve.Gleam(spine, from, to, 0.4, -0.25)) : this;
    }

    /// <summary>Fine lines, thick in the middle.</summary>
    public Pieces Folds(params string[] spines) => Within((s, m) =>
    {
        foreach (var spine in spines)
            s.Fill(Curve.Strand(spine), m.Tone(s, r => r.Line));
    });

    public Pieces Shadow(params string[] shapes) => Within((s, m) =>
    {
        foreach (var points in shapes)
            s.Fill(Curve.Closed(points), m.Tone(s, r => r.Shade));
    });

    public Pieces Light(params string[] paths) => Within((s, m) =>
    {
        foreach (var path in paths)
            s.Fill(path, m.Tone(s, r => r.Light), 0.92);
    });

    /// <summary>A broad soft light along the upper left edge, as fur and feathers have it.</summary>
    public Pieces Gloss(double width, double strength = 0.45)
    {
        var path = pieces[^1].Path;
        return Within((s, m) =>
        {
            var (x, y) = s.Direction(width * 0.4, width * 0.45);
            s.At(x, y, () => s.Trace(path, m.Ramp.Light, width, strength));
        });
    }

    /// <summary>A band along a line, as hems and seams have it.</summary>
    public Pieces Border(string points, double width, Ramp ramp) => Within((s, _) =>
    {
        var path = Curve.Open(points);
        s.Line(path, ramp.Line, width + 2.4);
        s.Line(path, ramp.Ground, width);
    });

    /// <summary>A band all around the shape.</summary>
    public Pieces Edged(double width, Ramp ramp)
    {
        var path = pieces[^1].Path;
        return Within((s, _) => s.Trace(path, ramp.Line, width * 2 + 2.2).Trace(path, ramp.Ground, width * 2));
    }

    public Pieces Within(Action<Sketch, Material> draw)
    {
        var piece = pieces[^1];
        piece.Details.Add(s => draw(s, piece.Material));
        return this;
    }

    public Pieces Add(string path, double shade)
    {
        pieces.Add(new(path, material, shade));
        return this;
    }

    /// <summary>With <paramref name="over"/>, the pieces first throw a shadow on that shape of skin.</summary>
    public void Draw(Sketch s, double outline = 5.6, string? over = null)
    {
        if (over is not null)
            s.Within(over, () => s.At(0, 6, () =>
            {
                foreach (var piece in pieces)
                    s.Fill(piece.Path, Palette.Skin.Line, 0.28);
            }));
        s.Outline(pieces.Select(p => p.Path), outline);
        var rim = s.Direction(2, 1.6);
        foreach (var piece in pieces)
        {
            s.Fill(piece.Path, piece.Material.Tone(s, r => r.Shade));
            s.Within(piece.Path, () =>
            {
                var (x, y) = s.Direction(-piece.Shade, -piece.Shade * 0.6);
                s.Again(piece.Path, piece.Material.Tone(s, r => r.Ground), x, y);
                if (piece.Material.Ramp == Palette.Main && piece.Shade >= 6) s.Pattern?.Sown?.Invoke(s, piece.Material);
                s.At(rim.X, rim.Y, () =>
                    s.Line(piece.Path, piece.Material.Ramp.Light, 1.8, 0.8));
                foreach (var detail in piece.Details)
                    detail(s);
                if (s.Backlight is { } light && piece.Shade >= 4)
                    s.At(-rim.X, -rim.Y * 0.2, () =>
                        s.Line(piece.Path, light, 2.2, 0.55));
            });
            s.Line(piece.Path, piece.Material.Tone(s, r => r.Line), 1.2);
        }
    }
}
