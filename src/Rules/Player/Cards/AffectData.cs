namespace Nivra.Rules;

/// <summary>A heroine's affection.</summary>
public sealed class AffectData
{
    public int level { get; private set; } = 1;

    /// <summary>All affection ever gained.</summary>
    public int exp { get; private set; }

    /// <summary>True when the level has risen.</summary>
    public bool SetExp(int value)
    {
        var before = level;
        exp = value;
        level = GetAffectionLevel(value);
        return level > before;
    }

    /// <summary>For previews: a level without its experience. The highest level cannot be set this way.</summary>
    public void SetLevel(int value)
    {
        if (value < ExpAffectionTBL.GetMaxLevel()) level = value;
    }

    /// <summary>A level is left when its row's experience is reached; 0 there means never.</summary>
    public static int GetAffectionLevel(int exp)
    {
        var level = 1;
        while (level < ExpAffectionTBL.GetMaxLevel() && ExpAffectionTBL.GetData(level) is { Exp: not 0 } row && row.Exp <= exp)
            level++;
        return level;
    }
}
