namespace Nivra.Game;

public enum Swipe { None, UpRight, DownRight, DownLeft, UpLeft }

/// <summary>For scenes that are played by swiping: reads a drag or a key as one of four ways; each gesture sounds once.</summary>
public sealed class SwipeManager : Component, IUpdate
{
    /// <summary>
    /// Canvas pixels before a touch counts as a swipe, and the share of the way that must go up or down, and to a side.
    /// </summary>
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
        swipeDirection = Pointer.IsDown ? Dragged(Pointer.Position - firstPressPos) : Pressed();
        if (!Pointer.IsDown && swipeDirection == Swipe.None) isSndPlay = false;
        if (isSndPlay || swipeDirection == Swipe.None) return;
        isSndPlay = true;
        Sounds.Play(swipeDirection is Swipe.UpRight or Swipe.DownLeft ? SoundV : SoundH);
    }

    static Swipe Dragged(Vector2 way) => way.Length() < MinSwipeLength ? Swipe.None : Vector2.Normalize(way) switch
    {
        { X: > DirDegree, Y: > DirDegree } => Swipe.UpRight,
        { X: > DirDegree, Y: < -DirDegree } => Swipe.DownRight,
        { X: < -DirDegree, Y: < -DirDegree } => Swipe.DownLeft,
        { X: < -DirDegree, Y: > DirDegree } => Swipe.UpLeft,
        _ => swipeDirection, // straight along an axis
    };

    static Swipe Pressed() =>
        Keys.Take(Key.W) || Keys.Take(Key.Up) ? Swipe.UpRight
        : Keys.Take(Key.A) || Keys.Take(Key.Left) ? Swipe.UpLeft
        : Keys.Take(Key.S) || Keys.Take(Key.Down) ? Swipe.DownLeft
        : Keys.Take(Key.D) || Keys.Take(Key.Right) ? Swipe.DownRight
        : Swipe.None;
}
