/*
 * Computes one note at a time as floats at the given rate, from an instrument's settings. Play
 * sizes the buffer, lets the method for the instrument's tone fill it at full strength, then has
 * Envelope give it its rise, fall and loudness; drums leave before all that. The tone methods
 * recompute pitch, filters and brightness at sample 0 and then once per 32 samples, and carry
 * phases and filter memory from sample to sample in locals. Between calls a Synth keeps nothing
 * but its rate, so the seed alone decides which noise a note gets.
 */
namespace Nivra.Content;

/// <summary>Computes single notes. Every tone is a few lines of arithmetic per sample.</summary>
sealed class Synth(int rate)
{
    const float Tau = MathF.Tau;

    /// <summary>Samples between two looks at everything that changes slowly: pitch, filters, brightness.</summary>
    const int Slow = 32;

    public int Rate => rate;

    /// <summary>The samples of one note, its release included.</summary>
    /// <param name="pitch">Semitones; 69 is 440 Hz. Drums: the drum's letter.</param>
    /// <param name="seconds">How long the key is held.</param>
    public float[] Play(Instrument of, float pitch, float seconds, float loudness, uint seed)
    {
        if (of.Tone == Tone.Drum) return Drums.Play((char)pitch, loudness, rate, seed);
        // A key let go during the attack counts as held until its end, so the release starts from
        // full height and not from somewhere on the slope.
        var held = Math.Max(seconds, of.Attack);
        // Bells and strings fade by themselves, so the buffer ends with their decay if that comes
        // before the release is over: decay 2, held 5, release 1 gives 2 seconds, not 6.
        var ring = of.Tone is Tone.Bell or Tone.String ? MathF.Min(of.Decay, seconds + of.Release) : held + of.Release;
        var samples = new float[(int)(ring * rate) + 1];
        // Noise changes itself with each number, so it goes to the tones by ref; a copy would
        // repeat the same numbers.
        var noise = new Noise(seed);
        switch (of.Tone)
        {
            case Tone.Wave: Wave(of, pitch, samples, ref noise); break;
            case Tone.Bell: Bell(of, pitch, samples, loudness); break;
            case Tone.String: String(of, pitch, samples, ref noise, loudness); break;
            case Tone.Flute: Flute(of, pitch, samples, ref noise); break;
            case Tone.Wind: Wind(of, pitch, samples, ref noise); break;
            case Tone.Voice: Voice(of, pitch, samples, ref noise); break;
        }
        Envelope(of, samples, held, loudness);
        return samples;
    }

    /// <summary>Vibrato in semitones: it begins a moment after the note.</summary>
    static float Vibrato(Instrument of, float speed, float t) =>
        of.Vibrato / 100 * MathF.Sin(Tau * speed * t) * Math.Clamp((t - .15f) * 4, 0, 1);

    /// <summary>
    /// The factor with which a filter follows its input. Beyond a third of what the rate can carry it would break loose.
    /// </summary>
    float Filter(float hertz) => 2 * MathF.Sin(MathF.PI * MathF.Min(hertz, rate * .17f) / rate);

    /// <summary>
    /// Twelve semitones double the frequency: 57 gives 220 Hz, 81 gives 880.
    /// </summary>
    static float Hertz(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    void Envelope(Instrument of, float[] samples, float held, float loudness)
    {
        var decays = of.Tone is Tone.Bell or Tone.String;
        var (attack, released) = ((int)(of.Attack * rate), (int)(held * rate));
        // A factor for each sample. After Decay seconds a bell or string is down to exp(-5), about
        // .007; for other tones the distance to Sustain has shrunk to exp(-4), about .018.
        var (level, fade) = (1f, MathF.Exp(decays ? -5 / of.Decay / rate : -4 / MathF.Max(.01f, of.Decay) / rate));
        for (var i = 0; i < samples.Length; i++)
        {
            // Held tones stop falling at the release and keep the level they had; from there only
            // the release quiets them.
            if (i >= attack && (i < released || decays)) level *= fade;
            var height = i < attack ? (float)i / attack : decays ? level : of.Sustain + (1 - of.Sustain) * level;
            // A straight line from 1 to 0, squared below: halfway through the release a quarter of
            // the height is left.
            var gone = i < released ? 1 : MathF.Max(0, 1 - (i - released) / (of.Release * rate));
            samples[i] *= height * gone * gone * loudness;
        }
    }

    // Up to three oscillators side by side, through a low-pass filter of two poles.
    void Wave(Instrument of, float pitch, float[] samples, ref Noise noise)
    {
        var count = of.Wide > 0 ? 3 : 1;
        Span<float> phases = stackalloc float[3], cents = [0, of.Wide, -of.Wide];
        // Scattered starting points, 0 to 1, keep the three oscillators from beginning in step.
        for (var v = 0; v < count; v++) phases[v] = noise.Next() * .5f + .5f;
        Span<float> steps = stackalloc float[3];
        float low = 0, band = 0, f = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Slow == 0)
            {
                var t = (float)i / rate;
                // Falls from 1 to about .018 in Settle seconds and leads the slide to the pitch
                // and the brightness from Bright to Dull. The lower bound keeps a Settle of 0 from
                // dividing by zero.
                var fresh = MathF.Exp(-t * 4 / MathF.Max(.005f, of.Settle));
                var bend = of.Slide * fresh + Vibrato(of, 5.2f, t);
                for (var v = 0; v < count; v++) steps[v] = Hertz(pitch + bend + cents[v] / 100) / rate;
                // Bright and Dull are multiples of the note's own frequency here, so high and low
                // notes keep the same colour.
                f = Filter(Hertz(pitch) * (of.Dull + (of.Bright - of.Dull) * fresh));
            }
            var wave = 0f;
            for (var v = 0; v < count; v++)
            {
                phases[v] += steps[v];
                if (phases[v] >= 1) phases[v] -= 1;
                wave += Shape(of.Shape, phases[v], steps[v]);
            }
            // Low moves first, with the band of the sample before, and band then uses the new low.
            // The filter's limit counts on this order. 1.1 is the damping; less would ring more.
            low += f * band;
            band += f * (wave / count - low - 1.1f * band);
            samples[i] = low;
        }
    }

    /// <summary>
    /// 0 is a saw, 1 a square, 2 or more a triangle, and fractions mix saw and square. The square
    /// is a saw minus the same saw half a period on: at phase .25 that is -.5 - .5 = -1, at .75 it
    /// is 1.
    /// </summary>
    static float Shape(float shape, float phase, float step)
    {
        if (shape >= 2) return 4 * MathF.Abs(phase - .5f) - 1;
        var saw = 2 * phase - 1 - Corner(phase, step);
        if (shape <= 0) return saw;
        var other = (phase + .5f) % 1;
        var pulse = saw - (2 * other - 1 - Corner(other, step));
        return saw + (pulse - saw) * shape;
    }

    // Rounds the jump of a saw, which would otherwise whistle.
    static float Corner(float phase, float step)
    {
        // Just after the jump this goes from -1 to 0, just before it from 0 to 1. Subtracted from
        // the saw, both sides meet at 0 instead of leaping from 1 to -1.
        if (phase < step) { var t = phase / step; return t + t - t * t - 1; }
        if (phase > 1 - step) { var t = (phase - 1) / step; return t * t + t + t + 1; }
        return 0;
    }

    void Bell(Instrument of, float pitch, float[] samples, float loudness)
    {
        var brighter = .5f + loudness * .7f;
        // Above 1400 Hz the bend shrinks with the pitch, to half at 2800 Hz, which holds down the
        // overtones of high notes.
        var limit = MathF.Min(1, 1400 / Hertz(pitch));
        var octave = MathF.Pow(2, of.Wide / 1200);
        float phase = 0, step = 0, bend = 0, tremble = 1;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Slow == 0)
            {
                var t = (float)i / rate;
                var fresh = MathF.Exp(-t * 4 / of.Settle);
                bend = (of.Dull + (of.Bright - of.Dull) * fresh) * brighter * limit;
                step = Tau * Hertz(pitch + of.Slide * fresh) / rate;
                tremble = 1 + of.Vibrato / 100 * MathF.Sin(Tau * 4.6f * t);
            }
            // The phase grows without being wrapped: taking off whole turns would make the sines
            // at phase * of.Shape and phase * octave jump wherever those factors aren't whole.
            phase += step;
            samples[i] = MathF.Sin(phase + bend * MathF.Sin(phase * of.Shape)) * tremble
                + (of.Wide > 0 ? .35f * MathF.Sin(phase * octave) : 0);
        }
    }

    // A burst of noise runs round a line as long as one period and loses its edges at each turn.
    void String(Instrument of, float pitch, float[] samples, ref Noise noise, float loudness)
    {
        var period = rate / Hertz(pitch);
        var line = new float[(int)period + 2];
        var soft = 0f;
        var touch = Math.Clamp(of.Shape * (.6f + loudness * .6f), .05f, 1);
        for (var i = 0; i < line.Length; i++) line[i] = soft += touch * (noise.Next() - soft);
        var pluck = Math.Max(1, (int)(period * .18f));
        // The loop overwrites the line while it still needs the old values further on, hence the
        // copy.
        var source = line.ToArray();
        for (var i = 0; i < line.Length; i++) line[i] = source[i] - source[(i + pluck) % line.Length] * .8f;
        // What doesn't swing would stay longest, unheard, and end in a click.
        var still = line.Take((int)period).Average();
        for (var i = 0; i < line.Length; i++) line[i] -= still;
        // What is left after one turn, so that a thousandth remains after Decay seconds. 440 Hz
        // for 2 seconds makes 880 turns of about .992 each.
        var keep = MathF.Pow(.001f, period / rate / MathF.Max(.1f, of.Decay));
        var (at, last) = (0, 0f);
        var part = period - (int)period;
        for (var i = 0; i < samples.Length; i++)
        {
            var next = (at + 1) % line.Length;
            // Blending two neighbours gives the delay its fraction of a sample; with whole samples
            // alone, high notes would be out of tune.
            var value = line[at] * (1 - part) + line[next] * part;
            samples[i] = value;
            var back = (at + (int)period) % line.Length;
            // The two weights add up to 1, so only keep takes strength away. Dull 1 passes the
            // value unchanged; Dull 0 averages it with the one before, which wears the edges off
            // fastest.
            line[back] = keep * (value * (.5f + of.Dull / 2) + last * (.5f - of.Dull / 2));
            last = value;
            at = next;
        }
    }

    void Flute(Instrument of, float pitch, float[] samples, ref Noise noise)
    {
        float phase = 0, step = 0, breath = 0, air = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Slow == 0)
            {
                var t = (float)i / rate;
                var fresh = MathF.Exp(-t * 4 / of.Settle);
                step = Tau * Hertz(pitch + of.Slide * fresh + Vibrato(of, 5, t)) / rate;
                air = of.Dull + (of.Bright - of.Dull) * fresh;
            }
            phase += step;
            breath += .35f * (noise.Next() - breath);
            samples[i] = MathF.Sin(phase) + of.Shape * (MathF.Sin(2 * phase) + .45f * MathF.Sin(3 * phase)) + breath * air;
        }
    }

    void Wind(Instrument of, float pitch, float[] samples, ref Noise noise)
    {
        float low = 0, band = 0, f = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Slow == 0) f = Filter(Hertz(pitch + of.Slide * MathF.Exp(-(float)i / rate * 4 / of.Settle)));
            low += f * band;
            // Dull is the damping: the smaller it is, the narrower the band around the pitch and
            // the more the noise sounds like a note.
            band += f * (noise.Next() - low - of.Dull * band);
            samples[i] = band;
        }
    }

    /// <summary>The first three resonances of a mouth saying a, e, i, o, u and m, in Hz, and their strengths.</summary>
    static readonly float[][] Vowels =
    [
        [800, 1200, 2700, 1, .5f, .25f], [480, 1900, 2600, 1, .4f, .3f], [310, 2350, 3100, 1, .3f, .25f],
        [480, 850, 2600, 1, .45f, .12f], [340, 750, 2500, 1, .35f, .08f], [260, 1000, 2200, .9f, .1f, .05f],
    ];

    // Pulses of the vocal cords through the resonances of the mouth. The shape's fraction leads on to the next vowel.
    void Voice(Instrument of, float pitch, float[] samples, ref Noise noise)
    {
        // Shape 1.5 starts at e and moves halfway to i, its first resonance from 480 to 395 Hz
        // before Bright scales it. After m the row begins again at a.
        var (from, to) = (Vowels[(int)of.Shape % 6], Vowels[((int)of.Shape + 1) % 6]);
        var count = of.Wide > 0 ? 3 : 1;
        Span<float> phases = stackalloc float[3], cents = [0, of.Wide, -of.Wide], steps = stackalloc float[3];
        Span<float> low = stackalloc float[3], band = stackalloc float[3],
            open = stackalloc float[3], strong = stackalloc float[3];
        for (var v = 0; v < count; v++) phases[v] = noise.Next() * .5f + .5f;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Slow == 0)
            {
                var t = (float)i / rate;
                var fresh = MathF.Exp(-t * 4 / MathF.Max(.01f, of.Settle));
                var (bend, way) = (of.Slide * fresh + Vibrato(of, 5.4f, t), of.Shape % 1 * (1 - fresh));
                for (var v = 0; v < count; v++) steps[v] = Hertz(pitch + bend + cents[v] / 100) / rate;
                for (var k = 0; k < 3; k++)
                {
                    open[k] = Filter((from[k] + (to[k] - from[k]) * way) * of.Bright);
                    strong[k] = from[k + 3] + (to[k + 3] - from[k + 3]) * way;
                }
            }
            var cords = noise.Next() * .05f;
            for (var v = 0; v < count; v++)
            {
                phases[v] += steps[v];
                if (phases[v] >= 1) phases[v] -= 1;
                cords += Shape(0, phases[v], steps[v]) / count;
            }
            // Taken before the loop moves the filters, so this is the low part of the previous
            // sample; it adds body below the first resonance.
            var sum = low[0] * of.Dull;
            for (var k = 0; k < 3; k++)
            {
                low[k] += open[k] * band[k];
                band[k] += open[k] * (cords - low[k] - .14f * band[k]);
                sum += band[k] * strong[k];
            }
            samples[i] = sum * .5f;
        }
    }
}

/// <summary>White noise that is the same at every bake.</summary>
struct Noise(uint seed)
{
    /// <summary>
    /// The lowest bit is set because a state of 0 would stay 0 for good. The product sets
    /// neighbouring seeds such as 1, 2, 3 far apart.
    /// </summary>
    uint state = seed * 2654435761u | 1;

    /// <summary>-1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / 2147483648f;
    }
}
