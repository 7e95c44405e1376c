namespace Protocol;

/// <summary>
/// Why the server refuses, on the web and on the wire. Only what some code names stands here; the client's Errors has the text of every code.
/// </summary>
public static class Status
{
    public const ushort OK = 0;
    public const ushort BadRequest = 1;          // "参数错误"
    public const ushort AccountEmpty = 2;        // "账号名为空"
    public const ushort NameEmpty = 5;           // "角色名为空"
    public const ushort NameTooLong = 6;         // "角色名太长"
    public const ushort CampMissing = 7;         // "阵营ID为空"
    public const ushort NameHasBadWord = 8;      // "角色名包含屏蔽字"
    public const ushort NameHasSigns = 9;        // "角色名含有特殊符号"
    public const ushort AccountUnknown = 10;     // "账号ID无法获取"
    public const ushort HasRole = 11;            // "该账号已经建立角色"
    public const ushort NameTaken = 12;          // "角色名重复"
    public const ushort NoRole = 14;             // "无玩家"
    public const ushort SilverShort = 17;        // "银币不够"
    public const ushort GoldShort = 18;          // "金币不够"
    public const ushort Busy = 54;               // "玩家忙"
    public const ushort ServerFailed = 133;      // "无法连接服务器"
    public const ushort NotYet = 196;            // "暂无活动，敬请期待"
}
