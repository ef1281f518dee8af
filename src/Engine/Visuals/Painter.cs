namespace Nivra.Engine;

/// <summary>Draws the stage. Visuals hand it their pictures in their object's own space: origin at the pivot, y up.</summary>
public sealed class Painter
{
}
