namespace Client.net;

/// <summary>
/// One web request whose end is an event, COMPLETE or ERROR. Listeners are added right after it is made; the answer is
/// read from www while they run and is gone afterwards.
/// </summary>
public class Loader : EventDispatcher
{
    public string url = "";

    /// <summary>The fields to post. Null: the request is a GET.</summary>
    public IEnumerable<KeyValuePair<string, string>>? data;

    /// <summary>Null: nothing is under way.</summary>
    public WebRequest? www { get; private set; }

    private readonly long most;

    /// <param name="most">Bytes that the answer may have.</param>
    public Loader(string? pathUrl = null, IEnumerable<KeyValuePair<string, string>>? form = null, long most = WebRequest.Usual)
    {
        (data, this.most) = (form, most);
        if (pathUrl != null) Load(pathUrl);
    }

    public float progress => www?.progress ?? 0;

    /// <summary>Starts the request, or starts it again.</summary>
    public void Load(string? pathUrl = null)
    {
        url = pathUrl ?? url;
        Log.C(Public(url));
        Release();
        www = new WebRequest(url, data, most);
        Core.mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
    }

    /// <summary>Drops the request, finished or not.</summary>
    public void Release()
    {
        www?.Dispose();
        www = null;
        Core.mono.RemoveEventListener(MonoEvent.UPDATE, OnFrame);
    }

    private void OnFrame(Event _)
    {
        if (www is not { isDone: true } finished) return;
        Core.mono.RemoveEventListener(MonoEvent.UPDATE, OnFrame);
        if (finished.error is { } error) Log.C($"{Public(url)}--{error}");
        try
        {
            DispatchEvent(finished.error == null ? Event.COMPLETE : Event.ERROR);
        }
        finally
        {
            finished.Dispose();
            if (www == finished) www = null;    // unless a listener has loaded again
        }
    }

    /// <summary>The log goes out with error reports, and what follows the path names the player and signs for them.</summary>
    private static string Public(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) ? address.GetComponents(UriComponents.SchemeAndServer | UriComponents.Path, UriFormat.UriEscaped) : "?";
}
