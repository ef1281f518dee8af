namespace Nivra.Engine;

/// <summary>What the stage looked like when it was taken, as a picture: behind a popup, or for a picture to share.</summary>
public sealed class View : Visual
{
    /// <summary>Takes the whole canvas as it is drawn now.</summary>
    public void Take()
    {
    }

    /// <summary>How soft the picture is drawn, in canvas pixels.</summary>
    public float Blur { get; set; }

    protected internal override void Draw(Painter painter)
    {
    }
}
