namespace Nivra.Game;

/// <summary>
/// Writes a line letter by letter while its voice is heard, and moves the speaker's lips. The whole line is laid out from the
/// start, so no word jumps to the next row while it grows.
/// </summary>
public sealed class TypeWriter(Label label) : Component
{
    /// <summary>Seconds for a letter, and after the last one of a line without a voice.</summary>
    const double Letter = .03, Rest = .6;

    Sequence? typing;
    Puppet? speaker;
    string voicePath = "";

    public bool IngTyping { get; private set; }

    /// <summary>When a child has read the line. What goes on by itself waits for that.</summary>
    public double ReadBy { get; private set; }

    /// <summary>Runs when the line is written and its voice has ended, but not after <see cref="DoStop"/>.</summary>
    public Action? DoTellingEnd { get; set; }

    public void Init()
    {
        Stop();
        label.Text = "";
    }

    /// <param name="path">Name of the voice; with none, whoever speaks goes on.</param>
    /// <param name="who">Whose lips follow the voice.</param>
    public void DoPlay(string text, string path = "", Puppet? who = null)
    {
        Stop();
        if (speaker.Alive()) speaker.Voice = null;
        (label.Text, label.Shown, voicePath, speaker, IngTyping) = (text, 0, path, who, true);
        ReadBy = Time.Now + new Words(text).ReadingTime;
        typing = Node.Run(Type());
    }

    /// <summary>Says the whole line again, also when it was cut off.</summary>
    public void RePlay() => DoPlay(label.Text, voicePath, speaker);

    /// <summary>Shows the rest at once; the voice goes on.</summary>
    public void DoStop()
    {
        Stop();
        label.Shown = int.MaxValue;
    }

    protected override void Deactivated() => DoStop();

    void Stop()
    {
        typing?.Stop();
        IngTyping = false;
    }

    IEnumerable<Wait> Type()
    {
        var voice = voicePath == "" ? null : SoundManager.Play(Channel.Voice, voicePath);
        if (speaker != null) speaker.Voice = voice;
        for (var begun = Time.Now; label.Shown < label.Length; label.Shown = (int)((Time.Now - begun) / Letter))
            yield return default;
        label.Shown = int.MaxValue;
        if (voice is null) yield return Wait.For(Rest);
        else yield return Wait.Until(() => !voice.Playing);
        IngTyping = false;
        DoTellingEnd?.Invoke();
    }
}
