namespace Client.caribbean.siege;

/// <summary>Asks the server about a siege. The battle and its outcome come unasked.</summary>
public sealed class SiegeModel : Model
{
    private readonly Dictionary<int, down.SiegeWatch> watchDict = [];

    public void SiegeUI(int cityid, Action<down.SiegeUI> done) => conn.Ask(new up.SiegeUI { cityid = cityid }, done);

    public void Siege(int id) => conn.Ask<down.Siege>(new up.Siege { id = id }, Proxies.player.TakeAssets);

    /// <summary>Each pirate's teams are fetched once.</summary>
    public void SiegeWatch(int id, Action<down.SiegeWatch> callBack)
    {
        if (watchDict.TryGetValue(id, out var known)) callBack(known);
        else conn.Ask<down.SiegeWatch>(new up.SiegeWatch { id = id }, fleet => callBack(watchDict[fleet.id] = fleet));
    }
}
