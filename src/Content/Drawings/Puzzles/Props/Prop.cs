using System.Runtime.CompilerServices;

namespace Nivra.Content.Puzzles;

/// <summary>Something that stands on 0,0 and reaches up from there, in pixels at the back of a scene.</summary>
sealed record Prop(double Width, double Height, Action<Sketch> Draw, [CallerMemberName] string Name = "")
{
    /// <summary>Not painted into the scene but laid on it by the game, so that one picture of a pair can lack it.</summary>
    public bool IsLoose { get; init; }

    public Prop Loose => this with { IsLoose = true };

    /// <summary>The side of a square that holds it with its contour.</summary>
    public double Side => Math.Max(Width, Height) + 10;

    /// <summary>With another one on top.</summary>
    public Prop Under(Prop top, double sunk = 3, double aside = 0) =>
        new(Math.Max(Width, top.Width), Height + top.Height - sunk, s =>
        {
            Draw(s);
            s.At(aside, sunk - Height, () => top.Draw(s));
        }, Name);

    /// <summary>By itself, in the middle of a sprite.</summary>
    public Sketch Tile()
    {
        const int Pixels = 96;
        var s = new Sketch(Pixels, Pixels);
        return s.At(Pixels / 2, Pixels / 2, Pixels / Side, () => s.At(0, Height / 2, () => Draw(s)));
    }
}
