using Harbour;
using Harbour.boot;
using Protocol;
using Protocol.shop;
using Tests.boot;
using Tests.harbour;

namespace Tests.shop;

public sealed class ShopWebTests : StartTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task The_social_page_has_gift_codes_and_an_invite_code_only_where_the_game_takes_one(bool takesInviteCodes)
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour with { TakesInviteCodes = takesInviteCodes });
        using var web = new HttpClient { BaseAddress = new Uri($"http://{harbour.Host}:{harbour.Port}") };
        var page = await web.GetStringAsync("/vorn/jump/wechat/com.welkor.qmvtr");
        Assert.Contains("FAIRWIND", page);
        Assert.Equal((takesInviteCodes, takesInviteCodes), (page.Contains("邀請碼"), System.Text.RegularExpressions.Regex.IsMatch(page, ">[0-9]{8}<")));
    }

    [Fact]
    public async Task Only_a_signed_request_pays_an_order()
    {
        using var web = new HttpClient { BaseAddress = new Uri($"http://{Harbour.Host}:{Harbour.Port}") };
        Harbour.Get<Roles>().Create("buyer", Harbour.Get<Realms>().All[0], new RoleWish("買家", 1, 1), out var roleid);
        var order = OrderSlip.Read(((down.OrderGoogle)Harbour.Get<Harbour.net.GameServer>().Ask(roleid, new up.OrderGoogle { id = "gold60" }).Record!).msg)!.id;
        async Task<Payment> Pay(string key)
        {
            var time = Time.GetUtcNow().ToUnixTimeSeconds();
            using var answer = await web.PostAsync($"{Payment.Path}?order={order}&time={time}&auth={BinaryCodec.Auth(time, key, order)}", null);
            return System.Text.Json.JsonSerializer.Deserialize<Payment>(await answer.Content.ReadAsStringAsync())!;
        }
        Assert.Equal(new Payment(Status.BadRequest), await Pay("another key"));
        Assert.StartsWith(order, (await Pay(Client.boot.Settings.Current.SigningKey)).receipt);
    }
}
