namespace Client.contests;

/// <summary>What the models of the three contests have in common: a refusal is shown, and changes nothing.</summary>
public abstract class ContestModel : Model
{
    protected static void Ask<TAnswer>(string command, Record request, Action<TAnswer> done) => conn.Fetch(command, recv =>
    {
        if (Errors.CheckOk(recv)) done((TAnswer)recv.param);
    }, request);

    protected static void TakeAssets(object answer) => Proxies.ani.ShowAward(Proxies.player.UpdateAssets(answer));
}
