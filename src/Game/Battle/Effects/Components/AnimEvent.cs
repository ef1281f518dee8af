namespace Nivra.Game;

/// <summary>Other numbers mean what the clip and its listener agree on.</summary>
public enum AnimEventType { Stop }

/// <summary>Plays a clip whenever its object is shown, and hands on its events. They carry a number; 0 hides it again.</summary>
public sealed class AnimEvent(Clip clip) : Component
{
    readonly Animator Anim = new(clip);

    public Action<AnimEventType>? EventCall { get; set; }

    protected override void Awake() => Node.Attach(Anim).Said = (_, value) => OnEvent((AnimEventType)int.Parse(value));

    protected override void Activated() => Anim.Play(clip.Name);

    public void Play()
    {
        Stop();
        Node.Show();
    }

    public void Stop()
    {
        Anim.Stop();
        Node.Hide();
    }

    void OnEvent(AnimEventType value)
    {
        if (value == AnimEventType.Stop) Stop();
        EventCall?.Invoke(value);
    }
}
