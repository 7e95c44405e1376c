namespace Client.state.vo;

/// <summary>What a distribution channel is told of the role. Before log-in only names, server and date are known.</summary>
public sealed class PlatRoleData
{
    public string rolename = "", zoneId = "", server = "";
    public int level, tb, vLv;

    /// <summary>When the role was made, in Unix seconds.</summary>
    public int cTime;

    public DateTime date;
}
