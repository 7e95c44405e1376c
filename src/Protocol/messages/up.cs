// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;

namespace messages.up;

[ProtoContract]
public partial class Reg : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleId { get; set; } = "";
}

[ProtoContract]
public partial class HeartBeat : Extensible;

[ProtoContract]
public partial class PlayGame : Extensible;

[ProtoContract]
public partial class ExAddSnum : Extensible;

[ProtoContract]
public partial class ExitGame : Extensible;

[ProtoContract]
public partial class SceneDone : Extensible;

[ProtoContract]
public partial class Pos : Extensible
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class SceneLine : Extensible
{
    [ProtoMember(1)] public List<Pos> line { get; set; } = [];
}

[ProtoContract]
public partial class SceneStop : Extensible
{
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class Arrive : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ArrivePort : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ArriveNow : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class LeavePort : Extensible;

[ProtoContract]
public partial class ChatMessageLaba : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class WhereTrade : Extensible;

[ProtoContract]
public partial class ExEnter : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ExBuy : Extensible
{
    [ProtoMember(1)] public int goodsid { get; set; }
}

[ProtoContract]
public partial class ExSell : Extensible;

[ProtoContract]
public partial class ExUnlock : Extensible
{
    [ProtoMember(1)] public int goodsid { get; set; }
    [ProtoMember(2)] public int currency { get; set; }
}

[ProtoContract]
public partial class EgEnter : Extensible;

[ProtoContract]
public partial class EgUpdate : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class EpCity : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IdNum : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Gm : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string func { get; set; } = "";
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public int arg1 { get; set; }
    [ProtoMember(6), DefaultValue("")] public string arg2 { get; set; } = "";
}

[ProtoContract]
public partial class Recycle : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class StockUnlock : Extensible
{
    [ProtoMember(1)] public int num { get; set; }
}

[ProtoContract]
public partial class SceneWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ReplaceShip : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class Compose : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> shiplist { get; set; } = [];
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(4)] public int count { get; set; }
}

[ProtoContract]
public partial class UpgradeTree : Extensible
{
    [ProtoMember(1)] public bool isBirth { get; set; }
}

[ProtoContract]
public partial class HangStart : Extensible;

[ProtoContract]
public partial class HangStop : Extensible;

[ProtoContract]
public partial class HangFast : Extensible;

[ProtoContract]
public partial class Upgrade : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class UseShipExp : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class ShopEnter : Extensible;

[ProtoContract]
public partial class ShopBuy : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class UseDepot : Extensible
{
    [ProtoMember(1)] public int stockId { get; set; }
}

[ProtoContract]
public partial class Boatyard : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool isBirth { get; set; }
}

[ProtoContract]
public partial class PubWatch : Extensible;

[ProtoContract]
public partial class RefreshPub : Extensible;

[ProtoContract]
public partial class AutoRefreshPub : Extensible
{
    [ProtoMember(1)] public int quality { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class Hire : Extensible
{
    [ProtoMember(1)] public int pubid { get; set; }
}

[ProtoContract]
public partial class Fire : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainDemote : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainUpgrade : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainExcite : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int type { get; set; }
}

[ProtoContract]
public partial class CaptainExciteDetail : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class UpStar : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int captainid { get; set; }
}

[ProtoContract]
public partial class BuyDirect : Extensible
{
    [ProtoMember(1)] public List<IdNum> itemlist { get; set; } = [];
}

[ProtoContract]
public partial class Study : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(3)] public int tab { get; set; }
}

[ProtoContract]
public partial class Annul : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int kungfuid { get; set; }
    [ProtoMember(3)] public int tab { get; set; }
}

[ProtoContract]
public partial class UpKungfu : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int kungfuid { get; set; }
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(4)] public int tab { get; set; }
}

[ProtoContract]
public partial class Equip : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class Unequip : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class EquipAll : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class UnequipAll : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class Rob : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PkAniEnd : Extensible;

[ProtoContract]
public partial class GoodsChoose : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class GoodsUndo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ChooseEnd : Extensible;

[ProtoContract]
public partial class Bao : Extensible;

[ProtoContract]
public partial class ShowExpEnd : Extensible;

[ProtoContract]
public partial class MoveStart : Extensible;

[ProtoContract]
public partial class Sos : Extensible;

[ProtoContract]
public partial class Help : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Look : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class UserBrief : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class RankList : Extensible
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ShipBrief : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public int assignedId { get; set; }
}

[ProtoContract]
public partial class CaptainBrief : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public int assignedId { get; set; }
}

[ProtoContract]
public partial class RobQuick : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ChatMessageCamp : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatMessagePrivate : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string receive { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string receiveId { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitWatch : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int day { get; set; }
}

[ProtoContract]
public partial class OpenMail : Extensible
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class DeleteMail : Extensible
{
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class ReadMail : Extensible
{
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class WriteMail : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string addresser { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string content { get; set; } = "";
}

[ProtoContract]
public partial class GetMailAccessory : Extensible
{
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class GetMailAccessoryAll : Extensible;

[ProtoContract]
public partial class Strengthen : Extensible
{
    [ProtoMember(1)] public int stockId { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(3)] public bool tongbaoOpt { get; set; }
}

[ProtoContract]
public partial class FbAddNum : Extensible;

[ProtoContract]
public partial class FubenWatch : Extensible
{
    [ProtoMember(1)] public int fubenid { get; set; }
}

[ProtoContract]
public partial class GoFuben : Extensible
{
    [ProtoMember(1)] public int fubenid { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class LeaveRoad : Extensible;

[ProtoContract]
public partial class TreasureChoose : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> idlist { get; set; } = [];
}

[ProtoContract]
public partial class TreasureTransfer : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> idlist { get; set; } = [];
}

[ProtoContract]
public partial class TreasureUndo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TreasureEnd : Extensible;

[ProtoContract]
public partial class FubenUI : Extensible;

[ProtoContract]
public partial class CompleteFuben : Extensible;

[ProtoContract]
public partial class UseCaptainExp : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmit : Extensible;

[ProtoContract]
public partial class DailyTaskSubmit : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmit : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskChange : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class AchievementSubmit : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class MySave : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> data1 { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> data2 { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> data3 { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> data4 { get; set; } = [];
    [ProtoMember(5, IsPacked = true)] public List<int> data5 { get; set; } = [];
}

[ProtoContract]
public partial class Announcement : Extensible;

[ProtoContract]
public partial class DeleteMailAll : Extensible;

[ProtoContract]
public partial class OpenWhisper : Extensible;

[ProtoContract]
public partial class DeleteWhisper : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class ReadWhisper : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class WriteWhisper : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UserFinder : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseUI : Extensible;

[ProtoContract]
public partial class Purchase : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseCardUI : Extensible;

[ProtoContract]
public partial class PurchaseCard : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}

[ProtoContract]
public partial class VipUI : Extensible;

[ProtoContract]
public partial class GetVipGift : Extensible
{
    [ProtoMember(1)] public int level { get; set; }
}

[ProtoContract]
public partial class FirstRechargeUI : Extensible;

[ProtoContract]
public partial class GetFirstRecharge : Extensible;

[ProtoContract]
public partial class PurchaseWeixin : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class CampProfitChampion : Extensible;

[ProtoContract]
public partial class DareEnter : Extensible;

[ProtoContract]
public partial class DareLeave : Extensible;

[ProtoContract]
public partial class DareAward : Extensible;

[ProtoContract]
public partial class DareRankList : Extensible
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class Dare : Extensible
{
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class FightWatch : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class ActBossWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedActUI : Extensible;

[ProtoContract]
public partial class TimedLoginWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedLoginAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseApple : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class SignAward : Extensible;

[ProtoContract]
public partial class CompleteShare : Extensible
{
    [ProtoMember(1)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class FreeCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class OpenCardBag : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class FormulaWatch : Extensible;

[ProtoContract]
public partial class OneKeyComboWatch : Extensible;

[ProtoContract]
public partial class OneKeyCombo : Extensible;

[ProtoContract]
public partial class TimedTongbaoWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedTongbaoAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
}

[ProtoContract]
public partial class TimedRankWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class FormulaTryWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseAlipay : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseWelkorkey : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Binding : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string username { get; set; } = "";
}

[ProtoContract]
public partial class TimeTaskSubmit : Extensible;

[ProtoContract]
public partial class GetFuliVip : Extensible;

[ProtoContract]
public partial class LevelTaskSubmit : Extensible;

[ProtoContract]
public partial class ChatMessageYY : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangServer : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangCamp : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PlayYuanyang : Extensible;

[ProtoContract]
public partial class GetDayWuzi : Extensible;

[ProtoContract]
public partial class UseWuziCard : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class AwardCodeUI : Extensible;

[ProtoContract]
public partial class AwardCodeExchange : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string code { get; set; } = "";
}

[ProtoContract]
public partial class ArmyWatch : Extensible
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ArmyWatchMe : Extensible;

[ProtoContract]
public partial class JoinArmy : Extensible
{
    [ProtoMember(1)] public int price { get; set; }
}

[ProtoContract]
public partial class QuitArmy : Extensible;

[ProtoContract]
public partial class HireArmy : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class NpcArmyWatch : Extensible;

[ProtoContract]
public partial class RefreshNpcArmy : Extensible;

[ProtoContract]
public partial class HireNpcArmy : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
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
}

[ProtoContract]
public partial class GetArmyText : Extensible;

[ProtoContract]
public partial class OrderYyb : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseYyb : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseYijie : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class BoatyardYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ComposeProgressYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ComposeYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> shiplist { get; set; } = [];
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class MaterialCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class ExEnterYY : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ExSellYY : Extensible
{
    [ProtoMember(1)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class ExWatchYY : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int day { get; set; }
}

[ProtoContract]
public partial class DiaobaoYY : Extensible
{
    [ProtoMember(1)] public bool dualOpt { get; set; }
    [ProtoMember(2)] public bool slowOpt { get; set; }
    [ProtoMember(3)] public int ending { get; set; }
    [ProtoMember(4)] public bool dualSucc { get; set; }
}

[ProtoContract]
public partial class TimedStarfishWatch : Extensible;

[ProtoContract]
public partial class TimedBossWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RobYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool isRobbed { get; set; }
}

[ProtoContract]
public partial class DiaobaoStart : Extensible;

[ProtoContract]
public partial class DiaobaoStop : Extensible;

[ProtoContract]
public partial class RobQuickYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedWelfareWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedCollectionWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedCollectionAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FillInviteCode : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string code { get; set; } = "";
}

[ProtoContract]
public partial class InviteUI : Extensible;

[ProtoContract]
public partial class GetFriendGift : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SiegeUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class Siege : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SiegeWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class GovernorUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetNativeTax : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetExTax : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class UseArmValCard : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
}

[ProtoContract]
public partial class GetArmValText : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int pos { get; set; }
}

[ProtoContract]
public partial class CompeteJoin : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int pos { get; set; }
    [ProtoMember(3)] public int price { get; set; }
}

[ProtoContract]
public partial class CompeteExit : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteWatchLast : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class FightWatchYY : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class XunbaoUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class XunbaoGo : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class XunbaoAct : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class PurchaseHuawei : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseVivo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseOppo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class RankListYY : Extensible
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class JewelCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class BadgeCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class UpCapacity : Extensible
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
}

[ProtoContract]
public partial class UpCapacityProgress : Extensible
{
    [ProtoMember(1)] public int upId { get; set; }
}

[ProtoContract]
public partial class PalaceCaptain : Extensible;

[ProtoContract]
public partial class UpCapacityCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseAligames : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseQihoo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class TiantiUI : Extensible;

[ProtoContract]
public partial class TiantiChange : Extensible;

[ProtoContract]
public partial class TiantiDare : Extensible;

[ProtoContract]
public partial class TitleUI : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class UpTitle : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PalacePlayer : Extensible
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ShopEnterYY : Extensible;

[ProtoContract]
public partial class ShopBuyYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyNews : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyGoods : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyTrade : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyCompete : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyReport : Extensible
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class MainTaskSubmitYY : Extensible;

[ProtoContract]
public partial class DailyTaskSubmitYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmitYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskChangeYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class AchievementSubmitYY : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseYuewen : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseGuaimao : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class TreasureWatch : Extensible;

[ProtoContract]
public partial class TiantiWatch : Extensible;

[ProtoContract]
public partial class PurchaseBaidu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseXiaomi : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseMeizu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseNubia : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class UserBriefYY : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHaima : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class UnequipAllCaptain : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class EquipAllCaptain : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class TimedYuanyangLostWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedRebateWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedRebateAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class XunbaoRareWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class DiaobaoRareWatch : Extensible;

[ProtoContract]
public partial class MyZone : Extensible;

[ProtoContract]
public partial class OrderGoogle : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGoogle : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeGoogle : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class OrderApple : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeApple : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class OrderAppota : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeyou : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class CaptainOwning : Extensible;

[ProtoContract]
public partial class CaptainCombo : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class Resolve : Extensible
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class Fuse : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class RefreshShop : Extensible
{
    [ProtoMember(1)] public int stockId { get; set; }
}

[ProtoContract]
public partial class PurchaseQiangwan : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLenovo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ZhengbaEnter : Extensible;

[ProtoContract]
public partial class ZhengbaLeave : Extensible;

[ProtoContract]
public partial class ZhengbaDare : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeshu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseHigame : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseSamsung : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ZhengbaGroupWatch : Extensible;

[ProtoContract]
public partial class ZhengbaChampion : Extensible;

[ProtoContract]
public partial class PurchaseWeilaihudong : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class AbandonGoods : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class NewbieActUI : Extensible;

[ProtoContract]
public partial class NewbieLoginWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieLoginAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
}

[ProtoContract]
public partial class NewbieRankWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieRebateWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieRebateAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseAnzhi : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseGionee : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Act4BossUI : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Act4BossSceneWatch : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class MiniMapUI : Extensible;

[ProtoContract]
public partial class GetAct4AttackAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class GetAct4DamageAward : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseYidu : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class OrderAmazon : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseAmazon : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeAmazon : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHisense : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseCoolpad : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ExploreWatch : Extensible;

[ProtoContract]
public partial class ExploreDare : Extensible;

[ProtoContract]
public partial class GetDayHorn : Extensible;

[ProtoContract]
public partial class PurchaseBilibili : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeEnter : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeLeave : Extensible;

[ProtoContract]
public partial class IndiaSiegeWatch : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaEquip : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class IndiaUnequip : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class IndiaEquipAll : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class IndiaUnequipAll : Extensible
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class IndiaReselect : Extensible;

[ProtoContract]
public partial class IndiaReplaceShip : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class IndiaSiege : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteUI : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteDare : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteWithdraw : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetCityTreasure : Extensible
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoQuery : Extensible;

[ProtoContract]
public partial class IndiaXunbaoEnter : Extensible;

[ProtoContract]
public partial class IndiaXunbaoAct : Extensible
{
    [ProtoMember(1)] public int eventid { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoAbandon : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoWithdraw : Extensible;

[ProtoContract]
public partial class IndiaUpCapacityCombo : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCrack : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeUI : Extensible;

[ProtoContract]
public partial class IndiaChallengeWatch : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class IndiaChallengeDare : Extensible
{
    [ProtoMember(1)] public int rank { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeAward : Extensible
{
    [ProtoMember(1)] public int stage { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeChange : Extensible;

[ProtoContract]
public partial class SkinUI : Extensible;

[ProtoContract]
public partial class SkinUnlock : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SkinChange : Extensible
{
    [ProtoMember(1)] public int id { get; set; }
}
