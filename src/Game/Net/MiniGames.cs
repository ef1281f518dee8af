namespace Nivra.Game;

public static partial class NetManager
{
    public static void FindDiffStageInfo(Action<bool>? done = null) =>
        Send(NETCALL.FindDiff_StageInfo, "FindDiffStageInfo", [], _ => { }, done);

    public static void FindHiddenStageInfo(Action<bool>? done = null) =>
        Send(NETCALL.FindHidden_StageInfo, "FindHiddenStageInfo", [], _ => { }, done);

    public static void SlidingPuzzleStageInfo(Action<bool>? done = null) =>
        Send(NETCALL.SlidingPuzzle_StageInfo, "SlidingStageInfo", [], _ => { }, done);
}
