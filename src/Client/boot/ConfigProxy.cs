using Client.boot.version;

namespace Client.boot;

/// <summary>What this run has settled: the edition, and the account, server and role that the sign-in chose.</summary>
public sealed class ConfigProxy
{
    public PlatVo plat = null!;   // set by the core before anyone asks

    /// <summary>The game servers, as the operator listed them at the start.</summary>
    public VersionData versionData = new();

    // Choosing a server.
    public string serverHost = "";
    public int serverPort;
    public string httpHost = "";

    // Registering with it.
    public string serverid = "", servername = "", serverPlat = "";
    public string account = "", username = "", accountPlat = "";

    // The role there, found or made.
    public string roleid = "", hashcode = "", rolename = "";
}
