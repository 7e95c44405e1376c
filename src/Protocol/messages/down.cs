// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;
using Protocol;

namespace messages.down;

[ProtoContract]
public partial class Reg : Record;

[ProtoContract]
public partial class HeartBeat : Record;

[ProtoContract]
public partial class PlayGame : Record
{
    /// <summary>
    /// Each ProtoMember number is what identifies a value on the wire; the property name never
    /// travels. Renaming a property therefore keeps old payloads readable, while changing or
    /// swapping a number makes a peer decode the bytes into another member. This class uses 1 to
    /// 101 without a gap, so a new member takes 102 or higher.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string plat { get; set; } = "";
    /// <summary>
    /// DefaultValue and the initializer state the same value on purpose. protobuf-net leaves out a
    /// string equal to its DefaultValue, and the receiver gets it back because its own constructor
    /// ran the initializer. If one of the two changes without the other, an omitted field comes
    /// back as something the sender did not have.
    /// </summary>
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    /// <summary>
    /// Numbers have an implied default of zero, and protobuf-net does not write them at that value.
    /// The receiver then sees 0 both when the sender set 0 and when it set nothing, so a number
    /// here cannot signal "not supplied" on its own.
    /// </summary>
    [ProtoMember(4)] public int sex { get; set; }
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int honor { get; set; }
    [ProtoMember(8)] public int roleLevel { get; set; }
    /// <summary>
    /// The balance-like values money, feiqian and tongbao are long, while counters such as snum are
    /// int. Keep them long when copying into other types, since an unchecked cast to int wraps
    /// above 2,147,483,647.
    /// </summary>
    [ProtoMember(9)] public long money { get; set; }
    [ProtoMember(10)] public long feiqian { get; set; }
    [ProtoMember(11)] public long tongbao { get; set; }
    /// <summary>
    /// A sub-message is nullable because absence can be told apart here: null writes nothing and
    /// reads back as null, whereas a Zone with all members at zero is still written with length 0
    /// and arrives as a non-null object. Test for null before reading its members.
    /// </summary>
    [ProtoMember(12)] public Zone? zone { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
    /// <summary>
    /// False is the implied default for a bool and is not sent, so a missing flag and a false flag
    /// look the same to the receiver.
    /// </summary>
    [ProtoMember(15)] public bool gamemaster { get; set; }
    [ProtoMember(16)] public bool isCombo { get; set; }
    [ProtoMember(17)] public int snum { get; set; }
    [ProtoMember(18)] public int snumTongbao { get; set; }
    [ProtoMember(19)] public int freeAddsnum { get; set; }
    [ProtoMember(20)] public int stockNum { get; set; }
    [ProtoMember(21)] public int treasureNum { get; set; }
    /// <summary>
    /// Lists start out empty because a repeated field without elements leaves nothing for the
    /// reader to create. With the initializer, callers can enumerate the list without a null check
    /// after decoding. protobuf-net appends decoded elements to the existing list, so decoding into
    /// a reused object grows it instead of replacing its content.
    /// </summary>
    [ProtoMember(22)] public List<CaptainInfo> captainlist { get; set; } = [];
    [ProtoMember(23)] public List<ShipDetail> shiplist { get; set; } = [];
    /// <summary>
    /// IsPacked puts the integers into one length-prefixed block instead of repeating the tag for
    /// each. With [3, 300] the bytes are the two-byte tag for field 24, length 3, then 03 and AC
    /// 02, since 300 needs two varint bytes.
    /// </summary>
    [ProtoMember(24, IsPacked = true)] public List<int> masterList { get; set; } = [];
    /// <summary>
    /// This value and freeArrivenum belong with arrivenowCardnum, which has number 84 further down.
    /// DailyUpdate sends the same three together as 1, 2 and 3, and ArriveNow as 4, 5 and 9, so
    /// copy them by name and not by number.
    /// </summary>
    [ProtoMember(25)] public int arrivenowTongbao { get; set; }
    [ProtoMember(26)] public int freeArrivenum { get; set; }
    /// <summary>
    /// Bare ints are enough for this list, so it can be packed. ExUnlock, FreeCombo and
    /// FormulaCombo carry a list of the same name and type under their own numbers.
    /// </summary>
    [ProtoMember(27, IsPacked = true)] public List<int> openGoods { get; set; } = [];
    /// <summary>
    /// Message elements cannot be packed, as packing applies to primitive numbers. Each UpdateItem
    /// gets its own tag and length, which also means an element with default members still counts
    /// as an element.
    /// </summary>
    [ProtoMember(28)] public List<UpdateItem> itemlist { get; set; } = [];
    /// <summary>
    /// An int and not a bool, here and in the other messages that have a member of this name. Code
    /// that converts it to a flag loses any value other than 0 and 1.
    /// </summary>
    [ProtoMember(29)] public int isWendrake { get; set; }
    /// <summary>
    /// Numbers 30 to 35 hold the same six values, in the same order, that PubWatch sends as 1 to 6.
    /// The offset is 29: pubnum is 30 here and 1 there, pubid is 35 here and 6 there.
    /// </summary>
    [ProtoMember(30)] public int pubnum { get; set; }
    [ProtoMember(31)] public int pubnumMax { get; set; }
    [ProtoMember(32)] public int pubnumTongbao { get; set; }
    [ProtoMember(33)] public int freeAddpubnum { get; set; }
    [ProtoMember(34)] public int captainMax { get; set; }
    [ProtoMember(35, IsPacked = true)] public List<int> pubid { get; set; } = [];
    /// <summary>
    /// The next three values come again in MailUpdate as 1 to 3, which lets a later message refresh
    /// them without another PlayGame.
    /// </summary>
    [ProtoMember(36)] public int sysUnread { get; set; }
    [ProtoMember(37)] public int roleUnread { get; set; }
    [ProtoMember(38)] public int accessory { get; set; }
    /// <summary>
    /// Together with fbnumTongbao this pair comes back in several replies, among them FbAddNum,
    /// FubenWatch, GoFuben and UseDepot, each time under other numbers.
    /// </summary>
    [ProtoMember(39)] public int fbnum { get; set; }
    [ProtoMember(40)] public int fbnumTongbao { get; set; }
    [ProtoMember(41)] public int freeAddfbnum { get; set; }
    /// <summary>
    /// One task is held as a nullable object, while the next three groups are lists. No main task
    /// is null; no daily task is an empty list, so the two cases need different checks.
    /// </summary>
    [ProtoMember(42)] public TaskInfo? mainTask { get; set; }
    [ProtoMember(43)] public List<TaskInfo> dailyTask { get; set; } = [];
    [ProtoMember(44)] public List<TaskInfo> rewardTask { get; set; } = [];
    [ProtoMember(45)] public List<TaskInfo> achievement { get; set; } = [];
    /// <summary>
    /// Five packed lists with separate numbers, 46 to 50. Nothing in the contract ties their
    /// lengths together, so an index valid in one may be out of range in another.
    /// </summary>
    [ProtoMember(46, IsPacked = true)] public List<int> data1 { get; set; } = [];
    [ProtoMember(47, IsPacked = true)] public List<int> data2 { get; set; } = [];
    [ProtoMember(48, IsPacked = true)] public List<int> data3 { get; set; } = [];
    [ProtoMember(49, IsPacked = true)] public List<int> data4 { get; set; } = [];
    [ProtoMember(50, IsPacked = true)] public List<int> data5 { get; set; } = [];
    /// <summary>
    /// cmpfbNum and cmpfbTongbao have a third companion, cmpfbCardnum, at number 85. CompleteFuben
    /// sends the three side by side as 4, 5 and 6.
    /// </summary>
    [ProtoMember(51)] public int cmpfbNum { get; set; }
    [ProtoMember(52)] public int cmpfbTongbao { get; set; }
    /// <summary>
    /// A long leaves room for epoch values too large for an int. The contract carries a bare number
    /// without its unit, so check the sender before converting it, and keep it apart from
    /// serverTimezone, which has its own field 90.
    /// </summary>
    [ProtoMember(53)] public long serverTimestamp { get; set; }
    [ProtoMember(54, IsPacked = true)] public List<int> openCities { get; set; } = [];
    [ProtoMember(55)] public int firstRecharge { get; set; }
    /// <summary>
    /// treasure and rawTreasure hold the same element type and differ only by field number, so
    /// swapping the numbers would compile, decode without error and exchange their contents.
    /// TreasureEnd lists the raw one first, as number 1, so the order is not uniform between
    /// messages.
    /// </summary>
    [ProtoMember(56)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(57)] public List<Booty> rawTreasure { get; set; } = [];
    /// <summary>
    /// The element type is shared with ActWeekUpdate, whose actlist has number 1. A change to
    /// ActInfo affects both messages.
    /// </summary>
    [ProtoMember(58)] public List<ActInfo> actlist { get; set; } = [];
    [ProtoMember(59)] public bool isRewardChanged { get; set; }
    [ProtoMember(60)] public int dareAwardStatus { get; set; }
    [ProtoMember(61)] public long shell { get; set; }
    [ProtoMember(62)] public int timedLoginStatus { get; set; }
    /// <summary>
    /// Uses the shared IdNum pair instead of two parallel int lists, so an id and its number cannot
    /// get out of step.
    /// </summary>
    [ProtoMember(63)] public List<IdNum> signlist { get; set; } = [];
    [ProtoMember(64)] public int signLeftday { get; set; }
    /// <summary>
    /// hintRandShop and hintPearlShop start from this message; HintUpdate has randShop and
    /// pearlShop without the prefix, so a mapping between them has to be written by hand.
    /// </summary>
    [ProtoMember(65)] public bool hintRandShop { get; set; }
    [ProtoMember(66)] public long pearl { get; set; }
    [ProtoMember(67)] public bool hintPearlShop { get; set; }
    /// <summary>
    /// Bare ids here, but crackFormula at 99 holds id and number pairs. The two lists also come
    /// back in different replies: this one in FreeCombo and FormulaCombo, the other in
    /// FormulaCrack.
    /// </summary>
    [ProtoMember(68, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    /// <summary>
    /// TimeTaskInfo is a type of its own and not a TaskInfo: it has a lefttime and lacks num,
    /// arrived and isNew. The two cannot be put in one list.
    /// </summary>
    [ProtoMember(69)] public TimeTaskInfo? timeTask { get; set; }
    [ProtoMember(70)] public int fuliVip { get; set; }
    /// <summary>
    /// TimeTaskSubmit and LevelTaskSubmit follow up on timeTask and on this one. Each returns an
    /// updated and a next entry, and either can be null.
    /// </summary>
    [ProtoMember(71)] public TaskInfo? fuliLevelTask { get; set; }
    [ProtoMember(72)] public bool fuliPurchaseCard { get; set; }
    /// <summary>
    /// Host, port and open flag are three independent fields, repeated for the second set at 94 to
    /// 96. A false flag is not sent and an unset port reads as 0, so check the flag and the port
    /// before using the host.
    /// </summary>
    [ProtoMember(73), DefaultValue("")] public string caribHost { get; set; } = "";
    [ProtoMember(74)] public int caribPort { get; set; }
    [ProtoMember(75)] public bool caribIsOpen { get; set; }
    [ProtoMember(76)] public bool hintAwardCode { get; set; }
    [ProtoMember(77), DefaultValue("")] public string zoneId { get; set; } = "";
    [ProtoMember(78)] public long cTime { get; set; }
    [ProtoMember(79)] public bool firstLogin { get; set; }
    [ProtoMember(80)] public long starfish { get; set; }
    [ProtoMember(81), DefaultValue("")] public string inviteCode { get; set; } = "";
    [ProtoMember(82)] public bool inviteCodeFilled { get; set; }
    [ProtoMember(83)] public int titleId { get; set; }
    /// <summary>
    /// Sits far from the related arrivenowTongbao at 25 because numbers are identities and not
    /// positions. Do not renumber to bring related members together.
    /// </summary>
    [ProtoMember(84)] public int arrivenowCardnum { get; set; }
    [ProtoMember(85)] public int cmpfbCardnum { get; set; }
    [ProtoMember(86), DefaultValue("")] public string shortid { get; set; } = "";
    /// <summary>
    /// fuliIapGift and fuliIapNewbie share the type IapGiftInfo but are refreshed by different
    /// messages: this one by PurchaseGiftOK and DailyUpdate, the other by PurchaseNewbieOK.
    /// </summary>
    [ProtoMember(87)] public IapGiftInfo? fuliIapGift { get; set; }
    [ProtoMember(88)] public IapGiftInfo? fuliIapNewbie { get; set; }
    /// <summary>
    /// Role ids are strings in this contract, whereas members called id are mostly ints. They are
    /// different keys and do not convert into each other.
    /// </summary>
    [ProtoMember(89), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(90)] public int serverTimezone { get; set; }
    [ProtoMember(91)] public long glory { get; set; }
    [ProtoMember(92)] public bool showNewbieAct { get; set; }
    [ProtoMember(93)] public int newbieLoginStatus { get; set; }
    /// <summary>
    /// Second host, port and flag set, under 94 to 96. It mirrors the carib set at 73 to 75 member
    /// for member, so code that handles one can be checked against the other.
    /// </summary>
    [ProtoMember(94), DefaultValue("")] public string indiaHost { get; set; } = "";
    [ProtoMember(95)] public int indiaPort { get; set; }
    [ProtoMember(96)] public bool indiaIsOpen { get; set; }
    [ProtoMember(97)] public int exploreId { get; set; }
    [ProtoMember(98)] public long horn { get; set; }
    [ProtoMember(99)] public List<IdNum> crackFormula { get; set; } = [];
    [ProtoMember(100)] public int skinid { get; set; }
    /// <summary>
    /// Field 101 needs a two-byte tag: 101 * 8 + 2 is 810, written as AA 06. Numbers 1 to 15 cost
    /// one tag byte and 16 to 2047 cost two, which matters little for one list but adds up for
    /// repeated small messages.
    /// </summary>
    [ProtoMember(101, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class Zone : Record
{
    /// <summary>
    /// Shared by PlayGame, the arrive and leave messages, GoFuben, MyZone and several of the India
    /// messages. Its numbers are thus part of each of those payloads, and a change made here for
    /// one of them reaches the others too.
    /// </summary>
    [ProtoMember(1)] public int type { get; set; }
    /// <summary>
    /// Several separate id members stand side by side and an unused one reads as 0. Nothing in the
    /// type stops more than one from being set, so consumers have to choose by their own rule.
    /// </summary>
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public int sceneid { get; set; }
    [ProtoMember(4)] public int roadid { get; set; }
    [ProtoMember(5)] public int fubenid { get; set; }
    /// <summary>
    /// A packed list and not the Pos type with x and y. The contract fixes no element count and an
    /// unset position is an empty list, so check Count before indexing.
    /// </summary>
    [ProtoMember(6, IsPacked = true)] public List<int> pos { get; set; } = [];
    [ProtoMember(7)] public int dir { get; set; }
}

[ProtoContract]
public partial class ExAddSnum : Record
{
    /// <summary>
    /// feiqian and tongbao recur in many replies, but their numbers vary: 1 and 2 here, 2 and 3 in
    /// StockUnlock, 4 and 5 in Compose. A decoder must use the exact message class, as the same
    /// bytes fit another class with wrong meanings.
    /// </summary>
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    /// <summary>
    /// snum and snumTongbao travel as a pair here and in ExEnter, ExSell, UseDepot and the award
    /// messages, so a handler that updates one should take the other from the same message.
    /// </summary>
    [ProtoMember(3)] public int snum { get; set; }
    [ProtoMember(4)] public int snumTongbao { get; set; }
}

[ProtoContract]
public partial class CaptainInfo : Record
{
    /// <summary>
    /// captainid and id are two different ints with no type difference to warn about a mix-up.
    /// ShipDetail has the same arrangement with shipid and id.
    /// </summary>
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(5)] public int sex { get; set; }
    [ProtoMember(6)] public int quality { get; set; }
    [ProtoMember(7)] public int capacity { get; set; }
    [ProtoMember(8)] public int level { get; set; }
    /// <summary>
    /// exp and expmax are sent as given; no setter limits exp to expmax, and expmax is 0 when
    /// unset. Guard the division if you derive a ratio from them.
    /// </summary>
    [ProtoMember(9)] public int exp { get; set; }
    [ProtoMember(10)] public int expmax { get; set; }
    /// <summary>
    /// A second list, kungfulist2, follows as number 24. They are separate fields, so clearing or
    /// refilling one leaves the other as it was.
    /// </summary>
    [ProtoMember(11, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
    /// <summary>
    /// The four Add members are plain ints and may be negative. A negative int is written as a
    /// ten-byte varint in this default encoding, so it is larger on the wire but still exact.
    /// </summary>
    [ProtoMember(12)] public int lifeAdd { get; set; }
    [ProtoMember(13)] public int attackAdd { get; set; }
    [ProtoMember(14)] public int defenseAdd { get; set; }
    [ProtoMember(15)] public int aSpdAdd { get; set; }
    /// <summary>
    /// Two levels of nesting: each UpgradeDetail stands for one level and holds its own list of
    /// type and add pairs. Two pairs for level 3 are thus one entry with two detail elements, not
    /// two entries.
    /// </summary>
    [ProtoMember(16)] public List<CaptainInfo.UpgradeDetail> upgradeDetail { get; set; } = [];
    /// <summary>
    /// Refers to a ship by number only. The reverse direction, ShipDetail.captainDetail, embeds the
    /// whole CaptainInfo, so the type graph stays free of a cycle and can be serialized.
    /// </summary>
    [ProtoMember(17)] public int shipid { get; set; }
    [ProtoMember(18)] public int power { get; set; }
    /// <summary>
    /// upgradeLimited, isUpgrade and addexp also appear in UpdateShip with numbers 12 to 14. The
    /// values here describe the captain, so do not merge the two sets by name.
    /// </summary>
    [ProtoMember(19)] public bool upgradeLimited { get; set; }
    [ProtoMember(20)] public bool isUpgrade { get; set; }
    [ProtoMember(21)] public int addexp { get; set; }
    [ProtoMember(22)] public int upgradeFreenum { get; set; }
    [ProtoMember(23)] public int exciteNum { get; set; }
    [ProtoMember(24, IsPacked = true)] public List<int> kungfulist2 { get; set; } = [];

    [ProtoContract]
    public partial class UpgradeData : Record
    {
        /// <summary>
        /// The innermost pair. Nested classes are separate contracts with their own numbering, so 1
        /// and 2 here do not collide with 1 and 2 in CaptainInfo or UpgradeDetail.
        /// </summary>
        [ProtoMember(1)] public int type { get; set; }
        [ProtoMember(2)] public int add { get; set; }
    }

    [ProtoContract]
    public partial class UpgradeDetail : Record
    {
        /// <summary>
        /// Read together with detail below: the level applies to the pairs in that list. An entry
        /// with an empty list is still sent and arrives with Count 0.
        /// </summary>
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2)] public List<CaptainInfo.UpgradeData> detail { get; set; } = [];
    }
}

[ProtoContract]
public partial class EquipDetail : Record
{
    /// <summary>
    /// Six lists told apart only by their field numbers and identical in type. Exchanging two
    /// numbers would still decode and would put the values in the wrong list, so treat 1 to 6 as
    /// fixed.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> xiang { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> pao { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> jia { get; set; } = [];
    /// <summary>
    /// A list of ints here, while TiantiUI and TiantiDareEnd use the same name for a single int.
    /// Shared helpers cannot rely on the name alone.
    /// </summary>
    [ProtoMember(4, IsPacked = true)] public List<int> dan { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> cang { get; set; } = [];
    [ProtoMember(6, IsPacked = true)] public List<int> fan { get; set; } = [];
}

[ProtoContract]
public partial class Cargo : Record
{
    /// <summary>
    /// Used by ShipDetail and SellInfo, in both as a nullable member. An object with goodsid 0 and
    /// num 0 still arrives as non-null, so an empty cargo can reach a consumer as null or as zeros;
    /// handle both.
    /// </summary>
    [ProtoMember(1)] public int goodsid { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ShipDetail : Record
{
    /// <summary>
    /// The full ship record, embedded in PlayGame, SceneWatch, Fighter, UserBrief, YuanyangTeam and
    /// many replies. UpdateShip is the smaller counterpart, with other numbers for the same names,
    /// and cannot be decoded in its place.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public int exp { get; set; }
    [ProtoMember(5)] public int expmax { get; set; }
    [ProtoMember(6)] public int life { get; set; }
    [ProtoMember(7)] public int lifemax { get; set; }
    /// <summary>
    /// A list here and in UpdateShip, but SceneWatch, UserBrief and YuanyangTeam declare attack as
    /// a single int. Converting between these types needs an explicit rule; the contract provides
    /// none.
    /// </summary>
    [ProtoMember(8, IsPacked = true)] public List<int> attack { get; set; } = [];
    [ProtoMember(9)] public int defense { get; set; }
    [ProtoMember(10)] public int aSpd { get; set; }
    [ProtoMember(11)] public int volume { get; set; }
    [ProtoMember(12)] public int speed { get; set; }
    /// <summary>
    /// Only an int, while captainDetail at 17 can bring the whole record. The detail may be null
    /// although this number is set, so look the captain up by number when the detail is missing.
    /// </summary>
    [ProtoMember(13)] public int captain { get; set; }
    /// <summary>
    /// Null when it was not sent, even though the lists inside EquipDetail are never null after
    /// construction. Check this reference first, then the lists can be enumerated directly.
    /// </summary>
    [ProtoMember(14)] public EquipDetail? equipDetail { get; set; }
    [ProtoMember(15)] public Cargo? cargo { get; set; }
    [ProtoMember(16)] public int power { get; set; }
    [ProtoMember(17)] public CaptainInfo? captainDetail { get; set; }
    /// <summary>
    /// Uses UpdateItem, so strength and shipid can travel inside the ship record as well as in the
    /// updateItem lists of the replies.
    /// </summary>
    [ProtoMember(18)] public List<UpdateItem> itemlist { get; set; } = [];
    [ProtoMember(19)] public int hit { get; set; }
    [ProtoMember(20)] public int dodge { get; set; }
    /// <summary>
    /// staff and staffDetail repeat the arrangement of captain and captainDetail for lists. Their
    /// lengths are not tied to each other, so match details by id instead of by index.
    /// </summary>
    [ProtoMember(21, IsPacked = true)] public List<int> staff { get; set; } = [];
    [ProtoMember(22)] public List<CaptainInfo> staffDetail { get; set; } = [];
    [ProtoMember(23)] public int accu { get; set; }
    /// <summary>
    /// Start of a second set of values, 24 to 34. For the first seven the number is the base number
    /// plus 18 (life 6 to 24, speed 12 to 30), but hit goes from 19 to 31 and power from 16 to 34,
    /// so the offset cannot be used as a rule.
    /// </summary>
    [ProtoMember(24)] public int life2 { get; set; }
    [ProtoMember(25)] public int lifemax2 { get; set; }
    [ProtoMember(26, IsPacked = true)] public List<int> attack2 { get; set; } = [];
    [ProtoMember(27)] public int defense2 { get; set; }
    [ProtoMember(28)] public int aSpd2 { get; set; }
    [ProtoMember(29)] public int volume2 { get; set; }
    [ProtoMember(30)] public int speed2 { get; set; }
    [ProtoMember(31)] public int hit2 { get; set; }
    [ProtoMember(32)] public int dodge2 { get; set; }
    [ProtoMember(33)] public int accu2 { get; set; }
    /// <summary>
    /// Closes the second set and has no counterpart in UpdateShip, which carries neither power nor
    /// power2. After applying an UpdateShip, both values keep what the last ShipDetail gave.
    /// </summary>
    [ProtoMember(34)] public int power2 { get; set; }
}

[ProtoContract]
public partial class ExitGame : Record;

[ProtoContract]
public partial class SceneDone : Record
{
    /// <summary>
    /// zone, id and speed take numbers 1 to 3 here and also in Arrive, ArrivePort, LeavePort and
    /// IndiaSiegeLeave. Keeping this prefix equal lets the handlers treat the common part alike,
    /// though the classes share no type for it.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
    [ProtoMember(4)] public List<Booty> treasure { get; set; } = [];
    /// <summary>
    /// hangTime, hangLefttime and hangExp are the whole content of HangStart as 1 to 3. Here they
    /// let a scene that is entered in the middle of a hang receive the same values; zeros are also
    /// what an unset trio reads as.
    /// </summary>
    [ProtoMember(5)] public int hangTime { get; set; }
    [ProtoMember(6)] public int hangLefttime { get; set; }
    [ProtoMember(7)] public int hangExp { get; set; }
    /// <summary>
    /// Each element carries its own x and y, so the list order is not needed to place an event.
    /// </summary>
    [ProtoMember(8)] public List<EventInfo> events { get; set; } = [];
    [ProtoMember(9)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class Pos : Record
{
    /// <summary>
    /// A point at 0,0 has nothing to write inside, yet as a list element it still gets its tag and
    /// a zero length. A path therefore keeps its point count even when it passes through the
    /// origin.
    /// </summary>
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class SceneLine : Record;

[ProtoContract]
public partial class SceneStop : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class SceneLineUp : Record
{
    /// <summary>
    /// One element per id, each with its own path. Protobuf has no map of lists in this shape, so
    /// the pair is modelled by the nested LineInfo.
    /// </summary>
    [ProtoMember(1)] public List<SceneLineUp.LineInfo> linelist { get; set; } = [];

    [ProtoContract]
    public partial class LineInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// Repeated fields keep their order on the wire, and a path depends on that. Do not sort or
        /// deduplicate the points when passing the message on.
        /// </summary>
        [ProtoMember(2)] public List<Pos> line { get; set; } = [];
    }
}

[ProtoContract]
public partial class EnterInfo : Record
{
    /// <summary>
    /// This id is the kind of key that SceneAoi.leave lists as bare ints, while plat, server and
    /// name hold text. Keep the id when storing the record, since the leave list carries nothing
    /// else.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    /// <summary>
    /// x and y stand directly in the record instead of in a Pos object. There is thus no null to
    /// test, and 0 covers both an unset and a real zero coordinate.
    /// </summary>
    [ProtoMember(6)] public int x { get; set; }
    [ProtoMember(7)] public int y { get; set; }
    [ProtoMember(8)] public int dir { get; set; }
    [ProtoMember(9)] public int speed { get; set; }
    /// <summary>
    /// Carries shipid and id for each element and no further ship data, unlike shiplist in
    /// SceneWatch, which sends whole ShipDetail records.
    /// </summary>
    [ProtoMember(10)] public List<EnterInfo.TeamRes> teamres { get; set; } = [];
    [ProtoMember(11)] public int power { get; set; }
    [ProtoMember(12)] public int type { get; set; }
    [ProtoMember(13)] public int targettype { get; set; }
    [ProtoMember(14)] public int isWendrake { get; set; }
    /// <summary>
    /// An int in this class and in SceneWatch, but a UserBrief in PkJoin. The shared name does not
    /// make the values interchangeable.
    /// </summary>
    [ProtoMember(15)] public int sos { get; set; }
    /// <summary>
    /// foo and fooId form a pair that returns in Fsa, SceneWatch, Fighter, UserBrief, EventInfo and
    /// YuanyangTeam. Other messages, such as ActInfo and ExploreWatch, send fooId alone, so a
    /// helper that needs both cannot take its input from those.
    /// </summary>
    [ProtoMember(16)] public int foo { get; set; }
    [ProtoMember(17)] public int fooId { get; set; }
    [ProtoMember(18)] public int quality { get; set; }
    [ProtoMember(19)] public int titleId { get; set; }
    [ProtoMember(20), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(21)] public int sex { get; set; }
    [ProtoMember(22)] public int exploreId { get; set; }

    [ProtoContract]
    public partial class TeamRes : Record
    {
        /// <summary>
        /// Both members are ints and sit at neighbouring numbers; a swap would not be noticed by
        /// the compiler or by the decoder.
        /// </summary>
        [ProtoMember(1)] public int shipid { get; set; }
        [ProtoMember(2)] public int id { get; set; }
    }
}

[ProtoContract]
public partial class SceneAoi : Record
{
    /// <summary>
    /// Enter and leave are asymmetric: whole records for arrivals, ids for departures. One message
    /// may fill both lists, and the contract does not say which to apply first if an id were in
    /// both.
    /// </summary>
    [ProtoMember(1)] public List<EnterInfo> enter { get; set; } = [];
    /// <summary>
    /// Bare ids, so a receiver must resolve them against records it already holds and should accept
    /// an id that it does not know.
    /// </summary>
    [ProtoMember(2, IsPacked = true)] public List<int> leave { get; set; } = [];
}

[ProtoContract]
public partial class ArriveNotify : Record;

[ProtoContract]
public partial class Arrive : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class RoadEvent : Record
{
    /// <summary>
    /// Reuses EnterInfo for a single entry. Null means that no group was sent; an object with id 0
    /// would still be non-null.
    /// </summary>
    [ProtoMember(1)] public EnterInfo? group { get; set; }
}

[ProtoContract]
public partial class ArrivePort : Record
{
    /// <summary>
    /// Adds items, treasure and tipsBuyGoods after the common zone, id and speed prefix, so code
    /// that handles Arrive can be applied to the first three members unchanged.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
    /// <summary>
    /// The singular name hides a list. An empty list means no item change was sent and must not be
    /// read as "the stock is now empty".
    /// </summary>
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(6)] public int tipsBuyGoods { get; set; }
}

[ProtoContract]
public partial class ArriveNow : Record
{
    /// <summary>
    /// Has no id or speed, unlike Arrive and ArrivePort. Number 2 is feiqian here, a varint just
    /// like id there, so bytes decoded with the wrong class would give a wrong id without an error.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public int arrivenowTongbao { get; set; }
    [ProtoMember(5)] public int freeArrivenum { get; set; }
    [ProtoMember(6)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(7)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(8)] public int tipsBuyGoods { get; set; }
    /// <summary>
    /// Continues the pair from 4 and 5 at number 9, after the item and treasure lists. PlayGame and
    /// DailyUpdate hold the same three values.
    /// </summary>
    [ProtoMember(9)] public int arrivenowCardnum { get; set; }
}

[ProtoContract]
public partial class LeavePort : Record
{
    /// <summary>
    /// Same three members and numbers as Arrive, yet a separate class. The payload alone does not
    /// tell them apart, so the message kind has to be known before decoding.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class ChatMessageLaba : Record
{
    /// <summary>
    /// Fields 1 to 7 are equal in the chat messages, and the layouts part at 8: feiqian here,
    /// roleid in ChatMessageCamp, receive in ChatMessagePrivate. ChatMessageYY has exactly this
    /// layout.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    /// <summary>
    /// The balances come with the chat line and push roleid to number 10. In ChatMessageCamp number
    /// 8 is the string roleid, which has another wire type, so the two messages cannot be decoded
    /// as each other.
    /// </summary>
    [ProtoMember(8)] public long feiqian { get; set; }
    [ProtoMember(9)] public long tongbao { get; set; }
    [ProtoMember(10), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class WhereTrade : Record
{
    /// <summary>
    /// Three ids without names or prices; a consumer has to resolve them from its own data. An
    /// unset id reads as 0.
    /// </summary>
    [ProtoMember(1)] public int buyCityid { get; set; }
    [ProtoMember(2)] public int buyGoodsid { get; set; }
    [ProtoMember(3)] public int sellCityid { get; set; }
}

[ProtoContract]
public partial class EpData : Record
{
    /// <summary>
    /// One row per city. The type is shared by BuyInfo, EgEnter and EgUpdate, so the rows can be
    /// handled by the same code in the three places.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int profit { get; set; }
    /// <summary>
    /// A signed int like profit and sum, so negative values are legal on the wire. Do not treat 0
    /// as missing data, because a real zero is not transmitted either.
    /// </summary>
    [ProtoMember(3)] public int diff { get; set; }
    [ProtoMember(4)] public int sum { get; set; }
}

[ProtoContract]
public partial class BuyInfo : Record
{
    /// <summary>
    /// An element of ExEnter.buyList, ExBuy.updateBuy, ExUnlock.updateBuy and EpCity.buyList. A
    /// handler for the update lists has to merge by goodsid, as nothing in the contract promises
    /// the same order or a complete list.
    /// </summary>
    [ProtoMember(1)] public int goodsid { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public bool isOpen { get; set; }
    [ProtoMember(5)] public List<EpData> datalist { get; set; } = [];
    /// <summary>
    /// Says which currency price is in, as an int code. Carry both together; price without this
    /// member is ambiguous.
    /// </summary>
    [ProtoMember(6)] public int currency { get; set; }
    [ProtoMember(7)] public bool isHighgoods { get; set; }
    [ProtoMember(8)] public int hightype { get; set; }
    /// <summary>
    /// opentime and starttime are text while lefttime is an int, so a countdown can run from
    /// lefttime without parsing the strings.
    /// </summary>
    [ProtoMember(9), DefaultValue("")] public string opentime { get; set; } = "";
    [ProtoMember(10), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(11)] public int lefttime { get; set; }
    /// <summary>
    /// The brief is nullable and can be large, since UserBrief itself holds lists of ships and
    /// treasure.
    /// </summary>
    [ProtoMember(12)] public UserBrief? governor { get; set; }
}

[ProtoContract]
public partial class SellInfo : Record
{
    /// <summary>
    /// Ship plus cargo plus trade figures. Several replies call a list of this type updateShip, a
    /// name that elsewhere holds UpdateShip or ShipDetail elements, so check the declared type when
    /// reusing a handler.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    /// <summary>
    /// Can be null, so goodsid and num must not be read without a check. The remaining members are
    /// plain ints and are readable regardless.
    /// </summary>
    [ProtoMember(2)] public Cargo? cargo { get; set; }
    /// <summary>
    /// Read before profit and sale: as an int it reports 0 when the sender set nothing.
    /// </summary>
    [ProtoMember(3)] public int error { get; set; }
    [ProtoMember(4)] public int profit { get; set; }
    [ProtoMember(5)] public int sale { get; set; }
}

[ProtoContract]
public partial class ExEnter : Record
{
    /// <summary>
    /// Opens with the snum pair, then the ship and goods lists. ExEnterYY holds the same pair at 8
    /// and 9, so the two entry messages need separate mappings.
    /// </summary>
    [ProtoMember(1)] public int snum { get; set; }
    [ProtoMember(2)] public int snumTongbao { get; set; }
    /// <summary>
    /// The list is called shipList here and updateShip in ExBuy and ExSell, with the same element
    /// type, so an entry from a later reply can replace the one with the same shipid.
    /// </summary>
    [ProtoMember(3)] public List<SellInfo> shipList { get; set; } = [];
    [ProtoMember(4)] public List<BuyInfo> buyList { get; set; } = [];
    [ProtoMember(5)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class ExBuy : Record
{
    /// <summary>
    /// Holds the three balances as 1 to 3. ExSell starts with honor and roleLevel and moves them to
    /// 3 to 5, so the two replies share names but not layout.
    /// </summary>
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    /// <summary>
    /// Both lists are updates and can be shorter than the lists in ExEnter. Entries that are not
    /// mentioned should stay as they are.
    /// </summary>
    [ProtoMember(4)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(5)] public List<BuyInfo> updateBuy { get; set; } = [];
    [ProtoMember(6)] public int saving { get; set; }
}

[ProtoContract]
public partial class ExSell : Record
{
    /// <summary>
    /// Members 1 to 12 match ExSellYY. From 13 the layouts differ: this class has badgeProfit there
    /// and ExSellYY has needNum. Both are varints, so decoding with the wrong class gives no error,
    /// just wrong figures.
    /// </summary>
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public int snum { get; set; }
    [ProtoMember(7)] public int snumTongbao { get; set; }
    [ProtoMember(8)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(9)] public int grade { get; set; }
    /// <summary>
    /// The individual profit shares are separate ints and the class computes no total. Do not
    /// expect them to add up to a member of this message.
    /// </summary>
    [ProtoMember(10)] public int kungfuProfit { get; set; }
    [ProtoMember(11)] public int vipProfit { get; set; }
    [ProtoMember(12)] public int yyProfit { get; set; }
    [ProtoMember(13)] public int badgeProfit { get; set; }
    [ProtoMember(14)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// An IdNum list beside updateItem, which uses UpdateItem. The first gives id and number pairs,
    /// the second gives stock entries; applying both to the stock would need two different
    /// routines.
    /// </summary>
    [ProtoMember(15)] public List<IdNum> kungfuItem { get; set; } = [];
    [ProtoMember(16)] public int kungfuMoney { get; set; }
    /// <summary>
    /// pearl is a long and kungfuPearl an int, the same split as money and kungfuMoney. The
    /// narrower members sit in separate fields, so neither has to be derived by subtracting values
    /// seen earlier.
    /// </summary>
    [ProtoMember(17)] public long pearl { get; set; }
    [ProtoMember(18)] public int kungfuPearl { get; set; }
    [ProtoMember(19)] public int kungfuHonor { get; set; }
}

[ProtoContract]
public partial class ExUnlock : Record
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    /// <summary>
    /// Holds ids, while updateBuy below holds complete rows. An id can be in the first list without
    /// a row in the second, so handle them independently.
    /// </summary>
    [ProtoMember(4, IsPacked = true)] public List<int> openGoods { get; set; } = [];
    [ProtoMember(5)] public List<BuyInfo> updateBuy { get; set; } = [];
}

[ProtoContract]
public partial class EgEnter : Record
{
    /// <summary>
    /// EgUpdate repeats members 1 to 3 and leaves out text. The same routine can therefore apply
    /// shipid, datalist and lefttime from either message.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<EpData> datalist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }
    /// <summary>
    /// Arrives with this message and is not refreshed by EgUpdate, so a handler for the update
    /// should keep the text lines it already has.
    /// </summary>
    [ProtoMember(4)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class EgUpdate : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<EpData> datalist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class EpCity : Record
{
    /// <summary>
    /// The same row type and countdown as in ExEnter, but numbered 1 and 2 instead of 4 and 5.
    /// </summary>
    [ProtoMember(1)] public List<BuyInfo> buyList { get; set; } = [];
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class IdNum : Record
{
    /// <summary>
    /// A general pair used for items, formulas, signs, stages and more. What id refers to depends
    /// on the member that holds the pair, so do not pass such lists between messages without
    /// knowing both ends.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Fsa : Record
{
    /// <summary>
    /// A wide record used for text lines in many messages. Members left at their defaults cost no
    /// bytes, which keeps a line small although the class is large; a reader must expect most
    /// values to be unset for a given line.
    /// </summary>
    [ProtoMember(1)] public int type { get; set; }
    /// <summary>
    /// A flag next to type, not a part of it. Since false is not sent, an entry without this field
    /// is simply not chat.
    /// </summary>
    [ProtoMember(2)] public bool isChat { get; set; }
    [ProtoMember(3)] public int chan { get; set; }
    [ProtoMember(4)] public int doc { get; set; }
    [ProtoMember(5), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(7)] public int campid { get; set; }
    [ProtoMember(8)] public List<IdNum> goodslist { get; set; } = [];
    [ProtoMember(9)] public int id { get; set; }
    [ProtoMember(10)] public int num { get; set; }
    [ProtoMember(11)] public int quality { get; set; }
    [ProtoMember(12)] public int rank { get; set; }
    [ProtoMember(13)] public int capacity { get; set; }
    /// <summary>
    /// Nullable and separate from the rolename, server and campid of the same record, so a line can
    /// name one player in flat fields and a second one as an object.
    /// </summary>
    [ProtoMember(14)] public UserBrief? player2 { get; set; }
    /// <summary>
    /// goodslist at 8 and this list have the same element type but are different fields, so look up
    /// their ids separately.
    /// </summary>
    [ProtoMember(15)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(16)] public long time { get; set; }
    /// <summary>
    /// Number 17 is not declared in this class; time has 16 and this member has 18. The numbering
    /// may have gaps, and closing this one by renumbering would break the members from here to
    /// skinid.
    /// </summary>
    [ProtoMember(18), DefaultValue("")] public string content { get; set; } = "";
    [ProtoMember(19), DefaultValue("")] public string sid { get; set; } = "";
    [ProtoMember(20)] public bool isFightend { get; set; }
    [ProtoMember(21)] public int currency { get; set; }
    [ProtoMember(22), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(23)] public int titleId { get; set; }
    [ProtoMember(24), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(25)] public int sex { get; set; }
    [ProtoMember(26)] public int foo { get; set; }
    [ProtoMember(27)] public int fooId { get; set; }
    /// <summary>
    /// Uses UserBrief as the element, unlike the nested RankInfo classes that members named
    /// ranklist have elsewhere.
    /// </summary>
    [ProtoMember(28)] public List<UserBrief> ranklist { get; set; } = [];
    [ProtoMember(29)] public int skinid { get; set; }
}

[ProtoContract]
public partial class Strength : Record
{
    /// <summary>
    /// Only reached through UpdateItem.strength. The four ints have no link among themselves, so a
    /// consumer gets level, price, addition and count exactly as sent.
    /// </summary>
    [ProtoMember(1)] public int slevel { get; set; }
    [ProtoMember(2)] public int sprice { get; set; }
    [ProtoMember(3)] public int sadd { get; set; }
    [ProtoMember(4)] public int snum { get; set; }
}

[ProtoContract]
public partial class UpdateItem : Record
{
    /// <summary>
    /// The stock entry that replies send under the name updateItem. stockId and itemsn are
    /// different numbers; an update has to be matched by the one that the receiver uses as its key.
    /// </summary>
    [ProtoMember(1)] public int stockId { get; set; }
    [ProtoMember(2)] public int itemsn { get; set; }
    /// <summary>
    /// A count of 0 is not written but still reads as 0, so an update that empties an entry arrives
    /// correctly as long as the element itself is in the list.
    /// </summary>
    [ProtoMember(3)] public int count { get; set; }
    /// <summary>
    /// Null when the entry has no strength data, which is different from a Strength whose members
    /// are 0.
    /// </summary>
    [ProtoMember(4)] public Strength? strength { get; set; }
    [ProtoMember(5)] public long saveCurrent { get; set; }
    /// <summary>
    /// An unset ship reads as 0, the same as a sent 0, so code that acts on this member must treat
    /// 0 as "no ship given".
    /// </summary>
    [ProtoMember(6)] public int shipid { get; set; }
}

[ProtoContract]
public partial class Gm : Record;

[ProtoContract]
public partial class Recycle : Record
{
    /// <summary>
    /// Items and balance come in one reply, so apply both from the same message to keep stock and
    /// money consistent.
    /// </summary>
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class StockUnlock : Record
{
    /// <summary>
    /// The new stock number precedes the two balances. UseDepot can also change stockNum, under
    /// number 13.
    /// </summary>
    [ProtoMember(1)] public int stockNum { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class Booty : Record
{
    /// <summary>
    /// Has itemsn with count and goodsid with volume in one class. Nothing marks the two groups as
    /// exclusive, and unused ints read as 0, so a consumer needs a rule for which group to look at.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int itemsn { get; set; }
    [ProtoMember(3)] public int count { get; set; }
    [ProtoMember(4)] public int goodsid { get; set; }
    [ProtoMember(5)] public int volume { get; set; }
}

[ProtoContract]
public partial class SceneWatch : Record
{
    /// <summary>
    /// The layout runs parallel to UserBrief: 2 to 15, 18, 19, 21 and 22 mean the same in both.
    /// They separate at 23, where this class has helperlist and UserBrief has sex, so the classes
    /// are close but not exchangeable.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
    /// <summary>
    /// Complete ship records, while power, lifemax, attack, defense and aSpd below are single
    /// totals in their own fields. The class does not derive them from the list, so changing a ship
    /// leaves them unchanged.
    /// </summary>
    [ProtoMember(8)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(9)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int lifemax { get; set; }
    /// <summary>
    /// One int, in contrast to the attack list in ShipDetail.
    /// </summary>
    [ProtoMember(12)] public int attack { get; set; }
    [ProtoMember(13)] public int defense { get; set; }
    [ProtoMember(14)] public int aSpd { get; set; }
    [ProtoMember(15)] public int isWendrake { get; set; }
    [ProtoMember(16)] public int type { get; set; }
    [ProtoMember(17)] public int sos { get; set; }
    [ProtoMember(18)] public int foo { get; set; }
    [ProtoMember(19)] public int fooId { get; set; }
    /// <summary>
    /// False is also what the receiver sees when the field was never set, so the cautious reading
    /// is the default one.
    /// </summary>
    [ProtoMember(20)] public bool canRob { get; set; }
    [ProtoMember(21)] public int treasureNum { get; set; }
    [ProtoMember(22)] public int titleId { get; set; }
    /// <summary>
    /// helperlist and masterList2 come as a pair here and in Fighter, PlayYuanyang, SiegeWatch,
    /// CompeteWatch and Act4BossSceneWatch: full team records first, then a packed list of ints.
    /// The numbers differ per message.
    /// </summary>
    [ProtoMember(23)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(24, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(25), DefaultValue("")] public string roleid { get; set; } = "";
    /// <summary>
    /// exploreId is 26 here but 25 in UserBrief, because this class has two extra list fields from
    /// 23 on where that one has sex.
    /// </summary>
    [ProtoMember(26)] public int exploreId { get; set; }
    [ProtoMember(27)] public int robHorn { get; set; }
}

[ProtoContract]
public partial class ReplaceShip : Record
{
    /// <summary>
    /// The order of a packed list survives the trip, so the sequence the sender chose can be used
    /// as it is. An empty list cannot be told apart from one that was not sent.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class Compose : Record
{
    /// <summary>
    /// Members 1 to 11 have the same names, types and numbers as ComposeYY. Edit the two together
    /// if the shared shape is to be kept.
    /// </summary>
    [ProtoMember(1)] public List<ShipDetail> newShiplist { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    /// <summary>
    /// Complete list in its own field, next to removeShiplist with ids that disappear. Apply both
    /// from the same message, so that the master list does not point to a removed ship.
    /// </summary>
    [ProtoMember(6, IsPacked = true)] public List<int> masterList { get; set; } = [];
    /// <summary>
    /// Ids are sufficient for removal, while newShiplist and updateShiplist bring whole records.
    /// The three lists are independent, and any of them can be empty.
    /// </summary>
    [ProtoMember(7, IsPacked = true)] public List<int> removeShiplist { get; set; } = [];
    /// <summary>
    /// Packed ids again, as in EquipAll and UnequipAll. The matching records are not in this
    /// message, so the receiver must already hold them.
    /// </summary>
    [ProtoMember(8, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
    [ProtoMember(9, IsPacked = true)] public List<int> idleEquiplist { get; set; } = [];
    [ProtoMember(10)] public int isWendrake { get; set; }
    [ProtoMember(11)] public List<ShipDetail> updateShiplist { get; set; } = [];
}

[ProtoContract]
public partial class UpgradeTree : Record
{
    /// <summary>
    /// Different entry types in one message: Owner, RankInfo, Wendrake and ShipInfo are nested and
    /// belong to this class. Other messages define classes of the same simple name with other
    /// numbers, so qualify the name when using them.
    /// </summary>
    [ProtoMember(1)] public List<UpgradeTree.Owner> ownerlist { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> historylist { get; set; } = [];
    [ProtoMember(3)] public List<UpgradeTree.RankInfo> ranklist { get; set; } = [];
    /// <summary>
    /// An object that can be null, unlike the int called isWendrake elsewhere. Its own masterList
    /// holds ShipInfo entries and not the ints that masterList has in PlayGame.
    /// </summary>
    [ProtoMember(4)] public UpgradeTree.Wendrake? wendrake { get; set; }
    [ProtoMember(5)] public bool isBirth { get; set; }
    [ProtoMember(6)] public bool isCombo { get; set; }
    [ProtoMember(7)] public int rank { get; set; }
    [ProtoMember(8)] public int lastGrade { get; set; }
    /// <summary>
    /// The same element type as ranklist, under number 9. Only the field number keeps the two lists
    /// apart.
    /// </summary>
    [ProtoMember(9)] public List<UpgradeTree.RankInfo> leaderlist { get; set; } = [];

    [ProtoContract]
    public partial class Owner : Record
    {
        /// <summary>
        /// Owner also exists in Boatyard, where number 4 is titleId and not id. Both are varints,
        /// so bytes read with the wrong class give a plausible but wrong number.
        /// </summary>
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4)] public int id { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        /// <summary>
        /// Progress and id come before titleId, and there is no rank member. A position would have
        /// to come from the order of the list, which the wire format keeps.
        /// </summary>
        [ProtoMember(3)] public int progress { get; set; }
        [ProtoMember(4)] public int id { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class Wendrake : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// Reduced ship entries with id, power and level. They cannot replace ShipDetail where
        /// stats or equipment are needed.
        /// </summary>
        [ProtoMember(4)] public List<UpgradeTree.ShipInfo> masterList { get; set; } = [];
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class ShipInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int power { get; set; }
        [ProtoMember(3)] public int level { get; set; }
    }
}

[ProtoContract]
public partial class HangStart : Record
{
    /// <summary>
    /// Sends the same trio that SceneDone holds at 5 to 7, so one routine can take the values from
    /// either message.
    /// </summary>
    [ProtoMember(1)] public int hangTime { get; set; }
    [ProtoMember(2)] public int hangLefttime { get; set; }
    [ProtoMember(3)] public int hangExp { get; set; }
}

[ProtoContract]
public partial class HangStop : Record
{
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    /// <summary>
    /// Number 4 follows 1; 2 and 3 are not declared. HangFast also has addexp at 4 but uses 1 for
    /// feiqian, so the two classes agree on this member and clash on the first.
    /// </summary>
    [ProtoMember(4)] public int addexp { get; set; }
}

[ProtoContract]
public partial class HangFast : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    /// <summary>
    /// At number 3 here and at 1 in HangStop. Number 1 is a long here and a message list there, two
    /// different wire types, so decoding one as the other cannot work.
    /// </summary>
    [ProtoMember(3)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(4)] public int addexp { get; set; }
}

[ProtoContract]
public partial class UpdateShip : Record
{
    /// <summary>
    /// The compact ship update. It names the ship by shipid and leaves out equipment, cargo,
    /// captains and power, so it has to be merged into a known ShipDetail and cannot replace it.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int level { get; set; }
    [ProtoMember(3)] public int exp { get; set; }
    [ProtoMember(4)] public int expmax { get; set; }
    [ProtoMember(5)] public int life { get; set; }
    [ProtoMember(6)] public int lifemax { get; set; }
    /// <summary>
    /// Decoded as a complete list. When merging into a ShipDetail, replace its list instead of
    /// appending, or the old values stay in front of the new ones.
    /// </summary>
    [ProtoMember(7, IsPacked = true)] public List<int> attack { get; set; } = [];
    [ProtoMember(8)] public int defense { get; set; }
    [ProtoMember(9)] public int aSpd { get; set; }
    [ProtoMember(10)] public int volume { get; set; }
    [ProtoMember(11)] public int speed { get; set; }
    /// <summary>
    /// addexp and these two flags describe the change, while the other members give the state after
    /// it. ShipDetail has no counterpart for them, so they are lost unless they are used while the
    /// update is applied.
    /// </summary>
    [ProtoMember(12)] public bool upgradeLimited { get; set; }
    [ProtoMember(13)] public bool isUpgrade { get; set; }
    [ProtoMember(14)] public int addexp { get; set; }
    [ProtoMember(15)] public int hit { get; set; }
    [ProtoMember(16)] public int dodge { get; set; }
    [ProtoMember(17)] public int accu { get; set; }
    /// <summary>
    /// Second set of values at 18 to 27. The first seven are the base number plus 13 (life 5 to 18,
    /// speed 11 to 24), then hit moves from 15 to 25. ShipDetail uses other offsets, so map by
    /// name.
    /// </summary>
    [ProtoMember(18)] public int life2 { get; set; }
    [ProtoMember(19)] public int lifemax2 { get; set; }
    [ProtoMember(20, IsPacked = true)] public List<int> attack2 { get; set; } = [];
    [ProtoMember(21)] public int defense2 { get; set; }
    [ProtoMember(22)] public int aSpd2 { get; set; }
    [ProtoMember(23)] public int volume2 { get; set; }
    [ProtoMember(24)] public int speed2 { get; set; }
    [ProtoMember(25)] public int hit2 { get; set; }
    [ProtoMember(26)] public int dodge2 { get; set; }
    [ProtoMember(27)] public int accu2 { get; set; }
}

[ProtoContract]
public partial class Upgrade : Record
{
    /// <summary>
    /// One nullable update here; UseShipExp, HangStop and PkEnd send lists of the same type under
    /// the same name. Code shared between them has to allow for null on one side and an empty list
    /// on the other.
    /// </summary>
    [ProtoMember(1)] public UpdateShip? updateShip { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class UseShipExp : Record
{
    /// <summary>
    /// UseCaptainExp starts with the same two lists at 1 and 2 and adds updateCaptain at 3.
    /// </summary>
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class ShopTab : Record
{
    /// <summary>
    /// ShopGoods has an int called tab for the other side of this relation. Neither class checks
    /// that a matching entry exists, so a goods row may refer to a tab that is not in the list.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string intro { get; set; } = "";
}

[ProtoContract]
public partial class ShopGoods : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int tab { get; set; }
    /// <summary>
    /// A float takes a fixed four bytes and holds about seven significant digits. Compare it with a
    /// tolerance and round only when a price is shown.
    /// </summary>
    [ProtoMember(3)] public float proportion { get; set; }
    [ProtoMember(4)] public int lefttime { get; set; }
    [ProtoMember(5)] public int itemsn { get; set; }
    /// <summary>
    /// Has to be read with currency below, as the int alone does not say what is paid.
    /// </summary>
    [ProtoMember(6)] public int price { get; set; }
    [ProtoMember(7)] public int currency { get; set; }
    /// <summary>
    /// max and num are independent ints and no setter compares them. An unset max reads as 0, so
    /// decide what 0 means before using it as a limit.
    /// </summary>
    [ProtoMember(8)] public int max { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    /// <summary>
    /// An explicit sort value, so the sequence in goodslist need not be the display sequence.
    /// </summary>
    [ProtoMember(10)] public int order { get; set; }
    [ProtoMember(11)] public int count { get; set; }
}

[ProtoContract]
public partial class ShopEnter : Record
{
    /// <summary>
    /// Tabs and goods are two flat lists and not nested ones. ShopEnterYY has the same two at the
    /// same numbers but neither countdown.
    /// </summary>
    [ProtoMember(1)] public List<ShopTab> tablist { get; set; } = [];
    [ProtoMember(2)] public List<ShopGoods> goodslist { get; set; } = [];
    /// <summary>
    /// Two countdowns, this one and pearlLefttime. Each needs its own timer; when one runs out it
    /// says nothing about the other.
    /// </summary>
    [ProtoMember(3)] public int lefttime { get; set; }
    [ProtoMember(4)] public int pearlLefttime { get; set; }
}

[ProtoContract]
public partial class ShopBuy : Record
{
    /// <summary>
    /// Members 1 to 8 are the same in ShopBuyYY, which adds glory as 9. Common fields can be
    /// applied by the same steps, but the classes have no shared base that exposes them.
    /// </summary>
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// One refreshed row that can be null. Replace the row with the same id in the goodslist from
    /// ShopEnter, and leave the list alone if this is null.
    /// </summary>
    [ProtoMember(5)] public ShopGoods? updateGoods { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
}

[ProtoContract]
public partial class UseDepot : Record
{
    /// <summary>
    /// Brings every kind of value that using an entry may change in one reply. Since a zero and an
    /// unset number are the same on the wire, do not infer from a 0 alone whether that value was
    /// meant to change.
    /// </summary>
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public int snum { get; set; }
    [ProtoMember(7)] public int snumTongbao { get; set; }
    /// <summary>
    /// Null when no captain was added, so test it before adding it to the list from PlayGame.
    /// </summary>
    [ProtoMember(8)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(9)] public int fbnum { get; set; }
    [ProtoMember(10)] public int fbnumTongbao { get; set; }
    [ProtoMember(11)] public long shell { get; set; }
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int stockNum { get; set; }
    [ProtoMember(14)] public long starfish { get; set; }
    [ProtoMember(15)] public long glory { get; set; }
    [ProtoMember(16)] public long horn { get; set; }
    /// <summary>
    /// The whole-list form of ids that PlayGame, SkinUI and SkinUnlock also use. Being a list, it
    /// is empty when unset, so an empty value does not prove that nothing is open.
    /// </summary>
    [ProtoMember(17, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class Boatyard : Record
{
    /// <summary>
    /// The first list uses Boatyard.Owner, a nested class that has no id member, so an entry is
    /// recognised by name and server.
    /// </summary>
    [ProtoMember(1)] public List<Boatyard.Owner> ownerlist { get; set; } = [];
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public List<Fsa> text { get; set; } = [];
    /// <summary>
    /// isBirth and isCombo are 4 and 5 here and 5 and 6 in UpgradeTree. Both are bools there too,
    /// so a mix-up between the classes would not show as an error.
    /// </summary>
    [ProtoMember(4)] public bool isBirth { get; set; }
    [ProtoMember(5)] public bool isCombo { get; set; }

    [ProtoContract]
    public partial class Owner : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class PubWatch : Record
{
    /// <summary>
    /// Members 1 to 6 refresh what PlayGame holds at 30 to 35. RefreshPub and AutoRefreshPub send
    /// five of them again, without captainMax and with the balances in front.
    /// </summary>
    [ProtoMember(1)] public int pubnum { get; set; }
    [ProtoMember(2)] public int pubnumMax { get; set; }
    [ProtoMember(3)] public int pubnumTongbao { get; set; }
    [ProtoMember(4)] public int freeAddpubnum { get; set; }
    [ProtoMember(5)] public int captainMax { get; set; }
    [ProtoMember(6, IsPacked = true)] public List<int> pubid { get; set; } = [];
    [ProtoMember(7)] public List<Fsa> text { get; set; } = [];
    [ProtoMember(8)] public int leftnum { get; set; }
}

[ProtoContract]
public partial class RefreshPub : Record
{
    /// <summary>
    /// Same layout as AutoRefreshPub up to number 7. At 8 this class has leftnum and the other has
    /// count, both ints, so decoding with the wrong class silently confuses the two figures.
    /// </summary>
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int pubnum { get; set; }
    [ProtoMember(4)] public int pubnumMax { get; set; }
    [ProtoMember(5)] public int pubnumTongbao { get; set; }
    [ProtoMember(6)] public int freeAddpubnum { get; set; }
    /// <summary>
    /// The new list replaces the old one. Append it to the previous ids and entries that have gone
    /// would remain visible.
    /// </summary>
    [ProtoMember(7, IsPacked = true)] public List<int> pubid { get; set; } = [];
    [ProtoMember(8)] public int leftnum { get; set; }
}

[ProtoContract]
public partial class AutoRefreshPub : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int pubnum { get; set; }
    [ProtoMember(4)] public int pubnumMax { get; set; }
    [ProtoMember(5)] public int pubnumTongbao { get; set; }
    [ProtoMember(6)] public int freeAddpubnum { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> pubid { get; set; } = [];
    /// <summary>
    /// Takes the place of leftnum in RefreshPub. A handler shared by the two has to treat number 8
    /// separately.
    /// </summary>
    [ProtoMember(8)] public int count { get; set; }
}

[ProtoContract]
public partial class Hire : Record
{
    /// <summary>
    /// Comes with the balances and the remaining pubid list, so one reply updates the captain list,
    /// the money and the offers together.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5, IsPacked = true)] public List<int> pubid { get; set; } = [];
}

[ProtoContract]
public partial class Fire : Record
{
    /// <summary>
    /// Carries only a ship update. The captain who left is not named in this reply, so the receiver
    /// has to remember which one it asked about.
    /// </summary>
    [ProtoMember(1)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainDemote : Record
{
    /// <summary>
    /// updateItem sits at 4 and updateShip at 5, while CaptainUpgrade and CaptainExcite have
    /// updateShip at 4. Both are length-prefixed on the wire, so the wrong class can misread the
    /// bytes instead of rejecting them.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainUpgrade : Record
{
    /// <summary>
    /// Same four members and numbers as CaptainExcite. The captain and the ship are updated
    /// separately and either can be null.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    /// <summary>
    /// A captain's change can alter the ship's values, which is why a ship update may come along.
    /// Null leaves the ship as it is.
    /// </summary>
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainExcite : Record
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainExciteDetail : Record
{
    /// <summary>
    /// Has the captain alone, without balances or ship, so it can be applied by the first step of
    /// the CaptainExcite handling.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
}

[ProtoContract]
public partial class UpStar : Record
{
    /// <summary>
    /// Combines the item list, three balances and both updates. money is at 3 as in Study, but
    /// updateShip is at 6 there being two more balances before it.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class BuyDirect : Record
{
    /// <summary>
    /// Gives items and two balances without money, so a handler must leave the money value
    /// untouched.
    /// </summary>
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class Study : Record
{
    /// <summary>
    /// Layout identical to UpKungfu: captain, items, money, ship. Annul has the ship second and the
    /// items third, so it does not fit the same mapping by number.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class Annul : Record
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    /// <summary>
    /// Comes before updateItem here and after it in Study and UpKungfu. The names are the same in
    /// the three classes, so code working by property name is unaffected.
    /// </summary>
    [ProtoMember(2)] public UpdateShip? updateShip { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class UpKungfu : Record
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class Equip : Record
{
    /// <summary>
    /// A ShipDetail, although the name updateShip often stands for the smaller UpdateShip type. As
    /// a whole record it can replace the known ship with the same shipid.
    /// </summary>
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Unequip : Record
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    /// <summary>
    /// A single int with 0 for "none set", where EquipAll and UnequipAll have a packed list. Guard
    /// against 0 before adding it to a list of idle captains.
    /// </summary>
    [ProtoMember(2)] public int idleCaptain { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class EquipAll : Record
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    /// <summary>
    /// Items are 2 and idle captains 3 here; UnequipAll has them the other way round. Both fields
    /// are length-prefixed, so the wrong class could misread them without a clear error.
    /// </summary>
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class UnequipAll : Record
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    /// <summary>
    /// The captain list is second in UnequipAllCaptain and EquipAllCaptain as well, which leave out
    /// updateItem. EquipAll is the one that differs.
    /// </summary>
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class EventEnd : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Rob : Record
{
    /// <summary>
    /// RobYY begins with the same two members and adds horn and badgeAttackAdd. A false value here
    /// is not sent, so an empty payload decodes to "not robbed, id 0".
    /// </summary>
    [ProtoMember(1)] public bool isRobbed { get; set; }
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class Fighter : Record
{
    /// <summary>
    /// Compared with winId in Pk, PkYY and Battle, which is an int too, to find the winner. Members
    /// 1 to 7 agree with SceneWatch; at 8 this class has guildname where that one has shiplist.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8), DefaultValue("")] public string guildname { get; set; } = "";
    /// <summary>
    /// Full ship records at the start of the fight, while Act carries only ids and life values. The
    /// viewer needs this list to resolve the ships named by the actions.
    /// </summary>
    [ProtoMember(9)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int foo { get; set; }
    [ProtoMember(12)] public int fooId { get; set; }
    /// <summary>
    /// Team records with their own shiplist, so the message can grow quickly: each helper can bring
    /// several ships, and each ship its captain and staff.
    /// </summary>
    [ProtoMember(13)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(14, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(15)] public int titleId { get; set; }
}

[ProtoContract]
public partial class Act : Record
{
    /// <summary>
    /// One step of a fight, naming the acting side by id and shipid and the other side by the obj
    /// members. The list that holds it must stay in order, because life values are given per step.
    /// </summary>
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int id { get; set; }
    [ProtoMember(4)] public int shipid { get; set; }
    /// <summary>
    /// life and objLife are values for this step and are not limited by a setter. A life of 0 is
    /// not written but reads as 0, so a sunk ship still comes through correctly.
    /// </summary>
    [ProtoMember(5)] public int life { get; set; }
    /// <summary>
    /// kungfu and objKungfu are packed lists, one per side, and are independent of each other in
    /// length.
    /// </summary>
    [ProtoMember(6, IsPacked = true)] public List<int> kungfu { get; set; } = [];
    [ProtoMember(7)] public int objId { get; set; }
    [ProtoMember(8)] public int objShipid { get; set; }
    [ProtoMember(9)] public int objLife { get; set; }
    [ProtoMember(10, IsPacked = true)] public List<int> objKungfu { get; set; } = [];
    [ProtoMember(11)] public int effect { get; set; }
    [ProtoMember(12)] public int damage { get; set; }
    /// <summary>
    /// Extra targets of the same step. The nested entries have no id of a side, only shipid, life
    /// and damage, so the side has to be taken from the enclosing Act.
    /// </summary>
    [ProtoMember(13)] public List<Act.ScatterInfo> scatter { get; set; } = [];
    [ProtoMember(14)] public int restoreLife { get; set; }

    [ProtoContract]
    public partial class ScatterInfo : Record
    {
        [ProtoMember(1)] public int shipid { get; set; }
        [ProtoMember(2)] public int life { get; set; }
        [ProtoMember(3)] public int damage { get; set; }
    }
}

[ProtoContract]
public partial class Pk : Record
{
    /// <summary>
    /// fighter1 and fighter2 are both nullable, and the actions refer to them through ids. Resolve
    /// both before the list is played, otherwise the ids in it have nothing to point to.
    /// </summary>
    [ProtoMember(1)] public Fighter? fighter1 { get; set; }
    [ProtoMember(2)] public Fighter? fighter2 { get; set; }
    /// <summary>
    /// The member that sets this class apart from PkYY, which has a list of Battle objects at the
    /// same number. The remaining members 1 to 11 are equal.
    /// </summary>
    [ProtoMember(3)] public List<Act> actionlist { get; set; } = [];
    /// <summary>
    /// An int to be matched with Fighter.id. An unset winner reads as 0, so do not assume that one
    /// of the two fighters matches.
    /// </summary>
    [ProtoMember(4)] public int winId { get; set; }
    /// <summary>
    /// An int here and in PkEnd, whereas other messages use this name for a Zone object. The value
    /// cannot be passed to code that expects the object.
    /// </summary>
    [ProtoMember(5)] public int zone { get; set; }
    [ProtoMember(6)] public bool isRobbed { get; set; }
    [ProtoMember(7)] public bool isPvp { get; set; }
    [ProtoMember(8)] public int timeLength { get; set; }
    /// <summary>
    /// The flags are independent bools with no exclusion between them. Each defaults to false, so
    /// an ordinary fight sends none of them.
    /// </summary>
    [ProtoMember(9)] public bool isQuick { get; set; }
    [ProtoMember(10)] public bool isSpeedUp { get; set; }
    [ProtoMember(11)] public bool isWatcher { get; set; }
}

[ProtoContract]
public partial class PkAniEnd : Record;

[ProtoContract]
public partial class ChooseInfo : Record
{
    /// <summary>
    /// Names the fighter that the lists belong to. PkEnd and ChooseUpdate hold two of these
    /// objects, one per side.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// updateGoods and updateTreasure both contain Booty, so only the field tells which store an
    /// entry belongs to.
    /// </summary>
    [ProtoMember(2)] public List<Booty> updateGoods { get; set; } = [];
    [ProtoMember(3)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList { get; set; } = [];
    [ProtoMember(5)] public int treasureNum { get; set; }
}

[ProtoContract]
public partial class PkEnd : Record
{
    /// <summary>
    /// An int and not a bool, as in the other End messages that have it. Treating it as true or
    /// false drops any further value.
    /// </summary>
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    /// <summary>
    /// isSelectbooty and isShowexp steer what the receiver shows next and default to false. The
    /// data they refer to lies in other members, so read the flags first.
    /// </summary>
    [ProtoMember(3)] public bool isSelectbooty { get; set; }
    [ProtoMember(4)] public bool isShowexp { get; set; }
    [ProtoMember(5)] public List<Booty> bootyItem { get; set; } = [];
    /// <summary>
    /// The two sides are nullable here and in ChooseUpdate. A later ChooseUpdate can bring only one
    /// of them, in which case the other keeps its state.
    /// </summary>
    [ProtoMember(6)] public ChooseInfo? fighter1 { get; set; }
    [ProtoMember(7)] public ChooseInfo? fighter2 { get; set; }
    [ProtoMember(8)] public int zone { get; set; }
    [ProtoMember(9)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(10)] public int wuzi { get; set; }
    /// <summary>
    /// horn is a long and badgeHorn an int, the same split that other rewards have. They are
    /// separate fields and the class does not add them.
    /// </summary>
    [ProtoMember(11)] public long horn { get; set; }
    [ProtoMember(12)] public int badgeHorn { get; set; }
}

[ProtoContract]
public partial class GoodsChoose : Record;

[ProtoContract]
public partial class GoodsUndo : Record;

[ProtoContract]
public partial class ChooseUpdate : Record
{
    /// <summary>
    /// Both members can be set or just one. Apply each by its own id instead of assuming that
    /// fighter1 is the local player.
    /// </summary>
    [ProtoMember(1)] public ChooseInfo? fighter1 { get; set; }
    [ProtoMember(2)] public ChooseInfo? fighter2 { get; set; }
}

[ProtoContract]
public partial class ChooseEnd : Record
{
    /// <summary>
    /// Returns win, captains and ships like PkEnd, but with other numbers for the ship list (5
    /// here, 9 there). The goods and treasure stand directly in this message instead of in a
    /// ChooseInfo.
    /// </summary>
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(3)] public List<Booty> updateGoods { get; set; } = [];
    [ProtoMember(4)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(5)] public List<UpdateShip> updateShip { get; set; } = [];
}

[ProtoContract]
public partial class Bao : Record;

[ProtoContract]
public partial class ShowExpEnd : Record
{
    /// <summary>
    /// The single member can be null, so a receiver should keep its present zone when none arrives.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class MoveStart : Record
{
    [ProtoMember(1)] public int x { get; set; }
    /// <summary>
    /// Elements are SellInfo, so the update concerns cargo and trade figures and not the stats that
    /// UpdateShip has.
    /// </summary>
    [ProtoMember(2)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(3)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(4)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class Sos : Record;

[ProtoContract]
public partial class Help : Record;

[ProtoContract]
public partial class Look : Record;

[ProtoContract]
public partial class PkJoin : Record
{
    /// <summary>
    /// Both sides are full briefs here, although sos is an int in EnterInfo and SceneWatch. Either
    /// can be null, so do not read one through the other.
    /// </summary>
    [ProtoMember(1)] public UserBrief? sos { get; set; }
    [ProtoMember(2)] public UserBrief? help { get; set; }
}

[ProtoContract]
public partial class UserBrief : Record
{
    /// <summary>
    /// Numbering starts at 2 and also skips 16, 17 and 20. The used numbers up to 22 match the
    /// members of the same name in SceneWatch, so filling the gaps with something else would end
    /// that agreement.
    /// </summary>
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
    /// <summary>
    /// Makes the brief potentially heavy, since each ship may embed captain and staff records.
    /// Senders that need only a name can leave the list empty at no cost.
    /// </summary>
    [ProtoMember(8)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(9)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int lifemax { get; set; }
    [ProtoMember(12)] public int attack { get; set; }
    [ProtoMember(13)] public int defense { get; set; }
    [ProtoMember(14)] public int aSpd { get; set; }
    [ProtoMember(15)] public int isWendrake { get; set; }
    [ProtoMember(18)] public int foo { get; set; }
    [ProtoMember(19)] public int fooId { get; set; }
    [ProtoMember(21)] public int treasureNum { get; set; }
    [ProtoMember(22)] public int titleId { get; set; }
    /// <summary>
    /// From here on the numbers no longer agree with SceneWatch: 23 is sex here and helperlist
    /// there, 24 is roleid here and masterList2 there.
    /// </summary>
    [ProtoMember(23)] public int sex { get; set; }
    [ProtoMember(24), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(25)] public int exploreId { get; set; }
    [ProtoMember(26)] public int skinid { get; set; }
}

[ProtoContract]
public partial class EventInfo : Record
{
    /// <summary>
    /// Events are identified by id, while eventtype, activeType and type are three separate ints.
    /// Check which one a rule needs, since mixing them up would not fail to compile.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    /// <summary>
    /// A single resource number here and in TimedBossWatch or ExploreWatch, but a list in the India
    /// pirate and governor classes.
    /// </summary>
    [ProtoMember(3)] public int shipresid { get; set; }
    [ProtoMember(4)] public int eventtype { get; set; }
    [ProtoMember(5)] public int x { get; set; }
    [ProtoMember(6)] public int y { get; set; }
    [ProtoMember(7)] public int activeType { get; set; }
    [ProtoMember(8)] public int type { get; set; }
    [ProtoMember(9), DefaultValue("")] public string guildname { get; set; } = "";
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int foo { get; set; }
    [ProtoMember(12)] public int fooId { get; set; }
}

[ProtoContract]
public partial class RankList : Record
{
    /// <summary>
    /// One page of a list. pagenum and pagecount describe the position, so the index inside
    /// ranklist is relative to the page, and each entry has its own rank.
    /// </summary>
    [ProtoMember(1)] public List<RankList.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The viewer's own position is sent apart from the entries, because the viewer need not be on
    /// this page. An unset value reads as 0.
    /// </summary>
    [ProtoMember(3)] public int userorder { get; set; }
    [ProtoMember(4)] public int pagenum { get; set; }
    [ProtoMember(5)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string guildname { get; set; } = "";
        /// <summary>
        /// Three long values whose meaning is not fixed by the entry itself; type in the enclosing
        /// message is what varies between lists. Pass that type along when an entry is handed to
        /// other code.
        /// </summary>
        [ProtoMember(6)] public long value { get; set; }
        [ProtoMember(7)] public long value2 { get; set; }
        [ProtoMember(8)] public long value3 { get; set; }
        [ProtoMember(9), DefaultValue("")] public string roleid { get; set; } = "";
        /// <summary>
        /// assignedId, id, rank and roleid are four different keys in one row. The first three are
        /// ints and easy to confuse.
        /// </summary>
        [ProtoMember(10)] public int assignedId { get; set; }
        [ProtoMember(11)] public int id { get; set; }
        [ProtoMember(12)] public int quality { get; set; }
        [ProtoMember(13)] public int capacity { get; set; }
        [ProtoMember(14)] public int roleLevel { get; set; }
        /// <summary>
        /// shipmax and captainmax share the nested RankMax and can each be null. In
        /// DareEnter.RankInfo shipmax is a plain int, so the same name does not promise the same
        /// type.
        /// </summary>
        [ProtoMember(15)] public RankList.RankMax? shipmax { get; set; }
        [ProtoMember(16)] public RankList.RankMax? captainmax { get; set; }
        [ProtoMember(17)] public int power { get; set; }
        [ProtoMember(18, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
        [ProtoMember(19)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class RankMax : Record
    {
        /// <summary>
        /// SkinUI has a nested RankMax with the same three members. They match on the wire but are
        /// unrelated types in C#, so an instance of one cannot be assigned to the other.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int quality { get; set; }
        [ProtoMember(3)] public int capacity { get; set; }
    }
}

[ProtoContract]
public partial class ShipBrief : Record
{
    /// <summary>
    /// Wraps one ShipDetail together with the owner's name data. The detail can be null, in which
    /// case only the header can be shown.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    [ProtoMember(4)] public ShipDetail? shipDetail { get; set; }
    [ProtoMember(5)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CaptainBrief : Record
{
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    [ProtoMember(4)] public CaptainInfo? captainDetail { get; set; }
    /// <summary>
    /// Number 5 is shipsn here and titleId in ShipBrief. Both are ints, so the classes must not be
    /// swapped despite the equal start.
    /// </summary>
    [ProtoMember(5)] public int shipsn { get; set; }
    [ProtoMember(6)] public int titleId { get; set; }
}

[ProtoContract]
public partial class RobQuick : Record;

[ProtoContract]
public partial class ChatMessageCamp : Record
{
    /// <summary>
    /// Layout shared with ChatYuanyangServer and ChatYuanyangCamp, with roleid at 8. The channel is
    /// therefore known from the message class and not from a member of the payload.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class ChatMessagePrivate : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    /// <summary>
    /// receive and receiveId describe the addressee, and roleid moves to 10. At number 8
    /// ChatMessageCamp has roleid, also a string, so a wrong class would show the addressee's name
    /// as the sender's id.
    /// </summary>
    [ProtoMember(8), DefaultValue("")] public string receive { get; set; } = "";
    [ProtoMember(9), DefaultValue("")] public string receiveId { get; set; } = "";
    [ProtoMember(10), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitWatch : Record
{
    /// <summary>
    /// The list is paged by pagenum and also selected by day, with daycount as the second bound. A
    /// request for another day changes both the entries and possibly the page count.
    /// </summary>
    [ProtoMember(1)] public List<CampProfitWatch.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int campid { get; set; }
    /// <summary>
    /// A long for the camp total, while money in the nested entry is an int. Add entries in a long
    /// to avoid overflow.
    /// </summary>
    [ProtoMember(3)] public long profit { get; set; }
    [ProtoMember(4)] public int userorder { get; set; }
    [ProtoMember(5)] public int pagenum { get; set; }
    [ProtoMember(6)] public int pagecount { get; set; }
    [ProtoMember(7)] public int day { get; set; }
    [ProtoMember(8)] public int daycount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        /// <summary>
        /// rank comes with each entry, so it stays right when a page other than the first is shown.
        /// </summary>
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class CampProfitUpdate : Record
{
    /// <summary>
    /// Two sides as numbered members and not as a list with campid. The mapping of 1 and 2 to a
    /// camp has to be made by the reader; CampProfitToast repeats the two values at 5 and 6.
    /// </summary>
    [ProtoMember(1)] public long profit1 { get; set; }
    [ProtoMember(2)] public long profit2 { get; set; }
    [ProtoMember(3)] public long taxSum { get; set; }
}

[ProtoContract]
public partial class CampProfitEnd : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class MailUpdate : Record
{
    /// <summary>
    /// Offsets are fixed against PlayGame: 36 to 38 there are 1 to 3 here. Zero counts are not sent
    /// but read back as zero, so clearing the counters works with an empty payload.
    /// </summary>
    [ProtoMember(1)] public int sysUnread { get; set; }
    [ProtoMember(2)] public int roleUnread { get; set; }
    [ProtoMember(3)] public int accessory { get; set; }
}

[ProtoContract]
public partial class OpenMail : Record
{
    /// <summary>
    /// Entries are headers without the rewards. ReadMail carries the full mail, and its mailId
    /// corresponds to the one in each entry.
    /// </summary>
    [ProtoMember(1)] public List<OpenMail.MailData> mailList { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class MailData : Record
    {
        /// <summary>
        /// The numbers follow ReadMail: 1 to 3, 5 to 7, 16 and 17 mean the same in both classes.
        /// The jumps from 3 to 5 and from 7 to 16 are the members that only the full mail has.
        /// </summary>
        [ProtoMember(1)] public int mailId { get; set; }
        [ProtoMember(2), DefaultValue("")] public string sender { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string senderServer { get; set; } = "";
        [ProtoMember(5)] public long createTime { get; set; }
        [ProtoMember(6)] public int status { get; set; }
        /// <summary>
        /// status and accessoryStatus are separate, so a mail can change in one without the other.
        /// Both are int codes with 0 as the unset value.
        /// </summary>
        [ProtoMember(7)] public int accessoryStatus { get; set; }
        [ProtoMember(16)] public int doc { get; set; }
        [ProtoMember(17), DefaultValue("")] public string text { get; set; } = "";
    }
}

[ProtoContract]
public partial class DeleteMail : Record
{
    /// <summary>
    /// Layout identical to GetMailAccessory, 1 to 17, so the reply to a deletion can be applied by
    /// the same code that applies collected attachments. The difference is what happens to the mail
    /// itself afterwards.
    /// </summary>
    [ProtoMember(1)] public int mailId { get; set; }
    [ProtoMember(2)] public int honor { get; set; }
    [ProtoMember(3)] public int roleLevel { get; set; }
    [ProtoMember(4)] public long money { get; set; }
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long tongbao { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Ships and captains are lists here, in contrast to the single nullable members of replies
    /// such as Study. Loop over both and match by id.
    /// </summary>
    [ProtoMember(8)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(9)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(10)] public int snum { get; set; }
    [ProtoMember(11)] public int snumTongbao { get; set; }
    /// <summary>
    /// Number 12 for pearl is the same in the task submit messages and in GetMailAccessoryAll,
    /// although the members before it differ.
    /// </summary>
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
    [ProtoMember(15)] public long shell { get; set; }
    [ProtoMember(16)] public long starfish { get; set; }
    [ProtoMember(17)] public long glory { get; set; }
}

[ProtoContract]
public partial class ReadMail : Record
{
    /// <summary>
    /// The long form of MailData. Members that occur in both use the same number, so a change to
    /// one of those numbers must be made in both classes.
    /// </summary>
    [ProtoMember(1)] public int mailId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string sender { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string senderServer { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string senderResid { get; set; } = "";
    [ProtoMember(5)] public long createTime { get; set; }
    [ProtoMember(6)] public int status { get; set; }
    [ProtoMember(7)] public int accessoryStatus { get; set; }
    /// <summary>
    /// The amounts are ints here, whereas GetMailAccessory returns longs under the same names. Take
    /// balances from that reply and do not overwrite them with the values of this message.
    /// </summary>
    [ProtoMember(8)] public int money { get; set; }
    [ProtoMember(9)] public int feiqian { get; set; }
    [ProtoMember(10)] public int tongbao { get; set; }
    [ProtoMember(11)] public int honor { get; set; }
    [ProtoMember(12)] public int shipExp { get; set; }
    [ProtoMember(13)] public int captainExp { get; set; }
    [ProtoMember(14)] public int sellNum { get; set; }
    /// <summary>
    /// Called item and not updateItem, although the element type is the same. The entries belong to
    /// the mail and should not be merged into the stock when it is opened.
    /// </summary>
    [ProtoMember(15)] public List<UpdateItem> item { get; set; } = [];
    /// <summary>
    /// doc, text and content can each hold part of the mail's wording, with param as the values to
    /// go with it. The contract does not rank them, so the choice belongs to the reader.
    /// </summary>
    [ProtoMember(16)] public int doc { get; set; }
    [ProtoMember(17), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(18), DefaultValue("")] public string content { get; set; } = "";
    /// <summary>
    /// Nullable, so a mail without parameters has no object at all. Its lists are safe to enumerate
    /// once the object itself has been checked.
    /// </summary>
    [ProtoMember(19)] public ReadMail.Param? param { get; set; }
    [ProtoMember(20)] public int pearl { get; set; }
    [ProtoMember(21)] public int vipExp { get; set; }
    [ProtoMember(22)] public int shell { get; set; }
    [ProtoMember(23)] public int starfish { get; set; }
    [ProtoMember(24)] public int glory { get; set; }

    [ProtoContract]
    public partial class Param : Record
    {
        /// <summary>
        /// A collection of optional values for one mail. Members that a given text does not use
        /// stay at zero or empty and cost no bytes.
        /// </summary>
        [ProtoMember(1)] public int campid { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int num2 { get; set; }
        /// <summary>
        /// Uses the variant of IdNum with a string id and two numbers, which suits keys such as
        /// role ids that do not fit an int.
        /// </summary>
        [ProtoMember(4)] public List<SIdNumNum> ext { get; set; } = [];
        [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(6)] public List<IdNum> goodslist { get; set; } = [];
        [ProtoMember(7)] public List<IdNum> itemlist { get; set; } = [];
        [ProtoMember(8)] public long time { get; set; }
        [ProtoMember(9)] public int id { get; set; }
        /// <summary>
        /// num3 to num5 continue num and num2 under later numbers, 10 to 12. Fetch them by name,
        /// since the numbers are not consecutive with 2 and 3.
        /// </summary>
        [ProtoMember(10)] public int num3 { get; set; }
        [ProtoMember(11)] public int num4 { get; set; }
        [ProtoMember(12)] public int num5 { get; set; }
        [ProtoMember(13)] public int currency { get; set; }
        [ProtoMember(14)] public List<ReadMail.RankInfo> ranklist { get; set; } = [];
        [ProtoMember(15), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(16), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(17)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        /// <summary>
        /// Separate from the RankInfo in RankList and defined inside ReadMail. It has no value
        /// fields, so it cannot show a score.
        /// </summary>
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4)] public int campid { get; set; }
        [ProtoMember(5)] public int id { get; set; }
        [ProtoMember(6)] public int quality { get; set; }
        [ProtoMember(7)] public int capacity { get; set; }
        [ProtoMember(8)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class WriteMail : Record;

[ProtoContract]
public partial class GetMailAccessory : Record
{
    /// <summary>
    /// Names the mail whose attachments were taken. GetMailAccessoryAll has no such member, which
    /// is the reason its first ten members sit one number lower.
    /// </summary>
    [ProtoMember(1)] public int mailId { get; set; }
    [ProtoMember(2)] public int honor { get; set; }
    [ProtoMember(3)] public int roleLevel { get; set; }
    [ProtoMember(4)] public long money { get; set; }
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long tongbao { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(8)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(9)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(10)] public int snum { get; set; }
    [ProtoMember(11)] public int snumTongbao { get; set; }
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
    [ProtoMember(15)] public long shell { get; set; }
    [ProtoMember(16)] public long starfish { get; set; }
    [ProtoMember(17)] public long glory { get; set; }
}

[ProtoContract]
public partial class GetMailAccessoryAll : Record
{
    /// <summary>
    /// honor to snumTongbao are 1 to 10, one less than in GetMailAccessory. Number 11 is then left
    /// out, so that pearl to glory keep 12 to 17 as in the single version.
    /// </summary>
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    /// <summary>
    /// Combined changes of several mails in one list. The contract does not promise one element per
    /// stock entry, so apply the elements in order.
    /// </summary>
    [ProtoMember(6)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(7)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(8)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(9)] public int snum { get; set; }
    [ProtoMember(10)] public int snumTongbao { get; set; }
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
    [ProtoMember(15)] public long shell { get; set; }
    [ProtoMember(16)] public long starfish { get; set; }
    [ProtoMember(17)] public long glory { get; set; }
}

[ProtoContract]
public partial class Strengthen : Record
{
    /// <summary>
    /// An int result code with 0 as its unset value. DiaobaoYY has a member of the same name and
    /// type.
    /// </summary>
    [ProtoMember(1)] public int ending { get; set; }
    /// <summary>
    /// snumSucc and snumFail are separate counts and no total is sent. Add them if the number of
    /// attempts is needed.
    /// </summary>
    [ProtoMember(2)] public int snumSucc { get; set; }
    [ProtoMember(3)] public int snumFail { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public long money { get; set; }
    [ProtoMember(6)] public long feiqian { get; set; }
    [ProtoMember(7)] public long tongbao { get; set; }
    [ProtoMember(8)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class FbAddNum : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int fbnum { get; set; }
    /// <summary>
    /// Number 5 and not 4, which this class does not declare. fbnum and fbnumTongbao have other
    /// numbers in each message that contains them.
    /// </summary>
    [ProtoMember(5)] public int fbnumTongbao { get; set; }
}

[ProtoContract]
public partial class FubenWatch : Record
{
    [ProtoMember(1)] public int passNum { get; set; }
    /// <summary>
    /// Jumps from 1 to 6; 2 to 5 are not declared here. currency must be read with cost at 7, which
    /// is ambiguous without it.
    /// </summary>
    [ProtoMember(6)] public int currency { get; set; }
    [ProtoMember(7)] public int cost { get; set; }
    [ProtoMember(8)] public int freenum { get; set; }
    [ProtoMember(9)] public int userorder { get; set; }
    [ProtoMember(10)] public bool isFirst { get; set; }
    [ProtoMember(11)] public int fbnum { get; set; }
    [ProtoMember(12)] public int fbnumTongbao { get; set; }
    /// <summary>
    /// An item number and a count, fbitemNum, in two plain fields instead of an IdNum. A single
    /// pair needs no list, and 0 stands for none set.
    /// </summary>
    [ProtoMember(13)] public int fbitemsn { get; set; }
    [ProtoMember(14)] public int fbitemNum { get; set; }
}

[ProtoContract]
public partial class GoFuben : Record
{
    /// <summary>
    /// zone and speed are 1 and 2 in AutoGoFuben as well, which then ends. This class goes on with
    /// the balances and counters, so the shorter message changes the place and nothing else.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int speed { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public int fbnum { get; set; }
    [ProtoMember(7)] public int fbnumTongbao { get; set; }
    [ProtoMember(8)] public long shell { get; set; }
    [ProtoMember(9)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class LeaveRoad : Record;

[ProtoContract]
public partial class TreasureChoose : Record
{
    /// <summary>
    /// Raw list first, as number 1, and then the other list. TreasureUndo has the same two at the
    /// same numbers, so both directions of the move can be applied by one routine.
    /// </summary>
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TreasureTransfer : Record
{
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    /// <summary>
    /// Takes the place that updateTreasure has in TreasureChoose. Both are lists of messages, so
    /// bytes read with the wrong class might decode into unrelated members.
    /// </summary>
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class TreasureUndo : Record
{
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TreasureEnd : Record
{
    /// <summary>
    /// Complete names here, without the update prefix used in TreasureChoose. The order is raw then
    /// treasure, the reverse of SceneDone and TreasureWatch.
    /// </summary>
    [ProtoMember(1)] public List<Booty> rawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(3)] public int leftBoss { get; set; }
    /// <summary>
    /// Sends the old and the new number together, so a change can be shown without remembering the
    /// former value. The difference is passNum - oldPassNum, for example 5 - 4 = 1.
    /// </summary>
    [ProtoMember(4)] public int oldPassNum { get; set; }
    [ProtoMember(5)] public int passNum { get; set; }
    [ProtoMember(6)] public int fubenid { get; set; }
}

[ProtoContract]
public partial class FubenUI : Record
{
    /// <summary>
    /// One entry per fubenid with a name and server, next to counters that apply to the player as a
    /// whole. Update the counters from here, not from the entries.
    /// </summary>
    [ProtoMember(1)] public List<FubenUI.FubenInfo> fubenlist { get; set; } = [];
    [ProtoMember(2)] public int fbnum { get; set; }
    [ProtoMember(3)] public int fbnumTongbao { get; set; }
    [ProtoMember(4)] public List<Fsa> text { get; set; } = [];

    [ProtoContract]
    public partial class FubenInfo : Record
    {
        [ProtoMember(1)] public int fubenid { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4)] public int passNum { get; set; }
        [ProtoMember(5)] public bool isNew { get; set; }
        [ProtoMember(6)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class CompleteFuben : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<Booty> bootyItem { get; set; } = [];
    /// <summary>
    /// cmpfbNum, cmpfbTongbao and cmpfbCardnum refresh PlayGame members 51, 52 and 85. They are
    /// consecutive here, which shows that numbers cannot be carried over from one class to another.
    /// </summary>
    [ProtoMember(4)] public int cmpfbNum { get; set; }
    [ProtoMember(5)] public int cmpfbTongbao { get; set; }
    [ProtoMember(6)] public int cmpfbCardnum { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class UseCaptainExp : Record
{
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Extends UseShipExp, whose two lists have the same numbers. Captains are whole CaptainInfo
    /// records, whereas ships come as the smaller UpdateShip.
    /// </summary>
    [ProtoMember(3)] public List<CaptainInfo> updateCaptain { get; set; } = [];
}

[ProtoContract]
public partial class TaskInfo : Record
{
    /// <summary>
    /// Shared by the main, daily, reward, achievement, title and level tasks. The kind is not in
    /// the record and follows from the member or list that holds it.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    /// <summary>
    /// arrived and status are different things: a bool and an int code. Neither is derived from the
    /// other in this class.
    /// </summary>
    [ProtoMember(4)] public bool arrived { get; set; }
    [ProtoMember(5)] public bool isNew { get; set; }
}

[ProtoContract]
public partial class TaskUpdate : Record
{
    /// <summary>
    /// Task changes by group. The main task is one nullable object and the others are lists, as in
    /// PlayGame.
    /// </summary>
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    /// <summary>
    /// Ids of old daily tasks as bare ints, followed by full records. Remove these ids first and
    /// then add the new records, since an id in both would otherwise be deleted again.
    /// </summary>
    [ProtoMember(2, IsPacked = true)] public List<int> oldDailyTask { get; set; } = [];
    [ProtoMember(3)] public List<TaskInfo> updateDailyTask { get; set; } = [];
    [ProtoMember(4)] public List<TaskInfo> updateRewardTask { get; set; } = [];
    [ProtoMember(5)] public List<TaskInfo> updateAchievement { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmit : Record
{
    /// <summary>
    /// The finished task and its follow-up are two members. nextMainTask is null when none follows,
    /// which differs from a TaskInfo with id 0.
    /// </summary>
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    [ProtoMember(2)] public TaskInfo? nextMainTask { get; set; }
    /// <summary>
    /// money 3, feiqian 4, updateItem 7 and, where present, pearl 12 keep these numbers through the
    /// submit messages of the different task kinds. Leave them equal, so the layouts stay
    /// comparable.
    /// </summary>
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(8)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(9)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    /// <summary>
    /// One id next to the complete packed list openCities. The first tells what was just opened,
    /// the second replaces the list that PlayGame gave.
    /// </summary>
    [ProtoMember(10)] public int openCityid { get; set; }
    [ProtoMember(11, IsPacked = true)] public List<int> openCities { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class DailyTaskSubmit : Record
{
    [ProtoMember(1)] public TaskInfo? updateDailyTask { get; set; }
    /// <summary>
    /// Starts at 3 because number 2, nextMainTask in MainTaskSubmit, has no counterpart for a daily
    /// task. 8 to 11 are not declared for the same kind of difference.
    /// </summary>
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
    /// <summary>
    /// vipLevel and vtb are 13 and 14, as in the mail replies. RewardTaskSubmit ends at 12 and has
    /// neither.
    /// </summary>
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmit : Record
{
    [ProtoMember(1)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Keeps number 12 although the member before it is 7. MainTaskSubmit uses 8 to 11 for ships,
    /// captains and cities.
    /// </summary>
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskChange : Record
{
    /// <summary>
    /// The id to remove; updateRewardTask is the one to put in its place. Both are needed, because
    /// the new record does not say which entry it replaces.
    /// </summary>
    [ProtoMember(1)] public int oldId { get; set; }
    [ProtoMember(2)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    /// <summary>
    /// Also in PlayGame at 59 and PlayYuanyang at 15. False is not sent, so an absent value resets
    /// the flag when it is copied as it is.
    /// </summary>
    [ProtoMember(5)] public bool isRewardChanged { get; set; }
}

[ProtoContract]
public partial class AchievementSubmit : Record
{
    [ProtoMember(1)] public TaskInfo? updateAchievement { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    /// <summary>
    /// The last member here; no pearl is declared, unlike in the other submit messages. A handler
    /// must not reset the pearl balance after this reply.
    /// </summary>
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class MySave : Record;

[ProtoContract]
public partial class Announcement : Record
{
    /// <summary>
    /// Entries have an order member of their own, so sort by it if the display sequence matters.
    /// </summary>
    [ProtoMember(1)] public List<Announcement.AnncData> datalist { get; set; } = [];

    [ProtoContract]
    public partial class AnncData : Record
    {
        [ProtoMember(1), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
        [ProtoMember(3)] public int highlight { get; set; }
        [ProtoMember(4)] public int order { get; set; }
        /// <summary>
        /// btn is an int and btn2 a string. They are two fields and not two forms of one value, so
        /// one cannot be parsed to obtain the other.
        /// </summary>
        [ProtoMember(5)] public int btn { get; set; }
        [ProtoMember(6), DefaultValue("")] public string btn2 { get; set; } = "";
    }
}

[ProtoContract]
public partial class DeleteMailAll : Record
{
    /// <summary>
    /// Lists the ids that are gone, so the receiver can delete exactly those and keep the others.
    /// DeleteWhisper has the same single field.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> mailIdList { get; set; } = [];
}

[ProtoContract]
public partial class WhisperData : Record
{
    /// <summary>
    /// Used by OpenWhisper, ReadWhisper and WriteWhisper. name and server identify the other party,
    /// as the record has no role id.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4)] public long createTime { get; set; }
    [ProtoMember(5), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(6)] public bool gamemaster { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class OpenWhisper : Record
{
    [ProtoMember(1)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class DeleteWhisper : Record
{
    [ProtoMember(1, IsPacked = true)] public List<int> mailIdList { get; set; } = [];
}

[ProtoContract]
public partial class ReadWhisper : Record
{
    /// <summary>
    /// The header names the conversation and the list gives its lines. WriteWhisper has the same
    /// layout, so a sent message can refresh the open conversation by the same path.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class WriteWhisper : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class UserFinder : Record
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseUI : Record
{
    [ProtoMember(1)] public List<PurchaseUI.ProductInfo> productList { get; set; } = [];

    [ProtoContract]
    public partial class ProductInfo : Record
    {
        /// <summary>
        /// A string id, unlike most product numbers in this contract. It is the key for matching,
        /// since order is only a sort value.
        /// </summary>
        [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string currency { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public int order { get; set; }
        /// <summary>
        /// Limit type, limit number and used number belong together. Without limitType the two
        /// counts cannot be interpreted, and the class does not calculate what remains.
        /// </summary>
        [ProtoMember(6)] public int limitType { get; set; }
        [ProtoMember(7)] public int limitNum { get; set; }
        [ProtoMember(8)] public int usedNum { get; set; }
        [ProtoMember(9)] public int lefttime { get; set; }
        [ProtoMember(10)] public bool super { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12), DefaultValue("")] public string body { get; set; } = "";
        /// <summary>
        /// feeType and fee are kept apart from currency and tongbao. fee is an int, so any fraction
        /// of a currency unit has to be expressed by its scale, which the contract does not state.
        /// </summary>
        [ProtoMember(13), DefaultValue("")] public string feeType { get; set; } = "";
        [ProtoMember(14)] public int fee { get; set; }
        /// <summary>
        /// At number 15 in the product classes of both PurchaseUI and PurchaseCardUI. Null stands
        /// for no extra benefit.
        /// </summary>
        [ProtoMember(15)] public BenefitInfo? benefit { get; set; }
    }
}

[ProtoContract]
public partial class Purchase : Record;

[ProtoContract]
public partial class PurchaseOK : Record
{
    /// <summary>
    /// Number 3 is updateItem here and firstRecharge in PurchaseCardOK, one a message list and one
    /// an int. Each confirmation needs its own class for decoding.
    /// </summary>
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public int firstRecharge { get; set; }
    [ProtoMember(5)] public int vipLevel { get; set; }
    [ProtoMember(6)] public int vtb { get; set; }
}

[ProtoContract]
public partial class PurchaseCardUI : Record
{
    [ProtoMember(1)] public List<PurchaseCardUI.ProductInfo> productList { get; set; } = [];

    [ProtoContract]
    public partial class ProductInfo : Record
    {
        [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string currency { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public int order { get; set; }
        /// <summary>
        /// Up to number 5 this class equals PurchaseUI.ProductInfo. From 6 they differ in meaning
        /// and often in type: name here is a string, limitType there an int.
        /// </summary>
        [ProtoMember(6), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// day and leftday are two counts for a card, which PurchaseUI.ProductInfo does not have. A
        /// value of 0 in leftday is also what an unset field gives.
        /// </summary>
        [ProtoMember(7)] public int day { get; set; }
        [ProtoMember(8)] public int leftday { get; set; }
        [ProtoMember(9)] public int feiqian { get; set; }
        [ProtoMember(10), DefaultValue("")] public string body { get; set; } = "";
        [ProtoMember(11), DefaultValue("")] public string feeType { get; set; } = "";
        [ProtoMember(12)] public int fee { get; set; }
        [ProtoMember(13)] public int usedNum { get; set; }
        [ProtoMember(14)] public int vipExp { get; set; }
        [ProtoMember(15)] public BenefitInfo? benefit { get; set; }
    }
}

[ProtoContract]
public partial class PurchaseCard : Record;

[ProtoContract]
public partial class PurchaseCardOK : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int firstRecharge { get; set; }
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public int vtb { get; set; }
}

[ProtoContract]
public partial class SIdNumNum : Record
{
    /// <summary>
    /// A string id with two numbers. Kept apart from IdNum because an int id and a string id have
    /// different wire types, so one class could not serve both.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int num2 { get; set; }
}

[ProtoContract]
public partial class VipUI : Record
{
    /// <summary>
    /// A packed list of ints and nothing more. GetVipGift answers with one level, which can then be
    /// applied to this list by value.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> vipList { get; set; } = [];
}

[ProtoContract]
public partial class GetVipGift : Record
{
    [ProtoMember(1)] public int level { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class FirstRechargeUI : Record
{
    /// <summary>
    /// What can be obtained, as id and number pairs. GetFirstRecharge later sends UpdateItem
    /// entries, which carry stock ids and are the ones to merge into the stock.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(2)] public int firstRecharge { get; set; }
}

[ProtoContract]
public partial class GetFirstRecharge : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public int firstRecharge { get; set; }
}

[ProtoContract]
public partial class PurchaseWeixin : Record;

[ProtoContract]
public partial class PurchaseWeixinOrder : Record
{
    /// <summary>
    /// One string passed through as it is. Several of the purchase and order messages have this
    /// same shape, so the message class, not the content, tells which one has arrived.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitToast : Record
{
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    /// <summary>
    /// An int for the single result, with the two running camp totals as longs at 5 and 6.
    /// CampProfitUpdate has these totals at 1 and 2.
    /// </summary>
    [ProtoMember(4)] public int profit { get; set; }
    [ProtoMember(5)] public long profit1 { get; set; }
    [ProtoMember(6)] public long profit2 { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CampProfitChampion : Record
{
    /// <summary>
    /// winCampid and campid are separate, so the named player need not belong to the winning camp
    /// as far as the contract goes. Compare the two if that matters.
    /// </summary>
    [ProtoMember(1)] public int winCampid { get; set; }
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(4)] public int campid { get; set; }
    [ProtoMember(5)] public int profit { get; set; }
    [ProtoMember(6)] public int num { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class DareEnter : Record
{
    /// <summary>
    /// latestRank and rank are two figures in one message. DareEnd and DareRankUpdate refresh only
    /// a member called rank, so keep them in separate places.
    /// </summary>
    [ProtoMember(1)] public int latestRank { get; set; }
    [ProtoMember(2)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(3)] public int awardStatus { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int lefttime { get; set; }
    /// <summary>
    /// The opponents come as nested entries with rank, power and a plain int for ships. It is not
    /// the RankInfo of DareRankList, which has rank2 at number 5 where this one has power.
    /// </summary>
    [ProtoMember(6)] public List<DareEnter.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(7)] public List<Fsa> text { get; set; } = [];
    /// <summary>
    /// A single line of the same type as text, nullable. DareMsgUpdate sends one further line at a
    /// time to be added to the list.
    /// </summary>
    [ProtoMember(8)] public Fsa? peak { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5)] public int power { get; set; }
        [ProtoMember(6)] public int shipmax { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class DareLeave : Record;

[ProtoContract]
public partial class DareAward : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Updates the value first given as awardStatus in DareEnter, where it has number 3. PlayGame
    /// calls its own member dareAwardStatus.
    /// </summary>
    [ProtoMember(2)] public int awardStatus { get; set; }
}

[ProtoContract]
public partial class DareRankList : Record
{
    [ProtoMember(1)] public List<DareRankList.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        /// <summary>
        /// A second rank next to rank, both ints. There is no power in this entry, in contrast to
        /// DareEnter.RankInfo.
        /// </summary>
        [ProtoMember(5)] public int rank2 { get; set; }
        [ProtoMember(6)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class Dare : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    /// <summary>
    /// Comes with the two balances after a challenge has been paid for, and restarts the countdown
    /// that DareEnter showed.
    /// </summary>
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class DareEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
}

[ProtoContract]
public partial class DareRankUpdate : Record
{
    [ProtoMember(1)] public int rank { get; set; }
}

[ProtoContract]
public partial class DareMsgUpdate : Record
{
    /// <summary>
    /// One nullable Fsa, although members of this name are lists elsewhere. Append it to the lines
    /// already shown, after a null check.
    /// </summary>
    [ProtoMember(1)] public Fsa? text { get; set; }
}

[ProtoContract]
public partial class FightWatch : Record;

[ProtoContract]
public partial class ActInfo : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Two numbered groups, goodsid1 with factor1 and goodsid2 with factor2. An unset group gives
    /// id 0 and factor 0, so test the id before multiplying by the factor.
    /// </summary>
    [ProtoMember(2)] public int goodsid1 { get; set; }
    [ProtoMember(3)] public float factor1 { get; set; }
    [ProtoMember(4)] public int goodsid2 { get; set; }
    [ProtoMember(5)] public float factor2 { get; set; }
    [ProtoMember(6)] public int fooId { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int money { get; set; }
    [ProtoMember(9)] public int status { get; set; }
    [ProtoMember(10)] public int currency { get; set; }
}

[ProtoContract]
public partial class ActWeekUpdate : Record
{
    /// <summary>
    /// The same list that PlayGame holds at 58. Replace it as a whole, since the entries carry no
    /// mark for removal.
    /// </summary>
    [ProtoMember(1)] public List<ActInfo> actlist { get; set; } = [];
}

[ProtoContract]
public partial class ActBossUpdate : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    /// <summary>
    /// An int, like lifemax. Convert to a floating type before dividing, or the share of life left
    /// is cut to 0 or 1, and guard against a lifemax of 0.
    /// </summary>
    [ProtoMember(5)] public int life { get; set; }
    [ProtoMember(6)] public int lifemax { get; set; }
    [ProtoMember(7)] public int money { get; set; }
    /// <summary>
    /// lefttime and actLefttime are two countdowns in one message, at 8 and 13. Take care to bind
    /// each to its own timer.
    /// </summary>
    [ProtoMember(8)] public int lefttime { get; set; }
    [ProtoMember(9)] public int x { get; set; }
    [ProtoMember(10)] public int dir { get; set; }
    [ProtoMember(11)] public int speed { get; set; }
    [ProtoMember(12)] public int currency { get; set; }
    [ProtoMember(13)] public int actLefttime { get; set; }
    [ProtoMember(14), DefaultValue("")] public string name { get; set; } = "";
}

[ProtoContract]
public partial class ActBossWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int fooId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public int life { get; set; }
    [ProtoMember(5)] public int lifemax { get; set; }
    [ProtoMember(6)] public int money { get; set; }
    /// <summary>
    /// A total as int in this class, while Act4BossDrawAni has damageSum as long. Use a long where
    /// values from both are handled together.
    /// </summary>
    [ProtoMember(7)] public int damageSum { get; set; }
    /// <summary>
    /// Entries hold damage and rank. Their damage need not add up to damageSum, as the contract
    /// does not say that the list is complete.
    /// </summary>
    [ProtoMember(8)] public List<ActBossWatch.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(9)] public int currency { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(4)] public int damage { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class ActUpdate : Record
{
    /// <summary>
    /// id and status with numbers 1 and 2, the same as TimedActUpdate and NewbieActUpdate. The
    /// payload cannot tell which group of activities is meant, so route it by message class first.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class TimedActUI : Record
{
    [ProtoMember(1)] public List<TimedActUI.TimedActInfo> actlist { get; set; } = [];

    [ProtoContract]
    public partial class TimedActInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        /// <summary>
        /// Decides which detail message belongs to the activity, as the Watch classes repeat id
        /// and, in part, type. Keep both when opening one.
        /// </summary>
        [ProtoMember(3)] public int type { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        /// <summary>
        /// starttime and endtime are text and can be shown directly. NewbieActUI has an equal
        /// nested class, so the two lists need the same handling but cannot share a C# type.
        /// </summary>
        [ProtoMember(5), DefaultValue("")] public string starttime { get; set; } = "";
        [ProtoMember(6), DefaultValue("")] public string endtime { get; set; } = "";
        [ProtoMember(7)] public int order { get; set; }
        [ProtoMember(8), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(9)] public int value { get; set; }
        [ProtoMember(10)] public int status { get; set; }
        [ProtoMember(11)] public bool hint { get; set; }
    }
}

[ProtoContract]
public partial class TimedLoginWatch : Record
{
    /// <summary>
    /// What each step offers, with small int amounts. TimedLoginAward gives the state after
    /// collecting, with long balances.
    /// </summary>
    [ProtoMember(1)] public List<TimedLoginWatch.AwardInfo> awardlist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// Per entry and not per activity: the enclosing message has only an id. TimedLoginAward
        /// returns the id and the new status, which can be used to update this entry.
        /// </summary>
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(6)] public int honor { get; set; }
        [ProtoMember(7)] public int sellNum { get; set; }
        /// <summary>
        /// Written fbNum here and fbnum in TimedLoginAward and PlayGame. C# is case-sensitive, so
        /// these are different names for code that maps by property name.
        /// </summary>
        [ProtoMember(8)] public int fbNum { get; set; }
        [ProtoMember(9)] public int shell { get; set; }
        [ProtoMember(10)] public int pearl { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
        /// <summary>
        /// Number 13, which NewbieLoginWatch.AwardInfo does not have. The other twelve members of
        /// the two classes are the same.
        /// </summary>
        [ProtoMember(13)] public int horn { get; set; }
    }
}

[ProtoContract]
public partial class TimedLoginAward : Record
{
    /// <summary>
    /// Here id stands for the entry and actId at 16 for the activity. In the TimedLoginWatch
    /// message the activity is the one called id.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public int honor { get; set; }
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8)] public int snum { get; set; }
    [ProtoMember(9)] public int snumTongbao { get; set; }
    [ProtoMember(10)] public int fbnum { get; set; }
    [ProtoMember(11)] public int fbnumTongbao { get; set; }
    [ProtoMember(12)] public long shell { get; set; }
    /// <summary>
    /// Number 13 holds pearl, but in SignAward it holds vipLevel. The members before it are equal
    /// and both types are varints, so using the wrong class goes unnoticed until the values look
    /// odd.
    /// </summary>
    [ProtoMember(13)] public long pearl { get; set; }
    [ProtoMember(14)] public long starfish { get; set; }
    [ProtoMember(15)] public long glory { get; set; }
    [ProtoMember(16)] public int actId { get; set; }
    [ProtoMember(17)] public long horn { get; set; }
}

[ProtoContract]
public partial class TimedActUpdate : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class PurchaseApple : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class SignAward : Record
{
    /// <summary>
    /// Returns the status for one id along with the changed balances. signlist in PlayGame holds
    /// IdNum entries, where the counterpart of this status would be num.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public int honor { get; set; }
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8)] public int snum { get; set; }
    [ProtoMember(9)] public int snumTongbao { get; set; }
    [ProtoMember(10)] public int fbnum { get; set; }
    [ProtoMember(11)] public int fbnumTongbao { get; set; }
    [ProtoMember(12)] public long shell { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
}

[ProtoContract]
public partial class HintUpdate : Record
{
    /// <summary>
    /// Thirteen bools in one message. False is not sent, so an empty payload means that all hints
    /// are off; copy each flag and do not skip the missing ones as unchanged.
    /// </summary>
    [ProtoMember(1)] public bool randShop { get; set; }
    [ProtoMember(2)] public bool pearlShop { get; set; }
    [ProtoMember(3)] public bool topupDay { get; set; }
    [ProtoMember(4)] public bool costDay { get; set; }
    [ProtoMember(5)] public bool topupMulti { get; set; }
    [ProtoMember(6)] public bool costMulti { get; set; }
    [ProtoMember(7)] public bool invite { get; set; }
    [ProtoMember(8)] public bool topupRebate { get; set; }
    /// <summary>
    /// The newbie flags at 9 to 13 repeat five of the names before them, but not in a fixed offset
    /// from 3 to 6 and 8 throughout: topupDay is 3 and 9, topupRebate is 8 and 13.
    /// </summary>
    [ProtoMember(9)] public bool newbieTopupDay { get; set; }
    [ProtoMember(10)] public bool newbieCostDay { get; set; }
    [ProtoMember(11)] public bool newbieTopupMulti { get; set; }
    [ProtoMember(12)] public bool newbieCostMulti { get; set; }
    [ProtoMember(13)] public bool newbieTopupRebate { get; set; }
}

[ProtoContract]
public partial class CompleteShare : Record;

[ProtoContract]
public partial class FreeCombo : Record
{
    /// <summary>
    /// Layout equal to FormulaCombo, so both ways of combining can be applied by the same steps.
    /// product is a bare int, and 0 is also the unset value.
    /// </summary>
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// openFormula and openGoods are whole packed lists and update the lists of the same name in
    /// PlayGame. The difference to the old content shows what was newly opened.
    /// </summary>
    [ProtoMember(4, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> openGoods { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCombo : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> openGoods { get; set; } = [];
}

[ProtoContract]
public partial class OpenCardBag : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class FormulaWatch : Record
{
    /// <summary>
    /// Nested entries with a formula id, a goodsid and the player's name. rank comes last before
    /// titleId, so the numbers do not match those of other RankInfo classes.
    /// </summary>
    [ProtoMember(1)] public List<FormulaWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int goodsid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        [ProtoMember(6)] public int rank { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class OneKeyComboWatch : Record
{
    /// <summary>
    /// An int cost that is announced beforehand; OneKeyCombo returns the balance afterwards as a
    /// long called money.
    /// </summary>
    [ProtoMember(1)] public int costMoney { get; set; }
}

[ProtoContract]
public partial class OneKeyCombo : Record
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class TimedTongbaoWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedTongbaoWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        /// <summary>
        /// The id of the step. TimedTongbaoAward returns it as id2, because id there is the
        /// activity, so match the two with care.
        /// </summary>
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public int shell { get; set; }
        [ProtoMember(8)] public int honor { get; set; }
        /// <summary>
        /// num and total are a pair of ints that describe progress or a stock; nothing in the class
        /// keeps num below total.
        /// </summary>
        [ProtoMember(9)] public int num { get; set; }
        [ProtoMember(10)] public int total { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
        [ProtoMember(13)] public int horn { get; set; }
    }
}

[ProtoContract]
public partial class TimedTongbaoAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The second id names the entry inside awardlist. Status below applies to that entry and not
    /// to the activity with the first id.
    /// </summary>
    [ProtoMember(3)] public int id2 { get; set; }
    [ProtoMember(4)] public int status { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public long money { get; set; }
    [ProtoMember(7)] public long feiqian { get; set; }
    [ProtoMember(8)] public long pearl { get; set; }
    [ProtoMember(9)] public long shell { get; set; }
    [ProtoMember(10)] public int honor { get; set; }
    [ProtoMember(11)] public int roleLevel { get; set; }
    [ProtoMember(12)] public long starfish { get; set; }
    [ProtoMember(13)] public long glory { get; set; }
    [ProtoMember(14)] public long horn { get; set; }
}

[ProtoContract]
public partial class TimedRankWatch : Record
{
    /// <summary>
    /// id and type come back from the activity list, so a late reply can be compared with the
    /// activity that is still open.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedRankWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        /// <summary>
        /// Rewards and the player who holds the place are in the same row. rolename can be unset
        /// while rewards are given, so show the row even without a name.
        /// </summary>
        [ProtoMember(2)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public int shell { get; set; }
        [ProtoMember(7)] public int honor { get; set; }
        [ProtoMember(8), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(9), DefaultValue("")] public string rolename { get; set; } = "";
        /// <summary>
        /// Together with quality and capacity this is a group at the end of the row and independent
        /// of rank. An unset id reads as 0.
        /// </summary>
        [ProtoMember(10)] public int id { get; set; }
        [ProtoMember(11)] public int quality { get; set; }
        [ProtoMember(12)] public int capacity { get; set; }
        [ProtoMember(13)] public int starfish { get; set; }
        [ProtoMember(14)] public int titleId { get; set; }
        [ProtoMember(15)] public int glory { get; set; }
    }
}

[ProtoContract]
public partial class FormulaTryWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Each attempt is an object of its own, because protobuf cannot express a list of lists
    /// directly. TryInfo is the wrapper that keeps the materials of one attempt together.
    /// </summary>
    [ProtoMember(2)] public List<FormulaTryWatch.TryInfo> trylist { get; set; } = [];

    [ProtoContract]
    public partial class TryInfo : Record
    {
        /// <summary>
        /// Packed ints in the order they were sent. The number of materials is free as far as the
        /// contract goes, so loop over Count instead of assuming a fixed size.
        /// </summary>
        [ProtoMember(1, IsPacked = true)] public List<int> material { get; set; } = [];
    }
}

[ProtoContract]
public partial class PurchaseAlipay : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseWelkorkey : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class Binding : Record;

[ProtoContract]
public partial class Showmetheitem : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Showmetheship : Record
{
    [ProtoMember(1)] public List<ShipDetail> shiplist { get; set; } = [];
}

[ProtoContract]
public partial class TimeTaskInfo : Record
{
    /// <summary>
    /// Has a countdown, which TaskInfo lacks. lefttime is relative, so note the time of arrival if
    /// it is to be shown later.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class TimeTaskSubmit : Record
{
    /// <summary>
    /// The submitted task and the next one, both nullable, in the same order as in MainTaskSubmit.
    /// When the next one is null there is nothing to start a countdown for.
    /// </summary>
    [ProtoMember(1)] public TimeTaskInfo? updateTimeTask { get; set; }
    [ProtoMember(2)] public TimeTaskInfo? nextTimeTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long pearl { get; set; }
    [ProtoMember(6)] public int vipLevel { get; set; }
    [ProtoMember(7)] public int vtb { get; set; }
}

[ProtoContract]
public partial class GetFuliVip : Record
{
    /// <summary>
    /// Returns the new state of the member of this name in PlayGame (number 70) together with the
    /// two vip values that may have changed through it.
    /// </summary>
    [ProtoMember(1)] public int fuliVip { get; set; }
    [ProtoMember(2)] public int vipLevel { get; set; }
    [ProtoMember(3)] public int vtb { get; set; }
}

[ProtoContract]
public partial class LevelTaskSubmit : Record
{
    /// <summary>
    /// Works with TaskInfo and corresponds to fuliLevelTask in PlayGame, although the name is
    /// different. updateLevelTask closes the old task and nextLevelTask replaces it.
    /// </summary>
    [ProtoMember(1)] public TaskInfo? updateLevelTask { get; set; }
    [ProtoMember(2)] public TaskInfo? nextLevelTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public int snum { get; set; }
    [ProtoMember(9)] public int snumTongbao { get; set; }
    [ProtoMember(10)] public int fbnum { get; set; }
    [ProtoMember(11)] public int fbnumTongbao { get; set; }
}

[ProtoContract]
public partial class YuanyangOpenUpdate : Record
{
    /// <summary>
    /// Refers to one camp, so the state has to be stored per campid. A closing message has isOpen
    /// false and therefore contains only the camp.
    /// </summary>
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public bool isOpen { get; set; }
}

[ProtoContract]
public partial class ArriveYuanyang : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class ChatMessageYY : Record
{
    /// <summary>
    /// Equal to ChatMessageLaba in its ten members. Its balances at 8 and 9 are the reason that
    /// roleid is not at 8 as in ChatYuanyangCamp.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    [ProtoMember(8)] public long feiqian { get; set; }
    [ProtoMember(9)] public long tongbao { get; set; }
    [ProtoMember(10), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangServer : Record
{
    /// <summary>
    /// Same eight members and numbers as ChatYuanyangCamp and ChatMessageCamp. Which audience a
    /// line belongs to can be known only from the class that was decoded.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangCamp : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class YuanyangCity : Record
{
    /// <summary>
    /// Used as the element of updateCity in PlayYuanyang, SiegeEnd, CityOpened and the India
    /// messages. Merge by cityid, because those lists may hold just the changed cities.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public UserBrief? governor { get; set; }
}

[ProtoContract]
public partial class PlayYuanyang : Record
{
    /// <summary>
    /// Entry message for this area, comparable to PlayGame. Some names occur in both, such as
    /// mainTask, dailyTask and treasure, but with other numbers and as separate state, so keep the
    /// two sets apart.
    /// </summary>
    [ProtoMember(1)] public List<YuanyangCity> updateCity { get; set; } = [];
    [ProtoMember(2)] public int wuzi { get; set; }
    [ProtoMember(3)] public int dayWuziStatus { get; set; }
    [ProtoMember(4)] public List<YuanyangTeam> helperlist { get; set; } = [];
    /// <summary>
    /// Counterpart to helperlist above: ints and no records. HireArmy, ReplaceArmy and FireArmy
    /// send a new complete list under the same name.
    /// </summary>
    [ProtoMember(5, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(6)] public List<Booty> treasure { get; set; } = [];
    /// <summary>
    /// freeDiaonum, diaoTongbao and diaoMoney belong together although diaoMoney is at 16.
    /// DiaobaoYY refreshes all three.
    /// </summary>
    [ProtoMember(7)] public int freeDiaonum { get; set; }
    [ProtoMember(8)] public int diaoTongbao { get; set; }
    [ProtoMember(9, IsPacked = true)] public List<int> openBadge { get; set; } = [];
    /// <summary>
    /// One UpCapacityInfo per upgrade; UpCapacity later brings a single one as upCapacityInfo to be
    /// added or replaced by upId.
    /// </summary>
    [ProtoMember(10)] public List<UpCapacityInfo> upCapacitylist { get; set; } = [];
    [ProtoMember(11)] public TaskInfo? mainTask { get; set; }
    [ProtoMember(12)] public List<TaskInfo> dailyTask { get; set; } = [];
    [ProtoMember(13)] public List<TaskInfo> rewardTask { get; set; } = [];
    [ProtoMember(14)] public List<TaskInfo> achievement { get; set; } = [];
    [ProtoMember(15)] public bool isRewardChanged { get; set; }
    [ProtoMember(16)] public int diaoMoney { get; set; }
    [ProtoMember(17)] public int power { get; set; }
    [ProtoMember(18)] public bool hintAct4 { get; set; }
    /// <summary>
    /// Elements are ActUpdateYY, which is also a message of its own. A later ActUpdateYY can thus
    /// be merged into this list by id.
    /// </summary>
    [ProtoMember(19)] public List<ActUpdateYY> tipsAct { get; set; } = [];
    [ProtoMember(20)] public int exploreId { get; set; }
    /// <summary>
    /// horn is the long balance, dayHornStatus and leftHorn are ints. GetDayHorn returns the three
    /// as 1 to 3.
    /// </summary>
    [ProtoMember(21)] public long horn { get; set; }
    [ProtoMember(22)] public int dayHornStatus { get; set; }
    [ProtoMember(23)] public int leftHorn { get; set; }
    [ProtoMember(24)] public List<IdNum> famelist { get; set; } = [];
}

[ProtoContract]
public partial class GetDayWuzi : Record
{
    /// <summary>
    /// The same pattern as GetDayHorn: new amount first, then the day's status. wuzi is an int
    /// here, while horn is a long.
    /// </summary>
    [ProtoMember(1)] public int wuzi { get; set; }
    [ProtoMember(2)] public int dayWuziStatus { get; set; }
}

[ProtoContract]
public partial class UseWuziCard : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public int wuzi { get; set; }
}

[ProtoContract]
public partial class AwardCodeUI : Record
{
    /// <summary>
    /// Whole list of codes with their rewards, followed by the hint flag. AwardCodeExchange
    /// refreshes both the used mark of one entry and the flag.
    /// </summary>
    [ProtoMember(1)] public List<AwardCodeUI.CodeData> datalist { get; set; } = [];
    [ProtoMember(2)] public bool hintAwardCode { get; set; }

    [ProtoContract]
    public partial class CodeData : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public int tongbao { get; set; }
        [ProtoMember(7)] public int honor { get; set; }
        [ProtoMember(8)] public int vipExp { get; set; }
        [ProtoMember(9)] public List<IdNum> item { get; set; } = [];
        /// <summary>
        /// False until the code has been used, and not sent in that state. AwardCodeExchange
        /// returns id and used, which is sufficient to update this entry.
        /// </summary>
        [ProtoMember(10)] public bool used { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
    }
}

[ProtoContract]
public partial class AwardCodeExchange : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool used { get; set; }
    /// <summary>
    /// Balances after the exchange as longs. The amounts in CodeData are ints and describe the
    /// reward, so they must not be written over the balance.
    /// </summary>
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public int honor { get; set; }
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8)] public int vipLevel { get; set; }
    [ProtoMember(9)] public int vtb { get; set; }
    [ProtoMember(10)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(11)] public bool hintAwardCode { get; set; }
}

[ProtoContract]
public partial class YuanyangTeam : Record
{
    /// <summary>
    /// A team record for helpers, armies and hired units. foo and fooId follow, then the role
    /// strings, so a record can describe either kind with the unused part left unset.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int foo { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(8), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(9)] public int quality { get; set; }
    /// <summary>
    /// currency and price form a pair, price being meaningless without the code before it.
    /// </summary>
    [ProtoMember(10)] public int currency { get; set; }
    [ProtoMember(11)] public int price { get; set; }
    [ProtoMember(12)] public int power { get; set; }
    /// <summary>
    /// lifemax is 13 but life is 26, at the very end. Both are ints; take them by name when showing
    /// a ratio, and check lifemax for 0.
    /// </summary>
    [ProtoMember(13)] public int lifemax { get; set; }
    [ProtoMember(14)] public int attack { get; set; }
    [ProtoMember(15)] public int defense { get; set; }
    [ProtoMember(16)] public int aSpd { get; set; }
    /// <summary>
    /// Goes with lefttime. JoinArmy returns both and QuitArmy only the status, so the countdown
    /// must be cleared by the receiver in that case.
    /// </summary>
    [ProtoMember(17)] public int status { get; set; }
    [ProtoMember(18)] public int lefttime { get; set; }
    /// <summary>
    /// hname, hserver, hplat and htitleId repeat the kind of data in rolename, server, plat and
    /// titleId for a second party. Do not fill one set from the other.
    /// </summary>
    [ProtoMember(19), DefaultValue("")] public string hname { get; set; } = "";
    [ProtoMember(20), DefaultValue("")] public string hserver { get; set; } = "";
    [ProtoMember(21), DefaultValue("")] public string hplat { get; set; } = "";
    [ProtoMember(22, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
    /// <summary>
    /// May be empty while the totals power, attack and defense are set, since those are separate
    /// fields. Lists such as ArmyWatch.army can stay small in that way.
    /// </summary>
    [ProtoMember(23)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(24)] public int titleId { get; set; }
    [ProtoMember(25)] public int htitleId { get; set; }
    [ProtoMember(26)] public int life { get; set; }
}

[ProtoContract]
public partial class ArmyWatch : Record
{
    /// <summary>
    /// Same layout as ArmyWatchMe, paged like the rank lists. status at 4 belongs to the message
    /// and is not the status of a team.
    /// </summary>
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    [ProtoMember(4)] public int status { get; set; }
}

[ProtoContract]
public partial class ArmyWatchMe : Record
{
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    [ProtoMember(4)] public int status { get; set; }
}

[ProtoContract]
public partial class JoinArmy : Record
{
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class QuitArmy : Record
{
    [ProtoMember(1)] public int status { get; set; }
}

[ProtoContract]
public partial class HireArmy : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    /// <summary>
    /// updateArmy and newHelper use the same type for two purposes: one changes a row in the army
    /// list, the other goes into helperlist. Each can be null.
    /// </summary>
    [ProtoMember(3)] public YuanyangTeam? updateArmy { get; set; }
    [ProtoMember(4)] public YuanyangTeam? newHelper { get; set; }
    [ProtoMember(5, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class NpcArmyWatch : Record
{
    /// <summary>
    /// No page numbers here, in contrast to ArmyWatch; the list is complete in one message and is
    /// replaced when lefttime runs out or RefreshNpcArmy arrives.
    /// </summary>
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class RefreshNpcArmy : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(4)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class HireNpcArmy : Record
{
    /// <summary>
    /// Has money first and an item list at 4, so updateArmy and newHelper move to 5 and 6 from 3
    /// and 4 in HireArmy. Number 3 is a long here and a message there.
    /// </summary>
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public YuanyangTeam? updateArmy { get; set; }
    [ProtoMember(6)] public YuanyangTeam? newHelper { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class ReplaceArmy : Record
{
    [ProtoMember(1, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class FireArmy : Record
{
    /// <summary>
    /// Names the helper to remove, and masterList2 gives the list afterwards. Removing only the id
    /// would leave the list out of step.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class GetArmyText : Record
{
    [ProtoMember(1)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class OrderYyb : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseYyb : Record;

[ProtoContract]
public partial class PurchaseYijie : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class BoatyardYY : Record
{
    /// <summary>
    /// Two nullable owners of one nested type and a packed history. Unlike Boatyard, which lists
    /// many owners, this message is about a single id.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public BoatyardYY.Owner? owner { get; set; }
    [ProtoMember(3)] public BoatyardYY.Owner? leader { get; set; }
    [ProtoMember(4, IsPacked = true)] public List<int> historylist { get; set; } = [];

    [ProtoContract]
    public partial class Owner : Record
    {
        [ProtoMember(1), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        /// <summary>
        /// plat is a string at number 3, where Boatyard.Owner has the int campid. The wire types
        /// differ, so the two Owner classes cannot read each other's data.
        /// </summary>
        [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(4)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class ComposeProgressYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    /// <summary>
    /// The row type has the same seven members as the one in UpCapacityProgress, but this message
    /// is paged and that one is not.
    /// </summary>
    [ProtoMember(4)] public List<ComposeProgressYY.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        /// <summary>
        /// Progress next to num, both ints without a stated scale. Take the meaning from the
        /// message and not from the row.
        /// </summary>
        [ProtoMember(6)] public int progress { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class ComposeYY : Record
{
    /// <summary>
    /// Mirrors Compose in names, types and numbers. The separate class is what lets the receiver
    /// tell the two replies apart.
    /// </summary>
    [ProtoMember(1)] public List<ShipDetail> newShiplist { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6, IsPacked = true)] public List<int> masterList { get; set; } = [];
    [ProtoMember(7, IsPacked = true)] public List<int> removeShiplist { get; set; } = [];
    [ProtoMember(8, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
    [ProtoMember(9, IsPacked = true)] public List<int> idleEquiplist { get; set; } = [];
    [ProtoMember(10)] public int isWendrake { get; set; }
    /// <summary>
    /// Whole records for ships that changed, next to newShiplist for those that were added. Handle
    /// removals too, since a ship can vanish in the same reply.
    /// </summary>
    [ProtoMember(11)] public List<ShipDetail> updateShiplist { get; set; } = [];
}

[ProtoContract]
public partial class MaterialCombo : Record
{
    /// <summary>
    /// Starts like FreeCombo and FormulaCombo but has no open lists, so those lists in the client
    /// state stay untouched.
    /// </summary>
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class ExEnterYY : Record
{
    /// <summary>
    /// Begins with city figures and puts the ship list at 7 and snum at 8. ExEnter has them at 3
    /// and 1, so the two entry messages agree in names only.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int needGoodsid { get; set; }
    [ProtoMember(3)] public int bizVal { get; set; }
    [ProtoMember(4)] public int needNum { get; set; }
    [ProtoMember(5)] public int profitAdd { get; set; }
    [ProtoMember(6)] public int nativeNum { get; set; }
    [ProtoMember(7)] public List<SellInfo> shipList { get; set; } = [];
    [ProtoMember(8)] public int snum { get; set; }
    [ProtoMember(9)] public int snumTongbao { get; set; }
    [ProtoMember(10)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class ExSellYY : Record
{
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public int snum { get; set; }
    [ProtoMember(7)] public int snumTongbao { get; set; }
    [ProtoMember(8)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(9)] public int grade { get; set; }
    [ProtoMember(10)] public int kungfuProfit { get; set; }
    [ProtoMember(11)] public int vipProfit { get; set; }
    [ProtoMember(12)] public int yyProfit { get; set; }
    /// <summary>
    /// From here the numbering departs from ExSell: needNum and governorProfit are inserted, so
    /// badgeProfit moves from 13 to 15 and the following members shift by two as well.
    /// </summary>
    [ProtoMember(13)] public int needNum { get; set; }
    [ProtoMember(14)] public int governorProfit { get; set; }
    [ProtoMember(15)] public int badgeProfit { get; set; }
    [ProtoMember(16)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(17)] public List<IdNum> kungfuItem { get; set; } = [];
    [ProtoMember(18)] public int kungfuMoney { get; set; }
    /// <summary>
    /// The balance as long, at 19 here and at 17 in ExSell. kungfuPearl after it is the int part
    /// that is reported separately.
    /// </summary>
    [ProtoMember(19)] public long pearl { get; set; }
    [ProtoMember(20)] public int kungfuPearl { get; set; }
    [ProtoMember(21)] public int kungfuHonor { get; set; }
}

[ProtoContract]
public partial class ExWatchYY : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int day { get; set; }
    [ProtoMember(3)] public int daycount { get; set; }
    /// <summary>
    /// This class serves as a message and also as the element of YuanyangDailyTrade.citylist, so a
    /// change to the rows affects both.
    /// </summary>
    [ProtoMember(4)] public List<ExWatchYY.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int profit { get; set; }
        [ProtoMember(6)] public int num { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
        /// <summary>
        /// The last member of the row. PlayYuanyang has a famelist of IdNum pairs, which is a
        /// different structure.
        /// </summary>
        [ProtoMember(8)] public int fame { get; set; }
    }
}

[ProtoContract]
public partial class DiaobaoYY : Record
{
    /// <summary>
    /// A result code followed by balances, counters, items and booty. Stock entries are in
    /// updateItem and Booty in updateTreasure, so one result can touch both stores.
    /// </summary>
    [ProtoMember(1)] public int ending { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public int freeDiaonum { get; set; }
    [ProtoMember(5)] public int diaoTongbao { get; set; }
    [ProtoMember(6)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(7)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(8)] public long money { get; set; }
    [ProtoMember(9)] public int diaoMoney { get; set; }
    /// <summary>
    /// rareNum also arrives through DiaobaoStart, which sends nothing else. isRareTreasure is a
    /// separate flag for this one result.
    /// </summary>
    [ProtoMember(10)] public int rareNum { get; set; }
    [ProtoMember(11)] public bool isRareTreasure { get; set; }
}

[ProtoContract]
public partial class TimedStarfishWatch : Record
{
    /// <summary>
    /// Goods rows of the type used in the shop, without tabs. The tab member of a row has no list
    /// to refer to in this message.
    /// </summary>
    [ProtoMember(1)] public List<ShopGoods> goodslist { get; set; } = [];
}

[ProtoContract]
public partial class TimedBossWatch : Record
{
    /// <summary>
    /// id, fooId and the price pair, with shipresid as a single int. ActBossWatch gives the running
    /// values such as life, which are not in this class.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int shipresid { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int currency { get; set; }
    [ProtoMember(5)] public int money { get; set; }
}

[ProtoContract]
public partial class RobYY : Record
{
    [ProtoMember(1)] public bool isRobbed { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
    [ProtoMember(4)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class DiaobaoStart : Record
{
    [ProtoMember(1)] public int rareNum { get; set; }
}

[ProtoContract]
public partial class DiaobaoStop : Record;

[ProtoContract]
public partial class Battle : Record
{
    /// <summary>
    /// One part of a larger fight. PkYY holds the full Fighter objects, and the two Pker members
    /// name the sides by id and helperid with their life at that point.
    /// </summary>
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2)] public Battle.Pker? fighter1 { get; set; }
    [ProtoMember(3)] public Battle.Pker? fighter2 { get; set; }
    /// <summary>
    /// The steps are of the same type as in Pk, so a player for one list of actions can be reused
    /// for each battle in turn.
    /// </summary>
    [ProtoMember(4)] public List<Act> actionlist { get; set; } = [];
    [ProtoMember(5)] public int winId { get; set; }

    [ProtoContract]
    public partial class Pker : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// Refers to a helper by number. Its record has to be looked up in the fighter's helperlist
        /// in PkYY, and 0 is what an unset helper reads as.
        /// </summary>
        [ProtoMember(2)] public int helperid { get; set; }
        [ProtoMember(3)] public int life { get; set; }
    }
}

[ProtoContract]
public partial class PkYY : Record
{
    [ProtoMember(1)] public Fighter? fighter1 { get; set; }
    [ProtoMember(2)] public Fighter? fighter2 { get; set; }
    /// <summary>
    /// Takes the place of actionlist in Pk at the same number. Both are lists of messages, so the
    /// mismatch is not caught by the wire type; choose the class by message kind.
    /// </summary>
    [ProtoMember(3)] public List<Battle> battlelist { get; set; } = [];
    /// <summary>
    /// The winner of the whole fight. Each Battle has its own winId, and the last of these need not
    /// be read to get the overall result.
    /// </summary>
    [ProtoMember(4)] public int winId { get; set; }
    [ProtoMember(5)] public int zone { get; set; }
    [ProtoMember(6)] public bool isRobbed { get; set; }
    [ProtoMember(7)] public bool isPvp { get; set; }
    [ProtoMember(8)] public int timeLength { get; set; }
    [ProtoMember(9)] public bool isQuick { get; set; }
    [ProtoMember(10)] public bool isSpeedUp { get; set; }
    [ProtoMember(11)] public bool isWatcher { get; set; }
}

[ProtoContract]
public partial class RobQuickYY : Record;

[ProtoContract]
public partial class TimedWelfareUpdate : Record
{
    /// <summary>
    /// id and type come first in this class and in TimedWelfareWatch. Number 3 is status here and
    /// interval there, both ints, so the classes must not be mixed.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4)] public int lefttime { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    /// <summary>
    /// Moves to number 6 because status and lefttime are both present; TimedWelfareWatch has the
    /// same list at 5.
    /// </summary>
    [ProtoMember(6)] public List<IdNum> item { get; set; } = [];
}

[ProtoContract]
public partial class TimedWelfareWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int interval { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public List<IdNum> item { get; set; } = [];
}

[ProtoContract]
public partial class TimedCollectionWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedCollectionWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// The result of an exchange as one int, while item lists what is needed or given as pairs.
        /// limitNum and usedNum count how often, and the rest must be calculated.
        /// </summary>
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(4)] public int limitNum { get; set; }
        [ProtoMember(5)] public int usedNum { get; set; }
        [ProtoMember(6)] public int currency { get; set; }
        [ProtoMember(7)] public int price { get; set; }
    }
}

[ProtoContract]
public partial class TimedCollectionAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Names the row in awardlist, with id as the activity. limitNum and usedNum below are the new
    /// values for that row.
    /// </summary>
    [ProtoMember(2)] public int id2 { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public int product { get; set; }
    [ProtoMember(5)] public int limitNum { get; set; }
    [ProtoMember(6)] public int usedNum { get; set; }
    [ProtoMember(7)] public long money { get; set; }
    [ProtoMember(8)] public long feiqian { get; set; }
    [ProtoMember(9)] public long tongbao { get; set; }
    [ProtoMember(10)] public long pearl { get; set; }
    [ProtoMember(11)] public long shell { get; set; }
    [ProtoMember(12)] public long starfish { get; set; }
    /// <summary>
    /// Elements are ShipDetail here, not UpdateShip as the name would suggest in other award
    /// messages. They can replace known ships as whole records.
    /// </summary>
    [ProtoMember(13)] public List<ShipDetail> updateShip { get; set; } = [];
    [ProtoMember(14)] public long glory { get; set; }
}

[ProtoContract]
public partial class Showmethecode : Record
{
    [ProtoMember(1), DefaultValue("")] public string inviteCode { get; set; } = "";
}

[ProtoContract]
public partial class FillInviteCode : Record;

[ProtoContract]
public partial class InviteUI : Record
{
    /// <summary>
    /// Two lists of different types: plain pairs here, and entries with a status in awardlist2.
    /// Only the second has something that GetFriendGift can update.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> awardlist { get; set; } = [];
    [ProtoMember(2)] public List<InviteUI.AwardInfo> awardlist2 { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public int num { get; set; }
    }
}

[ProtoContract]
public partial class GetFriendGift : Record
{
    /// <summary>
    /// Returns id and status for one entry of awardlist2, followed by the balances that changed.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public int vipLevel { get; set; }
    [ProtoMember(8)] public int vtb { get; set; }
}

[ProtoContract]
public partial class FillInviteCodeOK : Record
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Refreshes the flag that PlayGame holds at 82. Without it the receiver would still offer the
    /// input after the reward was given.
    /// </summary>
    [ProtoMember(4)] public bool inviteCodeFilled { get; set; }
}

[ProtoContract]
public partial class SiegeUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// The full description of each opponent. SiegeEnd later sends a shortened Pirate that must be
    /// merged into this list by id.
    /// </summary>
    [ProtoMember(2)] public List<SiegeUI.Pirate> piratelist { get; set; } = [];
    [ProtoMember(3)] public List<SiegeUI.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(4)] public int powerPercent { get; set; }
    [ProtoMember(5)] public int dayPercent { get; set; }

    [ProtoContract]
    public partial class Pirate : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// False is not sent, so an entry without it is still to be fought. SiegeEnd.updatePirate
        /// brings the change.
        /// </summary>
        [ProtoMember(2)] public bool isKilled { get; set; }
        [ProtoMember(3)] public int fooId { get; set; }
        [ProtoMember(4)] public int power { get; set; }
        [ProtoMember(5)] public int shipresid { get; set; }
        [ProtoMember(6)] public int quality { get; set; }
        [ProtoMember(7)] public int cost { get; set; }
        /// <summary>
        /// A sort value independent of id, so the sequence can differ from the order of the ids.
        /// </summary>
        [ProtoMember(8)] public int order { get; set; }
        [ProtoMember(9)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(10)] public int winPeople { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        [ProtoMember(6)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class Siege : Record
{
    /// <summary>
    /// The balance after the siege has been started. The result follows in SiegeEnd, which has no
    /// money member.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class SiegeEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public bool isOpened { get; set; }
    /// <summary>
    /// A nullable object of a class with three members: id, isKilled and winPeople. Copy those
    /// three only; power, item and the rest of SiegeUI.Pirate are not in it and have to be kept.
    /// </summary>
    [ProtoMember(4)] public SiegeEnd.Pirate? updatePirate { get; set; }
    [ProtoMember(5)] public List<SiegeEnd.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(6)] public List<YuanyangCity> updateCity { get; set; } = [];
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];

    [ProtoContract]
    public partial class Pirate : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public bool isKilled { get; set; }
        /// <summary>
        /// Number 3 here and 10 in SiegeUI.Pirate. The two classes share a simple name but not a
        /// layout.
        /// </summary>
        [ProtoMember(3)] public int winPeople { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        [ProtoMember(6)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class SiegeWatch : Record
{
    /// <summary>
    /// Also the element type of Act4BossUI.piratelist, so its three members have to suit both a
    /// single reply and a list entry.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class GovernorUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// governor and pioneer are two nullable briefs in one message. A city without a governor has
    /// null here, so the view must work without a name.
    /// </summary>
    [ProtoMember(2)] public UserBrief? governor { get; set; }
    [ProtoMember(3)] public int electNum { get; set; }
    [ProtoMember(4)] public bool isGovernor { get; set; }
    [ProtoMember(5)] public int nativeGoods { get; set; }
    /// <summary>
    /// Start of the native group, 5 to 10: goods, city, number, tax, status and countdown. The ex
    /// group at 11 to 13 has just tax, status and countdown.
    /// </summary>
    [ProtoMember(6)] public int nativeCity { get; set; }
    [ProtoMember(7)] public int nativeNum { get; set; }
    [ProtoMember(8)] public int nativeTax { get; set; }
    [ProtoMember(9)] public int nativeStat { get; set; }
    [ProtoMember(10)] public int nativeLefttime { get; set; }
    [ProtoMember(11)] public int exTax { get; set; }
    [ProtoMember(12)] public int exStat { get; set; }
    [ProtoMember(13)] public int exLefttime { get; set; }
    [ProtoMember(14)] public int power { get; set; }
    [ProtoMember(15)] public int armyNum { get; set; }
    [ProtoMember(16)] public List<GovernorUI.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(17)] public UserBrief? pioneer { get; set; }
    /// <summary>
    /// A long timestamp whose unit is not stated, unlike the lefttime members, which are ints
    /// counted from the moment of arrival.
    /// </summary>
    [ProtoMember(18)] public long openTs { get; set; }
    /// <summary>
    /// armVal and armPercent describe the same thing as an int and as a float. UseArmValCard
    /// returns both, so neither needs to be calculated from the other.
    /// </summary>
    [ProtoMember(19)] public int armVal { get; set; }
    [ProtoMember(20)] public float armPercent { get; set; }
    [ProtoMember(21)] public int bizVal { get; set; }
    /// <summary>
    /// A packed list with its own countdown after it. GetCityTreasure sends the new countdown but
    /// no list, so the receiver decides what to show in the meantime.
    /// </summary>
    [ProtoMember(22, IsPacked = true)] public List<int> cityTreasure { get; set; } = [];
    [ProtoMember(23)] public int cityTreasureLefttime { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        /// <summary>
        /// num and max next to each other as ints, in a row that also has rank. TitleUI.RankInfo
        /// has the same two, at 7 and 8.
        /// </summary>
        [ProtoMember(6)] public int max { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class GetNativeTax : Record
{
    /// <summary>
    /// Names the city, because the view may have changed before the reply arrives. nativeStat and
    /// nativeLefttime replace the values from GovernorUI at 9 and 10.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public int nativeStat { get; set; }
    [ProtoMember(4)] public int nativeLefttime { get; set; }
}

[ProtoContract]
public partial class GetExTax : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    /// <summary>
    /// Counterpart to nativeStat in GetNativeTax, at the same number. The two taxes are separate,
    /// and collecting one leaves the other's status alone.
    /// </summary>
    [ProtoMember(3)] public int exStat { get; set; }
    [ProtoMember(4)] public int exLefttime { get; set; }
}

[ProtoContract]
public partial class UseArmValCard : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public int armVal { get; set; }
    /// <summary>
    /// A float as in GovernorUI, CompeteUI and IndiaCompeteUI. Its scale is not stated here, so
    /// compare with existing uses before formatting it.
    /// </summary>
    [ProtoMember(4)] public float armPercent { get; set; }
}

[ProtoContract]
public partial class GetArmValText : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class Competitor : Record
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    /// <summary>
    /// A single int for a place in the bracket, not the coordinate list that Zone calls pos.
    /// CompeteAct refers to it with pos1 and pos2.
    /// </summary>
    [ProtoMember(5)] public int pos { get; set; }
    [ProtoMember(6)] public int price { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CompeteUI : Record
{
    /// <summary>
    /// All eight members agree with CompeteWatchLast, so the current and the last contest can be
    /// drawn by the same code.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
    [ProtoMember(4)] public bool isJoined { get; set; }
    /// <summary>
    /// A Competitor here, where GovernorUI has a UserBrief and IndiaCompeteUI a nested class of its
    /// own. Null means that there is nobody to defend the city.
    /// </summary>
    [ProtoMember(5)] public Competitor? governor { get; set; }
    [ProtoMember(6)] public float armPercent { get; set; }
    [ProtoMember(7)] public List<Competitor> competitorlist { get; set; } = [];
    /// <summary>
    /// The fights in order, each naming its two sides by role id. Names and titles have to be
    /// looked up in competitorlist or governor.
    /// </summary>
    [ProtoMember(8)] public List<CompeteAct> actionlist { get; set; } = [];
}

[ProtoContract]
public partial class CompeteWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int pos { get; set; }
    /// <summary>
    /// The team of the player at pos. An empty list is possible and is what a reader gets when no
    /// helpers were sent.
    /// </summary>
    [ProtoMember(3)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class CompeteJoin : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public bool isJoined { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    /// <summary>
    /// Written with a capital U, as in CompeteExit, unlike updateCaptain and similar members. The
    /// name is not on the wire, but renaming it would break code and name-based mapping that uses
    /// it.
    /// </summary>
    [ProtoMember(4)] public Competitor? UpdateCompetitor { get; set; }
}

[ProtoContract]
public partial class CompeteExit : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// Normally the opposite state of the one in CompeteJoin. False is not transmitted, so read the
    /// flag from this object instead of waiting for a field to be present.
    /// </summary>
    [ProtoMember(2)] public bool isJoined { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public Competitor? UpdateCompetitor { get; set; }
}

[ProtoContract]
public partial class CompeteAct : Record
{
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
    [ProtoMember(3)] public int pos1 { get; set; }
    [ProtoMember(4), DefaultValue("")] public string roleid2 { get; set; } = "";
    [ProtoMember(5)] public int pos2 { get; set; }
    /// <summary>
    /// Compared with roleid1 and roleid2 to find the winner, as strings. An unset value matches
    /// neither side's real id, so treat that as a fight without a result.
    /// </summary>
    [ProtoMember(6), DefaultValue("")] public string winRoleid { get; set; } = "";
    /// <summary>
    /// A string key for a single fight, also found in the Zhengba match and message entries. It is
    /// not an index into actionlist.
    /// </summary>
    [ProtoMember(7), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class CompeteWatchLast : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
    [ProtoMember(4)] public bool isJoined { get; set; }
    [ProtoMember(5)] public Competitor? governor { get; set; }
    [ProtoMember(6)] public float armPercent { get; set; }
    [ProtoMember(7)] public List<Competitor> competitorlist { get; set; } = [];
    [ProtoMember(8)] public List<CompeteAct> actionlist { get; set; } = [];
}

[ProtoContract]
public partial class FightWatchYY : Record;

[ProtoContract]
public partial class XunbaoUI : Record
{
    /// <summary>
    /// Members 1 to 15 are the same in XunbaoGo. At 16 this class has titleId and XunbaoGo has
    /// feiqian, so shared code should use names for everything after sex.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int xunProgress { get; set; }
    [ProtoMember(3)] public int freeXunnum { get; set; }
    [ProtoMember(4)] public int xunTongbao { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    /// <summary>
    /// Decides which of the following members matter, as items, cost and opponent are all in one
    /// class. The unused ones stay unset.
    /// </summary>
    [ProtoMember(6)] public int type { get; set; }
    [ProtoMember(7)] public List<IdNum> itemlist { get; set; } = [];
    /// <summary>
    /// The currency for cost. xunTongbao and xunMoney, in contrast, name their currency in the
    /// member itself.
    /// </summary>
    [ProtoMember(8)] public int currency { get; set; }
    [ProtoMember(9)] public int cost { get; set; }
    [ProtoMember(10), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(11), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(12), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(13)] public int xunNum { get; set; }
    [ProtoMember(14), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(15)] public int sex { get; set; }
    [ProtoMember(16)] public int titleId { get; set; }
    [ProtoMember(17)] public int power { get; set; }
    [ProtoMember(18)] public int xunMoney { get; set; }
    /// <summary>
    /// num, total and rareNum at 19 to 21 come back in XunbaoAct at 13 to 15.
    /// </summary>
    [ProtoMember(19)] public int num { get; set; }
    [ProtoMember(20)] public int total { get; set; }
    [ProtoMember(21)] public int rareNum { get; set; }
    [ProtoMember(22)] public int skinid { get; set; }
}

[ProtoContract]
public partial class XunbaoGo : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int xunProgress { get; set; }
    [ProtoMember(3)] public int freeXunnum { get; set; }
    [ProtoMember(4)] public int xunTongbao { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int type { get; set; }
    [ProtoMember(7)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(8)] public int currency { get; set; }
    [ProtoMember(9)] public int cost { get; set; }
    [ProtoMember(10), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(11), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(12), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(13)] public int xunNum { get; set; }
    [ProtoMember(14), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(15)] public int sex { get; set; }
    /// <summary>
    /// Balances take 16 and 17 here, which moves titleId to 18 and power to 19. Both feiqian and
    /// titleId are varints, so reading this reply as XunbaoUI would show a balance as a title.
    /// </summary>
    [ProtoMember(16)] public long feiqian { get; set; }
    [ProtoMember(17)] public long tongbao { get; set; }
    [ProtoMember(18)] public int titleId { get; set; }
    [ProtoMember(19)] public int power { get; set; }
    [ProtoMember(20)] public int xunMoney { get; set; }
    [ProtoMember(21)] public long money { get; set; }
    [ProtoMember(22)] public int skinid { get; set; }
}

[ProtoContract]
public partial class XunbaoAct : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int xunProgress { get; set; }
    [ProtoMember(3)] public int freeXunnum { get; set; }
    [ProtoMember(4)] public int xunTongbao { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int type { get; set; }
    /// <summary>
    /// updateItem sits where XunbaoUI and XunbaoGo have itemlist, also a list of messages. The
    /// first is for the stock, the second for display.
    /// </summary>
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(8)] public long money { get; set; }
    [ProtoMember(9)] public long feiqian { get; set; }
    [ProtoMember(10)] public long tongbao { get; set; }
    [ProtoMember(11)] public long pearl { get; set; }
    [ProtoMember(12)] public int xunMoney { get; set; }
    [ProtoMember(13)] public int num { get; set; }
    [ProtoMember(14)] public int total { get; set; }
    [ProtoMember(15)] public int rareNum { get; set; }
}

[ProtoContract]
public partial class XunbaoEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    /// <summary>
    /// Moved to 2 by the result in front. The six members from cityid to type are therefore one
    /// number higher than in XunbaoAct.
    /// </summary>
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public int xunProgress { get; set; }
    [ProtoMember(4)] public int freeXunnum { get; set; }
    [ProtoMember(5)] public int xunTongbao { get; set; }
    [ProtoMember(6)] public int status { get; set; }
    [ProtoMember(7)] public int type { get; set; }
    [ProtoMember(8)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(9)] public int xunMoney { get; set; }
}

[ProtoContract]
public partial class PurchaseHuawei : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseVivo : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseOppo : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class RankListYY : Record
{
    [ProtoMember(1)] public List<RankListYY.RankInfo> ranklist { get; set; } = [];
    /// <summary>
    /// As in RankList, the message members are 1 to 5 with this type at 2. The rows differ, so the
    /// two classes need separate handling below the header.
    /// </summary>
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int userorder { get; set; }
    [ProtoMember(4)] public int pagenum { get; set; }
    [ProtoMember(5)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        /// <summary>
        /// plat takes number 5, which is guildname in RankList.RankInfo. Both are strings, so a
        /// mix-up shows the wrong text instead of failing.
        /// </summary>
        [ProtoMember(5), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(6)] public long value { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
        /// <summary>
        /// A string at number 8, where RankList.RankInfo has the long value3. The wire types do not
        /// match, so one row class cannot decode the other.
        /// </summary>
        [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class JewelCombo : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class BadgeCombo : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Replaces openBadge from PlayYuanyang, which has number 9. The other members are like those
    /// in JewelCombo, which has no open list.
    /// </summary>
    [ProtoMember(3, IsPacked = true)] public List<int> openBadge { get; set; } = [];
}

[ProtoContract]
public partial class UpCapacityInfo : Record
{
    /// <summary>
    /// Records who holds an upgrade and when, with ts as a long. PlayYuanyang and PalaceCaptain
    /// send lists of this type, and UpCapacity sends a single one.
    /// </summary>
    [ProtoMember(1)] public int upId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public long ts { get; set; }
    [ProtoMember(6)] public int titleId { get; set; }
    [ProtoMember(7)] public int num { get; set; }
}

[ProtoContract]
public partial class UpCapacity : Record
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
    /// <summary>
    /// Null when the upgrade produced no such record. If it is set, replace the entry with the same
    /// upId in the list from PlayYuanyang.
    /// </summary>
    [ProtoMember(5)] public UpCapacityInfo? upCapacityInfo { get; set; }
}

[ProtoContract]
public partial class UpCapacityProgress : Record
{
    [ProtoMember(1)] public int upId { get; set; }
    /// <summary>
    /// Rows equal in layout to ComposeProgressYY.RankInfo. There is no paging here, so the whole
    /// list comes at once.
    /// </summary>
    [ProtoMember(2)] public List<UpCapacityProgress.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        [ProtoMember(6)] public int progress { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class PalaceCaptain : Record
{
    [ProtoMember(1)] public List<UpCapacityInfo> upCapacitylist { get; set; } = [];
}

[ProtoContract]
public partial class UpCapacityCombo : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Pearl is what this combination affects; IndiaUpCapacityCombo has money at the same number
    /// and type. The payloads look alike, so the class decides which balance is set.
    /// </summary>
    [ProtoMember(3)] public long pearl { get; set; }
}

[ProtoContract]
public partial class PurchaseAligames : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseQihoo : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class TiantiUI : Record
{
    [ProtoMember(1)] public int point { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
    [ProtoMember(3)] public int dan { get; set; }
    /// <summary>
    /// The obj members from 4 to 11 describe the opponent. TiantiChange repeats them with the same
    /// names and numbers, so drawing a new opponent can reuse the code that fills this part.
    /// </summary>
    [ProtoMember(4)] public int objPoint { get; set; }
    [ProtoMember(5)] public int objRank { get; set; }
    [ProtoMember(6)] public int objDan { get; set; }
    /// <summary>
    /// Null when no opponent was sent. The helper list below is then empty, and the three obj ints
    /// read as 0.
    /// </summary>
    [ProtoMember(7)] public UserBrief? objPlayer { get; set; }
    [ProtoMember(8)] public int objShipresid { get; set; }
    [ProtoMember(9)] public List<YuanyangTeam> objHelperlist { get; set; } = [];
    [ProtoMember(10, IsPacked = true)] public List<int> objMasterList2 { get; set; } = [];
    [ProtoMember(11)] public List<IdNum> winItem { get; set; } = [];
    /// <summary>
    /// The free attempts, the card number and the price in tongbao. TiantiDare returns the three as
    /// 1 to 3 after an attempt.
    /// </summary>
    [ProtoMember(12)] public int freeTiantinum { get; set; }
    [ProtoMember(13)] public int tiantiCardnum { get; set; }
    [ProtoMember(14)] public int tiantiTongbao { get; set; }
    /// <summary>
    /// lastPlayer and lastWin belong to the previous fight and are not touched by TiantiChange or
    /// TiantiDare.
    /// </summary>
    [ProtoMember(15)] public UserBrief? lastPlayer { get; set; }
    [ProtoMember(16)] public int lastWin { get; set; }
}

[ProtoContract]
public partial class TiantiChange : Record
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    /// <summary>
    /// Number 3 is not declared. The numbers from here on are those of TiantiUI, and moving them
    /// down by one would end that agreement.
    /// </summary>
    [ProtoMember(4)] public int objPoint { get; set; }
    [ProtoMember(5)] public int objRank { get; set; }
    [ProtoMember(6)] public int objDan { get; set; }
    [ProtoMember(7)] public UserBrief? objPlayer { get; set; }
    [ProtoMember(8)] public int objShipresid { get; set; }
    [ProtoMember(9)] public List<YuanyangTeam> objHelperlist { get; set; } = [];
    [ProtoMember(10, IsPacked = true)] public List<int> objMasterList2 { get; set; } = [];
    [ProtoMember(11)] public List<IdNum> winItem { get; set; } = [];
}

[ProtoContract]
public partial class TiantiDare : Record
{
    /// <summary>
    /// The three counters are 12 to 14 in TiantiUI. They have to be copied by name.
    /// </summary>
    [ProtoMember(1)] public int freeTiantinum { get; set; }
    [ProtoMember(2)] public int tiantiCardnum { get; set; }
    [ProtoMember(3)] public int tiantiTongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class TiantiDareEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public int point { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int dan { get; set; }
    /// <summary>
    /// addPoint, prevPoint and point are sent together, so an animation can run from the old to the
    /// new value without stored state. The class does not check that the three agree.
    /// </summary>
    [ProtoMember(6)] public int addPoint { get; set; }
    [ProtoMember(7)] public int prevPoint { get; set; }
    /// <summary>
    /// The rank before the fight, next to rank at 4. The name uses old where the points use prev.
    /// </summary>
    [ProtoMember(8)] public int oldRank { get; set; }
}

[ProtoContract]
public partial class TitleUI : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public UserBrief? owner { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    /// <summary>
    /// Uses TaskInfo, so status, num and arrived have the same shape as for other tasks, although
    /// the list belongs to one title.
    /// </summary>
    [ProtoMember(4)] public List<TaskInfo> titleTask { get; set; } = [];
    [ProtoMember(5)] public List<TitleUI.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public long ts { get; set; }
        /// <summary>
        /// num and max follow ts in the row. GovernorUI.RankInfo has them at 5 and 6, so the rows
        /// cannot be exchanged.
        /// </summary>
        [ProtoMember(7)] public int num { get; set; }
        [ProtoMember(8)] public int max { get; set; }
    }
}

[ProtoContract]
public partial class UpTitle : Record
{
    /// <summary>
    /// The new title comes with a captain and a ship update, as both may gain from it. Either one
    /// can be null.
    /// </summary>
    [ProtoMember(1)] public int titleId { get; set; }
    [ProtoMember(2)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class PalacePlayer : Record
{
    [ProtoMember(1)] public int pagenum { get; set; }
    [ProtoMember(2)] public int pagecount { get; set; }
    /// <summary>
    /// One player per page: pagenum and pagecount move through briefs and not through rows of a
    /// list.
    /// </summary>
    [ProtoMember(3)] public UserBrief? brief { get; set; }
    [ProtoMember(4)] public long ts { get; set; }
    [ProtoMember(5)] public long create { get; set; }
    [ProtoMember(6)] public long profit { get; set; }
    /// <summary>
    /// The order members give a position for the value before them, profit and power. They are
    /// ints, and 0 is also the unset value.
    /// </summary>
    [ProtoMember(7)] public int profitOrder { get; set; }
    [ProtoMember(8)] public int captainQ5 { get; set; }
    [ProtoMember(9)] public int captainQ6 { get; set; }
    [ProtoMember(10)] public int shipG8 { get; set; }
    [ProtoMember(11)] public int shipG9 { get; set; }
    [ProtoMember(12)] public int power { get; set; }
    [ProtoMember(13)] public int powerOrder { get; set; }
}

[ProtoContract]
public partial class ShopEnterYY : Record
{
    /// <summary>
    /// Like ShopEnter without its two countdowns. If both are handled by one routine, it must not
    /// read the missing values as expired.
    /// </summary>
    [ProtoMember(1)] public List<ShopTab> tablist { get; set; } = [];
    [ProtoMember(2)] public List<ShopGoods> goodslist { get; set; } = [];
}

[ProtoContract]
public partial class ShopBuyYY : Record
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public ShopGoods? updateGoods { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
    /// <summary>
    /// The one member more than ShopBuy has. It is a balance as long, like the others in this
    /// reply.
    /// </summary>
    [ProtoMember(9)] public long glory { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyNews : Record
{
    /// <summary>
    /// Same layout as YuanyangDailyReport. Both have camp and text lines, so only the class says
    /// which page they belong to.
    /// </summary>
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class YuanyangDailyGoods : Record
{
    [ProtoMember(1)] public int campid { get; set; }
    /// <summary>
    /// Nested rows, one per city, with names that ExEnterYY also uses. profitValue exists only in
    /// this row.
    /// </summary>
    [ProtoMember(2)] public List<YuanyangDailyGoods.NeedInfo> needlist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }

    [ProtoContract]
    public partial class NeedInfo : Record
    {
        [ProtoMember(1)] public int cityid { get; set; }
        [ProtoMember(2)] public int needGoodsid { get; set; }
        [ProtoMember(3)] public int needNum { get; set; }
        [ProtoMember(4)] public int profitAdd { get; set; }
        [ProtoMember(5)] public int profitValue { get; set; }
    }
}

[ProtoContract]
public partial class YuanyangDailyTrade : Record
{
    [ProtoMember(1)] public int campid { get; set; }
    /// <summary>
    /// Reuses ExWatchYY as an element, including its day members and rows, instead of defining a
    /// shorter type.
    /// </summary>
    [ProtoMember(2)] public List<ExWatchYY> citylist { get; set; } = [];
}

[ProtoContract]
public partial class YuanyangDailyCompete : Record
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<YuanyangDailyCompete.CompeteInfo> citylist { get; set; } = [];

    [ProtoContract]
    public partial class CompeteInfo : Record
    {
        /// <summary>
        /// Groups the lines by city. A flat list of Fsa would not do, since an Fsa has no cityid.
        /// </summary>
        [ProtoMember(1)] public int cityid { get; set; }
        [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
    }
}

[ProtoContract]
public partial class YuanyangDailyReport : Record
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmitYY : Record
{
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    [ProtoMember(2)] public TaskInfo? nextMainTask { get; set; }
    /// <summary>
    /// Keeps the numbers of MainTaskSubmit. honor and roleLevel, 5 and 6 there, are not declared
    /// here, so the numbering goes from feiqian at 4 to updateItem at 7.
    /// </summary>
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class DailyTaskSubmitYY : Record
{
    [ProtoMember(1)] public TaskInfo? updateDailyTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Still at 12, as in DailyTaskSubmit. The vip values at 13 and 14 of that class are missing
    /// here, so leave them unchanged when this reply arrives.
    /// </summary>
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmitYY : Record
{
    [ProtoMember(1)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskChangeYY : Record
{
    /// <summary>
    /// Member for member the same as RewardTaskChange. Apply it to the reward list from
    /// PlayYuanyang and not to the one from PlayGame.
    /// </summary>
    [ProtoMember(1)] public int oldId { get; set; }
    [ProtoMember(2)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5)] public bool isRewardChanged { get; set; }
}

[ProtoContract]
public partial class AchievementSubmitYY : Record
{
    [ProtoMember(1)] public TaskInfo? updateAchievement { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    /// <summary>
    /// No pearl follows, which matches AchievementSubmit. The honor and roleLevel numbers of that
    /// class stay undeclared.
    /// </summary>
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseYuewen : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGuaimao : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CityOpened : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// The city and its flag, then the list of changed cities. SiegeEnd and IndiaSiegeEnd have
    /// isOpened too, so the same opening can be reported in more than one message.
    /// </summary>
    [ProtoMember(2)] public bool isOpened { get; set; }
    [ProtoMember(3)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class DailyUpdate : Record
{
    [ProtoMember(1)] public int arrivenowTongbao { get; set; }
    [ProtoMember(2)] public int freeArrivenum { get; set; }
    [ProtoMember(3)] public int arrivenowCardnum { get; set; }
    /// <summary>
    /// Nullable. If it is null, the contract does not say whether the gift has ended or just was
    /// not sent.
    /// </summary>
    [ProtoMember(4)] public IapGiftInfo? fuliIapGift { get; set; }
}

[ProtoContract]
public partial class TreasureWatch : Record
{
    /// <summary>
    /// treasureNum is a number of its own and not the Count of a list, so it can be larger or
    /// smaller than treasure.Count.
    /// </summary>
    [ProtoMember(1)] public int treasureNum { get; set; }
    [ProtoMember(2)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(3)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TaskUpdateYY : Record
{
    /// <summary>
    /// Wraps the TaskUpdate message to give it a second identity. The content is handled like
    /// TaskUpdate but belongs to the task lists of PlayYuanyang.
    /// </summary>
    [ProtoMember(1)] public TaskUpdate? data { get; set; }
}

[ProtoContract]
public partial class TiantiWatch : Record
{
    [ProtoMember(1)] public List<TiantiWatch.RankInfo> ranklist { get; set; } = [];
    /// <summary>
    /// Pairs of id and num under a name that is an int in IndiaChallengeUI. The two cannot be
    /// handled alike.
    /// </summary>
    [ProtoMember(2)] public List<IdNum> people { get; set; } = [];
    [ProtoMember(3)] public int point { get; set; }
    [ProtoMember(4)] public int dan { get; set; }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public int point { get; set; }
    }
}

[ProtoContract]
public partial class PurchaseBaidu : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseXiaomi : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseMeizu : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseNubia : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UserBriefYY : Record
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    /// <summary>
    /// Number 2 is not declared; the list takes 3 and masterList2 takes 4. It supplements UserBrief
    /// with the team data, and roleid links the two.
    /// </summary>
    [ProtoMember(3)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseHaima : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UnequipAllCaptain : Record
{
    /// <summary>
    /// Has the same two members as EquipAllCaptain. There is no item list, as opposed to
    /// UnequipAll, so the stock does not change through this reply.
    /// </summary>
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class EquipAllCaptain : Record
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class TimedYuanyangLostWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedYuanyangLostWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        /// <summary>
        /// Only an id and the items, without status. Nothing in this row tells whether a reward was
        /// taken.
        /// </summary>
        [ProtoMember(2)] public List<IdNum> item { get; set; } = [];
    }
}

[ProtoContract]
public partial class RebateInfo : Record
{
    /// <summary>
    /// A class of its own and not a nested one, so that the timed and the newbie rebate messages
    /// can share it. The award replies send the list again after a payout.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int currency { get; set; }
    /// <summary>
    /// A float share. Multiply in a floating type and round once at the end, as an int calculation
    /// would drop the fraction.
    /// </summary>
    [ProtoMember(4)] public float proportion { get; set; }
}

[ProtoContract]
public partial class TimedRebateWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
}

[ProtoContract]
public partial class TimedRebateAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The refreshed list, in the same place as in TimedRebateWatch, so the view can be updated by
    /// the same code before the balances are applied.
    /// </summary>
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
    [ProtoMember(4)] public long money { get; set; }
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
    [ProtoMember(9)] public int vipLevel { get; set; }
    [ProtoMember(10)] public int vtb { get; set; }
    [ProtoMember(11)] public long glory { get; set; }
}

[ProtoContract]
public partial class XunbaoRareWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// The row has the same six members as in DiaobaoRareWatch, which has no city. id comes last in
    /// the row and names what was found, with rank in front.
    /// </summary>
    [ProtoMember(2)] public List<XunbaoRareWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public int id { get; set; }
    }
}

[ProtoContract]
public partial class DiaobaoRareWatch : Record
{
    [ProtoMember(1)] public List<DiaobaoRareWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public int id { get; set; }
    }
}

[ProtoContract]
public partial class MyZone : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class OrderGoogle : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGoogle : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeGoogle : Record;

[ProtoContract]
public partial class OrderApple : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeApple : Record;

[ProtoContract]
public partial class OrderAppota : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
    /// <summary>
    /// A second string beside msg, which the other order messages do not have. PlayGame holds a
    /// member of this name at 86.
    /// </summary>
    [ProtoMember(2), DefaultValue("")] public string shortid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeyou : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CaptainOwning : Record
{
    /// <summary>
    /// The pairs are called ownerlist but contain no names, unlike ownerlist in UpgradeTree and
    /// Boatyard.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> ownerlist { get; set; } = [];
}

[ProtoContract]
public partial class CaptainCombo : Record
{
    /// <summary>
    /// A single nullable captain and the items used for it. Add the captain only if it is not null.
    /// </summary>
    [ProtoMember(1)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Resolve : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Fuse : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// A complete ShipDetail, since a fused part may be mounted on a ship. It is null if no ship is
    /// affected.
    /// </summary>
    [ProtoMember(4)] public ShipDetail? updateShip { get; set; }
}

[ProtoContract]
public partial class RefreshShop : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class AutoGoFuben : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int speed { get; set; }
}

[ProtoContract]
public partial class PurchaseQiangwan : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class IapGiftInfo : Record
{
    /// <summary>
    /// A string id like the other purchase products. PlayGame holds two objects of this type, one
    /// of which DailyUpdate can replace.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string currency { get; set; } = "";
    [ProtoMember(4)] public int fee { get; set; }
    [ProtoMember(5), DefaultValue("")] public string body { get; set; } = "";
    /// <summary>
    /// Text, while fee is an int. It is meant to be shown beside the fee and cannot be used for a
    /// calculation as it stands.
    /// </summary>
    [ProtoMember(6), DefaultValue("")] public string originPrice { get; set; } = "";
    [ProtoMember(7)] public List<IdNum> item { get; set; } = [];
    [ProtoMember(8)] public int money { get; set; }
    [ProtoMember(9)] public int feiqian { get; set; }
    [ProtoMember(10)] public int pearl { get; set; }
    [ProtoMember(11)] public int vipExp { get; set; }
    /// <summary>
    /// status and lefttime change over time, whereas the members above describe the product. A
    /// refreshed object replaces all of them at once.
    /// </summary>
    [ProtoMember(12)] public int status { get; set; }
    [ProtoMember(13)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class PurchaseGiftOK : Record
{
    [ProtoMember(1)] public int firstRecharge { get; set; }
    /// <summary>
    /// Number 2 with the same type as fuliIapNewbie in PurchaseNewbieOK. The two payloads look the
    /// same, so the class decides which of the two PlayGame members is replaced.
    /// </summary>
    [ProtoMember(2)] public IapGiftInfo? fuliIapGift { get; set; }
}

[ProtoContract]
public partial class PurchaseNewbieOK : Record
{
    [ProtoMember(1)] public int firstRecharge { get; set; }
    [ProtoMember(2)] public IapGiftInfo? fuliIapNewbie { get; set; }
}

[ProtoContract]
public partial class PurchaseLenovo : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ZhengbaEnter : Record
{
    /// <summary>
    /// Members 1 to 8 agree with ZhengbaUIUpdate, nested classes included. The first is sent on
    /// entering and the other refreshes an open view, yet in C# the rows are unrelated types and
    /// need a conversion.
    /// </summary>
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public List<ZhengbaEnter.RankInfo> A { get; set; } = [];
    [ProtoMember(3)] public List<ZhengbaEnter.RankInfo> B { get; set; } = [];
    /// <summary>
    /// Number 4 stands between the lists, so the three lists have 2, 3 and 5. Keep that in mind
    /// when comparing with another definition of the message.
    /// </summary>
    [ProtoMember(4)] public int start { get; set; }
    [ProtoMember(5)] public List<ZhengbaEnter.RankInfo> C { get; set; } = [];
    [ProtoMember(6)] public List<ZhengbaEnter.MatchInfo> matchlist { get; set; } = [];
    /// <summary>
    /// An overall winner as a role id. Each match has a member of the same name for its own result,
    /// so qualify which one is meant.
    /// </summary>
    [ProtoMember(7), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(8)] public int winNum { get; set; }

    [ProtoContract]
    public partial class MatchInfo : Record
    {
        /// <summary>
        /// Names the two sides by role id only. The names have to come from the RankInfo lists in
        /// the same message, and an id without an entry there should be tolerated.
        /// </summary>
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string roleid2 { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
        /// <summary>
        /// Unset while no fight has taken place. Check it before offering a replay.
        /// </summary>
        [ProtoMember(5), DefaultValue("")] public string fightId { get; set; } = "";
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(7)] public int power { get; set; }
        [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class ZhengbaLeave : Record;

[ProtoContract]
public partial class ZhengbaDare : Record
{
    /// <summary>
    /// Items and two balances, without any result. The outcome shows up through ZhengbaUIUpdate,
    /// which refreshes the whole view.
    /// </summary>
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class ZhengbaUIUpdate : Record
{
    /// <summary>
    /// Refresh counterpart of ZhengbaEnter. As each object is decoded anew, its lists are complete
    /// and should replace the old ones.
    /// </summary>
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public List<ZhengbaUIUpdate.RankInfo> A { get; set; } = [];
    [ProtoMember(3)] public List<ZhengbaUIUpdate.RankInfo> B { get; set; } = [];
    [ProtoMember(4)] public int start { get; set; }
    [ProtoMember(5)] public List<ZhengbaUIUpdate.RankInfo> C { get; set; } = [];
    [ProtoMember(6)] public List<ZhengbaUIUpdate.MatchInfo> matchlist { get; set; } = [];
    [ProtoMember(7), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(8)] public int winNum { get; set; }

    [ProtoContract]
    public partial class MatchInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string roleid2 { get; set; } = "";
        /// <summary>
        /// A string like winRoleid in the enclosing message. To tell who won, compare it with the
        /// two ids of this match.
        /// </summary>
        [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string fightId { get; set; } = "";
    }

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(7)] public int power { get; set; }
        [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class PurchaseLeshu : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHigame : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseSamsung : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ZhengbaGroupWatch : Record
{
    [ProtoMember(1)] public List<ZhengbaGroupWatch.MsgInfo> msglist { get; set; } = [];

    [ProtoContract]
    public partial class MsgInfo : Record
    {
        [ProtoMember(1), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(4)] public int titleId { get; set; }
        [ProtoMember(5)] public long ts { get; set; }
        /// <summary>
        /// An int result per line, with the named player as the other side. The unset value is 0,
        /// so a 0 is not proof that a result was sent.
        /// </summary>
        [ProtoMember(6)] public int win { get; set; }
        [ProtoMember(7), DefaultValue("")] public string fightId { get; set; } = "";
    }
}

[ProtoContract]
public partial class ZhengbaChampion : Record
{
    [ProtoMember(1)] public List<ZhengbaChampion.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        /// <summary>
        /// A count in the row besides rank. ZhengbaUIUpdate has winNum for the message as a whole,
        /// which is a different member.
        /// </summary>
        [ProtoMember(6)] public int num { get; set; }
        [ProtoMember(7), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class PurchaseWeilaihudong : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class AbandonGoods : Record
{
    /// <summary>
    /// SellInfo again, so each element gives the ship and its remaining cargo. A null cargo is
    /// possible after goods have been dropped.
    /// </summary>
    [ProtoMember(1)] public List<SellInfo> updateShip { get; set; } = [];
}

[ProtoContract]
public partial class NewbieActUpdate : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class NewbieActUI : Record
{
    /// <summary>
    /// The nested class has the same eleven members as TimedActInfo in TimedActUI. If one changes,
    /// compare the other, since neither inherits from the other.
    /// </summary>
    [ProtoMember(1)] public List<NewbieActUI.TimedActInfo> actlist { get; set; } = [];

    [ProtoContract]
    public partial class TimedActInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(3)] public int type { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string starttime { get; set; } = "";
        [ProtoMember(6), DefaultValue("")] public string endtime { get; set; } = "";
        [ProtoMember(7)] public int order { get; set; }
        [ProtoMember(8), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(9)] public int value { get; set; }
        [ProtoMember(10)] public int status { get; set; }
        [ProtoMember(11)] public bool hint { get; set; }
    }
}

[ProtoContract]
public partial class NewbieLoginWatch : Record
{
    /// <summary>
    /// Like TimedLoginWatch, with the list at 1 and the activity id at 2. The rows end at 12, so
    /// there is no horn reward to show.
    /// </summary>
    [ProtoMember(1)] public List<NewbieLoginWatch.AwardInfo> awardlist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(6)] public int honor { get; set; }
        [ProtoMember(7)] public int sellNum { get; set; }
        [ProtoMember(8)] public int fbNum { get; set; }
        [ProtoMember(9)] public int shell { get; set; }
        [ProtoMember(10)] public int pearl { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
    }
}

[ProtoContract]
public partial class NewbieLoginAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public int honor { get; set; }
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8)] public int snum { get; set; }
    [ProtoMember(9)] public int snumTongbao { get; set; }
    [ProtoMember(10)] public int fbnum { get; set; }
    [ProtoMember(11)] public int fbnumTongbao { get; set; }
    [ProtoMember(12)] public long shell { get; set; }
    [ProtoMember(13)] public long pearl { get; set; }
    [ProtoMember(14)] public long starfish { get; set; }
    [ProtoMember(15)] public long glory { get; set; }
    /// <summary>
    /// The activity, whereas id at 1 is the collected entry. TimedLoginAward has the same
    /// arrangement and then adds horn at 17.
    /// </summary>
    [ProtoMember(16)] public int actId { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<NewbieTongbaoWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int feiqian { get; set; }
        [ProtoMember(6)] public int pearl { get; set; }
        [ProtoMember(7)] public int shell { get; set; }
        [ProtoMember(8)] public int honor { get; set; }
        [ProtoMember(9)] public int num { get; set; }
        /// <summary>
        /// The counterpart to num in the same row. Show both as sent, because no setter limits one
        /// by the other.
        /// </summary>
        [ProtoMember(10)] public int total { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
    }
}

[ProtoContract]
public partial class NewbieTongbaoAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The entry inside awardlist, as in TimedTongbaoAward. Using id here would select the activity
    /// instead.
    /// </summary>
    [ProtoMember(3)] public int id2 { get; set; }
    [ProtoMember(4)] public int status { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public long money { get; set; }
    [ProtoMember(7)] public long feiqian { get; set; }
    [ProtoMember(8)] public long pearl { get; set; }
    [ProtoMember(9)] public long shell { get; set; }
    [ProtoMember(10)] public int honor { get; set; }
    [ProtoMember(11)] public int roleLevel { get; set; }
    [ProtoMember(12)] public long starfish { get; set; }
    [ProtoMember(13)] public long glory { get; set; }
}

[ProtoContract]
public partial class NewbieRankWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<NewbieRankWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Record
    {
        [ProtoMember(1)] public int rank { get; set; }
        /// <summary>
        /// Items as pairs and the amounts as ints below. The row has the same fifteen numbers as
        /// TimedRankWatch.RankInfo.
        /// </summary>
        [ProtoMember(2)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(3)] public int money { get; set; }
        [ProtoMember(4)] public int feiqian { get; set; }
        [ProtoMember(5)] public int pearl { get; set; }
        [ProtoMember(6)] public int shell { get; set; }
        [ProtoMember(7)] public int honor { get; set; }
        [ProtoMember(8), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(9), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(10)] public int id { get; set; }
        [ProtoMember(11)] public int quality { get; set; }
        [ProtoMember(12)] public int capacity { get; set; }
        [ProtoMember(13)] public int starfish { get; set; }
        [ProtoMember(14)] public int titleId { get; set; }
        [ProtoMember(15)] public int glory { get; set; }
    }
}

[ProtoContract]
public partial class NewbieRebateWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The shared RebateInfo, so rows from this message and from TimedRebateWatch can be passed to
    /// the same code without conversion.
    /// </summary>
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
}

[ProtoContract]
public partial class NewbieRebateAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    /// <summary>
    /// The same eleven members as TimedRebateAward. The list comes after id and type, then the
    /// balances.
    /// </summary>
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
    [ProtoMember(4)] public long money { get; set; }
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
    [ProtoMember(9)] public int vipLevel { get; set; }
    [ProtoMember(10)] public int vtb { get; set; }
    [ProtoMember(11)] public long glory { get; set; }
}

[ProtoContract]
public partial class PurchaseAnzhi : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGionee : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class Act4BossUI : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    /// <summary>
    /// Elements are SiegeWatch objects, each with an id, a helper list and masterList2. The type is
    /// used here as data, not as the message it also is.
    /// </summary>
    [ProtoMember(4)] public List<SiegeWatch> piratelist { get; set; } = [];
    /// <summary>
    /// Pairs that can be collected. GetAct4AttackAward sends the list again after collecting, and
    /// ActUpdateYY sends it too.
    /// </summary>
    [ProtoMember(5)] public List<IdNum> attackAward { get; set; } = [];
    [ProtoMember(6)] public List<Fsa> attackText { get; set; } = [];
    /// <summary>
    /// A long, with damageStatus as the int state of the matching reward. GetAct4DamageAward
    /// returns the new status but not the damage.
    /// </summary>
    [ProtoMember(7)] public long damage { get; set; }
    [ProtoMember(8)] public int damageStatus { get; set; }
    [ProtoMember(9)] public List<Fsa> damageText { get; set; } = [];
    /// <summary>
    /// Each element has a whole ranking, so this list nests to the level of Act4BossDrawInfo. The
    /// same type is used singly in Act4BossSceneWatch.
    /// </summary>
    [ProtoMember(10)] public List<Act4BossDrawAni> drawlist { get; set; } = [];
    [ProtoMember(11)] public List<Fsa> drawText { get; set; } = [];
    [ProtoMember(12)] public int peopleStatus { get; set; }
}

[ProtoContract]
public partial class Act4BossSceneWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(4)] public Act4BossDrawAni? damageInfo { get; set; }
    /// <summary>
    /// A long here and in ActUpdateYY, although lefttime is an int in the other messages. An int
    /// variable needs an explicit cast to take it.
    /// </summary>
    [ProtoMember(5)] public long lefttime { get; set; }
}

[ProtoContract]
public partial class MiniMapUI : Record
{
    /// <summary>
    /// Null when no position was sent, which a flat x and y could not express. Act4BossPosUpdate
    /// uses the flat form because it is sent for a known position.
    /// </summary>
    [ProtoMember(1)] public Pos? act4Boss { get; set; }
}

[ProtoContract]
public partial class Act4BossPosUpdate : Record
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class GetAct4AttackAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// The list after collecting. An empty one is what the receiver sees when nothing is left, so
    /// copy it even if it has no elements.
    /// </summary>
    [ProtoMember(3)] public List<IdNum> attackAward { get; set; } = [];
}

[ProtoContract]
public partial class GetAct4DamageAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int damageStatus { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long pearl { get; set; }
    [ProtoMember(6)] public long starfish { get; set; }
    [ProtoMember(7)] public long glory { get; set; }
    [ProtoMember(8)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Act4BossDrawInfo : Record
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public int titleId { get; set; }
    /// <summary>
    /// A long per row, matching damageSum in the enclosing Act4BossDrawAni. A share is damage
    /// divided by damageSum, with a check for 0 first.
    /// </summary>
    [ProtoMember(6)] public long damage { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class Act4BossDrawAni : Record
{
    [ProtoMember(1)] public int fooId { get; set; }
    [ProtoMember(2)] public List<Act4BossDrawInfo> ranklist { get; set; } = [];
    [ProtoMember(3)] public long damageSum { get; set; }
    /// <summary>
    /// Selects the winner among the rows by role id. The rows carry roleid at 8 for that purpose;
    /// rank does not give the winner.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(5)] public int drawId { get; set; }
}

[ProtoContract]
public partial class PurchaseYidu : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class OrderAmazon : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseAmazon : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeAmazon : Record;

[ProtoContract]
public partial class ActUpdateYY : Record
{
    /// <summary>
    /// Both a message of its own and the element of PlayYuanyang.tipsAct. The id is the key for
    /// replacing an earlier entry.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long lefttime { get; set; }
    [ProtoMember(4)] public bool showAct4BossUI { get; set; }
    /// <summary>
    /// Has the same name and type as in Act4BossUI, so an open view can take it over directly.
    /// </summary>
    [ProtoMember(5)] public List<IdNum> attackAward { get; set; } = [];
    [ProtoMember(6)] public long damage { get; set; }
}

[ProtoContract]
public partial class PurchaseHisense : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseCoolpad : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ExploreWatch : Record
{
    /// <summary>
    /// Current id and next id are sent separately, so the next one should not be calculated as
    /// exploreId + 1. An unset nextId reads as 0.
    /// </summary>
    [ProtoMember(1)] public int exploreId { get; set; }
    [ProtoMember(2)] public int nextId { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int shipresid { get; set; }
    [ProtoMember(5)] public int power { get; set; }
}

[ProtoContract]
public partial class ExploreDare : Record
{
    /// <summary>
    /// Confirms which step was started and gives the balance afterwards. ExploreDareEnd reports the
    /// resulting exploreId.
    /// </summary>
    [ProtoMember(1)] public int nextId { get; set; }
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class ExploreDareEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int exploreId { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
}

[ProtoContract]
public partial class GetDayHorn : Record
{
    [ProtoMember(1)] public long horn { get; set; }
    [ProtoMember(2)] public int dayHornStatus { get; set; }
    /// <summary>
    /// What remains for the day or stock as an int, apart from the long balance in horn.
    /// PlayYuanyang has it at 23.
    /// </summary>
    [ProtoMember(3)] public int leftHorn { get; set; }
}

[ProtoContract]
public partial class PurchaseBilibili : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class IndiaSiegeEnter : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    /// <summary>
    /// A nested class, different from the Pirate classes in SiegeUI and SiegeEnd: it has foo and a
    /// list of ships but no isKilled. It can be null.
    /// </summary>
    [ProtoMember(3)] public IndiaSiegeEnter.Pirate? pirate { get; set; }
    /// <summary>
    /// Whole ship records for the ships in use, while the garrison lists below are id and number
    /// pairs. Equipping changes one of these ships, and the reply then sends it as updateTempShip.
    /// </summary>
    [ProtoMember(4)] public List<ShipDetail> fireShiplist { get; set; } = [];
    [ProtoMember(5)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(6)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(7)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Pirate : Record
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
        [ProtoMember(3)] public int id { get; set; }
        [ProtoMember(4)] public int power { get; set; }
        /// <summary>
        /// A packed list, although members called shipresid are single ints in EventInfo or
        /// SiegeUI.Pirate. An unset value is thus an empty list and not 0.
        /// </summary>
        [ProtoMember(5, IsPacked = true)] public List<int> shipresid { get; set; } = [];
        [ProtoMember(6)] public int cost { get; set; }
    }
}

[ProtoContract]
public partial class IndiaSiegeLeave : Record
{
    /// <summary>
    /// Has the common zone, id and speed prefix and nothing else, so it can be applied like
    /// LeavePort.
    /// </summary>
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public UserBrief? brief { get; set; }
}

[ProtoContract]
public partial class IndiaEquip : Record
{
    /// <summary>
    /// The changed ship as a whole record, named updateTempShip to keep it apart from updateShip in
    /// Equip. It belongs to fireShiplist and must not overwrite the player's own ship.
    /// </summary>
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaUnequip : Record
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaEquipAll : Record
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaUnequipAll : Record
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaReselect : Record;

[ProtoContract]
public partial class IndiaReplaceShip : Record
{
    /// <summary>
    /// Sends the whole selection again. Replace the former list, since ids that are missing have
    /// been taken out.
    /// </summary>
    [ProtoMember(1)] public List<ShipDetail> fireShiplist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaSiege : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    /// <summary>
    /// A separate int bonus, also found in RobYY and IndiaXunbaoAct. Balance and bonus come at the
    /// start, and the result follows in IndiaSiegeEnd.
    /// </summary>
    [ProtoMember(3)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public bool isOpened { get; set; }
    /// <summary>
    /// The cities whose state changed, also when isOpened is false. Merge them by cityid.
    /// </summary>
    [ProtoMember(4)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class IndiaCompeteUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
    /// <summary>
    /// A nested Governor with ten members, in place of the UserBrief or Competitor that other
    /// messages use for this name.
    /// </summary>
    [ProtoMember(3)] public IndiaCompeteUI.Governor? governor { get; set; }
    [ProtoMember(4)] public float armPercent { get; set; }
    [ProtoMember(5)] public List<ShipDetail> fireShiplist { get; set; } = [];
    /// <summary>
    /// The garrison lists are 6 to 8 here, 5 to 7 in IndiaSiegeEnter and 4 to 6 in
    /// IndiaCompeteWithdraw. Their order of ship, captain and equipment is the same in the three.
    /// </summary>
    [ProtoMember(6)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(7)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(8)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Governor : Record
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
        /// <summary>
        /// Either the role strings or foo with fooId can describe the holder of the city. Both
        /// groups exist side by side, and the unused one stays unset.
        /// </summary>
        [ProtoMember(3), DefaultValue("")] public string roleid { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(6), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(7)] public int titleId { get; set; }
        [ProtoMember(8)] public int power { get; set; }
        [ProtoMember(9, IsPacked = true)] public List<int> shipresid { get; set; } = [];
        [ProtoMember(10)] public int cost { get; set; }
    }
}

[ProtoContract]
public partial class IndiaCompeteDare : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    /// <summary>
    /// Restarts the countdown shown by IndiaCompeteUI, where lefttime is at 2.
    /// </summary>
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteDareEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class IndiaCompeteWithdraw : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
    /// <summary>
    /// A smaller Governor class than in IndiaCompeteUI: power, shipresid and cost are 3 to 5 here
    /// and 8 to 10 there, and the role strings are missing. Keep the known names when merging.
    /// </summary>
    [ProtoMember(3)] public IndiaCompeteWithdraw.Governor? governor { get; set; }
    [ProtoMember(4)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(5)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(6)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Governor : Record
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
        [ProtoMember(3)] public int power { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> shipresid { get; set; } = [];
        [ProtoMember(5)] public int cost { get; set; }
    }
}

[ProtoContract]
public partial class GetCityTreasure : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Updates the countdown from GovernorUI at 23. The items that were collected arrive in
    /// updateItem, and cityTreasure itself is not sent.
    /// </summary>
    [ProtoMember(3)] public int cityTreasureLefttime { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoQuery : Record
{
    /// <summary>
    /// isContinue and isEnd are two independent flags and both default to false, so all four
    /// combinations can occur on the wire.
    /// </summary>
    [ProtoMember(1)] public bool isContinue { get; set; }
    [ProtoMember(2)] public bool isEnd { get; set; }
    [ProtoMember(3)] public int treasureNum { get; set; }
    [ProtoMember(4)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(5)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoEnter : Record
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public bool isContinue { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
    /// <summary>
    /// A third Booty list beside treasure and rawTreasure, for what was gathered in this run.
    /// IndiaXunbaoAct changes it through updateTreasure.
    /// </summary>
    [ProtoMember(4)] public List<Booty> xunTreasure { get; set; } = [];
    [ProtoMember(5)] public int key { get; set; }
    [ProtoMember(6)] public int levelMax { get; set; }
    /// <summary>
    /// Two packed lists of ints, safeExit and bigChest, next to level and levelMax. Entries can be
    /// compared with level, but the contract does not limit them to levelMax.
    /// </summary>
    [ProtoMember(7, IsPacked = true)] public List<int> safeExit { get; set; } = [];
    [ProtoMember(8, IsPacked = true)] public List<int> bigChest { get; set; } = [];
    [ProtoMember(9)] public int level { get; set; }
    [ProtoMember(10)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
    /// <summary>
    /// The int bonus for key and sent separately from it. The class does not add the two.
    /// </summary>
    [ProtoMember(11)] public int badgeKey { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoEvent : Record
{
    /// <summary>
    /// The key by which an updated event is found in eventlist. type below selects which of the
    /// remaining members are relevant.
    /// </summary>
    [ProtoMember(1)] public int eventid { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int foo { get; set; }
    [ProtoMember(4)] public int fooId { get; set; }
    [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(8)] public int titleId { get; set; }
    [ProtoMember(9)] public int power { get; set; }
    /// <summary>
    /// currency and price are a pair, with itemsn as what they apply to. For events that do not
    /// sell anything the three read as 0.
    /// </summary>
    [ProtoMember(10)] public int currency { get; set; }
    [ProtoMember(11)] public int price { get; set; }
    [ProtoMember(12)] public int itemsn { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoAct : Record
{
    /// <summary>
    /// The at sign is needed because event is a C# keyword; the property's real name is event,
    /// which is also what reflection returns. The wire is unaffected, since only number 1 is used
    /// there.
    /// </summary>
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5)] public long pearl { get; set; }
    [ProtoMember(6)] public List<IdNum> awardlist { get; set; } = [];
    [ProtoMember(7)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(8)] public int key { get; set; }
    /// <summary>
    /// isEnd and isNext mark two ways in which a step can finish. zone, id and speed serve the
    /// first and level with eventlist the second, so check the flags before using those members.
    /// </summary>
    [ProtoMember(9)] public bool isEnd { get; set; }
    [ProtoMember(10)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Null unless the place changes, so a null must not clear the present zone. The trio is at 11
    /// to 13 here, not at 1 to 3 as in Arrive.
    /// </summary>
    [ProtoMember(11)] public Zone? zone { get; set; }
    [ProtoMember(12)] public int id { get; set; }
    [ProtoMember(13)] public int speed { get; set; }
    [ProtoMember(14)] public bool isNext { get; set; }
    [ProtoMember(15)] public int level { get; set; }
    /// <summary>
    /// A new list for a new level. It is also empty when the level stays the same, so do not clear
    /// the known events unless isNext is set.
    /// </summary>
    [ProtoMember(16)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
    [ProtoMember(17)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoEnd : Record
{
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    /// <summary>
    /// The result comes second here, after the event, while in the other End messages win is number
    /// 1.
    /// </summary>
    [ProtoMember(2)] public int win { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(5)] public int key { get; set; }
    [ProtoMember(6)] public bool isEnd { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// zone, id and speed at 8 to 10, three lower than in IndiaXunbaoAct, because the balances and
    /// the awards are reduced here.
    /// </summary>
    [ProtoMember(8)] public Zone? zone { get; set; }
    [ProtoMember(9)] public int id { get; set; }
    [ProtoMember(10)] public int speed { get; set; }
    [ProtoMember(11)] public bool isNext { get; set; }
    [ProtoMember(12)] public int level { get; set; }
    [ProtoMember(13)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoAbandon : Record
{
    /// <summary>
    /// Lists Booty entries that have changed by giving something up. As an update it may leave out
    /// entries that stay the same.
    /// </summary>
    [ProtoMember(1)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoWithdraw : Record
{
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    [ProtoMember(2)] public bool isEnd { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public Zone? zone { get; set; }
    [ProtoMember(5)] public int id { get; set; }
    [ProtoMember(6)] public int speed { get; set; }
    /// <summary>
    /// The count and the two lists have the same names as in IndiaXunbaoQuery, where they are 3 to
    /// 5. They give the treasure of the player after the return.
    /// </summary>
    [ProtoMember(7)] public int treasureNum { get; set; }
    [ProtoMember(8)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(9)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaUpCapacityCombo : Record
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
}

[ProtoContract]
public partial class FormulaCrack : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// Pairs of id and number, replacing crackFormula from PlayGame at 99. The packed openFormula
    /// list is not part of this reply.
    /// </summary>
    [ProtoMember(2)] public List<IdNum> crackFormula { get; set; } = [];
}

[ProtoContract]
public partial class IndiaChallengeRoleInfo : Record
{
    /// <summary>
    /// A rival row used in three messages, with updateRoleInfo in IndiaChallengeDareEnd as the
    /// single form. roleid is the key for replacing a row; rank may change.
    /// </summary>
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public int titleId { get; set; }
    [ProtoMember(6)] public int power { get; set; }
    [ProtoMember(7)] public int shipmax { get; set; }
    [ProtoMember(8)] public int score { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    /// <summary>
    /// An int result for this rival. The win in IndiaChallengeDareEnd refers to the fight just
    /// finished, so update both.
    /// </summary>
    [ProtoMember(10)] public int win { get; set; }
    [ProtoMember(11), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class IndiaChallengeUI : Record
{
    [ProtoMember(1)] public int peopleStatus { get; set; }
    /// <summary>
    /// A plain int, whereas TiantiWatch has a list under this name. peopleStatus before it is the
    /// state that goes with it.
    /// </summary>
    [ProtoMember(2)] public int people { get; set; }
    [ProtoMember(3)] public List<IndiaChallengeRoleInfo> rolelist { get; set; } = [];
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int freeChallengenum { get; set; }
    [ProtoMember(6)] public int challengeTongbao { get; set; }
    /// <summary>
    /// Pairs of stage id and number. IndiaChallengeDareEnd sends the whole list again, while
    /// IndiaChallengeAward sends a single changed pair.
    /// </summary>
    [ProtoMember(7)] public List<IdNum> stagelist { get; set; } = [];
    /// <summary>
    /// The price of drawing new rivals, apart from challengeTongbao, which is the price of a fight.
    /// IndiaChallengeChange returns the new value of this one.
    /// </summary>
    [ProtoMember(8)] public int changeTongbao { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeWatch : Record
{
    /// <summary>
    /// Repeated in the reply so that a brief can be matched to the rival that was asked for. brief
    /// can be null.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public UserBrief? brief { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeDare : Record
{
    [ProtoMember(1)] public int freeChallengenum { get; set; }
    [ProtoMember(2)] public int challengeTongbao { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeDareEnd : Record
{
    [ProtoMember(1)] public int win { get; set; }
    /// <summary>
    /// One nullable row to be replaced by roleid in rolelist. The list itself is not sent again.
    /// </summary>
    [ProtoMember(2)] public IndiaChallengeRoleInfo? updateRoleInfo { get; set; }
    [ProtoMember(3)] public int score { get; set; }
    [ProtoMember(4)] public List<IdNum> stagelist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaChallengeAward : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// A single nullable IdNum that replaces the entry with the same id in stagelist, so the other
    /// stages need no resend.
    /// </summary>
    [ProtoMember(2)] public IdNum? updateStage { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeChange : Record
{
    [ProtoMember(1)] public int changeTongbao { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    /// <summary>
    /// A new set of rivals after a paid change. Replace the former list, since rows of the earlier
    /// rivals are no longer valid.
    /// </summary>
    [ProtoMember(4)] public List<IndiaChallengeRoleInfo> rolelist { get; set; } = [];
}

[ProtoContract]
public partial class SkinUI : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long cTime { get; set; }
    [ProtoMember(4)] public long profit { get; set; }
    [ProtoMember(5)] public int power { get; set; }
    /// <summary>
    /// Uses the RankMax nested in this class. RankList has one with equal members, but a value from
    /// there has to be copied member by member.
    /// </summary>
    [ProtoMember(6)] public SkinUI.RankMax? shipmax { get; set; }
    [ProtoMember(7)] public SkinUI.RankMax? captainmax { get; set; }
    [ProtoMember(8), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(9)] public int skinid { get; set; }
    /// <summary>
    /// All open skins, with skinid as the one in use. Nothing in the class ensures that skinid is
    /// part of the list.
    /// </summary>
    [ProtoMember(10, IsPacked = true)] public List<int> openSkin { get; set; } = [];

    [ProtoContract]
    public partial class RankMax : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int quality { get; set; }
        [ProtoMember(3)] public int capacity { get; set; }
    }
}

[ProtoContract]
public partial class SkinUnlock : Record
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    /// <summary>
    /// The complete list after unlocking, at number 2. PlayGame has it at 101 and SkinUI at 10.
    /// </summary>
    [ProtoMember(2, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class SkinChange : Record
{
    /// <summary>
    /// resid and skinid change together, and a captain update can follow. Apply both values from
    /// the same message so the picture and the number match.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(2)] public int skinid { get; set; }
    [ProtoMember(3)] public CaptainInfo? updateCaptain { get; set; }
}

[ProtoContract]
public partial class BenefitInfo : Record
{
    /// <summary>
    /// Extra content of a product, referenced from the two ProductInfo classes. The amounts are
    /// ints and describe the offer, so the new balances have to come from the confirmation
    /// messages.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> item { get; set; } = [];
    [ProtoMember(2)] public int vipExp { get; set; }
    [ProtoMember(3)] public int feiqian { get; set; }
    [ProtoMember(4)] public int pearl { get; set; }
    [ProtoMember(5)] public int starfish { get; set; }
    [ProtoMember(6), DefaultValue("")] public string intro { get; set; } = "";
}
