// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using ProtoBuf;
using Protocol;

namespace protobufdata;

partial class LocalData
{
    /// <summary>
    /// The codec moves this record's state by field number: the numbers passed here must equal the
    /// case labels in Read. A number changed in one method and not the other makes the value fall
    /// into the default branch, or into another property, when the data is loaded.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, data1);
    }

    /// <summary>
    /// Handles one field per call. The caller supplies the field number, the matching case consumes
    /// the value and returns true, and a number with no case returns false with nothing taken from
    /// the input, leaving the caller to deal with the payload.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The current list is passed in and the result stored back, because protobuf allows a
            // repeated field to arrive in several pieces.
            case 1: data1 = from.Int32s(data1); return true;
            default: return false;
        }
    }
}

partial class RegList
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, roleList);
        // A single nested record, unlike the list above it. The property is nullable, so this call
        // can receive null.
        to.Record(2, dReg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleList = from.Records(roleList); return true;
            // The existing instance is handed over with the call. It is null until field 2 has
            // been read or the property set, so the first read starts from nothing.
            case 2: dReg = from.Record(dReg); return true;
            default: return false;
        }
    }
}

partial class RegVo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, username);
        to.Text(2, account);
        to.Text(3, plat);
        to.Text(4, serverid);
        to.Text(5, accountPlat);
        to.Text(6, accountInfo);
    }

    /// <summary>
    /// All six fields are strings and look alike on the wire, so the field number alone separates
    /// them. Swapping two numbers would exchange, say, account and plat without any read error.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: username = from.Text(); return true;
            case 2: account = from.Text(); return true;
            case 3: plat = from.Text(); return true;
            case 4: serverid = from.Text(); return true;
            case 5: accountPlat = from.Text(); return true;
            case 6: accountInfo = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ServerCheckerDataVo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, userList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: userList = from.Records(userList); return true;
            default: return false;
        }
    }
}

partial class ServerCheckerList
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, user);
        // The user is written before its list, but Read does not depend on that order since it
        // selects by number.
        to.Records(2, serverList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: user = from.Text(); return true;
            case 2: serverList = from.Records(serverList); return true;
            default: return false;
        }
    }
}

partial class ServerCheckerVo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, serverid);
        to.Int64(2, ts);
        to.Int32(3, status);
        to.Text(4, plat);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: serverid = from.Text(); return true;
            // Read with the 64-bit helper to match Write; status on the next line is 32-bit.
            case 2: ts = from.Int64(); return true;
            case 3: status = from.Int32(); return true;
            case 4: plat = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PayTempData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, purchase);
    }

    /// <summary>
    /// If field 1 is absent no case runs, so purchase keeps the list it was created with.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: purchase = from.Records(purchase); return true;
            default: return false;
        }
    }
}

partial class PayTempPurchase
{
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

partial class ServerLastVo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, plat);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: plat = from.Text(); return true;
            default: return false;
        }
    }
}

partial class RecvProtoData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, cmd);
        to.Int32(2, status);
        to.Int32(3, cid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cmd = from.Text(); return true;
            case 2: status = from.Int32(); return true;
            case 3: cid = from.Int32(); return true;
            default: return false;
        }
    }
}
