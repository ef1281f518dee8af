namespace Nivra.Game.Tests;

/// <summary>Chooses what has been tried least; where all is known, what has lately led towards something new.</summary>
sealed class Curiosity
{
    /// <summary>A control, a point at which it would get a touch, and what it goes by.</summary>
    public sealed record Spot(Control Control, Vector2 Point, string Name);

    static readonly string[] waysOut = ["buttons/back", "buttons/home", "buttons/close", "shade", nameof(TopbarUI)];

    /// <summary>A battle lies behind several screens full of other things to try.</summary>
    static readonly int[] cravings = [Texts.Adventure, Texts.Journey, Texts.Duel, Texts.Next, Texts.SetOut, Texts.SetOut];

    /// <summary>By name: how many taps it is from there to something new, at least.</summary>
    readonly Dictionary<string, double> worn = [];

    string? last;

    public Spot Choose(List<Spot> spots, Random luck)
    {
        if (last != null) worn[last] = Math.Clamp(1 + spots.Min(spot => Wear(spot.Name)), Wear(last) + .4, Wear(last) + 2);
        var craving = "/" + Kit.Say(cravings[luck.Next(cravings.Length)]);
        var chosen = spots.Find(spot => spot.Name.EndsWith(craving) && luck.Next(3) > 0 && last?.EndsWith(craving) != true)
            ?? spots.MinBy(spot => Wear(spot.Name) + luck.NextDouble() * 1.2)!;
        last = chosen.Name;
        return chosen;
    }

    double Wear(string name) => worn.TryGetValue(name, out var wear) ? wear : waysOut.Any(name.Contains) ? 1.5 : 0;

    public static List<Spot> Reach(Random luck) =>
    [
        .. from control in Tour.Shown<Control>()
           where control is { Enabled: true } and not Blocker
           let area = control.Node.CanvasBounds
           let anywhere = new Vector2(area.X + area.Width * luck.NextSingle(), area.Y + area.Height * luck.NextSingle())
           from point in new[] { anywhere, control.Node.Center }.Where(point => Gets(control, point)).Take(1)
           select new Spot(control, point, Name(control)),
    ];

    /// <summary>A list is dragged by its cells too.</summary>
    static bool Gets(Control control, Vector2 point) =>
        Pointer.At(point) is { } hit && (hit == control || control is ScrollView && hit.Node.GetAbove<ScrollView>() == control);

    /// <summary>Without its numbers: a price that rises doesn't make a new button.</summary>
    static string Name(Control control)
    {
        var node = control.Node;
        var words = control is ScrollView ? "list" : control is TextField ? "field"
            : Tour.Shown<Label>(node).Select(label => label.Text).FirstOrDefault(text => text.Any(char.IsLetter))
            ?? Tour.Shown<Image>(node).FirstOrDefault()?.Sprite ?? (node.Size.Y >= Stage.Height ? "shade" : node.Name);
        var letters = words.Where(letter => letter != '\n' && !char.IsDigit(letter)).Take(30);
        return $"{node.GetAbove<baseUI>()?.GetType().Name}/{string.Concat(letters)}";
    }
}
