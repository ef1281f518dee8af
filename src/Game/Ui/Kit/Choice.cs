/*
 * Lays out one radio toggle per name in equal shares of the width, and joins them in a
 * ToggleGroup; the toggles themselves hold the state that Selected reads.
 */
namespace Nivra.Game;

/// <summary>A few answers side by side, of which one holds.</summary>
public sealed class Choice : Component
{
    readonly Toggle[] answers;

    public Choice(params ReadOnlySpan<Words> names)
    {
        answers = new Toggle[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            // The lambda needs its own copy: a for loop has a single i, which would be
            // names.Length by the time an answer is touched.
            var index = i;
            var mark = Place.MiddleLeft(0, 0, 40, 40);
            Node on = Kit.Picture("buttons/radio_on", mark), off = Kit.Picture("buttons/radio_off", mark);
            answers[i] = new Toggle { OnLook = on, OffLook = off, Changed = now => { if (now) Chosen?.Invoke(index); } }
                .At(new(new((float)i / names.Length, 0), new((i + 1f) / names.Length, 1), new(.5f, .5f), default, default));
            answers[i].AsSwitch().Node.Add(on, off, Kit.Text(names[i], Place.Fill(left: 48, right: 8), align: Align.Left));
            Node.Add(answers[i]);
        }
        _ = new ToggleGroup(answers);
    }

    public int Count => answers.Length;

    /// <summary>The player chose another answer.</summary>
    public Action<int>? Chosen { get; set; }

    /// <summary>
    /// Reads -1 while no answer is on; setting -1 throws, as it indexes the array.
    /// </summary>
    public int Selected
    {
        get => Array.FindIndex(answers, answer => answer.On);
        set => answers[value].SetSilently(true);
    }
}
