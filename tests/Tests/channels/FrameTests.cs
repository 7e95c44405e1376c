using System.Text.Json;
using Client.boot;
using Client.channels;
using Client.channels.reports;
using Harbour.ready;
using Tests.voyage;

namespace Tests.channels;

public sealed class FrameTests : VoyageTest
{
    private const string Fine = """{"status":0,"message":"M"}""", Refused = """{"status":2}""";

    private readonly Voyage game;
    private readonly Recorder far = new();
    private readonly List<string> heard = [];

    public FrameTests() => game = Voyage.As(Ready.Newcomer);

    private Adapter Make(Channel channel)
    {
        Proxies.bridge.Behind = far;
        return Adapter.Init(channel, it => heard.Add($"in {it.status} {it.openid} {it.accountInfo}".Trim()), () => heard.Add("out"));
    }

    [Theory]
    [InlineData("Qihoo", "OnQihooSignIn", Fine, "in 0 OpenId AccountInfo")]
    [InlineData("Qihoo", "OnQihooSignIn", "{}", "in 0 OpenId AccountInfo")]
    [InlineData("Qihoo", "OnQihooSignIn", Refused, "")]
    [InlineData("Qihoo", "OnQihooSignIn", "<html>", "")]
    [InlineData("Qihoo", "OnQihooSignOut", "<html>", "out")]
    [InlineData("Qihoo", "OnQihooPay", Fine, "")]
    [InlineData("Qihoo", "Destroy", Fine, "")]
    [InlineData("WeiXin", "OnWXPay", Refused, "passed on 2")]
    [InlineData("YiJie", "OnYjPay", Refused, "passed on 2")]
    [InlineData("YueWen", "OnYuewenPay", Fine, "passed on 0")]
    [InlineData("YueWen", "OnYuewenPay", Refused, "")]
    [InlineData("Google", "OnGoogleSignIn", Refused, "in 2 OpenId")]
    [InlineData("Google", "OnGoogleSignOut", Fine, "")]
    [InlineData("Google", "OnGooglePay", Fine, "paid PurchaseData Signature M")]
    [InlineData("Google", "OnGooglePay", Refused, "")]
    [InlineData("Google", "OnGoogleConsume", """{"message":null}""", "consumed ")]
    [InlineData("Google", "OnGoogleConsume", Refused, "")]
    public void An_answer_calls_back_between_frames_as_its_row_says(string name, string method, string text, string callback)
    {
        var adapter = Make(Channels.All.Single(row => row.Name == name));
        adapter.Pay("order", (data, signature, message) => heard.Add($"paid {data} {signature} {message}"));
        adapter.onPayHandler = answer => heard.Add($"passed on {answer.status}");
        adapter.Consume("receipt", message => heard.Add("consumed " + message));

        Proxies.bridge.Answer(name, method, text);
        Assert.Empty(heard);
        game.Plays(Voyage.Moment);
        Assert.Equal(callback, string.Join('|', heard));
    }

    [Fact]
    public void An_adapter_starts_its_class_and_reports_a_role_with_the_defaults()
    {
        var qihoo = Make(Channels.Qihoo);
        Assert.All(far.Calls, static call => Assert.Equal("com.quorvane.signin2.QihooHelpers", call.ClassName));
        qihoo.SetRoleData("77", "Anne", 12, "3", "Amber");
        Assert.Equal("objectName(Qihoo) Start() GetChannelId() SetRoleData(77,Anne,12,3,Amber)", far.Take());

        RoleReports.Qihoo(qihoo, "createRole", "77", "", 0, "0", null, 0, 0, 0, 0);
        var sent = JsonSerializer.Deserialize<Dictionary<string, string>>((string)far.Calls.Single().Values[1]!)!;
        Assert.Equal(("无", "无", "1", "1", "77"), (sent["rolename"], sent["zonename"], sent["rolelevel"], sent["zoneid"], sent["roleid"]));
    }
}
