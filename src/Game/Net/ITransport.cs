using System.Text;

namespace Nivra.Game;

/// <summary>Carries a request to a game server. The task fails when no answer comes back.</summary>
public interface ITransport
{
    Task<string> Post(string path, string body);
}

/// <summary>To a server across the network.</summary>
public sealed class HttpTransport : ITransport
{
    /// <summary>Ten tries of a server that hangs must not hold the player for a quarter of an hour.</summary>
    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(15) };

    public async Task<string> Post(string path, string body)
    {
        using var content = new StringContent(body, Encoding.UTF8);
        content.Headers.ContentType = new("application/json");
        using var answer = await client.PostAsync(NetURL.GetReqURL(path), content);
        return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
    }
}

/// <summary>To the server inside the program; no port is opened.</summary>
public sealed class LocalTransport(Func<Server.GameServer> server) : ITransport
{
    public Server.GameServer Server => server();

    /// <summary>
    /// For trying out bad lines: so many of the next answers get lost on their way, and all take so many seconds.
    /// </summary>
    public int Losses { get; set; }
    public double Delay { get; set; }

    public async Task<string> Post(string path, string body)
    {
        // The server works at once and on this thread, like everything that reads the tables.
        var answer = Server.Answer(path, body);
        var isLost = Losses > 0;
        if (isLost) Losses--;
        if (Delay > 0) await Task.Delay(TimeSpan.FromSeconds(Delay));
        return isLost ? throw new HttpRequestException("The line is cut") : answer;
    }
}
