namespace Nivra.Rules;

public enum eDialogueType { None, Normal, Background, Select, Input }

/// <summary>How somebody looks while she says a line; with none she makes her own resting face.</summary>
public enum Mood
{
    None, Happy, Warm, Calm, Tender, Moved, Shy, Sly, Eager, Surprised,
    Serious, Worried, Sad, Afraid, Flustered, Sulky, Angry, Hurt,
}

public enum STORY_DIRECTION_TYPE { MoveCharacter = 1, ShakeCamera, ZoomCharacter, Fade, FadeCharacter }
