namespace Nivra.Game;

/// <summary>What a figure has of its own: its places on cards and in menus, its sounds, how long it lies fallen.</summary>
/// <param name="model">The figure's object, in a parent that says where figures usually stand.</param>
public sealed class ModelController(Node model, int character)
{
    readonly ModelReferenceData? row = ModelTBL.GetData(character);

    public float DeathFxDelay => row?.DeathFxDelay ?? 0;

    /// <summary>Reads its sounds ahead.</summary>
    public static void Prepare(int character)
    {
        foreach (var clip in ModelTBL.GetData(character)?.Clips.SelectMany(clips => clips) ?? []) Sounds.Prepare(clip);
    }

    public void SetInGameLocalPosition() => model.Position = row?.m_InGameLocalPosition ?? default;

    public void SetLocalPosition() => model.Position = row?.m_LocalPosition ?? default;

    public void PlayAudio(MODEL_AUDIO_CLIP_TYPE kind)
    {
        if (row != null && (uint)kind < row.Clips.Length) BattleSounds.PlayAny(row.Clips[(int)kind]);
    }
}
