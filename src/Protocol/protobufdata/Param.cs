// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;
using Protocol.data;

namespace protobufdata;

[ProtoContract]
public partial class Param : Extensible
{
    [ProtoMember(1)] public List<string> badwords_grelt { get; set; } = [];
    [ProtoMember(2)] public List<Camp> camp { get; set; } = [];
    [ProtoMember(3)] public List<City> city { get; set; } = [];
    [ProtoMember(4)] public List<Scene> scene { get; set; } = [];
    [ProtoMember(5)] public List<Road> road { get; set; } = [];
    [ProtoMember(6)] public List<Ship> ship { get; set; } = [];
    [ProtoMember(7)] public List<Level> level { get; set; } = [];
    [ProtoMember(8)] public List<Goods> goods { get; set; } = [];
    [ProtoMember(9)] public List<Gcity> gcity { get; set; } = [];
    [ProtoMember(10)] public List<Variable> variable { get; set; } = [];
    [ProtoMember(11)] public List<Vip> vip { get; set; } = [];
    [ProtoMember(12)] public List<Item> item { get; set; } = [];
    [ProtoMember(13)] public List<Kungfu> kungfu { get; set; } = [];
    [ProtoMember(14)] public List<Compose> compose { get; set; } = [];
    [ProtoMember(15)] public List<Commando> commando { get; set; } = [];
    [ProtoMember(16)] public List<Upstar> upstar { get; set; } = [];
    [ProtoMember(17)] public List<Excite> excite { get; set; } = [];
    [ProtoMember(18)] public List<Name> name { get; set; } = [];
    [ProtoMember(19)] public List<Fuben> fuben { get; set; } = [];
    [ProtoMember(20)] public List<Strengthen> strengthen { get; set; } = [];
    [ProtoMember(21)] public List<Supgrade> supgrade { get; set; } = [];
    [ProtoMember(22)] public List<Text> text { get; set; } = [];
    [ProtoMember(23)] public List<FubenTab> fuben_tab { get; set; } = [];
    [ProtoMember(24)] public List<Task> main_task { get; set; } = [];
    [ProtoMember(25)] public List<Task> daily_task { get; set; } = [];
    [ProtoMember(26)] public List<Task> reward_task { get; set; } = [];
    [ProtoMember(27)] public List<Task> achievement { get; set; } = [];
    [ProtoMember(28)] public List<Dialogset> dialogset { get; set; } = [];
    [ProtoMember(29)] public List<Dialog> dialog { get; set; } = [];
    [ProtoMember(30)] public List<Btn> btn { get; set; } = [];
    [ProtoMember(31)] public List<RoleNames> role_names { get; set; } = [];
    [ProtoMember(32)] public List<DareAward> dare_award { get; set; } = [];
    [ProtoMember(33)] public List<Activity> activity { get; set; } = [];
    [ProtoMember(34)] public List<Fsa> fsa { get; set; } = [];
    [ProtoMember(35)] public List<Sign> sign { get; set; } = [];
    [ProtoMember(36)] public List<Share> share { get; set; } = [];
    [ProtoMember(37)] public List<Item> card { get; set; } = [];
    [ProtoMember(38)] public List<CardCost> card_cost { get; set; } = [];
    [ProtoMember(39)] public List<Formula> formula { get; set; } = [];
    [ProtoMember(40)] public List<Cardbag> cardbag { get; set; } = [];
    [ProtoMember(41)] public List<ItemVar> item_var { get; set; } = [];
    [ProtoMember(42)] public List<GuideType> guide_type { get; set; } = [];
    [ProtoMember(43)] public List<GuideTable> guide_table { get; set; } = [];
    [ProtoMember(44)] public List<TipsTable> tips_table { get; set; } = [];
    [ProtoMember(45)] public List<TimeAward> time_award { get; set; } = [];
    [ProtoMember(46)] public List<YuanyangOpen> yuanyang_open { get; set; } = [];
    [ProtoMember(47)] public List<LevelAward> level_award { get; set; } = [];
    [ProtoMember(48)] public List<ItemType> item_type { get; set; } = [];
    [ProtoMember(49)] public List<StockClass> stock_class { get; set; } = [];
    [ProtoMember(50)] public List<FormulaMaterial> formula_material { get; set; } = [];
    [ProtoMember(51)] public List<YuanyangGcity> yuanyang_gcity { get; set; } = [];
    [ProtoMember(52)] public List<Diaobao> diaobao { get; set; } = [];
    [ProtoMember(53)] public List<InvitecodeAward> invitecode_award { get; set; } = [];
    [ProtoMember(54)] public List<FriendAward> friend_award { get; set; } = [];
    [ProtoMember(55)] public List<YuanyangCompete> yuanyang_compete { get; set; } = [];
    [ProtoMember(56)] public List<CompeteCost> compete_cost { get; set; } = [];
    [ProtoMember(57)] public List<FormulaJewel> formula_jewel { get; set; } = [];
    [ProtoMember(58)] public List<FormulaBadge> formula_badge { get; set; } = [];
    [ProtoMember(59)] public List<Upcapacity> upcapacity { get; set; } = [];
    [ProtoMember(60)] public List<TtPoint> tt_point { get; set; } = [];
    [ProtoMember(61)] public List<TtDiamond> tt_diamond { get; set; } = [];
    [ProtoMember(62)] public List<Task> title_task { get; set; } = [];
    [ProtoMember(63)] public List<Title> title { get; set; } = [];
    [ProtoMember(64)] public List<KungfuGuide> kungfu_guide { get; set; } = [];
    [ProtoMember(65)] public List<CaptainCombo> captain_combo { get; set; } = [];
    [ProtoMember(66)] public List<LostType> lost_type { get; set; } = [];
    [ProtoMember(67)] public List<KungfuType> kungfu_type { get; set; } = [];
    [ProtoMember(68)] public List<CaptainComboAdd> captain_combo_add { get; set; } = [];
    [ProtoMember(69)] public List<Resolve> resolve { get; set; } = [];
    [ProtoMember(70)] public List<FuseTab> fuse_tab { get; set; } = [];
    [ProtoMember(71)] public List<Fuse> fuse { get; set; } = [];
    [ProtoMember(72)] public List<TaozhuangEffect> taozhuang_effect { get; set; } = [];
    [ProtoMember(73)] public List<Taozhuang> taozhuang { get; set; } = [];
    [ProtoMember(74)] public List<ZhengbaGroup> zhengba_group { get; set; } = [];
    [ProtoMember(75)] public List<ZhengbaFinal> zhengba_final { get; set; } = [];
    [ProtoMember(76)] public List<Activity> yuanyang_activity { get; set; } = [];
    [ProtoMember(77)] public List<Act4AttackAward> act4_attack_award { get; set; } = [];
    [ProtoMember(78)] public List<Act4DamageAward> act4_damage_award { get; set; } = [];
    [ProtoMember(79)] public List<Act4DrawPool> act4_draw_pool { get; set; } = [];
    [ProtoMember(80)] public List<IndiaExplore> india_explore { get; set; } = [];
    [ProtoMember(81)] public List<Fuse> formula_upcapacity { get; set; } = [];
    [ProtoMember(82)] public List<ChallengeStageRewards> challenge_stage_rewards { get; set; } = [];
    [ProtoMember(83)] public List<ChallengeRankingRewards> challenge_ranking_rewards { get; set; } = [];
    [ProtoMember(84)] public List<Skin> skin { get; set; } = [];

    public static Param Read(RowReader from)
    {
        var row = new Param();
        for (var tag = from.Next(); tag != 0; tag = from.Next())
            switch (tag)
            {
                case 1: row.badwords_grelt.Add(from.Text()); break;
                case 2: row.camp.Add(Camp.Read(from.Part())); break;
                case 3: row.city.Add(City.Read(from.Part())); break;
                case 4: row.scene.Add(Scene.Read(from.Part())); break;
                case 5: row.road.Add(Road.Read(from.Part())); break;
                case 6: row.ship.Add(Ship.Read(from.Part())); break;
                case 7: row.level.Add(Level.Read(from.Part())); break;
                case 8: row.goods.Add(Goods.Read(from.Part())); break;
                case 9: row.gcity.Add(Gcity.Read(from.Part())); break;
                case 10: row.variable.Add(Variable.Read(from.Part())); break;
                case 11: row.vip.Add(Vip.Read(from.Part())); break;
                case 12: row.item.Add(Item.Read(from.Part())); break;
                case 13: row.kungfu.Add(Kungfu.Read(from.Part())); break;
                case 14: row.compose.Add(Compose.Read(from.Part())); break;
                case 15: row.commando.Add(Commando.Read(from.Part())); break;
                case 16: row.upstar.Add(Upstar.Read(from.Part())); break;
                case 17: row.excite.Add(Excite.Read(from.Part())); break;
                case 18: row.name.Add(Name.Read(from.Part())); break;
                case 19: row.fuben.Add(Fuben.Read(from.Part())); break;
                case 20: row.strengthen.Add(Strengthen.Read(from.Part())); break;
                case 21: row.supgrade.Add(Supgrade.Read(from.Part())); break;
                case 22: row.text.Add(Text.Read(from.Part())); break;
                case 23: row.fuben_tab.Add(FubenTab.Read(from.Part())); break;
                case 24: row.main_task.Add(Task.Read(from.Part())); break;
                case 25: row.daily_task.Add(Task.Read(from.Part())); break;
                case 26: row.reward_task.Add(Task.Read(from.Part())); break;
                case 27: row.achievement.Add(Task.Read(from.Part())); break;
                case 28: row.dialogset.Add(Dialogset.Read(from.Part())); break;
                case 29: row.dialog.Add(Dialog.Read(from.Part())); break;
                case 30: row.btn.Add(Btn.Read(from.Part())); break;
                case 31: row.role_names.Add(RoleNames.Read(from.Part())); break;
                case 32: row.dare_award.Add(DareAward.Read(from.Part())); break;
                case 33: row.activity.Add(Activity.Read(from.Part())); break;
                case 34: row.fsa.Add(Fsa.Read(from.Part())); break;
                case 35: row.sign.Add(Sign.Read(from.Part())); break;
                case 36: row.share.Add(Share.Read(from.Part())); break;
                case 37: row.card.Add(Item.Read(from.Part())); break;
                case 38: row.card_cost.Add(CardCost.Read(from.Part())); break;
                case 39: row.formula.Add(Formula.Read(from.Part())); break;
                case 40: row.cardbag.Add(Cardbag.Read(from.Part())); break;
                case 41: row.item_var.Add(ItemVar.Read(from.Part())); break;
                case 42: row.guide_type.Add(GuideType.Read(from.Part())); break;
                case 43: row.guide_table.Add(GuideTable.Read(from.Part())); break;
                case 44: row.tips_table.Add(TipsTable.Read(from.Part())); break;
                case 45: row.time_award.Add(TimeAward.Read(from.Part())); break;
                case 46: row.yuanyang_open.Add(YuanyangOpen.Read(from.Part())); break;
                case 47: row.level_award.Add(LevelAward.Read(from.Part())); break;
                case 48: row.item_type.Add(ItemType.Read(from.Part())); break;
                case 49: row.stock_class.Add(StockClass.Read(from.Part())); break;
                case 50: row.formula_material.Add(FormulaMaterial.Read(from.Part())); break;
                case 51: row.yuanyang_gcity.Add(YuanyangGcity.Read(from.Part())); break;
                case 52: row.diaobao.Add(Diaobao.Read(from.Part())); break;
                case 53: row.invitecode_award.Add(InvitecodeAward.Read(from.Part())); break;
                case 54: row.friend_award.Add(FriendAward.Read(from.Part())); break;
                case 55: row.yuanyang_compete.Add(YuanyangCompete.Read(from.Part())); break;
                case 56: row.compete_cost.Add(CompeteCost.Read(from.Part())); break;
                case 57: row.formula_jewel.Add(FormulaJewel.Read(from.Part())); break;
                case 58: row.formula_badge.Add(FormulaBadge.Read(from.Part())); break;
                case 59: row.upcapacity.Add(Upcapacity.Read(from.Part())); break;
                case 60: row.tt_point.Add(TtPoint.Read(from.Part())); break;
                case 61: row.tt_diamond.Add(TtDiamond.Read(from.Part())); break;
                case 62: row.title_task.Add(Task.Read(from.Part())); break;
                case 63: row.title.Add(Title.Read(from.Part())); break;
                case 64: row.kungfu_guide.Add(KungfuGuide.Read(from.Part())); break;
                case 65: row.captain_combo.Add(CaptainCombo.Read(from.Part())); break;
                case 66: row.lost_type.Add(LostType.Read(from.Part())); break;
                case 67: row.kungfu_type.Add(KungfuType.Read(from.Part())); break;
                case 68: row.captain_combo_add.Add(CaptainComboAdd.Read(from.Part())); break;
                case 69: row.resolve.Add(Resolve.Read(from.Part())); break;
                case 70: row.fuse_tab.Add(FuseTab.Read(from.Part())); break;
                case 71: row.fuse.Add(Fuse.Read(from.Part())); break;
                case 72: row.taozhuang_effect.Add(TaozhuangEffect.Read(from.Part())); break;
                case 73: row.taozhuang.Add(Taozhuang.Read(from.Part())); break;
                case 74: row.zhengba_group.Add(ZhengbaGroup.Read(from.Part())); break;
                case 75: row.zhengba_final.Add(ZhengbaFinal.Read(from.Part())); break;
                case 76: row.yuanyang_activity.Add(Activity.Read(from.Part())); break;
                case 77: row.act4_attack_award.Add(Act4AttackAward.Read(from.Part())); break;
                case 78: row.act4_damage_award.Add(Act4DamageAward.Read(from.Part())); break;
                case 79: row.act4_draw_pool.Add(Act4DrawPool.Read(from.Part())); break;
                case 80: row.india_explore.Add(IndiaExplore.Read(from.Part())); break;
                case 81: row.formula_upcapacity.Add(Fuse.Read(from.Part())); break;
                case 82: row.challenge_stage_rewards.Add(ChallengeStageRewards.Read(from.Part())); break;
                case 83: row.challenge_ranking_rewards.Add(ChallengeRankingRewards.Read(from.Part())); break;
                case 84: row.skin.Add(Skin.Read(from.Part())); break;
                default: from.Skip(); break;
            }
        return row;
    }

    [ProtoContract]
    public partial class ItemCount : Extensible
    {
        [ProtoMember(1)] public int itemsn { get; set; }
        [ProtoMember(2)] public int count { get; set; }

        public static ItemCount Read(RowReader from)
        {
            var row = new ItemCount();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.itemsn = from.Int(); break;
                    case 2: row.count = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class IdNum : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int num { get; set; }

        public static IdNum Read(RowReader from)
        {
            var row = new IdNum();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.num = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Item : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5)] public int type { get; set; }
        [ProtoMember(6)] public int level { get; set; }
        [ProtoMember(7)] public bool is_usable { get; set; }
        [ProtoMember(8)] public bool is_recycle { get; set; }
        [ProtoMember(9)] public int price { get; set; }
        [ProtoMember(10)] public int price_tongbao { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12)] public bool is_trade { get; set; }
        [ProtoMember(13)] public bool overlap { get; set; }
        [ProtoMember(14)] public int rare { get; set; }
        [ProtoMember(15)] public int require_level { get; set; }
        [ProtoMember(16)] public int life_add { get; set; }
        [ProtoMember(17, IsPacked = true)] public List<int> attack_add { get; set; } = [];
        [ProtoMember(18)] public int defense_add { get; set; }
        [ProtoMember(19)] public int a_spd_add { get; set; }
        [ProtoMember(20)] public int volume_add { get; set; }
        [ProtoMember(21)] public int speed_add { get; set; }
        [ProtoMember(22)] public int hit_add { get; set; }
        [ProtoMember(23)] public int dodge_add { get; set; }
        [ProtoMember(24)] public int require_kungfu { get; set; }
        [ProtoMember(25)] public int fee { get; set; }
        [ProtoMember(26)] public int kungfuid { get; set; }
        [ProtoMember(27)] public int price_transfer { get; set; }
        [ProtoMember(28)] public int ship_exp { get; set; }
        [ProtoMember(29)] public int money { get; set; }
        [ProtoMember(30)] public int feiqian { get; set; }
        [ProtoMember(31)] public int honor { get; set; }
        [ProtoMember(32)] public int captain_exp { get; set; }
        [ProtoMember(33)] public int sell_num { get; set; }
        [ProtoMember(34)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(35)] public int value { get; set; }
        [ProtoMember(36)] public int fb_num { get; set; }
        [ProtoMember(37)] public int shell { get; set; }
        [ProtoMember(38)] public int pearl { get; set; }
        [ProtoMember(39)] public bool is_robbed { get; set; }
        [ProtoMember(40)] public int starfish { get; set; }
        [ProtoMember(41)] public int accu_add { get; set; }
        [ProtoMember(42)] public int glory { get; set; }
        [ProtoMember(43)] public int horn { get; set; }

        public static Item Read(RowReader from)
        {
            var row = new Item();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.quality = from.Int(); break;
                    case 5: row.type = from.Int(); break;
                    case 6: row.level = from.Int(); break;
                    case 7: row.is_usable = from.Bool(); break;
                    case 8: row.is_recycle = from.Bool(); break;
                    case 9: row.price = from.Int(); break;
                    case 10: row.price_tongbao = from.Int(); break;
                    case 11: row.intro = from.Text(); break;
                    case 12: row.is_trade = from.Bool(); break;
                    case 13: row.overlap = from.Bool(); break;
                    case 14: row.rare = from.Int(); break;
                    case 15: row.require_level = from.Int(); break;
                    case 16: row.life_add = from.Int(); break;
                    case 17: from.Ints(row.attack_add); break;
                    case 18: row.defense_add = from.Int(); break;
                    case 19: row.a_spd_add = from.Int(); break;
                    case 20: row.volume_add = from.Int(); break;
                    case 21: row.speed_add = from.Int(); break;
                    case 22: row.hit_add = from.Int(); break;
                    case 23: row.dodge_add = from.Int(); break;
                    case 24: row.require_kungfu = from.Int(); break;
                    case 25: row.fee = from.Int(); break;
                    case 26: row.kungfuid = from.Int(); break;
                    case 27: row.price_transfer = from.Int(); break;
                    case 28: row.ship_exp = from.Int(); break;
                    case 29: row.money = from.Int(); break;
                    case 30: row.feiqian = from.Int(); break;
                    case 31: row.honor = from.Int(); break;
                    case 32: row.captain_exp = from.Int(); break;
                    case 33: row.sell_num = from.Int(); break;
                    case 34: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 35: row.value = from.Int(); break;
                    case 36: row.fb_num = from.Int(); break;
                    case 37: row.shell = from.Int(); break;
                    case 38: row.pearl = from.Int(); break;
                    case 39: row.is_robbed = from.Bool(); break;
                    case 40: row.starfish = from.Int(); break;
                    case 41: row.accu_add = from.Int(); break;
                    case 42: row.glory = from.Int(); break;
                    case 43: row.horn = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ItemType : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";

        public static ItemType Read(RowReader from)
        {
            var row = new ItemType();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class StockClass : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int order { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> type { get; set; } = [];

        public static StockClass Read(RowReader from)
        {
            var row = new StockClass();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.order = from.Int(); break;
                    case 4: from.Ints(row.type); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Strengthen : Extensible
    {
        [ProtoMember(1)] public int slevel { get; set; }
        [ProtoMember(2)] public int y { get; set; }
        [ProtoMember(3)] public int cost { get; set; }
        [ProtoMember(4)] public int snum_succ { get; set; }
        [ProtoMember(5, IsPacked = true)] public List<int> snum_fail { get; set; } = [];
        [ProtoMember(6)] public int absolutely_succ { get; set; }
        [ProtoMember(7)] public int require_vip { get; set; }
        [ProtoMember(8)] public int max_succ { get; set; }

        public static Strengthen Read(RowReader from)
        {
            var row = new Strengthen();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.slevel = from.Int(); break;
                    case 2: row.y = from.Int(); break;
                    case 3: row.cost = from.Int(); break;
                    case 4: row.snum_succ = from.Int(); break;
                    case 5: from.Ints(row.snum_fail); break;
                    case 6: row.absolutely_succ = from.Int(); break;
                    case 7: row.require_vip = from.Int(); break;
                    case 8: row.max_succ = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Supgrade : Extensible
    {
        [ProtoMember(1)] public int slevel { get; set; }
        [ProtoMember(2, IsPacked = true)] public List<int> quality { get; set; } = [];
        [ProtoMember(3)] public int price { get; set; }
        [ProtoMember(4)] public int attack_add { get; set; }
        [ProtoMember(5)] public int defense_add { get; set; }
        [ProtoMember(6)] public int life_add { get; set; }
        [ProtoMember(7)] public int a_spd_add { get; set; }
        [ProtoMember(8)] public int require_level { get; set; }

        public static Supgrade Read(RowReader from)
        {
            var row = new Supgrade();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.slevel = from.Int(); break;
                    case 2: from.Ints(row.quality); break;
                    case 3: row.price = from.Int(); break;
                    case 4: row.attack_add = from.Int(); break;
                    case 5: row.defense_add = from.Int(); break;
                    case 6: row.life_add = from.Int(); break;
                    case 7: row.a_spd_add = from.Int(); break;
                    case 8: row.require_level = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Resolve : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public float x { get; set; }

        public static Resolve Read(RowReader from)
        {
            var row = new Resolve();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.product = from.Int(); break;
                    case 3: row.x = from.Float(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class FuseTab : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";

        public static FuseTab Read(RowReader from)
        {
            var row = new FuseTab();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Fuse : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(4)] public int price { get; set; }
        [ProtoMember(5)] public int tab { get; set; }
        [ProtoMember(6)] public int order { get; set; }
        [ProtoMember(7)] public int require_level { get; set; }

        public static Fuse Read(RowReader from)
        {
            var row = new Fuse();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.product = from.Int(); break;
                    case 3: row.material.Add(ItemCount.Read(from.Part())); break;
                    case 4: row.price = from.Int(); break;
                    case 5: row.tab = from.Int(); break;
                    case 6: row.order = from.Int(); break;
                    case 7: row.require_level = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Taozhuang : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        [ProtoMember(4), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(5, IsPacked = true)] public List<int> equipment { get; set; } = [];
        [ProtoMember(6)] public List<Taozhuang.Effect> effect { get; set; } = [];

        public static Taozhuang Read(RowReader from)
        {
            var row = new Taozhuang();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.quality = from.Int(); break;
                    case 4: row.intro = from.Text(); break;
                    case 5: from.Ints(row.equipment); break;
                    case 6: row.effect.Add(Taozhuang.Effect.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }

        [ProtoContract]
        public partial class Effect : Extensible
        {
            [ProtoMember(1)] public int x { get; set; }
            [ProtoMember(2)] public int effect { get; set; }

            public static Effect Read(RowReader from)
            {
                var row = new Effect();
                for (var tag = from.Next(); tag != 0; tag = from.Next())
                    switch (tag)
                    {
                        case 1: row.x = from.Int(); break;
                        case 2: row.effect = from.Int(); break;
                        default: from.Skip(); break;
                    }
                return row;
            }
        }
    }

    [ProtoContract]
    public partial class TaozhuangEffect : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3)] public List<TaozhuangEffect.Param> param { get; set; } = [];

        public static TaozhuangEffect Read(RowReader from)
        {
            var row = new TaozhuangEffect();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: row.param.Add(TaozhuangEffect.Param.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }

        [ProtoContract]
        public partial class Param : Extensible
        {
            [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
            [ProtoMember(2)] public float value { get; set; }
            [ProtoMember(3), DefaultValue("")] public string name2 { get; set; } = "";

            public static Param Read(RowReader from)
            {
                var row = new Param();
                for (var tag = from.Next(); tag != 0; tag = from.Next())
                    switch (tag)
                    {
                        case 1: row.name = from.Text(); break;
                        case 2: row.value = from.Float(); break;
                        case 3: row.name2 = from.Text(); break;
                        default: from.Skip(); break;
                    }
                return row;
            }
        }
    }

    [ProtoContract]
    public partial class Goods : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5)] public int unlock_cost { get; set; }
        [ProtoMember(6), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(7)] public int campid { get; set; }
        [ProtoMember(8)] public int unlock_formula { get; set; }
        [ProtoMember(9)] public int type { get; set; }
        [ProtoMember(10)] public int unlock_level { get; set; }

        public static Goods Read(RowReader from)
        {
            var row = new Goods();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.quality = from.Int(); break;
                    case 5: row.unlock_cost = from.Int(); break;
                    case 6: row.intro = from.Text(); break;
                    case 7: row.campid = from.Int(); break;
                    case 8: row.unlock_formula = from.Int(); break;
                    case 9: row.type = from.Int(); break;
                    case 10: row.unlock_level = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Ship : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int prev_id { get; set; }
        [ProtoMember(4)] public List<string> next_id { get; set; } = [];
        [ProtoMember(5)] public int grade { get; set; }
        [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(7)] public int bodyresid { get; set; }
        [ProtoMember(8)] public int level { get; set; }
        [ProtoMember(9)] public int level_max { get; set; }
        [ProtoMember(10)] public int price { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12)] public int quality { get; set; }
        [ProtoMember(13)] public int lifemax { get; set; }
        [ProtoMember(14)] public int attack { get; set; }
        [ProtoMember(15)] public int defense { get; set; }
        [ProtoMember(16)] public int a_spd { get; set; }
        [ProtoMember(17)] public int volume { get; set; }
        [ProtoMember(18)] public int speed { get; set; }
        [ProtoMember(19)] public int compose_max { get; set; }
        [ProtoMember(20)] public List<Ship.EquipNum> equip_num { get; set; } = [];
        [ProtoMember(21)] public int staff_num { get; set; }

        public static Ship Read(RowReader from)
        {
            var row = new Ship();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.prev_id = from.Int(); break;
                    case 4: row.next_id.Add(from.Text()); break;
                    case 5: row.grade = from.Int(); break;
                    case 6: row.resid = from.Text(); break;
                    case 7: row.bodyresid = from.Int(); break;
                    case 8: row.level = from.Int(); break;
                    case 9: row.level_max = from.Int(); break;
                    case 10: row.price = from.Int(); break;
                    case 11: row.intro = from.Text(); break;
                    case 12: row.quality = from.Int(); break;
                    case 13: row.lifemax = from.Int(); break;
                    case 14: row.attack = from.Int(); break;
                    case 15: row.defense = from.Int(); break;
                    case 16: row.a_spd = from.Int(); break;
                    case 17: row.volume = from.Int(); break;
                    case 18: row.speed = from.Int(); break;
                    case 19: row.compose_max = from.Int(); break;
                    case 20: row.equip_num.Add(Ship.EquipNum.Read(from.Part())); break;
                    case 21: row.staff_num = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }

        [ProtoContract]
        public partial class EquipNum : Extensible
        {
            [ProtoMember(1)] public int cang { get; set; }
            [ProtoMember(2)] public int jia { get; set; }
            [ProtoMember(3)] public int dan { get; set; }
            [ProtoMember(4)] public int fan { get; set; }
            [ProtoMember(5)] public int xiang { get; set; }
            [ProtoMember(6)] public int pao { get; set; }

            public static EquipNum Read(RowReader from)
            {
                var row = new EquipNum();
                for (var tag = from.Next(); tag != 0; tag = from.Next())
                    switch (tag)
                    {
                        case 1: row.cang = from.Int(); break;
                        case 2: row.jia = from.Int(); break;
                        case 3: row.dan = from.Int(); break;
                        case 4: row.fan = from.Int(); break;
                        case 5: row.xiang = from.Int(); break;
                        case 6: row.pao = from.Int(); break;
                        default: from.Skip(); break;
                    }
                return row;
            }
        }
    }

    [ProtoContract]
    public partial class Compose : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int require_level { get; set; }
        [ProtoMember(3)] public long price { get; set; }
        [ProtoMember(4)] public int shipsn { get; set; }
        [ProtoMember(5)] public List<ItemCount> material { get; set; } = [];

        public static Compose Read(RowReader from)
        {
            var row = new Compose();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.require_level = from.Int(); break;
                    case 3: row.price = from.Long(); break;
                    case 4: row.shipsn = from.Int(); break;
                    case 5: row.material.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Level : Extensible
    {
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2)] public int honor { get; set; }
        [ProtoMember(3)] public int exp { get; set; }
        [ProtoMember(4)] public int captain_exp { get; set; }
        [ProtoMember(5)] public int kill_exp { get; set; }
        [ProtoMember(6)] public int ex_honor { get; set; }
        [ProtoMember(7)] public int ex_add { get; set; }
        [ProtoMember(8)] public int captain_upgrade { get; set; }

        public static Level Read(RowReader from)
        {
            var row = new Level();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.level = from.Int(); break;
                    case 2: row.honor = from.Int(); break;
                    case 3: row.exp = from.Int(); break;
                    case 4: row.captain_exp = from.Int(); break;
                    case 5: row.kill_exp = from.Int(); break;
                    case 6: row.ex_honor = from.Int(); break;
                    case 7: row.ex_add = from.Int(); break;
                    case 8: row.captain_upgrade = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class LevelAward : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int level { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public int shell { get; set; }
        [ProtoMember(8)] public int sell_num { get; set; }
        [ProtoMember(9)] public int fb_num { get; set; }

        public static LevelAward Read(RowReader from)
        {
            var row = new LevelAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.level = from.Int(); break;
                    case 3: row.money = from.Int(); break;
                    case 4: row.feiqian = from.Int(); break;
                    case 5: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 6: row.pearl = from.Int(); break;
                    case 7: row.shell = from.Int(); break;
                    case 8: row.sell_num = from.Int(); break;
                    case 9: row.fb_num = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Commando : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string bodyresid { get; set; } = "";
        [ProtoMember(5)] public int sex { get; set; }
        [ProtoMember(6)] public int quality { get; set; }
        [ProtoMember(7)] public int capacity { get; set; }
        [ProtoMember(8)] public int currency { get; set; }
        [ProtoMember(9)] public int cost { get; set; }
        [ProtoMember(10, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12)] public int life_add { get; set; }
        [ProtoMember(13)] public int attack_add { get; set; }
        [ProtoMember(14)] public int defense_add { get; set; }
        [ProtoMember(15)] public int a_spd_add { get; set; }
        [ProtoMember(16, IsPacked = true)] public List<int> kungfulist2 { get; set; } = [];
        [ProtoMember(17)] public List<ItemCount> material { get; set; } = [];

        public static Commando Read(RowReader from)
        {
            var row = new Commando();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.bodyresid = from.Text(); break;
                    case 5: row.sex = from.Int(); break;
                    case 6: row.quality = from.Int(); break;
                    case 7: row.capacity = from.Int(); break;
                    case 8: row.currency = from.Int(); break;
                    case 9: row.cost = from.Int(); break;
                    case 10: from.Ints(row.kungfulist); break;
                    case 11: row.intro = from.Text(); break;
                    case 12: row.life_add = from.Int(); break;
                    case 13: row.attack_add = from.Int(); break;
                    case 14: row.defense_add = from.Int(); break;
                    case 15: row.a_spd_add = from.Int(); break;
                    case 16: from.Ints(row.kungfulist2); break;
                    case 17: row.material.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Upstar : Extensible
    {
        [ProtoMember(1)] public int quality { get; set; }
        [ProtoMember(2)] public int price { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];

        public static Upstar Read(RowReader from)
        {
            var row = new Upstar();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.quality = from.Int(); break;
                    case 2: row.price = from.Int(); break;
                    case 3: row.material.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Excite : Extensible
    {
        [ProtoMember(1, IsPacked = true)] public List<int> num { get; set; } = [];
        [ProtoMember(2)] public int cost { get; set; }

        public static Excite Read(RowReader from)
        {
            var row = new Excite();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: from.Ints(row.num); break;
                    case 2: row.cost = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Upcapacity : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int captainsn { get; set; }
        [ProtoMember(3)] public int old_capacity { get; set; }
        [ProtoMember(4), DefaultValue("")] public string up_name { get; set; } = "";
        [ProtoMember(5)] public int up_capacity { get; set; }
        [ProtoMember(6)] public int up_quality { get; set; }
        [ProtoMember(7)] public int price { get; set; }
        [ProtoMember(8)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(9)] public int life_add { get; set; }
        [ProtoMember(10)] public int attack_add { get; set; }
        [ProtoMember(11)] public int defense_add { get; set; }
        [ProtoMember(12)] public int a_spd_add { get; set; }
        [ProtoMember(13)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(14), DefaultValue("")] public string intro { get; set; } = "";

        public static Upcapacity Read(RowReader from)
        {
            var row = new Upcapacity();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.captainsn = from.Int(); break;
                    case 3: row.old_capacity = from.Int(); break;
                    case 4: row.up_name = from.Text(); break;
                    case 5: row.up_capacity = from.Int(); break;
                    case 6: row.up_quality = from.Int(); break;
                    case 7: row.price = from.Int(); break;
                    case 8: row.material.Add(ItemCount.Read(from.Part())); break;
                    case 9: row.life_add = from.Int(); break;
                    case 10: row.attack_add = from.Int(); break;
                    case 11: row.defense_add = from.Int(); break;
                    case 12: row.a_spd_add = from.Int(); break;
                    case 13: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 14: row.intro = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class CaptainCombo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> captain { get; set; } = [];
        [ProtoMember(5)] public int capacity { get; set; }
        [ProtoMember(6)] public int life_add { get; set; }
        [ProtoMember(7)] public int attack_add { get; set; }
        [ProtoMember(8)] public int defense_add { get; set; }
        [ProtoMember(9)] public int a_spd_add { get; set; }
        [ProtoMember(10)] public int volume_add { get; set; }
        [ProtoMember(11)] public int speed_add { get; set; }
        [ProtoMember(12)] public int hit_add { get; set; }
        [ProtoMember(13)] public int dodge_add { get; set; }
        [ProtoMember(14), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(15)] public int order { get; set; }
        [ProtoMember(16)] public int accu_add { get; set; }

        public static CaptainCombo Read(RowReader from)
        {
            var row = new CaptainCombo();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.quality = from.Int(); break;
                    case 4: from.Ints(row.captain); break;
                    case 5: row.capacity = from.Int(); break;
                    case 6: row.life_add = from.Int(); break;
                    case 7: row.attack_add = from.Int(); break;
                    case 8: row.defense_add = from.Int(); break;
                    case 9: row.a_spd_add = from.Int(); break;
                    case 10: row.volume_add = from.Int(); break;
                    case 11: row.speed_add = from.Int(); break;
                    case 12: row.hit_add = from.Int(); break;
                    case 13: row.dodge_add = from.Int(); break;
                    case 14: row.intro = from.Text(); break;
                    case 15: row.order = from.Int(); break;
                    case 16: row.accu_add = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class CaptainComboAdd : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3)] public int n { get; set; }
        [ProtoMember(4)] public float add { get; set; }
        [ProtoMember(5)] public int order { get; set; }

        public static CaptainComboAdd Read(RowReader from)
        {
            var row = new CaptainComboAdd();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: row.n = from.Int(); break;
                    case 4: row.add = from.Float(); break;
                    case 5: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Kungfu : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5)] public int level { get; set; }
        [ProtoMember(6)] public int type { get; set; }
        [ProtoMember(15), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(16)] public int next_id { get; set; }
        [ProtoMember(17)] public int fee { get; set; }
        [ProtoMember(18)] public List<ItemCount> book { get; set; } = [];
        [ProtoMember(19)] public float n { get; set; }
        [ProtoMember(20)] public float n2 { get; set; }
        [ProtoMember(21)] public int grade { get; set; }
        [ProtoMember(22)] public float n3 { get; set; }

        public static Kungfu Read(RowReader from)
        {
            var row = new Kungfu();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.quality = from.Int(); break;
                    case 5: row.level = from.Int(); break;
                    case 6: row.type = from.Int(); break;
                    case 15: row.intro = from.Text(); break;
                    case 16: row.next_id = from.Int(); break;
                    case 17: row.fee = from.Int(); break;
                    case 18: row.book.Add(ItemCount.Read(from.Part())); break;
                    case 19: row.n = from.Float(); break;
                    case 20: row.n2 = from.Float(); break;
                    case 21: row.grade = from.Int(); break;
                    case 22: row.n3 = from.Float(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class KungfuGuide : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int tab { get; set; }
        [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(6, IsPacked = true)] public List<int> kungfu { get; set; } = [];
        [ProtoMember(7)] public int order { get; set; }

        public static KungfuGuide Read(RowReader from)
        {
            var row = new KungfuGuide();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.tab = from.Int(); break;
                    case 3: row.name = from.Text(); break;
                    case 4: row.quality = from.Int(); break;
                    case 5: row.resid = from.Text(); break;
                    case 6: from.Ints(row.kungfu); break;
                    case 7: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class KungfuType : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int scope { get; set; }
        [ProtoMember(4)] public int is_master { get; set; }
        [ProtoMember(5)] public int order { get; set; }

        public static KungfuType Read(RowReader from)
        {
            var row = new KungfuType();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.scope = from.Int(); break;
                    case 4: row.is_master = from.Int(); break;
                    case 5: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Formula : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(4)] public int known_num { get; set; }
        [ProtoMember(5)] public int goods_num { get; set; }
        [ProtoMember(6)] public List<ItemCount> crack_item { get; set; } = [];

        public static Formula Read(RowReader from)
        {
            var row = new Formula();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.product = from.Int(); break;
                    case 3: row.material.Add(ItemCount.Read(from.Part())); break;
                    case 4: row.known_num = from.Int(); break;
                    case 5: row.goods_num = from.Int(); break;
                    case 6: row.crack_item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class FormulaMaterial : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(4)] public int succ_rate { get; set; }
        [ProtoMember(5)] public int succ_rate_out { get; set; }

        public static FormulaMaterial Read(RowReader from)
        {
            var row = new FormulaMaterial();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.product = from.Int(); break;
                    case 3: row.material.Add(ItemCount.Read(from.Part())); break;
                    case 4: row.succ_rate = from.Int(); break;
                    case 5: row.succ_rate_out = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class CardCost : Extensible
    {
        [ProtoMember(1)] public int quality { get; set; }
        [ProtoMember(2)] public int cost { get; set; }

        public static CardCost Read(RowReader from)
        {
            var row = new CardCost();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.quality = from.Int(); break;
                    case 2: row.cost = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Cardbag : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        [ProtoMember(4)] public int itemsn { get; set; }
        [ProtoMember(5)] public int num { get; set; }

        public static Cardbag Read(RowReader from)
        {
            var row = new Cardbag();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.tongbao = from.Int(); break;
                    case 4: row.itemsn = from.Int(); break;
                    case 5: row.num = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Share : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3)] public int param { get; set; }
        [ProtoMember(4), DefaultValue("")] public string url { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string quote { get; set; } = "";
        [ProtoMember(6), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(7), DefaultValue("")] public string desc { get; set; } = "";

        public static Share Read(RowReader from)
        {
            var row = new Share();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: row.param = from.Int(); break;
                    case 4: row.url = from.Text(); break;
                    case 5: row.quote = from.Text(); break;
                    case 6: row.plat = from.Text(); break;
                    case 7: row.desc = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ItemVar : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2)] public List<ItemCount> item { get; set; } = [];

        public static ItemVar Read(RowReader from)
        {
            var row = new ItemVar();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.name = from.Text(); break;
                    case 2: row.item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class InvitecodeAward : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int money { get; set; }
        [ProtoMember(3)] public int feiqian { get; set; }
        [ProtoMember(4)] public List<ItemCount> item { get; set; } = [];

        public static InvitecodeAward Read(RowReader from)
        {
            var row = new InvitecodeAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.money = from.Int(); break;
                    case 3: row.feiqian = from.Int(); break;
                    case 4: row.item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class FriendAward : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int level { get; set; }
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(7)] public int pearl { get; set; }
        [ProtoMember(8)] public int vip_exp { get; set; }

        public static FriendAward Read(RowReader from)
        {
            var row = new FriendAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.num = from.Int(); break;
                    case 3: row.level = from.Int(); break;
                    case 4: row.money = from.Int(); break;
                    case 5: row.feiqian = from.Int(); break;
                    case 6: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 7: row.pearl = from.Int(); break;
                    case 8: row.vip_exp = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Camp : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3, IsPacked = true)] public List<int> init_scene_pos { get; set; } = [];

        public static Camp Read(RowReader from)
        {
            var row = new Camp();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: from.Ints(row.init_scene_pos); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class City : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string bgresid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public bool is_main { get; set; }
        [ProtoMember(6)] public int is_entry { get; set; }
        [ProtoMember(7, IsPacked = true)] public List<int> px_pos { get; set; } = [];
        [ProtoMember(8, IsPacked = true)] public List<int> pos { get; set; } = [];
        [ProtoMember(9)] public int campid { get; set; }
        [ProtoMember(10), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(11)] public int main_task { get; set; }

        public static City Read(RowReader from)
        {
            var row = new City();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.bgresid = from.Text(); break;
                    case 4: row.resid = from.Text(); break;
                    case 5: row.is_main = from.Bool(); break;
                    case 6: row.is_entry = from.Int(); break;
                    case 7: from.Ints(row.px_pos); break;
                    case 8: from.Ints(row.pos); break;
                    case 9: row.campid = from.Int(); break;
                    case 10: row.intro = from.Text(); break;
                    case 11: row.main_task = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Gcity : Extensible
    {
        [ProtoMember(1)] public int city { get; set; }
        [ProtoMember(2)] public int goods1 { get; set; }
        [ProtoMember(3)] public int goods2 { get; set; }
        [ProtoMember(4)] public int goods3 { get; set; }
        [ProtoMember(5)] public int goods4 { get; set; }
        [ProtoMember(6)] public int goods5 { get; set; }

        public static Gcity Read(RowReader from)
        {
            var row = new Gcity();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.city = from.Int(); break;
                    case 2: row.goods1 = from.Int(); break;
                    case 3: row.goods2 = from.Int(); break;
                    case 4: row.goods3 = from.Int(); break;
                    case 5: row.goods4 = from.Int(); break;
                    case 6: row.goods5 = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Scene : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4), DefaultValue("")] public string path { get; set; } = "";

        public static Scene Read(RowReader from)
        {
            var row = new Scene();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.campid = from.Int(); break;
                    case 4: row.path = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Road : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int startid { get; set; }
        [ProtoMember(5)] public int endid { get; set; }
        [ProtoMember(6)] public int length { get; set; }

        public static Road Read(RowReader from)
        {
            var row = new Road();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.startid = from.Int(); break;
                    case 5: row.endid = from.Int(); break;
                    case 6: row.length = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class YuanyangGcity : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int goods { get; set; }
        [ProtoMember(3)] public int gcity { get; set; }

        public static YuanyangGcity Read(RowReader from)
        {
            var row = new YuanyangGcity();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.goods = from.Int(); break;
                    case 3: row.gcity = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class YuanyangOpen : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3, IsPacked = true)] public List<int> starttime { get; set; } = [];
        [ProtoMember(4, IsPacked = true)] public List<int> endtime { get; set; } = [];

        public static YuanyangOpen Read(RowReader from)
        {
            var row = new YuanyangOpen();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.campid = from.Int(); break;
                    case 3: from.Ints(row.starttime); break;
                    case 4: from.Ints(row.endtime); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Task : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string guide { get; set; } = "";
        [ProtoMember(5)] public int type { get; set; }
        [ProtoMember(6, IsPacked = true)] public List<int> param { get; set; } = [];
        [ProtoMember(7)] public int money { get; set; }
        [ProtoMember(8)] public int feiqian { get; set; }
        [ProtoMember(9)] public int honor { get; set; }
        [ProtoMember(10)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(11)] public int next_id { get; set; }
        [ProtoMember(12, IsPacked = true)] public List<int> require_level { get; set; } = [];
        [ProtoMember(13)] public int order { get; set; }
        [ProtoMember(14), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(15)] public int ship_exp { get; set; }
        [ProtoMember(16)] public int captain_exp { get; set; }
        [ProtoMember(17)] public int pearl { get; set; }
        [ProtoMember(18)] public int is_autosubmit { get; set; }
        [ProtoMember(19)] public int campid { get; set; }
        [ProtoMember(20)] public int vip_exp { get; set; }

        public static Task Read(RowReader from)
        {
            var row = new Task();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.intro = from.Text(); break;
                    case 4: row.guide = from.Text(); break;
                    case 5: row.type = from.Int(); break;
                    case 6: from.Ints(row.param); break;
                    case 7: row.money = from.Int(); break;
                    case 8: row.feiqian = from.Int(); break;
                    case 9: row.honor = from.Int(); break;
                    case 10: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 11: row.next_id = from.Int(); break;
                    case 12: from.Ints(row.require_level); break;
                    case 13: row.order = from.Int(); break;
                    case 14: row.resid = from.Text(); break;
                    case 15: row.ship_exp = from.Int(); break;
                    case 16: row.captain_exp = from.Int(); break;
                    case 17: row.pearl = from.Int(); break;
                    case 18: row.is_autosubmit = from.Int(); break;
                    case 19: row.campid = from.Int(); break;
                    case 20: row.vip_exp = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class TimeAward : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int time { get; set; }
        [ProtoMember(3)] public int currency { get; set; }
        [ProtoMember(4)] public int value { get; set; }

        public static TimeAward Read(RowReader from)
        {
            var row = new TimeAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.time = from.Int(); break;
                    case 3: row.currency = from.Int(); break;
                    case 4: row.value = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Activity : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int type { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public int weekday { get; set; }
        [ProtoMember(6, IsPacked = true)] public List<int> starttime { get; set; } = [];
        [ProtoMember(7, IsPacked = true)] public List<int> endtime { get; set; } = [];
        [ProtoMember(8)] public int order { get; set; }
        [ProtoMember(9), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(10)] public int campid { get; set; }
        [ProtoMember(11)] public int num { get; set; }
        [ProtoMember(12)] public int forecast { get; set; }

        public static Activity Read(RowReader from)
        {
            var row = new Activity();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.type = from.Int(); break;
                    case 4: row.resid = from.Text(); break;
                    case 5: row.weekday = from.Int(); break;
                    case 6: from.Ints(row.starttime); break;
                    case 7: from.Ints(row.endtime); break;
                    case 8: row.order = from.Int(); break;
                    case 9: row.intro = from.Text(); break;
                    case 10: row.campid = from.Int(); break;
                    case 11: row.num = from.Int(); break;
                    case 12: row.forecast = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Sign : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(6)] public int honor { get; set; }
        [ProtoMember(7)] public int sell_num { get; set; }
        [ProtoMember(8)] public int fb_num { get; set; }
        [ProtoMember(9)] public int shell { get; set; }
        [ProtoMember(10)] public int vip_exp { get; set; }

        public static Sign Read(RowReader from)
        {
            var row = new Sign();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.resid = from.Text(); break;
                    case 3: row.money = from.Int(); break;
                    case 4: row.feiqian = from.Int(); break;
                    case 5: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 6: row.honor = from.Int(); break;
                    case 7: row.sell_num = from.Int(); break;
                    case 8: row.fb_num = from.Int(); break;
                    case 9: row.shell = from.Int(); break;
                    case 10: row.vip_exp = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Fuben : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int require_vip { get; set; }
        [ProtoMember(4)] public int currency { get; set; }
        [ProtoMember(5)] public int cost { get; set; }
        [ProtoMember(6)] public List<Fuben.VipFreenum> vip_freenum { get; set; } = [];
        [ProtoMember(7), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(8)] public List<IdNum> lost { get; set; } = [];
        [ProtoMember(9)] public int time { get; set; }
        [ProtoMember(10), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(11)] public int length { get; set; }
        [ProtoMember(12), DefaultValue("")] public string left { get; set; } = "";
        [ProtoMember(13), DefaultValue("")] public string right { get; set; } = "";
        [ProtoMember(14)] public List<Fuben.Boss> boss { get; set; } = [];
        [ProtoMember(15)] public List<Fuben.Boss> pass_boss { get; set; } = [];
        [ProtoMember(16)] public int tab { get; set; }
        [ProtoMember(17)] public int power { get; set; }
        [ProtoMember(18)] public IdNum? unlock { get; set; }
        [ProtoMember(19)] public int complete { get; set; }

        public static Fuben Read(RowReader from)
        {
            var row = new Fuben();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.require_vip = from.Int(); break;
                    case 4: row.currency = from.Int(); break;
                    case 5: row.cost = from.Int(); break;
                    case 6: row.vip_freenum.Add(Fuben.VipFreenum.Read(from.Part())); break;
                    case 7: row.intro = from.Text(); break;
                    case 8: row.lost.Add(IdNum.Read(from.Part())); break;
                    case 9: row.time = from.Int(); break;
                    case 10: row.resid = from.Text(); break;
                    case 11: row.length = from.Int(); break;
                    case 12: row.left = from.Text(); break;
                    case 13: row.right = from.Text(); break;
                    case 14: row.boss.Add(Fuben.Boss.Read(from.Part())); break;
                    case 15: row.pass_boss.Add(Fuben.Boss.Read(from.Part())); break;
                    case 16: row.tab = from.Int(); break;
                    case 17: row.power = from.Int(); break;
                    case 18: row.unlock = IdNum.Read(from.Part()); break;
                    case 19: row.complete = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }

        [ProtoContract]
        public partial class Boss : Extensible
        {
            [ProtoMember(1)] public int id { get; set; }
            [ProtoMember(2)] public int x { get; set; }
            [ProtoMember(3)] public int num { get; set; }

            public static Boss Read(RowReader from)
            {
                var row = new Boss();
                for (var tag = from.Next(); tag != 0; tag = from.Next())
                    switch (tag)
                    {
                        case 1: row.id = from.Int(); break;
                        case 2: row.x = from.Int(); break;
                        case 3: row.num = from.Int(); break;
                        default: from.Skip(); break;
                    }
                return row;
            }
        }

        [ProtoContract]
        public partial class VipFreenum : Extensible
        {
            [ProtoMember(1)] public int vip { get; set; }
            [ProtoMember(2)] public int num { get; set; }

            public static VipFreenum Read(RowReader from)
            {
                var row = new VipFreenum();
                for (var tag = from.Next(); tag != 0; tag = from.Next())
                    switch (tag)
                    {
                        case 1: row.vip = from.Int(); break;
                        case 2: row.num = from.Int(); break;
                        default: from.Skip(); break;
                    }
                return row;
            }
        }
    }

    [ProtoContract]
    public partial class FubenTab : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int order { get; set; }

        public static FubenTab Read(RowReader from)
        {
            var row = new FubenTab();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Name : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string guildname { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string intro { get; set; } = "";

        public static Name Read(RowReader from)
        {
            var row = new Name();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.guildname = from.Text(); break;
                    case 5: row.intro = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class DareAward : Extensible
    {
        [ProtoMember(1, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(2, IsPacked = true)] public List<int> level { get; set; } = [];
        [ProtoMember(3)] public List<ItemCount> item { get; set; } = [];

        public static DareAward Read(RowReader from)
        {
            var row = new DareAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: from.Ints(row.rank); break;
                    case 2: from.Ints(row.level); break;
                    case 3: row.item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Dialogset : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3, IsPacked = true)] public List<int> param { get; set; } = [];
        [ProtoMember(4, IsPacked = true)] public List<int> captain { get; set; } = [];
        [ProtoMember(5, IsPacked = true)] public List<int> data { get; set; } = [];
        [ProtoMember(6)] public bool is_mark { get; set; }

        public static Dialogset Read(RowReader from)
        {
            var row = new Dialogset();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: from.Ints(row.param); break;
                    case 4: from.Ints(row.captain); break;
                    case 5: from.Ints(row.data); break;
                    case 6: row.is_mark = from.Bool(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Dialog : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(5)] public bool top { get; set; }
        [ProtoMember(6)] public int mode { get; set; }
        [ProtoMember(7)] public List<float> hit_size { get; set; } = [];
        [ProtoMember(8)] public List<float> hit_pos { get; set; } = [];
        [ProtoMember(9)] public List<float> arrow_pos { get; set; } = [];
        [ProtoMember(10)] public float arrow_rot { get; set; }
        [ProtoMember(11)] public int btn { get; set; }

        public static Dialog Read(RowReader from)
        {
            var row = new Dialog();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.text = from.Text(); break;
                    case 5: row.top = from.Bool(); break;
                    case 6: row.mode = from.Int(); break;
                    case 7: row.hit_size.Add(from.Float()); break;
                    case 8: row.hit_pos.Add(from.Float()); break;
                    case 9: row.arrow_pos.Add(from.Float()); break;
                    case 10: row.arrow_rot = from.Float(); break;
                    case 11: row.btn = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Btn : Extensible
    {
        [ProtoMember(1)] public int btn { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int dialog { get; set; }
        [ProtoMember(4)] public int level { get; set; }

        public static Btn Read(RowReader from)
        {
            var row = new Btn();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.btn = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.dialog = from.Int(); break;
                    case 4: row.level = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class GuideType : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";

        public static GuideType Read(RowReader from)
        {
            var row = new GuideType();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class GuideTable : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
        [ProtoMember(4)] public int btn { get; set; }
        [ProtoMember(5), DefaultValue("")] public string jump { get; set; } = "";
        [ProtoMember(6)] public int order { get; set; }

        public static GuideTable Read(RowReader from)
        {
            var row = new GuideTable();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: row.content = from.Text(); break;
                    case 4: row.btn = from.Int(); break;
                    case 5: row.jump = from.Text(); break;
                    case 6: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class TipsTable : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(4)] public int campid { get; set; }

        public static TipsTable Read(RowReader from)
        {
            var row = new TipsTable();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.type = from.Int(); break;
                    case 3: row.text = from.Text(); break;
                    case 4: row.campid = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Text : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string text { get; set; } = "";

        public static Text Read(RowReader from)
        {
            var row = new Text();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.text = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class RoleNames : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2)] public List<string> value { get; set; } = [];

        public static RoleNames Read(RowReader from)
        {
            var row = new RoleNames();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.name = from.Text(); break;
                    case 2: row.value.Add(from.Text()); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Fsa : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
        [ProtoMember(3)] public bool is_chat { get; set; }
        [ProtoMember(4)] public bool is_trot { get; set; }
        [ProtoMember(5)] public bool is_fightend { get; set; }

        public static Fsa Read(RowReader from)
        {
            var row = new Fsa();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.content = from.Text(); break;
                    case 3: row.is_chat = from.Bool(); break;
                    case 4: row.is_trot = from.Bool(); break;
                    case 5: row.is_fightend = from.Bool(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Title : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string abbr { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5, IsPacked = true)] public List<int> param { get; set; } = [];
        [ProtoMember(6)] public int price { get; set; }
        [ProtoMember(7)] public int xunbao { get; set; }
        [ProtoMember(8)] public int ship_level_add { get; set; }
        [ProtoMember(9)] public int captain_level_add { get; set; }
        [ProtoMember(10)] public bool is_reset { get; set; }
        [ProtoMember(11)] public int upgrade_freenum { get; set; }
        [ProtoMember(12)] public int badge { get; set; }
        [ProtoMember(13), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(14), DefaultValue("")] public string intro2 { get; set; } = "";
        [ProtoMember(15)] public int captain_add { get; set; }
        [ProtoMember(16)] public int staff_add { get; set; }
        [ProtoMember(17), DefaultValue("")] public string staff_text { get; set; } = "";
        [ProtoMember(18)] public int campid { get; set; }

        public static Title Read(RowReader from)
        {
            var row = new Title();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.abbr = from.Text(); break;
                    case 4: row.quality = from.Int(); break;
                    case 5: from.Ints(row.param); break;
                    case 6: row.price = from.Int(); break;
                    case 7: row.xunbao = from.Int(); break;
                    case 8: row.ship_level_add = from.Int(); break;
                    case 9: row.captain_level_add = from.Int(); break;
                    case 10: row.is_reset = from.Bool(); break;
                    case 11: row.upgrade_freenum = from.Int(); break;
                    case 12: row.badge = from.Int(); break;
                    case 13: row.intro = from.Text(); break;
                    case 14: row.intro2 = from.Text(); break;
                    case 15: row.captain_add = from.Int(); break;
                    case 16: row.staff_add = from.Int(); break;
                    case 17: row.staff_text = from.Text(); break;
                    case 18: row.campid = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class TtPoint : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> point { get; set; } = [];
        [ProtoMember(5)] public List<ItemCount> win_item { get; set; } = [];
        [ProtoMember(6)] public List<ItemCount> season_item { get; set; } = [];

        public static TtPoint Read(RowReader from)
        {
            var row = new TtPoint();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.quality = from.Int(); break;
                    case 4: from.Ints(row.point); break;
                    case 5: row.win_item.Add(ItemCount.Read(from.Part())); break;
                    case 6: row.season_item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class TtDiamond : Extensible
    {
        [ProtoMember(1, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(2)] public List<ItemCount> season_item { get; set; } = [];

        public static TtDiamond Read(RowReader from)
        {
            var row = new TtDiamond();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: from.Ints(row.rank); break;
                    case 2: row.season_item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Diaobao : Extensible
    {
        [ProtoMember(1)] public int af { get; set; }
        [ProtoMember(2)] public int cd { get; set; }
        [ProtoMember(3, IsPacked = true)] public List<int> b { get; set; } = [];
        [ProtoMember(4, IsPacked = true)] public List<int> n { get; set; } = [];
        [ProtoMember(5, IsPacked = true)] public List<int> m { get; set; } = [];

        public static Diaobao Read(RowReader from)
        {
            var row = new Diaobao();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.af = from.Int(); break;
                    case 2: row.cd = from.Int(); break;
                    case 3: from.Ints(row.b); break;
                    case 4: from.Ints(row.n); break;
                    case 5: from.Ints(row.m); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class LostType : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";

        public static LostType Read(RowReader from)
        {
            var row = new LostType();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class YuanyangCompete : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2, IsPacked = true)] public List<int> starttime { get; set; } = [];
        [ProtoMember(3)] public int interval { get; set; }

        public static YuanyangCompete Read(RowReader from)
        {
            var row = new YuanyangCompete();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: from.Ints(row.starttime); break;
                    case 3: row.interval = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class CompeteCost : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int cost { get; set; }

        public static CompeteCost Read(RowReader from)
        {
            var row = new CompeteCost();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.cost = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class FormulaJewel : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3)] public int product { get; set; }
        [ProtoMember(4)] public List<ItemCount> material { get; set; } = [];

        public static FormulaJewel Read(RowReader from)
        {
            var row = new FormulaJewel();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.campid = from.Int(); break;
                    case 3: row.product = from.Int(); break;
                    case 4: row.material.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class FormulaBadge : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3)] public int product { get; set; }
        [ProtoMember(4)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(5)] public int type { get; set; }
        [ProtoMember(6)] public int value { get; set; }
        [ProtoMember(7), DefaultValue("")] public string intro { get; set; } = "";

        public static FormulaBadge Read(RowReader from)
        {
            var row = new FormulaBadge();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.campid = from.Int(); break;
                    case 3: row.product = from.Int(); break;
                    case 4: row.material.Add(ItemCount.Read(from.Part())); break;
                    case 5: row.type = from.Int(); break;
                    case 6: row.value = from.Int(); break;
                    case 7: row.intro = from.Text(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Act4AttackAward : Extensible
    {
        [ProtoMember(1)] public int itemsn { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int order { get; set; }

        public static Act4AttackAward Read(RowReader from)
        {
            var row = new Act4AttackAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.itemsn = from.Int(); break;
                    case 2: row.num = from.Int(); break;
                    case 3: row.order = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Act4DamageAward : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public long damage { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public int starfish { get; set; }
        [ProtoMember(7)] public int glory { get; set; }
        [ProtoMember(8)] public List<ItemCount> item { get; set; } = [];

        public static Act4DamageAward Read(RowReader from)
        {
            var row = new Act4DamageAward();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.damage = from.Long(); break;
                    case 3: row.money = from.Int(); break;
                    case 4: row.feiqian = from.Int(); break;
                    case 5: row.pearl = from.Int(); break;
                    case 6: row.starfish = from.Int(); break;
                    case 7: row.glory = from.Int(); break;
                    case 8: row.item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Act4DrawPool : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public List<ItemCount> item { get; set; } = [];

        public static Act4DrawPool Read(RowReader from)
        {
            var row = new Act4DrawPool();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.item.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ZhengbaGroup : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(7)] public int glory { get; set; }

        public static ZhengbaGroup Read(RowReader from)
        {
            var row = new ZhengbaGroup();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: from.Ints(row.rank); break;
                    case 3: row.money = from.Int(); break;
                    case 4: row.feiqian = from.Int(); break;
                    case 5: row.pearl = from.Int(); break;
                    case 6: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 7: row.glory = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ZhengbaFinal : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(8)] public int glory { get; set; }

        public static ZhengbaFinal Read(RowReader from)
        {
            var row = new ZhengbaFinal();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: from.Ints(row.rank); break;
                    case 4: row.money = from.Int(); break;
                    case 5: row.feiqian = from.Int(); break;
                    case 6: row.pearl = from.Int(); break;
                    case 7: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 8: row.glory = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Variable : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2)] public float value { get; set; }

        public static Variable Read(RowReader from)
        {
            var row = new Variable();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.name = from.Text(); break;
                    case 2: row.value = from.Float(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Vip : Extensible
    {
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public List<string> intro { get; set; } = [];
        [ProtoMember(4)] public int tongbao { get; set; }
        [ProtoMember(5)] public int free_addsnum { get; set; }
        [ProtoMember(6)] public int profit { get; set; }
        [ProtoMember(7)] public int treasure { get; set; }
        [ProtoMember(8)] public int arrivenum { get; set; }
        [ProtoMember(9)] public int compose { get; set; }
        [ProtoMember(10)] public int hang_exp { get; set; }
        [ProtoMember(11)] public int hang_time { get; set; }
        [ProtoMember(12)] public int free_pubnum { get; set; }
        [ProtoMember(13)] public int captain_max { get; set; }
        [ProtoMember(14)] public bool quickfight { get; set; }
        [ProtoMember(15)] public int fb_addnum { get; set; }
        [ProtoMember(16)] public int strengthen { get; set; }
        [ProtoMember(17)] public int reward_max { get; set; }
        [ProtoMember(18)] public int free_cmpfb { get; set; }
        [ProtoMember(19)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(20)] public bool onekey_card { get; set; }
        [ProtoMember(21)] public int wuzi { get; set; }
        [ProtoMember(22)] public int diaobao { get; set; }
        [ProtoMember(23)] public int xunbao { get; set; }
        [ProtoMember(24)] public int tianti { get; set; }
        [ProtoMember(25)] public int xunbox { get; set; }
        [ProtoMember(26)] public int horn { get; set; }

        public static Vip Read(RowReader from)
        {
            var row = new Vip();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.level = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.intro.Add(from.Text()); break;
                    case 4: row.tongbao = from.Int(); break;
                    case 5: row.free_addsnum = from.Int(); break;
                    case 6: row.profit = from.Int(); break;
                    case 7: row.treasure = from.Int(); break;
                    case 8: row.arrivenum = from.Int(); break;
                    case 9: row.compose = from.Int(); break;
                    case 10: row.hang_exp = from.Int(); break;
                    case 11: row.hang_time = from.Int(); break;
                    case 12: row.free_pubnum = from.Int(); break;
                    case 13: row.captain_max = from.Int(); break;
                    case 14: row.quickfight = from.Bool(); break;
                    case 15: row.fb_addnum = from.Int(); break;
                    case 16: row.strengthen = from.Int(); break;
                    case 17: row.reward_max = from.Int(); break;
                    case 18: row.free_cmpfb = from.Int(); break;
                    case 19: row.item.Add(ItemCount.Read(from.Part())); break;
                    case 20: row.onekey_card = from.Bool(); break;
                    case 21: row.wuzi = from.Int(); break;
                    case 22: row.diaobao = from.Int(); break;
                    case 23: row.xunbao = from.Int(); break;
                    case 24: row.tianti = from.Int(); break;
                    case 25: row.xunbox = from.Int(); break;
                    case 26: row.horn = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class IndiaExplore : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int teamid { get; set; }
        [ProtoMember(3)] public int cost { get; set; }
        [ProtoMember(4)] public int horn_max { get; set; }
        [ProtoMember(5), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(6)] public int xun_max { get; set; }

        public static IndiaExplore Read(RowReader from)
        {
            var row = new IndiaExplore();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.teamid = from.Int(); break;
                    case 3: row.cost = from.Int(); break;
                    case 4: row.horn_max = from.Int(); break;
                    case 5: row.intro = from.Text(); break;
                    case 6: row.xun_max = from.Int(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ChallengeStageRewards : Extensible
    {
        [ProtoMember(1)] public int stage { get; set; }
        [ProtoMember(2)] public List<ItemCount> rewards { get; set; } = [];

        public static ChallengeStageRewards Read(RowReader from)
        {
            var row = new ChallengeStageRewards();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.stage = from.Int(); break;
                    case 2: row.rewards.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class ChallengeRankingRewards : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2, IsPacked = true)] public List<int> ranking { get; set; } = [];
        [ProtoMember(3)] public List<ItemCount> rewards { get; set; } = [];

        public static ChallengeRankingRewards Read(RowReader from)
        {
            var row = new ChallengeRankingRewards();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: from.Ints(row.ranking); break;
                    case 3: row.rewards.Add(ItemCount.Read(from.Part())); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }

    [ProtoContract]
    public partial class Skin : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string bodyresid { get; set; } = "";
        [ProtoMember(5)] public int sex { get; set; }
        [ProtoMember(6)] public bool is_init { get; set; }

        public static Skin Read(RowReader from)
        {
            var row = new Skin();
            for (var tag = from.Next(); tag != 0; tag = from.Next())
                switch (tag)
                {
                    case 1: row.id = from.Int(); break;
                    case 2: row.name = from.Text(); break;
                    case 3: row.resid = from.Text(); break;
                    case 4: row.bodyresid = from.Text(); break;
                    case 5: row.sex = from.Int(); break;
                    case 6: row.is_init = from.Bool(); break;
                    default: from.Skip(); break;
                }
            return row;
        }
    }
}
