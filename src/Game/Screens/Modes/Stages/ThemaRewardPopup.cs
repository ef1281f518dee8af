namespace Nivra.Game;

/// <summary>What gathers beside the road of a place while nobody is looking: so much a minute, and finds.</summary>
public sealed class ThemaRewardPopup : baseUI
{
    /// <summary>Seconds until the finds appear: the popup has opened by then.</summary>
    const double Delay = .3;

    readonly IdleRates rates = new();
    Label title = null!;
    Grid<DropItem_Info, ItemCell> finds = null!;
    Call? showing;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out title, 640, 792, Leave,
            Text(Texts.IdleHere, Place.Top(32), color: Style.Faint),
            rates.At(Place.Top(64, down: 40)),
            Text(Texts.Finds, Place.Top(32, down: 124), color: Style.Faint),
            Panel(Place.Fill(top: 164),
                finds = Grid<DropItem_Info, ItemCell>(Place.Fill(12, 4, 12, 4), 4, new(0, 112), Style.Gap))));
        finds.Made = cell => cell.Node.GetBelow<Button>()!.OnClick(() => OnClick_Cell(cell.Index));
    }

    public override void Sample() => Apply(StageTBL.GetData(101)!, Say(Texts.PlaceBefore + 1));

    /// <param name="first">The first stage of the theme.</param>
    public void Apply(StageReferenceData first, string name)
    {
        title.Text = name;
        rates.Show(first);
        finds.Show([]);
        showing?.Cancel();
        showing = this.Later(Delay, () => ShowFinds(first));
        Open();
    }

    void ShowFinds(StageReferenceData first)
    {
        finds.Show([.. first.Accumulate_DropGroupID.Select(DropTBL.GetDropGroupList).OfType<DropReferenceData>()
            .SelectMany(group => group.ItemList).Where(drop => drop.ItemType != REWARD_ITEM_TYPE.NONE)
            .Select(drop => new DropItem_Info(drop.ItemType, drop.nItemID, drop.nItemCount))]);
        finds.GoTo(0);
    }

    static void OnClick_Cell(int position) => Logger.N($"OnClick_Cell{position}");
}
