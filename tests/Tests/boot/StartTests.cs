using Client.boot;
using Client.boot.loading;
using Client.boot.version;
using Client.framework.gui;
using Client.framework.text;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Harbour.boot;
using Harbour.net;
using Tests.engine;

namespace Tests.boot;

/// <summary>From the first frame to the sign-in.</summary>
public sealed class StartTests : StartTest
{
    private const string List = "/index.php/Vorns/lists/plat/cht";

    [Fact]
    public void Only_a_start_that_lasts_shows_a_ship_and_its_story()
    {
        Harbour.Get<ServerList>().Maintenance = new Maintenance("维护", "明天见");
        Main.Start();
        Frame();
        var fade = MainLoading.instance!.Object.Get<FadeGroup>()!;
        Assert.Equal(0, fade.Opacity);
        Play(1.2f);
        Assert.Equal(1, fade.Opacity);
        Assert.Contains("1.0.0(52)", Shown);
        Assert.Contains(Shown, static text => text.Contains('。'));
    }

    [Fact]
    public void The_sign_in_reads_no_pages_full_of_other_pictures()
    {
        Main.Start();
        UntilSignIn();
        Play(1);
        var painter = new NoPainter();
        Painting.Draw(painter);
        var bytes = painter.Sheets.Sum(static sheet => sheet.Width * sheet.Height * 4L);
        Assert.True(bytes < 45_000_000, $"{bytes / 1e6:0} MB. What the sign-in shows belongs into assets/art/start.txt. It reads {string.Join(", ", painter.Sheets.Select(static sheet => $"{sheet.Name} {sheet.Width}x{sheet.Height}"))}");
    }

    [Fact]
    public void The_start_ends_at_the_sign_in()
    {
        Main.Start();
        UntilSignIn();
        Assert.Equal(["3", "2", "1"], Proxies.conf.versionData.datas.Select(static server => server.serverid));
    }

    [Theory]
    [InlineData(Faults.Kind.Html)]
    [InlineData(Faults.Kind.HalfAnswer)]
    [InlineData(Faults.Kind.ClosedSocket)]
    [InlineData(Faults.Kind.Refused)]
    public void Whoever_can_t_reach_the_operator_may_try_again(Faults.Kind fault)
    {
        Harbour.Get<Faults>().Next(List, fault, 502);
        Main.Start();
        UntilRead(C.c("无法连接服务器"));
        Press("Alert", "okBtn");
        UntilSignIn();
    }

    [Fact]
    public void A_harbour_that_can_t_open_says_why()
    {
        var folder = Path.Combine(Device.Current.DataFolder, "harbour");
        File.WriteAllText(folder, "a file, where the folder of the saves should be");
        Settings.Current = new Settings();
        using var harbour = new Dravenholt.OwnHarbour(folder, Settings.Current, new Dravenholt.DeveloperSettings());
        Main.Start();
        Until("the reason is there", () => Shown.Any(static text => text.Contains("already exists")));
        Press("AlertConfirm", "okBtn");
        Assert.True(Device.Current.HasQuit);
    }

    [Theory]
    [InlineData(Ailment.Kind.DiskFull, "磁盘已满，无法保存进度。请腾出一些空间。")]
    [InlineData(Ailment.Kind.NotWritable, "/saves")]
    public void A_harbour_that_can_t_save_says_why(Ailment.Kind what, string said)
    {
        Settings.Current.UseOwnHarbour(Settings.Current.WebHost, () => new Ailment(what, IsClosed: false, "/saves"));
        Harbour.Get<Faults>().Next(List, Faults.Kind.Refused, 500);
        Main.Start();
        Until("the reason is there", () => Shown.Any(text => text.Contains(C.c(said))));
        Press("Alert", "okBtn");
        UntilSignIn();
    }

    [Fact]
    public void While_the_servers_are_closed_only_testers_come_in()
    {
        Harbour.Get<ServerList>().Maintenance = new Maintenance("维护", "明天见");
        Settings.Current.TesterCode = "ahoy";
        Main.Start();
        UntilRead("明天见");
        var input = Panel.GetPanel("AlertConfirmBig")!.GetChild<TextField>("inputEnter");
        for (var tap = 1; tap <= 5; tap++)
        {
            Assert.False(input.Object.Active);
            Press("AlertConfirmBig", "btnEnter");
        }
        Assert.True(input.Object.Active);
        input.Value = "ahoy";
        Press("AlertConfirmBig", "btnEnter");
        UntilSignIn();
    }

    [Fact]
    public void Without_a_tester_code_nobody_passes_the_notice()
    {
        Harbour.Get<ServerList>().Maintenance = new Maintenance("维护", "明天见");
        Main.Start();
        UntilRead("明天见");
        for (var tap = 1; tap <= 7; tap++) Press("AlertConfirmBig", "btnEnter");
        Play(1);
        Assert.Contains("明天见", Shown);
        Press("AlertConfirmBig", "btn");
        Assert.True(Device.Current.HasQuit);
    }

    [Theory]
    [InlineData("1.0.0", false)]
    [InlineData("0.9.9", false)]
    [InlineData("1.0.0.7", false)]
    [InlineData("1.0.1", true)]
    [InlineData("1.1", true)]
    [InlineData("2", true)]
    public void Only_an_older_client_must_update(string current, bool mustUpdate) =>
        Assert.Equal(mustUpdate, RvVersion.Parse(Config.version).version < RvVersion.Parse(current).version);

    [Theory]
    [InlineData("A0 B1 C0", "C2 A0", "B1")]
    [InlineData("A0 X0 C0", "C2 A0", "")]       // X has no address
    [InlineData("B1 D1", "B0 D1", "B0 D1")]
    [InlineData("", "", "")]
    public void Servers_are_listed_from_the_newest_on_and_those_for_testers_apart(string document, string players, string testers)
    {
        var servers = document.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static it => $$"""{ "serverid": "{{it[0]}}", "test": {{it[1]}}, "http": "{{(it[0] == 'X' ? "" : "sea.example")}}", "port": 80 }""");
        var data = VersionData.Read($$"""{ "version": "1.0.0", "datas": [{{string.Join(',', servers)}}] }""");
        static string Written(IEnumerable<ServerItem> list) => string.Join(' ', list.Select(static server => server.serverid + server.idx));
        Assert.Equal((players, testers), (Written(data.datas), Written(data.test)));
    }

    private void UntilSignIn() => Until("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin);

    private void Press(string panel, string button)
    {
        Panel.GetPanel(panel)!.GetChild<Button>(button).Clicked!();
        Frame();
    }
}
