namespace Client.ui.format;

/// <summary>Names, prices and awards as texts, from records of the server and of the tables.</summary>
public static class ProtobufUtils
{
    private const int Named = 1;   // the capacity of captains who have a name of their own

    /// <summary>Captains who rose have names of their rank, unless their player gave them one.</summary>
    public static string GetCaptainName(string name, int id, int capacity, int quality, bool html)
    {
        if (capacity != Named)
        {
            if (name.Length > 0) return Markup.Plain(name);
            var title = capacity == 0 ? null : CaptainData.GetCapacity(id, capacity)?.up_name;
            name = title is { Length: > 0 } ? title : CaptainData.GetCommando(id)?.name ?? "";
        }
        name = Markup.Plain(name);
        return html ? DisStyle.GetQualityName(name, quality) : name;
    }

    public static string GetName(down.CaptainInfo captain, bool html) => GetName(captain, captain.capacity, captain.quality, html);

    public static string GetName(down.CaptainInfo captain, int capacity, int quality, bool html) =>
        GetCaptainName(captain.name, captain.id, capacity, quality, html);

    public static string GetName(down.UpdateItem item, bool useColor)
    {
        var data = ItemData.Shown(item.itemsn);
        var name = item.strength is { slevel: > 0 and var level } ? Txt.Format(C.c("{0}+{1}"), data.name, level) : data.name;
        return useColor ? DisStyle.GetQualityName(name, data.quality) : name;
    }

    public static string GetName(Param.Item item) => DisStyle.GetQualityName(item.name, item.quality);

    /// <summary>What the harbour pays for one.</summary>
    public static int GetPrice(down.UpdateItem item) => ItemData.Shown(item.itemsn).price + (item.strength?.sprice ?? 0);

    /// <summary>Life, attack from and to, defence, rate of fire.</summary>
    public static int[] Get4Prop(down.UpdateItem item)
    {
        var data = ItemData.Shown(item.itemsn);
        int[] props = [data.life_add, data.attack_add.ElementAtOrDefault(0), data.attack_add.ElementAtOrDefault(1), data.defense_add, data.a_spd_add];
        var more = item.strength?.sadd ?? 0;
        int[] raised = data.type switch
        {
            ItemType.typeEquip1 => [0],
            ItemType.typeEquip2 => [1, 2],
            ItemType.typeEquip5 => [3],
            ItemType.typeEquip8 => [4],
            _ => [],
        };
        foreach (var i in raised) props[i] += more;
        return props;
    }

    public static List<down.UpdateItem> GetItems(IEnumerable<down.IdNum> list) => [.. list.Select(static it => Stack(it.id, it.num))];
    public static List<down.UpdateItem> GetItems(IEnumerable<Param.IdNum> list) => [.. list.Select(static it => Stack(it.id, it.num))];
    public static List<down.UpdateItem> GetItems(IEnumerable<Param.ItemCount> list) => [.. list.Select(static it => Stack(it.itemsn, it.count))];

    private static down.UpdateItem Stack(int itemsn, int count) => new() { itemsn = itemsn, count = count };

    public static bool HasCargo(down.ShipDetail ship) => ship.cargo is { num: not 0 };

    /// <summary>An award in one line.</summary>
    public static string GetItemName(IEnumerable<Param.ItemCount> list) => InOneLine(GetItems(list));
    public static string GetItemName(IEnumerable<Param.IdNum> list) => InOneLine(GetItems(list));
    public static string GetItemName(IEnumerable<down.IdNum> list) => InOneLine(GetItems(list));

    private static string InOneLine(List<down.UpdateItem> stacks) =>
        Phrases.List(stacks.Select(static it => Phrases.Pile(GetName(ItemData.Shown(it.itemsn)), it.count)));

    /// <summary>An award in one line, with what the level brings besides.</summary>
    public static string GetAllItemName(IEnumerable<Param.ItemCount> list, int lv)
    {
        if (LvData.GetAwardByLv(lv) is not { } award) return GetItemName(list);
        (string Name, long Amount)[] more =
        [
            ("银币", award.money), ("礼金", award.feiqian), ("珍珠", award.pearl), ("贝壳", award.shell), ("贸易次数", award.sell_num), ("副本次数", award.fb_num),
        ];
        return Phrases.List([GetItemName(list), .. more.Where(static it => it.Amount != 0).Select(static it => Phrases.Pile(C.c(it.Name), it.Amount))]);
    }
}
