namespace Nivra.Game;

/// <summary>Shows films for a reward. Every answer comes on the main thread, in a later frame.</summary>
public interface IAdverts
{
    /// <param name="unit">Which kind of film, as the version document says.</param>
    void Load(string unit, Action<bool> done);

    /// <param name="closed">Hears whether the player has watched to the end.</param>
    void Show(Action<bool> closed);
}
