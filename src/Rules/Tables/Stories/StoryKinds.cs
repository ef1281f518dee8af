namespace Nivra.Rules;

public enum eDialogueType { None, Normal, Background, Select, Input }

public enum STORY_DIRECTION_TYPE { MoveCharacter = 1, ShakeCamera, ZoomCharacter, Fade, FadeCharacter }
