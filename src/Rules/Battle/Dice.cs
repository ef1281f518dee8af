namespace Nivra.Rules;

/// <summary>Where a battle takes its chances from. Given the same ones it takes the same course.</summary>
public interface IDice
{
    /// <summary>From 0 to 100, both included.</summary>
    float Percent();

    /// <summary>From 0 up to the count, which is not included.</summary>
    int Below(int count);
}

/// <summary>The chances that belong to a seed, alike on every machine and in every version of the runtime (SplitMix64).</summary>
public sealed class Dice(ulong seed) : IDice
{
    const int Steps = (1 << 24) - 1;
    ulong state = seed;

    public float Percent() => (float)((Next() >> 40) * 100.0 / Steps);

    public int Below(int count) => (int)((Next() >> 32) * (ulong)count >> 32);

    ulong Next()
    {
        var z = state += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }
}
