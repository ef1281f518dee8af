using System.Runtime.InteropServices;

namespace Nivra.Engine;

/// <summary>Gives back to the system what the program no longer needs. Neither the runtime nor Linux does so unasked.</summary>
static class Memory
{
    /// <summary>So many bytes of garbage are worth a short pause.</summary>
    const long Worth = 16 << 20;

    static readonly Trim? trim = OfLinux<Trim>("malloc_trim");
    static long allocated;

    /// <summary>
    /// Linux keeps what a program frees unless it was large, and learns from large pictures that they are small. With a fixed
    /// limit below the size of a portrait the textures of a driver without a graphics card really go.
    /// </summary>
    public static void Prepare()
    {
        const int mmapThreshold = -3;
        OfLinux<Option>("mallopt")?.Invoke(mmapThreshold, 128 << 10);
    }

    /// <summary>For a quiet moment: what it took to read pictures, music and tables.</summary>
    public static void GiveBack()
    {
        if (GC.GetTotalAllocatedBytes() - allocated < Worth) return;
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        trim?.Invoke(0);
        allocated = GC.GetTotalAllocatedBytes();
    }

    static T? OfLinux<T>(string function) where T : Delegate =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var system)
        && NativeLibrary.TryGetExport(system, function, out var address)
            ? Marshal.GetDelegateForFunctionPointer<T>(address)
            : null;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int Option(int name, int value);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int Trim(nuint spare);
}
