using Client.boot;
using Client.data;
using Client.framework.gui;
using Harbour.assets;
using Harbour.ready;
using protobufdata;
using Protocol;
using Tests.harbour;
using Tests.voyage;
using static Tests.voyage.Voyage;

namespace Tests.fleet;

/// <summary>The captains' windows, against the harbour.</summary>
public sealed class CaptainTests : VoyageTest
{
    private const int Shield = 1001, ShieldBook = 3110;

    private static down.CaptainInfo Latest => Proxies.captain.captainlist.MaxBy(static it => it.captainid)!;

    /// <summary>A veteran who looks at a new captain of level 1.</summary>
    private static Voyage WithNew(int stars, Award? things = null) => As(Ready.Veteran, prepare: captain =>
    {
        captain.Crew.Hire(TestTables.Real.commando.Last(row => row.quality == stars && !captain.State.captainlist.Exists(it => it.id == row.id)).id);
        captain.Grant(things ?? new());
    }).Taps("船长").Chooses(Latest);

    [Fact]
    public void Levels_are_paid_as_shown_and_re_training_takes_the_last_one_back()
    {
        var game = WithNew(stars: 4).Taps("定向升级");
        var gold = game.Gold - int.Parse(game.Says("upMoney/txt"));
        game.Taps("upBtn").Taps("全攻击激发");
        var (attack, cards) = (Latest.attackAdd, Proxies.item.GetItemCount(4401));
        gold -= int.Parse(game.Says("upMoney/txt"));
        game.Taps("upBtn").AgreesWithHarbour();
        Assert.Equal((3, attack + 4 * 6, gold), (Latest.level, Latest.attackAdd, game.Gold));
        Assert.Contains("攻+24", game.Says("introTxt"));

        game.Taps("reloadBtn").Taps("随机激发").Sees("免费次数:1").AgreesWithHarbour();
        Assert.Equal((2, attack, cards - 1, 1), (Latest.level, Latest.attackAdd, Proxies.item.GetItemCount(4401), Latest.upgradeDetail.Count));
        game.Taps("upBtn").AgreesWithHarbour();
        Assert.Equal((3, gold, 0), (Latest.level, game.Gold, Latest.upgradeFreenum));
    }

    [Fact]
    public void A_star_takes_bought_materials_and_keeps_only_what_was_excited()
    {
        var game = WithNew(stars: 4);
        var (life, attack) = (Latest.lifeAdd, Latest.attackAdd);
        game.Taps("定向升级").Taps("upBtn").Taps("全耐久激发").Taps("upBtn").Taps("closeBtn").Taps("starBtn").Taps("提升").Sees("道具数量不足");
        var star = TestTables.Real.upstar.Find(4)!;
        static int Held(Param.ItemCount it) => Proxies.item.GetItemCount(it.itemsn);
        long Worth(Func<Param.ItemCount, long> count) => star.material.Sum(it => count(it) * ItemData.GetItem(it.itemsn)!.price_tongbao);
        var (silver, gold) = (game.Silver, game.Gold + Worth(static it => Held(it)));
        while (Panel.Front!.Find("icons").Children.FirstOrDefault(static row => row.Find("btn")!.Active) is { } lacking)
            game.Taps($"icons/{lacking.Name}/btn").Taps("购买道具");
        Assert.Equal(gold, game.Gold + Worth(static it => Held(it)));
        game.Taps("captainqualityup/btn").Sees("五星船长").AgreesWithHarbour();
        Assert.Equal((gold - Worth(static it => it.count), silver - star.price), (game.Gold + Worth(static it => Held(it)), game.Silver));
        Assert.Equal((5, 1, life + 4 * 15, attack), (Latest.quality, Latest.level, Latest.lifeAdd, Latest.attackAdd));
        Assert.Contains(Client.fleet.Wording.NameOf(Latest), game.Reads("captain/nameTxt"));
        Assert.Contains(game.Told, static told => told.param is down.Fsa { doc: 11, quality: 5 });
    }

    [Fact]
    public void Below_four_stars_an_excitation_falls_back_to_chance()
    {
        var game = WithNew(stars: 3).Taps("定向升级").Taps("全防御激发").Sees("紫色四星以上").Taps("upBtn");
        Assert.Equal(CMD.CaptainUpgrade, game.Asked.Last(static it => it.cmd.StartsWith("Captain")).cmd);
    }

    [Fact]
    public void A_skill_is_learnt_raised_and_given_up()
    {
        var game = As(Ready.Trader, prepare: static captain => captain.Grant(Award.Item(ShieldBook, 3))).Taps("船长").Taps("副船长技能").Sees("不生效");
        var silver = game.Silver - ItemData.GetItem(ShieldBook)!.fee - SkillData.GetSkill(Shield)!.fee;
        game.Taps("icons/0").Taps("captainskillstudy/btn").Taps("icons/0").Sees("2/2").Taps("captainskillup/btn").Sees("0/4").AgreesWithHarbour();
        Assert.Equal([Shield + 1], Proxies.captain.GetCaptain(1)!.kungfulist2);
        Assert.Equal(silver, game.Silver);

        var asked = game.Asked.Count(static it => it.cmd == CMD.UpKungfu);
        game.Plays(2).Taps("captainskillup/btn").Sees("技能书数量不足").Taps("废除").Sees("*1").Taps("okBtn").AgreesWithHarbour();
        Assert.Equal(asked, game.Asked.Count(static it => it.cmd == CMD.UpKungfu));
        Assert.Equal((0, 1), (Proxies.captain.GetCaptain(1)!.kungfulist2.Count, Proxies.item.GetItemCount(ShieldBook)));
    }

    [Fact]
    public void A_dismissed_vice_captain_leaves_only_his_own_place_whoever_is_chosen_meanwhile()
    {
        var game = As(Ready.Veteran).Taps("船长");
        var (main, vice) = (Flagship.captain, Proxies.captain.GetCaptain(Flagship.staff[0])!);
        Assert.False(game.Chooses(Proxies.captain.GetCaptain(1)!).CanTap("解雇"));   // that is the player
        game.Chooses(vice).Sees("仅副船长技能生效").Taps("解雇");
        Panel.GetPanel("captain")!.Find("captain/view/content/row1").Get<UIInteractiveObject>()!.onClick!();
        game.Taps("okBtn").AgreesWithHarbour();
        Assert.Null(Proxies.captain.GetCaptain(vice.captainid));
        Assert.Equal((main, 2), (Flagship.captain, Flagship.staff.Count));
    }

    [Fact]
    public void After_a_dismissal_the_first_captain_is_chosen()
    {
        var game = As(Ready.Veteran).Taps("船长");
        game.Chooses(Proxies.captain.captainlist[15]).Taps("解雇").Taps("okBtn").Plays(1);
        Assert.Contains(Client.fleet.Wording.NameOf(Proxies.captain.captainlist[0]), game.Reads("captain/nameTxt"));
    }

    [Fact]
    public void Cards_raise_all_captains_to_the_levels_shown()
    {
        var game = As(Ready.Trader).Taps("船长").Taps("使用经验卡").Taps("row0/page/nextBtn");
        var preview = game.Says("ships/view/content/txt");
        game.Taps("shiplvup/btn").AgreesWithHarbour();
        Assert.Contains($"{Client.ui.format.ProtobufUtils.GetName(Latest, false)} 可升到 {Latest.level} ", preview);
    }

    [Fact]
    public void Cards_that_would_teach_nobody_any_more_stay_in_the_depot()
    {
        const int gold = 6603, white = 6601;
        var game = As(Ready.Trader, prepare: static captain => captain.Grant(Award.Item(gold, 2000) + Award.Item(white, 5)));
        var missing = Proxies.captain.captainlist.Max(Client.fleet.cards.ShipLvUpCalc.Missing);
        var (cards, small) = (Proxies.item.GetItemCount(gold), Proxies.item.GetItemCount(white));
        up.IdNum[] all = [.. ((int[])[white, gold]).Select(static id => Proxies.item.GetItemBySn(id)!).Select(static stack => new up.IdNum { id = stack.stockId, num = stack.count })];
        game.Gets<down.UseCaptainExp>(new up.UseCaptainExp { stocklist = [.. all] });

        var used = game.Harbours(captain => (Gold: cards - captain.Depot.Count(gold), White: small - captain.Depot.Count(white)));
        var (each, least) = (ItemData.GetItem(gold)!.captain_exp, ItemData.GetItem(white)!.captain_exp);
        var spent = (long)used.Gold * each + used.White * least;
        Assert.InRange(spent, missing, missing + (used.White > 0 ? least : each) - 1);
        Assert.True(game.Harbours(static captain => captain.State.captainlist.TrueForAll(member => member.level == captain.Crew.LevelCap)));

        game.LogsInAgain().Taps("船长").Taps("使用经验卡").Sees("所有船长都已达到等级上限").Taps("row0/page/nextBtn").Taps("shiplvup/btn").Sees("请选择经验卡");
    }

    [Fact]
    public void Unknown_templates_and_skills_and_empty_lists_are_skipped()
    {
        var game = As(Ready.Trader).AtHarbour(static captain => captain.State.pubid = [9999]);
        var own = Proxies.captain.GetCaptain(1)!;
        (own.kungfulist, own.kungfulist2) = ([], [9999]);
        game.Taps("船长").Taps("副船长技能").Sees("学习").Taps("closeBtn").Taps("招募").Sees("已有船长");
        Assert.False(game.CanTap("hireBtn"));
        game.Taps("closeBtn").Taps("舰队").Taps("搭载船长");
        Proxies.ship.RemoveShip(Flagship.shipid);
        Proxies.captain.UpdateCaptain(own);
        game.Taps("closeBtn").Taps("tabs/1").Sees("船长组合");
    }
}
