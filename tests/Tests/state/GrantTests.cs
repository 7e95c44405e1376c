using System.Numerics;
using Client.boot;
using Client.data;
using Client.framework;
using Client.mainui;
using Client.mainui.bars;
using Client.net;
using Client.state;
using Harbour.ready;
using Engine.scene;
using Harbour.assets;
using Protocol;
using Tests.voyage;

namespace Tests.state;

public sealed class GrantTests : VoyageTest
{
    [Fact]
    public void What_the_harbour_grants_a_veteran_is_shown_and_kept()
    {
        var game = Voyage.As(Ready.Veteran);
        (int, int, int) Held() => (Proxies.item.itemList.Sum(it => it.count), Proxies.ship.shiplist.Count, Proxies.captain.captainlist.Count);
        var (pieces, ships, captains) = Held();
        Assert.Equal(game.Harbours(it => (it.State.itemlist.Sum(stack => stack.count), it.State.shiplist.Count, it.State.captainlist.Count)), Held());
        var (level, gift) = (Proxies.player.vo.roleLevel, Proxies.item.GetStockList().First(it => it.data!.overlap).data!);
        var newcomer = CaptainData.commandoList.Last(it => !Proxies.captain.GetIntList().Contains(it.id));

        // The answer to opening a present has room for all but the ship, which follows by itself.
        Model.conn.AddEventListener(CMD.UseDepot, e =>
        {
            var award = Proxies.player.UpdateAssets(((RecvEvent)e).param);
            Proxies.ani.ShowAward(award);
            Proxies.ani.ShowMoneyAni(award.money);
        });
        game.AtHarbour(captain =>
        {
            captain.Grant(new Award { Silver = 12_000, Honor = LvData.GetHonorByLv(level + 1) } + Award.Item(gift.id, 3));
            captain.Fleet.Launch(1);
            captain.Crew.Hire(newcomer.id);
            captain.Tell(new down.UseDepot { stockNum = captain.State.stockNum });
        });

        var effects = Core.aniCanvas.gameObject;
        Assert.Single(effects.AllCalled("贸易升级"));
        var (coin, icon) = (effects.AllCalled("bi")[0], effects.AllCalled("FeiAni")[0]);
        game.Plays(1);
        Assert.True(EndedAt(coin, MainInfoUI.instance!.moneyCoin.WorldPosition) && EndedAt(icon, MainUI.instance!.GetDepotPos()));
        game.Sees("12000").Sees(gift.name).Sees("×3").Sees(newcomer.name, within: 20).AgreesWithHarbour();
        Assert.Equal((level + 1, ships + 1, captains + 1), (Proxies.player.vo.roleLevel, Held().Item2, Held().Item3));
        Assert.True(Held().Item1 >= pieces + 3);
    }

    private static bool EndedAt(SceneObject flown, Vector3 goal) =>
        Vector2.Distance(Core.aniCanvas.gameObject.ToWorld(flown.Rect!.AnchoredPosition), new(goal.X, goal.Y)) < .1;
}
