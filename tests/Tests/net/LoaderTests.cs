using System.Net;
using System.Text;
using Client.framework.events;
using Client.net;
using Engine.device;
using Engine.frames;
using Tests.framework;

namespace Tests.net;

public sealed class LoaderTests : ClientTest
{
    private readonly HttpListener server = new();
    private readonly string host;
    private readonly List<string> log = [];

    public LoaderTests()
    {
        host = $"http://127.0.0.1:{Loopback.FreePort()}/";
        server.Prefixes.Add(host);
        server.Start();
        EngineLog.Received += Keep;
    }

    public override void Dispose()
    {
        EngineLog.Received -= Keep;
        server.Close();
        base.Dispose();
    }

    [Theory]
    [InlineData("page", false, "complete: GET ")]
    [InlineData("page", true, "complete: POST name=%E5%AE%89+%26&pwd=1")]
    [InlineData("nowhere", false, "error: 404 Not Found")]
    public async Task The_end_of_a_request_is_one_event_and_the_log_keeps_no_secret(string path, bool posts, string expected)
    {
        var answer = Answer();
        var form = posts ? new Dictionary<string, string> { ["name"] = "安 &", ["pwd"] = "1" } : null;
        var loader = new Loader($"{host}{path}?username=ann&auth=SECRET", form);
        var seen = new List<string>();
        loader.AddEventListener(Event.COMPLETE, _ => seen.Add("complete: " + loader.www!.text));
        loader.AddEventListener(Event.ERROR, _ => seen.Add("error: " + loader.www!.error));

        await answer;
        for (var i = 0; i < 2000 && seen.Count == 0; i++, Thread.Sleep(5)) Loop.Step();
        for (var i = 0; i < 3; i++) Loop.Step();
        Assert.Equal([expected], seen);
        Assert.Null(loader.www);
        lock (log)
        {
            Assert.Contains(log, line => line.Contains(host + path));
            Assert.DoesNotContain(log, line => line.Contains("SECRET") || line.Contains("ann"));
        }
    }

    [Fact]
    public async Task An_answer_that_grows_beyond_all_reason_is_an_error()
    {
        using var request = new Client.net.WebRequest(host + "page");
        using var body = (await server.GetContextAsync()).Response.OutputStream;
        try
        {
            for (var i = 0; i < 100 && !request.isDone; i++) await body.WriteAsync(new byte[100_000]);
        }
        catch (Exception e) when (e is HttpListenerException or IOException)
        {
            // The client has hung up.
        }
        Assert.True(SpinWait.SpinUntil(() => request.isDone, TimeSpan.FromMinutes(2)));
        Assert.StartsWith("More than", request.error);
    }

    [Fact]
    public async Task No_proxy_stands_between_the_game_and_its_own_harbour()
    {
        var answer = Answer();
        using var http = new HttpClient(new SocketsHttpHandler { Proxy = new NoProxyAtHome(new WebProxy("http://127.0.0.1:9")) });
        Assert.Equal("GET ", await http.GetStringAsync(host + "page"));
        await answer;
    }

    private void Keep(LogLine line)
    {
        lock (log) log.Add(line.Text);
    }

    /// <summary>Answers one request with its method and body; 404 unless it asks for "page".</summary>
    private async Task Answer()
    {
        var call = await server.GetContextAsync();
        using var body = new StreamReader(call.Request.InputStream);
        var text = $"{call.Request.HttpMethod} {await body.ReadToEndAsync()}";
        if (call.Request.Url!.AbsolutePath != "/page") call.Response.StatusCode = 404;
        call.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: false);
    }
}
