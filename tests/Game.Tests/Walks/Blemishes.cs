using System.Text.RegularExpressions;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What a player must never see.</summary>
static partial class Blemishes
{
    /// <summary>A text without its values shows a brace, a missing one its number; and nobody speaks with underscores.</summary>
    [GeneratedRegex(@"\{\d|(?<![,.])\b\d{6}\b|[A-Za-z]_[A-Za-z]|NaN|∞|System\.|Nivra\.[A-Z]")]
    private static partial Regex Code { get; }

    static readonly string[] results = [.. Enum.GetNames<Result_Enum>().Where(name => name.Count(char.IsUpper) > 1)];

    public static IEnumerable<string> OnShow() =>
    [
        .. Tour.Shown<Label>().Where(label => Code.IsMatch(label.Text) || results.Any(label.Text.Contains))
            .Select(label => $"{Where(label)} says \"{label.Text}\""),
        .. Tour.Shown<Label>().Where(label => label.Overruns)
            .Select(label => $"{Where(label)} has no room for \"{label.Text}\" in {label.Node.Size}"),
        .. Tour.Shown<Image>().Where(image => image.Sprite != "" && !Assets.HasSprite(image.Sprite))
            .Select(image => $"{Where(image)} lacks the picture {image.Sprite}"),
        .. Tour.Shown<baseUI>().Where(screen => screen.eSubType == UI_SUBTYPE.SUBSCENE || screen is MainSceneUI).Skip(1)
            .Select(screen => $"{screen.GetType().Name} shares the window with another full screen"),
    ];

    static string Where(Component part) => part.Node.GetAbove<baseUI>()?.GetType().Name ?? Stage.Scene.Name;
}
