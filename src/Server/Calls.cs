namespace Nivra.Server;

/// <summary>Every call the server answers, by the name in its address.</summary>
static class Calls
{
    /// <summary>Asked before anybody has logged in.</summary>
    public static readonly HashSet<string> Anonymous = ["GetServerTime", "GetStopServerTime"];

    public static readonly Dictionary<string, Rule> All = new()
    {
        ["GetServerTime"] = (_, reply) => reply.Set("oUnixTimeStamp", Day.ClientClock()),
        ["GetStopServerTime"] = (_, reply) => reply.Row("oInfo", ("remainStartSecond", -1), ("remainEndSecond", -1)),
    };
}
