using System.Text;

namespace Client.net;

/// <summary>One HTTP request on its way beside the game. Without a form it is a GET, with one a POST of its fields.</summary>
public sealed class WebRequest : IDisposable
{
    /// <summary>Bytes of an answer that says how something went. Whoever expects more names it.</summary>
    public const long Usual = 1024 * 1024;

    /// <summary>For lists and pictures.</summary>
    public const long Large = 16 * Usual;

    // The limit is on silence, not on the whole: a large bundle may take its time.
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(60);
    private static readonly HttpClient client = new(new SocketsHttpHandler { Proxy = NoProxyAtHome.One }) { Timeout = Timeout.InfiniteTimeSpan };
    private static int underWay;

    private readonly CancellationTokenSource silence = new();
    private readonly Task<byte[]> answer;
    private long received, expected;

    /// <param name="most">Bytes. An answer that is longer is an error.</param>
    public WebRequest(string url, IEnumerable<KeyValuePair<string, string>>? form = null, long most = Usual)
    {
        Interlocked.Increment(ref underWay);
        answer = Task.Run(() => Ask(url, form, most));
        answer.ContinueWith(static _ => Interlocked.Decrement(ref underWay), TaskScheduler.Default);
    }

    /// <summary>How many there are now. They take real time: whoever moves the game's clock by hand lets it rest meanwhile.</summary>
    public static int UnderWay => Volatile.Read(ref underWay);

    public bool isDone => answer.IsCompleted;

    /// <summary>From 0 to 1; 0 while the server hasn't said how much there is.</summary>
    public float progress
    {
        get
        {
            if (answer.IsCompletedSuccessfully) return 1;
            var all = Volatile.Read(ref expected);
            return all > 0 ? Math.Min(1, (float)Volatile.Read(ref received) / all) : 0;
        }
    }

    /// <summary>What went wrong, an HTTP error status included. Null: nothing, or not done yet.</summary>
    public string? error => answer.IsFaulted ? answer.Exception.GetBaseException().Message : answer.IsCanceled ? "No answer" : null;

    /// <summary>The answer once it is done without an error.</summary>
    public byte[] bytes => answer.Result;

    public string text => Encoding.UTF8.GetString(bytes);

    public void Dispose()
    {
        // Whatever is still under way ends; nobody is going to look at it.
        silence.Cancel();
        answer.ContinueWith(static late => late.Exception, TaskScheduler.Default);
    }

    private async Task<byte[]> Ask(string url, IEnumerable<KeyValuePair<string, string>>? form, long most)
    {
        using var request = new HttpRequestMessage(form == null ? HttpMethod.Get : HttpMethod.Post, url);
        if (form != null) request.Content = new FormUrlEncodedContent(form);

        silence.CancelAfter(patience);
        using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, silence.Token);
        if (!response.IsSuccessStatusCode) throw new HttpRequestException($"{(int)response.StatusCode} {response.ReasonPhrase}");

        Volatile.Write(ref expected, response.Content.Headers.ContentLength ?? 0);
        using var body = await response.Content.ReadAsStreamAsync(silence.Token);
        using var result = new MemoryStream();
        var part = new byte[64 * 1024];
        while (await body.ReadAsync(part, silence.Token) is > 0 and var count)
        {
            if (result.Length + count > most) throw new InvalidDataException($"More than {most} bytes");
            result.Write(part, 0, count);
            Volatile.Write(ref received, result.Length);
            silence.CancelAfter(patience);
        }
        return result.ToArray();
    }
}
