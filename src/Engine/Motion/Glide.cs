namespace Nivra.Engine;

/// <summary>A number on its way, which its owner moves on each frame. Unlike a tween it leaves no garbage.</summary>
public sealed class Glide(float value)
{
    float from = value, time, seconds;
    Ease ease;

    public float Goal { get; private set; } = value;

    public float Value => time >= seconds ? Goal : from + (Goal - from) * ease.At(Math.Max(0, time) / seconds);

    /// <summary>Sets out from where it is just now.</summary>
    public void To(float goal, float seconds, Ease ease, float delay = 0) =>
        (from, Goal, time, this.seconds, this.ease) = (Value, goal, -delay, seconds, ease);

    public void Jump(float to) => To(to, 0, ease);

    public void Step(float passed) => time += passed;
}
