namespace Client.mainui.roleinfo;

/// <summary>Asks to be rid of a ship's cargo.</summary>
public sealed class ThrowModel : Model
{
    public void AbandonGoods(int shipid, Action done) => conn.Ask<down.AbandonGoods>(new up.AbandonGoods { shipid = shipid }, answer =>
    {
        Proxies.player.UpdateAssets(answer);
        Proxies.ship.UpdateCargo(answer.updateShip);
        done();
    });
}
