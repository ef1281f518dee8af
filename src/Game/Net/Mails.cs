namespace Nivra.Game;

public static partial class NetManager
{
    public static void GetMailList(Action<bool>? done = null) => Send(NETCALL.GetMailList, "GetMailList", [], _ => { }, done);
}
