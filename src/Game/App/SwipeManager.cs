namespace Nivra.Game;

public enum Swipe { None, UpRight, DownRight, DownLeft, UpLeft }

/// <summary>Reads a drag across its scene as one of four ways and lets each gesture sound once. For scenes that are played by swiping.</summary>
public sealed class SwipeManager : Component, IUpdate
{
    /// <summary>Canvas pixels before a touch counts as a swipe, and the share of the way that must go up or down, and to a side.</summary>
    const float MinSwipeLength = 15, DirDegree = .1f;

    Vector2 firstPressPos;
    bool isSndPlay;

    /// <summary>Sounds of the two ways to the upper right and lower left, and of the other two.</summary>
    public string SoundV { get; init; } = "";
    public string SoundH { get; init; } = "";

    /// <summary>Where the finger goes in this frame.</summary>
    public static Swipe swipeDirection { get; private set; }

    public void Update()
    {
        if (Pointer.JustPressed) firstPressPos = Pointer.Position;
        var way = Pointer.Position - firstPressPos;
        if (!Pointer.IsDown) isSndPlay = false;
        if (!Pointer.IsDown || way.Length() < MinSwipeLength)
        {
            swipeDirection = Swipe.None;
            return;
        }
        way = Vector2.Normalize(way);
        // A drag straight along an axis stays with the way it had.
        if (Math.Abs(way.X) > DirDegree && Math.Abs(way.Y) > DirDegree)
            swipeDirection = (way.X > 0, way.Y > 0) switch
            {
                (true, true) => Swipe.UpRight,
                (true, false) => Swipe.DownRight,
                (false, false) => Swipe.DownLeft,
                _ => Swipe.UpLeft,
            };
        if (isSndPlay || swipeDirection == Swipe.None) return;
        isSndPlay = true;
        Sounds.Play(swipeDirection is Swipe.UpRight or Swipe.DownLeft ? SoundV : SoundH);
    }
}
