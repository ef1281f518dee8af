namespace Nivra.Game;

/// <summary>
/// Turns a picture in steps, like a wheel of spokes. A long frame is one step, so the wheel never seems to jump.
/// </summary>
public sealed class LoadingScript(Node image, double timeStep, float oneStepAngle) : Component, IUpdate
{
    double startTime;

    protected override void Start() => startTime = Time.Now;

    public void Update()
    {
        if (Time.Now - startTime < timeStep) return;
        image.Rotation += oneStepAngle;
        startTime = Time.Now;
    }
}
