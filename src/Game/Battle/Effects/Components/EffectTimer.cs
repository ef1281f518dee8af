namespace Nivra.Game;

/// <summary>Hides its object once that has been seen for long enough.</summary>
public sealed class EffectTimer : Component, IUpdate
{
    float currentTime;

    /// <summary>Seconds.</summary>
    public float MaxTime { get; init; } = 2;

    public void Play()
    {
        currentTime = 0;
        Node.Show();
    }

    public void Stop()
    {
        currentTime = 0;
        Node.Hide();
    }

    public void Update()
    {
        currentTime += Time.Delta;
        if (currentTime >= MaxTime) Stop();
    }
}
