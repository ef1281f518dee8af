using Nivra.Content.Legendary;

namespace Nivra.Content;

/// <summary>What a legendary heroine has all to herself. In looks.csv each of these parts goes by her name.</summary>
/// <param name="Nimbus">The sign of her star behind her head, where her card shows it.</param>
sealed record Regalia(Action<Sketch> Nimbus, Action<Sketch> Outfit, Action<Sketch> Collar, Action<Sketch> Crown,
    Action<Sketch, Limb> Sleeve, Action<Sketch>? Weapon = null, Action<Sketch>? Guard = null, Action<Sketch>? Cloak = null,
    Action<Sketch>? Wings = null, Action<Sketch, Limb>? Footwear = null);

static class Legends
{
    static readonly Dictionary<string, Regalia> All = new()
    {
        ["vermilia"] = Vermilia.Own, ["amaranth"] = Amaranth.Own, ["fenia"] = Fenia.Own, ["isaura"] = Isaura.Own,
        ["thalassa"] = Thalassa.Own, ["ondine"] = Ondine.Own, ["zephine"] = Zephine.Own, ["ysolde"] = Ysolde.Own,
        ["nuvola"] = Nuvola.Own, ["solveig"] = Solveig.Own, ["vesper"] = Vesper.Own, ["evangeline"] = Evangeline.Own,
        ["lenore"] = Lenore.Own, ["sable"] = Sable.Own,
    };

    /// <summary>The parts that anyone may wear, and those of the legends for the same layer.</summary>
    public static Dictionary<string, T> Beside<T>(Dictionary<string, T> common, Func<Regalia, T?> part) where T : class =>
        common.Concat(from legend in All
                      let own = part(legend.Value)
                      where own is not null
                      select KeyValuePair.Create(legend.Key, own)).ToDictionary();
}
