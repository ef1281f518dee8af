/*
 * Adds an echo to one channel, a sample per call: Next feeds damped echo lines side by side, then
 * sends their sum through the blurs one after another. The buffers hold the past, so each channel
 * needs a Room of its own and its samples in order.
 */
namespace Nivra.Content;

/// <summary>Reverberation: echoes in several lines of different length, blurred afterwards.</summary>
sealed class Room(int rate, int spread)
{
    static readonly float[] Echoes = [.0297f, .0371f, .0411f, .0437f, .0313f, .0353f], Blurs = [.0050f, .0017f, .0127f];

    readonly float[][] lines = [.. Echoes.Select(s => new float[(int)(s * rate) + spread])];
    readonly float[][] blurs = [.. Blurs.Select(s => new float[(int)(s * rate) + spread / 2])];
    readonly float[] soft = new float[Echoes.Length];
    readonly int[] at = new int[Echoes.Length], blurAt = new int[Blurs.Length];

    public float Next(float sound)
    {
        var sum = 0f;
        for (var i = 0; i < lines.Length; i++)
        {
            // The cell still holds what was written one line's length ago. It goes back in dulled
            // and at .86, below 1, so that echoes die away.
            ref var cell = ref lines[i][at[i]];
            sum += cell;
            soft[i] += .62f * (cell - soft[i]);
            cell = sound + soft[i] * .86f;
            if (++at[i] == lines[i].Length) at[i] = 0;
        }
        sum *= .3f;
        for (var i = 0; i < blurs.Length; i++)
        {
            ref var cell = ref blurs[i][blurAt[i]];
            var late = cell;
            cell = sum + late * .55f;
            sum = late - cell * .55f;
            if (++blurAt[i] == blurs[i].Length) blurAt[i] = 0;
        }
        return sum;
    }
}
