// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using System.ComponentModel;
using ProtoBuf;
using Protocol;

namespace protobufdata;

[ProtoContract]
public partial class LocalData : Record
{
    /// <summary>
    /// Packed means the integers share one length-prefixed block instead of repeating the key: 1,
    /// 2, 3 is stored as a key, the length 3 and three bytes.
    /// </summary>
    [ProtoMember(1, IsPacked = true)] public List<int> data1 { get; set; } = [];
}

[ProtoContract]
public partial class RegList : Record
{
    /// <summary>
    /// The initialiser gives each new instance its own empty list, so callers can add to it without
    /// a null check unless null was assigned later.
    /// </summary>
    [ProtoMember(1)] public List<RegVo> roleList { get; set; } = [];
    /// <summary>
    /// Nullable with no initialiser, so it stays null until assigned or read; check it before use.
    /// </summary>
    [ProtoMember(2)] public RegVo? dReg { get; set; }
}

[ProtoContract]
public partial class RegVo : Record
{
    /// <summary>
    /// DefaultValue is metadata and assigns nothing, so the initialiser has to state the same value
    /// itself. Change the two together.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string username { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string account { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string serverid { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string accountPlat { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string accountInfo { get; set; } = "";
}

[ProtoContract]
public partial class ServerCheckerDataVo : Record
{
    [ProtoMember(1)] public List<ServerCheckerList> userList { get; set; } = [];
}

[ProtoContract]
public partial class ServerCheckerList : Record
{
    [ProtoMember(1), DefaultValue("")] public string user { get; set; } = "";
    [ProtoMember(2)] public List<ServerCheckerVo> serverList { get; set; } = [];
}

[ProtoContract]
public partial class ServerCheckerVo : Record
{
    [ProtoMember(1), DefaultValue("")] public string serverid { get; set; } = "";
    /// <summary>
    /// Declared long to match the Int64 calls in the codec; the member numbers here must agree with
    /// the numbers used there.
    /// </summary>
    [ProtoMember(2)] public long ts { get; set; }
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
}

[ProtoContract]
public partial class PayTempData : Record
{
    [ProtoMember(1)] public List<PayTempPurchase> purchase { get; set; } = [];
}

[ProtoContract]
public partial class PayTempPurchase : Record
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}

[ProtoContract]
public partial class ServerLastVo : Record
{
    [ProtoMember(1), DefaultValue("")] public string plat { get; set; } = "";
}

[ProtoContract]
public partial class RecvProtoData : Record
{
    [ProtoMember(1), DefaultValue("")] public string cmd { get; set; } = "";
    /// <summary>
    /// An integer with no initialiser starts at 0, so a message lacking this field and one carrying
    /// 0 look the same after reading.
    /// </summary>
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public int cid { get; set; }
}
