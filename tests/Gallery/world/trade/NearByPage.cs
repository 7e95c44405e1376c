using Client.framework;
using Client.world.nearby;
using Protocol.codes;

namespace Gallery.world.trade;

/// <summary>The fleets in sight.</summary>
public sealed class NearByPage : PortStage
{
    [Case]
    public void Of_both_camps_and_a_pirate() => Open(
        Fleet(1, "卡塔琳娜·索托", CampType.CAMP_W, 48_210, "shippic_12"), Fleet(2, "漢斯·莫爾", CampType.CAMP_N, 9_640, "shippic_07"),
        new() { id = 3, foo = FooType.TYPE_NPC, fooId = 1, power = 120_500, resid = "shippic_17" },
        Fleet(4, "菲歐娜·斯威夫特·馮·霍恩海姆", CampType.CAMP_N, 1_204_330, "shippic_24"), Fleet(5, "皮埃爾", CampType.CAMP_W, 820, "shippic_01"),
        Fleet(6, "英格麗", CampType.CAMP_N, 15_200, "shippic_09"));

    [Case] public void Nobody() => Open();

    private void Open(params down.EnterInfo[] fleets)
    {
        Enter(14);
        Core.delay.SetTimeOut(NearBy.Show, .3f);
        Core.delay.SetTimeOut(() => Server.Push(new down.SceneAoi { enter = [.. fleets] }), .45f);
    }

    private static down.EnterInfo Fleet(int id, string name, int camp, int power, string ship) => new() { id = id, name = name, campid = camp, power = power, resid = ship };
}
