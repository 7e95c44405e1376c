using Client.boot;
using Client.channels;
using Engine.device;

namespace Tests.channels;

/// <summary>What each channel is sent, and which of its answers call back.</summary>
public sealed class RowTests : ChannelTest
{
    private const string Usual = "in0+ out", Social = "in0 in2", Broker = "in0+ in2+ out", Shell = "in0- in2- out";

    // Key, adapter, word of its answers, class ("": it calls nothing), and the callbacks of a good sign-in, a refused one and a sign-out.
    // "+": with account info; "-": without an id.
    private static readonly (string Key, string Name, string Word, string Class, string Callbacks)[] Rows =
    [
        ("谷歌", "Google", "Google", "Google", Social), ("facebook", "Facebook", "Facebook", "Facebook", Social),
        ("QQ登录", "QQ", "QQ", "QQ", Social), ("微信登录", "WeiXin", "WX", "WX", Social), ("应用宝", "Yyb", "Yyb", "Yyb", "in0+ in2+"),
        ("welkorkey登录", "WelkorKey", "Thask", "Thask", Social), ("易接", "YiJie", "Yj", "Yj", Broker), ("亦度", "Yidu", "Yidu", "Yidu", Broker),
        ("qihoo ", "Qihoo", "Qihoo", "Qihoo", Usual), ("samsung", "Samsung", "Samsung", "Samsung", Usual), ("vivo", "Vivo", "Vivo", "Vivo", Usual),
        ("小米", "Xiaomi", "Xiaomi", "Xiaomi", Usual), ("阅文", "YueWen", "Yuewen", "Yuewen", Usual), ("aligames ", "Aligames", "Aligames", "Aligames", Usual),
        ("anzhi ", "Anzhi", "Anzhi", "Anzhi", Usual), ("baidu", "Baidu", "Baidu", "Baidu", Usual), ("gionee", "Gionee", "Gionee", "Gionee", Usual),
        ("怪猫", "Guaimao", "Guaimao", "Guaimao", Usual), ("海马玩", "Haima", "Haima", "Haima", Usual), ("华为", "Huawei", "Hw", "Huawei", Usual),
        ("lenovo", "Lenovo", "Lenovo", "Lenovo", Usual), ("Meizu", "Meizu", "Meizu", "Meizu", Usual), ("nubia", "Nubia", "Nubia", "Nubia", Usual),
        ("oppo ", "Oppo", "Oppo", "Oppo", Usual), ("苹果", "Apple", "Apple", "", "in0- in2-"), ("ios乐游", "Leyou", "Leyou", "", Shell),
        ("ios乐蜀", "Leshu", "Leshu", "", Shell), ("ios抢玩", "Qiangwan", "Qiangwan", "", Shell), ("ios_haiwan", "Haiwan", "Higame", "", Shell),
        ("ios_未来互动", "Weilaihudong", "Weilai", "", Shell),
    ];

    private readonly List<string> heard = [];

    private Adapter Make(string name) => Adapter.Init(Channels.All.Single(row => row.Name == name),
        it => heard.Add($"in{it.status}{(it.openid == "" ? "-" : "")}{(it.accountInfo != "" ? "+" : "")}"), () => heard.Add("out"));

    [Fact]
    public void Each_key_makes_its_adapter_which_calls_its_class_and_calls_back() => Assert.All(Rows, row =>
    {
        Far.Calls.Clear();
        heard.Clear();
        Far.Results["IsAppInstalled"] = true;
        var driver = Driver(row.Key);
        Assert.Equal([row.Name], Channels.All.Select(static it => it.Name).Where(name => driver.Adapter(name) is not null));
        driver.SignIn(static _ => { }, row.Key);
        Assert.Equal(row.Class == "" ? [] : [$"com.quorvane.signin2.{row.Class}Helpers"], Far.Calls.Select(static call => call.ClassName).Distinct());
        var hasButton = row.Class != "" && row.Key != "应用宝";
        Assert.Equal((hasButton, hasButton), (driver.CanSignIn(row.Key), Far.Take().Contains("SignIn()")));

        Make(row.Name);
        foreach (var (step, text) in new[] { ("SignIn", Fine), ("SignIn", Refused), ("SignOut", Refused) }) Answers(row.Name, $"On{row.Word}{step}", text);
        Assert.Equal(row.Callbacks, string.Join(' ', heard));
    });

    [Fact]
    public void Starts_are_logged_as_each_has_it() => Assert.All(new (string Name, string Lines, string Calls)[]
    {
        ("Samsung", "SamsungHelpers Awake|channelId: ChannelId|Samsung:channelId: ChannelId", "Start() GetChannelId()"),
        ("Meizu", "MeizuHelpers Awake|Meizu:channelId: ChannelId", "Start() GetChannelId()"),
        ("Xiaomi", "xiaomi:channelId: ChannelId", "Start() GetChannelId()"),
        ("Huawei", "channelId: ChannelId|Huawei:channelId: ChannelId|Huawei:no Huawei", "Start() GetChannelId() IsAppInstalled()"),
        ("WelkorKey", "ThaskHelpers Awake|WelkorKey:no Welkorkey", "Start(welkor) IsAppInstalled()"),
        ("Alipay", "Alipay:no Alipay", "Start() IsAppInstalled()"),
        ("Haima", "", "Start()"),
    }, row => Assert.Equal((row.Lines, $"objectName({row.Name}) {row.Calls}"), (Logged(() => Make(row.Name)), Far.Take())));

    [Fact]
    public void Payments_and_exits_end_as_each_has_it_and_no_text_reaches_the_log() => Assert.All(new (string Name, string Method, string Text, string Lines, string Heard)[]
    {
        ("Oppo", "OnOppoPay", Fine, "Oppo:Pay status 0|Pay Success|orderNo: OrderNo|Oppo:orderNo: OrderNo", ""),
        ("YueWen", "OnYuewenPay", Fine, "YueWen:Pay status 0|orderNo: OrderNo", ""),
        ("YiJie", "OnYjPay", Refused, "YiJie:Pay status 2|orderNo: OrderNo", ""),
        ("Yidu", "OnYiduPay", Fine, "Yidu:Pay status 0|Yidu:orderNo: OrderNo", ""),
        ("WeiXin", "OnWXPay", Fine, "微信:Pay status 0", ""),
        ("WelkorKey", "OnThaskPay", Fine, "WelkorKey:Pay status 0|Welkorkey Pay Success", ""),
        ("Yyb", "OnYybPay", Fine, "Yyb:Pay status 0|Yyb Pay Success", "PurchaseData,,M"),
        ("Yyb", "OnYybPay", Refused, "Yyb:Pay status 2", ""),
        ("Apple", "OnApplePay", Fine, "Apple:Pay status 0|Apple Pay Success", ",,M"),
        ("Haiwan", "OnHigamePay", Fine, "haiwan:Pay status 0|Higame Pay Success|orderNo: |haiwan:orderNo: ", ""),
        ("Facebook", "OnFacebookShare", "<html>", "Facebook:Share status -1", ""),
        ("Baidu", "OnBaiduExit", Fine, "Baidu:Exit status 0|exit ok|Baidu:exit ok", "exit"),
        ("Baidu", "OnBaiduExit", "null", "Baidu:Exit status -1|exit cancel|Baidu:exit cancel", ""),
        ("Haima", "OnHaimaExit", Refused, "Haima:Exit status 2|Haima:exit cancel", ""),
        ("YiJie", "OnYjExit", Refused, "YiJie:Exit status 2", ""),
        ("Leshu", "OnLeshuExit", Refused, "Leshu:Exit status 2", "out"),
        ("Haiwan", "OnHigameExit", Refused, "haiwan:Exit status 2", ""),
    }, row =>
    {
        heard.Clear();
        var adapter = Make(row.Name);
        Assert.DoesNotContain("secret", Logged(() => adapter.Pay("secret", (data, signature, message) => heard.Add($"{data},{signature},{message}"))));
        adapter.Exit(() => heard.Add("exit"));
        Assert.Equal((row.Lines, row.Heard), (Logged(() => Answers(row.Name, row.Method, row.Text)), string.Join(' ', heard)));
    });

    [Fact]
    public void A_picture_is_copied_and_shared_unless_it_cannot_be_had()
    {
        var (yyb, card) = (new ImageShare(Make("Yyb"), platform: 2), Path.Combine(Device.Current.DataFolder, "card"));
        File.WriteAllText(card, "pixels");
        Far.Take();
        // Nobody listens at that port, which may turn out at once.
        var said = Logged(() =>
        {
            foreach (var nowhere in (string[])["file://" + card, card + "2", "http://127.0.0.1:1/card"]) yyb.downloadImageToScene(nowhere, ImageShare.Friend);
        });
        Assert.True(SpinWait.SpinUntil(() => (said += Logged(() => Game.Plays(.1))).Contains("didn't come"), TimeSpan.FromMinutes(2)));
        Assert.Empty(Far.Calls);

        yyb.downloadImageToScene(card, ImageShare.Zone);
        var copy = Path.Combine(Device.Current.DataFolder, $"{Game.Time.GetUtcNow().ToUnixTimeMilliseconds()}.jpg");
        Assert.Equal(($"ShareImageToZone(2,{copy})", "pixels"), (Far.Take(), File.ReadAllText(copy)));
    }

    [Fact]
    public void An_android_phone_asks_its_link_class()
    {
        Proxies.conf.plat = Proxies.conf.plat with { name = "other", channel = ["one", "two"] };
        Far.Results["getChannel"] = "three";
        Assert.Equal("", Proxies.plugin.GetChannel());
        Device.Current.Platform = PlatformKind.Android;
        Assert.Equal("three", Proxies.plugin.GetChannel());
        Proxies.plat.LinkToApp();
        Assert.Equal("getChannel() showGooglePlay(com.welkor.qmvtr)", Far.Take());
    }
}
