namespace Nivra.Game;

/// <summary>A text of the game by its number, or words as they are.</summary>
public readonly record struct Words(string Text)
{
    public static implicit operator Words(int id) => new(StringTBL.GetData(id));
    public static implicit operator Words(string text) => new(text);

    public override string ToString() => Text;

    /// <summary>Seconds in which a child of ten notices and reads these words: syllables of Hangul, or other letters.</summary>
    public double ReadingTime => 1 + Text.Sum(letter =>
        letter is >= '\uac00' and <= '\ud7a3' ? 1 / 4.5 : char.IsLetterOrDigit(letter) ? 1 / 12.0 : 0);
}
