using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>How often something was bought since its shop was last renewed.</summary>
public sealed class Sale
{
    public int Count { get; set; }

    /// <summary>Some moment of the period in which they were counted.</summary>
    [JsonConverter(typeof(AsWritten))]
    public DateTime Last { get; set; }
}

/// <summary>What the player bought, by product. Shops are renewed by the day, the week or the month, or never.</summary>
public sealed class Sales
{
    public Dictionary<int, Sale> Products { get; set; } = [];
    public Later<Sale> Later { get; set; } = [];

    /// <param name="since">None for what is never renewed.</param>
    public int Count(int product, DateTime since)
    {
        if (!Products.TryGetValue(product, out var sale)) return 0;
        if (since != default && !Day.Holds(sale.Last, since))
            Products[product] = sale = Later.Turn(sale.Last, sale, since, _ => new() { Last = since }, of: product);
        return sale.Count;
    }

    public int Add(int product, int count, DateTime since)
    {
        if (Count(product, since) == 0) Products[product] = new() { Last = since };
        return Products[product].Count += count;
    }
}
