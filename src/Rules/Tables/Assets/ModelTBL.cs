using System.Numerics;

namespace Nivra.Rules;

public enum MODEL_AUDIO_CLIP_TYPE { IDLE, ATTACK, DAMAGE, DEATH }

/// <summary>Where a figure stands and what is heard of it, by its character: all her costumes share a row.</summary>
public sealed class ModelTBL() : AbstactReferenceContainer<ModelTBL, ModelReferenceData>(row => new(row));

public sealed class ModelReferenceData(TableRow row)
{
    /// <summary>Pixels away from where figures usually stand, on a card in battle and in a menu.</summary>
    public readonly Vector2 m_InGameLocalPosition = new(row.Int(2), row.Int(3)), m_LocalPosition = new(row.Int(4), row.Int(5));

    /// <summary>Names of sounds by <see cref="MODEL_AUDIO_CLIP_TYPE"/>; a list may be empty.</summary>
    public readonly string[][] Clips =
        [.. Enumerable.Range(6, 4).Select(column => row.Text(column).Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>Seconds for which the fallen figure lies before it dissolves.</summary>
    public readonly float DeathFxDelay = row.Float(10);
}
