namespace Nivra.Game;

/// <summary>One reward in a list.</summary>
public class ItemCell : Cell<DropItem_Info>
{
    protected readonly UI_ItemInfo itemInfo = new();

    public ItemCell()
    {
        Node.Place = Place.At(0, 0, 112, 112);
        Node.Add(itemInfo.At(Place.TopMiddle(0, 0, 112, 112)));
    }

    public override void Show(DropItem_Info item) => itemInfo.SetUp(item);
}

/// <summary>A reward that has just been won: it can jump in with a burst of stars.</summary>
public sealed class RewardCell : ItemCell
{
    static readonly ParticleStyle burst = Bursts.Stars(7);

    readonly Particles stars = new Particles(burst).At(Place.Fill());

    public RewardCell()
    {
        Node.Add(stars);
        stars.Node.Hide();
    }

    /// <summary>Jumps in, each a moment after the one before it.</summary>
    public void Arrive(int turn)
    {
        itemInfo.Node.Scale = Vector2.Zero;
        stars.Node.Hide();
        itemInfo.Node.ScaleTo(1, .3).Ease(Ease.OutBack).Delay(.08 * turn);
        stars.Later(.08 * turn + .1, () => stars.Node.On = true);
    }

    public void EndArrival()
    {
        Tweens.Stop(itemInfo);
        itemInfo.Node.Scale = Vector2.One;
        stars.Node.Hide();
    }
}

/// <summary>A reward with its chance below.</summary>
public sealed class ItemRateCell : ItemCell
{
    readonly Label rateText = Text("", Place.Bottom(28), Style.Small, color: Style.Gold);

    public ItemRateCell() => Node.Add(rateText);

    public override void Show(DropItem_Info item)
    {
        base.Show(item);
        rateText.Text = item.DropRate > 0 ? $"{item.DropRate:0.0000}%" : "";
    }
}
