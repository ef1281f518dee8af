using System.Text;

namespace Nivra.Game;

/// <summary>Carries a request to a game server. The task fails when no answer comes back.</summary>
public interface ITransport
{
    Task<string> Post(string path, string body);
}

/// <summary>To a server across the network.</summary>
/// <param name="patience">Seconds: ten tries of a server that hangs must not hold the player for a quarter of an hour.</param>
public sealed class HttpTransport(double patience = 15) : ITransport
{
    /// <summary>Far beyond the longest reply or list; whatever sends more is no server of the game.</summary>
    public const int Longest = 32 << 20;

    readonly HttpClient client = new()
    {
        Timeout = TimeSpan.FromSeconds(patience), MaxResponseContentBufferSize = Longest,
    };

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

    /// <summary>For trying out bad lines: so many of the next answers get lost on their way.</summary>
    public int Losses { get; set; }

    /// <summary>The server works at once and on this thread, like everything that reads the tables.</summary>
    public Task<string> Post(string path, string body)
    {
        var answer = Server.Answer(path, body);
        if (Losses == 0) return Task.FromResult(answer);
        Losses--;
        return Task.FromException<string>(new HttpRequestException("The line is cut"));
    }
}
