using Client.boot;
using Client.data;
using Client.framework;
using Client.state;
using Client.state.awards;
using Client.state.effects;
using Client.state.vo;
using Gallery.world;
using Protocol.codes;
using protobufdata;

namespace Gallery.effects;

/// <summary>Each award and effect as the game plays it, over a port. F5 plays it again.</summary>
public sealed class EffectsPage : PortStage
{
    private const int Lisbon = 14, Havana = 43;

    private static AniProxy Ani => Proxies.ani;

    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Enter(Lisbon);
    }

    [Case]
    public void Award() => Ani.ShowAward(new AwardVo
    {
        feiqian = 120, money = 48_600, updateShip = new() { addLife = 340 },
        updateItems = [.. Items(ItemType.typeGoodsCard, 2).Concat(Items(2, 1)).Select(row => new AwardItemVO(new() { itemsn = row.id }, 2, isLost: false))],
    });

    [Case]
    public void Longest_and_shortest_line() =>
        Ani.ShowPropAni([new(PropAniType.Type3, "防禦+1"), new(PropAniType.Type4, "菲歐娜·斯威夫特·馮·霍恩海姆激發屬性 耐+1250 攻+310 防+128 速+64")]);

    [Case] public void Silver() => Ani.ShowMoneyAni(48_600);
    [Case] public void Level_reached() => Proxies.player.UpdateLevel(13);
    [Case] public void Vip_reached() => Proxies.player.UpdateVip(1, 0);
    [Case] public void Skill_learnt() => Ani.ShowSkillUp(0, 1);
    [Case] public void Rank_won() => Ani.ShowDareUp(-1, 1204);

    [Case]
    public void Trade_war()
    {
        Server.Push(new down.CampProfitEnd { campid = CampType.CAMP_W });
        Award();
    }

    [Case] public void Cards_become_one() => Ani.ShowCombo1(Items(ItemType.typeGoodsCard, 3), Items(ItemType.typeGoodsCard, 4)[^1]);
    [Case] public void Formula() => Ani.ShowCombo2(Items(74, 4), Items(2, 1)[0]);
    [Case] public void Cards_in_store() => Ani.ShowComboDepotChange(10);
    [Case] public void City_founded() => Ani.ShowOpenCity(Havana);
    [Case] public void Goods_unlocked() => Ani.ShowUnlockGoods(1);
    [Case] public void Jewel() => Ani.ShowJewellery(YuanyangData.formulaJewel[4].product);
    [Case] public void Arms() => Ani.ShowBadge(YuanyangData.formulaBadge[4].product);
    [Case] public void Title() => Ani.ShowTitle(7);
    [Case] public void Captain_rises() => Ani.ShowUpCapacity(ResidData.BODY_MALE);
    [Case] public void Captain_gains_stars() => Ani.ShowCaptainQualityAni(5, CapacityType.MASTER);
    [Case] public void Legendary_captain() => Ani.ShowCaptainQualityAni(7, CapacityType.LEGEND);
    [Case] public void Bronze() => Ani.ShowRankUP(1, 0, 0);
    [Case] public void Silver_rank() => Ani.ShowRankUP(2, 0, 0);
    [Case] public void Gold() => Ani.ShowRankUP(3, 0, 0);
    [Case] public void Platinum() => Ani.ShowRankUP(4, 0, 0);
    [Case] public void Diamond() => Ani.ShowRankUP(5, 102, 88);
    [Case] public void Treasure_found() => Ani.ShowXunbaoRareAni();
    [Case] public void Victory() => Ani.ShowWin();

    [Case]
    public void Victory_that_brings_a_level()
    {
        Ani.ShowWin();
        Level_reached();
        Award();
    }

    [Case] public void Defeat() => Ani.ShowLose();
    [Case] public void Iron_holds() => Ani.ShowStrengthen(1);
    [Case] public void Iron_cracks() => Ani.ShowStrengthen(0);
    [Case] public void New_ship() => ShipAni.Show(18);
    [Case] public void Other_group() => Ani.GetAni("Prefabs/ani/换位成功", Core.aniCanvas.gameObject);
    [Case] public void Better_place() => Ani.GetAni("Prefabs/ani/排名上升", Core.aniCanvas.gameObject);

    private static List<Param.Item> Items(int type, int count) => [.. ItemData.itemsnDict.Values.Where(row => row.type == type).Take(count)];
}
