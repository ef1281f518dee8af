namespace Nivra.Rules;

/// <summary>
/// The three rewards of a place: a third of its stars earns the first, two thirds the second, all of them the last.
/// </summary>
public static class StarRewards
{
    public const int Count = 3;

    /// <summary>A stage has three stars, so a third of all are as many as there are stages.</summary>
    /// <param name="reward">Counted from 1.</param>
    public static int StarsFor(int reward, int stages) => reward * stages;

    public static bool IsEarned(int reward, int stages, int stars) => stages > 0 && stars >= StarsFor(reward, stages);

    public static bool IsAnyDue(int stages, int stars, bool[]? taken) => Enumerable.Range(1, Count)
        .Any(reward => IsEarned(reward, stages, stars) && taken?[reward - 1] != true);
}
