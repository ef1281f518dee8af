namespace Nivra.Bench;

/// <summary>
/// Counts flashes as the guidelines for people with photosensitive epilepsy do: pairs of opposing changes of light by a tenth of
/// full white or more, the darker side below .8, and the same of saturated red. They count where a quarter of 341×256 pixels
/// change together.
/// </summary>
sealed class FlashMeter
{
    /// <summary>Size of the pictures that are looked at.</summary>
    public const int Width = 180, Height = 320;

    /// <summary>Pixels of a cell, in which light is measured as one; cells of the window, and of a block of 341×256.</summary>
    const int Wide = 6, High = 8, Columns = Width / Wide, Rows = Height / High, Across = 14, Down = 8;

    /// <summary>Pictures in a second, and those in which changes count as one.</summary>
    const int Second = 60, Together = 6;

    /// <summary>What part of full light the value of a pixel stands for.</summary>
    static readonly float[] light = [.. Enumerable.Range(0, 256).Select(value => MathF.Pow(value / 255f, 2.2f))];

    readonly Light white = new(.1f, .8f), red = new(20 / 320f, 1);
    int now;

    /// <summary>The most flashes within a second so far, when that second ended, and where on the canvas.</summary>
    public (double Flashes, double At, int Left, int Top) Worst { get; private set; }

    /// <param name="pixels">A sixtieth of a second after the last ones.</param>
    public void Add(byte[] pixels)
    {
        now++;
        for (var cell = 0; cell < Columns * Rows; cell++)
        {
            var (bright, reddish) = (0f, 0f);
            for (var i = 0; i < Wide * High; i++)
            {
                var at = 4 * ((cell / Columns * High + i / Wide) * Width + cell % Columns * Wide + i % Wide);
                var (r, g, b) = (light[pixels[at]], light[pixels[at + 1]], light[pixels[at + 2]]);
                bright += .2126f * r + .7152f * g + .0722f * b;
                if (r >= .8f * (r + g + b)) reddish += r - g - b;
            }
            white.See(cell, bright / (Wide * High), now);
            red.See(cell, reddish / (Wide * High), now);
        }
        for (var top = 0; top <= Rows - Down; top++)
            for (var left = 0; left <= Columns - Across; left++)
            {
                var flashes = Math.Max(white.Turns(left, top, now), red.Turns(left, top, now)) / 2.0;
                if (flashes > Worst.Flashes)
                    Worst = (flashes, now / (double)Second, left * 720 / Columns, top * 1280 / Rows);
            }
    }

    /// <param name="least">The smallest change that counts.</param>
    /// <param name="darkest">Between two sides that are both lighter than this, none does.</param>
    sealed class Light(float least, float darkest)
    {
        readonly float[] extreme = new float[Columns * Rows];
        readonly bool[] falls = new bool[Columns * Rows];
        readonly int[] turned = new int[Columns * Rows];

        /// <summary>For each block when its cells have changed together, and which of them.</summary>
        readonly List<(int At, UInt128 Cells)>[] changes =
            [.. Enumerable.Range(0, Columns * Rows).Select(_ => new List<(int, UInt128)>())];

        public void See(int cell, float value, int now)
        {
            ref var last = ref extreme[cell];
            if (falls[cell] ? value <= last : value >= last) last = value;
            else if (Math.Abs(value - last) >= least && Math.Min(value, last) < darkest)
                (last, falls[cell], turned[cell]) = (value, !falls[cell], now);
        }

        /// <summary>How often a quarter of a block has changed within the last second, if it does so just now.</summary>
        public int Turns(int left, int top, int now)
        {
            const int enough = Across * Down / 4;
            var (falling, rising) = (UInt128.Zero, UInt128.Zero);
            for (var i = 0; i < Across * Down; i++)
            {
                var cell = (top + i / Across) * Columns + left + i % Across;
                if (turned[cell] == 0 || now - turned[cell] >= Together) continue;
                if (falls[cell]) falling |= UInt128.One << i;
                else rising |= UInt128.One << i;
            }
            var (more, fewer) = (UInt128.PopCount(falling), UInt128.PopCount(rising));
            var together = more > fewer ? falling : rising;
            if (more < fewer) (more, fewer) = (fewer, more);
            // Where much gets darker while much gets lighter, something moves.
            if (more < enough || more < 3 * fewer) return 0;

            var before = changes[top * Columns + left];
            before.RemoveAll(change => change.At <= now - Second);
            for (var i = 0; i < Across * Down; i++)
                if (before.Any(change => change.At >= Turned(i) && Has(change.Cells, i))) together &= ~(UInt128.One << i);
            before.Add((now, together));
            var often = new int[Second + 1];
            for (var i = 0; i < Across * Down; i++) often[before.Count(change => Has(change.Cells, i))]++;
            var (turns, having) = (Second, 0);
            while ((having += often[turns]) < enough) turns--;
            return turns;

            int Turned(int i) => turned[(top + i / Across) * Columns + left + i % Across];
            static bool Has(UInt128 cells, int i) => (cells >> i & 1) != 0;
        }
    }
}
