using System.Net.Http.Json;
using System.Text.Json;
using Harbour;
using Protocol;

namespace Tests.harbour;

/// <summary>
/// A player at the sign-in screen: asks the web services as the client does, and keeps what it is told.
/// Knows nothing of the harbour but its address, so it plays against one in another process as well.
/// </summary>
public sealed class TestPlayer(string address, TimeProvider clock, string key = TestPlayer.Key, string salt = TestPlayer.Salt) : IDisposable
{
    public const string Key = "a key of twenty signs";
    public const string Salt = "saltier";

    /// <summary>A harbour that this player can talk to.</summary>
    public static HarbourSettings Harbour => new()
    {
        SigningKey = Key, PasswordSalt = Salt, PasswordRounds = 10, Tables = TestTables.Real, BadWords = ["混蛋"],
    };

    private readonly HttpClient http = new();

    public string Username { get; set; } = "";
    public string RoleId { get; private set; } = "";

    /// <summary>The realms of the server list, as the client finds them.</summary>
    public async Task<List<JsonElement>> Realms() => [.. (await Get($"{address}/index.php/Vorns/lists/plat/cht")).GetProperty("datas").EnumerateArray()];

    public Task<int> Register(string name, string password, string? auth = null) => Account("register", name, password, auth);

    public Task<int> SignIn(string name, string password) => Account("testerlogin", name, password, null);

    public async Task<int> BecomeGuest(string serverid)
    {
        var answer = await Get(Signed($"{address}//get_account?serverid={serverid}", serverid));
        if (Status(answer) == 0) Username = answer.GetProperty("username").GetString()!;
        return Status(answer);
    }

    /// <summary>Status and time of the last play.</summary>
    public async Task<(int Status, long Time)> Probe(JsonElement realm)
    {
        var answer = await Get($"{Host(realm)}/server_http/checkAccount?username={Username}");
        return (Status(answer), answer.GetProperty("ts").GetInt64());
    }

    public async Task<JsonElement> LogIn(JsonElement realm) => KeepRole(await Get(Signed(
        $"{Host(realm)}/login?plat=Dravenholt&username={Username}&serverid={Id(realm)}&is_guest=0&channel=welkor&imei=&=&ads_info=&device=", Username)));

    public async Task<int> Create(JsonElement realm, string name, string camp = "1", string sex = "2") => Status(KeepRole(await Get(Signed(
        $"{Host(realm)}/create?plat=Dravenholt&username={Username}&serverid={Id(realm)}&rolename={Uri.EscapeDataString(name).Replace("%20", "+")}&campid={camp}&sex={sex}", Username))));

    public Task<TestSocket> Connect(JsonElement realm) => TestSocket.Connect(Host(realm).Replace("http:", "ws:"), RoleId);

    public void Dispose() => http.Dispose();

    public static int Status(JsonElement answer) => answer.GetProperty("status").GetInt32();

    private async Task<int> Account(string service, string name, string password, string? auth)
    {
        var form = new FormUrlEncodedContent(new Dictionary<string, string>
        {
            ["name"] = name, ["pwd"] = password, ["auth"] = auth ?? Md5(password + salt),
        });
        var answer = await (await http.PostAsync($"{address}/api/mobile/{service}", form)).Content.ReadFromJsonAsync<JsonElement>();
        if (Status(answer) == 0) Username = answer.GetProperty("uid").GetString()!;
        return Status(answer);
    }

    private JsonElement KeepRole(JsonElement answer)
    {
        if (answer.TryGetProperty("roleid", out var id)) RoleId = id.GetString()!;
        return answer;
    }

    private Task<JsonElement> Get(string url) => http.GetFromJsonAsync<JsonElement>(url);

    private string Signed(string url, string ma)
    {
        var time = clock.GetUtcNow().ToUnixTimeSeconds();
        return $"{url}&time={time}&auth={BinaryCodec.Auth(time, key, ma)}";
    }

    private static string Md5(string text) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(System.Text.Encoding.UTF8.GetBytes(text.Trim())));

    private static string Host(JsonElement realm) => $"http://{realm.GetProperty("http").GetString()}:{realm.GetProperty("port").GetInt32()}";

    private static string Id(JsonElement realm) => realm.GetProperty("serverid").GetString()!;
}
