namespace Nivra.Game;

/// <summary>A red dot that knows what it stands for. It looks again whenever its screen is shown or uncovered.</summary>
public sealed class IssueMark : Component
{
    static readonly List<IssueMark> shown = [];

    readonly eIssueMarkMenuType menu;
    readonly Node dot;

    public IssueMark(eIssueMarkMenuType menu)
    {
        this.menu = menu;
        Node.Add(dot = Badge(Place.Fill()));
    }

    public void IssueCheck() => dot.On = IssueManager.IssueCheck(menu);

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
