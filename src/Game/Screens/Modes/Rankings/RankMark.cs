namespace Nivra.Game;

/// <summary>A rank: the first three have medals, the others a number, and who has none a dash.</summary>
sealed class RankMark : Component
{
    const int Last = 9999;

    readonly Image medal = Picture("", Place.Fill(), Fit.Contain);
    readonly Label number = Text("", Place.Fill(), Style.Large);
    readonly Label words = Strong("", Place.Fill(left: -6, right: -6));

    public RankMark() => Node.Add(medal, number, words);

    public int Rank
    {
        set
        {
            words.Text = "";
            medal.Sprite = value is >= 1 and <= 3 ? Memo.Of("rank_{0}", value) : "";
            number.Text = value is >= 1 and <= 3 ? "" : value is > 3 and <= Last ? $"{value}" : "-";
        }
    }

    /// <summary>A rank as it is said; 0 is none.</summary>
    public static string InWords(int rank) => Kit.Say(Texts.Rank, rank == 0 ? "- " : rank);

    /// <summary>A word in the place of a rank, or two below each other.</summary>
    public void Say(string text, Color color)
    {
        medal.Sprite = number.Text = "";
        (words.Text, words.Color, words.Size) = (text.Replace(' ', '\n'), color, text.Contains(' ') ? Style.Small : Style.Body);
    }
}
