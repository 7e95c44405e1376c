namespace Client.shipyard.strength;

/// <summary>A stack of oil, and how much of it has been put in.</summary>
public sealed class StrengthMaterial(down.UpdateItem item)
{
    public down.UpdateItem item { get; } = item;

    /// <summary>What each piece adds to the rate.</summary>
    public int value { get; } = ItemData.Shown(item.itemsn).value;

    public int count;
}

public sealed class StrengthModel : Model
{
    /// <summary>Null: nobody waits.</summary>
    public Action? strengthDone;

    /// <param name="tongbaoOpt">Gold in place of luck.</param>
    public void Strengthen(int stockId, List<StrengthMaterial> materials, bool tongbaoOpt) => conn.Fetch(CMD.Strengthen, ResultStrengthen, new up.Strengthen
    {
        stockId = stockId, tongbaoOpt = tongbaoOpt,
        stocklist = [.. from material in materials where material.count > 0 select new up.IdNum { id = material.item.stockId, num = material.count }],
    });

    public void Fuse(int id, List<up.IdNum> stocklist, Action done) => conn.Fetch(CMD.Fuse, recv =>
    {
        if (!Errors.CheckOk(recv)) return;
        Proxies.player.TakeAssets(recv.param);
        done();
    }, new up.Fuse { id = id, stocklist = stocklist });

    private void ResultStrengthen(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.Strengthen)recv.param;
        Proxies.player.TakeAssets(answer);
        Proxies.ani.ShowStrengthen(answer.ending);
        strengthDone?.Invoke();
    }
}
