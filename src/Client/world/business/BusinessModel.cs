namespace Client.world.business;

/// <summary>Asks where the cargo sells. Each request keeps its own callback, since one may be made while another is answered.</summary>
public sealed class BusinessModel : Model
{
    public void EgEnter(Action<down.EgEnter> egDoneFunc) => conn.Ask(new up.EgEnter(), egDoneFunc);

    public void EgUpdate(int shipid, Action<down.EgUpdate> egUpdateFunc) => conn.Ask(new up.EgUpdate { shipid = shipid }, egUpdateFunc);
}
