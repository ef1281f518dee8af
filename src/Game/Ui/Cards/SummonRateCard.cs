namespace Nivra.Game;

/// <param name="star">Decides the frame.</param>
/// <param name="Rate">In percent.</param>
public readonly record struct SummonRate(int char_id, int star, float Rate);

/// <summary>Whom a summon may call, and how likely. Five of them make a row.</summary>
public sealed class SummonRateCard : Cell<SummonRate>
{
    public const int InARow = 5;

    readonly CardFrame frame = new();
    readonly Image Img_Char;
    readonly Label Text_Name, Text_Rate;

    public SummonRateCard() => Node.Add(
        Group(Place.Fill(6, 6, 6, 36),
            frame.Back, Img_Char = Picture("", Place.Fill(8, 8, 8, 8), Fit.Cover), frame.At(Place.Fill()),
            Text_Name = Count(Place.Bottom(28, up: 10, side: 12), 18, Align.Middle)),
        Text_Rate = Text("", Place.Bottom(28), Style.Small, color: Style.Gold));

    /// <summary>Five and six stars have the frame of four, which is the richest there is.</summary>
    static int FrameOf(int star) => star is >= 2 and <= 6 ? Math.Min(star, 4) : 1;

    public override void Show(SummonRate row)
    {
        if (CharacterTBL.GetData(row.char_id) is not { } heroine) return;
        frame.Show(heroine.Property, FrameOf(row.star));
        (Img_Char.Sprite, Text_Name.Text, Text_Rate.Text) = (Icons.Bust(row.char_id), Say(heroine.NameIndex), $"{row.Rate:F3}%");
    }
}
