namespace Nivra.Server;

static class Passes
{
    /// <summary>What the player's monthly passes grant of one kind, all together.</summary>
    public static int Monthly(this Request request, MonthlyType type) => 0;
}
