namespace Nivra.Game;

/// <summary>Lets the picture of its object run through it without end. Whole textures only: an atlas doesn't repeat.</summary>
public sealed class PDT_ScrollingUVs : Component, ILateUpdate
{
    Vector2 uvOffset;

    /// <summary>Pictures a second.</summary>
    public Vector2 uvAnimationRate { get; init; } = new(1, 0);

    public void LateUpdate()
    {
        uvOffset += uvAnimationRate * Time.Delta;
        if (Node.Get<Image>() is { Visible: true } image) image.Part = image.Part with { X = uvOffset.X % 1, Y = uvOffset.Y % 1 };
    }
}
