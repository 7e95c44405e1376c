using Client.boot;
using Client.mainui;
using Client.mainui.mail;
using Engine.input;
using Engine.ui;
using Harbour.boot;
using Harbour.folk;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.mail;

public sealed class WhisperTests : VoyageTest
{
    private readonly Voyage game;

    public WhisperTests() => game = Voyage.As(Ready.Trader);

    private static string Me => Proxies.player.vo.name;
    private string[] Talk => Markup.Strip(game.Reads("bodyTxt/view/content/txt")).Split("\r\n");

    private BareCaptain Friend() => new(game, game.Home.NewCaptain(Ready.Trader, name: "艾琳"));
    private string Folk(int n) => game.Harbours(captain => game.Get<CaptainDirectory>().Folk(captain.Realm)[n].Name);

    [Fact]
    public void One_of_the_folk_is_found_by_name_and_replies_once()
    {
        Proxies.menu.ShowMail();
        game.Taps("mainTab/2").Types("inputTitle", "无名氏").Taps("发起聊天").Sees("没有此玩家");
        game.Types("inputTitle", Folk(7).Replace('·', '.')).Taps("发起聊天").Taps("inputBar").Types("inputBar", "<b>你好</b>").Presses(Key.Enter);
        Assert.Collection(Talk, own => Assert.Equal($"[26-05-04 09:00]{Me}: <b>你好</b>", own), reply => Assert.Contains(Folk(7) + ": ", reply));
        Assert.Equal("", game.Element("inputBar").Get<TextField>()!.Value);

        game.Taps("delBtn").Sees("请输入玩家名").SeesNoMore(Folk(7));
        Assert.Empty(game.Harbours(static captain => captain.Keeps<Harbour.mail.Conversations>().all));
    }

    [Fact]
    public void One_of_the_folk_has_twelve_answers_before_the_first_comes_again()
    {
        var answers = new List<string>();
        for (var letter = 0; letter < 24; letter++)
            answers.Add(game.Waits(TimeSpan.FromMinutes(1)).Gets<down.WriteWhisper>(new up.WriteWhisper { name = Folk(7), msg = $"{letter}" }).chatList[1].msg);
        Assert.All(answers.Chunk(12), static round => Assert.Equal(round.Distinct(), round));
    }

    [Fact]
    public void A_player_s_message_waits_behind_a_dot_and_the_next_one_appears_in_the_open_window()
    {
        var (friend, me) = (Friend(), Me);
        game.LogsOut();
        friend.Asks(new up.WriteWhisper { name = me, msg = "一" });
        game.LogsIn().Plays(1);
        Assert.Equal(1, Proxies.player.vo.roleUnread);

        Proxies.menu.ShowMail();
        game.Taps("艾琳").Types("inputBar", "三");
        friend.Asks(new up.WriteWhisper { name = me, msg = "二" });
        game.Plays(.5).Taps("发送").Plays(1);
        Assert.Equal("一二三", string.Concat(Talk.Select(static line => line[^1])));
        Assert.Equal((0, 0), (Proxies.player.vo.roleUnread, game.Harbours(static captain => captain.Seen.roleUnread)));
        Assert.Equal(1, Assert.Single(friend.Pushed<down.MailUpdate>()).roleUnread);
        Assert.Equal(2, game.Asked.Count(static it => it.cmd == CMD.ReadWhisper));
    }

    [Fact]
    public void A_crowd_of_strangers_pushes_no_letter_out_that_was_there_before()
    {
        Friend().Asks(new up.WriteWhisper { name = Me, msg = "一" });
        Proxies.menu.ShowPrivateMsg(Folk(3), Proxies.player.vo.server);
        game.Types("inputBar", "二").Taps("发送").Plays(1);
        int Writes(string stranger) => new BareCaptain(game, game.Home.NewCaptain(Ready.Trader, name: stranger)).Asks(new up.WriteWhisper { name = Me, msg = "三" }).Status;
        var crowd = Enumerable.Range(0, 60).Select(i => Writes("路人" + i)).ToList();
        Assert.Equal((49, 11), (crowd.Count(static it => it == Status.OK), crowd.Count(static it => it == Status.TheyAreBusy)));
        List<string> Partners() => game.Harbours(static captain => captain.Keeps<Harbour.mail.Conversations>().all.ConvertAll(static talk => talk.partner));
        Assert.Equal(["艾琳", Folk(3)], Partners()[..2]);

        // What has been read makes room.
        game.AtHarbour(static captain => captain.Keeps<Harbour.mail.Conversations>().all.ForEach(static talk => talk.isUnread = false));
        Assert.Equal((0, 0), (Writes("甲"), Writes("乙")));
        Assert.Equal([Folk(3), "甲", "乙"], [Partners()[0], .. Partners()[^2..]]);
    }

    [Fact]
    public void However_the_name_is_typed_there_is_one_conversation()
    {
        var friend = new BareCaptain(game, game.Home.NewCaptain(Ready.Trader, name: "Anne"));
        friend.Asks(new up.WriteWhisper { name = Me, msg = "一" });
        Proxies.menu.ShowMail();
        game.Taps("mainTab/2").Types("inputTitle", "anne").Taps("发起聊天").Plays(1);
        Assert.EndsWith("一", Assert.Single(Talk));
        game.Taps("inputBar").Types("inputBar", "二").Presses(Key.Enter).Plays(1);
        friend.Asks(new up.WriteWhisper { name = Me, msg = "三" });
        game.Plays(1);
        Assert.Equal("一二三", string.Concat(Talk.Select(static line => line[^1])));
        Assert.DoesNotContain("anne", game.Shown);
        Assert.Equal("Anne", game.Harbours(static captain => Assert.Single(captain.Keeps<Harbour.mail.Conversations>().all).partner));
    }

    [Fact]
    public void News_take_neither_a_new_conversation_away_nor_the_line_on_its_way()
    {
        var friend = Friend();
        Proxies.menu.ShowPrivateMsg(Folk(3), Proxies.player.vo.server);
        var send = game.Types("inputBar", "你好").Element("okBtn").Get<Button>()!;
        friend.Asks(new up.WriteWhisper { name = Me, msg = "一" });
        game.Plays(1).Home.With(game.RoleId, static captain => captain.TellAsItIs(new down.MailUpdate()));
        send.Clicked!();
        game.Plays(1);
        Assert.Equal(2, Talk.Length);
    }

    [Fact]
    public void A_half_written_line_waits_for_the_next_time_with_that_partner()
    {
        void Opens(int n) => Proxies.menu.ShowPrivateMsg(Folk(n), Proxies.player.vo.server);
        void IsAttacked() => Client.framework.gui.Panel.CloseLv(Client.framework.gui.LayerDistance.Lv1);
        string Written() => game.Plays(Voyage.Moment).Element("inputBar").Get<TextField>()!.Value;

        Opens(3);
        game.Types("inputBar", "你好");
        IsAttacked();
        Opens(4);
        Assert.Equal("", Written());
        IsAttacked();
        Proxies.menu.ShowMail();
        game.Taps("mainTab/2").Taps(Folk(3));
        Assert.Equal("你好", Written());
        game.Taps("发送");
        Assert.Equal("", Written());
    }

    [Fact]
    public void A_line_goes_out_while_news_are_fetched_and_the_next_one_may_be_begun_before_the_answer()
    {
        Proxies.menu.ShowPrivateMsg(Folk(7), Proxies.player.vo.server);
        game.Types("inputBar", "一").Taps("inputBar").Home.Traffic.IsHeld = true;
        Proxies.mail.DispatchEvent(MailProxy.MAIL_UPDATE);
        game.Presses(Key.Home).Presses(Key.Enter);
        Keys.Type("二");
        game.Plays(1).Home.Traffic.IsHeld = false;
        game.Plays(1);
        Assert.Equal(("二", '一'), (game.Element("inputBar").Get<TextField>()!.Value, Talk[0][^1]));
    }

    [Fact]
    public void A_namesake_on_another_server_is_another_partner()
    {
        Friend();
        var shown = new List<string>();
        var pm = new MailModel { msgReadDone = talk => shown.Add(talk.server) };
        foreach (var server in (string[])[Proxies.player.vo.server, "别处"])
        {
            pm.ReadWhisper(new Partner("艾琳", server));
            game.Plays(Voyage.Moment);
        }
        Assert.Equal([Proxies.player.vo.server], shown);
    }

    [Fact]
    public void The_harbour_refuses_what_it_must_and_keeps_fifty_conversations_of_a_hundred_lines()
    {
        var friend = Friend();
        int Writes(string name, string msg) => friend.Asks(new up.WriteWhisper { name = name, msg = msg }).Status;
        Assert.Equal([84, 87, 1, 1, 86, 0, 54],
            [Writes("无名氏", "好"), Writes("艾琳", "好"), Writes(Me, ""), Writes(Me, new('长', 141)), Writes(Me, Client.data.WordsData.badwords[0]), Writes(Me, "好"), Writes(Me, "好")]);
        Assert.Equal(RoleName.Typed("約翰·霍金斯"), RoleName.Typed("约翰 霍金斯"));
        Assert.NotEqual(game.RoleId, friend.Gets<down.UserFinder>(new up.UserFinder { name = Me }).roleid);

        for (var i = 0; i < 101; i++)
        {
            game.Time.Advance(TimeSpan.FromSeconds(1));
            Writes(Folk(Math.Min(i, 50)), $"第{i}句");
        }
        Assert.Equal(50, friend.Gets<down.OpenWhisper>(new up.OpenWhisper()).chatList.Count);
        var lines = friend.Gets<down.ReadWhisper>(new up.ReadWhisper { name = Folk(50) }).chatList;
        Assert.Equal((100, "第100句"), (lines.Count, lines[1].msg));
    }
}
