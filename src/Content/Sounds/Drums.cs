namespace Nivra.Content;

/// <summary>The drum kit: a letter for each drum.</summary>
static class Drums
{
    /// <summary>A falling tone under noise: what nearly every drum consists of.</summary>
    /// <param name="Hertz">The tone's end; it begins <paramref name="Fall"/> times as high.</param>
    /// <param name="High">How much of the noise's depth is taken away, 0 to 1.</param>
    readonly record struct Drum(
        float Hertz, float Fall, float ToneTime, float Tone, float NoiseTime, float Hiss, float High, float Length);

    static readonly Dictionary<char, Drum> kit = new()
    {
        ['k'] = new(48, 4.2f, .2f, 1.1f, .008f, .5f, .2f, .35f),     // kick
        ['s'] = new(185, 1.5f, .09f, .5f, .14f, .75f, .45f, .3f),    // snare
        ['b'] = new(190, 1.2f, .05f, .12f, .2f, .34f, .6f, .35f),    // brush
        ['h'] = new(0, 1, .1f, 0, .035f, .42f, .97f, .09f),          // closed hat
        ['o'] = new(0, 1, .1f, 0, .22f, .36f, .97f, .4f),            // open hat
        ['e'] = new(0, 1, .1f, 0, .05f, .2f, .92f, .12f),            // egg shaker
        ['c'] = new(0, 1, .1f, 0, .9f, .5f, .9f, 1.8f),              // crash
        ['r'] = new(620, 1, .35f, .08f, .3f, .22f, .98f, .7f),       // ride
        ['t'] = new(105, 1.7f, .22f, .9f, .03f, .15f, .3f, .45f),    // low tom
        ['u'] = new(155, 1.6f, .18f, .8f, .03f, .15f, .3f, .4f),     // high tom
        ['g'] = new(58, 2.1f, .6f, 1.3f, .05f, .4f, .1f, 1.1f),      // great drum
        ['w'] = new(880, 1.1f, .03f, .6f, .004f, .3f, .5f, .08f),    // wood block
        ['p'] = new(0, 1, .1f, 0, .1f, .6f, .6f, .2f),               // clap
        ['j'] = new(3900, 1, .06f, .1f, .08f, .3f, .98f, .2f),       // jingles
    };

    public static bool Has(char letter) => kit.ContainsKey(letter);

    public static float[] Play(char letter, float loudness, int rate, uint seed)
    {
        var drum = kit[letter];
        var samples = new float[(int)(drum.Length * rate)];
        var noise = new Noise(seed + letter);
        float phase = 0, deep = 0, deeper = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var t = (float)i / rate;
            var fall = 1 + (drum.Fall - 1) * MathF.Exp(-t * 28);
            phase += drum.Hertz * fall / rate;
            var hiss = noise.Next();
            deep += .3f * (hiss - deep);
            deeper += .3f * (deep - deeper);
            var end = MathF.Min(1, (samples.Length - i) / (.01f * rate));
            samples[i] = loudness * end * (drum.Tone * MathF.Sin(MathF.Tau * phase) * MathF.Exp(-t * 3 / drum.ToneTime)
                + drum.Hiss * (hiss - drum.High * (deep + deeper) * .5f * 1.6f) * MathF.Exp(-t * 3 / drum.NoiseTime));
        }
        return samples;
    }
}
