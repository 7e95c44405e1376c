namespace Protocol;

/// <summary>
/// Why the server refuses, on the web and on the wire. Only what several rooms name stands here; the client's Errors has the text of every code.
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
    public const ushort WrongPlace = 15;         // "位置错误"
    public const ushort NoTarget = 16;           // "无目标"
    public const ushort SilverShort = 17;        // "银币不够"
    public const ushort GoldShort = 18;          // "金币不够"
    public const ushort NoGoods = 20;            // "无商品"
    public const ushort NoItem = 28;             // "无道具"
    public const ushort LevelTooLow = 34;        // "贸易等级不够"
    public const ushort NoShip = 38;             // "无船只"
    public const ushort NoCaptain = 43;          // "无船长"
    public const ushort CrewFull = 44;           // "雇佣数量已达上限"
    public const ushort Busy = 54;               // "玩家忙"
    public const ushort NoPlayer = 84;           // "没有此玩家"
    public const ushort NoAward = 106;           // "无奖励"
    public const ushort Claimed = 107;           // "已领取"
    public const ushort ShellsShort = 113;       // "贝壳不足"
    public const ushort PearlsShort = 116;       // "珍珠不足"
    public const ushort ServerFailed = 133;      // "无法连接服务器"
    public const ushort StarfishShort = 150;     // "海星不够"
    public const ushort DepotFull = 191;         // "当前仓库剩余空间不足，请扩充后再卸下"
    public const ushort GloryShort = 194;        // "荣耀不足"
    public const ushort NotYet = 196;            // "暂无活动，敬请期待"
}
