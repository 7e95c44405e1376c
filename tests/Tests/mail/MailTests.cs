using Client.boot;
using Client.framework.gui;
using Engine.ui;
using Gallery.mail;
using Harbour;
using Harbour.assets;
using Harbour.mail;
using Harbour.ready;
using Protocol;
using Protocol.texts;
using Tests.voyage;
using Letters = Harbour.mail.Letters;

namespace Tests.mail;

public sealed class MailTests : VoyageTest
{
    private const int Card = 6601, Cannon = 201;

    private static Voyage Opens(Voyage game)
    {
        Proxies.menu.ShowMail();
        return game.Plays(.5);
    }

    private static void Send(Voyage game, Letter letter) => game.AtHarbour(captain => game.Get<Letters>().Send(captain, letter));
    private static void FillDepot(Captain captain) => captain.Grant(Award.Item(Cannon, captain.Depot.FreePlaces));

    [Fact]
    public void A_newcomer_claims_the_gift_and_throws_the_letter_away()
    {
        var game = Voyage.As(Ready.Newcomer);
        Assert.Equal(1, Proxies.player.vo.sysUnread);
        Opens(game).Sees("送上一份大礼").Sees("批量领取").Taps("okBtn").Sees("(已领取)").AgreesWithHarbour();
        Assert.Equal((2, 0), (Proxies.item.GetItemCount(Card), Proxies.player.vo.sysUnread));
        Assert.False(Panel.Front!.Find("alertPoint/1").Active);   // no new letters
        game.Taps("批量删除").Taps("确定").SeesNoMore("新玩家福利").SeesNoMore("批量删除");

        // News reach the open window, and reading them brings no more.
        Send(game, new Letter(20));
        game.Sees("你的好运").Sees("批量删除").Plays(1).Taps("delBtn").SeesNoMore("你的好运");
        Assert.Equal(2, game.Asked.Count(static it => it.cmd == CMD.OpenMail));
    }

    [Theory, InlineData("批量领取"), InlineData("delBtn")]
    public void Compasses_from_a_letter_count_at_once(string button)
    {
        var game = Voyage.As(Ready.Trader);
        Send(game, new Letter(28) { Award = new() { Compasses = 4 } });
        Opens(game).Taps(button).Plays(1);
        Assert.Equal(game.Harbours(static captain => captain.State.fbnum), Proxies.player.vo.fbnum);
    }

    [Theory]
    [InlineData("okBtn")]
    [InlineData("批量领取")]
    public void A_full_depot_is_made_larger_and_then_the_gift_is_claimed(string button)
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain =>
        {
            FillDepot(captain);
            captain.Grant(new Award { Gold = 100 });
        });
        var (gold, places) = (game.Gold, Proxies.player.vo.stockNum);
        Opens(game).Taps(button).Sees("是否扩充5个格子").Taps("确定").Sees("批量删除").AgreesWithHarbour();
        Assert.Equal((gold - 20, places + 5, 2), (game.Gold, Proxies.player.vo.stockNum, Proxies.item.GetItemCount(Card)));
    }

    [Theory]
    [InlineData("okBtn")]
    [InlineData("批量领取")]
    public void What_joins_a_stack_or_is_silver_needs_no_place(string button)
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain =>
        {
            captain.Grant(Award.Item(Card));
            FillDepot(captain);
        });
        Send(game, new Letter(28) { Award = new() { Silver = 700 } });
        Send(game, new Letter(28) { Award = Award.Item(Card, 3) });
        Opens(game).Taps(button).Sees("(已领取)").AgreesWithHarbour();
    }

    [Fact]
    public void For_all_letters_the_places_are_counted_that_they_take()
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain =>
        {
            FillDepot(captain);
            captain.Grant(new Award { Gold = 100 });
        });
        Send(game, new Letter(28) { Award = Award.Item(Cannon, 6) });
        var gold = game.Gold;
        Opens(game).Taps("批量领取").Sees("是否扩充10个格子").Taps("确定").Sees("批量删除").AgreesWithHarbour();
        Assert.Equal((gold - 40, 0), (game.Gold, Proxies.player.vo.sysUnread));
        game.Taps("批量删除").Taps("确定").SeesNoMore("批量删除");
    }

    [Fact]
    public void Deleting_claims_first_and_shows_the_next_letter()
    {
        var game = Voyage.As(Ready.Trader);
        Send(game, new Letter(20));
        Send(game, new Letter(28) { Award = new() { Silver = 700 } });
        var silver = game.Silver;
        Opens(game).Sees("感谢您购买").Taps("delBtn").Sees("你的好运").AgreesWithHarbour();
        Assert.Equal(silver + 700, game.Silver);
    }

    [Fact]
    public void What_is_claimed_counts_as_read_though_the_window_has_closed_since()
    {
        var game = Voyage.As(Ready.Newcomer);
        Send(game, new Letter(28) { Award = new() { Silver = 700 } });
        Opens(game).Element("btnDelAll").Get<Button>()!.Clicked!();
        Assert.Equal(1, Proxies.player.vo.sysUnread);
        Panel.Front!.Close();
        game.Plays(.5).AgreesWithHarbour();
        Assert.Equal(0, Proxies.player.vo.sysUnread);
    }

    [Fact]
    public void A_claim_counts_though_news_have_dropped_the_list_and_announcements_stay()
    {
        var game = Opens(Voyage.As(Ready.Newcomer));
        var claim = game.Element("okBtn").Get<Button>()!;
        game.Home.With(game.RoleId, captain => game.Get<Letters>().Send(captain, new Letter(20)));
        claim.Clicked!();
        game.Sees("天降福利啦").Sees("(已领取)").AgreesWithHarbour().Taps("mainTab/0");
        Send(game, new Letter(20));
        game.Taps("出港之前先看行情").Sees("同样一舱货");
    }

    [Theory]
    [InlineData(9, false, "")]
    [InlineData(11, false, "FirstRecharge Fuli Mail")]
    [InlineData(11, true, "FirstRecharge Fuli Bounties Mail")]
    public void From_level_10_the_announcements_open_after_the_log_in_behind_the_offers(int level, bool hasNewBounties, string windows)
    {
        var game = Voyage.As(Ready.Newcomer, prepare: captain => captain.State.roleLevel = level).AtHarbour(static captain => captain.State.rewardTask.Clear());
        game.LogsInAgain(after: TimeSpan.FromDays(hasNewBounties ? 1 : 0), closesWindows: false).Plays(1);
        var seen = new List<string>();
        for (var taps = 0; taps < 10; taps++)
        {
            if (game.CanTap("tasknew"))
            {
                if (seen is not [.., "Bounties"]) seen.Add("Bounties");
                game.Taps("tasknew");
            }
            else if (Panel.Front is { } front)
            {
                seen.Add(front.GetType().Name);
                Assert.Equal(seen[^1] == "Mail", game.Shows("愿你一路顺风"));
                game.Taps("closeBtn");
            }
            game.Plays(.5);
        }
        Assert.Equal(windows, string.Join(' ', seen));
    }

    [Fact]
    public void Every_button_of_an_announcement_leads_somewhere()
    {
        var game = Voyage.As(Ready.Trader);
        var all = new BareCaptain(game, game.Home.NewCaptain(Ready.Trader)).Gets<down.Announcement>(new up.Announcement()).datalist;
        foreach (var notice in all.Where(static it => it.btn != 0))
        {
            Proxies.menu.ShowSysNotice(LayerDistance.Lv2);
            game.Taps(notice.text).Taps("立即前往").Until("something opens", () => Panel.Front?.uiName != "mail" || game.Shows("敬请期待"), within: 2);
            Panel.CloseLv(LayerDistance.Lv1);
            game.SeesNoMore("敬请期待");
        }
    }

    [Fact]
    public void The_harbour_grants_once_and_all_or_nothing()
    {
        var game = Voyage.As(Ready.Trader);
        var owner = new BareCaptain(game, game.Home.NewCaptain(Ready.Newcomer), captain =>
        {
            FillDepot(captain);
            game.Get<Letters>().Send(captain, new Letter(28) { Award = new() { Silver = 5 } });
            game.Get<Letters>().Send(captain, new Letter(20));
        });
        (object Ask, int Status)[] cases =
        [
            (new up.ReadMail { mailId = 9 }, 88), (new up.GetMailAccessory { mailId = 9 }, 88), (new up.DeleteMail { mailId = 9 }, 88),
            (new up.GetMailAccessory { mailId = 3 }, 89), (new up.GetMailAccessory { mailId = 1 }, 91), (new up.DeleteMail { mailId = 1 }, 91),
            (new up.GetMailAccessoryAll(), 91), (new up.GetMailAccessory { mailId = 2 }, 0), (new up.GetMailAccessory { mailId = 2 }, 90),
            (new up.ReadMail { mailId = 1 }, 0), (new up.ReadMail { mailId = 2 }, 0),
            (new up.StockUnlock { num = 0 }, 1), (new up.StockUnlock { num = int.MaxValue }, 31), (new up.StockUnlock { num = 40 }, Status.GoldShort),
        ];
        Assert.Equal(cases.Select(static it => it.Status), cases.Select(it => (int)owner.Asks(it.Ask).Status));
        Assert.Equal([2], owner.Gets<down.DeleteMailAll>(new up.DeleteMailAll()).mailIdList);
        game.Home.With(owner.RoleId, static captain => captain.State.stockNum = 300);
        Assert.Equal(Status.DepotAtItsLargest, owner.Asks(new up.StockUnlock { num = 1 }).Status);
    }

    [Fact]
    public void A_large_prize_comes_in_several_letters_and_only_spent_letters_make_room()
    {
        var game = Voyage.As(Ready.Trader);
        var owner = new BareCaptain(game, game.Home.NewCaptain(Ready.Trader), captain =>
        {
            game.Get<Letters>().Send(captain, new Letter(28) { Award = new Award { Silver = 3_000_000_000 } + Award.Item(Cannon, 15) + Award.Item(2101, 99) });
            for (var i = 0; i < 200; i++) game.Get<Letters>().Send(captain, new Letter(20));
        });
        var ids = owner.Gets<down.OpenMail>(new up.OpenMail()).mailList.ConvertAll(static row => row.mailId);
        Assert.Equal([.. Enumerable.Range(8, 197).Reverse(), 4, 3, 2], ids);
        var parcels = ids[^3..].ConvertAll(id => owner.Gets<down.ReadMail>(new up.ReadMail { mailId = id }));
        Assert.Equal([2, 7, 7], parcels.Select(static it => it.item.Count));
        Assert.Equal(3_000_000_000, parcels.Sum(static it => (long)it.money));
    }

    [Fact]
    public void Every_document_reads_well_with_values_and_without()
    {
        Voyage.As(Ready.Trader);
        string Body(int doc, down.ReadMail.Param? values) => Proxies.mail.GetContent(doc, "来信", values);
        for (var doc = -1; doc <= MailPage.LastDocument + 1; doc++)
        {
            var (title, body) = (Proxies.mail.GetTitle(doc, "来信"), Body(doc, MailPage.Values("<b>艾琳</b>")));
            var isKnown = doc is >= 0 and <= MailPage.LastDocument;
            Assert.Equal((isKnown, isKnown), (title != "", body != ""));
            Assert.DoesNotMatch("[{}]|<b>|NaN|Infinity|∞", body + Body(doc, null));
        }
        (int Doc, string Part)[] parts =
        [
            (8, "33.33%"), (34, "33.33334%"), (9, "本次排名赛"), (10, "本次船长排名赛"), (10, "1.艾琳,(北欧)艾琳"), (32, "2026-05-04 09:00:00，"), (30, "第3！获得"), (33, "轮空"), (5, "×4,"),
        ];
        foreach (var (doc, part) in parts) Assert.Contains(Traditional.Of(part), Markup.Strip(Body(doc, MailPage.Values())));
    }
}
