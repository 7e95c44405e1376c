namespace Client.world.business;

/// <summary>Asks where the cargo sells. Each request keeps its own callback, since one may be made while another is answered.</summary>
public sealed class BusinessModel : Model
{
    public void EgEnter(Action<down.EgEnter> doneFunc) => conn.Ask(new up.EgEnter(), doneFunc);

    public void EgUpdate(int shipid, Action<down.EgUpdate> doneFunc) => conn.Ask(new up.EgUpdate { shipid = shipid }, doneFunc);
}
