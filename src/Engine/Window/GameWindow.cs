using System.Diagnostics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Serilog;
using SkiaSharp;

namespace Nivra.Engine;

/// <summary>The stage in a window of any size. It hands on what the player does, paces the frames and draws them.</summary>
public sealed class GameWindow : Game
{
    /// <summary>A longer gap between two frames means that the machine slept.</summary>
    const double LongestGap = 60;

    /// <summary>Seconds of a frame that doesn't go by the clock, and the most of them between two pictures.</summary>
    const double EvenStep = 1 / 30.0, LongestRun = 1 / 3.0;

    static GameWindow? current;

    readonly string title;
    readonly Task staged;
    readonly Func<Task>? ahead;
    readonly Sdl.Watcher watcher;
    readonly Queue<Happened> events = [];
    readonly LostKey lost = new();
    readonly Stopwatch clock = Stopwatch.StartNew();
    Painter? painter;
    RenderTarget2D? sight;
    double last, next, owed, looked;
    Rectangle room;
    DateTime seen = DateTime.UtcNow;
    DateTime? left;
    Action? opened;
    Task? ready;
    ITyping? typing;

    /// <summary>Pictures shown so far.</summary>
    public static long Drawn { get; private set; }

    readonly record struct Happened(int Kind, float X, float Y, string Text);

    GameWindow(string title, Task staged, Action opened, Func<Task>? ahead)
    {
        (this.title, this.staged, this.opened, this.ahead) = (title, staged, opened, ahead);
        var graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = (int)Stage.Width,
            PreferredBackBufferHeight = (int)Stage.Height,
            SynchronizeWithVerticalRetrace = false,
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        // A figure that fades is drawn apart first; without this, all that lies behind it would be black meanwhile.
        graphics.PreparingDeviceSettings += (_, settings) =>
            settings.GraphicsDeviceInformation.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        watcher = Watch;
    }

    /// <summary>
    /// For a game that plays itself: all frames are equally long and follow each other this many times faster than the clock,
    /// or as fast as they can. So the same happens on every machine, however slow or busy.
    /// </summary>
    public static double? Pace { get; set; }

    /// <summary>Opens the window and stays until it is closed.</summary>
    /// <param name="content">Folder of the baked content.</param>
    /// <param name="opened">Builds the first scene.</param>
    /// <param name="part">The part of the content to open; empty is all of it.</param>
    /// <param name="first">Puts something simple on the stage, without text: it is seen as soon as there is a window.</param>
    /// <param name="ahead">Begins to read the first scene once that is seen. Earlier it would hold up the window.</param>
    /// <returns>The program's exit code: not 0 when there could be no window.</returns>
    public static int Run(
        string title, string content, Action opened, string part = "", Action? first = null, Func<Task>? ahead = null)
    {
        var staged = Task.CompletedTask;
        try
        {
            Sdl.Prepare(title);
            Device.Language = Sdl.Language;
            Assets.Draws = true;
            // Aside, while the system makes the window.
            staged = Task.Run(() =>
            {
                Memory.Prepare();
                Assets.Open(content, part);
                first?.Invoke();
            });
            using var window = current = new GameWindow(title, staged, opened, ahead);
            window.Run();
            return 0;
        }
        catch (Exception error) when (current?.painter is null || Fonts.AreMissing)
        {
            // Nothing of the game was ever seen. The caller may still want to say so, with the content's texts.
            Log.Error("No window: {Why:l}", error.Message);
            Task.WaitAny(staged);
            return 1;
        }
        finally
        {
            current = null;
            Assets.Draws = false;
        }
    }

    protected override void Initialize()
    {
        if (!Sdl.HasDisplay) throw new InvalidOperationException("No display");
        Window.Title = title;
        Window.AllowUserResizing = true;
        Fit();
        // The driver learns the new size with the next picture: the first one to be seen would fill only a part of the window.
        GraphicsDevice.Present();
        Sdl.Watch(watcher);
        Sdl.WatchDesktop();
        Clipboard.Read = () => Sdl.Clipboard;
        Clipboard.Write = text => Sdl.Clipboard = text;
        Assets.Device = GraphicsDevice;
        painter = new(GraphicsDevice);
        Sdl.Typing(null);
        staged.GetAwaiter().GetResult();
        base.Initialize();
        last = clock.Elapsed.TotalSeconds;
    }

    /// <summary>As large as the canvas at the display's scale, or smaller where the screen has no room for it.</summary>
    void Fit()
    {
        const int titleBar = 40;
        room = Sdl.Room(Window.Handle);
        var (width, height) = (room.Width, room.Height);
        if (height <= 0) return;
        var usual = Sdl.Scale(Window.Handle);
        var scale = Math.Min(usual, Math.Min(width / Stage.Width, (height - titleBar * usual) / Stage.Height));
        if (scale < 1 && height >= Stage.Height && width >= Stage.Width) scale = 1;
        var graphics = (GraphicsDeviceManager)Services.GetService(typeof(IGraphicsDeviceManager))!;
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) =
            ((int)(Stage.Width * scale), (int)(Stage.Height * scale));
        graphics.ApplyChanges();
    }

    /// <summary>Once a laptop has left its dock, the foot of the window would lie below its screen.</summary>
    void FollowScreen(double time)
    {
        if (time < looked + 1) return;
        looked = time;
        var (now, size) = (Sdl.Room(Window.Handle), Window.ClientBounds.Size);
        if (now == room || size.X <= now.Width && size.Y <= now.Height) return;
        Fit();
        Window.Position = now.Center - new Point(Window.ClientBounds.Width / 2, Window.ClientBounds.Height / 2);
    }

    protected override void Update(GameTime time)
    {
        if (Device.HasQuit) { Exit(); return; }
        var now = clock.Elapsed.TotalSeconds;
        var minimized = Sdl.IsMinimized(Window.Handle);
        // By the date: the other clock may stand still while the machine sleeps.
        var today = DateTime.UtcNow;
        if (left is null && Pace is null && (minimized || (today - seen).TotalSeconds > LongestGap))
        {
            left = seen;
            Device.Pause();
        }
        seen = today;
        if (left is { } since)
        {
            if (minimized) { Thread.Sleep(50); return; }
            Device.Resume(Math.Max(0, (today - since).TotalSeconds));
            (left, last) = (null, now);
        }
        if (ready is { IsCompleted: true } && opened is { } open)
        {
            opened = null;
            ready.GetAwaiter().GetResult();
            open();
            Settle();
        }
        HearLostKey();
        // However short a tap is, it lasts for a frame.
        for (var pressed = false;
             events.TryPeek(out var one) && !(pressed && one.Kind == Sdl.MouseUp);
             pressed |= one.Kind == Sdl.MouseDown)
        {
            events.Dequeue();
            try { Tell(one); }
            catch (Exception error) { Node.Report(null, error); }
        }
        if (Pace is { } pace) RunEvenly((now - last) * pace);
        else Stage.Frame(now - last);
        last = now;
        FollowFocus();
        FollowScreen(now);
        if (Assets.Tidy()) Memory.GiveBack();
    }

    /// <summary>A start is a chain of short steps that each wait for the next frame: these frames aren't drawn.</summary>
    static void Settle()
    {
        const int frames = 6, milliseconds = 40;
        for (var i = 0; i < frames; i++)
        {
            Stage.Frame(0);
            Sequences.AwaitTasks(milliseconds);
        }
    }

    void RunEvenly(double seconds)
    {
        for (owed = Math.Min(owed + seconds, LongestRun); owed >= EvenStep && !Device.HasQuit; owed -= EvenStep)
        {
            Sequences.AwaitTasks();
            Stage.Frame(EvenStep);
        }
    }

    void Tell(Happened one)
    {
        switch (one.Kind)
        {
            case Sdl.MouseMotion: Pointer.Move(ToCanvas(one)); break;
            case Sdl.MouseDown: Pointer.Move(ToCanvas(one)); Pointer.Press(); break;
            case Sdl.MouseUp: Pointer.Move(ToCanvas(one)); Pointer.Release(); break;
            case Sdl.MouseWheel: Pointer.Wheel(one.Y); break;
            case Sdl.TextInput: Keys.Type(one.Text); break;
            case Sdl.TextEditing: Keys.Compose(one.Text); break;
            case Sdl.KeyDown: Keys.Press((Key)(int)one.X); break;
            case Sdl.WindowChange: Pointer.Answered(); Pointer.Release(); break;
        }
    }

    (float Scale, float Left, float Top) Letterbox()
    {
        var size = Window.ClientBounds;
        var scale = Math.Max(Math.Min(size.Width / Stage.Width, size.Height / Stage.Height), .01f);
        return (scale, size.Width / 2, size.Height / 2);
    }

    System.Numerics.Vector2 ToCanvas(Happened at)
    {
        var (scale, left, top) = Letterbox();
        return new((at.X - left) / scale, (top - at.Y) / scale);
    }

    /// <summary>The system composes text only while a field has the focus, and shows its suggestions there.</summary>
    void FollowFocus()
    {
        if (Keys.Focus == typing && !Keys.Outdated) return;
        (typing, Keys.Outdated) = (Keys.Focus, false);
        lost.BeginAnew();
        Sdl.Typing(null);
        if (typing is not Component field) return;
        var (area, (scale, left, top)) = (field.Node.CanvasBounds, Letterbox());
        Sdl.Typing((
            (int)(left + area.X * scale), (int)(top - area.Top * scale),
            (int)(area.Width * scale), (int)(area.Height * scale)));
    }

    /// <summary>
    /// Called for every event as it comes, so that no quick tap is lost between two frames. Offsets are those of SDL 2.
    /// </summary>
    int Watch(IntPtr mine, IntPtr happened)
    {
        var kind = Marshal.ReadInt32(happened);
        if (kind == Sdl.KeyDown) lost.Heard();
        switch (kind)
        {
            case Sdl.MouseMotion:
                Add(20);
                break;
            case Sdl.MouseDown or Sdl.MouseUp when Marshal.ReadByte(happened, 16) == 1:
                Add(20);
                break;
            case Sdl.MouseWheel:
                events.Enqueue(new(kind, 0, Marshal.ReadInt32(happened, 20), ""));
                break;
            // Another window may get the release: the press ends here, without a click.
            case Sdl.WindowChange when Marshal.ReadByte(happened, 12) == Sdl.FocusLost:
                events.Enqueue(new(kind, 0, 0, ""));
                break;
            case Sdl.TextInput or Sdl.TextEditing:
                var text = Marshal.PtrToStringUTF8(happened + 12) ?? "";
                events.Enqueue(new(kind, 0, 0, text));
                if (kind == Sdl.TextEditing) lost.Composed(text);
                else lost.Wrote(text);
                break;
            case Sdl.OfDesktop when typing != null && Sdl.PressedKey(happened) is var symbol and not 0:
                lost.Pressed(symbol);
                break;
            case Sdl.KeyDown when Shortcut(Marshal.ReadInt32(happened, 20), Marshal.ReadInt16(happened, 24)) is { } key:
                // Keys repeat only while writing: Escape held down goes back once, not through all screens, and Enter sends once.
                if (Marshal.ReadByte(happened, 13) == 0 || key is not (Key.Back or Key.Enter) && typing != null)
                    events.Enqueue(new(kind, (int)key, 0, ""));
                break;
        }
        return 1;

        void Add(int at) => events.Enqueue(new(kind, Marshal.ReadInt32(happened, at), Marshal.ReadInt32(happened, at + 4), ""));
    }

    void HearLostKey()
    {
        var symbol = lost.Take();
        // Letters as themselves, or on the number pad as themselves and 0xFF80.
        if (symbol is > 0 and < 127 or (>= 0xFFAA and <= 0xFFB9))
            events.Enqueue(new(Sdl.TextInput, 0, 0, ((char)(symbol & 0x7F)).ToString()));
        else if (Shortcut(symbol, 0) is { } key) events.Enqueue(new(Sdl.KeyDown, (int)key, 0, ""));
    }

    /// <param name="symbol">Letters as themselves, other keys from 0x40000000 on, those of X11 from 0xFF00 on.</param>
    static Key? Shortcut(int symbol, int modifiers)
    {
        const int control = 0xC0, command = 0xC00;
        if ((modifiers & (OperatingSystem.IsMacOS() ? command : control)) != 0)
            return symbol switch { 'v' => Key.Paste, 'c' => Key.Copy, 'x' => Key.Cut, 'a' => Key.SelectAll, _ => null };
        return symbol switch
        {
            27 or 0x4000010E or 0xFF1B => Key.Back, // also the back key of the keyboards that have one
            13 or 0x40000058 or 0xFF0D or 0xFF8D => Key.Enter,
            8 or 0xFF08 => Key.Erase,
            127 or 0xFFFF => Key.Delete,
            0x4000004A or 0xFF50 => Key.Home,
            0x4000004D or 0xFF57 => Key.End,
            0x4000004F or 0xFF53 => Key.Right,
            0x40000050 or 0xFF51 => Key.Left,
            0x40000051 => Key.Down,
            0x40000052 => Key.Up,
            'w' => Key.W,
            'a' => Key.A,
            's' => Key.S,
            'd' => Key.D,
            _ => null,
        };
    }

    protected override bool BeginDraw() => left is null && !Device.HasQuit && base.BeginDraw();

    protected override void Draw(GameTime time) => painter!.Draw();

    protected override void EndDraw()
    {
        base.EndDraw();
        Drawn++;
        if (ready == null)
        {
            ready = Task.WhenAll(Task.Run(Fonts.Prepare), ahead?.Invoke() ?? Task.CompletedTask);
            Assets.UploadPrepared();
        }
        // The first picture stands still: drawing it over and over would only take time from the reading.
        if (opened != null) Task.WaitAny([ready], 1000);
        // The next frame is due by the clock, not by when this one ended: the rate is exact on average.
        var now = clock.Elapsed.TotalSeconds;
        next = Math.Max(next + 1.0 / Math.Max(Device.FrameLimit, 1), now - .05);
        while ((now = clock.Elapsed.TotalSeconds) < next)
        {
            if (next - now > .002) Thread.Sleep((int)((next - now) * 1000) - 1);
            else Thread.Yield();
        }
    }

    protected override void OnActivated(object sender, EventArgs args)
    {
        Sdl.KeepAwake(true);
        base.OnActivated(sender, args);
    }

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        Sdl.KeepAwake(false);
        base.OnDeactivated(sender, args);
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        Device.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        sight?.Dispose();
        painter?.Dispose();
        Clipboard.Read = null;
        Clipboard.Write = null;
        base.Dispose(disposing);
    }

    /// <summary>
    /// Writes the stage as it is now to a PNG file, 720×1280 whatever the window's size. False without a window.
    /// </summary>
    public static bool Screenshot(string path)
    {
        var (width, height) = ((int)Stage.Width, (int)Stage.Height);
        var pixels = new byte[width * height * 4];
        if (!Look(pixels, width, height)) return false;
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var png = image.Encode(SKEncodedImageFormat.Png, 90);
        using var file = File.Create(path);
        png.SaveTo(file);
        return true;
    }

    /// <summary>Draws the stage as it is now into pixels: red, green, blue and 255. False without a window.</summary>
    public static bool Look(byte[] pixels, int width, int height)
    {
        if (current is not { painter: { } painter } window) return false;
        if (window.sight is not { } target || (target.Width, target.Height) != (width, height))
        {
            window.sight?.Dispose();
            target = window.sight = new(window.GraphicsDevice, width, height, false,
                SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        }
        painter.Draw(target);
        window.GraphicsDevice.SetRenderTarget(null);
        target.GetData(pixels);
        return true;
    }

    /// <summary>Gives the window the icon of a square sprite.</summary>
    public static void Icon(string sprite)
    {
        const int side = 128;
        if (current is not { painter: { } painter } window || Assets.Sprite(sprite) is not { } picture) return;
        using var target = new RenderTarget2D(window.GraphicsDevice, side, side);
        painter.Draw(picture, target);
        window.GraphicsDevice.SetRenderTarget(null);
        var pixels = new byte[side * side * 4];
        target.GetData(pixels);
        Sdl.Icon(window.Window.Handle, pixels, side);
    }
}
