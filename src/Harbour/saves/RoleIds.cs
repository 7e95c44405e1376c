using System.Security.Cryptography;
using ProtoBuf;

namespace Harbour.saves;

/// <summary>
/// The names by which captains are known on the wire. A frame shows neither length nor end of its role id,
/// so all ids have one length; and since the id alone names the player, none can be guessed.
/// </summary>
public sealed class RoleIds(Saves saves)
{
    public const int Length = 20;
    private const string Letters = "abcdefghjkmnpqrstuvwxyz23456789";

    /// <summary>The role id of a signed-in account on one game server. The same each time.</summary>
    public string Issue(string username, string serverid)
    {
        var role = saves.Open<IssuedTo>(Key(username, serverid));
        if (role.roleid == "")
        {
            role.roleid = RandomNumberGenerator.GetString(Letters, Length);
            saves.Open<Issued>(role.roleid).username = username;
        }
        return role.roleid;
    }

    /// <summary>Null: none was issued.</summary>
    public string? Find(string username, string serverid) => saves.Find<IssuedTo>(Key(username, serverid))?.roleid;

    public bool IsIssued(string roleid) => saves.Find<Issued>(roleid) != null;

    public string AccountOf(string roleid) => saves.Find<Issued>(roleid)?.username ?? "";

    /// <summary>From now on that account has this role id on its server, and the former one has none.</summary>
    public void Pass(string roleid, string serverid, string username)
    {
        var issued = saves.Open<Issued>(roleid);
        saves.Drop<IssuedTo>(Key(issued.username, serverid));
        saves.Open<IssuedTo>(Key(username, serverid)).roleid = roleid;
        issued.username = username;
    }

    // The length keeps "ab" on "c" apart from "a" on "bc".
    private static string Key(string username, string serverid) => $"{username.Length}:{username}{serverid}";

    [ProtoContract, SavedAs("role of account")]
    private sealed class IssuedTo
    {
        [ProtoMember(1)] public string roleid = "";
    }

    [ProtoContract, SavedAs("role id")]
    private sealed class Issued
    {
        [ProtoMember(1)] public string username = "";
    }
}
