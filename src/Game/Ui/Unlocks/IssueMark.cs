namespace Nivra.Game;

/// <summary>
/// A red dot that knows what it stands for. It looks again after each reply, and when it is shown or uncovered.
/// </summary>
public sealed class IssueMark : Component
{
    static readonly List<IssueMark> shown = [];

    readonly Func<bool> waits;
    readonly Node dot;

    public IssueMark(eIssueMarkMenuType menu) : this(() => IssueManager.IssueCheck(menu)) { }

    /// <param name="waits">A question to <see cref="IssueManager"/> that no single menu stands for.</param>
    public IssueMark(Func<bool> waits)
    {
        this.waits = waits;
        Node.Touchable = false;
        Node.Add(dot = Badge(Place.Fill()));
    }

    public void IssueCheck() => dot.On = waits();

    /// <summary>After something was done that may have answered one of them.</summary>
    public static void CheckAll()
    {
        foreach (var mark in shown) mark.IssueCheck();
    }

    protected override void Activated()
    {
        shown.Add(this);
        IssueCheck();
    }

    protected override void Deactivated() => shown.Remove(this);
}
