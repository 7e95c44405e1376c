using System.Globalization;
using Client.boot.version;

namespace Client.boot.signin;

/// <summary>Whether one account has a captain on one server: asked now, or known from an earlier start.</summary>
public sealed class ServerUserChecker
{
    public const int Failed = 100;

    /// <summary>Nobody has answered yet, or nobody is signed in who could ask.</summary>
    public const int Unknown = 12;

    // A player may stand before the start button while it is asked.
    private const float Patience = 5;

    private Question<ServerCheckerResult>? loader;   // null: never asked
    private Action<ServerUserChecker>? done;

    /// <summary>When the captain there last played, in seconds since 1970; 0: unknown.</summary>
    public long ts;

    /// <summary>The server answered, as far as we know.</summary>
    public bool running = true;
    public bool isDone;

    public readonly ServerItem server;
    public readonly string userId;
    public readonly string platname;

    /// <summary>Its place in the list that it belongs to.</summary>
    public readonly int idx;

    /// <summary>0: there is a captain.</summary>
    public int status = Unknown;

    public ServerUserChecker(int idx, string uid, ServerItem server, string platname)
    {
        this.idx = idx;
        userId = uid;
        this.server = server;
        this.platname = platname;
        server.plat = platname;
    }

    public bool hasRole => status == 0;

    /// <summary>Its turn to be asked hasn't come.</summary>
    public bool isWaiting => status == Unknown && !isDone && loader is null;

    /// <summary>The answer is still to come.</summary>
    public bool isAsking => status == Unknown && running && !isDone && loader is not null;

    public void Begin(Action<ServerUserChecker> act)
    {
        done = act;
        if (isDone)
        {
            act(this);
            return;
        }
        Log.C("开始查询" + server.servername);
        var address = Address.Of(URLData.CheckAccount, server.http, server.port.ToString(CultureInfo.InvariantCulture), userId);
        loader = new Question<ServerCheckerResult>(address, Answered, patience: Patience);
    }

    /// <summary>Whoever asked has gone.</summary>
    public void Clear()
    {
        done = null;
        loader?.Drop();
    }

    private void Answered(ServerCheckerResult? answer)
    {
        if (answer is null)
        {
            running = false;
            status = Failed;
        }
        else
        {
            running = true;
            isDone = true;
            status = answer.status;
            ts = answer.ts;
        }
        Log.C($"{server.servername}:{status}|{(answer is null ? "Error" : ts)}");
        done?.Invoke(this);
    }
}
