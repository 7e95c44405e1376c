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
    public void Strengthen(int stockId, List<StrengthMaterial> materials, bool tongbaoOpt) => conn.Claim<down.Strengthen>(new up.Strengthen
    {
        stockId = stockId, tongbaoOpt = tongbaoOpt,
        stocklist = [.. from material in materials where material.count > 0 select new up.IdNum { id = material.item.stockId, num = material.count }],
    }, ResultStrengthen);

    public void Fuse(int id, List<up.IdNum> stocklist, Action done) =>
        conn.Claim<down.Fuse>(new up.Fuse { id = id, stocklist = stocklist }, _ => done());

    private void ResultStrengthen(down.Strengthen answer)
    {
        Proxies.ani.ShowStrengthen(answer.ending);
        strengthDone?.Invoke();
    }
}
