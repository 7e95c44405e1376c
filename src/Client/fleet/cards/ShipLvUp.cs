using Client.fleet.ships;
using Engine.input;
using Protocol.rules;

namespace Client.fleet.cards;

/// <summary>Experience cards for all ships or for all captains, with the levels that they would bring.</summary>
public sealed class ShipLvUp : Panel
{
    private const float spNum = 128;

    public static ShipLvUp Show(bool isShipExp)
    {
        var dialog = InitPanel<ShipLvUp>("shiplvup", LayerDistance.Lv2);
        dialog.isShipExp = isShipExp;
        return dialog;
    }

    private readonly ShipLvUpModel pm = new();
    private bool isShipExp;
    private RowList<ShipLvUpCardItem> cardList;
    private ScrollText shipTxt;
    private Riser[] risers;

    protected override void InitFace()
    {
        SetTitle(C.c("使用经验卡"));
        pm.useDone = OnLive;
        shipTxt = new ScrollText(Find("ships"));
        risers = [.. Find("risers").Children.Select(static cell => new Riser(cell))];
        cardList = new(Find("cards/view/content"), spNum, row => new ShipLvUpCardItem(row, SelectCard));
        Object.OnTap("btn", UseHandler);
        Object.OnTap("helpBtn", ClickHelp);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Find("sea").Active = isShipExp;
        Find("quarters").Active = !isShipExp;
        var stacks = Proxies.item.GetItemByType(isShipExp ? ItemType.typeExpCard : ItemType.typeExpCaptainCard, hasShip: false);
        cardList.Show([.. stacks.OrderBy(static stack => stack.data!.quality)], static (ShipLvUpCardItem row, down.UpdateItem stack) => row.Refresh(stack));
        SelectCard();
        SecondClick.Spare(Find("btn"));   // no card is chosen any more
    }

    public void NormalExp() => Prompt(
        Missing > 0 && cardList.Shown.Count == 0 ? ""   // the empty list speaks for itself
        : Missing > 0 ? isShipExp ? C.c("请在右侧添加船只卡") : C.c("请在右侧添加船长卡")
        : isShipExp ? C.c("所有舰船都已达到等级上限") : C.c("所有船长都已达到等级上限"));

    /// <summary>What to do, as long as there is nothing to tell.</summary>
    private void Prompt(string text)
    {
        shipTxt.SetText("");
        Write("ships/emptyTxt/txt", text);
    }

    /// <summary>What takes the last of them to their highest level. 0: all are there.</summary>
    private long Missing => (isShipExp ? Proxies.ship.shiplist.Select(ShipLvUpCalc.Missing) : Proxies.captain.captainlist.Select(ShipLvUpCalc.Missing)).DefaultIfEmpty().Max();

    public void SelectCard()
    {
        var missing = Missing;
        var rows = cardList.Shown;
        foreach (var (row, needed) in rows.Zip(ExpCards.Needed([.. rows.Select(static row => (row.Each, row.Num))], missing)))
            if (needed < row.Num) row.Choose(needed);

        var total = rows.Sum(row => isShipExp ? row.Exp : row.ExpCaptain);
        Write("tips", missing == 0 ? ""
            : total >= missing ? isShipExp ? C.c("够了，所有舰船都能升到等级上限") : C.c("够了，所有船长都能升到等级上限")
            : isShipExp ? C.c("使用后,所有舰船都能获得经验") : C.c("使用后,所有船长都能获得经验"));
        ShowRisers(total);
        if (total == 0)
        {
            NormalExp();
            return;
        }
        var lines = string.Concat((isShipExp ? ShipLines(total) : CaptainLines(total)).Select(static line => line + "\n"));
        if (lines.Length > 0) shipTxt.SetText(lines);
        else
        {
            Prompt(isShipExp ? C.c("没有船只可以升级") + "\n" + C.c("请在右侧继续添加船只卡")
                : C.c("没有船长可以升级") + "\n" + C.c("请在右侧继续添加船长卡"));
        }
    }

    /// <summary>Those whom the cards raise; among them and else those who matter most: the ships that sail first, or the best captains.</summary>
    private void ShowRisers(long exp)
    {
        if (isShipExp)
        {
            var ships = Proxies.ship.shiplist.OrderByDescending(ship => ShipLvUpCalc.CalcShip(ship, exp) > ship.level)
                .ThenByDescending(static ship => Proxies.ship.IsMaster(ship.shipid)).ThenByDescending(static ship => ship.power);
            risers.Show(ships.ToList(), (riser, ship) => riser.Show(ship, exp));
        }
        else
        {
            var captains = Proxies.captain.captainlist.OrderByDescending(captain => ShipLvUpCalc.CalcCaptain(captain, exp) > captain.level)
                .ThenByDescending(static captain => captain.shipid != 0).ThenByDescending(static captain => captain.power);
            risers.Show(captains.ToList(), (riser, captain) => riser.Show(captain, exp));
        }
    }

    private static IEnumerable<string> ShipLines(long exp) =>
        from ship in Proxies.ship.shiplist
        let level = ShipLvUpCalc.CalcShip(ship, exp)
        where level > ship.level
        group ship by (Type: ship.data!, Level: level) into alike
        orderby alike.Key.Type.grade descending, alike.Key.Type.id descending, alike.Key.Level descending
        select Txt.Format(C.c(" {0} 艘{1}可升到 {2} 级"), Green(alike.Count()), Wording.NameOf(alike.Key.Type), Green(alike.Key.Level));

    private static IEnumerable<string> CaptainLines(long exp) =>
        from captain in Proxies.captain.captainlist
        let level = ShipLvUpCalc.CalcCaptain(captain, exp)
        where level > captain.level
        orderby captain.quality descending, level descending
        select Txt.Format(C.c("{0} 可升到 {1} 级"), Wording.NameOf(captain), Green(level));

    private static string Green(int number) => Wording.Judged(number, isMet: true);

    public void UseHandler()
    {
        List<up.IdNum> chosen = [.. from row in cardList.Shown where row.Num > 0 select new up.IdNum { id = row.card.stockId, num = row.Num }];
        if (chosen.Count == 0) Alert.ShowNotice(C.c("请选择经验卡"));
        else if (isShipExp) pm.UseShipExp(new() { stocklist = chosen });
        else pm.UseCaptainExp(new() { stocklist = chosen });
    }

    public void ClickHelp() => ExpCardHelp.Show();
}
