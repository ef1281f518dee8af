using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Xna.Framework;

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
    delegate int DotsCall(int display, float[] perInch, IntPtr across, IntPtr down);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate int MessageCall(uint kind, byte[] title, byte[] sentence, IntPtr window);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate IntPtr SurfaceCall(byte[] pixels, int width, int height, int depth, int pitch, uint format);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate void IconCall(IntPtr window, IntPtr surface);

    static readonly IntPtr library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0",
        typeof(Microsoft.Xna.Framework.Game).Assembly, null);

    public const int
        WindowChange = 0x200, FocusLost = 13, OfDesktop = 0x201, KeyDown = 0x300, TextEditing = 0x302, TextInput = 0x303,
        MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403;

    const uint Minimized = 0x40, RgbaBytes = 0x16762004;

    static T Call<T>(string name) where T : Delegate =>
        Marshal.GetDelegateForFunctionPointer<T>(NativeLibrary.GetExport(library, "SDL_" + name));

    static readonly FlagsCall flags = Call<FlagsCall>("GetWindowFlags");

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int HintCall(byte[] name, byte[] value);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate byte StateCall(int kind, int state);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int InitCall(uint parts);
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)] delegate int VariableCall(byte[] name, byte[] value, int replace);

    /// <summary>Before the first window.</summary>
    public static void Prepare(string title)
    {
        // Without this some desktops switch their smooth drawing off while the game is open.
        Hint("SDL_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR", "0");
        // Else Windows enlarges a small picture, and all letters are soft.
        Hint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        // Who it is that keeps the screen from going dark.
        Hint("SDL_APP_NAME", title);
        // Task bars show and group windows by it. It would be the name of the program's file, which may be "dotnet".
        Call<VariableCall>("setenv")(Bytes("SDL_VIDEO_X11_WMCLASS"), Bytes(title), 0);
    }

    static void Hint(string name, string value) => Call<HintCall>("SetHint")(Bytes(name), Bytes(value));

    static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(text + '\0');

    /// <summary>Whether the screen stays bright although nobody touches anything.</summary>
    public static void KeepAwake(bool on) => Call<PlainCall>(on ? "DisableScreenSaver" : "EnableScreenSaver")();

    /// <summary>A message in a window of the system's own, until it is closed. It needs no OpenGL.</summary>
    public static void Say(string title, string sentence)
    {
        const uint video = 0x20, error = 0x10;
        if (Call<InitCall>("InitSubSystem")(video) != 0 || !HasDisplay) return;
        Call<MessageCall>("ShowSimpleMessageBox")(error, Bytes(title), Bytes(sentence), default);
    }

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
        set => Call<WriteCall>("SetClipboardText")(Bytes(value));
    }

    /// <summary>Whether windows are seen by anybody: without a display the library may draw into nothing.</summary>
    public static bool HasDisplay => Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") is { Length: > 0 }
        || Driver is not (null or "offscreen" or "dummy");

    static string? Driver => Marshal.PtrToStringUTF8(Call<ReadCall>("GetCurrentVideoDriver")());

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

    static int Display(IntPtr window) => Math.Max(0, (int)Call<FlagsCall>("GetWindowDisplayIndex")(window));

    /// <summary>Room on the window's screen, without the system's bars.</summary>
    public static Rectangle Room(IntPtr window)
    {
        var area = new int[4];
        return Call<BoundsCall>("GetDisplayUsableBounds")(Display(window), area) == 0
            ? new(area[0], area[1], area[2], area[3]) : default;
    }

    /// <summary>How much larger than on others things are usual on the window's screen.</summary>
    public static float Scale(IntPtr window) => Math.Max(1, DotsPerInch(Display(window)) / 96);

    /// <summary>As the player has set them; 0 when nothing says so, or where the system itself enlarges windows.</summary>
    static float DotsPerInch(int display)
    {
        var dots = new float[1];
        if (OperatingSystem.IsWindows()) Call<DotsCall>("GetDisplayDPI")(display, dots, default, default);
        if (Driver != "x11") return dots[0];
        // Of these desktops the library beneath knows only how large the screen is in millimetres.
        var desktop = XOpenDisplay(default);
        if (desktop == default) return 0;
        var set = Marshal.PtrToStringUTF8(XGetDefault(desktop, "Xft", "dpi"));
        XCloseDisplay(desktop);
        return float.TryParse(set, CultureInfo.InvariantCulture, out var wanted) ? wanted : 0;
    }

    [DllImport("libX11.so.6")] static extern IntPtr XOpenDisplay(IntPtr name);
    [DllImport("libX11.so.6")] static extern IntPtr XGetDefault(IntPtr display, string program, string option);
    [DllImport("libX11.so.6")] static extern int XCloseDisplay(IntPtr display);
    [DllImport("libX11.so.6")]
    static extern int XLookupString(IntPtr press, IntPtr letters, int room, out nint symbol, IntPtr state);

    /// <summary>Lets X11's own events through, too. No other desktop needs it.</summary>
    public static void WatchDesktop()
    {
        if (Driver == "x11") Call<StateCall>("EventState")(OfDesktop, 1);
    }

    /// <summary>X11's symbol for the key that an event of the desktop presses; 0 for shortcuts and all other events.</summary>
    public static int PressedKey(IntPtr happened)
    {
        const int keyPress = 2, shift = 1, others = 0x4C;
        var own = Marshal.ReadIntPtr(happened, 8) + 8;
        if (Marshal.ReadInt32(own) != keyPress) return 0;
        XLookupString(own, default, 0, out var symbol, default);
        // Shift and space together change the language.
        return (Marshal.ReadInt32(own, 80) & (symbol == ' ' ? shift | others : others)) == 0 ? (int)symbol : 0;
    }

    public static void Icon(IntPtr window, byte[] pixels, int side)
    {
        var surface = Call<SurfaceCall>("CreateRGBSurfaceWithFormatFrom")(pixels, side, side, 32, side * 4, RgbaBytes);
        if (surface == default) return;
        Call<IconCall>("SetWindowIcon")(window, surface);
        Call<FreeCall>("FreeSurface")(surface);
    }
}
