using System.Text.Json;
using System.Text.Json.Serialization;

namespace Client.boot.version;

/// <summary>What the operator says to every client that starts: whether the game is open, which version is current, which servers there are.</summary>
public sealed class VersionData
{
    /// <summary>0: open.</summary>
    public int status { get; set; }

    // The notice while it isn't.
    public string text { get; set; } = "";
    public string content { get; set; } = "";

    /// <summary>The current version of the client.</summary>
    public string version { get; set; } = "";

    /// <summary>The servers that players choose from, the newest first.</summary>
    public List<ServerItem> datas { get; set; } = [];

    /// <summary>Those that only testers see.</summary>
    public List<ServerItem> test { get; set; } = [];

    /// <exception cref="JsonException">The text is no such document.</exception>
    public static VersionData Read(string json)
    {
        var document = JsonSerializer.Deserialize(json, VersionReader.Default.VersionData) ?? throw new JsonException("The document is empty.");
        // The operator's program writes null for what it doesn't have.
        document.text ??= "";
        document.content ??= "";
        document.version ??= "";
        document.datas = [.. (document.datas ?? []).OfType<ServerItem>()];
        for (var i = 0; i < document.datas.Count; i++) document.datas[i].idx = i;
        document.datas.RemoveAll(static server => !server.CanBeReached);
        document.test = document.datas.FindAll(static server => server.test == 1);
        document.datas.RemoveAll(static server => server.test == 1);
        document.datas.Reverse();
        if (document.datas.Count == 0) document.datas = [.. document.test];
        return document;
    }
}

/// <summary>One game server.</summary>
public sealed class ServerItem
{
    /// <summary>Host and port of its game connection and of its web services.</summary>
    public string http { get; set; } = "";
    public int port { get; set; }

    public string plat { get; set; } = "";
    public string serverid { get; set; } = "";
    public string servername { get; set; } = "";

    /// <summary>1: marked as new.</summary>
    public int flag { get; set; }

    /// <summary>1: for testers.</summary>
    public int test { get; set; }

    /// <summary>A slip in the operator's list must not stop whoever taps it.</summary>
    public bool CanBeReached => Uri.CheckHostName(http) != UriHostNameType.Unknown && port is > 0 and <= ushort.MaxValue;

    /// <summary>Its place in the operator's list.</summary>
    public int idx { get; set; }
}

[JsonSourceGenerationOptions(NumberHandling = JsonNumberHandling.AllowReadingFromString)]
[JsonSerializable(typeof(VersionData))]
internal sealed partial class VersionReader : JsonSerializerContext;
