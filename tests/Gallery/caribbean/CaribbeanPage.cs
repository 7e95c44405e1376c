using Client.boot;
using Client.caribbean;
using Client.framework;
using Gallery.harbour;
using Harbour.ready;

namespace Gallery.caribbean;

/// <summary>The main screen beyond the ocean, and the way there.</summary>
public sealed class CaribbeanPage : HarbourPage
{
    [Case] public void On_the_quay() => LogIn(Ready.Veteran, static () => Proxies.carib.UpdateWuzi(140), at: "哈瓦那");

    [Case]
    public void The_boss_is_there() => LogIn(Ready.Veteran, at: "皇家港", then: static () => Proxies.carib.UpdateAct(new down.ActUpdateYY
    {
        id = 1, status = 1, lefttime = 4321, showAct4BossUI = true, damage = Client.data.YuanyangData.act4DamageAward[2].damage * 6 / 5,
        attackAward = [new() { id = 2201, num = 3 }, new() { id = 4202, num = 1 }, new() { id = 7801, num = 2 }],
    }));

    [Case]
    public void After_a_defeat() => LogIn(Ready.Veteran, at: "哈瓦那", then: static () =>
        Core.delay.SetTimeOut(static () => Core.mainUI!.Find("caribBottom/armyAlert").Active = true, .5f));

    [Case]
    public void Crossing() => LogIn(Ready.Veteran, static () => Proxies.player.ChangeZone(new down.Zone { type = 2, sceneid = 3, pos = [264, 140] }));

    [Case]
    public void The_gate_is_closed() => LogIn(Ready.Veteran, static () =>
    {
        Proxies.player.vo.caribIsOpen = false;
        CaribRemind.Show();
    });

    [Case] public void Too_weak() => LogIn(Ready.Newcomer, static () => CaribRemind.Show());
}
