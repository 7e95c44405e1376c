namespace Client.world.market;

/// <summary>How goods and their profits look, in the market and wherever else a port's offer is shown.</summary>
public static class GoodsLook
{
    public const string icon_path = "UI/图标品质框", lock_bg = "图标品质框_8";

    /// <summary>Goods that are locked show only a lock. Unknown ones leave the frame empty.</summary>
    public static void ShowGoods(this Icon icon, Param.Goods? goods, bool isOpen)
    {
        icon.ShowNone();
        if (isOpen) icon.ShowData(goods);
        else if (icon.img is { } frame) frame.Picture = Proxies.res.LoadSprite(icon_path, lock_bg);
    }

    public static string Name(Param.Goods? goods) => goods is null ? "" : DisStyle.GetQualityName(goods.name, goods.quality);

    /// <summary>A gain is green, a loss red.</summary>
    public static string Profit(long silver) =>
        Style.SetColor(Txt.Format("{0}", silver), silver switch { > 0 => Style.extra, < 0 => Style.less, _ => Style.normal });
}
