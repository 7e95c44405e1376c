using System.Globalization;
using System.Numerics;

namespace Client.world.market;

/// <summary>One row of a port's goods.</summary>
public sealed class CityCargoItem : UIItem
{
    /// <summary>Goods that come in at a set time.</summary>
    private const int HighGoods = 1;

    private const int StockSize = 26;

    private readonly Icon icon;
    private readonly MoneyLabel money;
    private readonly XButton btn;
    private readonly Text nameTxt;

    /// <summary>Null: the port has no goods for this row.</summary>
    public down.BuyInfo? info { get; private set; }

    /// <summary>Null: none, or goods that the table doesn't know.</summary>
    public Param.Goods? goods { get; private set; }

    /// <param name="part">This row's child of a group.</param>
    public CityCargoItem(Func<string, SceneObject> part, Action<CityCargoItem> buyFunc) : base(part("iconG"))
    {
        icon = new Icon(transform, 100, 100, part("iconTxt"));
        money = new MoneyLabel(part("moneyG"), part("moneyTxt"));
        btn = new XButton(part("btnG"), C.c("买入"), () => buyFunc(this), part("btnTxt"));
        nameTxt = part("nameTxt").Get<Text>()!;
    }

    public Vector3 Pos() => transform.WorldPosition;

    public void Show(down.BuyInfo row)
    {
        Draw(row);
        if (!row.isOpen || row.hightype != HighGoods || row.opentime.Length == 0) return;
        var days = DaysToRestock(row);
        if (days >= 2) HideButton(Txt.Format(C.c("{0}日后有货"), days));
        else ShowRestockTime(row);
    }

    public void UpdateInfo(down.BuyInfo row)
    {
        var wasLocked = info is { isOpen: false };
        Draw(row);
        if (wasLocked && row.isOpen) ShowRestockTime(row);
    }

    public void Close()
    {
        (info, goods) = (null, null);
        icon.ShowNone();
        SetActive(false);
    }

    public override void SetActive(bool show)
    {
        icon.SetActive(show);
        money.SetActive(show);
        btn.SetActive(show);
        nameTxt.Object.Active = show;
    }

    private void Draw(down.BuyInfo row)
    {
        info = row;
        goods = GoodsData.GetGoodsById(row.goodsid);
        SetActive(true);
        btn.SetLabel(row.isOpen ? C.c("买入") : C.c("解锁"));
        money.ShowVaule(row.price, row.currency);
        nameTxt.Value = GoodsLook.Name(goods);
        icon.ShowGoods(goods, row.isOpen);
        if (row.isOpen) icon.ShowIntro(Txt.Format(C.c("存货 {0}"), Style.SetSize(Style.SetColor(Txt.Format("{0}", row.num), Style.normal), StockSize)));
        else if (goods is not null && goods.unlock_level > Proxies.player.vo.roleLevel) icon.ShowIntro(Txt.Format(C.c("需要贸易等级:{0}"), goods.unlock_level));
    }

    private void ShowRestockTime(down.BuyInfo row)
    {
        if (row.num > 0 || row.starttime.Length == 0) return;
        var time = DueTime(row) is { } due ? Proxies.date.ConvertToLocalTime(due).ToString("HH:mm", CultureInfo.InvariantCulture) : Markup.Plain(row.starttime);
        HideButton(Txt.Format(C.c("{0}有货"), time));
    }

    /// <summary>Its caption stays, and says why.</summary>
    private void HideButton(string why)
    {
        btn.transform.Active = false;
        btn.SetLabel(why);
    }

    /// <summary>0 for a date that can't be read.</summary>
    private static int DaysToRestock(down.BuyInfo row) => DueTime(row) is { } due ? (due - Proxies.date.GetServerNow()).Days : 0;

    /// <summary>In the server's zone. Null: it can't be read.</summary>
    private static DateTime? DueTime(down.BuyInfo row) =>
        DateTime.TryParse($"{row.opentime} {row.starttime}", CultureInfo.InvariantCulture, out var due) ? due : null;
}
