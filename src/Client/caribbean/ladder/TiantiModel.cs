namespace Client.caribbean.ladder;

/// <summary>Asks the server about the ladder. The battle and the points come unasked.</summary>
public sealed class TiantiModel(Action<down.TiantiUI> done) : Model
{
    /// <summary>Null: no answer has come yet.</summary>
    public down.TiantiUI? data { get; private set; }

    public void TiantiUI() => conn.Ask<down.TiantiUI>(new up.TiantiUI(), ResultTiantiUI);

    public void TiantiChange() => conn.Claim<down.TiantiChange>(new up.TiantiChange(), ResultTiantiChange);

    public void TiantiDare() => conn.Ask<down.TiantiDare>(new up.TiantiDare(), Proxies.player.TakeAssets);

    private void ResultTiantiUI(down.TiantiUI answer) => done(data = answer);

    private void ResultTiantiChange(down.TiantiChange next)
    {
        if (data is null) return;
        data.objPoint = next.objPoint;
        data.objRank = next.objRank;
        data.objDan = next.objDan;
        data.objPlayer = next.objPlayer;
        data.objShipresid = next.objShipresid;
        data.objHelperlist = next.objHelperlist;
        data.objMasterList2 = next.objMasterList2;
        data.winItem = next.winItem;
        done(data);
    }
}

public sealed class TiantiAwardModel(Action<down.TiantiWatch> refreshTopRank) : Model
{
    public void TiantiWatch() => conn.Ask(new up.TiantiWatch(), refreshTopRank);
}
