namespace Protocol;

/// <summary>
/// Why the server refuses. Only what some code names stands here; the client's Errors has the text of every code.
/// </summary>
public static class Status
{
    public const ushort OK = 0;
    public const ushort BadRequest = 1;          // "参数错误"
    public const ushort SilverShort = 17;        // "银币不够"
    public const ushort GoldShort = 18;          // "金币不够"
    public const ushort Busy = 54;               // "玩家忙"
    public const ushort ServerFailed = 133;      // "无法连接服务器"
    public const ushort NotYet = 196;            // "暂无活动，敬请期待"
}
