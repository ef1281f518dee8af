namespace Nivra.Game;

/// <summary>Puts up the bar for one pass of the patcher. The steps end when all is there and the bar has gone.</summary>
public static class PatchManager
{
    /// <summary>On the title: every bundle.</summary>
    public static IEnumerable<Wait> PrePatchStart() => Start("Canvas", LoadingType.AllDownLoad);

    /// <summary>In play: those that a list leaves for later.</summary>
    public static IEnumerable<Wait> PatchStart() => Start("TopbarCanvas", LoadingType.DownLoad);

    static IEnumerable<Wait> Start(string canvas, LoadingType pass)
    {
        var screen = new PatchUI().At(Place.Fill());
        Stage.Find(canvas)!.Add(screen);
        foreach (var wait in screen.StartPatch(pass)) yield return wait;
        screen.Node.Destroy();
    }
}
