namespace Harbour.boot;

/// <summary>What web requests about roles answer. The client has a text for each.</summary>
public static class RegStatus
{
    public const int OK = 0;
    public const int BadRequest = 1;         // "参数错误"
    public const int AccountEmpty = 2;       // "账号名为空"
    public const int NameEmpty = 5;          // "角色名为空"
    public const int NameTooLong = 6;        // "角色名太长"
    public const int CampMissing = 7;        // "阵营ID为空"
    public const int NameHasBadWord = 8;     // "角色名包含屏蔽字"
    public const int NameHasSigns = 9;       // "角色名含有特殊符号"
    public const int AccountUnknown = 10;    // "账号ID无法获取"
    public const int HasRole = 11;           // "该账号已经建立角色"
    public const int NameTaken = 12;         // "角色名重复"
    public const int NoRole = 14;            // "无玩家"
}
