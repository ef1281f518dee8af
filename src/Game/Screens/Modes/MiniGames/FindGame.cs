namespace Nivra.Game;

/// <summary>Things in crowded pictures, to be found before the time is up.</summary>
abstract class FindGame(int goal) : MiniGame
{
    readonly HashSet<int> found = [];

    public override string Progress => Memo.Of("{0} / {1}", found.Count, goal);

    protected void OnClick_Find(int thing)
    {
        if (!found.Add(thing)) return;
        Sounds.Play("df_eff_find2");
        Mark(thing);
        if (found.Count == goal) Won();
    }

    protected abstract void Mark(int thing);
}
