using System.Text.RegularExpressions;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What a player must never see.</summary>
static partial class Blemishes
{
    /// <summary>
    /// A text without its values shows a brace, a missing one its number, which isn't how many there are of those needed; and
    /// nobody speaks with underscores.
    /// </summary>
    [GeneratedRegex(@"\{\d|(?<![,.])\b\d{6}\b(?!/\d)|[A-Za-z]_[A-Za-z]|NaN|∞|System\.|Nivra\.[A-Z]")]
    private static partial Regex Code { get; }

    /// <summary>A line has room of this share of its size above and below its letters.</summary>
    const float Slack = .2f;

    static readonly string[] results = [.. Enum.GetNames<Result_Enum>().Where(name => name.Count(char.IsUpper) > 1)];

    public static IEnumerable<string> OnShow() =>
    [
        .. Tour.Shown<Label>().Where(label => Code.IsMatch(label.Text) || results.Any(label.Text.Contains))
            .Select(label => $"{Where(label)} says \"{label.Text}\""),
        .. Tour.Shown<Label>().Where(label => label.Overruns)
            .Select(label => $"{Where(label)} has no room for \"{label.Text}\" in {label.Node.Size}"),
        .. Tour.Shown<Label>().GroupBy(Ground).Where(ground => ground.Key != null).SelectMany(OnEachOther),
        .. Tour.Shown<Label>().Where(label => label.Text.Contains('₩')).GroupBy(Where)
            .Where(prices => !Tour.Shown<Label>().Any(label => Where(label) == prices.Key && IsMakeBelieve(label.Text)))
            .Select(prices => $"{prices.Key} asks for {prices.First().Text} as if it were real"),
        .. Tour.Shown<Image>().Where(image => image.Sprite != "" && !Assets.HasSprite(image.Sprite))
            .Select(image => $"{Where(image)} lacks the picture {image.Sprite}"),
        .. Tour.Shown<CommonRewardPopup>().Where(popup => !Tour.Shown<UI_ItemInfo>(popup).Any())
            .Select(_ => "A window of rewards is empty"),
        .. Tour.Shown<UI_Button>().Where(button =>
                !button.isActive
                && !button.Node.Children.Any(part => part is { On: true } && part.Get<Button>() is { Enabled: true }))
            .Select(button => $"{Where(button)} doesn't say why \"{button.Text}\" is grey"),
        .. Tour.Shown<Component>().Where(IsCutOff)
            .Select(part => $"{Where(part)} has \"{Tour.Describe(part)}\" outside the window"),
        .. Tour.Shown<Image>().Where(image => image.Sprite == "marks/red_dot" && IsSliced(image.Node))
            .Select(dot => $"{Where(dot)} slices a red dot off at {dot.Node.CanvasBounds}"),
        .. Tour.Shown<baseUI>().Where(screen => screen.eSubType == UI_SUBTYPE.SUBSCENE || screen is MainSceneUI).Skip(1)
            .Select(screen => $"{screen.GetType().Name} shares the window with another full screen"),
    ];

    /// <summary>In either language: what is still open when the player changes it keeps its words.</summary>
    static bool IsMakeBelieve(string text) => StringTBL.All
        .Where(row => row.ReferenceID is Texts.PlayMoney or Texts.NoMoneyMoves)
        .Any(sign => sign.text.Any(words => text.Contains(words, StringComparison.OrdinalIgnoreCase)));

    static IEnumerable<string> OnEachOther(IEnumerable<Label> together)
    {
        var words = together.Select(label => (Label: label, Place: Seen(label))).ToArray();
        return
            from i in Enumerable.Range(0, words.Length)
            from below in words.Take(i)
            let both = words[i].Place.Overlap(below.Place)
            where both is { Width: > 4, Height: > 1 }
            select $"{Where(below.Label)} has \"{words[i].Label.Text}\" on \"{below.Label.Text}\"";
    }

    /// <summary>
    /// What a blocker covers isn't read together with what lies on it. Whatever passes over a battle may cover words.
    /// </summary>
    static Node? Ground(Label label)
    {
        if (label.Node.GetAbove<baseUI>() is not { } screen) return null;
        var at = label.Node;
        while (at != screen.Node && !at.Children.Any(child => child.Get<Blocker>() != null)) at = at.Parent!;
        return at;
    }

    /// <summary>
    /// No window, whatever its shape, shows a good part of this control or of these words. What lies in a list can be brought
    /// into view.
    /// </summary>
    static bool IsCutOff(Component part)
    {
        var area = part switch
        {
            Label label when Ground(label) != null => Letters(label),
            Control and not Blocker => part.Node.CanvasBounds,
            _ => default,
        };
        var (seen, could) = (area.Overlap(Stage.Canvas).Size, Vector2.Min(area.Size, Stage.Canvas.Size));
        if (seen.X * seen.Y >= could.X * could.Y * .75f) return false;
        for (var at = part.Node; at != null; at = at.Parent) if (at.Clips) return false;
        return true;
    }

    /// <summary>A list cuts it where nothing can be scrolled.</summary>
    static bool IsSliced(Node dot)
    {
        if (dot.GetAbove<ScrollView>() is not { } list) return false;
        var (own, seen) = (dot.CanvasBounds, list.Node.Opening);
        return list.End.X <= 0 && (own.X < seen.X - 1 || own.Right > seen.Right + 1)
            || list.End.Y <= 0 && (own.Y < seen.Y - 1 || own.Top > seen.Top + 1);
    }

    public static Rect Letters(Label label)
    {
        var (own, free, to) = (label.Written, label.Size * Slack, label.Node.World);
        var one = Vector2.Transform(new(own.X, own.Y + free), to);
        var other = Vector2.Transform(new(own.Right, own.Top - free), to);
        var (low, size) = (Vector2.Min(one, other), Vector2.Abs(other - one));
        return new(low.X, low.Y, size.X, size.Y);
    }

    /// <summary>Where its letters lie, as far as one sees them. What still flies in isn't read yet.</summary>
    static Rect Seen(Label label)
    {
        var (seen, opacity, to) = (Letters(label), 1f, label.Node.World);
        for (var at = label.Node; at != null; at = at.Parent)
        {
            opacity *= at.Opacity;
            if (at.Clips) seen = seen.Overlap(at.CanvasBounds);
        }
        var isStretched = Math.Abs(to.M11 - to.M22) > .01f; // by what turns or unfolds around it
        return opacity > .5f && label.Node.Scale == Vector2.One && !isStretched ? seen : default;
    }

    static string Where(Component part) => part.Node.GetAbove<baseUI>()?.GetType().Name ?? Stage.Scene.Name;
}
