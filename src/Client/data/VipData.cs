using Protocol.data;

namespace Client.data;

/// <summary>VIP levels and their privileges.</summary>
public static class VipData
{
    public static Table<Param.Vip> vipList { get; private set; } = Table<Param.Vip>.Empty;

    public static void InitData(IReadOnlyList<Param.Vip> vip) => vipList = new(vip, row => row.level);

    public static Param.Vip? GetDataByVipLevel(int vipLv) => vipList.Find(vipLv);

    public static Param.Vip? GetVipByTreasureNum(int num) => vipList.FirstOrDefault(row => row.treasure == num);
}
