namespace Client.world.business;

/// <summary>Asks where the cargo sells. Each request keeps its own callback, since one may be made while another is answered.</summary>
public sealed class BusinessModel : Model
{
    public void EgEnter(Action<down.EgEnter> doneFunc) => Ask(CMD.EgEnter, new up.EgEnter(), doneFunc);

    public void EgUpdate(int shipid, Action<down.EgUpdate> doneFunc) => Ask(CMD.EgUpdate, new up.EgUpdate { shipid = shipid }, doneFunc);

    private static void Ask<T>(string cmd, object request, Action<T> doneFunc) => conn.Fetch(cmd, recv =>
    {
        if (Errors.CheckOk(recv)) doneFunc((T)recv.param);
    }, request);
}
