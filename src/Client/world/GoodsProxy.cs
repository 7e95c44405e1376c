namespace Client.world;

/// <summary>The goods and formulas that the player has unlocked, and what any port sells. The lists are the snapshot's.</summary>
public sealed class GoodsProxy : Model
{
    /// <summary>Goods to recommend after an arrival; whoever does so sets it back. 0: none.</summary>
    public int tipsBuyGoods;

    private static down.PlayGame vo => Proxies.player.vo;

    public bool IsOpen(int goodsid) => vo.openGoods.Contains(goodsid);
    public bool IsFormulaOpen(int formulaId) => vo.openFormula.Contains(formulaId);

    /// <returns>The goods that the new list has unlocked. 0: none.</returns>
    public int UpdateOpen(List<int> goodses)
    {
        var unlocked = goodses.Count > vo.openGoods.Count ? goodses.Find(id => !IsOpen(id)) : 0;
        vo.openGoods = [.. goodses];
        return unlocked;
    }

    public void UpdateFormula(List<int> formulaList) => vo.openFormula = [.. formulaList];

    /// <summary>The answer doesn't name its port, so each request keeps its own callback.</summary>
    public void EpCity(int cityid, Action<down.EpCity> epDoneFunc, Action? refused = null) =>
        conn.Ask(new up.EpCity { cityid = cityid }, epDoneFunc, refused);
}
