/*
 * Waits for a press to end, then takes a TouchFx from the pool, places it at the pointer and plays
 * it.
 */
namespace Nivra.Game;

/// <summary>Answers wherever the player lets go, in front of everything.</summary>
public sealed class TouchFxManager : Component, ILateUpdate
{
    bool wasDown;

    public TouchFxManager() => (Node.Place, Node.Touchable) = (Place.Fill(), false);

    public void LateUpdate()
    {
        // Remembered across frames; a press and release within one frame still counts.
        wasDown |= Pointer.JustPressed;
        if (!wasDown || Pointer.IsDown) return;
        wasDown = false;
        Node.ToFront();
        var ripple = ResourceManager.LoadFromPool(nameof(TouchFx), initSize: 4, stepSize: 2)!;
        ripple.MoveTo(Node);
        ripple.MoveToCanvas(Pointer.Position);
        ripple.Get<TouchFx>()!.Play();
    }
}
