namespace Nivra.Engine;

/// <summary>Plays a clip once. A clip is a row of pictures, named after it with their number: NAME_1, NAME_2 …</summary>
public sealed class VideoPlayer : Component, IUpdate
{
    public const int FramesPerSecond = 12;

    readonly Image screen = new() { Fit = Fit.Cover };
    string[] frames = [];
    float time;

    public VideoPlayer() => Node.Attach(screen);

    /// <summary>It has run to its end; not after <see cref="Stop"/>.</summary>
    public Action? Ended { get; set; }

    /// <returns>Null when there is no such clip.</returns>
    public static string[]? LoadVideoClip(string name) =>
        Enumerable.InfiniteSequence(1, 1).Select(frame => $"{name}_{frame}").TakeWhile(Assets.HasSprite).ToArray() is [_, ..] clip
            ? clip : null;

    public void Play(string[] clip) => (frames, time, screen.Sprite) = (clip, 0, clip[0]);

    public void Stop() => frames = [];

    public void Update()
    {
        if (frames.Length == 0) return;
        var frame = (int)((time += Time.Delta) * FramesPerSecond);
        if (frame < frames.Length)
        {
            screen.Sprite = frames[frame];
            return;
        }
        Stop();
        Ended?.Invoke();
    }
}
