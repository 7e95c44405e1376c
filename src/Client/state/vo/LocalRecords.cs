using System.ComponentModel;
using ProtoBuf;

namespace Client.state.vo;

// The records in the files of the player's data folder (XFile reads and writes them).

/// <summary>"data00": numbered settings of this machine.</summary>
[ProtoContract]
public sealed class LocalData : Extensible
{
    [ProtoMember(1, IsPacked = true)] public List<int> data1 { get; set; } = [];
}

/// <summary>"data03": where each account has a role.</summary>
[ProtoContract]
public sealed class ServerCheckerDataVo : Extensible
{
    [ProtoMember(1)] public List<ServerCheckerList> userList { get; set; } = [];
}

[ProtoContract]
public sealed class ServerCheckerList : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string user { get; set; } = "";
    [ProtoMember(2)] public List<ServerCheckerVo> serverList { get; set; } = [];
}

/// <summary>One look at one server: what it said about the account's role, and when the role was last played.</summary>
[ProtoContract]
public sealed class ServerCheckerVo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string serverid { get; set; } = "";
    [ProtoMember(2)] public long ts { get; set; }
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4), DefaultValue("")] public string plat { get; set; } = "";
}

/// <summary>"data06": the platform that was played last.</summary>
[ProtoContract]
public sealed class ServerLastVo : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string plat { get; set; } = "";
}

/// <summary>"data04": purchases as the store reported them.</summary>
[ProtoContract]
public sealed class PayTempData : Extensible
{
    [ProtoMember(1)] public List<PayTempPurchase> purchase { get; set; } = [];
}

[ProtoContract]
public sealed class PayTempPurchase : Extensible
{
    [ProtoMember(1), DefaultValue("")] public string purchaseData { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string signature { get; set; } = "";
}
