// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;
using Protocol;

namespace protobufdata;

[ProtoContract]
public partial class Param : Record
{
    /// <summary>
    /// Strings cannot be packed, so each entry goes out under its own key and length. The
    /// initializer gives an empty list, and protobuf-net adds what it reads to that list instead of
    /// replacing it. Reading the same data twice into one Param would therefore hold each row
    /// twice. An empty list writes no bytes, so empty and absent read back alike.
    /// </summary>
    [ProtoMember(1)] public List<string> badwords_grelt { get; set; } = [];
    /// <summary>
    /// The number in ProtoMember identifies this list in the data, not the property name. Renaming
    /// camp leaves stored data readable, while giving it another number sends old rows into a
    /// different list or drops them. Rows keep the order in which they were written, and being a
    /// List it has no index by id, so a lookup is a scan.
    /// </summary>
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
    /// <summary>
    /// Keys take one byte up to number 15 and two bytes from here on: (15 &lt;&lt; 3) | 2 is 122
    /// and fits in seven bits, while (16 &lt;&lt; 3) | 2 is 130 and does not. The cost is paid once
    /// per row.
    /// </summary>
    [ProtoMember(16)] public List<Upstar> upstar { get; set; } = [];
    [ProtoMember(17)] public List<Excite> excite { get; set; } = [];
    [ProtoMember(18)] public List<Name> name { get; set; } = [];
    [ProtoMember(19)] public List<Fuben> fuben { get; set; } = [];
    [ProtoMember(20)] public List<Strengthen> strengthen { get; set; } = [];
    [ProtoMember(21)] public List<Supgrade> supgrade { get; set; } = [];
    [ProtoMember(22)] public List<Text> text { get; set; } = [];
    [ProtoMember(23)] public List<FubenTab> fuben_tab { get; set; } = [];
    /// <summary>
    /// Task here is the nested Param.Task, because C# looks in the enclosing class before it looks
    /// at namespaces. It does not clash with System.Threading.Tasks.Task inside this class, but
    /// code outside has to write Param.Task.
    /// </summary>
    [ProtoMember(24)] public List<Task> main_task { get; set; } = [];
    [ProtoMember(25)] public List<Task> daily_task { get; set; } = [];
    [ProtoMember(26)] public List<Task> reward_task { get; set; } = [];
    /// <summary>
    /// Holds the same row type as the other task lists, so the compiler accepts a row put into the
    /// wrong one. On the wire only the numbers 24 to 27 and 62 tell these lists apart.
    /// </summary>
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
    /// <summary>
    /// Rows are full Item objects, as in the item list, but travel under number 37 instead of 12. A
    /// search through item does not see them, so code that must find an id in either place has to
    /// scan both.
    /// </summary>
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
    /// <summary>
    /// Kept apart from the four task lists at 24 to 27 although it shares their row type. A change
    /// to Task reaches all five.
    /// </summary>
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
    /// <summary>
    /// Reuses Activity, the row type of the list at 33. An id may occur in both lists, so an id
    /// alone does not name one row without knowing which list it came from.
    /// </summary>
    [ProtoMember(76)] public List<Activity> yuanyang_activity { get; set; } = [];
    [ProtoMember(77)] public List<Act4AttackAward> act4_attack_award { get; set; } = [];
    [ProtoMember(78)] public List<Act4DamageAward> act4_damage_award { get; set; } = [];
    [ProtoMember(79)] public List<Act4DrawPool> act4_draw_pool { get; set; } = [];
    [ProtoMember(80)] public List<IndiaExplore> india_explore { get; set; } = [];
    /// <summary>
    /// The rows are Fuse records, not Upcapacity or Formula ones, whatever the name suggests. A
    /// member added to Fuse for the fuse list therefore appears here too.
    /// </summary>
    [ProtoMember(81)] public List<Fuse> formula_upcapacity { get; set; } = [];
    [ProtoMember(82)] public List<ChallengeStageRewards> challenge_stage_rewards { get; set; } = [];
    [ProtoMember(83)] public List<ChallengeRankingRewards> challenge_ranking_rewards { get; set; } = [];
    /// <summary>
    /// This is the highest number in use at this level, with the key (84 &lt;&lt; 3) | 2 = 674,
    /// sent as the bytes A2 05. A new list needs a number that no stored data has used, since a
    /// reused one would make old bytes parse as the new type.
    /// </summary>
    [ProtoMember(84)] public List<Skin> skin { get; set; } = [];

    [ProtoContract]
    public partial class ItemCount : Record
    {
        /// <summary>
        /// This pair is the building block for the material, reward and cost lists below, so
        /// changing its numbers or types alters the data of all its users at once. As an example,
        /// itemsn 5 with count 300 becomes the five bytes 08 05 10 AC 02.
        /// </summary>
        [ProtoMember(1)] public int itemsn { get; set; }
        /// <summary>
        /// protobuf-net leaves out an int that is 0, so a pair saved with count 0 carries only
        /// itemsn and reads back with 0 again. A zero count is thus the same as one that was never
        /// set.
        /// </summary>
        [ProtoMember(2)] public int count { get; set; }
    }

    [ProtoContract]
    public partial class IdNum : Record
    {
        /// <summary>
        /// Has the same wire shape as ItemCount, two ints at 1 and 2, so the bytes of one would
        /// parse as the other without an error. Only the C# types keep them apart. Fuben uses this
        /// one for lost and unlock.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int num { get; set; }
    }

    [ProtoContract]
    public partial class Item : Record
    {
        /// <summary>
        /// Members left at zero or at their default cost nothing on the wire, which keeps so wide a
        /// row small. One with just id 7 and price 10 is four bytes: 08 07 48 0A.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// DefaultValue and the initializer have to stay equal. The serializer skips a member that
        /// matches DefaultValue, and on reading a skipped member keeps what the initializer gave
        /// it. If only one of them changed, a skipped value would come back as something else. The
        /// same holds for the other strings marked this way.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5)] public int type { get; set; }
        [ProtoMember(6)] public int level { get; set; }
        /// <summary>
        /// A bool is sent as the varint 1 when true and left out when false, so a flag that was
        /// never filled in reads as false.
        /// </summary>
        [ProtoMember(7)] public bool is_usable { get; set; }
        [ProtoMember(8)] public bool is_recycle { get; set; }
        [ProtoMember(9)] public int price { get; set; }
        /// <summary>
        /// Stored beside price and independent of it: either, both or neither may be non-zero, so a
        /// reader has to look at each.
        /// </summary>
        [ProtoMember(10)] public int price_tongbao { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12)] public bool is_trade { get; set; }
        [ProtoMember(13)] public bool overlap { get; set; }
        [ProtoMember(14)] public int rare { get; set; }
        [ProtoMember(15)] public int require_level { get; set; }
        [ProtoMember(16)] public int life_add { get; set; }
        /// <summary>
        /// This is a list, while attack_add in Supgrade, Commando, Upcapacity and CaptainCombo is a
        /// single int, so code that adds bonuses together must treat Item separately. Packing puts
        /// the values behind one key and one length: [100, 120] becomes 8A 01 02 64 78. The list
        /// may be empty, so check Count before indexing.
        /// </summary>
        [ProtoMember(17, IsPacked = true)] public List<int> attack_add { get; set; } = [];
        /// <summary>
        /// The ints here are signed and take a negative value. Such a value is widened to 64 bits
        /// before encoding and fills ten bytes, where a small positive one fills one.
        /// </summary>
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
        /// <summary>
        /// Holds number pairs, not Item objects, so the object tree ends here and cannot recurse.
        /// Following an itemsn to another row is a lookup by the caller, who should also expect
        /// that such a chain of numbers could lead back to its start.
        /// </summary>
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
    }

    [ProtoContract]
    public partial class ItemType : Record
    {
        /// <summary>
        /// An id of 0 writes no bytes, so it reads back the same as an id that was never set. This
        /// applies to the other row types keyed by an int as well.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    }

    [ProtoContract]
    public partial class StockClass : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// The list arrives in the order it was written, not sorted by this value. Code that wants
        /// this order must sort, and needs a second key if rows with equal values are to have a
        /// fixed place that does not depend on the data.
        /// </summary>
        [ProtoMember(3)] public int order { get; set; }
        /// <summary>
        /// A list where Item has a single int type, so one row can cover several values. The same
        /// value may also sit in two rows, in which case a search returns whichever row comes
        /// first.
        /// </summary>
        [ProtoMember(4, IsPacked = true)] public List<int> type { get; set; } = [];
    }

    [ProtoContract]
    public partial class Strengthen : Record
    {
        /// <summary>
        /// There is no id in this row, and slevel need not match the position in the list. Find a
        /// row by comparing slevel and not by using it as an index.
        /// </summary>
        [ProtoMember(1)] public int slevel { get; set; }
        [ProtoMember(2)] public int y { get; set; }
        [ProtoMember(3)] public int cost { get; set; }
        [ProtoMember(4)] public int snum_succ { get; set; }
        /// <summary>
        /// Several values stand here against the one int in snum_succ. The length is not fixed by
        /// the type, so an index taken from elsewhere has to be tested against Count first.
        /// </summary>
        [ProtoMember(5, IsPacked = true)] public List<int> snum_fail { get; set; } = [];
        /// <summary>
        /// An int despite the sound of its name, so it can hold more than yes or no. Reading it as
        /// a flag would lose the difference between 1 and 5.
        /// </summary>
        [ProtoMember(6)] public int absolutely_succ { get; set; }
        [ProtoMember(7)] public int require_vip { get; set; }
        [ProtoMember(8)] public int max_succ { get; set; }
    }

    [ProtoContract]
    public partial class Supgrade : Record
    {
        [ProtoMember(1)] public int slevel { get; set; }
        /// <summary>
        /// Because quality is a list beside slevel, rows may share one slevel and differ only in
        /// this list. A search on slevel alone could stop at a row for another quality.
        /// </summary>
        [ProtoMember(2, IsPacked = true)] public List<int> quality { get; set; } = [];
        [ProtoMember(3)] public int price { get; set; }
        [ProtoMember(4)] public int attack_add { get; set; }
        [ProtoMember(5)] public int defense_add { get; set; }
        [ProtoMember(6)] public int life_add { get; set; }
        [ProtoMember(7)] public int a_spd_add { get; set; }
        [ProtoMember(8)] public int require_level { get; set; }
    }

    [ProtoContract]
    public partial class Resolve : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// A bare number and not an object, so the row it stands for has to be looked up by the
        /// code that uses it.
        /// </summary>
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public float x { get; set; }
    }

    [ProtoContract]
    public partial class FuseTab : Record
    {
        /// <summary>
        /// Fuse carries an int tab and not a FuseTab, so any link between the two lists is made by
        /// the code that reads them both.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    }

    [ProtoContract]
    public partial class Fuse : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        /// <summary>
        /// The same itemsn may appear in two pairs. With (5, 2) and (5, 3), ToDictionary on itemsn
        /// would throw, while grouping and adding gives 5 for that item.
        /// </summary>
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(4)] public int price { get; set; }
        [ProtoMember(5)] public int tab { get; set; }
        [ProtoMember(6)] public int order { get; set; }
        /// <summary>
        /// A single int, whereas Task.require_level is a list. A level test written for one does
        /// not compile for the other.
        /// </summary>
        [ProtoMember(7)] public int require_level { get; set; }
    }

    [ProtoContract]
    public partial class Taozhuang : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        [ProtoMember(4), DefaultValue("")] public string intro { get; set; } = "";
        /// <summary>
        /// Only numbers are kept here, with no count beside them as ItemCount would give. An empty
        /// list makes an All test true, so a check that every piece is worn needs its own answer
        /// for that case.
        /// </summary>
        [ProtoMember(5, IsPacked = true)] public List<int> equipment { get; set; } = [];
        /// <summary>
        /// The qualified name points at the nested class just below. C# is case-sensitive, so the
        /// property effect and the type Effect can live side by side, but a slip in case changes
        /// the meaning.
        /// </summary>
        [ProtoMember(6)] public List<Taozhuang.Effect> effect { get; set; } = [];

        [ProtoContract]
        public partial class Effect : Record
        {
            [ProtoMember(1)] public int x { get; set; }
            /// <summary>
            /// An int inside each entry, although the list that holds the entries has the same
            /// name. Reading a set's first effect number is therefore effect[0].effect, which needs
            /// a non-empty list.
            /// </summary>
            [ProtoMember(2)] public int effect { get; set; }
        }
    }

    [ProtoContract]
    public partial class TaozhuangEffect : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        /// <summary>
        /// Inside TaozhuangEffect the bare name Param means the nested class and hides the outer
        /// one. Code added here that needs the outer class has to write protobufdata.Param.
        /// </summary>
        [ProtoMember(3)] public List<TaozhuangEffect.Param> param { get; set; } = [];

        [ProtoContract]
        public partial class Param : Record
        {
            /// <summary>
            /// A row has two strings, name and name2, but one number. The entries form a list and
            /// not a dictionary, so a name may repeat and a lookup scans.
            /// </summary>
            [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
            [ProtoMember(2)] public float value { get; set; }
            [ProtoMember(3), DefaultValue("")] public string name2 { get; set; } = "";
        }
    }

    [ProtoContract]
    public partial class Goods : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        /// <summary>
        /// unlock_cost, unlock_formula and unlock_level are three separate ints, and a row may set
        /// more than one of them. Testing just the first non-zero one would pass over the others.
        /// </summary>
        [ProtoMember(5)] public int unlock_cost { get; set; }
        [ProtoMember(6), DefaultValue("")] public string intro { get; set; } = "";
        /// <summary>
        /// A plain number, so the Camp row has to be found by comparing ids. As an unset campid
        /// also reads as 0, a Camp with id 0 could not be told from no value.
        /// </summary>
        [ProtoMember(7)] public int campid { get; set; }
        [ProtoMember(8)] public int unlock_formula { get; set; }
        [ProtoMember(9)] public int type { get; set; }
        [ProtoMember(10)] public int unlock_level { get; set; }
    }

    [ProtoContract]
    public partial class Ship : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int prev_id { get; set; }
        /// <summary>
        /// Text here, while prev_id and id are ints, so each entry must be parsed before it is
        /// compared: "12" has to become 12. One ship can lead to several others but has just one
        /// prev_id. Kungfu.next_id and Task.next_id are single ints and need no parsing.
        /// </summary>
        [ProtoMember(4)] public List<string> next_id { get; set; } = [];
        [ProtoMember(5)] public int grade { get; set; }
        [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// An int here but a string in Commando and Skin. The two use different wire types, varint
        /// against length-delimited, so changing one to match the others would stop stored rows
        /// from loading into it.
        /// </summary>
        [ProtoMember(7)] public int bodyresid { get; set; }
        [ProtoMember(8)] public int level { get; set; }
        /// <summary>
        /// Stored next to level as an independent number. The type accepts any pair, so the
        /// relation between the two has to be kept by whoever fills the row.
        /// </summary>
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
        /// <summary>
        /// A list of sets of six numbers, not one set. It can be empty, so equip_num[0] needs a
        /// Count check.
        /// </summary>
        [ProtoMember(20)] public List<Ship.EquipNum> equip_num { get; set; } = [];
        [ProtoMember(21)] public int staff_num { get; set; }

        [ProtoContract]
        public partial class EquipNum : Record
        {
            /// <summary>
            /// An entry has no id or level of its own, which leaves its place in the list as the
            /// only thing that sets it apart. Sorting or filtering the list would lose that.
            /// </summary>
            [ProtoMember(1)] public int cang { get; set; }
            [ProtoMember(2)] public int jia { get; set; }
            [ProtoMember(3)] public int dan { get; set; }
            [ProtoMember(4)] public int fan { get; set; }
            [ProtoMember(5)] public int xiang { get; set; }
            [ProtoMember(6)] public int pao { get; set; }
        }
    }

    [ProtoContract]
    public partial class Compose : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int require_level { get; set; }
        /// <summary>
        /// A long, unlike the int prices in the other rows, so keep sums in long as well. A cast to
        /// int drops the upper bits without an error in unchecked code: 3,000,000,000 turns into
        /// -1,294,967,296.
        /// </summary>
        [ProtoMember(3)] public long price { get; set; }
        [ProtoMember(4)] public int shipsn { get; set; }
        [ProtoMember(5)] public List<ItemCount> material { get; set; } = [];
    }

    [ProtoContract]
    public partial class Level : Record
    {
        /// <summary>
        /// This is the key of the row, and list positions start at 0. Even with complete, ordered
        /// rows from level 1, level 10 would sit at index 9, so compare the value and do not index
        /// by it.
        /// </summary>
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2)] public int honor { get; set; }
        /// <summary>
        /// Adding this up over many rows can pass the int limit of 2,147,483,647. LINQ Sum over
        /// ints throws then, while a plain loop in unchecked code wraps round to a negative total.
        /// Sum into a long.
        /// </summary>
        [ProtoMember(3)] public int exp { get; set; }
        [ProtoMember(4)] public int captain_exp { get; set; }
        [ProtoMember(5)] public int kill_exp { get; set; }
        [ProtoMember(6)] public int ex_honor { get; set; }
        [ProtoMember(7)] public int ex_add { get; set; }
        [ProtoMember(8)] public int captain_upgrade { get; set; }
    }

    [ProtoContract]
    public partial class LevelAward : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// The row has its own id as well, so several rows may share one level. FirstOrDefault on
        /// level would return only the first of them.
        /// </summary>
        [ProtoMember(2)] public int level { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public List<ItemCount> item { get; set; } = [];
        /// <summary>
        /// The number of pearl differs between types: 6 here, 17 in Task, 7 in FriendAward and 5 in
        /// Act4DamageAward. Award records therefore cannot be read as one another, and shared code
        /// has to go through the properties.
        /// </summary>
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public int shell { get; set; }
        [ProtoMember(8)] public int sell_num { get; set; }
        [ProtoMember(9)] public int fb_num { get; set; }
    }

    [ProtoContract]
    public partial class Commando : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// A string, whereas Ship.bodyresid is an int, so a helper that takes either has to
        /// convert.
        /// </summary>
        [ProtoMember(4), DefaultValue("")] public string bodyresid { get; set; } = "";
        [ProtoMember(5)] public int sex { get; set; }
        [ProtoMember(6)] public int quality { get; set; }
        [ProtoMember(7)] public int capacity { get; set; }
        /// <summary>
        /// An int and not an enum, so an unfamiliar number loads without an error and has to be
        /// handled where it is used.
        /// </summary>
        [ProtoMember(8)] public int currency { get; set; }
        [ProtoMember(9)] public int cost { get; set; }
        [ProtoMember(10, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12)] public int life_add { get; set; }
        [ProtoMember(13)] public int attack_add { get; set; }
        [ProtoMember(14)] public int defense_add { get; set; }
        [ProtoMember(15)] public int a_spd_add { get; set; }
        /// <summary>
        /// Separate from kungfulist, with number 16 against 10. Both are List&lt;int&gt;, so the
        /// compiler does not notice if they are swapped, and once joined they no longer show which
        /// list an entry came from.
        /// </summary>
        [ProtoMember(16, IsPacked = true)] public List<int> kungfulist2 { get; set; } = [];
        [ProtoMember(17)] public List<ItemCount> material { get; set; } = [];
    }

    [ProtoContract]
    public partial class Upstar : Record
    {
        /// <summary>
        /// The row has no id and quality comes first. If two rows had the same quality, a plain
        /// search would only find the earlier one.
        /// </summary>
        [ProtoMember(1)] public int quality { get; set; }
        [ProtoMember(2)] public int price { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
    }

    [ProtoContract]
    public partial class Excite : Record
    {
        /// <summary>
        /// One cost stands beside a whole list of numbers, and there is no id. A row is therefore
        /// picked by looking into num, not by comparing a single key.
        /// </summary>
        [ProtoMember(1, IsPacked = true)] public List<int> num { get; set; } = [];
        [ProtoMember(2)] public int cost { get; set; }
    }

    [ProtoContract]
    public partial class Upcapacity : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int captainsn { get; set; }
        /// <summary>
        /// Both old_capacity and up_capacity are stored, so the gain is their difference and is not
        /// kept anywhere in the row: 40 and 55 give 15. Changing one leaves the other as it was.
        /// </summary>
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
        /// <summary>
        /// Has the same type as material, with number 13 against 8. Passing the wrong one of the
        /// two compiles and only shows in the results.
        /// </summary>
        [ProtoMember(13)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(14), DefaultValue("")] public string intro { get; set; } = "";
    }

    [ProtoContract]
    public partial class CaptainCombo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        /// <summary>
        /// A test that all listed captains are present returns true for an empty list, so a row
        /// without entries would count as complete unless Count is tested first.
        /// </summary>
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
    }

    [ProtoContract]
    public partial class CaptainComboAdd : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3)] public int n { get; set; }
        /// <summary>
        /// A float, while the bonuses in CaptainCombo are ints. Multiplying the two gives a float,
        /// and a cast back to int cuts the fraction: 10 * 0.25f is 2.5 and becomes 2. Where the
        /// cast happens decides how much is lost over several bonuses.
        /// </summary>
        [ProtoMember(4)] public float add { get; set; }
        [ProtoMember(5)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class Kungfu : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5)] public int level { get; set; }
        [ProtoMember(6)] public int type { get; set; }
        /// <summary>
        /// The numbers jump from 6 to 15 here. Numbers 7 to 14 have no member in this type, so data
        /// that used one of them would not fill any property. Check existing data before giving one
        /// to a new member.
        /// </summary>
        [ProtoMember(15), DefaultValue("")] public string intro { get; set; } = "";
        /// <summary>
        /// An int link to another row, where 0 is also the unset value. A walk along next_id needs
        /// its own end condition for 0, for an id that no row has, and for a chain that returns to
        /// a row already visited.
        /// </summary>
        [ProtoMember(16)] public int next_id { get; set; }
        [ProtoMember(17)] public int fee { get; set; }
        [ProtoMember(18)] public List<ItemCount> book { get; set; } = [];
        [ProtoMember(19)] public float n { get; set; }
        [ProtoMember(20)] public float n2 { get; set; }
        /// <summary>
        /// Number 21 falls between those of two float members, so those floats are not a
        /// consecutive run. Code that handles them by number has to step over this varint.
        /// </summary>
        [ProtoMember(21)] public int grade { get; set; }
        [ProtoMember(22)] public float n3 { get; set; }
    }

    [ProtoContract]
    public partial class KungfuGuide : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int tab { get; set; }
        [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(4)] public int quality { get; set; }
        [ProtoMember(5), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// The row keeps its own name, quality and resid beside these numbers. They are separate
        /// values and do not follow a change made in the Kungfu rows.
        /// </summary>
        [ProtoMember(6, IsPacked = true)] public List<int> kungfu { get; set; } = [];
        [ProtoMember(7)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class KungfuType : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int scope { get; set; }
        /// <summary>
        /// An int in spite of its name, so a 2 loads as readily as a 1. Compare with 0 if all it
        /// should mean is yes or no.
        /// </summary>
        [ProtoMember(4)] public int is_master { get; set; }
        [ProtoMember(5)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class Formula : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        /// <summary>
        /// Unlike crack_item further down, this sits at number 3, the same place as in Fuse and
        /// FormulaMaterial. FormulaJewel and FormulaBadge have their material at 4.
        /// </summary>
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(4)] public int known_num { get; set; }
        [ProtoMember(5)] public int goods_num { get; set; }
        [ProtoMember(6)] public List<ItemCount> crack_item { get; set; } = [];
    }

    [ProtoContract]
    public partial class FormulaMaterial : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<ItemCount> material { get; set; } = [];
        /// <summary>
        /// Both succ_rate and succ_rate_out are ints, and the row does not say which scale they
        /// use. If one is divided by an int, the division drops the fraction first: 30 / 100 is 0,
        /// while 30 / 100f is 0.3.
        /// </summary>
        [ProtoMember(4)] public int succ_rate { get; set; }
        [ProtoMember(5)] public int succ_rate_out { get; set; }
    }

    [ProtoContract]
    public partial class CardCost : Record
    {
        /// <summary>
        /// Rows are told apart by quality, as there is no id. A quality without a row gives null
        /// from FirstOrDefault, which should be handled as missing and not as a cost of 0.
        /// </summary>
        [ProtoMember(1)] public int quality { get; set; }
        [ProtoMember(2)] public int cost { get; set; }
    }

    [ProtoContract]
    public partial class Cardbag : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        /// <summary>
        /// itemsn and num are stored flat here and not as an ItemCount list, so one row can name
        /// just one item. Code written for lists of pairs has to build the pair itself.
        /// </summary>
        [ProtoMember(4)] public int itemsn { get; set; }
        [ProtoMember(5)] public int num { get; set; }
    }

    [ProtoContract]
    public partial class Share : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        /// <summary>
        /// One int, while param in Task, Dialogset and Title is a list. Shared code for these rows
        /// cannot index this one.
        /// </summary>
        [ProtoMember(3)] public int param { get; set; }
        /// <summary>
        /// Kept as text and not parsed on loading, so a malformed value first shows up where it is
        /// turned into a Uri.
        /// </summary>
        [ProtoMember(4), DefaultValue("")] public string url { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string quote { get; set; } = "";
        [ProtoMember(6), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(7), DefaultValue("")] public string desc { get; set; } = "";
    }

    [ProtoContract]
    public partial class ItemVar : Record
    {
        /// <summary>
        /// The key is a string, and == on strings is case-sensitive, so the caller must match the
        /// spelling exactly. Variable is keyed the same way but holds a float instead of items.
        /// </summary>
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2)] public List<ItemCount> item { get; set; } = [];
    }

    [ProtoContract]
    public partial class InvitecodeAward : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int money { get; set; }
        [ProtoMember(3)] public int feiqian { get; set; }
        /// <summary>
        /// The items come on top of money and feiqian, which have members of their own. Reading
        /// only this list would miss those two.
        /// </summary>
        [ProtoMember(4)] public List<ItemCount> item { get; set; } = [];
    }

    [ProtoContract]
    public partial class FriendAward : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int level { get; set; }
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(7)] public int pearl { get; set; }
        [ProtoMember(8)] public int vip_exp { get; set; }
    }

    [ProtoContract]
    public partial class Camp : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// The type does not fix how many numbers a position has. Check Count before taking the
        /// parts by index, since a row without this field yields an empty list.
        /// </summary>
        [ProtoMember(3, IsPacked = true)] public List<int> init_scene_pos { get; set; } = [];
    }

    [ProtoContract]
    public partial class City : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string bgresid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public bool is_main { get; set; }
        /// <summary>
        /// An int right after the bool is_main. Both are varints on the wire, but in C# this one
        /// needs a comparison such as != 0 before it can serve as a condition.
        /// </summary>
        [ProtoMember(6)] public int is_entry { get; set; }
        [ProtoMember(7, IsPacked = true)] public List<int> px_pos { get; set; } = [];
        /// <summary>
        /// px_pos and pos are separate lists and can differ in length. Negative entries are allowed
        /// but take ten bytes each even when packed, so [-1, 5] needs eleven bytes after the key
        /// and length.
        /// </summary>
        [ProtoMember(8, IsPacked = true)] public List<int> pos { get; set; } = [];
        [ProtoMember(9)] public int campid { get; set; }
        [ProtoMember(10), DefaultValue("")] public string intro { get; set; } = "";
        /// <summary>
        /// A single int, although Param.main_task is a list of Task rows. It holds a number and not
        /// the row itself.
        /// </summary>
        [ProtoMember(11)] public int main_task { get; set; }
    }

    [ProtoContract]
    public partial class Gcity : Record
    {
        [ProtoMember(1)] public int city { get; set; }
        /// <summary>
        /// There are five fixed slots and no list, so going through them means naming goods1 to
        /// goods5 in turn. A slot that is not filled reads as 0 and should be skipped before any
        /// lookup.
        /// </summary>
        [ProtoMember(2)] public int goods1 { get; set; }
        [ProtoMember(3)] public int goods2 { get; set; }
        [ProtoMember(4)] public int goods3 { get; set; }
        [ProtoMember(5)] public int goods4 { get; set; }
        [ProtoMember(6)] public int goods5 { get; set; }
    }

    [ProtoContract]
    public partial class Scene : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4), DefaultValue("")] public string path { get; set; } = "";
    }

    [ProtoContract]
    public partial class Road : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// The two ends are stored in one direction. A road saved with startid 3 and endid 8 is not
        /// found by a search for 8 and 3, so a search that ignores direction has to try both
        /// orders.
        /// </summary>
        [ProtoMember(4)] public int startid { get; set; }
        [ProtoMember(5)] public int endid { get; set; }
        [ProtoMember(6)] public int length { get; set; }
    }

    [ProtoContract]
    public partial class YuanyangGcity : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int goods { get; set; }
        /// <summary>
        /// A plain int. The Gcity type has no id member, just city and the five goods slots, so
        /// there is no Gcity.id to match this against.
        /// </summary>
        [ProtoMember(3)] public int gcity { get; set; }
    }

    [ProtoContract]
    public partial class YuanyangOpen : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3, IsPacked = true)] public List<int> starttime { get; set; } = [];
        /// <summary>
        /// Filled independently of starttime, so the two lists may differ in length. Before pairing
        /// entries by index, make sure that both reach that index.
        /// </summary>
        [ProtoMember(4, IsPacked = true)] public List<int> endtime { get; set; } = [];
    }

    [ProtoContract]
    public partial class Task : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string guide { get; set; } = "";
        [ProtoMember(5)] public int type { get; set; }
        /// <summary>
        /// The row keeps type and these numbers side by side, but the class does not tie a length
        /// to a type. Code that branches on type should check how many entries it got before
        /// reading them.
        /// </summary>
        [ProtoMember(6, IsPacked = true)] public List<int> param { get; set; } = [];
        [ProtoMember(7)] public int money { get; set; }
        [ProtoMember(8)] public int feiqian { get; set; }
        [ProtoMember(9)] public int honor { get; set; }
        [ProtoMember(10)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(11)] public int next_id { get; set; }
        /// <summary>
        /// A list here, in contrast to the single int in Item, Supgrade, Fuse and Compose. An empty
        /// one is possible, and then require_level[0] throws.
        /// </summary>
        [ProtoMember(12, IsPacked = true)] public List<int> require_level { get; set; } = [];
        [ProtoMember(13)] public int order { get; set; }
        [ProtoMember(14), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(15)] public int ship_exp { get; set; }
        [ProtoMember(16)] public int captain_exp { get; set; }
        [ProtoMember(17)] public int pearl { get; set; }
        /// <summary>
        /// Declared as an int, not as a bool like is_mark or is_reset, so it has to be compared
        /// with a number.
        /// </summary>
        [ProtoMember(18)] public int is_autosubmit { get; set; }
        [ProtoMember(19)] public int campid { get; set; }
        [ProtoMember(20)] public int vip_exp { get; set; }
    }

    [ProtoContract]
    public partial class TimeAward : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int time { get; set; }
        /// <summary>
        /// The award is one code and one amount in value, where LevelAward has a member for each
        /// kind. A row can thus grant one kind only, and the code decides how value is to be read.
        /// </summary>
        [ProtoMember(3)] public int currency { get; set; }
        [ProtoMember(4)] public int value { get; set; }
    }

    [ProtoContract]
    public partial class Activity : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int type { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// An unset value is 0. A cast to .NET's DayOfWeek would turn that into Sunday, so decide
        /// what 0 means before casting.
        /// </summary>
        [ProtoMember(5)] public int weekday { get; set; }
        [ProtoMember(6, IsPacked = true)] public List<int> starttime { get; set; } = [];
        /// <summary>
        /// As with starttime, the count of entries is left open, and neither list is checked
        /// against the other when the row is loaded.
        /// </summary>
        [ProtoMember(7, IsPacked = true)] public List<int> endtime { get; set; } = [];
        [ProtoMember(8)] public int order { get; set; }
        [ProtoMember(9), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(10)] public int campid { get; set; }
        [ProtoMember(11)] public int num { get; set; }
        [ProtoMember(12)] public int forecast { get; set; }
    }

    [ProtoContract]
    public partial class Sign : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        /// <summary>
        /// The items are one part of the row. money, feiqian, honor and the other ints are separate
        /// members that may be set at the same time, so code that uses the whole row has to read
        /// each.
        /// </summary>
        [ProtoMember(5)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(6)] public int honor { get; set; }
        [ProtoMember(7)] public int sell_num { get; set; }
        [ProtoMember(8)] public int fb_num { get; set; }
        [ProtoMember(9)] public int shell { get; set; }
        [ProtoMember(10)] public int vip_exp { get; set; }
    }

    [ProtoContract]
    public partial class Fuben : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int require_vip { get; set; }
        [ProtoMember(4)] public int currency { get; set; }
        [ProtoMember(5)] public int cost { get; set; }
        /// <summary>
        /// A list of vip and num pairs and not an array indexed by vip. Search for the matching vip
        /// and choose what a missing entry means, because the absence of a pair is not the same as
        /// a pair with num 0.
        /// </summary>
        [ProtoMember(6)] public List<Fuben.VipFreenum> vip_freenum { get; set; } = [];
        [ProtoMember(7), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(8)] public List<IdNum> lost { get; set; } = [];
        [ProtoMember(9)] public int time { get; set; }
        [ProtoMember(10), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(11)] public int length { get; set; }
        [ProtoMember(12), DefaultValue("")] public string left { get; set; } = "";
        [ProtoMember(13), DefaultValue("")] public string right { get; set; } = "";
        [ProtoMember(14)] public List<Fuben.Boss> boss { get; set; } = [];
        /// <summary>
        /// Shares the type Fuben.Boss with the boss list and differs only in its number, 15 against
        /// 14. A mix-up of the two compiles, so take care when copying code between them.
        /// </summary>
        [ProtoMember(15)] public List<Fuben.Boss> pass_boss { get; set; } = [];
        [ProtoMember(16)] public int tab { get; set; }
        [ProtoMember(17)] public int power { get; set; }
        /// <summary>
        /// The only single nested record in these rows, and it starts as null, not as an empty
        /// object. Test for null before use. An IdNum that is present but holds only zeros is still
        /// written, as the bytes 92 01 00, so "present with zeros" and "absent" stay distinct,
        /// which the plain int members cannot offer.
        /// </summary>
        [ProtoMember(18)] public IdNum? unlock { get; set; }
        [ProtoMember(19)] public int complete { get; set; }

        [ProtoContract]
        public partial class Boss : Record
        {
            [ProtoMember(1)] public int id { get; set; }
            [ProtoMember(2)] public int x { get; set; }
            [ProtoMember(3)] public int num { get; set; }
        }

        [ProtoContract]
        public partial class VipFreenum : Record
        {
            [ProtoMember(1)] public int vip { get; set; }
            [ProtoMember(2)] public int num { get; set; }
        }
    }

    [ProtoContract]
    public partial class FubenTab : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// Sorting needs this member, since neither id nor the place in the list is tied to it.
        /// FuseTab has only id and name and offers no such key.
        /// </summary>
        [ProtoMember(3)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class Name : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// C# forbids a member with exactly the same name as its enclosing type. name inside Name
        /// is accepted because case counts, but renaming the property to Name would not compile.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string guildname { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string intro { get; set; } = "";
    }

    [ProtoContract]
    public partial class DareAward : Record
    {
        /// <summary>
        /// The row has no id and both rank and level are lists, so finding the right row means
        /// examining the contents of both. When more than one row fits, the search order decides.
        /// </summary>
        [ProtoMember(1, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(2, IsPacked = true)] public List<int> level { get; set; } = [];
        [ProtoMember(3)] public List<ItemCount> item { get; set; } = [];
    }

    [ProtoContract]
    public partial class Dialogset : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3, IsPacked = true)] public List<int> param { get; set; } = [];
        [ProtoMember(4, IsPacked = true)] public List<int> captain { get; set; } = [];
        /// <summary>
        /// param, captain and data are three lists of the same type. Only the numbers 3, 4 and 5
        /// and the property names tell them apart, so the compiler will not catch an exchange.
        /// </summary>
        [ProtoMember(5, IsPacked = true)] public List<int> data { get; set; } = [];
        [ProtoMember(6)] public bool is_mark { get; set; }
    }

    [ProtoContract]
    public partial class Dialog : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(5)] public bool top { get; set; }
        [ProtoMember(6)] public int mode { get; set; }
        /// <summary>
        /// Not packed, unlike the int lists, so each float carries its own key: three values take 3
        /// * 5 = 15 bytes. The order of the entries is kept, which matters if they are read by
        /// position.
        /// </summary>
        [ProtoMember(7)] public List<float> hit_size { get; set; } = [];
        [ProtoMember(8)] public List<float> hit_pos { get; set; } = [];
        [ProtoMember(9)] public List<float> arrow_pos { get; set; } = [];
        [ProtoMember(10)] public float arrow_rot { get; set; }
        /// <summary>
        /// Btn has an int dialog in return. As both sides hold numbers and not objects, the
        /// serializer has no object cycle to follow between the two types.
        /// </summary>
        [ProtoMember(11)] public int btn { get; set; }
    }

    [ProtoContract]
    public partial class Btn : Record
    {
        /// <summary>
        /// This row is keyed by btn and has no id, so a generic lookup by id does not fit it.
        /// </summary>
        [ProtoMember(1)] public int btn { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int dialog { get; set; }
        [ProtoMember(4)] public int level { get; set; }
    }

    [ProtoContract]
    public partial class GuideType : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    }

    [ProtoContract]
    public partial class GuideTable : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3), DefaultValue("")] public string content { get; set; } = "";
        [ProtoMember(4)] public int btn { get; set; }
        /// <summary>
        /// A string, while btn beside it is an int. Both may be set in one row, so the reader
        /// decides which comes first.
        /// </summary>
        [ProtoMember(5), DefaultValue("")] public string jump { get; set; } = "";
        [ProtoMember(6)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class TipsTable : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(4)] public int campid { get; set; }
    }

    [ProtoContract]
    public partial class Text : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string text { get; set; } = "";
    }

    [ProtoContract]
    public partial class RoleNames : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// List entries are written whatever their value, unlike a single string member that equals
        /// its DefaultValue. The positions therefore survive a round trip, and an index into this
        /// list stays valid.
        /// </summary>
        [ProtoMember(2)] public List<string> value { get; set; } = [];
    }

    [ProtoContract]
    public partial class Fsa : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
        /// <summary>
        /// The three flags are independent, which allows eight combinations, including none set. An
        /// if/else chain over them would act on the first alone.
        /// </summary>
        [ProtoMember(3)] public bool is_chat { get; set; }
        [ProtoMember(4)] public bool is_trot { get; set; }
        [ProtoMember(5)] public bool is_fightend { get; set; }
    }

    [ProtoContract]
    public partial class Title : Record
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
        /// <summary>
        /// Stored apart from staff_add and not built from it. When the number changes, this text
        /// stays as it was and has to be updated with it.
        /// </summary>
        [ProtoMember(17), DefaultValue("")] public string staff_text { get; set; } = "";
        [ProtoMember(18)] public int campid { get; set; }
    }

    [ProtoContract]
    public partial class TtPoint : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int quality { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> point { get; set; } = [];
        [ProtoMember(5)] public List<ItemCount> win_item { get; set; } = [];
        /// <summary>
        /// Two lists of the same type, win_item at 5 and this one at 6. TtDiamond has its own
        /// season_item at number 2, so the two types are not interchangeable on the wire.
        /// </summary>
        [ProtoMember(6)] public List<ItemCount> season_item { get; set; } = [];
    }

    [ProtoContract]
    public partial class TtDiamond : Record
    {
        /// <summary>
        /// Ranks are the only way to pick a row here, as there is no id. An empty list matches no
        /// rank, and such a row is never found by a Contains test.
        /// </summary>
        [ProtoMember(1, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(2)] public List<ItemCount> season_item { get; set; } = [];
    }

    [ProtoContract]
    public partial class Diaobao : Record
    {
        [ProtoMember(1)] public int af { get; set; }
        [ProtoMember(2)] public int cd { get; set; }
        /// <summary>
        /// The three packed lists in this row are filled separately and may differ in length, so a
        /// loop that walks them together must respect each Count.
        /// </summary>
        [ProtoMember(3, IsPacked = true)] public List<int> b { get; set; } = [];
        [ProtoMember(4, IsPacked = true)] public List<int> n { get; set; } = [];
        [ProtoMember(5, IsPacked = true)] public List<int> m { get; set; } = [];
    }

    [ProtoContract]
    public partial class LostType : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    }

    [ProtoContract]
    public partial class YuanyangCompete : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2, IsPacked = true)] public List<int> starttime { get; set; } = [];
        /// <summary>
        /// Reads as 0 when it is not set. A loop that steps forward by this value would then never
        /// advance, so test for a positive value first. There is no endtime in this row, unlike in
        /// YuanyangOpen.
        /// </summary>
        [ProtoMember(3)] public int interval { get; set; }
    }

    [ProtoContract]
    public partial class CompeteCost : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int cost { get; set; }
    }

    [ProtoContract]
    public partial class FormulaJewel : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        /// <summary>
        /// campid at 2 pushes product to 3, while Formula and FormulaMaterial have product at 2.
        /// Bytes of a Formula read as this type would load without an error up to that point and
        /// put the product into campid.
        /// </summary>
        [ProtoMember(3)] public int product { get; set; }
        [ProtoMember(4)] public List<ItemCount> material { get; set; } = [];
    }

    [ProtoContract]
    public partial class FormulaBadge : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3)] public int product { get; set; }
        [ProtoMember(4)] public List<ItemCount> material { get; set; } = [];
        [ProtoMember(5)] public int type { get; set; }
        /// <summary>
        /// type and value are plain ints, and intro below is stored text that is not derived from
        /// them. A change to value needs the text changed as well.
        /// </summary>
        [ProtoMember(6)] public int value { get; set; }
        [ProtoMember(7), DefaultValue("")] public string intro { get; set; } = "";
    }

    [ProtoContract]
    public partial class Act4AttackAward : Record
    {
        /// <summary>
        /// The item number and amount are flat members and not an ItemCount, and the row has no id.
        /// order is the only member left for arranging the rows.
        /// </summary>
        [ProtoMember(1)] public int itemsn { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int order { get; set; }
    }

    [ProtoContract]
    public partial class Act4DamageAward : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// A long, as damage may pass 2,147,483,647. Compare it with a total that is also a long,
        /// because an int total could already have wrapped before the comparison.
        /// </summary>
        [ProtoMember(2)] public long damage { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public int starfish { get; set; }
        [ProtoMember(7)] public int glory { get; set; }
        [ProtoMember(8)] public List<ItemCount> item { get; set; } = [];
    }

    [ProtoContract]
    public partial class Act4DrawPool : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// ItemCount holds an item number and a count but no member for a chance. Any weighting in
        /// a draw has to come from somewhere other than this row.
        /// </summary>
        [ProtoMember(2)] public List<ItemCount> item { get; set; } = [];
    }

    [ProtoContract]
    public partial class ZhengbaGroup : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// The type does not say whether these are single ranks or the two ends of a range. [1, 4]
        /// covers two ranks in the first reading and four in the second, so confirm which one the
        /// data uses before testing.
        /// </summary>
        [ProtoMember(2, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(7)] public int glory { get; set; }
    }

    [ProtoContract]
    public partial class ZhengbaFinal : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// The extra name at 2 shifts everything after it by one compared with ZhengbaGroup: rank
        /// is 3 and not 2, and glory is 8 and not 7. Keep the types apart when decoding.
        /// </summary>
        [ProtoMember(3, IsPacked = true)] public List<int> rank { get; set; } = [];
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public List<ItemCount> item { get; set; } = [];
        [ProtoMember(8)] public int glory { get; set; }
    }

    [ProtoContract]
    public partial class Variable : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// Every variable is held as a float, including whole numbers. These are exact up to
        /// 16,777,216, but 16,777,217 comes back as 16,777,216, so large ids or amounts do not fit
        /// here. Round before casting a computed value to int.
        /// </summary>
        [ProtoMember(2)] public float value { get; set; }
    }

    [ProtoContract]
    public partial class Vip : Record
    {
        /// <summary>
        /// Rows are keyed by level, and 0 is also what an unset level reads as. Look the row up by
        /// value and not by position.
        /// </summary>
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// A list of strings, where the other row types have a single string intro. Binding code
        /// has to join or loop over the entries.
        /// </summary>
        [ProtoMember(3)] public List<string> intro { get; set; } = [];
        [ProtoMember(4)] public int tongbao { get; set; }
        [ProtoMember(5)] public int free_addsnum { get; set; }
        [ProtoMember(6)] public int profit { get; set; }
        [ProtoMember(7)] public int treasure { get; set; }
        [ProtoMember(8)] public int arrivenum { get; set; }
        /// <summary>
        /// An int, although Param.compose is a list of rows. strengthen and diaobao in this class
        /// share their names with lists in the same way, so check which of the two a piece of code
        /// refers to.
        /// </summary>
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
    }

    [ProtoContract]
    public partial class IndiaExplore : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int teamid { get; set; }
        [ProtoMember(3)] public int cost { get; set; }
        /// <summary>
        /// horn_max and xun_max are two separate limits in one row. Neither is derived from cost,
        /// and an unset one reads as 0, which a plain comparison would treat as a limit of nothing.
        /// </summary>
        [ProtoMember(4)] public int horn_max { get; set; }
        [ProtoMember(5), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(6)] public int xun_max { get; set; }
    }

    [ProtoContract]
    public partial class ChallengeStageRewards : Record
    {
        /// <summary>
        /// A single value, in contrast to the ranking list in the next class. An equality test is
        /// enough to find the row.
        /// </summary>
        [ProtoMember(1)] public int stage { get; set; }
        [ProtoMember(2)] public List<ItemCount> rewards { get; set; } = [];
    }

    [ProtoContract]
    public partial class ChallengeRankingRewards : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// A list, so one row can serve several rankings with the same rewards. Selecting a row
        /// means looking inside the list, and id plays no part in that.
        /// </summary>
        [ProtoMember(2, IsPacked = true)] public List<int> ranking { get; set; } = [];
        [ProtoMember(3)] public List<ItemCount> rewards { get; set; } = [];
    }

    [ProtoContract]
    public partial class Skin : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string bodyresid { get; set; } = "";
        [ProtoMember(5)] public int sex { get; set; }
        /// <summary>
        /// The first five numbers and their types match those of Commando, and number 6 is a varint
        /// in both. Skin bytes read as a Commando would therefore load without complaint and turn a
        /// true here into quality 1.
        /// </summary>
        [ProtoMember(6)] public bool is_init { get; set; }
    }
}
