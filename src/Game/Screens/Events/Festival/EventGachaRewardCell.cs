/*
 * Draws the reward gauge as cells that stand side by side. Milestone.Along makes one record per
 * mark, with an extra mark at 0 in front, and EventGachaRewardCell.Show fills the left bar from
 * Min to Level and the right bar from Level to Max. Neighbouring cells share the same halfway
 * value, so the gold runs on from one cell into the next.
 */
namespace Nivra.Game;

/// <summary>A mark on the wheel's gauge. Its stretch reaches from halfway to the mark before it to halfway to the next.</summary>
/// <param name="Reward">None at the start of the gauge.</param>
sealed record Milestone(EventGachaRewardRefData? Reward, int Min, int Level, int Max, EventGachaData State)
{
    /// <summary>
    /// The state holds one claimed index, and each reward up to it counts as taken, so indexes must
    /// rise along the gauge. The start mark has no reward; its comparison with null is false.
    /// </summary>
    public bool IsTaken => Reward?.m_Index <= State.m_ReceiveId;
    public bool IsDue => Reward != null && !IsTaken && Level <= State.m_TotalCount;

    public static List<Milestone> Along(IReadOnlyList<EventGachaRewardRefData> rewards, EventGachaData state)
    {
        if (rewards.Count == 0) return [];
        // Rewards at 10 and 30 give levels 0, 10, 30 and the stretches 0-0-5, 5-10-20 and
        // 20-30-30. Level i belongs to reward i - 1, which is null for the start.
        int[] levels = [0, .. rewards.Select(reward => reward.m_Level)];
        return [.. levels.Select((level, i) =>
            new Milestone(rewards.ElementAtOrDefault(i - 1), Halfway(i, i - 1), level, Halfway(i, i + 1), state))];

        // The clamp makes the first and last mark their own neighbour, which leaves an empty outer
        // half there.
        int Halfway(int from, int to) => (levels[from] + levels[Math.Clamp(to, 0, levels.Length - 1)]) / 2;
    }
}

/// <summary>The rewards of a number of turns, and how far the way past them has been gone.</summary>
sealed class EventGachaRewardCell : Cell<Milestone>
{
    const float Gift = 80;

    readonly UI_ItemInfo[] items = [new(), new()];
    readonly Half before = new(), after = new();
    readonly Box mark;
    readonly Label level;
    readonly Node start, gifts, taken, due, dot;

    public EventGachaRewardCell()
    {
        Node.Add(
            before.At(Place.BottomLeft(0, 20, 92, 12)),
            after.At(Place.BottomRight(0, 20, 92, 12)),
            mark = new Box { Radius = 18 }.At(Place.BottomMiddle(0, 8, 72, 36)),
            level = Strong("", Place.BottomMiddle(0, 8, 72, 36), Style.Small),
            start = Picture("places/festival_wheel", Place.TopMiddle(0, 12, Gift, Gift)),
            gifts = Row(Place.Top(Gift, down: 12), gap: 2, parts: [.. items.Select(item => item.Node)]),
            taken = Picture("marks/done", Place.TopMiddle(0, 20, 64, 64), Fit.Contain),
            // Lies over the rewards, which else explain themselves.
            due = Pressable(Place.Fill(), () => Grid.Choose(Index), dot = Badge(Place.TopRight(2, 2, 30, 30))));
        foreach (var item in items) item.Scale = Gift / 112;
    }

    public override void Show(Milestone step)
    {
        DropItem_Info[] rewards = step.Reward is { } row
            ? DropItem_Info.Listed(row.m_RewardItemType, row.m_RewardItemID, row.m_RewardItemCount) : [];
        // The assignment switches the slot on or off, and only a slot that is on gets set up. With
        // two slots, a third reward would not be drawn.
        foreach (var (i, item) in items.Index())
            if (item.Node.On = i < rewards.Length) item.SetUp(rewards[i]);

        var turns = step.State.m_TotalCount;
        before.Show(step.Min, step.Level, turns);
        after.Show(step.Level, step.Max, turns);
        (mark.Color, level.Color) = turns >= step.Level ? (Style.Gold, Style.Dark) : (Style.Contour, Style.Ink);
        level.Text = $"{step.Level}";
        (start.On, taken.On, due.On, dot.On) = (step.Reward == null, step.IsTaken, step.IsDue, step.IsDue);
        gifts.Opacity = step.IsTaken ? .5f : 1;
    }

    sealed class Half : Component
    {
        readonly Node fill;

        public Half() =>
            Node.Add(new Box { Color = Style.Contour }.At(Place.Fill()), fill = new Box { Color = Style.Gold }.At(Place.Fill()));

        /// <summary>
        /// Fills by the share of the stretch already gone: from 5 to 10 with 8 turns gives 0.6.
        /// Turns outside the stretch are clamped to empty or full.
        /// </summary>
        public void Show(int from, int to, int now)
        {
            // An empty stretch is hidden, which also keeps the division below from a zero divisor.
            Node.On = from < to;
            if (Node.On)
                fill.Place = new(default, new(Math.Clamp((now - from) / (float)(to - from), 0, 1), 1), default, default, default);
        }
    }
}
