using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Nivra.Game.Tests;

/// <summary>A web server on this machine that knows nothing of the game: it answers each file name as told.</summary>
sealed class Peer : IDisposable
{
    readonly HttpListener listener;

    public string Address { get; }
    public ConcurrentQueue<(string Name, string Body)> Heard { get; } = [];

    public Peer(Func<string, string> answer)
    {
        (listener, Address) = Listen();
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

    /// <summary>Between the probe and the start somebody else may take the port.</summary>
    public static (HttpListener, string) Listen(int tries = 5)
    {
        string address;
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        }
        var listener = new HttpListener { Prefixes = { address + "/" } };
        try { listener.Start(); }
        catch (HttpListenerException) when (tries > 1) { return Listen(tries - 1); }
        return (listener, address);
    }

    public void Dispose() => listener.Close();
}
