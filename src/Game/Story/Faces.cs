namespace Nivra.Game;

/// <summary>The face of each mood. A few drawn states of eyes, brows and mouth make many faces when they are mixed.</summary>
static class Faces
{
    public static Face Of(Mood mood) => mood switch
    {
        Mood.Happy => Face.All("happy"),
        Mood.Warm => new(Eyes: "", Brows: "happy", Mouth: "half"),
        Mood.Calm => new("closed", "happy", "half"),
        Mood.Tender => new("sad", "sad", "half"),
        Mood.Moved => new("happy", "sad", "open"),
        Mood.Shy => new("", "sad", "half"),
        Mood.Sly => new("half", "", ""),
        Mood.Eager => new("", "angry", "happy"),
        Mood.Surprised => Face.All("wide"),
        Mood.Serious => new("", "", "sad"),
        Mood.Worried => new("", "sad", "sad"),
        Mood.Sad => Face.All("sad"),
        Mood.Afraid => new("wide", "sad", "hurt"),
        Mood.Flustered => new("wide", "sad", "wide"),
        Mood.Sulky => new("half", "angry", "sad"),
        Mood.Angry => Face.All("angry"),
        Mood.Hurt => Face.All("hurt"),
        _ => Face.All(""),
    };
}
