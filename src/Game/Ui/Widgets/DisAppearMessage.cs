namespace Nivra.Game;

/// <summary>A few words that rise from their place and fade; the next ones start from below again.</summary>
public sealed class DisAppearMessage : Component
{
    const double Seconds = 1.2;
    const float Rise = 64;

    readonly Label text_Message = Heading("", Place.Fill()).Faded(0);

    public DisAppearMessage() => Node.Add(text_Message).Touchable = false;

    public void Apply(string text)
    {
        var words = text_Message.Node;
        Tweens.Stop(words);
        (words.Position, words.Opacity, text_Message.Text) = (default, 1, text);
        words.MoveTo(new(0, Rise), Seconds).Ease(Ease.OutCubic);
        words.FadeTo(0, Seconds).Ease(Ease.InCubic);
    }
}
