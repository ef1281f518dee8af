namespace Nivra.Server;

/// <summary>How often something was bought since its shop was last renewed.</summary>
public sealed class Sale
{
    public int Count { get; set; }
    public DateTime Last { get; set; }
}

/// <summary>What the player bought, by product. Shops are renewed by the day, the week or the month, or never.</summary>
public sealed class Sales
{
    public Dictionary<int, Sale> Products { get; set; } = [];

    public int Count(int product, DateTime since) => Products.TryGetValue(product, out var sale) && sale.Last >= since ? sale.Count : 0;

    public int Add(int product, int count, DateTime since)
    {
        count += Count(product, since);
        Products[product] = new() { Count = count, Last = Day.Now };
        return count;
    }
}
