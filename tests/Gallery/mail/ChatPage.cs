using Client.boot;
using Client.framework;
using Client.mainui.chat;
using Gallery.harbour;
using Harbour.ready;
using Protocol.texts;

namespace Gallery.mail;

public sealed class ChatPage : HarbourPage
{
    [Case] public void Corner() => LogIn(Ready.Trader, Talk);

    [Case]
    public void Long_lines_in_the_corner() => LogIn(Ready.Trader, static () =>
    {
        for (var i = 0; i < 5; i++) Core.chat!.pm.ProcessRecvMsg(ChatChannel.LABA, Core.chat.pm.ProcessSendMsg(Traditional.Of(LongLine), ChatChannel.LABA));
    });

    [Case]
    public void Open() => LogIn(Ready.Trader, () =>
    {
        for (var i = 0; i < 3; i++) Talk();
        Core.chat!.ClickLite();
    });

    [Case]
    public void Channels() => LogIn(Ready.Veteran, () =>
    {
        Talk();
        Core.chat!.ClickLite();
        Core.chat.body.EnterCarib();
        Core.chat.body.GetChild<Engine.ui.Button>("channelBtn").Clicked!();
    });

    private const string LongLine = "从但泽到君士坦丁堡，我走了三十天，船上的奶酪走得比我还快。谁要买琥珀，来里斯本找我，价钱好说，人也好说话。";

    private static void Talk()
    {
        var (chat, me) = (Core.chat!.pm, Proxies.player.vo);
        var own = me.name;
        void Says(string name, Channel channel, string text, bool isStaff = false)
        {
            (me.name, me.gamemaster) = (Traditional.Of(name), isStaff);
            chat.ProcessRecvMsg(channel, chat.ProcessSendMsg(Traditional.Of(text), channel));
        }
        Says("席尔瓦", ChatChannel.LABA, "伦敦的葡萄酒又涨价了，快去！");
        Says("老汤姆", ChatChannel.LABA, "今晚风平浪静，祝各位船长满载而归。", isStaff: true);
        Proxies.notice.ShowFsa(new down.Fsa { type = 3, doc = 6, rolename = Traditional.Of("托瓦尔"), id = 5 });
        Says("艾琳", ChatChannel.CAMP, "有人一起过公海吗？我在入口等。");
        (me.name, me.gamemaster) = (own, false);
    }
}
