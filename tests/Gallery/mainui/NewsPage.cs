using Client.boot;
using Client.data;
using Client.framework;
using Client.framework.text;
using Gallery.harbour;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.mainui;

/// <summary>What the harbour tells, with the longest names that there are.</summary>
public sealed class NewsPage : HarbourPage
{
    [Case] public void Of_feats_in_the_chat() => Hear(NoticeType.Chat, 8, 9, 31, 33, 42, 79, 76);
    [Case] public void Of_trade_in_the_chat() => Hear(NoticeType.Chat, 5, 20, 26, 27, 78);
    [Case] public void A_present_on_the_screen() => Hear(NoticeType.Marquee, 79);

    private void Hear(int type, params int[] docs) => LogIn(Home.NewCaptain(Ready.Veteran, name: C.IsEnglish ? "Wilhelmina" : "菲歐娜·斯威夫特一世"), () =>
    {
        foreach (var doc in docs) Proxies.notice.ShowFsa(Longest(doc, type));
        if (type == NoticeType.Chat) Core.chat!.ClickLite();
    });

    private static down.Fsa Longest(int doc, int type)
    {
        static T Of<T>(IEnumerable<T> rows, Func<T, string> name) => rows.MaxBy(row => name(row).Length)!;
        const int lastAward = 20, fair = 36, hull = 1;
        var me = Proxies.player.vo;
        var port = Of(CityData.cityList, static row => row.name).id;
        var goods = new down.IdNum { id = Of(GoodsData.goodsList, static row => row.name).id, num = 2000 };
        return new()
        {
            type = type, doc = doc, rolename = me.name, server = me.server, campid = me.campid, quality = 5, rank = 10, sid = "1.5",
            id = doc switch
            {
                8 => Of(ShipData.shipList, static row => row.name).id,
                9 or 31 or 33 => Of(CaptainData.commandoList, static row => row.name).id,
                42 => Of(ItemData.itemList, static row => row.name).id,
                79 => lastAward,
                26 => goods.id,
                27 => fair,
                _ => port,
            },
            num = doc switch { 33 => Of(SkillData.skillList, static row => row.name).id, 8 or 79 => 100, 31 => 5, 42 => 3, _ => 2000 },
            capacity = doc == 76 ? port : CapacityType.LEGEND, goodslist = doc == 78 ? [goods, goods] : [goods], itemlist = [new() { id = hull, num = 75 }],
        };
    }
}
