using Harbour.boot;
using Protocol;
using Protocol.shop;
using Tests.boot;

namespace Tests.shop;

public sealed class ShopWebTests : StartTest
{
    [Fact]
    public async Task The_social_page_has_the_codes_and_only_a_signed_request_pays_an_order()
    {
        using var web = new HttpClient { BaseAddress = new Uri($"http://{Harbour.Host}:{Harbour.Port}") };
        Assert.Matches("(?s)FAIRWIND.*[0-9]{8}", await web.GetStringAsync("/vorn/jump/wechat/com.welkor.qmvtr"));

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
