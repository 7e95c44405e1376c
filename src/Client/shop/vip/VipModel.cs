namespace Client.shop.vip;

/// <summary>Knows whose gifts have been claimed, and claims one.</summary>
/// <param name="done">Runs whenever that is known anew.</param>
public sealed class VipModel(Action done) : Model
{
    public List<int> vipList { get; private set; } = [];

    public void VipUI() => conn.Ask<down.VipUI>(new up.VipUI(), ResultVipUI);
    public void GetVipGift(int level) => conn.Claim<down.GetVipGift>(new up.GetVipGift { level = level }, ResultGetVipGift);

    private void ResultVipUI(down.VipUI answer)
    {
        vipList = answer.vipList;
        done();
    }

    private void ResultGetVipGift(down.GetVipGift answer)
    {
        vipList = [.. vipList, answer.level];
        done();
    }
}
