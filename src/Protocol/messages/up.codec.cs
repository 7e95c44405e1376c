// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using ProtoBuf;
using Protocol;

namespace messages.up;

partial class Reg
{
    /// <summary>
    /// Sends the record as numbered fields and nothing else: the member's name never reaches the
    /// output, so renaming roleId leaves the bytes unchanged, while changing the literal 1 does
    /// not. The writer state is a struct and comes in by ref, so the progress made here is seen by
    /// the caller, which goes on writing with the same state.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleId);
    }

    /// <summary>
    /// Handles a single field per call. The caller passes the number of the field it has reached,
    /// and the result says whether the value was taken: true means it was read and stored, false
    /// means the number is not one of this record's. The reader comes in by ref so that the bytes
    /// used up here stay used up for the caller.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The tag is compared with the bare field number that Write passes, not with a raw
            // protobuf header. A raw header also packs in the wire type: a string in field 1 would
            // have the header 10 (1 times 8, plus 2), which would match no case here.
            case 1: roleId = from.Text(); return true;
            // For an unknown number nothing has been read from the state and no member has
            // changed. The caller still has to step over the value before it can go on to the next
            // field.
            default: return false;
        }
    }
}

partial class Pos
{
    /// <summary>
    /// With x = 3 and y = 7 this sends 3 under number 1 and 7 under number 2. Both values have the
    /// same type, so if the numbers were swapped here but not in Read, the message would still
    /// decode, with the coordinates silently exchanged.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Int32(2, y);
    }

    /// <summary>
    /// The switch depends on the number alone, so fields may arrive in any order. A field that does
    /// not arrive causes no call, and its member keeps the value it had before decoding. If a
    /// number arrives twice, the later value replaces the earlier one.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: y = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SceneLine
{
    /// <summary>
    /// A whole list of nested records goes out under the single field number 1. The elements have
    /// field numbers of their own, which do not clash with the ones used at this level.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, line);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The current list is passed in and the returned one is assigned back, unlike the
            // scalar cases, which just overwrite. A list can be spread over several occurrences of
            // its field, so the helper needs what has been gathered so far; dropping the argument
            // or the assignment would cut that link.
            case 1: line = from.Records(line); return true;
            default: return false;
        }
    }
}

partial class SceneStop
{
    /// <summary>
    /// Uses the same numbers and types as Pos, so the two payloads look alike on the wire. They are
    /// still separate records, and a field added to one does not appear in the other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Int32(2, y);
    }

    /// <summary>
    /// For x = 10 and y = 20, a call with tag 1 stores 10 and a call with tag 2 stores 20; a call
    /// with tag 3 returns false and leaves both as they are.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: y = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Arrive
{
    /// <summary>
    /// The payload is one number in field 1 and holds no mark of which message it is. ArrivePort
    /// and ArriveNow produce the same bytes for the same cityid, so the receiver has to learn the
    /// message type from outside these fields.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The assignment does no range check: a zero or negative cityid is stored just as it
            // was received, so code that uses the value has to decide whether it names a real
            // entry.
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ArrivePort
{
    /// <summary>
    /// Has the layout of Arrive. What sets the two requests apart is the record type, not the
    /// content, so choosing the wrong class compiles and encodes without complaint.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ArriveNow
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    /// <summary>
    /// Accepts just field 1. Since Arrive and ArrivePort use the same number and type, a payload
    /// meant for either of them would also be accepted here and would fill cityid.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageLaba
{
    /// <summary>
    /// Text goes through a different helper from numbers because protobuf stores a string with its
    /// length in front. Changing the member's type therefore means changing the helper in both
    /// methods.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The string is stored as received; no trimming, length limit or filtering takes place
            // at this level.
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ExEnter
{
    /// <summary>
    /// The city number sits in field 1, as in Arrive. ExEnterYY sends the same layout under its own
    /// type.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExBuy
{
    /// <summary>
    /// Sends a goods number and no quantity, so an amount cannot be expressed in this request.
    /// ShopBuy, by contrast, has a count in field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, goodsid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: goodsid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExUnlock
{
    /// <summary>
    /// Begins like ExBuy, with goodsid in field 1, and adds currency as field 2. A reader that
    /// knows just field 1 would return false for the second and could still use the first.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, goodsid);
        to.Int32(2, currency);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: goodsid = from.Int32(); return true;
            // Currency is a plain integer here. Its permitted values are not checked, so an
            // unexpected number passes through decoding unchanged.
            case 2: currency = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EgUpdate
{
    /// <summary>
    /// The ship is identified by an Int32 in field 1, as in Upgrade, EquipAll and AbandonGoods; the
    /// record type tells the receiver what to do with it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EpCity
{
    /// <summary>
    /// The same single-number layout as ExEnter. The value is written as it stands, with no test
    /// for zero at this level.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IdNum
{
    /// <summary>
    /// A pair of id and amount. For id = 501 and num = 3, field 1 holds 501 and field 2 holds 3; as
    /// both are Int32, swapping the numbers on one side would turn this into 501 pieces of item 3
    /// without any decoding error.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
    }

    /// <summary>
    /// Each call fills one half of the pair, so the object is incomplete between calls. It should
    /// be used after the whole message has been read, not after the first true.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Gm
{
    /// <summary>
    /// One general layout with text and numbers mixed: func, name and arg2 are strings, while id,
    /// num and arg1 are integers. All six are offered to the writer whatever func says, so this
    /// method does not tell which of them matter for a given func.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, func);
        to.Int32(2, id);
        to.Text(3, name);
        to.Int32(4, num);
        to.Int32(5, arg1);
        to.Text(6, arg2);
    }

    /// <summary>
    /// The six cases must follow the types in Write as well as the numbers. For instance, field 5
    /// is a number and field 6 is text, though the member names arg1 and arg2 differ just in their
    /// digit.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: func = from.Text(); return true;
            case 2: id = from.Int32(); return true;
            case 3: name = from.Text(); return true;
            case 4: num = from.Int32(); return true;
            // The digit in the member name is not the field number: arg1 is field 5 and arg2 is
            // field 6. Go by the literals when matching a captured message to members.
            case 5: arg1 = from.Int32(); return true;
            case 6: arg2 = from.Text(); return true;
            default: return false;
        }
    }
}

partial class Recycle
{
    /// <summary>
    /// Holds nothing but a list of records, so every entry to be handled must be in stocklist;
    /// there is no separate total or count field to keep in step.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Hands the list built so far to the reader and keeps the result. Assigning the result
            // matters because the helper may return a different object from the one passed in.
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class StockUnlock
{
    /// <summary>
    /// Sends an amount without an id: the single field is num, not the key of some entry, although
    /// on the wire it looks like any other one-integer message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SceneWatch
{
    /// <summary>
    /// A single id in field 1. What the number refers to depends on this record type, since many
    /// messages here have the same layout.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ReplaceShip
{
    /// <summary>
    /// A list of plain integers uses Int32s, not Records: the elements are bare numbers without
    /// field numbers of their own. The position in the list is the one thing that tells elements
    /// apart, so sorting masterList before sending would change the message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, masterList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Like a record list, an integer list is passed in and assigned back. Protobuf allows
            // repeated numbers to come packed in one block or one by one, so a single list may
            // take more than one call to complete.
            case 1: masterList = from.Int32s(masterList); return true;
            default: return false;
        }
    }
}

partial class Compose
{
    /// <summary>
    /// Mixes three shapes: single numbers in fields 1 and 4, a list of plain integers in field 2
    /// and a list of nested records in field 3. The number count stands after the lists and is a
    /// value in its own right; it is not computed from the length of either list.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, shiplist);
        to.Records(3, stocklist);
        to.Int32(4, count);
    }

    /// <summary>
    /// Cases 2 and 3 take their current list as input, while cases 1 and 4 simply overwrite. After
    /// decoding into an object that was already filled, the old numbers are replaced, but the old
    /// lists have been offered to the helpers as a starting point, so begin with a new object when
    /// a clean result is wanted.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: shiplist = from.Int32s(shiplist); return true;
            case 3: stocklist = from.Records(stocklist); return true;
            // Reads the value sent as count and does not compare it with shiplist or stocklist, so
            // the three can disagree without decoding noticing.
            case 4: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpgradeTree
{
    /// <summary>
    /// The request consists of one flag. Bool has its own helper, so a later change to a number
    /// with more than two states would have to change both methods.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isBirth);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // If field 1 is absent, this line is not reached and isBirth keeps its earlier value.
            // Absence and an explicit false can thus look the same to the code that uses the
            // record.
            case 1: isBirth = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class Upgrade
{
    /// <summary>
    /// Sends the ship's number alone; UpgradeTree, in spite of the similar name, sends a flag in
    /// the same field, so the two payloads are not interchangeable.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseShipExp
{
    /// <summary>
    /// The target comes first, as field 1, and the records to be used up or applied follow in field
    /// 2. UseCaptainExp has no target field and puts its list in field 1, so the list's number
    /// cannot be copied from one to the other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Records(2, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            // A call for the list leaves shipid untouched and the other way round, so the result
            // is the same whether the target or the list arrives first.
            case 2: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class ShopBuy
{
    /// <summary>
    /// For id = 8 and count = 5, field 1 holds 8 and field 2 holds 5. ShopBuyYY has the same
    /// layout, while IdNum has the same numbers and types under the name num.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, count);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseDepot
{
    /// <summary>
    /// The member is spelled stockId with a capital I, unlike shipid or captainid. C# is
    /// case-sensitive, so the spelling has to be kept, though it has no effect on the bytes.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stockId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stockId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Boatyard
{
    /// <summary>
    /// A number in field 1 and a flag in field 2. BoatyardYY has field 1 alone, so a payload from
    /// there would decode here with isBirth left at its earlier value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isBirth);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            // The flag is field 2 here but field 1 in UpgradeTree. Field numbers belong to their
            // own record, and the same member name does not imply the same number elsewhere.
            case 2: isBirth = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class AutoRefreshPub
{
    /// <summary>
    /// Both values are integers and are sent without being compared or limited; swapping quality
    /// and count on one side would still decode, with the wrong meaning.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, quality);
        to.Int32(2, count);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: quality = from.Int32(); return true;
            case 2: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Hire
{
    /// <summary>
    /// Hiring is keyed by pubid, whereas Fire is keyed by captainid. Both are Int32 in field 1, so
    /// putting one kind of number into the other message goes unnoticed by the codec.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pubid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pubid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Fire
{
    /// <summary>
    /// Takes the captain's number, not the pubid that Hire sends. The two numbers belong to
    /// different members and must not be mixed up by the caller.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainDemote
{
    /// <summary>
    /// Shares its layout with Fire and CaptainUpgrade. The same captainid gives the same bytes in
    /// all three, so the outcome hangs entirely on the record type that is sent with them.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainUpgrade
{
    /// <summary>
    /// The request names the captain and gives no target level, so the sender cannot ask here for
    /// more than the operation itself provides.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainExcite
{
    /// <summary>
    /// Extends the captain number with type in field 2. CaptainExciteDetail stops after field 1; if
    /// its payload were read here, type would keep its earlier value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Int32(2, type);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            // The number is stored without being matched against a set of known kinds, so the code
            // that branches on type needs an answer for values it does not expect.
            case 2: type = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainExciteDetail
{
    /// <summary>
    /// Has the first field of CaptainExcite and no type, so the request is about the captain as a
    /// whole and does not single out one kind.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpStar
{
    /// <summary>
    /// The list comes first here: stocklist is field 1 and captainid is field 2. Study has them the
    /// other way round, so neither the numbers nor the statements can be carried over between the
    /// two.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
        to.Int32(2, captainid);
    }

    /// <summary>
    /// Case 1 is the list and case 2 the captain. As the encodings differ, exchanging the two
    /// helpers would not yield a swapped but readable result; the data would not fit the helper.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            case 2: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class BuyDirect
{
    /// <summary>
    /// Carries itemlist as nested records. The layout equals that of Recycle, where the member is
    /// called stocklist; the name does not matter to the encoding.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, itemlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: itemlist = from.Records(itemlist); return true;
            default: return false;
        }
    }
}

partial class Study
{
    /// <summary>
    /// Captain in field 1, records in field 2 and tab in field 3. An empty list and a missing list
    /// are not told apart here; both are handed to the writer helper as they are.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Records(2, stocklist);
        to.Int32(3, tab);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            case 2: stocklist = from.Records(stocklist); return true;
            // Tab is field 3 here and in Annul but field 4 in UpKungfu, where a list takes number
            // 3. Check the record before reusing the number.
            case 3: tab = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Annul
{
    /// <summary>
    /// Three integers side by side. With captainid = 12, kungfuid = 40 and tab = 1, the fields are
    /// 1 = 12, 2 = 40 and 3 = 1; since the types agree, just the numbers protect them from being
    /// mixed up.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Int32(2, kungfuid);
        to.Int32(3, tab);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            case 2: kungfuid = from.Int32(); return true;
            case 3: tab = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpKungfu
{
    /// <summary>
    /// Shares fields 1 and 2 with Annul and then parts from it: field 3 is a record list here,
    /// where Annul has the integer tab. A payload of one must therefore not be decoded as the
    /// other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Int32(2, kungfuid);
        to.Records(3, stocklist);
        to.Int32(4, tab);
    }

    /// <summary>
    /// Four separate cases with no dependence between them: the list in field 3 may arrive in
    /// several pieces with the integers before, between or after them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            case 2: kungfuid = from.Int32(); return true;
            case 3: stocklist = from.Records(stocklist); return true;
            case 4: tab = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Equip
{
    /// <summary>
    /// Ship, stock entry and captain go out together as three integers. All of them are handed to
    /// the writer regardless of value, so the record itself does not show which of shipid and
    /// captainid is the one meant.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, stockId);
        to.Int32(3, captainid);
    }

    /// <summary>
    /// No check is made that the three numbers fit together. Decoding succeeds even if just one of
    /// them arrives, and the others keep their earlier values.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            case 3: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Unequip
{
    /// <summary>
    /// Has exactly the fields of Equip, so equal values give equal bytes for opposite requests. The
    /// direction lies in the record type alone.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, stockId);
        to.Int32(3, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            case 3: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EquipAll
{
    /// <summary>
    /// Sends the ship without any stock entries, so the choice of what to fit is not part of the
    /// message. UnequipAll and EquipAllCaptain share this layout.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UnequipAll
{
    /// <summary>
    /// Same bytes as EquipAll for the same shipid; the two differ by type and not by a flag in the
    /// payload.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Rob
{
    /// <summary>
    /// Holds id and nothing more. RobYY starts the same way but adds a flag in field 2, which this
    /// reader would refuse with false.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GoodsChoose
{
    /// <summary>
    /// An id with an amount. Its counterpart GoodsUndo sends the id without num, so a partial undo
    /// cannot be stated there.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GoodsUndo
{
    /// <summary>
    /// Names the entry but no amount; the receiver has to know for itself how much was chosen,
    /// since nothing in this record says so.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Help
{
    /// <summary>
    /// The number is an Int32, as in Look and Rob. These messages share a layout, so a test that
    /// compares encoded bytes cannot tell them apart.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Look
{
    /// <summary>
    /// One integer in field 1; the value is passed on unchanged, and this method does not test
    /// whether it refers to anything.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UserBrief
{
    /// <summary>
    /// Three strings, with roleid in field 1 before name and server. Elsewhere, as in UserFinder,
    /// name is field 1 and server field 2, so the offset of one has to be kept in mind.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Text(2, name);
        to.Text(3, server);
    }

    /// <summary>
    /// For a message holding name and server but no roleid, just cases 2 and 3 run and roleid keeps
    /// its earlier value. Decoding reports no error for the gap.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 2: name = from.Text(); return true;
            case 3: server = from.Text(); return true;
            default: return false;
        }
    }
}

partial class RankList
{
    /// <summary>
    /// Type picks the list and pagenum the page within it. Whether pages start at 0 or 1 cannot be
    /// told from this method, which sends the number as it is.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Int32(2, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            // Returning false is not an error in itself: it leaves room for fields with other
            // numbers, provided that the caller steps over their values.
            default: return false;
        }
    }
}

partial class ShipBrief
{
    /// <summary>
    /// Combines a text roleid with a numeric assignedId. The two use different encodings, so both
    /// the order of the numbers and the choice of helper must match Read.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Int32(2, assignedId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 2: assignedId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainBrief
{
    /// <summary>
    /// Same layout as ShipBrief, although assignedId refers to a different kind of entry. Nothing
    /// in the bytes shows which kind, so the record type must be right.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Int32(2, assignedId);
    }

    /// <summary>
    /// A call with tag 1 expects text and a call with tag 2 expects a number. Moving either case to
    /// the other number would hand the helper data in the wrong encoding.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 2: assignedId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RobQuick
{
    /// <summary>
    /// Uses the layout of Rob, one id in field 1, so switching between the two requests means
    /// building the other class and not setting a flag.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageCamp
{
    /// <summary>
    /// Just the text is sent. Neither a sender nor a camp number is part of the record, so the
    /// receiver must get both by other means.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatMessagePrivate
{
    /// <summary>
    /// The text comes first and the addressee is described by three further strings: receive,
    /// server and receiveId. Note that receiveId is text as well and is written with Text, not
    /// Int32.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
        to.Text(2, receive);
        to.Text(3, server);
        to.Text(4, receiveId);
    }

    /// <summary>
    /// With four strings, exchanged numbers would decode cleanly and put the text into the wrong
    /// member, for instance server into receive. Compare the literals with Write one by one when
    /// changing them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            case 2: receive = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: receiveId = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CampProfitWatch
{
    /// <summary>
    /// Three integers: campid, then pagenum, then day. In RankList pagenum is also field 2, but
    /// field 1 there is type, so the shared number does not make the records alike.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Int32(2, pagenum);
        to.Int32(3, day);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            // Day is stored as a bare integer. Nothing here says whether it counts from a fixed
            // point or back from the present, so take the meaning from the code that fills it.
            case 3: day = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OpenMail
{
    /// <summary>
    /// Has the layout of RankList, type and page, under another record type. Changing one of them
    /// does not carry over to the other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Int32(2, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DeleteMail
{
    /// <summary>
    /// A single mail number, so deleting several entries takes several messages; there is no list
    /// form in this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ReadMail
{
    /// <summary>
    /// Equal in layout to DeleteMail and GetMailAccessory. Passing a mailId to the wrong class
    /// gives a valid message for a different operation.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class WriteMail
{
    /// <summary>
    /// Four strings in fixed numbers: addresser, server, text and content. The last two are easy to
    /// confuse, since both hold free text; text is field 3 and content is field 4.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, addresser);
        to.Text(2, server);
        to.Text(3, text);
        to.Text(4, content);
    }

    /// <summary>
    /// Every case here uses the same helper, so the compiler cannot catch a wrong pairing of number
    /// and member. A test with four different strings, written and then read back, would show it.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: addresser = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: text = from.Text(); return true;
            case 4: content = from.Text(); return true;
            default: return false;
        }
    }
}

partial class GetMailAccessory
{
    /// <summary>
    /// Names the mail alone and not a particular attachment, so picking one item out of several
    /// cannot be expressed in this request.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Strengthen
{
    /// <summary>
    /// The entry being worked on is stockId in field 1, and the records that go with it are in
    /// field 2. The flag tongbaoOpt follows in field 3, after the list, and is a separate value
    /// that does not depend on whether the list is empty.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stockId);
        to.Records(2, stocklist);
        to.Bool(3, tongbaoOpt);
    }

    /// <summary>
    /// Uses three different helpers for three fields. Each reads its own encoding, so a changed
    /// member type calls for a changed helper here and in Write at the same time.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stockId = from.Int32(); return true;
            case 2: stocklist = from.Records(stocklist); return true;
            case 3: tongbaoOpt = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class FubenWatch
{
    /// <summary>
    /// Sends fubenid alone. GoFuben has the same first field and adds a flag, so its reader would
    /// accept this payload and leave the flag as it was.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, fubenid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fubenid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GoFuben
{
    /// <summary>
    /// For fubenid = 7 and isForced = true, field 1 holds 7 and field 2 holds the flag. The flag is
    /// merely carried; this method behaves the same for either value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, fubenid);
        to.Bool(2, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fubenid = from.Int32(); return true;
            // The flag has to be read with Bool at number 2. CompleteShare and ExSellYY keep a
            // member of the same name in field 1, so the number is particular to this record.
            case 2: isForced = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class TreasureChoose
{
    /// <summary>
    /// Several ids travel in one message as a list of plain integers. Duplicates are not removed
    /// and the order is kept as the list gives it to the writer.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, idlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Feeds the ids gathered so far back into the reader. Replacing this with a fresh list
            // on each call could lose ids when the field comes in more than one piece.
            case 1: idlist = from.Int32s(idlist); return true;
            default: return false;
        }
    }
}

partial class TreasureTransfer
{
    /// <summary>
    /// Sends the same idlist layout as TreasureChoose. TreasureUndo differs from both, as it has a
    /// single id and not a list.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, idlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: idlist = from.Int32s(idlist); return true;
            default: return false;
        }
    }
}

partial class TreasureUndo
{
    /// <summary>
    /// One Int32 in field 1, not a list. On reading, a second value for field 1 replaces the first,
    /// so several ids cannot be collected in this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseCaptainExp
{
    /// <summary>
    /// Just the list is sent, in field 1, without a captain number. Compare UseShipExp, where field
    /// 1 is the ship and the list is field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class DailyTaskSubmit
{
    /// <summary>
    /// The task is named by id and no progress or result is sent with it, so the receiver must
    /// judge from its own data whether the task is done.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskSubmit
{
    /// <summary>
    /// Same layout as DailyTaskSubmit. As both use plain ids in field 1, a number from the wrong
    /// task table would be encoded without complaint.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskChange
{
    /// <summary>
    /// Starts like RewardTaskSubmit and adds isForced in field 2. With id = 12 and isForced =
    /// false, both members are still handed to the writer; this method has no shortcut for a false
    /// flag.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: isForced = from.Bool(); return true;
            // A number such as 3 ends up here with id and isForced unchanged, so an added field
            // does not disturb the two known ones.
            default: return false;
        }
    }
}

partial class AchievementSubmit
{
    /// <summary>
    /// One id in field 1, just as in the two task submissions above it; the record type decides in
    /// which table the number is looked up.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class MySave
{
    /// <summary>
    /// Five independent lists of integers, numbered in step with their names: data1 is field 1 and
    /// so on up to data5 in field 5. They all have the same type, so a wrong number would shift a
    /// whole block of data into its neighbour.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, data1);
        to.Int32s(2, data2);
        to.Int32s(3, data3);
        to.Int32s(4, data4);
        to.Int32s(5, data5);
    }

    /// <summary>
    /// Each case names its list twice, once as the argument and once as the target, and the two
    /// must be the same member. Reading with data2 passed in and data3 assigned would carry the
    /// elements of one list into another and still compile.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: data1 = from.Int32s(data1); return true;
            case 2: data2 = from.Int32s(data2); return true;
            case 3: data3 = from.Int32s(data3); return true;
            case 4: data4 = from.Int32s(data4); return true;
            case 5: data5 = from.Int32s(data5); return true;
            default: return false;
        }
    }
}

partial class DeleteWhisper
{
    /// <summary>
    /// A conversation is addressed by two strings, name and server, and not by a role number. Both
    /// are needed to tell equal names on different servers apart.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ReadWhisper
{
    /// <summary>
    /// Equal in layout to DeleteWhisper, so here too the same name and server give the same bytes
    /// for a different request.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            default: return false;
        }
    }
}

partial class WriteWhisper
{
    /// <summary>
    /// Keeps name and server in the numbers used by ReadWhisper and puts the text after them, as
    /// field 3. In the chat messages msg is field 1, so the number must not be copied from there.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
    }

    /// <summary>
    /// If the reader of ReadWhisper were given this message, it would accept fields 1 and 2 and
    /// return false for field 3; this reader, given the shorter message, would leave msg as it was.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class UserFinder
{
    /// <summary>
    /// Looks up by name and server, using the same two strings and numbers as the whisper records;
    /// no role number is sent.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            default: return false;
        }
    }
}

partial class Purchase
{
    /// <summary>
    /// The two strings are passed on exactly as they are held. Any change to purchaseData before
    /// sending, even in spacing, would mean that the receiver sees a different text beside the same
    /// signature.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
        to.Text(2, signature);
    }

    /// <summary>
    /// Reading just stores the two strings; true means that a field was decoded and says nothing
    /// about whether the purchase was accepted.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            case 2: signature = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseCard
{
    /// <summary>
    /// Repeats the layout of Purchase under its own record type, so a new field needed for both has
    /// to be added to both.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
        to.Text(2, signature);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            case 2: signature = from.Text(); return true;
            default: return false;
        }
    }
}

partial class GetVipGift
{
    /// <summary>
    /// The level itself is the key, sent as an integer. No range is applied here, so a level that
    /// does not exist is encoded like any other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, level);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: level = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseWeixin
{
    /// <summary>
    /// Here id is text, although most records in this namespace use an integer for a member of that
    /// name. The amount follows as an integer in field 2, so the two lines need different helpers.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Must stay on the text helper. Changing it to Int32 because id is a number in records
            // such as ShopBuy would no longer match what Write sends in field 1.
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareRankList
{
    /// <summary>
    /// The page is field 1 here because the record has no type in front of it. In RankList the page
    /// is field 2, so the two readers would take the same number for different things.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Dare
{
    /// <summary>
    /// The opponent is given by rank and not by an id. A rank can pass to another player between
    /// the sending and the handling of the message, so the number alone does not fix a person.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Bool(2, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: isForced = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class FightWatch
{
    /// <summary>
    /// The fight is identified by text, so Text is used where most of the other watch requests use
    /// Int32.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fightId = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ActBossWatch
{
    /// <summary>
    /// A single integer id. The record type is the one thing that separates this from the Timed and
    /// Newbie watch requests, which send the same field.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedLoginWatch
{
    /// <summary>
    /// Forms a pair with TimedLoginAward: both send the same id in field 1, one to look and the
    /// other to claim, so mixing up the classes changes the effect and not the bytes.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedLoginAward
{
    /// <summary>
    /// Claims by id alone, without a second number for a single step. TimedTongbaoAward has such a
    /// second field.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseApple
{
    /// <summary>
    /// One string and no separate signature field, unlike Purchase. Feeding a Purchase payload to
    /// this reader would fill purchaseData and return false for field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CompleteShare
{
    /// <summary>
    /// The flag is the whole content, so it is field 1 here, whereas in GoFuben and Dare it follows
    /// an integer and is field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: isForced = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class FreeCombo
{
    /// <summary>
    /// Sends the chosen records and no target id. FormulaCombo is the variant with one, and it
    /// keeps the list in field 1 so that the shared part has the same number.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class FormulaCombo
{
    /// <summary>
    /// The list is field 1 and the id field 2, the reverse of Fuse and HireNpcArmy. JewelCombo,
    /// BadgeCombo and CaptainCombo follow the order used here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
        to.Int32(2, id);
    }

    /// <summary>
    /// Because the list may come in pieces, case 1 can run more often than case 2. The id is
    /// unaffected by this, as each call touches just the member of its own number.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OpenCardBag
{
    /// <summary>
    /// Names the bag by an integer id and gives no count, so opening several needs one message for
    /// each.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedTongbaoWatch
{
    /// <summary>
    /// Asks by a single id. The matching award request has the same first field and a second number
    /// behind it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedTongbaoAward
{
    /// <summary>
    /// Two integers, id and id2, in fields 1 and 2. Their order is significant: with id = 30 and
    /// id2 = 4, exchanging them would ask for entry 30 under 4 and would still be well formed.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, id2);
    }

    /// <summary>
    /// Both cases read an integer, so the pairing rests on the literals. If just field 1 arrives,
    /// as in a payload from TimedTongbaoWatch, id2 keeps its earlier value.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: id2 = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedRankWatch
{
    /// <summary>
    /// Sends id and no page number, unlike DareRankList and RankList, so a part of the ranking
    /// cannot be asked for here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class FormulaTryWatch
{
    /// <summary>
    /// One id in field 1, the same layout as FormulaCrack; the two requests differ in type alone.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAlipay
{
    /// <summary>
    /// A text id with an integer amount, the layout shared by many of the payment requests below.
    /// They remain separate types, so a change of layout must be repeated in each one it concerns.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseWelkorkey
{
    /// <summary>
    /// For id = "a1" and num = 2, field 1 holds the string and field 2 the integer. The amount is
    /// not checked for being positive here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Binding
{
    /// <summary>
    /// Carries the username and no password or other proof, so whatever ties the request to an
    /// account must come from outside this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, username);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: username = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageYY
{
    /// <summary>
    /// The text is field 1, as in the other chat records. The type determines where the message
    /// goes; there is no channel number in the payload.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatYuanyangServer
{
    /// <summary>
    /// Has the same bytes as ChatYuanyangCamp for the same text. Sending with the wrong class would
    /// reach a different audience without any error in encoding.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatYuanyangCamp
{
    /// <summary>
    /// Does not include a camp number, so the receiver has to know the sender's camp already.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class UseWuziCard
{
    /// <summary>
    /// One id in field 1 and no amount, so each message stands for a single use as far as the
    /// payload can say.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class AwardCodeExchange
{
    /// <summary>
    /// The number comes first and the code second. FillInviteCode has its code in field 1, so the
    /// two records need different numbers for a member of the same name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, code);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            // The code is kept as text and stored unchanged, so leading zeros and letter case
            // survive; reading it as a number would lose the former.
            case 2: code = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ArmyWatch
{
    /// <summary>
    /// Asks for one page by number. The size of a page is not part of the message, so the sender
    /// cannot choose it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class JoinArmy
{
    /// <summary>
    /// The single integer is a price and not an id. It has the layout of ArmyWatch, so mistaking
    /// one class for the other would turn a page number into an offer.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, price);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: price = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HireArmy
{
    /// <summary>
    /// The hired party is a player, given by a text roleid. HireNpcArmy uses an integer id and a
    /// list, so the two cannot share a reader.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class HireNpcArmy
{
    /// <summary>
    /// Unlike HireArmy this takes an integer id, together with the records offered for it in field
    /// 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class ReplaceArmy
{
    /// <summary>
    /// The member is masterList2, while ReplaceShip uses masterList. Both are integer lists in
    /// field 1, so the payloads match in form and the digit has no part in the field number.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class FireArmy
{
    /// <summary>
    /// Uses an integer id, although HireArmy names its party by text. The value to send here is
    /// thus not the roleid used for hiring.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OrderYyb
{
    /// <summary>
    /// Sends an amount besides the text id. The other Order records hold the id alone, so their
    /// payloads would leave num unset when read here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYyb
{
    /// <summary>
    /// Passes the purchase data as one opaque string. Nothing is parsed or split at this level, so
    /// the format inside it can change without changing the codec.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYijie
{
    /// <summary>
    /// The id is text and the amount an integer, so the two cases in Read cannot be exchanged
    /// without also exchanging the helpers.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class BoatyardYY
{
    /// <summary>
    /// Lacks the isBirth flag of Boatyard. The Boatyard reader would take this payload, but the
    /// reader below returns false for field 2 of a Boatyard message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ComposeProgressYY
{
    /// <summary>
    /// Id in field 1 and page in field 2. The numbers match those of RankList, where field 1 is
    /// type, so a mix-up would decode without a warning.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ComposeYY
{
    /// <summary>
    /// Keeps the first three fields of Compose but has no count. A Compose payload read here would
    /// have its field 4 refused, and the caller would have to step over it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, shiplist);
        to.Records(3, stocklist);
    }

    /// <summary>
    /// The ship list is read with Int32s and the stock list with Records. Both are lists, but one
    /// holds bare integers and the other nested records, so their helpers are not interchangeable.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: shiplist = from.Int32s(shiplist); return true;
            case 3: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class MaterialCombo
{
    /// <summary>
    /// The list is the complete request, as in FreeCombo and Resolve; no target is named, so the
    /// receiver has to derive it from the records.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class ExEnterYY
{
    /// <summary>
    /// Mirrors ExEnter with the same number and type. The two classes have no shared codec here, so
    /// a change made in one does not reach the other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExSellYY
{
    /// <summary>
    /// Holds just the flag and says nothing about what is being sold, so the receiver must work
    /// that out from its own state.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Overwrites the flag on each occurrence of field 1; after true followed by false,
            // isForced is false.
            case 1: isForced = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class ExWatchYY
{
    /// <summary>
    /// City in field 1 and day in field 2. In CampProfitWatch day is field 3 because a page stands
    /// before it, so the number is not the same across records.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, day);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: day = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DiaobaoYY
{
    /// <summary>
    /// Three flags and one integer. The result flag dualSucc is separate from the option dualOpt:
    /// they are fields 4 and 1, with slowOpt and ending between them, and no rule here prevents
    /// dualSucc from being true while dualOpt is false.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, dualOpt);
        to.Bool(2, slowOpt);
        to.Int32(3, ending);
        to.Bool(4, dualSucc);
    }

    /// <summary>
    /// Field 3 is the one integer among flags. When editing, keep its helper apart from its
    /// neighbours, as Bool and Int32 values share the varint form in standard protobuf and a
    /// mistake may go unnoticed for 0 and 1.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: dualOpt = from.Bool(); return true;
            case 2: slowOpt = from.Bool(); return true;
            case 3: ending = from.Int32(); return true;
            case 4: dualSucc = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class TimedBossWatch
{
    /// <summary>
    /// One id in field 1, as in ActBossWatch. The numbers are not marked by origin, so take care to
    /// fill in the id that belongs to this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RobYY
{
    /// <summary>
    /// Adds a flag to the layout of Rob. With id = 9 and isRobbed = true, the reader of Rob would
    /// take the 9 and return false for field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isRobbed);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: isRobbed = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class RobQuickYY
{
    /// <summary>
    /// Carries id alone, like RobQuick; the isRobbed flag of RobYY has no counterpart here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedWelfareWatch
{
    /// <summary>
    /// A single id; the caller fills it in before Write, because the value is read from the member
    /// at the moment of the call.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedCollectionWatch
{
    /// <summary>
    /// Sends the first of the three fields that TimedCollectionAward uses, so the award reader
    /// would accept this payload as an incomplete claim.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedCollectionAward
{
    /// <summary>
    /// Builds on the id and id2 pair of TimedTongbaoAward and adds the records handed in as field
    /// 3. Fields 1 and 2 therefore match in both records, while field 3 is known just here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, id2);
        to.Records(3, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: id2 = from.Int32(); return true;
            // The list may take several calls and is passed along each time, whereas id and id2
            // are settled by their last occurrence.
            case 3: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class FillInviteCode
{
    /// <summary>
    /// The code is the only field and so has number 1; AwardCodeExchange puts an id in front of it
    /// and uses number 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, code);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: code = from.Text(); return true;
            default: return false;
        }
    }
}

partial class GetFriendGift
{
    /// <summary>
    /// The gift is named by an integer id; no friend's role is included, so the id has to be enough
    /// to find both.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SiegeUI
{
    /// <summary>
    /// Opens with the city's number, while Siege and SiegeWatch use a member called id in the same
    /// field. The integer would fit in either, so check which key is wanted.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Siege
{
    /// <summary>
    /// Takes id and not cityid. IndiaSiege, in spite of its similar name, takes cityid, so the two
    /// are not filled from the same value by default.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SiegeWatch
{
    /// <summary>
    /// Same layout as Siege; looking and acting are told apart by the record type and not by the
    /// payload.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GovernorUI
{
    /// <summary>
    /// A city number in field 1, the layout also used by GetNativeTax and GetExTax, which ask for
    /// different things about a city.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetNativeTax
{
    /// <summary>
    /// Names the city but no sum. The amount to be collected is therefore not under the sender's
    /// control in this message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetExTax
{
    /// <summary>
    /// Equal bytes to GetNativeTax for the same city, so collecting one tax in place of the other
    /// would come from choosing the wrong class and would not show in the payload.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseArmValCard
{
    /// <summary>
    /// The place comes first and the used entry second: cityid is field 1 and stockId field 2. Both
    /// are integers, so a swap on one side alone would apply the wrong entry to the wrong city
    /// without a decoding error.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, stockId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetArmValText
{
    /// <summary>
    /// Requests by city alone. The reply's text is not part of this record, despite the word in the
    /// class name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteUI
{
    /// <summary>
    /// Starts the group of Compete requests, which all put cityid in field 1; those that need more
    /// add pos and then price behind it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteWatch
{
    /// <summary>
    /// Adds pos to the city. A payload from CompeteUI would be accepted by this reader with pos
    /// left at its earlier value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, pos);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: pos = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteJoin
{
    /// <summary>
    /// The fullest of the Compete requests: city, position and price in fields 1, 2 and 3. With
    /// cityid = 4, pos = 2 and price = 500, a reader that knew just the first two would still get
    /// the right city and position.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, pos);
        to.Int32(3, price);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: pos = from.Int32(); return true;
            // The price is stored as a 32-bit signed integer with no check of its sign or of a
            // minimum bid here.
            case 3: price = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteExit
{
    /// <summary>
    /// Gives the city without a position, so leaving cannot be limited to one pos through this
    /// message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteWatchLast
{
    /// <summary>
    /// Has the layout of CompeteUI and CompeteExit, so the same cityid gives the same bytes for
    /// viewing, leaving and looking back.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class FightWatchYY
{
    /// <summary>
    /// The fight id is text, as in FightWatch. Reading it as an integer would not fit the encoding
    /// that Write uses.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fightId = from.Text(); return true;
            default: return false;
        }
    }
}

partial class XunbaoUI
{
    /// <summary>
    /// The three requests XunbaoUI, XunbaoGo and XunbaoAct each send the same city number; the step
    /// being asked for is expressed by the class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoGo
{
    /// <summary>
    /// No destination besides the city is sent, and no step counter, so repeated messages for a
    /// city have identical payloads.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoAct
{
    /// <summary>
    /// Identifies the act by city. IndiaXunbaoAct puts an eventid in the same field, so its numbers
    /// must not be used here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHuawei
{
    /// <summary>
    /// The id goes through Text even if it happens to consist of digits, because the reader expects
    /// a string in field 1.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            // The amount comes from field 2 as an integer. If it is missing, num keeps its earlier
            // value, which the user of the record has to allow for.
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseVivo
{
    /// <summary>
    /// Writes field 1 before field 2, but Read does not rely on that order; the order affects the
    /// bytes and not the decoded result.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseOppo
{
    /// <summary>
    /// The string and the integer have no link to each other at this level; an amount without an id
    /// is encoded as readily as a complete pair.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RankListYY
{
    /// <summary>
    /// Matches RankList in numbers and types. The values of type need not mean the same in both,
    /// since each record is handled under its own class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Int32(2, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class JewelCombo
{
    /// <summary>
    /// The records come first and the target id second, as in FormulaCombo. Copying the order from
    /// Fuse would put each value under the other's number.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class BadgeCombo
{
    /// <summary>
    /// Equal in layout to JewelCombo, so an id of the wrong kind passes through the codec and has
    /// to be caught by the code that looks it up.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpCapacity
{
    /// <summary>
    /// The captain is field 1 and the entry to use is field 2. UpCapacityProgress and
    /// UpCapacityCombo have quite different first fields, so the shared prefix in the names does
    /// not mean a shared layout.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Int32(2, stockId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpCapacityProgress
{
    /// <summary>
    /// Uses upId, not the captainid of UpCapacity, although both are integers in field 1.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, upId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: upId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpCapacityCombo
{
    /// <summary>
    /// The list is field 1 here. IndiaUpCapacityCombo puts an id there and moves the list to field
    /// 2, so the two payloads cannot be read by each other's class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Keeps the list returned by the helper in place of the old reference, so code that
            // held on to the earlier list should not expect to see the decoded entries there.
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class PurchaseAligames
{
    /// <summary>
    /// As in the other text-and-amount requests, no currency or price is sent, so the receiver must
    /// know what one unit of id costs.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseQihoo
{
    /// <summary>
    /// Both members are handed over on every call; there is no branch that leaves out num when it
    /// is zero or one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TitleUI
{
    /// <summary>
    /// One id in field 1, the same as UpTitle. Viewing and raising differ in the class alone.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpTitle
{
    /// <summary>
    /// Sends the id once and no step count, so the message itself cannot ask for several steps
    /// together.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PalacePlayer
{
    /// <summary>
    /// The page is the whole request and therefore field 1, as in ArmyWatch and DareRankList.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pagenum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pagenum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ShopBuyYY
{
    /// <summary>
    /// Has the id and count layout of ShopBuy. The two classes each hold their own copy of the
    /// numbers, so keep that in mind if a field is added to one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, count);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyNews
{
    /// <summary>
    /// The five YuanyangDaily records each send campid in field 1. The subject of the report is
    /// fixed by the class, and none of them includes a day.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyGoods
{
    /// <summary>
    /// With campid = 2 the payload equals that of YuanyangDailyNews, so logs that show just the
    /// bytes do not reveal which section was asked for.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyTrade
{
    /// <summary>
    /// A camp number that does not exist would be encoded and decoded normally; checking it belongs
    /// to the code that uses the record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyCompete
{
    /// <summary>
    /// Sends campid, whereas the Compete requests proper are keyed by cityid in that same field.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyReport
{
    /// <summary>
    /// Holds no page number, unlike CampProfitWatch, so the answer cannot be requested in portions
    /// through this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DailyTaskSubmitYY
{
    /// <summary>
    /// Matches DailyTaskSubmit in layout; the class decides which set of tasks the id belongs to.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskSubmitYY
{
    /// <summary>
    /// A single id and no flag. RewardTaskChangeYY has the same field 1 and would read this payload
    /// with isForced unchanged.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskChangeYY
{
    /// <summary>
    /// The id is field 1 and the flag field 2, in step with RewardTaskChange. Both methods of both
    /// classes would have to change for a new number to hold everywhere.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isForced);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: isForced = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class AchievementSubmitYY
{
    /// <summary>
    /// Same field as the task submissions, one integer id, so the meaning of the number rests on
    /// the class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYuewen
{
    /// <summary>
    /// Text in field 1 and an integer in field 2; the id differs in type from the integer id of the
    /// records just above.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Stores the string before num is known, or after it, depending on the order of
            // arrival, so nothing here may rely on the other member being set.
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGuaimao
{
    /// <summary>
    /// The layout has no field for a receipt or signature, in contrast to Purchase, which sends
    /// both the data and its signature as text.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseBaidu
{
    /// <summary>
    /// A zero amount is handed to the writer like any other value; whether zeros take up space in
    /// the output is decided by the helper and not here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseXiaomi
{
    /// <summary>
    /// The field numbers are local to this record, so they can equal those of any other message
    /// without conflict.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseMeizu
{
    /// <summary>
    /// The amount is a signed 32-bit integer, so a negative value can be represented and is not
    /// refused here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseNubia
{
    /// <summary>
    /// The string id must be set by the caller beforehand; this method neither creates one nor
    /// replaces a missing one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UserBriefYY
{
    /// <summary>
    /// Sends roleid alone, without the name and server that UserBrief has in fields 2 and 3. The
    /// UserBrief reader would accept this shorter form.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHaima
{
    /// <summary>
    /// To add a value without upsetting existing readers, give it a number not yet used; 1 and 2
    /// are taken, and an existing reader answers false for the new one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UnequipAllCaptain
{
    /// <summary>
    /// Takes the ship's number although the class name speaks of a captain; there is no captainid
    /// in this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EquipAllCaptain
{
    /// <summary>
    /// Sends shipid, exactly as EquipAll does. Filling in a captain's number would encode without
    /// trouble and point to the wrong entry.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedYuanyangLostWatch
{
    /// <summary>
    /// One integer id, in line with the other Timed watch requests; no camp number is sent here,
    /// unlike in the YuanyangDaily records.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedRebateWatch
{
    /// <summary>
    /// Shares its bytes with TimedRebateAward for the same id, so whether the message merely looks
    /// or also claims depends on the class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedRebateAward
{
    /// <summary>
    /// Has no second number, so a single part of the rebate cannot be picked out as it can with id2
    /// in TimedTongbaoAward.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoRareWatch
{
    /// <summary>
    /// Keyed by city, like XunbaoUI; the class narrows the request and the payload does not.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OrderGoogle
{
    /// <summary>
    /// The order request has just a text id. The payment step that goes with it uses a separate
    /// record with purchaseData in the same field number.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGoogle
{
    /// <summary>
    /// Both this and the order request put a string in field 1, so a payload read by the wrong
    /// class would decode and place an id where purchase data is expected.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ConsumeGoogle
{
    /// <summary>
    /// The member here is payload, again a string in field 1. Ordering, purchasing and consuming
    /// thus have one wire form and three record types.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, payload);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: payload = from.Text(); return true;
            default: return false;
        }
    }
}

partial class OrderApple
{
    /// <summary>
    /// The id is text and there is no amount, so the number of units cannot be stated in this
    /// order.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ConsumeApple
{
    /// <summary>
    /// The payload string is passed through whole; if it has an inner structure, that is not
    /// interpreted here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, payload);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: payload = from.Text(); return true;
            default: return false;
        }
    }
}

partial class OrderAppota
{
    /// <summary>
    /// Unlike OrderYyb, this order has no num field; a second field would be answered with false by
    /// the reader below.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseLeyou
{
    /// <summary>
    /// Holds the text id and no num, in contrast to most of the Purchase records, so code that
    /// treats them alike cannot count on an amount.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CaptainCombo
{
    /// <summary>
    /// List in field 1, integer id in field 2. The id is not called captainid here, though UpStar
    /// has the same layout with that name in field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Resolve
{
    /// <summary>
    /// Sends just the records to be resolved. Its layout is that of Recycle, so the two can be
    /// mixed up in use but not told apart from the bytes.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class Fuse
{
    /// <summary>
    /// The id is field 1 and the list field 2, opposite to CaptainCombo and FormulaCombo. A payload
    /// in the other order would offer a list where this reader expects an integer.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, stocklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class RefreshShop
{
    /// <summary>
    /// Sends a stockId and no shop number, so the request names the entry involved and not the
    /// place.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stockId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stockId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseQiangwan
{
    /// <summary>
    /// The id alone is sent, as text; there is no second case in the reader, so an amount in field
    /// 2 would be refused.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseLenovo
{
    /// <summary>
    /// Has the text id with num. The record before it lacks num, so the neighbours are not
    /// interchangeable in spite of their similar names.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaDare
{
    /// <summary>
    /// The opponent is named by a text roleid, whereas Dare uses an integer rank. Field 1 is the
    /// same number with a different type.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseLeshu
{
    /// <summary>
    /// Both lines read the members at the time of the call, so a later change to id or num does not
    /// affect what has been written.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHigame
{
    /// <summary>
    /// One string and no amount. Sharing a helper with the two-field payment records would have to
    /// deal with num being absent.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseSamsung
{
    /// <summary>
    /// Two fields of different types; each number has to appear once in Write and once in Read with
    /// the matching helper.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseWeilaihudong
{
    /// <summary>
    /// Like the other one-field payment requests, it gives the receiver no quantity, so one has to
    /// be assumed or looked up from the id.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class AbandonGoods
{
    /// <summary>
    /// Names the ship and not the goods, so the message cannot single out part of a cargo.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieLoginWatch
{
    /// <summary>
    /// Parallels TimedLoginWatch field for field. The ids are looked up under this class, so
    /// numbers from the Timed set are not meant for it even though they fit.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieLoginAward
{
    /// <summary>
    /// Same payload as NewbieLoginWatch for the same id; just the class turns the look into a
    /// claim.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieTongbaoWatch
{
    /// <summary>
    /// Sends the id without id2, which is needed solely by the award request that follows.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieTongbaoAward
{
    /// <summary>
    /// Two integers, as in TimedTongbaoAward: id in field 1 and id2 in field 2. Setting just id
    /// leaves id2 at whatever value the object already had, and that value is written too.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, id2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: id2 = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieRankWatch
{
    /// <summary>
    /// An id and no page, as in TimedRankWatch, so a longer ranking cannot be fetched piece by
    /// piece through this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieRebateWatch
{
    /// <summary>
    /// The id must be the same one later sent in NewbieRebateAward if the claim is to refer to what
    /// was viewed, since nothing else links the two messages.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieRebateAward
{
    /// <summary>
    /// Claims with one id and no second number, unlike NewbieTongbaoAward.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAnzhi
{
    /// <summary>
    /// Text id and integer amount. The reader accepts the two in either order and does not check
    /// that both came.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGionee
{
    /// <summary>
    /// Each of these payment records has its own copy of the layout, so a difference needed for one
    /// of them can be made without touching the rest.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Act4BossUI
{
    /// <summary>
    /// One id in field 1, the same bytes as Act4BossSceneWatch; the class tells which view is asked
    /// for.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Act4BossSceneWatch
{
    /// <summary>
    /// Sends no position or scene number beyond id, so the id must be enough to find the scene.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetAct4AttackAward
{
    /// <summary>
    /// The two Act4 award requests share a layout and differ in class alone, so a wrong choice
    /// claims the other award with a well-formed message.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetAct4DamageAward
{
    /// <summary>
    /// No damage figure is sent, so the receiver has to use its own record of it when it decides on
    /// the award.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYidu
{
    /// <summary>
    /// The amount in field 2 is independent of the id; repeated occurrences of either field leave
    /// the last one standing.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OrderAmazon
{
    /// <summary>
    /// The order holds a text id. The purchase and consume records that follow use field 1 for
    /// other strings, so the three classes must not be exchanged.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAmazon
{
    /// <summary>
    /// Passes the purchase data as a single string, without the separate signature field found in
    /// Purchase.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, purchaseData);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchaseData = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ConsumeAmazon
{
    /// <summary>
    /// Sends the payload string and no id, so whatever identifies the purchase has to be inside
    /// that string.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, payload);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: payload = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHisense
{
    /// <summary>
    /// The string id and the integer num need their own helpers; a single generic loop over integer
    /// fields would not cover this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseCoolpad
{
    /// <summary>
    /// Changing num to a wider type would need a change in both methods, since the Int32 helpers
    /// handle 32-bit values.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseBilibili
{
    /// <summary>
    /// The last of the payment records with an id and an amount; the requests from here on identify
    /// their subject by integers, apart from a text roleid in IndiaChallengeWatch.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeEnter
{
    /// <summary>
    /// Keyed by cityid, as are IndiaSiegeWatch and IndiaSiege, so one city number can be reused
    /// through the whole group of requests.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeWatch
{
    /// <summary>
    /// Same bytes as IndiaSiegeEnter. The class alone separates entering from watching.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaEquip
{
    /// <summary>
    /// Repeats the numbers of Equip: ship, stock entry, captain. The separate class lets the
    /// receiver apply the change to a different set-up although the payload is the same.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, stockId);
        to.Int32(3, captainid);
    }

    /// <summary>
    /// Three integer cases. With shipid = 5, stockId = 70 and captainid = 0, a zero that is not
    /// sent leaves captainid as it was, so a reused object could show an old captain.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            case 3: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaUnequip
{
    /// <summary>
    /// Has the layout of IndiaEquip, so undoing a step means sending the same three values with
    /// this class.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, stockId);
        to.Int32(3, captainid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: stockId = from.Int32(); return true;
            case 3: captainid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaEquipAll
{
    /// <summary>
    /// Sends the ship alone. No stock entries are listed, so the receiver selects what to fit.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaUnequipAll
{
    /// <summary>
    /// The counterpart of IndiaEquipAll, with equal bytes for the same ship.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaReplaceShip
{
    /// <summary>
    /// An integer list in field 1, as in ReplaceShip. The list is sent as a whole, so it describes
    /// the full arrangement and not a single exchange.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, masterList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // Passes the present list in and keeps the returned one, so ids that come in more than
            // one piece end up in a single member.
            case 1: masterList = from.Int32s(masterList); return true;
            default: return false;
        }
    }
}

partial class IndiaSiege
{
    /// <summary>
    /// Uses cityid where Siege uses id; both are integers in field 1, so the difference shows in
    /// the members and not on the wire.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteUI
{
    /// <summary>
    /// Opens with cityid alone, like CompeteUI; the India variants of this group have no pos or
    /// price field.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteDare
{
    /// <summary>
    /// Names the city and no opponent, so the receiver decides whom the challenge is against.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteWithdraw
{
    /// <summary>
    /// Shares its layout with IndiaCompeteDare, so joining and withdrawing have the same payload
    /// for a given city.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetCityTreasure
{
    /// <summary>
    /// One city number. Repeating the message gives identical bytes, so any limit on how often it
    /// may be used has to be kept outside this record.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoAct
{
    /// <summary>
    /// Here field 1 is an eventid. XunbaoAct has cityid in that place, and a city number sent here
    /// would be taken for an event.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, eventid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: eventid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoAbandon
{
    /// <summary>
    /// Uses id and not eventid, so do not assume that the value sent by IndiaXunbaoAct fits here
    /// merely because both are integers in field 1.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaUpCapacityCombo
{
    /// <summary>
    /// The id comes first and the list second. In UpCapacityCombo the list is field 1 and no id
    /// exists, so the list's number has to be taken from this record and not from that one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, stocklist);
    }

    /// <summary>
    /// Case 1 replaces the id, while case 2 continues from the current list. Read into a new object
    /// if entries from an earlier message must not be carried along.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: stocklist = from.Records(stocklist); return true;
            default: return false;
        }
    }
}

partial class FormulaCrack
{
    /// <summary>
    /// Sends the formula's number without any records, in contrast to FormulaCombo, which has a
    /// list in field 1 and its id in field 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeWatch
{
    /// <summary>
    /// Names a player by text roleid. IndiaChallengeDare uses an integer rank in the same field, so
    /// the two payloads differ in encoding.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeDare
{
    /// <summary>
    /// Sends rank as the key, as Dare does, but has no isForced flag; a Dare payload would have its
    /// field 2 refused here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeAward
{
    /// <summary>
    /// The award is claimed by stage and not by rank, though both are integers in field 1 within
    /// this group.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stage);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stage = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SkinUnlock
{
    /// <summary>
    /// One id, the same layout as SkinChange. Unlocking and wearing are separate requests, and
    /// neither payload says that the other has taken place.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SkinChange
{
    /// <summary>
    /// Sends the new skin's id and nothing about the old one or about a ship, so the receiver has
    /// to know to what the change applies.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}
