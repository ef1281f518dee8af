namespace Nivra.Game;

/// <summary>A text of the game by its number, or words as they are.</summary>
public readonly record struct Words(string Text)
{
    public static implicit operator Words(int id) => new(StringTBL.GetData(id));
    public static implicit operator Words(string text) => new(text);

    public override string ToString() => Text;
}
