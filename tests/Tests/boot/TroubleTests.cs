using System.Net;
using System.Net.Sockets;
using System.Text;
using Client.boot;
using Client.framework.text;
using Engine.device;
using Engine.scene;

namespace Tests.boot;

/// <summary>A start with odd answers of the operator, or with damaged files.</summary>
public sealed class TroubleTests : StartTest
{
    [Theory]
    [InlineData("""{ "status": 1, "text": "维护", "content": "明天见" }""", "明天见")]
    [InlineData("""{ "status": 1, "content": "明天见", "text": null, "version": null, "datas": null }""", "明天见")]
    [InlineData("""{ "status": 0, "version": null, "datas": [null] }""", "无法连接服务器")]
    [InlineData("""{ "status": 0, "version": "1.0.0", "datas": null }""", null)]
    public void A_list_of_servers_with_gaps_never_hangs_the_start(string document, string? read)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Answer(listener, document);
        Settings.Current.UseOne($"http://{listener.LocalEndpoint}");
        Main.Start();
        if (read is null) Until("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin);
        else UntilRead(C.c(read));
    }

    [Theory]
    [InlineData("", "lang/cht.assetbundle", null)]
    [InlineData("", "ab/datacht*", "缺失或已損壞")]
    [InlineData("en", "ab/dataen*", "missing or damaged")]
    [InlineData("", "harbour/datacht", "缺失或已損壞")]
    [InlineData("en", "harbour/dataen", "missing or damaged")]
    public void A_damaged_file_is_done_without_or_named_in_the_player_s_language(string language, string damaged, string? read)
    {
        Settings.Current.Language = language;
        var (whole, copy) = (Device.Current.AssetFolder, Path.Combine(Device.Current.DataFolder, "assets"));
        foreach (var file in Directory.EnumerateFiles(whole, "*", SearchOption.AllDirectories))
        {
            var twin = Path.Combine(copy, Path.GetRelativePath(whole, file));
            Directory.CreateDirectory(Path.GetDirectoryName(twin)!);
            File.CreateSymbolicLink(twin, file);
        }
        foreach (var file in Directory.GetFiles(copy, damaged))
        {
            File.Delete(file);
            File.WriteAllText(file, "no archive");
        }
        Device.Current.AssetFolder = copy;
        using var harbour = new Dravenholt.OwnHarbour(Path.Combine(Device.Current.DataFolder, "harbour"), Settings.Current, new Dravenholt.DeveloperSettings());
        Main.Start();
        if (read is null) Until("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin);
        else Until("the player is told", () => Shown.Any(text => text.Contains(read)));
    }

    private static async Task Answer(TcpListener listener, string document)
    {
        while (true)
        {
            using var caller = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
            var stream = caller.GetStream();
            _ = await stream.ReadAsync(new byte[1 << 16]).ConfigureAwait(false);
            var body = Encoding.UTF8.GetBytes(document);
            stream.Write([.. Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: {body.Length}\r\n\r\n"), .. body]);
        }
    }
}
