using System.Runtime.InteropServices;
using System.Text;

namespace Nivra.Engine;

/// <summary>
/// What MonoGame keeps to itself of the library beneath it: every event in its order, input methods, the clipboard.
/// </summary>
static class Sdl
{
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] public delegate int Watcher(IntPtr mine, IntPtr happened);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void WatchCall(Watcher watcher, IntPtr mine);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void PlainCall();
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate uint FlagsCall(IntPtr window);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate IntPtr ReadCall();
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int WriteCall(byte[] text);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void FreeCall(IntPtr memory);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void AreaCall(int[] area);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int BoundsCall(int display, int[] area);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate IntPtr SurfaceCall(byte[] pixels, int width, int height, int depth, int pitch, uint format);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void IconCall(IntPtr window, IntPtr surface);

    static readonly IntPtr library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0",
        typeof(Microsoft.Xna.Framework.Game).Assembly, null);

    public const int
        KeyDown = 0x300, TextEditing = 0x302, TextInput = 0x303,
        MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403;

    const uint Minimized = 0x40, RgbaBytes = 0x16762004;

    static T Call<T>(string name) where T : Delegate =>
        Marshal.GetDelegateForFunctionPointer<T>(NativeLibrary.GetExport(library, "SDL_" + name));

    static readonly FlagsCall flags = Call<FlagsCall>("GetWindowFlags");

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int HintCall(byte[] name, byte[] value);

    /// <summary>
    /// Before the first window. Without this some desktops switch their smooth drawing off while the game is open.
    /// </summary>
    public static void KeepCompositor() =>
        Call<HintCall>("SetHint")("SDL_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR\0"u8.ToArray(), "0\0"u8.ToArray());

    public static void Watch(Watcher watcher) => Call<WatchCall>("AddEventWatch")(watcher, default);
    public static bool IsMinimized(IntPtr window) => (flags(window) & Minimized) != 0;

    public static string Clipboard
    {
        get
        {
            var memory = Call<ReadCall>("GetClipboardText")();
            var text = Marshal.PtrToStringUTF8(memory) ?? "";
            Call<FreeCall>("free")(memory);
            return text;
        }
        set => Call<WriteCall>("SetClipboardText")(Encoding.UTF8.GetBytes(value + '\0'));
    }

    /// <summary>Whether windows are seen by anybody: without a display the library may draw into nothing.</summary>
    public static bool HasDisplay => Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") is { Length: > 0 }
        || Marshal.PtrToStringUTF8(Call<ReadCall>("GetCurrentVideoDriver")()) is not (null or "offscreen" or "dummy");

    /// <summary>Lets the system compose text, with its suggestions near an area of the window; nothing ends it.</summary>
    public static void Typing((int X, int Y, int Width, int Height)? area)
    {
        if (area is not { } at) { Call<PlainCall>("StopTextInput")(); return; }
        Call<AreaCall>("SetTextInputRect")([at.X, at.Y, at.Width, at.Height]);
        Call<PlainCall>("StartTextInput")();
    }

    /// <summary>The first language of the system's list.</summary>
    public static string Language
    {
        get
        {
            var list = Call<ReadCall>("GetPreferredLocales")();
            if (list == default) return "en";
            var first = Marshal.PtrToStringUTF8(Marshal.ReadIntPtr(list));
            Call<FreeCall>("free")(list);
            return first ?? "en";
        }
    }

    /// <summary>Room for windows on the first screen, without the system's bars.</summary>
    public static (int Width, int Height) Room()
    {
        var area = new int[4];
        return Call<BoundsCall>("GetDisplayUsableBounds")(0, area) == 0 ? (area[2], area[3]) : (0, 0);
    }

    public static void Icon(IntPtr window, byte[] pixels, int side)
    {
        var surface = Call<SurfaceCall>("CreateRGBSurfaceWithFormatFrom")(pixels, side, side, 32, side * 4, RgbaBytes);
        if (surface == default) return;
        Call<IconCall>("SetWindowIcon")(window, surface);
        Call<FreeCall>("FreeSurface")(surface);
    }
}
