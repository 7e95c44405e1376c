// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;

namespace messages.down;

[ProtoContract]
public partial class Reg : Extensible;

[ProtoContract]
public partial class HeartBeat : Extensible;

[ProtoContract]
public partial class PlayGame : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int sex { get; set; }
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int honor { get; set; }
    [ProtoMember(8)] public int roleLevel { get; set; }
    [ProtoMember(9)] public long money { get; set; }
    [ProtoMember(10)] public long feiqian { get; set; }
    [ProtoMember(11)] public long tongbao { get; set; }
    [ProtoMember(12)] public Zone? zone { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
    [ProtoMember(15)] public bool gamemaster { get; set; }
    [ProtoMember(16)] public bool isCombo { get; set; }
    [ProtoMember(17)] public int snum { get; set; }
    [ProtoMember(18)] public int snumTongbao { get; set; }
    [ProtoMember(19)] public int freeAddsnum { get; set; }
    [ProtoMember(20)] public int stockNum { get; set; }
    [ProtoMember(21)] public int treasureNum { get; set; }
    [ProtoMember(22)] public List<CaptainInfo> captainlist { get; set; } = [];
    [ProtoMember(23)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(24, IsPacked = true)] public List<int> masterList { get; set; } = [];
    [ProtoMember(25)] public int arrivenowTongbao { get; set; }
    [ProtoMember(26)] public int freeArrivenum { get; set; }
    [ProtoMember(27, IsPacked = true)] public List<int> openGoods { get; set; } = [];
    [ProtoMember(28)] public List<UpdateItem> itemlist { get; set; } = [];
    [ProtoMember(29)] public int isWendrake { get; set; }
    [ProtoMember(30)] public int pubnum { get; set; }
    [ProtoMember(31)] public int pubnumMax { get; set; }
    [ProtoMember(32)] public int pubnumTongbao { get; set; }
    [ProtoMember(33)] public int freeAddpubnum { get; set; }
    [ProtoMember(34)] public int captainMax { get; set; }
    [ProtoMember(35, IsPacked = true)] public List<int> pubid { get; set; } = [];
    [ProtoMember(36)] public int sysUnread { get; set; }
    [ProtoMember(37)] public int roleUnread { get; set; }
    [ProtoMember(38)] public int accessory { get; set; }
    [ProtoMember(39)] public int fbnum { get; set; }
    [ProtoMember(40)] public int fbnumTongbao { get; set; }
    [ProtoMember(41)] public int freeAddfbnum { get; set; }
    [ProtoMember(42)] public TaskInfo? mainTask { get; set; }
    [ProtoMember(43)] public List<TaskInfo> dailyTask { get; set; } = [];
    [ProtoMember(44)] public List<TaskInfo> rewardTask { get; set; } = [];
    [ProtoMember(45)] public List<TaskInfo> achievement { get; set; } = [];
    [ProtoMember(46, IsPacked = true)] public List<int> data1 { get; set; } = [];
    [ProtoMember(47, IsPacked = true)] public List<int> data2 { get; set; } = [];
    [ProtoMember(48, IsPacked = true)] public List<int> data3 { get; set; } = [];
    [ProtoMember(49, IsPacked = true)] public List<int> data4 { get; set; } = [];
    [ProtoMember(50, IsPacked = true)] public List<int> data5 { get; set; } = [];
    [ProtoMember(51)] public int cmpfbNum { get; set; }
    [ProtoMember(52)] public int cmpfbTongbao { get; set; }
    [ProtoMember(53)] public long serverTimestamp { get; set; }
    [ProtoMember(54, IsPacked = true)] public List<int> openCities { get; set; } = [];
    [ProtoMember(55)] public int firstRecharge { get; set; }
    [ProtoMember(56)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(57)] public List<Booty> rawTreasure { get; set; } = [];
    [ProtoMember(58)] public List<ActInfo> actlist { get; set; } = [];
    [ProtoMember(59)] public bool isRewardChanged { get; set; }
    [ProtoMember(60)] public int dareAwardStatus { get; set; }
    [ProtoMember(61)] public long shell { get; set; }
    [ProtoMember(62)] public int timedLoginStatus { get; set; }
    [ProtoMember(63)] public List<IdNum> signlist { get; set; } = [];
    [ProtoMember(64)] public int signLeftday { get; set; }
    [ProtoMember(65)] public bool hintRandShop { get; set; }
    [ProtoMember(66)] public long pearl { get; set; }
    [ProtoMember(67)] public bool hintPearlShop { get; set; }
    [ProtoMember(68, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    [ProtoMember(69)] public TimeTaskInfo? timeTask { get; set; }
    [ProtoMember(70)] public int fuliVip { get; set; }
    [ProtoMember(71)] public TaskInfo? fuliLevelTask { get; set; }
    [ProtoMember(72)] public bool fuliPurchaseCard { get; set; }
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
    [ProtoMember(84)] public int arrivenowCardnum { get; set; }
    [ProtoMember(85)] public int cmpfbCardnum { get; set; }
    [ProtoMember(86), DefaultValue("")] public string shortid { get; set; } = "";
    [ProtoMember(87)] public IapGiftInfo? fuliIapGift { get; set; }
    [ProtoMember(88)] public IapGiftInfo? fuliIapNewbie { get; set; }
    [ProtoMember(89), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(90)] public int serverTimezone { get; set; }
    [ProtoMember(91)] public long glory { get; set; }
    [ProtoMember(92)] public bool showNewbieAct { get; set; }
    [ProtoMember(93)] public int newbieLoginStatus { get; set; }
    [ProtoMember(94), DefaultValue("")] public string indiaHost { get; set; } = "";
    [ProtoMember(95)] public int indiaPort { get; set; }
    [ProtoMember(96)] public bool indiaIsOpen { get; set; }
    [ProtoMember(97)] public int exploreId { get; set; }
    [ProtoMember(98)] public long horn { get; set; }
    [ProtoMember(99)] public List<IdNum> crackFormula { get; set; } = [];
    [ProtoMember(100)] public int skinid { get; set; }
    [ProtoMember(101, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class Zone : Extensible
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public int sceneid { get; set; }
    [ProtoMember(4)] public int roadid { get; set; }
    [ProtoMember(5)] public int fubenid { get; set; }
    [ProtoMember(6, IsPacked = true)] public List<int> pos { get; set; } = [];
    [ProtoMember(7)] public int dir { get; set; }
}

[ProtoContract]
public partial class ExAddSnum : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int snum { get; set; }
    [ProtoMember(4)] public int snumTongbao { get; set; }
}

[ProtoContract]
public partial class CaptainInfo : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(5)] public int sex { get; set; }
    [ProtoMember(6)] public int quality { get; set; }
    [ProtoMember(7)] public int capacity { get; set; }
    [ProtoMember(8)] public int level { get; set; }
    [ProtoMember(9)] public int exp { get; set; }
    [ProtoMember(10)] public int expmax { get; set; }
    [ProtoMember(11, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
    [ProtoMember(12)] public int lifeAdd { get; set; }
    [ProtoMember(13)] public int attackAdd { get; set; }
    [ProtoMember(14)] public int defenseAdd { get; set; }
    [ProtoMember(15)] public int aSpdAdd { get; set; }
    [ProtoMember(16)] public List<CaptainInfo.UpgradeDetail> upgradeDetail { get; set; } = [];
    [ProtoMember(17)] public int shipid { get; set; }
    [ProtoMember(18)] public int power { get; set; }
    [ProtoMember(19)] public bool upgradeLimited { get; set; }
    [ProtoMember(20)] public bool isUpgrade { get; set; }
    [ProtoMember(21)] public int addexp { get; set; }
    [ProtoMember(22)] public int upgradeFreenum { get; set; }
    [ProtoMember(23)] public int exciteNum { get; set; }
    [ProtoMember(24, IsPacked = true)] public List<int> kungfulist2 { get; set; } = [];

    [ProtoContract]
    public partial class UpgradeData : Extensible
    {
        [ProtoMember(1)] public int type { get; set; }
        [ProtoMember(2)] public int add { get; set; }
    }

    [ProtoContract]
    public partial class UpgradeDetail : Extensible
    {
        [ProtoMember(1)] public int level { get; set; }
        [ProtoMember(2)] public List<CaptainInfo.UpgradeData> detail { get; set; } = [];
    }
}

[ProtoContract]
public partial class EquipDetail : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> xiang { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> pao { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> jia { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> dan { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> cang { get; set; } = [];
    [ProtoMember(6, IsPacked = true)] public List<int> fan { get; set; } = [];
}

[ProtoContract]
public partial class Cargo : Extensible
{
    [ProtoMember(1)] public int goodsid { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ShipDetail : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public int exp { get; set; }
    [ProtoMember(5)] public int expmax { get; set; }
    [ProtoMember(6)] public int life { get; set; }
    [ProtoMember(7)] public int lifemax { get; set; }
    [ProtoMember(8, IsPacked = true)] public List<int> attack { get; set; } = [];
    [ProtoMember(9)] public int defense { get; set; }
    [ProtoMember(10)] public int aSpd { get; set; }
    [ProtoMember(11)] public int volume { get; set; }
    [ProtoMember(12)] public int speed { get; set; }
    [ProtoMember(13)] public int captain { get; set; }
    [ProtoMember(14)] public EquipDetail? equipDetail { get; set; }
    [ProtoMember(15)] public Cargo? cargo { get; set; }
    [ProtoMember(16)] public int power { get; set; }
    [ProtoMember(17)] public CaptainInfo? captainDetail { get; set; }
    [ProtoMember(18)] public List<UpdateItem> itemlist { get; set; } = [];
    [ProtoMember(19)] public int hit { get; set; }
    [ProtoMember(20)] public int dodge { get; set; }
    [ProtoMember(21, IsPacked = true)] public List<int> staff { get; set; } = [];
    [ProtoMember(22)] public List<CaptainInfo> staffDetail { get; set; } = [];
    [ProtoMember(23)] public int accu { get; set; }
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
    [ProtoMember(34)] public int power2 { get; set; }
}

[ProtoContract]
public partial class ExitGame : Extensible;

[ProtoContract]
public partial class SceneDone : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
    [ProtoMember(4)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(5)] public int hangTime { get; set; }
    [ProtoMember(6)] public int hangLefttime { get; set; }
    [ProtoMember(7)] public int hangExp { get; set; }
    [ProtoMember(8)] public List<EventInfo> events { get; set; } = [];
    [ProtoMember(9)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class Pos : Extensible
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class SceneLine : Extensible;

[ProtoContract]
public partial class SceneStop : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class SceneLineUp : Extensible
{
    [ProtoMember(1)] public List<SceneLineUp.LineInfo> linelist { get; set; } = [];

    [ProtoContract]
    public partial class LineInfo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public List<Pos> line { get; set; } = [];
    }
}

[ProtoContract]
public partial class EnterInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6)] public int x { get; set; }
    [ProtoMember(7)] public int y { get; set; }
    [ProtoMember(8)] public int dir { get; set; }
    [ProtoMember(9)] public int speed { get; set; }
    [ProtoMember(10)] public List<EnterInfo.TeamRes> teamres { get; set; } = [];
    [ProtoMember(11)] public int power { get; set; }
    [ProtoMember(12)] public int type { get; set; }
    [ProtoMember(13)] public int targettype { get; set; }
    [ProtoMember(14)] public int isWendrake { get; set; }
    [ProtoMember(15)] public int sos { get; set; }
    [ProtoMember(16)] public int foo { get; set; }
    [ProtoMember(17)] public int fooId { get; set; }
    [ProtoMember(18)] public int quality { get; set; }
    [ProtoMember(19)] public int titleId { get; set; }
    [ProtoMember(20), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(21)] public int sex { get; set; }
    [ProtoMember(22)] public int exploreId { get; set; }

    [ProtoContract]
    public partial class TeamRes : Extensible
    {
        [ProtoMember(1)] public int shipid { get; set; }
        [ProtoMember(2)] public int id { get; set; }
    }
}

[ProtoContract]
public partial class SceneAoi : Extensible
{
    [ProtoMember(1)] public List<EnterInfo> enter { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> leave { get; set; } = [];
}

[ProtoContract]
public partial class ArriveNotify : Extensible;

[ProtoContract]
public partial class Arrive : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class RoadEvent : Extensible
{
    [ProtoMember(1)] public EnterInfo? group { get; set; }
}

[ProtoContract]
public partial class ArrivePort : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(6)] public int tipsBuyGoods { get; set; }
}

[ProtoContract]
public partial class ArriveNow : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public int arrivenowTongbao { get; set; }
    [ProtoMember(5)] public int freeArrivenum { get; set; }
    [ProtoMember(6)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(7)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(8)] public int tipsBuyGoods { get; set; }
    [ProtoMember(9)] public int arrivenowCardnum { get; set; }
}

[ProtoContract]
public partial class LeavePort : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class ChatMessageLaba : Extensible
{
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
public partial class WhereTrade : Extensible
{
    [ProtoMember(1)] public int buyCityid { get; set; }
    [ProtoMember(2)] public int buyGoodsid { get; set; }
    [ProtoMember(3)] public int sellCityid { get; set; }
}

[ProtoContract]
public partial class EpData : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int profit { get; set; }
    [ProtoMember(3)] public int diff { get; set; }
    [ProtoMember(4)] public int sum { get; set; }
}

[ProtoContract]
public partial class BuyInfo : Extensible
{
    [ProtoMember(1)] public int goodsid { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public bool isOpen { get; set; }
    [ProtoMember(5)] public List<EpData> datalist { get; set; } = [];
    [ProtoMember(6)] public int currency { get; set; }
    [ProtoMember(7)] public bool isHighgoods { get; set; }
    [ProtoMember(8)] public int hightype { get; set; }
    [ProtoMember(9), DefaultValue("")] public string opentime { get; set; } = "";
    [ProtoMember(10), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(11)] public int lefttime { get; set; }
    [ProtoMember(12)] public UserBrief? governor { get; set; }
}

[ProtoContract]
public partial class SellInfo : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public Cargo? cargo { get; set; }
    [ProtoMember(3)] public int error { get; set; }
    [ProtoMember(4)] public int profit { get; set; }
    [ProtoMember(5)] public int sale { get; set; }
}

[ProtoContract]
public partial class ExEnter : Extensible
{
    [ProtoMember(1)] public int snum { get; set; }
    [ProtoMember(2)] public int snumTongbao { get; set; }
    [ProtoMember(3)] public List<SellInfo> shipList { get; set; } = [];
    [ProtoMember(4)] public List<BuyInfo> buyList { get; set; } = [];
    [ProtoMember(5)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class ExBuy : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(5)] public List<BuyInfo> updateBuy { get; set; } = [];
    [ProtoMember(6)] public int saving { get; set; }
}

[ProtoContract]
public partial class ExSell : Extensible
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
    [ProtoMember(13)] public int badgeProfit { get; set; }
    [ProtoMember(14)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(15)] public List<IdNum> kungfuItem { get; set; } = [];
    [ProtoMember(16)] public int kungfuMoney { get; set; }
    [ProtoMember(17)] public long pearl { get; set; }
    [ProtoMember(18)] public int kungfuPearl { get; set; }
    [ProtoMember(19)] public int kungfuHonor { get; set; }
}

[ProtoContract]
public partial class ExUnlock : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4, IsPacked = true)] public List<int> openGoods { get; set; } = [];
    [ProtoMember(5)] public List<BuyInfo> updateBuy { get; set; } = [];
}

[ProtoContract]
public partial class EgEnter : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<EpData> datalist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }
    [ProtoMember(4)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class EgUpdate : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<EpData> datalist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class EpCity : Extensible
{
    [ProtoMember(1)] public List<BuyInfo> buyList { get; set; } = [];
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class IdNum : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Fsa : Extensible
{
    [ProtoMember(1)] public int type { get; set; }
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
    [ProtoMember(14)] public UserBrief? player2 { get; set; }
    [ProtoMember(15)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(16)] public long time { get; set; }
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
    [ProtoMember(28)] public List<UserBrief> ranklist { get; set; } = [];
    [ProtoMember(29)] public int skinid { get; set; }
}

[ProtoContract]
public partial class Strength : Extensible
{
    [ProtoMember(1)] public int slevel { get; set; }
    [ProtoMember(2)] public int sprice { get; set; }
    [ProtoMember(3)] public int sadd { get; set; }
    [ProtoMember(4)] public int snum { get; set; }
}

[ProtoContract]
public partial class UpdateItem : Extensible
{
    [ProtoMember(1)] public int stockId { get; set; }
    [ProtoMember(2)] public int itemsn { get; set; }
    [ProtoMember(3)] public int count { get; set; }
    [ProtoMember(4)] public Strength? strength { get; set; }
    [ProtoMember(5)] public long saveCurrent { get; set; }
    [ProtoMember(6)] public int shipid { get; set; }
}

[ProtoContract]
public partial class Gm : Extensible;

[ProtoContract]
public partial class Recycle : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class StockUnlock : Extensible
{
    [ProtoMember(1)] public int stockNum { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class Booty : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int itemsn { get; set; }
    [ProtoMember(3)] public int count { get; set; }
    [ProtoMember(4)] public int goodsid { get; set; }
    [ProtoMember(5)] public int volume { get; set; }
}

[ProtoContract]
public partial class SceneWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(9)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int lifemax { get; set; }
    [ProtoMember(12)] public int attack { get; set; }
    [ProtoMember(13)] public int defense { get; set; }
    [ProtoMember(14)] public int aSpd { get; set; }
    [ProtoMember(15)] public int isWendrake { get; set; }
    [ProtoMember(16)] public int type { get; set; }
    [ProtoMember(17)] public int sos { get; set; }
    [ProtoMember(18)] public int foo { get; set; }
    [ProtoMember(19)] public int fooId { get; set; }
    [ProtoMember(20)] public bool canRob { get; set; }
    [ProtoMember(21)] public int treasureNum { get; set; }
    [ProtoMember(22)] public int titleId { get; set; }
    [ProtoMember(23)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(24, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(25), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(26)] public int exploreId { get; set; }
    [ProtoMember(27)] public int robHorn { get; set; }
}

[ProtoContract]
public partial class ReplaceShip : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class Compose : Extensible
{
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
    [ProtoMember(11)] public List<ShipDetail> updateShiplist { get; set; } = [];
}

[ProtoContract]
public partial class UpgradeTree : Extensible
{
    [ProtoMember(1)] public List<UpgradeTree.Owner> ownerlist { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> historylist { get; set; } = [];
    [ProtoMember(3)] public List<UpgradeTree.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(4)] public UpgradeTree.Wendrake? wendrake { get; set; }
    [ProtoMember(5)] public bool isBirth { get; set; }
    [ProtoMember(6)] public bool isCombo { get; set; }
    [ProtoMember(7)] public int rank { get; set; }
    [ProtoMember(8)] public int lastGrade { get; set; }
    [ProtoMember(9)] public List<UpgradeTree.RankInfo> leaderlist { get; set; } = [];

    [ProtoContract]
    public partial class Owner : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4)] public int id { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3)] public int progress { get; set; }
        [ProtoMember(4)] public int id { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class Wendrake : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(4)] public List<UpgradeTree.ShipInfo> masterList { get; set; } = [];
        [ProtoMember(5)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class ShipInfo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int power { get; set; }
        [ProtoMember(3)] public int level { get; set; }
    }
}

[ProtoContract]
public partial class HangStart : Extensible
{
    [ProtoMember(1)] public int hangTime { get; set; }
    [ProtoMember(2)] public int hangLefttime { get; set; }
    [ProtoMember(3)] public int hangExp { get; set; }
}

[ProtoContract]
public partial class HangStop : Extensible
{
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(4)] public int addexp { get; set; }
}

[ProtoContract]
public partial class HangFast : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(4)] public int addexp { get; set; }
}

[ProtoContract]
public partial class UpdateShip : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int level { get; set; }
    [ProtoMember(3)] public int exp { get; set; }
    [ProtoMember(4)] public int expmax { get; set; }
    [ProtoMember(5)] public int life { get; set; }
    [ProtoMember(6)] public int lifemax { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> attack { get; set; } = [];
    [ProtoMember(8)] public int defense { get; set; }
    [ProtoMember(9)] public int aSpd { get; set; }
    [ProtoMember(10)] public int volume { get; set; }
    [ProtoMember(11)] public int speed { get; set; }
    [ProtoMember(12)] public bool upgradeLimited { get; set; }
    [ProtoMember(13)] public bool isUpgrade { get; set; }
    [ProtoMember(14)] public int addexp { get; set; }
    [ProtoMember(15)] public int hit { get; set; }
    [ProtoMember(16)] public int dodge { get; set; }
    [ProtoMember(17)] public int accu { get; set; }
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
public partial class Upgrade : Extensible
{
    [ProtoMember(1)] public UpdateShip? updateShip { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class UseShipExp : Extensible
{
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class ShopTab : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string intro { get; set; } = "";
}

[ProtoContract]
public partial class ShopGoods : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int tab { get; set; }
    [ProtoMember(3)] public float proportion { get; set; }
    [ProtoMember(4)] public int lefttime { get; set; }
    [ProtoMember(5)] public int itemsn { get; set; }
    [ProtoMember(6)] public int price { get; set; }
    [ProtoMember(7)] public int currency { get; set; }
    [ProtoMember(8)] public int max { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    [ProtoMember(10)] public int order { get; set; }
    [ProtoMember(11)] public int count { get; set; }
}

[ProtoContract]
public partial class ShopEnter : Extensible
{
    [ProtoMember(1)] public List<ShopTab> tablist { get; set; } = [];
    [ProtoMember(2)] public List<ShopGoods> goodslist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }
    [ProtoMember(4)] public int pearlLefttime { get; set; }
}

[ProtoContract]
public partial class ShopBuy : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public ShopGoods? updateGoods { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
}

[ProtoContract]
public partial class UseDepot : Extensible
{
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(6)] public int snum { get; set; }
    [ProtoMember(7)] public int snumTongbao { get; set; }
    [ProtoMember(8)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(9)] public int fbnum { get; set; }
    [ProtoMember(10)] public int fbnumTongbao { get; set; }
    [ProtoMember(11)] public long shell { get; set; }
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int stockNum { get; set; }
    [ProtoMember(14)] public long starfish { get; set; }
    [ProtoMember(15)] public long glory { get; set; }
    [ProtoMember(16)] public long horn { get; set; }
    [ProtoMember(17, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class Boatyard : Extensible
{
    [ProtoMember(1)] public List<Boatyard.Owner> ownerlist { get; set; } = [];
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public List<Fsa> text { get; set; } = [];
    [ProtoMember(4)] public bool isBirth { get; set; }
    [ProtoMember(5)] public bool isCombo { get; set; }

    [ProtoContract]
    public partial class Owner : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3)] public int campid { get; set; }
        [ProtoMember(4)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class PubWatch : Extensible
{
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
public partial class RefreshPub : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int pubnum { get; set; }
    [ProtoMember(4)] public int pubnumMax { get; set; }
    [ProtoMember(5)] public int pubnumTongbao { get; set; }
    [ProtoMember(6)] public int freeAddpubnum { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> pubid { get; set; } = [];
    [ProtoMember(8)] public int leftnum { get; set; }
}

[ProtoContract]
public partial class AutoRefreshPub : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int pubnum { get; set; }
    [ProtoMember(4)] public int pubnumMax { get; set; }
    [ProtoMember(5)] public int pubnumTongbao { get; set; }
    [ProtoMember(6)] public int freeAddpubnum { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> pubid { get; set; } = [];
    [ProtoMember(8)] public int count { get; set; }
}

[ProtoContract]
public partial class Hire : Extensible
{
    [ProtoMember(1)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5, IsPacked = true)] public List<int> pubid { get; set; } = [];
}

[ProtoContract]
public partial class Fire : Extensible
{
    [ProtoMember(1)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainDemote : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainUpgrade : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainExcite : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class CaptainExciteDetail : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
}

[ProtoContract]
public partial class UpStar : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
    [ProtoMember(6)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class BuyDirect : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class Study : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class Annul : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public UpdateShip? updateShip { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class UpKungfu : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class Equip : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Unequip : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2)] public int idleCaptain { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class EquipAll : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class UnequipAll : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class EventEnd : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Rob : Extensible
{
    [ProtoMember(1)] public bool isRobbed { get; set; }
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class Fighter : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
    [ProtoMember(8), DefaultValue("")] public string guildname { get; set; } = "";
    [ProtoMember(9)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(10)] public int power { get; set; }
    [ProtoMember(11)] public int foo { get; set; }
    [ProtoMember(12)] public int fooId { get; set; }
    [ProtoMember(13)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(14, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(15)] public int titleId { get; set; }
}

[ProtoContract]
public partial class Act : Extensible
{
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int id { get; set; }
    [ProtoMember(4)] public int shipid { get; set; }
    [ProtoMember(5)] public int life { get; set; }
    [ProtoMember(6, IsPacked = true)] public List<int> kungfu { get; set; } = [];
    [ProtoMember(7)] public int objId { get; set; }
    [ProtoMember(8)] public int objShipid { get; set; }
    [ProtoMember(9)] public int objLife { get; set; }
    [ProtoMember(10, IsPacked = true)] public List<int> objKungfu { get; set; } = [];
    [ProtoMember(11)] public int effect { get; set; }
    [ProtoMember(12)] public int damage { get; set; }
    [ProtoMember(13)] public List<Act.ScatterInfo> scatter { get; set; } = [];
    [ProtoMember(14)] public int restoreLife { get; set; }

    [ProtoContract]
    public partial class ScatterInfo : Extensible
    {
        [ProtoMember(1)] public int shipid { get; set; }
        [ProtoMember(2)] public int life { get; set; }
        [ProtoMember(3)] public int damage { get; set; }
    }
}

[ProtoContract]
public partial class Pk : Extensible
{
    [ProtoMember(1)] public Fighter? fighter1 { get; set; }
    [ProtoMember(2)] public Fighter? fighter2 { get; set; }
    [ProtoMember(3)] public List<Act> actionlist { get; set; } = [];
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
public partial class PkAniEnd : Extensible;

[ProtoContract]
public partial class ChooseInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<Booty> updateGoods { get; set; } = [];
    [ProtoMember(3)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList { get; set; } = [];
    [ProtoMember(5)] public int treasureNum { get; set; }
}

[ProtoContract]
public partial class PkEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(3)] public bool isSelectbooty { get; set; }
    [ProtoMember(4)] public bool isShowexp { get; set; }
    [ProtoMember(5)] public List<Booty> bootyItem { get; set; } = [];
    [ProtoMember(6)] public ChooseInfo? fighter1 { get; set; }
    [ProtoMember(7)] public ChooseInfo? fighter2 { get; set; }
    [ProtoMember(8)] public int zone { get; set; }
    [ProtoMember(9)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(10)] public int wuzi { get; set; }
    [ProtoMember(11)] public long horn { get; set; }
    [ProtoMember(12)] public int badgeHorn { get; set; }
}

[ProtoContract]
public partial class GoodsChoose : Extensible;

[ProtoContract]
public partial class GoodsUndo : Extensible;

[ProtoContract]
public partial class ChooseUpdate : Extensible
{
    [ProtoMember(1)] public ChooseInfo? fighter1 { get; set; }
    [ProtoMember(2)] public ChooseInfo? fighter2 { get; set; }
}

[ProtoContract]
public partial class ChooseEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(3)] public List<Booty> updateGoods { get; set; } = [];
    [ProtoMember(4)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(5)] public List<UpdateShip> updateShip { get; set; } = [];
}

[ProtoContract]
public partial class Bao : Extensible;

[ProtoContract]
public partial class ShowExpEnd : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class MoveStart : Extensible
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public List<SellInfo> updateShip { get; set; } = [];
    [ProtoMember(3)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(4)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class Sos : Extensible;

[ProtoContract]
public partial class Help : Extensible;

[ProtoContract]
public partial class Look : Extensible;

[ProtoContract]
public partial class PkJoin : Extensible
{
    [ProtoMember(1)] public UserBrief? sos { get; set; }
    [ProtoMember(2)] public UserBrief? help { get; set; }
}

[ProtoContract]
public partial class UserBrief : Extensible
{
    [ProtoMember(2), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int campid { get; set; }
    [ProtoMember(6), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(7)] public int roleLevel { get; set; }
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
    [ProtoMember(23)] public int sex { get; set; }
    [ProtoMember(24), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(25)] public int exploreId { get; set; }
    [ProtoMember(26)] public int skinid { get; set; }
}

[ProtoContract]
public partial class EventInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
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
public partial class RankList : Extensible
{
    [ProtoMember(1)] public List<RankList.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int userorder { get; set; }
    [ProtoMember(4)] public int pagenum { get; set; }
    [ProtoMember(5)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string guildname { get; set; } = "";
        [ProtoMember(6)] public long value { get; set; }
        [ProtoMember(7)] public long value2 { get; set; }
        [ProtoMember(8)] public long value3 { get; set; }
        [ProtoMember(9), DefaultValue("")] public string roleid { get; set; } = "";
        [ProtoMember(10)] public int assignedId { get; set; }
        [ProtoMember(11)] public int id { get; set; }
        [ProtoMember(12)] public int quality { get; set; }
        [ProtoMember(13)] public int capacity { get; set; }
        [ProtoMember(14)] public int roleLevel { get; set; }
        [ProtoMember(15)] public RankList.RankMax? shipmax { get; set; }
        [ProtoMember(16)] public RankList.RankMax? captainmax { get; set; }
        [ProtoMember(17)] public int power { get; set; }
        [ProtoMember(18, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
        [ProtoMember(19)] public int titleId { get; set; }
    }

    [ProtoContract]
    public partial class RankMax : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int quality { get; set; }
        [ProtoMember(3)] public int capacity { get; set; }
    }
}

[ProtoContract]
public partial class ShipBrief : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    [ProtoMember(4)] public ShipDetail? shipDetail { get; set; }
    [ProtoMember(5)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CaptainBrief : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    [ProtoMember(4)] public CaptainInfo? captainDetail { get; set; }
    [ProtoMember(5)] public int shipsn { get; set; }
    [ProtoMember(6)] public int titleId { get; set; }
}

[ProtoContract]
public partial class RobQuick : Extensible;

[ProtoContract]
public partial class ChatMessageCamp : Extensible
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
public partial class ChatMessagePrivate : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public bool gamemaster { get; set; }
    [ProtoMember(6)] public int isWendrake { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
    [ProtoMember(8), DefaultValue("")] public string receive { get; set; } = "";
    [ProtoMember(9), DefaultValue("")] public string receiveId { get; set; } = "";
    [ProtoMember(10), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitWatch : Extensible
{
    [ProtoMember(1)] public List<CampProfitWatch.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int campid { get; set; }
    [ProtoMember(3)] public long profit { get; set; }
    [ProtoMember(4)] public int userorder { get; set; }
    [ProtoMember(5)] public int pagenum { get; set; }
    [ProtoMember(6)] public int pagecount { get; set; }
    [ProtoMember(7)] public int day { get; set; }
    [ProtoMember(8)] public int daycount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(4)] public int money { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class CampProfitUpdate : Extensible
{
    [ProtoMember(1)] public long profit1 { get; set; }
    [ProtoMember(2)] public long profit2 { get; set; }
    [ProtoMember(3)] public long taxSum { get; set; }
}

[ProtoContract]
public partial class CampProfitEnd : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class MailUpdate : Extensible
{
    [ProtoMember(1)] public int sysUnread { get; set; }
    [ProtoMember(2)] public int roleUnread { get; set; }
    [ProtoMember(3)] public int accessory { get; set; }
}

[ProtoContract]
public partial class OpenMail : Extensible
{
    [ProtoMember(1)] public List<OpenMail.MailData> mailList { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class MailData : Extensible
    {
        [ProtoMember(1)] public int mailId { get; set; }
        [ProtoMember(2), DefaultValue("")] public string sender { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string senderServer { get; set; } = "";
        [ProtoMember(5)] public long createTime { get; set; }
        [ProtoMember(6)] public int status { get; set; }
        [ProtoMember(7)] public int accessoryStatus { get; set; }
        [ProtoMember(16)] public int doc { get; set; }
        [ProtoMember(17), DefaultValue("")] public string text { get; set; } = "";
    }
}

[ProtoContract]
public partial class DeleteMail : Extensible
{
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
public partial class ReadMail : Extensible
{
    [ProtoMember(1)] public int mailId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string sender { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string senderServer { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string senderResid { get; set; } = "";
    [ProtoMember(5)] public long createTime { get; set; }
    [ProtoMember(6)] public int status { get; set; }
    [ProtoMember(7)] public int accessoryStatus { get; set; }
    [ProtoMember(8)] public int money { get; set; }
    [ProtoMember(9)] public int feiqian { get; set; }
    [ProtoMember(10)] public int tongbao { get; set; }
    [ProtoMember(11)] public int honor { get; set; }
    [ProtoMember(12)] public int shipExp { get; set; }
    [ProtoMember(13)] public int captainExp { get; set; }
    [ProtoMember(14)] public int sellNum { get; set; }
    [ProtoMember(15)] public List<UpdateItem> item { get; set; } = [];
    [ProtoMember(16)] public int doc { get; set; }
    [ProtoMember(17), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(18), DefaultValue("")] public string content { get; set; } = "";
    [ProtoMember(19)] public ReadMail.Param? param { get; set; }
    [ProtoMember(20)] public int pearl { get; set; }
    [ProtoMember(21)] public int vipExp { get; set; }
    [ProtoMember(22)] public int shell { get; set; }
    [ProtoMember(23)] public int starfish { get; set; }
    [ProtoMember(24)] public int glory { get; set; }

    [ProtoContract]
    public partial class Param : Extensible
    {
        [ProtoMember(1)] public int campid { get; set; }
        [ProtoMember(2)] public int num { get; set; }
        [ProtoMember(3)] public int num2 { get; set; }
        [ProtoMember(4)] public List<SIdNumNum> ext { get; set; } = [];
        [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(6)] public List<IdNum> goodslist { get; set; } = [];
        [ProtoMember(7)] public List<IdNum> itemlist { get; set; } = [];
        [ProtoMember(8)] public long time { get; set; }
        [ProtoMember(9)] public int id { get; set; }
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
    public partial class RankInfo : Extensible
    {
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
public partial class WriteMail : Extensible;

[ProtoContract]
public partial class GetMailAccessory : Extensible
{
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
public partial class GetMailAccessoryAll : Extensible
{
    [ProtoMember(1)] public int honor { get; set; }
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long tongbao { get; set; }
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
public partial class Strengthen : Extensible
{
    [ProtoMember(1)] public int ending { get; set; }
    [ProtoMember(2)] public int snumSucc { get; set; }
    [ProtoMember(3)] public int snumFail { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public long money { get; set; }
    [ProtoMember(6)] public long feiqian { get; set; }
    [ProtoMember(7)] public long tongbao { get; set; }
    [ProtoMember(8)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class FbAddNum : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int fbnum { get; set; }
    [ProtoMember(5)] public int fbnumTongbao { get; set; }
}

[ProtoContract]
public partial class FubenWatch : Extensible
{
    [ProtoMember(1)] public int passNum { get; set; }
    [ProtoMember(6)] public int currency { get; set; }
    [ProtoMember(7)] public int cost { get; set; }
    [ProtoMember(8)] public int freenum { get; set; }
    [ProtoMember(9)] public int userorder { get; set; }
    [ProtoMember(10)] public bool isFirst { get; set; }
    [ProtoMember(11)] public int fbnum { get; set; }
    [ProtoMember(12)] public int fbnumTongbao { get; set; }
    [ProtoMember(13)] public int fbitemsn { get; set; }
    [ProtoMember(14)] public int fbitemNum { get; set; }
}

[ProtoContract]
public partial class GoFuben : Extensible
{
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
public partial class LeaveRoad : Extensible;

[ProtoContract]
public partial class TreasureChoose : Extensible
{
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TreasureTransfer : Extensible
{
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class TreasureUndo : Extensible
{
    [ProtoMember(1)] public List<Booty> updateRawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TreasureEnd : Extensible
{
    [ProtoMember(1)] public List<Booty> rawTreasure { get; set; } = [];
    [ProtoMember(2)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(3)] public int leftBoss { get; set; }
    [ProtoMember(4)] public int oldPassNum { get; set; }
    [ProtoMember(5)] public int passNum { get; set; }
    [ProtoMember(6)] public int fubenid { get; set; }
}

[ProtoContract]
public partial class FubenUI : Extensible
{
    [ProtoMember(1)] public List<FubenUI.FubenInfo> fubenlist { get; set; } = [];
    [ProtoMember(2)] public int fbnum { get; set; }
    [ProtoMember(3)] public int fbnumTongbao { get; set; }
    [ProtoMember(4)] public List<Fsa> text { get; set; } = [];

    [ProtoContract]
    public partial class FubenInfo : Extensible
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
public partial class CompleteFuben : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<Booty> bootyItem { get; set; } = [];
    [ProtoMember(4)] public int cmpfbNum { get; set; }
    [ProtoMember(5)] public int cmpfbTongbao { get; set; }
    [ProtoMember(6)] public int cmpfbCardnum { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class UseCaptainExp : Extensible
{
    [ProtoMember(1)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public List<CaptainInfo> updateCaptain { get; set; } = [];
}

[ProtoContract]
public partial class TaskInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public bool arrived { get; set; }
    [ProtoMember(5)] public bool isNew { get; set; }
}

[ProtoContract]
public partial class TaskUpdate : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> oldDailyTask { get; set; } = [];
    [ProtoMember(3)] public List<TaskInfo> updateDailyTask { get; set; } = [];
    [ProtoMember(4)] public List<TaskInfo> updateRewardTask { get; set; } = [];
    [ProtoMember(5)] public List<TaskInfo> updateAchievement { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmit : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    [ProtoMember(2)] public TaskInfo? nextMainTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(8)] public List<UpdateShip> updateShip { get; set; } = [];
    [ProtoMember(9)] public List<CaptainInfo> updateCaptain { get; set; } = [];
    [ProtoMember(10)] public int openCityid { get; set; }
    [ProtoMember(11, IsPacked = true)] public List<int> openCities { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class DailyTaskSubmit : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateDailyTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmit : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskChange : Extensible
{
    [ProtoMember(1)] public int oldId { get; set; }
    [ProtoMember(2)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5)] public bool isRewardChanged { get; set; }
}

[ProtoContract]
public partial class AchievementSubmit : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateAchievement { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public int honor { get; set; }
    [ProtoMember(6)] public int roleLevel { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class MySave : Extensible;

[ProtoContract]
public partial class Announcement : Extensible
{
    [ProtoMember(1)] public List<Announcement.AnncData> datalist { get; set; } = [];

    [ProtoContract]
    public partial class AnncData : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string text { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
        [ProtoMember(3)] public int highlight { get; set; }
        [ProtoMember(4)] public int order { get; set; }
        [ProtoMember(5)] public int btn { get; set; }
        [ProtoMember(6), DefaultValue("")] public string btn2 { get; set; } = "";
    }
}

[ProtoContract]
public partial class DeleteMailAll : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> mailIdList { get; set; } = [];
}

[ProtoContract]
public partial class WhisperData : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4)] public long createTime { get; set; }
    [ProtoMember(5), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(6)] public bool gamemaster { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class OpenWhisper : Extensible
{
    [ProtoMember(1)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class DeleteWhisper : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> mailIdList { get; set; } = [];
}

[ProtoContract]
public partial class ReadWhisper : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class WriteWhisper : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3)] public List<WhisperData> chatList { get; set; } = [];
}

[ProtoContract]
public partial class UserFinder : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseUI : Extensible
{
    [ProtoMember(1)] public List<PurchaseUI.ProductInfo> productList { get; set; } = [];

    [ProtoContract]
    public partial class ProductInfo : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string currency { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public int order { get; set; }
        [ProtoMember(6)] public int limitType { get; set; }
        [ProtoMember(7)] public int limitNum { get; set; }
        [ProtoMember(8)] public int usedNum { get; set; }
        [ProtoMember(9)] public int lefttime { get; set; }
        [ProtoMember(10)] public bool super { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
        [ProtoMember(12), DefaultValue("")] public string body { get; set; } = "";
        [ProtoMember(13), DefaultValue("")] public string feeType { get; set; } = "";
        [ProtoMember(14)] public int fee { get; set; }
        [ProtoMember(15)] public BenefitInfo? benefit { get; set; }
    }
}

[ProtoContract]
public partial class Purchase : Extensible;

[ProtoContract]
public partial class PurchaseOK : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public int firstRecharge { get; set; }
    [ProtoMember(5)] public int vipLevel { get; set; }
    [ProtoMember(6)] public int vtb { get; set; }
}

[ProtoContract]
public partial class PurchaseCardUI : Extensible
{
    [ProtoMember(1)] public List<PurchaseCardUI.ProductInfo> productList { get; set; } = [];

    [ProtoContract]
    public partial class ProductInfo : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string currency { get; set; } = "";
        [ProtoMember(3)] public int tongbao { get; set; }
        [ProtoMember(4), DefaultValue("")] public string resid { get; set; } = "";
        [ProtoMember(5)] public int order { get; set; }
        [ProtoMember(6), DefaultValue("")] public string name { get; set; } = "";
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
public partial class PurchaseCard : Extensible;

[ProtoContract]
public partial class PurchaseCardOK : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int firstRecharge { get; set; }
    [ProtoMember(4)] public int vipLevel { get; set; }
    [ProtoMember(5)] public int vtb { get; set; }
}

[ProtoContract]
public partial class SIdNumNum : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int num2 { get; set; }
}

[ProtoContract]
public partial class VipUI : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> vipList { get; set; } = [];
}

[ProtoContract]
public partial class GetVipGift : Extensible
{
    [ProtoMember(1)] public int level { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class FirstRechargeUI : Extensible
{
    [ProtoMember(1)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(2)] public int firstRecharge { get; set; }
}

[ProtoContract]
public partial class GetFirstRecharge : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public int firstRecharge { get; set; }
}

[ProtoContract]
public partial class PurchaseWeixin : Extensible;

[ProtoContract]
public partial class PurchaseWeixinOrder : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitToast : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3)] public int campid { get; set; }
    [ProtoMember(4)] public int profit { get; set; }
    [ProtoMember(5)] public long profit1 { get; set; }
    [ProtoMember(6)] public long profit2 { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CampProfitChampion : Extensible
{
    [ProtoMember(1)] public int winCampid { get; set; }
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(4)] public int campid { get; set; }
    [ProtoMember(5)] public int profit { get; set; }
    [ProtoMember(6)] public int num { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class DareEnter : Extensible
{
    [ProtoMember(1)] public int latestRank { get; set; }
    [ProtoMember(2)] public List<IdNum> itemlist { get; set; } = [];
    [ProtoMember(3)] public int awardStatus { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int lefttime { get; set; }
    [ProtoMember(6)] public List<DareEnter.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(7)] public List<Fsa> text { get; set; } = [];
    [ProtoMember(8)] public Fsa? peak { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class DareLeave : Extensible;

[ProtoContract]
public partial class DareAward : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public int awardStatus { get; set; }
}

[ProtoContract]
public partial class DareRankList : Extensible
{
    [ProtoMember(1)] public List<DareRankList.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5)] public int rank2 { get; set; }
        [ProtoMember(6)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class Dare : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class DareEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
}

[ProtoContract]
public partial class DareRankUpdate : Extensible
{
    [ProtoMember(1)] public int rank { get; set; }
}

[ProtoContract]
public partial class DareMsgUpdate : Extensible
{
    [ProtoMember(1)] public Fsa? text { get; set; }
}

[ProtoContract]
public partial class FightWatch : Extensible;

[ProtoContract]
public partial class ActInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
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
public partial class ActWeekUpdate : Extensible
{
    [ProtoMember(1)] public List<ActInfo> actlist { get; set; } = [];
}

[ProtoContract]
public partial class ActBossUpdate : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public int life { get; set; }
    [ProtoMember(6)] public int lifemax { get; set; }
    [ProtoMember(7)] public int money { get; set; }
    [ProtoMember(8)] public int lefttime { get; set; }
    [ProtoMember(9)] public int x { get; set; }
    [ProtoMember(10)] public int dir { get; set; }
    [ProtoMember(11)] public int speed { get; set; }
    [ProtoMember(12)] public int currency { get; set; }
    [ProtoMember(13)] public int actLefttime { get; set; }
    [ProtoMember(14), DefaultValue("")] public string name { get; set; } = "";
}

[ProtoContract]
public partial class ActBossWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int fooId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public int life { get; set; }
    [ProtoMember(5)] public int lifemax { get; set; }
    [ProtoMember(6)] public int money { get; set; }
    [ProtoMember(7)] public int damageSum { get; set; }
    [ProtoMember(8)] public List<ActBossWatch.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(9)] public int currency { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(4)] public int damage { get; set; }
        [ProtoMember(5)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class ActUpdate : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class TimedActUI : Extensible
{
    [ProtoMember(1)] public List<TimedActUI.TimedActInfo> actlist { get; set; } = [];

    [ProtoContract]
    public partial class TimedActInfo : Extensible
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
public partial class TimedLoginWatch : Extensible
{
    [ProtoMember(1)] public List<TimedLoginWatch.AwardInfo> awardlist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }

    [ProtoContract]
    public partial class AwardInfo : Extensible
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
        [ProtoMember(13)] public int horn { get; set; }
    }
}

[ProtoContract]
public partial class TimedLoginAward : Extensible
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
    [ProtoMember(16)] public int actId { get; set; }
    [ProtoMember(17)] public long horn { get; set; }
}

[ProtoContract]
public partial class TimedActUpdate : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class PurchaseApple : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class SignAward : Extensible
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
    [ProtoMember(13)] public int vipLevel { get; set; }
    [ProtoMember(14)] public int vtb { get; set; }
}

[ProtoContract]
public partial class HintUpdate : Extensible
{
    [ProtoMember(1)] public bool randShop { get; set; }
    [ProtoMember(2)] public bool pearlShop { get; set; }
    [ProtoMember(3)] public bool topupDay { get; set; }
    [ProtoMember(4)] public bool costDay { get; set; }
    [ProtoMember(5)] public bool topupMulti { get; set; }
    [ProtoMember(6)] public bool costMulti { get; set; }
    [ProtoMember(7)] public bool invite { get; set; }
    [ProtoMember(8)] public bool topupRebate { get; set; }
    [ProtoMember(9)] public bool newbieTopupDay { get; set; }
    [ProtoMember(10)] public bool newbieCostDay { get; set; }
    [ProtoMember(11)] public bool newbieTopupMulti { get; set; }
    [ProtoMember(12)] public bool newbieCostMulti { get; set; }
    [ProtoMember(13)] public bool newbieTopupRebate { get; set; }
}

[ProtoContract]
public partial class CompleteShare : Extensible;

[ProtoContract]
public partial class FreeCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> openGoods { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> openFormula { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> openGoods { get; set; } = [];
}

[ProtoContract]
public partial class OpenCardBag : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class FormulaWatch : Extensible
{
    [ProtoMember(1)] public List<FormulaWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class OneKeyComboWatch : Extensible
{
    [ProtoMember(1)] public int costMoney { get; set; }
}

[ProtoContract]
public partial class OneKeyCombo : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class TimedTongbaoWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedTongbaoWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Extensible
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
        [ProtoMember(10)] public int total { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
        [ProtoMember(13)] public int horn { get; set; }
    }
}

[ProtoContract]
public partial class TimedTongbaoAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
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
public partial class TimedRankWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedRankWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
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
public partial class FormulaTryWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<FormulaTryWatch.TryInfo> trylist { get; set; } = [];

    [ProtoContract]
    public partial class TryInfo : Extensible
    {
        [ProtoMember(1, IsPacked = true)] public List<int> material { get; set; } = [];
    }
}

[ProtoContract]
public partial class PurchaseAlipay : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseWelkorkey : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class Binding : Extensible;

[ProtoContract]
public partial class Showmetheitem : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Showmetheship : Extensible
{
    [ProtoMember(1)] public List<ShipDetail> shiplist { get; set; } = [];
}

[ProtoContract]
public partial class TimeTaskInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class TimeTaskSubmit : Extensible
{
    [ProtoMember(1)] public TimeTaskInfo? updateTimeTask { get; set; }
    [ProtoMember(2)] public TimeTaskInfo? nextTimeTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(5)] public long pearl { get; set; }
    [ProtoMember(6)] public int vipLevel { get; set; }
    [ProtoMember(7)] public int vtb { get; set; }
}

[ProtoContract]
public partial class GetFuliVip : Extensible
{
    [ProtoMember(1)] public int fuliVip { get; set; }
    [ProtoMember(2)] public int vipLevel { get; set; }
    [ProtoMember(3)] public int vtb { get; set; }
}

[ProtoContract]
public partial class LevelTaskSubmit : Extensible
{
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
public partial class YuanyangOpenUpdate : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public bool isOpen { get; set; }
}

[ProtoContract]
public partial class ArriveYuanyang : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class ChatMessageYY : Extensible
{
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
public partial class ChatYuanyangServer : Extensible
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
public partial class ChatYuanyangCamp : Extensible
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
public partial class YuanyangCity : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public UserBrief? governor { get; set; }
}

[ProtoContract]
public partial class PlayYuanyang : Extensible
{
    [ProtoMember(1)] public List<YuanyangCity> updateCity { get; set; } = [];
    [ProtoMember(2)] public int wuzi { get; set; }
    [ProtoMember(3)] public int dayWuziStatus { get; set; }
    [ProtoMember(4)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(6)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(7)] public int freeDiaonum { get; set; }
    [ProtoMember(8)] public int diaoTongbao { get; set; }
    [ProtoMember(9, IsPacked = true)] public List<int> openBadge { get; set; } = [];
    [ProtoMember(10)] public List<UpCapacityInfo> upCapacitylist { get; set; } = [];
    [ProtoMember(11)] public TaskInfo? mainTask { get; set; }
    [ProtoMember(12)] public List<TaskInfo> dailyTask { get; set; } = [];
    [ProtoMember(13)] public List<TaskInfo> rewardTask { get; set; } = [];
    [ProtoMember(14)] public List<TaskInfo> achievement { get; set; } = [];
    [ProtoMember(15)] public bool isRewardChanged { get; set; }
    [ProtoMember(16)] public int diaoMoney { get; set; }
    [ProtoMember(17)] public int power { get; set; }
    [ProtoMember(18)] public bool hintAct4 { get; set; }
    [ProtoMember(19)] public List<ActUpdateYY> tipsAct { get; set; } = [];
    [ProtoMember(20)] public int exploreId { get; set; }
    [ProtoMember(21)] public long horn { get; set; }
    [ProtoMember(22)] public int dayHornStatus { get; set; }
    [ProtoMember(23)] public int leftHorn { get; set; }
    [ProtoMember(24)] public List<IdNum> famelist { get; set; } = [];
}

[ProtoContract]
public partial class GetDayWuzi : Extensible
{
    [ProtoMember(1)] public int wuzi { get; set; }
    [ProtoMember(2)] public int dayWuziStatus { get; set; }
}

[ProtoContract]
public partial class UseWuziCard : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public int wuzi { get; set; }
}

[ProtoContract]
public partial class AwardCodeUI : Extensible
{
    [ProtoMember(1)] public List<AwardCodeUI.CodeData> datalist { get; set; } = [];
    [ProtoMember(2)] public bool hintAwardCode { get; set; }

    [ProtoContract]
    public partial class CodeData : Extensible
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
        [ProtoMember(10)] public bool used { get; set; }
        [ProtoMember(11), DefaultValue("")] public string intro { get; set; } = "";
    }
}

[ProtoContract]
public partial class AwardCodeExchange : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool used { get; set; }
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
public partial class YuanyangTeam : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int foo { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(8), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(9)] public int quality { get; set; }
    [ProtoMember(10)] public int currency { get; set; }
    [ProtoMember(11)] public int price { get; set; }
    [ProtoMember(12)] public int power { get; set; }
    [ProtoMember(13)] public int lifemax { get; set; }
    [ProtoMember(14)] public int attack { get; set; }
    [ProtoMember(15)] public int defense { get; set; }
    [ProtoMember(16)] public int aSpd { get; set; }
    [ProtoMember(17)] public int status { get; set; }
    [ProtoMember(18)] public int lefttime { get; set; }
    [ProtoMember(19), DefaultValue("")] public string hname { get; set; } = "";
    [ProtoMember(20), DefaultValue("")] public string hserver { get; set; } = "";
    [ProtoMember(21), DefaultValue("")] public string hplat { get; set; } = "";
    [ProtoMember(22, IsPacked = true)] public List<int> kungfulist { get; set; } = [];
    [ProtoMember(23)] public List<ShipDetail> shiplist { get; set; } = [];
    [ProtoMember(24)] public int titleId { get; set; }
    [ProtoMember(25)] public int htitleId { get; set; }
    [ProtoMember(26)] public int life { get; set; }
}

[ProtoContract]
public partial class ArmyWatch : Extensible
{
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    [ProtoMember(4)] public int status { get; set; }
}

[ProtoContract]
public partial class ArmyWatchMe : Extensible
{
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    [ProtoMember(4)] public int status { get; set; }
}

[ProtoContract]
public partial class JoinArmy : Extensible
{
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class QuitArmy : Extensible
{
    [ProtoMember(1)] public int status { get; set; }
}

[ProtoContract]
public partial class HireArmy : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public YuanyangTeam? updateArmy { get; set; }
    [ProtoMember(4)] public YuanyangTeam? newHelper { get; set; }
    [ProtoMember(5, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class NpcArmyWatch : Extensible
{
    [ProtoMember(1)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(2)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class RefreshNpcArmy : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
    [ProtoMember(3)] public List<YuanyangTeam> army { get; set; } = [];
    [ProtoMember(4)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class HireNpcArmy : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public YuanyangTeam? updateArmy { get; set; }
    [ProtoMember(6)] public YuanyangTeam? newHelper { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class ReplaceArmy : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class FireArmy : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class GetArmyText : Extensible
{
    [ProtoMember(1)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class OrderYyb : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseYyb : Extensible;

[ProtoContract]
public partial class PurchaseYijie : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class BoatyardYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public BoatyardYY.Owner? owner { get; set; }
    [ProtoMember(3)] public BoatyardYY.Owner? leader { get; set; }
    [ProtoMember(4, IsPacked = true)] public List<int> historylist { get; set; } = [];

    [ProtoContract]
    public partial class Owner : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(4)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class ComposeProgressYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int pagecount { get; set; }
    [ProtoMember(4)] public List<ComposeProgressYY.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class ComposeYY : Extensible
{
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
    [ProtoMember(11)] public List<ShipDetail> updateShiplist { get; set; } = [];
}

[ProtoContract]
public partial class MaterialCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class ExEnterYY : Extensible
{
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
public partial class ExSellYY : Extensible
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
    [ProtoMember(13)] public int needNum { get; set; }
    [ProtoMember(14)] public int governorProfit { get; set; }
    [ProtoMember(15)] public int badgeProfit { get; set; }
    [ProtoMember(16)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(17)] public List<IdNum> kungfuItem { get; set; } = [];
    [ProtoMember(18)] public int kungfuMoney { get; set; }
    [ProtoMember(19)] public long pearl { get; set; }
    [ProtoMember(20)] public int kungfuPearl { get; set; }
    [ProtoMember(21)] public int kungfuHonor { get; set; }
}

[ProtoContract]
public partial class ExWatchYY : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int day { get; set; }
    [ProtoMember(3)] public int daycount { get; set; }
    [ProtoMember(4)] public List<ExWatchYY.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int profit { get; set; }
        [ProtoMember(6)] public int num { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
        [ProtoMember(8)] public int fame { get; set; }
    }
}

[ProtoContract]
public partial class DiaobaoYY : Extensible
{
    [ProtoMember(1)] public int ending { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public int freeDiaonum { get; set; }
    [ProtoMember(5)] public int diaoTongbao { get; set; }
    [ProtoMember(6)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(7)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(8)] public long money { get; set; }
    [ProtoMember(9)] public int diaoMoney { get; set; }
    [ProtoMember(10)] public int rareNum { get; set; }
    [ProtoMember(11)] public bool isRareTreasure { get; set; }
}

[ProtoContract]
public partial class TimedStarfishWatch : Extensible
{
    [ProtoMember(1)] public List<ShopGoods> goodslist { get; set; } = [];
}

[ProtoContract]
public partial class TimedBossWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int shipresid { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int currency { get; set; }
    [ProtoMember(5)] public int money { get; set; }
}

[ProtoContract]
public partial class RobYY : Extensible
{
    [ProtoMember(1)] public bool isRobbed { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
    [ProtoMember(4)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class DiaobaoStart : Extensible
{
    [ProtoMember(1)] public int rareNum { get; set; }
}

[ProtoContract]
public partial class DiaobaoStop : Extensible;

[ProtoContract]
public partial class Battle : Extensible
{
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2)] public Battle.Pker? fighter1 { get; set; }
    [ProtoMember(3)] public Battle.Pker? fighter2 { get; set; }
    [ProtoMember(4)] public List<Act> actionlist { get; set; } = [];
    [ProtoMember(5)] public int winId { get; set; }

    [ProtoContract]
    public partial class Pker : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int helperid { get; set; }
        [ProtoMember(3)] public int life { get; set; }
    }
}

[ProtoContract]
public partial class PkYY : Extensible
{
    [ProtoMember(1)] public Fighter? fighter1 { get; set; }
    [ProtoMember(2)] public Fighter? fighter2 { get; set; }
    [ProtoMember(3)] public List<Battle> battlelist { get; set; } = [];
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
public partial class RobQuickYY : Extensible;

[ProtoContract]
public partial class TimedWelfareUpdate : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4)] public int lefttime { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    [ProtoMember(6)] public List<IdNum> item { get; set; } = [];
}

[ProtoContract]
public partial class TimedWelfareWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int interval { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public List<IdNum> item { get; set; } = [];
}

[ProtoContract]
public partial class TimedCollectionWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedCollectionWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int product { get; set; }
        [ProtoMember(3)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(4)] public int limitNum { get; set; }
        [ProtoMember(5)] public int usedNum { get; set; }
        [ProtoMember(6)] public int currency { get; set; }
        [ProtoMember(7)] public int price { get; set; }
    }
}

[ProtoContract]
public partial class TimedCollectionAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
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
    [ProtoMember(13)] public List<ShipDetail> updateShip { get; set; } = [];
    [ProtoMember(14)] public long glory { get; set; }
}

[ProtoContract]
public partial class Showmethecode : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string inviteCode { get; set; } = "";
}

[ProtoContract]
public partial class FillInviteCode : Extensible;

[ProtoContract]
public partial class InviteUI : Extensible
{
    [ProtoMember(1)] public List<IdNum> awardlist { get; set; } = [];
    [ProtoMember(2)] public List<InviteUI.AwardInfo> awardlist2 { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int status { get; set; }
        [ProtoMember(3)] public int num { get; set; }
    }
}

[ProtoContract]
public partial class GetFriendGift : Extensible
{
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
public partial class FillInviteCodeOK : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public bool inviteCodeFilled { get; set; }
}

[ProtoContract]
public partial class SiegeUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<SiegeUI.Pirate> piratelist { get; set; } = [];
    [ProtoMember(3)] public List<SiegeUI.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(4)] public int powerPercent { get; set; }
    [ProtoMember(5)] public int dayPercent { get; set; }

    [ProtoContract]
    public partial class Pirate : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public bool isKilled { get; set; }
        [ProtoMember(3)] public int fooId { get; set; }
        [ProtoMember(4)] public int power { get; set; }
        [ProtoMember(5)] public int shipresid { get; set; }
        [ProtoMember(6)] public int quality { get; set; }
        [ProtoMember(7)] public int cost { get; set; }
        [ProtoMember(8)] public int order { get; set; }
        [ProtoMember(9)] public List<IdNum> item { get; set; } = [];
        [ProtoMember(10)] public int winPeople { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class Siege : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class SiegeEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public bool isOpened { get; set; }
    [ProtoMember(4)] public SiegeEnd.Pirate? updatePirate { get; set; }
    [ProtoMember(5)] public List<SiegeEnd.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(6)] public List<YuanyangCity> updateCity { get; set; } = [];
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];

    [ProtoContract]
    public partial class Pirate : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public bool isKilled { get; set; }
        [ProtoMember(3)] public int winPeople { get; set; }
    }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class SiegeWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class GovernorUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public UserBrief? governor { get; set; }
    [ProtoMember(3)] public int electNum { get; set; }
    [ProtoMember(4)] public bool isGovernor { get; set; }
    [ProtoMember(5)] public int nativeGoods { get; set; }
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
    [ProtoMember(18)] public long openTs { get; set; }
    [ProtoMember(19)] public int armVal { get; set; }
    [ProtoMember(20)] public float armPercent { get; set; }
    [ProtoMember(21)] public int bizVal { get; set; }
    [ProtoMember(22, IsPacked = true)] public List<int> cityTreasure { get; set; } = [];
    [ProtoMember(23)] public int cityTreasureLefttime { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int num { get; set; }
        [ProtoMember(6)] public int max { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
    }
}

[ProtoContract]
public partial class GetNativeTax : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public int nativeStat { get; set; }
    [ProtoMember(4)] public int nativeLefttime { get; set; }
}

[ProtoContract]
public partial class GetExTax : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public int exStat { get; set; }
    [ProtoMember(4)] public int exLefttime { get; set; }
}

[ProtoContract]
public partial class UseArmValCard : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public int armVal { get; set; }
    [ProtoMember(4)] public float armPercent { get; set; }
}

[ProtoContract]
public partial class GetArmValText : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class Competitor : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public int pos { get; set; }
    [ProtoMember(6)] public int price { get; set; }
    [ProtoMember(7)] public int titleId { get; set; }
}

[ProtoContract]
public partial class CompeteUI : Extensible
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
public partial class CompeteWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int pos { get; set; }
    [ProtoMember(3)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class CompeteJoin : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public bool isJoined { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public Competitor? UpdateCompetitor { get; set; }
}

[ProtoContract]
public partial class CompeteExit : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public bool isJoined { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public Competitor? UpdateCompetitor { get; set; }
}

[ProtoContract]
public partial class CompeteAct : Extensible
{
    [ProtoMember(1)] public int round { get; set; }
    [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
    [ProtoMember(3)] public int pos1 { get; set; }
    [ProtoMember(4), DefaultValue("")] public string roleid2 { get; set; } = "";
    [ProtoMember(5)] public int pos2 { get; set; }
    [ProtoMember(6), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class CompeteWatchLast : Extensible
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
public partial class FightWatchYY : Extensible;

[ProtoContract]
public partial class XunbaoUI : Extensible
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
    [ProtoMember(16)] public int titleId { get; set; }
    [ProtoMember(17)] public int power { get; set; }
    [ProtoMember(18)] public int xunMoney { get; set; }
    [ProtoMember(19)] public int num { get; set; }
    [ProtoMember(20)] public int total { get; set; }
    [ProtoMember(21)] public int rareNum { get; set; }
    [ProtoMember(22)] public int skinid { get; set; }
}

[ProtoContract]
public partial class XunbaoGo : Extensible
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
    [ProtoMember(16)] public long feiqian { get; set; }
    [ProtoMember(17)] public long tongbao { get; set; }
    [ProtoMember(18)] public int titleId { get; set; }
    [ProtoMember(19)] public int power { get; set; }
    [ProtoMember(20)] public int xunMoney { get; set; }
    [ProtoMember(21)] public long money { get; set; }
    [ProtoMember(22)] public int skinid { get; set; }
}

[ProtoContract]
public partial class XunbaoAct : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int xunProgress { get; set; }
    [ProtoMember(3)] public int freeXunnum { get; set; }
    [ProtoMember(4)] public int xunTongbao { get; set; }
    [ProtoMember(5)] public int status { get; set; }
    [ProtoMember(6)] public int type { get; set; }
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
public partial class XunbaoEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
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
public partial class PurchaseHuawei : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseVivo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseOppo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class RankListYY : Extensible
{
    [ProtoMember(1)] public List<RankListYY.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int userorder { get; set; }
    [ProtoMember(4)] public int pagenum { get; set; }
    [ProtoMember(5)] public int pagecount { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2)] public int campid { get; set; }
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(6)] public long value { get; set; }
        [ProtoMember(7)] public int titleId { get; set; }
        [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class JewelCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class BadgeCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> openBadge { get; set; } = [];
}

[ProtoContract]
public partial class UpCapacityInfo : Extensible
{
    [ProtoMember(1)] public int upId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public long ts { get; set; }
    [ProtoMember(6)] public int titleId { get; set; }
    [ProtoMember(7)] public int num { get; set; }
}

[ProtoContract]
public partial class UpCapacity : Extensible
{
    [ProtoMember(1)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
    [ProtoMember(5)] public UpCapacityInfo? upCapacityInfo { get; set; }
}

[ProtoContract]
public partial class UpCapacityProgress : Extensible
{
    [ProtoMember(1)] public int upId { get; set; }
    [ProtoMember(2)] public List<UpCapacityProgress.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class PalaceCaptain : Extensible
{
    [ProtoMember(1)] public List<UpCapacityInfo> upCapacitylist { get; set; } = [];
}

[ProtoContract]
public partial class UpCapacityCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long pearl { get; set; }
}

[ProtoContract]
public partial class PurchaseAligames : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseQihoo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class TiantiUI : Extensible
{
    [ProtoMember(1)] public int point { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
    [ProtoMember(3)] public int dan { get; set; }
    [ProtoMember(4)] public int objPoint { get; set; }
    [ProtoMember(5)] public int objRank { get; set; }
    [ProtoMember(6)] public int objDan { get; set; }
    [ProtoMember(7)] public UserBrief? objPlayer { get; set; }
    [ProtoMember(8)] public int objShipresid { get; set; }
    [ProtoMember(9)] public List<YuanyangTeam> objHelperlist { get; set; } = [];
    [ProtoMember(10, IsPacked = true)] public List<int> objMasterList2 { get; set; } = [];
    [ProtoMember(11)] public List<IdNum> winItem { get; set; } = [];
    [ProtoMember(12)] public int freeTiantinum { get; set; }
    [ProtoMember(13)] public int tiantiCardnum { get; set; }
    [ProtoMember(14)] public int tiantiTongbao { get; set; }
    [ProtoMember(15)] public UserBrief? lastPlayer { get; set; }
    [ProtoMember(16)] public int lastWin { get; set; }
}

[ProtoContract]
public partial class TiantiChange : Extensible
{
    [ProtoMember(1)] public long feiqian { get; set; }
    [ProtoMember(2)] public long tongbao { get; set; }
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
public partial class TiantiDare : Extensible
{
    [ProtoMember(1)] public int freeTiantinum { get; set; }
    [ProtoMember(2)] public int tiantiCardnum { get; set; }
    [ProtoMember(3)] public int tiantiTongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public long feiqian { get; set; }
    [ProtoMember(6)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class TiantiDareEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public int point { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int dan { get; set; }
    [ProtoMember(6)] public int addPoint { get; set; }
    [ProtoMember(7)] public int prevPoint { get; set; }
    [ProtoMember(8)] public int oldRank { get; set; }
}

[ProtoContract]
public partial class TitleUI : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public UserBrief? owner { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public List<TaskInfo> titleTask { get; set; } = [];
    [ProtoMember(5)] public List<TitleUI.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public long ts { get; set; }
        [ProtoMember(7)] public int num { get; set; }
        [ProtoMember(8)] public int max { get; set; }
    }
}

[ProtoContract]
public partial class UpTitle : Extensible
{
    [ProtoMember(1)] public int titleId { get; set; }
    [ProtoMember(2)] public CaptainInfo? updateCaptain { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public UpdateShip? updateShip { get; set; }
}

[ProtoContract]
public partial class PalacePlayer : Extensible
{
    [ProtoMember(1)] public int pagenum { get; set; }
    [ProtoMember(2)] public int pagecount { get; set; }
    [ProtoMember(3)] public UserBrief? brief { get; set; }
    [ProtoMember(4)] public long ts { get; set; }
    [ProtoMember(5)] public long create { get; set; }
    [ProtoMember(6)] public long profit { get; set; }
    [ProtoMember(7)] public int profitOrder { get; set; }
    [ProtoMember(8)] public int captainQ5 { get; set; }
    [ProtoMember(9)] public int captainQ6 { get; set; }
    [ProtoMember(10)] public int shipG8 { get; set; }
    [ProtoMember(11)] public int shipG9 { get; set; }
    [ProtoMember(12)] public int power { get; set; }
    [ProtoMember(13)] public int powerOrder { get; set; }
}

[ProtoContract]
public partial class ShopEnterYY : Extensible
{
    [ProtoMember(1)] public List<ShopTab> tablist { get; set; } = [];
    [ProtoMember(2)] public List<ShopGoods> goodslist { get; set; } = [];
}

[ProtoContract]
public partial class ShopBuyYY : Extensible
{
    [ProtoMember(1)] public long money { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(5)] public ShopGoods? updateGoods { get; set; }
    [ProtoMember(6)] public long pearl { get; set; }
    [ProtoMember(7)] public long shell { get; set; }
    [ProtoMember(8)] public long starfish { get; set; }
    [ProtoMember(9)] public long glory { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyNews : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class YuanyangDailyGoods : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<YuanyangDailyGoods.NeedInfo> needlist { get; set; } = [];
    [ProtoMember(3)] public int lefttime { get; set; }

    [ProtoContract]
    public partial class NeedInfo : Extensible
    {
        [ProtoMember(1)] public int cityid { get; set; }
        [ProtoMember(2)] public int needGoodsid { get; set; }
        [ProtoMember(3)] public int needNum { get; set; }
        [ProtoMember(4)] public int profitAdd { get; set; }
        [ProtoMember(5)] public int profitValue { get; set; }
    }
}

[ProtoContract]
public partial class YuanyangDailyTrade : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<ExWatchYY> citylist { get; set; } = [];
}

[ProtoContract]
public partial class YuanyangDailyCompete : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<YuanyangDailyCompete.CompeteInfo> citylist { get; set; } = [];

    [ProtoContract]
    public partial class CompeteInfo : Extensible
    {
        [ProtoMember(1)] public int cityid { get; set; }
        [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
    }
}

[ProtoContract]
public partial class YuanyangDailyReport : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public List<Fsa> text { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmitYY : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateMainTask { get; set; }
    [ProtoMember(2)] public TaskInfo? nextMainTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class DailyTaskSubmitYY : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateDailyTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmitYY : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(12)] public long pearl { get; set; }
}

[ProtoContract]
public partial class RewardTaskChangeYY : Extensible
{
    [ProtoMember(1)] public int oldId { get; set; }
    [ProtoMember(2)] public TaskInfo? updateRewardTask { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5)] public bool isRewardChanged { get; set; }
}

[ProtoContract]
public partial class AchievementSubmitYY : Extensible
{
    [ProtoMember(1)] public TaskInfo? updateAchievement { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public long feiqian { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseYuewen : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGuaimao : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CityOpened : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public bool isOpened { get; set; }
    [ProtoMember(3)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class DailyUpdate : Extensible
{
    [ProtoMember(1)] public int arrivenowTongbao { get; set; }
    [ProtoMember(2)] public int freeArrivenum { get; set; }
    [ProtoMember(3)] public int arrivenowCardnum { get; set; }
    [ProtoMember(4)] public IapGiftInfo? fuliIapGift { get; set; }
}

[ProtoContract]
public partial class TreasureWatch : Extensible
{
    [ProtoMember(1)] public int treasureNum { get; set; }
    [ProtoMember(2)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(3)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class TaskUpdateYY : Extensible
{
    [ProtoMember(1)] public TaskUpdate? data { get; set; }
}

[ProtoContract]
public partial class TiantiWatch : Extensible
{
    [ProtoMember(1)] public List<TiantiWatch.RankInfo> ranklist { get; set; } = [];
    [ProtoMember(2)] public List<IdNum> people { get; set; } = [];
    [ProtoMember(3)] public int point { get; set; }
    [ProtoMember(4)] public int dan { get; set; }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class PurchaseBaidu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseXiaomi : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseMeizu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseNubia : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UserBriefYY : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(3)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseHaima : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UnequipAllCaptain : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class EquipAllCaptain : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateShip { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> idleCaptainlist { get; set; } = [];
}

[ProtoContract]
public partial class TimedYuanyangLostWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<TimedYuanyangLostWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public List<IdNum> item { get; set; } = [];
    }
}

[ProtoContract]
public partial class RebateInfo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int currency { get; set; }
    [ProtoMember(4)] public float proportion { get; set; }
}

[ProtoContract]
public partial class TimedRebateWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
}

[ProtoContract]
public partial class TimedRebateAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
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
public partial class XunbaoRareWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<XunbaoRareWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class DiaobaoRareWatch : Extensible
{
    [ProtoMember(1)] public List<DiaobaoRareWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class MyZone : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
}

[ProtoContract]
public partial class OrderGoogle : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGoogle : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeGoogle : Extensible;

[ProtoContract]
public partial class OrderApple : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeApple : Extensible;

[ProtoContract]
public partial class OrderAppota : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string shortid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeyou : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class CaptainOwning : Extensible
{
    [ProtoMember(1)] public List<IdNum> ownerlist { get; set; } = [];
}

[ProtoContract]
public partial class CaptainCombo : Extensible
{
    [ProtoMember(1)] public CaptainInfo? newCaptain { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Resolve : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class Fuse : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public ShipDetail? updateShip { get; set; }
}

[ProtoContract]
public partial class RefreshShop : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
}

[ProtoContract]
public partial class AutoGoFuben : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int speed { get; set; }
}

[ProtoContract]
public partial class PurchaseQiangwan : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class IapGiftInfo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string currency { get; set; } = "";
    [ProtoMember(4)] public int fee { get; set; }
    [ProtoMember(5), DefaultValue("")] public string body { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string originPrice { get; set; } = "";
    [ProtoMember(7)] public List<IdNum> item { get; set; } = [];
    [ProtoMember(8)] public int money { get; set; }
    [ProtoMember(9)] public int feiqian { get; set; }
    [ProtoMember(10)] public int pearl { get; set; }
    [ProtoMember(11)] public int vipExp { get; set; }
    [ProtoMember(12)] public int status { get; set; }
    [ProtoMember(13)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class PurchaseGiftOK : Extensible
{
    [ProtoMember(1)] public int firstRecharge { get; set; }
    [ProtoMember(2)] public IapGiftInfo? fuliIapGift { get; set; }
}

[ProtoContract]
public partial class PurchaseNewbieOK : Extensible
{
    [ProtoMember(1)] public int firstRecharge { get; set; }
    [ProtoMember(2)] public IapGiftInfo? fuliIapNewbie { get; set; }
}

[ProtoContract]
public partial class PurchaseLenovo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ZhengbaEnter : Extensible
{
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public List<ZhengbaEnter.RankInfo> A { get; set; } = [];
    [ProtoMember(3)] public List<ZhengbaEnter.RankInfo> B { get; set; } = [];
    [ProtoMember(4)] public int start { get; set; }
    [ProtoMember(5)] public List<ZhengbaEnter.RankInfo> C { get; set; } = [];
    [ProtoMember(6)] public List<ZhengbaEnter.MatchInfo> matchlist { get; set; } = [];
    [ProtoMember(7), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(8)] public int winNum { get; set; }

    [ProtoContract]
    public partial class MatchInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string roleid2 { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string fightId { get; set; } = "";
    }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class ZhengbaLeave : Extensible;

[ProtoContract]
public partial class ZhengbaDare : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class ZhengbaUIUpdate : Extensible
{
    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public List<ZhengbaUIUpdate.RankInfo> A { get; set; } = [];
    [ProtoMember(3)] public List<ZhengbaUIUpdate.RankInfo> B { get; set; } = [];
    [ProtoMember(4)] public int start { get; set; }
    [ProtoMember(5)] public List<ZhengbaUIUpdate.RankInfo> C { get; set; } = [];
    [ProtoMember(6)] public List<ZhengbaUIUpdate.MatchInfo> matchlist { get; set; } = [];
    [ProtoMember(7), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(8)] public int winNum { get; set; }

    [ProtoContract]
    public partial class MatchInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string roleid1 { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string roleid2 { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
        [ProtoMember(5), DefaultValue("")] public string fightId { get; set; } = "";
    }

    [ProtoContract]
    public partial class RankInfo : Extensible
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
public partial class PurchaseLeshu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHigame : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseSamsung : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ZhengbaGroupWatch : Extensible
{
    [ProtoMember(1)] public List<ZhengbaGroupWatch.MsgInfo> msglist { get; set; } = [];

    [ProtoContract]
    public partial class MsgInfo : Extensible
    {
        [ProtoMember(1), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(4)] public int titleId { get; set; }
        [ProtoMember(5)] public long ts { get; set; }
        [ProtoMember(6)] public int win { get; set; }
        [ProtoMember(7), DefaultValue("")] public string fightId { get; set; } = "";
    }
}

[ProtoContract]
public partial class ZhengbaChampion : Extensible
{
    [ProtoMember(1)] public List<ZhengbaChampion.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
        [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
        [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
        [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
        [ProtoMember(5)] public int titleId { get; set; }
        [ProtoMember(6)] public int num { get; set; }
        [ProtoMember(7), DefaultValue("")] public string roleid { get; set; } = "";
    }
}

[ProtoContract]
public partial class PurchaseWeilaihudong : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class AbandonGoods : Extensible
{
    [ProtoMember(1)] public List<SellInfo> updateShip { get; set; } = [];
}

[ProtoContract]
public partial class NewbieActUpdate : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
}

[ProtoContract]
public partial class NewbieActUI : Extensible
{
    [ProtoMember(1)] public List<NewbieActUI.TimedActInfo> actlist { get; set; } = [];

    [ProtoContract]
    public partial class TimedActInfo : Extensible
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
public partial class NewbieLoginWatch : Extensible
{
    [ProtoMember(1)] public List<NewbieLoginWatch.AwardInfo> awardlist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }

    [ProtoContract]
    public partial class AwardInfo : Extensible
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
public partial class NewbieLoginAward : Extensible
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
    [ProtoMember(16)] public int actId { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<NewbieTongbaoWatch.AwardInfo> awardlist { get; set; } = [];

    [ProtoContract]
    public partial class AwardInfo : Extensible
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
        [ProtoMember(10)] public int total { get; set; }
        [ProtoMember(11)] public int starfish { get; set; }
        [ProtoMember(12)] public int glory { get; set; }
    }
}

[ProtoContract]
public partial class NewbieTongbaoAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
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
public partial class NewbieRankWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<NewbieRankWatch.RankInfo> ranklist { get; set; } = [];

    [ProtoContract]
    public partial class RankInfo : Extensible
    {
        [ProtoMember(1)] public int rank { get; set; }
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
public partial class NewbieRebateWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public List<RebateInfo> awardlist { get; set; } = [];
}

[ProtoContract]
public partial class NewbieRebateAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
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
public partial class PurchaseAnzhi : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGionee : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class Act4BossUI : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public List<SiegeWatch> piratelist { get; set; } = [];
    [ProtoMember(5)] public List<IdNum> attackAward { get; set; } = [];
    [ProtoMember(6)] public List<Fsa> attackText { get; set; } = [];
    [ProtoMember(7)] public long damage { get; set; }
    [ProtoMember(8)] public int damageStatus { get; set; }
    [ProtoMember(9)] public List<Fsa> damageText { get; set; } = [];
    [ProtoMember(10)] public List<Act4BossDrawAni> drawlist { get; set; } = [];
    [ProtoMember(11)] public List<Fsa> drawText { get; set; } = [];
    [ProtoMember(12)] public int peopleStatus { get; set; }
}

[ProtoContract]
public partial class Act4BossSceneWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<YuanyangTeam> helperlist { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
    [ProtoMember(4)] public Act4BossDrawAni? damageInfo { get; set; }
    [ProtoMember(5)] public long lefttime { get; set; }
}

[ProtoContract]
public partial class MiniMapUI : Extensible
{
    [ProtoMember(1)] public Pos? act4Boss { get; set; }
}

[ProtoContract]
public partial class Act4BossPosUpdate : Extensible
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class GetAct4AttackAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public List<IdNum> attackAward { get; set; } = [];
}

[ProtoContract]
public partial class GetAct4DamageAward : Extensible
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
public partial class Act4BossDrawInfo : Extensible
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public int titleId { get; set; }
    [ProtoMember(6)] public long damage { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class Act4BossDrawAni : Extensible
{
    [ProtoMember(1)] public int fooId { get; set; }
    [ProtoMember(2)] public List<Act4BossDrawInfo> ranklist { get; set; } = [];
    [ProtoMember(3)] public long damageSum { get; set; }
    [ProtoMember(4), DefaultValue("")] public string winRoleid { get; set; } = "";
    [ProtoMember(5)] public int drawId { get; set; }
}

[ProtoContract]
public partial class PurchaseYidu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class OrderAmazon : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseAmazon : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeAmazon : Extensible;

[ProtoContract]
public partial class ActUpdateYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public long lefttime { get; set; }
    [ProtoMember(4)] public bool showAct4BossUI { get; set; }
    [ProtoMember(5)] public List<IdNum> attackAward { get; set; } = [];
    [ProtoMember(6)] public long damage { get; set; }
}

[ProtoContract]
public partial class PurchaseHisense : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseCoolpad : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ExploreWatch : Extensible
{
    [ProtoMember(1)] public int exploreId { get; set; }
    [ProtoMember(2)] public int nextId { get; set; }
    [ProtoMember(3)] public int fooId { get; set; }
    [ProtoMember(4)] public int shipresid { get; set; }
    [ProtoMember(5)] public int power { get; set; }
}

[ProtoContract]
public partial class ExploreDare : Extensible
{
    [ProtoMember(1)] public int nextId { get; set; }
    [ProtoMember(2)] public long money { get; set; }
}

[ProtoContract]
public partial class ExploreDareEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int exploreId { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
}

[ProtoContract]
public partial class GetDayHorn : Extensible
{
    [ProtoMember(1)] public long horn { get; set; }
    [ProtoMember(2)] public int dayHornStatus { get; set; }
    [ProtoMember(3)] public int leftHorn { get; set; }
}

[ProtoContract]
public partial class PurchaseBilibili : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class IndiaSiegeEnter : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public IndiaSiegeEnter.Pirate? pirate { get; set; }
    [ProtoMember(4)] public List<ShipDetail> fireShiplist { get; set; } = [];
    [ProtoMember(5)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(6)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(7)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Pirate : Extensible
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
        [ProtoMember(3)] public int id { get; set; }
        [ProtoMember(4)] public int power { get; set; }
        [ProtoMember(5, IsPacked = true)] public List<int> shipresid { get; set; } = [];
        [ProtoMember(6)] public int cost { get; set; }
    }
}

[ProtoContract]
public partial class IndiaSiegeLeave : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int speed { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public UserBrief? brief { get; set; }
}

[ProtoContract]
public partial class IndiaEquip : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaUnequip : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaEquipAll : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaUnequipAll : Extensible
{
    [ProtoMember(1)] public ShipDetail? updateTempShip { get; set; }
}

[ProtoContract]
public partial class IndiaReselect : Extensible;

[ProtoContract]
public partial class IndiaReplaceShip : Extensible
{
    [ProtoMember(1)] public List<ShipDetail> fireShiplist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaSiege : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public bool isOpened { get; set; }
    [ProtoMember(4)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class IndiaCompeteUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
    [ProtoMember(3)] public IndiaCompeteUI.Governor? governor { get; set; }
    [ProtoMember(4)] public float armPercent { get; set; }
    [ProtoMember(5)] public List<ShipDetail> fireShiplist { get; set; } = [];
    [ProtoMember(6)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(7)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(8)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Governor : Extensible
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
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
public partial class IndiaCompeteDare : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public int lefttime { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteDareEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public int cityid { get; set; }
    [ProtoMember(3)] public List<YuanyangCity> updateCity { get; set; } = [];
}

[ProtoContract]
public partial class IndiaCompeteWithdraw : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int lefttime { get; set; }
    [ProtoMember(3)] public IndiaCompeteWithdraw.Governor? governor { get; set; }
    [ProtoMember(4)] public List<IdNum> garrisonShip { get; set; } = [];
    [ProtoMember(5)] public List<IdNum> garrisonCaptain { get; set; } = [];
    [ProtoMember(6)] public List<IdNum> garrisonEquip { get; set; } = [];

    [ProtoContract]
    public partial class Governor : Extensible
    {
        [ProtoMember(1)] public int foo { get; set; }
        [ProtoMember(2)] public int fooId { get; set; }
        [ProtoMember(3)] public int power { get; set; }
        [ProtoMember(4, IsPacked = true)] public List<int> shipresid { get; set; } = [];
        [ProtoMember(5)] public int cost { get; set; }
    }
}

[ProtoContract]
public partial class GetCityTreasure : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public int cityTreasureLefttime { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoQuery : Extensible
{
    [ProtoMember(1)] public bool isContinue { get; set; }
    [ProtoMember(2)] public bool isEnd { get; set; }
    [ProtoMember(3)] public int treasureNum { get; set; }
    [ProtoMember(4)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(5)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoEnter : Extensible
{
    [ProtoMember(1)] public Zone? zone { get; set; }
    [ProtoMember(2)] public bool isContinue { get; set; }
    [ProtoMember(3)] public long horn { get; set; }
    [ProtoMember(4)] public List<Booty> xunTreasure { get; set; } = [];
    [ProtoMember(5)] public int key { get; set; }
    [ProtoMember(6)] public int levelMax { get; set; }
    [ProtoMember(7, IsPacked = true)] public List<int> safeExit { get; set; } = [];
    [ProtoMember(8, IsPacked = true)] public List<int> bigChest { get; set; } = [];
    [ProtoMember(9)] public int level { get; set; }
    [ProtoMember(10)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
    [ProtoMember(11)] public int badgeKey { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoEvent : Extensible
{
    [ProtoMember(1)] public int eventid { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int foo { get; set; }
    [ProtoMember(4)] public int fooId { get; set; }
    [ProtoMember(5), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(8)] public int titleId { get; set; }
    [ProtoMember(9)] public int power { get; set; }
    [ProtoMember(10)] public int currency { get; set; }
    [ProtoMember(11)] public int price { get; set; }
    [ProtoMember(12)] public int itemsn { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoAct : Extensible
{
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    [ProtoMember(2)] public long money { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
    [ProtoMember(5)] public long pearl { get; set; }
    [ProtoMember(6)] public List<IdNum> awardlist { get; set; } = [];
    [ProtoMember(7)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(8)] public int key { get; set; }
    [ProtoMember(9)] public bool isEnd { get; set; }
    [ProtoMember(10)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(11)] public Zone? zone { get; set; }
    [ProtoMember(12)] public int id { get; set; }
    [ProtoMember(13)] public int speed { get; set; }
    [ProtoMember(14)] public bool isNext { get; set; }
    [ProtoMember(15)] public int level { get; set; }
    [ProtoMember(16)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
    [ProtoMember(17)] public int badgeAttackAdd { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoEnd : Extensible
{
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    [ProtoMember(2)] public int win { get; set; }
    [ProtoMember(3)] public long money { get; set; }
    [ProtoMember(4)] public List<Booty> updateTreasure { get; set; } = [];
    [ProtoMember(5)] public int key { get; set; }
    [ProtoMember(6)] public bool isEnd { get; set; }
    [ProtoMember(7)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(8)] public Zone? zone { get; set; }
    [ProtoMember(9)] public int id { get; set; }
    [ProtoMember(10)] public int speed { get; set; }
    [ProtoMember(11)] public bool isNext { get; set; }
    [ProtoMember(12)] public int level { get; set; }
    [ProtoMember(13)] public List<IndiaXunbaoEvent> eventlist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoAbandon : Extensible
{
    [ProtoMember(1)] public List<Booty> updateTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaXunbaoWithdraw : Extensible
{
    [ProtoMember(1)] public IndiaXunbaoEvent? @event { get; set; }
    [ProtoMember(2)] public bool isEnd { get; set; }
    [ProtoMember(3)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(4)] public Zone? zone { get; set; }
    [ProtoMember(5)] public int id { get; set; }
    [ProtoMember(6)] public int speed { get; set; }
    [ProtoMember(7)] public int treasureNum { get; set; }
    [ProtoMember(8)] public List<Booty> treasure { get; set; } = [];
    [ProtoMember(9)] public List<Booty> rawTreasure { get; set; } = [];
}

[ProtoContract]
public partial class IndiaUpCapacityCombo : Extensible
{
    [ProtoMember(1)] public int product { get; set; }
    [ProtoMember(2)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(3)] public long money { get; set; }
}

[ProtoContract]
public partial class FormulaCrack : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public List<IdNum> crackFormula { get; set; } = [];
}

[ProtoContract]
public partial class IndiaChallengeRoleInfo : Extensible
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2), DefaultValue("")] public string rolename { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(5)] public int titleId { get; set; }
    [ProtoMember(6)] public int power { get; set; }
    [ProtoMember(7)] public int shipmax { get; set; }
    [ProtoMember(8)] public int score { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    [ProtoMember(10)] public int win { get; set; }
    [ProtoMember(11), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class IndiaChallengeUI : Extensible
{
    [ProtoMember(1)] public int peopleStatus { get; set; }
    [ProtoMember(2)] public int people { get; set; }
    [ProtoMember(3)] public List<IndiaChallengeRoleInfo> rolelist { get; set; } = [];
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int freeChallengenum { get; set; }
    [ProtoMember(6)] public int challengeTongbao { get; set; }
    [ProtoMember(7)] public List<IdNum> stagelist { get; set; } = [];
    [ProtoMember(8)] public int changeTongbao { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeWatch : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public UserBrief? brief { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeDare : Extensible
{
    [ProtoMember(1)] public int freeChallengenum { get; set; }
    [ProtoMember(2)] public int challengeTongbao { get; set; }
    [ProtoMember(3)] public long feiqian { get; set; }
    [ProtoMember(4)] public long tongbao { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeDareEnd : Extensible
{
    [ProtoMember(1)] public int win { get; set; }
    [ProtoMember(2)] public IndiaChallengeRoleInfo? updateRoleInfo { get; set; }
    [ProtoMember(3)] public int score { get; set; }
    [ProtoMember(4)] public List<IdNum> stagelist { get; set; } = [];
}

[ProtoContract]
public partial class IndiaChallengeAward : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2)] public IdNum? updateStage { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeChange : Extensible
{
    [ProtoMember(1)] public int changeTongbao { get; set; }
    [ProtoMember(2)] public long feiqian { get; set; }
    [ProtoMember(3)] public long tongbao { get; set; }
    [ProtoMember(4)] public List<IndiaChallengeRoleInfo> rolelist { get; set; } = [];
}

[ProtoContract]
public partial class SkinUI : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int roleLevel { get; set; }
    [ProtoMember(3)] public long cTime { get; set; }
    [ProtoMember(4)] public long profit { get; set; }
    [ProtoMember(5)] public int power { get; set; }
    [ProtoMember(6)] public SkinUI.RankMax? shipmax { get; set; }
    [ProtoMember(7)] public SkinUI.RankMax? captainmax { get; set; }
    [ProtoMember(8), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(9)] public int skinid { get; set; }
    [ProtoMember(10, IsPacked = true)] public List<int> openSkin { get; set; } = [];

    [ProtoContract]
    public partial class RankMax : Extensible
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int quality { get; set; }
        [ProtoMember(3)] public int capacity { get; set; }
    }
}

[ProtoContract]
public partial class SkinUnlock : Extensible
{
    [ProtoMember(1)] public List<UpdateItem> updateItem { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> openSkin { get; set; } = [];
}

[ProtoContract]
public partial class SkinChange : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string resid { get; set; } = "";
    [ProtoMember(2)] public int skinid { get; set; }
    [ProtoMember(3)] public CaptainInfo? updateCaptain { get; set; }
}

[ProtoContract]
public partial class BenefitInfo : Extensible
{
    [ProtoMember(1)] public List<IdNum> item { get; set; } = [];
    [ProtoMember(2)] public int vipExp { get; set; }
    [ProtoMember(3)] public int feiqian { get; set; }
    [ProtoMember(4)] public int pearl { get; set; }
    [ProtoMember(5)] public int starfish { get; set; }
    [ProtoMember(6), DefaultValue("")] public string intro { get; set; } = "";
}
