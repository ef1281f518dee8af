using Nivra.Rules;
using Serilog;
using Serilog.Core;
using Serilog.Events;

namespace Nivra.Rules.Tests;

/// <summary>Collects what the log says from warnings on, while it lives.</summary>
sealed class Lines : List<string>, ILogEventSink, IDisposable
{
    readonly ILogger before = Log.Logger;

    public Lines(LogEventLevel from = LogEventLevel.Warning) =>
        Log.Logger = new LoggerConfiguration().MinimumLevel.Is(from).WriteTo.Sink(this).CreateLogger();

    public void Emit(LogEvent line) => Add(line.RenderMessage());

    public void Dispose() => Log.Logger = before;
}
