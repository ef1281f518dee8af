namespace Nivra.Engine;

[Flags]
public enum Axes { Horizontal = 1, Vertical = 2, Both = 3 }

/// <summary>
/// A window onto content that is larger than it. Follows the finger, runs on by itself, gives a little at the ends;
/// with a <see cref="Page"/> length it always comes to rest on a whole page.
/// </summary>
public class ScrollView : Control, IUpdate
{
    /// <summary>Share of the speed that is left after a second of running on.</summary>
    const float Glide = .12f;

    /// <summary>Pixels per second above which a press stops the run and nothing else.</summary>
    const float Catching = 400;

    const float WheelStep = 160;

    /// <summary>Pixels beside the way in which marks on the content are still seen.</summary>
    const float Rim = 8;

    readonly Axes axes;
    Vector2 offset, goal, pulled, moved;
    Tween? travel;
    bool dragging;
    int page;

    public ScrollView(Axes axes = Axes.Vertical)
    {
        this.axes = axes;
        // Only along its way it has to cut.
        (Node.Clips, Node.Overhang) = (true, axes switch
        {
            Axes.Vertical => new(Rim, 0),
            Axes.Horizontal => new(0, Rim),
            _ => Vector2.Zero,
        });
        Node.Add(Content);
        Content.Place = new(new(0, axes == Axes.Horizontal ? 0 : 1), new(axes == Axes.Vertical ? 1 : 0, 1), new(0, 1),
            Vector2.Zero, Vector2.Zero);
    }

    /// <summary>
    /// What is scrolled. Its size along the axis tells how far; across a single axis it is as wide as the view.
    /// </summary>
    public Node Content { get; } = new("Content");

    /// <summary>Pixels by which the content has been moved to the left and up; 0 shows its beginning.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            travel?.Kill();
            Velocity = Vector2.Zero;
            Set(Within(value));
        }
    }

    /// <summary>The offset that shows the end of the content.</summary>
    public Vector2 End => Vector2.Max(Vector2.Zero, Content.Size - Node.Size);

    /// <summary>Pixels per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Length of a page to come to rest on; 0 stops anywhere.</summary>
    public float Page { get; set; }

    /// <summary>The page in view, or the one on which the view is about to rest.</summary>
    public int PageIndex => Page <= 0 ? 0 : (int)MathF.Round(Along(travel is { Running: true } ? goal : offset) / Page);

    public int PageCount => Page <= 0 ? 1 : (int)MathF.Round(Along(End) / Page) + 1;

    /// <summary>The offset changed, by touch, by running on or by code.</summary>
    public Action? Scrolled { get; set; }

    /// <summary>Another page came into view, or the view began to travel there.</summary>
    public Action<int>? PageChanged { get; set; }

    public void ScrollTo(Vector2 to, double seconds, Ease ease = Ease.OutCubic)
    {
        travel?.Kill();
        Velocity = Vector2.Zero;
        goal = Within(to);
        if (seconds <= 0) Set(goal);
        else if (goal != offset) travel = Travel(offset, seconds, ease);
        TellPage();
    }

    Tween Travel(Vector2 from, double seconds, Ease ease) =>
        Node.Animate(seconds, t => Set(Vector2.Lerp(from, goal, t))).Ease(ease).RealTime();

    void TellPage()
    {
        if (PageIndex != page) PageChanged?.Invoke(page = PageIndex);
    }

    public void ScrollToPage(int page, double seconds = .25) =>
        ScrollTo(axes == Axes.Vertical ? new(0, page * Page) : new(page * Page, 0), seconds);

    /// <summary>Begins a drag as a finger on the view would; goes on with the pointer when it is pressed.</summary>
    public void BeginDrag() => Pointer.Take(this);

    /// <summary>Lets go of the content although the finger is still down.</summary>
    public void EndDrag()
    {
        if (dragging) Pointer.Drop();
    }

    protected internal override bool Drags(Vector2 way) => axes switch
    {
        Axes.Vertical => Math.Abs(way.Y) >= Math.Abs(way.X) && End.Y > 0,
        Axes.Horizontal => Math.Abs(way.X) >= Math.Abs(way.Y) && End.X > 0,
        _ => End != Vector2.Zero,
    };

    protected internal override void Pressed() => Stop();

    protected internal override void DragBegan()
    {
        Stop();
        pulled = offset;
        dragging = true;
    }

    protected internal override void Dragged(Vector2 by)
    {
        by = new(axes.HasFlag(Axes.Horizontal) ? -by.X : 0, axes.HasFlag(Axes.Vertical) ? by.Y : 0);
        pulled += by;
        var to = new Vector2(Give(pulled.X, End.X, Node.Size.X), Give(pulled.Y, End.Y, Node.Size.Y));
        moved += to - offset;
        Set(to);
    }

    /// <summary>The further the finger is beyond an end, the less the content follows.</summary>
    static float Give(float at, float end, float view)
    {
        var inside = Math.Clamp(at, 0, end);
        var beyond = Math.Abs(at - inside);
        return inside + Math.Sign(at - inside) * view * (1 - 1 / (beyond * .55f / view + 1));
    }

    protected internal override void DragEnded()
    {
        dragging = false;
        if (Page <= 0) return;
        // A flick turns the page however short it was.
        var (at, speed) = (Along(offset) / Page, Along(Velocity));
        var page = Math.Abs(speed) > 300 ? speed > 0 ? MathF.Floor(at) + 1 : MathF.Ceiling(at) - 1 : MathF.Round(at);
        Velocity = Vector2.Zero;
        ScrollToPage(Math.Clamp((int)page, 0, PageCount - 1));
    }

    protected internal override bool Wheel(float notches)
    {
        if (End == Vector2.Zero) return false;
        if (Page > 0) { ScrollToPage(PageIndex - Math.Sign(notches)); return true; }
        var way = axes == Axes.Horizontal ? new Vector2(-notches, 0) : new(0, -notches);
        ScrollTo((travel is { Running: true } ? goal : offset) + way * WheelStep, .2);
        return true;
    }

    protected internal override void Deactivated()
    {
        travel?.Kill();
        Velocity = Vector2.Zero;
        Set(Within(offset));
    }

    public virtual void Update()
    {
        var seconds = Math.Min(Time.RealDelta, 1 / 20f);
        if (seconds <= 0) return;
        if (dragging)
        {
            Velocity = Vector2.Lerp(Velocity, moved / seconds, Math.Min(1, seconds * 20));
            moved = Vector2.Zero;
            return;
        }
        if (Pointer.JustPressed && Pointer.IsDown && Velocity.Length() > Catching && Holds(Pointer.Target)) BeginDrag();
        if (travel is { Running: true }) return;
        if (Page > 0)
        {
            // A touch may have stopped it between two pages.
            if (Pointer.Target != this) ScrollToPage(PageIndex);
            return;
        }

        if (Velocity == Vector2.Zero && offset == Within(offset)) return;
        var end = End;
        var (x, speedX) = Run(offset.X, Velocity.X, end.X, seconds);
        var (y, speedY) = Run(offset.Y, Velocity.Y, end.Y, seconds);
        Velocity = new(speedX, speedY);
        Set(new(x, y));
    }

    static (float At, float Speed) Run(float at, float speed, float end, float seconds)
    {
        var inside = Math.Clamp(at, 0, end);
        at += speed * seconds;
        if (inside == Math.Clamp(at, 0, end) && at != inside)
        {
            // Beyond an end the run dies quickly and the content comes back.
            at = inside + (at - inside) * MathF.Exp(-14 * seconds);
            return Math.Abs(at - inside) < .5f ? (inside, 0) : (at, speed * MathF.Exp(-20 * seconds));
        }
        speed *= MathF.Pow(Glide, seconds);
        return (at, Math.Abs(speed) < 8 ? 0 : speed);
    }

    void Stop()
    {
        travel?.Kill();
        (Velocity, moved) = (Vector2.Zero, Vector2.Zero);
    }

    /// <summary>
    /// Moves the content without ending the drag or the run: for what was inserted or grew before the part in view.
    /// </summary>
    protected void Shift(Vector2 by)
    {
        goal += by;
        pulled += by;
        Set(offset + by);
    }

    void Set(Vector2 to)
    {
        if (to == offset) return;
        offset = to;
        Content.Position = new(-to.X, to.Y);
        Moved();
        Scrolled?.Invoke();
        TellPage();
    }

    private protected virtual void Moved() { }

    Vector2 Within(Vector2 at) => Vector2.Clamp(at, Vector2.Zero, End);

    float Along(Vector2 way) => axes == Axes.Vertical ? way.Y : way.X;

    bool Holds(Control? control)
    {
        for (var at = control?.Node; at != null; at = at.Parent) if (at == Node) return true;
        return false;
    }
}
