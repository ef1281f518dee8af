namespace Nivra.Game;

/// <summary>
/// What somebody says when she is touched or given something: a balloon as large as the line, shown as long as her voice.
/// </summary>
public sealed class CharacterTouchDialogue : Component
{
    /// <summary>The upper part of its height is the tail's.</summary>
    const float Width = 320, Border = 28, Tail = 44;

    /// <summary>Seconds for which a line without a voice stays.</summary>
    const double time = 2;

    readonly Label text;
    readonly Image tail = Picture("panels/speech_tail", default);
    Sequence? speaking;
    Live2DModel? speaker;

    public CharacterTouchDialogue()
    {
        Node.Touchable = false;
        Node.Add(Picture("panels/speech_balloon", Place.Fill(top: Tail)), tail,
            text = Text("", Place.Fill(Border, Tail, Border, 0), color: Style.Dark, wrap: true));
        Node.Hide();
    }

    /// <param name="line">A text, whose voice has the same number.</param>
    /// <param name="position">Of the balloon's middle, from the middle of what it lies in.</param>
    public void SetUp(int line, Vector2 position, Live2DModel? who)
    {
        speaking?.Stop();
        speaker?.SetMouseAudio(null);
        speaker = who;
        text.Text = StringTBL.GetData(line);
        Node.Place = Place.At(position.X, position.Y, Width, 0);
        Node.Resize(Width, text.PreferredHeight + 2 * Border + Tail);
        // Whoever speaks stands in the middle: the tail sits on that side and leans towards her.
        tail.FlipX = position.X < 0;
        tail.Node.Place = Place.TopMiddle(position.X == 0 ? 32 : -76 * Math.Sign(position.X), Tail - 64, 80, 72);
        // A balloon that leapt up anew at each of several quick touches would flash.
        if (!Node.On)
        {
            Node.Scale = new(.8f);
            Node.ScaleTo(1, .2).Ease(Ease.OutBack);
        }
        Node.Show();
        speaking = Node.Run(Speak($"char_voice_{line}"));
    }

    /// <summary>The voice that is to be heard goes on.</summary>
    public void OnClose()
    {
        speaking?.Stop();
        Node.Hide();
    }

    IEnumerable<Wait> Speak(string clip)
    {
        var voice = SoundManager.Play(Channel.Voice, clip);
        speaker?.SetMouseAudio(voice);
        yield return voice == null ? Wait.For(time) : Wait.Until(() => !voice.Playing);
        speaker?.SetMouseAudio(null);
        Node.Hide();
    }
}
