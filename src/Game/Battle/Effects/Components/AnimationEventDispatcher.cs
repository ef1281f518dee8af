namespace Nivra.Game;

/// <summary>Tells by its name when a clip of its object's animator begins and ends; a loop does both in every round.</summary>
public sealed class AnimationEventDispatcher : Component
{
    public event Action<string>? OnAnimationStart, OnAnimationComplete;

    protected override void Awake()
    {
        var animator = Node.Get<Animator>()!;
        animator.Began += clip => AnimationStartHandler(clip.Name);
        animator.Ended += clip => AnimationCompleteHandler(clip.Name);
    }

    void AnimationStartHandler(string name)
    {
        Logger.N($"{name} animation start.");
        OnAnimationStart?.Invoke(name);
    }

    void AnimationCompleteHandler(string name)
    {
        Logger.N($"{name} animation complete.");
        OnAnimationComplete?.Invoke(name);
    }
}
