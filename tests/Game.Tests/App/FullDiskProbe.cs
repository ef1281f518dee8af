/*
 * Tries out how the game gets along when its disk is full, and writes down what it logs, shows and
 * throws. A veteran's game is started, a filler file grows until writing fails with an
 * IOException, and several actions are then tried, among them a payment and a restart. It compares
 * nothing: the report is its result, and it is written outside the data folder because Dispose
 * deletes that.
 */
using Serilog;
namespace Nivra.Game.Tests;
public sealed class FullDiskProbe : Installation
{
    sealed class Sink : Serilog.Core.ILogEventSink { public List<string> Lines = []; public void Emit(Serilog.Events.LogEvent e) { if (e.Level >= Serilog.Events.LogEventLevel.Warning) Lines.Add($"{e.Level} {e.RenderMessage()} {e.Exception?.Message}"); } }
    [Fact]
    public void Probe()
    {
        var sink = new Sink(); var said = new List<string>();
        PlayForWeeks(); Start(); Enter();
        // Sets the global logger anew before each step, so the sink hears that step whatever
        // logger was set meanwhile.
        void Log1(string what) { Serilog.Log.Logger = new LoggerConfiguration().WriteTo.Sink(sink).CreateLogger(); said.Add($"== {what}"); }
        // 150 frames of a thirtieth make 5 seconds of the stage's time.
        void Frames() { for (var i = 0; i < 150; i++) { Sequences.AwaitTasks(); Stage.Frame(1/30.0); } }
        void Tell() { Frames(); said.AddRange(sink.Lines.Distinct().Select(l => "  log " + l[..Math.Min(260, l.Length)])); sink.Lines.Clear();
            foreach (var t in new[]{UI_TYPE.PopupOk, UI_TYPE.PopupOkCancel, UI_TYPE.TopPopupOkCancel}) if (GlobalUI.IsShown(t)) said.Add("  read " + string.Join(" | ", Player.Words(GlobalUI.Get<baseUI>(t)))); }
        // Notes an exception instead of passing it on, so that the later steps still run.
        void Try(string what, Action act) { Log1(what); try { act(); } catch (Exception e) { said.Add("  threw " + e.GetType().Name + " " + e.Message[..Math.Min(200, e.Message.Length)]); } Tell(); }
        Try("lobby", () => { });
        // fill
        using (var file = File.Create(PathOf("filler"))) { var b = new byte[4096]; try { while (true) { file.Write(b); file.Flush(); } } catch (IOException e) { said.Add("full: " + e.Message); } }
        Try("options", () => { GlobalUI.Get<OptionPopup>().Apply(); Frames(); GameOption.BGMVolume = .1f; GameOption.SaveOption(); });
        Try("pay", () => { GlobalUI.Get<ShopPopup>().Apply(CashShopType.Ruby); Frames(); ServiceManager.Pay(10002, () => said.Add("paid")); Frames(); said.Add(GlobalUI.IsShown(UI_TYPE.TopPopupOkCancel) + " till"); new Tour().Begin([new("", p => [p.Tap(Texts.Pay)])], () => {}); });
        Try("exchange", () => { NetManager.MissionRewardAll(MissionCategory.Achievement, 0, w => said.Add("missions " + w)); });
        Try("userinfo", UserDataFile.SaveuserInfo);
        Try("quit", () => Boot.Stop());
        Try("start again on the full disk", () => { Stage.Reset(); PlayerState.Init(); Boot.Start(Data); });
        Tell();
        // With the room back, the empty step below shows what the game does by itself.
        File.Delete(PathOf("filler"));
        Try("room again", () => { });
        File.WriteAllLines("/tmp/probe.txt", said);
    }
}
