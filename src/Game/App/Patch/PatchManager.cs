namespace Nivra.Game;

/// <summary>Puts up the bar for one pass of the patcher. The sequence that it returns ends when the bar has gone.</summary>
public static class PatchManager
{
    /// <summary>On the title: every bundle.</summary>
    public static Sequence PrePatchStart() => Start("Canvas", LoadingType.AllDownLoad);

    /// <summary>In play: those that a list leaves for later.</summary>
    public static Sequence PatchStart() => Start("TopbarCanvas", LoadingType.DownLoad);

    static Sequence Start(string canvas, LoadingType pass)
    {
        var screen = new PatchUI().At(Place.Fill());
        Stage.Find(canvas)!.Add(screen);
        return Stage.Scene.Run(Watch());

        IEnumerable<Wait> Watch()
        {
            yield return screen.StartPatch(pass);
            screen.Node.Destroy();
        }
    }
}
