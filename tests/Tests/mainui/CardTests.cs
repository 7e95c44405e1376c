using Client.boot;
using Client.fleet;
using Client.framework.gui;
using Client.framework.text;
using Client.mainui.roleinfo;
using Engine.ui;
using Gallery.mainui;
using Harbour.ready;
using Protocol.codes;
using Tests.engine;

namespace Tests.mainui;

/// <summary>What the cards of fleets, ships and captains make of a record.</summary>
public sealed class CardTests : EngineTest
{
    private const int Sea = ZoneType.ZONE_TYPE_SEA, Passage = ZoneType.ZONE_TYPE_ROAD, Own = CampType.CAMP_N, Other = CampType.CAMP_W;

    public CardTests() => new RoleInfoPage().Prepare(Time);

    /// <summary>Empty: it can't be seen.</summary>
    private static string Reads(string path) => Panel.Front!.Find(path) is { ActiveInTree: true } it ? Markup.Plain(it.Get<Text>()!.Value) : "";

    private void Show(down.SceneWatch fleet, int zone = Sea)
    {
        Proxies.player.vo.zone!.type = zone;
        RoleInfo.ResultWatch(fleet);
        Play(.2);
    }

    [Theory]
    [InlineData(Sea, Own, 3, 2, 20, "救援", "")]
    [InlineData(Sea, Other, 3, 2, 20, "观战", "")]
    [InlineData(Sea, Other, 0, 0, 20, "攻击", "胜利后可掠夺道具")]
    [InlineData(Passage, Other, 0, 0, 20, "攻击", "小于{0}级，不可掠夺")]
    [InlineData(Passage, Other, 0, 0, 21, "攻击", "胜利后可掠夺道具")]
    public void A_fleets_card_offers_one_thing(int zone, int camp, int type, int sos, int level, string button, string tip)
    {
        Show(new() { campid = camp, type = type, sos = sos, roleLevel = level, canRob = true }, zone);
        Assert.Equal((C.c(button), Txt.Format(C.c(tip), 21)), (Reads("info/btnTxt"), Reads("info/tipsTxt")));
        Assert.Single(Panel.Front!.Find("btn").Children, static it => it.Active);
    }

    [Theory]
    [InlineData(Passage, 0, typeof(MonsterInfo))]
    [InlineData(Passage, WendrakeType.BOSS, typeof(MonsterInfo))]
    [InlineData(Passage, 65, typeof(RoleInfo))]
    [InlineData(Sea, 0, typeof(RoleInfo))]
    public void Only_on_a_route_do_pirates_get_the_small_card(int zone, int isWendrake, Type card)
    {
        Show(new() { foo = FooType.TYPE_NPC, fooId = 21, isWendrake = isWendrake }, zone);
        Assert.IsType(card, Panel.Front);
    }

    [Fact]
    public void Only_the_owner_of_a_cargo_may_throw_it_away()
    {
        var fleet = CardStage.OwnFleet();
        bool IsOffered()
        {
            Show(fleet);
            return Reads("throwBtnTxt") != "";
        }

        Assert.True(IsOffered());
        fleet.server = "another";
        Assert.False(IsOffered());
        fleet.server = Proxies.player.vo.server;
        fleet.shiplist.ForEach(static ship => ship.cargo = null);
        Assert.False(IsOffered());
    }

    [Fact]
    public void Nothing_of_a_large_ship_stays_on_the_card_of_a_small_one()
    {
        new ShipInfoPage().Its_equipment();
        Play(.2);
        ShipInfo.Show0(CardStage.Fleet(Ready.Newcomer).shiplist[0]);
        Play(.2);
        Assert.Single(Panel.Front!.Find("equip/iconGroup1").Children, static it => it.ActiveInTree);
    }

    [Fact]
    public void A_combo_needs_two_members_and_grows_with_a_legend()
    {
        static down.CaptainInfo[] Crew(params int[] ids) => [.. ids.Select(static id => new down.CaptainInfo { id = id })];
        Assert.Equal(C.c("无"), ComboEffects.GetEffectTxt(Crew(102, 105)));
        Assert.Equal($"{C.c("耐久+")}60\n{C.c("防御+")}4", ComboEffects.GetEffectTxt(Crew(102, 103, 105)));

        var withLegend = Crew(102, 103);
        withLegend[0].capacity = CapacityType.LEGEND;
        Assert.Equal($"{C.c("耐久+")}66\n{C.c("防御+")}5", ComboEffects.GetEffectTxt(withLegend));
    }
}
