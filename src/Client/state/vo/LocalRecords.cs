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

/// <summary>"data02": the accounts that have signed in on this machine, the last one first.</summary>
[ProtoContract]
public sealed class RegList : Extensible
{
    [ProtoMember(1)] public List<RegVo> roleList { get; set; } = [];

    /// <summary>The one to sign in with at the next start. Null: the player has signed out.</summary>
    [ProtoMember(2)] public RegVo? dReg { get; set; }
}

/// <summary>One account. "data01" holds a single one, from clients older than "data02".</summary>
[ProtoContract]
public sealed class RegVo : Extensible
{
    /// <summary>How the operator knows it. "": not signed in yet.</summary>
    [ProtoMember(1), DefaultValue("")] public string username { get; set; } = "";

    /// <summary>How the player knows it.</summary>
    [ProtoMember(2), DefaultValue("")] public string account { get; set; } = "";

    // The server that was chosen when it signed in.
    [ProtoMember(3), DefaultValue("")] public string plat { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string serverid { get; set; } = "";

    /// <summary>The way it signed in: a key of PlatPlugins, or the edition's name for an own account.</summary>
    [ProtoMember(5), DefaultValue("")] public string accountPlat { get; set; } = "";

    /// <summary>What its channel wants to be told again.</summary>
    [ProtoMember(6), DefaultValue("")] public string accountInfo { get; set; } = "";
}
