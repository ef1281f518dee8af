namespace Nivra.Game;

/// <summary>
/// Covers everything, popups too, while an answer is on its way: no second tap pays a second time. Most answers come at once, so
/// it is seen only after a moment.
/// </summary>
public sealed class WaitingUI : baseUI
{
    const double Patience = .35;

    Node shown = null!, star = null!;
    Label tip = null!;

    protected override void Layout(Node root)
    {
        root.Attach(new Blocker());
        root.Add(shown = Over(Group(Place.At(0, 0, 600, 272),
            Picture("panels/window", Place.Fill()),
            star = Picture("menu/summon", Place.At(0, 32, 96, 96)),
            tip = Text("", Place.Bottom(96, up: 24, side: 32), wrap: true))));
    }

    protected override void Init()
    {
        Node.ToFront();
        shown.Opacity = 0;
        tip.Text = LoadingStringTBL.GetRandomData();
        shown.FadeTo(1, .2).Delay(Patience).RealTime();
        star.Position = new(0, 32);
        star.MoveBy(new(0, 20), .6).Ease(Ease.InOutQuad).Loop().RealTime();
    }
}
