using System.Globalization;
using Nivra.Engine;
using Nivra.Game;
using Nivra.Rules;

namespace Nivra.Bench;

/// <summary>
/// <c>./bench flashes [fast] [calm] [plain] [taps X Y] [pace N] [seconds N] [seed N] --screen …</c>: the most flashes within a
/// second on a screen, which opens as in <c>./play</c>. A battle's options are <c>fast</c>, <c>calm</c> (no effects) and
/// <c>plain</c> (no pictures of skills). <c>taps</c> touch a place, from the middle of the window, <c>pace</c> times a second.
/// </summary>
static class Flashes
{
    const int Second = 60;

    public static int Show(string[] args) => GameWindow.Run("Nivra", Assets.Folder(), () =>
    {
        string[] wishes = [.. args.TakeWhile(word => !word.StartsWith("--"))];
        Preview.Open([.. args.Skip(wishes.Length), "--date", "2026-03-04"]);
        (World.Random, Time.Random) = (new(Number("seed")), new(Number("seed")));
        (GameOption.bAuto2XPlay, GameOption.bProjectile, GameOption.bSkillEffect) =
            (wishes.Contains("fast"), !wishes.Contains("calm"), !wishes.Contains("plain"));
        var (meter, pixels) = (new FlashMeter(), new byte[4 * FlashMeter.Width * FlashMeter.Height]);
        for (var frame = 0; frame < Second * Number("seconds", usual: 30) && !Device.HasQuit; frame++)
        {
            if (wishes.Contains("taps")) Touch(frame, every: Second / Number("pace", usual: 4));
            Sequences.AwaitTasks();
            Stage.Frame(1.0 / Second);
            GameWindow.Look(pixels, FlashMeter.Width, FlashMeter.Height);
            meter.Add(pixels);
        }
        var (flashes, at, left, top) = meter.Worst;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"flashes {flashes} per_second, after {at:0.0} s in the 341×256 pixels from {left}, {top}"));
        Device.Quit();

        int Number(string name, int usual = 0, int place = 1) =>
            Array.IndexOf(wishes, name) is >= 0 and var at ? int.Parse(wishes[at + place], CultureInfo.InvariantCulture) : usual;

        void Touch(int frame, int every)
        {
            Pointer.Move(new(Number("taps"), Number("taps", place: 2)));
            if (frame % every == 0) Pointer.Press();
            else if (frame % every == every / 2) Pointer.Release();
        }
    });
}
