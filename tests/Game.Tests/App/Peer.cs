using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Nivra.Game.Tests;

/// <summary>A web server on this machine that knows nothing of the game: it answers each file name as told.</summary>
sealed class Peer : IDisposable
{
    readonly HttpListener listener = new();

    public string Address { get; }
    public ConcurrentQueue<(string Name, string Body)> Heard { get; } = [];

    public Peer(Func<string, string> answer)
    {
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        }
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        _ = Task.Run(async () =>
        {
            while (await listener.GetContextAsync() is var call)
            {
                var name = Path.GetFileNameWithoutExtension(call.Request.Url!.AbsolutePath);
                Heard.Enqueue((name, await new StreamReader(call.Request.InputStream).ReadToEndAsync()));
                call.Response.Close(Encoding.UTF8.GetBytes(answer(name)), willBlock: true);
            }
        });
    }

    public void Dispose() => listener.Close();
}
