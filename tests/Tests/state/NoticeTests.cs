using Client.boot;
using Client.data;
using Client.framework.events;
using Client.state.events;
using Engine.ui;
using Gallery.framework;
using Tests.data;
using Tests.framework;

namespace Tests.state;

public sealed class NoticeTests : ClientTest
{
    private readonly Answers server;
    private readonly List<string> heard = [];

    public NoticeTests()
    {
        Proxies.data.DeCompress(TestWorld.Packed("datachs"));
        server = Answers.Connect();
        Proxies.notice.Init();
        foreach (var type in (string[])[NoticeEvent.NOTICE, NoticeEvent.CHAT_NOTICE]) Proxies.notice.AddEventListener(type, Hear);
    }

    private void Hear(Event e) => heard.Add($"{e.type} {((NoticeEvent)e).notice}");

    private static down.Fsa Full(int doc) => new()
    {
        doc = doc, rolename = "安 <size=99>妮</size>", server = "<b>北海</b>", sid = "<b>二</b>", content = "起风了", campid = 1, id = 2, num = 1, quality = 3,
        rank = 2, capacity = 3, time = 150, currency = 1, titleId = 1, foo = 2, fooId = 1,
        player2 = new() { name = "<b>小鲍</b>", server = "南海", campid = 2 },
        goodslist = { new() { id = GoodsData.goodsList[0].id, num = 7 } }, itemlist = { new() { id = 2101, num = 3 } }, ranklist = { new() { name = "<b>老白</b>" } },
    };

    [Fact]
    public void Every_document_reads_well_with_a_full_record_and_survives_an_empty_one()
    {
        for (var doc = -1; doc <= 109; doc++)
        {
            var (full, empty) = (Proxies.notice.GetFsa(Full(doc)), Proxies.notice.GetFsa(new() { doc = doc }));
            if (doc is -1 or (>= 65 and <= 73)) Assert.Equal("doc:" + doc, full);
            else if (doc is 93 or 94 or 109) Assert.Equal("", full);
            else Assert.Matches(@"\p{IsCJKUnifiedIdeographs}", full);
            Assert.DoesNotMatch(@"[{}]|<b>|<size|NaN|Infinity|∞", full + empty);
            Assert.DoesNotContain("color", Markup.Strip(full + empty));
        }
    }

    public static TheoryData<down.Fsa, string> Documents => new()
    {
        { new() { doc = 12, rolename = "安", player2 = new() { name = "鲍" }, num = 2, itemlist = { new() { num = 2 } }, goodslist = { new() { num = 5 } } }, "安攻击鲍,失败!失去×2,×5!" },
        { new() { doc = 12, rolename = "安", player2 = new() { name = "鲍" }, itemlist = { new() { num = 2 } } }, "安攻击鲍,平局!" },
        { new() { doc = 15, campid = 2, num = 9 }, "(西欧)势力获利达到9,在贸易战中领先于北欧势力" },
        { new() { doc = 23, rolename = "安", num = 1, time = 86400 }, "01-02 00:00:00 你挑战安,获胜!排名不变" },
        { new() { doc = 24, rolename = "安", num = 1, rank = 7, time = long.MaxValue }, " 安将你战败!排名降至7" },
        { new() { doc = 32, num = 2, capacity = 8, itemlist = { new() { id = 1, num = 3 } } }, "对公海BOSS2世造成8伤害,BOSS剩余33.33%耐久" },
        { new() { doc = 45, rolename = "安 妮" }, "恭喜安妮获得幸运大礼——" },
        { new() { doc = 105, rolename = "安 妮", server = "北海", num = 1, capacity = 3 }, "北海-安 妮在本次BOSS讨伐中贡献了33.33334%的伤害，并以此几率抽中了击杀大奖——！" },
        { new() { doc = 108, time = 150 }, "活动将在2分钟后开启，请各位航海家做好准备！" },
        { new() { doc = 91, rank = 3 }, "" },
    };

    [Theory]
    [MemberData(nameof(Documents), DisableDiscoveryEnumeration = true)]
    public void A_document_is_filled_from_its_record(down.Fsa record, string read) => Assert.Equal(read, Markup.Strip(Proxies.notice.GetFsa(record)));

    [Theory]
    [InlineData(1, true, 0, "公告 风|聊天公告 风")]
    [InlineData(3, false, 0, "聊天公告 风")]
    [InlineData(2, false, 0, "")]
    [InlineData(1, true, 70, "")]
    [InlineData(1, true, 93, "")]
    public void A_notice_goes_where_its_record_says(int type, bool isChat, int doc, string where)
    {
        server.Push(new down.Fsa { type = type, isChat = isChat, doc = doc, content = "风" });
        Frame();
        Assert.Equal(where, string.Join("|", heard));
    }

    [Theory]
    [InlineData(false, "公告 风|公告 胜|公告 赏")]
    [InlineData(true, "公告 风")]
    public void The_end_of_a_battle_is_told_when_its_view_closes_but_not_to_the_next_captain(bool logsOut, string told)
    {
        Proxies.fight.IsInFight = true;
        foreach (var news in "胜赏风") server.Push(new down.Fsa { type = 1, content = news.ToString(), isFightend = news != '风' });
        Frame();
        if (logsOut) Proxies.player.Logout();
        Proxies.notice.TouchSave();
        Proxies.notice.TouchSave();
        Assert.Equal(told, string.Join("|", heard));
    }
}
