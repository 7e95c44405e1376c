using Client.boot;
using Client.framework;
using Client.framework.text;
using Client.net;
using Engine.device;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.texts;
using Tests.voyage;

namespace Tests.mail;

public sealed class ChatTests : VoyageTest
{
    private static List<string> Lines => Core.chat!.pm.receiveChatMsg.ConvertAll(static line => Markup.Strip(line.msg));
    private static string Corner => Core.chat!.lite.GetChild<Text>("view/txt").Value;

    private static Voyage Open(bool isStaff = false) => Voyage.As(Ready.Trader, prepare: captain => captain.State.gamemaster = isStaff).Taps("chatBtn");

    private static Voyage Say(Voyage game, string text) => game.Types("input", text).Taps("发送").Plays(2);

    /// <summary>As a client of the North composes it.</summary>
    private static string Line(string name, string words) => $"<color=#FFFF00>[全服]</color>(北欧){name}:<color=#FFFF00>{words}</color>";

    private static BareCaptain Joins(Voyage game, string name, int camp = CampType.CAMP_N, Action<Captain>? prepare = null) =>
        new(game, game.Home.NewCaptain(Ready.Trader, camp: camp, name: name), prepare);

    [Fact]
    public void The_corner_greets_a_newcomer_shows_five_lines_and_says_when_the_chat_opens()
    {
        var game = Voyage.As(Ready.Newcomer).Sees("欢迎来到").Taps("chatBtn").Sees("贸易等级达到10才能聊天");
        Assert.False(game.CanTap("发送"));
        Proxies.notice.NoticeToChat(Enumerable.Range(1, 120).Select(static n => $"{n}"));
        game.Plays(Voyage.Moment);
        Assert.Equal(("\r\n116\r\n117\r\n118\r\n119\r\n120", 100), (Corner, Core.chat!.pm.receiveSysMsg.Count));

        game.LogsOut().SeesNoMore("120").LogsIn().Sees("欢迎来到");
        Assert.DoesNotContain("120", Corner);
    }

    [Fact]
    public void The_difference_between_two_captains_purses_is_no_news()
    {
        var game = Voyage.As(Ready.Newcomer).LogsOut();
        // Our harbour says nothing before the snapshot. Another operator may.
        Model.conn.DispatchEvent(new RecvEvent(CMD.ExAddSnum, new down.ExAddSnum { tongbao = 500 }, 0, 0));
        game.Plays(Voyage.Moment);
        Assert.DoesNotContain(Core.chat!.pm.receiveSysMsg, static line => line.msg.Contains(C.c("金币")));
    }

    [Fact]
    public void A_line_that_went_down_with_the_link_is_missed_and_can_be_said_again()
    {
        var game = Open();
        game.Faults.Next(CMD.ChatMessageLaba, Faults.Kind.ClosedSocket);
        Say(game, "起锚").Sees("无法连接服务器");
        Assert.Empty(Lines);
        Say(game, "起锚");
        Assert.Equal(2, game.Asked.Count(static it => it.cmd == CMD.ChatMessageLaba));
    }

    [Fact]
    public void The_chat_moves_up_on_a_voyage_and_can_be_used_in_its_battles()
    {
        static float Height() => Core.chat!.lite.Object.Rect!.AnchoredPosition.Y;
        var game = Voyage.As(Ready.Veteran).BeginsVoyage();
        Assert.Equal(130, Height());
        Proxies.notice.NoticeToChat(["一", "二", "三", "四", "五"]);
        game.EntersBattle(within: 90).Plays(1.5);
        // The lowest ship has its captain's name above it.
        var name = Scenes.Find("fight/ships/near4/captainName")!.WorldPosition;
        Assert.True(Height() + Core.chat!.lite.Object.Rect!.Height < Camera.World!.WorldToScreen(new(name.X, name.Y)).Y - 20);
        Say(game.Taps("chatBtn"), "开炮").Sees("[全服]");
        Assert.Equal((true, 20), (Proxies.fight.IsInFight, Height()));
        game.FightsItOut();
        Assert.Equal(130, Height());
    }

    [Fact]
    public void A_line_reaches_its_realm_or_camp_once_and_tells_nobody_the_sender_s_secrets()
    {
        var game = Open();
        game.Get<Roles>().Create("far", game.Get<Realms>().All[1], new RoleWish("远客", CampType.CAMP_N, SexType.MALE), out var far);
        BareCaptain[] others = [Joins(game, "同伴"), Joins(game, "对手", CampType.CAMP_W), new(game, far)];

        game.Presses(Key.Back).SeesNoMore("发送").Taps("chatBtn");
        Assert.False(game.Shows("日常任务未完成"));
        game.Taps("input").Types("input", "起锚").Presses(Key.Enter).Plays(2);
        Assert.NotNull(TextField.Focused);
        Say(game.Taps("channelBtn").Taps("势力"), "集合");
        others[1].Asks(new up.ChatMessageLaba { msg = Line("对手", "承让") });

        Assert.Equal([Traditional.Of("[全服](北欧)安妮") + "起锚", Traditional.Of("[势力](北欧)安妮") + "集合", "[全服](北欧)对手:承让"],
            Lines.Select(line => line.Replace(Proxies.player.vo.name + ":", "安妮")));
        Assert.Equal([(2, 1), (1, 0), (0, 0)], others.Select(static it => (it.Pushed<down.ChatMessageLaba>().Count, it.Pushed<down.ChatMessageCamp>().Count)));
        var push = others[0].Pushed<down.ChatMessageLaba>()[0];
        Assert.Equal(0, push.feiqian + push.tongbao);
        Assert.NotEqual(game.RoleId, push.roleid);
    }

    [Fact]
    public void One_endless_word_makes_no_other_line_smaller()
    {
        static void IsFullSize(Text lines) => Assert.Equal(lines.Size, lines.SmallestLetter);
        var laughter = string.Concat(Enumerable.Repeat("ha", 70));
        var game = Say(Open(), laughter);
        IsFullSize(Core.chat!.body.GetChild<Text>("scroll/view/content/txt"));

        Joins(game, "艾琳");
        Proxies.menu.ShowPrivateMsg("艾琳", Proxies.player.vo.server);
        game.Types("inputBar", laughter).Taps("okBtn");
        IsFullSize(game.Element("bodyTxt/view/content/txt").Get<Text>()!);
    }

    [Fact]
    public void The_Caribbean_talks_among_itself()
    {
        var game = Voyage.As(Ready.Trader);
        void Crosses(Captain captain) => captain.State.zone = Harbour.state.Berth.In(game.Get<Protocol.data.GameData>().city.Find(43)!);
        var (speaker, rival, home) = (Joins(game, "甲"), Joins(game, "乙", CampType.CAMP_W), Joins(game, "丙"));
        foreach (var it in new[] { speaker, rival }) game.Home.With(it.RoleId, Crosses);
        speaker.Asks(new up.ChatMessageYY { msg = Line("甲", "风") });
        game.Plays(1);
        Assert.Equal(Status.OK, speaker.Asks(new up.ChatYuanyangCamp { msg = Line("甲", "浪") }).Status);
        Assert.Equal((1, 0, 0), (rival.Pushed<down.ChatMessageYY>().Count, rival.Pushed<down.ChatYuanyangCamp>().Count, home.Pushed<down.ChatMessageYY>().Count));
        Assert.Equal(Status.WrongPlace, home.Asks(new up.ChatYuanyangServer { msg = Line("丙", "风") }).Status);
    }

    [Fact]
    public void Who_logs_in_overseas_speaks_there_and_the_next_captain_at_home()
    {
        var game = Say(Voyage.As(Ready.Veteran, at: "哈瓦那").Taps("chatBtn"), "到了").Sees("[远洋]");
        Say(game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Trader, name: "同伴")), "回家").Sees("[全服]").SeesNoMore("[远洋]");
    }

    [Fact]
    public void The_console_orders_fifty_of_each_jewel_card()
    {
        Say(Open(isStaff: true), "/zhubao").AgreesWithHarbour();
        Assert.Equal(50 * Client.data.ItemData.itemList.Count(static item => item.type == ItemType.typeZhubaoCard),
            Proxies.item.GetItemCountByType(ItemType.typeZhubaoCard));
    }

    [Fact]
    public void A_repeated_line_is_only_echoed_unless_it_was_refused_and_haste_is_told()
    {
        var game = Open();
        game.Faults.Next(CMD.ChatMessageLaba, Faults.Kind.Refused, Status.Busy);
        for (var i = 0; i < 3; i++) Say(game, "顺风");
        Assert.Equal((2, 2), (game.Asked.Count(static it => it.cmd == CMD.ChatMessageLaba), Lines.Count));
        game.Types("input", "一").Taps("发送").Types("input", "二").Taps("发送").Sees("请不要频繁发送");
        Assert.Equal(3, Lines.Count);
        Assert.Equal("二", game.Element("input").Get<TextField>()!.Value);

        game.Faults.Next(CMD.ChatMessageLaba, Faults.Kind.Refused, Status.Busy);
        Say(game.Plays(2), "三");
        Assert.Equal("三", game.Element("input").Get<TextField>()!.Value);
    }

    [Fact]
    public void Typed_markup_and_bad_words_are_only_letters_and_a_received_line_keeps_to_itself()
    {
        const string Pose = "<color=#FF155D>(客服)</color>";
        var game = Open();
        var bad = Client.data.WordsData.badwords[0];
        Say(game, Pose + bad);
        Assert.EndsWith(":" + Pose + new string('*', bad.Length), Lines[0]);

        // Our harbour passes no such line on. Another operator may.
        Model.conn.DispatchEvent(new RecvEvent(CMD.ChatMessageLaba, new down.ChatMessageLaba { msg = "甲:<size=900>大</size><color=#00FF0000>绿</color><color=#FF0000>" }, 0, 0));
        Assert.Equal("甲:大<color=#00FF00>绿</color>" + Markup.Plain("<color=#FF0000>"), Core.chat!.pm.receiveChatMsg[1].msg);
    }

    [Fact]
    public void The_harbour_passes_on_no_line_that_is_forged_rude_hasty_or_too_early()
    {
        var game = Open();
        var sender = Joins(game, "甲");
        const string Channel = "<color=#FFFF00>[全服]</color>", Words = "<color=#FFFF00>好</color>";
        (string Line, int Status)[] cases =
        [
            ("甲", 1), ("甲:", 1), ("甲:好", 1), (Line("乙", "甲"), 1), (Line("甲", ""), 1), (Line("甲", "一\n乙:二"), 1), (Line("甲", new('长', 600)), 1),
            (Channel + "(北欧)乙甲:" + Words, 1), (Channel + "(北欧)乙：好 (北欧)甲:" + Words, 1), (Channel + "(乙)<color=#0B1424>甲</color>:" + Words, 1),
            ("<color=#FFFF00>[客服]</color>(北欧)甲:" + Words, 1), (Channel + "(客服)甲:" + Words, 1), (Channel + "<color=#FF155D>(客服)</color>甲:" + Words, 1),
            (Line("甲", "好") + " " + Line("乙", "好"), 1), (Line("甲", "好</color> (北欧)乙:好"), 1),
            (Channel + "(北欧)甲:好", 1), (Channel + "(北欧)甲:<color=#FE155D>好</color>", 1),
            (Line("甲", Client.data.WordsData.badwords[0]), 86), (Line("甲", "好"), 0), (Line("甲", "快"), 54),
        ];
        Assert.Equal(cases, cases.Select(it => (it.Line, (int)sender.Asks(new up.ChatMessageLaba { msg = it.Line }).Status)));
        Assert.Equal(Status.LevelTooLow, Joins(game, "丁", prepare: static it => it.State.roleLevel = 9).Asks(new up.ChatMessageCamp { msg = Line("丁", "好") }).Status);
        Assert.Equal(Status.NotStaff, sender.Asks(new up.Gm { func = "item", id = 2101, num = 1 }).Status);
        Assert.Equal(["[全服](北欧)甲:好"], Lines);
    }

    [Theory]
    [InlineData("@item#num:1#id:2101#num:5#x#a:b:c", 5, "")]
    [InlineData("@item#id:2101#num:-5", 0, "")]
    [InlineData("@item#id:7#num:5", 0, "")]
    [InlineData("@ship#id:2101#num:5", 0, "")]
    [InlineData("@item#id:2101#num:五", 0, "@item#id:2101#num:五")]
    public void Staff_order_items(string order, int planks, string left)
    {
        var game = Open(isStaff: true);
        var before = Proxies.item.GetItemCount(2101);
        Say(game, order).AgreesWithHarbour();
        Assert.Equal((planks, planks > 0), (Proxies.item.GetItemCount(2101) - before, game.Shows("命令发送成功")));
        Assert.Equal(left, game.Element("input").Get<TextField>()!.Value);
    }

    [Fact]
    public void A_recorded_line_comes_again_but_no_payment_no_other_file_and_no_damaged_one()
    {
        var game = Open();
        Model.conn.GetSocket()!.recordPacket = true;
        Say(Say(game, "一"), "二").AtHarbour(static captain => captain.TellAsItIs(new down.PurchaseWeixinOrder { msg = "secret" }));
        var folder = Path.Combine(Device.Current.DataFolder, "recordPacket");
        Assert.Empty(Directory.GetFiles(folder, "Purchase*"));

        foreach (var order in (string[])["/cmd ChatMessageLaba", "/cmd ../recordPacket/ChatMessageLaba", "/cmd ChatMessageCamp", "/cmd", "/ahoy"]) Say(game, order);
        File.WriteAllText(Path.Combine(folder, "ChatMessageLaba_param"), "<html>");
        Say(game, "/cmd ChatMessageLaba");
        Assert.Equal("一二二", string.Concat(Lines.Select(static line => line[^1])));

        Directory.Delete(folder, recursive: true);
        File.WriteAllText(folder, "in the way");
        Say(game, "三").Sees("三");
    }
}
