using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Nivra.Server;

/// <summary>A rule answers one call: it reads and changes the account, fills the reply, or refuses.</summary>
public delegate void Rule(Request request, Reply reply);

/// <summary>
/// The game server inside the game: takes the same encrypted requests as one across a network and answers with real rules.
/// </summary>
public sealed class GameServer(Store store, AES cipher) : IDisposable
{
    readonly Dictionary<int, Account> accounts = [];

    public Store Store => store;

    /// <summary>Tests and the options' developer page make it fail on purpose: the code to answer, or nothing.</summary>
    public Func<string, Result_Enum?>? Fault { get; set; }

    /// <param name="path">"/Game/Login.aspx"</param>
    /// <param name="body">The encrypted envelope.</param>
    public string Answer(string path, string body)
    {
        var call = path.StartsWith("/Game/", StringComparison.Ordinal) && path.EndsWith(".aspx", StringComparison.Ordinal)
            ? path[6..^5]
            : "";
        // Whatever goes wrong, the sender keeps its token, and with it its session.
        var token = "";
        try
        {
            var values = Open(body);
            token = values?.GetValueOrDefault("pCorvAccessToken") ?? "";
            if (values == null || !Calls.All.TryGetValue(call, out var rule))
            {
                Logger.W($"Server: can't read a request to {path}");
                return new Reply().ToJson(DBError, token);
            }
            if (Fault?.Invoke(call) is { } fault) return new Reply().ToJson(fault, token);
            return Answer(call, rule, values, SHA256.HashData(Encoding.UTF8.GetBytes(path + body)));
        }
        catch (Exception error) { return Failed(call, error, token); }
    }

    string Failed(string call, Exception error, string token)
    {
        Logger.E($"Server: {call} failed: {error}");
        return new Reply().Set("oMessage", AccountsFile.Advice(error, store.Folder) ?? "").ToJson(DBError, token);
    }

    /// <summary>The player of this login has withdrawn.</summary>
    public void Delete(string link)
    {
        if (store.Find(link) is not (> 0 and var id)) return;
        store.Delete(id);
        accounts.Remove(id);
    }

    /// <summary>Changes the account of a login beside all rules.</summary>
    public void Change(string link, Action<Account> change)
    {
        var id = store.Find(link);
        Server.Account.Change(store, id, change);
        accounts.Remove(id);
    }

    string Answer(string call, Rule rule, Dictionary<string, string> values, byte[] fingerprint)
    {
        var reply = new Reply();
        if (Calls.Anonymous.Contains(call))
        {
            rule(new Request(call, values, new Account(0, store)), reply);
            return reply.ToJson(SUCCESS, "");
        }

        var link = values.GetValueOrDefault("pLinkId", "");
        var token = values.GetValueOrDefault("pCorvAccessToken", "");
        var id = call switch
        {
            "Login" => store.Find(link),
            // Names the player who is looked at; the token tells who looks.
            "OtherUserInfo" => accounts.FirstOrDefault(known => known.Value.Get<Session>().Knows(token)).Key,
            _ => int.TryParse(values.GetValueOrDefault("pUserIdx"), out var index) ? index : 0,
        };
        if (call == "Login" && link != "" && Account(id)?.Get<Session>() is not { Created: true }) return Welcome(id, link);
        if (Account(id) is not { } account) return reply.ToJson(DBError, "");
        if (call is not "Login" && store.Answered(id, fingerprint) is { } before) return before;

        var session = account.Get<Session>();
        // A new account is made without a token; whoever names one that is there already gets none either.
        if (call == "UserInit" && session.Created) return reply.ToJson(ExistID, token);
        if (call is not ("Login" or "UserInit") && !session.Knows(token)) return reply.ToJson(Duplication_Connect, token);
        if (call is "Login") session.Begin();
        try
        {
            rule(new Request(call, values, account), reply);
            var answer = reply.ToJson(SUCCESS, session.NextToken());
            if (account.Changes() is { Count: > 0 } changes) store.Save(id, changes, fingerprint, answer);
            return answer;
        }
        catch (Exception error)
        {
            // What the rule changed before it failed, or what the disk didn't take, must not live on in memory.
            accounts[id] = new Account(id, store);
            if (error is not Refusal refusal) return Failed(call, error, session.NextToken());
            // Often there is nothing to tell, and this is how the lobby hears it.
            if (refusal.Code != Not_Exists_BroadCasting) Logger.N($"Server: {call} is refused: {error.Message}");
            return new Reply().ToJson(refusal.Code, session.NextToken());
        }
    }

    /// <summary>A login nobody knows yet gets an account number; the client then asks for the account itself.</summary>
    string Welcome(int id, string link)
    {
        if (id == 0) id = store.Create(link);
        return new Reply().Set("oUserIdx", id).Set("oLinkToken", "").ToJson(UserInit, "");
    }

    Account? Account(int id)
    {
        if (accounts.TryGetValue(id, out var known)) return known;
        return store.Exists(id) ? accounts[id] = new Account(id, store) : null;
    }

    Dictionary<string, string>? Open(string body)
    {
        try
        {
            using var envelope = JsonDocument.Parse(body);
            var text = cipher.decryptAES128(envelope.RootElement.GetProperty("pCmd").GetString() ?? "");
            if (text is null) return null;
            using var content = JsonDocument.Parse(text);
            return content.RootElement.EnumerateObject().ToDictionary(pair => pair.Name, pair => pair.Value.GetString() ?? "");
        }
        catch (Exception error)
            when (error is JsonException or KeyNotFoundException or InvalidOperationException or ArgumentException)
        {
            return null;
        }
    }

    public void Dispose() => store.Dispose();
}
