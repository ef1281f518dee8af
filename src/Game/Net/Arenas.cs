namespace Nivra.Game;

public static partial class NetManager
{
    public static void SingleArenaMyInfo(Action<bool>? done = null) =>
        Send(NETCALL.SingleArenaMyInfo, "SingleArenaMyInfo", [], _ => { }, done);

    public static void HOFInfo(Action<bool>? done = null) => Send(NETCALL.HOFInfo, "HOFInfo", [], _ => { }, done);
}
