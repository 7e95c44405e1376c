using System.Text.Json;
using Client.boot;
using Client.boot.plat;
using Client.channels.overseas;
using Client.data;
using Client.framework.events;
using Client.state.events;
using Engine.device;
using Engine.scene;
using Engine.ui;

namespace Tests.channels;

public sealed class DriverTests : ChannelTest
{
    private PlatProxy Started(params string[] keys)
    {
        var driver = Driver(keys);
        Far.Take();
        return driver;
    }

    /// <summary>The first value of each call since the last look; "Role" for the role's data.</summary>
    private string Keys()
    {
        var keys = string.Join(' ', Far.Calls.Select(static call => call.Method == "SetRoleData" && call.Values.Length > 2 ? "Role" : call.Values.FirstOrDefault() ?? call.Method));
        Far.Take();
        return keys;
    }

    private Dictionary<string, string> Json(int call = 0) => JsonSerializer.Deserialize<Dictionary<string, string>>((string)Far.Calls[call].Values[1]!)!;

    private static PlayerEvent Rose(int from) => new(PlayerEvent.LEVEL_CHANGE) { lastLv = VariableData.NewbieLevel() + from, currLv = VariableData.NewbieLevel() + from + 1 };

    [Fact]
    public void Each_channel_hears_of_the_moments_that_it_cares_for() => Assert.All(new (string Keys, string Heard)[]
    {
        ("谷歌,facebook", "||||"),
        ("易接", "createrole|Role enterGame gamestart postRoleLoginData|levelup tutorialcompletes|levelup|"),
        ("易接,怪猫", "createrole|Role Role enterGame gamestart postRoleLoginData|levelup tutorialcompletes|levelup|"),
        ("怪猫", "createrole|Role|tutorialcompletes||"),
        ("qihoo ", "createRole|Role enterServer|levelUp|levelUp|exitServer"),
        ("亦度", "2|3|4|4|"),
        ("aligames ", "Role|Role|Role|Role|"),
        ("应用宝,阅文,华为,oppo ,vivo,anzhi ,小米", "|Role Role Role Role Role Role|||"),
    }, row =>
    {
        var driver = Started(row.Keys.Split(','));
        (Proxies.player.vo.firstLogin, Proxies.player.vo.roleLevel) = (false, 60);
        Action[] life = [driver.CreateRole, driver.Init, () => driver.LevelChanged(Rose(-1)), () => driver.LevelChanged(Rose(0)), () => driver.LogOut(new Event(""))];
        Assert.Equal(row.Heard, string.Join('|', life.Select(moment =>
        {
            moment();
            return Keys();
        })));
    });

    [Fact]
    public void A_role_is_reported_from_the_snapshot_and_after_the_log_out_with_the_defaults()
    {
        var (driver, vo) = (Started("易接"), Proxies.player.vo);
        driver.Init();
        Assert.Equal((Game.RoleId, vo.name, $"{vo.roleLevel}", $"{vo.cTime}"), (Json(1)["roleId"], Json(1)["roleName"], Json(1)["roleLevel"], Json(1)["roleLevelMTime"]));

        driver.LogOut(new Event(""));
        Far.Take();
        (Proxies.conf.rolename, Proxies.conf.serverid, Proxies.conf.servername) = ("", "0", "");
        driver.CreateRole();
        Assert.Equal("无角色名 1 1 无区服名 无帮派", string.Join(' ', ((string[])["roleName", "roleLevel", "zoneId", "zoneName", "partyName"]).Select(name => Json()[name])));
    }

    [Fact]
    public void Yyb_takes_over_the_social_sign_ins()
    {
        var driver = Started("QQ登录", "微信登录", "应用宝");
        driver.SignIn(static _ => { }, "QQ登录");
        driver.SignIn(static _ => { }, "微信登录");
        Assert.All(Far.Calls, static call => Assert.EndsWith("YybHelpers", call.ClassName));
        Assert.Equal("SignIn(1) SignIn(2)", Far.Take());
        Assert.False(driver.CanSignIn("微信登录"));   // its app isn't there
    }

    [Theory]
    [InlineData("易接", "SignOut()", false)]
    [InlineData("小米", "SignOut()", true)]
    [InlineData("welkorkey登录", "", true)]
    public void A_sign_out_leads_to_the_sign_in_once_the_channel_allows_it(string key, string calls, bool atOnce)
    {
        Started(key).SignOut(key);
        Assert.Equal((calls, atOnce), (Far.Take(), Proxies.scene.currScene == SceneName.Signin));
        Answers("YiJie", "OnYjSignOut", Refused);
        Assert.Equal(SceneName.Signin, Proxies.scene.currScene);
    }

    [Fact]
    public void The_first_channel_that_asks_decides_on_the_exit()
    {
        Started("baidu", "亦度", "lenovo").ExitGame();
        Assert.EndsWith("YiduHelpers", Far.Calls.Single().ClassName);
        Answers("Yidu", "OnYiduExit", Refused);
        Assert.False(Device.Current.HasQuit);
        Proxies.bridge.Answer("Yidu", "OnYiduExit", Fine);
        Engine.frames.Loop.Step();
        Assert.Equal((true, "Exit 5"), (Device.Current.HasQuit, Keys()));
    }

    [Fact]
    public void The_overseas_record_hands_events_on_and_keeps_names_out_of_the_log()
    {
        Device.Current.Platform = PlatformKind.Android;
        var driver = new PlatProxy(isWelkorHaiwai: true);
        Far.Take();
        var log = Logged(() =>
        {
            driver.OnLogin("sesame");
            driver.UseTongbao(30, "messages.down.ExBuy");
            driver.CreateRole();
            driver.Init();
            driver.LogOut(null);
        });
        Assert.Equal(("sesame", "用于:购买货物", "0", "30"), (Json()["userId"], Json(1)["item"], Json(1)["itemNumber"], Json(1)["virtualCurrencyAmount"]));
        Assert.Equal("onProfileSignIn onPurchase newRole register setCurrentServerId loginRole onProfileSignOff", Keys());
        Assert.Contains("welkor海外:SetData onProfileSignIn:", log);
        Assert.DoesNotMatch("sesame|" + Game.RoleId, log);
    }

    [Fact]
    public void Downloads_are_from_the_web_only()
    {
        var label = new SceneObject("label").Add(new Text());
        var helpers = new SceneObject("Dl").Add(new DlHelpers(label));
        helpers.Download("file:///etc/passwd");
        helpers.Download("https://example.com/a");
        Answers("Dl", "OnDlDownload", Fine);
        Assert.Equal("objectName(Dl) Start() Download(https://example.com/a)", Far.Take());
        Assert.EndsWith("\n" + Fine, label.Value);
    }
}
