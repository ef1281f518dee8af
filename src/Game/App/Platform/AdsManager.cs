namespace Nivra.Game;

/// <summary>Keeps one film ready, and tells when the player has earned what it pays for.</summary>
public static class AdsManager
{
    static string unit = "";
    static bool ready, loading;

    public static IAdverts Adverts { get; set; } = new LocalAdverts();

    public static void SetAdUnitId(string id)
    {
        unit = id;
        Load();
    }

    /// <param name="watched">Only when the reward is earned; at once for holders of a pass that spares them the films.</param>
    public static void ShowRewardedAd(Action? watched)
    {
        if (PackageManager.I.AddMonthlyTypeValue(MonthlyType.AD_Delete) > 0)
        {
            watched?.Invoke();
            return;
        }
        if (!ready)
        {
            GlobalUI.ShowShortMessage(Say(Texts.AdvertNotReady));
            if (!loading) Load();
            return;
        }
        ready = false;
        Adverts.Show(earned =>
        {
            Load();
            if (earned) watched?.Invoke();
            else GlobalUI.ShowShortMessage(Say(Texts.AdvertCutShort));
        });
    }

    /// <summary>For developers: which films are asked for, and how far the next one is.</summary>
    public static void OpenAdInspector() => GlobalUI.ShowOKPupUp(
        $"Ad unit: {unit}\n{(ready ? "Loaded" : loading ? "Loading" : "Not loaded")}",
        () => Logger.N("Ad Inspector Error : +None"));

    static void Load()
    {
        (ready, loading) = (false, true);
        Adverts.Load(unit, there => (ready, loading) = (there, false));
    }
}
