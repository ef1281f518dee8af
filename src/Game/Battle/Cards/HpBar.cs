namespace Nivra.Game;

/// <summary>HP with what was just lost, and the shield before them. A boss shows one section after the other.</summary>
public sealed class HpBar : Component, IUpdate
{
    /// <summary>A boss's sections take these in turn, for what is left and for what was just lost.</summary>
    static readonly (Color Left, Color Lost)[] sections =
        [(Colors.Read("FF6868"), Colors.Read("A62032")), (Colors.Read("FF9968"), Colors.Read("AD6542"))];

    /// <summary>Seconds in which a loss drains, and a shield grows or shrinks.</summary>
    const float Drain = .3f;

    readonly SimulationCard card;
    readonly eGameMode mode;
    readonly BossBar boss;
    readonly Image next, hp, lost, shield, shieldAbove;
    readonly Label text;
    readonly Label? count;
    readonly Glide loss = new(1), behind = new(0), before = new(0);
    int written = -1, writtenMax, left = -1;
    bool whole;

    public HpBar(SimulationCard card, eGameMode mode, bool isBoss)
    {
        (this.card, this.mode) = (card, mode);
        if (isBoss) boss = new BossBar(card.MAX_HP, mode);
        IsBoss = isBoss;
        var inside = Place.Fill(3, 3, 3, 3);
        Node.Add(
            Picture("panels/bar_back", Place.Fill()),
            next = Picture("", inside),
            shield = Picture("panels/bar_fill_sky", inside),
            lost = Picture("panels/bar_fill_gold", inside),
            hp = Picture(card.bMyDeck ? "panels/bar_fill_green" : "panels/bar_fill_red", inside),
            shieldAbove = Picture("panels/bar_fill_sky", inside),
            text = Count(Place.Fill(12, 0, 12, 0), isBoss ? 23 : 16, Align.Middle));
        (text.Weight, text.OutlineWidth, text.Outline) = (.3f, 2.25f, Style.Night);
        if (isBoss) next.Sprite = lost.Sprite = hp.Sprite = "panels/bar_fill_white";
        shieldAbove.Color = Color.White.Fade(.75f);
        if (isBoss) Node.Add(count = Count(Place.MiddleRight(16, 0, 96, 32), 28, Align.Right));
        Jump();
    }

    bool IsBoss { get; }

    /// <summary>Share of the bar that is left.</summary>
    public float Rate { get; private set; } = 1;

    /// <summary>A healed boss shows all of its HP in one until the next blow.</summary>
    public void Healed() => whole = IsBoss;

    public void Damaged() => whole = false;

    /// <summary>Shows the present state without a way there.</summary>
    public void Jump()
    {
        whole = false;
        Read();
        Show(0);
    }

    public void Update()
    {
        Read();
        Show(Drain);
    }

    void Read()
    {
        var (now, max) = (card.CUR_HP, card.MAX_HP);
        if (!IsBoss || whole) Rate = (float)now / max;
        else
        {
            var at = boss.At(now);
            Rate = at.Size > 0 ? (float)at.Current / at.Size : 0;
            if (left != at.Left)
            {
                left = at.Left;
                loss.Jump(1);
                (hp.Color, lost.Color) = sections[left % 2];
                (next.Color, next.Visible) = (sections[(left + 1) % 2].Left, left > 0);
                count!.Visible = left > 1 && mode != eGameMode.TrainingCenter;
                count.Write($"x{left}");
            }
        }
        if (written == now && writtenMax == max) return;
        (written, writtenMax) = (now, max);
        if (IsBoss && mode == eGameMode.TrainingCenter && !whole) text.Write($"{max - now:N0} ({boss.At(now).Level} Level)");
        else text.Write($"{new Compact(now)}/{new Compact(max)}");
    }

    void Show(float seconds)
    {
        var (guard, health) = ((float)card.CUR_SHIELD / card.MAX_HP, card.CUR_HP_RATE);
        hp.Fill = Rate;
        lost.Fill = Follow(loss, Rate, Rate < loss.Value ? seconds : 0);
        shield.Fill = Follow(behind, guard > 0 ? Math.Min(1, guard + health) : 0, seconds);
        shieldAbove.Fill = Follow(before, guard + health >= 1 ? Math.Min(1, guard) : 0, seconds);
    }

    static float Follow(Glide fill, float goal, float seconds)
    {
        if (fill.Goal != goal || seconds == 0) fill.To(goal, seconds, Ease.InQuad);
        fill.Step(Time.Delta);
        return fill.Value;
    }
}
