using Harbour;
using Harbour.boot;
using Harbour.net;
using Protocol;

namespace Tests.harbour;

/// <summary>What the harbour answers to the sign-in screens when something is not as it should be.</summary>
public sealed class SignInTests : IAsyncLifetime
{
    private readonly ManualTime clock = new();
    private HarbourHost harbour;
    private TestPlayer ann;

    public async ValueTask InitializeAsync()
    {
        harbour = await HarbourHost.Start(TestPlayer.Harbour with { Clock = clock });
        ann = new TestPlayer(Address, clock);
    }

    public async ValueTask DisposeAsync()
    {
        ann.Dispose();
        await harbour.DisposeAsync();
    }

    private string Address => $"http://{harbour.Host}:{harbour.Port}";

    [Fact]
    public async Task Accounts()
    {
        Assert.Equal(3, await ann.Register("annabonny", "secret", auth: "0123"));
        Assert.Equal(1, await ann.Register("ann", "secret"));
        Assert.Equal(1, await ann.Register("annabonny", "1234"));
        Assert.Equal(0, await ann.Register("annabonny", " secret "));
        Assert.Equal(4, await ann.Register("AnnaBonny ", "other"));
        Assert.Equal(1, await ann.SignIn("annabonny", "secret"));
        Assert.Equal(1, await ann.SignIn("marybonny", "secret"));

        var uid = ann.Username;
        Assert.Equal(0, await ann.SignIn("annabonny", " secret "));
        Assert.Equal(uid, ann.Username);
    }

    [Theory]
    [InlineData("", "1", "1", Status.NameEmpty)]
    [InlineData("一二三四五六七八九十甲", "1", "1", Status.NameTooLong)]
    [InlineData("安妮;--", "1", "1", Status.NameHasSigns)]
    [InlineData("安妮 ", "1", "1", Status.NameHasSigns)]
    [InlineData("大混·蛋", "1", "1", Status.NameHasBadWord)]
    [InlineData("安妮", "3", "1", Status.CampMissing)]
    [InlineData("安妮", "1", "x", Status.BadRequest)]
    [InlineData("MARY", "1", "1", Status.NameTaken)]
    [InlineData("Ｍａｒｙ", "1", "1", Status.NameTaken)]
    [InlineData("\u3164", "1", "1", Status.NameHasSigns)]
    [InlineData("混\u3164蛋", "1", "1", Status.NameHasSigns)]
    [InlineData("约翰·霍金斯2世", "1", "1", Status.OK)]
    public async Task Captains(string name, string camp, string sex, int status)
    {
        var realms = await ann.Realms();
        using var mary = new TestPlayer(Address, clock);
        await mary.BecomeGuest("1");
        Assert.Equal(Status.OK, await mary.Create(realms[0], "Mary"));
        Assert.Equal(Status.HasRole, await mary.Create(realms[0], "Anne"));

        await ann.BecomeGuest("1");
        Assert.Equal(status, await ann.Create(realms[0], name, camp, sex));
        if (status == Status.NameTaken) Assert.Equal(Status.OK, await ann.Create(realms[1], name, camp, sex));
    }

    [Fact]
    public void Every_name_that_the_dice_offer_is_taken()
    {
        var parts = TestTables.Real.role_names.ToDictionary(row => row.name, row => row.value);
        var names = new[] { "male", "female" }.SelectMany(sex => parts[sex + "1st"].SelectMany(first => parts[sex + "2nds"].Select(second => first + second)));
        Assert.DoesNotContain(names, name => RoleName.Check(name, TestTables.BadWords) != Status.OK);
    }

    [Fact]
    public async Task Requests_that_no_client_of_ours_signed_just_now()
    {
        var realm = (await ann.Realms())[0];
        Assert.Equal(Status.AccountEmpty, TestPlayer.Status(await ann.LogIn(realm)));
        ann.Username = "somebody";
        Assert.Equal(Status.AccountUnknown, TestPlayer.Status(await ann.LogIn(realm)));

        using var stranger = new TestPlayer(Address, clock, key: "another key");
        Assert.Equal(Status.BadRequest, await stranger.BecomeGuest("1"));
        using var late = new TestPlayer(Address, new ManualTime());
        clock.Advance(TimeSpan.FromHours(1));
        Assert.Equal(Status.BadRequest, await late.BecomeGuest("1"));
    }

    [Fact]
    public async Task New_captains_are_led_to_the_camp_that_needs_them()
    {
        var realm = (await ann.Realms())[0];
        await ann.BecomeGuest("1");
        await ann.Create(realm, "Anne", camp: "1");
        using var mary = new TestPlayer(Address, clock);
        await mary.BecomeGuest("1");
        Assert.Equal(2, (await mary.LogIn(realm)).GetProperty("campid").GetInt32());
    }

    [Fact]
    public async Task Closed_for_maintenance()
    {
        harbour.Get<ServerList>().Maintenance = new Maintenance("停航", "船坞检修");
        using var http = new HttpClient();
        var page = await http.GetStringAsync(Address + "/index.php/Vorns/lists/plat/cht");
        var document = System.Text.Json.JsonDocument.Parse(page).RootElement;
        Assert.Equal((1, "停航", "船坞检修"), (TestPlayer.Status(document), document.GetProperty("text").GetString(), document.GetProperty("content").GetString()));
    }

    [Theory]
    [InlineData(Faults.Kind.Refused, "503")]
    [InlineData(Faults.Kind.ClosedSocket, "broken")]
    [InlineData(Faults.Kind.NoAnswer, "silent")]
    [InlineData(Faults.Kind.Html, "<html")]
    [InlineData(Faults.Kind.HalfAnswer, "{\"stat")]
    [InlineData(Faults.Kind.Slow, "{\"status\":14,\"ts\":0}")]
    public async Task Faults_on_the_web(Faults.Kind fault, string seen)
    {
        const string path = "/server_http/checkAccount";
        harbour.Get<Faults>().Next(path, fault, status: 503);
        using var http = new HttpClient();
        using var patience = new CancellationTokenSource();
        var first = See(http, path, patience.Token);
        while (harbour.Get<Faults>().Awaits(path) && !first.IsCompleted) await Task.Delay(10);
        if (fault == Faults.Kind.NoAnswer) patience.CancelAfter(TimeSpan.FromSeconds(.3));   // its patience begins when the request has arrived
        Assert.StartsWith(seen, await first);
        Assert.Equal("{\"status\":14,\"ts\":0}", await See(http, path));    // only once
    }

    private async Task<string> See(HttpClient http, string path, CancellationToken patience = default)
    {
        try
        {
            var answer = await http.GetAsync($"{Address}{path}?username=ann", patience);
            return answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync() : $"{(int)answer.StatusCode}";
        }
        catch (HttpRequestException) { return "broken"; }
        catch (TaskCanceledException) { return "silent"; }
    }
}
