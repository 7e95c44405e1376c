using Client.boot;
using Client.framework.gui;
using Gallery.harbour;
using Harbour.assets;
using Harbour.folk;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Protocol.texts;

namespace Gallery.mail;

public sealed class MailPage : HarbourPage
{
    public const int LastDocument = 36;

    [Case] public void Announcements() => LogIn(Ready.Trader, static () => Proxies.menu.ShowSysNotice(LayerDistance.Lv1));
    [Case] public void Gift() => LogIn(Ready.Newcomer, static () => Proxies.menu.ShowMail());
    [Case] public void Empty() => LogIn(Ready.Trader, static () => Proxies.menu.ShowMail());

    [Case]
    public void All_documents()
    {
        var roleid = Home.NewCaptain(Ready.Trader);
        var prize = new Award { Silver = 120_000, Gold = 50, Pearls = 30, Honor = 800 } + Award.Item(2101, 20) + Award.Item(6601, 2) + Award.Item(201, 2);
        Home.With(roleid, captain =>
        {
            foreach (var doc in Enumerable.Range(0, LastDocument + 1).OrderBy(static doc => doc == 31))
                Home.Get<Letters>().Send(captain, new Letter(doc)
                {
                    Param = Values(), Title = Traditional.Of("港务长来信"), Text = Traditional.Of("码头已经修好了。"), IsRead = doc % 4 == 0,
                    Award = doc % 3 == 1 ? prize : new(),
                });
        });
        LogIn(roleid, static () => Proxies.menu.ShowMail());
    }

    [Case]
    public void Conversation()
    {
        var (roleid, friend) = (Home.NewCaptain(Ready.Trader, name: "安妮"), Home.NewCaptain(Ready.Trader, name: "艾琳"));
        var folk = "";
        Home.With(roleid, captain => folk = Home.Get<CaptainDirectory>().Folk(captain.Realm)[40].Name);
        Home.Get<GameServer>().Ask(friend, new messages.up.WriteWhisper { name = "安妮", msg = Traditional.Of("有空一起过公海吗？") });
        Home.Get<GameServer>().Ask(roleid, new messages.up.WriteWhisper { name = folk, msg = Traditional.Of("刚才在海上见到你的船，真漂亮！") });
        LogIn(roleid, () => Proxies.menu.ShowPrivateMsg(folk, Proxies.player.vo.server));
    }

    [Case]
    public void Whom_to_write_to()
    {
        var roleid = Home.NewCaptain(Ready.Trader, name: "安妮");
        Home.Get<GameServer>().Ask(Home.NewCaptain(Ready.Trader, name: "艾琳"), new messages.up.WriteWhisper { name = "安妮", msg = "Ahoy" });
        LogIn(roleid, static () => Proxies.menu.ShowMail());
    }

    /// <summary>Something for every gap of every document.</summary>
    public static down.ReadMail.Param Values(string name = "艾琳") => new()
    {
        campid = 1, id = 2, num = 3, num2 = 9, num3 = 4200, num4 = 12600, num5 = 500, currency = 1, time = 1_777_885_200, titleId = 1,
        rolename = name, server = "白帆港", ext = [new() { id = "月卡", num = 100, num2 = 12 }], itemlist = [new() { id = 2101, num = 4 }],
        goodslist = [new() { id = 1, num = 30 }],
        ranklist = [.. new[] { name, "安妮", "席瓦", "托瓦", "伊莎" }.Select(static (it, i) => new down.ReadMail.RankInfo
        {
            rank = i + 1, rolename = it, server = "白帆港", campid = 1 + i % 2, id = i, quality = 4, capacity = 200,
        })],
    };
}
