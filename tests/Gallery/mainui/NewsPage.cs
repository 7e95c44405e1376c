using Client.boot;
using Client.data;
using Client.framework;
using Client.state;
using Gallery.harbour;
using Harbour.assets;
using Harbour.ready;
using Protocol.codes;
using protobufdata;

namespace Gallery.mainui;

/// <summary>What the harbour tells a realm, with the longest names that there are.</summary>
public sealed class NewsPage : HarbourPage
{
    [Case] public void Of_feats_in_the_chat() => Listen(inChat: true, 8, 9, 31, 33, 42, 79, 76);
    [Case] public void Of_trade_in_the_chat() => Listen(inChat: true, 5, 20, 26, 27, 78);
    [Case] public void A_present_on_the_screen() => Listen(inChat: false, 79);

    /// <summary>What the player buys goes to the mail.</summary>
    [Case]
    public void The_depot_is_full()
    {
        var roleid = Home.NewCaptain(Ready.Trader);
        Home.With(roleid, static captain => captain.Grant(Award.Item(201, captain.Depot.FreePlaces)));
        LogIn(roleid, () => Proxies.menu.GuidMenu("2-0-99"));
    }

    private void Listen(bool inChat, params int[] docs) => LogIn(Home.NewCaptain(Ready.Veteran, name: "菲歐娜·斯威夫特一世"), () =>
    {
        foreach (var doc in docs) Proxies.notice.ShowFsa(Longest(doc, inChat));
        if (inChat) Core.chat!.ClickLite();
    });

    private static down.Fsa Longest(int doc, bool inChat)
    {
        static T Of<T>(IEnumerable<T> rows, Func<T, string> name) => rows.MaxBy(row => name(row).Length)!;
        var goods = Of(GoodsData.goodsList, static row => row.name).id;
        var item = Of(ItemData.itemList, static row => row.name).id;
        var port = Of(CityData.cityList, static row => row.name).id;
        var captain = Of(CaptainData.commandoList, static row => row.name).id;
        var skill = Of(SkillData.skillList, static row => row.name).id;
        return new()
        {
            type = inChat ? NoticeType.Chat : NoticeType.Marquee, doc = doc, rolename = Proxies.player.vo.name, server = Proxies.player.vo.server, campid = CampType.CAMP_N, quality = 5, capacity = doc == 76 ? port : 3,
            id = doc switch { 8 => Of(ShipData.shipList, static row => row.name).id, 9 or 31 or 33 => captain, 42 => item, 79 => 20, 26 => goods, 27 => 36, _ => port },
            num = doc switch { 33 => skill, 79 => 100, 31 => 5, _ => 2000 }, rank = 10, sid = "1.5",
            goodslist = [new() { id = goods, num = 2000 }, .. doc == 78 ? new down.IdNum[] { new() { id = goods, num = 2000 } } : []],
            itemlist = [new() { id = 1, num = 75 }],
        };
    }
}
