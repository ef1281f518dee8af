namespace Nivra.Game;

/// <summary>Where the mini-games are played.</summary>
public sealed class MiniGameScene : SceneRoot;
