using Client.boot;
using Harbour.ready;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class CrossingTests : VoyageTest
{
    [Fact]
    public void One_order_leads_over_the_ocean_and_another_home()
    {
        var game = Voyage.As(Ready.Veteran, at: "里斯本").Sees("舰队").SailsTo("哈瓦那").Sees("佣兵").Sees("哈瓦那城主").SeesNoMore("舰队");
        Assert.Equal([43, 44, 53], Proxies.carib.data!.updateCity.Where(static port => port.status == ColonyStatus.Founded).Select(static port => port.cityid));
        Assert.Equal(901, Proxies.caribTask.mainTask!.id);

        game.SailsTo("里斯本").Sees("舰队").SeesNoMore("佣兵").AgreesWithHarbour();
        Assert.Null(Proxies.carib.data);
    }

    [Fact]
    public void Who_logs_out_there_comes_back_before_the_gate_under_the_bars_of_Europe()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Sees("佣兵");
        Proxies.carib.UpdateAct(new down.ActUpdateYY { id = 1, status = 1 });
        game.LogsOut();
        Assert.Equal((null, null, false), (Proxies.carib.data, Proxies.carib.actData, Proxies.carib.isServerOk));
        game.LogsIn().IsAfloat().Sees("舰队").SeesNoMore("佣兵");
        Assert.Equal((18, 94), game.Cell);
    }
}
