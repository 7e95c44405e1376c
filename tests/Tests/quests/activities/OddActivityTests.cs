using Client.boot;
using Client.framework.gui;
using Client.state;
using Engine.ui;
using Protocol;
using Protocol.codes;
using Tests.world;

namespace Tests.quests.activities;

/// <summary>The activity window before a server that says what the harbour never would.</summary>
public sealed class OddActivityTests : PortTest
{
    public OddActivityTests() => Enter(17);

    private static string Says(string path) => Markup.Strip(voyage.Voyage.ActPart(path).Get<Text>()!.Value);

    private static bool HasView => voyage.Voyage.ActPart("boss").Parent!.Children.SkipWhile(static part => part.Name != "boss").Any(static view => view.Active);

    private void Open(int type, object? answer, string end = "2026-05-10 23:59:59", int value = 0)
    {
        Proxies.act.timedActData = new();
        Proxies.act.timedActData.actlist.Add(
            new() { id = 1000, type = type, name = "it", resid = "item_map", status = 1, starttime = "2026-05-04 00:00:00", endtime = end, value = value });
        if (answer is not null) Server.With(answer);
        Proxies.menu.ShowLimitAct(MenuProxy.None);
        Play(.3);
    }

    [Fact]
    public void What_cant_be_shown_leaves_the_description_alone()
    {
        List<down.IdNum> unknown = [new() { id = 987_654, num = 1 }];
        (int Type, object? Answer)[] cases =
        [
            (27, null),
            (ActType.TopupRebate, new down.TimedRebateWatch()),
            (ActType.Welfare, new down.TimedWelfareWatch()),
            (ActType.Login, new down.TimedLoginWatch { awardlist = [new() { item = unknown }] }),
            (ActType.Collection, new down.TimedCollectionWatch { id = 1000, awardlist = [new() { product = 4101, item = unknown }] }),
            (ActType.Voyage, new down.FubenWatch()),
        ];
        foreach (var (type, answer) in cases)
        {
            Open(type, answer);
            Assert.Equal(("it", false), (Says("nameTxt"), HasView));
        }
        Open(ActType.WantedBoss, new down.TimedBossWatch { shipresid = 1 }, end: "9999-12-31 23:59:59");
        Assert.Equal(("", true), (Says("timeTxt"), HasView));
    }

    [Theory]
    [InlineData(.53f, 100, "53%", "53")]
    [InlineData(.39f, 300, "39%", "117")]
    public void A_rebate_reads_as_the_server_means_it(float proportion, int gold, string share, string rebate)
    {
        Open(ActType.TopupRebate, new down.TimedRebateWatch { awardlist = [new() { proportion = proportion, num = gold, currency = 2 }] });
        Assert.EndsWith(share, Says("rebate/titleTxt"));
        Assert.Equal(rebate, Says("rebate/m1/txt"));
    }

    [Theory]
    [InlineData(0, true, 0, 0, true)]
    [InlineData(0, false, 1, 0, true)]
    [InlineData(0, false, 0, 1, true)]
    [InlineData(0, false, 0, 0, false)]
    [InlineData(1, false, 1, 0, false)]
    public void A_voyage_asks_for_gold_only_when_nothing_else_pays(int currency, bool isFirst, int free, int tickets, bool entersAtOnce)
    {
        Proxies.player.vo.fbnum = 0;
        Open(ActType.Voyage, new down.FubenWatch { currency = currency, isFirst = isFirst, freenum = free, fbitemsn = 5001, fbitemNum = tickets }, value: 31);
        voyage.Voyage.ActPart("fuben/enterBtn").Get<Button>()!.Clicked!();
        Play(.3);
        Assert.Equal((entersAtOnce, entersAtOnce ? "actWeek" : "MoneyAlert"), (Server.Asked.Exists(static it => it.cmd == CMD.GoFuben), Panel.Front!.uiName));
    }

    [Fact]
    public void Day_and_countdown_are_the_servers_and_no_damage_is_no_share()
    {
        // Sunday, 20:00 here; at the server Monday has begun four hours ago.
        Proxies.date.Init(new DateTimeOffset(2026, 5, 3, 20, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds() * 1_000_000, 8);
        Proxies.act.Init([new() { id = 11, status = 1 }, new() { id = 17 }, new() { id = 999, status = 1 }]);
        var eleven = Enumerable.Range(1, 11).Select(static rank => new down.ActBossWatch.RankInfo { rank = rank });
        Server.With(new down.ActBossWatch { fooId = 1, ranklist = [.. eleven] });
        Proxies.menu.ShowWeekAct();
        Play(.3);
        Assert.StartsWith("09:59:5", Says("lefttimeTxt"));
        Assert.Equal(("0.00%", "1/3"), (Says("boss/pTxtG/0"), Says("boss/page/txt")));
    }
}
