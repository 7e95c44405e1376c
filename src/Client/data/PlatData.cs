using Protocol.data;

namespace Client.data;

/// <summary>What players share, and what friends bring.</summary>
public static class PlatData
{
    public const int ShareTypeCaptain = 1, ShareTypeShip = 2, ShareTypeTask = 4, ShareTypeDare = 5;

    /// <summary>The award for binding an account.</summary>
    public const string VAR_BINDING = "binding";

    public static Table<Param.Share> shareList { get; private set; } = Table<Param.Share>.Empty;
    public static Table<Param.ItemVar> itemVar { get; private set; } = Table<Param.ItemVar>.Empty;
    public static Table<Param.FriendAward> friendAward { get; private set; } = Table<Param.FriendAward>.Empty;
    public static Table<Param.InvitecodeAward> invitecodeAward { get; private set; } = Table<Param.InvitecodeAward>.Empty;

    public static void InitData(IReadOnlyList<Param.Share> share, IReadOnlyList<Param.ItemVar> itemVars, IReadOnlyList<Param.FriendAward> friendAwardList, IReadOnlyList<Param.InvitecodeAward> invitecodeAwardList)
    {
        shareList = new(share);
        itemVar = new(itemVars);
        friendAward = new(friendAwardList, row => row.id);
        invitecodeAward = new(invitecodeAwardList, row => row.id);
    }

    public static Param.Share? GetShare(int type, int param) => shareList.FirstOrDefault(row => row.type == type && row.param == param);

    public static IReadOnlyList<Param.ItemCount>? GetItemVar(string name) => itemVar.FirstOrDefault(row => row.name == name)?.item;
}
