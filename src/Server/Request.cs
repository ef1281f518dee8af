using System.Globalization;

namespace Nivra.Server;

/// <summary>What a client asks, as texts by key. A missing or absurd value refuses the request.</summary>
public sealed class Request(string call, Dictionary<string, string> values, Account account)
{
    public string Call => call;
    public Account Account => account;

    /// <summary>A section of the account, to read and to change.</summary>
    public T Get<T>() where T : class, new() => account.Get<T>();

    public bool Has(string key) => values.ContainsKey(key);
    public string Text(string key) => values.TryGetValue(key, out var text) ? text : throw Absurd(key);

    public long Long(string key) =>
        long.TryParse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Absurd(key);

    public int Int(string key) => Long(key) is >= int.MinValue and <= int.MaxValue and var value ? (int)value : throw Absurd(key);

    /// <summary>The card, aide or item that a key stands for; 0 for none.</summary>
    public int Id(string key) => Key.Id(Long(key));

    public int Byte(string key) =>
        Long(key) is >= byte.MinValue and <= byte.MaxValue and var value ? (int)value : throw Absurd(key);

    /// <summary>An amount that a player may name: 1 to <paramref name="most"/>.</summary>
    public int Count(string key, int most = 10_000) =>
        Int(key) is var value && value >= 1 && value <= most ? value : throw Absurd(key);

    public bool Flag(string key) => Text(key) is "True" or "1";

    /// <summary>Numbers that each end with a bar: "12|7|".</summary>
    public List<long> List(string key)
    {
        List<long> numbers = [];
        foreach (var piece in Text(key).Split('|', StringSplitOptions.RemoveEmptyEntries))
            numbers.Add(long.TryParse(piece, CultureInfo.InvariantCulture, out var number) ? number : throw Absurd(key));
        return numbers;
    }

    Refusal Absurd(string key)
    {
        if (values.TryGetValue(key, out var value)) Logger.W($"Server: {call} with {key} = '{value}'");
        else Logger.E($"Server: {call} without {key}"); // no player's doing: a screen or its request forgot it
        return new Refusal(DBError);
    }
}
