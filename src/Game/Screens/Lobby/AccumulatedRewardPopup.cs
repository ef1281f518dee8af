namespace Nivra.Game;

public sealed partial class AccumulatedRewardPopup : baseUI
{
    /// <summary>Seconds between two questions about what waits.</summary>
    public const int Pause = 60;

    /// <summary>One free reward a day, and more with monthly passes.</summary>
    static int Free => 1 + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Accumulated_Fast_Free);

    public static bool FreeLeft => PlayerData.I.FAR_RecvCount < Free;

    public void Apply() => Open();
}
