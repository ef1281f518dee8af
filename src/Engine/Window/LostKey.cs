namespace Nivra.Engine;

/// <summary>
/// In its usual setting ibus-hangul finishes the syllable and hands the key back in a way that SDL ignores: no space, no
/// Backspace, no Enter. Only X11's own event tells of such a key.
/// </summary>
sealed class LostKey
{
    int symbol;

    /// <summary>What was being composed when the key was pressed, and is now; what the input method has answered since.</summary>
    string before = "", composed = "";
    string? written;

    public void Pressed(int symbol) => (this.symbol, before, written) = (symbol, composed, null);

    /// <summary>SDL has told of the key, too.</summary>
    public void Heard() => symbol = 0;

    public void Composed(string letters) => (composed, written) = (letters, written ?? "");
    public void Wrote(string letters) => written += letters;
    public void BeginAnew() => composed = "";

    /// <summary>X11's symbol for a key of which nothing else has come by now; 0 for none.</summary>
    public int Take()
    {
        // A key that changed the syllable has done its work, and so has one that chose a Chinese character.
        var isLost = composed == "" && written == before
            && written.All(letter => letter is >= 'ㄱ' and <= 'ㅣ' or >= '가' and <= '힣');
        var lost = isLost ? symbol : 0;
        symbol = 0;
        return lost;
    }
}
