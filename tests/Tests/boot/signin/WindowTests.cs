using Client.boot;
using Client.boot.create;
using Client.boot.signin;
using Client.framework;
using Client.framework.events;
using Client.framework.gui;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.signin;
using Tests.framework;

namespace Tests.boot.signin;

/// <summary>The windows around the sign-in, without anybody who answers.</summary>
public sealed class WindowTests : ClientTest
{
    private sealed class Stage : SigninStage
    {
        public static void Open(int servers)
        {
            Servers(servers);
            Account("isabel_vane");
            Open();
        }
    }

    private static SceneObject Find(string path) => Core.uiCanvas.gameObject.Find(path) ?? throw new ArgumentException(path);

    private void OpenList(int servers)
    {
        new Stage().Prepare(Time);
        Stage.Open(servers);
        Play(.2);
        Tap(Scenes.Find("Canvas/Signin/serverBtn")!);
    }

    private static string[] Listed => [.. Find("serverList/txtGroup").Children.Where(static it => it.Active).Select(static it => it.Find("nameTxt")!.Get<Text>()!.Value)];

    [Fact]
    public void Servers_fill_pages_of_fifteen_from_the_newest_to_the_oldest()
    {
        OpenList(31);
        var pages = new List<int> { Listed.Length };
        Assert.Contains("31", Listed[0]);
        for (var i = 0; i < 3; i++)
        {
            Tap(Find("serverList/page/nextBtn"));
            pages.Add(Listed.Length);
        }
        Assert.Equal([15, 15, 1, 1], pages);
        Assert.EndsWith(" 1區", Assert.Single(Listed));

        Tap(Find("serverList/btnGroup").Children[0]);
        Assert.Equal("1", Proxies.conf.versionData.datas[^1].serverid);
        Assert.EndsWith(" 1區", Scenes.Find("Canvas/Signin/serverTxt")!.Get<Text>()!.Value);
        Assert.Empty(Panel.GetLivePanels());
    }

    [Fact]
    public void Servers_show_where_captains_are_and_who_doesn_t_answer()
    {
        OpenList(3);
        Proxies.servers.List()![1].running = false;
        Proxies.servers.DispatchEvent(Event.COMPLETE);
        Assert.Equal([true, false, false], Find("serverList/iconGroup").Children.Select(static it => it.Active));
        Assert.Equal([Look.Plain, Look.Grey, Look.Plain], Find("serverList/btnGroup").Children.Select(static it => it.Get<Image>()!.Look));
    }

    [Fact]
    public void The_agreement_closes_for_those_who_agree()
    {
        new Stage().Prepare(Time);
        Stage.Open(1);
        Play(.2);
        Tap(Scenes.Find("Canvas/Signin/protocolBtn")!);
        var toggle = Find("protocol/toggle");
        Tap(toggle);
        Tap(Find("protocol/btn"));
        TapAt(new(20, 20));
        Assert.Single(Panel.GetLivePanels());
        Tap(toggle);
        Tap(Find("protocol/btn"));
        Assert.Empty(Panel.GetLivePanels());
    }

    [Theory]
    [InlineData(1, "ani1", "ship2")]
    [InlineData(2, "ani2", "ship1")]
    [InlineData(0, "ani2", "ship1")]
    public void A_new_captain_is_led_to_the_camp_that_the_server_proposes(int proposed, string alive, string still)
    {
        new Stage().Prepare(Time);
        var view = RoleCreate.Show(new RegDown { campid = proposed });
        Play(1);
        Assert.Equal([alive, still], new[] { "ani1", "ani2", "ship1", "ship2" }.Where(name => view.Find(name).Active));
        var name = view.GetChild<TextField>("nameTxt").Value;
        Tap(view.Find("sexBtn1"));
        Tap(view.Find("sexBtn2"));
        Assert.Equal(name, view.GetChild<TextField>("nameTxt").Value);
        Tap(view.Find("rollBtn"));
        Play(1);
        Assert.NotEqual(name, view.GetChild<TextField>("nameTxt").Value);
    }
}
