namespace Harbour.shop.pay;

/// <summary>Orders for the channels that tell the harbour of a payment themselves. Each has a command of its own, and all are alike.</summary>
public sealed class ChannelCounter(Orders orders) : IRoom
{
    public down.PurchaseAlipay PurchaseAlipay(Captain captain, up.PurchaseAlipay ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseWelkorkey PurchaseWelkorkey(Captain captain, up.PurchaseWelkorkey ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseYijie PurchaseYijie(Captain captain, up.PurchaseYijie ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseYidu PurchaseYidu(Captain captain, up.PurchaseYidu ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseYuewen PurchaseYuewen(Captain captain, up.PurchaseYuewen ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseGuaimao PurchaseGuaimao(Captain captain, up.PurchaseGuaimao ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseHaima PurchaseHaima(Captain captain, up.PurchaseHaima ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseHuawei PurchaseHuawei(Captain captain, up.PurchaseHuawei ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseXiaomi PurchaseXiaomi(Captain captain, up.PurchaseXiaomi ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseVivo PurchaseVivo(Captain captain, up.PurchaseVivo ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseOppo PurchaseOppo(Captain captain, up.PurchaseOppo ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseQihoo PurchaseQihoo(Captain captain, up.PurchaseQihoo ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseMeizu PurchaseMeizu(Captain captain, up.PurchaseMeizu ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseLenovo PurchaseLenovo(Captain captain, up.PurchaseLenovo ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseSamsung PurchaseSamsung(Captain captain, up.PurchaseSamsung ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseNubia PurchaseNubia(Captain captain, up.PurchaseNubia ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseAligames PurchaseAligames(Captain captain, up.PurchaseAligames ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseBaidu PurchaseBaidu(Captain captain, up.PurchaseBaidu ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseAnzhi PurchaseAnzhi(Captain captain, up.PurchaseAnzhi ask) => new() { msg = Place(captain, ask.id, ask.num) };
    public down.PurchaseGionee PurchaseGionee(Captain captain, up.PurchaseGionee ask) => new() { msg = Place(captain, ask.id, ask.num) };

    // One at a time
    public down.PurchaseLeyou PurchaseLeyou(Captain captain, up.PurchaseLeyou ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseQiangwan PurchaseQiangwan(Captain captain, up.PurchaseQiangwan ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseLeshu PurchaseLeshu(Captain captain, up.PurchaseLeshu ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseWeilaihudong PurchaseWeilaihudong(Captain captain, up.PurchaseWeilaihudong ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseHigame PurchaseHigame(Captain captain, up.PurchaseHigame ask) => new() { msg = Place(captain, ask.id) };

    /// <summary>Expects no answer: a push brings the order, or the refusal.</summary>
    public void PurchaseWeixin(Captain captain, up.PurchaseWeixin ask)
    {
        try
        {
            captain.Tell(new down.PurchaseWeixinOrder { msg = Place(captain, ask.id, ask.num) });
        }
        catch (Refusal refusal)
        {
            captain.Tell(new down.PurchaseWeixinOrder(), refusal.Status);
        }
    }

    private string Place(Captain captain, string id, int count = 1) => orders.Place(captain, id, count, Crediting.AtOnce);
}
