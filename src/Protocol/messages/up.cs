// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;
using Protocol;

namespace messages.up;

[ProtoContract]
public partial class Reg : Record
{
    /// <summary>
    /// The member number in ProtoMember, here 1, is what identifies the value in the encoded data,
    /// and the C# name is not sent. Renaming the property only affects C# callers, while changing
    /// the number makes old and new peers misread each other. The DefaultValue of "" makes the
    /// serializer skip an empty string, and the initializer gives the receiver "" back instead of
    /// null. Both have to stay in step, because a different initializer would turn a skipped empty
    /// string into some other value.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleId { get; set; } = "";
}

[ProtoContract]
public partial class HeartBeat : Record;

[ProtoContract]
public partial class PlayGame : Record;

[ProtoContract]
public partial class ExAddSnum : Record;

[ProtoContract]
public partial class ExitGame : Record;

[ProtoContract]
public partial class SceneDone : Record;

[ProtoContract]
public partial class Pos : Record
{
    /// <summary>
    /// An int has no presence flag here. Under protobuf-net's default settings a zero is left out
    /// of the data and the reader keeps the int's own zero, so "x is 0" and "x was not set" look
    /// the same to the receiver. The value 3 is written as the two bytes 08 03, where 08 is member
    /// 1 with the varint wire type.
    /// </summary>
    [ProtoMember(1)] public int x { get; set; }
    /// <summary>
    /// Plain int members use the ordinary varint form, so size depends on the value: 300 takes two
    /// bytes (AC 02) after the key byte 10. Negative coordinates are allowed but cost ten bytes for
    /// the value, since the sign is extended to 64 bits.
    /// </summary>
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class SceneLine : Record
{
    /// <summary>
    /// The points are written one after another in list order, and the receiver rebuilds them in
    /// that order, so the order of the path is carried without an index. A point at 0,0 still takes
    /// up an entry even though both of its members are skipped. A null entry makes serialization
    /// fail.
    /// </summary>
    [ProtoMember(1)] public List<Pos> line { get; set; } = [];
}

[ProtoContract]
public partial class SceneStop : Record
{
    /// <summary>
    /// The coordinates are held directly here and not through a nested Pos, so a change to the
    /// members of Pos does not reach this message. Keep x as 1 and y as 2 by hand if the two are
    /// meant to match.
    /// </summary>
    [ProtoMember(1)] public int x { get; set; }
    [ProtoMember(2)] public int y { get; set; }
}

[ProtoContract]
public partial class Arrive : Record
{
    /// <summary>
    /// Arrive, ArrivePort and ArriveNow each carry just this one int under the same number, so
    /// their fields alone cannot tell them apart. The meaning comes from the message type, and
    /// whoever sends or dispatches them must keep that type with the data.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ArrivePort : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ArriveNow : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class LeavePort : Record;

[ProtoContract]
public partial class ChatMessageLaba : Record
{
    /// <summary>
    /// Text is encoded as UTF-8 with a length in front that counts bytes, not characters: "hi"
    /// becomes 0A 02 68 69. Nothing in this class limits the length or rejects an empty message, so
    /// any such rule belongs to the code that handles it.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class WhereTrade : Record;

[ProtoContract]
public partial class ExEnter : Record
{
    /// <summary>
    /// Holds a bare city number with no check against a list of known cities. An omitted value
    /// arrives as 0, so a handler sees 0 both for a sender that forgot to set it and for one that
    /// chose 0.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ExBuy : Record
{
    /// <summary>
    /// ExBuy names the goods but carries no quantity or price, and ExSell carries nothing at all,
    /// so whoever handles them has to find those details outside the message.
    /// </summary>
    [ProtoMember(1)] public int goodsid { get; set; }
}

[ProtoContract]
public partial class ExSell : Record;

[ProtoContract]
public partial class ExUnlock : Record
{
    /// <summary>
    /// The goods and the currency travel as two separate numbers, in contrast to ExBuy, which has
    /// the goods alone at the same number.
    /// </summary>
    [ProtoMember(1)] public int goodsid { get; set; }
    /// <summary>
    /// A plain int and not an enum, so the type system accepts any value. A currency of 0 is not
    /// written and cannot be told from a currency left unset.
    /// </summary>
    [ProtoMember(2)] public int currency { get; set; }
}

[ProtoContract]
public partial class EgEnter : Record;

[ProtoContract]
public partial class EgUpdate : Record
{
    /// <summary>
    /// The ship is given by number alone. The level or cost of the update is not part of the
    /// request, so the sender cannot state what it expects.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class EpCity : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IdNum : Record
{
    /// <summary>
    /// IdNum is the element type of the stocklist and itemlist members in this namespace, so a
    /// change to its two members alters the encoding of all the messages that hold such a list,
    /// from Recycle through Compose to Fuse.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// An entry with num 0 is still sent as an entry that has just its id, so it is not dropped
    /// from the list. Negative counts are representable too, which means a consumer that needs a
    /// positive amount has to check for it.
    /// </summary>
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Gm : Record
{
    /// <summary>
    /// One message serves many commands: func is a free string, and the members below are optional
    /// arguments for it. Members left at "" or 0 cost no bytes, so a command that needs just func
    /// and id sends those two.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string func { get; set; } = "";
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int num { get; set; }
    /// <summary>
    /// The two spare arguments differ in type, arg1 being an int and arg2 a string, so they cannot
    /// be swapped. A value of 0 in arg1 looks the same to the receiver as no argument.
    /// </summary>
    [ProtoMember(5)] public int arg1 { get; set; }
    [ProtoMember(6), DefaultValue("")] public string arg2 { get; set; } = "";
}

[ProtoContract]
public partial class Recycle : Record
{
    /// <summary>
    /// A list and not a dictionary, so the same id can appear twice, for example id 7 with num 2
    /// and again id 7 with num 3. Both entries arrive as they were sent; code that needs a total of
    /// 5 has to add them itself.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class StockUnlock : Record
{
    [ProtoMember(1)] public int num { get; set; }
}

[ProtoContract]
public partial class SceneWatch : Record
{
    /// <summary>
    /// Watching is requested by id with no flag for stopping, so a handler that wants an "off"
    /// state can only get it from a particular id value or from another message.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ReplaceShip : Record
{
    /// <summary>
    /// Packing puts all the numbers behind one key and one length, so 1, 2 and 300 become 0A 04 01
    /// 02 AC 02 instead of repeating the key for each. Order is kept and duplicates are not
    /// removed. An empty list writes nothing, and the initializer makes the receiver see an empty
    /// list, not null.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class Compose : Record
{
    /// <summary>
    /// Compose mixes single values with two lists under numbers 1 to 4. New members need an unused
    /// number, because reusing one of these would make existing data decode into the wrong
    /// property.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Ships are listed by bare id, one entry per ship, while stock below is given as id and amount
    /// pairs. Packing works here because the elements are ints.
    /// </summary>
    [ProtoMember(2, IsPacked = true)] public List<int> shiplist { get; set; } = [];
    /// <summary>
    /// This list is not packed, since the packed form exists just for primitive numbers and IdNum
    /// is a message. Each entry gets its own key and length.
    /// </summary>
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
    /// <summary>
    /// Separate from the num inside each stocklist entry. The class does not say or enforce how the
    /// two relate, so sender and handler must agree on whether the listed amounts already include
    /// this multiplier.
    /// </summary>
    [ProtoMember(4)] public int count { get; set; }
}

[ProtoContract]
public partial class UpgradeTree : Record
{
    /// <summary>
    /// False is the default and is not written, so an unset flag and an explicit false are the same
    /// to the receiver. True is sent as 08 01.
    /// </summary>
    [ProtoMember(1)] public bool isBirth { get; set; }
}

[ProtoContract]
public partial class HangStart : Record;

[ProtoContract]
public partial class HangStop : Record;

[ProtoContract]
public partial class HangFast : Record;

[ProtoContract]
public partial class Upgrade : Record
{
    /// <summary>
    /// Upgrade, EgUpdate and several equip messages all identify a ship by an int called shipid
    /// under number 1, so helpers that fill them in can treat that member alike, though there is no
    /// shared interface in these declarations.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class UseShipExp : Record
{
    /// <summary>
    /// The ship comes first and the stock spent on it second. UseCaptainExp has a stocklist too but
    /// under number 1 and with no target id, so the two layouts are not interchangeable.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class ShopEnter : Record;

[ProtoContract]
public partial class ShopBuy : Record
{
    /// <summary>
    /// The id names what to buy and the next member says how many. Both default to 0, so a blank
    /// ShopBuy decodes without error as id 0 and count 0; decoding gives no sign that something was
    /// left out.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class UseDepot : Record
{
    /// <summary>
    /// Spelled with a capital I, as in Equip and Strengthen, while shipid and captainid are all
    /// lower case. Code that finds properties by name has to allow for both styles.
    /// </summary>
    [ProtoMember(1)] public int stockId { get; set; }
}

[ProtoContract]
public partial class Boatyard : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Boatyard keeps this flag under number 2, but UpgradeTree has a member of the same name under
    /// number 1. The number counts only within its own message, so the two do not clash.
    /// </summary>
    [ProtoMember(2)] public bool isBirth { get; set; }
}

[ProtoContract]
public partial class PubWatch : Record;

[ProtoContract]
public partial class RefreshPub : Record;

[ProtoContract]
public partial class AutoRefreshPub : Record
{
    /// <summary>
    /// The pair tells an automatic refresh what quality to look for and a count. Neither has a
    /// range check here, and RefreshPub, the single form, takes no settings at all.
    /// </summary>
    [ProtoMember(1)] public int quality { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class Hire : Record
{
    /// <summary>
    /// Hiring refers to a pubid, whereas Fire and the other captain messages use captainid. The two
    /// are separate numbers by name, so one should not be passed in place of the other.
    /// </summary>
    [ProtoMember(1)] public int pubid { get; set; }
}

[ProtoContract]
public partial class Fire : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainDemote : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainUpgrade : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class CaptainExcite : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
    /// <summary>
    /// A plain number selects the kind of action, which lets new kinds be added without touching
    /// this class. The receiver must be ready for values it does not know, since decoding accepts
    /// any int.
    /// </summary>
    [ProtoMember(2)] public int type { get; set; }
}

[ProtoContract]
public partial class CaptainExciteDetail : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
}

[ProtoContract]
public partial class UpStar : Record
{
    /// <summary>
    /// In this message the list has number 1 and the captain number 2, the reverse of Study just
    /// below. Rearranging the numbers to look alike would break decoding, because one is a
    /// length-prefixed entry and the other a varint.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int captainid { get; set; }
}

[ProtoContract]
public partial class BuyDirect : Record
{
    /// <summary>
    /// Called itemlist where the sibling messages say stocklist, but with the same IdNum element
    /// and so the same encoding. Several purchases can go in one request, in list order.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> itemlist { get; set; } = [];
}

[ProtoContract]
public partial class Study : Record
{
    /// <summary>
    /// The captain who learns is number 1, followed by the stock used and the tab. Changing the
    /// order of the property declarations is harmless, as the attributes and not the source order
    /// fix the encoding.
    /// </summary>
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(3)] public int tab { get; set; }
}

[ProtoContract]
public partial class Annul : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int kungfuid { get; set; }
    /// <summary>
    /// The tab is number 3 here and in Study, but number 4 in UpKungfu, where a stocklist sits at
    /// 3. Code that builds these messages by hand must not assume one fixed position.
    /// </summary>
    [ProtoMember(3)] public int tab { get; set; }
}

[ProtoContract]
public partial class UpKungfu : Record
{
    /// <summary>
    /// The captain and kungfu ids match Annul at numbers 1 and 2; the members differ from number 3
    /// on, where this message adds the stock to be used up.
    /// </summary>
    [ProtoMember(1)] public int captainid { get; set; }
    [ProtoMember(2)] public int kungfuid { get; set; }
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(4)] public int tab { get; set; }
}

[ProtoContract]
public partial class Equip : Record
{
    /// <summary>
    /// Three ids describe one change of equipment: the ship, the stock item and the captain. As all
    /// of them are ints, the compiler cannot catch a mix-up, for example a stockId assigned to
    /// shipid.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    /// <summary>
    /// Left at 0 when the sender does not set it, in which case the member is not sent. Any
    /// difference between equipping a ship and equipping a captain has to be read from such values,
    /// since there is no separate flag.
    /// </summary>
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class Unequip : Record
{
    /// <summary>
    /// Unequip has the same three members and numbers as Equip, so a Unequip body decodes as a
    /// valid Equip with the opposite meaning. Picking the right message type is what keeps the two
    /// actions apart.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class EquipAll : Record
{
    /// <summary>
    /// Takes the ship alone and lets the receiver choose the items. EquipAllCaptain has the same
    /// single member, so here too only the type separates the two requests.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class UnequipAll : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class Rob : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PkAniEnd : Record;

[ProtoContract]
public partial class GoodsChoose : Record
{
    /// <summary>
    /// An id and num pair written out as direct members, with the same numbers as IdNum. GoodsUndo
    /// takes just the id, so an undo cannot ask for part of the amount back.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class GoodsUndo : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ChooseEnd : Record;

[ProtoContract]
public partial class Bao : Record;

[ProtoContract]
public partial class ShowExpEnd : Record;

[ProtoContract]
public partial class MoveStart : Record;

[ProtoContract]
public partial class Sos : Record;

[ProtoContract]
public partial class Help : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Look : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class UserBrief : Record
{
    /// <summary>
    /// Players are identified by a string roleid, unlike ships, captains and stock, which use ints.
    /// The lower-case spelling here differs from roleId in Reg, so the two properties are not
    /// interchangeable in C# code even though both use number 1.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    /// <summary>
    /// The server accompanies the name, and both may be left empty. A handler has to decide which
    /// identifier counts when the roleid and the name and server pair are all filled in, as the
    /// class sets no priority.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class RankList : Record
{
    /// <summary>
    /// The list to show is chosen by a plain int and the page by the next member, so one message
    /// type covers several rankings.
    /// </summary>
    [ProtoMember(1)] public int type { get; set; }
    /// <summary>
    /// Paging is by page number with no page size, so the sender cannot ask for a certain number of
    /// rows. Page 0 is not written and reads back as 0, which makes it the page a sender gets by
    /// leaving the member unset.
    /// </summary>
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ShipBrief : Record
{
    /// <summary>
    /// The owner is part of the request, so the pair of roleid and assignedId picks out a ship that
    /// may belong to another player. CaptainBrief uses the same pair for captains.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public int assignedId { get; set; }
}

[ProtoContract]
public partial class CaptainBrief : Record
{
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
    [ProtoMember(2)] public int assignedId { get; set; }
}

[ProtoContract]
public partial class RobQuick : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ChatMessageCamp : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatMessagePrivate : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
    /// <summary>
    /// The recipient can be described by receive and server or by receiveId, all of them strings
    /// that default to "". Nothing here makes the sender fill in at least one, so a message with no
    /// recipient can be encoded and decoded without error.
    /// </summary>
    [ProtoMember(2), DefaultValue("")] public string receive { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string server { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string receiveId { get; set; } = "";
}

[ProtoContract]
public partial class CampProfitWatch : Record
{
    /// <summary>
    /// Three ints pick out one page of one camp's figures for one day. Because 0 is never sent for
    /// them under the default settings, any special use of 0 is also what an empty request means.
    /// </summary>
    [ProtoMember(1)] public int campid { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
    [ProtoMember(3)] public int day { get; set; }
}

[ProtoContract]
public partial class OpenMail : Record
{
    /// <summary>
    /// The mail type and page are sent together because the request keeps no state of its own. To
    /// read the next page, a sender repeats the type and raises pagenum.
    /// </summary>
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class DeleteMail : Record
{
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class ReadMail : Record
{
    /// <summary>
    /// ReadMail, DeleteMail and GetMailAccessory share this one int member under number 1, so a
    /// body sent under the wrong type would still decode, for instance as a deletion in place of a
    /// read.
    /// </summary>
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class WriteMail : Record
{
    /// <summary>
    /// Judging by its place beside server, this name is looked up together with it. No sender id is
    /// among the members, so a handler that needs the sender has to get it from elsewhere.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string addresser { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    /// <summary>
    /// Text and content are two separate strings with their own numbers, 3 and 4. Since both have
    /// the same type, swapping them would compile and decode without any error.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string content { get; set; } = "";
}

[ProtoContract]
public partial class GetMailAccessory : Record
{
    [ProtoMember(1)] public int mailId { get; set; }
}

[ProtoContract]
public partial class GetMailAccessoryAll : Record;

[ProtoContract]
public partial class Strengthen : Record
{
    [ProtoMember(1)] public int stockId { get; set; }
    /// <summary>
    /// The item being improved is in stockId, and this list holds further stock entries. The class
    /// does not prevent the target from also appearing in the list, so that overlap has to be
    /// handled by the consumer.
    /// </summary>
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
    /// <summary>
    /// An opt-in flag: a sender that does not set it gets false, so the option stays off for
    /// clients that know nothing of this member.
    /// </summary>
    [ProtoMember(3)] public bool tongbaoOpt { get; set; }
}

[ProtoContract]
public partial class FbAddNum : Record;

[ProtoContract]
public partial class FubenWatch : Record
{
    [ProtoMember(1)] public int fubenid { get; set; }
}

[ProtoContract]
public partial class GoFuben : Record
{
    [ProtoMember(1)] public int fubenid { get; set; }
    /// <summary>
    /// The flag defaults to false, so the ordinary request is the unforced one and the sender has
    /// to set true on purpose. When true it is written as 10 01.
    /// </summary>
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class LeaveRoad : Record;

[ProtoContract]
public partial class TreasureChoose : Record
{
    /// <summary>
    /// TreasureChoose and TreasureTransfer both send a whole packed batch of ids, while
    /// TreasureUndo takes a single id. Taking back a batch of three therefore needs three undo
    /// messages.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> idlist { get; set; } = [];
}

[ProtoContract]
public partial class TreasureTransfer : Record
{
    [ProtoMember(1, IsPacked = true)] public List<int> idlist { get; set; } = [];
}

[ProtoContract]
public partial class TreasureUndo : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TreasureEnd : Record;

[ProtoContract]
public partial class FubenUI : Record;

[ProtoContract]
public partial class CompleteFuben : Record;

[ProtoContract]
public partial class UseCaptainExp : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class MainTaskSubmit : Record;

[ProtoContract]
public partial class DailyTaskSubmit : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmit : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskChange : Record
{
    /// <summary>
    /// RewardTaskSubmit has the same id under the same number. Sent under the wrong type, a change
    /// request would still decode as a submit, and the extra flag would be passed over as an
    /// unknown member.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class AchievementSubmit : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class MySave : Record
{
    /// <summary>
    /// The five lists are independent and may differ in length, so nothing ties entry 4 of one to
    /// entry 4 of another. Each is packed under its own number. Zeros inside a packed list are
    /// kept, unlike a lone int that is 0: the list 5, 0 becomes 0A 02 05 00, so positions survive.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> data1 { get; set; } = [];
    [ProtoMember(2, IsPacked = true)] public List<int> data2 { get; set; } = [];
    [ProtoMember(3, IsPacked = true)] public List<int> data3 { get; set; } = [];
    [ProtoMember(4, IsPacked = true)] public List<int> data4 { get; set; } = [];
    /// <summary>
    /// A list left empty writes nothing, which means a receiver cannot tell "clear this list" from
    /// "this list was not sent". Decoding into an object that already has entries appends to them
    /// by default, so use a new MySave for each message.
    /// </summary>
    [ProtoMember(5, IsPacked = true)] public List<int> data5 { get; set; } = [];
}

[ProtoContract]
public partial class Announcement : Record;

[ProtoContract]
public partial class DeleteMailAll : Record;

[ProtoContract]
public partial class OpenWhisper : Record;

[ProtoContract]
public partial class DeleteWhisper : Record
{
    /// <summary>
    /// The whisper messages address the other player by name and server, not by roleid. The same
    /// two numbers are used in ReadWhisper, WriteWhisper and UserFinder.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class ReadWhisper : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class WriteWhisper : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
    /// <summary>
    /// The text follows the name and server pair. A ReadWhisper reader given this body would pass
    /// over number 3 as unknown, so the text would be lost without an error.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class UserFinder : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string server { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseUI : Record;

[ProtoContract]
public partial class Purchase : Record
{
    /// <summary>
    /// Both values are carried as opaque strings. Send them exactly as received, because a
    /// signature covers the exact characters and even a change in white space can make a later
    /// check fail.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseCardUI : Record;

[ProtoContract]
public partial class PurchaseCard : Record
{
    /// <summary>
    /// PurchaseCard repeats the layout of Purchase, so the type tells a card purchase from an
    /// ordinary one. A change to either pair of members does not carry over to the other.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}

[ProtoContract]
public partial class VipUI : Record;

[ProtoContract]
public partial class GetVipGift : Record
{
    [ProtoMember(1)] public int level { get; set; }
}

[ProtoContract]
public partial class FirstRechargeUI : Record;

[ProtoContract]
public partial class GetFirstRecharge : Record;

[ProtoContract]
public partial class PurchaseWeixin : Record
{
    /// <summary>
    /// The id is a string here, unlike the int id of ShopBuy and most other messages, so it is
    /// written with a length and not as a varint. Changing it to int would make existing data
    /// unreadable.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    /// <summary>
    /// Several of the purchase messages below repeat this pair of string id and int num, each as
    /// its own type. There is no common base for the pair, so a change meant for all of them must
    /// be made in each entry.
    /// </summary>
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class CampProfitChampion : Record;

[ProtoContract]
public partial class DareEnter : Record;

[ProtoContract]
public partial class DareLeave : Record;

[ProtoContract]
public partial class DareAward : Record;

[ProtoContract]
public partial class DareRankList : Record
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class Dare : Record
{
    /// <summary>
    /// The opponent is named by rank, not by player, and the message does not say who held that
    /// rank when it was sent. If ranks move in the meantime, the receiver sees just the number.
    /// </summary>
    [ProtoMember(1)] public int rank { get; set; }
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class FightWatch : Record
{
    /// <summary>
    /// Fights are identified by a string, so leading zeros and letters survive. FightWatchYY uses
    /// the same member and number.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class ActBossWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedActUI : Record;

[ProtoContract]
public partial class TimedLoginWatch : Record
{
    /// <summary>
    /// TimedLoginWatch asks about an activity and TimedLoginAward claims from it, both with just
    /// this id. The same split into a watch and an award message is found in the tongbao, rebate
    /// and collection groups.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedLoginAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseApple : Record
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class SignAward : Record;

[ProtoContract]
public partial class CompleteShare : Record
{
    /// <summary>
    /// The one member is a flag, so a normal message with false has no member data at all; an empty
    /// body is valid and means not forced.
    /// </summary>
    [ProtoMember(1)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class FreeCombo : Record
{
    /// <summary>
    /// FreeCombo has ingredients and no formula id. FormulaCombo keeps its list under the same
    /// number 1 and adds the id under 2, so a FormulaCombo body read as FreeCombo would lose just
    /// the id.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCombo : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class OpenCardBag : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class FormulaWatch : Record;

[ProtoContract]
public partial class OneKeyComboWatch : Record;

[ProtoContract]
public partial class OneKeyCombo : Record;

[ProtoContract]
public partial class TimedTongbaoWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedTongbaoAward : Record
{
    /// <summary>
    /// Two levels of id are needed to claim: this one and id2 under number 2. TimedTongbaoWatch
    /// sends just the first, so a watch request covers the whole activity and an award request one
    /// part of it.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
}

[ProtoContract]
public partial class TimedRankWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class FormulaTryWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseAlipay : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseWelkorkey : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Binding : Record
{
    /// <summary>
    /// The message holds a user name and no password or token, so any proof of identity has to come
    /// by another route.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string username { get; set; } = "";
}

[ProtoContract]
public partial class TimeTaskSubmit : Record;

[ProtoContract]
public partial class GetFuliVip : Record;

[ProtoContract]
public partial class LevelTaskSubmit : Record;

[ProtoContract]
public partial class ChatMessageYY : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangServer : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class ChatYuanyangCamp : Record
{
    [ProtoMember(1), DefaultValue("")] public string msg { get; set; } = "";
}

[ProtoContract]
public partial class PlayYuanyang : Record;

[ProtoContract]
public partial class GetDayWuzi : Record;

[ProtoContract]
public partial class UseWuziCard : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class AwardCodeUI : Record;

[ProtoContract]
public partial class AwardCodeExchange : Record
{
    /// <summary>
    /// The int id and the string code are both needed to describe an exchange. The code is sent as
    /// typed, with no trimming or change of case in this class.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string code { get; set; } = "";
}

[ProtoContract]
public partial class ArmyWatch : Record
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ArmyWatchMe : Record;

[ProtoContract]
public partial class JoinArmy : Record
{
    /// <summary>
    /// A price given by the sender. It is any int, negative ones included, so the range has to be
    /// enforced where the message is handled.
    /// </summary>
    [ProtoMember(1)] public int price { get; set; }
}

[ProtoContract]
public partial class QuitArmy : Record;

[ProtoContract]
public partial class HireArmy : Record
{
    /// <summary>
    /// HireArmy points at a player through a string roleid, while HireNpcArmy uses an int id, also
    /// under number 1. The wire types differ, so the two bodies cannot stand in for each other.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class NpcArmyWatch : Record;

[ProtoContract]
public partial class RefreshNpcArmy : Record;

[ProtoContract]
public partial class HireNpcArmy : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class ReplaceArmy : Record
{
    /// <summary>
    /// Packed in the same way as masterList in ReplaceShip and under the same number, but the C#
    /// name ends in 2, so shared code cannot reach both through one property name.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> masterList2 { get; set; } = [];
}

[ProtoContract]
public partial class FireArmy : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class GetArmyText : Record;

[ProtoContract]
public partial class OrderYyb : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseYyb : Record
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseYijie : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class BoatyardYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class ComposeProgressYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ComposeYY : Record
{
    /// <summary>
    /// Numbers 1 to 3 match Compose, but this version has no count. A Compose body with count 5
    /// read as ComposeYY would drop the 5 without an error.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2, IsPacked = true)] public List<int> shiplist { get; set; } = [];
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class MaterialCombo : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class ExEnterYY : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class ExSellYY : Record
{
    /// <summary>
    /// ExSell has no members, while this variant lets the sender force the sale. With the flag
    /// false the member data is the same as that of ExSell.
    /// </summary>
    [ProtoMember(1)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class ExWatchYY : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// The day is a plain int, not a date type, so the starting point and direction of counting are
    /// a matter of agreement between sender and receiver.
    /// </summary>
    [ProtoMember(2)] public int day { get; set; }
}

[ProtoContract]
public partial class DiaobaoYY : Record
{
    /// <summary>
    /// Four settings and results share one message: dualOpt and slowOpt are options, and ending and
    /// dualSucc describe how it went. All are stated by the sender, so the receiver learns the
    /// outcome from these members and not by working it out from the message.
    /// </summary>
    [ProtoMember(1)] public bool dualOpt { get; set; }
    [ProtoMember(2)] public bool slowOpt { get; set; }
    [ProtoMember(3)] public int ending { get; set; }
    /// <summary>
    /// Nothing links this flag to dualOpt, so a message can have dualSucc true while dualOpt is
    /// false. A consumer that relies on the pair must compare them itself.
    /// </summary>
    [ProtoMember(4)] public bool dualSucc { get; set; }
}

[ProtoContract]
public partial class TimedStarfishWatch : Record;

[ProtoContract]
public partial class TimedBossWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RobYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// RobYY adds this flag to the id that Rob already has under number 1. Because false is
    /// skipped, a RobYY with false has the same member data as a Rob.
    /// </summary>
    [ProtoMember(2)] public bool isRobbed { get; set; }
}

[ProtoContract]
public partial class DiaobaoStart : Record;

[ProtoContract]
public partial class DiaobaoStop : Record;

[ProtoContract]
public partial class RobQuickYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedWelfareWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedCollectionWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedCollectionAward : Record
{
    /// <summary>
    /// Extends the id and id2 pair of TimedTongbaoAward with a list of stock under number 3. An
    /// empty list is not sent, so it reads back as an empty list, and a claim that needs stock must
    /// be checked for that case.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
    [ProtoMember(3)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FillInviteCode : Record
{
    [ProtoMember(1), DefaultValue("")] public string code { get; set; } = "";
}

[ProtoContract]
public partial class InviteUI : Record;

[ProtoContract]
public partial class GetFriendGift : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SiegeUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class Siege : Record
{
    /// <summary>
    /// Siege and SiegeWatch use a general id, whereas SiegeUI just above uses a cityid. The names
    /// suggest two kinds of number, so do not copy a value from one to the other without checking.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SiegeWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class GovernorUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetNativeTax : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetExTax : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class UseArmValCard : Record
{
    /// <summary>
    /// The city comes first and the stock item to use second. No amount is given, so the request
    /// itself cannot say to use several at once.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
}

[ProtoContract]
public partial class GetArmValText : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    /// <summary>
    /// The position is an int within the city named by cityid, so a pos means nothing by itself.
    /// Position 0 is skipped on the wire but reads back as 0, so zero-based positions still work.
    /// </summary>
    [ProtoMember(2)] public int pos { get; set; }
}

[ProtoContract]
public partial class CompeteJoin : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
    [ProtoMember(2)] public int pos { get; set; }
    /// <summary>
    /// The offer is tied to the city and position above it, all three in one message, so the
    /// receiver need not remember an earlier CompeteWatch. CompeteExit gives the city alone,
    /// without a position.
    /// </summary>
    [ProtoMember(3)] public int price { get; set; }
}

[ProtoContract]
public partial class CompeteExit : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class CompeteWatchLast : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class FightWatchYY : Record
{
    [ProtoMember(1), DefaultValue("")] public string fightId { get; set; } = "";
}

[ProtoContract]
public partial class XunbaoUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class XunbaoGo : Record
{
    /// <summary>
    /// XunbaoUI, XunbaoGo and XunbaoAct all carry just the city. Any progress between them is not
    /// in the messages, so the receiver has to keep track of the current step.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class XunbaoAct : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class PurchaseHuawei : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseVivo : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseOppo : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class RankListYY : Record
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class JewelCombo : Record
{
    /// <summary>
    /// As in FormulaCombo, the list is number 1 and the target id number 2; BadgeCombo repeats the
    /// layout. Fuse and IndiaUpCapacityCombo put the id first, so check the numbers before sharing
    /// code.
    /// </summary>
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class BadgeCombo : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class UpCapacity : Record
{
    [ProtoMember(1)] public int captainid { get; set; }
    /// <summary>
    /// The captain and the single stock item are given as plain ids. The later messages do not
    /// repeat this pair: UpCapacityProgress has an upId instead.
    /// </summary>
    [ProtoMember(2)] public int stockId { get; set; }
}

[ProtoContract]
public partial class UpCapacityProgress : Record
{
    [ProtoMember(1)] public int upId { get; set; }
}

[ProtoContract]
public partial class PalaceCaptain : Record;

[ProtoContract]
public partial class UpCapacityCombo : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class PurchaseAligames : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseQihoo : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class TiantiUI : Record;

[ProtoContract]
public partial class TiantiChange : Record;

[ProtoContract]
public partial class TiantiDare : Record;

[ProtoContract]
public partial class TitleUI : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class UpTitle : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PalacePlayer : Record
{
    [ProtoMember(1)] public int pagenum { get; set; }
}

[ProtoContract]
public partial class ShopEnterYY : Record;

[ProtoContract]
public partial class ShopBuyYY : Record
{
    /// <summary>
    /// The same layout as ShopBuy, with its own type. Handlers for the two shops can share logic on
    /// id and count, but must pick the shop from the type, since no member names it.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyNews : Record
{
    /// <summary>
    /// The five daily messages that start here each have campid as their one member, so the section
    /// of the news is chosen by the message type and not by a parameter.
    /// </summary>
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyGoods : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyTrade : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyCompete : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class YuanyangDailyReport : Record
{
    [ProtoMember(1)] public int campid { get; set; }
}

[ProtoContract]
public partial class MainTaskSubmitYY : Record;

[ProtoContract]
public partial class DailyTaskSubmitYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskSubmitYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class RewardTaskChangeYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
    /// <summary>
    /// Matches RewardTaskChange member for member. If one of the pair gains a member, the other
    /// stays as it is, and code that copies between them will not fail to compile.
    /// </summary>
    [ProtoMember(2)] public bool isForced { get; set; }
}

[ProtoContract]
public partial class AchievementSubmitYY : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseYuewen : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseGuaimao : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class TreasureWatch : Record;

[ProtoContract]
public partial class TiantiWatch : Record;

[ProtoContract]
public partial class PurchaseBaidu : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseXiaomi : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseMeizu : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseNubia : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class UserBriefYY : Record
{
    /// <summary>
    /// Where UserBrief also accepts a name and a server, this variant takes the roleid alone, so a
    /// caller who has just a name must first find the id.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHaima : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class UnequipAllCaptain : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class EquipAllCaptain : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class TimedYuanyangLostWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedRebateWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class TimedRebateAward : Record
{
    /// <summary>
    /// The watch message above has the same single id, so a claim differs from a look only by its
    /// type. No reward index is sent, in contrast to the tongbao awards with their id2.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class XunbaoRareWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class DiaobaoRareWatch : Record;

[ProtoContract]
public partial class MyZone : Record;

[ProtoContract]
public partial class OrderGoogle : Record
{
    /// <summary>
    /// The order names a product by string and has no amount. The purchase and consume messages
    /// that follow each hold one string of their own, so nothing in these members links the three
    /// to one another.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseGoogle : Record
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeGoogle : Record
{
    /// <summary>
    /// The payload is passed on as one string that this class does not interpret. An empty payload
    /// is skipped and reads back as "", so a missing one does not show up as null or as an error.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class OrderApple : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeApple : Record
{
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class OrderAppota : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeyou : Record
{
    /// <summary>
    /// This purchase type has just the id and no num, unlike most of its neighbours, so generic
    /// code for purchases cannot count on a num property being there.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class CaptainOwning : Record;

[ProtoContract]
public partial class CaptainCombo : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
    [ProtoMember(2)] public int id { get; set; }
}

[ProtoContract]
public partial class Resolve : Record
{
    [ProtoMember(1)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class Fuse : Record
{
    /// <summary>
    /// The id is number 1 and the list number 2, the opposite of CaptainCombo a little above,
    /// although both hold the same two kinds of data.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class RefreshShop : Record
{
    /// <summary>
    /// Refreshing here names a stock item, whereas RefreshPub has no members. With stockId left at
    /// 0 the member is skipped, and the receiver sees 0.
    /// </summary>
    [ProtoMember(1)] public int stockId { get; set; }
}

[ProtoContract]
public partial class PurchaseQiangwan : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLenovo : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ZhengbaEnter : Record;

[ProtoContract]
public partial class ZhengbaLeave : Record;

[ProtoContract]
public partial class ZhengbaDare : Record
{
    /// <summary>
    /// The opponent is chosen by roleid, where Dare uses a rank, so the target stays the same
    /// player even if the standings change before the message is handled.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseLeshu : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseHigame : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseSamsung : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ZhengbaGroupWatch : Record;

[ProtoContract]
public partial class ZhengbaChampion : Record;

[ProtoContract]
public partial class PurchaseWeilaihudong : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class AbandonGoods : Record
{
    /// <summary>
    /// Names a ship and not the goods, so the request cannot be limited to a part of what the ship
    /// carries.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class NewbieActUI : Record;

[ProtoContract]
public partial class NewbieLoginWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieLoginAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieTongbaoAward : Record
{
    /// <summary>
    /// The same id and id2 pair, with the same numbers, as TimedTongbaoAward. The two types keep
    /// the newbie activities apart from the timed ones, because no member says which group an id
    /// belongs to.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int id2 { get; set; }
}

[ProtoContract]
public partial class NewbieRankWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieRebateWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class NewbieRebateAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseAnzhi : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseGionee : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class Act4BossUI : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class Act4BossSceneWatch : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class MiniMapUI : Record;

[ProtoContract]
public partial class GetAct4AttackAward : Record
{
    /// <summary>
    /// Attack and damage awards are claimed through separate types with the same single id, so the
    /// kind of award depends on the type and not on the id.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class GetAct4DamageAward : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class PurchaseYidu : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class OrderAmazon : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseAmazon : Record
{
    /// <summary>
    /// The order, purchase and consume steps use id, purchaseData and payload in turn, each as a
    /// string under number 1. Bodies of the three would decode as one another, so the type must be
    /// kept with the data.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
}

[ProtoContract]
public partial class ConsumeAmazon : Record
{
    [ProtoMember(1), DefaultValue("")] public string payload { get; set; } = "";
}

[ProtoContract]
public partial class PurchaseHisense : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class PurchaseCoolpad : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class ExploreWatch : Record;

[ProtoContract]
public partial class ExploreDare : Record;

[ProtoContract]
public partial class GetDayHorn : Record;

[ProtoContract]
public partial class PurchaseBilibili : Record
{
    [ProtoMember(1), DefaultValue("")] public string id { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeEnter : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaSiegeLeave : Record;

[ProtoContract]
public partial class IndiaSiegeWatch : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaEquip : Record
{
    /// <summary>
    /// Same members and numbers as Equip. The separate type is what lets a receiver apply the
    /// change to a different set of equipment, since no member names the set.
    /// </summary>
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class IndiaUnequip : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
    [ProtoMember(2)] public int stockId { get; set; }
    [ProtoMember(3)] public int captainid { get; set; }
}

[ProtoContract]
public partial class IndiaEquipAll : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class IndiaUnequipAll : Record
{
    [ProtoMember(1)] public int shipid { get; set; }
}

[ProtoContract]
public partial class IndiaReselect : Record;

[ProtoContract]
public partial class IndiaReplaceShip : Record
{
    /// <summary>
    /// Holds the full list in one packed member, in order. There is no "replace slot 3" form, so a
    /// change to one entry means sending the list again.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> masterList { get; set; } = [];
}

[ProtoContract]
public partial class IndiaSiege : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteUI : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteDare : Record
{
    /// <summary>
    /// The UI, dare and withdraw messages of this group all hold just the city, so looking,
    /// challenging and pulling out are told apart by type alone.
    /// </summary>
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaCompeteWithdraw : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class GetCityTreasure : Record
{
    [ProtoMember(1)] public int cityid { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoQuery : Record;

[ProtoContract]
public partial class IndiaXunbaoEnter : Record;

[ProtoContract]
public partial class IndiaXunbaoAct : Record
{
    /// <summary>
    /// The event is called eventid here, but the abandon message next to it uses id under the same
    /// number. The encoding is the same, so a mix-up of the two kinds of number would pass
    /// unnoticed.
    /// </summary>
    [ProtoMember(1)] public int eventid { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoAbandon : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class IndiaXunbaoWithdraw : Record;

[ProtoContract]
public partial class IndiaUpCapacityCombo : Record
{
    /// <summary>
    /// The id is number 1 and the stock list number 2. UpCapacityCombo has its list under number 1,
    /// so the two differ in wire type at that number and their bodies cannot be exchanged.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<IdNum> stocklist { get; set; } = [];
}

[ProtoContract]
public partial class FormulaCrack : Record
{
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeUI : Record;

[ProtoContract]
public partial class IndiaChallengeWatch : Record
{
    /// <summary>
    /// Watching picks a player by roleid, while the dare message after it picks a rank. A client
    /// that moves from watching to challenging therefore needs both values at hand.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleid { get; set; } = "";
}

[ProtoContract]
public partial class IndiaChallengeDare : Record
{
    [ProtoMember(1)] public int rank { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeAward : Record
{
    /// <summary>
    /// The stage is sent by the client as a plain int. Whether that stage was reached is not shown
    /// by the message and has to be checked against the receiver's own records.
    /// </summary>
    [ProtoMember(1)] public int stage { get; set; }
}

[ProtoContract]
public partial class IndiaChallengeChange : Record;

[ProtoContract]
public partial class SkinUI : Record;

[ProtoContract]
public partial class SkinUnlock : Record
{
    /// <summary>
    /// Unlocking and changing a skin use the same single id under number 1, so the two steps are
    /// separate requests and the type decides which one is meant.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract]
public partial class SkinChange : Record
{
    [ProtoMember(1)] public int id { get; set; }
}
