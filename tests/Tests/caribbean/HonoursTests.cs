using Client.boot;
using Client.framework.gui;
using Harbour.caribbean;
using Harbour.folk;
using Harbour.ready;
using Harbour.world;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class HonoursTests : VoyageTest
{
    [Fact]
    public void The_veteran_becomes_a_knight_and_the_paper_prints_it()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Taps("爵位").Sees("哈瓦那的卫士").SeesNoMore("佣兵");
        var (silver, holders) = (game.Silver, game.LastTold<down.TitleUI>().num);
        var life = Proxies.player.vo.captainlist[0].lifeAdd;
        game.Taps("升阶").Sees("皇家港的朋友").Sees("0/10").AgreesWithHarbour();
        Assert.Equal((1, 800_000), (Proxies.player.vo.titleId, silver - game.Silver));
        Assert.Equal(life * 102 / 100, Proxies.player.vo.captainlist[0].lifeAdd);
        Assert.Equal(1, Proxies.player.vo.captainlist[0].upgradeFreenum);
        Assert.Equal([181, 183, 182, 1], ((int[])[1, 2, 3, 6]).Select(id => (int)game.Asks(new up.UpTitle { id = id }).Status));

        game.Taps("page/nextBtn").Sees("需要先获得准男爵").Taps("page/prevBtn").Taps("ladderG/0").Sees("已获得此爵位").Sees($"已有{holders + 1}人");
        Assert.Equal(holders + 1, game.LastTold<down.TitleUI>().ranklist.Single(static row => row.rolename == Proxies.player.vo.name).rank);
        game.Taps("progressBtn").Sees("3/3").Presses(Engine.input.Key.Back).Taps("closeBtn");
        game.Taps("日报").Sees("昨日最佳").Taps("个人战报").Taps("头条").Sees("晋升为骑士");
    }

    [Fact]
    public void The_tasks_of_later_titles_count_from_the_first_day_and_lead_to_their_place()
    {
        var game = Voyage.As(Ready.Veteran, at: "皇家港", prepare: static captain =>
        {
            foreach (var (dan, hasWon) in ((int, bool)[])[(1, true), (2, true), (2, false), (3, true)]) captain.Did(new LadderFought(captain, dan, hasWon));
            captain.Did(new BadgeUnlocked(captain, 1));
            captain.State.titleId = 1;
        });
        game.LoadsWhatIsWanted().Taps("爵位").Taps("皇家港的朋友").Taps("卖出").Taps("closeBtn").Taps("爵位").Sees("5/10");
        Assert.Equal([(201, 5), (202, 1), (203, 2)], game.LastTold<down.TitleUI>().titleTask.Take(3).Select(static task => (task.id, task.num)));
    }

    [Fact]
    public void Each_title_brings_the_free_levels_that_the_last_did_not()
    {
        const int PortRoyal = 44, Galleon = 17;
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            (captain.State.titleId, captain.State.money) = (1, 10_000_000);
            captain.Fleet.Launch(Galleon);
            captain.Did(new BadgeUnlocked(captain, 1));
            captain.Did(new Sold(captain, PortRoyal, [.. Enumerable.Repeat(new Load(60, 1, 13), 10)], Profit: 0));
            for (var match = 0; match < 10; match++) captain.Did(new LadderFought(captain, 2, HasWon: true));
        });
        game.Gets<down.UpTitle>(new up.UpTitle { id = 2 });
        Assert.Equal(1, game.Harbours(static captain => captain.State.captainlist[0].upgradeFreenum));
    }

    [Theory, InlineData(7701, 1), InlineData(7711, 0)]
    public void Who_weakens_a_port_is_not_its_guard(int card, int counted)
    {
        const int Cartagena = 46;
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.State.titleId = 2).IsGiven((card, 1));
        game.AtHarbour(captain => game.Get<Colonies>().Found(game.Get<CaptainDirectory>().Folk(captain.Realm)[0], Cartagena));
        game.Gets<down.UseArmValCard>(new up.UseArmValCard { cityid = Cartagena, stockId = Proxies.item.GetItemsBySn(card)[0].stockId });
        Assert.Equal(counted, game.Gets<down.TitleUI>(new up.TitleUI { id = 3 }).titleTask[0].num);
    }

    [Fact]
    public void Rankings_keep_their_page_and_an_empty_card_opens_nobody()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Taps("排名").Taps("page/nextBtn").Taps("财富榜");
        Assert.Equal((7, 2, 11), game.LastTold<down.RankListYY>() is var list ? (list.type, list.pagenum, list.ranklist[0].rank) : default);
        Assert.InRange(list.userorder, 2, 10 * list.pagecount);
        Assert.Equal(Status.BadRequest, game.Asks(new up.RankListYY { type = 5 }).Status);

        // Players come until one stands alone on the last page.
        down.RankListYY Last() => game.Gets<down.RankListYY>(new up.RankListYY { type = 6, pagenum = 99 });
        while (Last().ranklist.Count != 1) game.Home.NewCaptain(Ready.Newcomer, "哈瓦那");
        game.Taps("战力榜");
        while (game.LastTold<down.RankListYY>().pagenum < Last().pagecount) game.Taps("page/nextBtn");
        game.Taps("btnG/3");
        Assert.Single(Panel.GetLivePanels());
        game.Taps("btnG/0");
        Assert.Equal(game.LastTold<down.RankListYY>().ranklist[0].rolename, game.LastTold<down.UserBrief>().name);
    }

    [Fact]
    public void The_palace_pages_round_and_admits_a_baron()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.State.titleId = 3).Taps("殿堂");
        var legends = Client.data.CaptainData.GetCapacityList(CapacityType.LEGEND_TRUE);
        game.Taps("page/prevBtn").Sees(legends[^1].up_name).Taps("page/nextBtn").Sees(legends[0].up_name);
        game.Taps("航海名人").Sees("名流千古").Taps("page/prevBtn").Sees(Proxies.player.vo.name + "进入加勒比海后");
    }
}
