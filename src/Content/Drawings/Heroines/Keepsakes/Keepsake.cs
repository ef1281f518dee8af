using Nivra.Content.Keepsakes;

namespace Nivra.Content;

/// <summary>The one large thing that tells a heroine's story from afar: at her hem, her shoulder or on her back.</summary>
/// <param name="Before">Over her clothes and under her arms; it bends with them.</param>
/// <param name="Behind">On her back, between her cloak and her hair; it stays as it is drawn.</param>
/// <param name="Beyond">The same behind her hair, where others have wings.</param>
sealed record Keepsake(Action<Sketch>? Before = null, Action<Sketch>? Behind = null, Action<Sketch>? Beyond = null)
{
    static readonly Dictionary<string, Keepsake> All = new[]
        {
            Afloat.Parts, Burdens.Parts, Cordage.Parts, Creatures.Parts, Hauls.Parts, Hems.Parts, Trades.Parts, Wonders.Parts,
        }
        .SelectMany(parts => parts).ToDictionary();

    public static Dictionary<string, Action<Sketch>> Layer(Func<Keepsake, Action<Sketch>?> part) => (
        from keepsake in All
        let draw = part(keepsake.Value)
        where draw is not null
        select KeyValuePair.Create(keepsake.Key, draw)).ToDictionary();
}
