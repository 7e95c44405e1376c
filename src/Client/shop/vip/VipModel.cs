namespace Client.shop.vip;

/// <summary>Knows whose gifts have been claimed, and claims one.</summary>
/// <param name="done">Runs whenever that is known anew.</param>
public sealed class VipModel(Action done) : Model
{
    public List<int> vipList { get; private set; } = [];

    public void VipUI() => conn.Ask<down.VipUI>(new up.VipUI(), answer => Know(answer.vipList));

    public void GetVipGift(int level) => conn.Claim<down.GetVipGift>(new up.GetVipGift { level = level }, answer => Know([.. vipList, answer.level]));

    private void Know(List<int> claimed)
    {
        vipList = claimed;
        done();
    }
}
