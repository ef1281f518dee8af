namespace Nivra.Engine;

public enum Key { Back, Enter, Erase, Delete, Left, Right, Up, Down, Home, End, Paste, Copy, Cut, SelectAll, W, A, S, D }

/// <summary>Takes what is typed while it has the focus.</summary>
public interface ITyping
{
    void Type(string text);

    /// <summary>False for a key that isn't meant for it.</summary>
    bool Press(Key key);

    /// <summary>Letters that the input method is still composing. They count like all others, and may still change.</summary>
    void Compose(string text);
}

/// <summary>
/// The keyboard. The window reports presses on their edge; holding a key reports nothing more than the system repeats.
/// </summary>
public static class Keys
{
    static Key? pressed;
    static string finished = "";

    public static ITyping? Focus { get; set; }

    /// <summary>Letters were finished without the input method, which has to forget them.</summary>
    internal static bool Outdated { get; set; }

    public static void Press(Key key)
    {
        if (key == Key.Back || Focus?.Press(key) != true) pressed = key;
    }

    public static void Type(string text)
    {
        // The input method may still send what it was composing, after the key or the touch that finished it.
        var isEcho = text == finished;
        finished = "";
        if (!isEcho) Focus?.Type(text);
    }

    public static void Compose(string text)
    {
        if (text != "") finished = "";
        Focus?.Compose(text);
    }

    /// <summary>The field has taken letters that are still being composed.</summary>
    public static void Finish(string composed) => (finished, Outdated) = (composed, true);

    /// <summary>Takes the press of a key that nobody has answered yet.</summary>
    public static bool Take(Key key)
    {
        if (pressed != key) return false;
        pressed = null;
        return true;
    }

    /// <summary>After the updates: a key that nobody has answered isn't kept for whatever opens later.</summary>
    internal static void Step() => pressed = null;
}
