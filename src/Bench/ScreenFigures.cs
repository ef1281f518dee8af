using Nivra.Engine;
using Nivra.Game;
using Nivra.Rules;

namespace Nivra.Bench;

/// <summary>How quickly screens come up and how little they leave behind, without drawing.</summary>
static class ScreenFigures
{
    const double Step = 1 / 60.0;

    /// <summary>
    /// Milliseconds for the slowest screen, opened a second time and laid out. All are built anew and measured three times: what
    /// else the machine does must not count, nor what the server does for them.
    /// </summary>
    public static double Open()
    {
        Assets.Open(Assets.Folder());
        var times = Screens.All.ToDictionary(screen => screen.Type, _ => double.MaxValue);
        for (var round = 0; round < 3; round++)
        {
            Preview.Enter();
            var line = new TimedLine();
            NetManager.Init(line);
            foreach (var type in times.Keys)
                for (var time = 0; time < 2; time++)
                {
                    line.Seconds = 0;
                    var seconds = Timing.Once(() => Show(type)) - line.Seconds;
                    if (time > 0) times[type] = Math.Min(times[type], seconds);
                    GlobalUI.CloseUI(type);
                    GlobalUI.GoToHome();
                    Sandbox.Settle();
                }
        }
        return times.Values.Max() * 1000;

        static void Show(UI_TYPE type)
        {
            GlobalUI.Get(type)!.Sample();
            do Stage.Frame(Step);
            while (NetManager.IsBusy);
        }
    }

    sealed class TimedLine : ITransport
    {
        public double Seconds { get; set; }

        public Task<string> Post(string path, string body)
        {
            Task<string> answer = null!;
            Seconds += Timing.Once(() => answer = Preview.Line.Post(path, body));
            return answer;
        }
    }

    /// <summary>Milliseconds for a frame of a battle, the busiest thing on the screen: on average while it is fought.</summary>
    public static double Frame()
    {
        Assets.Open(Assets.Folder());
        Preview.Open(["--screen", nameof(BattleScene), "101"]);
        var times = new double[1800];
        for (var i = 0; i < times.Length; i++) times[i] = Timing.Once(() => Stage.Frame(Step));
        return times.Average() * 1000;
    }

    /// <summary>Bytes a frame while a list of 500 heroines runs from one end to the other and back.</summary>
    public static double ListGarbage()
    {
        Assets.Open(Assets.Folder());
        Preview.Enter();
        GlobalUI.Get<InventoryUI>().Sample();
        Stage.Frame(Step);
        var list = GlobalUI.Get<InventoryUI>().Node.GetBelow<Grid<CardData, InvenCardCell>>()!;
        list.Show([.. Enumerable.Range(0, 500).Select(i => list.Items[i % list.Items.Count])]);
        Run(600);
        const int frames = 1200;
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(frames);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / frames;

        void Run(int count)
        {
            for (var i = 0; i < count; i++)
            {
                if (list.Velocity == default) list.Velocity = new(0, list.Offset.Y > list.End.Y / 2 ? -4000 : 4000);
                Stage.Frame(Step);
            }
        }
    }

    /// <summary>Milliseconds a frame in the busiest second of a battle, six against six.</summary>
    public static double BattleFrame()
    {
        var times = new List<double>();
        Fight(() => times.Add(Timing.Once(() => Stage.Frame(Step))));
        return Enumerable.Range(0, times.Count - 60).Max(second => times.Skip(second).Take(60).Average()) * 1000;
    }

    /// <summary>Bytes a frame over a whole battle.</summary>
    public static double BattleGarbage()
    {
        var (frames, bytes) = (0, 0L);
        Fight(() =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Stage.Frame(Step);
            (frames, bytes) = (frames + 1, bytes + GC.GetAllocatedBytesForCurrentThread() - before);
        });
        return (double)bytes / frames;
    }

    /// <summary>Shows the same battle twice, so that code and pictures are warm, and hands on the frames of the second.</summary>
    static void Fight(Action frame)
    {
        Assets.Open(Assets.Folder());
        for (var warm = false; ; warm = true)
        {
            World.Random = Time.Random = new Random(7);
            Preview.Enter();
            SampleBattle.Start("arena");
            for (var frames = 0; frames < 240; frames++) Stage.Frame(Step); // loading, and the way to the first blow
            var battle = Stage.Scene.GetBelow<BattleManager>()!;
            // Music is read aside, and a collection that this sets off books the unused rest of this thread's block as allocated.
            GC.Collect();
            while (battle.State == BattleManager.eBattleState.Play)
                if (warm) frame();
                else Stage.Frame(Step);
            if (warm) return;
        }
    }
}
