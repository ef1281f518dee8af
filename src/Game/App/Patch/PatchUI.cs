namespace Nivra.Game;

/// <summary>Shows how the game gets its new pictures and sounds. A long wait is passed with a tip every few seconds.</summary>
public sealed class PatchUI : Component, IUpdate
{
    const float MiB = 1 << 20, LongWait = 100 * MiB;

    /// <summary>Seconds for each tip, and before a look at the list is slow enough to be shown.</summary>
    const double TipTime = 5, Patience = .4;

    readonly BundlePatcher patcher = new();
    readonly UI_ProgressBar bar;
    readonly Label text, tip;
    readonly Node ground;
    readonly double shownFrom = Time.Real + Patience;
    double tipUntil;

    public PatchUI()
    {
        Node.Add(
            ground = new Box { Color = Style.Night.Fade(.72f), Radius = 24 }.At(Ground(96)),
            tip = Text("", Place.Bottom(72, up: 144, side: 64), wrap: true),
            bar = Bar("gold", Place.Bottom(24, up: 108, side: 64), text: false),
            text = Text(Texts.LookingForData, Place.Bottom(32, up: 68), Style.Small, color: Style.Faint));
        Node.Opacity = 0;
    }

    static Place Ground(float height) => Place.Bottom(height, up: 56, side: 32);

    /// <summary>How much has arrived.</summary>
    public float Share => bar.Bar.Value;

    public IEnumerable<Wait> StartPatch(LoadingType pass) => patcher.Patch(pass);

    public void Update()
    {
        if (patcher.State == PatchState.BUNDLE_DOWNLOAD || Time.Real > shownFrom) Node.Opacity = 1;
        switch (patcher.State)
        {
            case PatchState.BUNDLE_DOWNLOAD:
                Show(patcher.PatchDownloadProgress, Say(Texts.Downloading, patcher.Received / MiB, patcher.Total / MiB));
                if (patcher.Total < LongWait || Time.Real < tipUntil) break;
                (tip.Text, tipUntil, ground.Place) = (LoadingStringTBL.GetRandomData(), Time.Real + TipTime, Ground(176));
                break;
            case PatchState.BUNDLE_REGISTER:
                Show(patcher.PatchLoadProgress, Say(Texts.GettingReady, patcher.PatchLoadProgress * 100));
                break;
        }

        void Show(float share, string line) => (bar.Bar.Value, text.Text) = (share, line);
    }

    protected override void Destroyed() => patcher.Stop();
}
