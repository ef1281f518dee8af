/*
 * Checks music and effects through the state of the real sound instances, on OpenAL's silent
 * driver where the system is Linux. Music is read in the background, so a test asks Sounds for a
 * piece and then calls Wait, which first waits in real time for the reading and then steps game
 * time for fades and device changes. Volumes, device and current piece are static and outlive a
 * test.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Nivra.Game.Tests;

/// <summary>What the sound device is told to play. Nobody hears it: it is OpenAL's own, which every machine has.</summary>
[Collection("stage")]
public sealed class SoundTests
{
    const string Lobby = "snd_bgm_main", Story = "snd_bgm_story_day";

    /// <summary>
    /// A module initializer runs before other code of this assembly, so the driver is chosen before
    /// OpenAL is loaded and reads its environment.
    /// </summary>
    [ModuleInitializer]
    internal static void ChooseDevice()
    {
        if (OperatingSystem.IsLinux()) SetVariable("ALSOFT_DRIVERS", "null", 1);
    }

    /// <summary>
    /// On Unix, Environment.SetEnvironmentVariable changes only .NET's own copy of the environment,
    /// which native libraries don't see; setenv reaches them.
    /// </summary>
    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetVariable(string name, string value, int overwrite);

    public SoundTests()
    {
        Stage.Reset();
        Assets.Open(Assets.Folder());
        World.Table = Assets.Table;
        TBLManager.I.Init();
        Sounds.SetVolume(Channel.Music, .4f);
    }

    [Fact]
    public void EachPieceStartsOutlastsAPauseAndGivesWay()
    {
        string[] named =
        [
            .. Screens.All.Select(screen => screen.Music),
            .. MonsterSetTBL.All.Select(enemies => enemies.bgmName),
            .. StoryDialogueTBL.All.Select(line => line.BGMSoundID),
            MiniGame.Of(eMiniGameType.FindDifference, 0).Music, MiniGame.Of(eMiniGameType.FindHidden, 0).Music,
        ];
        Engine.Player? last = null;
        // Empty names and "0" stand in the tables where there is no music. Each other name is
        // played once, however many rows share it.
        foreach (var name in named.Distinct().Except(["", "0"]))
        {
            var music = Sounds.Music(name)!;
            Wait(music, 1);
            Assert.Equal((SoundState.Playing, true, .4f), (music.Instance!.State, music.Instance.IsLooped, music.Instance.Volume));
            // By now the new piece has played for a second, so the one before must be stopped and
            // its instance released.
            Assert.True(last is null or { Playing: false, Instance.IsDisposed: true });
            Device.Pause();
            Assert.Equal(SoundState.Paused, music.Instance.State);
            Device.Resume(100);
            Assert.Equal(SoundState.Playing, music.Instance.State);
            last = music;
        }
    }

    /// <summary>Before the sound itself is there.</summary>
    [Fact]
    public void MusicThatIsBeingReadHeedsWhatHappensMeanwhile()
    {
        var paused = Sounds.Music(Lobby)!;
        Device.Pause();
        Wait(paused, 1);
        // A piece held back may have no instance at all; null passes here, too.
        Assert.NotEqual(SoundState.Playing, paused.Instance?.State);
        Device.Resume(0);
        Wait(paused, .1);
        Assert.Equal(SoundState.Playing, paused.Instance!.State);

        var replaced = Sounds.Music(Story)!;
        var next = Sounds.Music(Lobby)!;
        Wait(replaced, 0);
        // Eight frames of .05 seconds make .4 seconds, where the volume has reached .2 of its .4.
        Wait(next, .4);
        Assert.NotEqual(SoundState.Playing, replaced.Instance?.State);
        Assert.Equal(SoundState.Playing, next.Instance!.State);
        Assert.Equal(.2f, next.Instance.Volume, .03f); // halfway through its fade

        var stopped = Sounds.Music(Story)!;
        Sounds.Music("");
        Wait(stopped, 1);
        Assert.NotEqual(SoundState.Playing, stopped.Instance?.State);
    }

    [Fact]
    public void MusicStepsBackForAFanfare()
    {
        var music = Sounds.Music(Lobby)!;
        Wait(music, 1);
        var fanfare = Sounds.Play("snd_ui_stage_clear_bgm")!;
        Wait(music, 1);
        // The music keeps running at volume 0 and is back at exactly .4 once the fanfare's length
        // has passed.
        Assert.Equal(0, music.Instance!.Volume);
        Wait(music, fanfare.Length);
        Assert.Equal(.4f, music.Instance.Volume);

        Sounds.SetVolume(Channel.Effect, 0);
        Sounds.Play("snd_ui_stage_clear_bgm");
        Wait(music, 1);
        // Set back before the assertion, so that a failure doesn't leave later tests without
        // effects.
        Sounds.SetVolume(Channel.Effect, 1);
        Assert.Equal(.4f, music.Instance.Volume);
    }

    /// <summary>The one of the tests never goes. What is done then works with it, too.</summary>
    [Fact]
    public void MusicGoesOnWithTheNextDeviceAndBeginsWithTheFirst()
    {
        SoundDevice.IsMissing = true;
        var silent = Sounds.Music(Lobby)!;
        Wait(silent, 1);
        Assert.Null(silent.Instance);
        // The search for a device goes on in game time, so frames are stepped until one is found,
        // for at most a real minute.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Stage.Frame(1);
            return !SoundDevice.IsMissing;
        }, TimeSpan.FromMinutes(1)));

        var music = Sounds.Music(Lobby)!;
        Wait(music, 1);
        Assert.Equal(SoundState.Playing, music.Instance!.State);
        Assert.True(SoundDevice.Reopen());
        Assert.Equal(SoundState.Playing, music.Instance.State);
    }

    /// <summary>
    /// Reading takes real time and gets up to a minute; the seconds are game time in frames of
    /// 1/20. With 0 seconds no frame is run at all.
    /// </summary>
    static void Wait(Engine.Player music, double seconds)
    {
        Assert.True(SpinWait.SpinUntil(() => music.IsReady, TimeSpan.FromMinutes(1)));
        for (var frame = 0; frame < seconds * 20; frame++) Stage.Frame(1 / 20.0);
    }
}
