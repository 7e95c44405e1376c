namespace Client.caribbean.siege;

/// <summary>Asks the server about a siege. The battle and its outcome come unasked.</summary>
public sealed class SiegeModel : Model
{
    private readonly KeptAnswers fleets = new();

    public void SiegeUI(int cityid, Action<down.SiegeUI> done) => conn.Ask(new up.SiegeUI { cityid = cityid }, done);

    public void Siege(int id) => conn.Ask<down.Siege>(new up.Siege { id = id }, Proxies.player.TakeAssets);

    public void SiegeWatch(int id, Action<down.SiegeWatch> callBack) => fleets.Ask(new up.SiegeWatch { id = id }, callBack);
}
