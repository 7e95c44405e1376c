namespace Client.shop.codes;

/// <summary>Asks for the packs, and exchanges a code. The server knows which pack a code belongs to.</summary>
public sealed class GiftModel : Model
{
    public List<down.AwardCodeUI.CodeData> packs { get; private set; } = [];

    public void AwardCodeUI(Action done) => conn.Ask<down.AwardCodeUI>(new up.AwardCodeUI(), answer => ResultAwardCodeUI(answer, done));

    public void AwardCodeExchange(string code, Action refresh) =>
        conn.Claim<down.AwardCodeExchange>(new up.AwardCodeExchange { code = code }, answer => ResultAwardCodeExchange(answer, refresh));

    private void ResultAwardCodeUI(down.AwardCodeUI answer, Action done)
    {
        packs = answer.datalist;
        Proxies.player.UpdateGiftStatus(answer.hintAwardCode);
        done();
    }

    private void ResultAwardCodeExchange(down.AwardCodeExchange answer, Action refresh)
    {
        packs.Find(pack => pack.id == answer.id)?.used = answer.used;
        Proxies.player.UpdateGiftStatus(answer.hintAwardCode);
        refresh();
    }
}
