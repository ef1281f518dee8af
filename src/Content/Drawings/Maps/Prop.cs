namespace Nivra.Content.Maps;

/// <summary>Something that stands on a map, drawn around its foot; it keeps others this far away.</summary>
sealed record Prop(double Reach, double Height, Action<Sketch> Draw);
