using Client.boot;
using Client.boot.plat;
using Engine.device;
using Harbour.ready;
using Tests.voyage;

namespace Tests.channels;

/// <summary>A trader in the game, with a recorder behind the bridge and an ear on the log.</summary>
public abstract class ChannelTest : VoyageTest
{
    protected const string Fine = """{"status":0,"message":"M"}""", Refused = """{"status":2}""";

    private readonly List<string> lines = [];

    protected Voyage Game { get; }
    protected Recorder Far { get; } = new();

    protected ChannelTest()
    {
        Game = Voyage.As(Ready.Trader);
        Proxies.bridge.Behind = Far;
    }

    /// <summary>The driver of an edition with these keys.</summary>
    protected static PlatProxy Driver(params string[] keys)
    {
        Proxies.conf.plat = Proxies.conf.plat with { plugins = keys, payPlugins = keys };
        return new PlatProxy();
    }

    /// <summary>The log's lines while that is done.</summary>
    protected string Logged(Action work)
    {
        lines.Clear();
        EngineLog.Received += Keep;
        try { work(); }
        finally { EngineLog.Received -= Keep; }
        return string.Join('|', lines);
    }

    protected void Answers(string name, string method, string text)
    {
        Proxies.bridge.Answer(name, method, text);
        Game.Plays(1 / 30.0);
    }

    private void Keep(LogLine line) => lines.Add(line.Text);
}
