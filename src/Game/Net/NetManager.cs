namespace Nivra.Game;

/// <summary>
/// Everything the game asks of its server: one operation for each call, grouped in files by subject. An operation names the
/// call's values and what the reply changes. Its sender may pass <c>done</c>, which hears once, in a later frame,
/// whether it worked; by then the player's state has changed and the screen shows it again.
/// </summary>
public static partial class NetManager
{
    const int Tries = 10;

    static ITransport transport = null!;
    static Node line = null!;
    static int scene;
    static readonly List<Sequence> sent = [];

    /// <summary>Requests behind the overlay. It stays for the last of them, or a second tap would pay a second time.</summary>
    static int covered;

    /// <summary>Some request waits for its answer.</summary>
    public static bool IsBusy => sent.Exists(request => request.Running);

    /// <summary>Leads back to the title; set by whoever changes scenes.</summary>
    public static Action ToTitle { get; set; } = () => { };

    /// <summary>With the key that the server holds too.</summary>
    public static AES Cipher { get; set; } = new(AES.NewKey());

    /// <summary>Once, before the first request.</summary>
    public static void Init(ITransport to)
    {
        transport = to;
        World.Requests = new Requests();
        line?.Destroy();
        Stage.Persistent.Add(line = new Node("NetManager"));
        CancelAll();
    }

    /// <summary>
    /// At the start of each scene change. Replies still change the player's state, but their senders are gone: they hear false,
    /// and nothing they had planned begins in the new scene.
    /// </summary>
    public static void LeaveScene() => scene++;

    /// <summary>On the way to the title, where the player's state starts anew: late replies must not meet it.</summary>
    public static void CancelAll()
    {
        scene++;
        line.Hide();
        line.Show();
        bSendSummon = SendAttendance = false;
        covered = 0;
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
    }

    /// <param name="name">The call's name in the address, or the whole path.</param>
    /// <param name="values">What comes after the player's number, in the order of the call.</param>
    /// <param name="reply">Runs for a success only.</param>
    /// <param name="refused">Hears any other code first, and says whether the player is spared its message.</param>
    static void Send(NETCALL call, string name, (string, object)[] values, Action<Row> reply, Action<bool>? done = null,
        bool overlay = true, Predicate<Result_Enum>? refused = null) =>
        Post(call, name, [("pUserIdx", PlayerData.I.UserIndex), .. values], reply, done, overlay, refused);

    /// <summary>What a call that is free at other times says when an advert paid for it.</summary>
    static (string, object)[] Paid(bool byAdvert) => byAdvert ? [("pViewAds", 1)] : [];

    static void Post(NETCALL call, string name, (string, object)[] values, Action<Row> reply, Action<bool>? done, bool overlay,
        Predicate<Result_Enum>? refused = null)
    {
        if (overlay)
        {
            covered++;
            GlobalUI.ShowUI(UI_TYPE.LoadingUI);
        }
        if (!IsAnonymous(call))
            values = [.. values, ("pCorvAccessToken", PlayerData.I.oCorvAccessToken), ("pDeviceId", DeviceId)];
        sent.RemoveAll(request => !request.Running);
        var path = name[0] == '/' ? name : $"/Game/{name}.aspx";
        sent.Add(line.Run(Carry(call, path, Envelope.Seal(values, Cipher), reply, done, overlay, refused)));
    }

    static IEnumerable<Wait> Carry(NETCALL call, string path, string body, Action<Row> reply, Action<bool>? done, bool overlay,
        Predicate<Result_Enum>? refused)
    {
        var from = scene;
        for (var left = Tries - 1; ; left--)
        {
            var frame = Time.Frame;
            var answer = transport.Post(path, body);
            yield return Wait.Done(answer);
            if (Time.Frame == frame) yield return Wait.Frame;

            if (!answer.IsCompletedSuccessfully)
            {
                var reason = answer.Exception?.InnerException?.Message ?? "No answer";
                Logger.W($"{call} didn't get through: {reason}");
                if (left > 0)
                {
                    yield return Wait.Real(.2);
                    continue;
                }
                Uncover();
                GlobalUI.ShowOKPupUp(
                    $"{StringTBL.GetData(Texts.NoAnswer)}\nErrorCode = {Label.Literal(reason)}", ToTitle, final: true);
                yield break;
            }

            Uncover();
            // Whatever becomes of a report is no concern of the player's.
            if (call is NETCALL.UserReport or NETCALL.CrashReport) yield break;

            var worked = NetReceive.Receive(call, answer.Result, reply, refused);
            IssueMark.CheckAll();
            if (!worked && IsAnonymous(call) && left > 0) continue;
            done?.Invoke(worked && from == scene);
            yield break;
        }

        void Uncover()
        {
            if (overlay) covered--;
            if (covered == 0) GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        }
    }

    /// <summary>For a caller who has only words for what went wrong.</summary>
    public static void OnResult(string text) => Logger.E(text);

    /// <summary>No server takes reports of crashes, and the log has them already: nothing is sent.</summary>
    public static void UserCrashReport(string message, string callStack) { }

    /// <summary>The clock and the closing time are asked before there is an account, and again when they are refused.</summary>
    static bool IsAnonymous(NETCALL call) => call is NETCALL.GetServerTime or NETCALL.GetStopServerTime;

    static string DeviceId
    {
        get
        {
            if (World.Settings.Get("deviceId", "") is not "" and var known) return known;
            var made = Guid.NewGuid().ToString("N");
            World.Settings.Set("deviceId", made);
            return made;
        }
    }
}
