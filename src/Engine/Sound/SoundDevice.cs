using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Serilog;

namespace Nivra.Engine;

/// <summary>
/// Where all sounds go. MonoGame looks for a device once, and never notices that it is gone. But headphones are pulled out, and
/// systems start their sound service anew: the sounds then wait, and go on with the next device.
/// </summary>
static class SoundDevice
{
    /// <summary>
    /// Seconds between two looks at the device; and for one where there is none, which takes the system longer.
    /// </summary>
    const double Look = 1, Search = 10;

    const int Connected = 0x313, SoundsEndWithDevice = 0x19AB;

    [DllImport("openal")] static extern IntPtr alcGetCurrentContext();
    [DllImport("openal")] static extern IntPtr alcGetContextsDevice(IntPtr context);
    [DllImport("openal")] static extern IntPtr alcGetProcAddress(IntPtr device, string name);
    [DllImport("openal")] static extern void alcGetIntegerv(IntPtr device, int name, int count, out int value);
    [DllImport("openal")] static extern void alDisable(int name);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate byte ReopenCall(IntPtr device, string? name, int[]? attributes);

    /// <summary>MonoGame's way back to the state before its first sound: else it wouldn't look for a device again.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.StaticMethod)] static extern void Shutdown(SoundEffect? type);

    static readonly Lock one = new();
    static IntPtr device;
    static ReopenCall? reopen;
    static double wait;

    /// <summary>To get a device, aside: that may take a moment.</summary>
    static Task<bool>? attempt;

    /// <summary>When the game asked for one, there was none.</summary>
    internal static bool IsMissing { get; set; }

    /// <summary>Nothing without a device.</summary>
    public static SoundEffect? Load(byte[] samples, int rate, AudioChannels channels)
    {
        lock (one)
        {
            if (IsMissing) return null;
            try
            {
                SoundEffect made = new(samples, rate, channels);
                if (device == 0) Meet();
                return made;
            }
            catch (NoAudioHardwareException)
            {
                IsMissing = true;
                Log.Information("No sound device: the game plays on in silence");
                return null;
            }
        }
    }

    /// <summary>A library that can't change its device is left as it is.</summary>
    static void Meet()
    {
        device = alcGetContextsDevice(alcGetCurrentContext());
        var call = alcGetProcAddress(device, "alcReopenDeviceSOFT");
        if (call == 0) return;
        reopen = Marshal.GetDelegateForFunctionPointer<ReopenCall>(call);
        alDisable(SoundsEndWithDevice);
    }

    /// <returns>True once a game that began in silence has a device: what was read before can't be heard.</returns>
    public static bool Step(double seconds)
    {
        wait -= seconds;
        if (attempt is { IsCompleted: true, Result: var isThere })
        {
            attempt = null;
            if (!IsMissing || !isThere) return false;
            (IsMissing, device) = (false, 0);
            return true;
        }
        if (attempt != null || wait > 0) return false;
        wait = IsMissing ? Search : Look;
        attempt = IsMissing ? Task.Run(Begin) : IsGone() ? Task.Run(Reopen) : null;
        return false;
    }

    static bool Begin()
    {
        try
        {
            Shutdown(null);
            SoundEffect.Initialize();
            return true;
        }
        catch (NoAudioHardwareException) { return false; }
    }

    static bool IsGone()
    {
        if (reopen == null) return false;
        alcGetIntegerv(device, Connected, 1, out var isConnected);
        return isConnected == 0;
    }

    internal static bool Reopen() => reopen!(device, null, null) != 0;
}
