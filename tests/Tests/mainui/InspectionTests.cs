using Client.boot;
using Client.mainui.roleinfo;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.mainui;

public sealed class InspectionTests : VoyageTest
{
    [Fact]
    public void A_captain_throws_one_load_away_on_his_own_card()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.Fleet.Queue.ForEach(static ship => ship.cargo = new() { goodsid = 1, num = 7 }));
        game.EntersPassage().TapsOnRoute(game.OnRoute!.gameObject).Sees("玩家信息");
        Assert.False(game.Shows("攻击"));
        game.Taps("丢弃").Taps("btnGroup/1").Sees("*7").Taps("确定").Sees("丢弃成功").SeesNoMore("玩家信息").AgreesWithHarbour();
        Assert.Equal([true, false, true, true, true], Proxies.ship.GetMasterList().Select(static ship => ship.cargo is not null));
    }

    [Fact]
    public void A_card_leads_to_a_ship_and_on_to_its_captain_and_tells_no_role_id()
    {
        var game = Voyage.As(Ready.Trader);
        var other = game.Home.NewCaptain(Ready.Veteran);
        var publicId = "";
        game.Home.With(other, captain => publicId = game.Get<CaptainDirectory>().Of(captain).PublicId);

        RoleInfo.ZhengbaShow(publicId);
        game.Sees("等级:60").Taps("shipBg/1").Sees("船长组合").Taps("info/icon").Sees("主船长技能");
        var brief = game.Told.Select(static it => it.param).OfType<down.UserBrief>().Single();
        Assert.Equal(publicId, brief.roleid);

        var ship = brief.shiplist[2];
        Proxies.menu.ShowCaptainInfo(publicId, ship.captain);
        game.Sees(Client.data.ShipData.GetShipById(ship.id)!.name);
        Proxies.menu.ShowShipInfo(publicId, ship.shipid);
        game.Sees($"耐久:{ship.lifemax}");
    }

    [Fact]
    public void What_is_not_there_or_not_in_view_is_refused()
    {
        var game = Voyage.As(Ready.Trader);
        var (own, stranger) = (game.RoleId, game.Home.NewCaptain(Ready.Veteran));
        (object Ask, ushort Status)[] refused =
        [
            (new up.SceneWatch { id = 1 }, Status.NoTarget),
            (new up.UserBrief { roleid = stranger }, Status.NoPlayer),
            (new up.ShipBrief { roleid = own, assignedId = 999 }, Status.NoShip),
            (new up.CaptainBrief { roleid = own, assignedId = 999 }, Status.NoCaptain),
            (new up.AbandonGoods { shipid = 999 }, Status.NoShip),
            (new up.AbandonGoods { shipid = Proxies.ship.masterList[0] }, Status.NoGoods),
            (new up.LeaveRoad(), Status.WrongPlace),
            (new up.CompleteFuben(), Status.WrongPlace),
        ];
        Assert.All(refused, it => Assert.Equal(it.Status, game.Get<GameServer>().Ask(own, it.Ask).Status));
    }
}
