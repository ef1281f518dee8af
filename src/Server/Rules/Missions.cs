namespace Nivra.Server;

/// <summary>Missions whose reward was taken, by id; those of a day, a week or a round are forgotten with it.</summary>
public sealed class Missions : Diary<HashSet<int>>
{
    protected override HashSet<int> Copy(HashSet<int> from) => [.. from];
}
