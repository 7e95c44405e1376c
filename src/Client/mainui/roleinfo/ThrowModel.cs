namespace Client.mainui.roleinfo;

/// <summary>Asks to be rid of a ship's cargo.</summary>
public sealed class ThrowModel : Model
{
    public void AbandonGoods(int shipid, Action done) =>
        conn.Fetch(CMD.AbandonGoods, recv => ResultAbandonGoods(recv, done), new up.AbandonGoods { shipid = shipid });

    private static void ResultAbandonGoods(RecvEvent recv, Action done)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.AbandonGoods)recv.param;
        Proxies.player.UpdateAssets(answer);
        Proxies.ship.UpdateCargo(answer.updateShip);
        done();
    }
}
