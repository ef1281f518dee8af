namespace Nivra.Game;

/// <summary>Shows how the game gets its new pictures and sounds. A long wait is passed with a tip every few seconds.</summary>
public sealed class PatchUI : Component, IUpdate
{
    const long LongWait = 100 << 20;
    const double TipTime = 5;

    readonly BundlePatcher patcher = new();
    readonly UI_ProgressBar bar;
    readonly Label text, tip;
    double tipUntil;

    public PatchUI() => Node.Add(
        new Box { Color = Style.Night.Fade(.72f), Radius = 24 }.At(Place.Bottom(176, up: 56, side: 32)),
        tip = Text("", Place.Bottom(72, up: 144, side: 64), wrap: true),
        bar = Bar("gold", Place.Bottom(24, up: 108, side: 64), text: false),
        text = Text(103, Place.Bottom(32, up: 68), Style.Small, color: Style.Faint));

    /// <summary>How much has arrived.</summary>
    public float Share => bar.Bar.Value;

    public Sequence Start(Node canvas)
    {
        canvas.Add(this.At(Place.Fill()));
        return this.Run(patcher.Patch());
    }

    public void Update()
    {
        switch (patcher.State)
        {
            case PatchState.BUNDLE_DOWNLOAD:
                Show((float)patcher.Received / patcher.Total, string.Format(StringTBL.GetData(102), patcher.Received / 1048576f, patcher.Total / 1048576f));
                if (patcher.Total >= LongWait && Time.Real > tipUntil) (tip.Text, tipUntil) = (LoadingStringTBL.GetRandomData(), Time.Real + TipTime);
                break;
            case PatchState.BUNDLE_REGISTER:
                Show(patcher.Ready, string.Format(StringTBL.GetData(101), patcher.Ready * 100));
                break;
        }

        void Show(float share, string line) => (bar.Bar.Value, text.Text) = (share, line);
    }

    protected override void Destroyed() => patcher.Stop();
}
