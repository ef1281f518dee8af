namespace Nivra.Game;

/// <summary>Gives its object one of some sounds, by chance and for good.</summary>
public sealed class RandomSoundPlay(params string[] audioSources) : Component
{
    public string Clip { get; } = audioSources.Length == 0 ? "" : audioSources[Time.Random.Next(audioSources.Length)];

    public bool PlayOnAwake { get; init; }

    public void Play() => Sounds.PlayOften(Clip);

    protected override void Awake()
    {
        if (PlayOnAwake) Play();
    }
}
